import type { Node, Point } from '#engine/Node';

export const TouchType = {
  /** The finger came down on the node. `touch.keep()` makes the touch this node's own. */
  Start: 'touch-start',
  Move: 'touch-move',
  /** The finger was lifted, inside the node or outside. */
  End: 'touch-end',
  /** The touch was taken away: by the system, or (`touch.simulated`) by a node that scrolls. */
  Cancel: 'touch-cancel',
  /** For the node that has the touch and all above it, the innermost first: start, moves and end. It may `touch.take(node)`. */
  Watch: 'touch-watch',
  /** The wheel turned over the node: (event: { x, y, amount, kept }). */
  Wheel: 'touch-wheel',
} as const;

/** A finger on a common phone covers so much of the design. */
export const FINGER = 80;

/** One finger, from the moment it comes down until it's lifted. Places are points of the world. */
export class Touch {
  readonly start: Point;
  /** The node that has the touch; it alone hears the rest. */
  keeper: Node | null = null;
  simulated = false;
  /** Somebody scrolls with it: it stays there. */
  taken = false;
  phase: 'start' | 'move' | 'end' = 'start';
  /** Whom the start is being told right now. */
  listener: Node | null = null;
  watchers: Node[] = [];

  constructor(
    readonly id: number,
    public x: number,
    public y: number,
  ) {
    this.start = { x, y };
  }

  keep(): void {
    this.keeper ??= this.listener;
  }

  /** A node that begins to scroll takes the touch from what lies in it. */
  take(node: Node): void {
    const former = this.keeper;
    this.keeper = node;
    this.taken = true;
    if (former === node) return;
    this.simulated = true;
    former?.emit(TouchType.Cancel, this);
    this.simulated = false;
  }
}

/** Finds who is touched: every listening node under the finger, the topmost first, until one keeps the touch. */
export class Touches {
  readonly #touches = new Map<number, Touch>();
  /** What happens while it ends was asked for there. */
  ending: Touch | null = null;
  /** Screen-wide blocks by whoever set them, and what each answers to a touch. */
  readonly #blocks = new Map<unknown, () => void>();
  /** Whether a touch that comes down on a button is for it. The game sets it: what a player aimed at may have just gone from there. */
  isMeant = (_node: Node, _touch: Point): boolean => true;
  /** Does what a tap on a node is for. The game sets it, to let taps go by while an answer is under way. */
  carryOut = (_node: Node, action: () => void): void => action();

  constructor(private readonly root: Node) {}

  /** What other fingers are pressing right now is let go. */
  block(owner: unknown, answer = (): void => {}): void {
    this.#blocks.set(owner, answer);
    for (const touch of this.#touches.values()) touch.take(this.root);
  }

  unblock(owner: unknown): void {
    this.#blocks.delete(owner);
  }

  get blocked(): boolean {
    return this.#blocks.size > 0;
  }

  start(id: number, x: number, y: number): Touch {
    this.cancel(id);
    const touch = new Touch(id, x, y);
    this.#touches.set(id, touch);
    if (this.blocked) {
      for (const answer of this.#blocks.values()) answer();
      return touch;
    }
    for (const node of this.under(touch, TouchType.Start)) {
      touch.listener = node;
      node.emit(TouchType.Start, touch);
      if (touch.keeper) break;
    }
    touch.listener = null;
    for (let node = touch.keeper; node; node = node.parent) {
      if (node.events.has(TouchType.Watch)) touch.watchers.push(node);
    }
    this.#watch(touch, 'start');
    return touch;
  }

  move(id: number, x: number, y: number): void {
    const touch = this.#touches.get(id);
    if (!touch) return;
    touch.x = x;
    touch.y = y;
    this.#watch(touch, 'move');
    if (touch.keeper?.isValid) touch.keeper.emit(TouchType.Move, touch);
  }

  end(id: number, x: number, y: number): void {
    const touch = this.#touches.get(id);
    if (!touch) return;
    this.#touches.delete(id);
    touch.x = x;
    touch.y = y;
    this.#watch(touch, 'end');
    this.ending = touch;
    if (touch.keeper?.isValid) touch.keeper.emit(TouchType.End, touch);
    this.ending = null;
  }

  cancel(id: number): void {
    const touch = this.#touches.get(id);
    if (!touch) return;
    this.#touches.delete(id);
    this.#watch(touch, 'end');
    if (touch.keeper?.isValid) touch.keeper.emit(TouchType.Cancel, touch);
  }

  wheel(x: number, y: number, amount: number): void {
    if (this.blocked) return;
    const event = { x, y, amount, kept: false };
    for (const node of this.under(event, TouchType.Wheel)) {
      node.emit(TouchType.Wheel, event);
      if (event.kept) return;
    }
  }

  /** The nodes under a point that listen to this event, topmost first. */
  under(point: Point, type: string): Node[] {
    const found: Node[] = [];
    collect(this.root, point, type, found);
    // Beside a small button the touch is still its own, unless it lies on another one.
    return found.filter((node, index) => node.contains(point) || !found.slice(index).find((below) => below.contains(point))?.leastTouch);
  }

  #watch(touch: Touch, phase: Touch['phase']): void {
    touch.phase = phase;
    for (const node of touch.watchers) if (node.isValid) node.emit(TouchType.Watch, touch);
  }
}

function collect(node: Node, point: Point, type: string, found: Node[]): void {
  if (!node.active) return;
  if (node.clipsTouch && !node.contains(point)) return;
  for (let i = node.children.length - 1; i >= 0; i--) collect(node.children[i]!, point, type, found);
  if (node.events.has(type) && node.reaches(point)) found.push(node);
}
