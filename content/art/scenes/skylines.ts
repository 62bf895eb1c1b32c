/*
 * Draws one row of things against the sky, such as hills, trees or houses, as SVG markup.
 * `skyline` completes the row and hands it to the painter of its kind, which builds one shape or
 * repeats a small one from left to right. Since y grows downwards, heights are subtracted from
 * `foot`, and many shapes go somewhat below it so that their lower edge can vanish behind what is
 * painted later. The salt decides the irregularities: the same row and salt give the same markup.
 */
import { shade } from '#content/art/draw/color';
import { box, disc, group, line, oval, path, svg } from '#content/art/draw/shapes';
import { WIDTH } from '#content/art/scenes/air';
import { between, scatter, times } from '#content/art/scenes/chance';

/** A row of things against the sky: where it stands, how high it is, and its colours from top to bottom. */
export interface Row {
  kind: keyof typeof SKYLINES;
  foot: number;
  height: number;
  colors: readonly [top: string, bottom: string];
  /** Of windows, snow and whatever else shines. */
  accent?: string;
}

/**
 * `Required` means that painters receive an accent in any case; those that can do without one test
 * whether it is truthy.
 */
type Draw = (row: Required<Row>, salt: number) => string;

/** One crest over the whole width; `bend` is how far it goes up and down. */
function crest(foot: number, height: number, salt: number, steps: number, sharp: boolean): string {
  // Points run from 40 left of the picture to 40 right of it, so the ends stay out of sight. Odd
  // points are crests and even ones dips: with foot 500 and height 100, crests lie between 400 and
  // 430, dips between 450 and 485.
  const points = Array.from({ length: steps + 1 }, (_, i): [number, number] =>
    [(i / steps) * (WIDTH + 80) - 40, foot - height * (i % 2 ? between(i, salt, 0.7, 1) : between(i, salt, 0.15, 0.5))]);
  // The cast promises at least two points, so `steps` must be 1 or more; 0 would also make the
  // first x not a number.
  const [[startX, startY], ...rest] = points as [[number, number], ...[number, number][]];
  // Holds the end of the previous piece. It may move on only after the piece is built, because the
  // curve needs both ends.
  let [x, y] = [startX, startY];
  const run = rest.map(([toX, toY]) => {
    // Both control points lie halfway across, one at the old height and one at the new, so each
    // curve leaves and arrives level and the pieces join without a kink.
    const piece = sharp ? svg`L${toX} ${toY}` : svg`C${(x + toX) / 2} ${y} ${(x + toX) / 2} ${toY} ${toX} ${toY}`;
    [x, y] = [toX, toY];
    return piece;
  });
  // The path stays open, so a caller can stroke it as a rim or extend and close it for a filling.
  return svg`M${startX} ${startY}${run.join('')}`;
}

/** So many things from left to right, each a little out of line. */
function along(count: number, salt: number, draw: (x: number, size: number, i: number) => string): string {
  const step = (WIDTH + 60) / count;
  // The shift is less than half a step, so neighbours keep their order and stay more than half a
  // step apart. Size can reach 1.18, so a thing may rise above the row's `height`.
  return times(count, (i) => draw(i * step - 10 + between(i, salt, 0, step * 0.5), between(i, salt + 7, 0.72, 1.18), i));
}

const tree: Draw = ({ foot, height, colors: [top, bottom] }, salt) =>
  along(13, salt, (x, size, i) => {
    // Here `x` is the middle of the trunk. With height 100 and size 1 the radius is 36, and the
    // crown's top is 62 + 7.2 + 36, about 105, above the foot.
    const r = height * 0.36 * size;
    const y = foot - height * size * 0.62;
    const leaf = i % 2 ? top : shade(top, -0.07);
    return (
      box(x - r * 0.14, y, r * 0.28, foot - y, 2, shade(bottom, -0.35)) +
      disc(x - r * 0.6, y + r * 0.3, r * 0.72, shade(leaf, -0.1)) +
      disc(x + r * 0.6, y + r * 0.25, r * 0.7, shade(leaf, -0.14)) +
      disc(x, y - r * 0.2, r, [leaf, bottom]) +
      disc(x - r * 0.3, y - r * 0.5, r * 0.42, shade(leaf, 0.18), 'opacity="0.6"')
    );
  });

/**
 * The names of these painters make up `Row.kind`, so removing or renaming one changes which rows
 * are valid.
 */
const SKYLINES = {
  hills: ({ foot, height, colors }, salt) => {
    const rim = crest(foot, height, salt, 6, false);
    // The same rim serves twice: taken down to 40 below the foot it is filled, and left open it
    // becomes the light along the crest.
    return path(`${rim}V${foot + 40}H0Z`, colors) + line(rim, shade(colors[0], 0.3), 5, 'opacity="0.55"');
  },
  dunes: ({ foot, height, colors: [top, bottom] }, salt) =>
    times(5, (i) => {
      const x = i * 170 - 60 + between(i, salt, 0, 60);
      // The base spans 1.7 times `w`, at least 323, while neighbours start at most 230 apart, so
      // the dunes overlap without gaps.
      const [w, h] = [between(i, salt + 3, 190, 300), height * between(i, salt + 5, 0.6, 1)];
      // Shared by the dune and its darker side, which must meet in exactly this point.
      const peak = svg`${x + w * 0.56} ${foot - h}`;
      return (
        path(svg`M${x - w * 0.3} ${foot + 30}Q${x + w * 0.3} ${foot - h * 0.2} ${peak}Q${x + w} ${foot - h * 0.25} ${x + w * 1.4} ${foot + 30}Z`, [top, bottom]) +
        path(svg`M${peak}Q${x + w * 0.62} ${foot - h * 0.3} ${x + w * 0.3} ${foot + 30}H${x + w * 1.4}Q${x + w} ${foot - h * 0.25} ${peak}Z`, shade(bottom, -0.1), 'opacity="0.55"')
      );
    }),
  peaks: ({ foot, height, colors: [top, bottom], accent }, salt) =>
    along(6, salt, (x, size) => {
      // `w` is half the base, since the mountain goes from `x - w` to `x + w`.
      const [w, h] = [height * 0.62 * size, height * size];
      const tip = svg`${x} ${foot - h}`;
      // The darker flank and then the cap lie over the full mountain. The cap follows the slopes
      // down to 70 per cent of the height, and its ragged edge dips to 60.
      return (
        path(svg`M${x - w} ${foot + 20}L${tip}L${x + w} ${foot + 20}Z`, [top, bottom]) +
        path(svg`M${tip}L${x + w * 0.16} ${foot - h * 0.5}L${x - w * 0.08} ${foot + 20}H${x + w}Z`, shade(bottom, -0.22), 'opacity="0.5"') +
        (accent ? path(svg`M${x - w * 0.3} ${foot - h * 0.7}L${tip}L${x + w * 0.3} ${foot - h * 0.7}L${x + w * 0.12} ${foot - h * 0.62}L${x} ${foot - h * 0.7}L${x - w * 0.14} ${foot - h * 0.6}Z`, accent) : '')
      );
    }),
  woods: tree,
  pines: ({ foot, height, colors: [top, bottom], accent }, salt) =>
    along(15, salt, (x, size) => {
      const [w, h] = [height * 0.26 * size, height * size];
      // `low` and `high` are shares of the tree's height and `wide` a share of its half width. The
      // lower edge sags by 4.5, half the distance to its control point.
      const tier = (low: number, high: number, wide: number, color: string) =>
        path(svg`M${x - w * wide} ${foot - h * low}L${x} ${foot - h * high}L${x + w * wide} ${foot - h * low}Q${x} ${foot - h * low + 9} ${x - w * wide} ${foot - h * low}Z`, color);
      // From the bottom upwards, so each tier covers the tip of the one below: the first ends at
      // 0.6, the second begins at 0.34.
      return (
        box(x - 4, foot - h * 0.12, 8, h * 0.14, 1, shade(bottom, -0.4)) +
        tier(0.08, 0.6, 1, bottom) +
        tier(0.34, 0.82, 0.78, shade(top, -0.08)) +
        tier(0.58, 1, 0.54, top) +
        (accent ? tier(0.78, 1, 0.3, accent) : '')
      );
    }),
  roofs: ({ foot, height, colors: [top, bottom], accent }, salt) =>
    along(8, salt, (x, size, i) => {
      // Here `x` is the left edge of the house, not its middle. The walls take at most 0.62 of the
      // height times `size`, which leaves room for the roof.
      const [w, h] = [WIDTH / 7, height * 0.62 * size];
      const [y, middle] = [foot - h, x + w / 2];
      const roof = svg`M${x - 10} ${y + 6}Q${x + w * 0.3} ${y - 4} ${middle} ${y - w * 0.44}Q${x + w * 0.7} ${y - 4} ${x + w + 10} ${y + 6}Q${middle} ${y + 16} ${x - 10} ${y + 6}Z`;
      // About four windows in five are lit. `at * 90` gives the two windows of a house different
      // salts, 21.6 and 52.2; the row's own salt plays no part, so the pattern is the same in
      // every row of roofs.
      const window = (at: number) => box(x + w * at, y + 22, w * 0.15, w * 0.2, 3, scatter(i, at * 90) > 0.2 ? accent : shade(bottom, -0.2));
      return box(x + 6, y, w - 12, h + 10, 0, [top, bottom]) + path(roof, shade(top, -0.26)) + window(0.24) + window(0.58);
    }),
  towers: ({ foot, height, colors: [top, bottom], accent }, salt) =>
    along(9, salt, (x, size, i) => {
      const [w, h] = [between(i, salt + 2, 44, 84), height * 0.74 * size];
      const y = foot - h;
      // Every third tower, beginning with the first, has battlements instead of a pointed roof.
      // For a width of 70 the blocks start at 0, 20, 40 and 60.
      const cap = i % 3
        ? path(svg`M${x - 8} ${y}L${x + w / 2} ${y - w * 1.1}L${x + w + 8} ${y}Z`, shade(top, -0.3))
        : times(4, (n) => box(x + (n * w) / 3.5, y - 10, w / 6, 12, 0, top));
      return box(x, y, w, h + 10, 0, [top, bottom]) + cap + box(x + w * 0.38, y + 24, w * 0.22, w * 0.34, 6, accent);
    }),
  chimneys: ({ foot, height, colors: [top, bottom], accent }, salt) =>
    along(7, salt, (x, size, i) => {
      const [w, h] = [between(i, salt + 2, 70, 120), height * 0.5 * size];
      const y = foot - h;
      // Reaches 6 below the top of the wall, which is painted later and hides its foot.
      const stack = box(x + w * 0.15, y - height * 0.5, 20, height * 0.5 + 6, 2, [top, bottom]) + box(x + w * 0.15 - 3, y - height * 0.5, 26, 9, 3, accent);
      // Each puff is 16 farther right, 20 higher, 7 larger in radius and fainter: the opacities
      // are 0.4, 0.32, 0.24 and 0.16.
      const smoke = times(4, (n) => disc(x + w * 0.3 + n * 16, y - height * 0.54 - n * 20, 12 + n * 7, '#fff', `opacity="${0.4 - n * 0.08}"`));
      const saw = times(3, (n) => path(svg`M${x + (n * w) / 3} ${y + 2}V${y - 24}L${x + ((n + 1) * w) / 3} ${y + 2}Z`, shade(top, -0.14)));
      return (i % 2 ? smoke + stack : '') + saw + box(x, y, w, h + 10, 0, [top, bottom]) + times(3, (n) => box(x + 12 + (n * w) / 3.4, y + 18, 12, 14, 2, accent, 'opacity="0.85"'));
    }),
  waves: ({ foot, height, colors, accent }, salt) =>
    box(0, foot - height, WIDTH, height + 30, 0, colors) +
    times(26, (i) => {
      // One number sets place, length and thickness together. At 0 a stroke is 26 long and 2 thick
      // near the top; close to 1 it is nearly 96 long and 5 thick near the foot.
      const depth = scatter(i, salt);
      const length = 26 + depth * 70;
      return line(svg`M${scatter(i, salt + 9) * 760 - 40} ${foot - height * (0.94 - depth * 0.9)}h${length}`, accent, 2 + depth * 3, 'opacity="0.6"');
    }),
  shrooms: ({ foot, height, colors: [top, bottom], accent }, salt) =>
    along(8, salt, (x, size, i) => {
      const [r, h] = [height * 0.34 * size, height * 0.8 * size];
      const y = foot - h;
      // `n - 1.5` spreads the four spots evenly to both sides of the middle, and `n % 2`
      // alternates their height.
      const spots = times(4, (n) => oval(x + (n - 1.5) * r * 0.44, y - r * (0.34 + (n % 2) * 0.2), r * 0.13, r * 0.1, accent, 'opacity="0.8"'));
      return path(svg`M${x - r * 0.2} ${y}Q${x - r * 0.1} ${foot - h * 0.3} ${x - r * 0.3} ${foot + 8}H${x + r * 0.3}Q${x + r * 0.1} ${foot - h * 0.3} ${x + r * 0.2} ${y}Z`, [shade(bottom, 0.3), bottom]) +
        path(svg`M${x - r} ${y + 6}Q${x - r} ${y - r} ${x} ${y - r}Q${x + r} ${y - r} ${x + r} ${y + 6}Q${x} ${y + r * 0.3} ${x - r} ${y + 6}Z`, [i % 2 ? top : shade(top, -0.14), bottom]) + spots;
    }),
  reefs: ({ foot, height, colors, accent }, salt) =>
    along(7, salt, (x, size, i) => {
      const [w, h] = [height * 0.5 * size, height * size];
      const block = svg`M${x - w * 0.5} ${foot + 10}L${x - w * 0.42} ${foot - h * 0.7}Q${x - w * 0.2} ${foot - h} ${x + w * 0.12} ${foot - h * 0.94}L${x + w * 0.5} ${foot - h * 0.5}L${x + w * 0.56} ${foot + 10}Z`;
      return path(block, colors) + path(svg`M${x + w * 0.12} ${foot - h * 0.94}L${x + w * 0.5} ${foot - h * 0.5}L${x + w * 0.56} ${foot + 10}H${x + w * 0.1}Z`, shade(colors[1], -0.24), 'opacity="0.5"') +
        (accent && i % 2 ? oval(x - w * 0.1, foot - h * 0.96, w * 0.34, 7, accent) : '');
    }),
  // Drawn at a fixed size around 0, 0 and then scaled, so a height of 130 gives scale 1 at size 1;
  // every second cloud, beginning with the first, is a fifth smaller.
  puffs: ({ foot, height, colors: [top, bottom] }, salt) =>
    along(9, salt, (x, size, i) => group(
      disc(0, 0, 60, [top, bottom]) + disc(52, 14, 42, [top, bottom]) + disc(-50, 16, 44, [top, bottom]) + disc(-14, -14, 30, '#fff', 'opacity="0.6"'),
      { x, y: foot - height * 0.3 * size, scale: (height / 130) * size * (i % 2 ? 1 : 0.8) },
    )),
  curtains: ({ foot, height, colors: [top, bottom], accent }) =>
    box(0, foot - height, WIDTH, height, 0, shade(bottom, -0.3)) +
    times(12, (i) => {
      // Panels are as wide as their distance, 62, so they touch at the top. They hang regularly;
      // this painter takes no salt.
      const x = i * 62 - 12;
      return path(svg`M${x} ${foot - height}H${x + 62}Q${x + 54} ${foot - height / 2} ${x + 62} ${foot + 6}Q${x + 31} ${foot + 18} ${x} ${foot + 6}Q${x + 8} ${foot - height / 2} ${x} ${foot - height}Z`, [top, bottom]) +
        line(svg`M${x + 16} ${foot - height}V${foot}`, shade(top, 0.2), 7, 'opacity="0.5"') +
        path(svg`M${x} ${foot - height - 6}h62v26q-31 40 -62 0Z`, accent);
    }),
} satisfies Record<string, Draw>;

export function skyline({ accent = '', ...row }: Row, salt: number): string {
  // The accent is put back after its default is applied, which completes the row for the painter.
  return SKYLINES[row.kind]({ ...row, accent }, salt);
}
