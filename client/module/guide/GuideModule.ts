import { GuideFlowLO } from '#client/config/lo/GuideFlowLO';
import type { GuideStepLO } from '#client/config/lo/GuideStepLO';
import { LoginGameProxy } from '#client/core/agent/LoginGameProxy';
import { NodeRecordEventType } from '#client/core/nodeRecord/NodeRecordEventType';
import { NodeRecordMgr } from '#client/core/nodeRecord/NodeRecordMgr';
import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { Dictionary } from '#client/extension/basecore/Dictionary';
import { ExpressionParser } from '#client/extension/basecore/ExpressionParser';
import { single } from '#client/extension/basecore/Single';
import { MVCRegister } from '#client/extension/module/MVCRegister';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { guideConditionsRegiste } from '#client/module/guide/GuideConditions';
import { GuideModuleEventType, type GuideLockTypes } from '#client/module/guide/GuideEnum';
import { GuideFlowVo } from '#client/module/guide/GuideFlowVo';
import { guideTargetsRegiste } from '#client/module/guide/guideTargets';
import { guideTriggers } from '#client/module/guide/guideTriggers';
import { OpeningScenes } from '#client/module/guide/OpeningScenes';
import { GuideView } from '#client/module/guide/views/GuideView';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { HomeMoments } from '#client/module/main/HomeMoments';
import { StoryMgr } from '#client/module/story/StoryMgr';
import { StoryModule } from '#client/module/story/StoryModule';
import type { GuideInfo_LoginGame_S2C } from '#client/proxy/proto/LoginGameProto';

/** The player sees a boss and nothing else: he needs both hands. */
const isFightingBoss = (): boolean => HangUpModule.Ins.isFightingBoss && UIMgr.Ins.isOpenAndShowed('HangUpView') && UIMgr.Ins.isLayerFree(UILayerType.View);

type Events = {
  [GuideModuleEventType.FlowFinish]: [flow: number];
  [GuideModuleEventType.LockChange]: [];
};

/** Under this the device keeps the steps that have held the player. */
const HELD = 'GuideHeldSteps';
/** Seconds: what no event tells of, such as money or a row that has scrolled away, is noticed after so long. */
const GLANCE = 1;

/** Leads the player through what is new to him: one flow at a time, the first that fits what he sees. */
@MVCRegister
export class GuideModule extends OpeningScenes<Events> {
  static get Ins() {
    return single(this);
  }

  /** For developers: the console tells what is left and what is chosen, and the overlay draws the area that can be touched. */
  isDebug = false;
  private _leftFlowID: number[] = [];
  private readonly _leftFlowTable = new Dictionary<number, GuideFlowVo>();
  private _doingFlowID: number[] = [];
  private readonly _expressParser = new ExpressionParser();
  private _lockFlags = 0;
  #step: GuideStepLO | null = null;
  readonly #shown = new Set<number>();
  readonly #pending = this.needs.timer();
  readonly #watch = this.needs.timer();

  constructor() {
    super();
    guideConditionsRegiste(this._expressParser);
    guideTargetsRegiste(this._expressParser);
  }

  /** What the player has behind him. */
  updateGuideInfo({ finishFlows, openScenes, stories }: GuideInfo_LoginGame_S2C): void {
    this.#stop();
    this.updateOpenScenes(openScenes);
    StoryModule.Ins.updateKnown(this.isSkipping ? null : stories);
    if (this.isSkipping) return;
    for (const row of GuideFlowLO.store.getValues()) {
      if (finishFlows.includes(row.id)) continue;
      this._leftFlowID.push(row.id);
      this._leftFlowTable.setValue(row.id, new GuideFlowVo(row));
    }
    if (this._leftFlowID.length) this.addEvents();
  }

  override onExitGame(): void {
    this.#stop();
  }

  // --- triggers

  addEvents(): void {
    for (const [source, event, handler] of guideTriggers(this)) source.addListener(event, handler, this);
    this.#watch.every(GLANCE, this.tiggerCheck);
  }

  removeEvents(): void {
    for (const [source, event, handler] of guideTriggers(this)) source.removeListener(event, handler, this);
    this.#watch.stop();
  }

  /** The guide's own overlay is no news. */
  onViewOpenAnimationHandler(_type: unknown, [name]: string[]): void {
    if (name !== 'GuideView') this.tiggerCheck();
  }

  onViewCloseHandler(): void {
    this.tiggerCheck();
  }

  onMapLoaded(): void {
    this.tiggerCheck();
  }

  onUpdateHandler(): void {
    this.tiggerCheck();
  }

  /** Once a frame is enough, however much happens in it; and what a flow opens can't call it in turn. */
  tiggerCheck(): void {
    if (this.#watch.isSet) this.#checkSoon();
  }

  manualTrigger(): void {
    this.tiggerCheck();
  }

  forceTrigger(): void {
    this.#pending.stop();
    this.checkTodoFlow();
  }

  // --- flows

  checkTodoFlow(): void {
    if (!this._leftFlowID.length) {
      NodeRecordMgr.Ins.dispatchEvent(NodeRecordEventType.FinishGuide);
      return this.removeEvents();
    }
    if (this.isDebug) this.log('现有指引结果', this._leftFlowID);
    this._doingFlowID = [];
    for (const id of this._leftFlowID) {
      const flow = this.#flow(id);
      flow.check(this._expressParser);
      if (flow.isFinish || !flow.isValid) continue;
      this._doingFlowID.push(id);
      if (this.isDebug) this.log('id:', id);
      break;
    }
    this.excuteFlow();
    this.markFlow();
    this.removeFinishFlow();
  }

  runOperation(expression: string): unknown {
    return this._expressParser.run(expression);
  }

  checkAllCondition(expression: string): unknown {
    return this._expressParser.run(expression);
  }

  /** The step that the overlay shows. */
  getStepVo(): GuideStepLO | null {
    return this.#step;
  }

  /** Asked when a step is shown: only at the first time of a visit the dog explains it. */
  isNews({ id }: GuideStepLO): boolean {
    const isNew = !this.#shown.has(id);
    this.#shown.add(id);
    return isNew;
  }

  /** Asked when a step is shown: it holds the player once, however often he comes back. */
  mayHold({ id }: GuideStepLO): boolean {
    const held = UserCacheMgr.Ins.getData<number[]>(HELD) ?? [];
    if (held.includes(id)) return false;
    UserCacheMgr.Ins.saveData(HELD, [...held, id]);
    return true;
  }

  /** The player touched where the step points. */
  followStep(step: GuideStepLO): void {
    const [id] = this._doingFlowID;
    if (id !== undefined) this.#flow(id).follow(step);
    this.tiggerCheck();
  }

  /** The player finds his way alone. */
  leaveFlow(): void {
    const [id] = this._doingFlowID;
    if (id !== undefined) this.#flow(id).isFinish = true;
    this.tiggerCheck();
  }

  excuteFlow(): void {
    const [id] = this._doingFlowID;
    const step = id === undefined || isFightingBoss() ? null : this.#flow(id).step;
    const isNew = step !== this.#step;
    this.#step = step;
    if (isNew) {
      this.log('指引步骤', step?.id ?? 0);
      this.#lock(step?.lockID ?? 0);
      this.runOperation(step?.operation ?? '');
    }
    const isTold = StoryModule.Ins.isKnown(step?.storyID ?? 0);
    if (!isTold && !StoryMgr.Ins.isStroyPlaying()) StoryMgr.Ins.play(step!.storyID, () => this.tiggerCheck());
    if (!step || !isTold) UIMgr.Ins.close(GuideView);
    else if (isNew || !UIMgr.Ins.isOpen(GuideView)) UIMgr.Ins.open(GuideView, UILayerType.ExtGame);
  }

  /** The server remembers it for all devices. */
  markFlow(): void {
    for (const flowId of this._leftFlowID) {
      if (!this.#flow(flowId).isFinish) continue;
      this.log('指引完成', flowId);
      LoginGameProxy.Ins.FinishGuideRequest({ flowId });
      this.dispatchEvent(GuideModuleEventType.FlowFinish, flowId);
    }
  }

  removeFinishFlow(): void {
    const isLeft = (id: number): boolean => !this.#flow(id).isFinish;
    const left = this._leftFlowID.filter(isLeft);
    if (left.length === this._leftFlowID.length) return;
    for (const id of this._leftFlowID) if (!isLeft(id)) this._leftFlowTable.remove(id);
    this._leftFlowID = left;
    if (left.length) this.#checkSoon();
    // The end of the last one is told at once, whatever news come with it.
    else this.forceTrigger();
  }

  isLock(flag: GuideLockTypes): boolean {
    return (this._lockFlags & flag) > 0;
  }

  #checkSoon(): void {
    if (this.#pending.isSet) return;
    // News on the home screen come first.
    this.#pending.nextFrame(() => HomeMoments.Ins.isNextDue || this.forceTrigger());
  }

  #flow(id: number): GuideFlowVo {
    return this._leftFlowTable.getValue(id)!;
  }

  #lock(flags: number): void {
    if (flags === this._lockFlags) return;
    this._lockFlags = flags;
    this.dispatchEvent(GuideModuleEventType.LockChange);
  }

  #stop(): void {
    this.removeEvents();
    this.#pending.stop();
    this.#step = null;
    this._leftFlowID = [];
    this._doingFlowID = [];
    this._leftFlowTable.clear();
    this.#shown.clear();
    this.#lock(0);
    UIMgr.Ins.close(GuideView);
    this.stopOpenScene();
    StoryMgr.Ins.clear();
  }
}
