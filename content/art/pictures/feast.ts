/*
 * Draws the night of a victory feast and the things that belong to its table. The background is
 * layered from sky to ground with helpers for beams, rockets and roofs, some of them exported for
 * other scenes. The table comes in two pictures, an upper side and a front, because the front has
 * to stretch. Dishes, steamer and washing tub are small pictures of their own.
 */
import { solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, each, glow, line, path, svg, within, type Fill } from '#content/art/draw/shapes';

const [WIDTH, HEIGHT] = [720, 1600];
/** How far the picture of a screen reaches beyond one of 1280. */
const ABOVE = 160;

/**
 * Filling and rim of each bowl. The place in this list becomes the number in the key, `bowl0` to
 * `bowl2`, so new bowls belong at the end.
 */
const BOWLS: [Fill, string][] = [
  [['#FFFFFF', '#D3E2F0'], '#3D78D9'],
  [['#FFF3D9', '#F2C48E'], '#E8483E'],
  [['#E6F7FF', '#8FC9F0'], '#3D78D9'],
];

function bowl([fill, rim]: [Fill, string]): Picture {
  const body = solid(path('M5 6H75Q73 28 53 33H27Q7 28 5 6Z', fill), line('M9 13H71', rim, 4));
  return { width: 80, height: 38, body };
}

export const beams = (x: number, y: number, count: number, reach: number, color: string): string =>
  Array.from({ length: count }, (_, i) => {
    // Each beam fills the first half of its share of the circle and leaves the other half dark.
    // With 16 beams a share is 22.5 degrees, so beam and gap have 11.25 each.
    const [from, to] = [i, i + 0.5].map((step) => (step / count) * Math.PI * 2);
    const at = (angle: number): string => svg`${x + Math.cos(angle) * reach} ${y + Math.sin(angle) * reach}`;
    return path(svg`M${x} ${y}L${at(from!)}L${at(to!)}Z`, color, 'opacity="0.2"');
  }).join('');

/**
 * A burst, not a missile: each ray runs from 0.4 to 0.85 of the radius and has a spark at its end.
 * The middle stays open for the glow.
 */
function rocket(x: number, y: number, radius: number, color: string): string {
  const rays = Array.from({ length: 14 }, (_, i) => {
    const angle = (i / 14) * Math.PI * 2;
    const [dx, dy] = [Math.cos(angle) * radius, Math.sin(angle) * radius];
    return line(svg`M${x + dx * 0.4} ${y + dy * 0.4}L${x + dx * 0.85} ${y + dy * 0.85}`, color, 5) + disc(x + dx, y + dy, 4, '#fff');
  });
  return glow(x, y, radius * 1.5, color, 0.7) + rays.join('');
}

export const roofs = (base: number, color: string, from: number): string => Array.from({ length: 7 }, (_, i) => {
  // The remainder varies the heights between 70 and 119 in a fixed way: 70, 111, 102 and so on.
  // Seven houses, 122 apart, still cover the width of 720 when they start at -90, since the last
  // ends at 754.
  const [x, tall] = [from + i * 122, 70 + ((i * 41) % 50)];
  return box(x, base - tall, 112, tall + 200, 0, color) +
    path(svg`M${x - 12} ${base - tall + 6}Q${x + 56} ${base - tall - 62} ${x + 124} ${base - tall + 6}Z`, color) +
    box(x + 26, base - tall + 26, 16, 22, 3, '#FFE08A', 'opacity="0.8"') + box(x + 66, base - tall + 26, 16, 22, 3, '#FFE08A', 'opacity="0.8"');
}).join('');

export const stars = Array.from({ length: 40 }, (_, i) => disc((i * 211) % 720, (i * 137) % 460, 1 + (i % 3) * 0.8, '#fff', 'opacity="0.8"')).join('');

/** The night of a victory: the whole town celebrates. */
const night: Picture = {
  width: WIDTH,
  height: HEIGHT,
  density: 1,
  body:
    box(0, 0, WIDTH, HEIGHT, 0, ['#141C64', '#2E3FA8', '#8A5AC0', '#E8806A/1/0.5', '#43307E/1/0.62', '#2A1F5A']) + stars +
    beams(360, 470 + ABOVE, 16, 1000, '#B48CFF') + roofs(650 + ABOVE, '#6A4AA8', -20) + roofs(690 + ABOVE, '#4E3488', -90) +
    glow(360, 500 + ABOVE, 420, '#FFB05A', 0.8) + rocket(96, 300 + ABOVE, 56, '#FF9CC0') + rocket(628, 322 + ABOVE, 64, '#7FE0FF') +
    box(0, 900 + ABOVE, WIDTH, 700, 0, ['#2A1F5A', '#3A2A70', '#221848']),
};

/** The upper side of the table at which the winners sit, and its front, which stretches with what lies on it. */
const tableTop = (wood: Fill, seam: string): Picture => {
  // The near edge goes from -22 to 742, beyond the picture, so the slanted sides are cut off and
  // the table seems to come towards the viewer.
  const top = 'M22 6H698L742 156H-22Z';
  // The seams are 108 apart at the back and 118 at the front, which follows the slant of the
  // sides; the middle one is upright.
  const planks = within(top, [-3, -2, -1, 0, 1, 2, 3].map((k) => line(svg`M${360 + k * 108} 0L${360 + k * 118} 160`, seam, 4, 'opacity="0.4"')).join('') +
    box(-40, 6, 800, 9, 0, '#FFFFFF', 'opacity="0.45"'));
  return { width: WIDTH, height: 156, body: solid(path(top, wood), planks, { border: 4 }) };
};
/**
 * Board and cloth lie below 88, within the lowest 76 of the picture, which is also the last inset.
 * Above them is plain wood, where stretching does not show. Moving the board up calls for a larger
 * inset.
 */
const tableFront = (wood: Fill, stripes: readonly [string, string], edge: Fill): Picture => ({
  width: WIDTH,
  height: 160,
  insets: [0, 8, 0, 76],
  body:
    box(0, 0, WIDTH, 160, 0, wood) +
    solid(Array.from({ length: 11 }, (_, i) => path(svg`M${i * 72 - 36} 100h72v20a36 30 0 0 1 -72 0Z`, stripes[i % 2]!)).join(''), '', { border: 3 }) +
    solid(box(-40, 88, 800, 18, 8, edge), '', { border: 3 }),
});

/**
 * Both edges bulge downwards, as on a round basket seen from a little above. The two bands use the
 * same arc and so run parallel to them.
 */
const STEAMER_SIDE = 'M8 22A62 17 0 0 0 132 22V64A62 17 0 0 1 8 64Z';
const steamer: Picture = {
  width: 140,
  height: 90,
  body: solid(path(STEAMER_SIDE, ['#F2C27A', '#C98440']), within(STEAMER_SIDE,
    Array.from({ length: 11 }, (_, i) => line(`M${10 + i * 12} 20v70`, '#A8642E', 2, 'opacity="0.45"')).join('') +
      line('M8 26A62 17 0 0 0 132 26', '#FFDFA0', 7) + line('M8 62A62 17 0 0 0 132 62', '#FFDFA0', 9)), { border: 3 }),
};

/**
 * Used as the fill and as the clip, so the straight staves and hoops may overshoot the slanted
 * sides. The foam is drawn before the tub, which hides its lower half.
 */
const TUB = 'M14 52H182L168 132Q98 148 28 132Z';
/** The loser does the dishes. */
const tub: Picture = {
  width: 200,
  height: 152,
  body:
    solid(each([[34, 15], [58, 22], [86, 18], [112, 24], [140, 19], [162, 15]], (x, radius) => disc(x, 50, radius, '#fff'))) +
    solid(path(TUB, ['#D9965A', '#9A5A30']), within(TUB,
      [42, 70, 98, 126, 154].map((x) => line(svg`M${x} 52V146`, '#6B3B22', 3, 'opacity="0.6"')).join('') +
        line('M8 70H190M8 116H190', '#C9D2E2', 8)), { border: 3.4 }) +
    each([[20, 16, 8], [182, 22, 7], [170, 8, 5]], (x, y, radius) => disc(x, y, radius, '#E6F7FF', 'opacity="0.75" stroke="#fff" stroke-width="2"')),
};

export const FEAST: Record<string, Picture> = {
  night,
  ...Object.fromEntries(BOWLS.map((look, index) => [`bowl${index}`, bowl(look)])),
  table: tableTop(['#FFC98A', '#F0A058'], '#B3602A'),
  jingjichang_img_huangdi: tableFront(['#F0A058', '#E8924A'], ['#E8483E', '#FFF8EA'], ['#FFB05A', '#C9642A']),
  steamer,
  tub,
};
