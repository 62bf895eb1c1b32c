/*
 * Draws the parts that town scenes are put together from: roofs, whole houses, and windows in
 * several states. Roofs and windows are drawn around their own 0, 0 and have to be placed by the
 * caller with a group, while a house takes its position directly. Windows with somebody in them
 * turn a name into a figure, give it a mood and a mouth, freeze it and cut it to the opening.
 * Details are drawn larger than the shape they belong to and trimmed by within.
 */
import { shade } from '#content/art/draw/color';
import { INK, solid } from '#content/art/draw/finish';
import { box, disc, each, glow, group, line, path, svg, within } from '#content/art/draw/shapes';
import { figureOf } from '#content/art/figures/cast';
import { frozen } from '#content/art/figures/Face';
import { still } from '#content/art/figures/still';
import { times } from '#content/art/scenes/chance';

type Tones = readonly [light: string, low: string, dark: string];
/**
 * Runs from pale to amber, and is shared by the lit windows here so that they match.
 */
const LIT = ['#FFF6C0', '#FFB93E'];

/** With upturned corners and a lit edge; 0, 0 is the middle of its lower edge. */
export function roof(width: number, height: number, [light, low, dark]: Tones = ['#FF8A6A', '#D8384A', '#9A1F44']): string {
  const half = width / 2;
  // The corners stick out 14 beyond half the width, and the ridge spans 60 percent of it. For a
  // width of 560 that gives corners at -294 and 294 and a ridge from -168 to 168.
  const shape = svg`M${-half - 14} -4Q${-half + 6} -2 ${-width * 0.3} ${-height}H${width * 0.3}Q${half - 6} -2 ${half + 14} -4Q${half} 13 ${half - 16} 12H${-half + 16}Q${-half} 13 ${-half - 14} -4Z`;
  // Nine ribs, counted from -4 to 4, stand closer at the ridge than at the eaves, which gives the
  // slope its perspective. The outer ones run past the edge, 0.52 of the width against a half, and
  // need the clipping below.
  const tiles = times(9, (i) => line(svg`M${(i - 4) * width * 0.08} ${-height}L${(i - 4) * width * 0.13} 12`, shade(dark, -0.2), 3, 'opacity="0.45"'));
  // The golden edge is twice as wide as the roof, and within cuts it to the curved corners.
  return solid(path(shape, [light, low, dark]), within(shape, tiles + box(-width, 5, width * 2, 8, 0, '#FFC24A')), { border: 3 });
}

/** A house of the town, seen from above its neighbours; `y` is the ridge. */
export function house(x: number, y: number, width: number, [light, low, dark]: Tones, number: number): string {
  const half = width / 2;
  // The ridge lies at y and the eaves at y + 58, overhanging the walls. The walls start at y + 50
  // and are drawn first, so the cover hides their top.
  const cover = svg`M${x - half - 16} ${y + 58}Q${x - half + 4} ${y + 50} ${x - half + 22} ${y}H${x + half - 22}Q${x + half - 4} ${y + 50} ${x + half + 16} ${y + 58}Q${x} ${y + 76} ${x - half - 16} ${y + 58}Z`;
  // The house number decides the light: the left window is lit for odd numbers, the right one
  // unless the number divides by 3. So 1 has both lit, 2 only the right, 3 only the left, and 6 is
  // dark.
  const window = (at: number, isLit: boolean): string =>
    (isLit ? glow(at, y + 98, 44, '#FFC65A', 0.7) : '') +
    box(at - 17, y + 80, 34, 38, 8, INK) + box(at - 13, y + 84, 26, 30, 5, isLit ? LIT : '#4A3A6A') + line(svg`M${at} ${y + 84}V${y + 114}`, INK, 3);
  const tiles = [-0.36, -0.2, -0.04, 0.12, 0.28, 0.42].map((at) => line(svg`M${x + at * width * 0.8} ${y}L${x + at * width * 1.15} ${y + 70}`, dark, 4, 'opacity="0.5"')).join('');
  return (
    solid(box(x - half + 8, y + 50, width - 16, 560, 2, ['#F2C9A0', '#B0708A/1/0.4', '#5A2F70']), '', { border: 3 }) +
    window(x - 32, number % 2 > 0) + window(x + 32, number % 3 > 0) +
    solid(path(cover, [light, low, dark]) + box(x - half + 16, y - 7, width - 32, 14, 7, light), within(cover, tiles), { border: 3 })
  );
}

const FLOWERS: [number, string][] = [[-36, '#FF7FB0'], [-12, '#FFE27A'], [12, '#fff'], [36, '#FF7FB0']];
/**
 * Its box begins at y = 36, just above the lower end of the guest's cut-out at 38. That's why
 * casement adds it last: it covers the cut.
 */
const flowerBox =
  solid(box(-47, 36, 94, 16, 5, ['#E0955A', '#9A5030']), '', { border: 2.6 }) +
  each(FLOWERS, (x, color) => disc(x, 34, 7, '#4FA34B') + disc(x + 1, 30, 5, color));

/** A window that somebody leans out of. */
export function casement(who: string): string {
  // The cut-out is wide above y = 10, from -60 to 70, so head and shoulders may pass the frame and
  // seem to lean out. Below that it narrows to the opening, -38 to 38.
  const guest = frozen(still(figureOf(who), { mood: 'happy', mouth: 'grin' }));
  return (
    glow(0, 0, 108, '#FFC65A', 0.9) +
    solid(box(-45, -52, 90, 92, 9, '#8A5634'), '', { border: 3 }) + box(-38, -45, 76, 84, 4, LIT) +
    within('M-60 -90H70V10H38V38H-38V10H-60Z', group(guest, { y: 88, scale: 0.9 })) + flowerBox
  );
}

/**
 * x is the left edge. At -46 and 22 the two leaves leave a gap from -22 to 22, and since they're
 * drawn after the neighbour they cover him at both sides.
 */
const leaf = (x: number): string => solid(box(x, -46, 24, 84, 5, ['#5FA8A6', '#3F7F8A']), line([-30, -15, 0, 15].map((y) => `M${x + 6} ${y}h12`).join(''), '#2A5A6C', 4), { border: 3 });

/** Somebody looks out between his shutters, and hopes that nobody sees it. */
export function ajar(who: string): string {
  // Unlike the guest in casement, this one is cut to the opening on all sides, so no part of him
  // reaches over the frame.
  const neighbour = frozen(still(figureOf(who), { mood: 'calm', mouth: 'ow' }));
  return (
    glow(0, 0, 84, '#FFC65A', 0.8) +
    solid(box(-39, -50, 78, 92, 8, '#8A5634'), '', { border: 3 }) + box(-33, -44, 66, 80, 4, LIT) +
    within('M-33 -44H33V36H-33Z', group(neighbour, { y: 84, scale: 0.9 })) + leaf(-46) + leaf(22)
  );
}

/** Closed for the night. */
export const shutters: string = solid(
  box(-39, -46, 78, 84, 6, '#3A2452') + box(-35, -42, 34, 76, 3, '#4B8F94') + box(1, -42, 34, 76, 3, '#4B8F94'),
  line([-30, -15, 0, 15].map((y) => `M-29 ${y}h22M7 ${y}h22`).join(''), '#2A5A6C', 4),
  { border: 3 },
);

/** A window without anybody in it. */
export const pane = (isLit: boolean): string =>
  (isLit ? glow(0, -6, 96, '#FFC65A', 0.9) : '') +
  solid(box(-45, -52, 90, 92, 9, ['#A8683C', '#7A4528']), '', { border: 3 }) +
  box(-37, -44, 74, 76, 4, isLit ? LIT : ['#3A3878', '#232252']) + line('M0 -44V32M-37 -8H37', '#7A4528', 6);
