import { AvatarLO } from '#client/config/lo/AvatarLO';
import { SummonerDermaLO } from '#client/config/lo/SummonerDermaLO';
import { BTN_COLOR } from '#client/core/constant/screen';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { EntityGetWayType } from '#client/core/entity/EntityGetWayType';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { BagModule } from '#client/module/bag/BagModule';
import { BagModuleEventType } from '#client/module/bag/BagModuleEventType';
import { HeroGetView } from '#client/module/hero/views/HeroGetView';
import { leaveSkins } from '#client/module/heroDerma/skinOffers';
import { WardrobePanel } from '#client/module/heroDerma/views/WardrobePanel';
import { SummonerSkinItem, SummonerSkinState as State, type SummonerSkinCard } from '#client/module/summoner/items/SummonerSkinItem';
import { SummonerDermaProxy } from '#client/module/summoner/SummonerDermaProxy';
import { SummonerModule } from '#client/module/summoner/SummonerModule';
import { SummonerModuleEventType } from '#client/module/summoner/SummonerModuleEventType';
import { SummonerSkinModule } from '#client/module/summoner/SummonerSkinModule';
import { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { Node } from '#engine/Node';
import { ScrollEvent } from '#engine/ScrollView';

const BUTTONS: Record<State, [text: string, color: BTN_COLOR]> = {
  [State.weared]: ['已穿戴', BTN_COLOR.GRAY],
  [State.actived]: ['穿戴', BTN_COLOR.YELLOW],
  [State.unActive]: ['激活', BTN_COLOR.GRAY],
  [State.canActive]: ['激活', BTN_COLOR.YELLOW],
};
/** So many cards are in sight at a time. */
const CARDS_IN_SIGHT = 4;

/** The summoner's wardrobe. */
@RefClass
export class SummonerSkinSubView extends WardrobePanel<SummonerSkinCard> {
  override skinName = 'summoner/prefabs/summonerSkinSubView';
  @child(GameButton) accessor attrNumNode!: GameButton;
  @child(ColorCostBtnComponent) accessor operateBtn!: ColorCostBtnComponent;
  @child(Node) accessor tips_1!: Node;
  #chosen = 0;

  override init(): void {
    super.init();
    this.content.setItemComponent(SummonerSkinItem);
    this.content.addItemTouchEvent((_node, index) => this.#choose(index), this);
  }

  override addEvents(): void {
    this.needs.tap(this.attrNumNode, this.openAllAttrView);
    this.needs.tap(this.operateBtn, this.btnTapCallBack);
    this.needs.add(() => leaveSkins(Module.SummonerDerma, SummonerDermaLO.store.getValues().filter(({ startDerma }) => !startDerma)));
    this.needs.listen(SummonerSkinModule.Ins, SummonerModuleEventType.SummonerSkinActive, this.activeSkinCallBack);
    this.needs.listen(SummonerSkinModule.Ins, SummonerModuleEventType.SummonerSkinPutOn, this.putOnSkinCallBack);
    this.needs.listen(BagModule.Ins, BagModuleEventType.Update, this.refreshList);
    for (const event of Object.values(ScrollEvent)) this.needs.on(this.content.node, event, this.updateRedpoint);
  }

  override updateView(): void {
    this.refreshList();
  }

  override onClose(): void {
    this.#chosen = 0;
  }

  refreshList(): void {
    const worn = SummonerModule.Ins.info?.dermaCode ?? 0;
    const stateOf = ({ code, startDerma }: SummonerDermaLO): State => {
      if (code === worn || (startDerma && !worn)) return State.weared;
      if (startDerma || SummonerSkinModule.Ins.getSkin(code)) return State.actived;
      return SummonerSkinModule.Ins.canActivate(code) ? State.canActive : State.unActive;
    };
    this.content.dataProvider = SummonerDermaLO.store.getValues().map((itemData, index) => ({
      itemData,
      itemState: stateOf(itemData),
      isDefault: itemData.startDerma === 1,
      isSelected: index === this.#chosen,
    }));
    this.updateModel();
    this.updateBtnState();
    this.updateRedpoint();
  }

  get #card(): SummonerSkinCard {
    return this.content.dataProvider[this.#chosen]!;
  }

  #choose(index: number): void {
    this.#chosen = index;
    this.refreshList();
  }

  updateModel(): void {
    const { itemData, isDefault } = this.#card;
    this.showLook(AvatarLO.get(itemData.code)!, itemData.attr, isDefault);
  }

  updateBtnState(): void {
    const { itemData, itemState } = this.#card;
    const [text, color] = BUTTONS[itemState];
    const price = itemState === State.unActive || itemState === State.canActive ? itemData.costs[0] : undefined;
    this.operateBtn.string = i18n(text);
    this.operateBtn.color = color;
    this.operateBtn.cost = price && { type: price[0], code: price[1], num: price[2] };
  }

  /** More cards lie to the right. */
  updateRedpoint(): void {
    const { length } = this.content.dataProvider;
    this.tips_1.opacity = length > CARDS_IN_SIGHT && this.content.endShowIndex < length ? 255 : 0;
  }

  btnTapCallBack(): void {
    const { itemData: { code, costs }, itemState, isDefault } = this.#card;
    if (itemState === State.weared) return;
    if (itemState === State.actived) {
      return SummonerDermaProxy.Ins.PutOnSummonerDermaRequest({ code: isDefault ? 0 : code });
    }
    if (!UnlockMgr.Ins.checkPass(Module.SummonerDerma, true).allow) return;
    if (!EntityDataLoader.Ins.checkEnough(costs, true, EntityGetWayType.Panel)) return;
    SummonerDermaProxy.Ins.ActiveSummonerDermaRequest({ code });
  }

  activeSkinCallBack(_type: unknown, [code]: [number]): void {
    this.refreshList();
    this._showNewSkinGetPanel(code);
  }

  putOnSkinCallBack(): void {
    this.refreshList();
  }

  openAllAttrView(): void {
    const attrs = (SummonerModule.Ins.info?.skins ?? []).flatMap((code) => SummonerDermaLO.get(code)?.attr ?? []);
    if (attrs.length) openView('HeroRuneAttrDetailView', UILayerType.View, { attrs });
    else PopMgr.Ins.show(i18n('暂无属性'));
  }

  private _showNewSkinGetPanel(skinCode: number): void {
    UIMgr.Ins.open(HeroGetView, UILayerType.View, { skinCode });
  }
}
