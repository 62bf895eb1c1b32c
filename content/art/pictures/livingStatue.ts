/*
 * Draws a golden street statue in two moods, its raised hand, a hat with coins in it and a single
 * coin. The figure is an ordinary one, hero_40, rendered to markup first and recoloured
 * afterwards, so its shape stays that of the hero. The hand is left out of the statue and drawn
 * apart, in golds chosen directly. Both moods go through the same function and differ only in the
 * face, so one can replace the other without anything shifting.
 */
import { solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, each, glow, group, line, oval, path, star, type Fill } from '#content/art/draw/shapes';
import { figureOf } from '#content/art/figures/cast';
import type { Face } from '#content/art/figures/Face';
import { still } from '#content/art/figures/still';
import { paw } from '#content/art/pictures/town';

/** A busker who stands on the market square as a golden statue, until somebody gives him five. */

const GOLD = ['#6A3208', '#A8600F', '#D98A12', '#FFB92A', '#FFE27A', '#FFFBD8'];
/**
 * Compared as exact text, so the capitals matter: the same colour in small letters would take the
 * brightness route instead.
 */
const DARK = '#3B2236';

/** Everything keeps its light and shade, and becomes gold. */
function gilded(markup: string): string {
  // Only colours with exactly six hex digits match. Short ones such as #fff stay as they are, and
  // the word boundary keeps the pattern from biting into a longer run of digits.
  return markup.replace(/#[0-9A-Fa-f]{6}\b/g, (color) => {
    // By brightness this colour would land on step 1 of GOLD, a mid brown (0.17 * 5 rounds to 1),
    // so it gets a darker brown of its own.
    if (color === DARK) return '#4A2408';
    const [red, green, blue] = [1, 3, 5].map((at) => parseInt(color.slice(at, at + 2), 16));
    // The weights add up to 1, so light runs from 0 to 1 and the index below from 0 to 5, never
    // outside GOLD. For #FF7FB0 light is 0.67, times 5 is 3.35, which picks step 3, #FFB92A.
    const light = (red! * 0.3 + green! * 0.59 + blue! * 0.11) / 255;
    return GOLD[Math.round(light * (GOLD.length - 1))]!;
  });
}

/** The hand that he holds up is a picture of its own. */
const BUSKER = figureOf('hero_40');
/**
 * The spread makes a copy with its own limbs function, so BUSKER keeps its weapon and front arm.
 * Gilding has to come last, since it works on finished markup.
 */
const busker = (face: Face): string =>
  gilded(still({ ...BUSKER, limbs: (look) => BUSKER.limbs(look).filter(({ bone }) => bone !== 'weapon' && bone !== 'armF') }, face));

/**
 * Its ink is the same brown that gilded puts in place of DARK, so the outline matches the
 * statue's.
 */
const hand: Picture = {
  width: 130, height: 170,
  body: solid(
    line('M30 146Q62 128 66 76', '#FFB92A', 34) + disc(68, 50, 38, ['#FFF3B8', '#FFD04A', '#E89A1E']),
    line('M22 134Q38 146 44 152', '#A8600F', 6) + paw(68, 52, 48, '#D98A12'), { border: 4, ink: '#4A2408', light: 'litHead' },
  ),
};

/**
 * Drawn around x = 0 with its upper slab from -8 to 12. The statue sets it at y 296 and the figure
 * at 292, so the feet come down on the slab.
 */
const plinth =
  oval(0, 92, 118, 18, '#2A1A3E', 'opacity="0.35"') +
  solid(path('M-78 6H78L88 84H-88Z', ['#C9BFD6', '#8A7CA6']) + box(-92, -8, 184, 20, 7, ['#E6DFEE', '#B0A4C4']) + box(-102, 78, 204, 18, 7, ['#D5CCE0', '#9A8DB4']),
    path(star(0, 46, 22, 5, 0.5), '#FFD04A'), { border: 3.4, light: 'litHead' });

const statue = (face: Face): Picture => ({
  width: 340, height: 400,
  body: glow(170, 190, 165, '#FFE27A', 0.8) + group(plinth, { x: 170, y: 296 }) + group(busker(face), { x: 162, y: 292, scale: 1.7 }),
});

const COIN: Fill = ['#FFF08A', '#FFB92A', '#D9820C'];
/** What others have thrown in already. */
const hat: Picture = {
  width: 150, height: 100,
  body: oval(75, 88, 70, 10, '#2A1A3E', 'opacity="0.35"') +
    solid(path('M28 40Q75 58 122 40L114 84Q75 96 36 84Z', ['#7A4AC0', '#4A2A8A']), line('M33 62Q75 78 117 62', '#FFD04A', 7), { border: 3.4 }) +
    solid(oval(75, 40, 62, 13, '#8E5AD6'), oval(75, 40, 46, 8, '#2A1450'), { border: 3.4 }) +
    each([[52, 33, -12], [76, 28, 4], [98, 34, 14]], (x, y, turn) => group(solid(oval(0, 0, 14, 11, COIN), line('M-5 0H5', '#C9760C', 3)), { x, y, turn })),
};

/** Flies out of his hand. */
const coin: Picture = {
  width: 44, height: 44,
  body: solid(disc(22, 22, 17, COIN), disc(22, 22, 11, 'none', 'stroke="#C9760C" stroke-width="3"') + line('M14 16Q17 11 22 10', '#fff', 3), { border: 2.6 }),
};

export const LIVING_STATUE: Record<string, Picture> = {
  'touchGold/new_ui/statue': statue({ mood: 'closed', mouth: 'cat' }),
  'touchGold/new_ui/statue_glad': statue({ mood: 'happy', mouth: 'grin' }),
  'touchGold/new_ui/hand': hand,
  'touchGold/new_ui/hat': hat,
  'touchGold/new_ui/coin': coin,
};
