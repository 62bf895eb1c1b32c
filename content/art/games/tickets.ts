/*
 * Draws the choice of levels as a machine with a strip of tickets: the case, the pane over its
 * screen, the lip, the foot, and a mouse holding stubs. All tickets come from one function, which
 * takes its outline from slip and its look from a set of four colours. The mouse uses slip and the
 * colours of a passed level too, so its stubs match the tickets.
 */
import { shade } from '#content/art/draw/color';
import { under } from '#content/art/draw/compose';
import { INK, solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, glow, group, line, path, svg } from '#content/art/draw/shapes';
import { figureOf } from '#content/art/figures/cast';
import { frozen } from '#content/art/figures/Face';
import { posed } from '#content/art/figures/still';
import { times } from '#content/art/scenes/chance';

/** The machine prints the levels of a game as one strip of tickets. */

/** Scalloped at both ends. */
function slip(x: number, y: number, width: number, height: number): string {
  // As many bites as fit at about 22 each: a height of 92 gives 4, a height of 192 gives 9. A
  // height under 11 would give 0 and leave the slip without sides.
  const count = Math.round(height / 22);
  // Stretched to fill the height exactly, 23 for 92. Otherwise the left side would not come back
  // to the start.
  const step = height / count;
  // Goes down the right side and up the left, and both sides bend inwards by their curve, so the
  // slip is never wider than width.
  return svg`M${x} ${y}H${x + width}` + times(count, () => svg`q-9 ${step / 2} 0 ${step}`) + `H${x}` + times(count, () => svg`q9 ${-step / 2} 0 ${-step}`) + 'Z';
}

/**
 * The first two fill the paper, rim draws the inner frame, and dark the line to tear along.
 */
type Colors = readonly [top: string, low: string, rim: string, dark: string];
const NEXT: Colors = ['#FFF8C8', '#FFC94A', '#E8901A', '#6A2E08'];
const DONE: Colors = ['#E9FBE0', '#A8DCA0', '#4F9A55', '#1F4A2A'];
const LOCKED: Colors = ['#D3C4EC', '#A992D0', '#7A60A8', '#33205C'];

/** `stub`: what is torn off once the level has been passed. */
function ticket(width: number, height: number, [top, low, rim, dark]: Colors, stub = 0): Picture {
  // The extra 16 and 6 leave room for the outline around a slip that starts at 8, 3. A stub of 0
  // draws no line; 126 puts it there, counted from the edge of the picture.
  return {
    width: width + 16, height: height + 6, density: 1.5,
    body: solid(path(slip(8, 3, width, height), [top, low]),
      box(24, 12, width - 32, height - 18, 10, 'none', `stroke="${rim}" stroke-width="3"`) + (stub ? line(`M${stub} 9V${height - 3}`, dark, 4, 'stroke-dasharray="3 10" opacity="0.7"') : ''),
      { border: 3.6, light: 'litHead' }),
  };
}

/** Who tears them off keeps the stubs. */
const mouse: Picture = {
  width: 170, height: 190,
  body: group(frozen(posed(figureOf('hero_48'), { armF: -150, armB: 150 }, { mood: 'happy', mouth: 'laugh' })), { x: 84, y: 184, scale: 0.94 }) +
    [[36, 62, -16], [126, 56, 10]].map(([x, y, turn]) => group(solid(path(slip(-24, -30, 48, 60), [DONE[0], DONE[1]]), line('M-11 1L-3 10L13 -9', DONE[3], 7), { border: 3.4 }), { x, y, turn })).join(''),
};

const [WIDE, TALL] = [640, 500];
/** Its screen is cut out of what lies behind. */
const machine: Picture = {
  width: WIDE, height: TALL, density: 1.5,
  body: glow(320, 240, 310, '#8AF0E0', 0.4) + solid(box(12, 10, 616, 484, 46, ['#8AECD6', '#3FBFB4', '#1F8A92']), line('M60 24H580', '#fff', 6, 'opacity="0.7"'), { border: 5, light: 'litBig' }) + box(38, 48, 564, 348, 36, '#1A1038'),
};
/**
 * As large as the dark screen of the machine, and meant for the same spot at 38, 48. The even-odd
 * rule turns the second outline into a hole of 544 by 328. A wide screen picture of 546 by 330,
 * set in the middle, reaches 1 under the frame on each side.
 */
const pane: Picture = {
  width: 564, height: 348, density: 1.5,
  body: path('M36 0H528Q564 0 564 36V312Q564 348 528 348H36Q0 348 0 312V36Q0 0 36 0ZM40 10Q10 10 10 40V308Q10 338 40 338H524Q554 338 554 308V40Q554 10 524 10Z', '#1A1038', 'fill-rule="evenodd"') + path('M22 46Q22 22 46 22H176L48 320H22Z', '#fff', 'opacity="0.12"'),
};
/** The tickets come out below its lip. */
const lip: Picture = {
  width: 700, height: 52, density: 1.5,
  body: box(14, 22, 672, 26, 12, '#0A1030', 'opacity="0.7"') + solid(box(18, 5, 664, 30, 15, ['#2FA9A8', '#0E5A66']), line('M40 12H660', '#8AECD6', 4, 'opacity="0.7"'), { border: 4.4 }),
};
/**
 * Both bands end at 14, inside the inset of 20, so the middle has no detail that stretching could
 * spoil.
 */
const foot: Picture = {
  width: 16, height: 140, density: 1, insets: [4, 20, 4, 20],
  body: box(0, 0, 16, 140, 0, ['#1F7A86', '#0E4A5E']) + box(0, 0, 16, 7, 0, INK) + box(0, 10, 16, 4, 0, shade('#8AECD6', -0.2)),
};

/**
 * A passed ticket is 120 narrower than the others, about as much as lies left of their line at
 * 126: its stub is gone.
 */
export const TICKETS = under('gameHall/ui/levels/', {
  passed: ticket(512, 92, DONE), next: ticket(632, 192, NEXT, 126), locked: ticket(632, 100, LOCKED, 126), mouse, machine, pane, lip, foot,
});
