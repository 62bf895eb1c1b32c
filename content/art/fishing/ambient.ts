/*
 * Builds one looping model of moving water out of a few drawn parts. The helper add gives each
 * thing a bone, a slot and a track of movement under one name, and tints holds changes of opacity
 * under that same name. Every track fills SECONDS and either ends as it began or hides the
 * difference, so the loop shows no seam.
 */
import { disc, group, line, path, ring } from '#content/art/draw/shapes';
import type { Key } from '#content/art/models/Action';
import type { Model } from '#content/art/models/Model';
import type { Bone, Part, Slot } from '#content/art/models/Part';
import type { Tracks } from '#content/art/models/moves/keys';
import { between } from '#content/art/scenes/chance';

const SECONDS = 24;
const CREST = 62;
/** Over the 720 of the screen and a crest more on each side. */
const CRESTS = 15;

/**
 * Starts at -465 and runs 930 wide. A quadratic curve reaches only half of its control height, so
 * a high of 18 dips 9.
 */
const crests = (high: number): string => `M${(-CRESTS * CREST) / 2} 0${`q${CREST / 2} ${high} ${CREST} 0`.repeat(CRESTS)}`;
const SWELL: Part[] = [
  { body: line(crests(18), '#FFFFFF', 5, 'opacity="0.55"') },
  { body: line(crests(14), '#FFFFFF', 4, 'opacity="0.35"') },
];
const BEAM: Part = { body: path('M0 0H64L-60 520H-190Z', ['#FFFFFF/0.2', '#FFFFFF/0']) };
const BUBBLE: Part = { body: disc(0, 0, 11, '#FFFFFF', 'fill-opacity="0.14"') + ring(0, 0, 10.5, '#FFFFFF', 2.2, 'opacity="0.75"') + disc(-4, -4, 2.4, '#fff') };
const minnow = path('M26 0C14 -16 -8 -16 -18 -2L-32 -13V13L-18 2C-8 16 14 16 26 0Z', '#0F2A5A') + disc(13, -3, 2.6, '#BFF5F0');
const SHOAL: Part = { body: [[0, 0, 1], [-62, 34, 0.8], [-70, -26, 0.75], [-128, 8, 0.65]].map(([x, y, scale]) => group(minnow, { x, y, scale })).join('') };

/** The water is never still: it swells, light wanders through it, bubbles rise, and somebody always swims by. Its 0, 0 is the middle of the surface. */
export function ambient(): Model {
  const bones: Bone[] = [];
  const slots: Slot[] = [];
  const moves: Tracks = {};
  const tints: NonNullable<Model['actions'][string]['slots']> = {};
  const add = (name: string, part: Part, x: number, y: number, keys: Key[]): void => {
    bones.push({ name, x, y });
    slots.push({ name, bone: name, part });
    moves[name] = keys;
  };
  [-250, -40, 180].forEach((x, i) => {
    add(`beam${i}`, BEAM, x, 4, [[0, {}], [SECONDS / 2, { x: 40 }], [SECONDS, {}]]);
    // Beam 0 climbs from 0.2 to 0.9 at 7.2 seconds, while beam 2 falls from 0.8 to 0.3 at 14.4.
    tints[`beam${i}`] = [[0, { alpha: 0.2 + i * 0.3 }], [SECONDS * (0.3 + i * 0.15), { alpha: 0.9 - i * 0.3 }], [SECONDS, { alpha: 0.2 + i * 0.3 }]];
  });
  [[140, 1, 0], [330, -1, 9]].forEach(([y, way, late], i) => {
    const [from, to] = [{ x: -560 * way!, scaleX: way }, { x: 620 * way!, scaleX: way, y: 30 }];
    // After 14 seconds the shoal is past the edge, and jump holds it there until the last key puts
    // it back. The second shoal arrives at 23, so late has to stay below 10.
    add(`shoal${i}`, SHOAL, 0, y!, [[0, from], [late! + 0.01, from, 'line'], [late! + 14, to, 'jump'], [SECONDS, from]]);
    tints[`shoal${i}`] = [[0, { alpha: 0.5 }], [SECONDS, { alpha: 0.5 }]];
  });
  for (let i = 0; i < 9; i++) {
    const [x, size] = [between(i, 41, -330, 330), between(i, 17, 0.5, 1.2)];
    const begin = (i / 9) * (SECONDS - 8);
    const low = { y: 0, scaleX: size, scaleY: size };
    add(`bubble${i}`, BUBBLE, x, 500, [[0, low], [begin + 0.01, low, 'line'], [begin + 4, { ...low, x: 16, y: -250 }, 'line'], [begin + 7.6, { ...low, x: -8, y: -486 }], [SECONDS, low]]);
    // The bubble is invisible from 7.6 seconds after its start, so it sinks back unseen. The last
    // one begins at about 14.2 and is gone by 21.8.
    tints[`bubble${i}`] = [[0, { alpha: 0 }], [begin + 0.01, { alpha: 0 }], [begin + 0.5, { alpha: 1 }], [begin + 7.2, { alpha: 1 }], [begin + 7.6, { alpha: 0 }], [SECONDS, { alpha: 0 }]];
  }
  // After as many whole crests everything is as it was.
  add('swell0', SWELL[0]!, 0, 6, [[0, { x: -CREST }, 'line'], [SECONDS / 2, { x: CREST }, 'jump'], [SECONDS / 2 + 0.02, { x: -CREST }, 'line'], [SECONDS, { x: CREST }]]);
  // Moves two whole crests in 24 seconds, against the first swell and at half its pace.
  add('swell1', SWELL[1]!, 20, 22, [[0, { x: CREST }, 'line'], [SECONDS, { x: -CREST }]]);
  return { rig: { build: 'fishing_water', bones, slots, width: 720, height: 640 }, actions: { daiji: { seconds: SECONDS, loop: true, bones: moves, slots: tints } }, density: 1.5 };
}
