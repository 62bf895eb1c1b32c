import { RefClass } from '#client/extension/basecore/RefDecorator';
import { BattleMgr } from '#client/module/battle/BattleMgr';
import type { EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import type { Node } from '#engine/Node';

/** A screen in which a battle is drawn. */
export interface BattleShell {
  onStartLoadResources(): void;
  onFinishLoadResources(): void;
  onBattleFrameShow(): void;
  onBattleFrameHide(): void;
}

/** Connects a node of a screen with the battles of one type: while it is linked they are drawn there. */
@RefClass
export class BattleShellController {
  shell: BattleShell | null = null;
  node: Node | null = null;

  constructor(readonly battleType: EBattleType_Battle_Enum) {}

  link(shell: BattleShell, node: Node): void {
    this.shell = shell;
    this.node = node;
    BattleMgr.Ins.setShell(this.battleType, this);
    this.start();
  }

  /** Shows the battle that runs, if there is one. */
  start(): void {
    BattleMgr.Ins.onViewShow(this.battleType);
  }

  /** The battle goes on unseen. */
  unlink(shell: BattleShell, node: Node): void {
    if (this.shell !== shell || this.node !== node) return;
    BattleMgr.Ins.setShell(this.battleType, null);
    BattleMgr.Ins.onViewHide(this.battleType);
    this.shell = this.node = null;
  }

  /** With `destroy` the battle ends, wherever it is. */
  clear(destroy: boolean): void {
    if (this.shell && this.node) this.unlink(this.shell, this.node);
    if (destroy) BattleMgr.Ins.destroyFrame(this.battleType);
  }
}
