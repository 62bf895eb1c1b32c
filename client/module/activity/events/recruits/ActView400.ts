/*
 * Shows the recruit event and carries out its draws. Both draw buttons end in #draw, which checks
 * the tickets and sends the request; the answer comes back as ON_OPE_CB to openReward. That books
 * the cost, opens the reward window and books the reward last. The window's own buttons lead back
 * to the same two handlers, so a further draw passes the same checks.
 */
import type { RewardTriple } from '#client/config/RewardList';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { SocketMgr } from '#client/extension/socket/SocketMgr';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { ActivityModuleEventType as Event, type ActivityReply, type ActivityRequest } from '#client/module/activity/ActivityModuleEventType';
import { ActivityBaseView } from '#client/module/activity/base/ActivityBaseView';
import { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import type { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { EEntityType_Common_Enum as Entity } from '#client/proxy/proto/CommonProto';
import { recruitConstants, type RecruitConfig } from '#client/rules/events/recruits';

/** A ship brings heroes from overseas: a ticket for each. */
@RefClass
export class ActView400 extends ActivityBaseView<Activity.OverseasRecruit> {
  override skinName = 'activity/prefabs/views/ActView400';
  /**
   * openReward books the reply itself, cost and reward at two different moments.
   */
  protected override booksReplies = false;
  @child(ColorCostBtnComponent) accessor btn_1!: ColorCostBtnComponent;
  @child(ColorCostBtnComponent) accessor btn_10!: ColorCostBtnComponent;
  @child(GameLabel) accessor lb_desc_0!: GameLabel;
  @child(CommonButtonComponent) accessor btn_help!: CommonButtonComponent;
  config: RecruitConfig | null = null;

  override initRunData(params?: { activityCode?: number }): void {
    super.initRunData(params);
    this.btn_1.fixStyle = this.btn_10.fixStyle = true;
  }

  override addEvents(): void {
    super.addEvents();
    this.needs.listen(ActivityModule.Ins, Event.ON_OPE_CB, this.openReward);
    this.needs.tap(this.btn_1, () => this._singleDrawHandler());
    this.needs.tap(this.btn_10, () => this._tenConsecutiveDrawHandler());
    this.needs.tap(this.btn_help, this.showHelp);
  }

  override updateView(params?: { activityCode?: number }): void {
    super.updateView(params);
    // Until both data and info are there, config and the prices on the buttons stay as they were.
    if (!this.data || !this.info) return;
    this.config = this.info.config;
    this.lb_desc_0.string = String(recruitConstants(this.config).max_times ?? 0);
    this.btn_1.cost = this.#tickets(1);
    this.btn_10.cost = this.#tickets(10);
  }

  _singleDrawHandler(): void {
    this.#draw(1, recruitConstants(this.config).cost);
  }

  /**
   * Ten draws are priced from the first cost entry with its number replaced by 10, whatever number
   * it carries; the single draw passes the configured list unchanged. Without a cost entry #draw
   * gets undefined and sends nothing.
   */
  _tenConsecutiveDrawHandler(): void {
    const tickets = this.#tickets(10);
    this.#draw(10, tickets && [[tickets.type, tickets.code, tickets.num]]);
  }

  openReward(_type: Event, [[request], reply]: [[ActivityRequest], ActivityReply]): void {
    // The code is compared first, so a reply to another activity is not taken here.
    if (request.code !== this.code || !ActivityModule.Ins.takeReply(reply)) return;
    EntityDataParser.Ins.handleClientRewardAndCost(null, reply.clientCost, false);
    // Either list may be absent. A hero counts as one, and so does an item without a number.
    const { heros = [], items = [] } = reply.clientReward ?? {};
    const shown = [
      ...Array.from(heros, ({ code }) => ({ type: Entity.EEntityTypeHero, code, num: 1 })),
      ...Array.from(items, ({ type, code, num = 1 }) => ({ type, code, num })),
    ];
    openView('CommonRewardView', UILayerType.View, {
      entityList: EntityDataLoader.Ins.getRewardList(shown),
      mulConfig: {
        toggleTag: '',
        // Asked for again at each call, so the prices follow the config that the view holds at
        // that moment.
        getCost1: () => this.#tickets(1),
        getCost2: () => this.#tickets(10),
        getTip1: () => i18n('再开1次'),
        getTip2: () => i18n('再开10次'),
        confirmHandle: (times: number) => (times === 1 ? this._singleDrawHandler() : this._tenConsecutiveDrawHandler()),
      },
    });
    EntityDataParser.Ins.handleClientRewardAndCost(reply.clientReward, null, false);
  }

  /**
   * The price in the form the buttons take, or undefined when the config has no cost or an empty
   * one.
   */
  #tickets(num: number) {
    const [ticket] = recruitConstants(this.config).cost ?? [];
    return ticket && { type: ticket[0], code: ticket[1], num };
  }

  /** Whoever makes the last draw still finds the ship here until he leaves the game. */
  #draw(times: number, cost: readonly RewardTriple[] | undefined): void {
    if (!cost || !EntityDataLoader.Ins.checkEnough(cost, true)) return;
    SocketMgr.Ins.once(this, () => {
      // isOpen in ActConfig400 reads this mark: once extractTimes has reached max_times, it alone
      // keeps the event open. It is set before the request goes out, so it already stands when the
      // count rises.
      ActivityModule.Ins.setRuntimeData(this.code, { isOpted: true });
      this.operate({ times });
    });
  }
}
