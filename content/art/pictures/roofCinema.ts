/*
 * Draws an open-air cinema in three separate pictures: the roof by night, the sheet and the beam
 * of light. The roof is layered from back to front, with sky, stars, hazy houses, chimneys and
 * rope before the tiled floor. Its helpers turn an index into a place, a size or a lit window, and
 * their markup is joined into one body. The beam widens to 640 at its top, the same width as the
 * sheet.
 */
import { solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, glow, group, line, oval, path, radiant, svg } from '#content/art/draw/shapes';
import { hazy, HEIGHT, WIDTH } from '#content/art/scenes/air';
import { between, scatter, times } from '#content/art/scenes/chance';

/** Films are shown on a roof: the town's largest bed sheet hangs between two chimneys. */

/** How far the picture reaches above a screen of 1280. */
const ABOVE = (HEIGHT - 1280) / 2;

/**
 * Nine of these fill the row: one starts every 84, so the walls run from -20 to 728.
 */
const house = (i: number): string => {
  const [x, tall] = [i * 84 - 20, between(i, 31, 60, 150)];
  // The height is taken off 800 while the wall is drawn `tall + 60` high, so every house ends at
  // 860 whatever its height.
  const top = 800 - tall;
  // Four windows in two columns and two rows: w = 3 lies at x + 44 and top + 52. The scattered
  // number only decides whether a window is bright or nearly dark.
  const windows = times(4, (w) => box(x + 12 + (w % 2) * 32, top + 18 + Math.floor(w / 2) * 34, 18, 20, 3, '#FFD36A', `opacity="${scatter(i, w) > 0.45 ? 0.95 : 0.18}"`));
  return path(svg`M${x - 8} ${top}L${x + 36} ${top - 34}L${x + 84} ${top}Z`, '#463A86') + box(x, top, 76, tall + 60, 0, ['#5A4A9A', '#3E3478']) + windows;
};

/**
 * The cap is drawn after the shaft and covers its top end, standing out by 12 on either side. The
 * 14 joints run from 290 to 810, inside the shaft.
 */
const chimney = (x: number): string =>
  solid(box(x - 34, 250, 68, 600, 6, ['#D98A6A', '#A85A4E']), times(14, (i) => line(svg`M${x - 34} ${290 + i * 40}H${x + 34}`, '#8A4640', 4)), { border: 5 }) +
  solid(box(x - 46, 226, 92, 34, 8, ['#F0A884', '#C97258']), '', { border: 5 });

/**
 * Ten scales to a row, odd rows shifted by half a scale. For i = 13 that is row 1, column 3: x =
 * 240 - 40 + 40 = 240 and y = 890 + 62 = 952.
 */
const tile = (i: number): string => {
  const [row, column] = [Math.floor(i / 10), i % 10];
  return path(svg`M${column * 80 - 40 + (row % 2) * 40} ${890 + row * 62}a40 44 0 0 0 80 0Z`, ['#7C5BC0', '#5B3F9C'], 'stroke="#3F2B78" stroke-width="4"');
};

/**
 * Everything inside is placed as on a screen 1280 high, and the group then moves it down by ABOVE.
 * That is why the sky starts at -ABOVE: it lands on the picture's upper edge.
 */
const roof: Picture = {
  width: WIDTH, height: HEIGHT, density: 1.5,
  body: group(
    box(0, -ABOVE, WIDTH, 1100, 0, ['#10123E', '#29307E', '#5B4FA8', '#B47AB8']) +
      times(80, (i) => disc(scatter(i, 7) * WIDTH, between(i, 13, -ABOVE, 560), between(i, 17, 0.8, 2.6), '#fff', `opacity="${between(i, 19, 0.3, 1).toFixed(2)}"`)) +
      hazy(times(9, house), 1.4) + oval(360, 500, 470, 420, radiant('#FFF0B8/0.55', '#FFD98A/0.2/0.6', '#FFD98A/0')) +
      chimney(26) + chimney(694) + line('M-10 262Q360 306 730 262', '#3B2A4A', 7) +
      box(0, 880, WIDTH, HEIGHT, 0, ['#6A4CB0', '#352466']) + times(120, tile),
    { y: ABOVE },
  ),
};

/**
 * Reaches down to 46, because the sheet's upper edge sags to 42 in the middle and each peg has to
 * grip it.
 */
const peg = (x: number): string => solid(box(x - 7, 2, 14, 44, 5, ['#FFD98A', '#E8A04A']), '', { border: 3 });

/** Stained and mended, but the largest in town. */
const sheet: Picture = {
  width: 640, height: 480,
  body:
    solid(path('M24 30Q320 54 616 30L608 452Q470 470 330 456Q170 472 32 452Z', ['#FFFDF2', '#F1E6D0']), path('M560 410l30 -6l6 30l-32 4Z', '#8FD0F0') + line('M556 406l38 -6M552 440l46 -4', '#3B6A9A', 3, 'stroke-dasharray="5 6"'), { border: 6 }) +
    [70, 240, 400, 570].map(peg).join(''),
};

/** Light comes from behind whoever watches. */
const beam: Picture = {
  width: 640, height: 720,
  body: path('M300 720L340 720L640 0H0Z', { ...radiant('#FFF6C8/0.05', '#FFF6C8/0.2'), }) + glow(320, 700, 50, '#FFF6C8', 0.9),
};

export const ROOF_CINEMA: Record<string, Picture> = {
  'cinema/new_ui/roof': roof,
  'cinema/new_ui/sheet': sheet,
  'cinema/new_ui/beam': beam,
};
