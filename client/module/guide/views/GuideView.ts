import type { GuideStepLO } from '#client/config/lo/GuideStepLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { UpdateMgr } from '#client/extension/update/UpdateMgr';
import { GuideModule } from '#client/module/guide/GuideModule';
import { GuideTouchArea } from '#client/module/guide/GuideTouchArea';
import { GuideTips1 } from '#client/module/guide/items/GuideTips1';
import { shownView } from '#client/module/guide/shownView';
import { drawShell } from '#client/module/guide/views/drawShell';
import { GuideType } from '#client/rules/guide';
import { Drawing } from '#engine/Drawing';
import { Node } from '#engine/Node';
import { TouchType, type Touch } from '#engine/Touches';
import { stopTweens, tween } from '#engine/tween';

/** Seconds for which a new step holds the player. Then he can touch whatever he likes, or leave the flow. */
const PATIENCE = 4;
/** Seconds after which the dog has said enough; the finger stays. */
const TALK = 12;
/** Between the target and the tip. */
const GAP = 34;
/** So far from the target is a tip that leaves room for the finger. */
const HAND = 190;
const SKIP = 230;
/** Below this height the finger points from above. */
const LOW = -440;

/** Covers the screen but for the step's target, and points at that. */
@RefClass
export class GuideView extends BaseView {
  override skinName = 'guide/prefabs/guide_view';
  override isBlockInputEvents = false;
  override isPlayDefaultCloseSound = false;
  @child(Node, 'shell') accessor shellNode!: Node;
  @child(Drawing, 'bg_shell') accessor shade!: Drawing;
  @child(Node) accessor node_guangquan!: Node;
  @child(Node) accessor node_shouzhi!: Node;
  @child(Node) accessor fig!: Node;
  @child(GuideTips1) accessor tips1!: GuideTips1;
  @child(Node) accessor lb_attack!: Node;
  @child(GameButton) accessor skip_btn!: GameButton;
  @child(Drawing) accessor node_touch_debug!: Drawing;
  #step: GuideStepLO | null = null;
  #area: GuideTouchArea | null = null;

  override init(): void {
    this.root.on(TouchType.Start, this.#touched, this);
  }

  override initRunData(): void {
    this.skip_btn.node.active = false;
    this.#area = null;
    this.#step = GuideModule.Ins.getStepVo();
    this.updateGuideEffect();
  }

  override addEvents(): void {
    this.needs.add(UpdateMgr.Ins.addUpdateHandler(this));
    this.needs.tap(this.skip_btn, () => GuideModule.Ins.leaveFlow());
    this.needs.add(() => this.#hushes());
    if (this.#step?.guideType !== GuideType.Lead) return;
    this.needs.later(PATIENCE, () => {
      this.skip_btn.node.active = true;
      this.updateGuideMask();
    });
    this.needs.later(TALK, () => {
      this.#hushes();
      this.tips1.node.active = this.skip_btn.node.active = false;
    });
  }

  /** Whoever taps there at that moment doesn't mean what lies behind. */
  #hushes(): void {
    for (const { node } of [this.tips1, this.skip_btn]) if (node.activeInTree) UIMgr.Ins.stirs(node);
  }

  /** The player has been held long enough; the finger stays. */
  updateGuideMask(): void {
    this.shellNode.active = false;
  }

  /** The target may move, and what no longer can be touched ends the step. */
  onUpdate(): void {
    const target = this.#target();
    if (!target) return GuideModule.Ins.tiggerCheck();
    if (this.#step!.guideType === GuideType.Attack) this.#pointAtEnemy();
    const area = GuideTouchArea.of(target, this.#step!.offset, this.#step!.toucharea);
    if (area.equals(this.#area)) return;
    this.#area = area;
    this.#place(area);
  }

  #target(): Node | null {
    const target = this.#step && GuideModule.Ins.runOperation(this.#step.target);
    return target instanceof Node && target.activeInTree ? target : null;
  }

  updateGuideEffect(): void {
    const step = this.#step;
    const isAttack = step?.guideType === GuideType.Attack;
    // Whoever has heard it and does something else is only shown the way.
    const isNews = step !== null && GuideModule.Ins.isNews(step);
    this.shellNode.active = step !== null && !isAttack && GuideModule.Ins.mayHold(step);
    this.lb_attack.active = isAttack;
    this.tips1.data = isNews ? step.tips : '';
    this.shellNode.opacity = 0;
    stopTweens(this.shellNode);
    tween(this.shellNode).to(0.25, { opacity: 255 }).start();
    stopTweens(this.fig);
    this.fig.y = 0;
    tween(this.fig).to(0.35, { y: -16 }).to(0.35, { y: 0 }).repeat(Infinity).start();
    this.needs.add(() => stopTweens(this.fig));
  }

  /** At whoever still stands. */
  #pointAtEnemy(): void {
    const spot = shownView('HangUpView')?.enemySpot ?? null;
    const pointers = [this.node_guangquan, this.node_shouzhi, this.lb_attack];
    for (const node of pointers) node.active = spot !== null;
    if (!spot) return;
    const { x, y } = this.root.toLocal(spot);
    for (const node of pointers) node.setPosition(x, node === this.lb_attack ? y + 110 : y);
  }

  #place(area: GuideTouchArea): void {
    const { x, y } = this.root.toLocal(area);
    drawShell(this.shade, this.root, { x, y, width: area.width, height: area.height });
    this.node_touch_debug.clear();
    if (GuideModule.Ins.isDebug) this.node_touch_debug.line(cornersOf({ x, y, width: area.width, height: area.height }), '#FF3B3B', 3);
    this.node_guangquan.setPosition(x, y);
    this.node_shouzhi.setPosition(x, y);
    const isLow = y < LOW;
    this.node_shouzhi.scaleY = isLow ? -1 : 1;
    this.lb_attack.setPosition(x, y + 110);
    const { node } = this.tips1;
    const [dx = 0, dy = 0] = this.#step!.tipOffset ?? [];
    // The finger lies between target and tip, the way out on the tip's other side.
    const inwards = y < 0 ? 1 : -1;
    const hand = isLow || y >= 0 ? HAND : 0;
    node.setPosition(dx, y + inwards * Math.max(area.height / 2 + GAP + node.height / 2, hand) + dy);
    this.skip_btn.node.setPosition(SKIP, node.y + inwards * (node.height / 2 + GAP));
  }

  /** Through the bright part touches reach the target. */
  #touched(touch: Touch): void {
    if (this.#area?.contains(touch)) GuideModule.Ins.followStep(this.#step!);
    else if (this.shellNode.active) touch.keep();
  }
}

/** Around it once, and back to the first. */
function cornersOf({ x, y, width, height }: { x: number; y: number; width: number; height: number }): [number, number][] {
  const [dx, dy] = [width / 2, height / 2];
  return [[x - dx, y - dy], [x + dx, y - dy], [x + dx, y + dy], [x - dx, y + dy], [x - dx, y - dy]];
}
