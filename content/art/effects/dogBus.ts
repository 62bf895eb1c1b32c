/*
 * Assembles a bus from separately drawn parts and gives it a waiting and a driving action, both
 * from one function with a different haste. The tables of seats and wheels feed the drawing as
 * well as the bones, so windows and passenger places move together. Head, tail, beam and seats
 * hang on the body's bone and follow its bobbing; wheels and shadow don't.
 */
import { solid, type Finish } from '#content/art/draw/finish';
import { box, disc, glow, group, line, oval, path, within } from '#content/art/draw/shapes';
import type { Action, Key } from '#content/art/models/Action';
import type { Model } from '#content/art/models/Model';
import type { Slot } from '#content/art/models/Part';
import { paw } from '#content/art/pictures/town';

/** The night bus of this town: a dachshund with room for five. Passengers look out where its bones `seat1` to `seat5` are. */

const BIG: Finish = { border: 4, light: 'litHead' };
const [FUR, DARK_FUR, CREAM] = ['#D98A4E', '#8A4B26', '#FFF3D9'];
/**
 * From front to back: seat1 is at 132, next to the head, which joins at 200.
 */
const SEATS = [132, 66, 0, -66, -132];
const WHEELS = [-126, 118];

const BELLY = 'M-196 -92C-196 -136 -168 -152 -130 -152H150C190 -152 204 -128 204 -96C204 -56 186 -34 150 -34H-140C-176 -34 -196 -56 -196 -92Z';
/**
 * The windows are added after the outlined body, so they lie on top of it. Each frame runs from y
 * -142 to -84, so its middle is -113, the height of the seat bones; move both together.
 */
const belly = solid(
  path(BELLY, [FUR, '#B8683A']),
  within(BELLY, box(-200, -60, 420, 30, 0, CREAM) + box(-200, -66, 420, 7, 0, '#E8303E')) + paw(176, -96, 26, CREAM), BIG,
) + SEATS.map((x) => box(x - 30, -142, 60, 58, 16, '#4A2408') + box(x - 26, -138, 52, 50, 13, ['#FFF6C8', '#FFC85A'])).join('');

const head =
  solid(
    path('M-34 -46C-30 -84 18 -92 42 -66C56 -54 92 -46 104 -34C114 -22 104 -4 86 -4H4C-22 -4 -38 -20 -34 -46Z', [FUR, '#C47840']),
    path('M30 -34C60 -42 96 -36 104 -28C110 -16 100 -4 86 -4H40C24 -8 20 -26 30 -34Z', CREAM) + oval(28, -52, 7, 9, '#3B2236') + disc(30, -56, 2.6, '#fff') +
      line('M60 -14Q74 -8 88 -16', '#7A3A1E', 4), BIG,
  ) + solid(oval(102, -36, 12, 10, '#3B2236'), oval(99, -40, 4, 2.5, '#fff', 'opacity="0.8"'), { border: 2 });

const ear = solid(path('M-16 -6C-2 -14 14 -8 16 8C20 36 10 62 -6 62C-24 60 -28 20 -16 -6Z', [DARK_FUR, '#6A3518']), '', BIG);
const tail = solid(path('M4 8C-22 2 -44 -22 -50 -56C-50 -66 -36 -68 -32 -58C-24 -34 -8 -20 12 -14Z', FUR), '', BIG);
/**
 * Each spoke reaches from the hub to one side, so three turns of 120 degrees make three spokes.
 */
const wheel = solid(disc(0, 0, 31, '#3B2A4A'), disc(0, 0, 17, ['#FFE27A', '#E89A2A']) + [0, 120, 240].map((turn) => group(box(-3, -17, 6, 16, 2, '#8A4B12'), { turn })).join(''), BIG);
/** What its collar throws on the road. */
const beam = path('M0 -10L250 -66V60L0 10Z', { def: '<linearGradient id="beam"><stop offset="0" stop-color="#FFF3B0" stop-opacity="0.7"/><stop offset="1" stop-color="#FFF3B0" stop-opacity="0"/></linearGradient>', paint: 'url(#beam)' }) + glow(0, 0, 34, '#FFE27A');

/**
 * Seconds for one turn of the wheels at full speed.
 */
const ROUND = 0.65;

/** `haste`: 1 at full speed, less while it waits. */
function drive(haste: number): Action {
  // Exactly 1 counts as driving. Anything else takes the slow round of 2.6 seconds, with the
  // wheels at rest.
  const seconds = haste === 1 ? ROUND : ROUND * 4;
  const nod = (turn: number): Key[] => [[0, {}], [seconds / 2, { turn, y: -2 }], [seconds, {}]];
  // An even pace and a full 360 hide the seam where the loop starts over.
  const spin: Key[] = haste === 1 ? [[0, {}, 'line'], [seconds, { turn: 360 }]] : [[0, {}], [seconds, {}]];
  // Each track ends in the pose it began with, or a full turn from it, so the loop doesn't jump.
  // The bob keeps a floor of 1: at haste 0.2 the first rise is -4 * 0.2 - 1 = -1.8, at 1 it is -5.
  // The ear streams back at 62 degrees when driving and hangs near 12 when waiting.
  return {
    seconds,
    loop: true,
    bones: {
      bus: [[0, {}], [seconds * 0.25, { y: -4 * haste - 1 }], [seconds * 0.5, {}], [seconds * 0.75, { y: -3 * haste - 1 }], [seconds, {}]],
      head: nod(haste === 1 ? -5 : 3),
      ear: [[0, { turn: 62 * haste }], [seconds / 2, { turn: 44 * haste + 4 }], [seconds, { turn: 62 * haste }]],
      tail: [[0, { turn: -12 }], [seconds / 2, { turn: 16 }], [seconds, { turn: -12 }]],
      wheel0: spin,
      wheel1: spin,
    },
  };
}

export function dogBus(): Model {
  const slot = (name: string, body: string): Slot => ({ name, bone: name, part: { body } });
  // Slots go from back to front, so the tail is behind the body and the ear over the head. Seat
  // bones have no slot here: they just mark places.
  return {
    density: 2,
    rig: {
      build: 'dogBus',
      width: 560,
      height: 230,
      bones: [
        { name: 'shadow', x: 0, y: 0 },
        { name: 'bus', x: 0, y: 0 },
        { name: 'tail', parent: 'bus', x: -186, y: -122 },
        { name: 'head', parent: 'bus', x: 200, y: -120 },
        { name: 'ear', parent: 'head', x: -6, y: -58 },
        { name: 'beam', parent: 'bus', x: 232, y: -72 },
        ...WHEELS.map((x, i) => ({ name: `wheel${i}`, x, y: -30 })),
        ...SEATS.map((x, i) => ({ name: `seat${i + 1}`, parent: 'bus', x, y: -113 })),
      ],
      slots: [
        slot('shadow', oval(10, 0, 220, 15, '#0B1030', 'opacity="0.45"')),
        slot('beam', beam),
        slot('tail', tail),
        slot('bus', belly),
        slot('head', head),
        slot('ear', ear),
        ...WHEELS.map((_, i) => slot(`wheel${i}`, wheel)),
      ],
    },
    actions: { daiji: drive(0.2), paobu2: drive(1) },
  };
}
