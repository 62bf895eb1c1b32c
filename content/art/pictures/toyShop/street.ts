/*
 * Draws the tall night background of the toy shop: sky, stars, two rows of houses, pavement and
 * garlands, painted from back to front. The paler row of houses comes first and the darker, lower
 * one covers it.
 */
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, oval, radiant } from '#content/art/draw/shapes';
import { hazy } from '#content/art/scenes/air';
import { garland } from '#content/art/scenes/borders';
import { between, scatter, times } from '#content/art/scenes/chance';

const [WIDTH, HEIGHT] = [720, 1680];
const GROUND = 1240;

/**
 * Seven houses of width 112 stand 116 apart, from x -50 to 758, and so fill the picture beyond
 * both sides. Here salt selects the set of heights and lit windows, which is why each row has its
 * own.
 */
function houses(color: string, salt: number, low: number, high: number, opacity: number): string {
  return times(7, (i) => {
    const [x, height] = [i * 116 - 50, between(i, salt, low, high)];
    const top = GROUND - height;
    const windows = times(8, (pane) => {
      // Two columns of four. The lowest pane ends 266 below the top, so in a house only 240 high
      // it would pass GROUND by 26; the pavement, painted afterwards, covers that.
      const [px, py] = [x + 20 + (pane % 2) * 46, top + 40 + Math.floor(pane / 2) * 64];
      // Eight numbers are set aside per house, so pane 3 of house 2 asks for 19 and no two windows
      // of a row share one.
      return scatter(i * 8 + pane, salt) > 0.45 ? box(px, py, 26, 34, 4, '#FFC862') : '';
    });
    return `<g opacity="${opacity}">${box(x, top, 112, height, 6, color)}<path d="M${x - 8} ${top + 4}L${x + 56} ${top - 44}L${x + 120} ${top + 4}Z" fill="${color}"/>${windows}</g>`;
  });
}

/** The town at night, with the light of the machines on its pavement. */
export const street: Picture = {
  width: WIDTH, height: HEIGHT, density: 1,
  body: box(0, 0, WIDTH, HEIGHT, 0, ['#161452', '#2E2478', '#6A3E9A', '#8A4A94']) +
    times(60, (i) => disc(scatter(i, 1) * WIDTH, scatter(i, 2) * 700, 0.8 + scatter(i, 3) * 1.6, '#fff', `opacity="${0.3 + scatter(i, 4) * 0.6}"`)) +
    hazy(houses('#3A2E80', 5, 380, 620, 0.8) + houses('#2A2262', 9, 240, 460, 1), 3) +
    box(0, GROUND, WIDTH, HEIGHT - GROUND, 0, ['#3F337E', '#1E1A50']) +
    oval(360, GROUND + 70, 460, 130, radiant('#FFB0E0/0.85', '#C86AF0/0.35/0.5', '#C86AF0/0')) +
    garland([-40, 250], [400, 180], 40, 5, 1) + garland([330, 190], [770, 260], 40, 5, 1),
};
