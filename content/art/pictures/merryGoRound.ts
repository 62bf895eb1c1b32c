/*
 * Draws the scenery of a merry-go-round on which activities are shown, with buckets of popcorn,
 * stamps, rows and backgrounds for the pages around it. The ride itself comes in layers: one
 * picture for behind the riders, one for above them, and a pole and a shine that can be placed on
 * their own. Repeated parts are computed from an index, with chance values that depend on that
 * index, so a part can be found again by its number. The table at the end maps paths to finished
 * pictures.
 */
import { solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { outlined } from '#content/art/draw/compose';
import { box, disc, glow, group, line, outline, path, svg, within, type Fill } from '#content/art/draw/shapes';
import { GOLD } from '#content/art/figures/colors';
import { card } from '#content/art/ui/kit';
import { hazy, HEIGHT, WIDTH } from '#content/art/scenes/air';
import { between, scatter, times } from '#content/art/scenes/chance';

/** Activities ride on a merry-go-round over the roofs of the town. */

/** From the upper rim of the screen to the counter below the riders. */
const TALL = 474;

/**
 * Nine houses, 86 apart and 80 wide, starting left of the screen at -30. A height from 70 to 150
 * is measured up from y 446, and the wall goes on to 466, where the dark strip of the counter
 * starts. With a height of 100 the eaves are at 346, the ridge at 308 and the upper windows at
 * 362. Windows are laid out two by two; those whose chance value is 0.4 or less are dimmed and not
 * left out.
 */
const roofs = times(9, (i) => {
  const [x, tall] = [i * 86 - 30, between(i, 5, 70, 150)];
  return path(svg`M${x - 8} ${446 - tall}L${x + 40} ${408 - tall}L${x + 88} ${446 - tall}Z`, '#3A2F7A') + box(x, 446 - tall, 80, tall + 20, 0, ['#5A3F8A', '#4A347E']) +
    times(4, (w) => box(x + 14 + (w % 2) * 34, 462 - tall + Math.floor(w / 2) * 36, 18, 20, 2, '#FFD76A', `opacity="${scatter(i, w) > 0.4 ? 1 : 0.25}"`));
});

/**
 * A tall window with a round top, 56 wide, x being its left side. Placed at 292 and 372 in a house
 * front that runs from 268 to 452, the two leave the same 24 between them and at either side.
 */
const arch = (x: number): string => solid(
  path(svg`M${x} 400V270Q${x} 232 ${x + 28} 232Q${x + 56} 232 ${x + 56} 270V400Z`, ['#BFF3F0', '#5FB8C8']),
  line(svg`M${x + 12} 280L${x + 34} 250M${x + 12} 310L${x + 44} 266`, '#fff', 5, 'opacity="0.6"'), { border: 3 },
);

/** Behind the riders. */
const ride: Picture = {
  width: WIDTH, height: TALL, density: 1.5,
  body:
    box(0, 0, WIDTH, TALL, 0, ['#16205E', '#3A3F9A', '#C86A9A', '#FFB98A']) +
    times(30, (i) => disc(scatter(i, 3) * WIDTH, between(i, 7, 0, 130), between(i, 9, 1, 2.4), '#fff', 'opacity="0.8"')) + hazy(roofs, 0.8) +
    solid(box(268, 206, 184, 230, 8, ['#FFE9B8', '#F0A858']), '', { border: 4 }) + arch(292) + arch(372) +
    solid(path('M-40 430Q360 392 760 430V500H-40Z', ['#FFE3B0', '#E8A860']), line('M-20 440Q360 404 740 440', '#fff', 4, 'opacity="0.6"'), { border: 4 }) +
    box(0, 466, WIDTH, 8, 0, '#3B2236'),
};

/**
 * Serves twice: as the cream roof and as the clip for its red stripes. The six stripes are wedges
 * that meet at 360, 16, just above the tip, and are 70 wide at the foot with 70 between them. They
 * run past the lower edge, so without the clip they would stick out. The scalloped flaps start at
 * 148 and the golden beam reaches to 154, so it has to be drawn after them to hide where they
 * hang; the bulbs sit on top of it.
 */
const ROOF = 'M360 20C300 70 130 98 -30 110V156H750V110C590 98 420 70 360 20Z';

/** Over the poles of the riders. */
const canopy: Picture = {
  width: WIDTH, height: 206, density: 1.5,
  body:
    solid(path(ROOF, '#FFF3DC'), within(ROOF, times(6, (i) => path(svg`M360 16L${-60 + i * 140} 160H${10 + i * 140}Z`, '#F0566A'))), { border: 5, light: 'litBig' }) +
    times(12, (i) => solid(path(svg`M${i * 62 - 14} 148H${i * 62 + 48}V166Q${i * 62 + 17} 200 ${i * 62 - 14} 166Z`, i % 2 ? '#FFF3DC' : ['#35B3A8', '#1F8A88']), '', { border: 3 })) +
    solid(box(-10, 130, 740, 24, 4, GOLD), '', { border: 3.6 }) + times(18, (i) => glow(i * 42 + 4, 142, 18, '#FFE98A', 0.9) + disc(i * 42 + 4, 142, 6, '#FFFBE0')),
};

/**
 * The bar is 10 wide in a picture of 20, and the margin keeps its border from being cut at the
 * sides.
 */
const pole: Picture = { width: 20, height: 260, body: solid(box(5, 4, 10, 252, 3, GOLD), '', { border: 3 }) };
/**
 * The radius is half the side, so the glow just reaches the edges of the picture.
 */
const shine: Picture = { width: 300, height: 300, density: 1, body: glow(150, 150, 150, '#FFE98A') };

/** What the pages lie on. */
const cloth = (colors: readonly string[], seam: string): Picture => ({
  width: WIDTH, height: HEIGHT, density: 1,
  body: box(0, 0, WIDTH, HEIGHT, 0, colors) + times(40, (i) => path(svg`M${(i % 8) * 100 + (Math.floor(i / 8) % 2) * 50} ${Math.floor(i / 8) * 330}q12 40 50 50q-38 10 -50 50q-12 -40 -50 -50q38 -10 50 -50Z`, seam, 'opacity="0.12"')),
});

/**
 * Where the popcorn lies, measured from the middle of the bucket's foot. The heights keep close to
 * the rim at -62, so the puffs stick out over it.
 */
const PUFFS = [[-32, -62], [-14, -60], [6, -62], [22, -58], [34, -64]] as const;
/**
 * Built once and used again for each place. The turn is four times the x, from -128 to 136
 * degrees, so that five copies of one drawing do not look alike.
 */
const puff = solid(disc(-7, 0, 8, '#FFF6D8') + disc(6, -3, 9, '#FFF6D8') + disc(1, 6, 7, '#FFF6D8'), disc(2, 2, 3, '#F2B93A'), { border: 2.2 });
/**
 * The origin is the middle of the foot and up is negative: 76 wide at the rim, 60 at the foot. The
 * stripes narrow in much the same measure, with a factor of 0.8, and are clipped to this shape.
 * The things are drawn first, then the puffs, then the bucket, so that each layer hides the lower
 * part of the one behind.
 */
const BUCKET = 'M-38 -62H38L30 0H-30Z';

/** A bucket of popcorn with what a gift holds sticking out. */
const popcorn = (tone: string, things: readonly string[]): Picture => ({
  width: 104, height: 118,
  body: group(
    things.map((name, i) => outlined(name, 40, { x: i * 32 - 15, y: -76, turn: i * 28 - 12 }, 2.2)).join('') +
      PUFFS.map(([x, y]) => group(puff, { x, y, scale: 0.9, turn: x * 4 })).join('') +
      solid(path(BUCKET, '#FFF8EA'), within(BUCKET, [-32, -2, 28].map((k) => path(svg`M${k} -64H${k + 15}L${k * 0.8 + 12} 2H${k * 0.8}Z`, tone)).join('')) +
        path('M-38 -62H38L37 -54Q0 -46 -37 -54Z', '#2A0F3A', 'opacity="0.16"'), { border: 3 }),
    { x: 52, y: 113 },
  ),
});
/**
 * Two things go into a bucket, placed at x -15 and 17 and turned by -12 and 16; a third would land
 * at 49, beyond the rim. The place in the list plus one gives the name, from popcorn_1 to
 * popcorn_4, so new pairs belong at the end.
 */
const TONES: [tone: string, things: string[]][] = [
  ['#3FA658', ['gem-stone', 'bone']], ['#3D8FE0', ['meat-on-bone', 'coin']], ['#EE4C3C', ['gem-stone', 'ticket']], ['#8A52DE', ['gem-stone', 'red-paper-lantern']],
];

/** Rows of gifts and tasks; those that are over have faded. */
const row = (fill: Fill, line: string, edge: string): Picture => card(fill, line, edge);

/**
 * The two stamps have the same size and can take each other's place: one is bare outlines, the
 * other a half transparent dark plate with a pale edge. The second and third rows share the same
 * faded colours on purpose of looking alike, so change them together.
 */
export const MERRY_GO_ROUND: Record<string, Picture> = {
  'activity/new_ui/hub/ride': ride,
  'activity/new_ui/hub/canopy': canopy,
  'activity/new_ui/hub/pole': pole,
  'activity/new_ui/hub/shine': shine,
  'activity/new_ui/hub/stamp': { width: 130, height: 56, body: outline(4, 4, 122, 48, 12, '#A8341F', 4) + outline(10, 10, 110, 36, 8, '#A8341F', 1.6, 'opacity="0.6"') },
  'activity/new_ui/hub/stamp_pale': { width: 130, height: 56, body: box(4, 4, 122, 48, 10, '#2A1238', 'fill-opacity="0.55" stroke="#FFB39A" stroke-width="4"') },
  ...Object.fromEntries(TONES.map(([tone, things], i) => [`activity/new_ui/hub/popcorn_${i + 1}`, popcorn(tone, things)])),
  'activity/new_ui/entrance/lhhd_img_hdlb1': row(['#FFFDF6', '#FFEFD0'], '#E2B681', '#B9743A'),
  'activity/new_ui/entrance/lhhd_img_hdlb2': row(['#EFE0CC', '#E0CCB2'], '#C9AE94', '#A0805E'),
  'activity/new_ui/entrance/qlxr_img_ditiao': row(['#EFE0CC', '#E0CCB2'], '#C9AE94', '#A0805E'),
  'resources/new_ui/common_unpack/bg/lhhd_bg_huodongdi': cloth(['#8A2F5A', '#5A1F4A'], '#FFB0D0'),
  'resources/new_ui/common_unpack/bg/zhanling_bg_buodongdi2': cloth(['#B03A3A', '#5E1A2A'], '#FFD08A'),
};
