import { findClass, RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { Listener } from '#client/extension/eventListener/Listener';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import type { BattleFrame } from '#client/module/battle/BattleFrame';
import { BattleModule } from '#client/module/battle/BattleModule';
import { BattleModuleConfig } from '#client/module/battle/BattleModuleConfig';
import type { BattleShellController } from '#client/module/battle/BattleShellController';
import { BattleShellView } from '#client/module/battle/views/BattleShellView';
import type { EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { BattlePosConfigType } from '#client/rules/battle/BattleClientDef';
import type { BattleVo } from '#client/rules/battle/BattleVo';
import type { Node } from '#engine/Node';

const PLACES_OF_A_TEAM = 5;

/** Tells the modes of their battles, each under its battle type, and plays them when the modes say so. */
@RefClass
export class BattleMgr extends Listener {
  static get Ins() {
    return single(this);
  }

  /** Where battles go on that no screen shows. */
  layer: Node | null = null;
  /** By type, the battle that its mode hasn't started yet. */
  readonly #waiting = new Map<EBattleType_Battle_Enum, BattleVo>();
  readonly #frames = new Map<EBattleType_Battle_Enum, BattleFrame>();
  readonly #shells = new Map<EBattleType_Battle_Enum, BattleShellController>();

  init(layer: Node): void {
    this.layer = layer;
    layer.opacity = 0;
  }

  /** A battle has come from the server. Where no mode waits for it, it is played as it is. */
  receive(battle: BattleVo): void {
    const { battleType, teams, uuid } = battle;
    BattleModule.Ins.keepBattle(battle);
    this.#waiting.set(battleType, battle);
    if (this.isHeard(battleType)) return this.dispatchEvent(battleType, uuid);
    const isCrowded = teams.some(({ entities }) => entities.length > PLACES_OF_A_TEAM);
    if (isCrowded) battle.posConfigType = BattlePosConfigType.Canyon;
    this.startBattle(battleType);
  }

  /** Plays the battle of this type that came last; does nothing when none is waiting. */
  startBattle(type: EBattleType_Battle_Enum): void {
    const battle = this.#waiting.get(type);
    this.#waiting.delete(type);
    if (battle) this.#play(battle);
  }

  replayBattle(uuid: string): void {
    const battle = BattleModule.Ins.getBattleByUUID(uuid);
    if (battle) this.#play(battle);
  }

  /** The mode's screen is there, and shows its battle. */
  onViewShow(type: EBattleType_Battle_Enum): void {
    const shell = this.#shells.get(type);
    if (shell) this.#frames.get(type)?.show(shell);
  }

  /** The mode's screen is gone. Unless another one shows its battle, that goes on unseen. */
  onViewHide(type: EBattleType_Battle_Enum): void {
    if (!this.#shells.has(type)) this.#frames.get(type)?.hide();
  }

  /** A battle of this type has begun, and the player hasn't seen its result yet. */
  isBusy(type: EBattleType_Battle_Enum): boolean {
    return this.#frames.get(type)?.isBusy ?? false;
  }

  /** The player has seen how the battle ended. */
  endBattle(battle: BattleVo): void {
    this.#frames.get(battle.battleType)?.finish(battle);
  }

  destroyFrame(type: EBattleType_Battle_Enum): void {
    const frame = this.#frames.get(type);
    this.#frames.delete(type);
    frame?.destroy();
  }

  setShell(type: EBattleType_Battle_Enum, shell: BattleShellController | null): void {
    if (shell) this.#shells.set(type, shell);
    else this.#shells.delete(type);
  }

  /** The player leaves the game. */
  clear(): void {
    for (const type of [...this.#frames.keys()]) this.destroyFrame(type);
    this.#waiting.clear();
  }

  #play(battle: BattleVo): void {
    const { battleType } = battle;
    const config = BattleModule.Ins.getConfig(battleType) ?? new BattleModuleConfig();
    let frame = this.#frames.get(battleType);
    if (!frame) {
      const type = findClass<BattleFrame>(config.frameClass);
      if (!type || !this.layer) return this.logError(`battles can't be shown in a ${config.frameClass}`);
      frame = new type();
      frame.init(battleType, this.layer);
      this.#frames.set(battleType, frame);
    }
    frame.play(battle);
    if (this.#shells.has(battleType)) this.onViewShow(battleType);
    else if (config.openView) config.openView(battle);
    else if (!config.runsUnseen) UIMgr.Ins.open(BattleShellView, UILayerType.View, { battleType });
  }
}
