/*
 * Draws instruments and sound makers as SVG strings. The stringed ones hang their body around or
 * below the grip at 0, 0 and send the neck up, while the others widen upward. Strings are thin
 * lines in the detail layer, above both neck and body, so they run unbroken across the joint.
 */
import { solid } from '#content/art/draw/finish';
import { box, disc, line, oval, path } from '#content/art/draw/shapes';
import { stick } from '#content/art/figures/pieces';

export const MUSIC = {
  // The body starts at y 0 and hangs to 55, so the hand is where neck meets body. The strings stop
  // at 42, inside the tailpiece that spans 40 to 51.
  violin: () =>
    solid(
      box(-4, -50, 8, 56, 3, '#5A2E2A') +
        disc(0, -52, 6.5, '#5A2E2A') +
        path(
          'M0 0C15 0 19 11 13 19C11 23 12 26 17 32C21 46 11 55 0 55C-11 55 -21 46 -17 32C-12 26 -11 23 -13 19C-19 11 -15 0 0 0Z',
          ['#FFA24A', '#D9622A', '#A83A1E'],
        ),
      box(-3.5, 0, 7, 20, 2, '#5A2E2A') +
        box(-7, 40, 14, 11, 3, '#5A2E2A') +
        line('M-2 -46V42M2 -46V42', '#FFF3D9', 1.2) +
        line('M-10 24Q-7 30 -10 36M10 24Q7 30 10 36', '#5A1F1A', 2.5),
      { border: 2 },
    ),
  // The inner disc of radius 20 on one of 27 leaves a rim of 7. The bridge is painted after the
  // strings and hides their lower ends. The yellow piece has its own solid, which puts it in front
  // of the neck.
  banjo: () =>
    solid(
      stick(-74, -8, 8, '#7A4A2A') + box(-9, -88, 18, 18, 4, '#5A2E2A') + disc(0, 12, 27, ['#FFD24A', '#D98A2A']),
      disc(0, 12, 20, '#FFF6E0') + line('M-3 -76V20M3 -76V20', '#B9A98A', 1.6) + box(-9, 18, 18, 5, 2, '#7A4A2A'),
    ) +
    solid(
      path('M-30 -48C-12 -34 16 -36 34 -56C34 -34 8 -18 -14 -28C-24 -32 -30 -40 -30 -48Z', '#FFD83E') +
        disc(34, -56, 3, '#7A5428'),
      line('M-22 -40C-4 -28 18 -34 30 -48', '#D99A1E', 2.4),
    ),
  // The body is painted after the neck and covers its last ten units, from y -18 to -8.
  guitar: () =>
    solid(
      box(-5, -84, 10, 76, 3, '#5A2E2A') +
        path('M-9 -84L-12 -104L12 -100L9 -84Z', '#2F3550') +
        path('M0 -18Q10 -14 22 -30Q28 -8 18 4Q30 22 20 34Q0 42 -20 34Q-34 18 -18 4Q-30 -10 -24 -30Q-10 -14 0 -18Z', [
          '#FF6A5C',
          '#E0304A',
          '#A81E4A',
        ]),
      box(-9, 2, 18, 6, 2, '#fff') + box(-9, 16, 18, 6, 2, '#fff') + line('M-2.5 -80V24M2.5 -80V24', '#FFF3D9', 1.3),
      { border: 2.2 },
    ),
  // Two ovals with one centre make the opening: 31 by 9 under 24 by 5.5 leaves a pale rim. The
  // three strokes stay outside solid and start at y -92 or higher, clear of the rim's top at -82.
  megaphone: () =>
    solid(
      path('M-8 -14L-30 -72Q0 -86 30 -72L8 -14Z', ['#FFD24A', '#F2722E', '#D9363E']) +
        oval(0, -73, 31, 9, '#FFF3D9') +
        box(-9, -18, 18, 16, 4, '#3A4A7A') +
        line('M-10 -4Q-22 8 -8 16', '#3A4A7A', 6),
      oval(0, -73, 24, 5.5, '#7A1B35'),
    ) + line('M-24 -92L-30 -104M0 -96V-110M24 -92L30 -104', '#fff', 5),
  // The green cup follows the petals so that it covers their base. The ball's underside is at y
  // -80, four above the highest petal point, so it floats free.
  trumpet: () =>
    solid(
      line('M0 18Q-4 0 0 -34', '#5FB04A', 9) +
        path('M-9 -30Q-10 -52 -26 -66L-12 -64L0 -76L12 -64L26 -66Q10 -52 9 -30Z', '#F2789F') +
        path('M-10 -26Q0 -40 10 -26L0 -16Z', '#3F8A34'),
      oval(0, -64, 13, 5, '#8C2F5A') + line('M-4 -34Q-6 -48 -14 -58M5 -34Q6 -48 14 -58', '#FFC0D4', 2.6),
    ) + solid(disc(0, -86, 6, '#FFC02E'), disc(-2, -88, 2, '#fff'), { border: 1.8 }),
} satisfies Record<string, () => string>;
