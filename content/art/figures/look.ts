import { INK } from '#content/art/draw/finish';
import { disc, type Fill, group, path } from '#content/art/draw/shapes';
import { DARK } from '#content/art/figures/colors';
import { acting, type Face } from '#content/art/figures/Face';
import { eyes, hole, isOpen } from '#content/art/figures/head/eyes';
import { mouthOf } from '#content/art/figures/head/mouths';

interface Look {
  iris?: string;
  lines?: string;
  big?: number;
  blush?: boolean;
  /** Without them, the figure has its own. */
  eyes?: boolean;
  mouth?: boolean;
  /** For a second face, which keeps still. */
  still?: boolean;
}

/** The eyes and the mouth of the house on anything; x, y lies between the eyes. */
export function look(face: Face, x: number, y: number, scale = 1, options: Look = {}): string {
  const { iris = '#E0A21A', lines = INK, big, blush, eyes: sees = true, mouth: speaks = true, still = false } = options;
  const place = (body: string) => group(body, { x, y, scale });
  const mark = (part: 'eyes' | 'mouth', body: string) => (still ? body : acting(part, body));
  const mouth = group(mouthOf(face.mouth).replaceAll(DARK, lines), { y: -4 });
  return (
    (speaks ? mark('mouth', place(mouth)) : '') +
    (sees ? mark('eyes', place(eyes(face.mood, { iris, lines, big, blush }))) : '')
  );
}

/** Children and friendly robots have neither fangs nor evil eyes. */
export const gentle = ({ mood, mouth }: Face): Face => ({
  mood: mood === 'fierce' ? 'keen' : mood,
  mouth: { grin: 'laugh', shout: 'yell' }[mouth] ?? mouth,
});

const CARVED: Record<string, string> = {
  grin: 'M-30 20Q0 34 30 18Q26 44 2 44Q-24 44 -30 20ZM-14 26V33H-5V29ZM8 29V36H16V26ZM-4 44V37H5V44Z',
  shout: 'M-26 20Q0 30 26 20Q28 52 0 52Q-28 52 -26 20ZM-12 24V32H-4V26ZM6 26V34H14V24ZM-5 52V44H5V52Z',
  ow: 'M0 22C8 22 10 40 0 40C-10 40 -8 22 0 22Z',
  flat: 'M-22 30L-12 25L-4 31L4 25L12 31L22 26V32L12 37L4 31L-4 37L-12 31L-22 36Z',
};

interface Carving {
  /** Between the eyes. */
  gap?: number;
  mouth?: boolean;
  /** A light in the eyes. */
  dot?: string;
  /** The cut edge, seen from above. */
  edge?: string;
}

/** Faces cut out of what they are: a pumpkin's glow, a skull's holes. */
export function carved({ mood, mouth }: Face, x: number, y: number, scale: number, fill: Fill, options: Carving = {}): string {
  const { gap = 20, mouth: speaks = true, dot, edge } = options;
  const cut = (d: string) => {
    const inside = path(d, fill, 'fill-rule="evenodd"');
    return edge ? path(d, edge, 'fill-rule="evenodd"') + group(inside, { x: 1.5, y: 2, scale: 0.92 }) : inside;
  };
  const light = dot && isOpen(mood) ? disc(1, 3, 3.6, dot) : '';
  const one = (side: number) => group(cut(hole(mood)) + light, { x: side * gap, scaleX: -side });
  const place = (body: string) => group(body, { x, y, scale });
  return acting('eyes', place(one(-1) + one(1))) + (speaks ? acting('mouth', place(cut(CARVED[mouth] ?? CARVED.grin!))) : '');
}
