/*
 * Composes a picture of a waiting figure and its companion object. idler is the way in: figure
 * poses the character and freezes it into a string, and the object is the bowl, a named icon or
 * nothing. For a mailbox the figure goes inside, clipped so that it ends where the box's lower lip
 * begins.
 */
import { outlined } from '#content/art/draw/compose';
import { hasThing } from '#content/art/draw/icons';
import { solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, group, line, oval, path } from '#content/art/draw/shapes';
import { figureOf } from '#content/art/figures/cast';
import type { Face } from '#content/art/figures/Face';
import { frozen } from '#content/art/figures/Face';
import { still } from '#content/art/figures/still';
import { paw } from '#content/art/pictures/town';

/** Whoever waits where a list is empty, and what he waits with. */

const figure = (name: string, face: Face, isBare = true): string => {
  // Copies the figure without its limbs and puts in a filtered function, so the cast's own entry
  // isn't changed. The filter runs on whatever limbs returns for a look, and drops weapon and
  // second unless isBare is false.
  const { limbs, ...rest } = figureOf(name);
  return frozen(still({ ...rest, limbs: (look) => limbs(look).filter(({ bone }) => !isBare || (bone !== 'weapon' && bone !== 'second')) }, face));
};

/**
 * The dark opening is painted over the bowl's upper edge, and the pale lines over the opening, so
 * they seem to lie inside.
 */
const bowl =
  solid(path('M-46 -8Q-40 34 -20 38H20Q40 34 46 -8Z', ['#FF8A7A', '#C8304A']), paw(0, 14, 26, '#FFF3D9'), { border: 3.2, light: 'litHead' }) +
  oval(0, -8, 46, 10, '#5A1428', 'stroke="#3B2236" stroke-width="4"') + line('M-30 -8L30 -8M-18 -13L14 -3M18 -13L-12 -3', '#E8DCF0', 1.6, 'opacity="0.8"');

/**
 * Top stroke, diagonal back to the left, bottom stroke; x and y are the upper left corner.
 */
const Z = (x: number, y: number, size: number) => line(`M${x} ${y}h${size}l${-size} ${size}h${size}`, '#C9C4F0', 4.5);

/** Somebody sleeps in it. */
const mailbox = (who: string): string =>
  solid(box(-70, -118, 140, 96, 26, ['#FF7A6A', '#C8304A']) + box(-8, -24, 16, 26, 4, '#8A5634'), box(-48, -100, 96, 58, 12, '#5A1428'), { border: 3.6, light: 'litHead' }) +
  group(`<clipPath id="letters"><path d="M-80 -120H80V58H-80Z"/></clipPath><g clip-path="url(#letters)">${group(figure(who, { mood: 'closed', mouth: 'ow' }), { y: 66, scale: 0.86 })}</g>`, { y: -104 }) +
  path('M-70 -46H70V-40Q70 -22 44 -22H-44Q-70 -22 -70 -40Z', '#D9405A') + Z(62, -150, 15) + Z(84, -178, 11);

export function idler(who: string, beside: string): Picture {
  // A name that is neither the bowl nor a known icon gives an empty string, so the figure then
  // waits alone.
  const company = beside === 'bowl' ? bowl : hasThing(beside) ? outlined(beside, 84) : '';
  // The mailbox replaces the whole scene and leaves company aside. Its clip ends at 58, moved up
  // by 104 to -46, exactly where the lip starts.
  const scene = beside === 'mailbox'
    ? mailbox(who)
    : group(figure(who, { mood: 'calm', mouth: 'ow' }), { x: -34, scale: 1.2 }) + group(company, { x: 78, y: -42, scale: 0.94 });
  // The ground line lies at 212 of 230, which leaves room for the shadow's lower half of 14.
  return { width: 300, height: 230, body: group(oval(0, 0, 128, 14, '#150E2E', 'opacity="0.22"') + scene, { x: 150, y: 212 }) };
}
