/*
 * Draws a pair of eyes as SVG text for a mood, with blushing cheeks under them where the mood
 * allows. The pair calls the single eye once for each side; that builds its parts around its own
 * 0, 0 and then moves the finished group out to its place. Moods can also be shown as plain
 * cut-out holes, which take no iris or size and share just the mood names.
 */
import { INK } from '#content/art/draw/finish';
import { disc, line, oval, within } from '#content/art/draw/shapes';
import type { Mood } from '#content/art/figures/Face';

const PUPIL = '#2C1426';
const BLUSHING: readonly Mood[] = ['calm', 'happy', 'keen', 'wink'];

export interface Eyes {
  iris: string;
  /** Lines of brows and lids, light on dark fur. */
  lines?: string;
  big?: number;
  blush?: boolean;
}

/** Both eyes, 20 left and right of 0. */
export function eyes(mood: Mood, { iris, lines = INK, big = 1, blush = true }: Eyes): string {
  const cheek = (x: number) => oval(x, 17, 7.5, 4.5, '#FF5C7A', 'opacity="0.35"');
  // Cheeks come first so that the eyes paint over them. The left eye is slightly larger: with
  // `big` 1 its half width is 8.2 * 1.03 = 8.45, against 7.95 on the right.
  return (
    (blush && BLUSHING.includes(mood) ? cheek(-33) + cheek(33) : '') +
    eye(-1, mood, iris, big * 1.03, lines) +
    eye(1, mood, iris, big * 0.97, lines)
  );
}

/** `side`: -1 left, 1 right. */
export function eye(side: number, mood: Mood, iris: string, big: number, ink = INK): string {
  // Points towards the nose: 1 for the left eye, -1 for the right. Multiplying x by it mirrors a
  // slanted stroke, so a keen brow runs from -10 to 9 on the left and from 10 to -9 on the right,
  // lower at the nose both times.
  const inner = -side;
  const ball =
    oval(0, 0, 8.2 * big, 10.6 * big, PUPIL) +
    oval(0, 2.6 * big, 6 * big, 6.8 * big, iris) +
    oval(0, big, 3.9 * big, 5.6 * big, PUPIL) +
    disc(-2.6 * big, -4.4 * big, 3.1 * big, '#fff') +
    disc(3 * big, 4.4 * big, 1.5 * big, '#fff', 'opacity="0.9"');
  const happy = line('M-8 3Q0 -9 8 3', ink, 4);
  const calm = ball + line('M-7 -16Q0 -19 7 -16', ink, 2.4);
  const moods: Record<Mood, () => string> = {
    calm: () => calm,
    keen: () => ball + line(`M${-10 * inner} -14L${9 * inner} -11`, ink, 4.2),
    wink: () => (side > 0 ? happy : calm),
    happy: () => happy,
    // The lid line and the slanted top of the clip must fall towards the nose together, or the
    // ball would show above the lid.
    fierce: () =>
      within(`M${-16 * inner} -13L${14 * inner} -4V20H${-16 * inner}Z`, ball) +
      line(`M${-11 * inner} -13L${10 * inner} -4`, ink, 5),
    hurt: () => line(`M${-7 * inner} -7L${6 * inner} 0L${-7 * inner} 7`, ink, 4),
    closed: () => line('M-8 0Q0 7 8 0', ink, 3.6),
    out: () => line('M-6 -6L6 6M6 -6L-6 6', ink, 4.2),
  };
  return `<g transform="translate(${side * 20} 2)">${moods[mood]()}</g>`;
}

/**
 * Moods without an entry (calm, keen and wink) get the round hole below. The fierce and hurt
 * shapes are lopsided, with their low end or point at +x, so the other eye needs a mirrored copy.
 */
const HOLES: Partial<Record<Mood, string>> = {
  fierce: 'M-13 -10L11 0Q9 13 -2 13Q-13 11 -13 -10Z',
  happy: 'M-12 6Q0 -16 12 6Q0 -3 -12 6Z',
  hurt: 'M-9 -9L10 1L-9 11L-6 1Z',
  out: 'M-11 -7L-7 -11L0 -4L7 -11L11 -7L4 0L11 7L7 11L0 4L-7 11L-11 7L-4 0Z',
  closed: 'M-12 0Q0 12 12 0Q0 6 -12 0Z',
};

/** One hole of a skull or a lantern. */
export const hole = (mood: Mood) => HOLES[mood] ?? 'M-12 9Q-8 -14 2 -12Q12 -8 12 9Q0 13 -12 9Z';
export const isOpen = (mood: Mood) => !['happy', 'hurt', 'out', 'closed'].includes(mood);
