/*
 * Draws the things around the fishing itself: pier, tackle box, reel, gear, helpers and the view
 * from inside the bucket. Each picture is finished when the module loads and is handed out by name
 * through TACKLE_PICTURES. Most are independent of each other, but the reel and its rim share
 * their measures and have to fit when laid over one another. Gear and gleams come from lists,
 * whose keys or order make up their names.
 */
import { solid } from '#content/art/draw/finish';
import { thing } from '#content/art/draw/icons';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, glow, group, line, oval, path, radiant, ring, within, type Fill } from '#content/art/draw/shapes';
import { stream } from '#content/art/fishing/stream';
import { paw } from '#content/art/pictures/town';

/** The pier, the tackle box, and what lies in it. */

const DARK = '#3B2236';
const WOOD: Fill = ['#F2C488', '#C98046'];
const STEEL: Fill = ['#FFFFFF', '#B8C4DC', '#8A98B8'];
const GOLD: Fill = ['#FFF0A8', '#FFC83A', '#E0902A'];

/** Its upper edge lies 26 below the top of the picture. */
function pier(): Picture {
  // The posts start at 40 and are painted first, so the front board from 36 to 56 covers their
  // tops.
  const posts = solid([40, 150, 250].map((x) => box(x, 40, 26, 230, 6, ['#A86A3C', '#5A4A6A'])).join(''), '', { border: 3.4 });
  // The boards begin at -20 and stay left of the picture even after the shift by 4, so no end and
  // no outline shows on that side.
  const boards = solid(path('M-20 10H292L306 38H-20Z', WOOD) + box(-20, 36, 326, 20, 4, '#8A5030'),
    Array.from({ length: 6 }, (_, i) => line(`M${30 + i * 48} 12L${32 + i * 50} 36`, '#8A5030', 3, 'opacity="0.6"')).join(''), { border: 3.6 });
  return { width: 320, height: 290, density: 1.5, body: group(posts + boards, { x: 4, y: 6 }) };
}

/** It stretches sideways and downwards. */
const tackleBox: Picture = {
  width: 720, height: 420, density: 1.25,
  body: box(0, 8, 720, 440, 30, '#3A1418') + box(0, 2, 720, 440, 30, ['#E0584A', '#B03A44', '#7A2436']) + line('M30 8H690', '#FFC0A0', 5, 'opacity="0.8"') +
    box(12, 18, 470, 232, 22, '#5A1A2A') + box(16, 22, 462, 224, 19, ['#7A3038', '#5A1F30']) + line('M30 28H464', '#2A0F1A', 5, 'opacity="0.4"'),
};

/** The button is the reel; its rim is a picture of its own and runs down until the fish is out. */
const SIZE = 236;
/**
 * Centre of the reel. The rim has a smaller picture, so to lie concentric it has to be placed
 * MIDDLE - RADIUS = 26 in from the left and the top.
 */
const MIDDLE = SIZE / 2;
/**
 * Outer edge of the reel, from which its other rings are measured.
 */
const RADIUS = 92;
/**
 * The handle reaches 132 from the centre, more than the 118 there is to the edge, and fits only
 * because it is turned towards a corner. It comes first so that its foot lies behind the discs.
 * These leave a groove between the radii 72 and 87, in which the rim runs. The six dots are 1.0472
 * apart, a sixth of a turn in radians.
 */
const reel: Picture = {
  width: SIZE, height: SIZE, density: 2,
  body: glow(MIDDLE, MIDDLE, MIDDLE, '#FFD27A', 0.5) +
    group(solid(box(-11, -RADIUS - 24, 22, 50, 8, STEEL) + box(-26, -RADIUS - 40, 52, 28, 14, ['#FFE98A', '#F0902A']), '', { border: 4 }), { x: MIDDLE, y: MIDDLE, turn: -46 }) +
    disc(MIDDLE, MIDDLE + 8, RADIUS, '#5A2F08') + disc(MIDDLE, MIDDLE, RADIUS, DARK) + disc(MIDDLE, MIDDLE, RADIUS - 5, '#4A2A50') + disc(MIDDLE, MIDDLE, RADIUS - 20, DARK) +
    disc(MIDDLE, MIDDLE, RADIUS - 24, ['#FFE98A', '#FFB321']) +
    [0, 1, 2, 3, 4, 5].map((i) => disc(MIDDLE + Math.cos(i * 1.0472) * (RADIUS - 36), MIDDLE + Math.sin(i * 1.0472) * (RADIUS - 36), 5.6, '#B3621A', 'opacity="0.6"')).join('') +
    oval(MIDDLE, MIDDLE - 36, 42, 16, '#fff', 'opacity="0.35"'),
};
/**
 * A ring at radius 79.5 and 12 wide covers 73.5 to 85.5 and leaves 1.5 free on both sides of the
 * groove in the reel. Changing the discs there means changing the 12.5 here.
 */
const rim: Picture = { width: RADIUS * 2, height: RADIUS * 2, density: 2, body: ring(RADIUS, RADIUS, RADIUS - 12.5, '#7CF56A', 12) };

/**
 * Drawn around 0, 0 and later moved to the middle of a picture of 90, so nothing may go further
 * out than 45. The keys end up in the picture names. The float uses one outline twice, once as its
 * body and once to clip the red half, and both copies have to stay the same.
 */
const GEAR: Record<string, string> = {
  rod: solid(line('M-30 34L28 -36', '#C98046', 9) + line('M-30 34L-14 14', '#3A7D6B', 15) + disc(-4, 18, 9, GOLD)) + line('M28 -36V4', '#fff', 3),
  line: solid(box(-31, -31, 62, 12, 6, '#C98046') + box(-31, 21, 62, 12, 6, '#C98046') + box(-22, -21, 44, 44, 4, '#7FE0FF'), line('M-21 -12L21 -6M-21 0L21 6M-21 12L21 18', '#2F7FB5', 4)),
  hook: solid(line('M8 -28V12A17 17 0 0 1 -26 9', '#D9E3F2', 10) + path('M-35 13L-26 -8L-15 12Z', '#D9E3F2') + disc(8, -32, 10, '#D9E3F2'), disc(8, -32, 4, DARK)),
  float: solid(line('M0 -42V38', '#8A5634', 6) + path('M0 -27C27 -20 27 14 0 27C-27 14 -27 -20 0 -27Z', '#fff'), within('M0 -27C27 -20 27 14 0 27C-27 14 -27 -20 0 -27Z', box(-32, -32, 64, 32, 0, '#F2483C') + box(-32, -2, 64, 6, 0, DARK))),
};

const bubble: Picture = { width: 40, height: 40, body: disc(20, 20, 17, '#E6FFF8', 'fill-opacity="0.25"') + ring(20, 20, 16, '#fff', 2.6, 'opacity="0.85"') + disc(14, 13, 4, '#fff') };

/** The round light in which somebody comes up out of the deep. */
const gleam = (color: string): Picture => ({
  width: 640, height: 640, density: 0.5,
  body: disc(320, 320, 320, radiant(`${color}/0.9`, `${color}/0.45/0.4`, `${color}/0.12/0.75`, `${color}/0`)),
});

/** Soap with a paw on it. */
const soap: Picture = {
  width: 120, height: 120, density: 2,
  body: group(solid(box(-46, -31, 92, 62, 23, ['#FFD0E4', '#FF8FBC']), box(-34, -20, 68, 40, 14, '#FFB3D2') + paw(0, 0, 30, '#E0568F'), { border: 3.6 }) +
    [[-40, -38, 12], [-20, -46, 8], [44, 30, 10]].map(([x, y, radius]) => disc(x!, y!, radius!, '#F4FBFF', 'stroke="#8ABEE8" stroke-width="2.4"')).join(''), { x: 60, y: 62, turn: -8 }),
};

const bucket: Picture = { width: 96, height: 96, density: 2, body: solid(thing('bucket', 48, 48, 84), '', { border: 1.3 }) };

/** The robot that minds the rod: asleep, and at work. */
const robot = (isAwake: boolean): Picture => ({
  width: 120, height: 120, density: 2,
  body: isAwake
    ? solid(thing('robot', 52, 66, 88), '', { border: 1.4 }) + line('M70 84L106 16', DARK, 9) + line('M70 84L106 16', '#E0A04A', 5) + line('M106 16V62', '#fff', 2.6) + disc(106, 66, 7, '#F2483C', 'stroke="#3B2236" stroke-width="2.4"')
    : `<g opacity="0.85">${solid(thing('robot', 56, 66, 88), '', { border: 1.4 })}</g>` + line('M78 20H94L78 36H94M98 6H110L98 18H110', '#BFE4FF', 4.6),
});

/** A look up out of the bucket: its rim, the stars above, and the water in which one swims. */
function inside(): Picture {
  // The edge rises from 300 at the sides to 210 in the middle, half way to its control point. The
  // sides and the bottom go beyond the picture so that their stroke is not seen there.
  const rim = 'M-60 300Q360 120 780 300V1700H-60Z';
  // The lines stand 92 apart above and 76 apart below, which makes the bucket narrow towards its
  // bottom. They start at 230, partly above the edge, and rely on being clipped to it.
  const staves = Array.from({ length: 9 }, (_, i) => line(`M${i * 92 - 10} 230L${60 + i * 76} 1600`, '#1A4A7A', 5, 'opacity="0.35"')).join('');
  // Sky, moon and stars come first, and the bucket then covers what hangs below its edge. The
  // stars are spread by remainders instead of chance: number 6 lands at 822 % 720 = 102 and 426 %
  // 260 = 166. The water is partly clear, so the staves still show through it.
  return {
    width: 720, height: 1600, density: 1,
    body: box(0, 0, 720, 420, 0, ['#14184A', '#3F3F9E', '#9A5FB8']) + glow(560, 130, 190, '#FFF0B8', 0.8) + disc(560, 130, 46, '#FFF8DC') + Array.from({ length: 26 }, (_, i) => disc((i * 137) % 720, (i * 71) % 260, 1 + (i % 3) * 0.7, '#fff', 'opacity="0.8"')).join('') +
      path(rim, ['#4FA0E8', '#2A6AB8', '#1F4A8A', '#14305F'], 'stroke="#3B2236" stroke-width="10"') + within(rim, staves) + line('M-60 312Q360 132 780 312', '#BFE4FF', 12, 'opacity="0.7"') +
      path('M-20 470Q100 440 220 470T460 470T740 466V1600H-20Z', ['#7FE6E0/0.75', '#2F8FC0/0.8', '#1A4A8A/0.9']) + line('M-20 470Q100 440 220 470T460 470T740 466', '#F2FFFB', 7) +
      [90, 260, 430, 590].map((x) => path(`M${x} 470h60L${x - 50} 1500h-110Z`, ['#E6FFF8/0.26', '#E6FFF8/0'])).join(''),
  };
}

/**
 * pier and inside run here, once. The first robot picture is the sleeping one, the second the one
 * at work. Gleams are numbered from 1 in the order of their colours, so a new colour belongs at
 * the end.
 */
export const TACKLE_PICTURES: Record<string, Picture> = {
  'shuzhi/item_soap': soap,
  'fishing/new_ui/pier': pier(),
  'fishing/new_ui/tackle_box': tackleBox,
  'fishing/new_ui/reel': reel,
  'fishing/new_ui/reel_rim': rim,
  'fishing/new_ui/bubble': bubble,
  'fishing/new_ui/stream': stream,
  'fishing/new_ui/bucket': bucket,
  'fishing/new_ui/bucket_inside': inside(),
  'fishing/new_ui/dy_btn_tuoguan1': robot(false),
  'fishing/new_ui/dy_btn_tuoguan2': robot(true),
  ...Object.fromEntries(Object.entries(GEAR).map(([name, body]) => [`fishing/new_ui/gear_${name}`, { width: 90, height: 90, density: 2, body: group(body, { x: 45, y: 45 }) }])),
  ...Object.fromEntries(['#FFFFFF', '#8FF07A', '#6FD0FF', '#D98AFF', '#FFB84A', '#FF7A7A'].map((color, index) => [`fishing/new_ui/gleam_${index + 1}`, gleam(color)])),
};
