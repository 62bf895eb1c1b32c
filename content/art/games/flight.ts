/*
 * Builds the pictures for a balloon flight over a river at night: the backdrop, the balloon and
 * its basket, four lanterns, two opponents, a drum and a burst. Lanterns and opponents come from
 * small functions that take colours or a figure's name, while the others are drawn once. The
 * record at the end ties each to its asset key, with numbers for the variants.
 */
import { INK, solid } from '#content/art/draw/finish';
import { emblem } from '#content/art/draw/icons';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, glow, group, line, oval, path, star, svg } from '#content/art/draw/shapes';
import { figureOf } from '#content/art/figures/cast';
import { GOLD } from '#content/art/figures/colors';
import { still } from '#content/art/figures/still';
import { frozen } from '#content/art/figures/Face';
import { HEIGHT, WIDTH } from '#content/art/scenes/air';
import { between, scatter, times } from '#content/art/scenes/chance';

/** A balloon gathers lanterns over the river: what it has gathered lights the way. */

const TOP = 160;
/**
 * Painted from far to near: sky, stars, moon, houses, water, ripples. The sky ends at 1250 and the
 * water begins at 1240, so no seam can show between them.
 */
const river: Picture = {
  width: WIDTH, height: HEIGHT, density: 1,
  body: box(0, 0, WIDTH, 1090 + TOP, 0, ['#0E1446', '#2A2A80', '#6A44A0', '#E07A9A', '#FFC08A']) + times(70, (i) => disc(scatter(i, 1) * WIDTH, between(i, 2, 0, 640), between(i, 3, 1, 2.8), '#fff', 'opacity="0.7"')) +
    glow(556, 300 + TOP, 330, '#FFF0C0', 0.9) + disc(556, 300 + TOP, 138, ['#FFFBE6', '#FFE9B0']) + disc(512, 262 + TOP, 22, '#F2D898', 'opacity="0.6"') + disc(600, 330 + TOP, 30, '#F2D898', 'opacity="0.6"') +
    times(9, (i) => {
      // Houses stand 86 apart and are 84 wide, which leaves a narrow slit. With a draw of 60 the
      // top is at 1186 and the foot at 1306, below the waterline at 1240; the water painted
      // afterwards hides the uneven feet.
      const [x, top] = [i * 86 - 24, 1086 + TOP - between(i, 5, 60, 104)];
      return path(svg`M${x - 12} ${top + 8}Q${x + 20} ${top - 6} ${x + 42} ${top - 44}Q${x + 64} ${top - 6} ${x + 96} ${top + 8}Z`, '#3A2260') + box(x, top, 84, 120, 0, i % 2 ? '#4A2F7A' : '#7A4690') +
        times(2, (w) => box(x + 16 + w * 34, top + 28, 18, 24, 3, '#FFE27A', `opacity="${scatter(i, w) > 0.3 ? 0.9 : 0.2}"`));
    }) + box(0, 1080 + TOP, WIDTH, 500, 0, ['#4A8AC0', '#2A5FA0', '#123A78']) +
    times(36, (i) => line(svg`M${scatter(i, 7) * 720 - 20} ${1096 + TOP + scatter(i, 9) * 260}q18 -7 36 0t36 0`, '#A8DCF5', 3.4, 'opacity="0.3"')),
};

/**
 * The origin is at 130, 290, near the lower edge, and the ropes end at -8. The basket has its
 * origin at 75, 30 and a rim from -20 to -6, so with both origins on one point the rim covers the
 * rope ends. The flame comes last, in front of the collar.
 */
const balloon: Picture = {
  width: 260, height: 300,
  body: group(glow(0, -150, 130, '#FFA04A', 0.9) + line('M-46 -8L-50 -92M46 -8L50 -92M0 -10V-90', '#FFE3A0', 4) +
    solid(path('M-54 -86C-112 -150 -92 -268 0 -272C92 -268 112 -150 54 -86Z', ['#FF5A4A', '#FF9A3A', '#FFE88A']) + box(-56, -94, 112, 16, 6, GOLD),
      line('M-20 -92C-52 -150 -42 -244 0 -270C42 -244 52 -150 20 -92', '#B3283A', 4, 'opacity="0.4"') + emblem('paw', 0, -176, 76, '#FFF6D8', 'opacity="0.85"'), { border: 4.4, light: 'litBig' }) +
    solid(path('M-10 -84Q-16 -104 0 -124Q16 -104 10 -84Z', ['#FFF6C0', '#FF8A2E'])), { x: 130, y: 290 }),
};
const basket: Picture = {
  width: 150, height: 90,
  body: group(solid(path('M-58 -12H58L48 44Q0 54 -48 44Z', ['#F2C488', '#B0703A']) + box(-64, -20, 128, 14, 7, '#FFE3B0'), line('M-42 0L-36 40M-14 0L-12 46M14 0L12 46M42 0L36 40M-52 18H52', '#8A5030', 4, 'opacity="0.5"'), { border: 3.6 }), { x: 75, y: 30 }),
};
/**
 * The three colours run from the lit top to the dark bottom of the paper. The tassel starts at 34,
 * behind the lower cap that ends at 36, and so seems to hang from it.
 */
const lantern = (light: string, paper: string, dark: string): Picture => ({
  width: 130, height: 140,
  body: glow(65, 64, 62, '#FFB45A', 0.95) + group(line('M0 34V54', '#FFD23E', 4) + solid(oval(0, 0, 34, 30, [light, paper, dark]) + box(-14, -36, 28, 9, 3, GOLD) + box(-14, 27, 28, 9, 3, GOLD), oval(0, 0, 16, 29, '#fff', 'opacity="0.35"') + line('M-33 0H33', '#7A3A1E', 4, 'opacity="0.6"'), { border: 3 }), { x: 65, y: 64 }),
});
/**
 * The negative `scaleX` mirrors the figure. Size and height are passed in for each one to fit it
 * into the same square frame.
 */
const trouble = (name: string, scale: number, y: number): Picture => ({ width: 240, height: 240, body: group(frozen(still(figureOf(name), { mood: 'fierce', mouth: 'shout' })), { x: 120, y, scale, scaleX: -1 }) });
const drum: Picture = {
  width: 250, height: 90,
  body: group(oval(128, 66, 118, 18, '#0A1E4A', 'opacity="0.5"') + solid(path('M22 16H234L218 62Q128 80 38 62Z', ['#E8483E', '#8E1F3A']) + oval(128, 16, 106, 13, ['#FFF3DC', '#FFD9A0']), line('M30 32Q128 62 226 32', '#FFD23E', 6), { border: 4 }), {}),
};

export const LANTERN_FLIGHT: Record<string, Picture> = {
  'activity/new_ui/flight/river': river,
  'activity/new_ui/flight/balloon': balloon,
  'activity/new_ui/flight/basket': basket,
  'activity/new_ui/flight/lantern_0': lantern('#FFD08A', '#F29A3A', '#C46A1E'),
  'activity/new_ui/flight/lantern_1': lantern('#FF9A8A', '#E8483E', '#A8283A'),
  'activity/new_ui/flight/lantern_2': lantern('#C8A8FF', '#8A5AE0', '#5A34A8'),
  'activity/new_ui/flight/lantern_3': lantern('#A8E0FF', '#4A9AE8', '#2A64B0'),
  'activity/new_ui/flight/trouble_0': trouble('creep_42000031', 1.15, 205),
  'activity/new_ui/flight/trouble_1': trouble('creep_42000103', 0.92, 228),
  'activity/new_ui/flight/drum': drum,
  'activity/new_ui/flight/burst': { width: 170, height: 170, body: path(star(85, 85, 78, 11, 0.5), '#FF8A7A', `stroke="${INK}" stroke-width="4"`) + path(star(85, 85, 50, 11, 0.5), '#FFF3C4') },
};
