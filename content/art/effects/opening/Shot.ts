import type { Action, Key, Tint } from '#content/art/models/Action';
import type { Model } from '#content/art/models/Model';
import type { Bone, Part, Slot } from '#content/art/models/Part';

type TintKey = [at: number, tint: Tint, ease?: 'line' | 'jump'];
export interface Moves {
  /** Somebody on whom it hangs. */
  on?: string;
  moves?: Key[];
  tints?: TintKey[];
  /** Other pictures, and when they are shown. */
  variants?: Record<string, Part>;
  shows?: [at: number, variant: string][];
}

const OPENING = { width: 720, height: 1280, density: 1.5 };

/** A shot of the opening scene, put together from what is seen in it. 0, 0 is the middle of the screen, y points down. */
export class Shot {
  readonly #bones: Bone[] = [{ name: 'all', x: 0, y: 0 }];
  readonly #slots: Slot[] = [];
  readonly #action: Action & { slots: object; shows: object };

  constructor(private readonly seconds: number) {
    this.#action = { seconds, bones: {}, slots: {}, shows: {}, events: [] };
  }

  /** What comes later lies before what came first. */
  add(name: string, [x, y]: readonly [number, number], part: Part, { on = 'all', moves, tints, variants, shows }: Moves = {}): this {
    this.#bones.push({ name, parent: on, x, y });
    this.#slots.push({ name, bone: name, part, ...(variants && { variants }) });
    if (moves) this.#action.bones[name] = [...moves, [this.seconds, moves.at(-1)![1]]];
    if (tints) Object.assign(this.#action.slots, { [name]: [...tints, [this.seconds, tints.at(-1)![1]]] });
    if (shows) Object.assign(this.#action.shows, { [name]: shows });
    return this;
  }

  /** The camera, which moves everything. */
  film(moves: Key[]): this {
    this.#action.bones.all = moves;
    return this;
  }

  /** Where a caption stands, and when it comes and goes. */
  caption(bone: string, x: number, y: number, from: number, to: number, angle = 0): this {
    this.#bones.push({ name: bone, x, y, angle });
    this.#action.events!.push([from, `${bone}_cx`], [to, `${bone}_xs`]);
    return this;
  }

  model(name: string): Model {
    return { ...OPENING, rig: { build: `opening_${name}`, bones: this.#bones, slots: this.#slots, ...OPENING }, actions: { kaichang: this.#action } };
  }
}
