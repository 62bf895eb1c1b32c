/*
 * Draws the winding stream that ties the six postcards together. PLACES gives the turning points,
 * COURSE runs one curve through them, and stream strokes that curve five times, from a wide dark
 * bank to thin dashed ripples, before it sets the figures on top.
 */
import { solid } from '#content/art/draw/finish';
import { thing } from '#content/art/draw/icons';
import type { Picture } from '#content/art/draw/Picture';
import { each, line, oval } from '#content/art/draw/shapes';

/** The stream that leads from postcard to postcard: they hang left and right by turns, a step below each other. */

const [LEFT, RIGHT, FIRST, STEP, BEND] = [157, 434, 150, 220, 120];
/**
 * Gives 157, 150, then 434, 370, then 157, 590 and so on down to y 1250.
 */
const PLACES = Array.from({ length: 6 }, (_, index) => ({ x: index % 2 ? RIGHT : LEFT, y: FIRST + index * STEP }));

/**
 * Both control points lie straight below the start and straight above the end, so each curve
 * arrives and leaves vertically and the joints have no kink. It begins at -80 and ends at 1480,
 * beyond the 1400 of the picture, which hides the ends of the stroke.
 */
const COURSE = `M${RIGHT} -80${PLACES.map(({ x, y }, index) => {
  const from = index ? PLACES[index - 1]! : { x: RIGHT, y: -80 };
  return `C${from.x} ${from.y + BEND} ${x} ${y - BEND} ${x} ${y}`;
}).join('')}V1480`;

/** What floats or sits where no postcard hangs. */
const BANKS: [name: string, x: number, y: number, size: number][] = [
  ['sailboat', 474, 176, 84], ['frog', 96, 384, 66], ['lotus', 172, 330, 50], ['duck', 486, 606, 72], ['anchor', 100, 822, 74], ['snowman', 492, 1044, 78], ['whale', 108, 1268, 92],
];

export const stream: Picture = {
  width: 590,
  height: 1400,
  body:
    line(COURSE, '#0E4A6E', 118, 'opacity="0.55"') + line(COURSE, '#2F8FC0', 96) + line(COURSE, '#55B9DC', 66, 'opacity="0.8"') +
    line(COURSE, '#DDF8FF', 4, 'stroke-dasharray="64 120 18 90" transform="translate(-16 0)" opacity="0.7"') +
    line(COURSE, '#DDF8FF', 4, 'stroke-dasharray="30 150 50 110" transform="translate(15 26)" opacity="0.7"') +
    each(BANKS, (name, x, y, size) => oval(x, y + size * 0.42, size * 0.6, size * 0.13, '#DDF8FF', 'opacity="0.45"') + solid(thing(name, x, y, size), '', { border: 2.4 })),
};
