/*
 * Sells one special gift for each day of the activity and still offers those of past days.
 * `updateView` builds the row of days and then the details of the chosen one; a tap on a day comes
 * back through `choose`, which changes `#day` and draws everything again. The row, the details and
 * the purchase all rely on `_getGiftStateByDay`, which looks at what was bought and at the
 * distance from today. Days count from 1, so day 3 is at index 2 of the config.
 */
import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { REWARD_STATUS as Status } from '#client/core/constant/reward';
import { BTN_COLOR } from '#client/core/constant/screen';
import { serverTime } from '#client/core/manager/TimerManager';
import { ZoneUtils } from '#client/core/zone/ZoneUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { RegisterActConfig, type ActConfig } from '#client/module/activity/ActivityConfig';
import { ActivityBasePanel } from '#client/module/activity/base/ActivityBasePanel';
import { buyGift, priceOf } from '#client/module/activity/base/buyGift';
import { listOf } from '#client/module/activity/base/listOf';
import type { SpecialDay } from '#client/module/activity/offers/ActView341Component';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import type { SpecialOfDay } from '#client/rules/activityContents';
import { serverDaysBetween } from '#client/rules/serverDate';
import { Node } from '#engine/Node';

/** A steamer for each day: today's has just been opened, and what was missed is still warm. */
@RefClass
export class ActView341 extends ActivityBasePanel<Activity.SmallGift> {
  override skinName = 'activity/prefabs/views/ActView341';
  override readonly code = Activity.SmallGift;
  @child(ListView) accessor list_days!: ListView<SpecialDay>;
  @child(GameLabel) accessor _curGiftTips!: GameLabel;
  @child(ListView) accessor _rewardList!: ListView;
  @child(GameLabel) accessor _originPrice!: GameLabel;
  @child(Node) accessor _priceLine!: Node;
  @child(Node) accessor _unlockTips!: Node;
  @child(Node) accessor _unopenTips!: Node;
  @child(CommonButtonComponent) accessor _buyBtn!: CommonButtonComponent;
  @child(GameLabel) accessor lb_time!: GameLabel;
  /**
   * 0 stands for no choice yet; real days start at 1.
   */
  #day = 0;

  override initRunData(params?: { activityCode?: number }): void {
    super.initRunData(params);
    this.#day = 0;
  }

  override addEvents(): void {
    super.addEvents();
    this.needs.tap(this._buyBtn, this.#buy);
  }

  override updateView(params?: { activityCode?: number }): void {
    super.updateView(params);
    // Without info there is nothing to draw. The closing waits for the next frame, so it does not
    // happen in the middle of this update.
    if (!this.info || !this.data) return void this.needs.nextFrame(this.close);
    // Only a 0 is replaced, so a day the player has chosen survives later updates.
    this.#day ||= this.#firstDay;
    this.list_days.dataProvider = listOf(this.info.config).map((_special, index) => ({
      day: index + 1,
      status: this._getGiftStateByDay(index + 1),
      isSelected: index + 1 === this.#day,
      choose: (day) => this.#choose(day),
    }));
    this._updateCurGiftDetail();
    this.decorateTimer(this.lb_time);
  }

  _getGiftCfgByDay(day: number): SpecialOfDay | undefined {
    // Day 0 or a day past the end of the config gives undefined, and callers have to allow for
    // that.
    return this.info?.config[day - 1];
  }

  /** Tomorrow's can be looked at; further ones nobody has cooked yet. */
  _getGiftStateByDay(day: number): Status {
    const [gift = 0] = this._getGiftCfgByDay(day) ?? [];
    // Bought comes before the date, or a past day's gift would be offered again after its
    // purchase.
    if (listOf(this.data?.targeted).includes(gift)) return Status.RECEIVED;
    // On day 4, day 2 gives -2 and is for sale, day 5 gives 1 and can be looked at, and day 6
    // gives 2 and stays shut.
    const ahead = day - this.#today;
    if (ahead <= 0) return Status.AVAILABLE;
    return ahead === 1 ? Status.FADE_AVAILABLE : Status.UNAVAILABLE;
  }

  _updateCurGiftDetail(): void {
    const special = this._getGiftCfgByDay(this.#day);
    if (!special) return;
    const [, goods, rewards, , , value] = special;
    const state = this._getGiftStateByDay(this.#day);
    this._curGiftTips.string = i18n`第${this.#day}日特惠`;
    this._rewardList.dataProvider = GeneralConfig.convertRewardList(rewards);
    // The full price and the line through it belong only to a gift that can be bought now. In the
    // other states they are hidden, which is why the text is written only for this one below.
    this._originPrice.node.active = this._priceLine.active = state === Status.AVAILABLE;
    this._unlockTips.active = state === Status.FADE_AVAILABLE;
    this._unopenTips.active = state === Status.UNAVAILABLE;
    const [text, color] = this.#buttonOf(state, priceOf(goods));
    if (state === Status.AVAILABLE) this._originPrice.string = i18n`原价：${ZoneUtils.Ins.getPriceText(value)}`;
    // Null can only come from a gift that is for sale but has no known price, since every other
    // state has fixed words. The button then keeps its former look.
    if (text === null) return PopMgr.Ins.show(i18n('找不到商品信息'));
    Object.assign(this._buyBtn, { string: text, color });
  }

  #buttonOf(state: Status, price: string | null): [text: string | null, color: BTN_COLOR] {
    switch (state) {
      case Status.AVAILABLE:
        return [price, BTN_COLOR.YELLOW];
      case Status.FADE_AVAILABLE:
        return [i18n('未解锁'), BTN_COLOR.GRAY];
      case Status.RECEIVED:
        return [i18n('已购买'), BTN_COLOR.GRAY];
      default:
        return [i18n('未开启'), BTN_COLOR.GRAY];
    }
  }

  get #today(): number {
    // The day of the start has 0 days between and so becomes day 1. `info` must be there, which
    // `updateView` checks before it gets here.
    return serverDaysBetween(this.info!.startDt, serverTime()) + 1;
  }

  /** Today's, or one that was missed. */
  get #firstDay(): number {
    // Counts down from today, on day 4 as 4, 3, 2, 1, so the latest gift still for sale is found
    // first.
    const days = Array.from({ length: this.#today }, (_, index) => this.#today - index);
    // Days beyond the config are skipped. If nothing is for sale it falls back to today, or to the
    // last day there is: day 9 with 7 gifts gives 7.
    return days.find((day) => this._getGiftCfgByDay(day) && this._getGiftStateByDay(day) === Status.AVAILABLE) ??
      Math.min(this.#today, this.info!.config.length);
  }

  #choose(day: number): void {
    this.#day = day;
    this.updateView();
  }

  #buy(): void {
    const special = this._getGiftCfgByDay(this.#day);
    if (!special) return;
    // The state is worked out again at the tap, as the day may have changed since the panel was
    // drawn. If the gift is not for sale, the words on the button serve as the notice.
    if (this._getGiftStateByDay(this.#day) === Status.AVAILABLE) buyGift(this.code, special[1], special[0], special[2], i18n('找不到商品信息'));
    else PopMgr.Ins.show(this._buyBtn.string);
  }
}

@RegisterActConfig(Activity.SmallGift)
export class ActConfig341 implements ActConfig {
  view = ActView341;
}
