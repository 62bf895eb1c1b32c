/*
 * Draws the level-up scene in separate pictures: a night street with three roofs, a leaping figure
 * for each key of SUMMONERS, and two boxes, one lit and one locked. The helpers return strings of
 * markup, and the bodies join them with plus signs, so whatever stands later in a sum is painted
 * over what stands before it. The rays, the town and the paving are built once, when the module
 * loads, and then go into the street. The same posing helper serves the two who stand on the roofs
 * and the one who leaps, so all of them share one happy, shouting face.
 */
import { outlined } from '#content/art/draw/compose';
import { INK, solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, glow, group, line, oval, path, radiant, svg } from '#content/art/draw/shapes';
import { figureOf } from '#content/art/figures/cast';
import { frozen } from '#content/art/figures/Face';
import type { Joint } from '#content/art/figures/Figure';
import { SUMMONERS } from '#content/art/figures/guests/summoners';
import { posed } from '#content/art/figures/still';
import { tiles } from '#content/art/pictures/modeStreet';
import { HEIGHT, WIDTH } from '#content/art/scenes/air';
import { lamp } from '#content/art/scenes/borders';
import { between, scatter, times } from '#content/art/scenes/chance';

/** Levels are roofs: the captain leaps from the old one to the new one, and the lights go on below him. */

/** The street lies so far below the top of the picture. */
const SKY = 160;
/**
 * The face and the weapon option are fixed here, while the joints and the place come from the
 * caller. A scaleX of -1 mirrors the figure, as for hero_40 in the street, who thereby faces the
 * other way.
 */
const glad = (name: string, turns: Partial<Record<Joint, number>>, place: { x: number; y: number; scale: number; scaleX?: number }): string =>
  group(frozen(posed(figureOf(name), turns, { mood: 'happy', mouth: 'shout' }, { weapon: true })), place);

function wall(x: number, width: number, y: number, fill: readonly string[], roof: readonly [string, string], isLit = false): string {
  // Eight rows of five bricks: i % 5 is the column, the quotient is the row, and odd rows move 22
  // to the right. In the lit wall, 392 wide, columns are 78.4 apart, so brick 7 lies in row 1,
  // column 2, at x + 192.8 and y + 86.
  const bricks = times(40, (i) => box(x + 14 + (i % 5) * (width / 5) + (Math.floor(i / 5) % 2) * 22, y + 40 + Math.floor(i / 5) * 46, 44, 16, 5, isLit ? '#A84A3A' : '#141040', 'opacity="0.22"'));
  // The tiles are drawn from the origin and moved by the group, unlike the bricks, which carry x
  // and y themselves. They come last and so cover the top of the wall.
  return solid(box(x, y, width, 420, 0, fill), bricks, { border: 4, light: 'litBig' }) + group(tiles(width, 84, roof, 0), { x, y });
}
const rays = times(16, (i) => {
  // Sixteen rays stand an eighth of PI apart and each is a sixteenth of PI wide, so rays and gaps
  // are equally broad. Changing the count means changing half as well.
  const [angle, half] = [0.1 + (i / 16) * Math.PI * 2, Math.PI / 32];
  return path(svg`M336 470L${336 + Math.cos(angle - half) * 760} ${470 + Math.sin(angle - half) * 760}L${336 + Math.cos(angle + half) * 760} ${470 + Math.sin(angle + half) * 760}Z`, '#FFF6C8', 'opacity="0.12"');
});
const town = times(9, (i) => {
  // Houses are 112 wide but only 98 apart, so each one laps 14 over its left neighbour and no sky
  // shows between them.
  const [x, tall] = [i * 98 - 30, between(i, 5, 80, 130)];
  // With tall at 100 the eaves lie at 660, the ridge at 616, and the two rows of windows start at
  // 680 and 714. The chance value of each window decides whether it shines at 0.9 or stays faint
  // at 0.2.
  return path(svg`M${x - 8} ${760 - tall}L${x + 48} ${716 - tall}L${x + 104} ${760 - tall}V800H${x - 8}Z`, i % 2 ? '#4A3480' : '#5E3C84') + times(4, (w) => box(x + 20 + (w % 2) * 36, 780 - tall + Math.floor(w / 2) * 34, 18, 20, 3, '#FFE08A', `opacity="${scatter(i, w) > 0.4 ? 0.9 : 0.2}"`));
});
/**
 * The index into the four colours stays valid only while scatter returns less than 1; a 1 would
 * give index 4 and no colour. Odd rows start 24 further left, so that the joints don't line up.
 */
const stones = times(5, (row) => times(16, (i) => box(i * 50 - (row % 2) * 24 - 8, 1156 + row * 26, 46, 23, 8, ['#6A5AA0', '#5E4F94', '#7566AC', '#54478A'][Math.floor(scatter(i, row) * 4)]!)));
/**
 * The gradient fills the picture itself, but the rest is moved down by SKY: the moon, written at
 * 470, appears at 630. Stars therefore start at -SKY, or the top strip would stay empty. The lit
 * wall spans 128 to 520 and comes after its neighbours, covering their edges at 138 and 504. The
 * dotted trail is drawn twice, 13 wide in ink and then 9 wide in cream, which leaves a dark rim
 * around each dot.
 */
const street: Picture = {
  width: WIDTH, height: HEIGHT, density: 1.25,
  body: box(0, 0, WIDTH, HEIGHT, 0, ['#14154E', '#1A1B60/1/0.1', '#4A3A9E/1/0.35', '#B0609A/1/0.55', '#5A2E6A']) + group(
    times(70, (i) => disc(between(i, 1, 0, WIDTH), between(i, 2, -SKY, 620), between(i, 3, 0.8, 2.6), '#fff', 'opacity="0.7"')) + glow(336, 470, 470, '#FFE9A0', 0.85) + rays + disc(336, 470, 216, ['#FFFDEA', '#FFE3A0']) +
      [[-104, -96, 30], [116, 82, 40], [92, -120, 20], [-130, 70, 22]].map(([x, y, r]) => disc(336 + x!, 470 + y!, r!, '#F2CE84', 'opacity="0.5"')).join('') + town +
      // What opens next still lies in the dark.
      wall(504, 260, 692, ['#3A3878', '#25235A'], ['#5A58A0', '#34326E']) + wall(-90, 228, 824, ['#6A5AA8', '#3E3278'], ['#8A7AC8', '#544494']) +
      glad('hero_39', { armF: 180, armB: 180 }, { x: 66, y: 752, scale: 0.92 }) + glow(334, 920, 330, '#FFC65A', 0.8) + wall(128, 392, 790, ['#FFB47A', '#D0604E'], ['#FF7A5A', '#B8304A'], true) +
      line('M128 734Q146 640 232 648', INK, 13, 'stroke-dasharray="1 25" opacity="0.8"') + line('M128 734Q146 640 232 648', '#FFF3C4', 9, 'stroke-dasharray="1 25"') +
      glad('hero_40', { armF: -146, armB: 146 }, { x: 470, y: 722, scale: 0.86, scaleX: -1 }) + box(0, 1150, WIDTH, 400, 0, '#3A2E6A') + stones + box(0, 1142, WIDTH, 12, 0, ['#C9B8E8', '#6A5AA0']) +
      oval(324, 1170, 280, 34, radiant('#FFD98A/0.7', '#FFB05A/0')) + lamp(82, 1172, 0.62, '#4A3A6A') + lamp(566, 1172, 0.62, '#4A3A6A'),
    { y: SKY },
  ),
};
/** In the dress that he wears. */
const captain = (name: string): Picture => ({
  width: 420, height: 420, density: 2,
  body: glad(name, { armF: -152, armB: 150, legF: -60, legB: 48, weapon: 168, trail: 36 }, { x: 190, y: 360, scale: 1.94 }) + [-70, -26, 22, 66].map((x, i) => line(`M${200 + x} ${374 + (i % 2) * 8}v${22 + (i % 2) * 10}`, '#fff', 7, 'opacity="0.75"')).join(''),
});
/**
 * Matched by position with the four offsets in the window below, so both lists need the same
 * length.
 */
const FLOWERS = ['#FF7FB0', '#fff', '#FFE27A', '#FF7FB0'];
/** A prize stands in it. */
const window: Picture = {
  width: 170, height: 170,
  body: glow(85, 80, 84, '#FFD98A', 0.9) + solid(box(19, 8, 132, 140, 14, '#8A5634'), '', { border: 4 }) + box(29, 18, 112, 120, 8, ['#FFFBE0', '#FFC85A']) + solid(box(9, 136, 152, 20, 7, ['#F2C488', '#B8743C']), '', { border: 3.4 }) +
    [-58, -30, 30, 58].map((x, i) => disc(85 + x, 132, 10, '#4FA34B') + disc(86 + x, 125, 7, FLOWERS[i]!)).join(''),
};
const shut: Picture = {
  width: 160, height: 160,
  body: solid(box(5, 5, 150, 150, 12, '#1E1A44'), line('M9 9L151 151M151 9L9 151', '#6A62A8', 12), { border: 3.4 }) + group(outlined('locked', 74), { x: 80, y: 80 }),
};

/**
 * Names from SUMMONERS go straight to figureOf, so each must be a figure it knows. The spread
 * stands between fixed keys: a summoner called window would be replaced by the picture below it.
 */
export const LEVEL_ROOFS: Record<string, Picture> = {
  'resources/new_ui/levelUp/street': street,
  ...Object.fromEntries(Object.keys(SUMMONERS).map((name) => [`resources/new_ui/levelUp/${name}`, captain(name)])),
  'resources/new_ui/levelUp/window': window,
  'resources/new_ui/levelUp/shut': shut,
};
