import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { BTN_COLOR } from '#client/core/constant/screen';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { logger } from '#client/extension/log/logger';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { RegisterActConfig } from '#client/module/activity/ActivityConfig';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import type { ActivityModuleEventType } from '#client/module/activity/ActivityModuleEventType';
import { ActivityBaseView } from '#client/module/activity/base/ActivityBaseView';
import { buyGift, priceOf } from '#client/module/activity/base/buyGift';
import { ActView92NewListComp } from '#client/module/activity/cards/ActView92NewListComp';
import { CardConfig } from '#client/module/activity/cards/CardConfig';
import { lettersOfLifelongCard } from '#client/module/activity/cards/cardState';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { termsOf } from '#client/rules/cards';

const LIFELONG = Activity.WholeLifeCard;
const OBTAINED = 'ui/gacha/yxzh_txt_yihuode.png';

/** The month card, and below it the one that is for life. */
@RefClass
export class ActView9 extends ActivityBaseView<Activity.MonthCard> {
  override skinName = 'activity/prefabs/views/ActView9';
  @child(ActView92NewListComp) accessor card!: ActView92NewListComp;
  @child(GameLabel) accessor _lb_eDayGet92!: GameLabel;
  @child(CommonButtonComponent) accessor _btn_ope92!: CommonButtonComponent;
  @child(ListView) accessor _gp_rewards92!: ListView;

  override addEvents(): void {
    super.addEvents();
    this.needs.tap(this._btn_ope92, this.#buyLifelong);
  }

  override updateView(params?: { activityCode?: number }): void {
    super.updateView(params);
    this.card.setData({ actCode: Activity.MonthCard });
    this.update92();
  }

  update92(): void {
    const info = ActivityModule.Ins.getInfo(LIFELONG);
    const data = ActivityModule.Ins.getData(LIFELONG);
    if (!info || !data) logger.error('没有活动数据，code:', LIFELONG);
    if (!info) return;
    this._lb_eDayGet92.string = String(lettersOfLifelongCard()[0]?.[2] ?? 0);
    const isBought = Boolean(data?.buyDt);
    const { goods, atOnce } = termsOf(LIFELONG, info.config);
    const price = priceOf(goods);
    if (isBought) Object.assign(this._btn_ope92, { string: i18n('已购买'), color: BTN_COLOR.GRAY });
    else if (price !== null) Object.assign(this._btn_ope92, { string: i18n`${price}购买`, color: BTN_COLOR.YELLOW });
    const rewards = GeneralConfig.convertRewardList(atOnce);
    this._gp_rewards92.dataProvider = rewards.map((vo) => ({ vo, choseSource: OBTAINED, chosen: isBought }));
  }

  override onDataUpdate(_type: ActivityModuleEventType, [code]: [code: number]): void {
    if (code === LIFELONG || code === this.code) this.updateView();
  }

  #buyLifelong(): void {
    const info = ActivityModule.Ins.getInfo(LIFELONG);
    if (!info) return;
    if (ActivityModule.Ins.getData(LIFELONG)?.buyDt) return PopMgr.Ins.show(i18n('已购买'));
    const { goods, atOnce } = termsOf(LIFELONG, info.config);
    buyGift(LIFELONG, goods, LIFELONG, atOnce);
  }
}

@RegisterActConfig(Activity.MonthCard)
export class ActConfig9 extends CardConfig {
  override view = ActView9;
}
