/*
 * Draws the floor of a scene, from the horizon to the lower rim, as one string of SVG markup.
 * `ground` looks up a painter by the place's kind, and that painter first covers the whole area
 * and then adds stones, boards, plants or waves. Markup that comes later lies on top, so the order
 * of concatenation is the order of depth. All irregularity comes from `scatter` with fixed salts,
 * so the same place gives the same markup each time, and changing a salt rearranges a layer.
 */
import { shade } from '#content/art/draw/color';
import { box, disc, group, line, oval, path, radiant, svg, within } from '#content/art/draw/shapes';
import { hazy, HEIGHT, HORIZON, WIDTH } from '#content/art/scenes/air';
import { between, scatter, times } from '#content/art/scenes/chance';

export interface Ground {
  kind: keyof typeof GROUNDS;
  /** From the horizon to the lower rim. */
  colors: readonly [string, string];
  /** Of what grows or lies there. */
  accent: string;
  /** What the light in the middle fades into. */
  shadow: string;
}

type Draw = (ground: Ground) => string;

/** Where everybody fights; nothing there may catch the eye. */
const ARENA = { x: WIDTH / 2, y: 900 };
/**
 * An ellipse around the arena, 600 wide and 380 high. A point 150 to the side and 95 below gives
 * 0.25 + 0.25 = 0.5 and is calm; one exactly 300 to the side gives 1 and is not. Callers test a
 * single point, so a wide shape next to the ellipse can still reach into it.
 */
const isCalm = (x: number, y: number): boolean => ((x - ARENA.x) / 300) ** 2 + ((y - ARENA.y) / 190) ** 2 < 1;

/** Rows that grow towards the viewer, each with its upper edge and height. */
function* rows(first: number, growth: number, largest: number): Generator<[y: number, height: number, i: number]> {
  // The row is placed with the current height before that height grows, so rows touch without
  // gaps: 10 and 1.1 give rows of 10, 11 and 12.1 at 0, 10 and 21 below the horizon. `first` must
  // be above zero or the loop never ends, and the last row may pass the lower rim.
  for (let y = HORIZON, height = first, i = 0; y < HEIGHT; y += height, height = Math.min(height * growth, largest), i++) yield [y, height, i];
}

/** Small things, larger in front, none where the fighters stand. */
function strewn(count: number, salt: number, draw: (i: number) => string): string {
  return times(count, (i) => {
    // Each thing gets its own slice of the depth, so depth rises with `i` and nearer things are
    // painted over farther ones.
    const depth = (i + scatter(i, salt)) / count;
    // The power crowds things towards the horizon: depth 0.5 lands about 366 below the first
    // possible spot, not 450. The other salt keeps x independent of the shift in depth.
    const [x, y] = [scatter(i + 1, salt + 400) * WIDTH, HORIZON + 26 + depth ** 1.3 * 900];
    // Things in the calm middle are dropped, not moved, so fewer than `count` may appear. `draw`
    // works around 0, 0 and the group puts its result in place.
    return isCalm(x, y) ? '' : group(draw(i), { x, y, scale: 0.45 + depth * 0.95 });
  });
}

/** Soft spots that are a little lighter or darker than the ground. */
const patches = (color: string, salt: number, opacity: number): string =>
  hazy(times(18, (i) => {
    const depth = i / 18;
    return oval(scatter(i, salt) * WIDTH, HORIZON + 30 + depth * 900, 60 + depth * 150, 7 + depth * 24, color, `opacity="${opacity}"`);
  }), 9);

/** Snow or clouds that lie in soft waves. */
const drifts = (count: number, shadow: string, depthOfShadow: number): string =>
  hazy(times(count, (i) => {
    const depth = i / count;
    // Waves get wider and higher towards the viewer. The shadow goes first and half a height
    // lower, so that it shows below the white.
    const [x, y, w, h] = [scatter(i, 17) * WIDTH, HORIZON + 20 + depth * 920, 110 + depth * 190, 10 + depth * 34];
    if (isCalm(x, y)) return '';
    return oval(x, y + h * 0.5, w, h, shadow, `opacity="${depthOfShadow}"`) + oval(x, y, w, h, '#FFFFFF', 'opacity="0.8"');
  }), 5);

/**
 * Takes the colour first and returns what `strewn` expects. Width depends on the index alone, so
 * pebble 3 is equally wide in every layer.
 */
const pebble = (color: string) => (i: number) => {
  const w = 9 + scatter(i, 9) * 12;
  return oval(2, 4, w, w * 0.46, '#1A1030', 'opacity="0.16"') + oval(0, 0, w, w * 0.5, color) + oval(-w * 0.2, -w * 0.14, w * 0.55, w * 0.2, '#fff', 'opacity="0.3"');
};

/**
 * The foot is near 0, 0 and the blades go into negative y, so a tuft stands on the point where it
 * is put.
 */
const TUFT = 'M0 2Q-9 -14 -17 -17Q-5 -16 -1 -6Q1 -22 4 -29Q7 -14 6 -6Q13 -18 22 -18Q13 -10 10 2Z';
const PETALS = ['#FFFFFF', '#FFE27A', '#FFB7CF', '#C9B7FF'];
/**
 * 1.2566 is a fifth of a full turn in radians, which spaces the five petals evenly. Flowers with
 * yellow petals, `i % 4 === 1`, get an orange middle that stands out from them.
 */
const flower = (i: number): string =>
  line('M0 0V15', '#3E8A3A', 3) +
  times(5, (leaf) => disc(Math.sin(leaf * 1.2566) * 5.4, Math.cos(leaf * 1.2566) * 5.4, 4, PETALS[i % 4]!)) +
  disc(0, 0, 3.4, i % 4 === 1 ? '#F28A3A' : '#FFC93C');

/** Blocks of irregular width with joints between them. */
function paving(tones: readonly string[], joint: string, first: number, growth: number, largest: number, wide: number): string {
  // Joints are not drawn: this box shows through wherever the stones, each 3 smaller than its
  // cell, leave it bare.
  let stones = box(0, HORIZON, WIDTH, HEIGHT - HORIZON, 0, joint);
  for (const [y, h, i] of rows(first, growth, largest)) {
    // Starting left of the picture by a different amount in each row keeps the joints from lining
    // up at the edge.
    for (let x = -between(i, 17, 10, 60), n = 0; x < WIDTH; n++) {
      // Width follows the height of the row, so stones keep their proportions: a slab row 14 high
      // with `wide` 1.9 gives widths from about 20 to 35.
      const w = h * between(i * 31 + n, 23, wide * 0.75, wide * 1.3);
      const tone = tones[Math.floor(scatter(i * 57 + n, 41) * tones.length)]!;
      stones += box(x + 1.5, y + 1.5, w - 3, h - 3, h * 0.28, tone);
      // Low rows have no room for a highlight. With slabs the heights are 14, 16.8 and 20.16, so
      // the third row is the first to get one.
      if (h > 18) stones += line(svg`M${x + h * 0.3} ${y + 4}H${x + w - h * 0.34}`, shade(tone, 0.3), 2, 'opacity="0.45"');
      x += w;
    }
  }
  return stones;
}

const tonesOf = (color: string): string[] => [color, shade(color, -0.06), shade(color, 0.08), shade(color, -0.1)];

/**
 * `satisfies` checks the painters but keeps their names, from which `Ground.kind` is derived; a
 * new entry here is at once a valid kind.
 */
const GROUNDS = {
  cobbles: ({ colors: [top, bottom] }) =>
    paving(tonesOf(top), shade(bottom, -0.12), 10, 1.1, 46, 2),
  slabs: ({ colors: [top, bottom], accent }) =>
    paving(tonesOf(top), accent || shade(bottom, -0.25), 14, 1.2, 96, 1.9) + strewn(24, 97, pebble(shade(top, -0.2))),
  tiles: ({ colors: [top, bottom] }) => {
    // The x of joint `n` at height `y`. Joint 0 is upright in the middle and the others fan out:
    // 200 below the horizon they are 46 + 42 = 88 apart.
    const lane = (n: number, y: number): number => WIDTH / 2 + n * (46 + (y - HORIZON) * 0.21);
    let tiles = box(0, HORIZON, WIDTH, HEIGHT - HORIZON, 0, shade(bottom, -0.15));
    for (const [y, h, i] of rows(12, 1.16, 130)) {
      tiles += times(22, (n) => {
        const [a, b] = [n - 11, n - 10];
        // Row plus column, odd or even, makes the chequered pattern; the small random shade only
        // varies it.
        const tone = shade((i + n) % 2 ? top : shade(top, -0.1), between(i * 40 + n, 3, -0.03, 0.05));
        return path(svg`M${lane(a, y) + 1} ${y + 1}H${lane(b, y) - 1}L${lane(b, y + h) - 1} ${y + h - 1}H${lane(a, y + h) + 1}Z`, tone);
      });
    }
    return tiles;
  },
  planks: ({ colors: [top, bottom], accent }) => {
    const lane = (n: number, y: number): number => WIDTH / 2 + n * (62 + (y - HORIZON) * 0.24);
    return box(0, HORIZON, WIDTH, HEIGHT - HORIZON, 0, bottom) + times(18, (n) => {
      const [a, b] = [n - 9, n - 8];
      const tone = shade(top, between(n, 5, -0.14, 0.08));
      // One shape can span the whole depth because `lane` is linear in `y`, so the edges of a
      // board are straight.
      const board = path(svg`M${lane(a, HORIZON) + 1} ${HORIZON}H${lane(b, HORIZON) - 1}L${lane(b, HEIGHT) - 2} ${HEIGHT}H${lane(a, HEIGHT) + 2}Z`, [tone, shade(tone, -0.16)]);
      const joints = times(3, (k) => {
        const y = HORIZON + 60 + between(n * 3 + k, 71, 0, 1) ** 1.4 * 800;
        return line(svg`M${lane(a, y) + 2} ${y}H${lane(b, y) - 2}`, accent, 3, 'opacity="0.6"') + disc(lane(a, y) + 12, y + 10, 2.6, accent, 'opacity="0.6"');
      });
      return board + joints;
    });
  },
  grass: ({ colors, accent }) =>
    box(0, HORIZON, WIDTH, HEIGHT - HORIZON, 0, colors) +
    patches(shade(colors[0], 0.35), 61, 0.28) + patches(shade(colors[1], -0.2), 83, 0.16) +
    strewn(120, 211, (i) => path(TUFT, i % 3 ? accent : shade(accent, 0.22))) +
    strewn(34, 877, flower) + strewn(9, 331, pebble('#B9C2B0')),
  sand: ({ colors, accent }) =>
    box(0, HORIZON, WIDTH, HEIGHT - HORIZON, 0, colors) + patches(shade(colors[0], 0.4), 61, 0.4) +
    times(44, (i) => {
      const depth = i / 44;
      // Ripples may begin up to 160 left of the picture, so that the left edge is not bare.
      const [x, y] = [scatter(i, 613) * (WIDTH + 160) - 160, HORIZON + 20 + depth ** 1.3 * 920];
      const length = 40 + depth * 90 + scatter(i, 5) * 40;
      const ripple = svg`M${x} ${y}q${length / 2} ${-5 - depth * 12} ${length} 0t${length * 0.8} 2`;
      // A ripple is 1.8 lengths long, so `x + length` tests a point near its middle rather than
      // its start.
      return isCalm(x + length, y) ? '' : line(ripple, accent, 2.5 + depth * 4, 'opacity="0.5"') + line(ripple, '#fff', 1.5 + depth * 2, 'opacity="0.35" transform="translate(0 5)"');
    }) + strewn(20, 31, pebble(shade(accent, 0.2))),
  snow: ({ colors, accent }) =>
    box(0, HORIZON, WIDTH, HEIGHT - HORIZON, 0, colors) +
    drifts(14, accent, 0.3) +
    times(9, (i) => group(oval(-9, 0, 6, 4, accent) + oval(9, -7, 6, 4, accent), { x: 590 - i * 34, y: 700 + i * 3 + (i % 2) * 6, scale: 0.8 + i * 0.03, opacity: 0.55 })) +
    strewn(40, 59, () => path('M0 -7L1.6 -1.6L7 0L1.6 1.6L0 7L-1.6 1.6L-7 0L-1.6 -1.6Z', '#FFFFFF')),
  clouds: ({ colors, accent }) =>
    box(0, HORIZON, WIDTH, HEIGHT - HORIZON, 0, colors) +
    drifts(30, accent, 0.5),
} satisfies Record<string, Draw>;

/** The ground with the light that falls on those who fight, and the dusk around it. */
export function ground(place: Ground): string {
  const whole = svg`M0 ${HORIZON}H${WIDTH}V${HEIGHT}H0Z`;
  const { x, y } = ARENA;
  const glow = shade(place.colors[0], 0.5);
  // The middle stays clear up to 0.38 of the radius, 342 of 900, and the shadow thickens from
  // there outwards.
  const dusk = radiant(`${place.shadow}/0`, `${place.shadow}/0/0.38`, `${place.shadow}/0.5/0.8`, `${place.shadow}/0.72`);
  // Glow and dusk come after the painter's work, so they tint whatever lies on the ground as well.
  return within(
    whole,
    GROUNDS[place.kind](place) +
      box(0, HORIZON, WIDTH, 46, 0, [`${place.shadow}/0.3`, `${place.shadow}/0`]) +
      oval(x, y, 470, 270, radiant(`${glow}/0.6`, `${glow}/0.3/0.5`, `${glow}/0`)) +
      oval(x, y, 900, 900, dusk),
  );
}
