/*
 * Draws a booth full of parcels, the ticket for entering a code, and notes with a ringing phone, a
 * postman and a town inside a phone. parcel() sets a parcel on its lower edge, so the y it gets is
 * that of the shelf or counter below, and it adds a label only when the parcel is not turned.
 * Depth comes from the order of painting alone: what is joined later covers what came before. The
 * ticket is drawn in the coordinates of a larger layout and moved back by 92 and 756, which leaves
 * a margin of 4 around it.
 */
import { shade } from '#content/art/draw/color';
import { outlined } from '#content/art/draw/compose';
import { solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, each, glow, group, line, oval, path, radiant, star } from '#content/art/draw/shapes';
import { figureOf } from '#content/art/figures/cast';
import { frozen } from '#content/art/figures/Face';
import { posed, still } from '#content/art/figures/still';
import { paw } from '#content/art/pictures/town';
import { houses, moon } from '#content/art/places/sky';
import { garland } from '#content/art/scenes/borders';

/** Gift codes are numbers of the cloakroom: its keeper has arms enough to find every parcel. */

const parcel = (x: number, y: number, width: number, height: number, color: string, bow: string, turn = 0): string => group(
  solid(box(-width / 2, -height, width, height, 7, [shade(color, 0.22), shade(color, -0.14)]), box(-6, -height, 12, height, 0, bow) + box(-width / 2, -height * 0.58, width, 11, 0, bow), { border: 3 }) +
    solid(path(`M0 ${-height}C-30 ${-height - 4} -26 ${-height - 30} 0 ${-height - 4}C26 ${-height - 30} 30 ${-height - 4} 0 ${-height}Z`, bow), '', { border: 2.6 }) +
    (turn ? '' : group(solid(path('M-26 -13H18L28 0L18 13H-26Z', '#FFF6DC'), line('M-14 0H10', '#C98A5A', 3), { border: 2.4 }), { x: width * 0.12, y: -height * 0.28, turn: -6 })),
  { x, y, turn },
);

/**
 * Painted from back to front: case, lit inside, shelves with parcels, keeper, counter. The counter
 * starts at 484 and the keeper's origin is at 498, so it has to follow him to stand in front. The
 * large parcel comes after the counter, since it lies on it.
 */
function booth(): Picture {
  const [width, height] = [644, 920];
  // `y` is the upper edge of the board. The parcels use the same 192 and 352, so a shelf and its
  // parcels must move together.
  const shelf = (y: number): string => solid(box(38, y, 564, 18, 6, ['#E8A868', '#9A5A3A']), '', { border: 3 });
  const parcels = each([
    [82, 192, 70, 62, '#4F8FE8', '#FFE27A'], [174, 192, 60, 82, '#5DB86A', '#FFF3DC'], [468, 192, 66, 74, '#A972F2', '#FFE27A'], [554, 192, 74, 58, '#F2889A', '#FFF3DC'],
    [78, 352, 64, 90, '#F2A52E', '#C8304A'], [558, 352, 76, 84, '#3FB4A8', '#FFF3DC'],
  ] as [number, number, number, number, string, string][], parcel);
  return {
    width, height,
    body: solid(box(5, 5, 632, 906, 34, ['#A84A3E', '#7A2C3C', '#561E38']), '', { border: 5 }) +
      box(30, 36, 580, 470, 20, ['#5A2E4C', '#8A4E44', '#C8824A']) + oval(320, 260, 290, 240, radiant('#FFE9A8/0.85', '#FFC46A/0.35/0.55', '#FFC46A/0')) +
      shelf(192) + shelf(352) + parcels + line('M320 36V160', '#FFF6E4', 4) +
      group(frozen(still(figureOf('spider'), { mood: 'happy', mouth: 'cat' })), { x: 316, y: 498, scale: 2.3 }) +
      solid(box(16, 484, 608, 34, 12, ['#FFD9A0', '#C8824A']), '', { border: 4 }) +
      glow(156, 440, 110, '#FFE08A') + parcel(146, 486, 104, 86, '#E8384E', '#FFD23E', -3) + path(star(96, 390, 20, 4, 0.3), '#fff') + path(star(206, 396, 14, 4, 0.3), '#fff'),
  };
}

/** The player's half of the number; the field for it lies on the white. */
const ticket = (): Picture => ({
  width: 536, height: 112,
  body: group(
    solid(path('M96 760H624V794A18 18 0 0 0 624 830V864H96V830A18 18 0 0 0 96 794Z', ['#FFFDF0', '#FBE6B8']), line('M208 768V858', '#D9A66A', 4, 'stroke-dasharray="8 9"') + paw(154, 812, 62, '#E8553E'), { border: 4 }) +
      box(226, 778, 380, 68, 14, '#FFFFFF', 'stroke="#D9A66A" stroke-width="3"'), { x: -92, y: -756 }),
});

/** Where phones are: the postman rings, and somebody answers. */
const phone = (): Picture => ({
  width: 300, height: 240,
  body: glow(150, 130, 120, '#FFE08A') + outlined('mobile-phone', 150, { x: 150, y: 130, turn: -8 }, 3) +
    each([[62, 84, -28], [238, 84, 28]] as [number, number, number][], (x, y, turn) => group(line('M-12 0q12 -18 24 0M-22 -14q22 -30 44 0', '#FFB04A', 6), { x, y, turn })),
});

/**
 * Shared by both notes, so that they can take the same place. The phone, 300 by 240, fits into the
 * postman's note when it is moved to 300,62.
 */
const [WIDTH, HEIGHT] = [600, 310];

/** He has rung, and waits for somebody to pick up. */
const postman = (): Picture => ({
  width: WIDTH, height: HEIGHT,
  body: glow(200, 190, 170, '#FFD27A', 0.7) + group(phone().body, { x: 300, y: 62 }) +
    group(frozen(posed(figureOf('hero_28'), { armF: -120, armB: 24 }, { mood: 'happy', mouth: 'grin' })), { x: 180, y: 350, scale: 2.1 }),
});

/** The whole town fits into a phone; those who live there lean out of it. */
function pocketTown(): Picture {
  // The frame reaches down to 340 although the picture ends at 310, so the phone seems to go on
  // below the edge.
  const frame = solid(box(56, 40, 488, 300, 44, ['#6A5A9A', '#3A2C66']), '', { border: 5 });
  // The screen is inset by 20 at the sides and the top, and like the frame it runs down to 340.
  const night = box(76, 60, 448, 280, 28, ['#2A2470', '#6A4A9E', '#E08A7A']) + moon(150, 116, 26) + houses(262, 74, 76, ['#4A3A86', '#6A4A8E'], '#FFD36A', 5, 110) + garland([78, 78], [522, 78], 34, 6, 0.8);
  // The first in the list is painted first and so stands behind the two at the sides. The one on
  // the right is mirrored. Their origin at 350 lies below the picture, which cuts them off.
  const friends = each([['hero_1', 310, 1.75, 1], ['hero_39', 160, 1.6, 1], ['hero_5', 440, 1.55, -1]] as [string, number, number, number][], (who, x, scale, scaleX) =>
    group(frozen(posed(figureOf(who), { armF: -130, armB: 30 }, { mood: 'happy', mouth: 'grin' })), { x, y: 350, scale, scaleX }));
  // The second glow lies between the town and the friends, so it lights up the houses without
  // washing out the figures.
  return { width: WIDTH, height: HEIGHT, body: glow(300, 190, 290, '#FFE08A', 0.6) + frame + night + glow(300, 250, 200, '#FFD9A0', 0.8) + friends };
}

/**
 * The keys are full paths here, with no common prefix added. The functions run while this object
 * is built, so the ones held in constants have to be defined above it.
 */
export const CLOAKROOM: Record<string, Picture> = {
  'activity/new_ui/cloakroom': booth(),
  'activity/new_ui/cloakroom_ticket': ticket(),
  'activity/new_ui/ringing_phone': phone(),
  'activity/new_ui/note_postman': postman(),
  'activity/new_ui/note_pocket_town': pocketTown(),
};
