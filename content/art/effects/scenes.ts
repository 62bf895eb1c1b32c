/*
 * Builds small animated scenes as plain data: a rig of bones and slots, plus actions made of timed
 * keys. `staged` reads a resource key and hands over to one builder, which returns a finished
 * `Model`; nothing is kept between calls. Within a model the parts are tied together by name: a
 * slot names its bone, and an action's keys are stored under the bone or slot they move. Key
 * positions are offsets from the bone's own place, so an empty pose means at rest. Slots are
 * listed from back to front.
 */
import { thing } from '#content/art/draw/icons';
import { box, disc, oval, path, svg, type Fill } from '#content/art/draw/shapes';
import type { Action, Key } from '#content/art/models/Action';
import { roleOf } from '#content/art/models/cast';
import { creature } from '#content/art/models/creature';
import type { Model } from '#content/art/models/Model';
import type { Part, Slot } from '#content/art/models/Part';
import { stand } from '#content/art/models/pose';
import { scene } from '#content/art/pictures/scenes';

/**
 * The stage is centred on the origin, so x runs from -320 to 320 and y from -380 to 380, with y
 * growing downwards.
 */
const WIDTH = 640;
const HEIGHT = 760;

/** The opening of the story: where it plays, who comes in from which side. */
const OPENINGS: { place: string; actors: [name: string, x: number, facing: 1 | -1][] }[] = [
  { place: 'meadow', actors: [['hero_40', -150, 1], ['hero_41', 140, -1]] },
  { place: 'throne', actors: [['creep_42000120', 120, -1], ['creep_42000040', -150, 1]] },
  { place: 'market', actors: [['hero_1', -170, 1], ['hero_2', 0, 1], ['hero_4', 170, -1]] },
];

/**
 * Needed because the ground is drawn larger than the stage: it begins 250 above the upper edge.
 * The group finds its clip by the id `stage`, so the id and the url have to change together.
 */
const clipped = (body: string) =>
  `<clipPath id="stage"><rect x="${-WIDTH / 2}" y="${-HEIGHT / 2}" width="${WIDTH}" height="${HEIGHT}" rx="28"/></clipPath><g clip-path="url(#stage)">${body}</g>`;

/** Two captions, `a` and `b`, appear and go one after the other. */
function opening(name: string): Model {
  // The number at the end of the name counts from 1 and wraps round: a name ending in 5 gives (5 -
  // 1) % 3 = 1, the throne. A name without a number at its end counts as 1.
  const { place, actors } = OPENINGS[(Number(/\d+$/.exec(name)?.[0] ?? 1) - 1) % OPENINGS.length]!;
  // The scene is drawn for a width of 720, so 640 / 720 shrinks it to the stage. Its upper edge
  // lands at -380 - 250 = -630, which brings a lower piece of the picture into view.
  const ground = svg`<g transform="translate(${-WIDTH / 2} ${-HEIGHT / 2 - 250}) scale(${WIDTH / 720})">${scene(place).body}</g>`;
  const slots: Slot[] = [{ name: 'place', bone: 'root', part: { area: [-WIDTH / 2, -HEIGHT / 2, WIDTH, HEIGHT], body: clipped(ground) } }];
  // No slot hangs on `a` and `b`; they just mark two places above the middle for whoever listens
  // to the events below.
  const bones = [{ name: 'root', x: 0, y: 0 }, { name: 'a', x: -110, y: -230 }, { name: 'b', x: 110, y: -200 }];
  const moves: Record<string, Key[]> = {};
  const entrances: NonNullable<Action['slots']> = {};
  actors.forEach(([actor, x, facing], i) => {
    const still = stand(creature(roleOf(actor)), 240, 270);
    // The shift puts the origin at the middle of the figure and 8 above its lower edge. It is
    // applied before the scale, so a facing of -1 mirrors the figure on the spot instead of moving
    // it aside.
    const part: Part = { area: [-120, -262, 240, 270], body: svg`<g transform="scale(${facing} 1) translate(-120 -262)">${still.body}</g>` };
    slots.push({ name: actor, bone: actor, part });
    // The actor's name serves as bone name, slot name and key in both tables, so an actor may
    // stand in an opening just once.
    bones.push({ name: actor, x, y: 250 });
    // The actors come in one after the other, at 0.2, 0.7 and 1.2 s.
    const start = 0.2 + i * 0.5;
    // Whoever looks to the right starts 110 left of his place, and the other way round, so that he
    // walks forwards.
    const from = { x: -facing * 110 };
    // Five keys, 0.16 s apart, cover the way in quarters: x goes -110, -82.5, -55, -27.5, 0 for a
    // facing of 1. The odd ones are 16 up in the air, so the last one, number 4, ends on the
    // ground.
    const hops = Array.from({ length: 5 }, (_, hop): Key => [start + hop * 0.16, { x: (from.x * (4 - hop)) / 4, y: hop % 2 ? -16 : 0 }]);
    // The first key holds the actor at his starting point until his turn. After the hops he stands
    // still until 5.4 s, leaps once by 30 and is back at 5.7 s.
    moves[actor] = [[0, from], ...hops, [5.4, { y: 0 }], [5.55, { y: -30 }], [5.7, {}], [6.4, {}]];
    // Alpha is repeated at `start` because a fade straight from 0 s would show the actor while he
    // is still waiting.
    entrances[actor] = [[0, { alpha: 0 }], [start, { alpha: 0 }], [start + 0.3, { alpha: 1 }], [6.4, { alpha: 1 }]];
  });
  // The `a` pair ends at 3.4 s and the `b` pair starts at 3.6 s, so the two never overlap. The
  // last event, at 5.9 s, still falls inside the 6.4 s.
  const kaichang: Action = { seconds: 6.4, bones: moves, slots: entrances, events: [[1.4, 'a_cx'], [3.4, 'a_xs'], [3.6, 'b_cx'], [5.9, 'b_xs']] };
  return { density: 1, rig: { build: `opening_${name}`, bones, slots, width: WIDTH, height: HEIGHT }, actions: { kaichang } };
}

/** The night bus: waits, drives past trees and stops at what was won. The drive looks the same again after 1.3 s. */
function bus(): Model {
  const gap = 210;
  const [start, stop, round] = [1.2, 4.2, 1.3];
  // All trees are children of `street`, so moving that one bone moves the row. They stand from
  // -315 to 1365; after the drive of about 969 the last is at 396, and its left half still reaches
  // into the view, which ends at 360.
  const street = Array.from({ length: 9 }, (_, i) => ({ name: `tree${i}`, parent: 'street', x: i * gap - 315, y: 0 }));
  const dashes = [-300, -140, 20, 180].map((x) => box(x, 50, 90, 8, 4, '#F3F0DC')).join('');
  const road: Part = { area: [-360, -6, 720, 116], body: box(-360, 0, 720, 110, 0, ['#8C93A8', '#666D84']) + box(-360, -6, 720, 8, 0, '#C9CFDD') + dashes };
  const slots: Slot[] = [
    ...street.map(({ name }, i): Slot => ({ name, bone: name, part: { area: [-65, -130, 130, 136], body: thing(i % 2 ? 'evergreen-tree' : 'deciduous-tree', 0, -62, 130) } })),
    { name: 'road', bone: 'road', part: road },
    { name: 'bus', bone: 'bus', part: { area: [-125, -215, 250, 250], body: `<g transform="scale(-1 1)">${thing('bus', 0, -90, 240)}</g>` } },
    { name: 'mark', bone: 'mark', part: { area: [-45, -90, 90, 90], body: thing('red-exclamation-mark', 0, -45, 86) }, alpha: 0 },
  ];
  const bones = [{ name: 'street', x: 0, y: 0 }, ...street, { name: 'road', x: 0, y: 0 }, { name: 'bus', x: -60, y: 60 }, { name: 'mark', x: 120, y: -120 }];
  // Two kinds of tree take turns, so the picture repeats after two gaps, not one. That is 420 in
  // 1.3 s, and 3 s of driving give -(3 / 1.3) * 420, about -969.
  const passed = { x: (-(stop - start) / round) * gap * 2 };
  // 25 keys at 0.125 s fill the drive from 1.2 to 4.2 s exactly. The last index, 24, is even, so
  // the bus stops with its wheels down; a changed `start` or `stop` needs another count.
  const rumble = Array.from({ length: 25 }, (_, i): Key => [start + i * 0.125, { y: i % 2 ? -4 : 0 }]);
  // The street moves in a straight line between `start` and `stop`, because an uneven speed would
  // spoil the repeat after `round`. The mark stays hidden until the bus stands, then shoots up to
  // 1.2 and settles at 1.
  const action: Action = {
    seconds: 5,
    bones: {
      street: [[0, {}], [start, {}, 'line'], [stop, passed], [5, passed]],
      bus: [[0, {}], ...rumble, [5, {}]],
      mark: [[0, {}], [stop, { scaleX: 0.2, scaleY: 0.2 }, 'out'], [stop + 0.3, { scaleX: 1.2, scaleY: 1.2 }], [5, {}]],
    },
    slots: { mark: [[0, { alpha: 0 }], [stop, { alpha: 0 }], [stop + 0.1, { alpha: 1 }], [5, { alpha: 1 }]] },
    events: [[0, 'daiji'], [start, 'paobu2'], [stop, 'tanhao']],
  };
  // Both names lead to the same action object, so a change to one is a change to both.
  return { density: 1.5, rig: { build: 'bus', bones, slots, width: 720, height: 260 }, actions: { daiji: action, ui_bashi: action } };
}

/**
 * Entry n - 1 holds the pips of face n, in steps of -1, 0 and 1 from the middle; `die` turns a
 * step into 24 units.
 */
const PIPS: [x: number, y: number][][] = [
  [[0, 0]], [[-1, -1], [1, 1]], [[-1, -1], [0, 0], [1, 1]], [[-1, -1], [1, -1], [-1, 1], [1, 1]], [[-1, -1], [1, -1], [0, 0], [-1, 1], [1, 1]],
  [[-1, -1], [1, -1], [-1, 0], [1, 0], [-1, 1], [1, 1]],
];

/** A die whose six faces are slots of their own, from 6 down to 1; whoever throws it shows one. */
function die(): Model {
  const cube = box(-48, -48, 96, 96, 22, ['#FFFFFF', '#E9E0F0'] as Fill, 'stroke="#7B4A24" stroke-width="5"');
  // Only the face with a single pip gets the red one. The outermost pips reach 24 + 9 = 33, well
  // inside the cube's half width of 48.
  const face = (pips: [number, number][]): Part => ({ area: [-52, -52, 104, 104], body: pips.map(([x, y]) => disc(x * 24, y * 24, 9, pips.length === 1 ? '#E2402E' : '#5A3A6E')).join('') });
  // The faces hang on the cube's bone and so tumble with it. Their names, '6' to '1', are the
  // handle for picking one.
  const slots: Slot[] = [
    { name: 'shadow', bone: 'shadow', part: { area: [-60, -14, 120, 28], body: oval(0, 0, 56, 12, '#203015', 'opacity="0.28"') } },
    { name: 'cube', bone: 'cube', part: { area: [-52, -52, 104, 104], body: cube } },
    ...[6, 5, 4, 3, 2, 1].map((number): Slot => ({ name: String(number), bone: 'cube', part: face(PIPS[number - 1]!) })),
  ];
  // The cube touches the ground at 0.3, 0.62 and 0.82 s. It ends at 720, two whole turns, so that
  // the face stands upright. The shadow has a bone of its own because it follows in x but must
  // neither rise nor turn.
  const roll: Action = {
    seconds: 1,
    bones: {
      cube: [[0, { x: -170, y: -150 }, 'in'], [0.3, { x: -80, turn: 200 }, 'out'], [0.45, { x: -40, y: -70, turn: 330 }, 'in'], [0.62, { x: -8, turn: 520 }, 'out'], [0.72, { y: -18, turn: 640 }, 'in'], [0.82, { turn: 720 }], [1, { turn: 720 }]],
      shadow: [[0, { x: -170, scaleX: 0.5 }], [0.3, { x: -80 }], [0.62, { x: -8 }], [1, {}]],
    },
  };
  return { rig: { build: 'die', bones: [{ name: 'shadow', x: 0, y: 50 }, { name: 'cube', x: 0, y: 0 }], slots, width: 110, height: 110 }, actions: { default: roll } };
}

/** A hand that shows where to tap, with rings that spread from its finger. */
function pointer(): Model {
  const ring: Part = { area: [-70, -70, 140, 140], body: '<circle r="60" fill="none" stroke="#FFE27A" stroke-width="9"/><circle r="60" fill="none" stroke="#fff" stroke-width="3"/>' };
  const centre: Part = { area: [-20, -20, 40, 40], body: path('M-14 0A14 14 0 1 0 14 0A14 14 0 1 0 -14 0Z', '#fff', 'opacity="0.6"') };
  // Both rings grow by 0.5 in a loop: `near` from 0.3 to 0.8, `far` from 0.8 to 1.3. `near` also
  // ends at the alpha of 0.8 with which `far` begins, so when the loop restarts one seems to go on
  // as the other, and the jump is not seen.
  const wave = (name: string, from: number): [string, Key[]] => [name, [[0, { scaleX: from, scaleY: from }, 'line'], [1, { scaleX: from + 0.5, scaleY: from + 0.5 }]]];
  const action: Action = {
    seconds: 1,
    loop: true,
    bones: Object.fromEntries([wave('near', 0.3), wave('far', 0.8)]),
    slots: { near: [[0, { alpha: 0 }], [0.3, { alpha: 1 }], [1, { alpha: 0.8 }]], far: [[0, { alpha: 0.8 }], [1, { alpha: 0 }]] },
  };
  const slots: Slot[] = [{ name: 'near', bone: 'near', part: ring }, { name: 'far', bone: 'far', part: ring }, { name: 'centre', bone: 'centre', part: centre }];
  return { rig: { build: 'pointer', bones: slots.map(({ name }) => ({ name, x: 0, y: 0 })), slots, width: 120, height: 120 }, actions: { default: action } };
}

/**
 * The order of the tests matters: anything under guide/spine/ becomes an opening whatever its
 * name, except names with `common`, which go on to the later tests. A key without a slash is taken
 * whole as the name. Callers have to expect null for keys that match nothing.
 */
export function staged(key: string): Model | null {
  const name = key.slice(key.lastIndexOf('/') + 1);
  if (key.startsWith('guide/spine/') && !name.startsWith('common')) return opening(name);
  if (/^ui_bashi/.test(name)) return bus();
  if (/touzi|dice/.test(name)) return die();
  if (/^common_zhiyinquan/.test(name)) return pointer();
  return null;
}
