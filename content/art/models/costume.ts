/*
 * Draws the separate parts of a standing body as SVG text, along with the ground shadow and two
 * lights. Each function returns a drawing with the box that encloses it, in coordinates whose zero
 * point is the joint, with y growing downwards. The two colours and the trade run through trunk,
 * back, arm and leg, so one trade dresses them all to match. Within a body string, later shapes
 * cover earlier ones, so the order of the sums matters.
 */
import { shade } from '#content/art/draw/color';
import { box, disc, line, oval, path, star } from '#content/art/draw/shapes';
import type { Part } from '#content/art/models/Part';

/** What a fighter does, by the number of its profession; 0 wears plain clothes. */
export type Trade = 0 | 1 | 2 | 3 | 4 | 5 | 6;

const SILVER = '#C9D3E0';
const GOLD = '#FFC93C';
const LEATHER = '#7A4A2A';

const TRUNK = 'M-22 -42Q0 -50 22 -42Q30 -22 31 -4Q32 8 20 9H-20Q-32 8 -31 -4Q-30 -22 -22 -42Z';
const ROBE = 'M-21 -42Q0 -50 21 -42Q30 -20 38 16Q0 26 -38 16Q-30 -20 -21 -42Z';

/** Trunk and clothes; the joint is between the hips. */
export function trunk(cloth: string, coat: string, trade: Trade): Part {
  const dark = shade(cloth, -0.25);
  const light = shade(cloth, 0.25);
  // Follows the lower edge of TRUNK, so it suits the clothes built on that outline and not the
  // robe. Inside this function the name hides the exported ground shadow.
  const shadow = path('M-31 -4Q-32 8 -20 9H20Q32 8 31 -4Q0 6 -31 -4Z', dark, 'opacity="0.55"');
  // The buckle is a gold box with a smaller leather one on the same centre, 0 and -3.5, which
  // leaves a golden ring. Clothes that use the belt add it last, so that nothing covers it.
  const belt =
    path('M-30 -10Q0 -2 30 -10L31 -1Q0 7 -31 -1Z', LEATHER) + box(-6, -9, 12, 11, 3, GOLD) + box(-3, -6, 6, 5, 1.5, LEATHER);
  const tunic = path(TRUNK, cloth);
  // The Record type demands an entry for every trade, so a new number in Trade fails to compile
  // until it has clothes here. All the strings are built on each call and one of them is picked.
  const clothes: Record<Trade, string> = {
    0: tunic + shadow + path('M-8 -45L0 -34L8 -45Z', coat),
    1: tunic + shadow + path('M-5 -46H5V-8H-5Z', light, 'opacity="0.7"') + belt,
    2:
      path(TRUNK, SILVER) +
      path('M-31 -4Q-32 8 -20 9H20Q32 8 31 -4Q0 6 -31 -4Z', '#93A2B5') +
      path('M-15 -36Q0 -42 15 -36V-20Q10 -8 0 -4Q-10 -8 -15 -20Z', cloth, `stroke="${GOLD}" stroke-width="3"`) +
      path(star(0, -22, 8, 5, 0.5), GOLD),
    3:
      tunic +
      shadow +
      line('M-18 -38L20 -6M18 -38L-20 -6', dark, 5) +
      path('M-24 -44Q0 -30 24 -44L22 -34Q0 -20 -22 -34Z', '#F1E7D6') +
      path('M-20 -36L-36 -22L-28 -16L-12 -30Z', '#D9CBB4'),
    4:
      path(ROBE, cloth) +
      path('M-35 6Q0 18 35 6L38 16Q0 26 -38 16Z', GOLD) +
      path('M-9 -46L0 -28L9 -46Z', light) +
      path(star(0, -8, 7, 5, 0.45), GOLD) +
      path(star(-16, 2, 4, 5, 0.45), GOLD, 'opacity="0.8"') +
      path(star(17, -2, 4, 5, 0.45), GOLD, 'opacity="0.8"'),
    5:
      tunic +
      path('M-16 -30Q0 -24 16 -30L22 8Q0 14 -22 8Z', '#FFF8EA') +
      path('M0 -2C-14 -10 -9 -21 0 -15C9 -21 14 -10 0 -2Z', '#F2574A') +
      line('M-14 -31L-9 -45M14 -31L9 -45', '#FFF8EA', 4),
    6: tunic + shadow + path('M-22 -42L-10 -45L28 -2L22 8Z', LEATHER) + disc(6, -16, 4, GOLD) + belt,
  };
  // The box has to hold the largest outfit. The robe's hem ends at 16 and bends towards 26, which
  // brings its lowest point to (16 + 2 * 26 + 16) / 4 = 21, just inside the edge at -50 + 72 = 22.
  return { area: [-40, -50, 80, 72], body: clothes[trade] };
}

/**
 * One box for everything worn or grown here, from -60 to 46 across and from -70 to 24 down. The
 * bat's wings need most of it, as they reach from -58 to 45 and up to -66.
 */
const BACK: Part['area'] = [-60, -70, 106, 94];

/** What hangs behind the trunk: a quiver, a cape. */
export function back(head: string, cloth: string, trade: Trade): Part {
  // What grows on a back wins over the trade: a turtle of trade 6 shows its shell and no quiver.
  return { area: BACK, body: GROWN[head] ?? hanging(cloth, trade) };
}

/** What grows on some backs in place of clothes. */
const GROWN: Partial<Record<string, string>> = {
  turtle:
    oval(-8, -21, 50, 41, '#00654D') +
    oval(-8, -21, 45, 36, '#008463') +
    line('M-44 -40L-30 -34M-52 -18L-34 -18M-44 4L-30 -2', '#00D26A', 5),
  bat:
    path('M-14 -34Q-36 -66 -58 -62Q-50 -46 -58 -24Q-46 -30 -40 -14Q-32 -22 -24 -2L0 -10Z', '#5A3530') +
    path('M14 -34Q28 -62 45 -60Q40 -46 45 -22Q38 -28 34 -14Q28 -20 22 -2L0 -10Z', '#5A3530'),
};

function hanging(cloth: string, trade: Trade): string {
  if (trade === 6) {
    // Each feather starts further left and leans out more: the first runs from -26 -40 to -32 -58,
    // the third from -36 -42 to -44 -60. They start just below the quiver's rim, so the quiver has
    // to be painted after them to hide their lower ends.
    const feathers = ['#F2574A', '#FFF3D9', '#3D9FF0']
      .map((color, i) => line(`M${-26 - i * 5} ${-40 - i}L${-32 - i * 6} ${-58 - i}`, color, 6))
      .join('');
    return feathers + path('M-38 -46L-20 -38L-10 -8Q-16 0 -24 -4Z', shade(LEATHER, -0.15));
  }
  if (trade === 1 || trade === 5) {
    const cape = shade(cloth, trade === 1 ? -0.35 : 0.35);
    return path('M-20 -42Q0 -48 20 -42Q34 -8 42 12Q32 22 20 14Q8 22 -4 14Q-16 22 -28 14Q-38 20 -42 10Q-34 -10 -20 -42Z', cape);
  }
  // The other trades get an empty drawing, not a missing part, so the slot for the back exists for
  // everyone.
  return '';
}

/** Sleeve and hand; the joint is the shoulder. */
export function arm(cloth: string, coat: string, trade: Trade): Part {
  const sleeve = trade === 2 ? SILVER : cloth;
  // Only trades 1 and 2 wear a shoulder piece: gold for 1, lightened silver for 2.
  const shoulder = trade === 2 || trade === 1 ? oval(0, 0, 12, 9, trade === 2 ? shade(SILVER, 0.25) : GOLD) : '';
  // The robe's sleeve widens from 16 at the shoulder to 26 at its opening; the others are straight
  // strokes 16 wide.
  const wide = trade === 4 ? path('M-8 -4H8L13 20Q0 26 -13 20Z', shade(cloth, -0.12)) : line('M0 0V15', shade(sleeve, -0.12), 16);
  // The bare arm comes first so that the sleeve covers its upper half, and the shoulder piece last
  // so that it lies on the sleeve. The hand's centre at 27 is also where the skeleton hangs the
  // weapon; move both together.
  return { area: [-15, -11, 30, 49], body: line('M0 4V24', coat, 12) + wide + disc(0, 27, 9, coat) + shoulder };
}

/** Leg and shoe; the joint is the hip. The toes point to the right. */
export function leg(cloth: string, coat: string, trade: Trade): Part {
  const shoe = trade === 2 ? '#93A2B5' : shade(trade === 4 ? cloth : LEATHER, -0.2);
  // The sole lies at 27 and the hips of the upright skeleton 28 above the ground, so longer legs
  // would sink into it.
  return {
    area: [-13, -4, 30, 32],
    body:
      line('M0 2V16', trade === 2 ? SILVER : coat, 15) +
      path('M-10 25V17Q-10 12 -2 12H4Q15 13 15 22V25Q15 27 12 27H-8Q-10 27 -10 25Z', shoe),
  };
}

export const shadow: Part = { area: [-50, -12, 100, 24], body: oval(0, 0, 48, 11, '#203015', 'opacity="0.28"') };

/** The arc of light of a blow; its joint is the shoulder that the weapon swings around. */
export const SWING: Part = {
  area: [-12, -76, 92, 148],
  body:
    path('M-8 -72A76 76 0 0 1 24 68A84 84 0 0 0 -8 -72Z', '#FFD76A', 'opacity="0.85"') +
    path('M4 -66A70 70 0 0 1 32 56A92 92 0 0 0 4 -66Z', '#FFFFFF'),
};

/** Flashes up where someone is hit. */
export const IMPACT: Part = {
  area: [-50, -50, 100, 100],
  body: path(star(0, 0, 49, 9, 0.56), '#FFC93C') + path(star(0, 0, 36, 9, 0.5), '#FFFFFF'),
};
