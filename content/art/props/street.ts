/*
 * Draws the furniture of a street in sizes that follow from the numbers passed in. Most builders
 * compose their body round the middle line x = 0 and at the end move it by half the width and a
 * margin into a picture that just holds it. Where scallops, swags or panels repeat, their number
 * is rounded first and their width then divided out of the whole, so that none is cut at the end.
 */
import { shade } from '#content/art/draw/color';
import { INK, solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, glow, group, line, oval, path, svg, within } from '#content/art/draw/shapes';
import { GOLD } from '#content/art/figures/colors';
import { ajar, casement, pane, shutters } from '#content/art/places/buildings';
import { paw } from '#content/art/pictures/town';
import { times } from '#content/art/scenes/chance';

/** What makes a street. Width, height and colour stand in the names, so that stripes and waves are always whole. */

const CLOTHS: Record<string, string> = { red: '#F0503C', blue: '#3D9FF0', green: '#4FBF6A', yellow: '#FFB02E', purple: '#9C62EC', pink: '#F2698F' };
/**
 * An unknown colour falls back to red, for awnings and curtains alike.
 */
const clothOf = (name: string): string => CLOTHS[name] ?? CLOTHS.red!;

const STRIPE = 38;

/** So many stripes, each `STRIPE` wide; hangs from its beam. */
export function awning(color: string, stripes: number): Picture {
  const wide = stripes * STRIPE;
  // The left edge of stripe i, counted from the middle: five stripes run from at(0) = -95 to at(5)
  // = 95. With widen the same edge moves outwards, which lets the cloth flare towards its lower
  // end.
  const at = (i: number, widen = 1): number => (i - stripes / 2) * STRIPE * widen;
  // Below, a stripe is 38 * 1.07 = 40.66 wide. The arc's radius of 38 * 0.54 = 20.52 is just over
  // half of that; were it smaller, SVG would scale the arc up and the scallop would hang deeper.
  const stripe = (i: number): string =>
    path(
      svg`M${at(i)} 0H${at(i + 1)}L${at(i + 1, 1.07)} 58A${STRIPE * 0.54} 19 0 0 1 ${at(i, 1.07)} 58Z`,
      i % 2 ? ['#FFFDF4', '#FFE9CC'] : [shade(clothOf(color), 0.25), clothOf(color)],
    );
  const body =
    solid(times(stripes, stripe), box(-wide / 2, 0, wide, 10, 0, '#fff', 'opacity="0.4"'), { border: 3.2 }) +
    solid(box(-wide / 2 - 8, -10, wide + 16, 16, 8, ['#D9965A', '#8A5634']), '', { border: 3 });
  // Room for the flared cloth and for the beam, which is 16 wider than the stripes: five of them
  // need 190 * 1.07 + 16, rounded up to 220.
  const width = Math.ceil(wide * 1.07 + 16);
  return { width, height: 98, body: group(body, { x: width / 2, y: 14 }) };
}

/** `open` from 0 to 100: both halves are drawn aside. */
export function curtain(color: string, wide: number, high: number, open: number): Picture {
  const dye = clothOf(color);
  // Fully open, a half keeps 38 percent of its width: for a curtain 300 wide it shrinks from 150
  // to 57.
  const half = (wide / 2) * (1 - (open / 100) * 0.62);
  // Just 0 hangs straight; from 1 on the cloth is gathered at a waist and tied.
  const [waist, hem] = open ? [0.42, 0.62] : [1, 1];
  const cloth = svg`M0 0H${half + 14}Q${half} ${high * 0.34} ${half * waist} ${high * 0.6}Q${half * waist * 0.88} ${high * 0.7} ${half * hem} ${high}H0Z`;
  // The folds use the curve of the inner edge with its x scaled by k, so they draw together at the
  // waist as the edge does.
  const folds = [0.2, 0.42, 0.64, 0.86].map((k) =>
    line(svg`M${(half + 14) * k} 0Q${half * k} ${high * 0.4} ${half * k * waist} ${high * 0.6}T${half * k * hem} ${high}`, shade(dye, -0.5), 5, 'opacity="0.4"')).join('');
  const tie = open ? line(svg`M-2 ${high * 0.57}Q${half * 0.3} ${high * 0.66} ${half * 0.5} ${high * 0.6}`, '#FFC02E', 9) : '';
  const one = solid(path(cloth, [shade(dye, 0.2), dye, shade(dye, -0.35)]), within(cloth, folds) + tie, { border: 3.2, light: 'litHead' });
  // For a width of 248 there are round(5.64) = 6 scallops of (248 + 16) / 6 = 44. The 16 let the
  // pelmet reach 8 beyond the cloth on both sides.
  const scallops = Math.max(4, Math.round(wide / 44));
  const scallop = (wide + 16) / scallops;
  const edge = (i: number): number => (i / scallops - 0.5) * (wide + 16);
  const pelmet = solid(
    times(scallops, (i) => path(svg`M${edge(i)} 0h${scallop}v18q${-scallop / 2} 26 ${-scallop} 0Z`, [shade(dye, 0.3), dye])),
    times(scallops, (i) => line(svg`M${edge(i)} 18q${scallop / 2} 26 ${scallop} 0`, '#FFC02E', 5)),
    { border: 3 },
  );
  const rod = solid(box(-wide / 2 - 14, -12, wide + 28, 15, 7, GOLD), '', { border: 3 });
  // The second half is the first one mirrored, so both are drawn from their outer edge at 0
  // inwards. Pelmet and rod come last to hide the upper ends.
  const body = group(one, { x: -wide / 2 }) + group(one, { x: wide / 2, scaleX: -1 }) + pelmet + rod;
  return { width: wide + 36, height: high + 20, density: 1.5, body: group(body, { x: wide / 2 + 18, y: 15 }) };
}

/** Whoever is named leans out, or keeps behind his shutters; else it is lit, dark or shut. */
export function windowOf(state: string, hidden?: string): Picture {
  // With somebody named, the state has no effect. Without, a state other than lit, dark and shut
  // is handed to casement as it is.
  const body = hidden ? ajar(hidden) : state === 'lit' || state === 'dark' ? pane(state === 'lit') : state === 'shut' ? shutters : casement(state);
  return { width: 190, height: 200, body: group(body, { x: 95, y: 104 }) };
}

export function table(wide: number): Picture {
  const half = wide / 2;
  const swags = Math.max(4, Math.round(wide / 42));
  // The swags span the lower edge from -0.46 to 0.46 of the width, hence 0.92; a table 210 wide
  // gets five of 38.64.
  const swag = (wide * 0.92) / swags;
  const cloth = svg`M${-half} -86Q${-wide * 0.49} -46 ${-wide * 0.46} -36` + svg`q${swag / 2} 30 ${swag} 0`.repeat(swags) + svg`Q${wide * 0.49} -46 ${half} -86Z`;
  // The top looks deeper the wider the table is, up to 34, reached at about 283. The height of the
  // picture grows by the same amount.
  const deep = Math.min(wide * 0.12, 34);
  const body =
    oval(0, 4, half, 12, '#150E2E', 'opacity="0.45"') +
    solid(line(svg`M${-wide * 0.2} -26V0M${wide * 0.2} -26V0`, '#8A5634', 11), '', { border: 2.8 }) +
    solid(path(cloth, ['#FFF8EA', '#F2CFA8']), line(svg`M${-wide * 0.46} -52Q0 -24 ${wide * 0.46} -52`, '#E0485A', 6), { border: 3.4 }) +
    solid(oval(0, -86, half, deep, ['#FFFDF5', '#FFE9C8']), '', { border: 3.4 });
  return { width: wide + 12, height: 110 + deep, body: group(body, { x: half + 6, y: 92 + deep }) };
}

const RISE = 28;

export function steps(wide: number, count: number): Picture {
  const step = (i: number): string => {
    // Step 0 is the uppermost and narrowest, and the lower ones are painted over it. Three steps
    // of 200 are 136, 168 and 200 wide. More than seven would make the width of the first
    // negative.
    const w = wide * (1 - (count - 1 - i) * 0.16);
    const y = -(count - i) * RISE;
    return solid(box(-w / 2, y, w, RISE + 2, 5, ['#C99AE0', '#7F58B0']) + box(-w / 2 - 5, y - 5, w + 10, 13, 5, ['#FFF0D0', '#E8C088']), '', { border: 3 });
  };
  return { width: wide + 18, height: count * RISE + 14, body: group(times(count, step), { x: wide / 2 + 9, y: count * RISE + 9 }) };
}

export function counter(wide: number): Picture {
  const fields = Math.max(2, Math.round(wide / 78));
  // The 12 taken off here and from each panel leave equal gaps: 324 gives four fields of 78 with
  // panels of 66, the first 12 from the left edge and the last 12 from the right.
  const field = (wide - 12) / fields;
  const body = solid(
    box(-wide / 2, -84, wide, 84, 8, ['#D98A5A', '#9A5038']) + box(-wide / 2 - 12, -98, wide + 24, 22, 8, ['#FFF0D0', '#E0A868']),
    times(fields, (i) => box(-wide / 2 + 12 + i * field, -66, field - 12, 54, 9, '#6A2E2A', 'opacity="0.35"') + group(paw(-wide / 2 + 6 + (i + 0.5) * field, -38, 26, '#FFD9A0'), { opacity: 0.85 })),
    { border: 3.4, light: 'litHead' },
  );
  return { width: wide + 32, height: 108, body: group(body, { x: wide / 2 + 16, y: 103 }) };
}

/** Only the rope; its lanterns hang where `Rope` puts them. */
export function rope(wide: number, sag: number): Picture {
  // A quadratic curve goes half as deep as its control point, hence the doubled sag: 30 puts the
  // control point at 64 and the lowest point of the rope at 34, in a picture 40 high.
  const d = svg`M3 4Q${wide / 2} ${sag * 2 + 4} ${wide - 3} 4`;
  return { width: wide, height: sag + 10, density: 1.5, body: line(d, INK, 5) + line(d, '#6A4A38', 2) };
}

const LAMPS: Record<string, string> = { red: '#FF5A4A', yellow: '#FFB02E', pink: '#FF7FB0' };

export function lamp(color: string): Picture {
  // A colour that is not in LAMPS, such as off, means a lamp that is out: grey paper, dull metal
  // and no glow.
  const paper = LAMPS[color];
  const metal = paper ? '#FFD76A' : '#A79FCC';
  const body =
    (paper ? glow(0, 20, 48, '#FFB45A', 0.85) : '') +
    solid(
      oval(0, 20, 19, 18, paper ? [shade(paper, 0.45), paper] : ['#8F86B8', '#655C90']) + box(-8, -2, 16, 7, 2, metal) + box(-8, 35, 16, 7, 2, metal),
      oval(0, 20, 8, 18, '#fff', 'opacity="0.3"'), { border: 2.4 },
    ) + line('M0 42V55', metal, 3);
  return { width: 96, height: 96, body: group(body, { x: 48, y: 28 }) };
}

/** A name on wood, hung from above or standing on the ground; stretches sideways. */
export function sign(stands: boolean): Picture {
  const [width, height, top] = [140, 116, stands ? 6 : 44];
  const posts = stands
    ? solid(box(16, 40, 12, 72, 4, '#8A5634') + box(width - 28, 40, 12, 72, 4, '#8A5634'), '', { border: 2.8 })
    : line(`M24 0V${top + 6}M${width - 24} 0V${top + 6}`, INK, 6) + line(`M24 0V${top + 6}M${width - 24} 0V${top + 6}`, '#E8C07A', 3);
  const board = solid(
    box(5, top, width - 10, 66, 15, ['#F2C488', '#B8743C']),
    line(svg`M20 ${top + 18}H${width - 20}M20 ${top + 50}H${width - 20}`, '#8A5030', 3, 'opacity="0.4"') + disc(18, top + 13, 4, '#7A4528') + disc(width - 18, top + 13, 4, '#7A4528'),
    { border: 3.2, light: 'litHead' },
  );
  // Posts and ropes stand within the 44 at the sides, so just the middle 52 of the board
  // stretches. The posts are painted first, for the board to cover where they join.
  return { width, height, insets: [44, 0, 44, 0], body: posts + board };
}
