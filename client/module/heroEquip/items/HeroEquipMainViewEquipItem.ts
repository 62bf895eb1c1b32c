import { FishingBoxUpgradeLO } from '#client/config/lo/FishingBoxUpgradeLO';
import { COLOR_2_FONT_COLOR, ITEM_COLOR_2_FRAME } from '#client/core/constant/quality';
import { BaseItemType, BTN_COLOR } from '#client/core/constant/screen';
import type { EntityReference } from '#client/core/entity/BaseEntityDataLoader';
import { EntityActionType } from '#client/core/entity/EntityActionType';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { briefly, whyClosed } from '#client/module/common/whyClosed';
import { FishTankModule } from '#client/module/fishTank/FishTankModule';
import { FishTankFishSwimCmp } from '#client/module/fishTank/items/FishTankFishSwimCmp';
import { HeroEquipModule } from '#client/module/heroEquip/HeroEquipModule';
import { AttributeGain } from '#client/module/heroEquip/items/AttributeGain';
import { MAGICAL, TOY } from '#client/module/heroEquip/items/wearables';
import { equipName } from '#client/module/heroEquip/utils/equipName';
import { equipOffer } from '#client/module/heroEquip/utils/equipOffer';
import { EquipRaiser } from '#client/module/heroEquip/utils/EquipRaiser';
import { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import { HeroAttrItemComponent, type AttrRow } from '#client/pieces/item/HeroAttrItemComponent';
import { HeroStarComponent } from '#client/pieces/item/HeroStarComponent';
import { EEntityType_Common_Enum as Kind, MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import type { Equip_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import { equipLevelRow } from '#client/rules/heroEquip';
import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';

export enum HeroEquipMainViewEquipItemStyle {
  Equip,
  Toy,
  Magical,
  FishTank,
  NotOpen,
}
const { Equip, Toy, FishTank, NotOpen } = HeroEquipMainViewEquipItemStyle;

export type EquipSlot = {
  style: HeroEquipMainViewEquipItemStyle;
  heroUuid: string;
  euqipInfo?: Equip_GameDef_S2C;
  onClickPutOnBtn?: () => void;
};

const CELL = 'heroEquip/new_ui/mainView/cell';
/** Of a niche. */
const TOP = 124;
const [INK, LIGHT_INK] = ['#7B532D', '#FFF8E6'];
const BOARDS = 'hero/ui/mainView/juese_img_wkf';

/** What has no attributes to tell lies in a deeper niche; `icon` is the middle of the picture. */
const FLAT = { niche: 108, icon: 73 };
const DEEP = { niche: 148, icon: 56 };

/** A compartment of the wardrobe: a piece of equipment, the toy, the magical, or boards. */
@RefClass
export class HeroEquipMainViewEquipItem extends BaseComponent<EquipSlot> {
  @child(GameSprite) accessor ground!: GameSprite;
  @child(GameSprite) accessor itemBg!: GameSprite;
  @child(Node) accessor niche!: Node;
  @child(Node) accessor light!: Node;
  @child(Node) accessor window!: Node;
  @child(FishTankFishSwimCmp) accessor fishTank!: FishTankFishSwimCmp;
  @child(GameSprite) accessor itemIcon!: GameSprite;
  @child(GameSprite) accessor emptyImg!: GameSprite;
  @child(GameLabel) accessor emptyTips!: GameLabel;
  @child(Node) accessor nameBg!: Node;
  @child(GameLabel) accessor equipName!: GameLabel;
  @child(HeroStarComponent) accessor startNode!: HeroStarComponent;
  @child(GameLabel) accessor itemLevel!: GameLabel;
  @child(ListView) accessor attrList!: ListView<AttrRow>;
  @child(ColorCostBtnComponent) accessor operateBtn!: ColorCostBtnComponent;
  @child(AttributeGain) accessor gain!: AttributeGain;
  @child(Node) accessor redImg1!: Node;
  @child(Node) accessor redImg2!: Node;

  override setData(slot: EquipSlot): void {
    super.setData(slot);
    this._updateByItemStyle(slot.style);
  }

  private _updateByItemStyle(style: HeroEquipMainViewEquipItemStyle): void {
    const parts = [
      this.fishTank,
      this.itemIcon,
      this.emptyImg,
      this.emptyTips,
      this.equipName,
      this.startNode,
      this.itemLevel,
      this.attrList,
      this.operateBtn,
    ];
    for (const { node } of parts) node.active = false;
    this.redImg1.active = this.redImg2.active = false;
    this.niche.active = this.window.active = style !== NotOpen;
    this.ground.source = style === NotOpen ? BOARDS : CELL;
    this.#shape(FLAT);
    if (style === NotOpen) this.#say(i18n('敬请期待'), LIGHT_INK, 0);
    else if (style === Equip) this.#showEquip(this.data.euqipInfo!);
    else if (style === FishTank) this.#showTank();
    else this.#showWorn();
    this.nameBg.active = this.equipName.node.active;
    this.gain.data = style === Equip ? this.data.euqipInfo! : null;
  }

  /** The name lies below the niche, the stars on its floor. */
  #shape({ niche, icon }: typeof FLAT): void {
    const floor = TOP - niche;
    this.niche.height = this.light.height = niche;
    this.niche.y = TOP - niche / 2;
    this.window.height = niche + 6;
    this.window.y = this.niche.y + 3;
    this.itemIcon.node.y = icon;
    this.startNode.node.y = floor + 12;
    this.nameBg.y = this.equipName.node.y = floor - 12;
  }

  #showEquip(equip: Equip_GameDef_S2C): void {
    const { code, level, uuid } = equip;
    this.#showThing({ type: Kind.EEntityTypeEquip, code, uuid }, equipName(equip, HeroEquipModule.Ins.getHeroEquips(equip.heroUuid)), level);
    this.attrList.node.active = true;
    this.attrList.dataProvider = equipLevelRow(code, level)!.attr.map(([type, value]) => ({ type, value, valuePrefix: '+' }));
    const offer = equipOffer(equip);
    this.#offer(offer?.text ?? i18n('已满级'), offer?.color ?? BTN_COLOR.YELLOW, offer?.cost[0]);
  }

  #showWorn(): void {
    const { heroUuid } = this.data;
    const kind = this.#wearable;
    const worn = kind.wornBy(heroUuid);
    if (worn) {
      this.#shape(DEEP);
      const loader = EntityDataLoader.Ins.getDataLoader(worn)!;
      this.#showThing(worn, loader.name, kind === MAGICAL ? loader.level : 0);
      const { starInfo } = loader.getItemRenderData(BaseItemType.Plus);
      this.startNode.node.active = starInfo !== undefined;
      if (starInfo) this.startNode.data = starInfo;
      this.#offer(i18n('卸 下'), BTN_COLOR.GREEN);
    } else {
      this.itemBg.source = ITEM_COLOR_2_FRAME[1]!;
      this.emptyImg.node.active = true;
      this.emptyImg.source = kind.emptyImg;
      this.#say(briefly(this.#whyClosed) || i18n(kind.empty));
      this.#offer(i18n(kind.choose), this.#whyClosed ? BTN_COLOR.GRAY : BTN_COLOR.YELLOW);
    }
    this.redImg1.active = kind.canPutOn(heroUuid);
    this.redImg2.active = kind.canImprove(heroUuid);
  }

  /** The hero's fish swim in it; they make him stronger. */
  #showTank(): void {
    const { heroUuid } = this.data;
    const closed = whyClosed(Module.FishTank, 'FishTankMainView');
    const level = (!closed && FishTankModule.Ins.getFishTankClientInfoByUuid(heroUuid)?.level) || 0;
    const color = FishingBoxUpgradeLO.get(level)?.color ?? 0;
    this.#shape(DEEP);
    this.fishTank.node.active = this.equipName.node.active = true;
    this.fishTank.data = { heroUuid, fishScale: 0.2 };
    this.itemBg.source = ITEM_COLOR_2_FRAME[color] ?? ITEM_COLOR_2_FRAME[1]!;
    this.equipName.string = closed ? briefly(closed) : i18n('鱼缸');
    this.equipName.color = COLOR_2_FONT_COLOR[color] ?? '#ffffff';
    this.#showLevel(level);
    this.#offer(i18n('培 养'), closed ? BTN_COLOR.GRAY : BTN_COLOR.YELLOW);
    this.redImg1.active = FishTankModule.Ins.checkFishTankRpByUuid(heroUuid);
  }

  #showThing(thing: EntityReference, name: string, level: number): void {
    const { color, icon } = EntityDataLoader.Ins.getDataLoader(thing)!;
    this.itemIcon.node.active = this.equipName.node.active = true;
    this.itemIcon.source = icon;
    this.itemBg.source = ITEM_COLOR_2_FRAME[color] ?? '';
    this.equipName.string = name;
    this.equipName.color = COLOR_2_FONT_COLOR[color] ?? '#ffffff';
    this.#showLevel(level);
  }

  #showLevel(level: number): void {
    this.itemLevel.node.active = level > 0;
    this.itemLevel.string = String(level);
  }

  #say(text: string, color = INK, y = -30): void {
    this.emptyTips.node.active = true;
    this.emptyTips.color = color;
    this.emptyTips.node.y = y;
    this.emptyTips.string = text;
  }

  #offer(text: string, color: BTN_COLOR, cost?: readonly [type: number, code: number, num: number]): void {
    this.operateBtn.node.active = true;
    this.operateBtn.string = text;
    this.operateBtn.color = color;
    this.operateBtn.cost = cost && { type: cost[0], code: cost[1], num: cost[2] };
    this.operateBtn.label!.node.y = cost ? 13 : 2;
  }

  get #wearable() {
    return this.data.style === Toy ? TOY : MAGICAL;
  }

  get #whyClosed(): string {
    return whyClosed(this.#wearable.module, this.#wearable.selection);
  }

  protected override onLoad(): void {
    this.attrList.setItemComponent(HeroAttrItemComponent);
    new EquipRaiser(this.operateBtn, () => this.data.euqipInfo ?? null);
    this.operateBtn.onTap(this.#press, this);
    onTap(this.niche, () => this.#showDetails());
  }

  #press(): void {
    const { style, heroUuid, euqipInfo, onClickPutOnBtn } = this.data;
    if (style === Equip) {
      if (!equipOffer(euqipInfo!)) PopMgr.Ins.show(i18n('装备已满级'));
      return;
    }
    if (style === FishTank) return this.#openTank();
    const worn = this.#wearable.wornBy(heroUuid);
    if (worn) this.#wearable.takeOff(worn.uuid);
    else if (this.#whyClosed) PopMgr.Ins.show(this.#whyClosed);
    else onClickPutOnBtn?.();
  }

  #openTank(): void {
    if (UnlockMgr.Ins.checkPass(Module.FishTank, true).allow) openView('FishTankMainView', UILayerType.View, { heroUuid: this.data.heroUuid });
  }

  #showDetails(): void {
    const { style, heroUuid, euqipInfo } = this.data;
    if (style === FishTank) return this.#openTank();
    const thing = style === Equip ? { type: Kind.EEntityTypeEquip, ...euqipInfo! } : this.#wearable.wornBy(heroUuid);
    const { middle: { x, y }, width, height } = this.niche;
    if (thing) EntityDataLoader.Ins.getDataLoader(thing)!.showDetails(EntityActionType.Detial, { x, y, width, height });
  }
}
