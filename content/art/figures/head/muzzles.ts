/*
 * Draws snouts, beaks and bills together with the mouth that belongs to them. Each entry takes the
 * coat and the name of a mouth, and uses the name in one or both of two ways: to place the
 * ready-made drawing, shifted to fit, or to look up a gap by which a lower jaw drops. An entry
 * replaces the head's own mouth and nose, so whatever should be seen of them has to be drawn here.
 * Jaws come before the upper half, which hides their hinge.
 */
import { shade } from '#content/art/draw/color';
import { solid } from '#content/art/draw/finish';
import { box, group, line, oval, path, within } from '#content/art/draw/shapes';
import { DARK, YELLOW } from '#content/art/figures/colors';
import type { Coat } from '#content/art/figures/head/Coat';
import { mouthOf } from '#content/art/figures/head/mouths';
import { inked, pair } from '#content/art/figures/pieces';

/** How far a mouth stands open. */
const GAPS: Record<string, number> = { ow: 5, grin: 6, shout: 11 };
/**
 * Names without an entry count as closed, even those drawn open, such as `laugh`. A new open mouth
 * needs a number in the table before beaks will react to it.
 */
const gap = (mouth: string) => GAPS[mouth] ?? 0;

/**
 * Scaling is about 0, 0, so it also pulls the mouth up: with y 10 and scale 0.95, a point at 23
 * lands at 10 + 21.85 = 31.85.
 */
const lower = (mouth: string, y: number, s = 1) => group(mouthOf(mouth), { y, scale: s });

const nostrils = (x: number, y: number, color = DARK, r = 2.6) =>
  oval(-x, y, r, r * 1.4, color) + oval(x, y, r, r * 1.4, color);

/** A beak: the lower half drops with the mouth, the tongue shows between. */
const beak = (top: string, half: number) => (coat: Coat, mouth: string) => {
  const open = gap(mouth);
  const color = coat.beak;
  // `half` is half the width of the lower beak, whose corners stay at y 17 while its middle drops:
  // 36.5 for `ow`, 46.7 for `shout`. Closed, it is left out altogether. The upper beak is painted
  // last and covers the corners.
  return (
    (open
      ? solid(
          path(
            `M${-half} 17Q${-half * 0.6} ${26 + open * 1.7} 0 ${28 + open * 1.7}Q${half * 0.6} ${26 + open * 1.7} ${half} 17Z`,
            shade(color, -0.16),
          ),
          oval(0, 24 + open * 0.7, half * 0.55, open * 0.6, '#C23A55'),
        )
      : '') + solid(path(top, color), nostrils(4, 13, shade(color, -0.45), 1.5), { border: 2.2 })
  );
};

const hook = beak('M-15 11Q0 -3 16 10Q19 24 6 38Q6 28 -3 25Q-14 21 -15 11Z', 9);

/**
 * Serves both as the outline of the bill and as the clip for its dark tip, so the two cannot drift
 * apart.
 */
const BENT = 'M-10 12Q8 -2 34 4Q66 12 66 38Q66 56 52 66Q46 46 34 36Q16 30 -6 26Q-14 20 -10 12Z';

export const MUZZLES = {
  beak: beak('M-15 13Q0 3 15 13Q10 21 2 29Q0 31 -2 29Q-10 21 -15 13Z', 9),
  hook,
  bill: beak('M-21 17Q-13 6 0 7Q13 6 21 17Q30 26 17 30Q0 25 -17 30Q-30 26 -21 17Z', 17),
  // The mouth goes under the snout here, and only what hangs below it shows. In `long` and
  // `horned` the snout reaches down so far that the mouth has to go on top.
  snout: (coat, mouth) => lower(mouth, 10, 0.95) + solid(oval(0, 17, 18, 13, coat.snout), nostrils(6, 17), { border: 2 }),
  long: (coat, mouth) =>
    solid(path('M-20 19Q-17 9 0 10Q17 9 20 19Q32 36 20 47Q0 56 -20 47Q-32 36 -20 19Z', coat.snout), nostrils(10, 24), {
      border: 2.2,
    }) + lower(mouth, 10, 0.95),
  // The horn comes first so that the snout covers its root.
  horned: (coat, mouth) =>
    solid(
      path('M20 26C22 8 44 0 62 -34C74 -8 66 26 42 36Z', ['#FFFDF4', '#F2DCA8', '#D9B06A']),
      line('M30 12Q44 14 52 26M40 4Q54 4 62 12', '#C09450', 2.8),
    ) +
    solid(path('M-22 19Q-18 8 4 9Q30 8 38 20Q44 38 28 47Q0 56 -22 47Q-34 36 -22 19Z', coat.snout), nostrils(11, 24), {
      border: 2.2,
    }) +
    lower(mouth, 10, 0.95),
  tusks: (coat, mouth) =>
    lower(mouth, 10, 0.95) +
    solid(oval(0, 17, 21, 14, coat.snout), nostrils(7, 16), { border: 2 }) +
    pair(solid(path('M-6 8C4 8 9 0 7 -14C16 -2 12 14 -4 16Z', '#FFFDF0'), '', { border: 2 }), 21, 24),
  // The cavity and tongue grow with the gap, up to a control point at 49 for `shout`; the wide lip
  // line is always drawn, last, over their upper edge.
  frog: (coat, mouth) =>
    nostrils(4, 13, shade(coat.fur, -0.4), 1.5) +
    (gap(mouth)
      ? path(`M-30 23Q0 32 30 23Q24 ${36 + gap(mouth)} 0 ${38 + gap(mouth)}Q-24 ${36 + gap(mouth)} -30 23Z`, '#7A1B35') +
        oval(0, 35 + gap(mouth) * 0.6, 14, 4 + gap(mouth) * 0.3, '#FF7F8E')
      : '') +
    inked('M-33 21Q-30 24 -26 25Q0 33 26 25Q30 24 33 21', 3),
  // The teeth are painted over the open cavity and stay visible when it is closed. The nose is
  // drawn here because the head adds none to a muzzle.
  buck: (coat, mouth) =>
    (gap(mouth)
      ? path(
          `M-11 24Q0 28 11 24Q12 ${34 + gap(mouth) * 0.7} 0 ${36 + gap(mouth) * 0.7}Q-12 ${34 + gap(mouth) * 0.7} -11 24Z`,
          '#7A1B35',
        )
      : '') +
    solid(box(-6.5, 24, 13, 12, 2.5, '#fff'), line('M0 25V34', '#C9B9C9', 1.6), { border: 1.6 }) +
    inked('M-13 23Q-6 30 0 24Q6 30 13 23', 2.6) +
    path('M-8 12Q0 8 8 12Q9 17 0 22Q-9 17 -8 12Z', coat.nose) +
    oval(-2, 13, 2.4, 1.3, '#fff', 'opacity=".8"'),
  /** Teeth that fell trees. */
  beaver: (coat, mouth) =>
    lower(mouth === 'cat' ? 'grin' : mouth, 8, 1.15) +
    solid(box(-10, 26, 20, 21, 4, '#FFFDF0'), line('M0 27V45', '#D9C9A9', 2), { border: 2 }) +
    solid(path('M-24 20Q-22 8 -8 10Q0 13 8 10Q22 8 24 20Q24 33 10 32Q0 31 0 27Q0 31 -10 32Q-24 33 -24 20Z', coat.light), '', {
      border: 2,
    }) +
    path('M-10 8Q0 3 10 8Q11 16 0 20Q-11 16 -10 8Z', coat.nose) +
    oval(-3, 9.5, 3, 1.6, '#fff', 'opacity="0.8"'),
  /** A bill like a shovel, seen from the side. */
  shovel: (coat, mouth) => {
    const open = gap(mouth);
    // The jaw turns rather than drops: the left end stays at 22, the middle moves by half the gap
    // and the right end by all of it. For `shout` the right corner goes from 22 to 33. The upper
    // bill then covers the hinge.
    return (
      solid(
        path(
          `M-16 22Q10 ${26 + open * 0.5} 58 ${22 + open}Q66 ${30 + open} 50 ${34 + open}Q8 ${38 + open} -14 32Z`,
          shade(coat.beak, -0.2),
        ),
      ) +
      solid(
        path('M-20 16Q-14 4 6 7Q30 14 56 8Q76 8 74 20Q66 30 40 29Q10 32 -12 29Q-24 26 -20 16Z', coat.beak),
        nostrils(9, 15, shade(coat.beak, -0.45), 1.7) + line('M28 13Q46 16 62 13', '#fff', 3, 'opacity="0.6"'),
        { border: 2.4 },
      )
    );
  },
  // The jaw hinges on the left in the same way, its right corner moving from 25 to 36 for `shout`.
  // The red inside is added only when there is a gap. The upper jaw takes the fur colour and the
  // lower one the light colour.
  dolphin: (coat, mouth) =>
    solid(
      path(
        `M-4 24C14 ${34 + gap(mouth) * 0.4} 40 ${32 + gap(mouth) * 0.6} 60 ${25 + gap(mouth)}C60 ${36 + gap(mouth)} 26 ${44 + gap(mouth)} 4 38Z`,
        coat.light,
      ),
      gap(mouth) ? path(`M2 26L54 24L52 ${25 + gap(mouth) * 0.8}Q24 ${30 + gap(mouth) * 0.6} 2 26Z`, '#C23A55') : '',
      { border: 2.2 },
    ) +
    solid(
      path('M-10 20C-6 6 14 4 28 10C42 14 60 10 68 18C72 26 58 28 46 28C28 32 4 32 -10 20Z', coat.fur),
      oval(24, 15, 12, 2.6, '#fff', 'opacity=".4"'),
      { border: 2.2 },
    ) +
    inked('M-20 14Q-18 22 -9 21', 2.8),
  dragon: (coat, mouth) =>
    solid(path('M-22 12Q-14 4 0 7Q14 4 22 12Q30 26 18 33Q0 39 -18 33Q-30 26 -22 12Z', coat.light), nostrils(10, 15), {
      border: 2,
    }) +
    lower(mouth, 4, 0.95) +
    pair(solid(line('M0 0C14 -2 24 6 22 18C21 26 28 30 34 26', YELLOW, 3.4), '', { border: 1.8 }), 19, 18),
  /** Bent in the middle and dipped in ink, seen from the side. */
  dipped: (_coat, mouth) => {
    const open = gap(mouth);
    // The lower half exists only while the mouth is open. The dark shape is larger than the tip it
    // colours and is cut to the bill's outline.
    return (
      (open ? solid(path(`M4 22Q30 ${26 + open} 46 ${44 + open}Q24 ${44 + open} 4 28Z`, '#E5577F')) : '') +
      solid(
        path(BENT, '#FFF1E0'),
        within(BENT, path('M44 0L72 10V70H40L36 38Q50 24 44 0Z', '#3B2030')) + oval(14, 12, 4, 2, '#C98A8A'),
      )
    );
  },
  // No muzzle at all, only the mouth raised by 5. Going through this table also keeps the head
  // from adding a nose.
  mouth: (_coat, mouth) => lower(mouth, -5),
} satisfies Record<string, (coat: Coat, mouth: string) => string>;
