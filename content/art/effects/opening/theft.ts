/*
 * Composes the shot in which a winged shadow before the moon draws in a stream of lanterns while
 * three friends pull at the last one. The layers are added from back to front: halo, moon, thief,
 * lanterns, chain of friends. They share no state but the `Shot`, and are kept in step by the
 * times `FIRST`, `LAST`, `CATCH`, `FALL` and `FLIGHT`, so a change to one of these must be checked
 * against the keys of the others.
 */
import { disc, glow, group, oval } from '#content/art/draw/shapes';
import { figureOf } from '#content/art/figures/cast';
import type { Limb } from '#content/art/figures/Figure';
import { still } from '#content/art/figures/still';
import { actor } from '#content/art/effects/opening/actor';
import { burning } from '#content/art/effects/opening/lampion';
import { ROOF } from '#content/art/effects/opening/places';
import { Shot, type Moves } from '#content/art/effects/opening/Shot';
import type { Action, Key, Offset } from '#content/art/models/Action';
import type { Part } from '#content/art/models/Part';

const SECONDS = 9;
const LANTERNS = 30;
/** A lantern's way takes so long; the last one sets out at the end of the theft. */
const FLIGHT = 2.3;
/**
 * Seconds at which the first and the last lantern set out. `LAST` + `FLIGHT` is 8.4, which must
 * stay below `SECONDS`, as `Shot.add` puts a closing key there.
 */
const [FIRST, LAST] = [1.3, 6.1];
/** The friends get hold of the last lantern, and let themselves fall with it. */
const [CATCH, FALL] = [4.3, 7.5];
const SHADOW = '#2B2870';
const DRAGON = 'creep_42000120';

const moon: Part = {
  area: [-206, -206, 412, 412],
  body: disc(0, 0, 200, ['#FFFBE0', '#FFE09A']) +
    [[-100, -110, 26], [120, -50, 20], [74, 124, 32], [-104, 116, 18]].map(([x, y, r]) => disc(x!, y!, r!, '#F2CE84', 'opacity="0.5"')).join(''),
};

const halo: Part = { area: [-80, -80, 160, 160], body: glow(0, 0, 80, '#8F7CFF', 0.9) };

/** From a street far below, around the roofs, into the thief's mouth. */
const way = (t: number): [x: number, y: number] =>
  [100 - 200 * t + (1 - t) ** 0.7 * 250 * Math.sin(1.2 + t * 5), 470 - 720 * t ** 0.9];

/**
 * The whole path is shifted by up to 8 either way, from the index alone, so lanterns don't fly in
 * single file and yet each run looks the same. Lantern 1 is shifted by -5 and -6, and its turn
 * goes from 31 to 81. The scale shrinks from 1.35 to 0.3.
 */
function flight(start: number, i: number): Key[] {
  const at = (t: number): Offset => {
    const [x, y] = way(t);
    const scale = 1.35 - t * 1.05;
    return { x: x + ((i * 37) % 17) - 8, y: y + ((i * 53) % 17) - 8, scaleX: scale, scaleY: scale, turn: ((i * 71) % 80) - 40 + t * 50 };
  };
  // The curve is cut into ten straight pieces, hence 'line'. The key at 0 holds the lantern at its
  // starting point until it leaves.
  const steps = Array.from({ length: 11 }, (_, step): Key => [start + (step / 10) * FLIGHT, at(step / 10), 'line']);
  return [[0, at(0)], ...steps];
}

/** What is seen of the thief is a shadow before the moon, with the town's light in its belly. */
function thief(shot: Shot): void {
  const figure = figureOf(DRAGON);
  const limbs = figure.limbs({ mood: 'fierce', mouth: 'shout' });
  const isWing = ({ bone }: Limb): boolean => bone.startsWith('wing');
  // One key is enough: `Shot.add` repeats the last tint at the end, so the colour holds
  // throughout.
  const shadow: Moves = { tints: [[0, { alpha: 1, color: SHADOW }]] };
  const away = { x: 260, y: -760, scaleX: -1.1, scaleY: 1.1, turn: -26 };
  const breath = Array.from({ length: 11 }, (_, i): Key => [1.5 + i * 0.5, { scaleX: -1.9, scaleY: 1.9, y: i % 2 ? -14 : 6, turn: i % 2 ? -11 : -14 }]);
  // This slot draws nothing; its bone carries wings, shape, belly and eyes, which name it as their
  // parent. The negative `scaleX` mirrors them all. Breathing ends at 6.5, before the key at 7
  // that starts the retreat.
  shot.add('thief', [140, -150], { area: [0, 0, 4, 4], body: '' }, { moves: [[0, away], [0.2, away, 'out'], ...breath, [7, breath[0]![1], 'in'], [8.1, away]] });
  limbs.filter(isWing).forEach(({ x, y, turn, body, ...size }, i) => {
    // Wing 0 turns against the other, so they beat as a pair. The last beat is at 30 * 0.28 = 8.4,
    // still before the end of the shot.
    const beats = Array.from({ length: 31 }, (_, beat): Key => [beat * 0.28, beat % 2 ? { turn: i ? 16 : -16, scaleY: 0.78 } : { turn: i ? -12 : 12 }]);
    shot.add(`wing${i}`, [x * figure.size, y * figure.size], { body: group(group(body, size), { turn, scale: figure.size }) }, { on: 'thief', moves: beats, ...shadow });
  });
  // The wings have bones of their own, so they are left out here, or they would show twice. Being
  // added later, the body covers their roots.
  shot.add('shape', [0, 0], { body: still({ ...figure, limbs: () => limbs.filter((limb) => !isWing(limb)) }) }, { on: 'thief', ...shadow });

  const lamps = [[-10, -58], [18, -64], [26, -34], [-4, -30]].map(([x, y], i) => group(burning(i).body, { x, y, scale: 0.46 })).join('');
  const belly: Part = { area: [-96, -142, 212, 196], body: group(glow(12, -52, 88, '#FF9A2B') + lamps, { scale: figure.size }) };
  const eyes = [[34, -140], [-14, -146]].map(([x, y]) => glow(x!, y!, 24, '#FF8A2E') + oval(x!, y!, 5, 7, '#FFC23A') + oval(x!, y!, 1.8, 6, '#1A1550')).join('');
  // The light in the belly starts to grow faster at 3.6, when the first lantern has ended its
  // flight.
  shot.add('belly', [0, 0], belly, { on: 'thief', tints: [[0, { alpha: 0.25 }], [FIRST + FLIGHT, { alpha: 0.35 }], [LAST, { alpha: 1 }]] });
  shot.add('eyes', [0, 0], { area: [-40, -180, 130, 90], body: eyes }, { on: 'thief' });
}

/** Panda holds fox, fox holds rabbit, rabbit holds the lantern. */
function chain(shot: Shot): void {
  // `reach` scales the tugs and the drop, so whoever hangs further out swings wider: the drop is
  // 66 for the fox's 60 and 121 for the rabbit's 110. The tugs run from 4.8 to 7.2, and so end
  // before `FALL`.
  const pull = (reach: number): Key[] => {
    const taut = Array.from({ length: 11 }, (_, i): Key => [CATCH + 0.5 + i * 0.24, { x: i % 2 ? reach * 0.1 : -reach * 0.04, y: i % 2 ? -reach * 0.12 : 0, turn: i % 2 ? 2.5 : -1.5 }]);
    const down = { x: -reach * 0.35, y: reach * 1.1, turn: -30 };
    return [[0, { x: -620, y: 200, turn: -30 }], [CATCH - 0.2, { x: -620, y: 200, turn: -30 }, 'out'], [CATCH + 0.3, { x: reach * 0.16, y: -reach * 0.3, turn: 8 }], ...taut, [FALL, {}, 'in'], [FALL + 0.35, down], [FALL + 0.5, { ...down, y: reach * 1.1 - 24 }], [FALL + 0.7, down]];
  };
  const hurt = { mood: 'hurt', mouth: 'shout', bare: true } as const;
  shot.add('panda', [-220, ROOF], actor('hero_2', { bare: true, scale: 1.6, over: ['armF'], mood: 'closed', mouth: 'flat', rest: { armF: -150, armB: 130 } }), {
    moves: [[0, { x: -330 }], [CATCH - 0.4, { x: -330 }, 'out'], [CATCH, {}], [CATCH + 0.2, { scaleX: 0.94, scaleY: 1.08 }], [FALL, { scaleX: 0.96, scaleY: 1.05 }], [FALL + 0.3, { scaleX: 1.14, scaleY: 0.84 }], [FALL + 0.6, {}]],
  });
  shot.add('fox', [-150, ROOF - 114], actor('hero_1', { ...hurt, scale: 1.45, turn: 30, rest: { armF: -172, armB: 172 } }), { moves: pull(60) });
  shot.add('rabbit', [-42, ROOF - 282], actor('hero_5', { mood: 'fierce', mouth: 'shout', scale: 1.42, turn: 30, rest: { armF: -160, weapon: 6, armB: 130 } }), { moves: pull(110) });
}

/** The night in which a shadow drank all the lanterns; all but one. */
export function theft(name: string) {
  const shot = new Shot(SECONDS);
  shot.add('halo', [80, -350], halo, { moves: [[0, { scaleX: 4.6, scaleY: 4.6 }]] });
  shot.add('moon', [80, -350], moon, { moves: [[0, { scaleX: 0.92, scaleY: 0.92 }, 'line'], [SECONDS - 0.1, { scaleX: 1.04, scaleY: 1.04 }]] });
  thief(shot);
  for (let i = 0; i < LANTERNS; i++) {
    // Dividing by one less than the count puts lantern 0 at 1.3 and lantern 29 at 6.1, about 0.17
    // seconds apart.
    const start = FIRST + (i / (LANTERNS - 1)) * (LAST - FIRST);
    shot.add(`lamp${i}`, [0, 0], burning(i), {
      moves: flight(start, i),
      tints: [[0, { alpha: 0 }], [start, { alpha: 0 }], [start + 0.25, { alpha: 1 }], [start + FLIGHT - 0.15, { alpha: 1 }], [start + FLIGHT, { alpha: 0 }]],
    });
  }
  chain(shot);
  const shake: Action['bones'][string] = Array.from({ length: 7 }, (_, i): Key => [1.4 + i * 0.07, { x: i % 2 ? 7 : -7, y: i % 2 ? -4 : 4 }]);
  // `film` adds no closing key of its own, so the list ends at `SECONDS` itself. Caption bones
  // don't hang on `all`, so the shaking leaves them alone.
  shot.film([[0, {}], ...shake, [1.95, {}], [SECONDS, {}]]);
  shot.caption('a', 116, -74, 1.9, 5).caption('b', 240, 36, 5.2, 7.6, -8);
  return shot.model(name);
}
