import { AvatarLO } from '#client/config/lo/AvatarLO';
import { HeroDermaLO } from '#client/config/lo/HeroDermaLO';
import { HeroLO } from '#client/config/lo/HeroLO';
import type { RewardTriple } from '#client/config/RewardList';
import { BTN_COLOR } from '#client/core/constant/screen';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { EntityGetWayType } from '#client/core/entity/EntityGetWayType';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { HeroModule } from '#client/module/hero/HeroModule';
import { EHeroEventType } from '#client/module/hero/types/EHeroEventType';
import type { Hero } from '#client/module/hero/types/Hero';
import { HeroGetView } from '#client/module/hero/views/HeroGetView';
import { HeroDermaModule, HeroDermaModuleEventType } from '#client/module/heroDerma/HeroDermaModule';
import { HeroDermaProxy } from '#client/module/heroDerma/HeroDermaProxy';
import { HeroDermaUtil } from '#client/module/heroDerma/HeroDermaUtil';
import { HeroSkinPanelItem, type SkinEntry } from '#client/module/heroDerma/items/HeroSkinPanelItem';
import { isSkinOffer, leaveSkins } from '#client/module/heroDerma/skinOffers';
import { WardrobePanel } from '#client/module/heroDerma/views/WardrobePanel';
import { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';

enum BtnState {
  UseDefaule,
  PutOn,
  PutDown,
  Active,
}

const BUTTONS: Record<BtnState, [text: string, color: BTN_COLOR]> = {
  [BtnState.UseDefaule]: ['装 扮', BTN_COLOR.YELLOW],
  [BtnState.PutOn]: ['装 扮', BTN_COLOR.YELLOW],
  [BtnState.PutDown]: ['卸 下', BTN_COLOR.PURPLE],
  [BtnState.Active]: ['激 活', BTN_COLOR.YELLOW],
};

/** A hero's wardrobe: his own look, and every skin that is made for him. */
@RefClass
export class HeroSkinPanel extends WardrobePanel<SkinEntry> {
  override skinName = 'heroDerma/prefabs/heroSkinPanel';
  @child(ColorCostBtnComponent) accessor operateBtn!: ColorCostBtnComponent;
  private _curHero!: Hero;
  private _curSelectIndex = 0;
  private _curBtnState = BtnState.UseDefaule;
  private _curActiveCost: readonly RewardTriple[] = [];
  #looks: AvatarLO[] = [];

  override init(): void {
    super.init();
    this.content.setItemComponent(HeroSkinPanelItem);
    this.content.addItemTouchEvent((_node, index) => this.#select(index), this);
  }

  /** What he wears is chosen first. */
  override initRunData({ uuid }: { uuid: string }): void {
    this._curHero = HeroModule.Ins.getHero(uuid)!;
    const { code, dermaCode } = this._curHero;
    const skins = HeroDermaUtil.getHeroSkinCfgsByCode(code).map((skin) => skin.code);
    this.#looks = [HeroLO.get(code)!.avatarCode, ...skins].map((look) => AvatarLO.get(look)!);
    this._curSelectIndex = Math.max(0, this.#looks.findIndex((look) => look.code === dermaCode));
  }

  override addEvents(): void {
    this.needs.listen(HeroDermaModule.Ins, HeroDermaModuleEventType.DermaInfoUpdate, this._onHeroDermaListUpdate);
    this.needs.listen(HeroModule.Ins, EHeroEventType.HeroListUpdate, this._onHeroListUpdate);
    this.needs.tap(this.operateBtn, this._onOperateBtnClick);
    this.needs.add(() => leaveSkins(Module.HeroDerma, this.#looks.flatMap(({ code }) => HeroDermaLO.get(code) ?? [])));
  }

  override updateView(): void {
    this._updateSkinList();
    this._updateCurSelectSkin();
  }

  private _onHeroDermaListUpdate(): void {
    this.updateView();
  }

  private _onHeroListUpdate(): void {
    this._curHero = HeroModule.Ins.getHero(this._curHero.uuid)!;
    this.updateView();
  }

  private _updateSkinList(): void {
    const worn = this.#looks.findIndex(({ code }) => code === this._curHero.dermaCode);
    this.content.dataProvider = this.#looks.map((avaCfg, index) => ({
      avaCfg,
      isDefault: index === 0,
      isWorn: index === Math.max(0, worn),
      isSelected: index === this._curSelectIndex,
      canActivate: index > 0 && !HeroDermaModule.Ins.checkHasGetSkin(avaCfg.code) && isSkinOffer(Module.HeroDerma, HeroDermaLO.get(avaCfg.code)!),
    }));
  }

  #select(index: number): void {
    this._curSelectIndex = index;
    this.updateView();
  }

  private _updateCurSelectSkin(): void {
    const look = this.#looks[this._curSelectIndex]!;
    const skin = HeroDermaLO.get(look.code);
    this.showLook(look, skin?.attr ?? [], this._curSelectIndex === 0);
    this.#showButton(skin);
  }

  #showButton(skin: HeroDermaLO | null): void {
    const { dermaCode } = this._curHero;
    const isOwned = skin !== null && HeroDermaModule.Ins.getDermaInfoByCode(skin.code) !== null;
    this._curBtnState = !skin ? BtnState.UseDefaule : !isOwned ? BtnState.Active : dermaCode === skin.code ? BtnState.PutDown : BtnState.PutOn;
    this._curActiveCost = this._curBtnState === BtnState.Active ? skin!.costs : [];
    const [text, color] = BUTTONS[this._curBtnState];
    const [price] = this._curActiveCost;
    this.operateBtn.node.active = skin !== null || dermaCode !== 0;
    this.operateBtn.string = i18n(text);
    this.operateBtn.color = color;
    this.operateBtn.cost = price && { type: price[0], code: price[1], num: price[2] };
  }

  private _onOperateBtnClick(): void {
    const { code } = this.#looks[this._curSelectIndex]!;
    const { uuid } = this._curHero;
    if (this._curBtnState === BtnState.Active) return this.#activate(code);
    if (this._curBtnState === BtnState.PutOn) HeroDermaProxy.Ins.PutOnDermaRequest({ uuid, code });
    else HeroDermaProxy.Ins.PutDownDermaRequest({ uuid });
  }

  #activate(code: number): void {
    if (!UnlockMgr.Ins.checkPass(Module.HeroDerma, true).allow) return;
    if (!EntityDataLoader.Ins.checkEnough(this._curActiveCost, true, EntityGetWayType.Panel)) return;
    HeroDermaProxy.Ins.ActiveDermaRequest({ code }, [() => this._showNewSkinGetPanel(this._curHero.code, code)]);
  }

  private _showNewSkinGetPanel(code: number, avatarCode: number): void {
    UIMgr.Ins.open(HeroGetView, UILayerType.View, { code, avatarCode });
  }
}
