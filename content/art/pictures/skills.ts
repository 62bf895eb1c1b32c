/*
 * Builds one ribbon picture at load time and exports it under its image path; gradients that end
 * at zero opacity let its right side melt into whatever lies below.
 */
import type { Picture } from '#content/art/draw/Picture';
import { across, line, path, svg } from '#content/art/draw/shapes';

/** Begins at the rim of the screen and fades out where it points. */
function yellRibbon(): Picture {
  // Triples of x, y and length: the rightmost streak ends at 336 + 40 = 376, before the ribbon has
  // faded out.
  const streaks = [[150, 24, 60], [186, 66, 72], [222, 40, 54], [264, 72, 44], [300, 18, 50], [336, 54, 40]]
    .map(([x, y, long]) => line(svg`M${x!} ${y!}h${long!}`, '#FFF3C4', 3, 'opacity="0.45"'));
  return {
    width: 500,
    height: 92,
    body:
      path('M0 0H494L446 92H0Z', across('#7A1030', '#E0342E/1/0.3', '#FF8A2E/0.95/0.72', '#FF8A2E/0')) +
      path('M0 0H494L490 8H0ZM0 84H450L446 92H0Z', across('#FFE27A', '#FFE27A/0.9/0.7', '#FFE27A/0')) +
      streaks.join(''),
  };
}

export const SKILL_PICTURES: Record<string, Picture> = { 'battleSkillRes/new_ui/yell_ribbon': yellRibbon() };
