/*
 * Maps a quality number to frames, font colours, name pictures, backgrounds and texts. Each table
 * is a plain array whose index is the quality, so entries must keep their places, and an empty
 * string marks a quality without a picture. For example, quality 3 takes the ordinary frame ending
 * in 02, because index 0 is empty and quality 1 uses 07.
 */
import { ResPathUtils } from '#client/core/utils/ResPathUtils';

const common = ResPathUtils.getCommonTexturePath;

// Tables by quality, from 0 (none) to 8.

const itemFrames = (...numbers: string[]) => ['', ...numbers.map((n) => common(`item_frame/common_img_wpkuang${n}`))];

/** The frames of ordinary item icons. */
export const ITEM_COLOR_2_FRAME = itemFrames('07', '01', '02', '03', '04', '05', '06', '06');

/** The frames of the larger item style: heroes, toys, fish. */
export const ITEM_COLOR_2_FRAME_PLUS = itemFrames('01', '01', '02', '03', '04', '05', '06', '06');

/**
 * The same array, not a copy.
 */
export const SPRITE_COLOR_2_FRAME = ITEM_COLOR_2_FRAME;

/**
 * Qualities 1 to 4 share picture 01, and 7 and 8 share 04.
 */
export const ITEM_COLOR_FRAME_FROM_BATTLE_STATISTIC = [
  '',
  ...['01', '01', '01', '01', '02', '03', '04', '04'].map((n) => common(`item_frame/common_img_jiaosedi${n}`)),
];

export const COLOR_2_FONT_COLOR = [
  '#ffffff',
  '#ffffff',
  '#76DE79',
  '#79CEFF',
  '#F686ED',
  '#FFA55D',
  '#FF6E6E',
  '#FFE455',
  '#e7ec74',
];

/**
 * Qualities 0, 1 and 8 have no picture.
 */
export const COLOR_2_RATE_NAME_IMAGE = [
  '',
  '',
  'resources/ui/new_reward/hdxwj_img_yiban',
  'resources/ui/new_reward/wj_icon_putong',
  'resources/ui/new_reward/hdxwj_img_xiyou',
  'resources/ui/new_reward/hdxwj_img_jingying',
  'resources/ui/new_reward/hdxwj_img_chuanshuo',
  'resources/ui/new_reward/wj_icon_chuanqi',
  '',
];

/** Quality 8 has no name background. */
export const COLOR_2_NAME_BG = [
  '',
  '',
  ...['01', '02', '03', '04', '05', '05'].map((n) => `hero/new_ui/mainView/juese_img_mingzidi_${n}`),
];

/** Source texts: whoever shows one looks it up. */
export const COLOR_CONFIG = [
  { name: '', qualityName: '' },
  { name: '白色', qualityName: '平凡' },
  { name: '绿色', qualityName: '一般' },
  { name: '蓝色', qualityName: '普通' },
  { name: '紫色', qualityName: '稀有' },
  { name: '橙色', qualityName: '精英' },
  { name: '红色', qualityName: '传说' },
  { name: '金色', qualityName: '传奇' },
  { name: '暗金', qualityName: '至尊' },
];

/**
 * Joins two tables by index, so both need the same length: quality 4 gets 稀有 with the xiyou
 * picture, quality 8 gets 至尊 with an empty icon.
 */
export const HERO_QUALITY_CONFIG = COLOR_CONFIG.map(({ qualityName }, color) => ({
  name: qualityName,
  icon: COLOR_2_RATE_NAME_IMAGE[color]!,
}));

/**
 * Quality 8 reuses picture 07.
 */
export const SHOP_ITEM_BG_FRAME_COLOR = [
  '',
  ...['01', '02', '03', '04', '05', '06', '07', '07'].map((n) => common(`shop/common_img_shangpindi${n}`)),
];
