/*
 * Builds a ball that trembles and bursts open, with a rig for each colour and one set of actions
 * for them all. The closed ball, its two halves, the light and the rays lie around the same
 * middle; at the burst the ball disappears and the halves take its place in the same instant. A
 * further loop keeps only the light and the turning rays, as a backdrop once the ball is gone.
 */
import { glow, group, path, star } from '#content/art/draw/shapes';
import type { Action, Key } from '#content/art/models/Action';
import { SHADOW } from '#content/art/models/lights';
import type { Model } from '#content/art/models/Model';
import type { Part, Rig, Slot } from '#content/art/models/Part';
import { capsule as closed, capsuleCup, capsuleLid } from '#content/art/pictures/toyShop/stuffed';

/** Each ball with the light that comes out of it. */
const SKINS = { lv: '#9AF07A', lan: '#6FC8FF', zi: '#CF8AFF', cheng: '#FFA83E', hong: '#FF6A6A', huang: '#FFE04A' };
const SIZE = 1.5;
const MIDDLE = -63;
/** Light is drawn small and shown large: nobody sees it, and a phone has less to keep. */
const LIGHT = 2;
/**
 * Makes up for the light having been drawn at half size. Light and rays have to get their scale
 * from here: lit(1.3) gives 2.6, which is 1.3 times the intended size.
 */
const lit = (scale: number) => ({ scaleX: scale * LIGHT, scaleY: scale * LIGHT });

function rig(skin: number, light: string): Rig {
  const part = (body: string): Part => ({ area: [-72, -72, 144, 144], body: group(body, { scale: SIZE }) });
  // The 14 points matter to the halo, which turns by 180 degrees in a loop: that is exactly 7
  // points, so the end looks like the start. An odd number of points would make it jump.
  const rays = path(star(0, 0, 198 / LIGHT, 14, 0.5), light, 'opacity="0.75"') + path(star(0, 0, 150 / LIGHT, 14, 0.55), '#FFF8D8', 'opacity="0.6"');
  // Only the shadow and the closed ball are visible at rest. Actions must bring up the other slots
  // themselves.
  const slots: Slot[] = [
    { name: 'shadow', bone: 'shadow', part: SHADOW },
    { name: 'rays', bone: 'rays', part: { area: [-100, -100, 200, 200], body: rays }, alpha: 0 },
    { name: 'light', bone: 'light', part: { area: [-75, -75, 150, 150], body: glow(0, 0, 148 / LIGHT, '#FFF3A8') }, alpha: 0 },
    { name: 'lid', bone: 'lid', part: part(capsuleLid(skin)), alpha: 0 },
    { name: 'cup', bone: 'cup', part: part(capsuleCup(skin)), alpha: 0 },
    { name: 'ball', bone: 'ball', part: part(closed(skin)) },
  ];
  const bones = [
    { name: 'shadow', x: 0, y: 0 }, { name: 'rays', x: 0, y: MIDDLE }, { name: 'light', x: 0, y: MIDDLE },
    { name: 'lid', x: 0, y: MIDDLE }, { name: 'cup', x: 0, y: MIDDLE }, { name: 'ball', x: 0, y: MIDDLE },
  ];
  return { build: 'capsule', bones, slots, width: 130, height: 130 };
}

/**
 * A 'jump' on every key holds a value until the next one, so things switch on and off without a
 * fade.
 */
const shown = (keys: [at: number, alpha: number][]) => keys.map(([at, alpha]): [number, { alpha: number }, 'jump'] => [at, { alpha }, 'jump']);

/** It falls down if it comes from above, trembles more and more, and bursts open. */
function opening(pops: number, falls: boolean): Action {
  const end = pops + 0.5;
  const lands = falls ? 0.3 : 0;
  // The first tremor comes 0.2 s after landing, and the 0.25 taken off leaves room for the squeeze
  // at 0.05 s before the burst. With `pops` 1.45 and a fall that gives 12 tremors, from 0.5 to
  // 1.27 s; with 0.5 and no fall it gives 3. The keys therefore stay in order of time.
  const trembling = Array.from({ length: Math.floor((pops - lands - 0.25) / 0.07) }, (_, i): Key =>
    [lands + 0.2 + i * 0.07, { turn: (i % 2 ? 1 : -1) * (3 + i * 0.9), scaleX: 1 + i * 0.008, scaleY: 1 + i * 0.008 }]);
  // The bounce is over 0.17 s after landing, before the first tremor at 0.2.
  const falling: Key[] = falls ? [[0, { y: -700 }, 'in'], [lands, {}], [lands + 0.07, { y: 12, scaleX: 1.2, scaleY: 0.78 }], [lands + 0.17, {}]] : [[0, {}]];
  return {
    seconds: end,
    bones: {
      ball: [...falling, ...trembling, [pops - 0.05, { scaleX: 1.18, scaleY: 0.84 }], [pops, { scaleX: 0.94, scaleY: 1.14 }], [end, {}]],
      lid: [[0, {}], [pops, {}, 'out'], [end, { x: 90, y: -260, turn: 150 }]],
      cup: [[0, {}], [pops, { scaleX: 1.15, scaleY: 0.85 }], [pops + 0.15, {}], [end, {}]],
      light: [[0, lit(0.3)], [pops - 0.1, lit(0.7), 'out'], [end, lit(2.4)]],
      rays: [[0, lit(0.2)], [pops, lit(0.2), 'out'], [end, { ...lit(1.3), turn: 40 }]],
    },
    slots: {
      ball: shown([[0, 1], [pops, 0], [end, 0]]),
      lid: [[0, { alpha: 0 }, 'jump'], [pops, { alpha: 1 }], [end, { alpha: 0 }]],
      cup: [[0, { alpha: 0 }, 'jump'], [pops, { alpha: 1 }], [end - 0.15, { alpha: 1 }], [end, { alpha: 0 }]],
      light: [[0, { alpha: 0 }], [lands, { alpha: 0 }], [pops, { alpha: 1 }], [end, { alpha: 0 }]],
      rays: [[0, { alpha: 0 }, 'jump'], [pops, { alpha: 1 }], [end, { alpha: 0 }]],
      shadow: shown([[0, 1], [pops, 0], [end, 0]]),
    },
  };
}

/** Light behind the toy that has come out. */
const halo: Action = {
  seconds: 8,
  loop: true,
  bones: {
    rays: [[0, lit(1.3), 'line'], [8, { ...lit(1.3), turn: 180 }]],
    light: [[0, lit(1.5)], [4, lit(1.8)], [8, lit(1.5)]],
  },
  slots: { ball: shown([[0, 0], [8, 0]]), shadow: shown([[0, 0], [8, 0]]), rays: shown([[0, 1], [8, 1]]), light: shown([[0, 1], [8, 1]]) },
};

const wait: Action = { seconds: 1.6, loop: true, bones: { ball: [[0, {}], [0.8, { scaleX: 1.03, scaleY: 0.96 }], [1.6, {}]] } };

/** What a toy comes in, in the colour of its quality. */
export function capsule(): Model {
  // The order of SKINS counts, for the position plus one is the number of the ball's picture: lv
  // is 1, lan 2, huang 6. A colour put in between would shift the pictures of those after it.
  const skins = Object.fromEntries(Object.entries(SKINS).map(([color, light], index) => [`ui_hdxwj_${color}`, rig(index + 1, light)]));
  // ui_hdxwj_zi is the name of a skin and also of an action, the one in which the ball drops in
  // from above. The two live in separate tables.
  return { rig: skins.ui_hdxwj_lan!, skins, actions: { ui_hdxwj_zi: opening(1.45, true), ui_hdxw_xunhuan: halo, daiji: wait, kai: opening(0.5, false) } };
}
