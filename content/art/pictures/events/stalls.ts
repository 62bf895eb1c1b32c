/*
 * Draws a festival stall from a short description of its colours and of four things to hang up.
 * `stall` does all the work and paints from back to front: night sky, wall, light with its beams,
 * string and hangings, awning, then the counter. The middle stays free, with a lit stand on which
 * the best good can be shown. Shelves and their board are plain pictures, the same for all stalls.
 */
import { outlined } from '#content/art/draw/compose';
import { INK, solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, each, glow, line, oval, path, radiant, within } from '#content/art/draw/shapes';
import { beams } from '#content/art/pictures/choir';
import { between, times } from '#content/art/scenes/chance';

/** Stores of the festivals: each has its own awning, wall, and what hangs there. The best good stands in the light. */

type Store = { stripe: [string, string]; wall: [string, string, string]; hung: [string, string, string, string] };

const HEIGHT = 640;

function stall({ stripe, wall, hung }: Store): Picture {
  // Nine strips of 80 fill the width of 720. As even ones take the stall's colour, both ends of
  // the awning are coloured.
  const stripes = times(9, (i) => path(
    `M${i * 80} 96H${i * 80 + 80}V176Q${i * 80 + 40} 214 ${i * 80} 176Z`, i % 2 ? ['#FFF6E0', '#F2D8B0'] : stripe, `stroke="${INK}" stroke-width="3.4"`,
  ));
  // The order of `hung` is from left to right: two things on the left at 52 and 146, two on the
  // right at 574 and 666. Nothing hangs between, where the light is.
  const places: [x: number, icon: string][] = [[52, hung[0]], [146, hung[1]], [574, hung[2]], [666, hung[3]]];
  return {
    width: 720, height: HEIGHT, density: 1.5,
    body: box(0, 0, 720, 200, 0, ['#15164A', '#3A2C7C']) + times(30, (i) => disc(between(i, 3, 0, 720), between(i, 5, 0, 90), between(i, 7, 0.8, 2.4), '#fff', 'opacity="0.8"')) +
      box(0, 150, 720, 420, 0, wall) + oval(360, 360, 330, 250, radiant('#FFF6C8/1', '#FFD27A/0.6/0.5', '#FFB85A/0')) +
      within('M0 150H720V560H0Z', beams(360, 340, 16, 460, '#FFF3B8', 0.2)) + line('M0 236Q360 262 720 236', '#5A2A34', 5) +
      each(places, (x: number, icon: string) => glow(x, 290, 70, '#FF9A5A', 0.5) + line(`M${x} 244V262`, '#5A2A34', 4) + outlined(icon, 66, { x, y: 286 })) +
      stripes + box(0, 86, 720, 18, 0, ['#FFF0A0', '#FFC02E', '#E08A12'], `stroke="${INK}" stroke-width="3"`) +
      solid(oval(360, 514, 158, 26, ['#FFF3C0', '#F0A83A']) + box(202, 514, 316, 40, 0, '#C8742A'), oval(360, 514, 134, 19, '#FFFBE4'), { border: 4 }) +
      solid(box(-10, 546, 740, 38, 10, ['#FFD9A0', '#C8824A']), '', { border: 4 }) + box(0, 584, 720, 60, 0, '#8A4A3A'),
  };
}

/** The shelves below, as high as the screen may be. */
const shelves: Picture = { width: 720, height: 1100, body: box(0, 0, 720, 1100, 0, ['#8A4A3A', '#5E2E3A', '#3A1E3A']) };
/**
 * The board is wider than its picture by 4 on each side, so the outline of its ends falls outside
 * and it seems to run on.
 */
const board: Picture = { width: 720, height: 20, body: box(-4, 3, 728, 14, 0, ['#E0A060', '#9A5A34'], `stroke="${INK}" stroke-width="3"`) };

/**
 * Each stall ends below in the same brown with which the shelves begin, so the two join without a
 * seam; a change to one colour needs the other.
 */
export const STALLS: Record<string, Picture> = {
  'activity/new_ui/43/stall': stall({
    stripe: ['#3FC0B0', '#1F8088'], wall: ['#7A3A4C', '#B86A4A', '#E0A060'], hung: ['red-paper-lantern', 'folding-hand-fan', 'wind-chime', 'red-paper-lantern'],
  }),
  'activity/new_ui/28/stall': stall({
    stripe: ['#F2584A', '#B0263C'], wall: ['#5A2E5C', '#A84A50', '#F0A050'], hung: ['firecracker', 'red-envelope', 'folding-hand-fan', 'firecracker'],
  }),
  'activity/new_ui/2122/stall': stall({
    stripe: ['#F2A52E', '#C8661A'], wall: ['#2E4A6C', '#3F8A8E', '#A8D08A'], hung: ['pineapple', 'wind-chime', 'coconut', 'watermelon'],
  }),
  'activity/new_ui/43/shelves': shelves,
  'activity/new_ui/43/board': board,
};
