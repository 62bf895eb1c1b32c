/*
 * Draws a music box with a singer inside and gives it actions for singing, for humming notes alone
 * and for bursting open. `singingBox` calls `rig` once for each quality; those rigs differ in
 * colours and singer but share their bone and slot names, which is why one set of actions fits all
 * skins. The singer's slot lies between the lid and the front, so the figure seems to stand in the
 * box. The looping actions share a length of 1.6 s, and the helpers for the notes are written for
 * exactly that length.
 */
import { shade } from '#content/art/draw/color';
import { solid } from '#content/art/draw/finish';
import { box, disc, each, glow, line, path, star, within } from '#content/art/draw/shapes';
import { GOLD, RED } from '#content/art/figures/colors';
import type { Action, Key } from '#content/art/models/Action';
import { SHADOW } from '#content/art/models/lights';
import type { Model } from '#content/art/models/Model';
import type { Rig } from '#content/art/models/Part';
import { beams, singer, tonesOf } from '#content/art/pictures/choir';

/**
 * Used twice in `rig`, as the shape of the front and as the limit for its decoration, so both stay
 * in step when the outline changes.
 */
const BELLY = 'M-96 -62Q0 -34 96 -62L84 22Q0 50 -84 22Z';
const LINING = 'M-80 -78C-122 -146 -60 -206 0 -206C60 -206 122 -146 80 -78Q0 -104 -80 -78Z';
/**
 * Qualities count from 1, so this is also the highest number passed to `rig`.
 */
const VOICES = 5;
const NOTE = 'M-7 14A8 6.500 0 1 1 -1 8V-18L16 -23V6A8 6.500 0 1 1 10 0V-11L5 -9V8Z';

/** Whoever sits in it sings as soon as the lid is open. */
function rig(quality: number): Rig {
  const { fill: [top, low], ink } = tonesOf(quality);
  // This holds all that lies behind the singer: the dark opening, the raised lid with its lining,
  // and the crank at the side. `within` keeps the beams inside the lining.
  const lid =
    path('M-94 -64Q0 -104 94 -64Q0 -28 -94 -64Z', shade(ink, -0.5)) + solid(path('M-96 -60C-150 -150 -70 -226 0 -226C70 -226 150 -150 96 -60Q0 -92 -96 -60Z', [top, low, ink]), within(LINING, box(-130, -220, 260, 160, 0, ['#A82A6E', '#FF7FA8']) + beams(0, -70, 22, 190, '#FFE0A0', 0.5)), { border: 5, light: 'litHead' }) +
    solid(line('M92 -18H124V-46', '#D98A12', 10) + disc(124, -54, 13, RED), '', { border: 3 });
  // Painted over the singer's lower part. The middle star sits at y 6 and the outer two at -2,
  // because the rim above them sags towards the middle; `x ?` tells them apart, as only the middle
  // one has x 0.
  const front = solid(
    path(BELLY, [top, low, ink]) + path('M-98 -68Q0 -38 98 -68V-50Q0 -20 -98 -50Z', GOLD),
    within(BELLY, each([[-56], [0], [56]], (x) => path(star(x, x ? -2 : 6, 15, 4, 0.5), '#FFF3C4')) + path('M-90 10Q0 38 90 10V50H-90Z', shade(ink, -0.1), 'opacity="0.5"') + line('M-70 -34V16', '#FFFFFF', 8, 'opacity="0.4"')),
    { border: 5, light: 'litHead' },
  );
  // The box bone stands at y 40 and its drawings are moved up by 40 to make up for it. The belly's
  // lowest point, 36, then lies 4 above the bone, so the box squashes against the ground and not
  // about its middle. The singer is a child of the box and goes along with it. Light and notes
  // start at alpha 0 and stay unseen unless an action fades them in.
  return {
    build: 'singingBox',
    bones: [
      { name: 'shadow', x: 0, y: 34 }, { name: 'light', x: 0, y: -90 }, { name: 'box', x: 0, y: 40 }, { name: 'singer', parent: 'box', x: 0, y: -64 }, { name: 'noteL', x: -96, y: -170 },
      { name: 'noteR', x: 100, y: -186 },
    ],
    slots: [
      { name: 'shadow', bone: 'shadow', part: SHADOW },
      { name: 'light', bone: 'light', part: { area: [-100, -100, 200, 200], body: glow(0, 0, 98, '#FFF3A8') }, alpha: 0 },
      { name: 'lid', bone: 'box', part: { area: [-130, -276, 280, 250], body: `<g transform="translate(0 -40)">${lid}</g>` } },
      { name: 'singer', bone: 'singer', part: { area: [-90, -172, 180, 180], body: `<g transform="scale(1.18)">${singer(quality, { mood: 'happy', mouth: 'shout' })}</g>` } },
      { name: 'front', bone: 'box', part: { area: [-112, -120, 224, 134], body: `<g transform="translate(0 -40)">${front}</g>` } },
      { name: 'noteL', bone: 'noteL', part: { area: [-20, -30, 44, 52], body: path(NOTE, '#FFFFFF') }, alpha: 0 },
      { name: 'noteR', bone: 'noteR', part: { area: [-20, -30, 44, 52], body: path(NOTE, '#FFF3A8') }, alpha: 0 },
    ],
    width: 230,
    height: 270,
  };
}

/**
 * A note climbs from 20 below its bone to 44 above it while it tilts from one side to the other. A
 * negative `turn` starts the tilt on the opposite side.
 */
const floating = (turn: number): Key[] => [[0, { y: 20, turn: -turn }, 'out'], [1.6, { y: -44, turn }]];
/**
 * Both versions begin and end at alpha 0, which hides the note's jump from the top back to the
 * bottom when the loop restarts. The early note is brightest at 0.3 s, the late one at 0.9 s, so
 * they take turns.
 */
const fading = (late: boolean): [number, { alpha: number }][] => (late ? [[0, { alpha: 0 }], [0.5, { alpha: 0 }], [0.9, { alpha: 1 }], [1.6, { alpha: 0 }]] : [[0, { alpha: 0 }], [0.3, { alpha: 1 }], [1.2, { alpha: 0 }], [1.6, { alpha: 0 }]]);

/**
 * First and last keys are equal for box, singer and light, so the loop closes without a jerk. The
 * singer sways over and back once, and hops at 0.4 and 1.2 s, just when the box is pressed flat.
 */
const sings: Action = {
  seconds: 1.6,
  loop: true,
  bones: {
    box: [[0, {}], [0.4, { scaleX: 1.02, scaleY: 0.98 }], [0.8, {}], [1.2, { scaleX: 1.02, scaleY: 0.98 }], [1.6, {}]],
    singer: [[0, { turn: -5 }], [0.4, { y: -8, turn: 0 }], [0.8, { turn: 5 }], [1.2, { y: -8, turn: 0 }], [1.6, { turn: -5 }]],
    noteL: floating(14), noteR: floating(-12),
  },
  slots: { noteL: fading(false), noteR: fading(true), light: [[0, { alpha: 0.5 }], [0.8, { alpha: 0.9 }], [1.6, { alpha: 0.5 }]] },
};

/** Trembles with the last high note, and leaps away in light. */
const bursts: Action = {
  seconds: 1,
  bones: {
    box: [...Array.from({ length: 7 }, (_, i): Key => [i * 0.06, { turn: i % 2 ? 4 : -4 }]), [0.5, { scaleX: 1.16, scaleY: 0.8 }, 'out'], [0.68, { scaleX: 0.94, scaleY: 1.12 }], [1, {}]],
    singer: [[0, {}], [0.5, { scaleX: 1.1, scaleY: 0.84 }, 'out'], [0.8, { y: -90, scaleX: 1.15, scaleY: 1.15 }], [1, { y: -130, scaleX: 0.3, scaleY: 0.3 }]],
    light: [[0, { scaleX: 0.6, scaleY: 0.6 }], [0.5, { scaleX: 0.9, scaleY: 0.9 }, 'out'], [1, { scaleX: 2.6, scaleY: 2.6 }]],
  },
  slots: {
    light: [[0, { alpha: 0 }], [0.5, { alpha: 0.8 }], [0.75, { alpha: 1 }], [1, { alpha: 0 }]],
    singer: [[0, { alpha: 1 }], [0.85, { alpha: 1 }], [1, { alpha: 0 }]],
  },
};

/**
 * Keeps a slot unseen for the whole 1.6 s loop. `hums` takes length and looping from `sings` but
 * replaces its bones and slots altogether, so each visible piece of the box has to be hidden by
 * name; the light needs no entry, since its slot starts at alpha 0.
 */
const nothing = (): [number, { alpha: number }, 'jump'][] => [[0, { alpha: 0 }, 'jump'], [1.6, { alpha: 0 }, 'jump']];
/** Only the notes that rise from a crystal who waits on his stand. */
const hums: Action = {
  ...sings,
  bones: { noteL: floating(14), noteR: floating(-12) },
  slots: { shadow: nothing(), lid: nothing(), singer: nothing(), front: nothing(), noteL: fading(false), noteR: fading(true) },
};

/** The music box of the crystal tower, with a singer for each of its five qualities. */
export function singingBox(): Model {
  // The skins are named baoxiang_1 to baoxiang_5. The first also serves as the model's own rig, so
  // `VOICES` must not fall below 1.
  const skins = Object.fromEntries(Array.from({ length: VOICES }, (_, index) => [`baoxiang_${index + 1}`, rig(index + 1)]));
  return { rig: skins.baoxiang_1!, skins, actions: { ui_baoxiang_gx: sings, ui_baoxiang_sg: hums, ui_baoxiang_dongxiao: bursts, daiji: sings } };
}
