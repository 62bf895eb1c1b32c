/*
 * Draws an event's board game: a dinner scene as the background, a chocolate box shaped after each
 * board layout, the chocolates on it, whole and bitten, and some shops and small parts. The box
 * takes its cell positions from the same rules that hold the layouts, through getPostion, so
 * picture and rules agree as long as both keep using it. Layers are joined from the bottom up, and
 * much of the depth comes from painting one outline repeatedly, shifted and narrower. All pictures
 * are built as the module loads and exported by path.
 */
import { shade } from '#content/art/draw/color';
import { INK, solid } from '#content/art/draw/finish';
import { outlined } from '#content/art/draw/compose';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, each, glow, group, line, oval, path, svg, within } from '#content/art/draw/shapes';
import { figureOf } from '#content/art/figures/cast';
import { visage } from '#content/art/figures/still';
import { paw } from '#content/art/pictures/town';
import { houses } from '#content/art/places/sky';
import { hazy } from '#content/art/scenes/air';
import { garland } from '#content/art/scenes/borders';
import { between, times } from '#content/art/scenes/chance';
import { ActVIew343Config, getPostion, type BoardLayout } from '#client/rules/events/ActVIew343Config';

/** Two fall in love across a tablecloth, and the board between them is a box of chocolates. */

const FOLDER = 'activity/ui/343/ui/';
/** Half a chocolate, from side to side and from front to back. */
const [HALF_X, HALF_Y] = [65, 47];

/** Light, low and side of each kind. */
const KINDS = [
  ['#C98552', '#A05F34', '#6B3A20'],
  ['#FFF6E2', '#F6DDB4', '#C79A62'],
  ['#8A5040', '#653426', '#3F1C18'],
  ['#FFC2D2', '#FF93B0', '#C4527A'],
] as const;
/**
 * Centred on the origin and given half sizes: diamond(50, 36) is 100 wide and 72 high. A
 * chocolate's top face and its raised centre both use it.
 */
const diamond = (x: number, y: number): string => svg`M${-x} 0L0 ${-y}L${x} 0L0 ${y}Z`;

/** What remains after a bite into its right corner. */
const BITTEN = 'M-90 -90H90V90H-90ZM90 -30H40Q22 -26 28 -8Q8 -2 18 14Q20 32 40 32H90Z';
/**
 * Follows the inner edge of the hole in BITTEN and shares its middle curve, from 28, -8 to 18, 14.
 * Change both together, or the drawn edge leaves the cut. The hole there runs in the opposite
 * direction to the square around it, which is what keeps it open under the usual nonzero fill
 * rule.
 */
const BITE = 'M27 -17Q26 -13 28 -8Q8 -2 18 14Q19 25 27 30';

function chocolate([light, low, side]: readonly [string, string, string], isBitten: boolean): Picture {
  // The side wall comes first, 15 deep, and the top face is laid over its upper edge. Strokes in
  // the fill's own colour with round joins soften the corners. The white line follows the two back
  // edges, where the light falls.
  const whole = solid(
    path('M-50 0L0 36L50 0V15L0 51L-50 15Z', side, `stroke="${side}" stroke-width="5" stroke-linejoin="round"`) +
      path(diamond(50, 36), [light, low], `stroke="${low}" stroke-width="5" stroke-linejoin="round"`),
    path(diamond(36, 26), shade(light, 0.12), `stroke="${side}" stroke-opacity="0.35" stroke-width="3" stroke-linejoin="round"`) +
      line('M-47 -1L0 -35L47 -1', '#fff', 3, 'opacity="0.55"'),
    { border: 2.6 },
  );
  // Clipping also removes the outline along the bite, so it is drawn again: a light stroke 8 wide
  // for the filling, then ink 3 wide on the same line. The two crumbs lie inside the bitten hole
  // and must be added after clipping, or they would vanish with it.
  const body = isBitten ? within(BITTEN, whole) + line(BITE, shade(light, 0.35), 8) + line(BITE, INK, 3) + disc(48, 22, 4, low) + disc(56, 12, 2.6, side) : whole;
  // Scaled by 1.2, the top face is 60 by 43.2 in half sizes, a little less than HALF_X and HALF_Y,
  // so the box shows a margin around each piece.
  return { width: 140, height: 116, body: group(body, { x: 70, y: 50, scale: 1.2 }) };
}

/** The box follows its chocolates, in layers from its foot to its paper. */
function chocolateBox(layout: BoardLayout): Picture {
  const size = 900;
  // Board positions count from the centre with y upwards, while the picture counts from its upper
  // left corner with y downwards. A piece at 10, 20 thus lands at 460, 430.
  const cells = layout.posArr.map(([piece]) => getPostion(layout, piece)).map(({ x, y }) => ({ x: size / 2 + x, y: size / 2 - y }));
  // Joins the cells in the order of posArr and closes back to the first, so that order must be the
  // order of the walk. Any other order would draw lines across the board.
  const way = `M${cells.map(({ x, y }) => svg`${x} ${y}`).join('L')}Z`;
  // Adds a diamond around each cell to the way. For the cell at 460, 430 it is M395 430L460
  // 383L525 430L460 477Z. As one path, way and cells get filled and stroked as a single shape in
  // each layer.
  const shape = way + cells.map(({ x, y }) => svg`M${x - HALF_X} ${y}L${x} ${y - HALF_Y}L${x + HALF_X} ${y}L${x} ${y + HALF_Y}Z`).join('');
  // The stroke has the fill's colour, so its width just makes the shape grow: 48 adds 24 all
  // around. That lets layers of one outline nest inside each other.
  const layer = (y: number, width: number, color: string, more = ''): string =>
    group(path(shape, color, `stroke="${color}" stroke-width="${width}" stroke-linejoin="round" ${more}`), { y });
  // Where the way leaves the chocolates aside, a paper doily holds the prize.
  const doilies = layout.posArr.flatMap(([piece, content]) => (content && Math.abs(content[0] - piece[0]) + Math.abs(content[1] - piece[1]) > 1 ? [getPostion(layout, content)] : []))
    .map(({ x, y }) => oval(size / 2 + x, size / 2 - y + 6, 50, 34, '#FFF8EC', 'stroke="#F0C8A8" stroke-width="6" stroke-dasharray="9 7"')).join('');
  // The ink copies from y 46 up to 16 merge into a dark wall, and the red ones, 38 wide against
  // 48, leave 5 of it as an outline. At y 8 each narrower layer leaves a rim of the one before,
  // for instance 5.5 of red around the gold. Doilies come first, so the box overlaps them. A prize
  // two steps from its piece, such as 3, 4 for 2, 3, gets a doily; one step away, at 2, 4, it
  // doesn't.
  return {
    width: size, height: size, density: 1.3,
    body: doilies + layer(64, 58, '#5A1830', 'opacity="0.28"') + [46, 36, 26, 16].map((y) => layer(y, 48, INK)).join('') +
      [44, 36, 28, 20, 12].map((y) => layer(y, 38, '#A81F44')).join('') + layer(8, 48, INK) + layer(8, 39, '#F2486A') + layer(8, 28, '#FFD76A') +
      layer(8, 21, '#8A2A3E') + layer(14, 14, '#FFEFD8') + group(path(way, '#FFE2C4'), { y: 12 }),
  };
}

/**
 * Drawn around the origin, so it grows and turns about its own middle before it is moved to x, y.
 */
const heart = (x: number, y: number, scale: number, color = '#FF5C7A', turn = 0): string => group(solid(
  path('M0 16C-30 -4 -20 -28 0 -14C20 -28 30 -4 0 16Z', color), group(oval(0, 0, 5, 4, '#fff', 'opacity="0.8"'), { x: -9, y: -10, turn: -30 }), { border: 2.6 },
), { x, y, scale, turn });

/**
 * Stroked 30 wide in ink and 20 in brown for the window frame, leaving 5 of ink outside. The view,
 * clipped to this same outline, is painted afterwards and covers the inner half of both strokes.
 * Its foot at 400 lies below the table's edge and stays hidden.
 */
const PANE = 'M188 400V196Q188 84 360 84Q532 84 532 196V400Z';
/** The height of the cloth's edge. */
const EDGE = 336;

/** A cat and a dog have dinner; neither looks at the board. */
function dinner(): Picture {
  const fur = { hero_12: ['#5A4A9E', '#8A78C8'], hero_40: ['#E8B478', '#FBE3BE'] } as const;
  // Side is 1 for facing right and -1 for left; it mirrors the face, tilts it and moves the pale
  // chest 30 towards the partner, to x 198 for the cat at 168. The body is a whole oval centred
  // below EDGE, so the cloth must be painted afterwards to cut it off.
  const lover = (who: 'hero_12' | 'hero_40', x: number, side: 1 | -1): string =>
    solid(oval(x, EDGE + 28, 104, 104, fur[who][0]), oval(x + side * 30, EDGE + 16, 60, 60, fur[who][1], 'opacity="0.5"'), { border: 5, light: 'litBig' }) +
    group(visage(figureOf(who), { mood: 'happy', mouth: 'cat' }), { x, y: 226, scale: 1.72, scaleX: side, turn: side * 6 });
  const hand = (x: number, color: string, turn: number): string => group(solid(oval(0, 0, 34, 23, color), line('M-9 6V16M7 6V16', INK, 3, 'opacity="0.5"'), { border: 3.4 }), { x, y: EDGE + 4, turn });
  // Drawn at fixed heights and then moved by EDGE - 364, here -28, which sets its foot at 338 on
  // the cloth. Bodies, hands, glow and cloth follow EDGE too, but faces, hearts and window don't
  // and would need adjusting by hand.
  const candle = group(
    solid(box(344, 262, 32, 96, 6, ['#FFFBEA', '#FFD9B0']) + box(322, 348, 76, 18, 9, ['#FFF0A0', '#FFC02E', '#E08A12']), line('M352 262V290M364 262V280', '#fff', 6), { border: 3.4 }) +
      solid(path('M360 258C338 244 350 218 360 196C370 218 382 244 360 258Z', ['#FF8A2E', '#FFD23E']), oval(360, 242, 6, 11, '#FFF6C8'), { border: 2.6 }),
    { y: EDGE - 364 },
  );
  const height = 1600;
  // The room and window come first, then the lovers, then the cloth over their lower halves;
  // candle and hands are added last because they rest on it. The band of cloth at EDGE + 2 hides
  // the lower halves of the row of discs, which leaves a scalloped edge. The paw prints go five to
  // a row, with odd rows shifted by 80: number 7 is third in the second row, at x 400, y 522.
  return {
    width: 720, height, density: 1.5,
    body: box(0, 0, 720, 400, 0, ['#4A1F4E', '#8A2F56', '#D0605A']) + times(9, (i) => box(i * 90 - 20, 0, 34, 400, 0, '#fff', 'opacity="0.035"')) +
      path(PANE, INK, `stroke="${INK}" stroke-width="30"`) + path(PANE, '#C98552', 'stroke="#C98552" stroke-width="20"') +
      within(PANE, box(180, 60, 360, 360, 0, ['#2A2878', '#5A3FA4', '#E07A9A']) + disc(306, 158, 24, '#FFF3C4') + glow(306, 158, 100, '#FFE9A8', 0.8) +
        times(16, (i) => disc(between(i, 3, 190, 530), between(i, 5, 90, 230), between(i, 7, 1, 2.4), '#fff')) + hazy(houses(350, 74, 70, ['#3A2A70', '#5A3A84'], '#FFD36A', 6, 170), 1)) +
      line('M360 90V400', '#C98552', 10) + garland([-30, 100], [200, 60], 20, 3, 0.8) + garland([520, 60], [750, 100], 20, 3, 0.8) +
      glow(360, EDGE - 138, 230, '#FFD98A', 1) + lover('hero_12', 168, 1) + lover('hero_40', 556, -1) +
      box(0, EDGE, 720, height, 0, ['#FFF1DC', '#FFD9C0', '#F5A796', '#C4607C']) + times(14, (i) => disc(i * 56, EDGE + 2, 26, '#FFF6E8', 'stroke="#E8A88C" stroke-width="3"')) +
      box(0, EDGE + 2, 720, 46, 0, '#FFF1DC') +
      times(60, (i) => paw((i % 5) * 160 + (Math.floor(i / 5) % 2 ? 80 : 0), EDGE + 76 + Math.floor(i / 5) * 110, 34, 'rgba(255,255,255,0.32)')) +
      candle + hand(246, fur.hero_12[0], -8) + hand(470, fur.hero_40[0], 8) + heart(300, 176, 0.9) + heart(418, 152, 1.15, '#FF7F9A', 12) + heart(350, 122, 0.7, '#FF9DB8', -10),
  };
}

/** What the shops on the corners are made of is baked, too. */
const gingerbread = (): string => solid(
  path('M-34 0V-38L0 -70L34 -38V0Z', ['#E0985A', '#B5652F']) + box(16, -72, 13, 26, 3, '#F2486A') + line('M-42 -34L0 -74L42 -34', '#FFF6EC', 13),
  line('M-36 -28Q-30 -20 -24 -30M24 -30Q30 -20 36 -28M-12 -52Q-6 -44 0 -52Q6 -44 12 -52', '#fff', 5) + path('M-10 0V-20Q0 -32 10 -20V0Z', '#6B3A2A') +
    each([[5, -10, 2.4, '#FFD76A'], [-22, -14, 5, '#6CCB55'], [22, -14, 5, '#3D9FF0']], (x: number, y: number, r: number, color: string) => disc(x, y, r, color)),
  { border: 3 },
);
/**
 * Drawings for a shop have their foot at y 0 and rise into negative y. The gingerbread roof at -74
 * thus ends up at 112 - 96.2, about 16 from the top. The two icons are raised by 34 and 36 for the
 * same reason, to bring them up from that line.
 */
const shop = (body: string): Picture => ({ width: 130, height: 130, body: group(body, { x: 65, y: 112, scale: 1.3 }) });

/**
 * Boxes are named after the keys of the layout table, so a new layout gets its picture by itself.
 * Pralines count from 1, so the first of KINDS is praline_1, and each kind has a bitten twin. A
 * layout named like one of the fixed entries below would be replaced by it.
 */
export const BOARD: Record<string, Picture> = {
  ...Object.fromEntries(Object.entries(ActVIew343Config).map(([name, layout]) => [FOLDER + name, chocolateBox(layout)])),
  ...Object.fromEntries(KINDS.flatMap((kind, index) => [
    [`${FOLDER}praline_${index + 1}`, chocolate(kind, false)], [`${FOLDER}praline_${index + 1}_bitten`, chocolate(kind, true)],
  ])),
  [`${FOLDER}dinner`]: dinner(),
  [`${FOLDER}shade`]: { width: 84, height: 26, body: oval(42, 13, 40, 11, '#3A1A30', 'opacity="0.4"') },
  [`${FOLDER}bubble`]: { width: 74, height: 74, body: disc(37, 37, 34, '#fff', 'opacity="0.55"') + disc(37, 37, 34, 'none', 'stroke="#fff" stroke-width="3"') + oval(26, 22, 9, 5, '#fff') },
  [`${FOLDER}gingerbread`]: shop(gingerbread()),
  [`${FOLDER}cake`]: shop(outlined('shortcake', 80, { y: -34 })),
  [`${FOLDER}carousel`]: shop(outlined('carousel-horse', 80, { y: -36 })),
};
