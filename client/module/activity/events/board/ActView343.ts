/*
 * Runs the dice game: it sends a roll to the server, plays the answer and only then pays out. The
 * reply is held in `#winnings` while `stepList` is worked off roll by roll: `#walkOn` takes one,
 * `_move` computes the cells, the die and the piece play it, and `#arrive` calls `#walkOn` again.
 * As long as a reply is held, new rolls and data updates are kept out. When the list is empty the
 * winnings are released and the view catches up with the data. The board, the lap prizes and the
 * daily note are drawn by helpers that get this view as their parts.
 */
import { ActivityElementLO } from '#client/config/lo/ActivityElementLO';
import { CommonModuleEventType } from '#client/core/constant/moduleEvents';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import { List } from '#client/extension/basecore/List';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { SocketMgr } from '#client/extension/socket/SocketMgr';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { ActivityModuleEventType as Event, drawnIn, type ActivityReply, type ActivityRequest } from '#client/module/activity/ActivityModuleEventType';
import { ActivityBaseView } from '#client/module/activity/base/ActivityBaseView';
import { handful } from '#client/module/activity/base/handful';
import { Act343RoleEntity } from '#client/module/activity/events/board/Act343RoleEntity';
import { Board } from '#client/module/activity/events/board/Board';
import { LapPrizes } from '#client/module/activity/events/board/LapPrizes';
import { TodayNote } from '#client/module/activity/events/board/TodayNote';
import { Winnings } from '#client/module/activity/events/Winnings';
import { CommonModule } from '#client/module/common/CommonModule';
import { previewRewards } from '#client/module/common/entites/previewRewards';
import { NoticeType } from '#client/module/notice/NoticeType';
import { redPoint } from '#client/module/notice/redPoint';
import { SummonerUtils } from '#client/module/summoner/SummonerUtils';
import { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { BaseItem } from '#client/pieces/item/BaseItem';
import { commonProgressBar } from '#client/pieces/progressBar/commonProgressBar';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { addedUp } from '#client/rules/entries';
import { rewardsOn, type BoardConfig, type BoardData, type Rolled } from '#client/rules/events/board';
import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';
import { Toggle } from '#engine/Toggle';

/**
 * Also the number of slots in the die's spine, which are named '1' to '6'.
 */
const FACES = 6;
/** Seconds for which the die lies there before the piece sets out. */
const READ_TIME = 0.3;
/** Whoever leaves out the die walks so much faster. */
const HURRY = 3;
/** Seconds for the day's menu. */
const READING = 4;
/** Of ten, each die rolls so much faster: all have to be over before the player may touch anything again by himself. */
const MANY = 2;

/** Two have dinner by candlelight, and a board of chocolates lies between them: the player walks round it by dice. */
@RefClass
export class ActView343 extends ActivityBaseView<Activity.Monopoly> {
  override skinName = 'activity/prefabs/views/Act343/ActView343';
  /**
   * Replies with dice are held in `#winnings` until the piece has arrived, and those without are
   * booked in `commonOperationHandle`.
   */
  protected override booksReplies = false;
  readonly ShowTipFlag = 'ShowTipFlag';
  @child(Node) accessor board!: Node;
  @child(GameSprite) accessor bg_img!: GameSprite;
  @child(Node) accessor tile_layer!: Node;
  @child(Node) accessor reward_show_layer!: Node;
  @child(Node) accessor tile!: Node;
  @child(Node) accessor cell!: Node;
  @child(Act343RoleEntity) accessor role!: Act343RoleEntity;
  @child(GameSpine) accessor dice_eff!: GameSpine;
  @child(GameSpine) accessor destination_eff!: GameSpine;
  @child(GameLabel) accessor reach_des_label!: GameLabel;
  @child(GameLabel) accessor spe_des_label!: GameLabel;
  @child(GameLabel) accessor lb_sub_name!: GameLabel;
  @child(GameLabel) accessor lb_time!: GameLabel;
  @child(commonProgressBar) accessor round_pro_bar!: commonProgressBar;
  @child(GameLabel) accessor cur_round_lb!: GameLabel;
  @child(GameLabel) accessor pro_lb!: GameLabel;
  @child(BaseItem) accessor reward_item!: BaseItem;
  @child(GameLabel) accessor reward_desc_lb!: GameLabel;
  @child(CommonButtonComponent) accessor get_reward_btn!: CommonButtonComponent;
  @child(Node) accessor get_reward_node!: Node;
  @child(Node) accessor reward_dot!: Node;
  @child(Node) accessor getImg!: Node;
  @child(GameLabel) accessor has_num_lb!: GameLabel;
  @child(ColorCostBtnComponent) accessor use_one_btn!: ColorCostBtnComponent;
  @child(ColorCostBtnComponent) accessor use_ten_btn!: ColorCostBtnComponent;
  @child(GameButton) accessor preview_btn!: GameButton;
  @child(GameButton) accessor help_btn!: GameButton;
  @child(GameButton) accessor conver_btn!: GameButton;
  @child(Toggle) accessor toggle_skip!: Toggle;
  @child(Node) accessor tip_block_panel!: Node;
  @child(GameLabel) accessor tip_box_name_lb!: GameLabel;
  @child(BaseItem) accessor tip_big_reward_base_item!: BaseItem;
  @child(ListView) accessor tip_listView!: ListView;
  /**
   * The cell at which the rolls played so far end. `_move` sets it to the goal before the piece
   * sets out, so during a walk it runs ahead of what is seen.
   */
  _curPosIndex = 0;
  /** What is still to be walked: a number of cells for each roll. */
  stepList = new List<number>();
  /**
   * Besides keeping the reply, its `areHeld` is the lock that tells whether a walk is under way.
   */
  readonly #winnings = new Winnings();
  #board!: Board;
  #prizes!: LapPrizes;
  #note!: TodayNote;
  /**
   * Laps as the piece has walked them. It starts from the data and is counted up at each pass of
   * the start, because the data already knows the end of the whole walk.
   */
  #laps = 0;

  /**
   * The helpers are made here and fill their nodes later: the board has no tiles until `#setUp`
   * builds it.
   */
  override init(): void {
    this.#board = new Board(this, (cell) => this.#showCell(cell));
    this.#prizes = new LapPrizes(this);
    this.#note = new TodayNote(this);
    this.root.keepAsPatterns(this.tile, this.cell);
    onTap(this.get_reward_node, () => this._onGetRewardBtnTouchEndHandler());
    onTap(this.tip_block_panel, () => this.#note.hide());
  }

  override addEvents(): void {
    super.addEvents();
    const { needs } = this;
    needs.listen(ActivityModule.Ins, Event.ON_OPE_CB, this.commonOperationHandle);
    needs.tap(this.use_one_btn, () => this.#roll(1));
    // The number is worked out at the tap, so it follows what the player owns at that moment.
    needs.tap(this.use_ten_btn, () => this.#roll(handful(this.#owned)));
    needs.tap(this.get_reward_btn, this._onGetRewardBtnTouchEndHandler);
    needs.tap(this.preview_btn, this._onPreviewBtnTouchEndHandler);
    needs.tap(this.help_btn, this.showHelp);
    needs.tap(this.conver_btn, this._onConverBtnTouchEndHandler);
    // Here a missing row, null and 0 all fall back to the festival shop, whereas the button's own
    // handler tells them apart.
    redPoint(needs, NoticeType.makeActivityType(marketOf(Activity.Monopoly) || Activity.FestivalExchangeShop), this.conver_btn.node, { scale: 0.6 });
    // Who leaves on the way finds his piece at its goal, and what he has won in his bag.
    needs.add(() => this.#takeWinnings());
  }

  override updateView(params?: { activityCode?: number }): void {
    super.updateView(params);
    const { config, data } = this;
    if (!config || !data) return;
    // Only a call with params builds the board anew. The plain calls after a walk or a data update
    // leave the piece where it stands and refresh just the prizes, the cost and the banner.
    if (params) this.#setUp(config, data);
    this.#prizes.show(config, data);
    this.updateMoney();
    this.decorateBanner(this.lb_sub_name);
    this.decorateTimer(this.lb_time);
  }

  get config(): BoardConfig | null {
    return this.info?.config ?? null;
  }

  /** The new data comes before the answer with the dice: until they have rolled, the board stays as it is. */
  override onDataUpdate(type: Event, values: [code: number]): void {
    // Waiting a frame gives the answer time to arrive and be held. Asked at once, `areHeld` would
    // still be false and the view would show the result before the die is thrown.
    this.needs.nextFrame(() => this.#winnings.areHeld || super.onDataUpdate(type, values));
  }

  override commonOperationHandle(_type: Event, [[request], reply]: [[ActivityRequest], ActivityReply]): void {
    // Answers meant for other activities are dropped here, as are those that `takeReply` turns
    // down.
    if (request.code !== this.code || !ActivityModule.Ins.takeReply(reply)) return;
    const drawn = drawnIn<Rolled>(reply);
    // An answer without dice, such as that to a claimed lap prize, has nothing to play, so its
    // rewards and costs are handled right away.
    if (!drawn) return EntityDataParser.Ins.handleClientRewardAndCost(reply.clientReward, reply.clientCost);
    // Holding comes before walking: with no rolls `#walkOn` goes straight to `#takeWinnings`,
    // which does nothing unless a reply is held.
    this.#winnings.hold(reply);
    this.stepList = List.fromValues(drawn.rolls);
    this.#walkOn();
  }

  /** By a roll: the die shows it, then the piece walks. */
  _move(steps: number): void {
    if (!steps) return;
    // Sent again for each roll, but released just once, in `#takeWinnings`.
    CommonModule.Ins.dispatchEvent(CommonModuleEventType.BlockTouchEvent, true, i18n('当前正在行进中，不可操作'));
    const path: number[] = [];
    // The path wraps at the end of the board: with 20 cells, 4 steps from cell 18 give 19, 0, 1
    // and 2.
    for (let i = 0; i < steps; i++) path.push(this._curPosIndex = (this._curPosIndex + 1) % this.#board.length);
    // With the skip box ticked the die stays hidden and the piece walks at 900 units a second
    // instead of 300.
    if (this.toggle_skip.isChecked) return this.#walk(path, Act343RoleEntity.MoveSpeed * HURRY);
    this.dice_eff.node.active = true;
    // The slots and the animation can be used only once the spine is loaded, so the first roll may
    // have to wait for it.
    if (this.dice_eff.isLoaded) return this.#rollDie(steps, path);
    this.dice_eff.setLoadCompletedHandle(() => {
      // The handler takes itself off first, so that this roll can't be played a second time by a
      // later load.
      this.dice_eff.removeLoadCompletedHandle();
      this.#rollDie(steps, path);
    });
  }

  #rollDie(face: number, path: number[]): void {
    // Shows the slot of the rolled face and hides the other five.
    for (let i = 1; i <= FACES; i++) this.dice_eff.showSlot(String(i), i === face);
    // The current roll has already left the list. Of ten rolls, nine therefore play at double
    // speed and the last one, with nothing behind it, at normal speed.
    this.dice_eff.timeScale = this.stepList.length ? MANY : 1;
    this.dice_eff.playThen(this.dice_eff.animation, () => this.needs.later(READ_TIME, () => {
      this.dice_eff.node.active = false;
      this.#walk(path, Act343RoleEntity.MoveSpeed);
    }));
  }

  /**
   * Marks the goal, then lets the piece walk. The label counts down with each cell: of 4 steps it
   * shows 4 at first, 3 after the first cell and 0 at the goal.
   */
  #walk(path: readonly number[], speed: number): void {
    const goal = path.at(-1)!;
    const { x, y } = this.#board.at(goal);
    this.destination_eff.node.active = true;
    this.destination_eff.node.setPosition(x, y);
    this.reach_des_label.string = i18n`再走${path.length}步`;
    this.role.moveTo(path.map((cell) => this.#board.at(cell)), speed, (step) => {
      const cell = path[step]!;
      // Cell 0 is the start, so reaching it completes a lap. The count goes up before the refill,
      // because shops open according to the laps done.
      if (!cell) this.#board.fill(this.config!.cells, ++this.#laps);
      // At cell 0 no cell lies between the start and the piece, so the whole box is fresh again.
      this.#board.taste(cell);
      this.reach_des_label.string = i18n`再走${path.length - 1 - step}步`;
      // Compared by cell and not by step, which holds as long as a roll has no more steps than the
      // board has cells. Otherwise the goal would be met twice.
      if (cell === goal) this.#arrive(goal);
    });
  }

  /**
   * Ends one roll. A cell without content has no entity, hence the optional calls, and the label
   * is emptied unless an open shop treats him. The next roll starts last, since it sets the goal
   * marker again.
   */
  #arrive(cell: number): void {
    this.destination_eff.node.active = false;
    const entity = this.#board.rewardEntityStore.getValue(cell);
    entity?.pop();
    this.spe_des_label.string = entity?.isBuild ? i18n`${entity.vo.name}请客，三份！` : '';
    this.#walkOn();
  }

  /**
   * The heart of the loop: it plays the next roll, or ends the walk when nothing is left. The
   * final `updateView` makes up for the data updates that `onDataUpdate` held back meanwhile.
   */
  #walkOn(): void {
    const steps = this.stepList.shift();
    if (steps) this._move(steps);
    else {
      this.#takeWinnings();
      this.updateView();
    }
  }

  #takeWinnings(): void {
    // Called both at the end of a walk and when the view's needs are cleaned up, so it must do
    // nothing when there is no reply to pay.
    if (!this.#winnings.areHeld) return;
    // Leaving in the middle of a walk drops the rolls not yet played and the handler that waits
    // for the die. The rewards don't depend on them, as they come from the held reply.
    this.stepList.clear();
    this.dice_eff.removeLoadCompletedHandle();
    CommonModule.Ins.dispatchEvent(CommonModuleEventType.BlockTouchEvent, false);
    this.#winnings.take();
  }

  #setUp(config: BoardConfig, { place, laps }: BoardData): void {
    // The board has to be built first: `taste` needs its tiles, and `at` needs the layout chosen
    // there.
    this.#board.build(config, laps);
    this.#board.taste(place);
    this._curPosIndex = place;
    this.#laps = laps;
    this.role.figure.source = SummonerUtils.getSummonerSkinPath();
    this.role.stand(this.#board.at(place));
    this.toggle_skip.isChecked = false;
    this.dice_eff.node.active = this.destination_eff.node.active = false;
    this.reach_des_label.string = this.spe_des_label.string = '';
    this.#note.show(config, this.data!);
    // The note closes by itself after 4 seconds if no tap has closed it earlier.
    this.needs.later(READING, () => this.#note.hide());
  }

  /**
   * Writes what is owned and labels both buttons. The second one shows the same `handful` that a
   * tap on it will roll.
   */
  override updateMoney(): void {
    const [type, code] = this.config?.cost ?? [0, 0];
    const many = handful(this.#owned);
    this.has_num_lb.string = i18n`拥有 ${this.#owned}`;
    this.use_one_btn.cost = { type, code, num: 1 };
    this.use_ten_btn.cost = { type, code, num: many };
    this.use_ten_btn.string = i18n`掷${many}次`;
  }

  /**
   * Without a config the type and code are 0, and without a loader for them the amount counts as
   * 0.
   */
  get #owned(): number {
    const [type, code] = this.config?.cost ?? [0, 0];
    return EntityDataLoader.Ins.getDataLoaderByTypeCode(type, code)?.hasNum ?? 0;
  }

  #roll(times: number): void {
    const cost = this.config?.cost;
    // Refused while a walk is still being played, or when the price of the whole request isn't
    // covered: at 2 for a roll, ten rolls need 20.
    if (!cost || this.#winnings.areHeld || !EntityDataLoader.Ins.checkEnough([[cost[0], cost[1], cost[2] * times]], true)) return;
    SocketMgr.Ins.once(this, () => this.operate({ times }));
  }

  /**
   * Shared by the button and the node around the prize. A due prize is claimed by its lap, one
   * still to come is only previewed, and nothing happens once all are taken.
   */
  _onGetRewardBtnTouchEndHandler(): void {
    const { next } = this.#prizes;
    if (!next) return;
    if (next.isDue) SocketMgr.Ins.once(this, () => this.claim({ lap: next.lap }));
    else previewRewards(next.rewards);
  }

  _onPreviewBtnTouchEndHandler(): void {
    // Gathers the rewards of all cells as configured, without regard to the laps, unlike the
    // preview of a single cell.
    previewRewards(addedUp(this.config?.cells.flatMap(({ rewards }) => rewards) ?? []));
  }

  _onConverBtnTouchEndHandler(): void {
    const element = marketOf(this.code);
    if (element === undefined) PopMgr.Ins.show(i18n('找不到活动集市配置'));
    // A missing row brings up a message and still opens the festival shop. A row whose element is
    // null or 0 opens nothing and says that no activity was found.
    const target = element === undefined ? Activity.FestivalExchangeShop : element;
    if (target) ActivityModule.Ins.openViewByCode(target);
    else PopMgr.Ins.show(i18n('找不到对应活动'));
  }

  #showCell(cell: number): void {
    // Uses the laps walked, not those in the data, so during a walk the preview agrees with what
    // `fill` last put on the board.
    previewRewards(rewardsOn(this.config!.cells[cell]!, this.#laps));
  }
}

/** Undefined without a row; none with an empty one. */
const marketOf = (code: number): number | null | undefined => ActivityElementLO.get(code)?.element;
