/*
 * Draws the furniture and the small signs of the home as SVG text when the module loads. The
 * drawings are made around a zero point of their own, such as the foot of the arcade or the middle
 * of the board, and centred puts that point at a given place in a picture of a given size. What
 * belongs on the counter shares one zero, so board, glass, lifted lid and shine fit together when
 * those points meet.
 */
import { outlined, under } from '#content/art/draw/compose';
import { INK, solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, glow, group, line, oval, path, star, svg } from '#content/art/draw/shapes';
import { GOLD, STEEL } from '#content/art/figures/colors';
import { centred, KITCHEN } from '#content/art/homeland/kitchen';
import { steam } from '#content/art/places/kitchen';
import { frame, pill } from '#content/art/ui/kit';
import { paw } from '#content/art/pictures/town';

/** Leads to the hall of mini games. */
const arcade =
  glow(3, -110, 110, '#7FE0FF', 0.8) +
  solid(
    path('M-50 0V-96L-42 -112V-176Q-42 -190 -28 -190H34Q48 -190 48 -176V-112L58 -92V0Z', ['#8A6AF0', '#5A3AB8']) + box(-56, -100, 118, 22, 8, ['#FFD76A', '#F59A2E']),
    box(-32, -170, 70, 56, 8, INK) + box(-28, -166, 62, 48, 5, ['#A8F5FF', '#2FA9D9']) + disc(-30, -94, 6, '#F2483C') + disc(22, -92, 6, '#3FBF5A') +
      disc(40, -92, 6, '#3D8FE0') + paw(3, -44, 40, '#C9B4FF'),
    { border: 3.4, light: 'litHead' },
  ) +
  outlined('alien-monster', 40, { x: 3, y: -142 }) + line('M-8 -94V-108', INK, 5) + disc(-8, -112, 7, '#F2483C');

/** The master hangs on the wall; his head lies over the pane. */
const portrait =
  line('M-34 -62L0 -92L34 -62', '#3A1430', 4) + disc(0, -92, 6, GOLD) +
  solid(box(-60, -66, 120, 132, 12, GOLD), box(-46, -52, 92, 104, 5, INK) + box(-43, -49, 86, 98, 4, ['#5FA8A0', '#2F5F78']), { border: 3.4, light: 'litHead' });

/**
 * The slot lies in the middle of the dark band, and both stay clear of the paw below.
 */
const mailbox =
  solid(
    box(-40, -40, 80, 78, 20, ['#FF7A6A', '#C8304A']) + box(-46, -24, 92, 14, 6, '#8A1838'),
    box(-24, -19, 48, 5, 2, '#3A0A20') + paw(0, 14, 30, '#FFE3B0'),
    { border: 3.2, light: 'litHead' },
  );
/**
 * The seal comes last and covers the point at 0, 4 where the two folds meet.
 */
const letter = solid(box(-26, -18, 52, 34, 4, '#FFF8E6') + line('M-24 -16L0 4L24 -16', '#C98A52', 3), '', { border: 2.6 }) + disc(0, 3, 6, '#F2483C');

/** On the counter: a board, and over it nothing, a glass, or the lid that somebody has just lifted. */
const board = oval(0, 8, 78, 19, INK) + oval(0, 4, 75, 17, ['#FFFDF5', '#D9C8E8']) + oval(0, 2, 56, 11, '#C9B4DC');
/**
 * Stands on zero and is 66 wide to each side, so it fits on the board, which reaches 75.
 */
const DOME = 'M-66 0Q-68 -94 0 -98Q68 -94 66 0Z';
/**
 * The same shape twice, because one opacity would count for fill and edge alike: the fill stays
 * thin enough to see the dish, while the edge is almost solid. The knob reaches up to -116, and
 * with zero at 122 in the picture it just fits below the upper edge.
 */
const glass =
  path(DOME, '#BFE9FF', 'opacity="0.26"') + path(DOME, 'none', 'stroke="#EAF8FF" stroke-width="5" opacity="0.95"') +
  line('M-46 -26Q-44 -66 -18 -80', '#fff', 8, 'opacity="0.85"') + solid(disc(0, -106, 10, GOLD), '', { border: 2.6 });
/**
 * Drawn upright on zero first, then shrunk, tilted and moved as a whole, so the middle of its rim
 * ends up at 66, -62, beside and above the dish. In the picture, with zero at 20, 112, that is 86,
 * 50.
 */
const lifted = group(
  solid(path('M-60 0Q-60 -64 0 -68Q60 -64 60 0Z', STEEL) + disc(0, -74, 9, GOLD) + box(-66, -4, 132, 10, 5, GOLD), line('M-40 -16Q-38 -46 -14 -54', '#fff', 7, 'opacity="0.8"'), { border: 3.4 }),
  { x: 66, y: -62, turn: 38, scale: 0.62 },
);
/**
 * Centred some 40 above the board, around the dish rather than the spot it stands on.
 */
const shine = glow(0, -40, 110, '#FFE27A', 1) + path(star(0, -44, 96, 11, 0.5, 0.2), '#FFF3C4', 'opacity="0.45"');
/**
 * Follows the curve of DOME but leaves out the closing line, so the base stays open. The numbers
 * are written out again, so a change to DOME has to be repeated here.
 */
const chalkDome = line('M-66 0Q-68 -94 0 -98Q68 -94 66 0', '#FFF3D9', 5, 'stroke-dasharray="3 15" opacity="0.9"') + outlined('fork-and-knife-with-plate', 70, { y: -38 });

/**
 * The handle goes down to 16 and the bristles begin at 10, so they overlap; the red band from 4 to
 * 18 covers the joint.
 */
const broom = solid(
  box(-5, -84, 10, 100, 5, '#B3763F') + path('M-26 10H26L34 64Q0 76 -34 64Z', ['#FFE08A', '#E09A2E']),
  box(-28, 4, 56, 14, 6, '#F2483C') + line(svg`M-16 24L-20 62M0 24V66M16 24L20 62`, '#B3701A', 3.4),
  { border: 3.4 },
);

/** Says in a picture who has been here. */
const feather = solid(path('M0 -44Q26 -10 6 40L-2 44L-6 36Q-26 -10 0 -44Z', ['#FFFFFF', '#D5DCF5']), line('M0 -30Q6 0 -1 42', '#A8B4DA', 3), { border: 2.6 });

/** The grounds of dishes, by their colours. */
const FRAMES = ['huikuang', '', 'kuanglv', 'lankuang', 'zikuang', 'kuangcheng', 'kuanghong'];

/**
 * The place in FRAMES is the quality handed to frame. An entry without a name gives no picture but
 * still takes up its number, so removing it would shift the colours of all that follow. KITCHEN is
 * spread first, so where a name occurs in both, the one listed here wins. For centred, the size
 * comes first and then the place of zero: the lamp, a glow of 80 around zero, has 160 by 160 and
 * 80, 80.
 */
export const HOMELAND: Record<string, Picture> = {
  ...Object.fromEntries(FRAMES.flatMap((name, quality) => (name ? [[`friend/ui2/jy_img_${name}`, frame(quality)]] : []))),
  'resources/new_ui/common/common_frame/common_img_zlheidi': pill('#1E0F3A', '#4A3460', 50),
  ...under('friend/new_ui/home/', {
  ...KITCHEN,
  arcade: centred(150, 236, 72, 216, arcade),
  portrait: centred(150, 186, 75, 108, portrait),
  mailbox: centred(110, 96, 55, 50, mailbox),
  letter: centred(76, 60, 38, 32, letter),
  board: centred(164, 56, 82, 26, board),
  glass: centred(146, 132, 73, 122, glass),
  lid_off: centred(130, 120, 20, 112, lifted),
  shine: centred(220, 220, 110, 152, shine),
  place: centred(150, 116, 75, 106, chalkDome),
  steam: centred(90, 190, 46, 182, steam),
  broom: centred(90, 170, 45, 90, broom),
  feather: centred(64, 100, 32, 50, feather),
  lamp: centred(160, 160, 80, 80, glow(0, 0, 80, '#FFE27A')),
  }),
};
