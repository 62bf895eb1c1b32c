/*
 * Gathers the pictures of the home screen by resource name. Plain buttons are listed as names of
 * things and laid on a tile in one pass, while shops, lanterns, cups and the like come from the
 * town drawings. MENU is exported apart with bare keys, and HOME_PICTURES gets its folders at the
 * end. In MENU, the boxes of menu_on are taller than its canvas, so their lower corners fall
 * outside and the tab is open at its foot. The paw of menu_hero is recoloured by text: it depends
 * on the drawing spelling that dark colour exactly so, in lower case, and otherwise stays dark
 * without an error.
 */
import { alone, onTile, outlined, over, pale, redDotWithMark, under } from '#content/art/draw/compose';
import type { Picture } from '#content/art/draw/Picture';
import { plate } from '#content/art/draw/plate';
import { box, line, oval } from '#content/art/draw/shapes';
import * as town from '#content/art/pictures/town';
import { tab } from '#content/art/ui/kit';

/** What lies on the plate of each button around the home screen. */
const BUTTONS: Record<string, string> = {
  'new_ui/common_icon_7rqd': 'tear-off-calendar',
  'new_ui/common_icon_bymb': 'bullseye',
  'new_ui/common_icon_cjfd': 'people-hugging',
  'new_ui/common_icon_haoyou': 'busts-in-silhouette',
  'new_ui/common_icon_jchd': 'party-popper',
  'new_ui/common_icon_jiayuan': 'house-with-garden',
  'new_ui/common_icon_phb': 'trophy',
  'new_ui/common_icon_qckh1': 'confetti-ball',
  'new_ui/common_icon_qtkh': 'ferris-wheel',
  'new_ui/common_icon_renwu': 'clipboard',
  'new_ui/common_icon_sccz': 'gem-stone',
  'new_ui/common_icon_scth': 'wrapped-gift',
  'new_ui/common_icon_tgzl': 'scroll',
  'new_ui/common_icon_xshd': 'fireworks',
  'new_ui/common_icon_xsth': 'stopwatch',
  'new_ui/common_icon_xylb': 'four-leaf-clover',
  'new_ui/common_icon_yjlq': 'magnet',
  'new_ui/common_icon_youjian': 'incoming-envelope',
  'ui/common_icon_geqd': 'spiral-calendar',
  'ui/common_icon_mrth': 'label',
  'ui/common_icon_xkzt': 'joystick',
  'ui/common_icon_zqjj': 'moon-cake',
  'ui/sq_icon_zhibo': 'television',
};

/**
 * The tiles from BUTTONS are spread first, so an entry written out below would win over a button
 * of the same key. States that replace one another keep one geometry: the two dots differ in
 * colours alone, and their radius of 9 plus half the stroke of 2 just fills the 20 wide canvas.
 * The gou and fz pairs are one drawing, once plain and once through pale, so a change of size
 * belongs in both. The lantern with the grey colours carries a white check mark where the other
 * four have a shine.
 */
const HANGUP: Record<string, Picture> = {
  ...Object.fromEntries(Object.entries(BUTTONS).map(([path, name]) => [path, onTile(name)])),
  'new_ui/common_icon_heishi': town.shop(outlined('crystal-ball', 58, { y: 53 }), '#8A52DE'),
  'new_ui/common_icon_zhaomu': town.shop(town.laughing('hero_41'), '#F2698F'),
  'new_ui/common_icon_diaoyu': town.shop(outlined('tropical-fish', 58, { y: 53 }), '#3D9FF0'),
  'new_ui/common_icon_lianmeng': town.shop(town.pennon(), '#EE4C3C'),
  // The waves of a section.
  'new_ui/common_icon_guaiwu2': town.lantern(['#FFF3B0', '#FFB02E'], town.shine('#FFE9A0')),
  'new_ui/common_icon_boss': town.lantern(['#FF9A8A', '#D93A4A'], town.shine('#FFB0A0')),
  'new_ui/common_icon_guaiwu1': town.lantern(['#E0A8FF', '#7E3FC8'], town.shine('#E8C0FF')),
  'new_ui/common_icon_bxg': town.lantern(['#B8F0A0', '#3FA84A'], town.shine('#D8FFC0')),
  'new_ui/common_icon_ytg': town.lantern(['#C9BBD6', '#8F7FA8'], line('M-18 2L-5 16L20 -14', '#fff', 11)),
  'new_ui/rope': town.rope(),
  'new_ui/light': town.spot('#FFE9A0'),
  'new_ui/won': town.victory(),
  'new_ui/dusk': town.dusk(),
  'new_ui/pot': onTile('pot-of-food', 62),
  'new_ui/finger': alone('backhand-index-pointing-up', 76),
  'new_ui/stamp': town.postageStamp(),
  'new_ui/great_lantern': town.greatLantern(),
  'new_ui/cup': town.cup('ahead'),
  'new_ui/cup_due': town.cup('due'),
  'new_ui/cup_done': town.cup('done'),
  'new_ui/signpost': town.signpost(),
  'new_ui/arrow_tab': town.arrowTab(),
  'new_ui/bowl': town.emptyBowl(),
  'new_ui/common_icon_tanhao': redDotWithMark(),
  'new_ui/lixianshouyi_img_dian1': {
    width: 20,
    height: 20,
    body: oval(10, 10, 9, 9, '#C9B08A', 'stroke="#9A7B52" stroke-width="2"'),
  },
  'new_ui/lixianshouyi_img_dian2': {
    width: 20,
    height: 20,
    body: oval(10, 10, 9, 9, ['#FFE27A', '#FFB321'], 'stroke="#9C5A12" stroke-width="2"'),
  },
  'ui_gsd/gsd_btn_wxz': tab(false),
  'ui_gsd/gsd_btn_yxz': tab(true),
  'ui_gsd/gsd_img_fz1': alone('pot-of-food', 56),
  'ui_gsd/gsd_img_fz2': pale(alone('pot-of-food', 56)),
  'ui_gsd/gsd_img_gou1': alone('dog-face', 56),
  'ui_gsd/gsd_img_gou2': pale(alone('dog-face', 56)),
};

/** The menu along the lower rim of the home screen, under `resources/ui/kit/`. */
export const MENU: Record<string, Picture> = {
  menu_bar: {
    width: 116,
    height: 112,
    insets: [8, 10, 8, 10],
    body:
      box(0, 0, 116, 112, 0, ['#8A5A34', '#5C371C']) +
      box(0, 0, 116, 5, 0, '#4A2A14') +
      box(114, 5, 2, 107, 0, '#553218', 'opacity="0.8"'),
  },
  menu_on: {
    width: 60,
    height: 128,
    insets: [26, 30, 26, 4],
    body: box(0, 0, 60, 160, 22, '#7B4A24') + box(4, 5, 52, 160, 18, ['#FFE9A8', '#FFB02E']),
  },
  menu_risk: alone('crossed-swords', 72),
  // Dark as they come, they would be lost on the wood.
  menu_hero: { width: 56, height: 56, body: alone('paw-prints', 56).body.replaceAll('#321b41', '#FFCE8A') },
  menu_equip: alone('shield', 56),
  menu_crystal: alone('gem-stone', 56),
  menu_bag: alone('backpack', 56),
  menu_campaign: alone('castle', 56),
  icon_gold: alone('coin', 40),
  icon_diamond: alone('gem-stone', 40),
  icon_power: alone('crossed-swords', 40),
  icon_energy: alone('high-voltage', 40),
  icon_add: over(
    { width: 36, height: 36, body: '' },
    oval(18, 18, 17, 17, ['#9CEC6B', '#4FBF35'], 'stroke="#2F7D24" stroke-width="2.500"') +
      box(9, 15.5, 18, 5, 2, '#fff') +
      box(15.5, 9, 5, 18, 2, '#fff'),
  ),
  icon_locked: alone('locked', 40),
  icon_help: alone('white-question-mark', 40),
  avatar_frame: {
    width: 88,
    height: 88,
    insets: [28, 28, 28, 28],
    body: plate({ width: 88, height: 88, radius: 24, border: 5, fill: '#FFDA8A', line: '#7B4A24' }),
  },
};

/**
 * Each prefix brings its own separator: the first ends in a slash, the second in an underscore, so
 * that summer stands for shuzhi/entrance_summer and rope for hangup/new_ui/rope. The keys are part
 * of the resource names, and renaming one here renames the picture. The differing prefixes keep
 * the two groups from overwriting each other. MENU is not merged in, so whoever collects the
 * pictures has to take both exports.
 */
export const HOME_PICTURES = {
  ...under('hangup/', HANGUP),
  // Where the festivals of the seasons are.
  ...under('shuzhi/entrance_', { summer: onTile('watermelon'), harvest: onTile('maple-leaf'), winter: onTile('snowflake') }),
};
