import { solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { disc, each, line, path, star, svg } from '#content/art/draw/shapes';
import { GOLD } from '#content/art/figures/colors';
import { THEMES, type Theme, type ThemeName } from '#content/art/ui/themes/themes';

type Outline = (left: number, top: number, right: number, foot: number, radius: number) => string;

/** Corners keep their size, so they may have any shape. */
const CORNERS: Record<Theme['corners']['kind'], Outline> = {
  round: (l, t, r, f, c) => svg`M${l + c} ${t}H${r - c}Q${r} ${t} ${r} ${t + c}V${f - c}Q${r} ${f} ${r - c} ${f}H${l + c}Q${l} ${f} ${l} ${f - c}V${t + c}Q${l} ${t} ${l + c} ${t}Z`,
  cut: (l, t, r, f, c) => svg`M${l + c} ${t}H${r - c}L${r} ${t + c}V${f - c}L${r - c} ${f}H${l + c}L${l} ${f - c}V${t + c}Z`,
  hollow: (l, t, r, f, c) => svg`M${l + c} ${t}H${r - c}A${c} ${c} 0 0 0 ${r} ${t + c}V${f - c}A${c} ${c} 0 0 0 ${r - c} ${f}H${l + c}A${c} ${c} 0 0 0 ${l} ${f - c}V${t + c}A${c} ${c} 0 0 0 ${l + c} ${t}Z`,
};

const rivet = (x: number, y: number) => solid(disc(x, y, 6.5, GOLD), disc(x - 1.6, y - 2, 1.9, '#fff'), { border: 2 });
const sparkle = (x: number, y: number) => path(star(x, y, 11, 4, 0.32), '#FFE9A0');
const knot = (x: number, y: number) => solid(disc(x, y, 12, GOLD) + disc(x, y, 5.6, '#E8303C'), '', { border: 2.4 });

/** What sits in the corners, and how far from them. */
const FITTINGS: Partial<Record<ThemeName, [draw: (x: number, y: number) => string, from: number]>> = {
  guild: [rivet, 25],
  night: [sparkle, 27],
  festival: [knot, 14],
};

/** Narrower by `inset`: rounded corners become tighter, hollow ones wider. */
const inner = (kind: Theme['corners']['kind'], radius: number, inset: number): number =>
  kind === 'hollow' ? radius + inset * 0.5 : Math.max(4, radius - inset * (kind === 'cut' ? 0.4 : 1));

const EDGE = 10;

/** The ground of a screen in the material of a theme. */
export function themePanel(name: ThemeName): Picture {
  const { panel, line: [rim, edge], seam, corners: { kind, radius }, band, text }: Theme = THEMES[name];
  // The colours change from rim to rim only where most of the picture lies between them, in the part that stretches.
  const border = kind === 'hollow' ? radius * 2 + 8 : radius + 12;
  const [width, height] = [border * 2 + 12, 260];
  const low = height - EDGE;
  const shape = (inset: number, foot = low) => CORNERS[kind](inset, inset, width - inset, foot - inset, inner(kind, radius, inset));
  const wall = band ? 11 : 7;
  const body =
    path(CORNERS[kind](0, EDGE, width, height, radius), edge) +
    path(shape(0), band ? edge : rim) +
    (band ? path(shape(3), band) + path(shape(8), edge) : '') +
    path(shape(wall), panel) +
    path(shape(wall + 8), 'none', `stroke="${seam}" stroke-width="2.5" opacity="0.75"`) +
    line(svg`M${border} ${wall + 3}H${width - border}`, '#fff', 4, `opacity="${text === '#FFFFFF' ? 0.35 : 0.75}"`);
  const [draw, from] = FITTINGS[name] ?? [];
  const fittings = draw
    ? each<[number, number]>([[from!, from!], [width - from!, from!], [from!, low - from!], [width - from!, low - from!]], draw)
    : '';
  return { width, height, insets: [border, border, border, border + EDGE], body: body + fittings };
}
