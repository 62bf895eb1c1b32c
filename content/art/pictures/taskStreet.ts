/*
 * Draws two evening streets, the lamps, rope and wheel that belong in front of them, and the
 * tickets of the task list. Each helper takes colours and returns a finished Picture, so the
 * variants share one geometry and differ in paint alone. Everything is built when the module loads
 * and gathered into one record under two path prefixes.
 */
import { alone, stamp, under } from '#content/art/draw/compose';
import { solid } from '#content/art/draw/finish';
import { thing } from '#content/art/draw/icons';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, glow, group, line, oval, path, svg, within, type Fill } from '#content/art/draw/shapes';
import { HORIZON, hazy, sky, WIDTH, type Air } from '#content/art/scenes/air';
import { skyline } from '#content/art/scenes/skylines';

/** Whoever is busy lights the lamps of this street: a hamster's wheel feeds them. */

/** Of the street from its sky to the pavement; the list covers the rest. */
const [HEIGHT, KERB] = [620, 560];
const POST = '#4A3A6A';

/**
 * Both streets share one skyline; air, roofs, windows and paving are the parts that change.
 */
function street(air: Air, roofs: [string, string], windows: string, paving: [string, string]): Picture {
  const town = sky(air) + hazy(skyline({ kind: 'roofs', foot: 640, height: 190, colors: roofs, accent: windows }, 17), 1.2);
  // Moving the town by KERB - HORIZON puts its horizon on the kerb. The paving is painted after it
  // and hides what hangs below 560; it runs to 640, 20 past the picture's lower edge, so no gap
  // can show there.
  const body = group(town, { y: KERB - HORIZON }) + box(0, KERB, WIDTH, 80, 0, paving) + box(0, KERB - 4, WIDTH, 8, 0, '#D9E2FF', 'opacity="0.7"');
  return { width: WIDTH, height: HEIGHT, density: 1.5, body };
}

/**
 * Used twice by lamp, once to paint the glass and once to clip the flame and the streak of light,
 * so both keep the same edge. The origin is the middle of its foot.
 */
const GLASS = 'M-34 0L-44 -84H44L34 0Z';

/** Its light reaches further than its glass. */
function lamp(glass: Fill, roof: string, inside: string, isLit: boolean): Picture {
  // The glow comes first and so stays behind the glass. With the shift below, its centre is at
  // 105, -36 + 141 = 105, the middle of the 210 square, and its radius of 104 just fits.
  const body = (isLit ? glow(0, -36, 104, '#FFD27A', 0.95) : '') +
    solid(path(GLASS, glass), within(GLASS, inside) + line('M-30 -70L-24 -16', '#fff', 5, 'opacity="0.5"')) +
    solid(path('M-54 -80Q0 -96 54 -80L0 -124Z', roof) + box(-38, -4, 76, 12, 5, POST));
  // Dark and lit lamps have the same size and origin, so one can replace the other without a jump.
  return { width: 210, height: 210, body: group(body, { x: 105, y: 141 }) };
}

const post: Picture = { width: 48, height: 200, body: group(solid(box(-6, 0, 12, 188, 4, POST) + box(-20, 176, 40, 14, 6, POST)), { x: 24, y: 4 }) };

/** From the wheel to the last lamp, with a knot at each post. */
const [SPAN, LAMPS] = [116, 5];
/**
 * Each span is one curve from knot to knot: the first runs from 4 to 120 with its control point at
 * 62, 52. A quadratic curve reaches only halfway to that point, so the rope sags from 14 to 33,
 * well inside the height of 48. The last knot is at 584, which leaves 4 units in a width of 588.
 */
const rope = `M4 14${Array.from({ length: LAMPS }, (_, i) => svg`Q${4 + (i + 0.5) * SPAN} 52 ${4 + (i + 1) * SPAN} 14`).join('')}`;
/**
 * The light goes under both strokes, and the wide dark stroke under the coloured one, which leaves
 * a dark border of 2.75 on either side.
 */
const cable = (color: string, light: string): Picture =>
  ({ width: SPAN * LAMPS + 8, height: 48, body: light + line(rope, '#3B2236', 11) + line(rope, color, 5.5) });

function wheel(): Picture {
  // Ten spokes at 36 degrees close the circle. They end at 66, beneath the rim, which covers 61.5
  // to 78.5 and is painted later.
  const spokes = Array.from({ length: 10 }, (_, i) => line('M0 0V-66', '#8FA0D8', 4, `transform="rotate(${i * 36})"`)).join('');
  const rim = disc(0, 0, 70, 'none', 'stroke="#3B2236" stroke-width="17"') + disc(0, 0, 70, 'none', 'stroke="#B9C6F2" stroke-width="9"') +
    disc(0, 0, 70, 'none', 'stroke="#fff" stroke-width="3" stroke-dasharray="3 15"');
  return { width: 160, height: 160, body: group(spokes + disc(0, 0, 9, '#5A6AB0') + rim, { x: 80, y: 80 }) };
}

// --- tickets

const [BODY, STUB, TALL] = [548, 126, 110];
/**
 * Each tooth takes two steps, out to x + depth and back to x. The count of steps is therefore
 * even, and the torn edge ends exactly at x and to, where the outline goes on.
 */
const TEETH = 9;
/** Down one side, where the ticket tears. */
const torn = (x: number, depth: number, from: number, to: number): string =>
  Array.from({ length: TEETH * 2 }, (_, i) => svg`L${x + (i % 2 ? 0 : depth)} ${from + ((to - from) * (i + 1)) / (TEETH * 2)}`).join('');

/**
 * Needs three colours in the order light, dark, edge; the type does not check the count.
 */
function ticketPart(shape: string, width: number, [light, dark, edge]: readonly string[]): Picture {
  // The same shape in the edge colour, 3 units lower, gives the ticket its thickness.
  const body = group(path(shape, edge!), { y: 3 }) + path(shape, [light!, dark!], `stroke="${edge}" stroke-width="3" stroke-linejoin="round"`);
  return { width, height: TALL, body };
}

/**
 * The tear is walked upwards here and downwards on the stub, both with a depth of -8. The tips
 * therefore fall at the same heights, and a tooth of this part meets a notch of the stub. Change
 * TEETH, the depth or the 3 and TALL - 6 for both or they no longer fit.
 */
const right = (colors: readonly string[]): Picture =>
  ticketPart(`M12 3H${BODY - 22}Q${BODY - 2} 3 ${BODY - 2} 23V${TALL - 26}Q${BODY - 2} ${TALL - 6} ${BODY - 22} ${TALL - 6}H12${torn(12, -8, TALL - 6, 3)}Z`, BODY, colors);
const stub = (colors: readonly string[]): Picture =>
  ticketPart(`M22 3H${STUB - 4}${torn(STUB - 4, -8, 3, TALL - 6)}H22Q2 ${TALL - 6} 2 ${TALL - 26}V23Q2 3 22 3Z`, STUB, colors);

const PAPER = ['#FFFDF4', '#FFEFD0', '#D9A66A'];
const GOLDEN = ['#FFF9C8', '#FFDC6E', '#C98A1E'];

export const TASK_STREET: Record<string, Picture> = {
  ...under('task/new_ui/street/', {
    daily: street(
      { colors: ['#1E2A86', '#4A4FC0', '#B58AD8', '#FFC0A8'], lamp: 'none', light: '#FFD9B0', stars: true, clouds: 0.12 },
      ['#6A64C4', '#9A80C8'], '#FFE9A0', ['#8A9AD8', '#5A6AB0'],
    ),
    weekly: street(
      { colors: ['#5A3AA8', '#C85E9C', '#FF9A72', '#FFE0A0'], lamp: 'none', light: '#FFF0B8', stars: true, clouds: 0.4 },
      ['#A8588F', '#E08A7A'], '#FFF3B0', ['#C98AA8', '#8A4A86'],
    ),
    lamp_dark: lamp(['#6A70B8', '#4A4F98'], '#7A4A7E', '', false),
    lamp_lit: lamp(['#FFFBE0', '#FFC24A'], '#E8483E', '', true),
    lamp_burning: lamp(['#FFFBE0', '#FFC24A'], '#E8483E', thing('fire', 0, -38, 62), true),
    post,
    cable: cable('#5A5E9E', ''),
    cable_lit: cable('#FFE27A', line(rope, '#FFD27A', 20, 'opacity="0.3"')),
    wheel: wheel(),
    /** The last ticket vanishes below the button. */
    fade: { width: 706, height: 150, density: 1, body: box(0, 0, 706, 150, 0, ['#F8D6A2/0', '#F8D6A2/1/0.45', '#F3C98E']) },
    shadow: { width: 120, height: 26, body: oval(60, 13, 58, 12, '#1A1030', 'opacity="0.35"') },
  }),
  ...under('task/new_ui/ui/', {
    renwu_img_list1: right(PAPER), renwu_img_list2: right(GOLDEN), stub_1: stub(PAPER), stub_2: stub(GOLDEN),
    stamp: stamp('flat-paw-print', '#C0392B', 100), grade: alone('sports-medal', 80),
  }),
};
