/*
 * Paints a village that rides on a turtle, in layers that can be set one behind the other: the far
 * sky, the turtle without its head, the head, the houses and a near street. Small helpers draw
 * windows, flags, legs and plank ways, and the buildings are plain strings until they are put on a
 * common footing with a shadow. The turtle and the two landscapes are drawn in coordinates of one
 * tall scene and then shifted up or down into their own pictures. The order in which strings are
 * joined decides what covers what.
 */
import { under } from '#content/art/draw/compose';
import { INK, solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, each, glow, group, line, oval, path, star, svg, within } from '#content/art/draw/shapes';
import { figureOf } from '#content/art/figures/cast';
import { GOLD } from '#content/art/figures/colors';
import { frozen } from '#content/art/figures/Face';
import { visage } from '#content/art/figures/still';
import { paw } from '#content/art/pictures/town';
import { roof } from '#content/art/places/buildings';
import { cloudAt, houses, stars } from '#content/art/places/sky';
import { times } from '#content/art/scenes/chance';

/** The village of a guild walks on the back of a turtle towards its boss. */

/** Taller than the screens it was drawn for: the sky and the street go on. */
const MORE = 160;

/**
 * The scene keeps its old coordinates and is moved down as a whole by MORE. The sky therefore
 * starts at -160, which lands on the upper edge, and its 1600 fill the picture to the bottom.
 */
const back: Picture = {
  width: 720, height: 1600, density: 1.5,
  body: group(
    box(0, -MORE, 720, 1600, 0, ['#2F3490', '#7A4FB8', '#F07F9A', '#FFC58A', '#FFE3A8']) + stars(46, 260) + glow(500, 470, 380, '#FFF0B8', 0.95) +
      cloudAt(90, 330, 1.1, 0.5) + cloudAt(640, 250, 0.8, 0.4) + cloudAt(20, 470, 0.8, 0.45) +
      path('M-10 640Q120 520 250 600Q380 480 520 590Q640 520 730 580V900H-10Z', ['#B36AA8', '#8A4F98']) +
      houses(690, 60, 52, ['#7A4A9A', '#8F568F'], '#FFE08A', 13, -20),
    { y: MORE },
  ),
};

/** Hides the feet of the boss. */
const front: Picture = {
  width: 720, height: 840, density: 1.5,
  body: group(
    path('M330 700Q470 610 600 640Q690 620 740 660V1100H330Z', ['#E0909E', '#9A5AA0', '#6C4698']) +
      path('M-10 1010Q200 960 420 1010T730 990V1450H-10Z', ['#7A4F9E', '#3A2A6A']) +
      houses(1092, 54, 44, ['#5A4A9A', '#7A4F96'], '#FFE08A', 14, -24) + box(0, 1086, 720, 360, 0, ['#2A2A6A', '#1B1248']),
    { y: -600 },
  ),
};

/**
 * Here x is the middle of the window and y the top of the glass; the frame stands out by 3 on each
 * side.
 */
const pane = (x: number, y: number): string =>
  box(x - 12, y - 3, 24, 30, 4, INK) + box(x - 9, y, 18, 24, 2, ['#FFF3B0', '#FFB93E']) + line(svg`M${x} ${y}V${y + 24}M${x - 9} ${y + 12}H${x + 9}`, '#B3621A', 2.4);

/**
 * The point x, y is the foot of the pole and high is its length, so the flag hangs from the upper
 * end whatever the length. The notch goes in from 46 to 34.
 */
const pennant = (x: number, y: number, high: number, color: string): string =>
  solid(
    box(x - 3, y - high, 6, high, 3, '#8A5634') +
      path(svg`M${x + 3} ${y - high + 3}H${x + 46}L${x + 34} ${y - high + 18}L${x + 46} ${y - high + 33}H${x + 3}Z`, color),
    paw(x + 19, y - high + 17, 19, '#fff'), { border: 2.6 },
  );

const WALL = ['#FFF0CC', '#F2C488'];

/**
 * The flag comes first, so that the house is painted over it. Each roof follows the walls and lies
 * across their upper edges, 2 below the top of its storey. With its flag the house reaches up to
 * -238, which at the scale of 1.04 still fits into a picture 280 high.
 */
const centre =
  pennant(0, -178, 60, '#F2483C') +
  solid(box(-70, -78, 140, 78, 6, WALL) + box(-46, -146, 92, 60, 4, WALL), '', { border: 3 }) +
  group(roof(176, 34), { y: -76 }) + group(roof(122, 38), { y: -144 }) + pane(-46, -54) + pane(46, -54) +
  solid(path('M-20 0V-36Q-18 -54 0 -54Q18 -54 20 -36V0Z', ['#B3541E', '#7A3418']), disc(11, -22, 3.5, GOLD), { border: 2.6 }) +
  solid(disc(0, -118, 18, '#FFFDF5'), line('M0 -118V-129M0 -118L8 -113', INK, 3.4), { border: 3 });

/**
 * The bag is drawn downwards from 0, so its turn of -16 swings it about the point where it hangs.
 * Its cord ends at -46, a little below that point at -48, and no gap shows between them.
 */
const dojo =
  solid(box(-72, -74, 144, 74, 5, ['#C9E8C0', '#7FB88A']), '', { border: 3 }) + box(-54, -60, 108, 60, 3, '#4A2A3A') +
  box(-50, -56, 100, 56, 2, ['#FFC86A', '#D9782E']) + group(roof(182, 42, ['#7FE0B0', '#2F9F88', '#1F6A6A']), { y: -72 }) + line('M46 -60V-46', INK, 4) +
  group(solid(box(-13, 0, 26, 44, 11, ['#FF7A6A', '#C8304A']), line('M-12 13H12M-12 31H12', '#8A1838', 3), { border: 2.6 }), { x: 46, y: -48, turn: -16 }) +
  solid(path(star(24, -28, 17, 8, 0.5), '#FFE27A'), '', { border: 1.6 });

/**
 * The barrel is turned about a point near its rear end, so -20 lifts the muzzle at the right. The
 * round shield at 20, -74 comes last and covers the place where the barrel rests on the wall.
 */
const fort =
  pennant(30, -128, 58, '#3D8FE0') +
  solid(
    path('M-54 0L-46 -112H46L54 0Z', ['#C9C4E8', '#8A80BC']) + path('M-58 -108V-138H-36V-124H-14V-138H14V-124H36V-138H58V-108Z', ['#E0DCF5', '#9A90CC']),
    line('M-40 -80H-22M10 -94H28M22 -60H42M-44 -34H-26', '#6A60A0', 4) + box(-16, -40, 32, 40, 14, '#3A2A5A'), { border: 3 },
  ) +
  group(solid(box(-20, -17, 78, 34, 14, ['#6A6088', '#38304F']) + box(48, -21, 15, 42, 5, GOLD), disc(-4, 0, 6, GOLD), { border: 3 }), { x: 24, y: -92, turn: -20 }) +
  solid(disc(20, -74, 15, '#B3683A'), disc(20, -74, 5, GOLD), { border: 3 });

/**
 * The two cords end at -94, while the rim of the gong at that distance from the middle lies near
 * -100. Painted after them, the gong hides their ends and seems to hang from them.
 */
const gong =
  solid(
    box(-66, -132, 14, 132, 4, '#C8304A') + box(52, -132, 14, 132, 4, '#C8304A') +
      path('M-86 -128Q-70 -130 -62 -148H62Q70 -130 86 -128L80 -116H-80Z', ['#E8485A', '#9A1F44']), '', { border: 3 },
  ) +
  line('M-26 -118V-94M26 -118V-94', INK, 4) +
  solid(disc(0, -62, 46, GOLD), disc(0, -62, 33, 'none', 'stroke="#B3621A" stroke-width="4"') + paw(0, -60, 42, '#B3541E'), { border: 3.4, light: 'litHead' }) +
  line('M-58 -92q-11 30 0 60M58 -92q11 30 0 60', '#FFF3C4', 4) +
  group(solid(box(-4, -8, 8, 60, 4, '#8A5634') + box(-16, -26, 32, 26, 10, '#F2483C')), { x: 66, y: -44, turn: 40 });

/**
 * Every sheet is drawn around its own middle and then moved, so its turn tilts it in place. The
 * sheets come after the roof and the board, each with its pin inside the group, so that pin and
 * paper tilt together.
 */
const board =
  solid(box(-58, -96, 11, 96, 4, '#8A5634') + box(47, -96, 11, 96, 4, '#8A5634') + box(-68, -104, 136, 74, 8, ['#E8B072', '#B3703E']), '', { border: 3 }) +
  group(roof(156, 26, ['#FFD27A', '#F0902A', '#A8501E']), { y: -102 }) +
  each([[-36, -66, -6, '#FFF8E6'], [2, -70, 5, '#BFE9FF'], [38, -64, -4, '#FFE0E8']], (x, y, turn, color) =>
    group(solid(box(-15, -20, 30, 40, 2, color), line('M-9 -8H9M-9 0H9M-9 8H3', '#8A6A9A', 2.6) + disc(0, -17, 3.6, '#F2483C'), { border: 1.8 }), { x, y, turn }));

/** 0, 0 of a house is the middle of its doorstep. */
const standing = (body: string, height: number): Picture => ({ width: 220, height, body: oval(110, height - 16, 92, 14, '#0F3A4A', 'opacity="0.4"') + group(body, { x: 110, y: height - 18, scale: 1.04 }) });

/**
 * Used for the fill and again as the cut for the plates. The lower edge is uneven but does not
 * show, for the pale rim is painted across it.
 */
const SHELL = 'M-30 962C-30 760 120 560 282 560C450 560 580 760 590 950Q300 1010 -30 962Z';

/**
 * Drawn around a point at y = 980, from which the scale works. At 1.16 the toes end near 1088; at
 * 0.86, with the further 12 upwards that the turtle gives the far pair, they end near 1048. That
 * difference makes those legs look farther away.
 */
function leg(x: number, scale: number): string {
  const toes = each([[-36], [0], [36]], (at) => oval(at, 82, 14, 11, '#FFF3D0'));
  const spots = each([[-20, 10, 12], [22, 34, 9], [-30, 44, 8]], (at, y, radius) => disc(at, y, radius, '#4B9638', 'opacity="0.6"'));
  const shape = path('M-52 -60H50Q62 30 58 84Q0 104 -64 84Q-66 20 -52 -60Z', ['#A8D97A', '#5FA84E', '#3F7F46']);
  return group(solid(shape, toes + spots, { border: 4, light: 'litBig' }), { x, y: 980, scale });
}

/**
 * Larger puffs sit higher but also reach lower: radius 22 is centred at 1073.2 and ends at 1095.2,
 * radius 11 ends at 1084.2. The feet are covered by an uneven cloud.
 */
const dust = (x: number): string =>
  each([[-78, 12], [-54, 16], [-26, 20], [0, 22], [28, 19], [56, 15], [80, 11]], (dx, radius) => disc(x + dx, 1082 - radius * 0.4, radius, '#FFE3C4', 'opacity="0.9"'));

/** A way of planks across the shell. */
function walk(y: number, from: number, to: number, sag: number): string {
  // About one joint for every 36: the upper way of 250 gets 6, the lower one of 544 gets 15. A way
  // shorter than 36 gets none, and the division by count below is then never reached.
  const count = Math.floor((to - from) / 36);
  const planks = times(count, (i) => {
    // The half puts each joint in the middle of its share, so none falls on an end of the way.
    const share = (i + 0.5) / count;
    // The term 2 · share · (1 - share) · sag is the height of the quadratic curve of the way at
    // this place, so the joints follow its bend. For a sag of 14 the middle one lies 7 lower, at
    // 748 + 7 + 3 = 758.
    return line(svg`M${from + (to - from) * share} ${y + 2 * share * (1 - share) * sag + 3}v16`, '#7A4030', 2.6, 'opacity="0.5"');
  });
  // The lower edge is the same curve 20 further down, run backwards to close the shape. The joints
  // start 3 below the upper edge and end 1 above the lower. If this curve changes, the formula for
  // the joints must change with it.
  const shape = svg`M${from} ${y}Q${(from + to) / 2} ${y + sag} ${to} ${y}V${y + 20}Q${(from + to) / 2} ${y + sag + 20} ${from} ${y + 20}Z`;
  return solid(path(shape, ['#F2C488', '#B3703E']), planks, { border: 3 });
}

/**
 * Six to a row make five full rows and a last one of four. They spill over the shell on all sides
 * and are cut off by its outline.
 */
const plates = times(34, (i) => {
  const row = Math.floor(i / 6);
  // A star of six points whose inner radius is 0.866 of the outer, the cosine of 30 degrees, is a
  // regular hexagon. Odd rows move by 56, half a step, to fit between their neighbours. The paler
  // colour falls to the first and fourth plate of each row.
  return path(star(20 + (i % 6) * 112 + (row % 2) * 56, 586 + row * 84, 58, 6, 0.866), i % 3 ? '#3FA98A' : '#58C09A', 'stroke="#1F6A66" stroke-width="6" stroke-linejoin="round"');
});

/**
 * Ends flat at 780, where the separate head belongs. The scarf is painted after the neck and so
 * lies round it.
 */
const neck =
  solid(
    path('M500 850C570 860 586 830 588 780H694C708 890 660 1010 520 1000Z', ['#8FCB7A', '#5FA84E']),
    line('M590 868Q640 886 690 862M576 910Q630 934 676 912M556 948Q600 972 648 954', '#3F7F46', 5, 'opacity="0.55"'), { border: 4, light: 'litBig' },
  ) +
  solid(
    path('M566 836Q640 872 706 830L704 868Q640 908 560 872Z', ['#FF7A6A', '#C8304A']) + path('M596 868L584 930L610 916L626 940L632 876Z', '#C8304A'),
    paw(640, 862, 22, '#FFE3B0'), { border: 3.4 },
  );

/**
 * Far legs come first, then the near ones, their dust, the neck, the shell, its rim and at last
 * the ways. The shell thus hides the roots of legs and neck. The rivets follow the rim: the middle
 * one lies at 982, the outermost at 966. Moving a part in this sum changes what covers it.
 */
const turtle =
  group(leg(20, 0.86) + leg(392, 0.86), { y: -12 }) + leg(128, 1.16) + leg(504, 1.16) + dust(128) + dust(504) + neck +
  solid(path(SHELL, ['#7FE0B0', '#3FA98A', '#1F7A7A']), within(SHELL, plates + oval(160, 640, 200, 90, '#fff', 'opacity="0.16"')), { border: 5, light: 'litBig' }) +
  solid(
    path('M-40 936Q290 1014 588 926Q606 944 594 966Q290 1052 -40 980Z', ['#FFE3A0', '#E8A052']),
    times(9, (i) => disc(20 + i * 70, 982 - Math.abs(i - 4) * 4, 8, '#B3621A', 'opacity="0.5"')), { border: 4 },
  ) +
  walk(600, 150, 400, 10) + walk(748, 8, 552, 14);

/**
 * A picture of its own, so it can be placed and moved apart from the body.
 */
const head: Picture = { width: 240, height: 290, body: group(frozen(visage(figureOf('hero_32'), { mood: 'fierce', mouth: 'flat' })), { x: 120, y: 130, scale: 1.66 }) };

/**
 * The shell begins at 560, so the shift of -530 leaves 30 free above it, and the picture ends at
 * 1110, below the dust.
 */
export const GUILD_VILLAGE = under('guild/new_ui/village/', {
  back, front, head,
  turtle: { width: 720, height: 580, body: group(turtle, { y: -530 }) },
  centre: standing(centre, 280), dojo: standing(dojo, 160), fort: standing(fort, 230), gong: standing(gong, 190), board: standing(board, 170),
});
