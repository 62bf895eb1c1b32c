/*
 * Draws small goods as SVG strings around their own origin and turns each into a picture of 80 by
 * 80. The drawing functions do not depend on that size: `item` scales a body and moves it into
 * place. Two of them are exported as bare strings, so a larger drawing can take them at a scale of
 * its own.
 */
import { emblem } from '#content/art/draw/icons';
import { solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, each, group, line, oval, path } from '#content/art/draw/shapes';
import { paw } from '#content/art/pictures/town';

// What the events take for a roll, a race and a crossing.

type Dots = readonly (readonly [x: number, y: number])[];
const GRAINS: Dots = [[-34, 4], [-18, 36], [-40, 26], [24, 40], [40, 8], [14, 22], [-8, -50], [26, -30]];

/** A lump of sugar, seen from a corner. `pips` lie on it: the die is one, too. */
export const sugar = (pips = ''): string => solid(
  path('M-52 -28L0 -58L52 -28V30L0 60L-52 30Z', '#fff', 'stroke="#fff" stroke-width="8" stroke-linejoin="round"'),
  path('M-56 -28L0 4V64L-56 32Z', '#F3E3EE') + path('M56 -28L0 4V64L56 32Z', '#D6BFDC') + path('M-56 -28L0 -62L56 -28L0 4Z', '#FFFFFF') +
    line('M-52 -27L0 3L52 -27M0 3V60', '#fff', 4) + GRAINS.map(([x, y]) => box(x, y, 4, 4, 1, '#fff', 'opacity="0.9"')).join('') + pips,
  { border: 4, light: 'litHead' },
);

/**
 * The sticks come before the box, which then hides their lower ends: the middle stick runs from
 * -54 to 8, and the box begins at -14.
 */
export const matches = (): string => solid(
  each([[-14, -52, -12], [2, -56, 0], [17, -52, 12]], (x: number, y: number, turn: number) =>
    group(box(-3.5, y + 2, 7, 62, 2, '#F0CD96') + oval(0, y, 7, 9, '#F2483C'), { x, turn })) +
    box(-32, -14, 64, 48, 6, ['#5AABF5', '#2F6FB5']),
  box(-32, 20, 64, 14, 0, '#5A3413') + paw(0, 4, 24, '#FFF3D9'),
  { border: 3.4 },
);

/**
 * The blue part repeats the paper's left edge with its notch of radius 9, so both paths have to
 * change together.
 */
const shipTicket = (): string => group(solid(
  path('M-50 -28H50V-9A9 9 0 0 0 50 9V28H-50V9A9 9 0 0 0 -50 -9Z', ['#FFF8E6', '#F2DDB4']),
  path('M-50 -28H18V28H-50V9A9 9 0 0 0 -50 -9Z', ['#4FA8F0', '#2464B8']) + emblem('anchor', -15, 0, 42) + line('M18 -24V24', '#C79A62', 3, 'stroke-dasharray="5 7"') +
    disc(34, -10, 4, '#F2483C') + line('M28 4H42M28 14H42', '#C79A62', 4),
  { border: 4 },
), { turn: -14 });

/**
 * `y` is where the body's origin lands. The matches reach 65 up but 34 down, so they take 48: 48 -
 * 65 * 0.74 is about 0, the upper edge.
 */
const item = (body: string, scale: number, y = 40): Picture => ({ width: 80, height: 80, body: group(body, { x: 40, y, scale }) });

export const EVENT_MONEY: Record<string, Picture> = {
  'shuzhi/item_sugar-cube': item(sugar(), 0.56),
  'shuzhi/item_matchbox': item(matches(), 0.74, 48),
  'shuzhi/item_ship-ticket': item(shipTicket(), 0.7),
};
