/*
 * Builds SVG fragments as strings and joins them into pictures once, when the module loads; a
 * table hands them out by name. Small helpers return fragments, and whatever is joined later is
 * painted over what came before, so the order inside a body matters. Pieces that take their colour
 * elsewhere are drawn in greys, the others in fixed colours.
 */
import { INK, solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, each, glow, group, line, oval, path, star, svg, within } from '#content/art/draw/shapes';
import { figureOf } from '#content/art/figures/cast';
import { GOLD } from '#content/art/figures/colors';
import { head } from '#content/art/figures/head/head';
import { frozen } from '#content/art/figures/Face';
import type { Dressed } from '#content/art/figures/fighter';
import { HEIGHT, WIDTH } from '#content/art/scenes/air';
import { between, times } from '#content/art/scenes/chance';

/** The moose is the tree: tasks hang in his antlers, presents stand at his feet. */

const house = (x: number, width: number, height: number): string => {
  const y = 800;
  // Each window is a fifth of the house wide, and k + 0.1 puts the glow in its middle: for the
  // house 120 wide at x -30, the first pane starts at -6 and its glow sits at 6.
  const windows = [0.2, 0.58].map((k) => box(x + width * k, y - height + 34, width * 0.2, width * 0.26, 4, '#FFE08A') + glow(x + width * (k + 0.1), y - height + 50, 44, '#FFD98A', 0.6));
  return box(x, y - height, width, height, 0, ['#3A5FA8', '#4F86C0']) + windows.join('') +
    path(svg`M${x - 16} ${y - height + 10}Q${x + width * 0.3} ${y - height - 10} ${x + width / 2} ${y - height - 62}Q${x + width * 0.7} ${y - height - 10} ${x + width + 16} ${y - height + 10}Q${x + width * 0.8} ${y - height + 26} ${x + width * 0.62} ${y - height + 12}T${x + width * 0.3} ${y - height + 14}T${x - 16} ${y - height + 10}Z`, ['#FFFFFF', '#BFDFF5']);
};
const town: Picture = {
  width: WIDTH, height: HEIGHT, density: 1,
  body: box(0, 0, WIDTH, HEIGHT, 0, ['#10245E', '#1F4A8F', '#3F86B8', '#8FD0D9', '#8FD0D9']) +
    path('M-20 120Q160 20 340 130T740 90V230Q560 180 380 250T-20 240Z', ['#5AF0C0/0', '#5AF0C0/0.42', '#8A7AF0/0']) + glow(360, 430, 420, '#BFE9FF', 0.55) +
    each([[-30, 96, 120], [62, 84, 160], [600, 90, 150], [684, 90, 116]], house) + path(`M-20 800Q160 720 360 780T740 760V${HEIGHT}H-20Z`, ['#D9F2FF', '#A8D9F0', '#7FB8E0']) +
    times(100, (i) => disc(between(i, 1, 0, WIDTH), between(i, 2, 0, 1400), between(i, 3, 1.6, 5), '#fff', `opacity="${between(i, 4, 0.35, 0.9).toFixed(2)}"`)),
};

const SHOVEL = 'M36 46C92 40 126 12 130 -36C104 -84 92 -146 96 -228Q108 -198 132 -188Q136 -238 160 -276Q170 -232 192 -212Q206 -258 236 -288Q238 -238 254 -210Q274 -242 304 -262Q300 -216 304 -184Q322 -200 348 -206Q336 -170 334 -138Q344 -136 360 -126C340 -36 276 30 190 62C130 84 80 90 44 88Z';
/**
 * Counted from the root of the antler, with negative y going up. The order decides the colour:
 * lamps 0, 3, 6 and 9 take the first of three.
 */
const LIGHTS = [[104, 68], [160, 50], [214, 14], [206, -54], [140, -66], [140, -122], [204, -114], [264, -98], [312, -118], [276, -172], [206, -184]] as const;
/**
 * Drawn for the right side; a side of -1 mirrors it for the left, lamps included. The lamp at 104,
 * 68 thus hangs at 464, 590 and at 256, 590.
 */
const antler = (side: number): string => group(
  solid(path(SHOVEL, ['#DCA66C', '#B27A4A', '#80503A'], 'stroke="#B27A4A" stroke-width="9" stroke-linejoin="round"'),
    line('M160 -170V-226M228 -160L234 -236M286 -140L298 -206M310 -96L338 -120M112 -130L106 -186', '#6A3F28', 8, 'opacity="0.45"') +
      line('M60 56C120 50 150 10 160 -40C150 -90 130 -130 128 -170', '#F2CC96', 7, 'opacity="0.55"'), { border: 5, light: 'litBig' }) +
    line('M70 62C130 70 210 30 240 -24C190 -70 130 -50 116 -104C180 -150 250 -80 312 -106C330 -160 240 -196 160 -176', '#2F6A4A', 6) +
    LIGHTS.map(([x, y], i) => glow(x, y, 26, ['#FF8A6A', '#FFE27A', '#8FE0FF'][i % 3]!) + disc(x, y, 6.5, ['#FF9A8A', '#FFF0A0', '#BFF0FF'][i % 3]!, `stroke="${INK}" stroke-width="2"`)).join(''),
  { x: 360, y: 522, scaleX: side },
);
const SCARF = 'M196 716Q360 800 524 716L548 790Q360 880 172 790Z';
/**
 * Sixteen stitches, each 26 wide, join into one zigzag from x 152 to 568. The scarf spans only 172
 * to 548, so the row runs past both ends and has to be clipped.
 */
const knit = (y: number): string => times(16, (i) => line(`M${152 + i * 26} ${y}l13 14l13 -14`, '#FFF3D9', 6));
/**
 * Borrows a hero's face without his hat and what is behind his head. If the head of the look is no
 * object, the result is an empty string and the moose is painted without a face. The cast is
 * unchecked: a figure without a look would throw here.
 */
const bareHead = (): string => {
  const { look } = figureOf('hero_29') as Dressed;
  return typeof look.head === 'object' ? head({ ...look.head, behind: undefined, hat: undefined }, { mood: 'happy', mouth: 'grin' }) : '';
};
/**
 * The head follows the antlers and the scarf so that it lies over both. Star and glow share the
 * centre 360, 420 and have to move together.
 */
const moose: Picture = {
  width: WIDTH, height: HEIGHT, density: 1.25,
  body: solid(path(`M0 ${HEIGHT}C40 1010 170 760 270 650H450C550 760 680 1010 720 ${HEIGHT}Z`, ['#9A6A50', '#8A5644', '#6A4038']),
    path('M250 700Q360 780 470 700Q520 960 360 1110Q200 960 250 700Z', '#D9B08A', 'opacity="0.5"'), { border: 5, light: 'litBig' }) + antler(-1) + antler(1) +
    solid(path(SCARF, ['#F0485A', '#B01A3E']), within(SCARF, knit(752) + knit(782)), { border: 5, light: 'litHead' }) + group(frozen(bareHead()), { x: 360, y: 572, scale: 2.5 }) +
    glow(360, 420, 110, '#FFF0A0', 0.9) +
    solid(path(star(360, 420, 52, 5, 0.52, 0.1), ['#FFFBC8', '#FFC92E', '#F08A12'], 'stroke="#FFC83A" stroke-width="10" stroke-linejoin="round"'), disc(347, 403, 7, '#fff', 'opacity="0.9"'), { border: 4.5, light: 'litHead' }),
};

const snow: Picture = {
  width: WIDTH, height: 110, density: 1.5,
  body: path('M-20 44Q100 12 220 46T470 40T740 46V110H-20Z', ['#FFFFFF', '#CFEBF8']),
};

/** Balls, presents and the label come white: each task has the colour of its present. */
const NEUTRAL = ['#FFFFFF', '#EDEDED', '#B4B4B4'];
const ball: Picture = {
  width: 100, height: 100,
  body: solid(disc(50, 50, 43, NEUTRAL), line('M0 34Q50 48 100 34M0 72Q50 86 100 72', '#fff', 4, 'opacity="0.55"') + oval(33, 28, 11, 7, '#fff', 'opacity="0.9" transform="rotate(-34 33 28)"'), { border: 3.4, light: 'litHead' }),
};
const cap: Picture = { width: 40, height: 44, body: line('M20 2V24', '#FFE9B8', 4) + solid(box(8, 22, 24, 15, 4, GOLD), '', { border: 2.6 }) };

/**
 * The box of both presents, closed and opened. It takes the two darker greys of NEUTRAL and the
 * lids take the two lighter ones, so that the lid stands out from the box.
 */
const cube = solid(box(18, 62, 124, 92, 10, NEUTRAL.slice(1)), box(18, 72, 124, 12, 0, '#2A0F3A', 'opacity="0.22"'), { border: 4, light: 'litHead' });
const present: Picture = { width: 160, height: 160, body: cube + solid(box(8, 38, 144, 38, 9, NEUTRAL.slice(0, 2)), line('M20 46H56', '#fff', 5, 'opacity="0.6"'), { border: 4, light: 'litHead' }) };
/**
 * The lid is drawn round its own middle, so the turn of -13 degrees tilts it in place. The cube
 * comes last: it starts at y 62 and covers the lower ends of the dark opening, which reaches 64,
 * and of the paper, which reaches 68.
 */
const opened: Picture = {
  width: 160, height: 160,
  body: group(solid(box(-72, -19, 144, 38, 9, NEUTRAL.slice(0, 2)), '', { border: 4 }), { x: 74, y: 24, turn: -13, scale: 0.94 }) +
    solid(path('M18 64H142L150 50H10Z', '#5A5A5A'), '', { border: 4 }) + solid(path('M30 68L40 30L58 56L74 24L90 56L108 28L126 68Z', '#FFFFFF'), '', { border: 3 }) + cube,
};
const ribbon: Picture = {
  width: 160, height: 190,
  body: box(65, 68, 30, 116, 0, '#fff') + solid(path('M80 64C68 36 30 20 20 40C12 60 40 78 80 72C120 78 148 60 140 40C130 20 92 36 80 64Z', NEUTRAL) + box(68, 52, 24, 24, 9, '#fff'),
    line('M36 44Q56 48 68 60M124 44Q104 48 92 60', '#9A9A9A', 3.5), { border: 4 }),
};

const SHAPE = 'M6 66L92 4H456L542 66V222Q542 246 518 246H30Q6 246 6 222Z';
const label: Picture = { width: 548, height: 252, body: solid(path(SHAPE, NEUTRAL), '', { border: 5, light: 'litHead' }) };
/**
 * Same size as the label, so the two can be laid over each other without an offset. The stitching
 * keeps its own colour, apart from the grey label. The ring covers radius 11.5 to 18.5 and
 * overlaps the rim of the hole, whose radius is 13.
 */
const seam: Picture = {
  width: 548, height: 252,
  body: path('M20 72L98 16H450L528 72V216Q528 232 512 232H36Q20 232 20 216Z', 'none', 'stroke="#FFE3A0" stroke-width="3.500" stroke-dasharray="12 8"') +
    disc(274, 28, 13, INK) + disc(274, 28, 15, 'none', 'stroke="#FFD04A" stroke-width="7"'),
};
const string: Picture = { width: 60, height: 120, body: line('M18 4Q4 54 34 112', INK, 12) + line('M18 4Q4 54 34 112', '#FFE3A0', 6) };

export const MOOSE: Record<string, Picture> = {
  'activity/new_ui/346/town': town,
  'activity/new_ui/346/moose': moose,
  'activity/new_ui/346/snow': snow,
  'activity/new_ui/346/ball': ball,
  'activity/new_ui/346/cap': cap,
  'activity/new_ui/346/chosen': { width: 120, height: 120, body: disc(60, 60, 54, 'none', 'stroke="#FFF3B0" stroke-width="6" stroke-dasharray="12 8"') },
  'activity/new_ui/346/auto/bfly_icon_lb1': present,
  'activity/new_ui/346/auto/bfly_icon_lb2': opened,
  'activity/new_ui/346/ribbon': ribbon,
  'activity/new_ui/346/label': label,
  'activity/new_ui/346/seam': seam,
  'activity/new_ui/346/string': string,
};
