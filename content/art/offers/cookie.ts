import { solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { disc, group, line, oval, path, svg } from '#content/art/draw/shapes';
import { figureOf } from '#content/art/figures/cast';
import { visage } from '#content/art/figures/still';
import { limelight } from '#content/art/offers/stage';
import { between, times } from '#content/art/scenes/chance';

/** A fortune cookie breaks open: luck lies on the strip of paper that was in it. */

const DOUGH = ['#FFE0A0', '#F2B04E', '#D0822A'];
const half = (scaleX: number): string => group(
  solid(
    path('M-8 -150C-96 -176 -232 -120 -246 -10C-254 76 -180 128 -92 132C-58 132 -24 116 -8 96L-34 62L-2 30L-36 -8L-4 -46L-32 -86Z', DOUGH),
    path('M-8 -150L-32 -86L-4 -46L-36 -8L-2 30L-34 62L-8 96L-58 70Q-84 -20 -50 -126Z', '#FFF0C8', 'opacity="0.85"') +
      line('M-214 -30C-190 -96 -120 -126 -66 -126', '#fff', 8, 'opacity="0.6"') + times(9, (i) => disc(between(i, 3, -210, -90), between(i, 5, -70, 100), between(i, 7, 2, 5), '#B0661E', 'opacity="0.5"')),
    { border: 5, light: 'litBig' },
  ),
  { scaleX },
);
const crumb = (i: number): string => group(solid(path('M-12 -4L0 -12L13 -2L6 10L-9 8Z', DOUGH), '', { border: 2.8 }), { x: between(i, 11, 60, 640), y: between(i, 13, 356, 420), turn: i * 67, scale: between(i, 17, 0.6, 1.2) });

const cookie: Picture = {
  width: 700, height: 530, density: 1.5,
  body: group(oval(350, 420, 300, 22, '#0E0726', 'opacity="0.4"') +
    group(visage(figureOf('hero_41'), { mood: 'happy', mouth: 'grin' }), { x: 350, y: 116, scale: 1.75 }) +
    group(half(1), { x: 296, y: 246, turn: -9 }) + group(half(-1), { x: 404, y: 246, turn: 9 }) + times(9, crumb), { y: 60 }),
};

const strip: Picture = {
  width: 668, height: 230, density: 1.5,
  body: group(
    solid(path('M-320 -74Q-300 -92 -262 -86L270 -96Q314 -92 318 -60V66Q312 92 280 88L-276 98Q-312 94 -320 70Z', ['#FFFEF6', '#FFF1CF']),
      line('M-296 -58H292M-296 66H292', '#F0A0A0', 3, 'stroke-dasharray="12 10"') + path(svg`M290 -95L318 -60V66Q312 92 280 88Q300 0 290 -95Z`, '#E8CFA0', 'opacity="0.6"'), { border: 4 }),
    { x: 334, y: 116 }),
};

const FOLDER = 'activity/new_ui/32';
export const COOKIE: Record<string, Picture> = {
  [`${FOLDER}/cookie`]: cookie,
  [`${FOLDER}/strip`]: strip,
  [`${FOLDER}/light`]: limelight('#FFD36A', '#FFF3C0', 520),
};
