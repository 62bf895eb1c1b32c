import { single } from '#client/extension/basecore/Single';
import { BaseModule } from '#client/extension/module/BaseModule';
import { MVCRegister } from '#client/extension/module/MVCRegister';
import type { BattleCustomParamsVo } from '#client/module/battle/BattleCustomParamsVo';
import { BattleMgr } from '#client/module/battle/BattleMgr';
import { BattleModuleConfig } from '#client/module/battle/BattleModuleConfig';
import type { EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import type { BattleVo } from '#client/rules/battle/BattleVo';

export enum BattleModuleEventType {
  /** A battle is over and its screen has closed: the record. */
  BattleViewClose,
  /** A battle has ended whose mode shows the result itself: the record. */
  CustomResultView,
}

/** The campaign fights all day long: older records are forgotten. */
const MOST_KEPT = 8;

type BattleEvents = {
  [BattleModuleEventType.BattleViewClose]: [battle: BattleVo];
  [BattleModuleEventType.CustomResultView]: [battle: BattleVo];
};

/** Keeps the battles that the server sends, and how the modes want them shown. */
@MVCRegister
export class BattleModule extends BaseModule<BattleEvents> {
  static get Ins() {
    return single(this);
  }

  readonly #battles = new Map<string, BattleVo>();
  readonly #params = new Map<string, BattleCustomParamsVo>();
  readonly #configs = new Map<EBattleType_Battle_Enum, BattleModuleConfig>();
  readonly #ownResults = new Set<EBattleType_Battle_Enum>();
  #lastKey = 0;

  override onExitGame(): void {
    BattleMgr.Ins.clear();
    this.#battles.clear();
    this.#params.clear();
    this.#ownResults.clear();
  }

  keepBattle(battle: BattleVo): void {
    this.#battles.delete(battle.uuid);
    this.#battles.set(battle.uuid, battle);
    if (this.#battles.size <= MOST_KEPT) return;
    // The newest of its type may still be on screen, however many others are fought meanwhile.
    const all = [...this.#battles.values()];
    const oldest = all.find(({ battleType }, place) => all.slice(place + 1).some((later) => later.battleType === battleType));
    if (!oldest) return;
    this.#battles.delete(oldest.uuid);
    this.#params.delete(oldest.clientKey);
  }

  getBattleByUUID(uuid: string): BattleVo | null {
    return this.#battles.get(uuid) ?? null;
  }

  /** The key goes into the battle's `clientKey`. */
  cacheCustomParams(params: BattleCustomParamsVo): string {
    const key = String(++this.#lastKey);
    this.#params.set(key, params);
    return key;
  }

  getCustomParamsByBattleUUID(uuid: string): BattleCustomParamsVo | null {
    return this.#params.get(this.#battles.get(uuid)?.clientKey ?? '') ?? null;
  }

  /** Once the player has seen how the next battle of this type ends. */
  afterBattle(type: EBattleType_Battle_Enum, then: () => void): void {
    const ended = (_event: unknown, [{ battleType }]: [BattleVo]): void => {
      if (battleType !== type) return;
      this.removeListener(BattleModuleEventType.BattleViewClose, ended, this);
      then();
    };
    this.addListener(BattleModuleEventType.BattleViewClose, ended, this);
  }

  /** Gives back what ends it. */
  setConfig(type: EBattleType_Battle_Enum, config: Partial<BattleModuleConfig>): () => void {
    this.#configs.set(type, Object.assign(new BattleModuleConfig(), config));
    return () => this.removeConfig(type);
  }

  getConfig(type: EBattleType_Battle_Enum): BattleModuleConfig | null {
    return this.#configs.get(type) ?? null;
  }

  removeConfig(type: EBattleType_Battle_Enum): void {
    this.#configs.delete(type);
  }

  /** Battles end on the common result view. Where it isn't wanted, the mode hears `CustomResultView` and shows the result itself. */
  setDefaultResultView(type: EBattleType_Battle_Enum, wanted: boolean): void {
    if (wanted) this.#ownResults.delete(type);
    else this.#ownResults.add(type);
  }

  hasDefaultResultView(type: EBattleType_Battle_Enum): boolean {
    return !this.#ownResults.has(type);
  }
}
