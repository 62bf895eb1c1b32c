import { solid } from '#content/art/draw/finish';
import { box, disc, line, path, ring, within } from '#content/art/draw/shapes';
import type { Part } from '#content/art/models/Part';

/** Of one of the joints that let the rod bend. */
export const REACH = 42;

/** Drawn upwards from their joints, each thinner than the one before. */
export const ROD: readonly Part[] = [
  { body: solid(box(-3.4, -REACH - 2, 6.8, REACH + 4, 3, ['#FFD27A', '#D98A3A']), line('M-4 -14H4M-4 -34H4', '#8A4F1E', 2.6)) +
    solid(box(-5.6, -6, 11.2, 34, 5, '#3A7D6B'), line('M-5 4H5M-5 12H5M-5 20H5', '#24564A', 2)) +
    solid(disc(10, -6, 9, ['#FFF0A8', '#E0A03A']), disc(10, -6, 3.4, '#B3621A'), { border: 2 }) },
  ...[2.9, 2.3, 1.7].map((width): Part => ({ body: solid(box(-width, -REACH - 2, width * 2, REACH + 4, width, '#F0B45A'), line(`M${-width} -22H${width}`, '#8A4F1E', 2.2), { border: 1.8 }) })),
];

const drop = 'M0 -34C22 -24 22 12 0 26C-22 12 -22 -24 0 -34Z';

/** Half of it is under water while it waits. */
export const FLOAT: Part = {
  body: line('M0 -46V34', '#8A5634', 5) + solid(path(drop, '#fff'), within(drop, box(-30, -40, 60, 36, 0, '#F2483C') + box(-30, -5, 60, 5, 0, '#3B2236'))),
};

export const RIPPLE: Part = { area: [-50, -16, 100, 32], body: `<g transform="scale(1 0.28)">${ring(0, 0, 44, '#F2FFFB', 6)}</g>` };
export const DROP: Part = { area: [-8, -18, 16, 28], body: path('M0 -16Q7 -3 7 1A7 7 0 0 1 -7 1Q-7 -3 0 -16Z', ['#FFFFFF', '#9FE8F0'], 'stroke="#2A6A9A" stroke-width="1.6"') };
/** Pops up over the head when something bites. */
export const SURPRISE: Part = {
  area: [-22, -50, 44, 60],
  body: solid(path('M-9 -46H9L5 -14H-5Z', ['#FFF3A0', '#FF8A3A']) + disc(0, -3, 6.4, '#FF8A3A'), '', { border: 3.4 }),
};
