/*
 * Draws a vending machine with a hero looking over it, a coin in a lit and an unlit state, a slot,
 * and the light behind the machine. The cabinet is built from back to front: hero, body, bulbs,
 * window, shelves, shine, side panel and tray. All of it sits in a group moved down by 120, so a
 * position in the helpers is 120 less than in the finished picture.
 */
import { solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, glow, group, line, oval, path, within } from '#content/art/draw/shapes';
import { figureOf } from '#content/art/figures/cast';
import { GOLD } from '#content/art/figures/colors';
import { still } from '#content/art/figures/still';
import { limelight } from '#content/art/offers/stage';
import { times } from '#content/art/scenes/chance';

/** What was paid comes back from a vending machine: it has two slots, and three shelves behind each. */

const SHELF = (i: number): string => {
  // The compartments start at 226, 422 and 618, and the last board ends at 618 + 182 = 800, inside
  // the window that ends at 820. A fourth shelf or a wider step would run out of it.
  const y = 226 + i * 196;
  return box(62, y, 476, 172, 12, ['#FFF8E0', '#FFE0A8', '#F0B870']) + box(62, y, 476, 30, 12, '#fff', 'opacity="0.55"') + glow(300, y + 80, 200, '#FFFBE0', 0.7) +
    solid(box(52, y + 160, 496, 22, 6, ['#E8EEF8', '#8C9FC0']), '', { border: 3.4 });
};
/**
 * Eleven bulbs run from x 70 to 650, 50 from either side of the cabinet. The odd count gives both
 * ends the same colour.
 */
const bulb = (i: number): string => disc(70 + i * 58, 46, 9, i % 2 ? '#FFF3A0' : '#FF9A6A', 'stroke="#3B2236" stroke-width="3"');

/**
 * The hero is drawn before the cabinet, whose front hides what reaches below its top edge. The
 * shift by 120 makes the room for his head.
 */
const machine: Picture = {
  width: 720, height: 1120, density: 1.5,
  body: group(oval(360, 978, 320, 18, '#0E0726', 'opacity="0.5"') + group(still(figureOf('hero_48'), { mood: 'happy', mouth: 'grin' }), { x: 150, y: 92, scale: 1.5 }) +
    solid(box(20, 20, 680, 950, 44, ['#FF7A6A', '#E0344A', '#B01E3C']), line('M48 40H670', '#fff', 7, 'opacity="0.45"'), { border: 6, light: 'litBig' }) +
    times(11, bulb) + solid(box(44, 208, 512, 612, 24, ['#3E4F8A', '#26306A']), '', { border: 5 }) + times(3, SHELF) +
    path('M96 216L64 520V216ZM300 216L150 820H220L370 216Z', '#fff', 'opacity="0.16"') +
    solid(box(572, 330, 106, 400, 18, ['#FFF3D9', '#E8B878']), '', { border: 4 }) +
    solid(box(90, 846, 420, 92, 20, ['#3B2236', '#5A3A50']), within('M90 846H510V900H90Z', box(100, 850, 400, 60, 14, ['#8C9FC0', '#5A6A94'])) + line('M112 862H488', '#fff', 4, 'opacity="0.5"'), { border: 5 }), { y: 120 }),
};

/**
 * Both states keep the same size and the same disc. The glow goes first, to lie behind the coin,
 * and its radius of 55 just fills the picture.
 */
const coin = (isLit: boolean): Picture => ({
  width: 110, height: 110,
  body: (isLit ? glow(55, 55, 55, '#FFF3A0') : '') + solid(disc(55, 55, 42, isLit ? GOLD : ['#C8BEB0', '#9A8E80']), disc(55, 55, 32, 'none', `stroke="${isLit ? '#B8740E' : '#6E6458'}" stroke-width="4"`), { border: 4 }),
});
const slot: Picture = { width: 60, height: 20, body: solid(box(4, 4, 52, 12, 6, '#3B2236'), '', { border: 2 }) };

const FOLDER = 'activity/new_ui/3';
export const VENDING_MACHINE: Record<string, Picture> = {
  [`${FOLDER}/machine`]: machine,
  [`${FOLDER}/coin_on`]: coin(true),
  [`${FOLDER}/coin_off`]: coin(false),
  [`${FOLDER}/slot`]: slot,
  [`${FOLDER}/light`]: limelight('#FF8A7A', '#FFD8C0', 560),
};
