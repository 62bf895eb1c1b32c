import { RefClass } from '#client/extension/basecore/RefDecorator';
import { FsmType } from '#client/extension/fsm/FsmType';
import { ComponentListener } from '#client/extension/prefab/ComponentListener';

export interface FsmState {
  name: string;
  /** What whoever listens does with it: mostly the action of a model. */
  parameter: string;
  loop?: boolean;
  /** It can be left before `complete`. */
  canBreak?: boolean;
}

export interface FsmLink {
  from: string;
  to: string;
  /** A link without one is taken when the state is complete. */
  trigger?: string;
  /** Seconds in which the former action passes into the next. */
  mix?: number;
}

/**
 * A state machine that the prefab describes; it begins in its first state. Listeners hear `OutState` with the state that
 * is left, and `InState` with the one entered and the link that led there.
 */
@RefClass
export class Fsm extends ComponentListener {
  states: FsmState[] = [];
  links: FsmLink[] = [];
  #current: FsmState | null = null;
  /** Came while the state could not be left. */
  #waiting: FsmLink | null = null;

  get current(): FsmState | null {
    return this.#current ?? this.states[0] ?? null;
  }

  /** Takes the link that this trigger opens, at once or when the state is complete. */
  trigger(name: string): void {
    const { current } = this;
    const link = this.links.find(({ from, trigger }) => from === current?.name && trigger === name);
    if (!link || !current) return;
    if (current.canBreak || current.loop) this.#take(link);
    else this.#waiting = link;
  }

  /** What the state shows has ended. */
  complete(): void {
    const link = this.#waiting ?? this.links.find(({ from, trigger }) => from === this.current?.name && !trigger);
    if (link) this.#take(link);
  }

  #take(link: FsmLink): void {
    const next = this.states.find(({ name }) => name === link.to);
    if (!next) throw new Error(`${this.node.path}: there is no state "${link.to}"`);
    const former = this.current;
    this.#waiting = null;
    this.#current = next;
    this.dispatchEvent(FsmType.OutState, former);
    this.dispatchEvent(FsmType.InState, next, link);
  }
}
