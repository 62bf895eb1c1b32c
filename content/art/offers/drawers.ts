/*
 * Draws an empty chest, a drawer in two states, a lamp in two states and a light, exported by
 * picture path. Drawers are not part of the chest: each is 600 wide and fits the dark recess of
 * 616, and three of them take 504 of its 620 in height. Both states of a drawer or lamp share one
 * size, so they can be swapped without moving anything.
 */
import { solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, glow, group, line, oval, path, svg } from '#content/art/draw/shapes';
import { GOLD } from '#content/art/figures/colors';
import { limelight } from '#content/art/offers/stage';

/** A chest of three drawers, one of which opens each day. */

const LACQUER = ['#8A5AD0', '#5A3494', '#42246E'];
/**
 * Drawn for the upper left, with its right angle at the origin. Each further 90 degrees suits the
 * next corner clockwise, so (684, 710) takes 180.
 */
const corner = (x: number, y: number, turn: number): string => group(solid(path('M0 0H62Q60 34 34 34Q34 60 0 62Z', GOLD), disc(15, 15, 5, '#8A4F12'), { border: 3 }), { x, y, turn });
/**
 * Here x is the middle of the foot. It starts at y 700 and the body, painted later, reaches down
 * to 712, so no gap shows between them.
 */
const foot = (x: number): string => solid(path(svg`M${x - 44} 700H${x + 44}L${x + 26} 752Q${x} 766 ${x - 26} 752Z`, GOLD), '', { border: 4 });

const chest: Picture = {
  width: 720, height: 780, density: 1.5,
  body: oval(360, 758, 320, 18, '#0E0726', 'opacity="0.5"') + foot(110) + foot(610) +
    solid(box(34, 56, 652, 656, 30, LACQUER), box(52, 74, 616, 620, 20, '#2E1850', 'opacity="0.55"'), { border: 5, light: 'litBig' }) +
    corner(36, 58, 0) + corner(684, 58, 90) + corner(684, 710, 180) + corner(36, 710, 270) +
    solid(box(10, 22, 700, 50, 20, ['#B88AF0', '#6A3EB0']), line('M36 34H680', '#fff', 5, 'opacity="0.6"'), { border: 5 }) +
    solid(path('M250 22Q262 -2 360 -2Q458 -2 470 22Z', GOLD), '', { border: 4 }),
};

/** Shut, or pulled out into the light. */
const drawer = (isOpen: boolean): Picture => ({
  width: 600, height: 168, density: 1.5,
  body: solid(box(8, 8, 584, 148, 18, isOpen ? ['#FFF0A0', '#FFC23A', '#E8921E'] : ['#9A6ADA', '#6A40A8']),
      box(22, 20, 556, 122, 12, isOpen ? '#FFF8DC' : '#7A4EBC', 'opacity="0.55"') + line('M28 17H572', '#fff', 4, 'opacity="0.6"'), { border: 4 }) +
    (isOpen ? '' : solid(disc(496, 74, 36, GOLD), disc(496, 66, 9, '#3B2236') + path('M490 70H502L508 92H484Z', '#3B2236'), { border: 3.4 })) +
    solid(path('M262 146H338Q334 164 300 164Q266 164 262 146Z', GOLD), '', { border: 3.4 }),
});

/** How many days have come. */
const lamp = (isOn: boolean): Picture => ({
  width: 64, height: 64,
  body: (isOn ? glow(32, 32, 32, '#FFE98A') : '') + solid(disc(32, 32, 19, isOn ? ['#FFF8C0', '#FFC02E'] : ['#7A6A9E', '#4A3A70']), oval(26, 25, 6, 4, '#fff', 'opacity="0.8"'), { border: 3.4 }),
});

const FOLDER = 'activity/new_ui/345';
/**
 * The first of the numbered drawers is the shut one with a lock; the second is open, brighter and
 * has no lock.
 */
export const DRAWERS: Record<string, Picture> = {
  [`${FOLDER}/chest`]: chest,
  [`${FOLDER}/auto/sc_img_ditiao1`]: drawer(false),
  [`${FOLDER}/auto/sc_img_ditiao2`]: drawer(true),
  [`${FOLDER}/lamp_on`]: lamp(true),
  [`${FOLDER}/lamp_off`]: lamp(false),
  [`${FOLDER}/light`]: limelight('#C48AFF', '#F0DCFF', 360),
};
