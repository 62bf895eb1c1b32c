/*
 * Draws what surrounds won prizes: a board, a cart with its wheel, two backdrops, a round shine
 * and a pair of paws for each hero family. Everything is plain shapes, and prizes are in none of
 * these pictures. Pieces that need a tidy edge use one path twice, once as the filled shape and
 * once to clip the details on it. Light is made of gradients that fade to nothing, and the
 * confetti of both backdrops follows the same pattern and palette.
 */
import { under } from '#content/art/draw/compose';
import { solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, glow, group, line, oval, path, radiant, svg, within } from '#content/art/draw/shapes';
import { HEROES } from '#content/tables/hero/roster';
import { furOf } from '#content/art/pictures/onlookers';
import { paw } from '#content/art/pictures/town';
import { figureOf } from '#content/art/figures/cast';
import { GOLD } from '#content/art/figures/colors';
import { between, times } from '#content/art/scenes/chance';

/** The team carries what it has won on a board: prizes stand on its upper side, paws hold it from below. */

const FRONT = 'M8 40H692L676 94H24Z';

/**
 * The upper side runs from 6 to 40 and the front from 40 to 94. The highlight is as wide as the
 * picture, while the front starts at 8, so without the clip it would stick out at the corners.
 */
const board: Picture = {
  width: 700, height: 104,
  body: solid(
    path('M18 6H682L692 40H8Z', ['#FFD9A0', '#F0A860']) + path(FRONT, ['#D98A4A', '#9A5A2C']),
    within(FRONT, box(0, 40, 700, 6, 0, '#FFE9C0', 'opacity="0.8"') + line('M40 62H250M300 78H520M560 60H660', '#7A4526', 3, 'opacity="0.35"')),
    { border: 4 },
  ),
};

/** What is too much for the board comes by cart: the best rides on its rim, the rest lies in its trunk. */
const BODY = 'M20 44H700L690 470Q688 486 670 486H50Q32 486 30 470Z';
/**
 * The panel inside reaches from 68 to 464 and lies over the grooves between the planks, which show
 * just above and below it. The rim covers the top of the body down to 52.
 */
const cart: Picture = {
  width: 720, height: 496, density: 1.5,
  body:
    solid(path(BODY, ['#B8683A', '#7A3E26']), within(BODY, times(7, (i) => line(`M${60 + i * 100} 40V490`, '#5A2A14', 3, 'opacity="0.4"'))), { border: 5, light: 'litBig' }) +
    solid(box(6, 6, 708, 46, 14, ['#FFD08A', '#D98A4A']), line('M20 15H700', '#FFF0CC', 5, 'opacity="0.8"') + times(6, (i) => paw(70 + i * 116, 30, 24, '#A85E2E')), { border: 5 }) +
    solid(box(42, 68, 636, 396, 18, ['#FFD98A', '#FFF6D6']), path('M42 68H678V84Q360 112 42 84Z', '#7A3A1A', 'opacity="0.35"'), { border: 4 }),
};
const wheel: Picture = {
  width: 176, height: 190, density: 1.5,
  body: oval(88, 172, 82, 13, '#0F0A30', 'opacity="0.5"') + solid(
    disc(88, 88, 76, ['#F2B05A', '#A8622E']),
    disc(88, 88, 56, '#3A1C2E') + times(8, (i) => {
      // Eight spokes, 45 degrees apart; the extra 0.2 turns them all a little, so that none is
      // level or upright.
      const angle = (i / 8) * Math.PI * 2 + 0.2;
      // At 59 the spokes reach 3 past the dark disc of 56 and join the rim. Their inner ends
      // vanish under the hub, which is drawn after them.
      return line(svg`M88 88L${88 + Math.cos(angle) * 59} ${88 + Math.sin(angle) * 59}`, '#D98E46', 11);
    }) + disc(88, 88, 23, GOLD) + disc(82, 81, 7, '#fff', 'opacity="0.8"'), { border: 4, light: 'litHead' },
  ),
};

const CONFETTI = ['#FFE27A', '#fff', '#FF9CC0', '#7FE0FF'];
/** Light falls on the stage from above, and paper flies. */
const stage: Picture = {
  width: 720, height: 1280, density: 1,
  body:
    path('M250 0H470L760 900H-40Z', ['#FFF0B0/0.05', '#FFD98A/0.42/0.6', '#FFC06A/0']) +
    oval(360, 560, 420, 420, radiant('#FFC86A/0.55', '#FFC86A/0.2/0.5', '#FFC86A/0')) +
    oval(360, 876, 380, 46, radiant('#FFD98A/0.6', '#FFB05A/0.22/0.6', '#FFB05A/0')) +
    times(34, (i) => {
      const place = { x: between(i, 3, 20, 700), y: between(i, 5, 170, 500), turn: between(i, 7, -60, 60) };
      const color = CONFETTI[i % 4]!;
      // Each third piece is a slip of paper; the others are discs with a radius of 5 or 6. Both
      // are drawn around the origin, so the turn spins them on the spot instead of swinging them
      // across the stage.
      return group(i % 3 ? disc(0, 0, 4 + (i % 3), color) : box(-6, -10, 12, 20, 2, color), place);
    }),
};

/** Where somebody is celebrated: rays from behind him over a stage at night. */
const parade: Picture = {
  width: 720, height: 1600, density: 1,
  body:
    box(0, 0, 720, 1600, 0, ['#7A1030', '#B82A3A/1/0.2', '#F08A4E/1/0.5', '#F0A060/1/0.54']) +
    times(24, (i) => {
      // Rays are 6.8 degrees wide and 15 apart: ray 1 runs from 11.6 to 18.4 degrees. The angles
      // become radians here because Math.cos and Math.sin expect them.
      const [a, b] = [i * 15 - 3.4, i * 15 + 3.4].map((degrees) => (degrees * Math.PI) / 180) as [number, number];
      // From the centre at 360, 640 the farthest corner is about 1025 away, so a reach of 1300
      // keeps the ends of the rays out of sight.
      const end = (angle: number) => svg`${360 + Math.cos(angle) * 1300} ${640 + Math.sin(angle) * 1300}`;
      return path(`M360 640L${end(a)}L${end(b)}Z`, '#FFE9A8', 'opacity="0.17"');
    }) +
    glow(360, 640, 420, '#FFF0B8', 0.75) +
    path('M-20 880Q360 820 740 880V1600H-20Z', ['#7A3A6E', '#4A1F5A/1/0.3', '#2A1246']) +
    times(40, (i) => {
      // Ends at 800, above the floor, whose edge rises to 850 in the middle.
      const place = { x: between(i, 3, 20, 700), y: between(i, 5, 260, 800), turn: between(i, 7, -60, 60) };
      return group(i % 3 ? disc(0, 0, 4 + (i % 3), CONFETTI[i % 4]!) : box(-6, -10, 12, 20, 2, CONFETTI[i % 4]!), place);
    }),
};

/** The paws of a hero, as they hold the rim of something. */
function paws(name: string): Picture {
  // The fur comes from the figure itself, so the paws match the hero they belong to.
  const fur = furOf(figureOf(name));
  const one = (x: number) => solid(oval(x, 20, 14, 16, fur), line(`M${x - 4} 24V31M${x + 4} 24V31`, '#3B2236', 2.4, 'opacity="0.55"'), { border: 3 });
  return { width: 132, height: 42, body: one(22) + one(110) };
}

/**
 * Each family needs a figure called hero_ plus its name, and families that occur twice would share
 * one key.
 */
export const LOOT_BOARD = under('resources/ui/loot/', {
  board, stage, parade, cart, wheel,
  shine: { width: 320, height: 320, density: 0.5, body: disc(160, 160, 160, radiant('#FFF3B8/0.9', '#FFD98A/0.35/0.5', '#FFC86A/0')) },
  ...Object.fromEntries(HEROES.map(({ family }) => [`paws_${family}`, paws(`hero_${family}`)])),
});
