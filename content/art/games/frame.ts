/*
 * Builds the frame shared by several games: stretchable plates, a round back button, keys with a
 * sign, stars and prize discs. Small functions take the fill and the outline, so that states such
 * as reached or not differ in colour and not in shape. The record at the end gives each picture
 * its asset key.
 */
import { solid } from '#content/art/draw/finish';
import { emblem } from '#content/art/draw/icons';
import type { Picture } from '#content/art/draw/Picture';
import { plate } from '#content/art/draw/plate';
import { box, disc, line, path, star as starShape, type Fill } from '#content/art/draw/shapes';
import { BUTTONS } from '#content/art/ui/palette';

/** What all small games have around them. */

const board = (fill: Fill, outline: string, edge: string): Picture => ({
  width: 90, height: 110, insets: [40, 40, 40, 48],
  body: plate({ width: 90, height: 110, radius: 28, border: 6, fill, line: outline, edge: { color: edge, depth: 7 }, shine: { opacity: 0.7, depth: 4 }, gloss: 0.16 }),
});

/**
 * These are the blue button's colours, used by `back` and by the large round button below. Inside
 * `board`, `star` and `prize`, the parameters of the same name hide them.
 */
const { fill, edge } = BUTTONS.blue;
/**
 * The first disc lies 4 lower than the white one, and what peeps out below is the button's thick
 * edge.
 */
const back: Picture = {
  width: 80, height: 84,
  body: disc(40, 44, 38, edge) + disc(40, 40, 38, '#fff') + disc(40, 40, 32, fill) + line('M44 25L28 40L44 55M30 40H56', '#fff', 8),
};

/** A key with a sign; its caption lies below it. */
const key = (sign: string): Picture => ({
  width: 108, height: 116,
  body: plate({ width: 108, height: 116, radius: 28, border: 5, fill: ['#FFF6DC', '#FFD98A'], line: '#7B4A24', edge: { color: '#5A3413', depth: 7 }, shine: { opacity: 0.9, depth: 4 } }) +
    emblem(sign, 54, 44, 58, '#7B4A24'),
});

/** "Watch a film for it." */
const film: Picture = { width: 46, height: 38, body: box(3, 3, 40, 32, 9, '#3B2236') + box(6, 6, 34, 26, 7, '#8A4AE0') + line('M19 12L29 19L19 26Z', '#fff', 3) + '<path d="M19 12L29 19L19 26Z" fill="#fff"/>' };

/**
 * The wide stroke with round joins blunts the points and adds 7 all round. A stroke needs one
 * colour: a plain fill is reused as it is, while a gradient falls back to a fixed gold.
 */
const star = (fill: Fill, ink: string): Picture => ({
  width: 140, height: 140,
  body: solid(path(starShape(70, 76, 58, 5, 0.55), fill, `stroke="${typeof fill === 'string' ? fill : '#FFC02E'}" stroke-width="14" stroke-linejoin="round"`), '', { border: 5, ink, light: 'litHead' }),
});

/** What a score pays lies on it. */
const prize = (fill: Fill): Picture => ({ width: 76, height: 80, body: disc(38, 43, 35, '#1A1038') + disc(38, 38, 35, '#3B2236') + disc(38, 38, 30, fill) + line('M20 28Q27 15 42 14', '#fff', 4, 'opacity="0.8"') });

/**
 * The plates keep 40 at either side, so of their 90 only the middle 10 stretch in width.
 */
export const GAME_FRAME: Record<string, Picture> = {
  'gameHall/ui/plate_red': board(['#FF7A5A', '#D8303A'], '#7A1428', '#4A0A1E'),
  'gameHall/ui/plate_wood': board(['#D9986A', '#B3703E'], '#5A2E28', '#3B1E20'),
  'gameHall/ui/plate_night': board(['#4A3A8A', '#2A1E5A'], '#1A1038', '#0E0824'),
  'gameHall/ui/back': back,
  'gameHall/ui/round': { width: 164, height: 170, body: disc(82, 88, 80, edge) + disc(82, 82, 80, '#fff') + disc(82, 82, 73, fill) },
  'gameHall/ui/again': key('clockwise-rotation'),
  'gameHall/ui/prize': prize(['#FFF9E8', '#F2CF98']),
  'gameHall/ui/prize_reached': prize(['#A6F07A', '#4FBF35']),
  'gameHall/ui/film': film,
  'gameHall/ui/star': star(['#FFF3A8', '#FFB52E'], '#7B4A24'),
  'gameHall/ui/star_out': star('#C9A67A', '#9C7048'),
  'gameHall/ui/dusk': { width: 72, height: 160, density: 0.5, body: box(0, 0, 72, 160, 0, '#0A0A2A') },
};
