import { EquipLO } from '#client/config/lo/EquipLO';
import { PlayerModuleEventType } from '#client/core/constant/moduleEvents';
import { JumpMgr } from '#client/core/manager/JumpMgr';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { Dictionary } from '#client/extension/basecore/Dictionary';
import { List } from '#client/extension/basecore/List';
import { single } from '#client/extension/basecore/Single';
import { BaseModule } from '#client/extension/module/BaseModule';
import { MVCRegister } from '#client/extension/module/MVCRegister';
import { CommonModule } from '#client/module/common/CommonModule';
import { HeroModule } from '#client/module/hero/HeroModule';
import { EHeroEventType } from '#client/module/hero/types/EHeroEventType';
import type { Hero } from '#client/module/hero/types/Hero';
import { isPayable } from '#client/module/hero/utils/nextSteps';
import { HeroArtifactModule } from '#client/module/heroArtifact/HeroArtifactModule';
import { EquipNotices } from '#client/module/heroEquip/EquipNotices';
import { EquipProxy } from '#client/module/heroEquip/EquipProxy';
import { MAGICAL, TOY } from '#client/module/heroEquip/items/wearables';
import { EHeroEquipEventType } from '#client/module/heroEquip/types/EHeroEquipEventType';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import type { Equip_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import { equipLevelCosts, equipMaxLevel, equipSectionCosts, isEquipSectionDue } from '#client/rules/heroEquip';

/** What the player's heroes wear. */
@MVCRegister
export class HeroEquipModule extends BaseModule<{ [EHeroEquipEventType.EquipListUpdate]: [] }> {
  static get Ins() {
    return single(this);
  }

  private readonly _uuid2EquipMap = new Dictionary<string, Equip_GameDef_S2C>();
  private readonly _heroUuid2EquipsMap = new Dictionary<string, List<Equip_GameDef_S2C>>();
  /** Until the answer is there, nobody is missed. */
  #isAsking = false;
  readonly #notices = new EquipNotices();

  override onEnterGame(): void {
    this.needs.add(JumpMgr.Ins.addModuleJumpConfig(Module.Equip, openHeroEquipMainView));
    this._getModuleData();
    this.#notices.start(this.needs);
    this.needs.listen(PlayerModule.Ins, PlayerModuleEventType.LevelUp, this._getModuleData);
    this.needs.listen(HeroModule.Ins, EHeroEventType.HeroListUpdate, this.#dressNewcomers);
  }

  override onExitGame(): void {
    this._uuid2EquipMap.clear();
    this._heroUuid2EquipsMap.clear();
    this.#isAsking = false;
  }

  private _getModuleData(): void {
    this.#isAsking = true;
    this.needs.answer(() => EquipProxy.Ins.GetEquipInfoRequest(), () => (this.#isAsking = false));
  }

  /** Everybody brings his own equipment along when he joins. */
  #dressNewcomers(): void {
    const isMissing = ({ uuid }: Hero): boolean => !this._heroUuid2EquipsMap.contains(uuid);
    if (!this.#isAsking && HeroModule.Ins.heroList.some(isMissing)) this._getModuleData();
  }

  updateEquips(equips: Iterable<Equip_GameDef_S2C>): void {
    this.#isAsking = false;
    for (const equip of equips) {
      this._uuid2EquipMap.setValue(equip.uuid, equip);
      const others = this.getHeroEquips(equip.heroUuid).filter(({ uuid }) => uuid !== equip.uuid);
      const slotOf = ({ code }: Equip_GameDef_S2C): number => EquipLO.get(code)?.slot ?? 0;
      this._heroUuid2EquipsMap.setValue(equip.heroUuid, List.fromValues([...others, equip].sort((a, b) => slotOf(a) - slotOf(b))));
    }
    this.dispatchEvent(EHeroEquipEventType.EquipListUpdate);
  }

  getEquipByUuid(uuid: string): Equip_GameDef_S2C | null {
    return this._uuid2EquipMap.getValue(uuid) ?? null;
  }

  /** In the order of the slots. */
  getHeroEquips(heroUuid: string): List<Equip_GameDef_S2C> {
    return this._heroUuid2EquipsMap.getValue(heroUuid) ?? new List();
  }

  // --- red points

  /** A piece can take its next step right now. */
  isEquipDue(equip: Equip_GameDef_S2C): boolean {
    const { code, level, sectionLevel } = equip;
    if (isEquipSectionDue(equip)) return isPayable(Module.EquipUpSection, equipSectionCosts(code, sectionLevel));
    if (level >= equipMaxLevel(code, sectionLevel)) return false;
    return isPayable(Module.EquipUpGrade, equipLevelCosts(code, level, Math.max(level, 1) + 1));
  }

  /** The hero wears no toy, and one lies ready for him. */
  haveArtifactEquip(heroUuid: string): boolean {
    const toys = HeroArtifactModule.Ins;
    return UnlockMgr.Ins.checkPass(Module.HeroArtifact).allow && !toys.getHeroArtifact(heroUuid) && toys.artifactList.some((toy) => !toy.heroUuid);
  }

  isArtifactCanUpStar(heroUuid: string): boolean {
    const toy = HeroArtifactModule.Ins.getHeroArtifact(heroUuid);
    return toy !== null && HeroArtifactModule.Ins.isArtifactCanUpStar(toy);
  }

  /** Something that the hero wears, or could wear, waits for the player. */
  isHeroDue(heroUuid: string): boolean {
    return this.getHeroEquips(heroUuid).some((equip) => this.isEquipDue(equip)) ||
      [TOY, MAGICAL].some((kind) => kind.canPutOn(heroUuid) || kind.canImprove(heroUuid));
  }
}

const openHeroEquipMainView = (): void => CommonModule.Ins.switchMainState(Module.Equip);
