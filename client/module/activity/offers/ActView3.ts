/*
 * Shows rewards for having paid enough in total, three for each of two amounts, and lets those
 * that are due be claimed. The config is one flat list with the three entries of the smaller
 * amount first, and `#index` picks the three in view. `stateOf` works out how an entry stands from
 * the activity's data, and `lookOf` turns that into the words and colour of a button. Drawing,
 * taps and the list of open claims all ask `stateOf`, so they follow the same rule.
 */
import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { BTN_COLOR } from '#client/core/constant/screen';
import { serverTime } from '#client/core/manager/TimerManager';
import { ZoneUtils } from '#client/core/zone/ZoneUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { Json } from '#client/extension/stream/Json';
import { RegisterActConfig, type ActConfig, type Claim } from '#client/module/activity/ActivityConfig';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { ActivityBasePanel } from '#client/module/activity/base/ActivityBasePanel';
import { RechargeMgr } from '#client/module/recharge/RechargeMgr';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import type { RechargeThanks } from '#client/rules/activityContents';
import { serverDaysBetween } from '#client/rules/serverDate';

const CODE = Activity.FirstRecharge;
/** Rewards for each amount. */
const TIERS = 3;
/**
 * Ahead: the amount is not reached. Later: it is reached, but the day has not come. Due can be
 * claimed, and Taken has been. The values are only compared for equality, so their order means
 * nothing.
 */
enum State {
  Ahead,
  Later,
  Due,
  Taken,
}

const priceText = (price: number): string => ZoneUtils.Ins.getPriceText(price);
/**
 * Read afresh at each call. Without info it gives an empty list, which callers can slice and
 * filter without a test.
 */
const thanks = (): RechargeThanks[] => ActivityModule.Ins.getInfo(CODE)?.config ?? [];

/** Enough must have been paid; then a reward comes on each of the next days. */
function stateOf([code, amount, day]: RechargeThanks): State {
  // `reached` holds, for each amount, the time at which it was reached; `rewardTargeted` is a JSON
  // text with the codes already claimed.
  const { reached = {}, rewardTargeted = '[]' } = ActivityModule.Ins.getData(CODE) ?? {};
  // This has to come first, since a claimed reward also meets the conditions for being due.
  if (Json.parse<number[]>(rewardTargeted)?.includes(code)) return State.Taken;
  if (!reached[amount]) return State.Ahead;
  // Day 1 is due at once, as 0 days between is enough for 1 - 1. Day 3 needs 2 server days to have
  // passed; after one it is still Later.
  return serverDaysBetween(reached[amount], serverTime()) >= day - 1 ? State.Due : State.Later;
}

/** A vending machine of thanks: its two slots take a small and a large amount, and behind each lie three shelves. */
@RefClass
export class ActView3 extends ActivityBasePanel<typeof CODE> {
  override skinName = 'activity/prefabs/views/ActView3';
  override readonly code = CODE;
  @child(GameButton) accessor btn_index0!: GameButton;
  @child(GameButton) accessor btn_index1!: GameButton;
  @child(CommonButtonComponent) accessor btn_tier1!: CommonButtonComponent;
  @child(CommonButtonComponent) accessor btn_tier2!: CommonButtonComponent;
  @child(CommonButtonComponent) accessor btn_tier3!: CommonButtonComponent;
  @child(ListView) accessor list_tier1!: ListView;
  @child(ListView) accessor list_tier2!: ListView;
  @child(ListView) accessor list_tier3!: ListView;
  @child(GameLabel) accessor lb_paid!: GameLabel;
  #index = 0;

  override initRunData(params?: { activityCode?: number }): void {
    super.initRunData(params);
    // The larger amount comes into view when the smaller one has given all.
    this.#index = thanks().slice(0, TIERS).every((each) => stateOf(each) === State.Taken) ? 1 : 0;
  }

  override addEvents(): void {
    super.addEvents();
    this.needs.tap(this.btn_index0, this.changeIndexTo0);
    this.needs.tap(this.btn_index1, this.changeIndexTo1);
    this.needs.tap(this.btn_tier1, this.onBtnTap1);
    this.needs.tap(this.btn_tier2, this.onBtnTap2);
    this.needs.tap(this.btn_tier3, this.onBtnTap3);
  }

  override updateView(params?: { activityCode?: number }): void {
    super.updateView(params);
    if (!this.info || !this.data) return;
    // The method wants the slot that goes dark, and with two slots that is the other one: index 0
    // darkens 1.
    this.btnBgChange(1 - this.#index);
    // The place in the slice, 0 to 2, pairs an entry with its button and its list, so the config
    // order decides which shelf it lies on.
    this.#tiers.forEach((tier, place) => {
      const button = [this.btn_tier1, this.btn_tier2, this.btn_tier3][place]!;
      [this.list_tier1, this.list_tier2, this.list_tier3][place]!.dataProvider = GeneralConfig.convertRewardList(tier[3]);
      Object.assign(button, lookOf(stateOf(tier), tier[2]));
    });
    // The entries of a slot share an amount, so the first one speaks for all; the default covers
    // an empty slice.
    const [[, amount] = [0, 0]] = this.#tiers;
    // What was paid is capped at the goal: 80 paid towards 30 reads 30/30.
    this.lb_paid.string = i18n`累计充值：${priceText(Math.min(this.data.amount, amount))}/${priceText(amount)}`;
    // The labels of both slots come from the first entry of each group, at index 0 and 3.
    [this.btn_index0, this.btn_index1].forEach(({ node }, place) => {
      node.find('lb_amount')!.getComponent(GameLabel)!.string = priceText(thanks()[place * TIERS]![1]);
    });
  }

  changeIndexTo0(): void {
    this.#change(0);
  }

  changeIndexTo1(): void {
    this.#change(1);
  }

  /** The slot that was lit goes dark. */
  btnBgChange(previous: number): void {
    [this.btn_index0, this.btn_index1].forEach(({ node }, place) => (node.find('img_lit')!.active = place !== previous));
  }

  onBtnTap1(): void {
    this.#tap(1);
  }

  onBtnTap2(): void {
    this.#tap(2);
  }

  onBtnTap3(): void {
    this.#tap(3);
  }

  get #tiers(): RechargeThanks[] {
    // Index 0 gives entries 0 to 2, and index 1 gives entries 3 to 5.
    return thanks().slice(this.#index * TIERS, (this.#index + 1) * TIERS);
  }

  #change(index: number): void {
    this.#index = index;
    this.updateView();
  }

  #tap(tier: number): void {
    // Tiers count from 1 and the list from 0. The entry comes from the slot in view, so the same
    // button stands for another reward after a change of slot.
    const wanted = this.#tiers[tier - 1]!;
    const state = stateOf(wanted);
    if (state === State.Due) return this.claim({ code: wanted[0] });
    // Later and Taken cannot be acted on, so the tap only repeats the words of the button as a
    // notice.
    if (state !== State.Ahead) return PopMgr.Ins.show(lookOf(state, wanted[2]).string);
    // Only Ahead gets this far: more has to be paid, so the panel makes way for the recharge view.
    this.close();
    RechargeMgr.Ins.openRechargeView();
  }
}

/**
 * The keys must match the button's own `string` and `color`, because `updateView` copies the
 * result onto it with `Object.assign`.
 */
function lookOf(state: State, day: number): { string: string; color: BTN_COLOR } {
  switch (state) {
    case State.Due:
      return { string: i18n('领 取'), color: BTN_COLOR.GREEN };
    case State.Taken:
      return { string: i18n('已领取'), color: BTN_COLOR.GRAY };
    case State.Later:
      return { string: i18n`第${day}天领取`, color: BTN_COLOR.GRAY };
    default:
      return { string: i18n('去充值'), color: BTN_COLOR.YELLOW };
  }
}

@RegisterActConfig(CODE)
export class ActConfig3 implements ActConfig {
  view = ActView3;
  /**
   * Goes through the entries of both amounts, not just the slot in view, and makes one claim for
   * each that is due.
   */
  moduleInfo = { claims: (): Claim[] => thanks().filter((each) => stateOf(each) === State.Due).map(([code]) => ({ values: { code } })) };
}
