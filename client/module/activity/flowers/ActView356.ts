/*
 * Shows a board of flowers and plays out what each draw has opened on it. #ask sends the draw, the
 * reply is held in #winnings while #play stages it, and #end hands it over and refreshes the view.
 * The cells are drawn from #seen, a copy that #open advances bud by bud, because the module's data
 * are already new by then. Refreshes from outside are dropped while winnings are held or the reset
 * timer runs, so that they do not overtake the animation.
 */
import type { RewardTriple } from '#client/config/RewardList';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { EntityGetWayType } from '#client/core/entity/EntityGetWayType';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine, MODEL_QUALITY } from '#client/extension/display/GameSpine';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { SocketMgr } from '#client/extension/socket/SocketMgr';
import { UpdateMgr } from '#client/extension/update/UpdateMgr';
import { RegisterActConfig } from '#client/module/activity/ActivityConfig';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { ActivityModuleEventType as Event, drawnIn, type ActivityReply, type ActivityRequest } from '#client/module/activity/ActivityModuleEventType';
import { ActivityBaseView } from '#client/module/activity/base/ActivityBaseView';
import { EventConfig } from '#client/module/activity/events/EventConfig';
import { Winnings } from '#client/module/activity/events/Winnings';
import {
  Act365ItemDogState,
  Act365ItemNormalState,
  Act365ItemRewardState,
  Act365ItemType,
  ActView356Item,
  type Act356Cell,
} from '#client/module/activity/flowers/ActView356Item';
import { Act356DefaultCode, DogAnimType, lookOf } from '#client/module/activity/flowers/looks';
import { previewRewards } from '#client/module/common/entites/previewRewards';
import { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import type { CodesOf } from '#client/rules/activityContents';
import { addedUp } from '#client/rules/entries';
import { flowerBoard, joinedTo, SIDE, type Board, type FlowerConfig, type FlowerData, type Grown } from '#client/rules/flowers';
import { Node } from '#engine/Node';
import { tween } from '#engine/tween';

const PICTURES = 'activity/new_ui/356';
/**
 * Seconds for an effect's flight to its cell, for the gardener's way, and for looking at what has
 * opened.
 */
const [FLIGHT, JUMP, LOOK] = [0.5, 0.45, 0.6];
/**
 * How far the top of a jump lies above the straight line.
 */
const HEIGHT = 90;
const RESET = 0.5;
/**
 * Draws of the second button; its price is the single price times this.
 */
const MANY = 10;
/**
 * The pictures of buds and flowers are numbered from 0 to 4.
 */
const KINDS = 5;

type FlowerCode = CodesOf<FlowerConfig>;

/** A dog as large as a house holds a bouquet out to his neighbours: what buds still sleep in it is woken one by one. */
@RefClass
export class ActView356 extends ActivityBaseView<FlowerCode> {
  override skinName = 'activity/prefabs/views/ActView356';
  override code: FlowerCode = Act356DefaultCode;
  protected override booksReplies = false;
  @child(GameSprite) accessor _bgImg!: GameSprite;
  @child(GameSpine) accessor _topDogImg!: GameSpine;
  @child(Node) accessor gp_cells!: Node;
  @child(Node) accessor gp_flying!: Node;
  @child(GameSpine) accessor dog!: GameSpine;
  @child(GameSpine) accessor _flyEndEffect!: GameSpine;
  @child(GameSpine) accessor _resetEffect!: GameSpine;
  @child(GameLabel) accessor _timeTxt!: GameLabel;
  @child(GameLabel) accessor lb_title!: GameLabel;
  @child(GameLabel) accessor lb_open!: GameLabel;
  @child(ColorCostBtnComponent) accessor btn_once!: ColorCostBtnComponent;
  @child(ColorCostBtnComponent) accessor btn_ten!: ColorCostBtnComponent;
  @child(GameButton) accessor btn_rewards!: GameButton;
  @child(GameButton) accessor btn_help!: GameButton;
  private _actConfig = lookOf(Act356DefaultCode);
  private _dogEffectFixY = 0;
  /**
   * Only effects that have landed lie here; one in flight is out of the pool until its tween ends.
   */
  private readonly _flyEffectPool: GameSpine[] = [];
  private readonly _resetEffectTimer = this.needs.timer();
  /** What is seen: new data come before they are played. */
  #seen: FlowerData = { seed: 1, lit: [], got: [], boards: 0 };
  /**
   * Built from the seed in #seen, so the two are replaced together.
   */
  #board: Board = flowerBoard(1);
  /** On which flower the gardener sits. */
  #seat = -1;
  /**
   * The walk under way, or null. onUpdate adds to its seconds and calls done once on arrival.
   */
  #way: { seconds: number; from: { x: number; y: number }; to: { x: number; y: number }; done: () => void } | null = null;
  readonly #winnings = new Winnings();

  override addEvents(): void {
    super.addEvents();
    const { needs } = this;
    needs.listen(ActivityModule.Ins, Event.ON_OPE_CB, this.commonOperationHandle);
    needs.tap(this.btn_once, () => this.#ask(1));
    needs.tap(this.btn_ten, () => this.#ask(MANY));
    needs.tap(this.btn_help, this.showHelp);
    // The reward lists of the first config part are flattened by one level and joined with the
    // second part before they are added up.
    needs.tap(this.btn_rewards, () => this.#config && previewRewards(addedUp([...this.#config[0].flat(), ...this.#config[1]])));
    // If the view is left in the middle of a walk, the updates must end with it, and held winnings
    // are still handed over.
    needs.add(() => UpdateMgr.Ins.removeUpdateHandler(this));
    needs.add(() => this.#winnings.take());
  }

  override updateView(params?: { activityCode?: number }): void {
    super.updateView(params);
    const look = (this._actConfig = lookOf(this.code));
    this._dogEffectFixY = look.dogEffectFixY;
    this._topDogImg.source = look.topDogEff;
    this._topDogImg.play(look.topDogEffAction, true);
    this._bgImg.source = look.bgImg;
    this.btn_once.string = i18n(look.onceBtnTips);
    this.btn_ten.string = i18n(look.tenBtnTips);
    this.decorateTitle(this.lb_title);
    this.decorateTimer(this._timeTxt);
    // The look is set even without config or data; the board needs both.
    if (!this.#config || !this.data) return;
    // A deep copy, since #open pushes into lit and got, which must not change the module's own
    // data.
    this.#seen = structuredClone(this.data);
    this.#board = flowerBoard(this.#seen.seed);
    // He sits on the bud that was lit last. With none lit it is -1, and he will set out from the
    // dog at the top.
    this.#seat = this.#seen.lit.at(-1) ?? -1;
    this.dog.node.active = this._flyEndEffect.node.active = this._resetEffect.node.active = false;
    this.#drawCells();
    const [[type, code, num] = [0, 0, 0]] = this.#config[6];
    this.btn_once.cost = { type, code, num };
    this.btn_ten.cost = { type, code, num: num * MANY };
    this._updateTopBar();
  }

  override decorateTitle(label: GameLabel): void {
    label.string = this.title;
  }

  /** The new data come before the answer tells how they came about. */
  override onDataUpdate(type: Event, values: [code: number]): void {
    // The frame's delay gives the reply time to be held. A refresh that then finds winnings or a
    // running reset is dropped, not put off: #end or the reset timer calls updateView in its
    // place.
    this.needs.nextFrame(() => this.#winnings.areHeld || this._blockDynamicRefresh || super.onDataUpdate(type, values));
  }

  override commonOperationHandle(_type: Event, [[request], reply]: [[ActivityRequest], ActivityReply]): void {
    if (request.code !== this.code || !ActivityModule.Ins.takeReply(reply)) return;
    this.#winnings.hold(reply);
    const drawn = drawnIn<Grown[]>(reply) ?? [];
    // If the fourth of ten is full, this is 3 and the first four are played; -1 means that none
    // is, and all are played.
    const full = drawn.findIndex(({ isFull }) => isFull);
    // Of a bouquet that is full before the last one the rest is seen with the new data.
    this.#play(full < 0 ? drawn : drawn.slice(0, full + 1), full >= 0);
  }

  /** Along the way of the gardener. */
  onUpdate(seconds: number): void {
    const way = this.#way;
    if (!way) return;
    way.seconds += seconds;
    // Capped at 1, so that a long frame ends on the target and not beyond it.
    const part = Math.min(1, way.seconds / JUMP);
    // A parabola: 0 at both ends and 90 * 4 * 0.5 * 0.5 = 90 halfway. Other kinds of animation
    // keep to the straight line.
    const arch = this._actConfig.dogAnimType === DogAnimType.Jump ? HEIGHT * 4 * part * (1 - part) : 0;
    this.dog.node.setPosition(way.from.x + (way.to.x - way.from.x) * part, way.from.y + (way.to.y - way.from.y) * part + arch);
    if (part < 1) return;
    // Cleared and signed off before done is called, so that done finds no walk under way.
    this.#way = null;
    UpdateMgr.Ins.removeUpdateHandler(this);
    way.done();
  }

  _playDogAnim(cell: number, done: () => void): void {
    const { dog } = this;
    // Read before #seat is cleared in the next step, as the old seat is where the way begins.
    const from = this.#seat < 0 ? dog.node.parent!.toLocal(this._topDogImg.node.middle) : this.#placeOf(this.#seat);
    this.#seat = -1;
    // Redrawn with no seat, so that the flower he leaves shows without him while he is on his way.
    this.#drawCells();
    dog.node.active = true;
    dog.source = this._actConfig.dogEffect;
    dog.play(this._actConfig.dogEffectAnim, true);
    dog.node.setPosition(from.x, from.y);
    this.#way = {
      seconds: 0,
      from,
      to: this.#placeOf(cell),
      done: () => {
        dog.node.active = false;
        // Set before done, because for a single bud that leads to #open, whose redraw already has
        // to show him here.
        this.#seat = cell;
        done();
      },
    };
    UpdateMgr.Ins.addUpdateHandler(this);
  }

  /**
   * Takes a landed effect from the pool or makes a new one. The look is applied each time, since
   * it may have changed since the effect was last used. The caller places it and puts it back into
   * the pool.
   */
  _getFlyEffect(): GameSpine {
    let spine = this._flyEffectPool.pop();
    if (!spine) {
      const node = new Node();
      this.gp_flying.addChild(node);
      spine = node.addComponent(GameSpine);
    }
    const { spineScale = 1, qualityLevel = MODEL_QUALITY.NORMAL, flyEffect, flyEffectAnim } = this._actConfig;
    spine.node.active = true;
    spine.node.scale = spineScale;
    spine.qualityLevel = qualityLevel;
    spine.source = flyEffect;
    spine.play(flyEffectAnim, true);
    return spine;
  }

  /** In milliseconds: what lies on the same slant begins together. */
  _getItemEffectDelay(cell: number): number {
    const [row, column] = [Math.floor(cell / SIDE) + 1, (cell % SIDE) + 1];
    // Cell 0 waits 150, while cell 1 beside it and cell SIDE in the next row both wait 300.
    return 150 * (row + column - 1);
  }

  _playFlyEndEffect(): void {
    this._flyEndEffect.node.active = true;
    this._flyEndEffect.source = `${PICTURES}/spine/ui_zhcq/ui_zhcq_jz`;
    this._flyEndEffect.play('ui_zhcq_jz', false, true);
  }

  _doResetAnim(): void {
    this._resetEffect.node.active = true;
    this._resetEffect.source = `${PICTURES}/spine/ui_qieping/ui_qieping`;
    this._resetEffect.play('ui_qieping', false, true);
    // While this timer is set, _blockDynamicRefresh holds off other refreshes and new draws; when
    // it fires, updateView brings the new board.
    this._resetEffectTimer.later(RESET, this.updateView);
  }

  private get _blockDynamicRefresh(): boolean {
    return this._resetEffectTimer.isSet;
  }

  _updateTopBar(): void {
    ActivityModule.Ins.dispatchEvent(Event.CHANGECOST, this.code);
  }

  #ask(times: number): void {
    // Without a config the number is 0, and nothing is asked.
    const [type, code, num] = this.#config?.[6][0] ?? [0, 0, 0];
    if (
      !num || this.#winnings.areHeld || this._blockDynamicRefresh ||
      !EntityDataLoader.Ins.checkEnough([[type, code, num * times]], true, EntityGetWayType.Panel)
    ) return;
    SocketMgr.Ins.once(this, () => this.operate({ times }));
  }

  /** For a single bud the gardener comes himself; many are woken from above. */
  #play(drawn: readonly Grown[], isFull: boolean): void {
    const last = drawn.at(-1);
    // Even an empty draw goes through #end, because the reply is held already and has to be handed
    // over.
    if (!last) return this.#end(false);
    if (drawn.length === 1) return this._playDogAnim(last.cell, () => this.#open(last, () => this.#end(isFull)));
    const start = this.gp_flying.toLocal(this._topDogImg.node.middle);
    // Counts landings, not starts: the delay depends on the cell, so the last in the list need not
    // land last. When none is left, the gardener sets out for the last one drawn.
    let left = drawn.length;
    for (const grown of drawn) {
      this.needs.later(this._getItemEffectDelay(grown.cell) / 1000, () => {
        const spine = this._getFlyEffect();
        spine.node.setPosition(start.x, start.y);
        tween(spine.node).to(FLIGHT, this.#placeOf(grown.cell)).call(() => {
          spine.node.active = false;
          this._flyEffectPool.push(spine);
          this.#open(grown);
          if (--left === 0) this._playDogAnim(last.cell, () => this.#end(isFull));
        }).start();
      });
    }
  }

  #open({ cell }: Grown, done?: () => void): void {
    const { itemEffectLight, itemEffectLightAnim, itemEffectDark, itemEffectDarkAnim } = this._actConfig;
    // Entered before the gifts are searched, so that this bud counts too: a gift joined to three
    // buds, two of them lit, opens with this one.
    this.#seen.lit.push(cell);
    // Woken in waves, they come in an order of their own.
    const gifts = this.#board.gifts.filter((gift) =>
      !this.#seen.got.includes(gift) && joinedTo(this.#board, gift).every((bud) => this.#seen.lit.includes(bud))
    );
    // Noted at once, so that the redraw shows them as received and the next bud does not find them
    // again.
    this.#seen.got.push(...gifts);
    this.#drawCells();
    this.#cells[cell]!.playEffect(itemEffectLight, itemEffectLightAnim);
    for (const gift of gifts) this.#cells[gift]!.playEffect(itemEffectDark, itemEffectDarkAnim);
    if (done) this.needs.later(LOOK, done);
  }

  #end(isFull: boolean): void {
    if (isFull) {
      this._playFlyEndEffect();
      this.needs.later(LOOK, () => this._doResetAnim());
    }
    // On a full board the reset begins after 0.6 seconds and its timer runs for 0.5, so the
    // winnings are handed over after 1.1, about when it fires. If the timer is still set then, the
    // refresh is left to it.
    this.needs.later(isFull ? LOOK + RESET : 0, () => {
      this.#winnings.take();
      if (!this._blockDynamicRefresh) this.updateView();
    });
  }

  #drawCells(): void {
    const { lit, got } = this.#seen;
    // Gifts are not buds and are taken off the total: with a SIDE of 5 and four gifts, three lit
    // buds would read 3/21.
    this.lb_open.string = `${lit.length}/${SIDE * SIDE - this.#board.gifts.length}`;
    this.#cells.forEach((item, cell) => (item.data = this.#cellOf(cell, lit.includes(cell), got.includes(cell))));
  }

  #cellOf(cell: number, isLit: boolean, isGot: boolean): Act356Cell {
    const { dogEffect, dogEffectAnim, qualityLevel } = this._actConfig;
    // -1 for an ordinary cell. For a gift, its place in the list also picks its reward from the
    // config.
    const gift = this.#board.gifts.indexOf(cell);
    // Depends on cell and seed alone, so a flower keeps its picture through each redraw of a
    // board: cell 3 with seed 1 gives 22 % 5 = 2.
    const kind = (cell * 7 + this.#seen.seed) % KINDS;
    const isSeat = cell === this.#seat;
    return {
      type: gift >= 0 ? Act365ItemType.Reward : isSeat ? Act365ItemType.Dog : Act365ItemType.Normal,
      state: gift >= 0
        ? (isGot ? Act365ItemRewardState.Received : Act365ItemRewardState.Reward)
        : isSeat
        ? Act365ItemDogState.Dog
        : isLit
        ? Act365ItemNormalState.Light
        : Act365ItemNormalState.Dark,
      lines: this.#board.lines[cell]!,
      itemSpineOffsetY: gift >= 0 ? 24 : 38 + this._dogEffectFixY,
      reward: gift >= 0 ? this.#config![0][gift]![0] : undefined,
      look: {
        NormalItemBg: [`${PICTURES}/bud_${kind}`, `${PICTURES}/flower_${kind}`],
        DogItemBg: `${PICTURES}/flower_${kind}`,
        RewardItemBg: `${PICTURES}/lily`,
        DogItemSpine: dogEffect,
        DogItemSpineAnim: dogEffectAnim,
        spineScale: gift >= 0 ? 0.3 : 0.62,
        qualityLevel,
        showLine: true,
        lineSource: `${PICTURES}/${isLit || isGot ? 'vine_lit' : 'vine'}`,
      },
    };
  }

  #placeOf(cell: number): { x: number; y: number } {
    return this.gp_flying.toLocal(this.#cells[cell]!.node.middle);
  }

  /**
   * An item's index in this list is its cell number, so the order of the items under gp_cells has
   * to match the board.
   */
  get #cells(): ActView356Item[] {
    return this.gp_cells.getComponentsInChildren(ActView356Item);
  }

  get #config(): FlowerConfig | undefined {
    return this.info?.config;
  }
}

/**
 * Three codes share this view, which fetches its look by its own code in updateView.
 */
@RegisterActConfig(Act356DefaultCode, 1356, 2356)
export class ActConfig356 extends EventConfig<FlowerCode> {
  view = ActView356;
  override fillsScreen = true;

  /**
   * The first entry of the price list, from which the view also takes the prices of its buttons;
   * undefined if the list is empty.
   */
  protected costOf(config: FlowerConfig): RewardTriple | undefined {
    return config[6][0];
  }
}
