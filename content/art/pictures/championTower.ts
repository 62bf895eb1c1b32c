/*
 * Draws a tower in pieces meant for stacking: base, floors, ladder and top, with a basket, a
 * stamp, a moon and two skies around them. `floor` does most of the work and has two looks, a lit
 * room or a grey one with closed shutters, chosen by one flag that also recolours wall, roof and
 * lanterns. The pieces share `WIDTH` and `HEIGHT`, so a change to either affects several pictures,
 * while most coordinates inside them are fixed numbers that would not follow.
 */
import { solid } from '#content/art/draw/finish';
import { emblem } from '#content/art/draw/icons';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, each, glow, group, line, oval, path, ring, type Fill } from '#content/art/draw/shapes';

/** A tower of doll's-house rooms, one tenant in each. Whoever has lost his floor keeps the shutters closed. */

const [WIDTH, HEIGHT] = [600, 196];
/**
 * The cord of the lanterns.
 */
const DARK = '#3B2236';

/**
 * The lower edge reaches from 10 to 590 and so juts out beyond the walls, which stand between 44
 * and 556. The tile lines and the eaves board are handed over as details on top of the roof's
 * shape.
 */
const roof = (fill: Fill, edge: string): string =>
  solid(
    path('M10 44Q40 40 56 8H544Q560 40 590 44L584 54H16Z', fill),
    each([[100], [144], [188], [232], [276], [320], [364], [408], [452], [496]], (x) => line(`M${x} 12L${x - 8} 44`, '#000000', 3, 'opacity="0.18"')) + box(16, 44, 568, 9, 4, edge),
    { border: 4 },
  );
/**
 * The cord ends at 62, exactly where the oval begins: 80 - 18. At x = 30 and 570 the lanterns hang
 * below the jutting eaves, beside the walls.
 */
const lantern = (x: number, color: string): string => line(`M${x} 52V62`, DARK, 3) + solid(oval(x, 80, 15, 18, color), line(`M${x - 5} 66V94M${x + 5} 66V94`, '#FFFFFF', 2, 'opacity="0.35"'), { border: 3 });

/**
 * A faint wallpaper pattern, made once and used in open and closed rooms alike; all four paws lie
 * within the room's box of 136 to 532.
 */
const paws = each([[190, 90], [270, 140], [380, 84], [470, 150]], (x, y) => emblem('paw', x, y, 24, '#FFFFFF', 'opacity="0.08"'));

/** `wall`: what is to be seen of the house at both sides of the room. */
function floor(room: Fill, isPassed: boolean): Picture {
  // A passed floor loses its colour: wall, room, floorboard, roof and lanterns each switch to a
  // greyish tone on the same flag.
  const wall: Fill = isPassed ? ['#8C84A8', '#6E6890'] : ['#9A74D6', '#7450B0'];
  // Two leaves, from 176 to 274 and from 280 to 378, with a gap of 6 between them. The slats are
  // 74 wide on a leaf of 98, which leaves a frame of 12 at either side.
  const shutters = each([[226], [330]], (x) =>
    solid(box(x - 50, 74, 98, 106, 8, ['#A8A2C0', '#857EA4']), each([[90], [108], [126], [144], [162]], (y) => box(x - 38, y, 74, 8, 4, '#5E587C', 'opacity="0.6"')), { border: 3 }));
  // The order matters: the roof comes after wall and room because it covers the wall's upper edge
  // at 44. The shutters take the place of the room's glow, so a floor shows one or the other.
  // `room` is ignored on a passed floor, which is why the calls below may hand in an empty string.
  return {
    width: WIDTH,
    height: HEIGHT,
    body: solid(box(44, 44, 512, 152, 4, wall), '', { border: 4 }) + box(136, 54, 396, 136, 4, isPassed ? ['#75708F', '#5A5678'] : room) + paws + (isPassed ? shutters : glow(280, 120, 110, '#FFF0C0', 0.5)) +
      box(136, 184, 396, 8, 2, isPassed ? '#4E4A68' : '#5A2E1E') + (isPassed ? roof(['#A89CB8', '#7C7294'], '#C8C0D4') : roof(['#F2685A', '#D03A44', '#A82436'], '#FFC45A')) +
      lantern(30, isPassed ? '#A8A2B8' : '#FFC45A') + lantern(570, isPassed ? '#A8A2B8' : '#FFC45A'),
  };
}

/**
 * The side poles are painted after the rungs and cover their ends. They start 4 above the picture
 * and end 4 below it, which keeps their cross borders out of sight, so ladders can be set on top
 * of each other without a line at the joint.
 */
const ladder: Picture = {
  width: 100,
  height: HEIGHT,
  body: each([[20], [68], [116], [164]], (y) => solid(box(12, y, 76, 10, 3, ['#F0C080', '#C88A48']), '', { border: 2.5 })) +
    each([[12], [78]], (x) => solid(box(x, -4, 12, HEIGHT + 8, 0, ['#F0B870', '#C88A48']), '', { border: 2.5 })) + line(`M50 0V${HEIGHT}`, '#FFF1D2', 4, 'opacity="0.8"'),
};

/**
 * The rim is painted after the wickerwork and hides the upper ends of its lines.
 */
const basket: Picture = {
  width: 130,
  height: 70,
  body: solid(path('M8 10H122L110 62H20Z', ['#F0B45E', '#C47A2E']), line('M36 14L40 58M65 14V58M94 14L90 58', '#7A4312', 4, 'opacity="0.5"') + box(4, 4, 122, 14, 7, '#E8A048'), { border: 4 }),
};

/**
 * As large as a floor, though only the strip from 160 to 192 is painted; the rest stays
 * transparent.
 */
const cap: Picture = {
  width: WIDTH,
  height: HEIGHT,
  body: solid(path('M196 160H404L424 192H176Z', ['#FFD27A', '#E8A03A']), box(196, 160, 208, 8, 2, '#FFF0B8'), { border: 4 }),
};

/**
 * The door follows the bricks because some of them reach into its place: the one at 190 ends at
 * 274, while the door begins at 250.
 */
const base: Picture = {
  width: WIDTH,
  height: HEIGHT,
  body: solid(path('M36 0H564L590 150H10Z', ['#8A80B8', '#5E5490']), each([[70, 24], [190, 24], [320, 24], [440, 24], [60, 70], [150, 70], [270, 70], [400, 70], [490, 70], [80, 116], [210, 116], [350, 116], [450, 116]],
    (x, y) => box(x, y, 84, 30, 8, '#FFFFFF', 'opacity="0.12"')), { border: 5 }) + solid(path('M250 150V70Q300 10 350 70V150Z', ['#5A3A2A', '#3A221C']), ring(336, 100, 5, '#FFD27A', 4), { border: 5 }),
};

/**
 * The dashed ring runs 8 units inside the edge of the disc, like a seam.
 */
const stamp: Picture = {
  width: 96,
  height: 96,
  body: solid(disc(48, 48, 42, ['#8CE070', '#3F9F3A']), ring(48, 48, 34, '#FFFFFF', 3, 'stroke-dasharray="6 5"') + emblem('paw', 48, 50, 46, '#FFFFFF'), { border: 4 }),
};

/**
 * The glow nearly fills the picture, and the disc of 150 is painted over its middle. All craters
 * lie inside the disc.
 */
const moon: Picture = {
  width: 420,
  height: 420,
  body: glow(210, 210, 205, '#FFF3C8', 0.5) + disc(210, 210, 150, ['#FFF8DC', '#FFE9B4']) + each([[120, 150, 22], [250, 90, 14], [300, 250, 26], [150, 290, 12]], (x, y, r) => disc(x, y, r, '#F0D9A0', 'opacity="0.7"')),
};

/**
 * Drawn around its own origin, about 160 wide at size 1. The parts overlap in one colour, and the
 * opacity is given to the group instead of each part so that the overlaps don't stand out.
 */
const cloud = (x: number, y: number, size: number, opacity: number): string =>
  group(disc(0, 0, 40, '#D8D4FF') + disc(46, 10, 32, '#D8D4FF') + disc(-46, 12, 30, '#D8D4FF') + box(-80, 8, 160, 34, 17, '#D8D4FF'), { x, y, scale: size, opacity });
/** Between the two edges of the picture the town goes on. */
const house = (x: number, y: number, wall: string, light: string): string => path(`M${x - 8} ${y}L${x + 70} ${y - 44}L${x + 148} ${y}V800H${x - 8}Z`, wall) +
  each([[26, 24], [80, 24], [80, 70]], (right, down) => box(x + right, y + down, 20, 26, 4, light, 'opacity="0.85"'));
/**
 * Both skies have this blue as their ground. The gradient in the lower one begins with the same
 * blue at 200, so no edge shows there, and the two pictures meet in one colour.
 */
const sky = (body: string): Picture => ({ width: 960, height: 800, density: 1, body: box(0, 0, 960, 800, 0, '#4A4CB0') + body });

/**
 * The two passed floors are equal pictures under two names. In the lower sky the dark houses are
 * painted after the lighter ones and so stand in front; every house runs down to 800, and the last
 * box covers their feet.
 */
export const CHAMPION_TOWER: Record<string, Picture> = {
  'champion/new_ui/mainView/pt_img_weitongguan': floor(['#3E8FA8', '#2A6480'], false),
  'champion/new_ui/mainView/pt_img_weitongguan2': floor(['#C0506E', '#8A3050'], false),
  'champion/new_ui/mainView/pt_img_yitonguan1': floor('', true),
  'champion/new_ui/mainView/pt_img_yitonguan2': floor('', true),
  'champion/new_ui/mainView/ladder': ladder,
  'champion/new_ui/mainView/basket': basket,
  'champion/new_ui/mainView/top': cap,
  'champion/new_ui/mainView/base': base,
  'champion/new_ui/mainView/stamp': stamp,
  'champion/new_ui/mainView/moon': moon,
  'champion/new_ui/mainView/sky_top': sky(cloud(120, 160, 1, 0.5) + cloud(840, 330, 1.2, 0.45) + cloud(90, 580, 1.3, 0.4) + cloud(860, 720, 0.9, 0.5) + each([[260, 60], [520, 140], [700, 60], [360, 420], [640, 540], [480, 700]], (x, y) => disc(x, y, 3, '#FFFFFF', 'opacity="0.8"'))),
  'champion/new_ui/mainView/sky_bottom': sky(box(0, 200, 960, 600, 0, ['#4A4CB0', '#8A5AB4', '#D880A4']) + cloud(140, 180, 1.2, 0.45) + cloud(820, 300, 1, 0.5) +
    each([[-30, 560], [90, 520], [210, 570], [330, 540], [450, 580], [570, 545], [690, 575], [810, 515], [930, 560]], (x, y) => house(x, y, '#6A3F8E', '#FFC98A')) +
    each([[-70, 660], [80, 630], [230, 670], [390, 690], [560, 680], [710, 650], [850, 625], [890, 660]], (x, y) => house(x, y, '#3E2462', '#FFE0A0')) + box(0, 760, 960, 40, 0, '#2E1A4C')),
};
