import { RuneLO } from '#client/config/lo/RuneLO';
import { JumpMgr } from '#client/core/manager/JumpMgr';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { Dictionary } from '#client/extension/basecore/Dictionary';
import { List } from '#client/extension/basecore/List';
import { single } from '#client/extension/basecore/Single';
import { BaseModule } from '#client/extension/module/BaseModule';
import { MVCRegister } from '#client/extension/module/MVCRegister';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { HeroModule } from '#client/module/hero/HeroModule';
import { HeroQuickTrainSubViewType } from '#client/module/hero/views/HeroStagePanel';
import { runeAdvice } from '#client/module/rune/runeAdvice';
import { RuneProxy } from '#client/module/rune/RuneProxy';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import type { Rune_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import type { HeroRunes_Rune_S2C } from '#client/proxy/proto/RuneProto';
import { LAST_RUNE_LEVEL, RUNE_SLOTS, RUNES_FOR_THE_NEXT } from '#client/rules/rune';

export enum RuneModuleEventType {
  RuneListUpdate,
  RunePutAndDown,
  RunePutDownEvent,
}
const { RuneListUpdate, RunePutAndDown, RunePutDownEvent } = RuneModuleEventType;

type Runes = Iterable<Rune_GameDef_S2C>;
/** In the order of the slots; an empty one holds null. */
export type HeroRunes = { runeInfo: List<Rune_GameDef_S2C | null> };

/** The player's runes, in the bag and on his heroes. */
@MVCRegister
export class RuneModule extends BaseModule<{ [RuneListUpdate]: []; [RunePutAndDown]: []; [RunePutDownEvent]: [] }> {
  static get Ins() {
    return single(this);
  }

  private readonly _infos = new Dictionary<string, Rune_GameDef_S2C>();
  private readonly _runeLevelArray = [...new Set(RuneLO.store.getValues().map(({ level }) => level))];
  private readonly _allPosNum = RUNE_SLOTS;
  readonly #ofHeroes = new Map<string, HeroRunes>();
  #lastAdvice: ReturnType<typeof runeAdvice> | null = null;

  override onEnterGame(): void {
    RuneProxy.Ins.GetRuneInfoRequest();
    this.needs.add(JumpMgr.Ins.addModuleJumpConfig(Module.Rune, openRunes));
  }

  override onExitGame(): void {
    this._infos.clear();
    this.#ofHeroes.clear();
  }

  // --- what the server tells

  initRunes(runes: Runes, heroRunes: Iterable<HeroRunes_Rune_S2C>): void {
    for (const each of heroRunes) this.#dress(each);
    this.updateRunes(runes);
  }

  updateRunes(runes: Runes): void {
    for (const rune of runes) {
      if (rune.num) this._infos.setValue(rune.uuid, rune);
      else this._infos.remove(rune.uuid);
    }
    this.#lastAdvice = null;
    this.dispatchEvent(RuneListUpdate);
  }

  updateHeroRunes(runes: Runes, heroRunes: HeroRunes_Rune_S2C): void {
    const before = this.getHeroRuneList(heroRunes.heroUuid).length;
    this.#dress(heroRunes);
    this.updateRunes(runes);
    this.dispatchEvent(RunePutAndDown);
    if (heroRunes.runes.length < before) this.dispatchEvent(RunePutDownEvent);
  }

  #dress({ heroUuid, runes }: HeroRunes_Rune_S2C): void {
    for (const { uuid } of this.getHeroRuneList(heroUuid)) this._infos.remove(uuid);
    const slots = Array.from({ length: this._allPosNum }, (): Rune_GameDef_S2C | null => null);
    for (const { pos, rune } of runes) {
      slots[pos - 1] = rune;
      this._infos.setValue(rune.uuid, rune);
    }
    this.#ofHeroes.set(heroUuid, { runeInfo: List.fromValues(slots) });
  }

  // --- the player's runes

  get runeList(): List<Rune_GameDef_S2C> {
    return this._infos.getValues();
  }

  /** The levels that there are. */
  get runeColorArray(): number[] {
    return this._runeLevelArray.sort((a, b) => a - b);
  }

  get allPosNum(): number {
    return this._allPosNum;
  }

  getRuneByUuid(uuid: string): Rune_GameDef_S2C | null {
    return this._infos.getValue(uuid) ?? null;
  }

  getHeroRunes(heroUuid: string): HeroRunes | null {
    return this.#ofHeroes.get(heroUuid) ?? null;
  }

  getHeroRuneList(heroUuid: string): List<Rune_GameDef_S2C> {
    return List.fromValues([...(this.getHeroRunes(heroUuid)?.runeInfo ?? [])].filter((rune) => rune !== null));
  }

  getAllRuneType(): List<number> {
    return List.fromValues([1, 2, 3]);
  }

  /** Enough of one kind lie in the bag. */
  get canCombine(): boolean {
    return this.runeList.some(({ heroUuid, code, num }) => !heroUuid && num >= RUNES_FOR_THE_NEXT && (RuneLO.get(code)?.level ?? Infinity) < LAST_RUNE_LEVEL);
  }

  checkOneHeroHaveRuneCanUp(heroUuid: string): boolean {
    return this.#isOpen && this.#advice.heroUuid === heroUuid && this.#advice.slots.length > 0;
  }

  /** In the bag lies a better rune for the slot than the one that it holds, and nowhere would it help more. */
  canImprove(heroUuid: string, slot: number): boolean {
    return this.checkOneHeroHaveRuneCanUp(heroUuid) && this.#advice.slots.includes(slot);
  }

  get #isOpen(): boolean {
    return UnlockMgr.Ins.checkPass(Module.Rune).allow;
  }

  /** Many ask in the same frame. */
  get #advice(): ReturnType<typeof runeAdvice> {
    if (!this.#lastAdvice) this.needs.nextFrame(() => (this.#lastAdvice = null));
    return (this.#lastAdvice ??= runeAdvice());
  }
}

/** Those of the first hero in the team. */
function openRunes(): void {
  const uuid = HeroModule.Ins.uuidListOnPos.find((each) => each !== '');
  if (uuid) openView('HeroQuickTrainView', UILayerType.View, { uuid, tab: HeroQuickTrainSubViewType.Rune });
}
