/*
 * Builds animated models out of drawn parts: a stack of cushions with a flag, a lamp with a face,
 * a burst of feathers and a cup that leaps or breaks. A builder returns a rig, whose slots hang
 * drawings on named bones, and actions, whose timed keys move those bones and fade those slots by
 * the same names. The team colours of the first two come from the ending of the name passed in.
 * Slots that belong to one state only start at alpha 0, so an action has to light what it needs.
 * The cushion stack and the burst share one helper for feathers and differ only in the paths and
 * fades they hand it.
 */
import { shade } from '#content/art/draw/color';
import { outlined } from '#content/art/draw/compose';
import { INK, solid } from '#content/art/draw/finish';
import { disc, each, glow, group, line, oval, path, star, svg, within } from '#content/art/draw/shapes';
import { GOLD } from '#content/art/figures/colors';
import type { Action, Key } from '#content/art/models/Action';
import type { Model } from '#content/art/models/Model';
import type { Bone, Slot } from '#content/art/models/Part';
import { feather, TEAMS } from '#content/art/pictures/bedroom';
import { paw } from '#content/art/pictures/town';

// What stands on the quilt of the guild war. Blue things carry a 2 in their names, red ones a 1.

type Team = (typeof TEAMS)[number];
/**
 * Only the ending counts: a name that ends in 2, _l or h3 gets the first team, and whatever else
 * comes in falls to the second without an error. A 2 in the middle of a name changes nothing.
 */
const teamOf = (name: string): Team => TEAMS[/2$|_l$|h3$/.test(name) ? 0 : 1];
const shadow = (rx: number, ry: number): string => oval(0, 0, rx, ry, '#1A0F3A', 'opacity="0.42"');

/**
 * The origin is at the bottom middle, so cushions stack by bone height alone. The sides bulge past
 * `width`: a quadratic curve goes halfway to its control point, so 1.2 w becomes 1.1 w, and a
 * cushion of 92 is about 101 across before its border.
 */
function cushion(width: number, height: number, color: string): string {
  const [w, h] = [width / 2, height];
  // The button lies exactly on the seam. The middle of that curve is (-0.5 - 2 * 0.34 - 0.5) / 4 =
  // -0.42 of the height, so a change to the seam's bend must move the disc too.
  return solid(
    path(svg`M${-w} ${-h * 0.9}Q0 ${-h * 1.16} ${w} ${-h * 0.9}Q${w * 1.2} ${-h / 2} ${w} ${-h * 0.1}Q0 ${h * 0.16} ${-w} ${-h * 0.1}Q${-w * 1.2} ${-h / 2} ${-w} ${-h * 0.9}Z`, [shade(color, 0.22), color]),
    line(svg`M${-w} ${-h / 2}Q0 ${-h * 0.34} ${w} ${-h / 2}`, shade(color, -0.28), 3) + disc(0, -h * 0.42, 4, '#FFE08A'), { border: 3 },
  );
}

/** So many feathers in the air, each on a bone of its own that `way` moves. */
function plumage(count: number, way: (i: number) => Key[], tint: (i: number) => NonNullable<Action['slots']>[string]) {
  const bones: Bone[] = [];
  const slots: Slot[] = [];
  const moves: Action['bones'] = {};
  const tints: NonNullable<Action['slots']> = {};
  for (let i = 0; i < count; i++) {
    // One name ties the bone, the slot, the moves and the tints of a feather together. The slot
    // starts at alpha 0, so an action that leaves out the tints shows no feathers at all.
    const name = `feather${i}`;
    bones.push({ name, x: 0, y: -20 });
    slots.push({ name, bone: name, alpha: 0, part: { area: [-16, -30, 32, 60], body: feather(0, 0, 1, 0) } });
    moves[name] = way(i);
    tints[name] = tint(i);
  }
  return { bones, slots, moves, tints };
}

/** A pile of cushions with a flag; beaten it has burst, and feathers go on falling. */
export function cushionTower(name: string): Model {
  const team = teamOf(name);
  const [light, main] = team.main;
  // The flag flies to the right for the first team and to the left for the other. Its slot's area
  // reaches 48 to both sides, so that one rectangle holds either direction.
  const side = team === TEAMS[0] ? 1 : -1;
  const flag = solid(path(svg`M0 0L${40 * side} 13L0 29Z`, [light, main]), paw(13 * side, 14, 16, '#fff'), { border: 2.6 });
  const FALL = 3.2;
  const falling = plumage(5, (i) => {
    // Feathers set out 0.32 s apart, at 0, 0.32, 0.64, 0.96 and 1.28, and fall for 1.6 s. The last
    // one lands at 2.88, before the loop of 3.2 ends, which leaves time to bring the bones back.
    const at = (i / 5) * FALL * 0.5;
    return [[0, { x: -40 + i * 20, y: -30 }], [at, { x: -40 + i * 20, y: -30 }], [at + FALL * 0.5, { x: -54 + i * 27, y: 44, turn: i % 2 ? 160 : -140 }, 'line'], [FALL, {}, 'jump']];
  }, (i) => {
    // Must be the same start as in the moves above. A feather fades in during the first 0.3 s of
    // its fall and out during the last 0.3 s, so its way back up to the start happens unseen.
    const at = (i / 5) * FALL * 0.5;
    return [[0, { alpha: 0 }], [at, { alpha: 0 }], [at + 0.3, { alpha: 1 }], [at + FALL * 0.5 - 0.3, { alpha: 1 }], [at + FALL * 0.5, { alpha: 0 }], [FALL, { alpha: 0 }]];
  });
  const whole = ['low', 'middle', 'high', 'pole', 'flag'];
  const heap = group(cushion(84, 30, '#8A7A9A'), { x: -6, turn: -4 }) + group(cushion(70, 30, '#A394B0'), { x: 30, y: -16, turn: 38 }) +
    each([[-40, -4, 70], [-8, -22, -30], [16, 2, 100], [48, -2, 20], [-24, 8, -80]], (x, y, turn) => feather(x, y, 0.9, turn));
  // Sets both states at once: the five standing slots get one alpha and the heap the opposite.
  // Every action of the tower goes through here, since otherwise the heap could lie among cushions
  // that still stand.
  const shows = (isWhole: boolean): NonNullable<Action['slots']> =>
    Object.fromEntries([...whole.map((slot) => [slot, [[0, { alpha: isWhole ? 1 : 0 }]]]), ['heap', [[0, { alpha: isWhole ? 0 : 1 }]]]]);
  // Ends on the key it began with, so that it can loop. The heap is given a turn of 0 and
  // therefore lies still.
  const sway = (seconds: number, turn: number): Key[] => [[0, {}], [seconds / 2, { turn }], [seconds, {}]];
  // Only the top cushion is squeezed, but the pole hangs on its bone and the flag on the pole, so
  // both ride along. `flap` is the angle at a quarter of the time and its opposite at three
  // quarters; sleep uses 3 over 4 s, waking 12 over 1.2 s.
  const stand = (seconds: number, flap: number): Action => ({
    seconds, loop: true, slots: shows(true),
    bones: { high: [[0, {}], [seconds / 2, { scaleY: 0.95, scaleX: 1.02 }], [seconds, {}]], flag: [[0, {}], [seconds / 4, { scaleX: 0.8, turn: flap }], [seconds / 2, {}], [(seconds * 3) / 4, { scaleX: 0.84, turn: -flap }], [seconds, {}]] },
  });
  return {
    rig: {
      build: 'cushionTower', width: 120, height: 150,
      bones: [{ name: 'low', x: 0, y: 40 }, { name: 'middle', x: 3, y: 12 }, { name: 'high', x: -1, y: -14 }, { name: 'pole', parent: 'high', x: 3, y: -24 }, { name: 'flag', parent: 'pole', x: 3, y: -57 }, { name: 'heap', x: 0, y: 40 }, ...falling.bones],
      slots: [
        { name: 'shadow', bone: 'heap', part: { body: shadow(58, 14) } }, { name: 'heap', bone: 'heap', alpha: 0, part: { body: heap } },
        { name: 'pole', bone: 'pole', part: { body: solid(path('M-3 -58H3V4H-3Z', '#C98046')) } }, { name: 'flag', bone: 'flag', part: { area: [-48, -8, 96, 46], body: flag } },
        { name: 'low', bone: 'low', part: { body: cushion(92, 33, main) } }, { name: 'middle', bone: 'middle', part: { body: group(cushion(80, 31, '#FFF3E0'), { turn: -4 }) } },
        { name: 'high', bone: 'high', part: { body: group(cushion(68, 29, shade(main, 0.12)), { turn: 3 }) } }, ...falling.slots,
      ],
    },
    actions: {
      shuijiao: { ...stand(4, 3), calm: true }, daiji1: stand(1.2, 12),
      daiji2: { seconds: FALL, loop: true, bones: { ...falling.moves, heap: sway(FALL, 0) }, slots: { ...shows(false), ...falling.tints } },
    },
  };
}

/** Each guild's crystal is its night lamp: whose lamp goes out has lost. */
export function nightLamp(name: string): Model {
  const [light, main, dark] = teamOf(name).main;
  // The same outline serves as the shape of the shade and as the mask for its folds. The fold
  // lines run from -114 to -30, beyond the cloth at both ends, and the mask trims them to the
  // curved hem.
  const SHADE = 'M-30 -112H30L54 -42Q0 -26 -54 -42Z';
  const folds = within(SHADE, each([[-34], [-12], [12], [34]], (x) => line(svg`M${x * 0.6} -114L${x} -30`, dark, 3, 'opacity="0.22"')));
  const rim = line('M-50 -40Q0 -24 50 -40', '#FFE08A', 6) + disc(0, -117, 7, GOLD);
  // `folds` and the face are drawn on the cloth, while the rim and the knob come after it, outside
  // its border. The three faces share this one shade and differ only in colours and features.
  const lampshade = (colors: string[], face: string): string => solid(path(SHADE, colors), folds + face, { border: 3.4, light: 'litHead' }) + rim;
  const cheeks = oval(-26, -60, 6, 4, '#FF5C7A', 'opacity="0.5"') + oval(26, -60, 6, 4, '#FF5C7A', 'opacity="0.5"');
  const asleep = line('M-23 -72Q-16 -66 -9 -72M9 -72Q16 -66 23 -72', INK, 3.6) + line('M-5 -58Q0 -54 5 -58', INK, 3) + cheeks;
  const awake = each([[-16], [16]], (x) => oval(x, -72, 5.5, 7.5, INK) + disc(x - 2, -75, 2.2, '#fff')) + path('M-8 -59Q0 -62 8 -59Q8 -48 0 -48Q-8 -48 -8 -59Z', '#7A1B35') + cheeks;
  const out = line('M-22 -78L-10 -66M-10 -78L-22 -66M10 -78L22 -66M22 -78L10 -66', INK, 3.6) + line('M-9 -53Q0 -60 9 -53', INK, 3);
  const foot = solid(path('M-9 -46H9L12 -8H-12Z', GOLD) + path('M-38 14Q-40 -10 0 -12Q40 -10 38 14Q0 24 -38 14Z', [light, main, dark]), '', { border: 3.2 });
  const lit = ['#FFFBE0', light, main];
  // The glow sinks to 0.8 of `bright` halfway and comes back, so 0.8 goes to 0.64 and returns.
  // With `bright` 0 the product stays 0, which is how the lamp that is out loses its light
  // entirely. `variant` picks the face that the shade wears for the whole action.
  const action = (seconds: number, variant: string, bright: number, nod: Key[]): Action => ({
    seconds, loop: true, bones: { shade: nod }, shows: { shade: [[0, variant]] }, slots: { glow: [[0, { alpha: bright }], [seconds / 2, { alpha: bright * 0.8 }], [seconds, { alpha: bright }]] },
  });
  return {
    rig: {
      build: 'nightLamp', width: 130, height: 150,
      bones: [{ name: 'foot', x: 0, y: 0 }, { name: 'shade', x: 0, y: -44 }],
      slots: [
        { name: 'glow', bone: 'foot', part: { area: [-170, -220, 340, 340], body: glow(0, -50, 168, teamOf(name).light, 0.95) } },
        { name: 'foot', bone: 'foot', part: { body: oval(0, 18, 58, 15, '#1A0F3A', 'opacity="0.42"') + foot } },
        { name: 'shade', bone: 'shade', part: { body: group(lampshade(lit, awake), { y: 44 }) }, variants: { asleep: { body: group(lampshade(lit, asleep), { y: 44 }) }, out: { body: group(lampshade(['#8A86A0', '#6A6684', '#4A4664'], out), { y: 44 }) } } },
      ],
    },
    actions: {
      shuijiao: action(3.6, 'asleep', 0.8, [[0, {}], [1.8, { scaleY: 0.97, turn: 1.5 }], [3.6, {}]]),
      daiji1: action(0.9, '', 1, [[0, {}], [0.22, { turn: -4, scaleY: 1.04 }], [0.45, {}], [0.67, { turn: 4, scaleY: 1.04 }], [0.9, {}]]),
      daiji2: action(3, 'out', 0, [[0, { turn: 16 }], [1.5, { turn: 13 }], [3, { turn: 16 }]]),
    },
  };
}

/** A cushion bursts: a bang, and a cloud of feathers. */
export function pillowBurst(name: string): Model {
  const SECONDS = 1.4;
  const COUNT = 14;
  const cloud = plumage(COUNT, (i) => {
    // The feathers share out the full circle, and `far` runs through 70, 96, 122 and 148, so that
    // they form no clean ring. Feather 0 is at (70, -20) after 0.4 s and at (80.5, 70) at the end:
    // a quick throw, then a slow drift down.
    const angle = (i / COUNT) * Math.PI * 2;
    const far = 70 + (i % 4) * 26;
    return [[0, { scaleX: 0.4, scaleY: 0.4 }], [0.4, { x: Math.cos(angle) * far, y: Math.sin(angle) * far - 20, turn: i * 70 }, 'out'], [SECONDS, { x: Math.cos(angle) * far * 1.15, y: Math.sin(angle) * far + 70, turn: i * 110 }]];
  }, () => [[0, { alpha: 1 }], [1, { alpha: 1 }], [SECONDS, { alpha: 0 }]]);
  const bang = path(star(0, 0, 78, 11, 0.6), ['#FFFFFF', '#FFF0A8'], 'stroke="#FF9A2E" stroke-width="6" stroke-linejoin="round"');
  // Whatever the name, one of three action names comes out, and it serves as the build too. A name
  // that ends in neither hong nor _l gets the last one.
  const action = name.endsWith('hong') ? 'ui_fangyuta_hong' : name.endsWith('_l') ? 'ui_fangyuta_l' : 'ui_fangyuta_h';
  return {
    rig: { build: action, width: 220, height: 200, bones: [{ name: 'bang', x: 0, y: -20 }, ...cloud.bones], slots: [{ name: 'bang', bone: 'bang', part: { body: bang } }, ...cloud.slots] },
    actions: {
      [action]: {
        seconds: SECONDS, bones: { bang: [[0, { scaleX: 0.3, scaleY: 0.3 }, 'out'], [0.14, { scaleX: 1.15, scaleY: 1.15 }], [0.4, { scaleX: 0.9, scaleY: 0.9 }], [SECONDS, {}]], ...cloud.moves },
        slots: { bang: [[0, { alpha: 1 }], [0.26, { alpha: 1 }], [0.42, { alpha: 0 }], [SECONDS, { alpha: 0 }]], ...cloud.tints },
      },
    },
  };
}

/** What a route brings: the winner's cup jumps for joy, the loser's breaks. The war itself has the largest. */
export function cups(): Model {
  const whole = outlined('trophy', 100, { y: -50 });
  const pale = `<g opacity="0.75">${whole}</g>`;
  // Both outlines follow the same zigzag through (6, -110), (-10, -66), (12, -40) and (-6, 10),
  // one down and the other up, so the halves fit without a gap until they move. Move a point in
  // one and it has to move in the other.
  const [left, right] = ['M-70 -110H6L-10 -66L12 -40L-6 10H-70Z', 'M6 -110H70V10H-6L12 -40L-10 -66Z'].map((half) => within(half, pale)) as [string, string];
  const rays = path(star(0, -50, 92, 14, 0.72), ['#FFFBE0', '#FFD23E'], 'opacity="0.9"');
  // `size` multiplies every stretch, so the largest cup, at 1.3, shoots up to 1.625 times its
  // width before it settles at 1.3. The cup's keys stand at fixed times up to 0.8 s, so `seconds`
  // has to be longer than that.
  const joy = (seconds: number, size: number): Action => ({
    seconds,
    bones: {
      rays: [[0, { scaleX: 0.2, scaleY: 0.2 }, 'out'], [0.25, { scaleX: size * 1.2, scaleY: size * 1.2, turn: 10 }], [seconds, { scaleX: size * 0.9, scaleY: size * 0.9, turn: 50 }]],
      cup: [[0, { scaleX: 0.3, scaleY: 0.3 }, 'out'], [0.2, { scaleX: size * 1.25, scaleY: size * 0.85 }], [0.4, { y: -34, scaleX: size * 0.95, scaleY: size * 1.1, turn: -8 }], [0.62, { scaleX: size * 1.1, scaleY: size * 0.9 }], [0.8, { scaleX: size, scaleY: size }], [seconds, { scaleX: size, scaleY: size }]],
    },
    slots: { rays: [[0, { alpha: 1 }], [seconds * 0.7, { alpha: 1 }], [seconds, { alpha: 0 }]], cup: [[0, { alpha: 1 }]] },
  });
  // `side` is -1 or 1 and mirrors the motion. The pieces tremble until 0.36 s, then slide 26 apart
  // to their sides and tip over to 30 degrees, swinging back to 26.
  const halves = (side: number): Key[] => [[0, {}], [0.12, { turn: side * 3 }], [0.24, { turn: -side * 3 }], [0.36, {}, 'in'], [0.8, { x: side * 26, y: 14, turn: side * 30 }], [1, { x: side * 26, y: 14, turn: side * 26 }]];
  const broken: Action = { seconds: 1, bones: { left: halves(-1), right: halves(1) }, slots: { left: [[0, { alpha: 1 }]], right: [[0, { alpha: 1 }]] } };
  // All four slots start hidden, because the whole cup and its halves stand in the same place. A
  // leap lights the rays and the cup, a break only the two halves.
  const hidden = (name: string, part: Slot['part']): Slot => ({ name, bone: name, part, alpha: 0 });
  return {
    rig: {
      build: 'cups', width: 150, height: 150, bones: ['rays', 'cup', 'left', 'right'].map((name) => ({ name, x: 0, y: 50 })),
      slots: [hidden('rays', { body: rays }), hidden('cup', { body: whole }), hidden('left', { body: left }), hidden('right', { body: right })],
    },
    actions: { jiangbei: joy(1.1, 1), liebei: broken, ui_sheng_yw: joy(1.8, 1.3), he_Draw: joy(1.6, 1.1) },
  };
}
