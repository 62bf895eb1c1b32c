/*
 * Plays the can-throwing stall: a tap on a can or on the button for all of them asks the server,
 * and the answer is held in `#winnings` while the balls fly. `#throw` sends them off one after
 * another, and `#end` pays out after the last hit and refreshes the view. An answer to a request
 * for the next layer slides the shelves instead. Two locks keep new throws and data updates out
 * meanwhile: the held winnings for balls and `_m_isToNext` for the slide. Below the view, the
 * activity is registered with its cost.
 */
import type { RewardTriple } from '#client/config/RewardList';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { SocketMgr } from '#client/extension/socket/SocketMgr';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { RegisterActConfig } from '#client/module/activity/ActivityConfig';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { ActivityModuleEventType as Event, drawnIn, type ActivityReply, type ActivityRequest } from '#client/module/activity/ActivityModuleEventType';
import { ActivityBaseView } from '#client/module/activity/base/ActivityBaseView';
import { ActView340Item } from '#client/module/activity/events/cans/ActView340Item';
import { FloorConfig, type Act340CanType } from '#client/module/activity/events/cans/layers';
import { EventConfig } from '#client/module/activity/events/EventConfig';
import { Winnings } from '#client/module/activity/events/Winnings';
import { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import { BaseItem } from '#client/pieces/item/BaseItem';
import { commonProgressBar } from '#client/pieces/progressBar/commonProgressBar';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { FRESH_CANS, LAYERS, mayClimb, rewardsInCan, rowsOfLayer, type Burst, type CansConfig, type CansTold } from '#client/rules/events/cans';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';
import { stopTweens, tween } from '#engine/tween';

/** Seconds of a ball on its way. */
const THROW = 0.22;
/** Before and while the shelves slide down, and until one can play on. */
const [WAIT, SLIDE, REST] = [1, 2, 0.3];
/**
 * Seconds for which the tip about the best prize stays up, and then again for the pointer to the
 * pick button.
 */
const LIGHT = 3;

/** A fairground stall: cans on shelves that reach up to the winter wood. */
@RefClass
export class ActView340 extends ActivityBaseView<Activity.NanGuaDeng> {
  override skinName = 'activity/prefabs/views/halloween/ActView340';
  protected override booksReplies = false;
  @child(Node) accessor _node_scroll!: Node;
  @child(GameSprite) accessor _node_bg_main!: GameSprite;
  @child(GameSprite) accessor _node_bg_next!: GameSprite;
  @child(Node) accessor gp_cans!: Node;
  @child(Node) accessor _node_block_move!: Node;
  @child(Node) accessor _node_ui!: Node;
  @child(Node) accessor ball!: Node;
  @child(GameSpine) accessor pitcher!: GameSpine;
  @child(Node) accessor gp_tip!: Node;
  @child(GameSpine) accessor _spine_tip!: GameSpine;
  @child(GameSpine) accessor _spine_tip_d!: GameSpine;
  @child(GameSpine) accessor _spine_tip_d2!: GameSpine;
  @child(GameSpine) accessor _spine_tip_d3!: GameSpine;
  @child(GameSpine) accessor _spine_tip_d4!: GameSpine;
  @child(BaseItem) accessor _icon_sp_tip!: BaseItem;
  @child(GameLabel) accessor _lb_mid_tip!: GameLabel;
  @child(GameSpine) accessor _spine_down!: GameSpine;
  @child(GameLabel) accessor lb_layer!: GameLabel;
  @child(GameLabel) accessor lb_next!: GameLabel;
  @child(GameLabel) accessor lb_opened!: GameLabel;
  @child(commonProgressBar) accessor bar_opened!: commonProgressBar;
  @child(BaseItem) accessor item_best!: BaseItem;
  @child(Node) accessor btn_pick!: Node;
  @child(GameButton) accessor btn_pool!: GameButton;
  @child(GameButton) accessor btn_help!: GameButton;
  @child(GameButton) accessor btn_next!: GameButton;
  @child(ColorCostBtnComponent) accessor btn_all!: ColorCostBtnComponent;
  @child(Node) accessor lb_hint!: Node;
  @child(GameLabel) accessor _lb_time!: GameLabel;
  /**
   * True from the server's answer until the shelves have come to rest. It blocks throws and holds
   * back data updates.
   */
  _m_isToNext = false;
  /**
   * Whether the last answer opened more than one can. `#end` hands it to `take` and then clears
   * it.
   */
  _m_isInOneTap = false;
  /**
   * Seconds between the start of one ball and the next.
   */
  readonly _m_tap_speed = 0.15;
  readonly #winnings = new Winnings();

  override init(): void {
    // A can's place is its index among the children of `gp_cans`, and the server gets and returns
    // that same number, so the children's order matters. Cans already open don't react to a tap.
    this.#cans.forEach((can, place) => onTap(can.node, () => this.#knock({ can: place }, 1), () => !can.data?.isOpen));
    onTap(this.btn_pick, () => openView('ActView340Chose', UILayerType.View, { code: this.code, tabTxts: Object.values(FloorConfig) }));
  }

  override addEvents(): void {
    super.addEvents();
    const { needs } = this;
    needs.listen(ActivityModule.Ins, Event.ON_OPE_CB, this.commonOperationHandle);
    // Asks for as many balls as there are shut cans.
    needs.tap(this.btn_all, () => this.#knock({ all: true }, this.#shut));
    needs.tap(this.btn_next, () => SocketMgr.Ins.once(this, () => this.operate({ next: true })));
    needs.tap(this.btn_pool, () => openView('ActView340RewardPanel', UILayerType.View, { code: this.code }));
    needs.tap(this.btn_help, this.showHelp);
    // When the view's needs are cleaned up, a slide under way is broken off and put back in order,
    // and winnings still held are paid.
    needs.add(() => this._updateToNext());
    needs.add(() => this.#winnings.take());
  }

  override updateView(params?: { activityCode?: number }): void {
    super.updateView(params);
    if (!this.#config || !this.#told) return;
    // Only a call with params resets the shelves and plays the tip. Plain refreshes leave the cans
    // alone, whose look then comes from `burst` or from `_toNextLayer`.
    if (params) {
      this._updateToNext();
      this._updateCan();
      this._updateLight();
      this._playSpTips();
    }
    this._updateTips();
    this._updateResourse();
    this.decorateTimer(this._lb_time);
  }

  /** The new data comes before the answer: what it tells is still to be played. */
  override onDataUpdate(type: Event, values: [code: number]): void {
    // The check waits a frame so that the answer can set one of the two locks first. Without that,
    // the boards would already tell the outcome.
    this.needs.nextFrame(() => this._m_isToNext || this.#winnings.areHeld || super.onDataUpdate(type, values));
  }

  override commonOperationHandle(_type: Event, [[request], reply]: [[ActivityRequest], ActivityReply]): void {
    if (request.code !== this.code || !ActivityModule.Ins.takeReply(reply)) return;
    const drawn = drawnIn<Burst>(reply);
    // An answer with drawn cans is played as throws. One without is looked up in the request
    // itself, and only a request for the next layer needs anything done.
    if (drawn) {
      this.#winnings.hold(reply);
      this.#throw(drawn.cans);
    } else if (JSON.parse(request.jsonArgs!).next) this._toNextLayer();
  }

  // --- from one shelf to the next

  _toNextLayer(): void {
    // Locks throws and updates for the whole slide, and hides the controls along with it.
    this._m_isToNext = this._node_block_move.active = true;
    this._node_ui.active = false;
    const { height } = this._node_bg_main.node;
    // Moves up by one picture height, so the next layer fills the place of the current one. With
    // the waits before and after, 1 + 2 + 0.3 seconds pass until play goes on.
    tween(this._node_scroll).delay(WAIT).to(SLIDE, { y: -height }, easing.sineInOut).call(() => {
      // The pictures and cans are exchanged in the same call that sets the scroll back to 0, so no
      // jump is seen.
      this._updateCan();
      // The next shelf stands where the last one was.
      this._node_scroll.setPosition(0, 0);
      this.needs.later(REST, () => {
        // The lock is lifted first, then `updateView` brings in what was held back during the
        // slide.
        this._updateToNext();
        this.updateView();
        this._playSpTips();
      });
    }).start();
  }

  /**
   * Restores the resting state: unlocked, unscrolled, controls visible. The tween has to be
   * stopped first, or a slide broken off would go on moving the shelves.
   */
  _updateToNext(): void {
    this._m_isToNext = this._node_block_move.active = false;
    stopTweens(this._node_scroll);
    this._node_scroll.setPosition(0, 0);
    this._node_ui.active = true;
  }

  _updateCan(): void {
    const { poollayerK: layer, opened } = this.#told!;
    this._node_bg_main.source = `activity/new_ui/340/layer_${layer}`;
    // After the last layer the first follows: `layer % LAYERS` is 0 there, and adding 1 gives
    // layer 1.
    this._node_bg_next.source = `activity/new_ui/340/layer_${(layer % LAYERS) + 1}`;
    // `opened` is keyed by the can's place, so any entry at all means that it is open.
    this.#cans.forEach((can, place) => (can.data = { layer: layer as Act340CanType, isOpen: opened[place] !== undefined }));
  }

  // --- what the boards say

  _updateTips(): void {
    const [config, told] = [this.#config!, this.#told!];
    // The rows of the layer are its cans, so the bar runs from the opened ones to the full number.
    const all = rowsOfLayer(config, told.poollayerK).length;
    const done = Object.keys(told.opened).length;
    this.lb_layer.string = i18n(FloorConfig[told.poollayerK as Act340CanType]);
    this.lb_next.string = i18n(FloorConfig[((told.poollayerK % LAYERS) + 1) as Act340CanType]);
    this.lb_opened.string = i18n`已敲开 ${done}/${all}`;
    this.bar_opened.init(done, all);
    this.btn_next.node.active = mayClimb(config, told);
    // Just one of the two shows: either he may climb, or he may still pick another prize for this
    // layer.
    this.btn_pick.active = !this.btn_next.node.active;
    this.btn_all.node.active = this.lb_hint.active = done < all;
    const [type, code, num] = this._getSpCode();
    this.item_best.data = { type, code, num };
  }

  _updateResourse(): void {
    const [type, code] = this.#config![0];
    // One ball for each shut can, so the price falls as cans are opened.
    this.btn_all.cost = { type, code, num: this.#shut };
    ActivityModule.Ins.dispatchEvent(Event.CHANGECOST, this.code);
  }

  /** The best prize of this shelf. */
  _getSpCode(): RewardTriple {
    // Layers count from 1 but the lists from 0: layer 3 reads index 2. Without a pick of his own
    // the first prize counts.
    const [layer, picked] = [this.#told!.poollayerK - 1, this.#told!.picked];
    return this.#config![1][layer]![picked[layer] ?? 0]!;
  }

  /**
   * Shows the best prize for a moment: a pause of 0.3 seconds, 0.3 to grow and 3 to stand, then
   * the pointer takes over.
   */
  _playSpTips(): void {
    const [type, code, num] = this._getSpCode();
    this.gp_tip.active = true;
    // A second call while the tip is still up must end the first tween, or that one would hide the
    // new tip too early.
    stopTweens(this._spine_tip.node);
    this._icon_sp_tip.data = { type, code, num };
    // The label and two of the effects stay invisible until the tip has reached its full size.
    const late = [this._lb_mid_tip.node, this._spine_tip_d2.node, this._spine_tip_d4.node];
    for (const node of late) node.opacity = 0;
    this._spine_tip_d.play('ui_tsjl_diban', false, true);
    this._spine_tip_d3.play('ui_tsjl', false, true);
    this._spine_tip.node.scale = 0;
    tween(this._spine_tip.node).delay(0.3).to(0.3, { scale: 1 }).call(() => {
      for (const node of late) node.opacity = 255;
      this._spine_tip_d2.play('ui_saoguang', true);
      this._spine_tip_d4.play('ui_tsjl_xunhuan', true);
    }).delay(LIGHT).call(() => {
      this.gp_tip.active = false;
      this._playChooseEffect();
    }).start();
  }

  /** Points at the board on which one can pick another prize. */
  _playChooseEffect(): void {
    // The pointer makes sense only while picking is possible, not when the button to the next
    // layer has taken its place.
    if (!this.btn_pick.active) return;
    this._spine_down.node.active = true;
    this._spine_down.play('ui_dianji', true);
    this.needs.later(LIGHT, () => this._updateLight());
  }

  _updateLight(): void {
    this._spine_down.node.active = false;
  }

  // --- balls

  #knock(what: object, balls: number): void {
    // Turned down during a slide, during a throw, or when the balls can't be paid: at a price of 1
    // and 7 shut cans, opening all needs 7. The request goes out only after these checks.
    const cost = this.#config?.[0];
    if (!cost || this._m_isToNext || this.#winnings.areHeld || !EntityDataLoader.Ins.checkEnough([[cost[0], cost[1], cost[2] * balls]], true)) return;
    SocketMgr.Ins.once(this, () => this.operate(what));
  }

  #throw(cans: Burst['cans']): void {
    const [config, told] = [this.#config!, this.#told!];
    // The answer names each can's content by row id, so the rows are put into a map by their first
    // entry.
    const rows = new Map(rowsOfLayer(config, told.poollayerK).map((row) => [row[0], row]));
    this._m_isInOneTap = cans.length > 1;
    // Blocks moves until `#end` takes the block off again.
    this._node_block_move.active = true;
    this.pitcher.play('gongji', false, true);
    for (const can of this.#cans) can.fear();
    // The balls leave 0.15 seconds apart, so the third starts after 0.3. The delay hangs on the
    // order in the answer, not on the can's place.
    cans.forEach(([place, row], index) => this.needs.later(index * this._m_tap_speed, () => {
      const can = this.#cans[place]!;
      this.#fly(can.node, () => {
        can.burst(rewardsInCan(config, told, rows.get(row)!)[0]!);
        // Only the last ball's hit ends the throw. The prize counts as best if any row drawn has 1
        // as its sixth entry.
        if (index === cans.length - 1) this.needs.later(REST, () => this.#end(cans.some(([, id]) => rows.get(id)![5] === 1)));
      });
    }));
  }

  #fly(can: Node, hit: () => void): void {
    // The pitcher, the can and the ball may hang under different parents, so both points are
    // turned into the space of the ball's parent, where its position is set.
    const [start, goal] = [this.ball.parent!.toLocal(this.pitcher.node.middle), this.ball.parent!.toLocal(can.middle)];
    this.ball.active = true;
    // Straight flight plus an arc of 90 * t * (1 - t), which is 0 at both ends and 22.5 units
    // halfway.
    tween(this.ball).drive(THROW, (t) => this.ball.setPosition(start.x + (goal.x - start.x) * t, start.y + (goal.y - start.y) * t + 90 * t * (1 - t))).call(
      () => {
        this.ball.active = false;
        hit();
      },
    ).start();
  }

  /** A single can shows by itself what was in it. */
  #end(isBest: boolean): void {
    this._node_block_move.active = false;
    this.pitcher.play('daiji', true);
    this.#winnings.take(this._m_isInOneTap || isBest);
    this._m_isInOneTap = false;
    // Comes after the payout and shows the new counts and price, which updates during the throw
    // weren't allowed to do.
    this.updateView();
  }

  get #cans(): ActView340Item[] {
    return this.gp_cans.getComponentsInChildren(ActView340Item);
  }

  /** How many are still to be opened. */
  get #shut(): number {
    // With 12 rows in the layer and 5 cans opened, 7 are left. The config and the data must be
    // there.
    return rowsOfLayer(this.#config!, this.#told!.poollayerK).length - Object.keys(this.#told!.opened).length;
  }

  get #config(): CansConfig | null {
    return this.info?.config ?? null;
  }

  get #told(): CansTold | null {
    // Fields that the data leaves out take their values from `FRESH_CANS`, so a player who hasn't
    // thrown yet gets complete data. Without any data the result stays empty, which `updateView`
    // checks.
    return this.data && { ...FRESH_CANS, ...this.data };
  }
}

/**
 * The cost is the first entry of the config, the same one that `#knock` multiplies by the balls.
 */
@RegisterActConfig(Activity.NanGuaDeng)
export class ActConfig340 extends EventConfig<Activity.NanGuaDeng> {
  view = ActView340;
  override fillsScreen = true;

  protected costOf([cost]: CansConfig): RewardTriple {
    return cost;
  }
}
