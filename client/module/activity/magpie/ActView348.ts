/*
 * Runs a walk over layers of lanterns, where each paid step moves the walker to the next one and
 * may bring a gift, a question or a stall. A reply's winnings are held back while the flight is
 * shown, and taken when he arrives; until then the view keeps drawing from its own copy of the
 * progress, since the module's data may already be ahead. Arriving copies the new data and redraws
 * the road and the text below it. How many layers can be walked depends on the activity's start
 * and the server time.
 */
import { ActivityElementLO } from '#client/config/lo/ActivityElementLO';
import { NewMagpieEventLO } from '#client/config/lo/NewMagpieEventLO';
import { NewMagpieLayerLO } from '#client/config/lo/NewMagpieLayerLO';
import type { RewardTriple } from '#client/config/RewardList';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { EntityGetWayType } from '#client/core/entity/EntityGetWayType';
import { TimerManager } from '#client/core/manager/TimerManager';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { ROLE_ACTION, RoleSpine } from '#client/extension/display/RoleSpine';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { SocketMgr } from '#client/extension/socket/SocketMgr';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { RegisterActConfig } from '#client/module/activity/ActivityConfig';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { ActivityModuleEventType as Event, type ActivityReply, type ActivityRequest } from '#client/module/activity/ActivityModuleEventType';
import { ActivityBaseView } from '#client/module/activity/base/ActivityBaseView';
import { EventConfig } from '#client/module/activity/events/EventConfig';
import { Winnings } from '#client/module/activity/events/Winnings';
import { ActView348ItemComp } from '#client/module/activity/magpie/ActView348ItemComp';
import { openActivityView } from '#client/module/activity/openActivityView';
import { CommonEffectUtils } from '#client/module/common/effects/CommonEffectUtils';
import { previewRewards } from '#client/module/common/entites/previewRewards';
import { NoticeType } from '#client/module/notice/NoticeType';
import { redPoint } from '#client/module/notice/redPoint';
import { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { addedUp } from '#client/rules/entries';
import { freshWay, layersBuilt, MagpieEvent, withLuck, type MagpieConfig, type MagpieData } from '#client/rules/magpie';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { stopTweens, tween } from '#engine/tween';

const CODE = Activity.NewMagpie;
const PICTURES = 'activity/new_ui/348';
/**
 * The tween and the landing timer both run for FLIGHT, so he lands just when the timer fires.
 * HEIGHT is how far the arc rises at its middle, and FEAST is the extra wait after the last
 * lantern of a layer.
 */
const [FLIGHT, HEIGHT, FEAST] = [0.9, 60, 2.1];
/**
 * The code of the activity behind the exchange button, or 0 when no element is configured.
 */
const marketOf = (): number => ActivityElementLO.get(CODE)?.element ?? 0;
/**
 * The layer counts from 0 and is looked up through the config's list of layer ids. A layer outside
 * that list, or without a table row, has no lanterns.
 */
const lanternsOf = (config: MagpieConfig, layer: number): readonly number[] => NewMagpieLayerLO.get(config[0][layer] ?? 0)?.events ?? [];

/** How far the birds have built today. */
export const ActView348DoEvent = {
  isBuilt: (layer: number): boolean => {
    // Layers count from 0, so with three built, 0 to 2 pass and 3 doesn't. The length of the
    // config caps the count, so the layer after the last one is never built; the texts use this to
    // tell the end of the way. Without activity info nothing is built.
    const info = ActivityModule.Ins.getInfo(CODE);
    return info !== null && layer < Math.min(info.config[0].length, layersBuilt(info.startDt, TimerManager.Ins.getServerTime()));
  },
};

/** Magpies make a bridge to the moon: each carries him to one more lantern. */
@RefClass
export class ActView348 extends ActivityBaseView<typeof CODE> {
  override skinName = 'activity/prefabs/views/348/ActView348';
  override code: number = CODE;
  @child(GameButton) accessor _btn_help!: GameButton;
  @child(GameButton) accessor _btn_rank_guild!: GameButton;
  @child(GameButton) accessor _conver_btn!: GameButton;
  @child(Node) accessor gp_far!: Node;
  @child(Node) accessor gp_birds!: Node;
  @child(Node) accessor gp_road!: Node;
  @child(Node) accessor gp_heads!: Node;
  @child(RoleSpine) accessor walker!: RoleSpine;
  @child(GameLabel) accessor lb_layer!: GameLabel;
  @child(GameLabel) accessor lb_luck!: GameLabel;
  @child(GameLabel) accessor lb_event!: GameLabel;
  @child(GameLabel) accessor lb_question!: GameLabel;
  @child(GameLabel) accessor lb_hint!: GameLabel;
  @child(Node) accessor gp_options!: Node;
  @child(CommonButtonComponent) accessor btn_first!: CommonButtonComponent;
  @child(CommonButtonComponent) accessor btn_second!: CommonButtonComponent;
  @child(CommonButtonComponent) accessor btn_stall!: CommonButtonComponent;
  @child(ColorCostBtnComponent) accessor btn_go!: ColorCostBtnComponent;
  private readonly _timerOut = this.needs.timer();
  /** What is seen: new data come before the flight to it. */
  #seen = freshWay();
  readonly #winnings = new Winnings();

  override addEvents(): void {
    const { needs } = this;
    needs.tap(this._btn_help, this.showHelp);
    needs.tap(this._btn_rank_guild, this.openRewardView);
    needs.tap(this._conver_btn, this._onConverBtnTouchEndHandler);
    needs.tap(this.btn_go, () => this.#go());
    needs.tap(this.btn_stall, () => openView('ActView348ShopView', UILayerType.View, { activityCode: this.code }));
    needs.tap(this.btn_first, () => this.#answer(0));
    needs.tap(this.btn_second, () => this.#answer(1));
    needs.listen(ActivityModule.Ins, Event.ON_OPE_CB, this.commonOperationHandle_1);
    needs.listen(ActivityModule.Ins, Event.DATA_UPDATE, this.refreInfo);
    ActivityModule.Ins.dispatchEvent(Event.CHANGECOST, this.code);
    // Without a configured market there is no code to make a notice type from, so the button gets
    // no red dot.
    if (marketOf()) redPoint(needs, NoticeType.makeActivityType(marketOf()), this._conver_btn.node);
    needs.add(() => this.#winnings.take());
  }

  override updateView(params?: { activityCode?: number }): void {
    super.updateView(params);
    // Nothing is drawn before both config and data are there; the private drawing methods rely on
    // this and don't check the config again.
    if (!this.#config || !this.data) return;
    // Fields that the data leave out keep the values of a fresh way.
    this.#seen = { ...freshWay(), ...this.data };
    this._conver_btn.node.active = ActivityModule.Ins.isOpen(marketOf());
    // If layer 2 comes next, nothing of it is walked and only two layers are built, layer 1 is
    // drawn with all its lanterns passed. The text below still goes by layer 2 and says that he
    // has to wait.
    const { layer, at } = this.#seen;
    // Until the birds have built on, he looks back at the way that he has come.
    if (!at && layer && !ActView348DoEvent.isBuilt(layer)) this.#draw(layer - 1, lanternsOf(this.#config, layer - 1).length);
    else this.#draw(layer, at);
    this.#note();
  }

  refreInfo(_type: Event, [code]: [code: number]): void {
    // The check waits for the next frame, so a reply handled in the meantime has already put its
    // winnings on hold. Redrawing at once would move the walker to his goal before the flight.
    this.needs.nextFrame(() => code === this.code && !this.#winnings.areHeld && this.updateView());
  }

  commonOperationHandle_1(_type: Event, [[request], reply]: [[ActivityRequest], ActivityReply]): void {
    // Replies for other activities are left alone, and so are those that takeReply turns down.
    if (request.code !== this.code || !ActivityModule.Ins.takeReply(reply)) return;
    this.#winnings.hold(reply);
    const { answer, good } = JSON.parse(request.jsonArgs ?? '{}') as { answer?: number; good?: number };
    // A request with neither an answer nor a good was a step, and only a step has a flight.
    // Answers and purchases leave him where he stands, so their winnings are taken at once.
    if (answer === undefined && good === undefined) return this.#fly();
    // An answer whose reply brings no items counts as wrong.
    if (answer !== undefined && !reply.clientReward?.items?.length) PopMgr.Ins.show(i18n('猜错了，喜鹊笑得掉了根羽毛'));
    this.#arrive();
  }

  /** What this layer brings. */
  openRewardView(): void {
    if (!this.#config) return;
    // After the last layer the index would run past the list, so the last one is previewed.
    // Lanterns without rewards add nothing, and the config's own rewards are added before equal
    // entries are summed up.
    const gifts = lanternsOf(this.#config, Math.min(this.#seen.layer, this.#config[0].length - 1)).flatMap((id) => NewMagpieEventLO.get(id)?.rewards ?? []);
    previewRewards(addedUp([...gifts, ...this.#config[1]]));
  }

  _onConverBtnTouchEndHandler(): void {
    openActivityView(marketOf(), {});
  }

  #go(): void {
    // The first cost entry is the price of a step. Without one, while winnings are held, or when
    // the player can't pay, no request is sent.
    const cost = this.#config?.[2][0]?.[2];
    if (!cost || this.#winnings.areHeld || !EntityDataLoader.Ins.checkEnough(cost, true, EntityGetWayType.Panel)) return;
    SocketMgr.Ins.once(this, () => this.operate({}));
  }

  #answer(answer: number): void {
    // While winnings are held the previous reply isn't finished yet, so a second tap on an option
    // sends nothing.
    if (!this.#winnings.areHeld) SocketMgr.Ins.once(this, () => this.operate({ answer }));
  }

  /**
   * Starts from the progress seen so far, which is one lantern behind the reply. The new bird and
   * lamp are drawn first with the walker left in place, because his current position is where the
   * flight begins.
   */
  #fly(): void {
    const { layer, at } = this.#seen;
    const { node } = this.walker;
    this.#draw(layer, at + 1, false);
    const [from, to] = [{ x: node.x, y: node.y }, this.#placeOf(at + 1)];
    // Hidden during the flight so that no further step or purchase starts; the redraw on arrival
    // decides anew which of them show.
    this.btn_go.node.active = this.btn_stall.node.active = false;
    this.#face(at + 1);
    this.walker.play('paobu', true);
    // A straight line plus a parabola that is 0 at both ends: at a part of 0.5 it adds 60 × 4 ×
    // 0.25 = 60, at 0.25 it adds 45.
    tween(node).drive(FLIGHT, (part) => node.setPosition(from.x + (to.x - from.x) * part, from.y + (to.y - from.y) * part + HEIGHT * 4 * part * (1 - part)),
      easing.sineInOut).start();
    // With five lanterns and four passed, this step reaches the fifth and ends the layer, so the
    // celebration runs before the new data are shown.
    const isEnd = at + 1 === lanternsOf(this.#config!, layer).length;
    this._timerOut.later(FLIGHT, () => {
      this.walker.play(ROLE_ACTION.DJ, true);
      if (!isEnd) return this.#arrive();
      CommonEffectUtils.celebrate('ActView348');
      this._timerOut.later(FEAST, this.#arrive);
    });
  }

  #arrive(): void {
    // Stopped first, so that a landing still waiting can't run this a second time. The winnings
    // are taken before the redraw because refreInfo skips its update as long as they are held.
    this._timerOut.stop();
    this.#winnings.take();
    this.updateView();
  }

  /**
   * Here `at` is the number of lanterns passed: places below it show a bird, a piece of road and a
   * lit lamp, places from it on a lantern still ahead. With `moves` off the walker is left alone.
   */
  #draw(layer: number, at: number, moves = true): void {
    const kinds = lanternsOf(this.#config!, layer).map((id) => NewMagpieEventLO.get(id)!.type);
    const show = (group: Node, isSeen: (place: number) => boolean, lamp = ''): void => group.children.forEach((node, place) => {
      node.getComponent(ActView348ItemComp)!.data = { isSeen: isSeen(place), lamp: lamp && `${PICTURES}/${lamp}_${kinds[place]}` };
    });
    // A group can have more nodes than the layer has lanterns, and the upper bound keeps the
    // surplus ones out of sight.
    show(this.gp_far, (place) => place >= at && place < kinds.length, 'lantern');
    show(this.gp_birds, (place) => place < at);
    show(this.gp_road, (place) => place < at);
    show(this.gp_heads, (place) => place < at, 'lamp');
    this.lb_layer.string = i18n`第${layer + 1}层`;
    if (!moves) return;
    // A flight still running would go on setting the position and undo the one given below.
    stopTweens(this.walker.node);
    const { x, y } = this.#placeOf(at);
    this.walker.node.setPosition(x, y);
    this.#face(at);
  }

  /** On the back of the bird; before the first one he stands on the slip. */
  #placeOf(at: number): { x: number; y: number } {
    // Lantern 1 belongs to child 0. At 0 there is no such child, which leads to the starting
    // point.
    const bird = this.gp_birds.children[at - 1];
    return bird ? { x: bird.x, y: bird.y + 22 } : { x: -262, y: -318 };
  }

  #face(at: number): void {
    const { node } = this.walker;
    // Takes only the direction from the bird and keeps the walker's own size: a scale of 0.8 above
    // a bird of -1 becomes -0.8. At the start he faces the positive way.
    node.scaleX = Math.abs(node.scaleX) * Math.sign(this.gp_birds.children[at - 1]?.scaleX ?? 1);
  }

  /** What the slip under the road says. */
  #note(): void {
    const [config, { layer, at, isOpen, luck }] = [this.#config!, this.#seen];
    const lanterns = lanternsOf(config, layer);
    // As `at` counts passed lanterns, the one he stands at is at index at - 1 and the next at
    // index `at`. At either end of the layer the id falls back to 0.
    const here = NewMagpieEventLO.get(lanterns[at - 1] ?? 0);
    const next = NewMagpieEventLO.get(lanterns[at] ?? 0);
    const isBuilt = ActView348DoEvent.isBuilt(layer);
    const isStall = here?.type === MagpieEvent.Stall;
    this.lb_luck.string = luck ? i18n`礼物+${luck}%` : '';
    this.gp_options.active = isOpen;
    // An open question has to be answered first, so it hides both the step and the stall. At a
    // stall the two buttons share the row, hence the shifted position.
    this.btn_go.node.active = !isOpen && isBuilt;
    this.btn_stall.node.active = !isOpen && isStall;
    this.btn_go.node.x = isStall ? 156 : 0;
    // The default stands in for an empty cost list, so `cost` is then undefined and the button
    // keeps what it showed.
    const [, , [[, , [cost]] = [0, 0, []]]] = config;
    if (cost) this.btn_go.cost = { type: cost[0], code: cost[1], num: cost[2] };
    if (isOpen && here) {
      [this.btn_first.string, this.btn_second.string] = here.option as [string, string];
      // The prize named is the first in the first option that has rewards at all, whichever of the
      // two that is.
      this.#say(here.desc, here.question, i18n`答对得${this.#prize(here.optionRewards?.find((rewards) => rewards.length) ?? [])}`);
    } else if (!isBuilt) {
      // An unbuilt layer means either that the way is finished or that the next layer is still to
      // come, and the length of the config tells the two apart.
      const isOver = layer >= config[0].length;
      this.#say(i18n(isOver ? '到月亮了' : '明晚见'), i18n(isOver ? '她把灯吹了，泡了两杯茶' : '喜鹊回窝睡觉了'),
        i18n(isOver ? '七层都走完了' : '明天再搭一层'));
    } else {
      // Gifts are shown with the luck gathered so far already added, a clover with the percentage
      // that it will add. Other kinds give no hint, so what comes is named without its prize.
      const hint = next?.type === MagpieEvent.Gift
        ? this.#prize(withLuck(next.rewards ?? [], luck))
        : next?.type === MagpieEvent.Clover
        ? i18n`这一层后面的礼物+${next.buff ?? 0}%`
        : '';
      // The layer is known to be built here, so it lies within the config's list.
      this.#say(NewMagpieLayerLO.get(config[0][layer]!)!.name, i18n`下一盏灯：${next?.desc ?? ''}`, hint);
    }
  }

  #say(title: string, text: string, hint: string): void {
    this.lb_event.string = title;
    this.lb_question.string = text;
    this.lb_hint.string = hint;
  }

  #prize([prize]: readonly RewardTriple[]): string {
    // Only the first reward of a list is named, as its name followed by × and the amount.
    if (!prize) return '';
    return `${EntityDataLoader.Ins.getDataLoaderByTypeCode(prize[0], prize[1])?.name ?? ''} ×${prize[2]}`;
  }

  get #config(): MagpieConfig | undefined {
    return this.info?.config;
  }
}

@RegisterActConfig(CODE)
export class ActConfig348 extends EventConfig<typeof CODE> {
  view = ActView348;
  override fillsScreen = true;

  protected costOf(config: MagpieConfig): RewardTriple | undefined {
    // The same entry that the step button charges, reduced to its first item.
    return config[2][0]?.[2][0];
  }

  protected override isDone(_config: MagpieConfig, { layer }: MagpieData): boolean {
    // True after the last layer, and also on a day when every layer built so far is walked; it
    // turns false again once the next one is built.
    return !ActView348DoEvent.isBuilt(layer);
  }
}
