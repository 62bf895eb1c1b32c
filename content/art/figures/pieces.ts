/*
 * Small building blocks for figures, nearly all of which return markup as a string. There is no
 * shared state: pieces are joined with `+`, and what comes later in the string is painted over
 * what came before. Most shapes are drawn around 0, 0 and then moved, turned or scaled by `group`;
 * those without x and y, such as `stick`, `flask` and `water`, leave the placing to the caller. In
 * `form`, the caller's finish is spread last and so wins over the defaults.
 */
import { shade } from '#content/art/draw/color';
import { type Finish, solid } from '#content/art/draw/finish';
import { box, disc, type Fill, group, line, oval, path, radiant, within } from '#content/art/draw/shapes';
import { DARK, GOLD, LEAF, WOOD, YELLOW } from '#content/art/figures/colors';

/** The same piece on both sides. */
export const pair = (piece: string, x: number, y: number, turn = 0, scale = 1) =>
  group(piece, { x: -x, y, turn: -turn, scale, scaleX: -1 }) + group(piece, { x, y, turn, scale });

/** A body whose details end at its rim. */
export const form = (outline: string, fill: Fill, detail = '', finish: Finish = {}) =>
  solid(path(outline, fill), detail && within(outline, detail), { light: 'litHead', border: 2.6, ...finish });

/** Lines as the pen draws them on faces. */
export const inked = (d: string, width = 2.8, color = DARK) => line(d, color, width);

export const shine = (x: number, y: number, radius: number, color = '#FFF3A8') =>
  disc(x, y, radius, radiant(`${color}/0.9`, `${color}/0.5/0.5`, `${color}/0`));

/**
 * The stem end lies at 0, 0 and the tip at y -36, so `turn` swings the leaf around its stem.
 */
export const leaf = (x: number, y: number, turn: number, scale = 1, color = LEAF) =>
  group(path('M0 0C-11 -8 -9 -26 0 -36C9 -26 11 -8 0 0Z', color), { x, y, turn, scale });

/**
 * Five petals stand 72 degrees apart, each reaching from the middle to 12 units out. The heart
 * comes last, to cover the spot where they meet.
 */
export const flower = (x: number, y: number, scale: number, petals = '#FFB0C4', heart = YELLOW) =>
  group([0, 72, 144, 216, 288].map((turn) => group(oval(0, -6, 4.6, 6, petals), { turn })).join('') + disc(0, 0, 3.8, heart), {
    x,
    y,
    scale,
  });

/**
 * Both outer puffs and the box end at y 14, which gives the cloud its level underside.
 */
export const cloudlet = (x: number, y: number, scale: number, color = '#fff') =>
  group(disc(-15, 3, 11, color) + disc(0, -4, 15, color) + disc(16, 2, 12, color) + box(-24, 2, 50, 12, 6, color), {
    x,
    y,
    scale,
  });

/** A four-pointed twinkle with hollow sides. */
export function twinkle(x: number, y: number, radius: number, fill = '#fff'): string {
  // Places the control points of the four sides. With radius 10, k is 1.2, so the upper right side
  // runs from 0, -10 to 10, 0 and is pulled towards 1.2, -1.2. At a factor of 0.5 the sides would
  // be straight.
  const k = radius * 0.12;
  const star = `M0 ${-radius}Q${k} ${-k} ${radius} 0Q${k} ${k} 0 ${radius}Q${-k} ${k} ${-radius} 0Q${-k} ${-k} 0 ${-radius}Z`;
  return group(path(star, fill), { x, y });
}

/**
 * `top` and `low` are heights with up being negative, so the defaults give a length of 34 + 62 =
 * 96. `top` must stay the smaller one.
 */
export const stick = (top = -62, low = 34, width = 7, color: Fill = WOOD) =>
  box(-width / 2, top, width, low - top, width / 2, color);
export const coin = (x: number, y: number, radius: number) => disc(x, y, radius, GOLD) + disc(x, y, radius * 0.62, '#FFE98A');
export const glass = (color: string): Fill => [shade(color, 0.75), shade(color, 0.25), color];

export type Spot = readonly [x: number, y: number, rx: number, ry?: number];
/**
 * A spot of three numbers is a circle, since `ry` falls back to `rx`.
 */
export const spots = (color: string, list: readonly Spot[], more = '') =>
  list.map(([x, y, rx, ry = rx]) => oval(x, y, rx, ry, color, more)).join('');

export const paw = (x: number, y: number, scale: number, color: string) =>
  group(
    oval(0, 3, 6, 5, color) +
      disc(-7, -2, 2.7, color) +
      disc(-2.6, -6, 2.8, color) +
      disc(2.6, -6, 2.8, color) +
      disc(7, -2, 2.7, color),
    {
      x,
      y,
      scale,
    },
  );

export const flask = (color: string) =>
  solid(
    path('M-6 -30H6V-20C18 -14 22 0 14 10H-14C-22 0 -18 -14 -6 -20Z', '#E6F6FF') + box(-8, -34, 16, 6, 2, '#B98A5A'),
    path('M-17 -6Q0 -12 17 -6Q18 4 12 8H-12Q-18 4 -17 -6Z', color) +
      disc(-5, -1, 2.6, '#fff', 'opacity=".8"') +
      disc(5, 3, 1.8, '#fff', 'opacity=".8"'),
    { border: 2 },
  );

export const water = () =>
  solid(
    path('M0 -58C14 -36 22 -28 22 -14C22 0 12 8 0 8C-12 8 -22 0 -22 -14C-22 -28 -14 -36 0 -58Z', glass('#2E8BF0')),
    oval(-8, -16, 4, 8, '#fff', 'opacity=".85"'),
  );
