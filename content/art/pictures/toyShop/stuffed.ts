/*
 * Draws the stuffed toys and the capsules of the claw machines as SVG strings around the origin,
 * leaving it to the caller to place them. Each function builds a main shape and its details
 * separately and passes both to solid with the same border. The toys are offered by name through
 * STUFFED; the capsules are chosen by a number and can be had closed or as two separate halves.
 */
import { INK, solid } from '#content/art/draw/finish';
import { box, disc, each, group, line, oval, path, star, within } from '#content/art/draw/shapes';

// What lies in the claw machines: toys with visible seams, around the origin and about 100 high.

const SEAM = 'stroke-dasharray="5 5"';
const BORDER = { border: 3.2 };
/**
 * The highlight sits up and to the left and scales with the eye: at size 5 it is moved by 1.5 and
 * has radius 1.6.
 */
const eye = (x: number, y: number, size = 5): string => disc(x, y, size, INK) + disc(x - size * 0.3, y - size * 0.3, size * 0.32, '#fff');

function bear(): string {
  const limb = (x: number, turn: number): string => group(oval(0, 0, 13, 19, '#D99A5E'), { x, y: 22, turn });
  // The order sets what overlaps: the head comes after the ears, belly and arms and hides where
  // they join, and the feet come last, over the belly.
  const shape = disc(-26, -34, 14, '#D99A5E') + disc(26, -34, 14, '#D99A5E') + oval(0, 30, 30, 26, '#C98848') + limb(-34, 34) + limb(34, -34) +
    oval(0, -12, 38, 32, '#D99A5E') + oval(-20, 52, 15, 11, '#D99A5E') + oval(20, 52, 15, 11, '#D99A5E');
  const patch = group(box(-9, -7, 18, 14, 2, '#FF8FB0') + line('M-9 0H9', '#fff', 2, SEAM), { x: 15, y: 36, turn: 12 });
  const detail = oval(0, 30, 18, 17, '#F6D3A0') + oval(0, -2, 17, 13, '#FFF1DA') + line('M0 -42V-14', '#8A5226', 2.6, SEAM) + oval(0, -7, 6, 4, INK) +
    line('M0 -3V4M-7 5Q0 10 7 5', INK, 2.6) + eye(-16, -14) + eye(16, -14) + patch + disc(-20, 53, 5, '#F6D3A0') + disc(20, 53, 5, '#F6D3A0');
  return solid(shape, detail, BORDER);
}

function duck(): string {
  const body = 'M8 -16C16 -52 -34 -56 -32 -20C-31 -8 -26 -4 -24 2C-44 4 -58 -6 -62 -16C-70 22 -44 50 -4 50C34 50 54 28 44 2C36 -10 14 -6 8 -16Z';
  const wing = path('M-6 14Q14 2 38 10Q36 34 10 34Q-6 32 -6 14Z', '#F0A01E') + line('M2 18Q16 10 30 14M6 26Q18 20 28 22', '#FFF08A', 3);
  const beak = path('M-30 -28Q-52 -30 -56 -18Q-44 -8 -28 -14Z', '#FF7A2E');
  // The beak goes into the main shape with the body, so the two are finished as one outline, while
  // the wing is only a detail on top.
  return solid(path(body, ['#FFF08A', '#FFC82E', '#F0961E']) + beak, line('M-54 -19H-34', '#A83A12', 2.5) + eye(-18, -28, 5.5) + wing, BORDER);
}

function rocket(): string {
  const shape = path('M0 -62C26 -40 28 0 20 32H-20C-28 0 -26 -40 0 -62Z', ['#FFFFFF', '#D6E2F4', '#A3B6D8']) +
    path('M-22 2L-42 34L-18 32ZM22 2L42 34L18 32Z', '#F0464E') + box(-14, 30, 28, 12, 4, '#5A6078');
  const porthole = disc(0, -8, 13, '#2A62C0') + disc(0, -8, 9, '#8FDCFF') + disc(-3, -11, 3, '#fff');
  return solid(shape, path('M0 -62C12 -52 18 -42 20 -32H-20C-18 -42 -12 -52 0 -62Z', '#F0464E') + porthole + box(-22, 14, 44, 7, 0, '#FFC02E'), BORDER);
}

function octopus(): string {
  // The arms fan out: the outermost starts at x 25.2, bends towards 39.6 and ends at 36. Without
  // the join, adding the array to a string would put commas into the markup.
  const arms = [-36, -18, 0, 18, 36].map((x, i) => line(`M${x * 0.7} 20Q${x * 1.1} 34 ${x} 46`, i % 2 ? '#A85AF0' : '#B872F8', 17)).join('');
  const head = path('M-40 14C-46 -30 -24 -52 0 -52C24 -52 46 -30 40 14Q30 32 0 32Q-30 32 -40 14Z', ['#D9A6FF', '#A85AF0']);
  const face = eye(-14, -6, 6) + eye(14, -6, 6) + oval(-24, 8, 7, 4.5, '#FF7FB0') + oval(24, 8, 7, 4.5, '#FF7FB0') + line('M-7 9Q0 16 7 9', INK, 3);
  return solid(arms + head, line('M0 -52V-22', '#7A30C0', 2.6, SEAM) + face, BORDER);
}

function dino(): string {
  // The spikes are placed before the body in the main shape, so it covers their bases and leaves
  // the tips along the back.
  const spikes = each([[-40, -6], [-30, -34], [-8, -52], [16, -50]], (x: number, y: number) =>
    path(`M${x - 10} ${y + 8}L${x - 6} ${y - 12}L${x + 12} ${y}Z`, '#FFB02E'));
  const body = 'M-44 44C-56 10 -40 -44 4 -46C40 -48 52 -20 48 -4C46 8 30 10 18 8C24 20 26 34 24 48H-40Z';
  const detail = oval(-6, 34, 20, 20, '#EAFBC0') + line('M-20 26H8M-22 36H10', '#9CCF6A', 2.6) + eye(22, -24, 6) + line('M24 -4Q36 -2 44 -8', INK, 3) +
    disc(44, -18, 2.4, INK) + oval(8, -10, 6, 4, '#FF7FB0', 'opacity="0.8"') + line('M-30 -20Q-40 4 -36 26', '#1F7A46', 2.6, SEAM);
  return solid(spikes + path(body, ['#9CEC8B', '#4FBF6A', '#2F9A5A']), detail, BORDER);
}

/**
 * Holds the functions themselves, so a toy is drawn only when its entry is called. A new toy has
 * to be added here to become a valid Stuffed name.
 */
export const STUFFED = { bear, duck, rocket, octopus, dino };
export type Stuffed = keyof typeof STUFFED;

/** The capsules among them: green, then in the colours of toys from blue to red, and gold. */
const CAPSULES: [light: string, body: string, dark: string][] = [
  ['#C4F5B0', '#6FD152', '#2F8A32'], ['#B0E6FF', '#3D9FF0', '#1D5FB8'], ['#E8C4FF', '#A65CF0', '#6528A8'],
  ['#FFD9A0', '#FF8A2E', '#C24A0C'], ['#FFB3A6', '#F0404A', '#A3183C'], ['#FFF6C0', '#FFC62E', '#B8740E'],
];
/**
 * A circle of radius 42 made of two half arcs, since an SVG arc that ends where it starts draws
 * nothing.
 */
const ROUND = 'M-42 0A42 42 0 0 1 42 0A42 42 0 0 1 -42 0Z';
const gleam = group(oval(0, 0, 12, 6, '#fff', 'opacity="0.95"'), { x: -18, y: -24, turn: -38 });

/** The coloured half. */
export function capsuleCup(skin: number): string {
  // The number counts from 1, so 1 to 6 are valid; with anything else there is no row and taking
  // it apart throws. The same holds for the lid and the closed capsule.
  const [, body, dark] = CAPSULES[skin - 1]!;
  return solid(path('M-42 2Q0 18 42 2A42 42 0 0 1 -42 2Z', [body, dark]), line('M-38 10Q0 24 38 10', '#fff', 3, 'opacity="0.5"'), BORDER);
}

/** The clear half. */
export function capsuleLid(skin: number): string {
  // The lower edge has the same curve as the top of the cup but lies 2 higher, so the halves fit
  // together when both are drawn at one origin.
  return solid(path('M-42 0A42 42 0 0 1 42 0Q0 16 -42 0Z', ['#FFFFFF', CAPSULES[skin - 1]![0]]), gleam, BORDER);
}

/** Closed, and 84 across. Something shines in it. */
export function capsule(skin: number): string {
  const [light, body, dark] = CAPSULES[skin - 1]!;
  const inside = path(star(0, -14, 17, 5, 0.5), '#FFD23E', 'stroke="#E59A22" stroke-width="3" stroke-linejoin="round"');
  const cup = path('M-42 2Q0 18 42 2A42 42 0 0 1 -42 2Z', [body, dark]) + line('M-42 2Q0 18 42 2', dark, 5) + line('M-40 -2Q0 13 40 -2', '#fff', 3, 'opacity="0.7"');
  // Star and cup are clipped to the circle because the thick line along the seam begins right at
  // its edge and would stick out. The gleam stays outside the clip and above everything else.
  return solid(path(ROUND, ['#FFFFFF', light]), within(ROUND, inside + cup) + gleam, BORDER);
}
