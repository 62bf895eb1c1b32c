/*
 * Builds a lake scene, half above and half below the water, from strings stacked back to front. In
 * far, the water box starts at 470 and covers the lower end of the sky, which runs to 520. In mid,
 * beams and fish come before the surface, so the bright surface band lies over them.
 */
import { box, disc, each, group, line, path, svg } from '#content/art/draw/shapes';
import { coral, seaweed } from '#content/art/places/growth';
import { HEIGHT, MORE, WIDTH, type Place } from '#content/art/places/Place';
import { cloudAt, houses, moon, stars } from '#content/art/places/sky';
import { hazy } from '#content/art/scenes/air';

const SURFACE = 480;
/**
 * Thirteen sags of 62 reach from -20 to 786. The path stays open because mid closes it into a fill
 * and also strokes it as a line.
 */
const waves = `M-20 ${SURFACE}${'q31 20 62 0'.repeat(13)}`;
/**
 * x, y, scale and scaleX. The fish is drawn facing right, so -1 turns the right-hand pair towards
 * the middle.
 */
const FISH: [number, number, number, number][] = [[60, 640, 1.5, 1], [118, 690, 1.1, 1], [660, 800, 1.5, -1], [616, 846, 1.1, -1]];
const fish = path('M26 0C14 -16 -8 -16 -18 -2L-32 -13V13L-18 2C-8 16 14 16 26 0Z', '#15306A') + disc(13, -3, 2.6, '#BFF5F0');
/**
 * A beam widens from 70 at the surface to 140 at 1080. The first goes from 60..130 to -140..0, and
 * i * 16 makes the later ones lean less.
 */
const beams = [60, 200, 350, 490, 620].map((x, i) => path(svg`M${x} ${SURFACE}H${x + 70}L${x - 60 + i * 16} 1080H${x - 200 + i * 16}Z`, ['#BFF5E8/0.3', '#BFF5E8/0'])).join('');

/** Half above the lake, half below it. */
export const waterline: Place = {
  far:
    box(0, -MORE, WIDTH, 520 + MORE, 0, ['#1B2468', '#3F3F9E', '#9A5FB8', '#FF9F8A']) + stars(60, 300) + moon(540, 180, 70) + cloudAt(190, 280, 0.9, 0.4) +
    hazy(houses(480, 84, 84, ['#4A3A8F', '#7A4F96'], '#FFD36A', 10, -30), 1.1) +
    box(0, 470, WIDTH, HEIGHT + MORE - 470, 0, ['#3FC0C8', '#1F7FA8', '#1F4A88', '#1B2A60']),
  mid:
    beams + each(FISH, (x, y, scale, scaleX) => group(fish, { x, y, scale, scaleX, opacity: 0.75 })) +
    path(`M-10 1150Q120 1090 260 1136T520 1120T730 1140V${HEIGHT + MORE}H-10Z`, ['#E0B07E', '#7A6A9A']) +
    path(`${waves}V530H-20Z`, ['#8FEBDD', '#8FEBDD/0']) + line(waves, '#F2FFFB', 8),
  foot: { height: 260, body: group(seaweed, { x: 70, y: 1262 }) + group(coral, { x: 640, y: 1262, scale: 1.2 }) },
};
