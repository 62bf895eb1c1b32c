/*
 * Draws the stage for the team, the light marks on its floor, and the cards, card feet and flag
 * that go with it. The stage is composed in coordinates whose zero lies 180 below the picture's
 * top, and the whole group is moved down at the end. Beams are aimed with the list of places,
 * while marks, cards and feet are made for every quality and keyed by its index.
 */
import { shade } from '#content/art/draw/color';
import { solid } from '#content/art/draw/finish';
import { thing } from '#content/art/draw/icons';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, each, glow, group, line, oval, path, type Fill } from '#content/art/draw/shapes';
import { QUALITIES } from '#content/art/ui/palette';

/** The stage on which the team stands for its photo. */

const [WIDTH, HEIGHT] = [720, 800];
/** Screens that are cut out at the top show more of the curtain. */
const ABOVE = 180;
/** Where the places are, as in the prefab. */
const SPOTS = [[116, 292], [360, 292], [604, 292], [232, 482], [488, 482]] satisfies [number, number][];

/**
 * A plain colour is returned whatever the place; a list gives the colour at that index, which must
 * exist.
 */
const colorOf = (fill: Fill, place: number): string => (typeof fill === 'string' ? fill : (fill as readonly string[])[place]!);

function boards(y: number, height: number, colors: [string, string]): string {
  const seams = Array.from({ length: 13 }, (_, i) => {
    const x = (i - 6) * 62;
    // Seams fan out from x 360 to suggest depth. The middle one is upright, while the last, with x
    // 372, runs from about 710 at the back to 762 at the front.
    return line(`M${360 + x * 0.94} ${y}L${360 + x * 1.08} ${y + height}`, shade(colors[1], -0.25), 2.5, 'opacity="0.5"');
  });
  return box(0, y, WIDTH, height, 0, colors) + seams.join('');
}

/** The edge between the two steps, with its lamps. */
function riser(y: number): string {
  const lamps = Array.from({ length: 12 }, (_, i) => glow(i * 64 + 8, y + 15, 26, '#FFD27A', 0.8) + disc(i * 64 + 8, y + 15, 7, '#FFE9A0'));
  // Lamps come last, so their glow falls over both the riser and its bright upper edge.
  return box(0, y, WIDTH, 26, 0, ['#2E6C8E', '#1F4A70']) + box(0, y, WIDTH, 5, 0, '#BFEFF0', 'opacity="0.8"') + lamps.join('');
}

/**
 * Only the left half is drawn; the stage mirrors it about its width for the right one. It begins
 * at -180 to fill the extra strip for cut-out screens.
 */
function curtain(): string {
  const cloth = path(`M0 ${-ABOVE}H96Q84 150 40 300Q30 360 44 420H0Z`, ['#E8404E', '#B3203F', '#7E1438']);
  const folds = [18, 40, 62].map((x) => line(`M${x} ${-ABOVE}Q${x * 0.9} 170 ${x * 0.5} 420`, '#6A0F30', 6, 'opacity="0.4"')).join('');
  return solid(cloth, folds + line('M48 300L0 286', '#FFC02E', 9), { border: 3 });
}

function theatre(): Picture {
  // Multiples and remainders scatter the stars in a fixed pattern: star 3 sits at 177,94. They
  // stay between y 8 and 212, above the boards that start at 264.
  const stars = Array.from({ length: 26 }, (_, i) => disc(70 + ((i * 229) % 580), 8 + ((i * 97) % 205), 1.5 + (i % 3), '#fff', 'opacity="0.6"'));
  const beams = each(SPOTS, (x, y) => {
    // The lamp hangs at half the place's distance from the centre, so outer beams lean outwards:
    // place 116 is lit from 238.
    const lamp = 360 + (x - 360) * 0.5;
    // The zero sweep flag bends the arc downwards, towards the viewer, as the front rim of a light
    // pool.
    const foot = `${x - 76} ${y}A76 20 0 0 0 ${x + 76} ${y}`;
    return path(`M${lamp - 12} ${-ABOVE}L${foot}L${lamp + 12} ${-ABOVE}Z`, ['#FFF6D0/0.3', '#FFF6D0/0.1']);
  });
  const lanterns = Array.from({ length: 9 }, (_, i) => {
    const x = i * 86 + 16;
    // This parabola follows the cord drawn below. At x 360 it gives 98, where the cord hangs at
    // 99. If one changes, the other must too, or the lanterns float.
    const y = 52 + 46 * (1 - ((x - 360) / 390) ** 2);
    return glow(x, y + 22, 42, '#FFC86A', 0.5) + thing('red-paper-lantern', x, y + 20, 42);
  });
  // Paint order from the back: sky, stars, rear boards from 264, riser from 316, front boards from
  // 342 to 620, then beams, curtains and lanterns. Beams must follow the boards to light them.
  const body =
    box(0, -ABOVE, WIDTH, 560 + ABOVE, 0, ['#1F1E5E', '#2C2A7A', '#5A4AB4', '#8F78D6']) +
    stars.join('') +
    boards(264, 52, ['#5FB0BE', '#4A97AE']) + riser(316) + boards(342, HEIGHT - ABOVE - 342, ['#6FC3C9', '#4A9DB2']) + beams +
    curtain() + group(curtain(), { x: WIDTH, scaleX: -1 }) +
    line('M-10 52Q360 146 730 52', '#2A1838', 3) + lanterns.join('');
  return { width: WIDTH, height: HEIGHT, density: 1, body: group(body, { y: ABOVE }) };
}

/** Light on the floor: dashed where somebody may still stand, else in the colour of his quality. */
function place(quality: number): Picture {
  const { fill } = QUALITIES[quality]!;
  // Quality 0 is falsy and selects the dashed mark.
  const body = quality
    ? oval(80, 24, 72, 19, colorOf(fill, 1), 'stroke="#fff" stroke-width="4" fill-opacity="0.6"') + oval(80, 24, 54, 13, 'none', 'stroke="#fff" stroke-width="2.5" opacity="0.6"')
    : oval(80, 24, 72, 19, '#1F4A70', 'stroke="#DDF8FF" stroke-width="4" stroke-dasharray="14 10" fill-opacity="0.3"');
  return { width: 160, height: 48, body };
}

/**
 * The height is 138 for the card and 5 for its lip. The foot's path is written out from 7 to 113,
 * the inside of the white border, so it must be redrawn if the width changes.
 */
const [CARD_WIDTH, CARD_HEIGHT] = [120, 143];

/** The photo of somebody who may come along; his head looks out above it. */
function card(quality: number): Picture {
  const { fill, line: rim } = QUALITIES[quality]!;
  // Four boxes nest: a dark copy 5 lower makes the lip, then come 4 of rim, 3 of white and the
  // fill.
  const body =
    box(0, 5, CARD_WIDTH, 138, 22, shade(rim, -0.45)) + box(0, 0, CARD_WIDTH, 138, 22, rim) +
    box(4, 4, CARD_WIDTH - 8, 130, 18, '#fff') + box(7, 7, CARD_WIDTH - 14, 124, 15, fill);
  return { width: CARD_WIDTH, height: CARD_HEIGHT, body };
}

/** The foot of the photo, over the figure: it carries stars or words. */
const foot = (color: string): Picture => ({
  width: CARD_WIDTH, height: 36, body: path('M7 0H113V16Q113 31 98 31H22Q7 31 7 16Z', color, 'opacity="0.9"'),
});

function flag(): Picture {
  const cloth = path('M2 4H80L65 26L80 48H2Z', ['#FFE27A', '#F59A1E']);
  return { width: 84, height: 52, body: solid(cloth, '', { border: 3 }) };
}

/**
 * Each foot uses the same darkened rim colour as the lip of its card; foot_placed alone has a
 * fixed green.
 */
export const FORMATION: Record<string, Picture> = {
  'hero/new_ui/formation/theatre': theatre(),
  'hero/new_ui/formation/flag': flag(),
  'hero/new_ui/formation/foot_placed': foot('#2F8A2F'),
  ...Object.fromEntries(QUALITIES.flatMap(({ line: rim }, quality) => [
    [`hero/new_ui/formation/place_${quality}`, place(quality)],
    [`hero/new_ui/formation/card_${quality}`, card(quality)],
    [`hero/new_ui/formation/foot_${quality}`, foot(shade(rim, -0.45))],
  ])),
};
