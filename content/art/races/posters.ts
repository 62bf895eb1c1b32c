/*
 * Paints three posters and derives a pencil sketch from each, then adds the wall, frame, plank and
 * cards around them. `race`, `draws` and `chests` are plain SVG strings made once on loading;
 * `poster` shows such a string as it is and `sketch` sends the same string through a filter, so
 * the two versions match line for line. Within a scene the order is sky, rays, ground, then
 * figures, with the nearest last. `race` borrows its carts and fire from `CARTS`, which must
 * therefore be filled before this module runs.
 */
import { outlined } from '#content/art/draw/compose';
import { INK, solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, glow, group, line, oval, path, svg, type Place } from '#content/art/draw/shapes';
import { figureOf } from '#content/art/figures/cast';
import { frozen, type Face } from '#content/art/figures/Face';
import { still } from '#content/art/figures/still';
import { lantern } from '#content/art/pictures/lantern';
import { houses } from '#content/art/places/sky';
import { CARTS } from '#content/art/races/carts';
import { between, times } from '#content/art/scenes/chance';

/** Posters of what comes next. Each has a sketch below its paint. */

const [WIDTH, HEIGHT] = [624, 690];

/** Dark lines stay, everything else turns to paper. */
const PENCIL =
  '<filter id="pencil" x="0" y="0" width="1" height="1" color-interpolation-filters="sRGB"><feColorMatrix values=".3 .5 .2 0 0  .3 .5 .2 0 0  .3 .5 .2 0 0  0 0 0 1 0"/><feComponentTransfer>' +
  '<feFuncR type="table" tableValues=".36 .42 .7 .9 .95 .97 .98 .99 1"/><feFuncG type="table" tableValues=".32 .38 .66 .87 .91 .93 .95 .96 .97"/><feFuncB type="table" tableValues=".5 .55 .68 .8 .82 .84 .86 .88 .9"/></feComponentTransfer></filter>';

/**
 * Rays start every 20 degrees and fill 0.45 of that, so 9 degrees of light are followed by 11 of
 * sky. The reach of 900 is more than enough for a poster of 624 by 690.
 */
const beams = (x: number, y: number, color: string, opacity: number): string => times(18, (i) => {
  const [from, to] = [(i / 18) * Math.PI * 2, ((i + 0.45) / 18) * Math.PI * 2];
  return path(svg`M${x} ${y}L${x + Math.cos(from) * 900} ${y + Math.sin(from) * 900}L${x + Math.cos(to) * 900} ${y + Math.sin(to) * 900}Z`, color, svg`opacity="${opacity}"`);
});
/**
 * `x`, `y` and `scale` are optional in `Place`, but must be given here: the `!` checks nothing at
 * run time, and a missing one would put NaN into the shadow. The shadow lies outside the scaled
 * group, so its size is multiplied by hand; at scale 1.9 it is 102.6 by 19.
 */
const stand = (who: string, place: Place, face: Face = { mood: 'happy', mouth: 'grin' }): string => oval(place.x!, place.y!, 54 * place.scale!, 10 * place.scale!, '#1A0F34', 'opacity="0.35"') + group(frozen(still(figureOf(who), face)), place);
/**
 * The origin is the point on the ground below the cart's middle. Painting goes from flames to
 * rider to cart, so the cart's body hides the lower part of whoever sits in it.
 */
const cart = (who: string, vessel: string, x: number, y: number, scale: number, isFirst = false): string => {
  // The vessel completes a path, as `bowl` does in `activity/new_ui/race/cart_bowl`. If `CARTS`
  // has no such entry, taking it apart throws while the module loads. `width` and `height` serve
  // to centre the body and to let it end 4 below the ground point.
  const { width, height, body } = CARTS[`activity/new_ui/race/cart_${vessel}`]!;
  const fire = CARTS['activity/new_ui/race/fire']!;
  return group(
    oval(0, 2, 84, 13, '#1A0F34', 'opacity="0.4"') + (isFirst ? group(fire.body, { x: -228, y: -88 }) : '') +
      group(frozen(still(figureOf(who), { mood: 'keen', mouth: 'grin' })), { y: -34, scale: 0.94 }) + group(body, { x: -width / 2, y: 4 - height }),
    { x, y, scale, turn: -2 },
  );
};

/**
 * The carts come in the order of their depth, with feet at 486, 584 and 660 and growing scale, so
 * the leader in front covers the others. The kerb is a cream line with red dashes of equal length
 * and gap on top. Lane lines start at -20, 10 and 40, which keeps their dashes from standing in
 * columns.
 */
const race =
  box(0, 0, WIDTH, HEIGHT, 0, ['#2F4AB0', '#8A5AC8', '#FF8A7A', '#FFD98A']) + beams(312, 400, '#FFF3B0', 0.22) + disc(312, 330, 132, '#FFF3C0') +
  houses(420, 86, 90, ['#5A3F9A', '#8A56A8'], '#FFE27A', 8, -20) + box(0, 410, WIDTH, 290, 0, ['#7A6AB0', '#A08AC8']) + line('M-10 414H634', '#FFF3DC', 12) +
  line('M-10 414H634', '#E8483E', 12, 'stroke-dasharray="34 34"') + [470, 560, 640].map((y, i) => line(svg`M${i * 30 - 20} ${y}H${WIDTH}`, '#FFF3DC', 5, 'stroke-dasharray="60 46" opacity="0.6"')).join('') +
  cart('hero_2', 'steamer', 160, 486, 1.02) + cart('hero_5', 'teapot', 484, 584, 1.16) + cart('hero_40', 'bowl', 264, 660, 1.62, true);

/**
 * The tilt is taken from `x` as `(x % 14) - 7`: 208 leaves 12 and gives 5, while 70 leaves 0 and
 * gives -7. Moving a lantern sideways therefore changes its tilt as well.
 */
const LANTERNS: [x: number, y: number, scale: number, color: number][] = [
  [90, 250, 0.9, 5], [534, 240, 0.95, 4], [208, 190, 0.62, 6], [426, 184, 0.6, 3], [70, 430, 0.7, 4], [560, 420, 0.74, 6],
];
const draws =
  box(0, 0, WIDTH, HEIGHT, 0, ['#3A2A8A', '#8A4AB0', '#F58CA6', '#FFD9A0']) + beams(312, 380, '#fff', 0.24) + glow(312, 400, 260, '#FFE9A8', 0.9) +
  LANTERNS.map(([x, y, scale, color]) => glow(x, y, 110 * scale, '#FFC46A', 0.8) + group(lantern(color), { x, y, scale, turn: (x % 14) - 7 })).join('') +
  box(0, 590, WIDTH, 110, 0, ['#B0603A', '#7A3A2A']) + line('M0 592H624', '#FFD9A0', 6) +
  stand('hero_12', { x: 128, y: 610, scale: 1.1 }) + stand('hero_24', { x: 500, y: 612, scale: 1.14, scaleX: -1 }) + stand('hero_41', { x: 312, y: 640, scale: 1.9 }, { mood: 'happy', mouth: 'shout' });

/**
 * Stands on y = 0 at its middle; the box reaches down to 4, into its own shadow. Shadow and glow
 * are inside the group here and grow with `scale`.
 */
const chest = (x: number, y: number, scale: number): string => group(
  oval(0, 4, 76, 12, '#1A0F34', 'opacity="0.35"') + glow(0, -70, 110, '#FFE27A', 0.8) + solid(
    box(-56, -46, 112, 50, 8, ['#D98A4A', '#9A5028']) + path('M-60 -50Q-60 -96 0 -98Q60 -96 60 -50Z', ['#F2B060', '#C0702E']),
    box(-60, -56, 120, 12, 3, '#FFD23E') + box(-12, -62, 24, 28, 6, '#FFE98A') + box(-40, -96, 10, 98, 0, '#FFD23E') + box(30, -96, 10, 98, 0, '#FFD23E'), { border: 4 },
  ),
  { x, y, scale },
);
/**
 * These tilt by `(x % 40) - 20`, so 74 gives 14 and 560 gives -20. Here too a new `x` means a new
 * angle.
 */
const THINGS: [name: string, x: number, y: number, size: number][] = [
  ['gem-stone', 130, 260, 84], ['poultry-leg', 492, 246, 92], ['coin', 250, 212, 62], ['gem-stone', 384, 198, 58], ['poultry-leg', 74, 390, 60], ['coin', 560, 376, 58],
];
/**
 * The big chest follows the two at the sides, and the figures come after it with their feet at
 * 672, below the chest's 640, so they stand in front.
 */
const chests =
  box(0, 0, WIDTH, HEIGHT, 0, ['#1F5AA8', '#3FA0C8', '#FFD98A', '#FFB06A']) + beams(312, 420, '#fff', 0.22) + glow(312, 400, 250, '#FFF3B0', 0.8) +
  THINGS.map(([name, x, y, size]) => outlined(name, size, { x, y, turn: (x % 40) - 20 }, 3)).join('') + box(0, 570, WIDTH, 130, 0, ['#C8784A', '#8A4A30']) + line('M0 572H624', '#FFE9B0', 6) +
  chest(118, 620, 1.2) + chest(508, 624, 1.3) + chest(312, 640, 1.8) + stand('hero_54', { x: 176, y: 672, scale: 1.2 }) + stand('hero_43', { x: 452, y: 672, scale: 1.26, scaleX: -1 });

const poster = (body: string): Picture => ({ width: WIDTH, height: HEIGHT, density: 1.5, body });
/**
 * The matrix gives red, green and blue the same grey, 0.3 R + 0.5 G + 0.2 B, and keeps the
 * opacity. The tables then colour that grey: 0 becomes a dark violet (.36, .32, .5), 0.25 falls on
 * the third entry (.7, .66, .68) and 1 ends as warm paper (1, .97, .9). The filter travels in the
 * body, so a sketch needs nothing from outside.
 */
const sketch = (body: string): Picture => ({ width: WIDTH, height: HEIGHT, density: 1, body: `${PENCIL}<g filter="url(#pencil)">${body}</g>` });
const POSTERS = { baoxiang: chests, jingsu: race, zhaomu: draws };

/** Where the brush has stopped: paper shows between its strokes. */
const edge: Picture = {
  width: 56, height: HEIGHT, density: 1,
  body: times(25, (i) => {
    // Strokes 2, 7, 12 and so on stop 14 shorter. With the 34 from `between` that makes at most
    // 48, and `left + 8` is then 56, the right edge, so a stroke cannot turn inside out.
    const left = between(i, 41, 0, 34) + (i % 5 === 2 ? 14 : 0);
    // Strokes begin every 28 but are 28.5 high; the overlap of 0.5 hides the seams. Twenty-five of
    // them cover 700, a little more than the height of 690.
    return path(svg`M56 ${i * 28}H${left + 8}Q${left} ${i * 28 + 14} ${left + 8} ${i * 28 + 28.5}H56Z`, '#F5ECD8');
  }),
};

/** Bricks at night, and the frame for a poster. */
const wall: Picture = {
  width: 720, height: 1600, density: 1,
  body:
    box(0, 0, 720, 1600, 0, ['#241A50', '#4A2F70', '#6A3F70']) +
    times(280, (i) => {
      // Eight bricks make a row and 280 make 35 rows; the last begins at 34 * 46 = 1564 and ends
      // at 1604, just below the wall's edge.
      const row = Math.floor(i / 8);
      // Odd rows move left by 52, half of the 104 from brick to brick. Brick 9 is in row 1, column
      // 1, and lands at x = 104 - 52 = 52, y = 46. The upper bound of 3.99 keeps the rounded-down
      // index at 3 or less, within the four colours.
      return box((i % 8) * 104 - (row % 2) * 52, row * 46, 98, 40, 6, ['#5A3A7A', '#64407E', '#523474', '#6C4682'][Math.floor(between(i, 11, 0, 3.99))]!, 'opacity="0.55"');
    }) + glow(360, 600, 560, '#FFC88A', 0.6),
};
/**
 * The paper at 22, 22 has exactly a poster's size, so a poster laid there fills it and leaves 16
 * of wood showing around it.
 */
const frame: Picture = {
  width: WIDTH + 44, height: HEIGHT + 44, density: 1.5,
  body: group(solid(box(6, 6, WIDTH + 32, HEIGHT + 32, 12, ['#F2C488', '#B8743C']), '', { border: 5, light: 'litBig' }) + box(22, 22, WIDTH, HEIGHT, 0, '#F5ECD8'), {}),
};
/**
 * A pot is 30 high from rim to bottom. `plank` puts the rims at 424, so the bottoms meet the
 * board's upper edge at 454; a change to one of these numbers needs the others.
 */
const pot = (x: number, color: string): string => solid(path(svg`M${x - 17} 0H${x + 17}L${x + 13} 30H${x - 13}Z`, ['#F4F7FA', '#A9B6D2']) + oval(x, 0, 17, 6, color), path(svg`M${x - 12} 2v12q4 6 8 0v-10Z`, color), { border: 3 });
/** The painter's plank hangs on ropes. */
const plank: Picture = {
  width: 270, height: 500, density: 1.5,
  body: line('M30 0V452M240 0V452', INK, 6) + line('M30 0V452M240 0V452', '#E8C07A', 3) + group(pot(50, '#E8483E') + pot(222, '#3D9FF0'), { y: 424 }) + solid(box(8, 454, 254, 22, 6, ['#F2C488', '#B8743C']), '', { border: 4 }),
};
const card = (fill: string | readonly string[]): Picture => ({ width: 232, height: 180, body: solid(box(6, 6, 220, 168, 10, fill), '', { border: 4 }) });

/**
 * One entry in `POSTERS` yields two pictures: `jingsu` gives `activity/new_ui/34/jingsu` and
 * `activity/new_ui/34/jingsu_sketch`. A poster added there gets its sketch without further work.
 */
export const PREVIEW: Record<string, Picture> = {
  ...Object.fromEntries(Object.entries(POSTERS).flatMap(([name, body]) => [[`activity/new_ui/34/${name}`, poster(body)], [`activity/new_ui/34/${name}_sketch`, sketch(body)]])),
  'activity/new_ui/34/edge': edge,
  'activity/new_ui/34/wall': wall,
  'activity/new_ui/34/poster_frame': frame,
  'activity/new_ui/34/plank': plank,
  'activity/new_ui/34/card': card('#F5ECD8'),
  'activity/new_ui/34/card_now': card(['#FFF08A', '#FFB52A']),
};
