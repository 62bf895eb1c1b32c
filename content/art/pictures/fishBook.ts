/*
 * Draws the fish book's screen: a plank jetty as the background, a puddle, the open book and the
 * small things lying on it, and one water pane for each quality. The large pieces are constants
 * built at load, while the panes come from a function that switches its whole colour set for
 * quality 0, the fish not yet known. Outline, water surface and clip of a pane all come from the
 * same two size constants. The exported record joins the fixed pieces with panes generated from
 * the QUALITIES list.
 */
import { INK, solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { across, box, disc, line, oval, path, radiant, star, within } from '#content/art/draw/shapes';
import { HEIGHT, WIDTH } from '#content/art/scenes/air';
import { times } from '#content/art/scenes/chance';
import { QUALITIES } from '#content/art/ui/palette';

/** The fish book was in the water: its pictures still hold some. */

const PLANKS = [['#8A6468', '#6E4C58'], ['#805860', '#674654'], ['#92696A', '#75515A']];
/**
 * Planks are 66 high at a pitch of 70, so 4 of the dark ground show as a gap. The 23 of them reach
 * down to y 1608. Remainders scatter the grain without chance: plank 1 has its marks at x 170 and
 * 430, and every build gives the same picture. The light is painted last, over the wood.
 */
const jetty: Picture = {
  width: WIDTH, height: HEIGHT, density: 1,
  body: box(0, 0, WIDTH, HEIGHT, 0, '#4A3A52') + times(23, (i) => box(-10, i * 70 + 2, 740, 66, 5, PLANKS[i % 3]!) + line(`M${(i * 170) % 500} ${i * 70 + 24}h150M${(i * 230 + 200) % 560} ${i * 70 + 46}h110`, '#4A3448', 3, 'opacity="0.5"')) +
    oval(360, 60, 460, 190, radiant('#FFD890/0.6', '#FFD890/0.2/0.55', '#FFD890/0')),
};
/**
 * The water's path runs past the left side and below the height of 90, which keeps those parts of
 * its outline out of sight and leaves the wavy top edge. Each drop is drawn around 0,0 and then
 * moved and scaled, which scales its stroke too: 3 becomes 3.9 at 1.3.
 */
const puddle: Picture = {
  width: WIDTH, height: 90, density: 1.5,
  body: path('M-30 32Q60 2 170 20T420 18T640 10T760 32V96H-30Z', ['#8FE9F0', '#3FA0C0'], `stroke="${INK}" stroke-width="4"`) + line('M40 52H180M240 58H300M420 50H500', '#fff', 5, 'opacity="0.7"') +
    [[40, 34, 1.3], [250, 42, 1], [470, 36, 1.2], [696, 32, 1]].map(([x, y, scale]) => path(`M0 -16C8 -4 11 2 11 8A11 11 0 0 1 -11 8C-11 2 -8 -4 0 -16Z`, ['#FFFFFF', '#9FDCF0'], `stroke="${INK}" stroke-width="3" transform="translate(${x} ${y}) scale(${scale})"`)).join(''),
};

/** Stretches downwards only: its edges are bent. */
const TALL = 260;
const wet = (x: number, y: number, across_: number, down: number): string => oval(x, y, across_, down, '#7FC4D8', 'opacity="0.2"');
/**
 * The top curves come no lower than 46 and the control points of the lower ones begin at 260 - 62
 * = 198. Both bent edges thus fit into the insets of 60 and 70 and keep their form when the middle
 * is stretched. Cover, page edge and page are stacked from the outside in, and two mirrored shades
 * darken towards the fold at x 360.
 */
const book: Picture = {
  width: WIDTH, height: TALL, density: 1.5, insets: [20, 60, 20, 70],
  body: solid(path(`M-2 28Q190 -6 360 32Q530 -6 722 28V${TALL - 14}Q530 ${TALL - 44} 360 ${TALL - 8}Q190 ${TALL - 44} -2 ${TALL - 14}Z`, ['#E0566A', '#8E1F44']), '', { border: 5, light: 'litBig' }) +
    path(`M6 38Q190 10 360 46Q530 10 714 38V${TALL - 26}Q530 ${TALL - 54} 360 ${TALL - 18}Q190 ${TALL - 54} 6 ${TALL - 26}Z`, '#E8D0A0', `stroke="${INK}" stroke-width="3"`) +
    path(`M14 34Q190 6 360 42Q530 6 706 34V${TALL - 34}Q530 ${TALL - 62} 360 ${TALL - 26}Q190 ${TALL - 62} 14 ${TALL - 34}Z`, '#FFF3D6', `stroke="${INK}" stroke-width="3.600"`) +
    within('M16 30H704V230H16Z', wet(110, 80, 130, 40) + wet(640, 150, 120, 50)) + box(318, 44, 42, TALL - 74, 0, across('#8A5A3A/0', '#8A5A3A/0.34')) + box(360, 44, 42, TALL - 74, 0, across('#8A5A3A/0.34', '#8A5A3A/0')) + line(`M360 44V${TALL - 28}`, '#A8784A', 4),
};

const [PANE, DEEP] = [304, 150];
/**
 * A rectangle with corners of 14, used for the rim, the ground and the clip, so that these cannot
 * drift apart.
 */
const SHAPE = `M14 0H${PANE - 14}Q${PANE} 0 ${PANE} 14V${DEEP - 14}Q${PANE} ${DEEP} ${PANE - 14} ${DEEP}H14Q0 ${DEEP} 0 ${DEEP - 14}V14Q0 0 14 0Z`;
/**
 * Each round adds a crest and, through the mirrored t command, a trough. One round is 30.4 + 30.4
 * = 60.8 wide, and five make exactly 304, so the line ends on the right edge and can be closed
 * downwards into the body of water.
 */
const SURFACE = `M0 26${times(5, () => `q${PANE / 20} -9 ${PANE / 10} 0t${PANE / 10} 0`)}`;
/** Water stands in it; in the dark one somebody may swim. */
function pane(quality: number): Picture {
  // Quality 0 still needs an entry in QUALITIES, because its line colour is read below even though
  // the dark pane shows a fixed grey rim.
  const isKnown = quality > 0;
  const { line: rim } = QUALITIES[quality]!;
  // Shafts widen from 26 to 40 and lean left. They end at y 176, below the pane, and rely on the
  // clip to cut them off.
  const light = [0.2, 0.46, 0.74].map((at) => path(`M${PANE * at} 26h26l-34 ${DEEP}h-40Z`, '#fff', 'opacity="0.14"')).join('');
  // The scale changes only the upper part of a stalk and its thickness: at 1 it is 56 tall and 7
  // thick, at 0.6 it is 45.6 and 4.2.
  const weeds = [[16, 1], [PANE - 24, 0.8], [PANE - 44, 0.6]].map(([x, scale]) => line(`M${x} ${DEEP - 8}q-9 -16 0 -30t0 -${26 * scale!}`, isKnown ? '#3FA66A' : '#1F3C56', 7 * scale!)).join('');
  const sand = path(`M0 ${DEEP - 16}Q${PANE / 2} ${DEEP - 34} ${PANE} ${DEEP - 14}V${DEEP}H0Z`, isKnown ? '#F0D09A' : '#2A4560');
  // The margin of 10 on each side holds the ink stroke, which reaches 9 outwards. The coloured
  // stroke covers 5 of that and leaves 4 of ink; the filled shape then hides the inner halves of
  // both. Weeds come after the sand, in which they are rooted.
  return {
    width: PANE + 20, height: DEEP + 20,
    body: `<g transform="translate(10 10)">${path(SHAPE, 'none', `stroke="${INK}" stroke-width="18"`) + path(SHAPE, 'none', `stroke="${isKnown ? rim : '#C9D6E4'}" stroke-width="10"`) + path(SHAPE, isKnown ? ['#FFF3D0', '#FFE0B0'] : ['#5A7A94', '#3A5474']) +
      within(SHAPE, path(`${SURFACE}V${DEEP}H0Z`, isKnown ? ['#8FF0EA', '#3FB8CC', '#1F7FA8'] : ['#3F6C8A', '#24486A', '#163250']) + line(SURFACE, '#fff', 5, `opacity="${isKnown ? 0.9 : 0.35}"`) + (isKnown ? light : '') + sand + weeds)}</g>`,
  };
}
/** Torn tape with a name, and the ruler on which the longest one was measured. */
const tape = (fill: string): Picture => ({ width: 80, height: 44, insets: [16, 8, 16, 8], body: path('M2 2H78L71 12L78 22L71 32L78 42H8L2 32L8 22L2 12Z', fill, 'opacity="0.96"') });
/**
 * Even marks are 8 long and odd ones 5; they run from x 13 to 117.
 */
const ruler: Picture = { width: 130, height: 36, body: solid(box(3, 3, 124, 30, 6, ['#FFE98A', '#F0B030']), times(9, (i) => line(`M${13 + i * 13} 5v${i % 2 ? 5 : 8}`, '#8A5210', 2.2)), { border: 2.6 }) };
const count: Picture = { width: 64, height: 64, body: solid(path(star(32, 32, 28, 10, 0.86), ['#FF9A8A', '#E0344A']), '', { border: 2.8 }) };
const bubbles: Picture = { width: 60, height: 70, body: [[20, 50, 8], [36, 32, 6], [22, 16, 4]].map(([x, y, r]) => disc(x!, y!, r!, '#fff', 'fill-opacity="0.35" stroke="#fff" stroke-width="2"')).join('') };

/**
 * Panes follow the list by index, so pane_0 is the dark one, and a new quality gets its pane
 * without a change here.
 */
export const FISH_BOOK: Record<string, Picture> = {
  'fishing/new_ui/book/jetty': jetty,
  'fishing/new_ui/book/puddle': puddle,
  'fishing/new_ui/book/book': book,
  'fishing/new_ui/book/tape': tape('#FFE27A'),
  'fishing/new_ui/book/tape_unknown': tape('#C9D6E4'),
  'fishing/new_ui/book/ruler': ruler,
  'fishing/new_ui/book/count': count,
  'fishing/new_ui/book/bubbles': bubbles,
  ...Object.fromEntries(QUALITIES.map((_, quality) => [`fishing/new_ui/book/pane_${quality}`, pane(quality)])),
};
