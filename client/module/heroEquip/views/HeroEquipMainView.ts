import { EquipLO } from '#client/config/lo/EquipLO';
import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { JumpMgr } from '#client/core/manager/JumpMgr';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameSprite } from '#client/extension/display/GameSprite';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { BagModule } from '#client/module/bag/BagModule';
import { BagModuleEventType } from '#client/module/bag/BagModuleEventType';
import { ResourceBarComponent } from '#client/module/common/items/ResourceBarComponent';
import type { ResourceRow } from '#client/module/common/items/ResourceBarItemComponent';
import { FishTankEventType, FishTankModule } from '#client/module/fishTank/FishTankModule';
import { HeroModule } from '#client/module/hero/HeroModule';
import { HeroDynamicModel } from '#client/module/hero/items/HeroDynamicModel';
import { EHeroEventType } from '#client/module/hero/types/EHeroEventType';
import type { Hero } from '#client/module/hero/types/Hero';
import { HeroArtifactEventType, HeroArtifactModule } from '#client/module/heroArtifact/HeroArtifactModule';
import { HeroEquipModule } from '#client/module/heroEquip/HeroEquipModule';
import { HeroEquipUtils } from '#client/module/heroEquip/HeroEquipUtils';
import {
  HeroEquipMainViewEquipItem,
  HeroEquipMainViewEquipItemStyle as Style,
  type EquipSlot,
} from '#client/module/heroEquip/items/HeroEquipMainViewEquipItem';
import { HeroEquipMainViewHeroItem, type HeroTab } from '#client/module/heroEquip/items/HeroEquipMainViewHeroItem';
import { SuitComponent } from '#client/module/heroEquip/items/SuitComponent';
import { EHeroEquipEventType } from '#client/module/heroEquip/types/EHeroEquipEventType';
import { resetEquips, strengthenColor, strengthenEquips } from '#client/module/heroEquip/utils/allEquips';
import { MagicalModule } from '#client/module/magical/MagicalModule';
import { MagicalModuleEventType } from '#client/module/magical/MagicalModuleEventType';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { Node } from '#engine/Node';

/** The team's wardrobe: whoever is chosen stands in its door, and around him lies what he wears. */
@RefClass
export class HeroEquipMainView extends BaseView {
  override skinName = 'heroEquip/prefabs/heroEquipMainView';
  override isPlayDefaultCloseSound = false;
  override isOpaque = true;
  @child(ListView) accessor heroList!: ListView<HeroTab>;
  @child(ListView) accessor leftSlots!: ListView<EquipSlot>;
  @child(ListView) accessor rightSlots!: ListView<EquipSlot>;
  @child(ListView) accessor lowerSlots!: ListView<EquipSlot>;
  @child(HeroDynamicModel) accessor heroDynamicModel!: HeroDynamicModel;
  @child(GameSprite) accessor pedestal!: GameSprite;
  @child(SuitComponent) accessor suit!: SuitComponent;
  @child(Node) accessor gp_door!: Node;
  @child(Node) accessor gp_nobody!: Node;
  @child(GameButton) accessor btn_empty!: GameButton;
  @child(CommonButtonComponent) accessor oneKeyRebornBtn!: CommonButtonComponent;
  @child(CommonButtonComponent) accessor oneKeyUpLevelBtn!: CommonButtonComponent;
  @child(GameButton) accessor setSkillBtn!: GameButton;
  @child(ResourceBarComponent) accessor resourceBar!: ResourceBarComponent;
  #heroUuid = '';

  override init(): void {
    this.heroList.setItemComponent(HeroEquipMainViewHeroItem);
    this.heroList.addItemTouchEvent((_node, index) => this.#choose(this.heroList.dataProvider[index]!.hero!), this);
    for (const list of [this.leftSlots, this.rightSlots, this.lowerSlots]) list.setItemComponent(HeroEquipMainViewEquipItem);
  }

  override addEvents(): void {
    const { needs } = this;
    needs.listen(HeroModule.Ins, EHeroEventType.HeroListUpdate, this.updateView);
    needs.listen(HeroEquipModule.Ins, EHeroEquipEventType.EquipListUpdate, this.updateView);
    needs.listen(HeroArtifactModule.Ins, HeroArtifactEventType.ArtifactListUpdate, this.updateView);
    needs.listen(MagicalModule.Ins, MagicalModuleEventType.MagicalListUpdate, this.updateView);
    needs.listen(FishTankModule.Ins, FishTankEventType.FishTankClientInfoUpdate, this.updateView);
    needs.listen(BagModule.Ins, BagModuleEventType.Update, this.updateView);
    needs.tap(this.btn_empty, () => JumpMgr.Ins.jumpTo(Module.BattleFormation));
    needs.tap(this.oneKeyRebornBtn, () => resetEquips(this.#heroUuid));
    needs.tap(this.oneKeyUpLevelBtn, () => strengthenEquips(this.#heroUuid));
    needs.tap(this.setSkillBtn, () => openView('SummonerBattleSkillSetPanel'));
  }

  override updateView(): void {
    const team = HeroModule.Ins.uuidListOnPos.flatMap((uuid) => HeroModule.Ins.getHero(uuid) ?? []);
    const hero = team.find(({ uuid }) => uuid === this.#heroUuid) ?? team[0] ?? null;
    this.heroList.dataProvider = team.map((each) => ({ hero: each, selected: each === hero }));
    this.resourceBar.data = { data: materials() };
    this.gp_door.active = hero !== null;
    this.gp_nobody.active = !hero;
    this.setSkillBtn.node.active = UnlockMgr.Ins.checkPass(Module.Summoner).allow;
    if (hero) this.#show(hero);
  }

  #choose(hero: Hero): void {
    if (hero.uuid === this.#heroUuid) return this.heroDynamicModel.pose();
    this.#heroUuid = hero.uuid;
    this.updateView();
  }

  #show(hero: Hero): void {
    const heroUuid = (this.#heroUuid = hero.uuid);
    const { model, color } = HeroDataLoader.of(hero);
    if (this.heroDynamicModel.model !== model) this.heroDynamicModel.model = model;
    this.pedestal.source = `hero/new_ui/stage/pedestal_${color}`;
    const equips = HeroEquipModule.Ins.getHeroEquips(heroUuid);
    const [weapon, hat, clothes, shoes] = equips.map((euqipInfo, index) => ({ style: isOpen(index) ? Style.Equip : Style.NotOpen, heroUuid, euqipInfo }));
    this.leftSlots.dataProvider = weapon && clothes ? [weapon, clothes] : [];
    this.rightSlots.dataProvider = hat && shoes ? [hat, shoes] : [];
    this.lowerSlots.dataProvider = [
      { style: Style.Toy, heroUuid, onClickPutOnBtn: () => openView('ToySelectView', UILayerType.View, { heroUuid }) },
      { style: Style.Magical, heroUuid, onClickPutOnBtn: () => openView('MagicalSelectPanel', UILayerType.View, { heroUuid }) },
      ...(SDKMgr.Ins.isModuleBlock(Module.FishTank) ? [] : [{ style: Style.FishTank, heroUuid }]),
    ];
    this.suit.data = equips;
    this.oneKeyUpLevelBtn.color = strengthenColor(equips);
  }
}

const isOpen = (slot: number): boolean => UnlockMgr.Ins.checkPass(Module.EquipSlot1 + slot).allow;

/** What strengthening costs, each once. */
function materials(): ResourceRow[] {
  const [first] = EquipLO.store.getValues();
  const costs = new Map(HeroEquipUtils.getEquipLevelCfgCost(first!.code, 2).map(([type, code]) => [code, type]));
  return [...costs].sort(([a], [b]) => a - b).map(([code, type]) => [type, code, true]);
}
