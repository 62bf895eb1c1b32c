/*
 * Shows one gift that is on sale for a limited time, and gives each running gift an entry among
 * the main buttons. A button passes its gift code through `openViewByCode` to `updateView`, which
 * looks up the offer and checks that it is still to be had before drawing it. `ActConfig16` writes
 * the buttons into shared tables from its `afterDataUpdate` hook, so that code runs again and
 * again and must not add anything twice.
 */
import { serverTime } from '#client/core/manager/TimerManager';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { ZoneUtils } from '#client/core/zone/ZoneUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameRichText } from '#client/extension/display/GameRichText';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { RegisterActConfig, type ActConfig } from '#client/module/activity/ActivityConfig';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { priceOf } from '#client/module/activity/base/buyGift';
import { giftsLeft, offerOf } from '#client/module/activity/offers/gifts';
import { OfferPanel, type OfferData } from '#client/module/activity/offers/OfferPanel';
import { HANDUP_BTN_GROUP_CONFIG } from '#client/module/hangup/HangUpToolsBtnConfig';
import { MainBtnConfig } from '#client/module/main/MainBtnConfig';
import { BTN_ID, BUTTON_TYPE } from '#client/module/main/MainBtnRow';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';

const CODE = Activity.NewRole;

/** An ice-cream cart stops at the screen: its gift is frozen into the scoops, and melts. */
@RefClass
export class ActView16 extends OfferPanel<typeof CODE> {
  override skinName = 'activity/prefabs/views/ActView16';
  override readonly code = CODE;
  @child(GameSprite) accessor _img_bg!: GameSprite;
  @child(GameLabel) accessor _lb_title!: GameLabel;
  @child(ListView) accessor _rewardList!: ListView;
  @child(GameRichText) accessor _new_price!: GameRichText;
  @child(GameLabel) accessor _old_lb_price!: GameLabel;
  @child(GameLabel) accessor _lb_time!: GameLabel;
  @child(CommonButtonComponent) accessor btn_buy!: CommonButtonComponent;

  override addEvents(): void {
    super.addEvents();
    this.needs.tap(this.btn_buy, this.buy);
  }

  override updateView(params?: OfferData): void {
    super.updateView(params);
    // An update without a code keeps the gift chosen before, so a plain refresh does not lose it.
    if (params?.giftCode) this.giftCode = params.giftCode;
    const gift = offerOf(CODE, this.giftCode);
    if (this.giftCode && !gift) PopMgr.Ins.show(i18n('活动已结束'));
    // An offer can still be found although its gift is no longer left, which is why both are
    // tested. Nothing below runs without a gift that can be had.
    if (!gift || !giftsLeft(CODE).some(([left]) => left === this.giftCode)) return this.leave();
    const [, goods, , , , picture, title = '', value = 0] = gift;
    const price = priceOf(goods);
    this._rewardList.dataProvider = this.goodsIn(gift);
    this.btn_buy.string = this.priceLabel(gift);
    // No known price means no line at all, rather than a sentence with a hole in it.
    this._new_price.string = price === null ? '' : offerLine(price);
    this._img_bg.source = `activity/new_ui/16/${picture}`;
    this._lb_title.string = i18n(title);
    this._old_lb_price.string = ZoneUtils.Ins.getPriceText(value);
    this.decorateTimer(this._lb_time);
  }
}

function offerLine(price: string): string {
  const large = `<color=FFE34B><size=46>${price}</size></color>`;
  // The price goes in through a function because `replace` reads patterns such as `$$` or `$&` in
  // a plain string, and prices may contain a dollar sign. The place of `%s` is up to the
  // translated sentence.
  return `<outline color=#000000 width=4>${i18n('现特惠%s获得').replace('%s', () => large)}</outline>`;
}

@RegisterActConfig(CODE)
export class ActConfig16 implements ActConfig {
  view = ActView16;
  moduleInfo = { afterDataUpdate: (code: typeof CODE) => this.updateMainBtnConfig(code) };

  /** Every gift has a button of its own, right after that of the career gift. The first one that can be had shows it. */
  updateMainBtnConfig(code: typeof CODE): void {
    for (const [gift, endDt] of giftsLeft(code)) {
      const id = BTN_ID.Activity16 + gift;
      // The entry is written anew on each update, so its timer works with the latest end. Entries
      // of gifts that are gone stay in the table, but their `isOpenFunc` answers false.
      MainBtnConfig.BTN_CONFIG[id] = {
        name: `Activity16_${gift}`,
        buttonType: BUTTON_TYPE.ICON_WITH_TIME,
        noticeType: 0,
        icon: ResPathUtils.getActivityEntranceIconPath('common_icon_cjfd'),
        label: offerOf(code, gift)?.[6] ?? '',
        // Asked afresh at each call. With gifts 4 and 7 left, in that order, only 4 has its button
        // showing; once 4 is gone, 7 takes over.
        isOpenFunc: () => ActivityModule.Ins.isOpen(code) && giftsLeft(code)[0]?.[0] === gift,
        clickFunc: () => ActivityModule.Ins.openViewByCode(code, { giftCode: gift }),
        timerFunc: () => endDt - serverTime(),
      };
      const { RIGHT } = HANDUP_BTN_GROUP_CONFIG();
      // The test keeps a repeated update from inserting the same button again. If the career
      // button stands at 5, the new one goes in at 6 and pushes the later ones down; if it is
      // absent, `indexOf` gives -1 and the button goes to the front.
      if (!RIGHT.includes(id)) RIGHT.splice(RIGHT.indexOf(BTN_ID.Activity2) + 1, 0, id);
    }
  }
}
