/*
 * Draws the washing line of the guild war: pillowcases in both teams' colours and in the grey of
 * the beaten, and with them the rope, the ribbons, the score plates and a bed with sleepers.
 * Colours travel as triples of light, main and dark, taken from the bedroom's teams or from
 * BEATEN, and each function picks the shades it needs. One pillowcase function serves three sizes,
 * working out frill, creases and pegs from width and height.
 */
import { under } from '#content/art/draw/compose';
import { INK, solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, each, group, line, path, star, svg } from '#content/art/draw/shapes';
import { figureOf } from '#content/art/figures/cast';
import { frozen } from '#content/art/figures/Face';
import { visage } from '#content/art/figures/still';
import { feather, TEAMS } from '#content/art/pictures/bedroom';
import { times } from '#content/art/scenes/chance';

/** The guild war's matches and duels: two pillowcases each, blue on the left. Whoever is beaten hangs there grey. */

type Cloth = readonly [light: string, main: string, dark: string];
const BEATEN: Cloth = ['#C9C2D6', '#9A90AE', '#554A6A'];

/** `pegs` hold it on a line. */
function pillowcase(width: number, height: number, [, main, dark]: Cloth, pegs: boolean): Picture {
  const [a, b] = [width / 2, height / 2];
  // Drawn around its middle. The corners lie 7 inside the height while the long edges bulge to 1
  // short of it, and the short sides are drawn in by 4.5, so the case looks stuffed.
  const shape = svg`M${-a} ${7 - b}Q0 ${-b - 5} ${a} ${7 - b}Q${a - 9} 0 ${a} ${b - 7}Q0 ${b + 7} ${-a} ${b - 7}Q${9 - a} 0 ${-a} ${7 - b}Z`;
  // Rounded to whole numbers so that the frill comes out even at the corners: 276 by 128 gives 13
  // and 5 steps, of about 21 and 26.
  const [across, down] = [Math.round(width / 22), Math.round(height / 24)];
  // The rows above and below include the corners, hence one disc more than steps; the sides leave
  // them out, hence one fewer. The sine pushes the middle discs out by 6 to follow the bulge.
  const frill =
    times(across + 1, (i) => each([[-1], [1]], (k) => disc((width / across) * i - a, k * (b - 6 + 6 * Math.sin((i / across) * Math.PI)), 11, main))) +
    times(down - 1, (i) => each([[-1], [1]], (k) => disc(k * (a - 3), (height / down) * (i + 1) - b, 11, main)));
  // Grey is recognised by its main colour alone, so a team with that very colour would get the
  // beaten linen too.
  const [linen, fold] = main === BEATEN[1] ? [['#EDE8F4', '#D2CADF'], '#A79DB8'] : [['#FFFFFF', '#FFF8EE', '#EADAE8'], '#D6C2DA'];
  const folds = svg`M${6 - a} ${12 - b}l26 20M${a - 6} ${12 - b}l-26 20M${6 - a} ${b - 12}l26 -18M${a - 6} ${b - 12}l-26 -18`;
  // k is -1 for the left peg and 1 for the right. They rise 15 above the case, half of the 30 that
  // the picture leaves there.
  const peg = (k: number): string => solid(box(k * a * 0.9 - 6, -b - 15, 12, 32, 4, ['#F2C488', '#C98046']), '', { border: 2.4 });
  return {
    width: width + 40, height: height + 60, density: 1.5,
    body: group(
      group(path(shape, '#1A0F3A', 'opacity="0.35"'), { y: 12, scale: 1.03 }) + solid(frill, '', { border: 3 }) +
        solid(path(shape, linen!), line(folds, fold as string, 3.4), { border: 1.6, ink: dark, light: 'litBig' }) + (pegs ? peg(-1) + peg(1) : ''),
      { x: a + 20, y: b + 30 },
    ),
  };
}
/**
 * Makes the three states of one size with equal measures, so a case can turn grey without moving.
 */
const cases = (name: string, width: number, height: number, pegs: boolean): Record<string, Picture> => ({
  [`${name}_l`]: pillowcase(width, height, TEAMS[0].main, pegs),
  [`${name}_r`]: pillowcase(width, height, TEAMS[1].main, pegs),
  [`${name}_beaten`]: pillowcase(width, height, BEATEN, pegs),
});

/**
 * Starts and ends 10 beyond the picture, so that no rope end shows. The pale strand lies 1 higher
 * than the ink.
 */
const rope: Picture = { width: 720, height: 50, density: 1.5, body: line('M-10 10Q360 40 730 10', INK, 8) + line('M-10 9Q360 39 730 9', '#FFE3B0', 3.6) };
/** Where two pillows meet. */
const burst: Picture = {
  width: 170, height: 190, density: 1.5,
  body: path(star(85, 80, 72, 13, 0.66, 0.1), ['#FFFFFF', '#FFF0A8'], 'stroke="#FF9A2E" stroke-width="5" stroke-linejoin="round"') +
    each([[62, 156, 0.8, 20], [100, 160, 0.9, 100], [84, 174, 0.8, 170]], feather),
};
/**
 * The two edge boxes together fill the whole height. The fill leaves 4 at the sides and above but
 * 8 below, which gives the plate a thick lower lip; its radius of 13 is the outer 17 less that 4.
 */
const plate = (width: number, height: number, fill: readonly string[], edge: string): Picture => ({ width, height, body: box(0, 4, width, height - 4, 17, edge) + box(0, 0, width, height - 4, 17, edge) + box(4, 4, width - 8, height - 12, 13, fill) });

/** The ribbon of a route, in the colour of whoever stood. */
const ribbon = (color: string): Picture => ({
  width: 80, height: 152, density: 1,
  body: box(6, 0, 68, 152, 0, '#1A0F3A', 'opacity="0.35"') + box(10, 0, 60, 152, 0, '#FFF3D8') + box(17, 0, 46, 152, 0, color) + line('M40 0V152', '#fff', 3, 'stroke-dasharray="10 9" opacity="0.75"'),
});

/**
 * The pillow takes no colour from the cloth, so one team's can serve both; only the blankets
 * differ.
 */
const bed = ([light, main, dark]: Cloth): { [name: string]: Picture } => ({
  pillow: { width: 270, height: 100, density: 1.5, body: solid(box(8, 6, 254, 90, 24, ['#FFFFFF', '#E6DBF2']), '', { border: 3.4 }) },
  blanket: {
    width: 280, height: 76, density: 1.5,
    body: solid(path('M8 18Q140 4 272 18V56Q272 70 254 70H26Q8 70 8 56Z', [light, main, dark]), path('M8 18Q140 4 272 18V31Q140 18 8 31Z', '#FFF6E6'), { border: 3.4 }),
  },
});
const [BLUE_BED, RED_BED] = [bed(TEAMS[0].main), bed(TEAMS[1].main)];
/** Some who wait for their turn in bed. */
const SLEEPERS = ['hero_2', 'hero_25', 'hero_38', 'hero_39', 'hero_47', 'hero_24'];
/**
 * The offset puts the head low in its square, and the slight turn is the same for each sleeper.
 */
const sleeper = (name: string): Picture => ({
  width: 110, height: 110, density: 1.5, body: group(frozen(visage(figureOf(name), { mood: 'closed', mouth: 'flat' })), { x: 55, y: 92, scale: 0.7, turn: -5 }),
});

/**
 * Sleepers are numbered from 0 in the order of their list, so reordering it changes who appears
 * under a name. The dashes on the ribbons repeat after 19, which goes exactly 8 times into their
 * height of 152, so pieces set end to end show no break.
 */
export const WASHING_LINE = under('guild_war/new_ui/line/', {
  ...cases('match', 276, 128, true),
  ...cases('own', 292, 172, true),
  ...cases('duel', 286, 114, false),
  rope, burst,
  busy: plate(124, 54, ['#2F8A44', '#1A5A2E'], '#123A22'),
  score: plate(116, 60, ['#FFE9B8', '#E8A860'], '#6A3A1E'),
  play: {
    width: 80, height: 84, density: 1.5,
    body: disc(40, 44, 38, '#174878') + disc(40, 40, 38, '#fff') + disc(40, 40, 33, ['#8FD8FF', '#2F8FE0']) + path('M30 24L57 40L30 56Z', '#fff', 'stroke="#fff" stroke-width="4" stroke-linejoin="round"'),
  },
  ribbon_l: ribbon(TEAMS[0].main[1]), ribbon_r: ribbon(TEAMS[1].main[1]), ribbon_even: ribbon(BEATEN[1]),
  bed: BLUE_BED.pillow!, blanket_l: BLUE_BED.blanket!, blanket_r: RED_BED.blanket!,
  ...Object.fromEntries(SLEEPERS.map((name, index) => [`sleeper_${index}`, sleeper(name)])),
});
