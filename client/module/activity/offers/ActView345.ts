/*
 * Sells the first recharge pack and hands out its rewards day by day. `getRewardsList` joins the
 * activity's config with the player's state, and the list, the tabs, the closing of the panel and
 * the claims in `ActConfig345` all rest on its result. `updateView` draws from it anew, while
 * `addEvents` wires the button, sets the hero and starts the entrance. The time in `lDt` decides
 * whether the pack counts as bought.
 */
import { CommonModuleEventType } from '#client/core/constant/moduleEvents';
import { BTN_COLOR } from '#client/core/constant/screen';
import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { serverTime } from '#client/core/manager/TimerManager';
import { ZoneType } from '#client/core/zone/ZoneConfig';
import { ZoneUtils } from '#client/core/zone/ZoneUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameSpine } from '#client/extension/display/GameSpine';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { TabBarComponent } from '#client/extension/list/TabBarComponent';
import { logger } from '#client/extension/log/logger';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child, optionalChild } from '#client/extension/prefab/child';
import { UIUtils } from '#client/extension/utils/UIUtils';
import { RegisterActConfig, type ActConfig, type Claim } from '#client/module/activity/ActivityConfig';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { ActivityBasePanel } from '#client/module/activity/base/ActivityBasePanel';
import { buyGift, priceOf } from '#client/module/activity/base/buyGift';
import { ActView345Comp, type PackDay } from '#client/module/activity/offers/ActView345Comp';
import { CommonModule } from '#client/module/common/CommonModule';
import { HeroDynamicModel } from '#client/module/hero/items/HeroDynamicModel';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { serverDaysBetween } from '#client/rules/serverDate';
import { Node } from '#engine/Node';

const CODE = Activity.Newfirstrecharge;
/**
 * A zone listed here gets its own prefab and also the timed entrance in `#enter`; the rest get
 * `tw` and the entrance that waits for a spine to finish.
 */
const OWN_SKINS: Partial<Record<ZoneType, string>> = { [ZoneType.KR]: 'kr', [ZoneType.JA]: 'ja' };
const SHOWN = 41000101;
/** Seconds until what two zones show first gives way to what stays. */
const ENTRANCE = 0.5;
const TAKEN = ['oneisget', 'twoisget', 'threeisget'] as const;

/** How each day of the pack stands: what can be taken, and what was. */
function getRewardsList(): Omit<PackDay, 'take'>[] {
  const data = ActivityModule.Ins.getData(CODE);
  const days = ActivityModule.Ins.getInfo(CODE)?.config[1] ?? [];
  // Without a purchase this is -1, which no index reaches, so no day can be taken. On the day of
  // purchase it is 0 and opens day 1; one day later it is 1 and opens days 1 and 2.
  const passed = data?.lDt ? serverDaysBetween(data.lDt, serverTime()) : -1;
  return days.map((rewards, index) => ({ day: index + 1, rewards, isReceive: Boolean(data?.[TAKEN[index]!]), isCanReceive: index <= passed }));
}

/** The first recharge: a chest of three drawers, one of which opens each day. */
@RefClass
export class ActView345 extends ActivityBasePanel<typeof CODE> {
  override skinName = `activity/prefabs/views/345/ActView345_${OWN_SKINS[ZoneUtils.Ins.area!] ?? 'tw'}`;
  override readonly code = CODE;
  override isClickMaskerToClose = false;
  @child(HeroDynamicModel) accessor heroDynamicModel!: HeroDynamicModel;
  @child(TabBarComponent) accessor tabbar_main!: TabBarComponent;
  @child(ListView) accessor rewards_list!: ListView<PackDay>;
  @child(CommonButtonComponent) accessor buyBtn!: CommonButtonComponent;
  @child(GameSpine) accessor topSpine1!: GameSpine;
  @child(GameSpine) accessor topSpine2!: GameSpine;
  @child(GameSpine) accessor topSpine3!: GameSpine;
  @child(GameSpine) accessor topSpine4!: GameSpine;
  @optionalChild(Node) accessor hint_title: Node | null = null;

  override init(): void {
    this.tabbar_main.enabled = false;
    this.rewards_list.setItemComponent(ActView345Comp);
  }

  override addEvents(): void {
    super.addEvents();
    this.needs.tap(this.buyBtn, this.#buy);
    this.needs.listen(CommonModule.Ins, CommonModuleEventType.CloseCommonRewardView, this._onRewardViewClose);
    this.heroDynamicModel.model = HeroDataLoader.of({ code: SHOWN }).model;
    this.#enter();
  }

  override updateView(params?: { activityCode?: number }): void {
    super.updateView(params);
    if (!this.info || !this.data) return logger.log('没有活动数据,code:', this.code);
    const days = getRewardsList();
    // The day's number, counted from 1, serves as the claim code, the same value that `claims`
    // gives below.
    this.rewards_list.dataProvider = days.map((day) => ({ ...day, take: () => this.claim({ code: day.day }) }));
    this.tabbar_main.setData(days.map(({ isCanReceive }, index) => ({ index, text: String(index + 1), isSelected: isCanReceive })));
    // Points at the latest day that is open: with days 1 and 2 open the index is 1, and before a
    // purchase it is -1.
    this.tabbar_main.setIndex(days.findLastIndex(({ isCanReceive }) => isCanReceive), false);
    this.updateBuyBtn();
    this._up_tw_hint_title();
  }

  updateBuyBtn(): void {
    // `data` and `info` are taken as present because `updateView` returns before this call when
    // either is missing.
    const isBought = Boolean(this.data!.lDt);
    UIUtils.setGrey(this.buyBtn.node, isBought);
    this.buyBtn.string = isBought ? i18n('已购买') : priceOf(this.info!.config[0]) ?? i18n('找不到商品信息');
    this.buyBtn.color = BTN_COLOR.YELLOW;
  }

  _up_tw_hint_title(): void {
    if (this.hint_title) this.hint_title.active = !this.data!.lDt;
  }

  /** All is taken, and seen. */
  _onRewardViewClose(): void {
    // The state is read afresh when a reward view closes, so the panel stays while a day is still
    // to be taken. An empty list passes `every` too, so without config the panel closes as well.
    if (getRewardsList().every(({ isReceive }) => isReceive)) this.close();
  }

  /** What stays shows once the entrance is over. */
  #enter(): void {
    const [one, two, three, four] = [this.topSpine1, this.topSpine2, this.topSpine3, this.topSpine4];
    if (OWN_SKINS[ZoneUtils.Ins.area!]) {
      three.node.opacity = four.node.opacity = 0;
      one.play('ui_chuxian_02', false, true);
      two.play('ui_chuxian_01', false, true);
      this.needs.later(ENTRANCE, () => (three.node.opacity = four.node.opacity = 255));
      return;
    }
    three.node.opacity = 0;
    one.playThen('ui_shouchong', () => (three.node.opacity = 255));
    // A listener left on the spine could still fire after the panel has gone, so its removal is
    // handed to `needs`.
    this.needs.add(() => one.setCompleteListener(null));
  }

  #buy(): void {
    // The tap handler stays bound after a purchase, so it asks for itself whether the pack is
    // bought and does not lean on the button's grey look.
    if (this.data?.lDt) PopMgr.Ins.show(i18n('已购买'));
    else if (this.info) buyGift(CODE, this.info.config[0], 1, this.info.config[1]?.flat(), i18n('找不到商品信息'));
  }
}

@RegisterActConfig(CODE)
export class ActConfig345 implements ActConfig {
  view = ActView345;
  moduleInfo = {
    // Bought yesterday and with day 1 taken, this gives one claim, `{ code: 2 }`; before a
    // purchase it gives none.
    claims: (): Claim[] => getRewardsList().filter(({ isCanReceive, isReceive }) => isCanReceive && !isReceive).map(({ day }) => ({ values: { code: day } })),
  };
}
