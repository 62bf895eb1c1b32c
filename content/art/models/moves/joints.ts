import { MOODS, MOUTHS } from '#content/art/figures/Face';
import type { Part, Rig, Slot } from '#content/art/models/Part';

/** Every figure has these, also one without hands or head: others hang things on them. */
export const EVERYBODYS = ['shadow', 'body', 'trunk', 'head', 'armF', 'weapon', 'swing', 'impact'];

/** How many joints of a kind a figure can have that still move. */
const COUNTS: Record<string, number> = {
  top: 1,
  ground: 1,
  armB: 2,
  clawF: 3,
  clawB: 3,
  second: 1,
  legF: 3,
  legB: 3,
  stepF: 3,
  stepB: 3,
  wheel: 2,
  tail: 6,
  trail: 2,
  back: 1,
  wingF: 2,
  wingB: 2,
};

/** The joints of a kind, from the first to the last. */
export const several = (kind: string): string[] =>
  Array.from({ length: COUNTS[kind] ?? 1 }, (_, i) => (i ? `${kind}${i + 1}` : kind));

const nothing: Part = { area: [0, 0, 1, 1], body: '' };
const slot = (name: string, variants: readonly string[] = []): Slot => ({
  name,
  bone: 'body',
  part: nothing,
  variants: Object.fromEntries(variants.map((variant) => [variant, nothing])),
});

/** What movements move; a figure has as much of it as it needs. */
export const JOINTS: Rig = {
  build: 'joints',
  bones: [...EVERYBODYS, ...Object.keys(COUNTS).flatMap(several)].map((name) => ({ name, x: 0, y: 0 })),
  slots: [slot('eyes', MOODS), slot('mouth', MOUTHS), slot('swing'), slot('impact')],
  width: 0,
  height: 0,
};
