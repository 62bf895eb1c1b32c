/*
 * Paints the still parts of a scene in which a guild hangs on a rope below a roof: sky, house
 * wall, rope, cloths, a moonlit card and a fade for the ground. Each body is a string of vector
 * shapes, and what is joined on later is painted over what came before. The constants are
 * evaluated from top to bottom when the module loads, so a helper has to stand above the first
 * picture that calls it. Only the table at the end leaves the module.
 */
import { under } from '#content/art/draw/compose';
import { INK } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, glow, line, path, svg, within } from '#content/art/draw/shapes';
import { cloudAt, houses, stars } from '#content/art/places/sky';
import { GOLD } from '#content/art/figures/colors';
import { between, times } from '#content/art/scenes/chance';

/** The whole guild hangs on one rope; at its other end, on the roof, stands the boss. */

const sky: Picture = {
  width: 720, height: 760, density: 1.5,
  body:
    box(0, 0, 720, 760, 0, ['#12305E', '#1F6A8A', '#6FC0A8', '#FFE0A0']) + stars(40, 220) + glow(170, 530, 300, '#FFE9A8', 0.95) +
    cloudAt(330, 258, 0.7, 0.4) + cloudAt(680, 150, 0.8, 0.4) + houses(610, 92, 70, ['#2F7A88', '#4FA098'], '#FFE08A', 8, -30),
};

/** The house on whose roof he stands: gutter, tiles, and the wall that the members hang before. */
const wall: Picture = {
  width: 720, height: 1200, density: 1.5,
  body:
    box(0, 40, 720, 1160, 0, ['#8A4A4A', '#6A3450', '#4A2448', '#2A1440']) +
    times(70, (i) => box(between(i, 1, -10, 690), between(i, 2, 120, 1160), between(i, 3, 34, 60), 14, 4, '#FFC9A0', 'opacity="0.1"')) +
    glow(360, 340, 420, '#FFB46A', 0.45) + box(0, 80, 720, 46, 0, ['#1A0A2A/0.6', '#1A0A2A/0']) +
    times(16, (i) => {
      // Tiles are 46 wide at a step of 50, and the 4 between them are filled by half a stroke from
      // either side. The row starts at -14, so the left edge cuts through a tile instead of
      // showing a gap.
      const x = i * 50 - 14;
      // The lower edge bends from 70 down to 80 in its middle, where the shadow painted before it
      // begins. The top at 14 vanishes behind the gutter, which is painted last.
      return path(svg`M${x} 14H${x + 46}V70Q${x + 23} 90 ${x} 70Z`, ['#3FA88A', '#1F7A78'], 'stroke="#0F4A55" stroke-width="4"') +
        line(svg`M${x + 9} 22V66`, '#A8F0D0', 4, 'opacity="0.5"');
    }) +
    box(-10, 0, 740, 22, 10, INK) + box(-10, 4, 740, 14, 7, GOLD),
};

/**
 * Four strokes run along one path, so the rope may take any course: for a width of 15 they are 22,
 * 15, 15 and 3.6 wide. The ink has to come first, as just its outer 3.5 on each side may show.
 */
const ropeOf = (d: string, width = 15): string =>
  line(d, INK, width + 7) + line(d, '#E8B878', width) + line(d, '#A86A3C', width, 'stroke-dasharray="0.1 22" opacity="0.8"') + line(d, '#FFE3B0', width * 0.24, 'opacity="0.8"');

/** A cloth with a swallowtail, which points away from the rope. */
const cloth = (colors: string[]): Picture => ({
  width: 316, height: 84, body: path('M6 4H310L292 42L310 80H6Q20 42 6 4Z', colors, `stroke="${INK}" stroke-width="4" stroke-linejoin="round"`),
});

/** Before the moon those are seen whom nobody has met yet. */
const night: Picture = {
  width: 188, height: 256, density: 1.5,
  body: within('M18 2H170Q186 2 186 18V238Q186 254 170 254H18Q2 254 2 238V18Q2 2 18 2Z',
    box(0, 0, 188, 256, 0, ['#27307E', '#5A4FB0', '#B58AD8/1/0.66', '#B58AD8']) + times(18, (i) => disc(between(i, 1, 6, 182), between(i, 2, 6, 120), between(i, 3, 0.8, 2), '#fff', 'opacity="0.8"')) +
      glow(94, 96, 92, '#FFF3B8', 0.55) + disc(94, 92, 54, ['#FFFBE0', '#FFE9A8']) + path('M0 176Q94 152 188 176V256H0Z', ['#3A3A86', '#20204E'])) +
    box(2, 2, 184, 252, 16, 'none', `stroke="${INK}" stroke-width="4"`),
};

/**
 * The rope runs 20 past both ends of its picture, so no end of it is seen.
 */
export const GUILD_BOSS = under('guild/new_ui/boss/', {
  night,
  sky, wall,
  rope: { width: 40, height: 1000, density: 1.5, body: ropeOf('M20 -20V1020') },
  ground: { width: 720, height: 260, density: 0.5, body: box(0, 0, 720, 260, 0, ['#2A1440/0', '#2A1440/0.95/0.25', '#1A0C30']) },
  cloth1: cloth(['#FFF3A8', '#FFC23A']), cloth2: cloth(['#FFFFFF', '#CBD8EA']), cloth3: cloth(['#FFDDBB', '#EFA468']), cloth4: cloth(['#FFF8EA', '#F6DDB4']),
  cloth_own: cloth(['#8FDCFF', '#3D8FE8']),
});
