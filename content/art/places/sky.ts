/*
 * Supplies the outdoor backdrop for the scenes: stars, a moon, clouds and rows of distant houses.
 * Each function returns SVG markup for the caller to place among its own layers. Variety comes
 * from between, fed with the index and a second number.
 */
import { shade } from '#content/art/draw/color';
import { box, disc, each, glow, group, path, svg } from '#content/art/draw/shapes';
import { MORE, WIDTH } from '#content/art/places/Place';
import { cloud } from '#content/art/scenes/air';
import { between, times } from '#content/art/scenes/chance';

/**
 * A different second number for each property keeps place, size and brightness from rising and
 * falling together.
 */
export const stars = (count: number, low: number): string =>
  times(count, (i) => disc(between(i, 31, 0, WIDTH), between(i, 57, -MORE, low), between(i, 83, 0.8, 2.8), '#fff', svg`opacity="${between(i, 7, 0.3, 1)}"`));

/**
 * The spots are given as shares of the radius and so grow with the moon: at 50 the first lies 15
 * left and 14 above the centre, 8 in radius.
 */
export const moon = (x: number, y: number, radius: number): string =>
  glow(x, y, radius * 3.2, '#FFF0B8', 0.8) +
  disc(x, y, radius, ['#FFFBE0', '#FFE5A0']) +
  each<[number, number, number]>([[-0.3, -0.28, 0.16], [0.34, 0.26, 0.22], [0.2, -0.46, 0.11]],
    (a, b, size) => disc(x + a * radius, y + b * radius, size * radius, '#F2CE84', 'opacity="0.6"'));

/**
 * Drawn at 0, 0 and then moved, since the group is needed anyway to fade the cloud as a whole.
 */
export const cloudAt = (x: number, y: number, scale: number, opacity: number): string => group(cloud(0, 0, scale), { x, y, opacity });

/** A row of gabled houses with lit windows, as they stand on the horizon. */
export function houses(foot: number, wide: number, high: number, colors: [string, string], window: string, count: number, from: number): string {
  return times(count, (i) => {
    const x = from + i * wide * 1.02;
    // Passing foot as the second number lets rows at different heights have different skylines. A
    // high of 100 gives houses from 75 to 125 tall.
    const tall = high * between(i, foot, 0.75, 1.25);
    const [top, middle] = [foot - tall, x + wide / 2];
    // The gable rises 0.42 of the width above the wall, and the eaves stick out 10 on both sides,
    // over the neighbours.
    const roof = svg`M${x - 10} ${top + 6}Q${x + wide * 0.3} ${top - 4} ${middle} ${top - wide * 0.42}Q${x + wide * 0.7} ${top - 4} ${x + wide + 10} ${top + 6}Q${middle} ${top + 16} ${x - 10} ${top + 6}Z`;
    const windows = [0.26, 0.58].map((at) => box(x + wide * at, top + 24, wide * 0.14, wide * 0.2, 3, window)).join('');
    return box(x + 6, top, wide - 12, tall, 0, colors) + path(roof, shade(colors[0], -0.22)) + windows;
  });
}
