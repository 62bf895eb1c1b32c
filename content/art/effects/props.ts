/*
 * Turns an effect's name into a simple animated object, or into null if no pattern fits.
 * `thingModel` finds the picture in `THINGS`, sets it in a rig of shadow, light and body, and adds
 * actions that move those bones by name. The actions are shared constants or come from `breathe`,
 * so they suit whichever picture is chosen.
 */
import { thing } from '#content/art/draw/icons';
import { glow } from '#content/art/draw/shapes';
import type { Action, Key } from '#content/art/models/Action';
import type { Model } from '#content/art/models/Model';
import { SHADOW } from '#content/art/models/lights';
import type { Part, Rig } from '#content/art/models/Part';

/** A thing that stands on the ground and can shake, jump and burst open. */
function propRig(build: string, figure: Part, size = 130): Rig {
  // Its slot starts with `alpha` 0, so the light is seen just in actions that have keys for it,
  // such as `shine` and `open`.
  const light: Part = { area: [-110, -110, 220, 220], body: glow(0, 0, 108, '#FFF3A8') };
  return {
    build,
    bones: [
      { name: 'shadow', x: 0, y: 0 },
      { name: 'light', x: 0, y: -50 },
      { name: 'body', x: 0, y: 0 },
    ],
    slots: [
      { name: 'shadow', bone: 'shadow', part: SHADOW },
      { name: 'light', bone: 'light', part: light, alpha: 0 },
      { name: 'body', bone: 'body', part: figure },
    ],
    width: size,
    height: size,
  };
}

/**
 * Begins and ends at rest, so the loop closes without a jump. `breathe(1.8)` is widest and
 * flattest at 0.9.
 */
export const breathe = (seconds: number): Action => ({
  seconds,
  loop: true,
  bones: {
    body: [
      [0, {}],
      [seconds / 2, { scaleX: 1.03, scaleY: 0.96 }],
      [seconds, {}],
    ],
  },
});

/**
 * The times of the light's keys are tied to the 1.6 passed to `breathe`; change them together.
 */
export const shine: Action = {
  ...breathe(1.6),
  slots: {
    light: [
      [0, { alpha: 0.5 }],
      [0.8, { alpha: 1 }],
      [1.6, { alpha: 0.5 }],
    ],
  },
};

/** Trembles, leaps and vanishes in light. */
export const open: Action = {
  seconds: 1.3,
  bones: {
    body: [
      ...Array.from({ length: 8 }, (_, i): Key => [i * 0.07, { turn: i % 2 ? 7 : -7 }]),
      [0.6, { scaleX: 1.15, scaleY: 0.75 }, 'out'],
      [0.85, { y: -50, scaleX: 0.95, scaleY: 1.15 }, 'in'],
      [1.05, { scaleX: 1.25, scaleY: 0.9 }],
      [1.3, { scaleX: 1.5, scaleY: 1.5 }],
    ],
    light: [
      [0, { scaleX: 0.3, scaleY: 0.3 }],
      [0.85, { scaleX: 0.6, scaleY: 0.6 }, 'out'],
      [1.3, { scaleX: 2, scaleY: 2 }],
    ],
  },
  slots: {
    light: [
      [0, { alpha: 0 }],
      [0.6, { alpha: 0.6 }],
      [1.05, { alpha: 1 }],
      [1.3, { alpha: 0 }],
    ],
    body: [
      [0, { alpha: 1 }],
      [1.05, { alpha: 1 }],
      [1.3, { alpha: 0 }],
    ],
  },
};

/** Trembles as if something worked inside. */
export const shake: Action = {
  seconds: 1.1,
  bones: {
    body: [...Array.from({ length: 14 }, (_, i): Key => [i * 0.07, { turn: i % 2 ? 2.5 : -2.5, y: i % 2 ? -4 : 0 }]), [1.1, {}]],
  },
};

/**
 * Stands the picture on the ground with its lower edge at y 6: at size 120 it reaches from -114 to
 * 6, with its middle at -54.
 */
const object = (name: string, size = 120): Part => ({
  area: [-size / 2, -size + 6, size, size],
  body: thing(name, 0, 6 - size / 2, size),
});

/**
 * The first match wins, so narrow patterns must stand before wide ones: 'ui_cj2' has to meet its
 * own line before `^ui_cj`, which would fit it too. `once` makes the object burst open under its
 * own name instead of breathing.
 */
const THINGS: [pattern: RegExp, thing: string, once?: true][] = [
  [/feiwen/, 'face-blowing-a-kiss'],
  [/xianhua/, 'bouquet'],
  [/yanhua/, 'fireworks'],
  [/paoche/, 'racing-car'],
  [/huojian/, 'rocket'],
  [/^ui_zadan/, 'egg', true],
  [/^ui_cj2|^ui_cj4|^ui_cj5_xf2/, 'framed-picture'],
  [/^ui_cj/, 'couch-and-lamp'],
  [/^ui_ljt/, 'wastebasket'],
  [/^ui_yun/, 'cloud'],
  [/kejizhongxin_zhanshi/, 'crossed-swords'],
  [/kejizhongxin_tanke/, 'shield'],
  [/kejizhongxin_ck/, 'dagger'],
  [/kejizhongxin_fashi/, 'crystal-ball'],
  [/kejizhongxin_fuzhu/, 'sparkling-heart'],
  [/kejizhongxin_youxia/, 'bow-and-arrow'],
  [/^common_ta/, 'castle'],
  [/^common_sj/, 'crystal-ball'],
  [/^common_tou/, 'dog-face'],
  [/shouzhi/, 'backhand-index-pointing-up'],
];

/** Furniture is used in each other's places. */
const FURNITURE = ['ui_cj', 'ui_cj2', 'ui_cj3', 'ui_cj4', 'ui_cj5_xf', 'ui_cj5_xf2', 'ui_ljt', 'ui_ljt2', 'ui_ljt_qj'];

/** A thing that moves under the name of an effect, if the name speaks of one. */
export function thingModel(name: string): Model | null {
  const found = THINGS.find(([pattern]) => pattern.test(name));
  if (!found) return null;
  const [, figure, once] = found;
  // A name from the list gets an action for each name in it, so one piece of furniture can play
  // the movement asked of another. Other names get none of these.
  const furniture = FURNITURE.includes(name) ? FURNITURE : [];
  // Later keys replace earlier ones, so the entry for `name` must stay last to win over a
  // furniture action or a default of the same name.
  const actions: Record<string, Action> = {
    ...Object.fromEntries(furniture.map((action) => [action, /_(?:xf|qj)/.test(action) ? open : breathe(1.8)])),
    daiji: breathe(1.6),
    daiji1: shine,
    daiji2: shine,
    default: breathe(1),
    [name]: once ? open : name.endsWith('_03') ? shine : breathe(1.8),
  };
  return { rig: propRig(`prop_${name}`, object(figure)), actions };
}
