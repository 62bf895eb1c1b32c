/*
 * Draws a dressing screen: a night street, a wardrobe with its compartments, an open door for the
 * hero, and a closet panel with a lamp over each place. Each picture is a string of shapes in
 * painting order, with a size and, where it has to stretch, insets. The insets run left, top,
 * right, bottom and mark the margins that keep their shape while the middle grows. Larger pictures
 * come from functions that derive positions from a few measures. The table at the end files them
 * under two path prefixes and reuses the chalk outlines in both.
 */
import { solid } from '#content/art/draw/finish';
import { under } from '#content/art/draw/compose';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, glow, group, line, oval, path, radiant, star, within } from '#content/art/draw/shapes';
import { paw } from '#content/art/pictures/town';
import { cloud, hazy } from '#content/art/scenes/air';
import { garland } from '#content/art/scenes/borders';
import { times } from '#content/art/scenes/chance';
import { skyline } from '#content/art/scenes/skylines';

/** The wardrobe of the team: an open door for one of them, and lit compartments for what he wears. */

const WIDTH = 720;
const INK = '#3B2236';
/**
 * Light to dark. The door's frame and the closet's case both take it, so a change recolours the
 * two together.
 */
const WOOD = ['#8A5630', '#6A3F22'];
const BRASS = '#FFC24A';

/** The street over which the team looks; the wardrobe hides its lower half. High screens see the moon above the roofs. */
function street(): Picture {
  const height = 1760;
  // Both rows of houses stand on this line, far above the picture's end at 1760; below it there is
  // just the night gradient.
  const foot = 640;
  const night = box(0, 0, WIDTH, height, 0, ['#1A174A', '#3B2E7A', '#8A5A98', '#5A3A6A']);
  // Strides of 193 and 127 with a remainder scatter the stars without chance, so the sky is the
  // same on each build. Star 1 lands at x 193, y 187 with radius 1.7 and opacity 0.55. No star
  // lies below y 459, and the size repeats after three stars, the brightness after four.
  const stars = times(60, (i) => disc((i * 193) % WIDTH, 60 + ((i * 127) % 400), 1 + (i % 3) * 0.7, '#fff', `opacity="${0.4 + (i % 4) * 0.15}"`));
  const moon = glow(566, 300, 170, '#FFF0C8', 0.6) + disc(566, 300, 44, ['#FFF8DC', '#F6DFA4']) + disc(552, 290, 8, '#E6CF94', 'opacity="0.7"') + disc(578, 312, 11, '#E6CF94', 'opacity="0.7"');
  const clouds = group(cloud(150, 330, 0.9) + cloud(690, 380, 0.7) + cloud(330, 230, 0.6), { opacity: 0.28 });
  // The towers are given a height of 300 and the roofs 190 on the same foot. Since the roofs are
  // painted later, they cover the towers' lower part and leave the tops showing above.
  const far = hazy(skyline({ kind: 'towers', foot, height: 300, colors: ['#3A2E78', '#5A4490'], accent: '#FFC86A' }, 23), 2.2);
  const near = hazy(skyline({ kind: 'roofs', foot, height: 190, colors: ['#4A3A8A', '#7A5AA0'], accent: '#FFD36A' }, 11), 1.4);
  // Three garlands share their end points at x 240 and 480, so they hang as one chain. The outer
  // ends lie 30 beyond each side of the screen, where no loose end can be seen.
  const lamps = [[-30, 240], [240, 480], [480, 750]].map(([from, to]) => garland([from!, 452], [to!, 452], 30, 4, 0.7)).join('');
  return { width: WIDTH, height, density: 1, body: night + stars + moon + clouds + far + near + lamps };
}

/**
 * The boxes reach down to y 90 in a picture 80 high, which puts their lower edge outside: the
 * wardrobe has a rim above and at the sides but none at its foot. The highlight from x 26 to 54
 * spans the whole stretching middle, 30 to 50, and so grows with it.
 */
const cabinet: Picture = {
  width: 80, height: 80, insets: [30, 30, 30, 30],
  body: box(0, 0, 80, 90, 26, INK) + box(5, 5, 70, 85, 21, '#8F5C34') + box(9, 9, 62, 81, 17, '#7F4F2B') + line('M26 9H54', '#FFD9A0', 3, 'opacity="0.6"'),
};

/** A compartment: its ground stretches. */
const cell: Picture = {
  width: 60, height: 66, insets: [22, 22, 22, 26],
  body: box(0, 4, 60, 62, 18, '#3A2010') + box(0, 0, 60, 62, 18, INK) + box(4, 4, 52, 54, 14, ['#FFF6E0', '#FBE0B4']),
};

/** Light falls on whatever lies in it. */
const light: Picture = {
  width: 150, height: 112,
  body: path('M61 0L10 108H140L89 0Z', '#fff', 'opacity="0.34"') + oval(75, 100, 56, 8, '#3A1E2A', 'opacity="0.35"'),
};

/** The rim of a niche, over the colour of what lies in it. */
const window: Picture = {
  width: 60, height: 60, insets: [22, 22, 22, 8],
  body: path('M0 60V18Q0 0 18 0H42Q60 0 60 18V60H54V20Q54 6 41 6H19Q6 6 6 20V60Z', INK),
};

const strip: Picture = { width: 24, height: 34, insets: [8, 0, 8, 0], body: box(0, 0, 24, 34, 0, '#2E1420', 'opacity="0.84"') };

/** The open door, with the floor on which the hero stands. */
function door(): Picture {
  const [width, height] = [338, 528];
  const middle = width / 2;
  // Rises from 8 above the foot, with 8 left at each side. The radius of 161 is half the span from
  // x 8 to 330, so the arc is an exact half ellipse; with a height of 164 over y 172 its top also
  // ends at 8. Change 172 and 164 together to keep that margin.
  const arch = `M8 ${height - 8}V172A${middle - 8} 164 0 0 1 ${width - 8} 172V${height - 8}Z`;
  const planks = Array.from({ length: 8 }, (_, i) => box(i * 44, 0, 3, height, 0, '#1F3A6E', 'opacity="0.35"')).join('');
  // Each beam fills the first half of its twelfth of the circle: 15 degrees of light, then 15 of
  // gap. The first goes from 0 to 15 degrees, the second from 30 to 45. A length of 420 reaches
  // past the farthest corner of the arch, about 314 away, so the beams' outer ends never show.
  const beams = Array.from({ length: 12 }, (_, i) => {
    const [from, to] = [i, i + 0.5].map((step) => (step / 12) * Math.PI * 2);
    const at = (angle: number): string => `${Math.round(middle + Math.cos(angle) * 420)} ${Math.round(250 + Math.sin(angle) * 420)}`;
    return path(`M${middle} 250L${at(from!)}L${at(to!)}Z`, '#FFF3C4', 'opacity="0.14"');
  }).join('');
  // The joints between the boards are 44 apart at the back and 66 at the front, which makes the
  // floor recede. The middle one, at i 3, stays upright; the outermost run beyond the arch and are
  // clipped by it.
  const floor = box(0, height - 100, width, 100, 0, ['#D9965A', '#9A5E30']) + box(0, height - 102, width, 6, 0, '#FFD9A0') +
    Array.from({ length: 7 }, (_, i) => line(`M${middle + (i - 3) * 44} ${height - 94}L${middle + (i - 3) * 66} ${height}`, '#7A4520', 3, 'opacity="0.5"')).join('');
  // The floor comes last inside the arch, because planks, beams and glow all reach down into its
  // area and would otherwise lie on top of it.
  const room = within(arch, box(0, 0, width, height, 0, ['#2C4A8E', '#3F7FA8', '#7FC0B0']) + planks + beams +
    oval(middle, 262, 172, 232, radiant('#FFF6C8/0.95', '#FFE9A0/0.4/0.55', '#FFE9A0/0')) + floor);
  // This is filled, not hollow, so it has to be painted before the room or it would cover it.
  const frame = box(0, 0, width, height, 18, INK) + box(4, 4, width - 8, height - 8, 14, WOOD) + [34, width - 34].map((x) => paw(x, 34, 34, BRASS)).join('');
  const sparks = [[50, 160, 15], [width - 46, 128, 20], [width - 66, 170, 9]].map(([x, y, size]) => path(star(x!, y!, size!, 4, 0.25), '#fff')).join('');
  // The arch is stroked twice after the room: brass 6 wide, then ink 2 wide on the same line. That
  // leaves 2 of brass on each side of a dark groove and hides the clipped edge of the room.
  return {
    width, height, density: 1.5,
    body: frame + room + path(arch, 'none', `stroke="${BRASS}" stroke-width="6"`) + path(arch, 'none', `stroke="${INK}" stroke-width="2"`) + sparks,
  };
}

/** Nailed over a compartment that isn't open yet; they stretch sideways. */
function boards(): Picture {
  const [width, height] = [120, 260];
  // Nails sit 16 from each end, within the insets of 50, so they stay round when the middle 20 is
  // stretched. For y 18 the board covers 18 to 72 and its nails are at y 45.
  const plank = (y: number, color: [string, string]): string =>
    solid(box(3, y, width - 6, 54, 6, color), line(`M16 ${y + 17}H${width - 16}M24 ${y + 37}H${width - 24}`, '#6A3A1A', 3, 'opacity="0.4"') +
      [16, width - 16].map((x) => disc(x, y + 27, 5, '#FFE3B0') + disc(x, y + 27, 2, INK)).join(''), { border: 3 });
  const body = box(0, 0, width, height, 18, INK) + box(4, 4, width - 8, height - 8, 14, ['#3A2456', '#241540']) +
    plank(18, ['#C98A52', '#94592E']) + plank(103, ['#D0935A', '#9A6034']) + plank(186, ['#C98A52', '#94592E']);
  return { width, height, insets: [50, 0, 50, 0], body };
}

/** An empty place shows in chalk what belongs there. */
const chalk = (...strokes: string[]): Picture => ({
  width: 90, height: 90,
  body: group(strokes.map((stroke) => line(stroke, '#FFF8EA', 3.8, 'stroke-dasharray="9 6" opacity="0.95"')).join(''), { x: 45, y: 45 }),
});
/**
 * Drawn around the origin; chalk moves it to the middle of a 90 square, so strokes must keep
 * within 45 on every side.
 */
const bear = chalk(
  'M-17 -30A10 10 0 1 0 -30 -18M17 -30A10 10 0 1 1 30 -18M-26 -14A27 25 0 1 1 26 -14A27 25 0 1 1 -26 -14Z',
  'M-20 8Q-30 30 -14 38H14Q30 30 20 8M-20 14Q-38 14 -36 26Q-28 32 -22 26M20 14Q38 14 36 26Q28 32 22 26',
  'M-9 -18V-16M9 -18V-16M-5 -7Q0 -3 5 -7',
);
/**
 * Like the bear it is used twice: bare in the closet, and through empty in a niche of 160 by 108,
 * where the shift by 35 and 9 centres the 90 square.
 */
const lamp = chalk('M-9 -32A9 9 0 1 1 9 -32M-28 -18Q-12 -22 0 -32Q12 -22 28 -18Z', 'M-22 -16Q-30 4 -22 28H22Q30 4 22 -16M-28 30H28V38H-28Z', 'M0 -8Q14 8 6 20Q0 24 -6 20Q-14 8 0 -8Z');
/** In a dark niche. */
const empty = (outline: Picture): Picture => ({
  width: 160, height: 108, body: box(0, 0, 160, 108, 0, ['#5E3F2C', '#A67B58']) + group(outline.body, { x: 35, y: 9 }),
});

/** Two of them hold on to the upper edge of the wardrobe. */
const paws: Picture = {
  width: 108, height: 24,
  body: [14, 94].map((x) => group(solid(oval(0, 0, 11, 9, '#FFF3D9'), line('M-3 2V7M4 2V7', '#C99A6A', 2)), { x, y: 12 })).join(''),
};

/** Where clothes hang in the hero's closet, and where the things for its shelves lie. */
const HUNG = [58, 152, 246, 340];
/**
 * The shelf dividers at x 481 and 567 in closet are the midpoints between these places. Moving a
 * place means moving its dividers.
 */
const LAID = [438, 524, 610];
/** In the hero's panel: a lamp burns over each place. */
function closet(): Picture {
  const [width, height] = [668, 194];
  const niche = (x: number, room: number): string => box(x - 4, 14, room + 8, 166, 16, INK) + box(x, 18, room, 158, 12, ['#6A4122', '#8F5C34', '#C08A50']) + box(x, 160, room, 16, 6, ['#E0A868', '#A8713C']);
  // The cone widens from 24 at the lamp to 84 at the bottom. Places are 94 apart among the clothes
  // and 86 on the shelves, so neighbouring cones never overlap; closer places would show brighter
  // seams.
  const beam = (x: number): string => path(`M${x - 12} 22L${x - 42} 162H${x + 42}L${x + 12} 22Z`, ['#FFF3C4/0.5', '#FFE9A0/0.12']) + glow(x, 26, 30, '#FFE9A0', 0.8) + solid(path(`M${x - 13} 24Q${x} 8 ${x + 13} 24Z`, ['#FFF3C4', '#FFC24A']), '', { border: 2 });
  const rail = solid(box(26, 42, 348, 9, 4, ['#FFE9A0', '#C9822A']), '', { border: 2.2 });
  const shelves = [481, 567].map((x) => box(x - 3, 18, 6, 146, 0, ['#6A3F22', '#8A5630'])).join('');
  // Case, niches and dividers are laid down first, then the light that falls on them, and the rail
  // last so that it passes in front of the cones. The shift by 2 leaves room for the border at the
  // top.
  return {
    width, height,
    body: group(
      solid(box(4, 4, 660, 182, 22, WOOD), '', { border: 4 }) + niche(16, 376) + niche(400, 248) + shelves + [...HUNG, ...LAID].map(beam).join('') + rail,
      { y: 2 },
    ),
  };
}
/**
 * The hook's wire starts at 40, 24, exactly the peak of the wooden bar, and is painted first so
 * that the bar hides the joint.
 */
const hanger: Picture = {
  width: 80, height: 44,
  body: line('M40 24V16Q40 12 45 10Q50 6 45 2Q38 -1 35 5', '#8C97A8', 4) + solid(line('M8 40L40 24L72 40', '#C98A52', 8), '', { border: 2.2 }),
};
/**
 * The frame has no fill, so the glow shows inside it as well as around it.
 */
const chosen: Picture = { width: 124, height: 124, body: glow(62, 62, 62, '#FFD23E', 0.9) + box(7, 7, 110, 110, 24, 'none', 'stroke="#FFF3A0" stroke-width="6"') };

const spot: Picture = { width: 200, height: 200, density: 1, body: glow(100, 100, 100, '#FFE9A0', 0.95) };

/**
 * The two closet outlines and the two niche pictures come from the same bear and lamp, so
 * redrawing one outline changes both uses.
 */
export const DRESSER: Record<string, Picture> = {
  'hero/ui/mainView/juese_img_wkf': boards(),
  ...under('heroEquip/new_ui/subView/', { closet: closet(), hanger, chosen, toy: bear, magical: lamp }),
  ...under('heroEquip/new_ui/mainView/', {
    street: street(), cabinet, cell, light, window, strip, door: door(), paws, spot, cwpy_img_wanju: empty(bear), cwpy_img_shenqi: empty(lamp),
  }),
};
