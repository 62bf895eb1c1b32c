/*
 * Draws right wings that reach up and outwards from the shoulder. Feathered ones come from
 * `plumage`, which turns a few numbers and colours for each row into overlapping feathers; `bat`
 * and `butterfly` are drawn by hand. Rows are painted in the order given, so the long feathers go
 * first and the short ones then cover their roots.
 */
import { solid } from '#content/art/draw/finish';
import { disc, each, group, line, path, svg } from '#content/art/draw/shapes';

/**
 * The count has to be at least 2, as the feathers are spread by a division by count - 1.
 */
type Feathers = [count: number, longest: number, colors: string[]];

/** Rows of feathers along a bone that points up and out; the outermost is the longest. */
const plumage = (...rows: Feathers[]) =>
  each(rows, (count, longest, colors) => {
    const feathers = Array.from({ length: count }, (_, i) => {
      // Runs from 1 at the shoulder to 0 at the outer end of the bone.
      const place = 1 - i / (count - 1);
      // With a longest of 92, the innermost feather measures 92 * 0.58, about 53, and the
      // outermost the full 92. The sign is negative because up is negative y.
      const tip = -longest * (1 - place * 0.42);
      const shape = svg`M-7 4C-15 ${tip * 0.45} -12 ${tip * 0.82} 3 ${tip}C12 ${tip * 0.8} 13 ${tip * 0.4} 7 4Z`;
      // The root moves from 4, 8 to 38, -22 while the turn falls from 114 to 30 degrees: the inner
      // feathers hang down, the outer ones point up.
      return group(path(shape, colors), { x: 4 + 34 * (1 - place), y: 8 - 30 * (1 - place), turn: 30 + place * 84 });
    });
    return solid(feathers.join(''));
  });

/** Right wings; the shoulder lies at 0, 0. */
export const WINGS = {
  fire: () => plumage([7, 92, ['#FFB63E', '#F2502A', '#B3203A']], [5, 60, ['#FFF0A0', '#FFB02E', '#F2702A']]),
  eagle: () => plumage([6, 72, ['#FFF1DA', '#C99A6A', '#8A5A3C']], [4, 44, ['#A8734C', '#7A4B30']]),
  swan: () => plumage([6, 66, ['#FFFFFF', '#F2F4FF', '#D9DCF2']], [4, 42, ['#FFFFFF', '#F6F0FF']]),
  bat: () =>
    solid(
      path('M0 2C10 -30 40 -54 82 -54C74 -42 78 -30 88 -20C72 -20 64 -12 64 2C52 -8 40 -4 36 8C26 0 12 4 0 12Z', '#8A5FC8'),
      line('M4 2C24 -26 48 -44 78 -52M18 -16C34 -20 54 -18 64 -2M10 -6C22 -6 32 -2 36 6', '#4F3388', 3.4),
    ),
  butterfly: () =>
    solid(
      path('M0 4C-2 -46 36 -96 84 -88C112 -78 100 -28 62 -10C40 0 16 10 0 4Z', ['#FFC24A', '#F0743A', '#D9424E']) +
        path('M0 2C24 -4 66 4 70 32C70 56 38 62 20 40C8 26 0 14 0 2Z', '#B45AE8'),
      path('M14 -10C18 -42 44 -70 74 -68C86 -58 74 -32 50 -20C34 -12 20 -8 14 -10Z', '#FFE27A') +
        disc(82, -70, 6, '#fff') +
        disc(92, -54, 4.5, '#fff') +
        disc(48, 32, 9, '#FFD2F0') +
        line('M8 -2C22 -26 42 -48 66 -58', '#F0743A', 3),
    ),
} satisfies Record<string, () => string>;
