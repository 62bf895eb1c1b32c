/*
 * Draws the theatre creeps, two of them dressed by fighter and one, the eye, put together limb by
 * limb. The face handed in at drawing time decides the expression: the villain and the horned one
 * pass it to the shared look, whereas the eye turns its mood into a lid of its own. Mouth and lid
 * are wrapped by acting under a part name. Where a head draws its mouth separately, look is told
 * to leave the mouth out, or there would be two.
 */
import { INK, solid } from '#content/art/draw/finish';
import { disc, group, line, oval, path, svg, within } from '#content/art/draw/shapes';
import { GOLD } from '#content/art/figures/colors';
import { creature, feet, holding, on, stub } from '#content/art/figures/creature';
import { ball, brim } from '#content/art/figures/creeps/shared';
import { acting, type Face, type Mood } from '#content/art/figures/Face';
import { fighter } from '#content/art/figures/fighter';
import type { Figure } from '#content/art/figures/Figure';
import { mouthOf } from '#content/art/figures/head/mouths';
import { look } from '#content/art/figures/look';
import { form } from '#content/art/figures/pieces';

/** Tells his whole plan first, with a curtain for a cape. */
const villain = (face: Face) =>
  form(
    'M0 -44C32 -44 48 -22 47 2C46 28 22 46 2 46C-20 46 -46 28 -47 2C-48 -22 -32 -44 0 -44Z',
    '#FFCF9A',
    path('M-60 -50H60V-20Q30 -34 4 -18Q-24 -34 -60 -16Z', '#33204A'),
  ) +
  solid(path('M-48 -12Q-20 -22 4 -8Q30 -22 52 -14Q52 14 28 16Q12 16 4 6Q-6 16 -22 16Q-46 14 -48 -12Z', '#7A2BA0')) +
  group(
    path('M-34 0Q-22 -14 -8 2Q-18 14 -34 0ZM34 0Q22 -14 8 2Q18 14 34 0Z', '#fff') +
      look(face, 0, 0, 0.86, { mouth: false, blush: false, iris: '#E8413C' }),
    { x: 5 - 2, y: 1 },
  ) +
  group(
    solid(
      path(
        'M0 20Q-14 12 -24 22Q-34 28 -38 14Q-44 34 -24 32Q-8 32 0 26Q8 32 24 32Q44 34 38 14Q34 28 24 22Q14 12 0 20Z',
        '#33204A',
      ),
      '',
      { border: 1.4 },
    ) + group(mouthOf(face.mouth), { y: 8, scale: 0.8 }),
    { x: 5, y: 0 },
  ) +
  group(brim(0, -28, 44, 62, '#33204A', '#E8413C'), { turn: -5 });

/** How far the lid hangs. */
const LIDS: Partial<Record<Mood, string>> = {
  fierce: 'M-56 -60H56V-6Q10 -34 -56 -30Z',
  keen: 'M-56 -60H56V-24Q0 -38 -56 -24Z',
  happy: 'M-56 -60H56V-2Q0 -16 -56 -2Z',
  hurt: 'M-56 -60H56V8Q0 -20 -56 8Z',
  closed: 'M-56 -60H56V14Q0 30 -56 14Z',
  out: 'M-56 -60H56V10Q0 26 -56 10Z',
};
/**
 * Outline of the eyeball, centred on 0,0 and reaching 52 to each side and 50 up and down. The ball
 * is painted with it and the lid is cut to it, so a new shape here carries the lid along.
 */
const BALL = 'M0 -50C32 -50 52 -28 52 0C52 30 30 50 0 50C-32 50 -52 30 -52 0C-52 -28 -32 -50 0 -50Z';

/**
 * Stands in for the eyelids of an ordinary face, since this creature is a single eye. It must be
 * painted after iris and pupil to cover them.
 */
function lid({ mood }: Face): string {
  // A mood without an entry gets this wide-open lid, whose ends sit at -34, higher than any in the
  // table; keen, the resting mood, comes down to -24.
  const shape = LIDS[mood] ?? 'M-56 -60H56V-34Q0 -48 -56 -34Z';
  // Cuts the lower edge out of the outline: what follows the first V, without the closing Z. For
  // keen that is -24Q0 -38 -56 -24, and with M56 in front it becomes a path of its own from right
  // to left. Every lid must therefore come down the right side at x 56 with its first V, and end
  // in Z right after the curve.
  const rim = shape.slice(shape.indexOf('V') + 1, -1);
  // Only the lower edge gets an ink line; the sides and top lie outside the ball. The line runs
  // from 56 to -56, so it is cut to the ball as well.
  return acting('eyes', within(BALL, path(shape, '#B67AD6') + line(`M56 ${rim}`, INK, 4)));
}

/**
 * Both fighters here have trades that cast unless told otherwise. The villain's low is negative
 * and lifts his head by 4, to make room for the collar.
 */
export const THEATRE = {
  /** Giggles behind every prank. */
  'smiling-face-with-horns': fighter({
    face: { mood: 'wink', mouth: 'wide' },
    trade: 'helper',
    main: '#4A2A6A',
    trim: '#E5577F',
    fur: '#A35CD6',
    weapon: 'bomb',
    tail: 'imp',
    head: ball('#A35CD6', {
      behind: solid(
        path('M-40 -22Q-64 -46 -50 -70Q-38 -50 -16 -40ZM40 -22Q66 -46 52 -70Q40 -50 18 -40Z', '#E5577F'),
        line('M-50 -48L-40 -44M52 -48L42 -44', '#A8306A', 3),
      ),
      // A function, so that the features follow the face passed in and aren't fixed to the resting
      // wink.
      face: (face) => look(face, 5, -2, 1.1, { iris: '#FFC02E' }),
    }),
  }),
  /** Never blinks, hence the drops. */
  eye: creature({ face: { mood: 'keen', mouth: 'cat' } }, (face) => {
    // The eyeball is the trunk and there is no head limb. Lashes come first so that the ball hides
    // their roots, and the lid comes last.
    return [
      on('tail', -34, -56, solid(line('M6 0Q-18 -4 -26 12Q-34 26 -46 20', '#F2788A', 8))),
      on('armB', -38, -44, stub('#E4A3B0', 12, 8), { turn: 50 }),
      ...feet(14, { boot: '#7C3F9A', pants: '#E4A3B0' }, -20, 0.8),
      on(
        'trunk',
        0,
        -64,
        solid(line('M-34 -38L-46 -54M-16 -48L-22 -66M6 -50V-70M28 -44L36 -60M44 -30L58 -42', '#5A2A6A', 5.5)) +
          form(
            BALL,
            '#FDFBFF',
            oval(0, 48, 50, 16, '#E4D4F0') +
              line('M-50 -8L-34 -4L-28 -10M-46 18L-32 14L-26 20M-24 42L-18 30M40 34L34 26', '#F2788A', 3) +
              disc(12, 2, 28, '#2C1426') +
              disc(12, 2, 25, ['#3FB0E8', '#7CE0D0']) +
              line(
                [0, 30, 60, 90, 120, 150]
                  .map((a) => {
                    // Degrees to radians, then a point 22 from the middle, which stays inside the
                    // coloured disc of radius 25.
                    const x = Math.cos((a * Math.PI) / 180) * 22,
                      y = Math.sin((a * Math.PI) / 180) * 22;
                    // Each line runs right through the centre at 12,2, so six angles up to 150
                    // make twelve spokes; 180 would only repeat 0. An angle of 0 goes from 34,2 to
                    // -10,2. The pupil is painted later and hides the crossing.
                    return svg`M${12 + x} ${2 + y}L${12 - x} ${2 - y}`;
                  })
                  .join(''),
                '#2A7FB0',
                2,
                'opacity=".5"',
              ) +
              oval(12, 2, 12, 14, '#2C1426') +
              disc(4, -9, 8, '#fff') +
              disc(22, 12, 4, '#fff', 'opacity=".9"'),
          ) +
          lid(face),
      ),
      ...holding('drops', on('armF', 38, -44, stub('#E4A3B0', 12, 8), { turn: -50 })),
    ];
  }),
  'man-supervillain': fighter({
    face: { mood: 'fierce', mouth: 'grin' },
    size: 1.22,
    trade: 'mage',
    main: '#7A2BA0',
    trim: '#FFC02E',
    fur: '#fff',
    boot: '#2A1838',
    weapon: 'masks',
    girth: 1.05,
    head: villain,
    low: -4,
    // fighter puts this on the trunk bone, ahead of the arms, legs and trunk, so the cape hangs
    // behind them and sways with the body. Heights count from the hips, and girth doesn't widen
    // it. The gold collar follows the cape to lie on top of it.
    behind: () =>
      solid(
        path(
          'M-16 -56Q-76 -68 -86 -40L-78 18L-64 10L-52 22L-38 12L-24 24L0 14L24 24L38 12L52 22L64 10L78 18L86 -40Q76 -68 16 -56Z',
          '#C8203A',
        ),
        line('M-64 -54L-62 8M-46 -56L-40 10M-28 -54L-22 18M64 -54L62 8M46 -56L40 10M28 -54L22 18', '#8A1230', 5),
      ) +
      solid(
        path(
          'M-90 -46Q-72 -74 -44 -62Q-22 -76 0 -60Q22 -76 44 -62Q72 -74 90 -46Q72 -34 58 -48Q36 -34 20 -48Q0 -36 -20 -48Q-36 -34 -58 -48Q-72 -34 -90 -46Z',
          GOLD,
        ),
      ),
  }),
} satisfies Record<string, Figure>;
