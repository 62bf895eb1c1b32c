/*
 * Draws a hotel trolley, its shelf, a bellhop, a carpet, two key tags and a set of goods, and
 * hands them to `under` with their folder. Trolley and shelf share `WIDE`, and their boards both
 * run from x 4 to 688, so they line up when laid over each other. The goods are not drawn one by
 * one: a table of names goes through `thing`.
 */
import { outlined, under } from '#content/art/draw/compose';
import { INK, solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, group, line, oval, path, radiant, within } from '#content/art/draw/shapes';
import { figureOf } from '#content/art/figures/cast';
import { frozen } from '#content/art/figures/Face';
import { visage } from '#content/art/figures/still';
import { times } from '#content/art/scenes/chance';

/** What a VIP level gives comes on a brass trolley, as to the finest rooms of a hotel. */

const BRASS = ['#FFF3B0', '#F0B02E', '#B0701A'];
const [WIDE, TALL] = [692, 480];
/**
 * The open arch of the rail. It is stroked first 25 wide in ink and then 17 wide in brass, which
 * leaves an outline of 4 on either side.
 */
const RAIL = 'M16 110V96Q16 22 100 22H592Q676 22 676 96V110';
/**
 * The same arch, closed at y 440, as the clip for the velvet. A change to the curve of `RAIL` has
 * to be made here too, or the velvet no longer ends under the brass.
 */
const INSIDE = 'M16 96Q16 22 100 22H592Q676 22 676 96V440H16Z';
/**
 * Centred on `x`, so 16 and 676 set the posts exactly on the two ends of the rail. The foot at y
 * 434 disappears behind the base board, which starts at 414.
 */
const post = (x: number): string => solid(box(x - 9, 54, 18, 380, 8, BRASS), '', { border: 3.6 });
/**
 * The wheel reaches from y 428 to 472, and the board drawn later hides the part above 448.
 */
const wheel = (x: number): string =>
  oval(x, 474, 40, 6, '#1A0614', 'opacity="0.5"') + solid(disc(x, 450, 22, '#4A3A5A'), disc(x, 450, 11, BRASS) + disc(x - 3, 447, 3, '#fff'), { border: 3.6 });
/** Rail, velvet and wheels; the shelves stretch with what lies between them. */
const trolley: Picture = {
  width: WIDE, height: TALL, density: 1.5, insets: [120, 130, 120, 76],
  body: within(INSIDE, box(0, 0, WIDE, TALL, 0, ['#8E1A3C', '#6A1030', '#4A0A28']) + times(15, (i) => box(26 + i * 44, 0, 18, TALL, 0, '#FF9A9A', 'opacity="0.06"')) +
    oval(346, 20, 360, 130, radiant('#FFE9A0/0.55', '#FFC86A/0.2/0.6', '#FFC86A/0'))) +
    line(RAIL, INK, 25) + line(RAIL, '#E8A22A', 17) + line('M12 96Q12 18 100 18H592', '#FFF3B0', 5) + post(16) + post(676) + wheel(84) + wheel(608) +
    solid(box(4, 414, 684, 34, 8, ['#FFE98A', '#F0A82A', '#B8721A']), line('M18 420H674', '#fff', 3, 'opacity="0.8"'), { border: 3.6 }),
};
const shelf: Picture = {
  width: WIDE, height: 24, density: 1.5, body: solid(box(4, 4, 684, 16, 8, ['#FFF0A0', '#E8A22A']), line('M18 9H674', '#fff', 3, 'opacity="0.8"'), { border: 3.6 }),
};

/** The tag of a room's key. */
function tag(fill: readonly string[], ink: string): Picture {
  // Both tags use this outline, so on and off differ in colours alone and can be swapped without a
  // jump.
  const edge = 'M4 18Q4 4 18 4H110Q124 4 124 18V84L106 104H22L4 84Z';
  return { width: 128, height: 108, body: solid(path(edge, fill), '', { border: 4, ink }) + line('M20 11H108', '#fff', 3, 'opacity="0.6"') };
}

/**
 * Gloves are drawn after the body and outside its group, at 35 and 155, which is 60 to either side
 * of his middle at 95.
 */
const glove = (x: number): string => solid(oval(x, 0, 17, 13, '#FFFDF4'), line(`M${x - 5} -8v9M${x + 5} -8v9`, '#B9A8C4', 2.4), { border: 3 });
/** Small, strong, and proud of his hat: he holds the gift of the level. */
const bellhop: Picture = {
  width: 190, height: 140,
  body: group(
    group(frozen(visage(figureOf('hero_37'), { mood: 'happy', mouth: 'laugh' })), { y: -22, scale: 0.84 }) +
      solid(path('M-25 -52Q0 -42 25 -52L22 -78Q0 -86 -22 -78Z', ['#FF7A6A', '#C42440']), path('M-25 -60Q0 -50 25 -60V-53Q0 -43 -25 -53Z', '#FFC83A') + disc(0, -80, 4, '#FFC83A'), { border: 3 }),
    { x: 95, y: 112 }) + group(glove(35) + glove(155), { y: 122 }),
};

/**
 * The lower corners lie 40 outside the picture on both sides, so the golden edges leave it at the
 * sides, at about y 139, and not at the bottom.
 */
const carpet: Picture = {
  width: 720, height: 190, density: 1,
  body: path('M110 0H610L760 190H-40Z', ['#B8243E', '#E8404A']) + line('M110 0L-40 190M610 0L760 190', '#FFC83A', 9),
};

/**
 * The key becomes the name of the picture, the value is the name of the icon to draw.
 */
const GOODS = { hours: 'bowl-with-spoon', gold: 'coin', touch: 'gloves', shop: 'crystal-ball', friends: 'handshake', ruins: 'amphora', canyon: 'dog-face', bosses: 'castle', heroes: 'crossed-swords' };
const thing = (name: string): Picture => ({ width: 84, height: 84, density: 2, body: oval(42, 78, 34, 5, '#2A0418', 'opacity="0.6"') + outlined(name, 76, { x: 42, y: 40 }) });

/**
 * The goods are spread in last, so a key in `GOODS` such as `shelf` would replace the picture of
 * that name above.
 */
export const TROLLEY = under('activity/new_ui/94/', {
  trolley, shelf, bellhop, carpet,
  tag_on: tag(['#FFEC8F', '#FFB321'], '#7E4508'), tag_off: tag(['#B87AA8', '#6E3A6E'], '#260C2C'),
  ...Object.fromEntries(Object.entries(GOODS).map(([key, name]) => [key, thing(name)])),
});
