/*
 * Three white pictures that serve as backgrounds, kept in a table by name: a flat patch, a
 * vertical fade and a pattern of faint paw prints.
 */
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, group, oval } from '#content/art/draw/shapes';
import { WIDTH } from '#content/art/scenes/air';
import { times } from '#content/art/scenes/chance';

/** What pages lie on. It comes white, and each page gives it its colours. */

const TALL = 820;
const paw = oval(0, 9, 15, 13, '#fff') + [[-20, -5], [-8, -17], [8, -17], [20, -5]].map(([x, y]) => disc(x!, y!, 6.5, '#fff')).join('');

/**
 * Thirty prints make five rows of six, 126 apart. Odd rows shift by 60, so print 6 starts at x
 * 110, y 240.
 */
export const GROUNDS: Record<string, Picture> = {
  'activity/new_ui/hub/paint': { width: 16, height: 16, density: 1, body: box(0, 0, 16, 16, 0, '#fff') },
  'activity/new_ui/hub/fade': { width: 16, height: 256, density: 1, body: box(0, 0, 16, 256, 0, ['#fff', '#fff/0']) },
  'activity/new_ui/hub/paws': {
    width: WIDTH, height: TALL, density: 1,
    body: times(30, (i) => group(paw, { x: 50 + (i % 6) * 126 + (Math.floor(i / 6) % 2) * 60, y: 70 + Math.floor(i / 6) * 170, turn: i * 17, opacity: 0.06 })),
  },
};
