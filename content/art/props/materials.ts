/*
 * Draws the sheets on which text and other contents lie, as strings of shapes wrapped in a
 * Picture. sheetOf looks up an entry by its name and calls its draw, either with the size asked
 * for or with a small one worked out from the entry's insets. Along with the small one go the
 * insets, so that its margins can keep their size while the middle stretches. For this a drawing
 * places its corners and edge parts at fixed distances from the borders, inside those insets.
 */
import { solid } from '#content/art/draw/finish';
import type { Insets, Picture } from '#content/art/draw/Picture';
import { box, disc, each, line, path, svg, within } from '#content/art/draw/shapes';
import { GOLD } from '#content/art/figures/colors';
import { paw } from '#content/art/pictures/town';
import { times } from '#content/art/scenes/chance';

/**
 * The insets run left, top, right, bottom, as sheetOf adds them up: 0 and 2 for the width, 1 and 3
 * for the height. The ticket's 90 is thus the margin on the right, where its stub is.
 */
interface Material {
  /** What keeps its size when the sheet is stretched; the contents lie inside it. */
  insets: Insets;
  /** Of the text on it. */
  ink: string;
  /** Its hem or seam repeats, so a sheet is drawn for each size. */
  repeats?: boolean;
  draw(width: number, height: number): string;
}

const rivets = (places: [number, number][], color: string | string[] = GOLD) =>
  each(places, (x, y) => solid(disc(x, y, 5.5, color), disc(x - 1.6, y - 1.7, 1.8, '#fff'), { border: 2 }));

/**
 * satisfies checks the entries and still keeps their exact keys, from which MaterialName comes. A
 * key must hold no hyphen, since propOf splits names there.
 */
export const MATERIALS = {
  paper: {
    insets: [34, 22, 34, 22], ink: '#6B3A20',
    draw: (w, h) =>
      solid(box(16, 9, w - 32, h - 18, 4, ['#FFFBEA', '#FFE3B0']), line(svg`M30 18V${h - 18}M${w - 30} 18V${h - 18}`, '#D9A05A', 8, 'opacity="0.35"'), { border: 3 }) +
      [17, w - 17].map((x) => solid(
        box(x - 11, 5, 22, h - 10, 9, ['#FF7A5A', '#C92A3E', '#8E1738']) + box(x - 14, 3, 28, 14, 6, GOLD) + box(x - 14, h - 17, 28, 14, 6, GOLD), '', { border: 3 },
      )).join(''),
  },
  board: {
    insets: [30, 26, 30, 26], ink: '#FFF6E0',
    draw: (w, h) =>
      solid(
        box(4, 4, w - 8, h - 8, 16, ['#C98A52', '#8F5630']),
        line(svg`M8 ${h * 0.34}H${w - 8}M8 ${h * 0.67}H${w - 8}`, '#5F3719', 4, 'opacity="0.5"') +
          line(svg`M24 22H${w * 0.4}M${w * 0.5} ${h * 0.5}H${w - 24}M24 ${h - 22}H${w * 0.6}`, '#E0AA70', 3, 'opacity="0.5"'),
        { border: 3.4, light: 'litHead' },
      ) + rivets([[20, 20], [w - 20, 20], [20, h - 20], [w - 20, h - 20]]),
  },
  cloth: {
    insets: [26, 26, 26, 36], ink: '#7A1F3A', repeats: true,
    draw: (w, h) => {
      // Whole waves fill the hem: for w = 270 there are round(10.38) = 10 of them, each (270 - 10)
      // / 10 = 26 wide. The small sheet, 76 wide, gets the least number, three.
      const waves = Math.max(3, Math.round(w / 26));
      const wave = (w - 10) / waves;
      // Drawn from right to left, hence the negative steps. A curve sags half as far as its
      // control point, 11 of 22, so the cloth ends at h - 9, well within the bottom inset of 36.
      const hem = svg`M5 12H${w - 5}V${h - 20}` + svg`q${-wave / 2} 22 ${-wave} 0`.repeat(waves) + 'Z';
      const peg = (x: number) => solid(box(x - 6, 3, 12, 28, 4, ['#F2C488', '#C98046']), line(`M${x - 4} 16H${x + 4}`, '#7A4528', 2.6));
      return (
        solid(path(hem, ['#FFE6EA', '#FFB0BE']), box(15, 22, w - 30, h - 54, 6, 'none', 'stroke="#F0708A" stroke-width="3" stroke-dasharray="9 7"'), { border: 3 }) +
        peg(26) + peg(w - 26)
      );
    },
  },
  ticket: {
    insets: [24, 24, 90, 24], ink: '#7A3A10',
    draw: (w, h) => {
      // The perforation is tied to the right edge, so the stub keeps its width. Contents end at w
      // - 90, which is 32 to the left of it.
      const stub = w - 58;
      const edge = svg`M16 4H${stub - 10}A10 10 0 0 0 ${stub + 10} 4H${w - 16}Q${w - 4} 4 ${w - 4} 16V${h - 16}Q${w - 4} ${h - 4} ${w - 16} ${h - 4}H${stub + 10}A10 10 0 0 0 ${stub - 10} ${h - 4}H16Q4 ${h - 4} 4 ${h - 16}V16Q4 4 16 4Z`;
      return solid(
        path(edge, ['#FFF3B8', '#FFC64A']),
        within(edge, box(stub, 0, 80, h, 0, '#F08A2E', 'opacity="0.55"')) + line(svg`M${stub} 22V${h - 20}`, '#9C5A12', 4, 'stroke-dasharray="1 10"') +
          paw(stub + 28, h / 2, 34, '#FFF8E0') + box(13, 13, stub - 28, h - 26, 8, 'none', 'stroke="#E0982A" stroke-width="2.5" opacity="0.8"'),
        { border: 3.2 },
      );
    },
  },
  stone: {
    insets: [48, 44, 48, 44], ink: '#F4F2FF',
    draw: (w, h) => {
      // Three tufts in the upper left corner and three in the lower right; with their radii they
      // stay inside the insets of 48 and 44, else stretching would pull them out of round.
      const moss: [number, number, number][] = [[17, 12, 11], [33, 9, 8], [9, 26, 8], [w - 18, h - 12, 11], [w - 36, h - 9, 8], [w - 9, h - 26, 8]];
      return (
        solid(
          path(svg`M26 5L${w - 30} 4L${w - 8} 21L${w - 5} ${h - 32}L${w - 24} ${h - 5}L30 ${h - 4}L6 ${h - 25}L4 28Z`, ['#A9A6C8', '#716C9A']),
          path(svg`M28 15L${w - 32} 14L${w - 18} 27L${w - 16} ${h - 34}L${w - 30} ${h - 15}L32 ${h - 14}L16 ${h - 28}L15 31Z`, ['#8782B0', '#5E5888']) +
            line(svg`M${w - 17} 30L${w - 30} 36L${w - 25} 40M16 ${h - 40}L30 ${h - 36}L33 ${h - 28}`, '#453F6C', 3.4),
          { border: 3.4, light: 'litHead' },
        ) + solid(each(moss, (x, y, r) => disc(x, y, r, '#6FBF6A')), '', { border: 2.4 })
      );
    },
  },
  denim: {
    insets: [36, 36, 36, 36], ink: '#F2F7FF', repeats: true,
    draw: (w, h) =>
      solid(
        path(svg`M5 6H${w - 5}V${h - 34}Q${w - 7} ${h - 9} ${w - 38} ${h - 5}H38Q7 ${h - 9} 5 ${h - 34}Z`, ['#5F8FD8', '#34589E']),
        times(Math.floor((h - 34) / 7), (i) => line(svg`M9 ${11 + i * 7}H${w - 9}`, '#fff', 1.2, 'opacity="0.1"')) +
          line(svg`M15 20H${w - 15}M15 27H${w - 15}`, '#FFB04A', 2.6, 'stroke-dasharray="9 5"') +
          path(svg`M15 36V${h - 36}Q17 ${h - 18} 42 ${h - 15}H${w - 42}Q${w - 17} ${h - 18} ${w - 15} ${h - 36}V36`, 'none', 'stroke="#FFB04A" stroke-width="2.6" stroke-dasharray="9 5"'),
        { border: 3.4, light: 'litHead' },
      ) + rivets([[17, 15], [w - 17, 15]], '#E8A05A'),
  },
} satisfies Record<string, Material>;

export type MaterialName = keyof typeof MATERIALS;

/** Of any size where its hem repeats, else the small sheet that stretches. */
export function sheetOf(name: MaterialName, width = 0, height = 0): Picture {
  const { insets, draw }: Material = MATERIALS[name];
  // The width alone decides, so a height has to come with it. A sheet drawn to size carries no
  // insets, as it is not meant to stretch.
  if (width) return { width, height, body: draw(width, height) };
  // Between the margins remain 24 by 120 to be stretched; paper comes to 34 + 34 + 24 = 92 by 22 +
  // 22 + 120 = 164.
  const [w, h] = [insets[0] + insets[2] + 24, insets[1] + insets[3] + 120];
  return { width: w, height: h, insets, body: draw(w, h) };
}
