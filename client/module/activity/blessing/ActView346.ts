/*
 * Shows the blessing activity as a list of tasks and a row of presents, and registers the page
 * with its claims. updateView reads the tasks, derives the boxes from them and then picks the task
 * whose panel is opened in gp_label. A tap on a ball changes that pick; a tap on a box claims it,
 * previews its rewards or says why it can't. #shown remembers the status drawn last for each box,
 * and boxTween holds the running shakes, which have to stop before the boxes are drawn again.
 */
import { REWARD_STATUS as Status } from '#client/core/constant/reward';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { ViewStackComponent } from '#client/extension/ui/ViewStackComponent';
import { RegisterActConfig, type ActConfig, type Claim } from '#client/module/activity/ActivityConfig';
import { ActivityBaseView } from '#client/module/activity/base/ActivityBaseView';
import { ActView346TaskPanel } from '#client/module/activity/blessing/ActView346TaskPanel';
import type { Ball } from '#client/module/activity/blessing/BlessingBall';
import { blessingBoxes, blessingTasks, type BlessingTask, type BoxEntry } from '#client/module/activity/blessing/blessingState';
import { TONES } from '#client/module/activity/blessing/tones';
import { previewRewards } from '#client/module/common/entites/previewRewards';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';
import { tween, type Tween } from '#engine/tween';

const CODE = Activity.SdBlessing;
const PRESENT = 'activity/new_ui/346/auto/bfly_icon_lb';
/** Where tasks hang in the antlers. */
const PLACES = [[-286, -376], [-186, -300], [-210, -474], [-102, -372], [102, -372], [186, -300], [286, -376], [210, -474]] as const;

/** Presents below the moose: each opens when the tasks of its colour in his antlers are done. */
@RefClass
export class ActView346 extends ActivityBaseView<typeof CODE> {
  override skinName = 'activity/prefabs/views/346/ActView346';
  @child(Node) accessor _gp_boxs!: Node;
  @child(ListView) accessor _list!: ListView<Ball>;
  /** The label that hangs from his mouth. */
  @child(ViewStackComponent) accessor gp_label!: ViewStackComponent;
  @child(GameLabel) accessor lb_title!: GameLabel;
  @child(GameLabel) accessor _lb_time!: GameLabel;
  private _taskArr: BlessingTask[] = [];
  private _boxArr: BoxEntry[] = [];
  private boxTween: Tween<Node>[] = [];
  #chosen = 0;
  /** How each box was shown last. */
  readonly #shown: Status[] = [];

  override init(): void {
    // The handler goes on the nodes themselves and is set once in init; the box behind a node is
    // looked up at the tap, so later updates need no new handlers.
    for (const node of this._gp_boxs.children) onTap(node, () => this._onBoxTap(node));
  }

  override removeEvents(): void {
    this.#rest();
  }

  override addEvents(): void {
    super.addEvents();
    this.needs.tapItem(this._list, (_node, index) => this.#choose(this._taskArr[index]!.code));
  }

  override updateView(params?: { activityCode?: number }): void {
    super.updateView(params);
    this._taskArr = blessingTasks();
    this._updateBoxs();
    this.lb_title.string = this.title;
    this.decorateTimer(this._lb_time);
    const waits = (status: Status) => this._taskArr.find((task) => task.status === status)?.code;
    // With nothing chosen yet the lookup gives undefined, which also counts as over, so the first
    // update goes on to pick a task.
    const isOver = this._taskArr.find(({ code }) => code === this.#chosen)?.status !== Status.UNAVAILABLE;
    // A chosen task that is still unfinished stays. Otherwise a claimable task comes first, then
    // an unfinished one; if all are received, the old choice or else the first task is kept. When
    // task 3 has been received and task 5 is AVAILABLE, 5 is chosen.
    this.#choose((isOver && (waits(Status.AVAILABLE) ?? waits(Status.UNAVAILABLE))) || this.#chosen || this._taskArr[0]?.code || 0);
  }

  #choose(code: number): void {
    this.#chosen = code;
    this._list.dataProvider = this._taskArr.map((task) => ({ ...task, isChosen: task.code === code }));
    // The places are set after the list has its data, because getItemByIndex must already find an
    // item for each task. There are eight places, so a ninth task would share the first: 8 % 8 =
    // 0.
    this._taskArr.forEach((_, index) => {
      const [x, y] = PLACES[index % PLACES.length]!;
      this._list.getItemByIndex(index)!.setPosition(x, y);
    });
    const task = this._taskArr.find((each) => each.code === code);
    if (task) this.gp_label.open(ActView346TaskPanel, task);
  }

  _updateBoxs(): void {
    if (!this.info) return;
    // Without this, each update would add another endless shake to the same image.
    this.#rest();
    this._boxArr = blessingBoxes(this._taskArr);
    this._gp_boxs.children.forEach((node, index) => {
      const box = this._boxArr[index];
      if (!box) return;
      // The parts of a box are taken by position: the second child is the image, the third the
      // effect, and the ribbon is the first child of the image.
      const [, image, effect] = node.children as [Node, Node, Node];
      const label = node.getComponentsInChildren(GameLabel)[0]!;
      label.string = `${box.done}/${box.needed}`;
      const { color, ribbon } = TONES[index % TONES.length]!;
      image.getComponent(GameSprite)!.color = color;
      image.children[0]!.getComponent(GameSprite)!.color = ribbon;
      label.node.active = image.children[0]!.active = box.status !== Status.RECEIVED;
      image.setAnchor(0.5, 0);
      image.y = -50;
      // A shake may have been stopped in mid-tilt, so the image is set upright again.
      image.angle = 0;
      image.getComponent(GameSprite)!.source = `${PRESENT}${box.status === Status.RECEIVED ? 2 : 1}`;
      // Only a change that this view has seen counts. A box that is RECEIVED when first drawn has
      // no earlier status in #shown and appears opened without the effect.
      const isOpened = box.status === Status.RECEIVED && this.#shown[index] === Status.AVAILABLE;
      this.#shown[index] = box.status;
      const stars = effect.getComponent(GameSpine) ?? effect.addComponent(GameSpine);
      if (isOpened) return this.#open(stars);
      // It may still be opening.
      if (box.status === Status.RECEIVED && stars.source) return;
      effect.active = box.status === Status.AVAILABLE;
      if (!effect.active) return;
      stars.source = 'activity/new_ui/346/effect/ui_qwpt_02';
      stars.play('ui_xingxing', true);
      const shake = tween(image);
      for (let i = 0; i < 3; i++) shake.to(0.1, { angle: -5 }).to(0.1, { angle: 5 });
      // One round takes 1.1 seconds: six swings of 0.1, another 0.1 to stand upright and 0.4 of
      // rest.
      this.boxTween.push(shake.to(0.1, { angle: 0 }).delay(0.4).repeat(Infinity).start());
    });
  }

  _onBoxTap(node: Node): void {
    // The index is the one that _updateBoxs used, so the nodes must stand in the same order as the
    // configured boxes.
    const box = this._boxArr[this._gp_boxs.children.indexOf(node)];
    if (!box) return PopMgr.Ins.show(i18n('找不到对应目标的数据'));
    if (box.status === Status.RECEIVED) return PopMgr.Ins.show(i18n('已领取'));
    // Type 1 tells a box from a task, whose claim carries just its code.
    if (box.status === Status.AVAILABLE) return this.claim({ type: 1, code: box.code });
    previewRewards(box.rewards);
  }

  /** Once the server has paid for it. */
  #open(effect: GameSpine): void {
    effect.node.active = true;
    // _updateBoxs leaves the effect of a RECEIVED box alone as long as it has a source, so an
    // update during the animation doesn't cut it short.
    effect.source = 'activity/ui/346/effect/ui_kaixiang/ui_kaixiang';
    effect.playThen('ui_kaixiang', () => {
      effect.source = '';
      effect.node.active = false;
    });
  }

  #rest(): void {
    // splice empties the list while handing over its tweens, so none is stopped twice.
    for (const shake of this.boxTween.splice(0)) shake.stop();
  }
}

@RegisterActConfig(CODE)
export class ActConfig346 implements ActConfig {
  view = ActView346;
  fillsScreen = true;
  moduleInfo = {
    claims(): Claim[] {
      // The boxes are derived from this same list of tasks. With tasks 2 and 5 and box 1 due, the
      // values are code 2, code 5, and type 1 with code 1, in that order.
      const tasks = blessingTasks();
      const due = <Row extends { status: Status }>(rows: readonly Row[]): Row[] => rows.filter(({ status }) => status === Status.AVAILABLE);
      return [...due(tasks).map(({ code }) => ({ code })), ...due(blessingBoxes(tasks)).map(({ code }) => ({ type: 1, code }))].map((values) => ({ values }));
    },
  };
}
