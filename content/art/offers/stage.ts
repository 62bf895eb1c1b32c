import type { Picture } from '#content/art/draw/Picture';
import { group, line, oval, path, radiant, svg, type Fill } from '#content/art/draw/shapes';
import { solid } from '#content/art/draw/finish';
import { HEIGHT } from '#content/art/scenes/air';
import { times } from '#content/art/scenes/chance';

/** What all stalls have in common that stop at the screen by themselves. */

/** Light behind a stall; it fades out, however tall the screen is. */
export function limelight(color: string, rays: string, y = 560): Picture {
  const beam = (i: number): string => group(path('M0 0L-84 -780H84Z', radiantRay(rays)), { x: 360, y, turn: i * 24 + 8 });
  return { width: 720, height: HEIGHT, density: 0.5, body: group(times(15, beam) + oval(360, y, 470, 600, radiant(`${color}/0.85`, `${color}/0.45/0.5`, `${color}/0`)), { y: (HEIGHT - 1280) / 2 }) };
}
const radiantRay = (color: string): Fill => [`${color}/0`, `${color}/0.18/0.45`, `${color}/0.3`];

/** A price tag that hangs by a thread. */
export const tag: Picture = {
  width: 210, height: 96,
  body: group(
    line('M-74 -4Q-96 -30 -92 -44', '#FFF3D9', 4) +
      solid(path('M-88 0L-60 -34H84Q94 -34 94 -24V24Q94 34 84 34H-60Z', ['#FFFDF2', '#FFE3AE']), path('M-62 -6A8 8 0 1 0 -62 10A8 8 0 1 0 -62 -6Z', '#8A4F22'), { border: 3.4 }),
    { x: 106, y: 52 }),
};

/** A paper flag on a stick: it is stuck into something to its left. */
export const flag: Picture = {
  width: 300, height: 80,
  body: line('M6 50L96 40', '#3B2236', 12) + line('M6 50L96 40', '#F2C98A', 6) +
    group(solid(path('M0 -32H206L186 0L206 32H0Z', ['#FFFDF4', '#FFE6B8']), line('M8 -24H190', '#fff', 4), { border: 3.4 }), { x: 84, y: 40, turn: -2 }),
};

/** A board beside the stall that tells how long it stays. */
export const board: Picture = {
  width: 190, height: 150,
  body: group(
    solid(path(svg`M-90 0L-80 -134H80L90 0H72L66 -22H-66L-72 0Z`, ['#D98F48', '#8F5426']), path('M-69 -124H69L77 -30H-77Z', '#2F4A44') + line('M-62 -116H58', '#5A7A6E', 4), { border: 4 }),
    { x: 95, y: 142 }),
};
