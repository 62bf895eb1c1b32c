/*
 * Draws the pieces of a mail screen as SVG markup, wrapped in records with a size and, for some, a
 * density or insets. Small functions return strings that bigger ones join with +, and what comes
 * later in a sum covers what came before, so the order of terms is the order of depth. The postman
 * goes into the window and the window into the door; one sheet and one striped edge serve both the
 * envelopes and the form. Scattered details come from seeded random numbers, and the table at the
 * end is filled once, when the module loads.
 */
import { under } from '#content/art/draw/compose';
import { shade } from '#content/art/draw/color';
import { INK, solid } from '#content/art/draw/finish';
import { emblem } from '#content/art/draw/icons';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, each, glow, group, line, oval, path, star, within, type Fill } from '#content/art/draw/shapes';
import { figureOf } from '#content/art/figures/cast';
import { GOLD } from '#content/art/figures/colors';
import { frozen } from '#content/art/figures/Face';
import type { Figure } from '#content/art/figures/Figure';
import { still } from '#content/art/figures/still';
import { seeded } from '#client/rules/random';

/** The front door from inside: the postman looks in, and letters lie on the mat. */

const SKY = ['#1F2A78', '#5A4FB4', '#E0809A'];

/** He holds up what he brings. */
function postman(): string {
  // The figure is copied, not changed, as others may draw the same cast member. The copy asks the
  // original for its limbs, drops the weapon so that the hand is free, and turns armF to -140 to
  // raise it. The letter is no part of the figure: it is placed on its own at 408, 128, so it has
  // to be moved by hand if the pose, the scale or the place of the postman changes.
  const figure = figureOf('hero_28');
  const empty: Figure = { ...figure, limbs: (face) => figure.limbs(face).filter(({ bone }) => bone !== 'weapon').map((limb) => (limb.bone === 'armF' ? { ...limb, turn: -140 } : limb)) };
  const letter = solid(box(-40, -28, 80, 56, 4, '#FFF8E8'), line('M-38 -26L0 4L38 -26', '#D9B48A', 3) + disc(0, 4, 9, '#D9303A'), { border: 3 });
  return group(frozen(still(empty, { mood: 'happy', mouth: 'grin' })), { x: 296, y: 350, scale: 1.42 }) + group(letter, { x: 408, y: 128, turn: 14 });
}

/**
 * The pane's outline is used three times: filled with ink, as the clip for the whole view, and at
 * last as a bare stroke that covers the cut edge. Inside the clip the order runs from far to near:
 * sky, stars, town, glow, postman, and the shine of the glass over them.
 */
function window(): string {
  const frame = 'M132 300V170Q132 12 300 12Q468 12 468 170V300Z';
  const pane = 'M150 286V170Q150 30 300 30Q450 30 450 170V286Z';
  // A star takes three numbers in a fixed order: x, y, radius. One more call to random between
  // them would move the stars that follow.
  const random = seeded(121);
  const stars = Array.from({ length: 30 }, () => disc(150 + random() * 300, 30 + random() * 120, 0.8 + random() * 1.6, '#fff', 'opacity="0.7"')).join('');
  // A house stands on y 300 and is measured upwards from there. With x 204 and height 84 its eaves
  // lie at 206, its ridge at 184 and its upper lit window at 226; the roof reaches 8 out to the
  // left of x.
  const town = each([[150, 60], [204, 84], [262, 56], [330, 78], [392, 62]], (x, height) =>
    path(`M${x - 8} ${290 - height}L${x + 26} ${268 - height}L${x + 60} ${290 - height}V300H${x - 8}Z`, '#5A3F94') +
    each([[10, 10], [30, 26]], (dx, dy) => box(x + dx, 300 - height + dy, 9, 12, 1, '#FFD36A')));
  const shine = path('M150 30H230L170 286H130Z', '#fff', 'opacity="0.14"') + path('M380 30H410L350 286H320Z', '#fff', 'opacity="0.12"');
  return (
    solid(path(frame, ['#5FC0B8', '#2F7F90']), '', { border: 4 }) + path(pane, INK) +
    within(pane, box(140, 20, 330, 280, 0, SKY) + stars + town + glow(300, 170, 190, '#FFD9A0', 0.8) + postman() + shine) +
    path(pane, 'none', `stroke="${INK}" stroke-width="6"`)
  );
}

/**
 * The parts hang from one point, so that the handle can be moved as a whole. For 566, 216 the
 * plate spans y 160 to 278, the knob sits at 198 and the keyhole at 248. The key's shaft ends at
 * 282, just where its ring begins: the two arcs of radius 12 run around a centre 12 lower, at 294.
 */
function handle(x: number, y: number): string {
  const plate = solid(box(x - 22, y - 56, 44, 118, 20, GOLD), '', { border: 3.6 });
  const knob = solid(disc(x, y - 18, 27, ['#FFF3A8', '#F0A22E', '#B3621A']), oval(x - 8, y - 28, 9, 6, '#fff', 'opacity="0.8"'), { border: 3.6 });
  const key = line(`M${x} ${y + 34}V${y + 66}`, '#C8D6EA', 6) + solid(line(`M${x} ${y + 66}m-12 12a12 12 0 1 0 24 0a12 12 0 1 0 -24 0`, '#C8D6EA', 6));
  return plate + knob + disc(x, y + 32, 7, INK) + path(`M${x - 4} ${y + 32}H${x + 4}L${x + 6} ${y + 48}H${x - 6}Z`, INK) + key;
}

/**
 * The window, 132 to 468 wide, fits between the planks' joints at 90 and 512. The hinges start at
 * x -10, so they seem to come from beyond the edge. The dark strip along the bottom is drawn last
 * and closes the door off from whatever lies below.
 */
function door(): Picture {
  const planks = each([[90], [512], [610]], (x) => box(x, 0, 6, 360, 0, '#174A5E', 'opacity="0.6"'));
  const hinges = each([[70], [226]], (y) => solid(box(-10, y, 70, 30, 8, GOLD), disc(44, y + 15, 5, '#8A5010') + disc(18, y + 15, 5, '#8A5010'), { border: 3.4 }));
  const body = box(0, 0, 720, 360, 0, ['#3F9AA0', '#2A6F84']) + planks + hinges + handle(566, 216) + window() + box(0, 346, 720, 14, 0, INK);
  return { width: 720, height: 360, body };
}

/**
 * Eight boards of 90 fill the width of 720, which takes nine lines; the first and the last lie on
 * the very edge, with half their stroke outside.
 */
function floor(): Picture {
  const gaps = Array.from({ length: 9 }, (_, i) => line(`M${i * 90} 0V1300`, '#5A2A24', 4, 'opacity="0.5"')).join('');
  return { width: 720, height: 1300, density: 1, body: box(0, 0, 720, 1300, 0, ['#A8623C', '#6B3A34']) + gaps };
}

/** Stretches in its middle, where it has nothing but bristles. */
function mat(): Picture {
  // Bristles start between x 24 and 680 and y 16 and 284, lean at most 4 to a side and are 9 long,
  // so they end inside the weave, which reaches to 692 and 296. A change to one of these ranges
  // has to respect the others.
  const [width, height] = [704, 300];
  const random = seeded(122);
  // All 190 strokes are joined into one path, so they share one colour and one opacity and add a
  // single element to the picture. The numbers are rounded, which keeps that long path short.
  const bristles = Array.from({ length: 190 }, () => {
    const [x, y] = [24 + random() * 656, 16 + random() * 268].map(Math.round) as [number, number];
    return `M${x} ${y}l${Math.round(random() * 8 - 4)} 9`;
  }).join('');
  // One string draws a thread on the left and its mirror image on the right. The threads begin 2
  // units inside the weave, at 14 and 690, and the weave is drawn over them, so that their roots
  // are hidden. They reach out to 2 and 702, just within the width of 704.
  const fringe = Array.from({ length: 13 }, (_, i) => i * 22 + 18).map((y, i) =>
    line(`M14 ${y}q-8 4 -12 -2M690 ${y}q8 4 12 -2`, i % 2 ? '#FFD08A' : '#E0A050', 7)).join('');
  const weave = solid(box(12, 4, 680, 292, 10, '#CA8840'), line(bristles, '#8A4E1E', 3, 'opacity="0.5"') + box(12, 4, 680, 12, 0, '#2A0F1A', 'opacity="0.3"'), { border: 4 });
  return { width, height, insets: [40, 60, 40, 60], density: 1, body: fringe + weave };
}

/**
 * Disc, paw and ink are shades of the one colour passed in, so a seal in another colour needs no
 * other change. The star is stroked in its own colour with round joins, which blunts its points
 * like wax.
 */
const seal = (x: number, y: number, color: string): string =>
  solid(
    path(star(x, y, 32, 9, 0.86, 0.3), color, `stroke="${color}" stroke-width="6" stroke-linejoin="round"`),
    disc(x, y, 22, shade(color, -0.18)) + emblem('paw', x, y + 1, 30, shade(color, 0.45)),
    { border: 2.8, ink: shade(color, -0.55) },
  );

/** In front of the door; a letter is on its way in. */
function slot(): Picture {
  // This letter comes with its flap downwards, so the fold lines climb from the lower corners to
  // the middle, the reverse of the one in the postman's hand.
  const letter = solid(box(-62, -46, 124, 84, 4, '#FFF8E8'), line('M-60 36L0 -6L60 36', '#D9B48A', 4), { border: 3 }) + seal(0, 6, '#D9303A');
  // The dark opening spans y 22 to 36. The clip in the next line starts at 30, inside that
  // opening, so the letter's upper part vanishes there while the rest covers the lower brass: it
  // seems to come out of the slot. Its lower bound of 130 lies beyond the picture and cuts
  // nothing.
  const brass = solid(box(12, 6, 208, 46, 12, GOLD), box(30, 22, 172, 14, 6, INK), { border: 4 });
  return { width: 232, height: 100, body: brass + within('M0 30H232V130H0Z', group(letter, { x: 116, y: 40, turn: 7 })) };
}

/**
 * The size of an envelope's face without its shadow. The pictures built from it are 6 higher,
 * since the sheet's shadow falls 5 units down and would otherwise be cut.
 */
const [WIDTH, HEIGHT] = [640, 112];

/** Red and blue along the edge, as letters have that come from far. */
const airmail = ([one, two]: readonly [string, string], width = WIDTH, height = HEIGHT): string => {
  // Both colours run along the same path with dashes of 20 and gaps of 40. The offset of 30 is
  // half of that period of 60: the first colour covers 0 to 20, the second 30 to 50, and 10 units
  // of paper stay bare between them. Dashes or gaps of another length need another offset.
  const edge = (color: string, from: number) =>
    `<path d="M8 8H${width - 8}V${height - 8}H8Z" fill="none" stroke="${color}" stroke-width="10" stroke-dasharray="20 40" stroke-dashoffset="${from}"/>`;
  return edge(one, 0) + edge(two, 30);
};

/**
 * The shadow is the same outline, drawn first and shifted by 2 and 5, so it follows any shape, the
 * torn one too.
 */
const sheet = (outline: string, paper: string, border: string): string =>
  path(outline, '#2A0F1A', 'opacity="0.35" transform="translate(2 5)"') + path(outline, paper, `stroke="${border}" stroke-width="3"`);

/**
 * The outline keeps 3 units from the edge to leave room for its stroke. The coloured edge is drawn
 * on top of the paper and takes the default size, which matches this outline.
 */
const envelope = (paper: string, edge: readonly [string, string]): Picture => ({
  width: WIDTH, height: HEIGHT + 6, body: sheet(`M3 3H${WIDTH - 3}V${HEIGHT - 3}H3Z`, paper, '#6B4423') + airmail(edge),
});

/** Torn open, and grey. */
function emptied(): Picture {
  // The points run from x 20 to 608 in steps of 28, up to y 3 when k is even and down to 12 when
  // it is odd; the outline then joins them to both sides at y 10. A wider envelope would need more
  // points.
  const tear = Array.from({ length: 22 }, (_, k) => `L${k * 28 + 20} ${k % 2 ? 12 : 3}`).join('');
  return { width: WIDTH, height: HEIGHT + 6, body: sheet(`M3 10${tear}L${WIDTH - 3} 10V${HEIGHT - 3}H3Z`, '#E0D3C6', '#7A665C') };
}

/**
 * A place in this list becomes part of a picture's name, from stamp_0 to stamp_4, so new colours
 * belong at the end: a change of order would give existing names other stamps.
 */
const STAMPS: Fill[] = [['#FFD27A', '#F0903A'], ['#7FC8F0', '#3D6FC0'], ['#A8E0B0', '#4F9A70'], ['#C9B4F0', '#7A5AC0'], ['#FFC0D9', '#E8709A']];

/** Its teeth are bitten off in the colour of the letter. */
function stampOn(paper: string, ground: Fill): Picture {
  // A dash of 0.1 with round caps and a stroke of 8 shows as a dot 8 wide, repeated every 12.8
  // units. The dots have to come last, to cover the white rim, and they look like holes if paper
  // has the colour of what the stamp lies on.
  const bites = `<rect x="5" y="5" width="86" height="92" rx="2" fill="none" stroke="${paper}" stroke-width="8" stroke-linecap="round" stroke-dasharray="0.1 12.7"/>`;
  return { width: 96, height: 102, body: box(7, 8, 82, 90, 2, '#2A0F3A', 'opacity="0.2"') + box(5, 5, 86, 92, 2, '#fff') + box(14, 14, 68, 74, 2, ground) + bites };
}

/**
 * The opacity is set on the group and not on its parts, so that rings, paw and waves fade as one
 * and do not darken where they meet.
 */
function postmark(): Picture {
  const rings = disc(48, 34, 30, 'none', 'stroke="#5A4A78" stroke-width="4"') + disc(48, 34, 21, 'none', 'stroke="#5A4A78" stroke-width="2.5"');
  const waves = each([[20], [34], [48]], (y) => line(`M16 ${y}q-8 -9 -16 0M80 ${y}q8 -9 16 0`, '#5A4A78', 4));
  return { width: 100, height: 68, body: group(rings + emblem('paw', 48, 35, 24, '#5A4A78') + waves, { opacity: 0.65 }) };
}

/** A letter drawn out of its envelope: the sheet with the night on it, and the pocket in front. */
function nightSheet(): Picture {
  const random = seeded(7);
  const stars = Array.from({ length: 70 }, () => disc(20 + random() * 550, 20 + random() * 640, 0.8 + random() * 1.8, '#fff', 'opacity="0.4"')).join('');
  // The crescent is a full disc with a smaller one over it, shifted up and to the left, in the
  // blue of the sky at that height. If the sheet's gradient changes, that blue must follow, or the
  // covering disc shows.
  const moon = glow(520, 96, 90, '#FFE9A8', 0.5) + disc(520, 96, 34, '#FFF3C4') + disc(506, 88, 30, '#34418E');
  const border = '<rect x="16" y="16" width="560" height="668" rx="8" fill="none" stroke="#8FC8FF" stroke-width="3" stroke-dasharray="14 10" opacity="0.5"/>';
  return { width: 592, height: 700, density: 1, body: box(0, 0, 592, 700, 16, INK) + box(4, 4, 584, 692, 12, ['#2A3782', '#3D4AA0', '#5A55B0']) + stars + moon + border };
}

/**
 * The upper edge dips from y 4 at the sides to about 110 in the middle, and that notch is where a
 * sheet behind it can be seen. The white line runs close below the edge as its light; the brown
 * ones are the folds from the lower corners.
 */
function pocket(): Picture {
  const shape = 'M4 4L290 104Q320 114 350 104L636 4V320Q636 336 620 336H20Q4 336 4 320Z';
  const folds = line('M12 328L236 104M628 328L404 104', '#D9B48A', 4) + line('M8 12L290 110Q320 120 350 110L632 12', '#fff', 5, 'opacity="0.8"');
  return { width: 640, height: 340, body: solid(path(shape, ['#FFF8E8', '#FFE7BE']), folds, { border: 4 }) };
}

/**
 * The back of the open envelope: as wide as the pocket and 100 higher. The night sheet, 592 wide,
 * leaves 24 on either side when centred on it.
 */
const inside = (): Picture => ({ width: 640, height: 440, body: solid(box(4, 4, 632, 432, 16, ['#E8B072', '#C98046']), '', { border: 4 }) });

/** To fill in, and to send back. */
const form = (): Picture => ({ width: 584, height: 612, body: sheet('M3 3H581V603H3Z', '#FFF8E8', '#6B4423') + airmail(['#E8504A', '#3D7FD0'], 584, 606) });

/**
 * The names are what other code asks for, so they stay even where they say little about the
 * drawing. In the ruled paper the nine lines lie 33 apart, from y 45 to 309, inside a sheet that
 * ends at 327; a tenth would fall outside it.
 */
export const MAIL_PICTURES = under('mail/new_ui/', {
  door: door(),
  floor: floor(),
  mat: mat(),
  slot: slot(),
  renwu_img_list1: emptied(),
  renwu_img_list2: envelope('#FFF8E8', ['#E8504A', '#3D7FD0']),
  letter_private: envelope('#FFE6EE', ['#F0709A', '#FFB0C8']),
  youjian_icon_xingfeng01: { width: 80, height: 80, body: seal(40, 40, '#D9303A') },
  youjian_icon_xingfeng02: postmark(),
  ...Object.fromEntries(STAMPS.map((ground, i) => [`stamp_${i}`, stampOn('#FFF8E8', ground)])),
  lined: {
    width: 560, height: 330,
    body: solid(box(3, 3, 554, 324, 12, '#FFF8E8'), each([[0], [1], [2], [3], [4], [5], [6], [7], [8]], (i) => line(`M24 ${45 + i * 33}H536`, '#C9DDF5', 2)), { border: 3, ink: '#C8905A' }),
  },
  form: form(),
  inside: inside(),
  sheet: nightSheet(),
  pocket: pocket(),
});
