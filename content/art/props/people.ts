/*
 * Draws what surrounds the players: things to stand on, prizes, rails, and views by night. The
 * pictures are mostly composed round an origin that suits the shape, such as the middle of a foot
 * or of a disc, and then moved into a frame with room for borders and overhang. What is painted
 * later covers what came before, so the order in which strings are joined is part of the drawing.
 * Scattered things get their places from remainders of their index, not from chance, and so look
 * the same at each drawing.
 */
import { grown, INK, solid } from '#content/art/draw/finish';
import { thing } from '#content/art/draw/icons';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, each, glow, group, line, oval, path, star, svg, within } from '#content/art/draw/shapes';
import { GOLD } from '#content/art/figures/colors';
import { houses } from '#content/art/places/sky';
import { paw } from '#content/art/pictures/town';
import { times } from '#content/art/scenes/chance';
import { QUALITIES } from '#content/art/ui/palette';

/** What stands around players: on what the first ones stand, what waits for them, how long a season lasts. */

const FLOOR = 34;

/** One floor of a pile; 0, 0 is the middle of its lower edge. */
const FLOORS: Record<string, (width: number) => string> = {
  steamers: (w) => {
    const half = w / 2;
    // The slats follow the curve of the front: the squared term lowers the middle one, k = 4, to
    // start at -9, while the outermost, k = 0, starts at about -18.9. Thus they stay between the
    // two bands.
    const slats = times(9, (k) => line(svg`M${(-0.44 + k * 0.11) * w} ${-21 + 12 * (1 - ((k - 4) / 4.4) ** 2)}v12`, '#A8622E', 2.6, 'opacity="0.4"'));
    return solid(
      path(svg`M${-half} -34V-4A${half} 15 0 0 0 ${half} -4V-34Z`, ['#FFDFA0', '#D9964E']) + oval(0, -34, half, 15, ['#FFF3D0', '#F2C88A']),
      line(svg`M${-half} -25A${half} 15 0 0 0 ${half} -25M${-half} -9A${half} 15 0 0 0 ${half} -9`, '#A8622E', 3.4, 'opacity="0.7"') + slats,
      { border: 3.4, light: 'litHead' },
    );
  },
  drums: (w) => {
    const half = w / 2;
    // The sides bulge by 4 at most, half of the 8 by which the control point stands out. Near the
    // foot the bulge is still about 2, so the lower band is 2 wider on both sides than the upper
    // one.
    return solid(
      path(svg`M${-half} -34Q${-half - 8} -18 ${-half} -4A${half} 15 0 0 0 ${half} -4Q${half + 8} -18 ${half} -34Z`, ['#F0605A', '#A8243E']) + oval(0, -34, half, 15, ['#FFFDF4', '#F2DDBE']),
      line(svg`M${-half} -27A${half} 15 0 0 0 ${half} -27M${-half - 2} -9A${half} 15 0 0 0 ${half + 2} -9`, '#FFC83A', 5) +
        times(7, (k) => disc((-0.39 + k * 0.13) * w, -12 + 12 * (1 - ((k - 3) / 3.6) ** 2), 3.4, '#FFE98A')),
      { border: 3.4, light: 'litHead' },
    );
  },
  lilies: (w) => {
    const half = w / 2;
    // The stem ends at 2. One floor higher in a pile that is -34 + 2 = -32, close to the middle of
    // the leaf below at -30, so the next lily seems to grow out of it.
    return solid(
      path(svg`M${-half * 0.3} -30Q${-half * 0.36} -12 ${-half * 0.2} 2H${half * 0.2}Q${half * 0.36} -12 ${half * 0.3} -30Z`, ['#7AC98A', '#2F8F72']) +
        oval(0, -30, half, 17, ['#A8E08A', '#4FAE6A']),
      line(svg`M0 -30L${half * 0.8} -38M0 -30L${half * 0.7} -20M0 -30L${-half * 0.8} -38M0 -30L${-half * 0.7} -20M0 -30V-45`, '#2F8F52', 3, 'opacity="0.5"') +
        path(svg`M0 -30L${half * 0.24} -12L${-half * 0.12} -12Z`, '#1F6A5C', 'opacity="0.4"'),
      { border: 3.4 },
    );
  },
};

/** A stone at the roadside, on which stands how far one has come; its rim is of the metal of the place. */
function milestone(width: number, height: number): string {
  const half = width / 2;
  const shape = svg`M${-half} 0V${30 - height}Q${-half} ${-height} ${30 - half} ${-height}H${half - 30}Q${half} ${-height} ${half} ${30 - height}V0Z`;
  // The size tells the place, and the width is asked first: beyond 190 the rim is golden whatever
  // the height. Otherwise four floors, 4 * 34 = 136, give silver and three, 102, give bronze, so a
  // change of FLOOR moves this border too.
  const metal = width > 190 ? ['#FFF3A0', '#FFB92A'] : height > 120 ? ['#FFFFFF', '#B4C2D8'] : ['#FFD9B8', '#DB8446'];
  // Measured up from the foot and in from the sides; the highest tuft reaches 72 + 8 = 80, so the
  // stone has to be taller than that to carry it.
  const moss = [[2 - half, -56, 12], [18 - half, -50, 9], [half - 4, -54, 13], [half - 2, -72, 8]] as const;
  return solid(path(shape, ['#EEF2FF', '#A8B4DA', '#7A86B4']), within(shape, box(-half, -height, width, 17, 0, metal)), { border: 4, light: 'litHead' }) +
    solid(moss.map(([x, y, radius]) => disc(x, y, radius, '#5FB56A')).join(''), '', { border: 2.4 });
}

/** A pile of so many floors, for one of the first three to stand on. */
export function podium(make: string, width: number, floors: number): Picture {
  // Has to come before the pile, since FLOORS has no entry of this name and the call there would
  // throw. The moss sticks out up to 10 at the side, hence 15 of room instead of the 10 that a
  // pile gets.
  if (make === 'milestones') return { width: width + 30, height: floors * FLOOR + 44, body: group(milestone(width, floors * FLOOR), { x: width / 2 + 15, y: floors * FLOOR + 22 }) };
  // From the bottom up, so that the front of a floor, which hangs 11 below its own edge, covers
  // the lid of the one beneath.
  const pile = times(floors, (i) => group(FLOORS[make]!(width), { y: -i * FLOOR }));
  return { width: width + 20, height: floors * FLOOR + 44, body: group(pile, { x: width / 2 + 10, y: floors * FLOOR + 22 }) };
}

const bow = solid(path('M0 -20Q-22 -40 -24 -26Q-22 -16 0 -20Q22 -16 24 -26Q22 -40 0 -20Z', '#FFF8E0'), '', { border: 2.4 });

/** A prize that waits, in the colour of its quality; `open` once it has been taken. */
export function parcel(quality: number, state = ''): Picture {
  // line is renamed because that name already belongs to the drawing function imported above.
  const { fill, line: dark } = QUALITIES[quality]!;
  const [light, low] = fill as readonly string[];
  const tick = solid(disc(0, 0, 15, ['#B4F57F', '#4FBF35']), paw(0, 1, 18, '#fff'), { border: 2.6 });
  const closed =
    solid(box(-26, -10, 52, 38, 6, [light!, low!]) + box(-31, -20, 62, 16, 6, light!), box(-6, -20, 12, 48, 0, '#FFF8E0'), { border: 2.8 }) + bow;
  // Four lower at the top than the closed box but with the same foot at 28, so the parcel does not
  // jump when it changes from one state to the other.
  const opened =
    solid(box(-26, -6, 52, 34, 6, [low!, dark]), '', { border: 2.8 }) + group(solid(box(-30, -8, 60, 15, 5, light!), '', { border: 2.8 }), { x: 20, y: -22, turn: 38 }) +
    group(tick, { x: -24, y: -20, turn: -12 });
  const rays = glow(0, 0, 62, '#FFE27A', 0.9) + path(star(0, 2, 58, 12, 0.62, 0.1), '#FFF3C4', 'opacity="0.55"');
  // Whatever is neither open nor ready, the empty default included, shows the closed parcel.
  const body = state === 'open' ? opened : state === 'ready' ? rays + group(closed, { scale: 1.16, turn: -7 }) : closed;
  return { width: 130, height: 124, body: group(body, { x: 65, y: 64 }) };
}

/** Sleepers and rails; the second kind lies over it as far as somebody has come. */
export function rail(width: number, isLit: boolean): Picture {
  const d = `M10 13H${width - 10}`;
  if (isLit) return { width, height: 26, body: line(d, '#FFF3B0', 12, 'opacity="0.35"') + line(d, '#FFD23E', 7) };
  // A sleeper every 24, as many as fit: a width of 260 gives 240 / 24 = 10, the last from 232 to
  // 241, before the rail ends at 250.
  const sleepers = times(Math.floor((width - 20) / 24), (i) => box(16 + i * 24, 3, 9, 20, 3, '#2A1A44'));
  return { width, height: 26, body: sleepers + line(d, INK, 13) + line(d, '#8F7FC4', 6) };
}

/** Runs on rails; whoever rides stands on it. */
export const handcar: Picture = {
  width: 84, height: 66,
  body: group(
    solid(box(-30, -16, 60, 10, 4, ['#FF8A6A', '#D0344A']) + box(-3, -46, 6, 32, 3, '#C8D6EA') + line('M-18 -52L18 -40', '#C8D6EA', 6), '', { border: 2.6 }) +
      [-18, 18].map((x) => solid(disc(x, -4, 8, GOLD) + disc(x, -4, 3, '#8A4B12'), '', { border: 2.6 })).join(''),
    { x: 42, y: 60 },
  ),
};

/** A piece of the town at night, behind something long and low. */
export function strip(width: number, height: number): Picture {
  const floor = height * 0.66;
  const edge = svg`M22 0H${width - 22}Q${width} 0 ${width} 22V${height - 22}Q${width} ${height} ${width - 22} ${height}H22Q0 ${height} 0 ${height - 22}V22Q0 0 22 0Z`;
  // The remainders keep x from 20 to less than width - 20 and y from 10 to 59, so the width must
  // be more than 40. For a width of 640 the star i = 4 stands at 20 + 788 % 600 = 208 and 10 + 148
  // % 50 = 58.
  const stars = times(16, (i) => disc(20 + ((i * 197) % (width - 40)), 10 + ((i * 37) % 50), 1.8, '#fff', 'opacity="0.8"'));
  const view =
    box(0, 0, width, height, 0, ['#2A2A74', '#6A4A9E', '#E07F9A']) + stars + houses(floor, 66, 44, ['#5A4294', '#8A5596'], '#FFE08A', Math.ceil(width / 66) + 1, -20) +
    box(0, floor, width, height - floor, 0, ['#5A4488', '#33265E']) + line(svg`M0 ${floor}H${width}`, '#FFB0C8', 3.4, 'opacity="0.6"');
  return { width, height, density: 1.5, body: within(edge, view) };
}

/** How full it is, from 0 to 8. */
export function moon(phase: number): Picture {
  const share = phase / 8;
  const r = 31;
  // The right rim is fixed; the way back up is half an ellipse whose width and side make the
  // phase. Phase 2 has a radius of 31 * 0.5 = 15.5 bent to the right, a crescent; phase 4 has 0,
  // which SVG draws as a straight line; phase 6 has 15.5 again but bent to the left; phase 8 has
  // 31, the full disc.
  const light = svg`M0 ${-r}A${r} ${r} 0 0 1 0 ${r}A${r * Math.abs(1 - 2 * share)} ${r} 0 0 ${share > 0.5 ? 1 : 0} 0 ${-r}Z`;
  const craters = each<[number, number, number]>([[12, -6, 5], [6, 13, 4]], (x, y, size) => disc(x, y, size, '#E8BE70', 'opacity="0.7"'));
  // At phase 0 both arcs coincide and enclose nothing, so they are left out. Craters come from
  // phase 3 on, 0.375; at phase 2 the light begins at about x = 15, to the right of their middles
  // at 12 and 6, and they would lie in the dark.
  const lit = phase ? path(light, ['#FFFBE0', '#FFD98A']) + (share > 0.3 ? craters : '') : '';
  return { width: 108, height: 108, body: group(glow(0, 0, 54, '#FFF0B8', 0.3 + share * 0.6) + disc(0, 0, r + 3, INK) + disc(0, 0, r, '#4A3F86') + lit, { x: 54, y: 54 }) };
}

/** Where a thing hung: its outline in chalk. */
export function chalk(name: string): Picture {
  const shape = thing(name, 0, 0, 60);
  // The darker shape, grown less, covers the middle of the lighter one, so that just a rim of
  // chalk is left to see.
  return { width: 76, height: 76, body: group(grown(shape, 1.6, '#FFE9C8') + grown(shape, 0.3, '#8A5634'), { x: 38, y: 38, opacity: 0.75 }) };
}

/** The road on which one gets farther, by night. */
export const road: Picture = {
  width: 660, height: 384, density: 1.5,
  body: within('M18 0H642Q660 0 660 18V366Q660 384 642 384H18Q0 384 0 366V18Q0 0 18 0Z',
    box(0, 0, 660, 384, 0, ['#1F2F7E', '#4F6CC8', '#E8A8B8', '#FFD9A8']) + times(30, (i) => disc((i * 97) % 660, (i * 41) % 150, 1 + (i % 3) * 0.6, '#fff', 'opacity="0.7"')) + glow(330, 230, 260, '#FFE9B8', 0.9) +
      times(11, (i) => path(svg`M${i * 64 - 20} 262V${216 - (i % 3) * 14}L${i * 64 + 12} ${190 - (i % 3) * 14}L${i * 64 + 44} ${216 - (i % 3) * 14}V262Z`, i % 2 ? '#5A6AB8' : '#7A74B8') + box(i * 64 + 4, 228, 12, 14, 2, '#FFE9A0')) +
      path('M-10 262Q170 228 330 242T680 246V394H-10Z', ['#7A9AD0', '#4A5E9E']) + path('M302 240H360Q390 300 540 394H120Q272 300 302 240Z', ['#FFE9C0', '#D9A88A']) + line('M331 246V384', '#fff', 5, 'stroke-dasharray="12 12" opacity="0.6"')) +
    box(2, 2, 656, 380, 17, 'none', 'stroke="#2F5FA8" stroke-width="4"'),
};
