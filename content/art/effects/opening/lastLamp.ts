/*
 * Composes the shot in which friends step out of the dark around one light. Layers are added from
 * back to front: darkness, circle of light, friends, rabbit. `CHEER` is the turning point that
 * they share: the dark thins, the circle widens, faces change and hops begin, so moving it shifts
 * them together.
 */
import { box, oval, radiant } from '#content/art/draw/shapes';
import { actor } from '#content/art/effects/opening/actor';
import { ROOF } from '#content/art/effects/opening/places';
import { Shot } from '#content/art/effects/opening/Shot';
import type { Key } from '#content/art/models/Action';
import type { Part } from '#content/art/models/Part';

const SECONDS = 7.4;
/** Everybody takes heart. */
const CHEER = 4.5;

/** Of one colour, and so wide on screen: drawn small, it keeps the model's sheet small. */
const darkness: Part = { area: [-10, -10, 20, 20], body: box(-20, -20, 40, 40, 0, '#0A0D33', 'opacity="0.62"') };
/**
 * Stretches the 20 by 20 area to 1200 by 2200, well past the screen of 720 by 1280.
 */
const WIDE = { scaleX: 60, scaleY: 110 };
/** Soft as well: half the size that it has on screen. */
const circle: Part = { area: [-165, -165, 330, 330], body: oval(0, 0, 165, 165, radiant('#FFF3B8/0.95', '#FFC65A/0.6/0.3', '#FF9A3E/0.22/0.66', '#FF9A3E/0')) };

/**
 * `y` counts from the roof's ridge, and `comes` is the second of the first step. The order in the
 * list decides who lies in front, not who arrives first.
 */
type Friend = [name: string, x: number, y: number, scale: number, facing: 1 | -1, comes: number];
/** Those behind first; the fox looks over the panda's hat. */
const FRIENDS: Friend[] = [
  ['hero_1', -206, -232, 1.5, 1, 2.3], ['hero_2', -212, -40, 1.95, 1, 1.8], ['summoner_1', 256, -6, 2.05, -1, 3], ['hero_40', -262, 56, 1.45, 1, 1.2],
];

/**
 * Crouch, leap, landing and a second crouch take 0.68 seconds. Two hops in one list must start
 * further apart than that, or their keys fall out of order.
 */
const hop = (at: number, height: number): Key[] => [[at, {}], [at + 0.1, { scaleX: 1.07, scaleY: 0.9 }], [at + 0.28, { y: -height }], [at + 0.46, {}], [at + 0.54, { scaleX: 1.08, scaleY: 0.9 }], [at + 0.68, {}]];

/** Steps out of the dark in small hops. */
function steps(from: number, comes: number): Key[] {
  // From -260 the offsets are -260, -195, -130, -65 and 0, over 0.56 seconds. The walk has to end
  // before `CHEER`, where the hops follow in the same list.
  const walk = Array.from({ length: 5 }, (_, i): Key => [comes + i * 0.14, { x: from * (1 - i / 4), y: i % 2 ? -18 : 0 }]);
  return [[0, { x: from }], ...walk];
}

/** One lantern is left, and it is enough to see who stands beside you. */
export function lastLamp(name: string) {
  const shot = new Shot(SECONDS);
  shot.add('darkness', [0, 0], darkness, { moves: [[0, WIDE]], tints: [[0, { alpha: 0 }], [0.5, { alpha: 1 }], [CHEER, { alpha: 1 }], [CHEER + 1, { alpha: 0.55 }]] });
  // Sizes go round 1.7, 1.76 and 1.82. The last of the 15 keys falls at 4.1, before the key at
  // `CHEER`.
  const flicker = Array.from({ length: 15 }, (_, i): Key => [0.6 + i * 0.25, { scaleX: 1.7 + (i % 3) * 0.06, scaleY: 1.7 + (i % 3) * 0.06 }]);
  shot.add('circle', [96, ROOF - 200], circle, {
    moves: [[0, { scaleX: 0.1, scaleY: 0.1 }], [0.2, { scaleX: 0.1, scaleY: 0.1 }, 'out'], ...flicker, [CHEER, { scaleX: 1.7, scaleY: 1.7 }, 'out'], [CHEER + 0.7, { scaleX: 3.6, scaleY: 3.6 }], [CHEER + 2, { scaleX: 3.4, scaleY: 3.4 }]],
  });
  FRIENDS.forEach(([friend, x, y, scale, facing, comes], i) => {
    const look = { scale, scaleX: facing };
    shot.add(friend, [x, ROOF + y], actor(friend, { ...look, mood: 'calm', mouth: 'flat' }), {
      variants: { glad: actor(friend, { ...look, mood: 'happy', mouth: 'grin', rest: { armF: -120 } }) },
      shows: [[0, ''], [CHEER + i * 0.08, 'glad']],
      moves: [...steps(-facing * 260, comes), ...hop(CHEER + i * 0.09, 52), ...hop(CHEER + 1 + i * 0.07, 34)],
      tints: [[0, { alpha: 0 }], [comes, { alpha: 0 }], [comes + 0.35, { alpha: 1 }]],
    });
  });
  // The second angle stays 100 above the arm's, so both turn together: -44 gives 56, and -118
  // gives -18.
  const rabbit = (mood: 'closed' | 'happy', mouth: string, armF: number): Part => actor('hero_5', { mood, mouth, scale: 2, rest: { armF, weapon: armF + 100 } });
  shot.add('rabbit', [0, ROOF + 34], rabbit('closed', 'flat', -44), {
    variants: { glad: rabbit('happy', 'grin', -118) }, shows: [[0, ''], [CHEER, 'glad']], moves: [[0, {}], ...hop(CHEER, 40), ...hop(CHEER + 1, 26)],
  });
  shot.film([[0, { scaleX: 1.12, scaleY: 1.12 }], [CHEER, { scaleX: 1, scaleY: 1 }], [SECONDS, { scaleX: 1.03, scaleY: 1.03 }]]);
  shot.caption('a', 0, -190, 0.8, 3.8).caption('b', 0, -190, 4.3, 7.2);
  return shot.model(name);
}
