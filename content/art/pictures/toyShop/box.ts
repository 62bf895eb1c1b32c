/*
 * Draws the cartons of the toy shop, one per toy colour, and three small props: a shelf board, a
 * rug and a heart. The cartons share a single drawing that takes three tones of a colour, while
 * the props are fixed pictures. All of them end up in one record, keyed by the full path of the
 * picture.
 */
import { shade } from '#content/art/draw/color';
import { solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, each, glow, group, line, oval, path, star, within } from '#content/art/draw/shapes';
import { times } from '#content/art/scenes/chance';

// Each toy comes in a box of its colour, whose window shows it.

const [WIDTH, HEIGHT] = [620, 316];
/**
 * Only the bottom edge follows HEIGHT; the other numbers, such as the raised grip between x 222
 * and 398, are fixed and centred on 310, half of WIDTH.
 */
const CARTON = `M30 40H214Q222 6 250 6H370Q398 6 406 40H590Q616 40 616 68V${HEIGHT}H4V68Q4 40 30 40Z`;
const WINDOW = 'M58 76H240Q262 76 262 98V274Q262 296 240 296H58Q36 296 36 274V98Q36 76 58 76Z';

function carton(light: string, body: string, dark: string): Picture {
  // The rays leave from (149, 186), the middle of WINDOW. Their reach of 640 exceeds the distance
  // to the farthest corner of the carton, about 500, so no ray ends in sight; within cuts off the
  // rest.
  const rays = times(20, (i) => {
    const at = (turn: number): string => `${Math.round(149 + Math.cos(turn) * 640)} ${Math.round(186 + Math.sin(turn) * 640)}`;
    return path(`M149 186L${at((i / 20) * Math.PI * 2 - 0.08)}L${at((i / 20) * Math.PI * 2 + 0.08)}Z`, '#fff', 'opacity="0.13"');
  });
  const stars = each([[590, 92, 20], [560, 268, 26], [312, 284, 14], [440, 70, 12]], (x: number, y: number, size: number) => path(star(x, y, size, 5, 0.55, 0.3), light, 'opacity="0.5"'));
  const hole = path('M262 26H358Q368 26 368 34Q368 42 358 42H336Q332 52 310 52Q288 52 284 42H262Q252 42 252 34Q252 26 262 26Z', '#2A1A3A', 'opacity="0.75"');
  const front = path(CARTON, [light, body, dark]) + within(CARTON, rays + stars) + line('M34 50H200', '#fff', 5, 'opacity="0.55"');
  // The shelf reaches down to y 302, past the lower edge of the window at 296, and relies on the
  // clipping in inside to be cut to the rounded corners.
  const shelf = box(36, 262, 226, 40, 0, shade(dark, -0.2)) + box(36, 258, 226, 8, 0, light);
  const inside = path(WINDOW, [shade(dark, -0.45), shade(dark, -0.1)]) + within(WINDOW, glow(149, 180, 130, light, 0.9) + shelf + oval(149, 268, 70, 9, '#1A0C2A', 'opacity="0.45"'));
  // The streaks are clipped to the window, but the frame is drawn outside the clip, which would
  // otherwise cut away the outer half of its stroke.
  const pane = within(WINDOW, path('M60 70H110L40 230V110Z', '#fff', 'opacity="0.25"') + path('M128 70H146L40 300H36V270Z', '#fff', 'opacity="0.14"')) +
    path(WINDOW, 'none', 'stroke="#fff" stroke-width="5" opacity="0.85"');
  return { width: WIDTH, height: HEIGHT, density: 1.5, body: solid(front, hole + inside + pane, { border: 4 }) };
}

/** By the colour of the toy. */
const CARTONS: [color: number, light: string, body: string, dark: string][] = [
  [3, '#A8DCFF', '#4FA3F0', '#2A6FC8'], [4, '#E0C0FF', '#A569EC', '#6E38B8'], [5, '#FFD79A', '#FF9A3C', '#D9650F'], [6, '#FFB0A0', '#F0504A', '#B02440'],
];

/** What the toys of a hero's shelf stand on. */
const board: Picture = {
  width: 148, height: 34,
  body: solid(box(3, 3, 142, 20, 5, ['#D99A5C', '#B3703A']), box(3, 3, 142, 6, 2, '#FFD9A0') + disc(16, 15, 2.6, '#7A4418') + disc(132, 15, 2.6, '#7A4418'), { border: 3 }),
};

/** Where one stands to try a toy. */
const rug: Picture = {
  width: 280, height: 84,
  body: solid(oval(140, 42, 134, 36, ['#FF9AC8', '#D8508E']), oval(140, 41, 112, 28, 'none', 'stroke="#FFF3D9" stroke-width="4" stroke-dasharray="12 9"'), { border: 3.4 }),
};

/** Likes it. */
const heart: Picture = {
  width: 56, height: 52,
  body: solid(group(path('M0 18C-26 2 -24 -20 -10 -20C-3 -20 0 -14 0 -11C0 -14 3 -20 10 -20C24 -20 26 2 0 18Z', ['#FF9AB0', '#F0406A']), { x: 28, y: 27 }),
    oval(18, 18, 5, 3.5, '#fff', 'opacity="0.9"'), { border: 3 }),
};

/**
 * The number in a CARTONS row becomes the end of the key and the other three values become the
 * arguments of carton: the row with 3 gives toyMain/new_ui/box_3. Colours other than 3 to 6 have
 * no entry.
 */
export const TOY_BOXES: Record<string, Picture> = {
  ...Object.fromEntries(CARTONS.map(([color, ...look]) => [`toyMain/new_ui/box_${color}`, carton(...look)])),
  'toyMain/new_ui/board': board,
  'toyMain/new_ui/heart': heart,
  'toyMain/new_ui/rug': rug,
};
