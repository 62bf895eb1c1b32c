/*
 * Builds the inside of a claw machine: two heaps of toys with a claw on a rope between them, and a
 * chute at the left. A carriage moves along the rail, the swing hangs from it, and the claw with
 * its fingers and ball hangs from the swing, so a grab is made of separate tracks for way, sway,
 * depth and grip. Rope and claw get their keys from one list of depths, since they must agree at
 * every moment. The prize is drawn twice, once in the claw and once falling, and the two slots
 * take turns. Skins change only the colour of that prize.
 */
import { solid } from '#content/art/draw/finish';
import { box, disc, group, line, path, star } from '#content/art/draw/shapes';
import type { Action, Key, Offset } from '#content/art/models/Action';
import type { Model } from '#content/art/models/Model';
import type { Rig, Slot } from '#content/art/models/Part';
import { capsule, STUFFED, type Stuffed } from '#content/art/pictures/toyShop/stuffed';

/** Behind the glass; the origin is in the middle of the floor. */
const [WIDTH, HEIGHT] = [588, 454];
const LEFT = -WIDTH / 2;
/**
 * Heights count upwards as negative from the floor, so the rail is at -440, 14 below the top edge.
 */
const RAIL = 14 - HEIGHT;
/** The claw waits over the chute, so far below the rail, and dives to the floor. */
const HOME = { x: LEFT + 76, y: 104 };
const CHUTE = 140;
/**
 * Fully down, the held ball has its middle at -440 + 104 + 212 + 62 = -62, just above the floor. A
 * change to the rail, the waiting depth or the grip shifts that point.
 */
const DIVE = 212;
/** From the claw down to what it holds. */
const GRIP = 62;

/**
 * A number stands for a ball with that picture, a name for a stuffed toy. Later entries of a list
 * are drawn over earlier ones.
 */
type Lying = [what: Stuffed | number, x: number, y: number, scale: number, turn: number];
const BACK: Lying[] = [
  [2, -100, -104, 0.95, 0], ['dino', -28, -122, 0.86, -8], ['octopus', 54, -108, 0.82, 10], ['rocket', 126, -126, 0.86, 24], [3, 194, -108, 0.95, 0],
  ['bear', 264, -108, 0.92, 12],
];
const FRONT: Lying[] = [
  ['bear', -106, -42, 0.94, -16], [5, -38, -46, 1.05, 0], ['duck', 36, -38, 1.02, 8], [1, 108, -36, 1, 0], [4, 168, -52, 1, 0], ['dino', 222, -38, 1.02, 4],
  ['octopus', 284, -40, 1, -8],
];

const heap = (things: Lying[]): string => things.map(([what, x, y, scale, turn]) =>
  group(typeof what === 'number' ? capsule(what) : STUFFED[what](), { x, y, scale, turn })).join('');

const carriage = solid(box(-30, -12, 60, 22, 8, ['#FFD86A', '#E8901E']), disc(-16, -1, 5, '#7A3A0A') + disc(16, -1, 5, '#7A3A0A'));
/**
 * The length at which the rope is drawn. It is stretched to (104 + depth) / 100, so it has 1.04 of
 * it at rest and 3.16 at the bottom.
 */
const ROPE = 100;
const rope = line(`M0 0V${ROPE}`, '#3B2236', 11) + line(`M0 0V${ROPE}`, '#C8D6EA', 5);
const hub = solid(
  path('M-30 9Q-32 -30 0 -34Q32 -30 30 9Q0 20 -30 9Z', ['#FF9A8A', '#E8404E', '#A3183C']) + box(-11, -46, 22, 17, 5, ['#FFE98A', '#F0A01E']),
  path(star(0, -10, 12, 5, 0.5), '#FFD23E'), { border: 3 },
);
/**
 * Drawn as the right finger, with its joint at the origin so that it opens by turning there. The
 * left one is the same drawing mirrored.
 */
const finger = solid(line('M0 0Q46 0 52 42Q54 76 24 88', '#B4C4DE', 11), line('M8 -2Q42 0 47 36', '#fff', 3.5) + disc(50, 35, 6, '#FFC02E'), { border: 3 });
/** Where the prize goes down, left of the heap. */
const chute = box(LEFT, -150, CHUTE, 150, 0, '#BFE6FF', 'opacity="0.28"') + line(`M${LEFT + CHUTE} -146V0`, '#3B2236', 9) + line(`M${LEFT + CHUTE} -146V0`, '#FFE27A', 4) +
  box(LEFT - 6, -158, CHUTE + 14, 16, 8, ['#FFE98A', '#F0A01E'], 'stroke="#3B2236" stroke-width="4"') +
  path('M-16 -20H16V2H32L0 34L-32 2H-16Z', '#FFF3B8', `opacity="0.85" transform="translate(${LEFT + CHUTE / 2} -68)"`);

function rig(skin: number): Rig {
  const ball = { area: [-56, -56, 112, 112] as [number, number, number, number], body: group(capsule(skin), { scale: 1.15 }) };
  const bones = [
    { name: 'back', x: 0, y: 0 }, { name: 'front', x: 0, y: 0 }, { name: 'chute', x: 0, y: 0 },
    { name: 'falling', x: HOME.x, y: RAIL + HOME.y + GRIP },
    { name: 'carriage', x: HOME.x, y: RAIL }, { name: 'swing', parent: 'carriage', x: 0, y: 0 }, { name: 'rope', parent: 'swing', x: 0, y: 0 },
    { name: 'claw', parent: 'swing', x: 0, y: HOME.y }, { name: 'ball', parent: 'claw', x: 0, y: GRIP },
    { name: 'fingerR', parent: 'claw', x: 12, y: 0 }, { name: 'fingerL', parent: 'claw', x: -12, y: 0 },
  ];
  // From back to front: the claw and its ball pass before the rear heap and behind the front one,
  // and the fingers close over the ball.
  const slots: Slot[] = [
    { name: 'back', bone: 'back', part: { area: [LEFT, -200, WIDTH, 200], body: heap(BACK) } },
    { name: 'falling', bone: 'falling', part: ball, alpha: 0 },
    { name: 'rope', bone: 'rope', part: { area: [-8, 0, 16, ROPE], body: rope } },
    { name: 'ball', bone: 'ball', part: ball, alpha: 0 },
    { name: 'fingerL', bone: 'fingerL', part: { area: [-68, -14, 84, 116], body: group(finger, { scaleX: -1 }) } },
    { name: 'fingerR', bone: 'fingerR', part: { area: [-16, -14, 84, 116], body: finger } },
    { name: 'hub', bone: 'claw', part: { area: [-36, -52, 72, 70], body: hub } },
    { name: 'carriage', bone: 'carriage', part: { area: [-36, -18, 72, 34], body: carriage } },
    { name: 'front', bone: 'front', part: { area: [LEFT, -112, WIDTH, 112], body: heap(FRONT) } },
    { name: 'chute', bone: 'chute', part: { area: [LEFT, -164, CHUTE + 20, 164], body: chute } },
  ];
  return { build: 'claw_machine', bones, slots, width: WIDTH, height: HEIGHT };
}

/** How deep the claw hangs at a moment, and the rope with it. */
const winding = (keys: [at: number, depth: number, ease?: Key[2]][]) => ({
  claw: keys.map(([at, depth, ease]): Key => [at, { y: depth }, ease]),
  rope: keys.map(([at, depth, ease]): Key => [at, { scaleY: (HOME.y + depth) / ROPE }, ease]),
});

/** Two fingers, the same distance apart on both sides. */
const fingers = (keys: [at: number, open: number, ease?: Key[2]][]) => ({
  fingerR: keys.map(([at, open, ease]): Key => [at, { turn: -open }, ease]),
  fingerL: keys.map(([at, open, ease]): Key => [at, { turn: open }, ease]),
});

/**
 * Off at the start, on at `from`, off again at `to`. The times have to rise in that order up to
 * `end`.
 */
const visible = (from: number, to: number, end: number) =>
  [[0, 0], [from, 1], [to, 0], [end, 0]].map(([at, alpha]): [number, { alpha: number }, 'jump'] => [at!, { alpha: alpha! }, 'jump']);

/** It swings to a place, thinks better of it, dives among the toys, and brings one home. `doubt`: how far it went too far. */
function grab(way: number, doubt: number, slips = false): Action {
  // A slip puts 0.9 s between the first grip and the lift. All later times count from there, so
  // the whole grab takes 4.65 s instead of 3.75.
  const again = slips ? 0.9 : 0;
  const [dives, grips, up, home] = [1.5, 1.95, 2.6 + again, 3.2 + again];
  const end = home + 0.55;
  const held = grips + 0.1;
  // The claw rises by 80, hangs there for 0.15 s and goes back down. Meanwhile the fingers spring
  // open and the ball vanishes 0.42 s after the first grip; both are undone at 0.9 s, when the
  // claw has the ball again.
  const slipping: [number, number, Key[2]?][] = slips ? [[held + 0.35, DIVE - 80, 'out'], [held + 0.5, DIVE - 80, 'in'], [held + 0.8, DIVE]] : [];
  // The sway dies down to nothing by the moment of the dive and stays so until the claw is up
  // again, so that it goes straight down and straight up.
  const swings: [number, Offset][] = [
    [0, {}], [0.3, { turn: 13 }], [0.75, { turn: -11 }], [1.05, { turn: 7 }], [1.3, { turn: -3 }], [dives, {}], [up, {}], [up + 0.25, { turn: -12 }], [home - 0.05, { turn: 9 }],
    [home + 0.2, { turn: -3 }], [end, {}],
  ];
  // The carriage first goes to `way + doubt`, waits 0.3 s and corrects itself: 180 and 56 mean
  // 236, then 180. A negative doubt stops short instead. At 0.06 s after coming home the held ball
  // goes out and the falling one lights up, together with the 'drops' event. With a slip, 'grips'
  // is sent for the second grip only.
  return {
    seconds: end,
    bones: {
      carriage: [[0, {}, 'in'], [0.65, { x: way + doubt }, 'out'], [0.95, { x: way + doubt }], [1.3, { x: way }], [up, { x: way }], [home, {}], [end, {}]],
      swing: swings,
      ...winding([[0, 0], [dives, 0, 'in'], [grips, DIVE], [held, DIVE], ...slipping, [held + again + 0.05, DIVE], [held + again + 0.15, DIVE + 8], [up, 0], [end, 0]]),
      ...fingers([
        [0, 0], [1.3, 0], [dives, 26], [grips, 26, 'in'], [held, 0],
        ...(slips ? [[held + 0.35, 0], [held + 0.42, 22], [held + 0.8, 24], [held + 0.9, 0]] as [number, number][] : []),
        [home + 0.02, 0], [home + 0.12, 28], [end - 0.1, 28], [end, 0],
      ]),
      falling: [[0, {}], [home + 0.06, {}, 'in'], [end - 0.1, { y: 300, turn: 80 }], [end, { y: 300, turn: 80 }]],
    },
    slots: {
      ball: slips
        ? [[0, { alpha: 0 }, 'jump'], [held, { alpha: 1 }, 'jump'], [held + 0.42, { alpha: 0 }, 'jump'], [held + 0.9, { alpha: 1 }, 'jump'], [home + 0.06, { alpha: 0 }, 'jump'], [end, { alpha: 0 }]]
        : visible(held, home + 0.06, end),
      falling: visible(home + 0.06, end - 0.05, end),
    },
    events: [[dives, 'dives'], [held + again, 'grips'], [home + 0.06, 'drops']],
  };
}

/** It hangs there and would like to. */
const wait: Action = {
  seconds: 4,
  loop: true,
  bones: {
    swing: [[0, {}], [1, { turn: 5 }], [3, { turn: -5 }], [4, {}]],
    ...winding([[0, 0], [4, 0]]),
    ...fingers([[0, 0], [2.2, 0], [2.4, 14], [2.6, 0], [2.8, 14], [3, 0], [4, 0]]),
  },
  // Somebody may have broken off a grab.
  slots: { ball: [[0, { alpha: 0 }], [4, { alpha: 0 }]], falling: [[0, { alpha: 0 }], [4, { alpha: 0 }]] },
};

/** What lies behind the glass; the skin is the colour of the ball that the claw brings up. */
export function clawMachine(): Model {
  // The number in a skin's name is also the number of the ball's picture. The four grabs serve all
  // skins alike and differ in distance and doubt; only zhua_4 slips.
  const skins = Object.fromEntries([1, 2, 3, 4, 5].map((skin) => [`qiu_0${skin}`, rig(skin)]));
  const actions = { daiji: wait, zhua: grab(180, 56), zhua_2: grab(310, -60), zhua_3: grab(396, 34), zhua_4: grab(250, 44, true) };
  return { rig: skins.qiu_01!, skins, actions };
}
