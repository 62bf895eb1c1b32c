import { INK, solid } from '#content/art/draw/finish';
import { disc, group, line, oval, path, within, type Fill } from '#content/art/draw/shapes';

/** Somebody who can be caught. He looks to the right, is about 130 wide, and his middle lies at 0, 0. */
export interface Fish {
  /** Behind the rest. It beats around `JOINT`, which is its own origin. */
  tail?: string;
  body: string;
  /** In front, likewise around `FIN`. */
  fin?: string;
}

export const JOINT = { x: -46, y: 0 };
export const FIN = { x: 4, y: 14 };

const SHAPES = {
  oval: 'M56 2C44 -32 6 -46 -26 -32C-42 -24 -52 -10 -54 0C-52 12 -42 24 -26 33C6 46 46 36 56 2Z',
  long: 'M64 0C52 -22 12 -28 -28 -20C-46 -16 -56 -6 -58 0C-56 8 -46 16 -28 20C12 29 54 24 64 0Z',
  round: 'M46 4C46 -26 24 -46 -4 -46C-34 -46 -54 -24 -54 2C-54 28 -34 46 -4 46C26 46 46 30 46 4Z',
  blunt: 'M58 -4C58 -30 30 -42 -6 -38C-36 -34 -54 -14 -56 0C-54 16 -36 34 -6 38C34 42 58 26 58 -4Z',
};
const TAILS = {
  fan: 'M10 0C-10 -18 -28 -36 -36 -28C-28 -12 -28 12 -36 30C-28 38 -8 18 10 0Z',
  veil: 'M10 0C-6 -28 -34 -50 -48 -40C-40 -24 -36 -10 -30 0C-40 12 -46 28 -48 44C-32 50 -6 26 10 0Z',
  moon: 'M12 0C0 -16 -12 -40 -22 -46C-28 -30 -18 -12 -16 0C-18 12 -28 30 -22 46C-12 40 0 16 12 0Z',
};

export interface Build {
  shape?: keyof typeof SHAPES;
  skin: Fill;
  belly?: string;
  /** Only what lies on the skin is seen. */
  marks?: string;
  fins: Fill;
  tail?: keyof typeof TAILS;
  /** The one on the back; a path. */
  back?: string;
  eye?: [x: number, y: number, radius: number];
  /** In front of everything. */
  extra?: string;
  /** Between tail and body. */
  behind?: string;
  mouth?: string;
}

export function gaze(x: number, y: number, radius: number, look = 3): string {
  return disc(x, y, radius + 1.6, INK) + disc(x, y, radius, '#fff') + disc(x + look, y, radius * 0.64, INK) + disc(x + look + radius * 0.22, y - radius * 0.28, radius * 0.25, '#fff');
}

const SMILE = line('M38 15Q45 19 50 13', INK, 3.2);
export const SLEEPY = (x: number, y: number): string => line(`M${x - 9} ${y}Q${x} ${y + 7} ${x + 9} ${y}`, INK, 3.6);

/** A proper fish; what makes it odd comes on top. */
export function fish(build: Build): Fish {
  const { shape = 'oval', skin, belly = '#FFF8E6', marks = '', fins, tail = 'fan', eye = [30, -9, 10], extra = '', behind = '', mouth = SMILE } = build;
  const { back = 'M12 -36C2 -60 -24 -62 -34 -50L-26 -24Z' } = build;
  const outline = SHAPES[shape];
  const light = path('M60 10C40 34 0 46 -40 24V60H60Z', belly, 'opacity="0.75"') + oval(-2, -30, 30, 6, '#fff', 'opacity="0.35"');
  return {
    tail: solid(path(TAILS[tail], fins), line('M-4 -2L-24 -16M-4 2L-24 18', INK, 2.4, 'opacity="0.25"')),
    body: behind + solid(path(back, fins), line('M2 -40L-10 -54M-12 -38L-22 -50', INK, 2.4, 'opacity="0.25"')) +
      solid(path(outline, skin), within(outline, light + marks), { border: 2.8 }) +
      (eye[2] ? gaze(...eye) : '') + oval(eye[0] + 2, eye[1] + 20, 6, 3.6, '#FF5C7A', 'opacity="0.5"') + mouth + extra,
    fin: solid(path('M8 -4C4 12 -10 22 -20 20C-18 10 -18 2 -12 -6Z', fins)),
  };
}

/** All parts together, at rest. */
export const still = ({ tail = '', body, fin = '' }: Fish): string => group(tail, JOINT) + body + group(fin, FIN);
