/*
 * Builds the pictures of a bag screen as strings of vector markup and exports them in one table
 * keyed by asset path. Small helpers return shapes, constants and functions join those into
 * pictures with a size, and the table at the end gathers them. Joining order is painting order
 * throughout: what comes later in a body lies over what came before. Everything is computed once,
 * while the module loads, so the constants must stand above the pictures that use them. Several
 * pictures are halves of one object and must keep matching sizes.
 */
import { alone } from '#content/art/draw/compose';
import { solid, type Finish } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, glow, group, line, oval, path, radiant, within, type Fill } from '#content/art/draw/shapes';
import { figureOf } from '#content/art/figures/cast';
import type { Joint } from '#content/art/figures/Figure';
import { still, visage } from '#content/art/figures/still';
import { times } from '#content/art/scenes/chance';
import { QUALITIES } from '#content/art/ui/palette';

/** The bag is inhabited: a chipmunk hands things out of it. */

const FUR = '#E09A56';
const THREAD = '#FFE0A0';
/**
 * The pocket repeats the first two shades as literals, so a change here reaches the front of the
 * bag but not the pocket.
 */
const DENIM: Fill = ['#5F8FD6', '#3F68B4', '#2C4A8C'];
const LEATHER: Fill = ['#E8A45A', '#A8622E'];
const BIG: Finish = { border: 4, light: 'litHead' };

/**
 * Dashes of 11 with gaps of 9 make the seam. Colour and width can be overridden because a tab that
 * is on has a pale fill, on which the default thread would hardly show.
 */
const stitch = (d: string, color = THREAD, width = 3.4): string => line(d, color, width, 'stroke-dasharray="11 9"');

/** Checked wool; the light comes from whatever is being held up. */
function lining(): Picture {
  const [width, height] = [720, 620];
  // Broad stripes start every 90 across and every 60 down, each with a thin yellow one in its gap.
  // They are half transparent, so the red ground shows through and the crossings come out darker,
  // as in woven cloth.
  const checks = times(9, (i) => box(i * 90 + 10, 0, 38, height, 0, '#A8243E', 'opacity="0.5"') + box(i * 90 + 66, 0, 5, height, 0, '#FFD76A', 'opacity="0.6"')) +
    times(11, (i) => box(0, i * 60 + 4, width, 26, 0, '#A8243E', 'opacity="0.5"') + box(0, i * 60 + 44, width, 4, 0, '#FFD76A', 'opacity="0.5"'));
  // The dark gradient comes first and the glow after it, so the glow brightens cloth that has
  // already been dimmed. Swapped, the shade would dull the light at the lower left.
  const light = box(0, 0, width, height, 0, ['#5A1030/0.1', '#5A1030/0.75']) + oval(170, 400, 320, 300, radiant('#FFF0B8/0.9', '#FFD98A/0.3/0.5', '#FFD98A/0'));
  return { width, height, density: 1.5, body: box(0, 0, width, height, 0, '#D9484E') + checks + light };
}

const KEEPER = figureOf('hero_43');
const GLAD = { mood: 'happy', mouth: 'grin' } as const;
/**
 * Bones left out of the keeper's figure. The keeper picture paints its own raised arms instead,
 * from y 250 up to y 66, ending at x 102 and 258; without this list the figure would have four
 * arms.
 */
const BUSY: Joint[] = ['armF', 'armB', 'weapon', 'second', 'ground'];
/**
 * The spread makes a new figure whose limbs function calls the original and filters its result.
 * KEEPER itself stays as it was, which matters because the peeking picture draws its face from it.
 */
const unarmed = still({ ...KEEPER, limbs: (face) => KEEPER.limbs(face).filter(({ bone }) => !BUSY.includes(bone)) }, GLAD);

/** Both arms are up. */
const keeper: Picture = {
  width: 360, height: 420,
  body: solid([-1, 1].map((side) => line(`M${180 + side * 76} 250Q${180 + side * 124} 150 ${180 + side * 78} 66`, FUR, 32)).join(''), '', BIG) +
    group(unarmed, { x: 180, y: 392, scale: 1.9 }),
};

/** In front of what they hold. */
const paws: Picture = {
  width: 220, height: 70,
  body: [-1, 1].map((side) => group(solid(oval(0, 0, 20, 24, FUR), line('M-6 -14V-4M6 -14V-4', '#8A4B26', 3), BIG), { x: 110 + side * 76, y: 35, turn: side * 26 })).join(''),
};

/** Looks over the rim of a panel. */
const peeking: Picture = {
  width: 240, height: 150,
  body: within('M0 0H240V138H0Z', group(visage(KEEPER, GLAD), { x: 120, y: 86, scale: 1.3 })) +
    [-1, 1].map((side) => solid(oval(120 + side * 88, 130, 21, 17, FUR), line(`M${113 + side * 88} 122V132M${127 + side * 88} 122V132`, '#8A4B26', 3), BIG)).join(''),
};

/** The outside: waistband above, cloth below, as far as the screen goes. */
function front(): Picture {
  const [width, height] = [720, 1120];
  // The outline overshoots the 720 by 1120 picture on the left, right and bottom, so the border
  // drawn around it is cut off there and the cloth seems to go on.
  const cloth = 'M-20 24Q360 66 740 24V1130H-20Z';
  // Each thread leans 820 to the right on its way up: the first runs from x -560 at the foot to x
  // 260 at the top. That is why the row starts far outside the picture. The cloth's outline clips
  // the ends.
  const weave = times(64, (i) => line(`M${i * 22 - 560} 1130L${i * 22 + 260} 20`, '#fff', 2, 'opacity="0.05"'));
  // Painted after the cloth, it hides the cloth's upper border. The two seams follow the same
  // curve as the edges, 10 below the upper one and 8 above the lower one, so all four curves have
  // to be bent together.
  const band = solid(path('M-20 10Q360 52 740 10V48Q360 90 -20 48Z', LEATHER), stitch('M-10 20Q360 62 730 20M-10 40Q360 82 730 40'), { border: 4 });
  return { width, height, density: 1.5, body: solid(path(cloth, DENIM), within(cloth, weave), { border: 5 }) + band };
}

const tab = (isOn: boolean): Picture => {
  const depth = isOn ? 112 : 100;
  // A tab that is on hangs 12 lower. With depth 112 the control point lies at 130, and as a
  // quadratic curve gets halfway to it, the tip ends at 121, inside the height of 128. A much
  // greater depth would be cut off.
  const cut = `M4 2H112V${depth}Q58 ${depth + 18} 4 ${depth}Z`;
  return {
    width: 116, height: 128,
    body: solid(path(cut, isOn ? ['#FFF0B0', '#FFB938'] : LEATHER), stitch(`M12 10V${depth - 6}M104 10V${depth - 6}`, isOn ? '#B3701E' : THREAD, 2.6), { border: 3.4 }),
  };
};

/** What sticks in it is drawn below. */
const pocket: Picture = {
  width: 140, height: 70,
  body: solid(path('M6 6Q70 18 134 6V46Q134 62 116 62H24Q6 62 6 46Z', ['#5F8FD6', '#3F68B4']), stitch('M14 18Q70 28 126 18'), { border: 3 }),
};
const chosen: Picture = { width: 220, height: 220, density: 1, body: glow(110, 110, 110, '#FFE27A') + box(48, 48, 124, 124, 28, '#FFE27A') };

/**
 * Offsets from the button's centre at 32, so the holes sit at 24 and 40. The crossed thread in
 * button is written with those same numbers and has to move along with them.
 */
const HOLES: [number, number][] = [[-8, -8], [8, -8], [-8, 8], [8, 8]];
/** Sewn on, in the colour of its quality. */
function button(quality: number): Picture {
  // Quality 0 stands for no particular quality and gets a neutral cream button without holes or
  // thread. Other numbers index QUALITIES directly; one beyond its end would throw here, while the
  // module loads.
  const { fill, line: rim } = quality ? QUALITIES[quality]! : { fill: ['#FFF3D9', '#E8C48A'] as Fill, line: '#7B4A24' };
  const thread = HOLES.map(([x, y]) => disc(32 + x, 32 + y, 4, rim)).join('') + line('M24 24L40 40M40 24L24 40', '#FFF3D9', 3);
  return { width: 64, height: 64, body: solid(disc(32, 32, 28, fill), disc(32, 32, 19, 'none', `stroke="${rim}" stroke-width="3" opacity="0.7"`) + (quality ? thread : ''), { border: 3 }) };
}
/** Around the button that counts. */
const ring: Picture = { width: 80, height: 80, body: disc(40, 40, 35, 'none', 'stroke="#FFE27A" stroke-width="8"') };

/**
 * The table makes one for each entry of QUALITIES, index 0 included, whereas buttons take their
 * colour from entries 1 to 6.
 */
const marble = (quality: number): Picture => ({
  width: 34, height: 34,
  body: solid(disc(17, 17, 14, QUALITIES[quality]!.fill), line('M9 14Q11 8 17 7', '#fff', 3.4, 'opacity="0.9"'), { border: 2.4, ink: QUALITIES[quality]!.line }),
});

/** A sweets jar; the marbles lie between its back and its gleam. */
const JAR = 'M34 40H206C228 62 234 96 234 130C234 176 222 204 204 212H36C18 204 6 176 6 130C6 96 12 62 34 40Z';
/**
 * The lid is painted last and spans x 28 to 212, wider than the neck at 34 to 206, so it covers
 * the upper edge of the glass.
 */
const jar: Picture = {
  width: 240, height: 220,
  body: oval(120, 210, 108, 9, '#7B4A24', 'opacity="0.3"') + path(JAR, ['#E6F6FF', '#BFE0F2'], 'stroke="#3B2236" stroke-width="6" stroke-linejoin="round"') +
    solid(box(28, 8, 184, 34, 12, ['#F0626A', '#B8283E']), line('M44 18H196', '#fff', 4, 'opacity="0.5"'), { border: 3.4 }),
};
/**
 * Has the same 240 by 220 canvas as the jar, so both can be laid at one position with the marbles
 * in between.
 */
const gleam: Picture = { width: 240, height: 220, body: line('M26 92Q22 140 34 180M212 70Q222 100 220 132', '#fff', 9, 'opacity="0.75"') };

/** Chips that fit every hero of a quality have its colour. */
const CHIPS = { green: '#4CC24F', blue: '#3A9BF5', purple: '#9B5CF0', orange: '#FF8A2A', red: '#F0404A' };
const anyChip = (color: string): Picture => {
  // Recolours by replacing one green in the icon's markup, in upper or lower case. If the icon
  // were drawn without that exact green, nothing would be replaced and all five chips would look
  // alike. The spread keeps the size and leaves the original picture unchanged.
  const piece = alone('puzzle-piece', 120);
  return { ...piece, density: 1.5, body: piece.body.replaceAll(/#c3ef3c/gi, color) };
};

/**
 * Later keys replace equal earlier ones without a warning. The ring is one object under two keys,
 * so changing it in place through one would show through the other.
 */
export const DENIM_BAG: Record<string, Picture> = {
  'bag/new_ui/lining': lining(),
  'bag/new_ui/keeper': keeper,
  'bag/new_ui/paws': paws,
  'bag/new_ui/peeking': peeking,
  'bag/new_ui/front': front(),
  'bag/new_ui/tab_on': tab(true),
  'bag/new_ui/tab_off': tab(false),
  'bag/new_ui/pocket': pocket,
  'resources/new_ui/common/tab/common_btn_suipian': alone('puzzle-piece', 64),
  ...Object.fromEntries(Object.entries(CHIPS).map(([name, color]) => [`shuzhi/item_puzzle-piece_${name}`, anyChip(color)])),
  'bag/new_ui/chosen': chosen,
  'bag/new_ui/jar': jar,
  'bag/new_ui/gleam': gleam,
  ...Object.fromEntries(QUALITIES.map((_, quality) => [`bag/new_ui/marble_${quality}`, marble(quality)])),
  ...Object.fromEntries([1, 2, 3, 4, 5, 6].map((quality) => [`ui/bag/beibao_btn_pinzhi_${quality}`, button(quality)])),
  'ui/common/btn/common_btn_all': button(0),
  'ui/bag/beibao_img_pinzhixz': ring,
  'ui/common/btn/common_img_allxz': ring,
};
