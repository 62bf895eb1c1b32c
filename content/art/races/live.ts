/*
 * Builds the pieces of a selling stage as SVG strings and lists them under their picture paths.
 * The larger constants are put together once, while the module loads, and `stage` joins them with
 * its own shapes from back to front: in SVG, what comes later in the string covers what came
 * before. Rays, glow, ring and bulbs share the centre in `RING`, so they move together when it
 * changes. The cloth, canopy, counter and smaller pieces are pictures of their own with their own
 * coordinates, to be placed apart from the backdrop.
 */
import { outlined } from '#content/art/draw/compose';
import { INK, solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, glow, group, line, path, star, svg, within } from '#content/art/draw/shapes';
import { GOLD } from '#content/art/figures/colors';
import { between, times } from '#content/art/scenes/chance';

/** Somebody sells from a stage below a ring of light; what is sent to him flies over it. */

const WIDTH = 720;
/**
 * The ring is stroked twice at radius 196, 42 wide in ink and then 34 wide in cream, which leaves
 * a dark rim of (42 - 34) / 2 = 4 on either side. The 26 bulbs sit on that same radius, so a new
 * radius has to be set in all of these places.
 */
const RING = { x: 444, y: 640 };

/**
 * Sixteen wedges start from the ring's centre. The farthest corner of the 720 by 1100 backdrop,
 * the upper left, is about 779 away, so a reach of 900 carries the rays past the edges.
 */
const beams = times(16, (i) => {
  // A step is 22.5 degrees and a ray fills 0.45 of it: ray 0 runs from 0 to about 10.1 degrees,
  // then comes a gap of about 12.4 before ray 1.
  const [from, to] = [(i / 16) * Math.PI * 2, ((i + 0.45) / 16) * Math.PI * 2];
  return path(svg`M${RING.x} ${RING.y}L${RING.x + Math.cos(from) * 900} ${RING.y + Math.sin(from) * 900}L${RING.x + Math.cos(to) * 900} ${RING.y + Math.sin(to) * 900}Z`, '#FFD9A0', 'opacity="0.12"');
});
/**
 * The scraps are drawn around their own origin, so that `turn` spins them in place before `x` and
 * `y` set them down. The colour goes round by `i % 4`, which stays inside the list of four; the
 * `!` tells the type checker so.
 */
const confetti = times(34, (i) => {
  const [x, y] = [between(i, 3, 150, 660), between(i, 5, 330, 980)];
  return group(box(-7, -4, 14, 8, 2, ['#FFE27A', '#7FE0D8', '#FF8FB0', '#fff'][i % 4]!), { x, y, turn: i * 47 });
});
/** Stands on the counter; above it there is room for taller screens. */
const stage: Picture = {
  width: WIDTH, height: 1100, density: 1,
  body:
    box(0, 0, WIDTH, 1100, 0, ['#2A1250', '#4A1A60', '#8A3070', '#C8507A']) + beams + glow(RING.x, RING.y, 380, '#FFE0A8') +
    disc(RING.x, RING.y, 196, 'none', `stroke="${INK}" stroke-width="42"`) + disc(RING.x, RING.y, 196, 'none', 'stroke="#FFF6DC" stroke-width="34"') +
    times(26, (i) => disc(RING.x + Math.cos((i / 26) * Math.PI * 2) * 196, RING.y + Math.sin((i / 26) * Math.PI * 2) * 196, 11, '#FFFDF0')) +
    disc(RING.x, RING.y, 174, '#FFE9C0', 'opacity="0.35"') + confetti,
};

/**
 * Kept apart because it is used twice, as the painted shape and as the clip for the folds. The
 * left side at -30 and the hem at 1100 lie outside the 190 by 1000 picture, so the border there is
 * not meant to be seen.
 */
const CLOTH = 'M-30 0H176Q170 300 96 620Q70 680 58 750Q62 830 84 1100H-30Z';
/**
 * The folds draw together as the cloth narrows: the one that starts at x = 134 has come to 67 at y
 * = 640 and ends near 80. `within` cuts off what would stick out beyond the cloth. The `join('')`
 * matters, since an array turned into a string by itself would put commas between the lines.
 */
const drape: Picture = {
  width: 190, height: 1000, density: 1.5,
  body: group(
    solid(
      path(CLOTH, ['#F2506A', '#C42450', '#7A1440']),
      within(CLOTH, [20, 58, 96, 134].map((x) => line(svg`M${x} 0Q${x - 4} 400 ${x * 0.5} 640T${x * 0.6} 1100`, '#5A0A34', 8, 'opacity="0.35"')).join('')) + line('M-10 700Q30 744 66 718', '#FFC02E', 13),
      { border: 4, light: 'litBig' },
    ) + solid(path('M52 722L44 780H74L68 722Z', GOLD), '', { border: 3 }), {}),
};

/**
 * Nine scallops, 84 wide, start at -18 and end at 8 * 84 - 18 + 84 = 738, past both edges of the
 * picture. The golden rail comes last because it hides their straight upper edge at y = 10.
 */
const canopy: Picture = {
  width: WIDTH, height: 72, density: 1.5,
  body:
    solid(times(9, (i) => path(svg`M${i * 84 - 18} 10h84v26q-42 44 -84 0Z`, i % 2 ? ['#FF7A8A', '#D8304A'] : ['#FFF3DC', '#FFD9A8'])), '', { border: 3.4 }) + solid(box(-10, 2, 740, 18, 6, GOLD), '', { border: 3 }),
};

/** The upper edge of the counter is that of the picture. */
const counter: Picture = {
  width: WIDTH, height: 640, density: 1.2,
  body:
    box(0, 14, WIDTH, 626, 0, ['#B0604A', '#7A3A42']) + box(0, 44, WIDTH, 208, 0, ['#3A1A3A', '#5A2A4A']) + line('M0 48H720', '#1A0A24', 8, 'opacity="0.5"') +
    [150, 290, 430, 570].map((x) => box(x - 4, 44, 8, 208, 0, '#8A4A44')).join('') + solid(box(-12, 4, 744, 36, 8, ['#FFF3DC', '#F0BC80']), line('M0 11H720', '#fff', 4, 'opacity="0.8"'), { border: 4 }) +
    solid(box(-12, 248, 744, 26, 8, ['#FFE3B8', '#D9965A']), '', { border: 4 }) + times(6, (i) => line(svg`M0 ${302 + i * 62}H720`, '#4A1F30', 4, 'opacity="0.3"')) + glow(360, 330, 240, '#FFC88A', 0.35),
};
/**
 * Point and holes are laid out around x = 210, the middle of the 420 wide plate: the holes at 22
 * and 398 are both 188 away from it. The shift by 10 and 3 leaves room for the border.
 */
const tag: Picture = {
  width: 440, height: 128,
  body: group(solid(path('M210 4L236 32H184Z', '#FFF6DC') + box(0, 28, 420, 90, 16, ['#FFFBEC', '#FFE3AE']), disc(22, 73, 9, '#8A4A3A') + disc(398, 73, 9, '#8A4A3A'), { border: 4 }), { x: 10, y: 3 }),
};
const light: Picture = { width: 230, height: 230, density: 1, body: glow(115, 115, 112, '#FFF0A0') + path(star(115, 115, 96, 14, 0.7), '#FFE27A', 'opacity="0.75"') };
const ribbon: Picture = { width: 78, height: 52, body: group(solid(path('M0 0H62V34L52 28L40 36L28 28L14 36L0 30Z', '#E8302A'), '', { border: 3 }), { x: 8, y: 6 }) };
const sold: Picture = {
  width: 140, height: 70,
  body: group(box(-60, -22, 120, 44, 10, '#2A1238', 'fill-opacity="0.85" stroke="#FF9A8A" stroke-width="4"'), { x: 70, y: 35, turn: -12 }),
};
/** What comes next shows only its shadow. */
const backstage: Picture = {
  width: 104, height: 116,
  body: within('M20 4H84Q98 4 98 18V98Q98 112 84 112H20Q6 112 6 98V18Q6 4 20 4Z', box(0, 0, 104, 116, 0, ['#FFD98A', '#F08A4A']) + path('M0 0H32Q26 50 12 116H0ZM104 0H72Q78 50 92 116H104Z', '#C42450')) +
    path('M20 4H84Q98 4 98 18V98Q98 112 84 112H20Q6 112 6 98V18Q6 4 20 4Z', 'none', `stroke="${INK}" stroke-width="4"`),
};
/**
 * Glow and thing share the middle, 75, of a square of 150. The default size of 130 leaves about 10
 * on each side for the outline.
 */
const gift = (name: string, size = 130): Picture => ({ width: 150, height: 150, body: glow(75, 75, 70, '#FFE98A', 0.7) + outlined(name, size, { x: 75, y: 75 }) });
/** From a kiss to a rocket. */
const GIFTS = { ui_liwu_feiwen: 'kiss-mark', ui_liwu_xianhua: 'bouquet', ui_liwu_yanhua: 'fireworks', ui_liwu_paoche: 'racing-car', ui_liwu_huojian: 'rocket' };

/**
 * The gifts get their paths from the keys of `GIFTS`, so `ui_liwu_huojian` becomes
 * `activity/new_ui/344/ui_liwu_huojian` with the rocket on it. In `RACE_PICTURES` this table is
 * spread last, so a path that also stood in another table would take its picture from here.
 */
export const LIVE: Record<string, Picture> = {
  'activity/new_ui/344/stage': stage, 'activity/new_ui/344/drape': drape, 'activity/new_ui/344/canopy': canopy, 'activity/new_ui/344/counter': counter, 'activity/new_ui/344/tag': tag,
  'activity/new_ui/344/light': light, 'activity/new_ui/344/ribbon': ribbon, 'activity/new_ui/344/sold': sold, 'activity/new_ui/344/backstage': backstage,
  ...Object.fromEntries(Object.entries(GIFTS).map(([name, thing]) => [`activity/new_ui/344/${name}`, gift(thing)])),
};
