/*
 * Supplies head and clothing pieces for figures to share. `ball` takes colours and trimmings first
 * and returns a function that draws the head for a given face, so the trimmings are fixed once and
 * only the face changes. `skull` is such a head function already, while `brim` and `wing` return
 * finished drawings.
 */
import { solid } from '#content/art/draw/finish';
import { type Fill, group, line, oval, path, within } from '#content/art/draw/shapes';
import type { Face } from '#content/art/figures/Face';
import { ASIDE } from '#content/art/figures/head/head';
import { SKULLS } from '#content/art/figures/head/skulls';
import { carved, look } from '#content/art/figures/look';
import { form } from '#content/art/figures/pieces';

/**
 * Trimmings for `ball`, all optional: a missing string adds nothing.
 */
interface Ball {
  /** What it wears behind and before the face, and what lies on it. */
  behind?: string;
  before?: string;
  /**
   * Laid on the skull after the gloss, so marks cover the shine but stay under the face.
   */
  marks?: string;
  /**
   * Replaces the default `look` entirely, so it has to draw both eyes and mouth.
   */
  face?: (face: Face) => string;
}

/** A head as round as a ball. */
export const ball =
  (color: Fill, { behind = '', before = '', marks = '', face = (now) => look(now, ASIDE, 0, 1.08) }: Ball = {}) =>
  (now: Face): string =>
    behind +
    form(SKULLS.round, color, oval(-16, -31, 25, 8, '#fff', 'opacity="0.3" transform="rotate(-12 -16 -31)"') + marks) +
    face(now) +
    before;

/** A hat with a band. */
export const brim = (x: number, y: number, w: number, h: number, fill: string, band: string) =>
  solid(
    path(
      `M${x - w * 0.62} ${y}Q${x - w * 0.72} ${y - h} ${x - w * 0.66} ${y - h}Q${x} ${y - h - 8} ${x + w * 0.66} ${y - h}Q${x + w * 0.72} ${y - h} ${x + w * 0.62} ${y}Z`,
      fill,
    ) + oval(x, y, w, 9, fill),
    within(
      `M${x - w} ${y - 16}H${x + w}V${y - 3}Q${x} ${y + 4} ${x - w} ${y - 3}Z`,
      path(`M${x - w * 0.66} ${y - 17}h${w * 1.32}v14h${-w * 1.32}Z`, band),
    ),
  );

/** Of an insect; it points to the left. */
export const wing = (color = '#E8F6FF') =>
  solid(
    path('M0 0Q-46 -46 -70 -22Q-78 8 -40 12Q-14 12 0 0Z', color),
    line('M-6 -2Q-36 -20 -58 -14M-10 2Q-36 4 -54 2', '#9CC7E8', 2.6),
  );

const BONE = 'M0 -44C32 -44 50 -24 50 0C50 14 42 22 34 24L32 40Q0 50 -30 40L-32 24C-42 20 -50 12 -50 0C-50 -24 -32 -44 0 -44Z';

/**
 * The drawn teeth serve as the mouth, so `carved` is told to leave its own out. Nose and eyes both
 * shift by `ASIDE` and stay aligned; the teeth have their own shift of 4.
 */
export const skull = (face: Face) =>
  form(BONE, '#F7F2E6', oval(-16, -32, 24, 7, '#fff', 'opacity="0.8"') + line('M28 -40L20 -28L27 -22L20 -14', '#C9BBA4', 3)) +
  group(line('M-20 30H20', '#33264A', 3.4) + line('M-13 25V35M-4 25V36M5 25V36M14 25V35', '#33264A', 2.6), { x: 4 }) +
  path('M-4 12Q0 8 4 12L6 19H-6Z', '#33264A', `transform="translate(${ASIDE} 0)"`) +
  carved(face, ASIDE, 0, 1, '#33264A', { dot: '#FFC02E', mouth: false });
