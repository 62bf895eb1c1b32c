import { named } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { TimeMgr } from '#client/extension/time/TimeMgr';
import { UIEventType } from '#client/extension/ui/UIEventType';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { TouchType, type Touch } from '#engine/Touches';

/** In seconds: whoever has touched something so recently is about to touch it again. */
const QUIET = 1;
/** In seconds: what has just opened hears no touch, since none can have meant it. */
const GLANCE = 1;
/** In seconds: after that it also opens for somebody who never rests his finger. */
const RESTLESS = 6;

/** In seconds: until it looks again whether what it awaits has come. */
const LOOK = 0.05;
/** In seconds; a slow line holds nobody longer. */
const LONGEST_WAIT = 2;

/** In seconds: so long the fight waits for somebody who looks elsewhere. */
export const LONGEST_PAUSE = 120;

/** In seconds: who hasn't touched anything for so long isn't there any more. */
const GONE = 30;

/** In seconds: from one invitation to the next, however often he comes home meanwhile. */
const PEACE = 60;

/** They lie on a layer of their own. */
const SCENES = ['StoryView', 'GuideOpenView'];

/** `waitsFor`: until the player is there and has both hands free, until his finger rests, or only until he is at home. */
type Moment = { show: () => void; waitsFor: 'player' | 'rest' | 'home' };

/** `view`: what opens. Whoever has opened it himself needs no invitation, and `seen` is called in its place. `costs`: it wants money, and lets the others go first. */
type Invitation = { show: () => void; view?: string; seen?: () => void; costs?: boolean };

/**
 * Whatever opens by itself comes through here: one window after the other, on the home screen, while nothing lies over
 * it, and never under a finger. Only a new hero, a new feature and a story do (`add`); what was won is announced by the
 * ribbon (`HomeNews`), and of all invitations at most one opens each time he comes home (`ask`).
 */
export class HomeMoments {
  static get Ins() {
    return single(this);
  }

  #waiting: Moment[] = [];
  #nextTimer = 0;
  readonly #holders = new Set<object>();
  #asking: Invitation[] = [];
  #askTimer = 0;
  #wasQuiet = false;
  /** Nobody asks before his own first tap, nor twice until he has been somewhere. */
  #visit: 'new' | 'at home' | 'asked' = 'new';
  /** In ms. */
  #askedAt = -Infinity;
  #answerTimer = 0;
  /** A window has left unanswered: the next ones wait until he touches something. */
  #isGone = false;
  #isTouching = false;
  /** In ms. */
  #touchedAt = 0;
  /** Since when his finger keeps something waiting. */
  #restlessAt = 0;

  constructor() {
    const { Ins: ui } = UIMgr;
    ui.addListener(UIEventType.TweenPlayDone, this.#look, this);
    ui.addListener(UIEventType.Close, this.#closed, this);
    ui.addListener(UIEventType.Open, this.#opened, this);
    ui.getLayer(UILayerType.View).parent!.on(TouchType.Watch, this.#touched, this);
  }

  get isHomeFree(): boolean {
    const { Ins: ui } = UIMgr;
    const isStaying = ui.getTopView(UILayerType.FullScreen)?.name === 'HangUpView' && !ui.isOpening(UILayerType.FullScreen);
    return this.#holders.size === 0 && isStaying && ui.isLayerFree(UILayerType.View) && !SCENES.some((scene) => ui.isOpen(scene));
  }

  /** Something on the home screen itself is to be seen, or chosen from: nothing opens over it until it `goOn`es. */
  hold(holder: object): void {
    this.#holders.add(holder);
  }

  goOn(holder: object): void {
    if (this.#holders.delete(holder)) this.#look();
  }

  /** The next one comes in a moment, or is on its way: its screen may have to be loaded first. */
  get isNextDue(): boolean {
    return (this.#due !== undefined || this.#nextTimer > 0) && this.isHomeFree;
  }

  /** For a window that nobody has asked for. */
  add(show: () => void): void {
    this.#wait(show, 'player');
  }

  /** For a story that the fight waits for. */
  tell(show: () => void): void {
    this.#wait(show, 'rest', LONGEST_PAUSE);
  }

  /** For what happens on the home screen itself, and for what the player has asked for: at once, unless something else is to be seen there. `patience`: it doesn't wait for more seconds. */
  whenFree(show: () => void, patience = Infinity): void {
    if (this.isHomeFree && !this.#due) show();
    else this.#wait(show, 'home', patience);
  }

  /**
   * Who wants something of the player waits until he has settled in at home, all news have been told, the boss has
   * fallen, and the guide leads him nowhere.
   */
  ask(invitation: Invitation): void {
    this.#asking.push(invitation);
    this.#asking.sort((one, other) => Number(one.costs ?? false) - Number(other.costs ?? false));
    this.#askTimer ||= TimeMgr.Ins.callInterval(QUIET / 2, () => this.#askNext());
  }

  /** Whoever leaves the game has no more use for them. */
  clear(): void {
    this.#waiting = [];
    this.#asking = [];
    this.#isGone = false;
    this.#visit = 'new';
    this.#askedAt = -Infinity;
  }

  /** Seconds since the player's last touch. */
  get #rest(): number {
    return this.#isTouching ? 0 : (TimeMgr.Ins.timestamp - this.#touchedAt) / 1000;
  }

  get #due(): Moment | undefined {
    const isBusy = this.#isGone || named('HangUpModule')?.isFightingBoss;
    return this.#waiting.find(({ waitsFor }) => waitsFor !== 'player' || !isBusy);
  }

  #wait(show: () => void, waitsFor: Moment['waitsFor'], patience = Infinity): void {
    const moment = { show, waitsFor };
    this.#waiting.push(moment);
    if (patience < Infinity) TimeMgr.Ins.callLater(patience, () => void (this.#take(moment) && show()));
    this.#look();
  }

  /** False when it has been shown, or is no longer wanted. */
  #take(moment: Moment): boolean {
    const place = this.#waiting.indexOf(moment);
    if (place >= 0) this.#waiting.splice(place, 1);
    return place >= 0;
  }

  /** The guide may need a moment to see that it's his turn. */
  #askNext(): void {
    const { Ins: ui } = UIMgr;
    const isPeaceful = TimeMgr.Ins.timestamp - this.#askedAt < PEACE * 1000;
    const isFree = this.#visit === 'at home' && !isPeaceful && this.isHomeFree && !this.#isGone && !this.isNextDue && this.#rest >= QUIET;
    const isQuiet = isFree && !ui.isOpen('GuideView') && !ui.isOpen('CommonEffectView') && !named('HangUpModule')?.isFightingBoss;
    const isTurn = isQuiet && this.#wasQuiet;
    this.#wasQuiet = isQuiet && !isTurn;
    if (isTurn) this.#invite();
    if (this.#asking.length) return;
    TimeMgr.Ins.remove(this.#askTimer);
    this.#askTimer = 0;
  }

  #invite(): void {
    const { Ins: ui } = UIMgr;
    this.#offer(this.#asking.shift()!.show);
    if (ui.isLayerFree(UILayerType.View)) return;
    this.#askedAt = TimeMgr.Ins.timestamp;
    this.#visit = 'asked';
  }

  /** Until the player has seen what opens no tap leads anywhere: none can mean it, and while it is being loaded another screen would open below it. */
  open(show: () => void): void {
    const { Ins: ui } = UIMgr;
    const { touches } = ui.getLayer(UILayerType.View).world!;
    show();
    if (ui.isLayerFree(UILayerType.View) && !SCENES.some((scene) => ui.isOpen(scene))) return;
    touches.block(this);
    const start = TimeMgr.Ins.timestamp;
    let seen = 0;
    const timer = TimeMgr.Ins.callInterval(LOOK, () => {
      const now = TimeMgr.Ins.timestamp;
      if (!ui.isOpening(UILayerType.View)) seen ||= now;
      if (seen ? now - seen < GLANCE * 1000 : now - start < LONGEST_WAIT * 1000) return;
      TimeMgr.Ins.remove(timer);
      touches.unblock(this);
    });
  }

  /** A window waits for its answer as long as somebody is there. */
  #offer(show: () => void): void {
    this.open(show);
    TimeMgr.Ins.remove(this.#answerTimer);
    if (UIMgr.Ins.isLayerFree(UILayerType.View)) return;
    this.#answerTimer = TimeMgr.Ins.callLater(GONE, () => {
      this.#isGone = true;
      UIMgr.Ins.closeByLayerType(UILayerType.View);
    });
  }

  /** Only what he has opened himself is no news to him, and brings him home again. */
  #opened(_type: UIEventType, [name]: string[]): void {
    if (!UIMgr.Ins.isAskedFor(name!)) return;
    if (this.#visit === 'asked') this.#visit = 'at home';
    const known = this.#asking.filter(({ view }) => view === name);
    this.#asking = this.#asking.filter(({ view }) => view !== name);
    for (const { seen } of known) seen?.();
  }

  #closed(): void {
    if (UIMgr.Ins.isLayerFree(UILayerType.View)) TimeMgr.Ins.remove(this.#answerTimer);
    this.#look();
  }

  #touched({ phase }: Touch): void {
    TimeMgr.Ins.remove(this.#answerTimer);
    if (this.#visit === 'new' && this.isHomeFree) this.#visit = 'at home';
    this.#isTouching = phase !== 'end';
    this.#touchedAt = TimeMgr.Ins.timestamp;
    this.#isGone = false;
    this.#look();
  }

  #look(): void {
    if (!this.#nextTimer && this.#due) this.#showSoon(QUIET / 2);
  }

  #showSoon(seconds: number): void {
    this.#nextTimer = TimeMgr.Ins.callLater(seconds, () => {
      this.#nextTimer = 0;
      const next = this.#due;
      if (!next || !this.isHomeFree) return void (this.#restlessAt = 0);
      const left = QUIET - this.#rest;
      const now = TimeMgr.Ins.timestamp;
      if (left > 0 && next.waitsFor !== 'home') this.#restlessAt ||= now;
      if (this.#restlessAt && left > 0 && now - this.#restlessAt < RESTLESS * 1000) return this.#showSoon(left);
      this.#restlessAt = 0;
      this.#take(next);
      if (next.waitsFor === 'home') next.show();
      else this.#offer(next.show);
      this.#showSoon(QUIET / 2);
    });
  }
}
