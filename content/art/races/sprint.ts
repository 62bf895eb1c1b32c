/*
 * Draws the ground, the piles of lanterns and the striped barrier for a ranking, and two banners
 * for list titles. `pile` turns a count into a picture whose height follows from `STEP`, so a
 * higher count really stands higher. The barrier comes in separate pieces, pole, bar and hinge,
 * and the bar exists in two colours with the same outline, so that one can lie exactly over the
 * other.
 */
import { outlined } from '#content/art/draw/compose';
import { solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, glow, group, path, svg, within } from '#content/art/draw/shapes';
import { GOLD } from '#content/art/figures/colors';
import { lantern } from '#content/art/pictures/lantern';
import { times } from '#content/art/scenes/chance';

/** Whoever has opened most lanterns stands highest; the others wait behind a barrier. */

const [WIDTH, STEP] = [720, 40];
/**
 * `pile` starts at a different place in this list for each count: a pile of 3 begins at index 3
 * and runs 3, 5, 4 from the bottom up, a pile of 1 shows 4. The lowest lantern is painted first,
 * so those above overlap it. With a `STEP` of 40 the piles are 60, 100 and 140 high.
 */
const COLORS = [5, 4, 6, 3];

const ground: Picture = {
  width: WIDTH, height: 1100, density: 1,
  body:
    box(0, 0, WIDTH, 1100, 0, ['#4A2418', '#7A4226', '#A0603A', '#6E3A22']) + times(9, (i) => box(i * 84 - 10, 0, 4, 1100, 0, '#2A120A', 'opacity="0.24"')) +
    times(14, (i) => {
      // One step is about 25.7 degrees and the ray takes 0.42 of it, about 10.8, all from the
      // point 480, 180 near the centre of the glow.
      const [from, to] = [(i / 14) * Math.PI * 2, ((i + 0.42) / 14) * Math.PI * 2];
      return path(svg`M480 180L${480 + Math.cos(from) * 900} ${180 + Math.sin(from) * 900}L${480 + Math.cos(to) * 900} ${180 + Math.sin(to) * 900}Z`, '#FFE08A', 'opacity="0.08"');
    }) + glow(480, 190, 330, '#FFB45A', 0.6),
};

/** So many opened lanterns on top of each other. */
const pile = (count: number): Picture => ({
  width: 100, height: count * STEP + 20,
  body: times(count, (i) => group(lantern(COLORS[(count + i) % COLORS.length]!), { x: 50 + (i % 2 ? 3 : -3), y: (count - i) * STEP - 12, scale: 0.5, turn: i % 2 ? 4 : -4 })),
});

const floor: Picture = {
  width: WIDTH, height: 250, density: 1.5,
  body: box(0, 0, WIDTH, 250, 0, '#3B2236') + box(0, 6, WIDTH, 244, 0, ['#2A1A50', '#4A3A86', '#5A4A9A']) + glow(210, 160, 110, '#FFB45A', 0.7) + box(0, 206, WIDTH, 44, 0, '#2A1A50', 'opacity="0.55"'),
};

/**
 * The slanted bands begin at x = 10 and are 52 wide, exactly like the post, so they end flush with
 * its sides. The foot is part of the same solid and shares its border.
 */
const pole: Picture = {
  width: 90, height: 230,
  body: group(solid(box(10, 0, 52, 204, 10, ['#F25A4A', '#A8242A']) + box(0, 198, 72, 16, 6, '#7A1F2A'), times(3, (i) => path(`M10 ${80 + i * 44}l52 -20v20l-52 20Z`, '#FFF3DC')), { border: 4, light: 'litHead' }), { x: 9, y: 8 }),
};

/**
 * Both the painted bar and the clip for its stripes, so the stripes follow the rounded ends.
 */
const BAR = 'M10 4H580Q590 4 590 14V42Q590 52 580 52H10Q0 52 0 42V14Q0 4 10 4Z';
/**
 * Stripes start every 40 from -10 to 630 and run 56 down, beyond the bar's 590 and its lower edge
 * at 52. The clip trims them, which leaves no bare end.
 */
const stripes = times(17, (i) => path(svg`M${i * 40 - 10} 0h18l-22 56h-18Z`, '#fff', 'opacity="0.26"'));
const bar = (fill: string | readonly string[]): Picture => ({
  width: 600, height: 64, insets: [16, 0, 16, 0],
  body: group(solid(path(BAR, fill), within(BAR, stripes), { border: 4 }), { x: 5, y: 4 }),
});
const hinge: Picture = { width: 52, height: 52, body: group(solid(disc(0, 0, 20, GOLD), disc(0, 0, 8, '#8A4B12'), { border: 3.4 }), { x: 26, y: 26 }) };

/** Behind the title of a list: what one does for it. */
const banner = (thing: string): Picture => ({
  width: 230, height: 180,
  body: glow(110, 90, 88, '#FFB45A', 0.7) + outlined(thing, 84, { x: 180, y: 44, turn: 14 }, 2.4) + outlined(thing, 56, { x: 36, y: 142, turn: -18 }, 2.4),
});

/**
 * The counts 1 to 3 serve both as the ending of the path and as the number of lanterns, so
 * `pile_2` holds two.
 */
export const SPRINT: Record<string, Picture> = {
  'ext_ui/activity/title/banner_img_zmcb': banner('ticket'),
  'ext_ui/activity/title/banner_img_bxcb': banner('wrapped-gift'),
  'activity/new_ui/404/ground': ground,
  ...Object.fromEntries([1, 2, 3].map((count) => [`activity/new_ui/404/pile_${count}`, pile(count)])),
  'activity/new_ui/404/floor': floor,
  'activity/new_ui/404/pole': pole,
  'activity/new_ui/404/bar': bar('#7A6A92'),
  'activity/new_ui/404/bar_full': bar(['#FFE27A', '#FF9A2E']),
  'activity/new_ui/404/hinge': hinge,
};
