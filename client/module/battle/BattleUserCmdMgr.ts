import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { Listener } from '#client/extension/eventListener/Listener';
import type { BattleUserCmdVo } from '#client/module/battle/BattleUserCmdVo';

/** The player's commands, until the running battle takes them. Listeners hear of each under its type. */
@RefClass
export class BattleUserCmdMgr extends Listener {
  static get Ins() {
    return single(this);
  }

  #waiting: BattleUserCmdVo[] = [];

  push(command: BattleUserCmdVo): void {
    this.#waiting.push(command);
    this.dispatchEvent(command.type, command.args);
  }

  /** In the order in which they came; nobody gets them again. */
  take(): BattleUserCmdVo[] {
    if (!this.#waiting.length) return this.#waiting;
    const commands = this.#waiting;
    this.#waiting = [];
    return commands;
  }
}
