/*
 * Draws one row of an activity's list from its `ActivityRow`. Methods named after children turn
 * the row into plain states for them, while the button and the flag for taken rewards are set by
 * hand in `updateBtn` once the component has updated. The row's `status` decides colors, pictures
 * and button alike, and a tap goes back to the row's own `btnFunc`. Rows with a cost are also
 * redrawn when the holdings change.
 */
import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { REWARD_STATUS as Status } from '#client/core/constant/reward';
import { BTN_COLOR } from '#client/core/constant/screen';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { Holdings } from '#client/core/entity/Holdings';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { optionalChild } from '#client/extension/prefab/child';
import type { ActivityRow } from '#client/module/activity/base/ActivityRow';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { priceColor } from '#client/pieces/button/priceColor';
import { Node } from '#engine/Node';

/** Looks of the bucket that holds the gift. */
const BUCKETS = 4;
const [DONE, OPEN, OUT_OF_REACH] = ['#39E3DD', '#FFE466', '#FF9A8A'];
/**
 * A state that is missing here, such as `AVAILABLE`, gets the green claim button in `updateBtn`.
 */
const LOOKS: Partial<Record<Status, [text: string, color: BTN_COLOR]>> = {
  [Status.UNAVAILABLE]: ['未完成', BTN_COLOR.GRAY],
  [Status.RECEIVED]: ['已领取', BTN_COLOR.GRAY],
  [Status.CANBUY]: ['兑 换', BTN_COLOR.YELLOW],
  [Status.HASBUY]: ['已兑换', BTN_COLOR.GRAY],
  [Status.GO_RECHARGE]: ['充值', BTN_COLOR.YELLOW],
  [Status.UNAVAILABLE_BUY]: ['兑 换', BTN_COLOR.YELLOW],
};

/** A row of an activity's list. */
@RefClass
export class ActivityDataComponent<Ext = unknown> extends ListItemRenderComponent<ActivityRow<Ext>> {
  @optionalChild(CommonButtonComponent) accessor btn_operate: CommonButtonComponent | null = null;
  @optionalChild(Node) accessor receive_flag: Node | null = null;

  /**
   * Just the rows with a cost depend on what the player owns, so the others skip the redraw. The
   * row may still be without data when the event comes.
   */
  protected override onEnable(): void {
    this.needs.listen(Holdings.Ins, 'changed', () => this.data?.cost && this.dataChanged());
  }

  lb_title(): ChildState {
    return { string: this.data.title };
  }

  list_rewards(): ChildState {
    return { dataProvider: GeneralConfig.convertRewardList(this.data.rewards) };
  }

  /**
   * The number 0 has to show as progress, so it is let through by name; a missing or empty key
   * leaves the label blank.
   */
  lb_tip_cur(): ChildState {
    const { key } = this.data;
    return { string: key || key === 0 ? String(key) : '', color: this.#isOver ? DONE : OPEN };
  }

  /**
   * Brings its own slash: key 3 and max 5 read as 3/5 across the two labels. Without a max, or
   * with 0, the slash goes as well.
   */
  lb_tip_max(): ChildState {
    return { string: this.data.max ? `/${this.data.max}` : '', color: this.#isOver ? DONE : OPEN };
  }

  img_bg(): ChildState {
    return { source: `activity/new_ui/entrance/lhhd_img_hdlb${this.#isOver ? 2 : 1}` };
  }

  img_bg2(): ChildState {
    return { source: `activity/new_ui/entrance/${this.#isOver ? 'qlxr_img_ditiao' : 'lhhd_img_hdlb1'}` };
  }

  /**
   * The pictures repeat by place: rows 0 to 3 use 1 to 4, and row 4 starts again at 1.
   */
  img_goods(): ChildState {
    return {
      source: `activity/new_ui/hub/popcorn_${(this.index % BUCKETS) + 1}`,
      setGrey: this.data.status === Status.RECEIVED || this.data.status === Status.HASBUY,
    };
  }

  img_dot(): ChildState {
    return { active: this.data.status === Status.AVAILABLE };
  }

  showAdv(): ChildState {
    return { active: Boolean(this.data.showAdvGp) };
  }

  advTxt(): ChildState {
    return { string: this.data.advTxt ?? '' };
  }

  gp_cost(): ChildState {
    return { active: this.data.cost !== undefined };
  }

  img_cost(): ChildState {
    const { cost } = this.data;
    return { source: cost && EntityDataLoader.Ins.getDataLoaderByTypeCode(cost[0], cost[1])?.icon };
  }

  /**
   * The cost is a triple of type, code and amount; the label shows the amount.
   */
  lb_cost(): ChildState {
    const { cost } = this.data;
    return { string: cost ? String(cost[2]) : '', color: cost && priceColor(...cost, OUT_OF_REACH) };
  }

  /**
   * Button and flag take turns: once the reward is taken, the button hides and the flag shows. For
   * `NEXT_REWARD` neither is seen. A prefab without the button returns early, so its flag isn't
   * touched either.
   */
  updateBtn(): void {
    const { btn_operate: button, receive_flag: flag } = this;
    if (!button) return;
    const { status, btnLabel } = this.data;
    const isTaken = status === Status.RECEIVED || status === Status.HASBUY;
    const [text, color] = LOOKS[status] ?? ['领 取', BTN_COLOR.GREEN];
    // With `??` an empty label counts as given and empties the button; `||` would bring the
    // default text back.
    button.string = btnLabel ?? i18n(text);
    button.color = color;
    button.node.active = !isTaken && status !== Status.NEXT_REWARD;
    if (flag) flag.active = isTaken;
  }

  /**
   * Goes through `onBtnTap`, so a subclass that overrides that one changes the button as well.
   */
  onBtnOperateTap(): void {
    this.onBtnTap();
  }

  onBtnTap(): void {
    this.data.btnFunc?.(this.data);
  }

  override onUpdateComponentDone(): void {
    this.updateBtn();
  }

  /**
   * `UNAVAILABLE` belongs here too: a row not yet reached has the same colors and background as
   * one that is taken.
   */
  get #isOver(): boolean {
    return [Status.UNAVAILABLE, Status.RECEIVED, Status.HASBUY].includes(this.data.status);
  }
}
