/*
 * Draws what stands along the horizon, and the lamps and garlands that light a place. `border`
 * picks a drawer from `BORDERS` by kind, and the drawers derive their light and dark tones from
 * the one given colour. They measure heights from `HORIZON` and run across the full `WIDTH`, so
 * they fit the sky without being told where it ends. `lamp` and `garland` are placed by the caller
 * and add their glow with `shining`.
 */
import { shade } from '#content/art/draw/color';
import { solid } from '#content/art/draw/finish';
import { box, disc, glow, group, line, oval, path, svg } from '#content/art/draw/shapes';
import { HORIZON, shining, WIDTH } from '#content/art/scenes/air';
import { between, times } from '#content/art/scenes/chance';

/** What parts the ground from the land behind it. */
export interface Border {
  /**
   * Follows the keys of `BORDERS`: a new drawer there is at once a valid kind. `satisfies` checks
   * the drawers but keeps the exact keys, which a plain `Record<string, ...>` annotation would
   * lose.
   */
  kind: keyof typeof BORDERS;
  color: string;
}

const BORDERS = {
  none: () => '',
  // Bushes stand 40 apart with a radius of at least 22, so neighbours overlap and close the row.
  // They run from -16 to 744, past both edges.
  hedge: (color) =>
    times(20, (i) => disc(i * 40 - 16, HORIZON - 14 + between(i, 3, -7, 7), between(i, 5, 22, 32), [shade(color, i % 2 ? 0.12 : 0), shade(color, -0.22)])) +
    times(26, (i) => disc(i * 29 + 4, HORIZON - 26 + between(i, 9, -8, 8), 3.4, i % 3 ? '#FFF6DC' : '#FF9DBD', 'opacity="0.85"')),
  wall: (color) =>
    box(0, HORIZON - 32, WIDTH, 36, 0, [shade(color, 0.25), shade(color, -0.12)]) +
    box(0, HORIZON - 36, WIDTH, 8, 3, shade(color, 0.45)) +
    times(13, (i) => line(svg`M${i * 58 + 20} ${HORIZON - 26}v${12}M${i * 58 + 48} ${HORIZON - 12}v${12}`, shade(color, -0.3), 3, 'opacity="0.5"')) +
    box(0, HORIZON, WIDTH, 7, 0, shade(color, -0.45), 'opacity="0.6"'),
  // The rails come first and the pales cover them. A pale is 16 wide in every 36, and the last one
  // starts at 20 * 36 - 4 = 716, so it is cut by the right edge.
  fence: (color) =>
    box(0, HORIZON - 34, WIDTH, 7, 2, shade(color, -0.1)) + box(0, HORIZON - 16, WIDTH, 7, 2, shade(color, -0.16)) +
    times(21, (i) => path(svg`M${i * 36 - 4} ${HORIZON + 4}v-46l8 -9l8 9v46Z`, [shade(color, 0.2), shade(color, -0.12)])),
  shore: (color) =>
    path(svg`M0 ${HORIZON - 8}Q120 ${HORIZON - 20} 260 ${HORIZON - 6}T520 ${HORIZON - 10}T720 ${HORIZON - 4}V${HORIZON + 16}Q560 ${HORIZON + 4} 420 ${HORIZON + 14}T140 ${HORIZON + 8}T0 ${HORIZON + 14}Z`, color, 'opacity="0.9"'),
  rocks: (color) =>
    times(15, (i) => {
      // A rock spans from `x - 30` to `x + 34`, 64 in all, while the next starts 52 further on;
      // the overlap of 12 leaves no gap at the foot. The second path darkens the right side from
      // the same peak, so both must use the same `h`.
      const [x, h] = [i * 52 - 10, between(i, 3, 20, 48)];
      return path(svg`M${x - 30} ${HORIZON + 6}L${x - 20} ${HORIZON - h * 0.7}L${x} ${HORIZON - h}L${x + 22} ${HORIZON - h * 0.6}L${x + 34} ${HORIZON + 6}Z`, [shade(color, 0.15), shade(color, -0.25)]) +
        path(svg`M${x} ${HORIZON - h}L${x + 22} ${HORIZON - h * 0.6}L${x + 34} ${HORIZON + 6}H${x + 6}Z`, shade(color, -0.4), 'opacity="0.45"');
    }),
} satisfies Record<string, (color: string) => string>;

export const border = ({ kind, color }: Border): string => BORDERS[kind](color);

/** Every place has its lamps, since that is what the journey is about. */
export function lamp(x: number, foot: number, scale: number, post: string, flame = '#FFD27A'): string {
  // Post and head are drawn with the foot at 0 and scaled by the group. Glow and shadow are
  // outside it and need `scale` worked in by hand: at a foot of 700 and a scale of 0.5 the glow is
  // centred at 700 - 88 = 612 with a radius of 70.
  const stand = box(-5, -150, 10, 150, 4, post) + box(-16, -10, 32, 12, 5, post) + path('M-26 -150Q0 -140 26 -150L18 -142H-18Z', post);
  const head = path('M-20 -152L-26 -192H26L20 -152Z', ['#FFF6C8', flame]) + path('M-32 -190Q0 -200 32 -190L0 -222Z', '#E8483E');
  return (
    shining(glow(x, foot - 176 * scale, 140 * scale, flame, 0.9)) +
    oval(x, foot, 30 * scale, 7 * scale, '#1A1030', 'opacity="0.3"') +
    group(solid(stand) + solid(head, line('M-8 -154L-10 -190M8 -154L10 -190', '#C9782A', 3, 'opacity="0.6"')), { x, y: foot, scale })
  );
}

/** Paper lanterns on a rope between two points. */
export function garland(from: [x: number, y: number], to: [x: number, y: number], sag: number, count: number, scale: number): string {
  // The straight line between the ends plus `sag` times a parabola that is 1 in the middle. With
  // both ends at y = 100 and a sag of 30, the lowest point is at 130.
  const point = (t: number): [number, number] => [from[0] + (to[0] - from[0]) * t, from[1] + (to[1] - from[1]) * t + sag * 4 * t * (1 - t)];
  // Twenty short straight pieces stand for the curve; t = 0 and t = 1 are included, so the rope
  // ends exactly at `from` and `to`.
  const rope = Array.from({ length: 21 }, (_, i) => svg`${point(i / 20)[0]} ${point(i / 20)[1]}`).join('L');
  return line(`M${rope}`, '#2A1440', 3) + times(count, (i) => {
    // Lanterns sit in the middle of equal shares: four of them hang at t = 0.125, 0.375, 0.625 and
    // 0.875, and a single one at the lowest point of a level rope. They use the same `point` as
    // the rope, so they stay on it whatever the sag.
    const [x, y] = point((i + 0.5) / count);
    const color = ['#FF5A4A', '#FFB02E', '#FF7FB0'][i % 3]!;
    const body =
      box(-6, -2, 12, 5, 2, '#FFD76A') + oval(0, 16, 15, 14, [shade(color, 0.35), color]) + oval(0, 16, 6, 14, '#fff', 'opacity="0.28"') +
      box(-6, 28, 12, 4, 2, '#FFD76A') + line('M0 32V42', '#FFD76A', 2);
    return shining(glow(x, y + 18 * scale, 46 * scale, '#FFB45A', 0.75)) + group(body, { x, y, scale });
  });
}
