/*
 * Lays out twelve prizes with an arrow each and lets a runner race round them to the cell named in
 * the reply. A tap on the button checks the price and sends the request; the reply is held in
 * #winnings while the race plays, and #arrive hands it over, at the end of the tween or earlier
 * when the player taps the block node. As long as winnings are held, no other run starts. The
 * config class at the end registers the view for its activity.
 */
import type { RewardTriple } from '#client/config/RewardList';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { Dictionary } from '#client/extension/basecore/Dictionary';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { logger } from '#client/extension/log/logger';
import { child } from '#client/extension/prefab/child';
import { SocketMgr } from '#client/extension/socket/SocketMgr';
import { RegisterActConfig } from '#client/module/activity/ActivityConfig';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { ActivityModuleEventType as Event, drawnIn, type ActivityReply, type ActivityRequest } from '#client/module/activity/ActivityModuleEventType';
import { ActivityBasePanel } from '#client/module/activity/base/ActivityBasePanel';
import { EventConfig } from '#client/module/activity/events/EventConfig';
import { LuckyTableItemComp } from '#client/module/activity/events/wheel/LuckyTableItemComp';
import { luckyTable_arrow, LuckyTableItemPos } from '#client/module/activity/events/wheel/LuckyTableItemPos';
import { alongTheTrack, CELLS } from '#client/module/activity/events/wheel/track';
import { Winnings } from '#client/module/activity/events/Winnings';
import { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import type { Stopped, WheelConfig } from '#client/rules/events/wheel';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';
import { tween, type Tween } from '#engine/tween';
import { clone } from '#prefab/instantiate';

const ARROW = 'activity/new_ui/15/auto/fcdz_img_jiantou';
const [UNLIT, LIT] = [1, 2];
/** The runner waits here. */
const START = 11;
/** Whole laps before the last stretch, and the seconds that all takes. */
const [LAPS, RUN_TIME] = [3, 4.2];
/** Seconds for the cell that was won. */
const JOY = 0.55;

/** A snail with rockets races round a vegetable patch: where it stops, the heart of the lettuce is the player's. */
@RefClass
export class LuckyTableView extends ActivityBasePanel<Activity.Turntable> {
  override skinName = 'activity/prefabs/views/LuckyTableView';
  /**
   * The reply goes into #winnings instead and is handed over when the runner has arrived.
   */
  protected override booksReplies = false;
  override isClickMaskerToClose = false;
  @child(Node) accessor _reward_parent!: Node;
  @child(Node) accessor _arrowParent!: Node;
  @child(Node) accessor _luckyTableItem_creator!: Node;
  @child(Node) accessor _arrow_creator!: Node;
  @child(Node) accessor _car!: Node;
  @child(Node) accessor _blockNode!: Node;
  @child(ColorCostBtnComponent) accessor btn_run!: ColorCostBtnComponent;
  @child(GameSprite) accessor img_own!: GameSprite;
  @child(GameLabel) accessor lb_own!: GameLabel;
  @child(GameLabel) accessor lb_title!: GameLabel;
  @child(GameLabel) accessor _lb_time!: GameLabel;
  @child(GameButton) accessor btn_help!: GameButton;
  /**
   * This and _arrowDic are keyed from 0, while the position tables, the reply and _curArrow count
   * cells from 1 to 12; hence the + 1 and - 1 in the methods below.
   */
  readonly _CompDic = new Dictionary<number, LuckyTableItemComp>();
  readonly _arrowDic = new Dictionary<number, GameSprite>();
  readonly _NodePool: Node[] = [];
  readonly _arrowNodes: Node[] = [];
  _curArrow = START;
  _hasRound = 0;
  _needTime = 0;
  _tween1: Tween<Node> | null = null;
  readonly #winnings = new Winnings();
  /**
   * The cell, from 1 to 12, where the current race ends. It is kept so that #arrive can put the
   * runner there before the tween is through.
   */
  #goal = START;

  protected override get isBusy(): boolean {
    return this.#winnings.areHeld;
  }

  get _actConfig(): WheelConfig | null {
    return this.info?.config ?? null;
  }

  override init(): void {
    this.root.keepAsPatterns(this._luckyTableItem_creator, this._arrow_creator);
    // Who can't wait taps.
    onTap(this._blockNode, () => this.#arrive());
  }

  override addEvents(): void {
    super.addEvents();
    this.needs.listen(ActivityModule.Ins, Event.ON_OPE_CB, this.commonOperationHandle);
    this.needs.tap(this.btn_run, this.#run);
    this.needs.tap(this.btn_help, this.showHelp);
    this.needs.add(() => this.stop1());
    // Leaving in the middle of a race still hands over what has been won.
    this.needs.add(() => this.#winnings.take());
  }

  override updateView(params?: { activityCode?: number }): void {
    super.updateView(params);
    const config = this._actConfig;
    if (!config) return;
    // Cells are rebuilt and the runner sent back only when parameters come with the call. A plain
    // refresh touches money, price and titles and leaves a race alone.
    if (params) {
      this.creatorAllRewards();
      this.resetData();
    }
    this.updateMoney();
    const [[type, code, num]] = config;
    this.btn_run.cost = { type, code, num };
    this.decorateTitle(this.lb_title);
    this.decorateTimer(this._lb_time);
  }

  override commonOperationHandle(_type: Event, [[request], reply]: [[ActivityRequest], ActivityReply]): void {
    if (request.code !== this.code || !ActivityModule.Ins.takeReply(reply)) return;
    // Held before the race begins, because #arrive does nothing when no winnings are held.
    this.#winnings.hold(reply);
    this.#race(drawnIn<Stopped>(reply)!.cell);
  }

  creatorAllRewards(): void {
    // splice(0) empties both lists while handing out their nodes, so the next call finds no
    // destroyed node in them.
    for (const node of [...this._NodePool.splice(0), ...this._arrowNodes.splice(0)]) node.destroy();
    this._CompDic.clear();
    this._arrowDic.clear();
    const [, cells] = this._actConfig!;
    for (let i = 0; i < CELLS; i++) {
      const node = clone(this._luckyTableItem_creator);
      const cell = node.getComponent(LuckyTableItemComp);
      if (!cell) {
        logger.warn('the prize has no LuckyTableItemComp');
        continue;
      }
      this._NodePool.push(node);
      this._CompDic.add(i, cell);
      // The third part of a cell's entry is its reward list; the first reward is shown, or zeros
      // if the list is empty.
      const [[type, code, num] = [0, 0, 0]] = cells[i]![2];
      this.#place(node, this._reward_parent, LuckyTableItemPos[i + 1]!);
      cell.data = { info: { type, code, num }, index: i + 1 };
      this.#addArrow(i);
    }
  }

  /**
   * The arrows must exist by now, since #stand lights one out of _arrowDic; that is why updateView
   * builds the cells first.
   */
  resetData(): void {
    this._hasRound = this._needTime = 0;
    this._blockNode.active = false;
    // Stopped before the runner is placed; a tween still running would carry it away from START
    // with its next step.
    this.stop1();
    this.#stand(START);
    this.restoreAllChoose();
  }

  hideAllArrow(): void {
    this._arrowDic.foreach((_index, arrow) => (arrow.source = ARROW + UNLIT));
  }

  restoreAllChoose(): void {
    this._CompDic.foreach((_index, cell) => (cell.chosen = false));
  }

  stop1(): void {
    this._tween1?.stop();
    this._tween1 = null;
  }

  #addArrow(index: number): void {
    const node = clone(this._arrow_creator);
    const picture = node.getComponent(GameSprite);
    if (!picture) return logger.warn('the arrow has no picture');
    const [x, y, rotation] = luckyTable_arrow[index + 1]!;
    this._arrowNodes.push(node);
    this._arrowDic.add(index, picture);
    this.#place(node, this._arrowParent, [x, y]);
    // The table gives clockwise degrees, whereas a node's angle grows the other way: 90 becomes
    // -90.
    node.angle = -rotation;
    picture.source = ARROW + UNLIT;
  }

  #place(node: Node, parent: Node, [x, y]: readonly [number, number]): void {
    node.active = true;
    node.setPosition(x, y);
    parent.addChild(node);
  }

  #run(): void {
    const cost = this._actConfig?.[0];
    if (!cost || this.#winnings.areHeld || !EntityDataLoader.Ins.checkEnough([cost], true)) return;
    SocketMgr.Ins.once(this, () => this.operate({}));
  }

  /** Some laps, then ever slower to the cell that was drawn. */
  #race(goal: number): void {
    this.restoreAllChoose();
    this.#goal = goal;
    this._blockNode.active = true;
    this._needTime = RUN_TIME;
    const from = this._curArrow;
    // Adding CELLS keeps the remainder from going negative. From 11 to 2 it is (2 - 11 + 12) % 12
    // = 3 cells, with three laps 39 in all; a goal equal to the start gives exactly 36.
    const way = LAPS * CELLS + ((goal - from + CELLS) % CELLS);
    this._tween1 = tween(this._car).drive(RUN_TIME, (done) => {
      // The count runs on past 12, in that example from 11 to 50, and #stand folds it back into
      // the track.
      this.#stand(from + way * done);
      this._hasRound = Math.floor((way * done) / CELLS);
    }, easing.cubicOut).call(() => this.#showHeart()).delay(JOY).call(() => this.#arrive()).start();
  }

  /** One sees what has been won before it is handed over. */
  #showHeart(): void {
    const cell = this._CompDic.getValue(this.#goal - 1)!;
    cell.chosen = true;
    // Growing and settling take 0.42 seconds together and so fit into JOY, which the race waits
    // before #arrive. This tween is not kept in _tween1, so stop1 does not end it.
    tween(cell.node).to(0.12, { scale: 1.25 }, easing.quadOut).to(0.3, { scale: 1 }, easing.backOut).start();
  }

  /**
   * Both the end of the race and a tap on the block node lead here. Whichever comes second finds
   * nothing held and returns, so the winnings are handed over once.
   */
  #arrive(): void {
    if (!this.#winnings.areHeld) return;
    this.stop1();
    this._hasRound = this._needTime = 0;
    this._blockNode.active = false;
    // After an early tap the runner is still on its way, so it is set on the goal itself. That
    // also makes the goal the _curArrow from which the next race starts.
    this.#stand(this.#goal);
    this._CompDic.getValue(this.#goal - 1)!.chosen = true;
    this.#winnings.take();
  }

  /** On its way between two cells it stands at a fraction; the arrow of the one that it has passed is lit. */
  #stand(at: number): void {
    const { x, y, angle } = alongTheTrack(at);
    this._car.setPosition(x, y);
    this._car.angle = angle;
    // Folds the running count back to 1 to 12: 50 gives 2, while 12 and 12.7 both give 12, which a
    // plain remainder would turn into 0.
    this._curArrow = ((Math.floor(at) - 1) % CELLS) + 1;
    this.hideAllArrow();
    this._arrowDic.getValue(this._curArrow - 1)!.source = ARROW + LIT;
  }

  /**
   * Shows the icon of the price's entity and how many of it the player has; without a config or a
   * loader, no icon and 0.
   */
  override updateMoney(): void {
    const [type, code] = this._actConfig?.[0] ?? [0, 0];
    const loader = EntityDataLoader.Ins.getDataLoaderByTypeCode(type, code);
    this.img_own.source = loader?.icon ?? '';
    this.lb_own.string = String(loader?.hasNum ?? 0);
  }
}

@RegisterActConfig(Activity.Turntable)
export class ActConfig15 extends EventConfig<Activity.Turntable> {
  view = LuckyTableView;

  /**
   * The price is the first part of the config, the same triple that #run checks.
   */
  protected costOf([cost]: WheelConfig): RewardTriple {
    return cost;
  }
}
