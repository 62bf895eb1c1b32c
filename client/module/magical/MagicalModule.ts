import { MagicalLO } from '#client/config/lo/MagicalLO';
import { JumpMgr } from '#client/core/manager/JumpMgr';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { Dictionary } from '#client/extension/basecore/Dictionary';
import { List } from '#client/extension/basecore/List';
import { single } from '#client/extension/basecore/Single';
import { BaseModule } from '#client/extension/module/BaseModule';
import { MVCRegister } from '#client/extension/module/MVCRegister';
import type { HandBookEntry } from '#client/module/handBook/HandBookEntry';
import { HandBookModule } from '#client/module/handBook/HandBookModule';
import { MagicalModuleEventType as Event } from '#client/module/magical/MagicalModuleEventType';
import { MagicalProxy } from '#client/module/magical/MagicalProxy';
import { MagicalUtil } from '#client/module/magical/MagicalUtil';
import { magicalOf, type Magical } from '#client/module/magical/types/Magical';
import { canRaiseEntry, canRise } from '#client/module/magical/utils/food';
import { EEntityType_Common_Enum as Kind, MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import type { Magical_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import { MagicalType_Magical_Enum as Type } from '#client/proxy/proto/MagicalProto';
import type { BookPage } from '#client/rules/handBook';
import { ENGRAVE_COLOR, STAR_COLOR } from '#client/rules/magical';

type Record = Partial<Magical_GameDef_S2C>;
type MagicalEvents = {
  [Event.MagicalListUpdate]: [];
  [Event.HeroMagicalListUpdate]: [];
  [Event.MagicalItemListUpdate]: [];
  [Event.MagicStarHandBookPoint]: [];
};

/** Stands for a reward when none waits. */
const NONE = 10000;

/** The player's magicals and what they are fed, and which hero wears which. */
@MVCRegister
export class MagicalModule extends BaseModule<MagicalEvents> {
  static get Ins() {
    return single(this);
  }

  readonly MinUpStarMagicalColoe = STAR_COLOR;
  readonly MinEngraveMagicalColoe = ENGRAVE_COLOR;
  readonly uuid2MagicalMap = new Dictionary<string, Magical>();
  readonly heroUuid2MagicalUuidMap = new Dictionary<string, string>();
  /** The heap of each kind of material. */
  readonly magicalItem2UuidMap = new Dictionary<number, string>();
  private _uuid2MagicalMapDirty = false;
  private _heroUuid2MagicalUuidMapDirty = false;
  private _magicalItem2UuidMapDirty = false;
  private _requiredModuleData = false;

  override onLoad(): void {
    HandBookModule.Ins.addChapter(Kind.EEntityTypeMagical, {
      claim: (claim) => MagicalProxy.Ins.ActivateMagicalHandbookRequest(claim),
      onPagesUpdate: () => this.dispatchEvent(Event.MagicStarHandBookPoint),
    });
  }

  override onEnterGame(): void {
    this._getModuleData();
    this.needs.add(JumpMgr.Ins.addModuleJumpConfig(Module.Magical, openWardrobe));
  }

  override onExitGame(): void {
    this._clear();
  }

  private _getModuleData(): void {
    if (this._requiredModuleData) return;
    this._requiredModuleData = true;
    MagicalProxy.Ins.GetMagicalInfoRequest();
  }

  private _clear(): void {
    this._requiredModuleData = false;
    this.uuid2MagicalMap.clear();
    this.heroUuid2MagicalUuidMap.clear();
    this.magicalItem2UuidMap.clear();
    MagicalUtil.clearCache();
  }

  // --- what the server tells

  updateMagicalByList(records: Iterable<Record> | null | undefined, clearFirst = false): void {
    if (clearFirst) this._clear();
    for (const record of records ?? []) this.addOrUpdateMagical(record, false);
    this._checkDispatch();
  }

  addOrUpdateMagical(record: Record, dispatch = true): void {
    const magical = magicalOf(record);
    const { uuid, code, heroUuid } = magical;
    const wearer = this.getMagical(uuid)?.heroUuid;
    this.uuid2MagicalMap.setValue(uuid, magical);
    this._uuid2MagicalMapDirty = true;
    if (wearer && wearer !== heroUuid) this.#undress(wearer, uuid);
    if (heroUuid && this.heroUuid2MagicalUuidMap.getValue(heroUuid) !== uuid) {
      this.heroUuid2MagicalUuidMap.setValue(heroUuid, uuid);
      this._heroUuid2MagicalUuidMapDirty = true;
    }
    if (MagicalLO.get(code)?.type === Type.Material) {
      this.magicalItem2UuidMap.setValue(code, uuid);
      this._magicalItem2UuidMapDirty = true;
    }
    if (dispatch) this._checkDispatch();
  }

  /** They were fed to others. The event comes with the next records. */
  removeMagicals(uuids: Iterable<string>): void {
    for (const uuid of uuids) {
      const magical = this.uuid2MagicalMap.remove(uuid);
      if (!magical) continue;
      this._uuid2MagicalMapDirty = true;
      if (magical.heroUuid) this.#undress(magical.heroUuid, uuid);
      if (this.magicalItem2UuidMap.getValue(magical.code) !== uuid) continue;
      this.magicalItem2UuidMap.remove(magical.code);
      this._magicalItem2UuidMapDirty = true;
    }
  }

  /** Unless the hero wears another one by now. */
  #undress(heroUuid: string, uuid: string): void {
    if (this.heroUuid2MagicalUuidMap.getValue(heroUuid) !== uuid) return;
    this.heroUuid2MagicalUuidMap.remove(heroUuid);
    this._heroUuid2MagicalUuidMapDirty = true;
  }

  private _checkDispatch(): void {
    if (this._uuid2MagicalMapDirty) {
      this._uuid2MagicalMapDirty = false;
      this.dispatchEvent(Event.MagicalListUpdate);
    }
    if (this._heroUuid2MagicalUuidMapDirty) {
      this._heroUuid2MagicalUuidMapDirty = false;
      this.dispatchEvent(Event.HeroMagicalListUpdate);
    }
    if (this._magicalItem2UuidMapDirty) {
      this._magicalItem2UuidMapDirty = false;
      this.dispatchEvent(Event.MagicalItemListUpdate);
    }
  }

  // --- the player's magicals

  getMagical(uuid: string): Magical | null {
    return this.uuid2MagicalMap.getValue(uuid) ?? null;
  }

  /** Without material. */
  get magicals(): Magical[] {
    return this.uuid2MagicalMap.getValues().filter(({ code }) => MagicalLO.get(code)?.type === Type.Normal);
  }

  // --- their part of the hand book

  getMagicHandBookData(): HandBookEntry[] {
    return HandBookModule.Ins.entriesOf(Kind.EEntityTypeMagical);
  }

  /** By code, those whose points the player has begun to collect. */
  getHandBookList(): Dictionary<number, BookPage> {
    const list = new Dictionary<number, BookPage>();
    for (const { code, claimed } of this.getMagicHandBookData()) if (claimed) list.setValue(code, this.#pageOf(code));
    return list;
  }

  checkMagicIsFirstReceive(code: number): boolean {
    return this.#pageOf(code).claimed > 0;
  }

  checkHasMagicByCode(code: number): boolean {
    return this.#pageOf(code).reached > 0;
  }

  /** The star whose points wait, or 10000, and the last one that was collected. */
  checkMagicHasCanReceive(code: number): [next: number, current: number] {
    const { reached, claimed } = this.#pageOf(code);
    return [reached > claimed ? claimed : NONE, Math.max(0, claimed - 1)];
  }

  #pageOf(code: number): BookPage {
    return HandBookModule.Ins.pageOf(Kind.EEntityTypeMagical, code);
  }

  // --- who wears them

  getHeroMagical(heroUuid: string): Magical | null {
    return this.getMagical(this.heroUuid2MagicalUuidMap.getValue(heroUuid) ?? '');
  }

  getHeroMagicalList(heroUuid: string): List<Magical> {
    const worn = this.getHeroMagical(heroUuid);
    return List.fromValues(worn ? [worn] : []);
  }

  isHaveNoHeroMagical(): boolean {
    return this.#isOpen && this.magicals.some(({ heroUuid }) => !heroUuid);
  }

  /** What the hero wears can rise by a level or a star with what lies in store. */
  isHeroMagicalHaveRed(heroUuid: string): boolean {
    const worn = this.getHeroMagical(heroUuid);
    return worn !== null && this.#isOpen && (canRise(worn) || canRaiseEntry(worn));
  }

  get #isOpen(): boolean {
    return UnlockMgr.Ins.checkPass(Module.Magical).allow;
  }
}

/** Magicals are worn where equipment is. */
const openWardrobe = (data?: unknown): void => JumpMgr.Ins.jumpTo(Module.Equip, data);
