import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { MagicalDataLoader } from '#client/core/entity/loaders/MagicalDataLoader';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { BagModule } from '#client/module/bag/BagModule';
import { BagModuleEventType } from '#client/module/bag/BagModuleEventType';
import { BattleFormationModule } from '#client/module/battleFormation/BattleFormationModule';
import { BattleFormationModuleEventType } from '#client/module/battleFormation/BattleFormationModuleEventType';
import { whyClosed } from '#client/module/common/whyClosed';
import { FishTankEventType, FishTankModule } from '#client/module/fishTank/FishTankModule';
import { FishTankFishSwimCmp } from '#client/module/fishTank/items/FishTankFishSwimCmp';
import { showOffer } from '#client/module/hero/utils/growthOffer';
import { HeroArtifactEventType, HeroArtifactModule } from '#client/module/heroArtifact/HeroArtifactModule';
import { HeroEquipModule } from '#client/module/heroEquip/HeroEquipModule';
import { HeroEquipUtils } from '#client/module/heroEquip/HeroEquipUtils';
import { HeroEquipSubViewItem } from '#client/module/heroEquip/items/HeroEquipSubViewItem';
import { SuitComponent } from '#client/module/heroEquip/items/SuitComponent';
import { MAGICAL, TOY, type Wearable } from '#client/module/heroEquip/items/wearables';
import { EHeroEquipEventType } from '#client/module/heroEquip/types/EHeroEquipEventType';
import { resetEquips, strengthenColor, strengthenEquips } from '#client/module/heroEquip/utils/allEquips';
import { equipName } from '#client/module/heroEquip/utils/equipName';
import { equipOffer } from '#client/module/heroEquip/utils/equipOffer';
import { EquipRaiser } from '#client/module/heroEquip/utils/EquipRaiser';
import { magicalOf, tankOf, toyOf, type GearOfHero } from '#client/module/heroEquip/views/wornBeside';
import { MagicalModule } from '#client/module/magical/MagicalModule';
import { MagicalModuleEventType } from '#client/module/magical/MagicalModuleEventType';
import { mark } from '#client/module/notice/mark';
import { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { BaseItem } from '#client/pieces/item/BaseItem';
import { HeroAttrItemComponent, type AttrRow } from '#client/pieces/item/HeroAttrItemComponent';
import { commonProgressBar } from '#client/pieces/progressBar/commonProgressBar';
import { EEntityType_Common_Enum as Kind, MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import type { Equip_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import { equipLevelRow } from '#client/rules/heroEquip';
import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';

const [MIDDLE, BELOW] = [-42, -182];
const EMPTY_DOT = [{ x: 60, y: 65 }, 1.33] as const;
const ITEM_DOT = [{ x: 60, y: 65 }, 0.67] as const;

/** What a hero wears: his pieces on a rail, toy and magical beside them. */
@RefClass
export class HeroEquipSubView extends BaseView {
  override skinName = 'heroEquip/prefabs/heroEquipSubView';
  override isBlockInputEvents = false;
  @child(HeroEquipSubViewItem) accessor equipItem1!: HeroEquipSubViewItem;
  @child(HeroEquipSubViewItem) accessor equipItem2!: HeroEquipSubViewItem;
  @child(HeroEquipSubViewItem) accessor equipItem3!: HeroEquipSubViewItem;
  @child(HeroEquipSubViewItem) accessor equipItem4!: HeroEquipSubViewItem;
  @child(Node) accessor touchNode!: Node;
  @child(Node) accessor chosen!: Node;
  @child(GameLabel) accessor equipName!: GameLabel;
  @child(GameLabel) accessor equipLevel!: GameLabel;
  @child(BaseItem) accessor chosenItem!: BaseItem;
  @child(commonProgressBar) accessor levelBar!: commonProgressBar;
  @child(ListView) accessor attrList!: ListView<AttrRow>;
  @child(SuitComponent) accessor suit!: SuitComponent;
  @child(ColorCostBtnComponent) accessor upLevelBtn!: ColorCostBtnComponent;
  @child(Node) accessor maxLevelTips!: Node;
  @child(CommonButtonComponent) accessor oneKeyRebornBtn!: CommonButtonComponent;
  @child(CommonButtonComponent) accessor oneKeyUpLevelBtn!: CommonButtonComponent;
  @child(BaseItem) accessor artifactItem!: BaseItem;
  @child(Node) accessor emptyArtifactItem!: Node;
  @child(BaseItem) accessor magicalItem!: BaseItem;
  @child(Node) accessor emptyMagicalItem!: Node;
  @child(GameLabel) accessor magicalSpecialLevel!: GameLabel;
  @child(FishTankFishSwimCmp) accessor fishTankGp!: FishTankFishSwimCmp;
  private _curSelectEquipUuid = '';
  #gear: GearOfHero = {};

  override init(): void {
    this.attrList.setItemComponent(HeroAttrItemComponent);
    new EquipRaiser(this.upLevelBtn, () => HeroEquipModule.Ins.getEquipByUuid(this._curSelectEquipUuid));
    onTap(this.touchNode, () => this.#select(''));
    // Who only looks sees the details of the thing itself.
    for (const node of [this.emptyArtifactItem, this.artifactItem.node]) onTap(node, () => this.#choose(TOY), () => this.#isMine);
    for (const node of [this.emptyMagicalItem, this.magicalItem.node]) onTap(node, () => this.#choose(MAGICAL), () => this.#isMine);
    onTap(this.fishTankGp.node, () => this.#openTank());
  }

  /** A piece that can become better is chosen already. */
  override initRunData(gear: GearOfHero): void {
    this.#gear = gear;
    const equips = this.#equips;
    const due = equips.find((equip) => this.#isMine && HeroEquipModule.Ins.isEquipDue(equip)) ?? equips[0];
    this._curSelectEquipUuid = due?.uuid ?? '';
  }

  override addEvents(): void {
    this.needs.listen(HeroEquipModule.Ins, EHeroEquipEventType.EquipListUpdate, this.updateView);
    this.needs.listen(BagModule.Ins, BagModuleEventType.Update, this.updateView);
    this.needs.listen(BattleFormationModule.Ins, BattleFormationModuleEventType.TeamInfoUpdate, this.updateView);
    this.needs.listen(HeroArtifactModule.Ins, HeroArtifactEventType.ArtifactListUpdate, this.#showToy);
    this.needs.listen(MagicalModule.Ins, MagicalModuleEventType.MagicalListUpdate, this.#showMagical);
    this.needs.listen(FishTankModule.Ins, FishTankEventType.FishTankClientInfoUpdate, this.#showTank);
    this.needs.tap(this.oneKeyRebornBtn, () => resetEquips(this.#gear.myHeroUuid!));
    this.needs.tap(this.oneKeyUpLevelBtn, () => strengthenEquips(this.#gear.myHeroUuid!));
  }

  override updateView(): void {
    const equips = this.#equips;
    this.artifactItem.touchEnable = this.magicalItem.touchEnable = !this.#isMine;
    [this.equipItem1, this.equipItem2, this.equipItem3, this.equipItem4].forEach((item, index) => {
      const euqipInfo = equips[index];
      item.node.active = euqipInfo !== undefined;
      if (!euqipInfo) return;
      item.data = { euqipInfo, selected: euqipInfo.uuid === this._curSelectEquipUuid, onClickItem: (uuid) => this.#select(uuid) };
      mark(item.node, this.#isMine && HeroEquipModule.Ins.isEquipDue(euqipInfo), { x: 46, y: 46 });
    });
    const chosen = equips.find(({ uuid }) => uuid === this._curSelectEquipUuid) ?? null;
    this.chosen.active = chosen !== null;
    // Whoever only looks needs no room for buttons.
    this.suit.node.active = !chosen || !this.#isMine;
    this.suit.node.y = chosen ? BELOW : MIDDLE;
    this.suit.data = equips;
    if (chosen) this.#describe(chosen);
    this.oneKeyRebornBtn.node.active = this.oneKeyUpLevelBtn.node.active = this.#isMine;
    this.oneKeyUpLevelBtn.color = strengthenColor(equips);
    const offer = this.#isMine && chosen ? equipOffer(chosen) : null;
    showOffer(this.upLevelBtn, offer);
    this.maxLevelTips.active = this.#isMine && chosen !== null && !offer;
    this.#showToy();
    this.#showMagical();
    this.#showTank();
  }

  get #isMine(): boolean {
    return this.#gear.myHeroUuid !== undefined;
  }

  get #equips(): readonly Equip_GameDef_S2C[] {
    const { myHeroUuid, hero, equipList = [] } = this.#gear;
    if (myHeroUuid !== undefined) return HeroEquipModule.Ins.getHeroEquips(myHeroUuid);
    return equipList.filter(({ heroUuid }) => heroUuid === hero?.uuid);
  }

  #select(uuid: string): void {
    this._curSelectEquipUuid = uuid;
    this.updateView();
  }

  /** With what the button adds. */
  #describe(equip: Equip_GameDef_S2C): void {
    const { code, level, sectionLevel } = equip;
    this.equipName.string = equipName(equip, this.#equips);
    this.chosenItem.data = { type: Kind.EEntityTypeEquip, code, uuid: equip.uuid, originData: equip };
    this.chosenItem.level!.node.active = false;
    const most = HeroEquipUtils.getMaxLevel(code, sectionLevel);
    this.equipLevel.string = i18n`等级${Math.max(level, 1)}/${most}`;
    this.levelBar.init(Math.max(level, 1), most);
    const levels = (this.#isMine && equipOffer(equip)?.levels) || 0;
    const after = equipLevelRow(code, Math.max(level, 1) + levels)!.attr;
    this.attrList.dataProvider = equipLevelRow(code, level)!.attr.map(([type, value], index) => ({
      type,
      value,
      gain: GeneralConfig.getAttrGain(type, value, after[index]![1]),
    }));
  }

  // --- toy and magical

  #showToy(): void {
    const toy = toyOf(this.#gear);
    this.artifactItem.node.active = toy !== null;
    this.emptyArtifactItem.active = !toy;
    if (toy) this.artifactItem.data = { type: Kind.EEntityTypeHeroArtifact, code: toy.code, uuid: toy.uuid, originData: toy };
    this.#markSlot(TOY, this.emptyArtifactItem, this.artifactItem.node);
  }

  #showMagical(): void {
    const magical = magicalOf(this.#gear);
    this.magicalItem.node.active = magical !== null;
    this.emptyMagicalItem.active = !magical;
    this.magicalSpecialLevel.string = magical?.level ? String(magical.level) : '';
    if (magical) {
      const loader = new MagicalDataLoader();
      loader.init({ type: Kind.EEntityTypeMagical, code: magical.code!, uuid: magical.uuid, originData: magical });
      loader.teamId = this.#gear.teamId;
      this.magicalItem.data = loader;
      this.magicalItem.level!.node.active = false;
    }
    this.#markSlot(MAGICAL, this.emptyMagicalItem, this.magicalItem.node);
  }

  // --- fish

  #showTank(): void {
    const tank = tankOf(this.#gear);
    this.fishTankGp.node.active = tank !== null && !SDKMgr.Ins.isModuleBlock(Module.FishTank);
    if (!tank) return;
    this.fishTankGp.data = { heroUuid: tank.heroUuid, showFish: tank.showFishInfos?.fishInfo, fishScale: 0.2 };
    mark(this.fishTankGp.node, this.#isMine && FishTankModule.Ins.checkFishTankRpByUuid(tank.heroUuid), { x: 36, y: 36 }, 0.67);
  }

  #openTank(): void {
    if (!this.#isMine || UnlockMgr.Ins.checkPass(Module.FishTank, true).allow) openView('FishTankMainView', UILayerType.View, tankOf(this.#gear)!);
  }

  /** What a hero wears in a saved team is chosen there. */
  #markSlot(kind: Wearable, empty: Node, filled: Node): void {
    const { myHeroUuid, teamId } = this.#gear;
    const isOpen = myHeroUuid !== undefined && !teamId;
    mark(empty, isOpen && kind.canPutOn(myHeroUuid), ...EMPTY_DOT);
    mark(filled, isOpen && kind.canImprove(myHeroUuid), ...ITEM_DOT);
  }

  #choose(kind: Wearable): void {
    const { myHeroUuid: heroUuid = '', teamId } = this.#gear;
    const reason = whyClosed(kind.module, kind.selection);
    if (reason) PopMgr.Ins.show(reason);
    else if (teamId && kind === TOY) openView('BattleFormationArtifactSelectView', UILayerType.View, { heroUuid, teamId });
    else openView(kind.selection, UILayerType.View, { heroUuid, teamId });
  }
}
