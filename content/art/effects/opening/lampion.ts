/*
 * Draws the paper lantern in two states from one shape, burning with a glow or dark without it. As
 * the outlines agree, one can lie exactly over the other.
 */
import { shade } from '#content/art/draw/color';
import { solid } from '#content/art/draw/finish';
import { box, glow, line, oval, type Fill } from '#content/art/draw/shapes';
import type { Part } from '#content/art/models/Part';

const PAPER = ['#F2483C', '#FF9A2B', '#FFC23A', '#FF6F91'];
const GOLD: Fill = ['#FFF0A0', '#FFC02E', '#E08A12'];

const lantern = (paper: Fill, gold: Fill, gleam: string): string =>
  solid(oval(0, 0, 26, 23, paper) + box(-10, -29, 20, 8, 3, gold) + box(-10, 21, 20, 8, 3, gold), oval(0, 0, 11, 23, gleam, 'opacity="0.55"')) +
  line('M0 30V44', '#FFD76A', 3);

/** One of the town's paper lanterns, burning in its own colour. */
export function burning(index: number): Part {
  // The index wraps round the four papers, so lantern 5 has the colour of lantern 1; it must be a
  // whole number from 0 up.
  const color = PAPER[index % PAPER.length]!;
  return { area: [-76, -76, 152, 152], body: glow(0, 0, 74, '#FFB45A', 0.75) + lantern([shade(color, 0.5), color], GOLD, '#FFF6C8') };
}

export const dark: Part = { area: [-32, -36, 64, 84], body: lantern(['#6A64A8', '#45407E'], ['#8A84B8', '#5A5590'], '#8A84C8') };
