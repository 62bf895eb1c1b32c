/*
 * Collects the pictures used around a battle: the characters that numbers are written with,
 * control signs, badges, banners and dark layers. The numbers are generated, one picture for every
 * pairing of a character with a style, and the rest is drawn by small helpers or in place. Sets
 * made by other modules are merged into the same record under a common prefix. All of it is built
 * when the module loads.
 */
import { emblem } from '#content/art/draw/icons';
import { alone, under } from '#content/art/draw/compose';
import type { Lettering, Picture } from '#content/art/draw/Picture';
import { box, disc, path, within, type Fill } from '#content/art/draw/shapes';
import { BOSS_POSTER } from '#content/art/pictures/bossPoster';
import { FEAST } from '#content/art/pictures/feast';
import { SEESAW } from '#content/art/pictures/seesaw';

/** All that a number in a battle is written with, in every language. */
const LETTERS = '0123456789.+万亿兆萬億만억조KMBT';
/**
 * Letter size, from which the frame is derived: 78.4 high, and 78.4 or 61.6 wide.
 */
const SIZE = 56;

type Style = Pick<Lettering, 'color' | 'outline' | 'rim'>;
/**
 * The keys become the first part of the picture names, so renaming one renames all its characters.
 */
const STYLES: Record<string, Style> = {
  hit: { color: ['#FFFFFF', '#FFE9B0'], outline: '#6A2430' },
  crit: { color: ['#FFFDE0', '#FFD02E', '#FF5A1F'], outline: '#7A1028', rim: '#FFFFFF' },
  cure: { color: ['#F4FFD0', '#7BE04A'], outline: '#1F5A26' },
};

function digit(text: string, style: Style): Picture {
  // Characters beyond ASCII and the four capital letters are broader than digits and get 1.4 times
  // the size as width, the others 1.1. Both `.` and `+` count as narrow.
  const [width, height] = [text.charCodeAt(0) > 0x7f || 'KMBT'.includes(text) ? SIZE * 1.4 : SIZE * 1.1, SIZE * 1.4];
  return { width, height, density: 1.5, body: '', lettering: { text, x: width / 2, y: height / 2, size: SIZE, ...style } };
}

/**
 * The name holds the code point in hexadecimal, so the digit 0 in the first style is `hit_30` and
 * 万 is `hit_4e07`. With 24 characters and 3 styles this makes 72 pictures. A character that is not
 * in LETTERS has no picture.
 */
const NUMBERS = Object.fromEntries(Object.entries(STYLES).flatMap(([name, style]) =>
  [...LETTERS].map((letter) => [`${name}_${letter.codePointAt(0)!.toString(16)}`, digit(letter, style)])));

/**
 * The stroke is painted before the fill, which then covers its inner half: of 5 units, 2.5 remain
 * visible around the shape.
 */
const RIM = 'stroke="#174878" stroke-width="5" stroke-linejoin="round" paint-order="stroke"';
/**
 * Points to the right from its left edge x and is 20 wide. The two of the skip sign start at 4 and
 * 22, so they overlap by 2.
 */
const arrow = (x: number): string => path(`M${x} 8L${x + 20} 24L${x} 40Z`, '#FFFFFF', RIM);
const bar = (x: number): string => box(x, 8, 9, 32, 3, '#FFFFFF', RIM);
const sign = (body: string): Picture => ({ width: 48, height: 48, body });

/** The banner of a side over what it has done. */
const banner = (fill: Fill, edge: string, light: string): Picture => ({
  width: 312,
  height: 120,
  body: box(0, 4, 312, 116, 24, edge) + box(0, 0, 312, 114, 24, edge) + box(5, 5, 302, 104, 20, fill) +
    within('M5 25Q5 5 25 5H287Q307 5 307 25V89Q307 109 287 109H25Q5 109 5 89Z', [0, 1, 2, 3].map((i) => path(`M${150 + i * 50} 0H${176 + i * 50}L${116 + i * 50} 120H${90 + i * 50}Z`, light, 'opacity="0.28"')).join('')) +
    box(14, 9, 284, 8, 4, '#FFFFFF', 'opacity="0.45"'),
});

/**
 * The darker disc below is 3 units larger in radius and shows as a ring.
 */
const badge = (fill: Fill): Picture => ({ width: 38, height: 38, body: disc(19, 19, 19, '#3B2236') + disc(19, 19, 16, fill) });

/**
 * Later entries win over earlier ones of the same name, so anything written out here would replace
 * a picture from the merged sets. The plate named `round` starts above its frame, at y -36, so
 * that its upper corners fall outside and just the lower ones look rounded.
 */
export const BATTLE_PICTURES: Record<string, Picture> = {
  ...under('battle/dynamic/msg_icon/', NUMBERS),
  ...under('battle/new_ui/', BOSS_POSTER),
  ...under('battle/new_ui/', FEAST),
  ...under('battle/new_ui/', SEESAW),
  // Indigo at both ends, with a little light left where the blow lands.
  'battle/new_ui/dusk_over_street': { width: 100, height: 170, density: 1, body: box(0, 0, 100, 170, 0, ['#1D1B58/0.94', '#34318C/0.72/0.42', '#3B3A9C/0.66/0.56', '#171C50/0.94']) },
  // The same over a fight, where `BattleHUD` lays it thinner.
  'battle/new_ui/dusk_over_fight': { width: 100, height: 170, density: 1, body: box(0, 0, 100, 170, 0, ['#0E0B4A', '#34318C/0.95/0.42', '#3B3A9C/0.87/0.56', '#0A0E46']) },
  'battle/new_ui/black': { width: 8, height: 8, density: 1, body: box(0, 0, 8, 8, 0, '#0C0620') },
  'battle/new_ui/round': {
    width: 128,
    height: 112,
    body:
      box(0, -30, 128, 142, 26, '#5A3413') + box(0, -36, 128, 142, 26, '#7B4A24') + box(6, -36, 116, 136, 21, ['#FFF3D9', '#F6CF97']),
  },
  'battle/new_ui/common_img_diaoluo': alone('coin', 26),
  'battle/new_ui/skip': sign(arrow(4) + arrow(22)),
  'battle/new_ui/play': sign(arrow(13)),
  'battle/new_ui/statistics': { width: 46, height: 46, body: emblem('histogram', 23, 23, 44) },
  'battle/new_ui/replay': { width: 46, height: 46, body: emblem('cycle', 23, 23, 44) },
  'battle/new_ui/pause': sign(bar(12) + bar(28)),
  'season_arena/new_ui/ui/jingjichang_img_zhenyingdi04': banner(['#FFD65A', '#F09A2A'], '#8A4A12', '#FFF3B0'),
  'season_arena/new_ui/ui/jingjichang_img_zhenyingdi05': banner(['#8FB4D8', '#5476A8'], '#2E4468', '#D6ECFF'),
  'battle/new_ui/level': badge(['#7CCBFF', '#2F74D0']),
  'battle/new_ui/level_red': badge(['#FF9A7C', '#D0392F']),
};
