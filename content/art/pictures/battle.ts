import { emblem } from '#content/art/draw/icons';
import { alone, under } from '#content/art/draw/compose';
import type { Lettering, Picture } from '#content/art/draw/Picture';
import { box, disc, path } from '#content/art/draw/shapes';
import { BOSS_POSTER } from '#content/art/pictures/bossPoster';
import { FEAST } from '#content/art/pictures/feast';

/** All that a number in a battle is written with, in every language. */
const LETTERS = '0123456789.+万亿兆萬億만억조KMBT';
const SIZE = 56;

type Style = Pick<Lettering, 'color' | 'outline' | 'rim'>;
const STYLES: Record<string, Style> = {
  hit: { color: ['#FFFFFF', '#FFE9B0'], outline: '#6A2430' },
  crit: { color: ['#FFFDE0', '#FFD02E', '#FF5A1F'], outline: '#7A1028', rim: '#FFFFFF' },
  cure: { color: ['#F4FFD0', '#7BE04A'], outline: '#1F5A26' },
};

function digit(text: string, style: Style): Picture {
  const [width, height] = [text.charCodeAt(0) > 0x7f || 'KMBT'.includes(text) ? SIZE * 1.4 : SIZE * 1.1, SIZE * 1.4];
  return { width, height, density: 1.5, body: '', lettering: { text, x: width / 2, y: height / 2, size: SIZE, ...style } };
}

const NUMBERS = Object.fromEntries(Object.entries(STYLES).flatMap(([name, style]) =>
  [...LETTERS].map((letter) => [`${name}_${letter.codePointAt(0)!.toString(16)}`, digit(letter, style)])));

const RIM = 'stroke="#174878" stroke-width="5" stroke-linejoin="round" paint-order="stroke"';
const arrow = (x: number): string => path(`M${x} 8L${x + 20} 24L${x} 40Z`, '#FFFFFF', RIM);
const bar = (x: number): string => box(x, 8, 9, 32, 3, '#FFFFFF', RIM);
const sign = (body: string): Picture => ({ width: 48, height: 48, body });

export const BATTLE_PICTURES: Record<string, Picture> = {
  ...under('battle/dynamic/msg_icon/', NUMBERS),
  ...under('battle/new_ui/', BOSS_POSTER),
  ...under('battle/new_ui/', FEAST),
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
  'battle/new_ui/level': {
    width: 38,
    height: 38,
    body: disc(19, 19, 19, '#3B2236') + disc(19, 19, 16, ['#7CCBFF', '#2F74D0']),
  },
};
