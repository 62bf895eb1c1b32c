/*
 * Assembles the shared pictures of the interface (item frames, buttons, tabs, stars, marks,
 * bubbles, chests) from the drawing kit, and ties each to the path by which it is asked for. Small
 * tables of names and colours are turned into entries first and then spread into COMMON, next to
 * entries written out by hand. The number in a name is no guide to the quality: item frame 07 has
 * quality 1, while 01 to 06 have 2 to 7. COMMON holds paths relative to one folder, and the prefix
 * is added at the very end; RANKS carries full paths and is exported by itself.
 */
import { badge, coin, medal, padlock, starPicture, tick, under } from '#content/art/draw/compose';
import { solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, line, path, type Fill } from '#content/art/draw/shapes';
import { bar, boardTab, button, card, frame, pill, tab } from '#content/art/ui/kit';
import { BUTTONS, QUALITIES, type ButtonColor } from '#content/art/ui/palette';
import { rowOf } from '#content/art/ui/themes/pieces';
import { THEMES } from '#content/art/ui/themes/themes';

/** The big frame of an item: smaller density, since it is mostly shown at half its size. */
const itemFrame = (quality: number): Picture => ({ ...frame(quality, 180), insets: [52, 52, 52, 52], density: 1 });

/**
 * The key is the last part of three picture names, so renaming it changes all three. The sign
 * names a drawing and the colour a set of button colours.
 */
const professions: Record<string, [sign: string, color: ButtonColor]> = {
  zhanshi: ['sword-brandish', 'red'],
  tanke: ['checked-shield', 'yellow'],
  cike: ['stiletto', 'purple'],
  fashi: ['wizard-staff', 'blue'],
  fuzhu: ['heart-plus', 'green'],
  sheshou: ['high-shot', 'orange'],
};

/**
 * One row becomes three pictures: `zhanshi` gives a red badge under `tab/`, and two coins under
 * `profession/`, `bz_img_` with size 36 and `tj_img_` with 52. Six rows make 18 entries.
 */
const professionPictures = Object.fromEntries(
  Object.entries(professions).flatMap(([stem, [sign, color]]) => [
    [`tab/common_btn_${stem}`, badge(sign, color)],
    [`profession/bz_img_${stem}`, coin(sign, color, 36)],
    [`profession/tj_img_${stem}`, coin(sign, color, 52)],
  ]),
);

/** Star tiers from yellow to red, and from the ninth on the big ones with a wreath of their own. */
const starTiers: Record<string, [fill: readonly [string, string], outline: string]> = {
  common_img_xingxing: [['#FFE97A', '#FFB31F'], '#A65A10'],
  common_img_xxzi: [['#E9B8FF', '#A65CF0'], '#55278F'],
  common_img_xxcheng: [['#FFC27A', '#FF7A1F'], '#9A3F0C'],
  common_img_xxhong: [['#FF9C8F', '#EE3B3B'], '#8C1C22'],
  common_img_xxlan: [['#9FE1FF', '#3C97F2'], '#1D4F91'],
  common_img_dxxjin: [['#FFF6B0', '#FFC62E'], '#7A3C08'],
  common_img_dxxzi: [['#F3D4FF', '#B264FF'], '#3D1670'],
  common_img_dxxcheng: [['#FFDDAA', '#FF8A2E'], '#7A2E08'],
  common_img_dxxhong: [['#FFC2B8', '#FF4444'], '#6B0F18'],
  common_img_dxxlan: [['#CFF1FF', '#4DA8FF'], '#123C78'],
};

/**
 * Every tier comes twice; the `_01` version has the same outline but its two colours swapped, so
 * the gradient runs the other way.
 */
const stars = Object.fromEntries(
  Object.entries(starTiers).flatMap(([name, [fill, outline]]) => [
    [`star/${name}`, starPicture(fill, outline)],
    [`star/${name}_01`, starPicture([fill[1], fill[0]], outline)],
  ]),
);

/**
 * Only the end of the name stands here; the folder and `common_bth_` are put before it below.
 * These buttons take the default size, while the small ones in COMMON ask for 50.
 */
const bigButtons: Record<string, ButtonColor> = {
  daanlv: 'green',
  daanhuang: 'yellow',
  daanhui: 'grey',
  daanzi: 'purple',
  daanlan: 'blue',
  daanhong: 'red',
  daancheng: 'orange',
};
/** Grounds of the price on a button. */
const prices: Record<string, ButtonColor> = {
  anlvdi: 'green',
  anhuangdi: 'yellow',
  anhuidi: 'grey',
  anzidi: 'purple',
  anlandi: 'blue',
};

/**
 * Both tables share one prefix, so a name must not occur in both: the later entry, the ground of a
 * price, would replace the button. The ground takes the edge and line colours of the button of its
 * colour, which makes it match.
 */
const buttons = Object.fromEntries([
  ...Object.entries(bigButtons).map(([name, color]) => [`btn/common_bth_${name}`, button(color)]),
  ...Object.entries(prices).map(([name, color]) => [
    `btn/common_bth_${name}`,
    pill(BUTTONS[color].edge, BUTTONS[color].line, 34),
  ]),
]);

/**
 * A speech bubble made of a plain card and a tail, below it or, with `flip`, above it.
 */
const bubble = (flip: boolean): Picture => {
  // The body is taken out so that it can be wrapped again; the rest of the card is spread first,
  // and the new height and insets then override its own.
  const { body, ...ground } = card('#FFFBF0', '#B98A55');
  // The tail is filled like the card and painted over its rim. The tip is at 56 when it points
  // down. Flipped it is at -6, and the shift by 10 below brings it to 4, back inside the picture.
  const tail = path(flip ? 'M14 3L24 -6L34 3Z' : 'M14 45L24 56L34 45Z', '#FFFBF0', 'stroke="#B98A55" stroke-width="3"');
  return {
    ...ground,
    height: 58,
    insets: [20, flip ? 30 : 20, 20, flip ? 20 : 30],
    body: `<g transform="translate(0 ${flip ? 10 : 0})">${body}${tail}</g>`,
  };
};

/**
 * Takes the quality as the index itself, without an offset. COMMON asks for 4 to 7.
 */
const nameplate = (quality: number): Picture => {
  // The exclamation mark only quiets the type check: a quality without an entry would throw here
  // while the module loads.
  const { fill, line } = QUALITIES[quality]!;
  return pill(fill, line, 40);
};

/**
 * Both colours are required here, while card() has defaults for them.
 */
const place = (fill: Fill, outline: string) => card(fill, outline);

/**
 * First, second and third place, at index 0, 1 and 2. COMMON hands out the same three objects
 * under two sets of names, `pm` and `phdi`, so a change here shows in both.
 */
const PLACES = [
  place(['#FFF3B8', '#FFD55E'], '#E09A1C'),
  place(['#F4F7FB', '#CBD6E4'], '#8FA0B5'),
  place(['#FFE0C2', '#EDAF7C'], '#B5713A'),
] as const;

/** Below `resources/new_ui/common/`. */
const COMMON: Record<string, Picture> = {
  ...professionPictures,
  ...stars,
  'star/common_img_xingxing3': starPicture(['#B9A88F', '#9C8A70'], '#6E5D46', 44, 0.75),
  'star/common_img_dxxhei': starPicture(['#6B6470', '#4A4450'], '#2C2830', 44, 0.85),

  'item_frame/common_img_wpkuang07': itemFrame(1),
  'item_frame/common_img_wpkuang01': itemFrame(2),
  'item_frame/common_img_wpkuang02': itemFrame(3),
  'item_frame/common_img_wpkuang03': itemFrame(4),
  'item_frame/common_img_wpkuang04': itemFrame(5),
  'item_frame/common_img_wpkuang05': itemFrame(6),
  'item_frame/common_img_wpkuang06': itemFrame(7),
  'item_frame/common_img_jiaosedi01': itemFrame(4),
  'item_frame/common_img_jiaosedi02': itemFrame(5),
  'item_frame/common_img_jiaosedi03': itemFrame(6),
  'item_frame/common_img_jiaosedi04': itemFrame(7),

  ...buttons,
  'btn/common_bth_xhong': button('red', 50),
  'btn/common_bth_xlv': button('green', 50),
  'btn/common_bth_xlan': button('blue', 50),
  'btn/common_bth_xhui': button('grey', 50),
  'btn/common_bth_xanniuhuang': button('yellow', 50),
  'btn/common_btn_xiaoanniu': button('brown', 50),
  'btn/common_btn_xiaocheng': button('orange', 50),
  'btn/common_btn_guan': button('red', 50),

  'tab/common_bth_cwanniu_01': boardTab(true),
  'tab/common_bth_cwanniu_02': boardTab(false),
  'tab/common_bth_cwanniu_03': pennant(['#FFEC8F', '#FFB321'], '#9C5A12'),
  'tab/common_bth_cwanniu_04': pennant(['#8FB2E2', '#4F78BC'], '#183667'),
  'tab/common_bth_cwanniu_06': button('orange', 60),
  'tab/common_bth_cwanniu_07': button('blue', 60),
  'tab/common_bth_jiantou': pointer('#FFB321'),
  'tab/common_bth_jiantou_01': pointer('#FFB321'),
  'tab/common_bth_jiantou03': pointer('#FA7A2C'),
  'tab/common_btn_yeqian1': tab(true),
  'tab/common_btn_yeqian2': tab(false),
  'tab/common_btn_yxpifu': badge('wolf-head', 'orange'),
  'tab/common_btn_zjpifu': badge('t-shirt', 'blue'),

  'common/common_img_bzzise': nameplate(4),
  'common/common_img_cengse': nameplate(5),
  'common/common_img_hongse': nameplate(6),
  'common/common_img_jinse': nameplate(7),
  'common/common_img_heisedik': pill(['#4A3B31', '#33271F'], '#6E5947', 34),
  'common/common_img_lb1': card(),
  'common/common_img_pm1': PLACES[0],
  'common/common_img_pm2': PLACES[1],
  'common/common_img_pm3': PLACES[2],
  'common/common_img_taotai': coin('plain-arrow', 'red', 40),
  'common/common_img_wancheng': coin('check-mark', 'green', 40),
  'common/common_img_weixuan': bar(['#CDB694', '#BCA27C'], 20, '#95795A'),
  'common/common_img_xuanzhong': bar(['#FFE27A', '#FFB321'], 20, '#9C5A12'),
  'common/common_icon_pwsbx5': { width: 96, height: 96, body: chest(false) },
  'common/common_icon_pwsbxdk5': { width: 96, height: 96, body: chest(true) },
  'common/gxhd_img_biaoqian1': ribbon(['#FFC078', '#FA7A2C'], '#9A4312'),
  'common/gxhd_img_biaoqian2': ribbon(['#FF9E8C', '#EE4C3C'], '#9A2A20'),
  'common/gxhd_img_biaoqian3': ribbon(['#DDB0FF', '#9C62EC'], '#5F3399'),

  'common_frame/cjrw_img_gou': tick(),
  'common_frame/common_img_suo': padlock(),
  'common_frame/common_img_denglukuang01': card(),
  'common_frame/common_img_denglukuang02': card(['#FFF6C9', '#FFE08A'], '#EFA02E'),
  'common_frame/common_img_liebiao2': card(),
  'common_frame/common_img_liebiaoliang': card(['#FFF6C9', '#FFE08A'], '#EFA02E'),
  'common_frame/common_img_mck': pill(['#4A3B31', '#33271F'], '#6E5947', 34),
  'common_frame/common_img_phdi1': PLACES[0],
  'common_frame/common_img_phdi2': PLACES[1],
  'common_frame/common_img_phdi3': PLACES[2],
  'common_frame/common_img_phdi4': rowOf(THEMES.guild.row),
  'common_frame/common_img_qipaok1': bubble(false),
  'common_frame/common_img_qipaok2': bubble(true),
  'common_frame/common_img_wupinleixing': pill(['#E7C793', '#D9B47B'], '#C29A5E', 30),
  'common_frame/common_img_zlheidi': pill(['#4A3B31', '#33271F'], '#6E5947', 34),
};

/** A small mark below the chosen tab. */
/** A tab that is sewn to the lower rim of a window. */
function pennant(fill: Fill, ink: string): Picture {
  // The seam follows the outline a few units inside it and stays open at the top.
  const seam = line('M13 10V52L85 67L157 52V10', '#fff', 2.6, 'stroke-dasharray="8 6" opacity="0.7"');
  // The lower inset of 34 starts at 46, above the slanted edges that run from 60 to the tip at 76,
  // so the whole point lies inside it.
  return { width: 170, height: 80, insets: [20, 20, 20, 34], body: solid(path('M4 4H166V60L85 76L4 60Z', fill), seam, { border: 4, ink }) };
}

/**
 * A small triangle that points down. This and the other helpers below COMMON are called while
 * COMMON is being built above them. That works because function declarations are hoisted; as
 * constants they would throw.
 */
function pointer(color: string): Picture {
  return {
    width: 26,
    height: 16,
    body: path('M2 2H24L13 14Z', color, 'stroke="#7B4A24" stroke-width="2.5" stroke-linejoin="round"'),
  };
}

/** A corner ribbon that a short text lies on. */
function ribbon(fill: Fill, outline: string): Picture {
  const body = path('M3 3H93L84 19L93 35H3Z', fill, `stroke="${outline}" stroke-width="3" stroke-linejoin="round"`);
  // The notch at the right end goes in to x 84. The right inset of 20 starts at 76 and so holds
  // all of it, which is why it is wider than the left one.
  return { width: 96, height: 38, insets: [10, 0, 20, 0], body };
}

/**
 * Returns bare markup and not a picture, so the caller sets the size; COMMON puts it into 96 by
 * 96. The colours can be replaced, and the defaults give a wooden chest with a golden band.
 */
export function chest(open: boolean, fill: Fill = ['#D08A4A', '#9E5A26'], band = '#FFC93C', outline = '#5A2E10'): string {
  const stroke = `stroke="${outline}" stroke-width="4" stroke-linejoin="round"`;
  // The closed lid ends at 44, exactly where the trunk begins. The open one ends at 38, and a
  // light strip from 38 to 50 fills the gap as the inside of the chest.
  const lid = open
    ? path('M12 38L18 10Q20 5 26 5H70Q76 5 78 10L84 38Z', fill, stroke) +
      path('M40 6H56L58 38H38Z', band, stroke) +
      path('M18 38H78L72 50H24Z', '#FFF3A8')
    : path('M10 44V30Q10 14 28 14H68Q86 14 86 30V44Z', fill, stroke) + path('M39 14H57V44H39Z', band, stroke);
  // The same for both states. It is painted after the lid, so it covers the light strip from 44
  // down, and its band continues the one on the closed lid, from 39 to 57.
  const trunk = path('M10 44H86V80Q86 88 78 88H18Q10 88 10 80Z', fill, stroke) + path('M39 44H57V88H39Z', band, stroke);
  // It reaches from 40 to 62, across the joint at 44.
  const lock = box(37, 40, 22, 22, 6, '#FFF0B0', stroke) + disc(48, 51, 4, outline);
  // The lock comes last so that it lies over both lid and trunk, and an open chest goes without
  // it.
  return lid + trunk + (open ? '' : lock);
}

/**
 * Medals with the numbers 1 to 3, and a frame for each of these ranks. The frames take qualities
 * 7, 1 and 5, so they do not fall in step with the rank.
 */
export const RANKS: Record<string, Picture> = {
  'rank/new_ui/rank/jingjichang_icon_paiming01': medal(['#FFF0A0', '#FFBE2E'], '#A65A10', 1),
  'rank/new_ui/rank/jingjichang_icon_paiming02': medal(['#F6F9FC', '#B9C6D6'], '#5F7186', 2),
  'rank/new_ui/rank/jingjichang_icon_paiming03': medal(['#FFD3A8', '#D98A4E'], '#7E4218', 3),
  'rank/new_ui/rank/phb_img_txk1': frame(7),
  'rank/new_ui/rank/phb_img_txk2': frame(1),
  'rank/new_ui/rank/phb_img_txk3': frame(5),
};

/**
 * Keys become full paths here, for instance `resources/new_ui/common/star/common_img_xingxing`.
 */
export const COMMON_PICTURES = under('resources/new_ui/common/', COMMON);
