/*
 * Runs a meal from the tap on a leaf to the stars landing in the score. #eat sends the request,
 * and commonOperationHandle queues the reply as a batch and starts the show: stars fan out,
 * CommonRewardView opens, and once it closes the stars fly to the score. _subNum is above zero for
 * that whole time, which holds back redraws and makes further batches wait. _curScore is what the
 * panel shows and may lag behind the real grade. When the last star lands, the panel catches up
 * and the next batch begins.
 */
import type { RewardList } from '#client/config/RewardList';
import { CommonModuleEventType } from '#client/core/constant/moduleEvents';
import { BTN_COLOR } from '#client/core/constant/screen';
import type { BaseEntityDataLoader } from '#client/core/entity/BaseEntityDataLoader';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import { AudioConfig } from '#client/extension/audio/AudioConfig';
import { AudioMgr } from '#client/extension/audio/AudioMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { SocketMgr } from '#client/extension/socket/SocketMgr';
import { Json } from '#client/extension/stream/Json';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { RandomUtils } from '#client/extension/utils/RandomUtils';
import { RegisterActConfig, type ActConfig } from '#client/module/activity/ActivityConfig';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { ActivityModuleEventType as Event, type ActivityReply, type ActivityRequest } from '#client/module/activity/ActivityModuleEventType';
import { ActivityBasePanel } from '#client/module/activity/base/ActivityBasePanel';
import { listOf } from '#client/module/activity/base/listOf';
import { BagModule } from '#client/module/bag/BagModule';
import { CommonModule } from '#client/module/common/CommonModule';
import type { AgainConfig } from '#client/module/common/entites/CommonRewardView';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { commonProgressBar } from '#client/pieces/progressBar/commonProgressBar';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { EEntityType_Common_Enum as Entity } from '#client/proxy/proto/CommonProto';
import { MOUTHFUL, nextGoal, type BowlGoal, type DumplingConfig } from '#client/rules/events/dumplings';
import { easing } from '#engine/easing';
import { Node, type Point } from '#engine/Node';
import { stopTweens, tween, type Tween } from '#engine/tween';

type Batch = { rewardList: RewardList<BaseEntityDataLoader>; useCount: number; code: number };

/** Degrees: straight up, and between two stars. */
const [OffsetAngle, PreAngle] = [90, 30];
const Radius = 250;
/** The middle of the fan. */
const Offset: Point = { x: 0, y: 60 };
/** How the stars fly into the score. */
const [DRIFT_START_POS, DRIFT_CENTRE_POS, DRIFT_TARGET_POS]: Point[] = [{ x: 0, y: 55 }, { x: -212, y: 55 }, { x: -232, y: 345 }];
/** Where dumplings disappear, and how long one is in the air. */
const [MOUTH, TOSS]: [Point, number] = [{ x: 0, y: -70 }, 0.24];
/**
 * For the reward view opened by onClose: with the panel going away there is no next meal to offer,
 * so the tips are empty and confirming does nothing.
 */
const NO_BUTTONS: AgainConfig = { getCost1: () => null, getCost2: () => null, getTip1: () => '', getTip2: () => '', confirmHandle: () => {} };

const owned = (code: number): number => BagModule.Ins.getItemNumByID(code);

/** A frog eats sweet dumplings, and each pays with a star. */
@RefClass
export class ActView18 extends ActivityBasePanel<Activity.TangYuanEating> {
  override skinName = 'activity/prefabs/views/ActView18';
  override readonly code = Activity.TangYuanEating;
  protected override booksReplies = false;
  @child(Node) accessor _list!: Node;
  @child(Node) accessor gp_tips!: Node;
  @child(GameLabel) accessor lbTips_num!: GameLabel;
  @child(GameLabel) accessor lbTips_name!: GameLabel;
  @child(GameButton) accessor btnNode!: GameButton;
  @child(commonProgressBar) accessor bonus_points_pro_bar!: commonProgressBar;
  @child(GameLabel) accessor lb_score!: GameLabel;
  @child(Node) accessor satrCollectNode!: Node;
  @child(Node) accessor drift_parent!: Node;
  @child(GameSpine) accessor collectEffect!: GameSpine;
  @child(Node) accessor _block_panel!: Node;
  @child(Node) accessor frog!: Node;
  @child(Node) accessor tongue!: Node;
  @child(GameButton) accessor btn_help!: GameButton;
  _config: DumplingConfig | null = null;
  /**
   * Undefined when nextGoal finds no further goal; _updateProgress then draws the last one without
   * its reminder.
   */
  _curInfo: BowlGoal | undefined;
  _curIndex = -1;
  /** What the stars have brought so far; those of the next meal may already be counted. */
  _curScore = 0;
  /**
   * The first batch is the one being shown and leaves the queue when its reward view closes; those
   * behind it wait.
   */
  _cacheRewards: Batch[] = [];
  /**
   * Stars in the running batch, and zero when none is running. It keeps its value until the last
   * star has landed.
   */
  _subNum = 0;
  /**
   * Counts down twice for each batch: first as the stars settle in the fan, then as they land in
   * the score.
   */
  _left = 0;
  /**
   * Star nodes are kept and used again, so after a large meal this may be longer than the current
   * batch.
   */
  readonly _scoreList: Node[] = [];
  _starTween: Tween<Node>[] = [];
  _scaleTween: Tween<Node> | null = null;
  _isClose = false;

  protected override get isBusy(): boolean {
    return this._subNum > 0;
  }

  get #grade(): number {
    return this.data?.grade ?? 0;
  }

  override initRunData(): void {
    // onClose leaves _isClose set, so it must be cleared here or a reopened panel would ignore the
    // closing of its reward views.
    this._isClose = this.collectEffect.node.active = this._block_panel.active = false;
    this._curScore = this.#grade;
    this.updateMain();
    this._updateProgress(this._curInfo);
  }

  override addEvents(): void {
    super.addEvents();
    const { needs } = this;
    needs.listen(ActivityModule.Ins, Event.ON_OPE_CB, this.commonOperationHandle);
    needs.listen(CommonModule.Ins, CommonModuleEventType.CloseCommonRewardView, this._onCloseCommonRewardHandle);
    needs.tap(this.btn_help, this.showHelp);
    needs.tap(this.btnNode, this.#claimGoal);
    this._list.children.forEach((slot, index) => needs.tap(slot.find('ColorBtn')!.getComponent(CommonButtonComponent)!, () => this.#eat(index)));
  }

  /** The new score comes before the answer: the stars of the meal carry it up. */
  override onDataUpdate(type: Event, values: [code: number]): void {
    // By the next frame commonOperationHandle can have set _subNum, and updateView then leaves the
    // old score standing for the stars to raise.
    this.needs.nextFrame(() => super.onDataUpdate(type, values));
  }

  /** What comes while stars are on their way shows when they have arrived. */
  override updateView(): void {
    if (this._subNum) return;
    this._curScore = this.#grade;
    this.updateMain();
    this._updateProgress(this._curInfo);
  }

  // --- what stands there

  updateMain(): void {
    this._config = this.info?.config ?? null;
    if (!this._config) return;
    this._config[0].forEach(([code], index) => {
      const slot = this._list.children[index];
      // Leaves and configured dumplings are paired by position; a dumpling without a leaf is
      // passed over.
      if (slot) this.updateItem(slot, code);
    });
    this._curInfo = nextGoal(this._config, listOf(this.data?.targeted));
  }

  updateItem(slot: Node, code: number): void {
    const loader = EntityDataLoader.Ins.getDataLoaderByTypeCode(Entity.EEntityTypeItem, code)!;
    const num = owned(code);
    slot.find('ice_spine')!.getComponent(GameSpine)!.play('ui_bql', true);
    slot.find('lb_title')!.getComponent(GameLabel)!.string = loader.name;
    slot.find('lb_num')!.getComponent(GameLabel)!.string = i18n`拥有：${num}`;
    const button = slot.find('ColorBtn')!.getComponent(CommonButtonComponent)!;
    // With none in the bag the label still says 1, on a grey button, rather than offering to eat
    // 0.
    button.string = i18n`吃${mouthful(num) || 1}个`;
    button.color = num ? BTN_COLOR.YELLOW : BTN_COLOR.GRAY;
    slot.find('gp_pile')!.children.forEach((ball, place) => {
      // With 3 in the bag the first three balls show; more than the pile has places for simply
      // fills it.
      ball.active = place < num;
      ball.getComponent(GameSprite)!.source = loader.icon;
    });
  }

  _updateProgress(info?: BowlGoal): void {
    const goal = info ?? this._config?.[1].at(-1);
    if (!goal) return;
    const [, needed, [reward]] = goal;
    // With 100 needed and 70 shown, 30 are missing; a score past the goal gives 0 instead of a
    // negative number.
    const missing = Math.max(0, needed - this._curScore);
    const { node } = this.btnNode;
    // The swing below repeats without end, so each redraw stops it and levels the button before
    // deciding whether it is still due.
    stopTweens(node);
    node.angle = 0;
    // When all goals are done the last one is still drawn, and it must not swing, hence the test
    // on info and not on goal.
    const isDue = info !== undefined && missing === 0;
    this.gp_tips.active = missing > 0;
    if (isDue) {
      NoticeMgr.Ins.addNoticeImg(node, { x: 40, y: 40 });
      const swings = tween(node).to(0.1, { angle: -5 }).to(0.1, { angle: 5 }).repeat(3);
      tween(node).together(swings).delay(0.4).repeat(Infinity).start();
    } else NoticeMgr.Ins.removeNoticeImg(node);
    this.lbTips_num.string = i18n`${missing}积分`;
    // The maximum goes first because #fill writes it into the label.
    this.bonus_points_pro_bar.maxValue = needed;
    this.#fill(this._curScore);
    const loader = EntityDataLoader.Ins.getDataLoaderByTypeCode(reward![0], reward![1]);
    this.lbTips_name.string = i18n`可获得${loader?.name ?? ''}`;
    this.btnNode.node.find('icon')!.getComponent(GameSprite)!.source = loader?.icon ?? '';
  }

  #fill(score: number): void {
    this.bonus_points_pro_bar.curValue = score;
    this.lb_score.string = `${score}/${this.bonus_points_pro_bar.maxValue}`;
  }

  // --- eating

  #eat(index: number): void {
    const code = this._config?.[0][index]?.[0];
    const num = code ? mouthful(owned(code)) : 0;
    // With none in the bag no request is sent; checkEnough is asked about a single piece instead.
    // A leaf without a configured dumpling does nothing.
    if (!code || !num) return void (code && EntityDataLoader.Ins.checkEnough([[Entity.EEntityTypeItem, code, 1]], true));
    SocketMgr.Ins.once(this, () => {
      // Set together with the request, because the tongue, the tossed balls and the offer of
      // another meal all look up the leaf through _curIndex.
      this._curIndex = index;
      this.operate({ code, num });
    });
  }

  /** The second button says how many. */
  onClickAuto(times: number): void {
    UIMgr.Ins.close('CommonRewardView');
    // times just tells whether to go on; #eat works out the amount again from the bag.
    if (times > 1) this.#eat(this._curIndex);
  }

  #claimGoal(): void {
    // The real grade decides here, not _curScore, which lags while stars are flying. Reaching the
    // goal exactly is enough.
    if (this._curInfo && this.#grade >= this._curInfo[1]) SocketMgr.Ins.once(this, () => this.claim({ code: this._curInfo![0] }));
  }

  override commonOperationHandle(_type: Event, [[request], reply]: [[ActivityRequest], ActivityReply]): void {
    if (request.code !== this.code || !ActivityModule.Ins.takeReply(reply)) return;
    const { num: useCount, code = 0 } = Json.parse<{ num?: number; code?: number }>(request.jsonArgs ?? '') ?? {};
    EntityDataParser.Ins.handleClientRewardAndCost(reply.clientReward, reply.clientCost, !useCount);
    // A request without num was not a meal, so it ends once its rewards are handled.
    if (!useCount) return;
    const rewardList = EntityDataLoader.Ins.getRewardList(reply.clientReward?.items ?? []);
    this._cacheRewards.push({ rewardList, useCount, code });
    this.updateMain();
    // While a batch is running the new one just stays queued, and _flyToTopDone starts it later,
    // at the stars and without tongue or tossed balls.
    if (this._subNum) return;
    this._block_panel.active = true;
    this.#lick();
    this.#swallow(useCount);
    this._playRewardAnimation(useCount);
  }

  /** The tongue reaches for the leaf from which he eats. */
  #lick(): void {
    const { tongue } = this;
    const slot = this._list.children[this._curIndex]!;
    // The angle from straight up, taking 300 as the height whatever the leaf's own y: a leaf 300
    // to the right gives 45 degrees, one straight above gives 0.
    tongue.angle = (Math.atan2(slot.x - tongue.x, 300) * 180) / Math.PI;
    tongue.scaleY = 0;
    tween(tongue).to(0.12, { scaleY: 1 }, easing.quadOut).to(0.16, { scaleY: 0.45 }, easing.quadIn).call(() => void (tongue.angle = 0)).start();
  }

  /** They hop into his mouth, and he gulps at each. */
  #swallow(count: number): void {
    // The balls become children of drift_parent, so their start must be in its coordinates.
    const { x, y } = this.drift_parent.toLocal(this._list.children[this._curIndex]!.find('gp_pile')!.middle);
    const [first] = this._list.children[this._curIndex]!.find('gp_pile')!.children;
    for (let i = 0; i < count; i++) {
      const ball = pictureLike(first!);
      this.drift_parent.addChild(ball);
      ball.setPosition(x, y);
      // They start 0.03 seconds apart: of ten, the last sets off after 0.27 seconds and arrives at
      // 0.51.
      tween(ball).delay(i * 0.03).drive(TOSS, (part) => {
        // A straight line to the mouth plus a hop that is zero at both ends and highest halfway,
        // 260 * 0.25 = 65.
        ball.setPosition(x + (MOUTH.x - x) * part, y + (MOUTH.y - y) * part + 260 * part * (1 - part));
        ball.scale = 1 - 0.45 * part;
      }).call(() => {
        ball.destroy();
        this.#gulp();
      }).start();
    }
  }

  #gulp(): void {
    // Balls arrive faster than a gulp of 0.25 seconds can finish, so each gulp cuts off the one
    // before and the last brings the frog back to scale 1.
    stopTweens(this.frog);
    tween(this.frog).to(0.05, { scaleX: 1.05, scaleY: 0.94 }).to(0.2, { scaleX: 1, scaleY: 1 }, easing.backOut).start();
  }

  // --- stars

  _playRewardAnimation(count: number): void {
    this._left = this._subNum = count;
    this.stopStarTweens();
    // The leftmost star's angle, chosen so that the fan is centred on straight up: one star stands
    // at 90, two at 105 and 75, three at 120, 90 and 60.
    const first = OffsetAngle + Math.floor(Math.floor(PreAngle * (count - 1)) / 2);
    for (let i = 0; i < count; i++) {
      const star = (this._scoreList[i] ??= pictureLike(this.satrCollectNode));
      // A star used before ended its flight at another scale, so it is made small again before it
      // grows.
      star.scale = 0.3;
      this.drift_parent.addChild(star);
      star.setPosition(Offset.x, Offset.y);
      star.active = false;
      const angle = ((first - i * PreAngle) * Math.PI) / 180;
      const place = { x: Offset.x + Math.cos(angle) * Radius, y: Offset.y + Math.sin(angle) * Radius };
      this.#fly(
        tween(star).delay(RandomUtils.getRandomNumber(0, 0.15)).call(() => void (star.active = true)).to(0.3, { ...place, scale: 1 }, easing.backOut).delay(0.2)
          .call(() => this.#settled(star)),
      );
    }
  }

  #settled(star: Node): void {
    // The four steps add up to zero, so a star bobs around its place without drifting, until
    // #leave stops it.
    this.#fly(
      tween(star).by(0.4, { y: 15 }, easing.quadOut).by(0.4, { y: -15 }, easing.quadIn).by(0.4, { y: -15 }, easing.quadOut).by(0.4, { y: 15 }, easing.quadIn)
        .repeat(Infinity),
    );
    // The last star to settle opens the reward view, whichever star that is, as their delays are
    // random.
    if (--this._left === 0) this._showRewards();
  }

  #fly(flight: Tween<Node>): void {
    this._starTween.push(flight.start());
  }

  stopStarTweens(): void {
    while (this._starTween.length) this._starTween.shift()!.stop();
    // The nodes leave the screen but stay in _scoreList for the next batch.
    for (const star of this._scoreList) star.removeFromParent();
  }

  _showRewards(): void {
    // The batch is read but stays in the queue, so that onClose can still show it if the panel
    // goes first.
    const [batch] = this._cacheRewards;
    if (!batch) return this.stopStarTweens();
    const left = owned(this._config![0][this._curIndex]![0]);
    openView('CommonRewardView', UILayerType.View, {
      entityList: batch.rewardList,
      mulConfig: {
        toggleTag: '',
        getCost1: () => null,
        getCost2: () => null,
        getTip1: () => i18n('确 定'),
        getTip2: () => (left ? i18n`再开${mouthful(left)}次` : ''),
        confirmHandle: (times: number) => this.onClickAuto(times),
      },
    });
  }

  /** A second batch waits for stars of its own: it shows once. */
  _onCloseCommonRewardHandle(): void {
    // Any reward view may send this event. It counts only when a batch is running and all its
    // stars have settled; once they fly, _left is above zero again and a second event changes
    // nothing.
    if (!this._subNum || this._left || this._isClose) return;
    this._cacheRewards.shift();
    this._block_panel.active = true;
    this._flyToTop();
  }

  _flyToTop(): void {
    this._left = this._subNum;
    // Rounded down, so a gain of 50 over 3 stars adds 16 for each and shows 48; the missing 2 come
    // with _updateProgress after the last star.
    const step = Math.floor((this.#grade - this._curScore) / this._left);
    this._curScore = this.#grade;
    for (const [index, star] of this._scoreList.slice(0, this._subNum).entries()) {
      this.#fly(tween(star).delay(0.12 * index).call(() => this.#leave(star, step)));
    }
  }

  #leave(star: Node, step: number): void {
    // The endless bobbing would pull against the flight, so it stops first, and the curve starts
    // from wherever it left the star.
    stopTweens(star);
    const [from, size] = [{ x: star.x, y: star.y }, star.scale];
    this.#fly(tween(star).drive(0.26, (part) => {
      const { x, y } = cubic([from, DRIFT_START_POS!, DRIFT_CENTRE_POS!, DRIFT_TARGET_POS!], part);
      star.setPosition(x, y);
      star.scale = size + (0.75 - size) * part;
    }).call(() => {
      star.active = false;
      this._flyToTopDone(step);
    }));
  }

  _flyToTopDone(step: number): void {
    AudioMgr.Ins.playSound(AudioConfig.UI_Leve_Up);
    this.#fill(this.bonus_points_pro_bar.curValue + step);
    // Built once and started again for each star that lands.
    this._scaleTween ??= tween(this.satrCollectNode).to(0.05, { scale: 1.2 }, easing.circOut).to(0.06, { scale: 1 }, easing.circIn);
    this._scaleTween.start();
    this.collectEffect.node.active = true;
    this.collectEffect.play('ui_tujian_01', false, true);
    if (--this._left > 0) return;
    // The listener is set with the last star, to hide the effect when its play is over.
    this.collectEffect.setCompleteListener(() => void (this.collectEffect.node.active = false));
    this.stopStarTweens();
    // updateMain must run first: it finds the next goal, which _updateProgress then draws.
    this.updateMain();
    this._updateProgress(this._curInfo);
    // Cleared before the queue is looked at; a waiting batch sets it again.
    this._subNum = 0;
    const [waiting] = this._cacheRewards;
    if (waiting) this._playRewardAnimation(waiting.useCount);
    else this._block_panel.active = false;
  }

  /** All of it is his already. */
  override onClose(): void {
    if (this._isClose) return;
    this._isClose = true;
    this.stopStarTweens();
    this._block_panel.active = false;
    // Empties the queue, so nothing is left to play when the panel opens again. The batch at its
    // front is shown at once, without its stars.
    const [batch] = this._cacheRewards.splice(0);
    if (batch) openView('CommonRewardView', UILayerType.View, { entityList: batch.rewardList, mulConfig: NO_BUTTONS });
    this._subNum = 0;
    this.collectEffect.setCompleteListener(null);
    this.collectEffect.node.active = false;
    super.onClose();
  }
}

/**
 * Zero stays zero, which #eat takes as nothing to eat. As a const below the class, it can be
 * called only after the module has loaded.
 */
const mouthful = (num: number): number => Math.min(num, MOUTHFUL);

/**
 * Copies name, size and current picture, but no children or other components. The given node must
 * have a GameSprite.
 */
function pictureLike(icon: Node): Node {
  const copy = new Node(icon.name);
  copy.setSize(icon.width, icon.height);
  copy.addComponent(GameSprite, { source: icon.getComponent(GameSprite)!.source, sizeMode: 'custom' });
  return copy;
}

/**
 * A Bézier curve: part 0 gives the first point and part 1 the last, while the middle two only bend
 * the way. Halfway the four weigh 1/8, 3/8, 3/8 and 1/8.
 */
function cubic([a, b, c, d]: Point[], part: number): Point {
  const rest = 1 - part;
  const along = (axis: 'x' | 'y'): number => rest ** 3 * a![axis] + 3 * rest ** 2 * part * b![axis] + 3 * rest * part ** 2 * c![axis] + part ** 3 * d![axis];
  return { x: along('x'), y: along('y') };
}

/**
 * Registers the view and tells when the event deserves a notice, working from module data alone so
 * that the panel need not be open.
 */
@RegisterActConfig(Activity.TangYuanEating)
export class ActConfig18 implements ActConfig {
  view = ActView18;
  moduleInfo = {
    noticeFunc: (code: Activity.TangYuanEating): boolean => {
      const [config, data] = [ActivityModule.Ins.getInfo(code)?.config, ActivityModule.Ins.getData(code)];
      if (!config || !data) return false;
      const goal = nextGoal(config, listOf(data.targeted));
      // One dumpling in the bag is enough, and so is a grade that has reached the next goal. With
      // no goal left, just the dumplings count.
      return config[0].some(([item]) => owned(item) > 0) || (goal !== undefined && (data.grade ?? 0) >= goal[1]);
    },
    items: (code: Activity.TangYuanEating): number[] => ActivityModule.Ins.getInfo(code)?.config[0].map(([item]) => item) ?? [],
  };
}
