/*
 * Draws staffs, wands and other things with a head on top, as SVG markup built afresh on each
 * call. Most set a stick through 0,0 and let the head overlap its upper end, so the joint stays
 * hidden; moving a head without its stick opens a gap. Parts that repeat around a centre are drawn
 * once at 0,0, then turned and moved by group, which ties them to the same centre as the disc they
 * surround.
 */
import { solid } from '#content/art/draw/finish';
import { box, disc, each, group, line, oval, path, star } from '#content/art/draw/shapes';
import { GOLD, STEEL, WOOD } from '#content/art/figures/colors';
import { cloudlet, flower, glass, leaf, paw, shine, stick, twinkle } from '#content/art/figures/pieces';

/**
 * The satisfies clause checks that entries return strings yet keeps the exact key names in the
 * type. A plain Record annotation would let a misspelt key compile.
 */
export const STAFFS = {
  // The ball spans y -83 to -53 and the shaft starts at -58, so they overlap by 5; the gold cradle
  // is painted over that joint.
  staff: () =>
    solid(
      box(-3.5, -58, 7, 92, 3.5, '#8A5634') +
        disc(0, -68, 15, '#8FDCFF') +
        path('M-18 -60Q-16 -50 0 -49Q16 -50 18 -60Q12 -46 0 -44Q-12 -46 -18 -60Z', GOLD),
      disc(-5, -73, 5, '#fff', 'opacity=".9"') + disc(4, -63, 7, '#3D9FF0', 'opacity=".5"'),
    ),
  // Ribbon, stick, star: the ribbon stays behind the stick, and the star hides the stick's top.
  starwand: () =>
    solid(line('M0 -44C-16 -30 -8 -18 -20 -4C-24 4 -30 4 -34 2', '#FF9ED0', 6)) +
    solid(stick(-56, 30, 7, '#F4E6FF') + disc(0, 32, 5, GOLD)) +
    solid(path(star(0, -70, 29, 5, 0.5), GOLD), path(star(0, -70, 15, 5, 0.5), '#FFFBE0')),
  // A ball of weather, claws of gold below it.
  weather: () =>
    solid(stick(-24, 32, 7, '#8A4B2A') + path('M-18 -44Q-18 -18 0 -18Q18 -18 18 -44L10 -30H-10Z', GOLD)) +
    solid(
      disc(0, -50, 25, glass('#22A8D9')),
      path('M-18 -44Q-6 -54 4 -44T22 -46Q20 -28 0 -27Q-16 -28 -18 -44Z', '#1673B8') + disc(-9, -60, 6, '#fff', 'opacity=".85"'),
    ) +
    group(
      solid(cloudlet(0, -36, 1.2, '#F2F8FF')) +
        each(
          [
            [-16, -20],
            [2, -24],
            [18, -20],
          ],
          (x, y) => line(`M${x} ${y}l-3 10`, '#5AC8FF', 4.5),
        ),
      { x: 0, y: -50, turn: -30 },
    ),
  // The crook ends at 34,-62 and the bell starts at -58; the bell is a later solid, so it covers
  // the end of the stroke.
  bellstaff: () =>
    solid(
      line('M0 34C4 4 -6 -20 0 -52C4 -78 30 -84 34 -62', WOOD, 7.5) +
        leaf(-2, -40, -58, 0.8) +
        leaf(2, -66, -26, 0.9) +
        leaf(0, -10, 62, 0.6),
    ) +
    solid(
      path('M16 -30C18 -40 22 -58 34 -58C46 -58 50 -40 52 -30Q34 -22 16 -30Z', GOLD) + disc(34, -24, 5.5, '#B5741A'),
      line('M20 -36Q34 -30 48 -36', '#B5741A', 3),
    ) +
    solid(flower(4, -54, 1.1), '', { border: 1.8 }),
  // Three bars make six points, since each runs from -27 to 27 through the centre. Bars and middle
  // disc share y -62 and must move together.
  icecrystal: () =>
    solid(stick(-40, 34, 7, '#5AABF5')) +
    solid(
      [0, 60, 120]
        .map((turn) => group(line('M0 -27V27M-9 -20L0 -12L9 -20M-9 20L0 12L9 20', '#E6FAFF', 7), { y: -62, turn }))
        .join('') + disc(0, -62, 9, '#8FDCFF'),
    ),
  // Rays start 30 from the centre at y -66, 7 clear of the glass with its radius of 23. They stand
  // outside solid, as strokes of light and not part of the body.
  bulb: () =>
    shine(0, -66, 50) +
    solid(stick(-36, 34, 7, '#7B62C9')) +
    solid(
      disc(0, -66, 23, '#FFF6B8') + path('M-14 -52H14L10 -40H-10Z', '#FFF6B8') + box(-11, -42, 22, 13, 4, '#A9B3C8'),
      line('M-8 -60L-3 -70L3 -60L8 -70', '#F2862E', 3.4) + disc(-9, -74, 5, '#fff') + line('M-10 -36H10', '#6F7690', 2.4),
    ) +
    [-60, -20, 20, 60].map((turn) => group(line('M0 -30V-38', '#FFF3A8', 5), { y: -66, turn })).join(''),
  wand: () =>
    solid(stick(-46, 22, 6, '#5A3A7A') + box(-3, -46, 6, 8, 2, '#fff') + path(star(0, -60, 20, 5, 0.5), GOLD)) +
    twinkle(24, -76, 7) +
    twinkle(-22, -46, 5),
  // The rotation names the oval's own centre, -8,-33, again. If the oval moves, change both, or
  // the highlight swings away from its place.
  orb: () =>
    solid(
      disc(0, -24, 21, ['#E8F8FF', '#9AD8FF', '#B79AF5']) + path('M-17 -2Q0 -12 17 -2L13 8H-13Z', GOLD),
      oval(-8, -33, 6, 8, '#fff', 'transform="rotate(30 -8 -33)"') + paw(3, -20, 1, '#fff'),
    ) +
    twinkle(24, -44, 8) +
    twinkle(-24, -40, 5),
  // Hook and stick share colour and width and overlap by 2 at y -58, so they read as one bent rod.
  snuffer: () =>
    solid(
      stick(-60, 34, 6, '#D98A12') +
        line('M0 -58Q0 -72 14 -72H26', '#D98A12', 6) +
        path('M12 -36Q18 -46 20 -70H34Q36 -46 42 -36Q26 -30 12 -36Z', GOLD),
    ),
  // The caps cover the flat ends of the glass. The falling sand stops at y -50, just inside the
  // lower heap, whose curve peaks at -52.
  hourglass: () =>
    solid(stick(-40, 36)) +
    solid(
      path('M-16 -42C-16 -56 -4 -58 -4 -64C-4 -70 -16 -72 -16 -86H16C16 -72 4 -70 4 -64C4 -58 16 -56 16 -42Z', '#E6F6FF') +
        box(-22, -92, 44, 9, 4, GOLD) +
        box(-22, -45, 44, 9, 4, GOLD),
      path('M-12 -46Q0 -58 12 -46ZM-10 -76H10Q6 -68 0 -66Q-6 -68 -10 -76Z', '#F2A52E') + line('M0 -66V-50', '#F2A52E', 2),
    ),
  dish: () =>
    solid(
      stick(-38, 32, 6, '#8C9FC0') +
        path('M-28 -72Q-30 -36 10 -34Q24 -34 26 -40Z', STEEL) +
        line('M0 -54L18 -74', '#8C9FC0', 4) +
        disc(20, -76, 6, '#F2483C'),
    ),
} satisfies Record<string, () => string>;
