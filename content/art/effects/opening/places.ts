/*
 * Paints the tall night picture on which the shots' roof line rests. The layers go from far to
 * near, as later ones cover earlier ones: sky, stars, hazy houses, a veil, nearer houses, then the
 * roof with its tiles and ridge.
 */
import { solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, path, svg } from '#content/art/draw/shapes';
import { shade } from '#content/art/draw/color';
import { hazy } from '#content/art/scenes/air';
import { between, times } from '#content/art/scenes/chance';
import { skyline } from '#content/art/scenes/skylines';

/** The ridge on which the friends stand, from the middle of the screen. */
export const ROOF = 510;
const [WIDTH, HEIGHT] = [720, 1700];
/**
 * `ROOF` counts from the middle and this picture from its top, so the ridge lies at 850 + 510 =
 * 1360.
 */
const RIDGE = HEIGHT / 2 + ROOF;

const star = (i: number): string => disc(between(i, 3, 0, WIDTH), between(i, 5, 0, 1000), between(i, 7, 0.8, 2.6), '#fff', svg`opacity="${between(i, 9, 0.3, 1)}"`);

/** Scales of a roof, larger towards the viewer. */
const tiles = times(8, (place) => {
  // Counts backwards, so that the nearest row is drawn first and each row above laps over it. Row
  // 0 has tiles 34 wide at y 1360, row 7 tiles 90 wide at 1668.
  const row = 7 - place;
  const [width, y] = [34 + row * 8, RIDGE + row * 30 + row * row * 2];
  return times(Math.ceil(WIDTH / width) + 2, (i) => {
    const color = ['#8E5AC0', '#7A4AB0', '#9A66CC'][(i + row) % 3]!;
    // Odd rows shift by half a tile; starting one tile to the left, with two to spare, leaves no
    // gap at the edges.
    const scale = svg`M${(i - 1 + (row % 2) / 2) * width} ${y}v${width * 0.5}a${width / 2} ${width / 2} 0 0 0 ${width} 0v${-width * 0.5}Z`;
    return path(scale, [shade(color, -0.3), color], 'stroke="#2A1A54" stroke-width="3.5"');
  });
});

const ridge = solid(box(-20, RIDGE - 18, WIDTH + 40, 30, 12, ['#C99AF0', '#7A4AB0']), times(15, (i) => disc(i * 52 - 6, RIDGE - 3, 6, '#5A3590')), { border: 3.4 });

/** The town by night, with all its lamps out, seen from a roof. */
export const night: Picture = {
  width: WIDTH,
  height: HEIGHT,
  density: 1,
  body:
    box(0, 0, WIDTH, HEIGHT, 0, ['#0B1140', '#1E2A7C', '#4A49A8', '#8A5AB0', '#D9789A', '#2A1A54']) + times(110, star) +
    hazy(skyline({ kind: 'roofs', foot: RIDGE - 50, height: 210, colors: ['#4A3F8E', '#3A3278'], accent: '#241F5A' }, 11), 1.2) +
    box(0, RIDGE - 130, WIDTH, 130, 0, ['#3A3278/0', '#3A3278', '#282360']) +
    skyline({ kind: 'roofs', foot: RIDGE + 10, height: 190, colors: ['#33306E', '#282360'], accent: '#1A1648' }, 29) +
    box(0, RIDGE, WIDTH, HEIGHT - RIDGE, 0, '#2A1A54') + tiles + ridge,
};
