/*
 * Draws hand-held blades as SVG strings, with the grip around 0, 0, the blade rising into negative
 * y and the handle reaching below. Most entries give solid two layers: the silhouette parts first,
 * then shading, jewels or shine to lie on them. Neighbouring parts overlap by a few units so that
 * no gap shows at a joint. Nothing is cached or shared, so each call builds its string afresh.
 */
import { solid } from '#content/art/draw/finish';
import { box, disc, group, line, oval, path, ring } from '#content/art/draw/shapes';
import { DARK, GOLD, RED, STEEL, YELLOW } from '#content/art/figures/colors';

/**
 * This table is spread first in HELD, so an entry whose key also appears in a later table would be
 * silently replaced there.
 */
export const BLADES = {
  // The guard covers y -11 to -3, hiding both the blade's foot at -8 and the handle's top at -5.
  // The pommel reaches up to 11.5 and overlaps the handle's end at 15. Lengthening one part means
  // moving its neighbour.
  dagger: () =>
    solid(
      path('M-7 -8L-9 -40Q-4 -58 8 -66Q10 -40 7 -8Z', STEEL) +
        box(-14, -11, 28, 8, 4, GOLD) +
        box(-4.5, -5, 9, 20, 4, '#6B2B3A') +
        disc(0, 17, 5.5, GOLD),
      path('M-1 -10L-2 -42Q2 -54 8 -64Q10 -40 7 -10Z', '#7F93B8', 'opacity=".45"') + disc(0, -7, 3.2, '#F2483C'),
    ),
  // The shade runs down the right edge and returns by H0 to the centre line, so only the right
  // half of the blade darkens. It stops at y -10, just inside the guard whose top is at -12.
  sword: () =>
    solid(
      path('M-8 -8L-9 -62L0 -78L9 -62L8 -8Z', STEEL) +
        box(-18, -12, 36, 9, 4.5, GOLD) +
        box(-4.5, -5, 9, 22, 4, '#6B2B3A') +
        disc(0, 19, 6, GOLD),
      path('M0 -76L9 -62L8 -10H0Z', '#7F93B8', 'opacity=".4"') + disc(0, -8, 3.5, '#3D9FF0'),
    ),
  // The point's control is at y -98, but a quadratic curve does not reach its control: halfway
  // along it is at -93, and that is the real tip.
  rapier: () =>
    solid(
      path('M-4 -10L-2.5 -88Q0 -98 2.5 -88L4 -10Z', STEEL) +
        path('M-13 -13H13Q13 1 0 2Q-13 1 -13 -13Z', GOLD) +
        box(-3.5, -2, 7, 20, 3.5, '#6B2B3A') +
        disc(0, 20, 4.5, GOLD),
      line('M1 -14L0.5 -86', '#7F93B8', 2, 'opacity=".6"'),
    ),
  // A dagger that is a key: the locksmith's.
  key: () =>
    solid(
      path('M-6 -6L-7 -66Q-2 -82 9 -86Q11 -60 6 -6Z', STEEL) +
        path('M5 -70H24V-60H15V-54H23V-44H5Z', STEEL) +
        box(-14, -10, 28, 8, 4, GOLD) +
        box(-4.5, -4, 9, 16, 4, '#6B2B3A') +
        ring(0, 21, 9, YELLOW, 6),
      line('M2 -14L3 -76', '#7F93B8', 3, 'opacity=".6"') + disc(0, -6, 3.2, '#2FB5A0'),
    ),
  // Half a pair of scissors would do; he fights with both.
  scissors: () =>
    solid(
      group(path('M-7 -16L-6 -92Q8 -62 8 -16Z', STEEL), { turn: -10 }) +
        group(path('M7 -16L6 -92Q-8 -62 -8 -16Z', STEEL), { turn: 10 }) +
        line('M0 -14L-10 8M0 -14L10 8', '#D98A12', 8) +
        ring(-13, 18, 10, YELLOW, 6.5) +
        ring(13, 18, 10, YELLOW, 6.5),
      disc(0, -18, 5.5, RED) + line('M-17 -80L-4 -26', '#fff', 3),
    ),
  // The bow of the violin, sharpened.
  bowblade: () =>
    solid(
      path('M-4 10Q-12 -50 8 -112Q10 -50 5 10Z', STEEL) +
        box(-9, -4, 18, 9, 3, '#5A1F2E') +
        box(-5, 2, 10, 20, 4, '#5A1F2E') +
        disc(0, 24, 5, GOLD),
      line('M3 4Q6 -50 7 -100', '#7F93B8', 2),
    ) + solid(line('M9 4L10 -104', '#FFF3D9', 2.6), '', { border: 1.6 }),
  // The blue grip is painted over the lower end of the blade and repeats its curve from (8, -20)
  // to (8, 14). Change that stretch in both paths, or the edges part.
  fang: () =>
    solid(
      path(
        'M-9 12C-24 -8 -28 -32 -18 -52C-12 -64 2 -72 20 -74C44 -76 66 -66 78 -50C58 -56 40 -56 26 -50C12 -44 8 -34 8 -20C8 -8 12 4 8 14Q0 20 -9 12Z',
        ['#F2F7FF', '#A9BAD6', '#6A7FA8'],
      ) + path('M-12 8C-18 -2 -20 -12 -20 -20L8 -20C8 -8 12 4 8 14Q-2 20 -12 8Z', '#3D78D9'),
      line('M-14 -2L9 -4M-17 -12L8 -13', '#FFF3D9', 3.6) +
        line('M-12 -42C-4 -58 14 -66 34 -66', '#fff', 3.4) +
        line('M20 -74L24 -50', '#3D78D9', 6),
    ),
  // The notch between the two points goes down to (2, -68). The ovals are painted in a darker
  // colour rather than cut out, so whatever is behind the blade does not show through them.
  cheeseknife: () =>
    solid(
      path('M-6 -8L-8 -58C-12 -70 -6 -78 -2 -80L2 -68L8 -80C14 -68 10 -58 7 -8Z', STEEL) +
        box(-12, -11, 24, 7, 3.5, GOLD) +
        box(-4.5, -5, 9, 22, 4, RED),
      oval(0, -26, 2.6, 5, '#6F82A8') + oval(0, -44, 2.6, 5, '#6F82A8'),
    ),
  // The thread is drawn first and outside solid, so it passes behind the needle and lacks the
  // treatment solid gives. It starts at (0, 20), within the eye, which spans y 7 to 21.
  needle: () =>
    line('M0 20C-30 40 -34 0 -54 14', RED, 3.4) +
    solid(
      path('M-5 24Q-7 4 -4.5 -10L0 -108L4.5 -10Q7 4 5 24Q0 30 -5 24Z', STEEL),
      oval(0, 14, 1.8, 7, DARK) + line('M1 -10L0.5 -90', '#7F93B8', 1.8),
    ),
  // Eight teeth are generated 8 units apart: i = 0 gives a tip at (22, -76) and a root at (12.5,
  // -72), i = 7 a tip at (20.6, -20) and a root at (15.3, -16). The roots drift right by 0.4 a
  // tooth to follow the slanted blade edge. A different count or pitch has to end again near y
  // -14, where the handle covers the join.
  saw: () =>
    solid(
      path('M-14 -14L-16 -94L12 -80L16 -14Z', STEEL) +
        path(
          `M12 -80${Array.from({ length: 8 }, (_, i) => `L${22 - i * 0.2} ${-76 + i * 8}L${12.5 + i * 0.4} ${-72 + i * 8}`).join('')}L10 -14Z`,
          STEEL,
        ) +
        path('M-17 -16H19L14 20Q0 28 -13 20Z', '#C4824A'),
      oval(0, 4, 6, 8, DARK) + line('M-10 -84V-22', '#fff', 3),
    ),
  /** A clock's long hand, for those who oversleep. */
  hand: () =>
    solid(
      path('M-4 24L-3 -40L-12 -44L0 -82L12 -44L3 -40L4 24Z', '#33284A') + disc(0, 0, 9, GOLD),
      path('M0 -78L9 -47L2 -43V-10H0Z', '#fff', 'opacity=".22"'),
    ),
} satisfies Record<string, () => string>;
