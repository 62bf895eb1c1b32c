import { hangUpModule } from '#client/core/byName';
import { single } from '#client/extension/basecore/Single';
import { TimeMgr } from '#client/extension/time/TimeMgr';
import { UIEventType } from '#client/extension/ui/UIEventType';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { TouchType, type Touch } from '#engine/Touches';

/** Until the next one looks whether the way is free, the last one has opened. */
const BREATH = 0.5;

/** In seconds: until it looks again whether what it awaits has come. */
const LOOK = 0.05;
/** In ms; a slow line holds nobody longer. */
const LONGEST_WAIT = 1000;

/** In seconds: who hasn't touched an invitation for so long only watches his team. */
const UNANSWERED = 30;

/** They lie on a layer of their own. */
const SCENES = ['StoryView', 'GuideOpenView'];

type Moment = { show: () => void; kind: unknown };

/**
 * What the player is to see on the home screen: one thing after the other, as soon as nothing else lies over it. Whatever
 * opens by itself comes through here.
 */
export class HomeMoments {
  static get Ins() { return single(this); }

  #waiting: Moment[] = [];
  /** Since the player's last touch news have opened, or an invitation has left. */
  #isUnanswered = false;
  /** Those for when he touches something again. */
  #kept: Moment[] = [];
  #nextTimer = 0;
  readonly #holders = new Set<object>();
  #asking: (() => void)[] = [];
  #askTimer = 0;
  #wasQuiet = false;
  #answerTimer = 0;

  constructor() {
    const { Ins: ui } = UIMgr;
    ui.addListener(UIEventType.TweenPlayDone, this.#look, this);
    ui.addListener(UIEventType.Close, this.#closed, this);
    ui.getLayer(UILayerType.View).parent!.on(TouchType.Watch, this.#touched, this);
  }

  get isHomeFree(): boolean {
    const { Ins: ui } = UIMgr;
    const isStaying = ui.isOpenAndShowed('HangUpView') && !ui.isOpening(UILayerType.FullScreen);
    return this.#holders.size === 0 && isStaying && ui.isLayerFree(UILayerType.View) && !SCENES.some((scene) => ui.isOpen(scene));
  }

  /** Whoever lets news pass without a touch only watches his team: the next ones wait for him, and come together. */
  get isTimeForNews(): boolean {
    return this.isHomeFree && !this.#isUnanswered && !this.#kept.length;
  }

  /** For whoever has opened news at once, when it was time for them. */
  told(): void {
    this.#isUnanswered = true;
    this.#awaitArrival();
  }

  /** Something on the home screen itself is to be seen: nothing opens over it until it `goOn`es. */
  hold(holder: object): void {
    this.#holders.add(holder);
  }

  goOn(holder: object): void {
    if (this.#holders.delete(holder)) this.#look();
  }

  /** The next one comes in a moment, or is on its way: its screen may have to be loaded first. */
  get isNextDue(): boolean {
    return (this.#waiting.length > 0 || this.#nextTimer > 0) && this.isHomeFree;
  }

  /** Those of one kind come together: their view joins them. */
  add(show: () => void, kind: unknown = show): void {
    const isKept = this.#kept.length > 0 || (this.#isUnanswered && this.isHomeFree && !this.isNextDue);
    const tell = (): void => {
      show();
      this.#isUnanswered = true;
    };
    (isKept ? this.#kept : this.#waiting).push({ show: tell, kind });
    this.#look();
  }

  /** For whom also somebody who only watches shall see: at once, unless something else is to be seen there. */
  whenFree(show: () => void): void {
    if (this.isHomeFree) return show();
    this.#waiting.push({ show, kind: show });
    this.#look();
  }

  /** Who wants something of the player waits until all news have been told, the boss has fallen, and the guide leads him nowhere. */
  ask(show: () => void): void {
    this.#asking.push(show);
    this.#askTimer ||= TimeMgr.Ins.callInterval(BREATH, () => this.#askNext());
  }

  /** Whoever leaves the game has no more use for them. */
  clear(): void {
    this.#waiting = [];
    this.#kept = [];
    this.#asking = [];
    this.#isUnanswered = false;
  }

  /** The guide may need a moment to see that it's his turn. */
  #askNext(): void {
    const { Ins: ui } = UIMgr;
    const isQuiet = this.isTimeForNews && !this.isNextDue && !ui.isOpen('GuideView') && !ui.isOpen('CommonEffectView') && !hangUpModule()?.isFightingBoss;
    const isTurn = isQuiet && this.#wasQuiet;
    this.#wasQuiet = isQuiet && !isTurn;
    if (isTurn) {
      this.#asking.shift()?.();
      this.#awaitArrival();
      this.#awaitAnswer();
    }
    if (this.#asking.length) return;
    TimeMgr.Ins.remove(this.#askTimer);
    this.#askTimer = 0;
  }

  /** Something has been asked for that may have to be loaded. Until it is there no tap leads elsewhere: it would open over another screen. */
  #awaitArrival(): void {
    const { touches } = UIMgr.Ins.getLayer(UILayerType.View).world!;
    if (!UIMgr.Ins.isOpening(UILayerType.View)) return;
    touches.block(this);
    const start = TimeMgr.Ins.timestamp;
    const timer = TimeMgr.Ins.callInterval(LOOK, () => {
      if (UIMgr.Ins.isOpening(UILayerType.View) && TimeMgr.Ins.timestamp - start < LONGEST_WAIT) return;
      TimeMgr.Ins.remove(timer);
      touches.unblock(this);
    });
  }

  /** An invitation that he neither touches nor closes leaves by itself, and the next one waits for him. */
  #awaitAnswer(): void {
    if (UIMgr.Ins.isLayerFree(UILayerType.View)) return;
    this.#answerTimer = TimeMgr.Ins.callLater(UNANSWERED, () => {
      this.#isUnanswered = true;
      UIMgr.Ins.closeByLayerType(UILayerType.View);
    });
  }

  #closed(): void {
    if (UIMgr.Ins.isLayerFree(UILayerType.View)) TimeMgr.Ins.remove(this.#answerTimer);
    this.#look();
  }

  /** Whoever strikes at enemies, which the ground of the home screen takes, or listens to a dialogue hasn't asked for anything. */
  #touched({ phase, keeper }: Touch): void {
    if (phase !== 'start') return;
    TimeMgr.Ins.remove(this.#answerTimer);
    const { Ins: ui } = UIMgr;
    const isStrike = ui.shownOn(UILayerType.FullScreen).some(({ layerNode }) => layerNode === keeper);
    if (isStrike || keeper!.liesIn(ui.getLayer(UILayerType.ExtGame))) return;
    this.#isUnanswered = false;
    this.#look();
  }

  #look(): void {
    // What was kept doesn't cover the fight with a boss; whoever turned away from that hears it when he comes back.
    const isWatchingBoss = hangUpModule()?.isFightingBoss && UIMgr.Ins.isOpenAndShowed('HangUpView');
    if (!this.#isUnanswered && !isWatchingBoss) this.#waiting.push(...this.#kept.splice(0));
    if (!this.#nextTimer && this.#waiting.length) this.#showSoon();
  }

  #showSoon(): void {
    this.#nextTimer = TimeMgr.Ins.callLater(BREATH, () => {
      this.#nextTimer = 0;
      const [next] = this.#waiting;
      if (!next || !this.isHomeFree) return;
      const due = this.#waiting.filter(({ kind }) => kind === next.kind);
      this.#waiting = this.#waiting.filter(({ kind }) => kind !== next.kind);
      for (const { show } of due) show();
      this.#awaitArrival();
      this.#showSoon();
    });
  }
}
