import { ConstLO } from '#client/config/ConstLO';
import { VipLO } from '#client/config/lo/VipLO';
import type { RewardTriple } from '#client/config/RewardList';
import { ON_SHOW_DATA_TYPE } from '#client/core/constant/activity';
import { serverTime, TimerManager } from '#client/core/manager/TimerManager';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { helpButton } from '#client/module/common/help/helpButton';
import { eatDish } from '#client/module/friend/dishes';
import { FriendEventType as Event } from '#client/module/friend/FriendEventType';
import { FriendModule } from '#client/module/friend/FriendModule';
import { FriendProxy } from '#client/module/friend/FriendProxy';
import { swapHams } from '#client/module/friend/hams';
import { HomeDishSlot } from '#client/module/friend/homeland/HomeDishSlot';
import { PowerPurse } from '#client/module/friend/PowerPurse';
import { FriendViewType } from '#client/module/friend/types/FriendViewType';
import { friendRows } from '#client/module/friend/window/friendRows';
import { FriendViewItemComponent, type FriendRow } from '#client/module/friend/window/FriendViewItemComponent';
import { FrientPetMailViewType } from '#client/module/friendPet/FriendPetEnum';
import { NoticeType } from '#client/module/notice/NoticeType';
import { redPoint } from '#client/module/notice/redPoint';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { Node } from '#engine/Node';
import { InputEvent, TextInput } from '#engine/TextInput';

/** In seconds: the list has its new size by then. */
const LAID_OUT = 0.05;
/** How high the list is and where it ends: above the own roof, below the search, or alone. */
const LISTS = { friends: { height: 795, y: -326 }, searchable: { height: 672, y: -284 }, plain: { height: 753, y: -284 } };
const { Friend, Recommend, Request, WxGame, Search } = FriendViewType;

/** The page of the friend window, in each of its modes. */
@RefClass
export class FriendMainSubView extends BaseView {
  override skinName = 'friend/prefabs/friendMainSubView';
  override useDefaultAnimation = false;
  @child(ScrollerListComponent) accessor list!: ScrollerListComponent<FriendRow>;
  @child(Node) accessor _gp_search!: Node;
  @child(TextInput) accessor edit_search!: TextInput;
  @child(GameButton) accessor btn_search!: GameButton;
  @child(GameButton) accessor btn_clear!: GameButton;
  @child(Node) accessor _gp_wx!: Node;
  @child(CommonButtonComponent) accessor btn_addMe!: CommonButtonComponent;
  @child(Node) accessor _gp_cans!: Node;
  @child(GameButton) accessor btn_can0!: GameButton;
  @child(GameButton) accessor btn_can1!: GameButton;
  @child(GameButton) accessor btn_can2!: GameButton;
  @child(CommonButtonComponent) accessor btn_agreeAll!: CommonButtonComponent;
  @child(CommonButtonComponent) accessor btn_rejectAll!: CommonButtonComponent;
  @child(CommonButtonComponent) accessor btn_giftAll!: CommonButtonComponent;
  @child(ColorCostBtnComponent) accessor btn_refresh!: ColorCostBtnComponent;
  @child(GameLabel) accessor lb_refresh!: GameLabel;
  @child(Node) accessor _gp_num!: Node;
  @child(GameLabel) accessor lb_num!: GameLabel;
  @child(Node) accessor gp_power!: Node;
  @child(Node) accessor gp_quiet!: Node;
  @child(CommonButtonComponent) accessor btn_find!: CommonButtonComponent;
  @child(GameButton) accessor btn_help!: GameButton;
  @child(GameButton) accessor btn_record!: GameButton;
  #mode = Friend;
  #purse!: PowerPurse;
  #slots: HomeDishSlot[] = [];

  override init(): void {
    this.list.setItemComponent(FriendViewItemComponent);
    this.#purse = new PowerPurse(this.gp_power);
    this.#slots = this.#cans.map(({ node }) => new HomeDishSlot(node));
  }

  get #cans(): GameButton[] {
    return [this.btn_can0, this.btn_can1, this.btn_can2];
  }

  override initRunData(): void {
    this.btn_clear.node.active = false;
    this._gp_search.active = false;
    FriendProxy.Ins.GetFriendListRequest();
  }

  override addEvents(): void {
    const { needs } = this;
    for (
      const event of [
        Event.INFO_UPDATE,
        Event.REQUEST_UPDATE,
        Event.CAN_UPDATE,
        Event.GIFT_UPDATE,
        Event.RECOMMEND_UPDATE,
        Event.PET_UPDATE,
        Event.SEARCH_UPDATE,
      ] as const
    ) needs.listen(FriendModule.Ins, event, () => this.updateView());
    needs.tap(this.btn_addMe, this._onBtnAddeTap);
    needs.tap(this.btn_find, () => openView('FriendView', UILayerType.View, { viewIndex: Recommend }));
    needs.tap(this.btn_agreeAll, this.onBtnAgreeAllTap);
    needs.tap(this.btn_rejectAll, this.onBtnRegectAllTap);
    needs.tap(this.btn_giftAll, this.onBtnGiftAllTap);
    needs.tap(this.btn_refresh, this.onBtnRefreshTap);
    helpButton(needs, this.btn_help, Module.Friend);
    needs.tap(this.btn_record, this.onBtnRecordTap);
    this.#cans.forEach((button, index) => needs.tap(button, () => this.openCan(index)));
    needs.tap(this.btn_search, this._onSearchBtnTouchEnd);
    needs.tap(this.btn_clear, this._cancelSearchBtnTouchEnd);
    needs.on(this.edit_search.node, InputEvent.Ended, this._onTextChangeHandler);
    needs.every(1, () => this.#tick());
    needs.keepFresh(() => FriendProxy.Ins.GetFriendListRequest());
    this.#purse.watch(needs);
    redPoint(needs, NoticeType.Friend_Record, this.btn_record.node);
  }

  /** An event keeps the mode. */
  override updateView(data?: { viewType?: FriendViewType }): void {
    if (data?.viewType !== undefined) this.#enter(data.viewType);
    const isPlatform = this.#mode === WxGame;
    this._gp_search.active = this.#mode === Recommend || this.#mode === Search;
    this._gp_wx.active = isPlatform;
    this.btn_addMe.node.active = isPlatform;
    this.list.node.active = !isPlatform;
    if (isPlatform) {
      for (const { node } of [this.btn_agreeAll, this.btn_rejectAll, this.btn_giftAll, this.btn_refresh, this.lb_refresh]) node.active = false;
      for (const node of [this.gp_quiet, this.btn_find.node, this._gp_cans, this._gp_num]) node.active = false;
      return;
    }
    this.list.replaceAll(friendRows(this.#mode));
    this.updateCans();
    this.updateInfos();
  }

  #enter(mode: FriendViewType): void {
    if (mode !== this.#mode) this.list.hasPlayAnimation = false;
    this.#mode = mode;
    Object.assign(this.list.node, mode === Friend || mode === Request ? LISTS.friends : mode === WxGame ? LISTS.plain : LISTS.searchable);
    this.needs.later(LAID_OUT, () => this.list.scrollerView.scrollToStart());
  }

  updateInfos(): void {
    const count = this.list.dataProvider.length;
    this.gp_quiet.active = this.btn_find.node.active = this.#mode === Friend && count < 2;
    const hasHome = UnlockMgr.Ins.checkPass(Module.FriendHome).allow;
    for (const { node } of [this.btn_agreeAll, this.btn_rejectAll]) node.active = this.#mode === Request && count > 0;
    for (const { node } of [this.btn_refresh, this.lb_refresh]) node.active = this.#mode === Recommend;
    this.btn_giftAll.node.active = this.#mode === Friend && count > 1;
    this.btn_giftAll.string = FriendModule.Ins.hasGift() ? i18n('一键领取') : i18n('一键赠送');
    this._gp_num.active = this.#mode === Friend;
    this.lb_num.string = `${Math.max(count - 1, 0)}/${VipLO.get(PlayerModule.Ins.playerVip.vipLevel)?.friendMaxNum ?? 0}`;
    this.gp_power.active = UnlockMgr.Ins.checkPass(Module.FriendPower).allow;
    this.btn_record.node.active = hasHome && this.#mode === Friend;
    this.#purse.show();
    this.#tick();
  }

  /** Countdowns; the dishes of friends tick along. */
  #tick(): void {
    if (this.#slots.filter((slot) => slot.tick()).length) this.updateCans();
    if (this.#mode === Friend) this.list.replaceAll(this.list.dataProvider);
    if (this.#mode !== Recommend) return;
    const left = FriendModule.Ins.lFreeDt + ConstLO.number('FriendFreeRefreshInterval') - serverTime();
    const [type, code, num] = left > 0 ? ConstLO.json<RewardTriple[]>('FriendRefreshCosts')![0]! : [0, 0, 0];
    this.lb_refresh.string = left > 0 ? i18n`${TimerManager.Ins.getFormatBySecond1(left)}后免费` : '';
    this.btn_refresh.cost = type ? { type, code, num } : null;
    this.btn_refresh.string = left > 0 ? i18n('刷新') : i18n('免费刷新');
    this.btn_refresh.label!.fontSize = left > 0 ? 26 : 30;
    this.btn_refresh.label!.node.y = left > 0 ? -10 : 6;
  }

  // --- the own dishes

  updateCans(): void {
    this._gp_cans.active = this.#mode === Friend && UnlockMgr.Ins.checkPass(Module.FriendHome).allow;
    if (this._gp_cans.active) this.#slots.forEach((slot, index) => slot.show(FriendModule.Ins.selfCans[index]?.canInfo ?? null));
  }

  /** What is ready is eaten; a free place is filled at the neighbours'. */
  openCan(index: number): void {
    const dish = FriendModule.Ins.selfCans[index]?.canInfo;
    const ownerId = PlayerModule.Ins.playerInfo!.playerId;
    if (!dish) openView('FriendHomelandListView');
    else if (dish.openDt > serverTime()) openView('FriendCanInfoPanel', UILayerType.View, { canInfo: dish, ownerId });
    else eatDish(dish);
  }

  // --- search

  _onTextChangeHandler(): void {
    this.btn_clear.node.active = this.edit_search.string !== '' || this.#mode === Search;
  }

  _onSearchBtnTouchEnd(): void {
    const idOrName = this.edit_search.string.trim();
    this.#enter(Search);
    // It leads back, whatever was searched.
    this.btn_clear.node.active = true;
    this.updateView();
    if (idOrName) FriendProxy.Ins.GetByPlayerIdInfoRequest({ idOrName });
    else PopMgr.Ins.show(i18n('该玩家不存在，请重新输入'));
  }

  _cancelSearchBtnTouchEnd(): void {
    this.edit_search.string = '';
    this.btn_clear.node.active = false;
    this.#enter(Recommend);
    FriendModule.Ins.dispatchEvent(Event.RECOMMEND_UPDATE);
  }

  // --- for all at once

  _onBtnAddeTap(): void {
    SDKMgr.Ins.sdk.share({ type: ON_SHOW_DATA_TYPE.AddFriend, friendId: PlayerModule.Ins.playerInfo!.playerId });
  }

  onBtnAgreeAllTap(): void {
    FriendProxy.Ins.AgreeRequestRequest({}, [{}]);
  }

  onBtnRegectAllTap(): void {
    FriendProxy.Ins.RejectRequestRequest({}, [{}]);
  }

  onBtnGiftAllTap(): void {
    if (!swapHams()) PopMgr.Ins.show(i18n('今天已经送过了，明天再来吧'));
  }

  onBtnRefreshTap(): void {
    if (this.btn_refresh.canPay()) FriendProxy.Ins.RefreshRecommendListRequest();
  }

  onBtnRecordTap(): void {
    openView('FriendPetMailMainPanel', UILayerType.View, { task_view: FrientPetMailViewType.CanRecord });
  }
}
