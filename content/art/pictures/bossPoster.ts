import { solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { disc, glow, line, path, svg, within } from '#content/art/draw/shapes';

const EDGE = 'M0 74L720 6V546L0 614Z';
/** Where the boss stands, and where everything points. */
const [X, Y] = [470, 330];

const rays = Array.from({ length: 22 }, (_, i) => {
  const at = (step: number): string => svg`${X + Math.cos((step / 22) * Math.PI * 2) * 800} ${Y + Math.sin((step / 22) * Math.PI * 2) * 800}`;
  return path(svg`M${X} ${Y}L${at(i)}L${at(i + 0.45)}Z`, '#FFB347', 'opacity="0.28"');
}).join('');

const dots = Array.from({ length: 90 }, (_, i) => {
  const [column, row] = [i % 15, Math.floor(i / 15)];
  return disc(column * 26 + (row % 2) * 13, 590 - row * 24 - column * 2.4, 10 - row * 1.5, '#3A0A1E', 'opacity="0.45"');
}).join('');

/** The ground on which a boss is introduced, torn across the screen like a page of a comic. */
const poster: Picture = {
  width: 720,
  height: 620,
  density: 1.5,
  body:
    within(EDGE, path(EDGE, ['#5A0F28', '#B3262E', '#F0702E']) + rays + glow(X, Y, 330, '#FFE27A', 0.85) + dots) +
    line('M0 78L720 10M0 610L720 542', '#3B2236', 16) + line('M0 78L720 10M0 610L720 542', '#FFE27A', 7),
};

/** Under the boss's name. */
const brush: Picture = {
  width: 470,
  height: 110,
  body: solid(path('M8 30Q60 8 150 18T330 12Q430 6 462 26L440 52L464 78Q380 100 250 92T60 100Q20 98 6 84L30 58Z', ['#3E2A5E', '#1E1234'])),
};

export const BOSS_POSTER: Record<string, Picture> = { boss_band: poster, boss_name: brush };
