import { AvatarLO } from '#client/config/lo/AvatarLO';
import { HeroLO } from '#client/config/lo/HeroLO';
import { ItemLO } from '#client/config/lo/ItemLO';
import { JumpMgr } from '#client/core/manager/JumpMgr';
import { Dictionary } from '#client/extension/basecore/Dictionary';
import { List } from '#client/extension/basecore/List';
import { single } from '#client/extension/basecore/Single';
import { BaseModule } from '#client/extension/module/BaseModule';
import { MVCRegister } from '#client/extension/module/MVCRegister';
import { Json } from '#client/extension/stream/Json';
import { CommonModule } from '#client/module/common/CommonModule';
import type { HandBookEntry } from '#client/module/handBook/HandBookEntry';
import { HandBookModule } from '#client/module/handBook/HandBookModule';
import { HeroNotices } from '#client/module/hero/HeroNotices';
import { HeroProxy } from '#client/module/hero/HeroProxy';
import { EHeroEventType } from '#client/module/hero/types/EHeroEventType';
import { heroOf, type Hero } from '#client/module/hero/types/Hero';
import { canAwake, canRaise, canRiseAStar } from '#client/module/hero/utils/nextSteps';
import { EEntityType_Common_Enum, MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import type { Hero_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import type { HeroCommonInfo_Hero_S2C } from '#client/proxy/proto/HeroProto';
import { EPropType_Prop_Enum } from '#client/proxy/proto/PropProto';
import { FORMATION_PLACES } from '#client/rules/battleFormation';
import { heroPortraits } from '#client/rules/portraits';

type Record = Partial<Hero_GameDef_S2C>;
type HeroEvents = { [EHeroEventType.HeroListUpdate]: []; [EHeroEventType.OnFormationHeroInfoUpdate]: [] };

/** The player's heroes, and who of them stands in the main formation. */
@MVCRegister
export class HeroModule extends BaseModule<HeroEvents> {
  static get Ins() {
    return single(this);
  }

  readonly MaxFormationHeroNum = FORMATION_PLACES;
  private readonly _uuid2HeroMap = new Dictionary<string, Hero>();
  private readonly _code2HistoryHeroMap = new Dictionary<number, true>();
  private readonly _subtype2UuidMap = new Dictionary<number, string>();
  private _uuidListOnPos = emptyTeam();
  private _commonInfo: HeroCommonInfo_Hero_S2C | null = null;
  private _getHeroInfoRequestDone = false;
  private readonly _upSectionViewShowed = new Set<string>();
  private readonly _getHeroViewShowed = new Set<string>();
  readonly #notices = new HeroNotices();

  override onLoad(): void {
    HandBookModule.Ins.addChapter(EEntityType_Common_Enum.EEntityTypeHero, {
      claim: (claim) => HeroProxy.Ins.GetHeroStarHandBookPointRequest(claim),
      claimRewards: (request) => HeroProxy.Ins.GetHeroStarHandBookRewardRequest(request),
    });
  }

  override onEnterGame(): void {
    HeroProxy.Ins.GetHeroInfoRequest();
    HeroProxy.Ins.GetHeroCommonInfoRequest();
    this.#notices.start(this.needs);
    this.needs.add(JumpMgr.Ins.addModuleJumpConfig(Module.Hero, openHeroes));
  }

  override onExitGame(): void {
    this._uuid2HeroMap.clear();
    this._code2HistoryHeroMap.clear();
    this._subtype2UuidMap.clear();
    this._uuidListOnPos = emptyTeam();
    this._commonInfo = null;
    this._getHeroInfoRequestDone = false;
  }

  // --- what the server tells

  /** All heroes, with the login. */
  initHeroes(heroes: Iterable<Record>): void {
    this._getHeroInfoRequestDone = true;
    this.addHeroes(heroes);
  }

  addHero(hero: Record): void {
    this.addHeroes([hero]);
  }

  /** New heroes, and new records of known ones. */
  addHeroes(heroes: Iterable<Record>): void {
    let isFormationChanged = false;
    for (const record of heroes) {
      const hero = heroOf(record);
      isFormationChanged ||= hero.pos > 0 || this.isHeroOnFormation(hero.uuid);
      this.#store(hero);
    }
    this.#announce(isFormationChanged);
  }

  /** Everybody who stands in the main formation now. */
  updateFormation(heroes: Iterable<Record>): void {
    for (const uuid of this._uuidListOnPos) if (uuid) this.#store({ ...this.getHero(uuid)!, pos: 0 });
    for (const record of heroes) this.#store(heroOf(record));
    this.#announce(true);
  }

  updateCommonInfo(info: HeroCommonInfo_Hero_S2C): void {
    this._commonInfo = info;
    for (const code of info.historyCodes ?? []) this._code2HistoryHeroMap.setValue(code, true);
  }

  #store(hero: Hero): void {
    this._uuid2HeroMap.setValue(hero.uuid, hero);
    this._code2HistoryHeroMap.setValue(hero.code, true);
    this._subtype2UuidMap.setValue(HeroLO.get(hero.code)?.subType ?? 0, hero.uuid);
  }

  #announce(isFormationChanged: boolean): void {
    if (isFormationChanged) {
      this._uuidListOnPos = emptyTeam();
      for (const { uuid, pos } of this.heroList) if (pos > 0) this._uuidListOnPos[pos - 1] = uuid;
      this.dispatchEvent(EHeroEventType.OnFormationHeroInfoUpdate);
    }
    this.dispatchEvent(EHeroEventType.HeroListUpdate);
  }

  // --- the player's heroes

  /** Until then nobody knows whether the player has no hero yet. */
  get getHeroInfoRequestDone(): boolean {
    return this._getHeroInfoRequestDone;
  }

  get heroList(): List<Hero> {
    return this._uuid2HeroMap.getValues();
  }

  getHero(uuid: string): Hero | null {
    return this._uuid2HeroMap.getValue(uuid) ?? null;
  }

  /** By family. */
  get subtype2UuidMap(): Dictionary<number, string> {
    return this._subtype2UuidMap;
  }

  getHeroBySubType(subType: number): Hero | null {
    return this.getHero(this._subtype2UuidMap.getValue(subType) ?? '');
  }

  hasHeroBySubType(subType: number): boolean {
    return this._subtype2UuidMap.contains(subType);
  }

  /** Asks for the records of heroes that may have changed since they came. */
  getLastestHeroInfo(uuids: readonly string[]): void {
    HeroProxy.Ins.GetHeroLastestInfoRequest({ uuids });
  }

  /** The main formation: position n stands at n - 1, an empty one holds an empty text. */
  get uuidListOnPos(): List<string> {
    return this._uuidListOnPos;
  }

  isHeroOnFormation(uuid: string): boolean {
    return (this.getHero(uuid)?.pos ?? 0) > 0;
  }

  // --- every hero he ever had

  get getCommonInfo(): HeroCommonInfo_Hero_S2C | null {
    return this._commonInfo;
  }

  get historyHeroInfo(): Dictionary<number, true> {
    return this._code2HistoryHeroMap;
  }

  containsHeroInHistroy(code: number): boolean {
    return this._code2HistoryHeroMap.contains(code);
  }

  get getHandBookAllConfig(): HandBookEntry[] {
    return HandBookModule.Ins.entriesOf(EEntityType_Common_Enum.EEntityTypeHero);
  }

  /** Another one as soon as there is a portrait more to choose from. */
  get curAvatarHash(): number {
    return heroPortraits(this._code2HistoryHeroMap.getKeys()).filter(({ isGet }) => isGet).length;
  }

  // --- red points

  isHeroCanUpLevelOrUpSection(hero: Hero): boolean {
    return canRaise(hero);
  }

  isHeroCanUpStar(hero: Hero): boolean {
    return canRiseAStar(hero);
  }

  isHeroCanAwake(hero: Hero): boolean {
    return canAwake(hero);
  }

  // --- names and materials

  getAvatorFromCode(code: number): AvatarLO | null {
    return AvatarLO.get(HeroLO.get(code)?.avatarCode ?? 0);
  }

  getHeroNameFromCode(code: number): string | undefined {
    return this.getAvatorFromCode(code)?.name;
  }

  getHeroNameFromLo({ name }: HeroLO): string {
    return name;
  }

  /** The chips that stand in for those of any hero of a colour. */
  get heroColor2UpStarItemCodeMap(): Dictionary<number, number> {
    const chips = new Dictionary<number, number>();
    for (const { id, type, effect } of ItemLO.store.getValues()) {
      if (type !== EPropType_Prop_Enum.EPropTypeSecondChip) continue;
      const color = Json.parse<{ color: number }>(effect)?.color;
      if (color) chips.add(color, id);
    }
    return chips;
  }

  // --- what was shown since the program started

  addUpSectionViewShowedHero(uuid: string): void {
    this._upSectionViewShowed.add(uuid);
  }

  isHeroShowInUpSectionView(uuid: string): boolean {
    return this._upSectionViewShowed.has(uuid);
  }

  addGetHeroViewShowedHero(uuid: string): void {
    this._getHeroViewShowed.add(uuid);
  }

  isHeroShowInGetHeroView(uuid: string): boolean {
    return this._getHeroViewShowed.has(uuid);
  }
}

const emptyTeam = (): List<string> => List.fromValues(Array.from({ length: FORMATION_PLACES }, () => ''));

const openHeroes = (): void => CommonModule.Ins.switchMainState(Module.Hero);
