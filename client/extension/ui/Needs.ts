import { BtnEventType } from '#client/extension/display/GameBtn/BtnEventType';
import type { GameButton } from '#client/extension/display/GameBtn/GameButton';
import type { EventHandler, EventKey, EventsOf, HandlerOf } from '#client/extension/eventListener/Listener';
import type { BaseList } from '#client/extension/list/BaseList';
import { attempt } from '#client/extension/log/attempt';
import { SocketMgr } from '#client/extension/socket/SocketMgr';
import { TimeMgr } from '#client/extension/time/TimeMgr';
import { Timer } from '#client/extension/time/Timer';
import type { Node } from '#engine/Node';

interface Source<Events> {
  readonly eventTypes?: Events;
  addListener(key: EventKey, handler: EventHandler, owner: unknown): void;
  removeListener(key: EventKey, handler: EventHandler, owner: unknown): void;
}

type Emitter = Pick<Node, 'on' | 'off'>;
type Rows = Pick<BaseList, 'addItemTouchEvent' | 'removeItemTouchEvent'>;

/** In seconds. */
const FRESH = 20;

/** What a screen has asked for while it is open, a component while it is seen, a module while the player is there. The end gives everything back, so that nothing is forgotten. */
export class Needs {
  readonly #releases = new Set<() => void>();
  readonly #timers: Timer[] = [];
  /** How often all was given back. */
  #ends = 0;

  constructor(private readonly owner: unknown) {}

  listen<Events extends EventsOf<Events> = any, K extends keyof Events & EventKey = any>(
    source: Source<Events>,
    key: K,
    handler: HandlerOf<Events, K>,
  ): void {
    source.addListener(key, handler as EventHandler, this.owner);
    this.add(() => source.removeListener(key, handler as EventHandler, this.owner));
  }

  /** Listens to a button. */
  tap(button: GameButton, handler: EventHandler): void {
    this.listen(button, BtnEventType.OnTouchTap, handler);
  }

  /** Listens to a node or an effect. */
  on(source: Emitter, event: string, handler: (...values: any[]) => void): void {
    source.on(event, handler, this.owner);
    this.add(() => source.off(event, handler, this.owner));
  }

  /** Listens to the rows of a list. */
  tapItem(list: Rows, handler: (node: Node, index: number) => void): void {
    list.addItemTouchEvent(handler, this.owner);
    this.add(() => list.removeItemTouchEvent(handler, this.owner));
  }

  later(seconds: number, action: () => void): void {
    this.#once((run) => TimeMgr.Ins.callLater(seconds, run), action);
  }

  every(seconds: number, action: () => void): void {
    const id = TimeMgr.Ins.callInterval(seconds, action, this.owner);
    this.add(() => TimeMgr.Ins.remove(id));
  }

  /** Asks the server again and again: others change what the owner shows. */
  keepFresh(ask: () => void): void {
    this.every(FRESH, ask);
  }

  nextFrame(action: () => void): void {
    this.#once((run) => TimeMgr.Ins.callFew(run), action);
  }

  /** To be set anew and stopped meanwhile: `readonly #hint = this.needs.timer();` */
  timer(): Timer {
    const timer = new Timer(this.owner);
    this.#timers.push(timer);
    return timer;
  }

  /** Asks the server for something on which the owner waits. When it refuses, `otherwise` frees what is locked or hidden until the answer. */
  answer(ask: () => void, otherwise: () => void): void {
    const ends = this.#ends;
    SocketMgr.Ins.watch(ask, () => {
      if (ends === this.#ends) attempt('going on without an answer', () => otherwise.call(this.owner));
    });
  }

  /** For what gives back its own end: `needs.add(JumpMgr.Ins.addModuleJumpConfig(…))`. */
  add(release: () => void): void {
    this.#releases.add(release);
  }

  release(): void {
    this.#ends++;
    for (const timer of this.#timers) timer.stop();
    const releases = [...this.#releases];
    this.#releases.clear();
    for (const release of releases) attempt('giving back what a screen needed', release);
  }

  /** A screen may stay open for hours: what has run is forgotten. */
  #once(start: (run: () => void) => number, action: () => void): void {
    const release = (): void => TimeMgr.Ins.remove(id);
    const id = start(() => {
      this.#releases.delete(release);
      action.call(this.owner);
    });
    this.add(release);
  }
}
