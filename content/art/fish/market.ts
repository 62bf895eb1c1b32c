/*
 * Draws six fish as markup when the module loads. The napkin and the fortune fish are variations
 * of `fish`, and the cake, the octopus and the sushi are put together by hand. The tea does both:
 * it calls `fish` twice just to take a tail and a fin in its own colours, and the bodies made
 * along the way are dropped, so the skin given there is never seen. Its own body begins with the
 * straw, which the cup and the lid then cover at the lower end.
 */
import { fish, gaze, type Fish } from '#content/art/fish/Fish';
import { INK, solid } from '#content/art/draw/finish';
import { box, disc, each, group, line, oval, path, within } from '#content/art/draw/shapes';

/**
 * A closed ring of uneven bulges that ends where it began, at 0, -48. The cream swirl on it isn't
 * clipped, so it stays inside by its own numbers alone.
 */
const cake = 'M0 -48C10 -58 22 -50 26 -42C38 -46 48 -36 46 -24C58 -20 60 -6 52 2C60 12 54 26 44 28C44 42 32 48 22 42C14 54 0 54 -6 44C-16 52 -30 48 -32 36C-46 38 -54 26 -48 14C-60 6 -58 -10 -48 -14C-52 -28 -40 -38 -28 -36C-26 -50 -10 -56 0 -48Z';
/**
 * Wall of the cup and clip for its contents. The foam is 88 wide while the cup is 80 at the top,
 * so the clip trims it to the wall. The lid then covers it down to y -30 at the sides, leaving
 * about ten units in sight.
 */
const cup = 'M-40 -34H40L32 40Q0 50 -32 40Z';

/**
 * The octopus' head, and the clip for its hair, which is drawn up to y -60 although the head ends
 * at -50.
 */
const ball = 'M-42 20C-50 -26 -24 -50 4 -50C34 -50 54 -26 46 20Q2 38 -42 20Z';

/**
 * The octopus' arms are shifted by x 46 to cancel `JOINT`, and start at y 18, behind the lower
 * edge of the head, so no gap shows. The sushi's nine grains fill rows of five, 15 apart and 13
 * down: number 4 lies at 30, 10, number 5 starts the second row at -30, 23, and number 8 ends it
 * at 15, 23.
 */
export const MARKET: Record<string, Fish> = {
  napkin: fish({
    skin: ['#FFFFFF', '#D9E6FA'], fins: ['#BFE0FF', '#7FB0E8'], belly: '#FFFFFF',
    marks: line('M-20 -50Q-10 0 -20 50M0 -50Q10 0 0 50', '#BFD4F0', 3) + each([[-34, -6], [-8, 18]], (x, y) => disc(x, y, 5, '#F2A03C', 'opacity="0.55"')),
    extra: solid(path('M-34 -46L-2 -60L22 -40L-6 -28Z', ['#FFFFFF', '#E4EEFF']), line('M-24 -44L8 -40', '#BFD4F0', 2.6)),
  }),

  /** Tea with pearls; it swims with its straw up. */
  tea: {
    tail: fish({ skin: '', fins: ['#F8DDB8', '#C98A5A'] }).tail!,
    body: line('M14 -36L30 -74', INK, 13) + line('M14 -36L30 -74', '#FF7A9A', 8) +
      solid(path(cup, ['#F8E0BC', '#C98F5E']), within(cup, path('M-44 -34H44V-20H-44Z', '#FFF8EA') + each([[-20, 30], [-6, 36], [8, 30], [20, 34], [-12, 20], [14, 20], [0, 24]], (x, y) => disc(x, y, 6.4, '#4A2430') + disc(x - 2, y - 2, 1.8, '#fff')))) +
      solid(path('M-46 -42Q0 -56 46 -42V-30H-46Z', '#FFFFFF'), line('M-40 -36H40', '#D9E6FA', 3)) + gaze(22, -6, 9) + gaze(0, -6, 9) + line('M8 8Q14 14 22 8', INK, 3.2),
    fin: fish({ skin: '', fins: ['#F8DDB8', '#C98A5A'] }).fin!,
  },

  cake: {
    body: solid(path(cake, ['#FFFFFF', '#FFE9EE']), line('M6 18C-18 24 -28 0 -14 -16C2 -32 28 -20 28 2', '#FF7AA0', 11) + line('M6 18Q18 14 16 2', '#FF7AA0', 9)) +
      gaze(30, -10, 8) + gaze(10, -14, 8) + line('M16 6Q24 12 32 5', INK, 3.2),
    fin: solid(path('M-46 24C-62 30 -66 44 -58 48C-48 46 -38 42 -36 32Z', '#FFD0DC'), '', { border: 2.2 }),
  },

  octopus: {
    tail: group([-30, -12, 8, 28].map((x, i) => line(`M${x} 0Q${x - 12 + i * 4} 22 ${x + 4} 34T${x - 4 + i * 3} 46`, INK, 17) + line(`M${x} 0Q${x - 12 + i * 4} 22 ${x + 4} 34T${x - 4 + i * 3} 46`, i % 2 ? '#F0705A' : '#FF8A6A', 12)).join(''), { x: 46, y: 18 }),
    body: solid(path(ball, ['#FF9A7A', '#E0503E']), within(ball, path('M-44 -22Q-20 -8 -6 -24Q8 -6 22 -24Q36 -10 48 -26V-60H-44Z', '#7A3A20') + line('M-30 -36L-16 -30M0 -42L12 -34M26 -38L36 -30', '#F4E27A', 4))) +
      gaze(-6, -2, 10, 2) + gaze(22, -2, 10, 2) + oval(10, 16, 7, 6, '#7A1F35') + line('M-30 -48L-50 -72', '#E8C88A', 5),
    fin: solid(disc(44, 12, 13, '#E8A05A'), path('M33 8Q44 0 55 8', '#7A3A20') + line('M44 0V-18', '#FFE3B0', 3.4), { border: 2.2 }),
  },

  /** It ran so fast that the rice came along. */
  sushi: {
    tail: solid(path('M6 -2C-8 -14 -18 -18 -22 -12Q-16 0 -22 14C-16 20 -6 14 6 6Z', '#FF9A6A')),
    body: solid(path('M-42 -2Q-44 32 -24 34H26Q46 32 44 -2Z', '#FFFDF4'), Array.from({ length: 9 }, (_, i) => oval(-30 + (i % 5) * 15, 10 + Math.floor(i / 5) * 13, 4, 2.6, '#E0D8CC')).join('')) +
      solid(path('M-48 2C-50 -30 -10 -36 12 -32C40 -28 54 -12 50 4Q20 12 0 6Q-26 0 -48 2Z', ['#FF9A5A', '#F2603C']), line('M-30 -20Q-24 -8 -34 0M-10 -28Q-2 -12 -10 2M12 -30Q22 -14 16 4M32 -24Q40 -10 36 4', '#FFE0C4', 4)) +
      solid(path('M-14 -34H4L2 36H-14Z', '#2F4A44'), '', { border: 1.8 }) + gaze(22, 14, 7, 2) + gaze(38, 13, 6, 2) + oval(30, 25, 4, 4.6, '#8A1F3A'),
    fin: group(line('M-16 22V34M-16 34H-8M12 22V34M12 34H20', INK, 4), { x: 0, y: 0 }),
  },

  fortune: fish({
    shape: 'blunt', skin: ['#FFE98A', '#F5A02A'], fins: ['#FF7A5A', '#D8304A'], tail: 'veil', eye: [36, -10, 9],
    marks: path('M14 -50C0 -20 -10 -16 -30 -26L-50 -50Z', '#E83A44') + each([[-26, 8], [-10, 18], [-34, -6]], (x, y) => line(`M${x} ${y - 8}q-10 8 0 16`, '#C9702A', 3)),
    extra: solid(oval(4, 14, 17, 15, '#FFD25E'), box(-2, 8, 12, 12, 2, '#C9702A'), { border: 2.4 }) + line('M52 6Q70 4 74 18M50 12Q62 22 58 34', '#FFE27A', 5) +
      solid(path('M10 -42L22 -58L32 -40Z', '#E83A44'), disc(22, -60, 5, '#FFE27A'), { border: 2.2 }),
  }),
};
