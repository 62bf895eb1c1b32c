import { figureOf } from '#content/art/figures/cast';
import { visage } from '#content/art/figures/still';
import { shade } from '#content/art/draw/color';
import { solid } from '#content/art/draw/finish';
import { outlined } from '#content/art/draw/compose';
import type { Picture } from '#content/art/draw/Picture';
import { plate } from '#content/art/draw/plate';
import { box, disc, glow, group, line, oval, path, svg, within, type Fill } from '#content/art/draw/shapes';

const WOOD = '#7B4A24';
const DARK_WOOD = '#5A3413';
const GOLD = ['#FFF0A0', '#F2A92E'];

export const paw = (x: number, y: number, size: number, color: string): string =>
  group(
    path('M0 -6C11 -6 22 8 20 18C18 27 8 24 0 24C-8 24 -18 27 -20 18C-22 8 -11 -6 0 -6Z', color) +
      group(oval(0, 0, 6.5, 9, color), { x: -22, y: -4, turn: -24 }) + group(oval(0, 0, 6.5, 9, color), { x: 22, y: -4, turn: 24 }) +
      group(oval(0, 0, 6.5, 9.5, color), { x: -9, y: -18, turn: -8 }) + group(oval(0, 0, 6.5, 9.5, color), { x: 9, y: -18, turn: 8 }),
    { x, y, scale: size / 50 },
  );

/** A shop of the street: goods in its window, an awning in its colour. */
export function shop(goods: string, color: string): Picture {
  const stripe = (i: number): string =>
    path(svg`M${i * 18 - 54} 0H${i * 18 - 36}V14A9 9 0 0 1 ${i * 18 - 54} 14Z`, i % 2 ? '#FFF8EA' : color);
  const body =
    box(-50, 10, 100, 94, 12, DARK_WOOD) + box(-50, 4, 100, 94, 12, WOOD) + box(-44, 10, 88, 82, 8, ['#FFF6D0', '#FFC862']) +
    within('M-44 10H44V92H-44Z', goods) +
    solid([0, 1, 2, 3, 4, 5].map(stripe).join(''), box(-54, 0, 108, 6, 3, '#fff', 'opacity="0.35"'), { border: 3 });
  return { width: 116, height: 112, body: group(body, { x: 58, y: 5 }) };
}

/** What hangs on the rope for a wave. */
export function lantern(fill: readonly string[], inside: string): Picture {
  const paper = path('M-46 0C-46 -30 -28 -42 0 -42C28 -42 46 -30 46 0C46 30 28 42 0 42C-28 42 -46 30 -46 0Z', fill);
  const rims = box(-22, -50, 44, 12, 5, GOLD) + box(-22, 39, 44, 11, 5, GOLD);
  const ribs = oval(0, 0, 26, 42, 'none', 'stroke="#fff" stroke-width="3" opacity="0.35"');
  return { width: 108, height: 112, body: group(solid(paper + rims, ribs, { border: 3.4 }) + inside, { x: 54, y: 56 }) };
}

/** Sags between the two sides of the screen; three lanterns hang on it, the one in the middle larger than the others. */
export function rope(): Picture {
  const hooks = line('M147 30V58M290 36V46M433 30V58', DARK_WOOD, 4);
  return { width: 580, height: 64, density: 1.5, body: line('M4 4Q290 68 576 4', DARK_WOOD, 5) + hooks };
}

/** A square plate of the town with something on it. */
function plateWith(body: string, size = 84): Picture {
  const ground = plate({
    width: size, height: size + 5, radius: size * 0.28, border: 5, fill: ['#FFF6DC', '#FFD98A'], line: WOOD,
    edge: { color: DARK_WOOD, depth: 5 }, shine: { opacity: 0.9, depth: 3 },
  });
  return { width: size, height: size + 5, body: ground + body };
}

/** Leads to mail, friends, tasks and ranks. */
export function signpost(): Picture {
  const boards = path('M-24 -26H16L27 -16L16 -6H-24Z', '#FFB02E') + path('M24 -2H-14L-25 8L-14 18H24Z', '#4FBF8A');
  const post = solid(box(-4, -26, 8, 58, 3, '#8A5634') + boards, line('M-16 -16H8M-6 8H16', '#fff', 4));
  return plateWith(group(post, { x: 40, y: 38, scale: 1.1 }), 80);
}

export function arrowTab(): Picture {
  return plateWith(line('M36 18L20 34L36 50', WOOD, 8), 66);
}

/** The guild's banner. */
export const pennon = (): string =>
  solid(path('M-24 20H24V66L0 82L-24 66Z', ['#5FB0F5', '#2A62C0']) + box(-31, 17, 62, 8, 4, GOLD), paw(0, 47, 30, '#fff'), { border: 3 });

const BOWL = 'M-66 -12Q0 10 66 -12L82 44Q84 54 70 57Q0 68 -70 57Q-84 54 -82 44Z';
const INSIDE = oval(0, -12, 66, 15, '#7A1430', 'stroke="#3B2236" stroke-width="7"');

/** The dog's bowl; what it holds lies between the two. */
export const bowlBack = (): string => INSIDE;
export function bowlFront(fill: Fill = ['#FF8A7A', '#E23A4A', '#B0203C']): string {
  const detail =
    within(BOWL, path('M-90 36Q0 58 90 36V70H-90Z', '#8A1430', 'opacity="0.4"') + line('M-64 -6Q0 15 64 -6', '#FFD04A', 7)) +
    paw(0, 26, 40, '#FFF3D9');
  return solid(path(BOWL, fill), detail, { border: 3.6, light: 'litHead' });
}

export function emptyBowl(): Picture {
  return { width: 180, height: 120, body: group(bowlBack() + bowlFront(), { x: 90, y: 46 }) };
}

/** The cup of the section goals: bright, dull, or shining because it waits to be taken. */
export function cup(state: 'due' | 'ahead' | 'done'): Picture {
  if (state === 'ahead') return plateWith(outlined('trophy', 56, { x: 42, y: 38 }));
  if (state === 'done') return plateWith(`<g opacity="0.45">${outlined('trophy', 56, { x: 42, y: 38 })}</g>`);
  const rays = Array.from({ length: 10 }, (_, i) => group(path('M-5 -14L0 -40L5 -14Z', '#FFE27A'), { x: 42, y: 38, turn: i * 36 })).join('');
  return plateWith(within('M6 6H78V78H6Z', glow(42, 38, 44, '#FFFFFF') + rays) + outlined('trophy', 58, { x: 42, y: 38 }));
}

export const spot = (color: string): Picture => ({ width: 240, height: 240, density: 1, body: glow(120, 120, 120, color) });

export const face = (name: string, tint: string): string => disc(0, 0, 34, shade(tint, 0.35), 'opacity="0.5"') + outlined(name, 62, { y: 2 }, 2.2);

/** Inside a lantern, behind whoever looks out of it. */
export const shine = (color: string): string => disc(0, 0, 37, color, 'opacity="0.6"');

/** Who looks out of a shop's window. */
export const laughing = (name: string): string =>
  group(visage(figureOf(name), { mood: 'happy', mouth: 'grin' }), { y: 62, scale: 0.66 });

/** The town's postage stamp: a lamp. */
export function postageStamp(): Picture {
  const teeth = Array.from({ length: 9 }, (_, i) => [-48 + i * 12]).flatMap(([at]) =>
    [disc(at!, -54, 4.4, '#FFF3D9'), disc(at!, 54, 4.4, '#FFF3D9'), disc(-54, at!, 4.4, '#FFF3D9'), disc(54, at!, 4.4, '#FFF3D9')]).join('');
  const body = box(-54, -54, 108, 108, 2, '#FFFFFF') + teeth + box(-43, -43, 86, 86, 4, ['#5A6BD0', '#F5A8B8']) + outlined('red-paper-lantern', 64);
  const mark = oval(34, 34, 34, 34, 'none', 'stroke="#3B2236" stroke-width="3" opacity="0.55"') + line('M-4 22q10 -6 20 0t20 0t20 0t20 0M-4 38q10 -6 20 0t20 0t20 0t20 0', '#3B2236', 2.5, 'opacity="0.55"');
  return { width: 130, height: 130, body: group(body + mark, { x: 58, y: 58 }) };
}

/** Lit from inside, for something that has just opened. */
export function greatLantern(): Picture {
  const paper = path('M-92 0C-92 -66 -56 -92 0 -92C56 -92 92 -66 92 0C92 66 56 92 0 92C-56 92 -92 66 -92 0Z', ['#FFF9D8', '#FFD257', '#FF9A3A']);
  const rims = box(-44, -108, 88, 24, 9, GOLD) + box(-44, 84, 88, 24, 9, GOLD);
  const ribs = oval(0, 0, 52, 92, 'none', 'stroke="#fff" stroke-width="5" opacity="0.4"') + oval(0, 0, 20, 92, 'none', 'stroke="#fff" stroke-width="4" opacity="0.3"');
  const tassel = line('M0 108V140', '#E8483E', 7) + line('M-9 140V158M0 140V164M9 140V158', '#E8483E', 5);
  const body = tassel + solid(paper + rims, glow(0, 6, 84, '#FFFFFF', 0.9) + ribs, { border: 4, light: 'litBig' });
  return { width: 210, height: 290, density: 1.5, body: group(body, { x: 105, y: 114 }) };
}

/** Darkens the lower rim, so that buttons stand out from whatever ground. */
export const dusk = (): Picture => ({ width: 720, height: 330, density: 1, body: box(0, 0, 720, 330, 0, ['#1E2A5E/0', '#1E2A5E/0.5/0.5', '#1E2A5E/0.75']) });

/** For a wave that is won. */
export const victory = (): Picture => ({
  width: 320, height: 92,
  body: solid(path('M10 12H300L278 46L300 80H10L30 46Z', ['#FF8A6A', '#E02E3E']), line('M34 22H280', '#fff', 4, 'opacity="0.6"'), { border: 4.5 }),
});
