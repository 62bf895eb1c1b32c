/*
 * Draws the layers of a screen with a garden, a house front with an open doorway, its roof, two
 * leashes and a set of small huts and signs. Front, roof and leashes to master and pet are drawn
 * in the coordinates of one tall screen and shifted into their own pictures only at the export.
 * The small pieces are drawn around an origin of their own, which centred places in the picture.
 */
import { outlined, under } from '#content/art/draw/compose';
import { INK, solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, glow, line, oval, path, svg, within } from '#content/art/draw/shapes';
import { GOLD } from '#content/art/figures/colors';
import { centred } from '#content/art/homeland/kitchen';
import { paw } from '#content/art/pictures/town';
import { houses, stars } from '#content/art/places/sky';
import { hazy } from '#content/art/scenes/air';
import { times } from '#content/art/scenes/chance';

/** One leash from the master to the player, and one from him to his pet, who works in the doorway of the house below them. */

const ENTRY = 'M84 884V610Q84 500 200 500H520Q636 500 636 610V884Z';
/**
 * Wall and doorway form one path, so the doorway can be a real hole that shows what lies behind.
 * Both outlines run clockwise; without the evenodd rule used below, the default rule would fill
 * the doorway too.
 */
const HOUSE = `M44 458H676V900H44Z${ENTRY}`;
/**
 * The door frame is the same outline stroked twice: 26 wide in ink, then 17 in a pale colour,
 * which leaves 4.5 of ink on either side. The plank lines are short because only the narrow strips
 * beside the doorway are wall there.
 */
const front =
  path(HOUSE, ['#D98F55', '#9A5A3C'], `fill-rule="evenodd" stroke="${INK}" stroke-width="10"`) +
  times(7, (i) => line(svg`M52 ${520 + i * 58}H72M648 ${520 + i * 58}H668`, '#6B3428', 4, 'opacity="0.45"')) +
  path(ENTRY, 'none', `stroke="${INK}" stroke-width="26"`) + path(ENTRY, 'none', 'stroke="#FFE0A8" stroke-width="17"');

/**
 * Serves both as the shape of the roof and as the clip for what is painted on it, so a change here
 * keeps the two together.
 */
const EAVES = 'M96 366H624Q650 440 712 456Q706 486 676 484H44Q14 486 8 456Q70 440 96 366Z';
/**
 * The lines fan out from the middle: the first runs from x 108 at the top to 10 at the bottom, the
 * eighth straight down at 360. They end at 490, below the eaves, and the clip cuts them off.
 */
const roof = solid(
  path(EAVES, ['#F2705A', '#C8344A', '#8A2048']),
  within(EAVES, times(15, (i) => line(svg`M${360 + (i - 7) * 36} 360L${360 + (i - 7) * 50} 490`, '#7A1838', 4, 'opacity="0.45"')) + box(0, 470, 720, 16, 0, '#FFC24A')),
  { border: 4.4, light: 'litBig' },
);

const tufts = times(46, (i) => {
  // A scatter without chance, the same at every build. For i = 6 it gives x = 822 % 720 = 102 and
  // y = 1000 + 534 % 400 = 1134. The garden shifts the tufts down by 160, so they fall between
  // 1160 and 1559, on the grass that begins at 1040.
  const [x, y] = [(i * 137) % 720, 1000 + ((i * 89) % 400)];
  return line(svg`M${x} ${y}l-5 -11M${x + 5} ${y}v-14M${x + 10} ${y}l5 -11`, '#5FC08A', 3.4);
});
/**
 * The grass is painted after the bushes and cuts them off at 1040, so that only their tops rise
 * behind it.
 */
const garden: Picture = {
  width: 720, height: 1600, density: 1.25,
  body:
    box(0, 0, 720, 1600, 0, ['#1B2A68', '#4A4AA8', '#B06AB4', '#5A3F8A']) + stars(70, 480) +
    hazy(houses(630, 92, 90, ['#5A4398', '#8A589A'], '#FFD98A', 8, -30), 1.4) +
    [[10, 1044, 34], [40, 1060, 26], [704, 1040, 36], [676, 1062, 24]].map(([x, y, r]) => disc(x!, y!, r!, '#2F7F6E')).join('') +
    box(0, 1040, 720, 560, 0, ['#3F9A74', '#246A62', '#1A4652']) + `<g transform="translate(0 160)">${tufts}</g>` + oval(360, 1366, 400, 34, '#123A48', 'opacity="0.45"'),
};

/** Leather with a seam, from hand to collar. */
const leash = (d: string, color: string): string => line(d, INK, 15) + line(d, color, 9) + line(d, '#FFE3B0', 2, 'stroke-dasharray="8 8" opacity="0.9"');

/** Places for pets: chosen, open, or still boarded up. */
function kennel(roofing: string[], isOpen: boolean): string {
  const wall = isOpen ? ['#F2C488', '#B3703E'] : ['#9A8AA4', '#6A5A78'];
  // The rotation stands after the translation in the string and so acts first: a board tilts
  // around its own middle and is then moved to its height.
  const board = (y: number, turn: number): string =>
    `<g transform="translate(0 ${y}) rotate(${turn})">${solid(box(-58, -10, 116, 22, 4, ['#C98A52', '#8A5634']), disc(-47, 1, 3, INK) + disc(47, 1, 3, INK), { border: 2.6 })}</g>`;
  // Painted from the wall outwards, with the boards last. They reach 58 to either side and so
  // cross the whole doorway, which is 43 wide on either side.
  return (
    solid(path('M-55 0V-100L0 -150L55 -100V0Z', wall), line('M-54 -24H54M-54 -52H54M-54 -80H54', '#6B3428', 3, 'opacity="0.35"'), { border: 3.4 }) +
    path('M-43 0V-46Q-43 -94 0 -94Q43 -94 43 -46V0Z', '#2A1440', `stroke="${INK}" stroke-width="4"`) +
    solid(path('M-72 -96L-9 -158Q0 -166 9 -158L72 -96Q70 -80 56 -84L0 -138L-56 -84Q-70 -80 -72 -96Z', roofing), line('M-60 -98L-4 -152', '#fff', 4, 'opacity="0.6"'), { border: 3.4 }) +
    (isOpen ? '' : board(-30, 8) + board(-66, -7))
  );
}
/**
 * The ground line lies at 176 of 190, which leaves room for the roof tip at about -166. Whatever
 * is passed as behind is painted before the hut; the glow of radius 80 just fills the width of
 * 160.
 */
const hut = (roofing: string[], isOpen = true, behind = ''): Picture => centred(160, 190, 80, 176, behind + kennel(roofing, isOpen));

/** Whoever loses puts it on. */
const apron = solid(
  path('M-40 -70Q0 -56 40 -70L46 -20Q70 -14 74 10L66 92Q0 112 -66 92L-74 10Q-70 -14 -46 -20Z', ['#FFFFFF', '#FFE3D0', '#F2B8A0']) +
    line('M-40 -70Q0 -128 40 -70', '#E8413C', 9) + line('M-72 0L-104 14M72 0L104 14', '#E8413C', 9),
  path('M-44 30H44V56Q44 76 20 76H-20Q-44 76 -44 56Z', '#FF9A8A') + paw(0, -18, 40, '#E8413C') + line('M-70 82Q0 100 70 82', '#E8413C', 6),
  { border: 4, light: 'litBig' },
);

/** Who is wanted hangs on a board. */
const poster = solid(
  path('M-250 -150L-20 -156L246 -148L252 40L244 152L30 146L-246 154L-254 10Z', ['#FFF3D2', '#F0D09A']),
  line('M-226 -98H226', '#C98A52', 4, 'stroke-dasharray="10 8"') + disc(-226, -130, 9, '#E8413C') + disc(222, -128, 9, '#3D8FE0') + disc(-224, 132, 9, GOLD) + disc(220, 130, 9, '#3FBF5A'),
  { border: 4 },
);

/** A leash that is about to be cut. */
const cut = leash('M-200 -10Q-110 50 -30 14', '#F2483C') + leash('M200 -10Q110 50 30 14', '#F2483C') + outlined('scissors', 120, { y: 4, turn: -50 });

/** Its door is where everybody sticks his notes; magnets hold what nobody reads any more. */
const magnets = ([['carrot', 90, 1010, -14], ['fish', 250, 1060, 10], ['bone', 420, 1000, 24], ['sunflower', 600, 1056, -8], ['watermelon', 160, 860, 12], ['paw-prints', 540, 850, 0]] as const)
  .map(([name, x, y, turn]) => outlined(name, 92, { x, y, turn })).join('');
const fridge: Picture = {
  width: 720, height: 1600, density: 1.25,
  body:
    box(0, 0, 720, 1600, 0, ['#2F5F78', '#27506A', '#1F3F58']) +
    solid(box(10, 60, 700, 1500, 54, ['#8FE0C8', '#4FB8A8', '#2F8F8E']), line('M40 150V1460', '#fff', 12, 'opacity="0.45"') + box(26, 1250, 668, 10, 5, '#1F6F74'), { border: 6, light: 'litBig' }) +
    magnets,
};

/**
 * The translations must match the coordinates used above: the eaves start at 366 and land at 10 in
 * their picture. Whoever puts such a piece on the screen has to add the same offset again, 170 and
 * 280 for the master's leash, to bring it back to where it was drawn.
 */
export const KENNELS: Record<string, Picture> = under('friendPet/new_ui/kennel/', {
  garden,
  fridge,
  front: { width: 720, height: 460, density: 1.25, body: `<g transform="translate(0 -450)">${front}</g>` },
  roof: { width: 720, height: 140, density: 1.5, body: `<g transform="translate(0 -356)">${roof}</g>` },
  leash_master: { width: 440, height: 120, density: 1.5, body: `<g transform="translate(-170 -280)">${leash('M190 300Q390 390 590 330', '#F2483C')}</g>` },
  leash_pet: { width: 200, height: 480, density: 1.5, body: `<g transform="translate(-470 -310)">${leash('M566 330Q566 400 606 470Q650 620 600 700Q560 770 494 768', '#3D8FE0')}</g>` },
  hut: hut(['#7FD0E0', '#2F7FB0']),
  hut_on: hut(['#FFE98A', '#F7A51E'], true, glow(0, -70, 80, '#FFE27A', 0.9)),
  hut_shut: hut(['#8A7A9A', '#5E5072'], false),
  lure: centred(90, 90, 45, 45, outlined('bone', 70, { turn: -20 })),
  arrow: centred(44, 34, 22, 14, solid(path('M-17 -10H17L0 12Z', '#FFE27A'), '', { border: 3.4 })),
  apron: centred(230, 230, 115, 122, apron),
  poster: centred(530, 330, 265, 165, poster),
  cut: centred(430, 150, 215, 70, cut),
});
