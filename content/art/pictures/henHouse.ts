/*
 * Paints the lofts of a hen house, the birds that sit in them and the small things pinned or set
 * beside them. A loft is put together from a sky, a light and a ground, all plain strings drawn
 * beforehand, and is cut to the shape of its opening; a nest puts a bird behind a heap of straw.
 * Lofts and nests are separate pictures, so a bird is laid over its loft later. The table at the
 * end fixes which sky, light and ground go together.
 */
import { INK, solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, glow, group, line, outline, path, star, svg, within } from '#content/art/draw/shapes';
import { figureOf } from '#content/art/figures/cast';
import { still } from '#content/art/figures/still';
import { between, scatter, times } from '#content/art/scenes/chance';

/** Who buys a card gets a bird that lays every day: each sits in a loft of the hen house, open to the sky. */

const [WIDTH, HEIGHT] = [700, 250];
/**
 * The view is cut to this shape, and the same shape is inked afterwards, which covers the cut
 * edge. Its lower side at 216 disappears behind the ledge, which starts at 210.
 */
const OPEN = `M14 ${HEIGHT - 34}V46Q14 12 52 12H${WIDTH - 52}Q${WIDTH - 14} 12 ${WIDTH - 14} 46V${HEIGHT - 34}Z`;
/**
 * Keeps 2 away from the edges, just half of its stroke of 4, so that the line is not cut off.
 */
const WALL = `M2 ${HEIGHT - 20}V44Q2 2 48 2H${WIDTH - 48}Q${WIDTH - 2} 2 ${WIDTH - 2} 44V${HEIGHT - 20}Z`;

/** The light behind a bird tells how long its card lasts: the sun, a whole moon, a quarter of it. */
const sun = glow(0, 0, 150, '#FFB84A') + path(star(0, 0, 92, 16, 0.76), '#FF9A2E') + disc(0, 0, 66, ['#FFF3A8', '#FFC23A']);
/**
 * Like the other lights it is drawn around 0, 0, for the loft moves and enlarges it.
 */
const moon = glow(0, 0, 140, '#FFF0C0', 0.7) + disc(0, 0, 68, ['#FFF8D8', '#F5DC9A']) + disc(-22, -18, 12, '#E8C884', 'opacity="0.6"') + disc(24, -30, 8, '#E8C884', 'opacity="0.6"');
const quarter = glow(-8, -20, 110, '#E8F0FF', 0.5) + group(path('M-16 -62A62 62 0 1 0 54 30A66 66 0 0 1 -16 -62Z', ['#FFFDF0', '#CFE0FF']), { x: -14, y: -8 });

/**
 * Houses are 84 wide at a step of 78, so neighbours overlap by 6 and no sky shows between their
 * walls. They run on down to the full height, behind the ledge.
 */
const house = (i: number, color: string): string => {
  const [x, tall] = [i * 78 - 20, between(i, 5, 30, 66)];
  // Measured from 216, the lower side of the opening: a house of 30 has its eaves at 186, one of
  // 66 at 150. The gable adds 26 to that.
  const top = HEIGHT - 34 - tall;
  return path(svg`M${x - 8} ${top}L${x + 34} ${top - 26}L${x + 76} ${top}V${HEIGHT}H${x - 8}Z`, color) +
    (scatter(i, 3) > 0.4 ? box(x + 14, top + 12, 13, 15, 2, '#FFE08A') : '') + box(x + 42, top + 12, 13, 15, 2, '#FFE08A', 'opacity="0.5"');
};

/**
 * One colour for the whole row makes it a dark outline before the sky; ten houses reach past both
 * sides of the opening.
 */
const town = (color: string): string => times(10, (i) => house(i, color));

/** Where the fishing card is used: the pond by night, with reeds and floats. */
const SHORE = 138;
/**
 * The bars of moonlight grow from 76 to 184 in width, yet each is centred on 134, since a bar
 * starts 9 further left for every 18 it gains. That is where the loft puts its light, so the two
 * must be moved together. The reeds and floats keep to the right of it.
 */
const pond = box(0, SHORE, WIDTH, HEIGHT, 0, ['#3A8AA8', '#1E5A82']) + times(7, (i) => box(96 - i * 9, SHORE + 8 + i * 11, 76 + i * 18, 5, 2.5, '#FFF0C0', 'opacity="0.45"')) +
  times(12, (i) => line(svg`M${between(i, 47, 190, 690)} ${SHORE + between(i, 53, 8, 70)}h${between(i, 59, 18, 46)}`, '#9AD8E8', 3, 'opacity="0.6"')) +
  times(9, (i) => line(svg`M${640 + i * 7} ${SHORE + 20}q${between(i, 61, -14, 14)} -50 ${between(i, 67, -22, 16)} -${between(i, 71, 70, 112)}`, i % 2 ? '#2E8A5A' : '#1E6A4C', 5)) +
  [[470, 168], [560, 192]].map(([x, y]) => disc(x!, y! + 3, 11, INK) + disc(x!, y! + 3, 8.5, ['#FFFFFF', '#F0564F']) + line(`M${x} ${y! - 8}V${y! - 18}`, INK, 4)).join('');

function loft(sky: readonly string[], lamp: string, ground: string): Picture {
  // Stars start at x = 200 to stay clear of the light on the left.
  const stars = times(24, (i) => disc(between(i, 11, 200, 690), between(i, 13, 16, 130), between(i, 17, 1.2, 2.8), '#fff', 'opacity="0.7"'));
  // The lamp is a string, so this compares the drawing itself: a sky with the sun gets no stars.
  // The ground comes last and may cover the lower part of the light.
  const view = box(0, 0, WIDTH, HEIGHT, 0, sky) + (lamp === sun ? '' : stars) + group(lamp, { x: 134, y: 108, scale: 1.1 }) + ground;
  const ledge = box(0, HEIGHT - 40, WIDTH, 38, 6, ['#FFE9C8', '#D9A068', '#A8683C'], `stroke="${INK}" stroke-width="4"`);
  // The wall goes first, then the view cut to the opening, then its ink and at last the ledge,
  // which hides the lower edges of them all.
  return { width: WIDTH, height: HEIGHT, density: 1.5, body: path(WALL, ['#FFF3DC', '#E2B98A'], `stroke="${INK}" stroke-width="4"`) + within(OPEN, view) + path(OPEN, 'none', `stroke="${INK}" stroke-width="4"`) + ledge };
}

/** What sits in it needs no feet. */
const straw = solid(
  times(15, (i) => {
    // Runs evenly from -1 at the first stalk to 1 at the last, with 0 for the eighth.
    const [t, up] = [i / 7 - 1, between(i, 23, 18, 44)];
    // The factors 106, 120 and 134 grow towards the tip, so stalks lean outwards the more the
    // nearer they are to a side. Their feet at 22 are covered by the heap painted after them.
    return line(svg`M${t * 106} 22Q${t * 120} ${-up * 0.4} ${t * 134 + between(i, 29, -16, 16)} ${-up}`, '#F2C257', 7);
  }) + path('M-130 -32Q-66 -4 0 -3Q66 -4 130 -32C146 22 90 42 0 42C-90 42 -146 22 -130 -32Z', ['#FFE08A', '#E8A93E', '#C07A2A']),
  times(24, (i) => line(svg`M${between(i, 31, -118, 86)} ${between(i, 37, -4, 30)}q14 -6 32 ${between(i, 41, -4, 4)}`, i % 2 ? '#FFF0B0' : '#B36F24', 3.2)),
  { border: 3.4, light: 'litHead' },
);

/**
 * The bird stands at 236 and the straw at 204 is painted over it, so its feet are hidden. Of the
 * figure's own face just the mood is replaced; the rest is kept by the spread.
 */
const nest = (bird: string, scale: number): Picture => ({
  width: 290, height: 250, density: 1.5,
  body: group(still(figureOf(bird), { ...figureOf(bird).face, mood: 'happy' }), { x: 145, y: 236, scale }) + group(straw, { x: 145, y: 204 }),
});

/** Of all that is free, there is an egg for everybody. */
const wicker = 'M-84 0H84L66 66Q0 76 -66 66Z';
const egg = (x: number, y: number, turn: number, color: string): string =>
  group(solid(path('M0 -42C20 -42 33 -12 33 8C33 28 18 39 0 39C-18 39 -33 28 -33 8C-33 -12 -20 -42 0 -42Z', ['#fff', color]), '', { border: 3, light: 'litHead' }), { x, y, turn });
/**
 * The eggs come after the handle and before the wicker, which hides their lower halves. The
 * upright canes narrow from a step of 22 at the top to 18 at the bottom, as the basket does.
 */
const basket: Picture = {
  width: 200, height: 190,
  body: group(
    line('M-78 6Q-70 -96 0 -98Q70 -96 78 6', INK, 16) + line('M-78 6Q-70 -96 0 -98Q70 -96 78 6', '#C98A46', 9) +
      egg(-44, -12, -12, '#8FD0F5') + egg(44, -10, 14, '#F7C95A') + egg(0, -24, 0, '#C79AF5') +
      solid(path(wicker, ['#E8B060', '#B3742E']) + box(-92, -8, 184, 20, 10, '#D9964A'),
        within(wicker, times(9, (i) => line(svg`M${i * 22 - 90} 12L${i * 18 - 72} 80`, '#8A5220', 4)) + line('M-90 32H90M-90 52H90', '#F8D08A', 5)), { border: 4, light: 'litHead' }),
    { x: 100, y: 108 }),
};

const boards: Picture = {
  width: 700, height: 150,
  body: box(2, 2, 696, 146, 20, ['#A8383A', '#7A2436'], `stroke="${INK}" stroke-width="4"`) +
    times(9, (i) => box(i * 76 + 44, 6, 4, 138, 0, '#5A1C34', 'opacity="0.55"')) + outline(10, 10, 680, 130, 14, '#E8705A', 2, 'opacity="0.5"'),
};

/** Pinned to a loft: what the card brings at once. */
const note: Picture = {
  width: 152, height: 92,
  body: group(solid(path('M-70 -36H52L70 -20V36H-70Z', '#FFFDF2'), line('M-58 -28H42', '#F2C78A', 2.5) + path('M52 -36V-20H70Z', '#E8D2A8'), { border: 3 }), { x: 76, y: 46, turn: 4 }),
};

/**
 * The last part is the start of a file name and no folder: the keys below continue it with an
 * underscore.
 */
const FOLDER = 'activity/new_ui/92/auto/huodong';
/**
 * Each of the three cards has a loft and a nest, whose names must agree with what asks for them.
 * The pond shares the moon but has water in place of the town.
 */
export const HEN_HOUSE: Record<string, Picture> = {
  [`${FOLDER}_img_dizsk`]: loft(['#A8305A', '#E2553E', '#FF9A3E'], sun, town('#8A2A4A')),
  [`${FOLDER}_img_diyk`]: loft(['#2A2A7A', '#5A4AAE', '#A86AC0'], moon, town('#3A2E80')),
  [`${FOLDER}_img_dizk`]: loft(['#16305E', '#2A5A8A', '#4FA0A8'], quarter, town('#1E3E6E')),
  'activity/new_ui/92/pond': loft(['#1E2A6A', '#4A5AAE', '#9A8AC8'], moon, pond),
  [`${FOLDER}_icon_zsk`]: nest('hero_14', 1.05),
  [`${FOLDER}_icon_yk`]: nest('hero_53', 1.2),
  [`${FOLDER}_icon_zk`]: nest('hero_54', 1.5),
  'activity/new_ui/92/basket': basket,
  'activity/new_ui/92/note': note,
  'activity/new_ui/92/boards': boards,
};
