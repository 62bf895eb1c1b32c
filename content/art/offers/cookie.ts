/*
 * Draws a broken biscuit with a face between its halves, a strip of paper and a light, exported by
 * picture path. One half serves for both sides by mirroring. Crumbs are strewn by index, and the
 * strip is a picture of its own, so it can be placed apart from the biscuit.
 */
import { solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, group, line, oval, path, within } from '#content/art/draw/shapes';
import { figureOf } from '#content/art/figures/cast';
import { visage } from '#content/art/figures/still';
import { limelight } from '#content/art/offers/stage';
import { between, times } from '#content/art/scenes/chance';

/** A fortune cookie breaks open: luck lies on the strip of paper that was in it. */

const DOUGH = ['#FFE0A0', '#F2B04E', '#D0822A'];
/**
 * Drawn left of the origin with the broken edge towards it; -1 mirrors everything, shine and
 * specks included. The pale path runs through the same zigzag points as the dough in reverse
 * order, so a change to one must be made in the other.
 */
const half = (scaleX: number): string => group(
  solid(
    path('M-8 -150C-96 -176 -232 -120 -246 -10C-254 76 -180 128 -92 132C-58 132 -24 116 -8 96L-34 62L-2 30L-36 -8L-4 -46L-32 -86Z', DOUGH),
    path('M-8 -150L-32 -86L-4 -46L-36 -8L-2 30L-34 62L-8 96L-58 70Q-84 -20 -50 -126Z', '#FFF0C8', 'opacity="0.85"') +
      line('M-214 -30C-190 -96 -120 -126 -66 -126', '#fff', 8, 'opacity="0.6"') + times(9, (i) => disc(between(i, 3, -210, -90), between(i, 5, -70, 100), between(i, 7, 2, 5), '#B0661E', 'opacity="0.5"')),
    { border: 5, light: 'litBig' },
  ),
  { scaleX },
);
const crumb = (i: number): string => group(solid(path('M-12 -4L0 -12L13 -2L6 10L-9 8Z', DOUGH), '', { border: 2.8 }), { x: between(i, 11, 60, 640), y: between(i, 13, 330, 372), turn: i * 67, scale: between(i, 17, 0.6, 1.2) });

/**
 * The face is painted before the halves, which therefore overlap it. Turns of -9 and 9 degrees
 * lean the tops apart, so the gap widens upwards. The outer group lowers the whole scene by 60,
 * which puts the halves' origins at y 306.
 */
const cookie: Picture = {
  width: 700, height: 530, density: 1.5,
  body: group(group(visage(figureOf('hero_41'), { mood: 'happy', mouth: 'grin' }), { x: 350, y: 116, scale: 1.75 }) +
    group(half(1), { x: 296, y: 246, turn: -9 }) + group(half(-1), { x: 404, y: 246, turn: 9 }) + times(9, crumb), { y: 60 }),
};

/** It has fallen out and rolls up at its end. */
const STRIP = 'M70 0H530L548 40L540 300L552 560Q556 640 500 640H96Q48 640 52 560L60 300L50 40Z';
/**
 * The roll spans y 612 to 664 and is painted last, so it covers the paper's lower edge at 640.
 */
const strip: Picture = {
  width: 600, height: 700, density: 1.5,
  body: oval(300, 672, 250, 20, '#0E0726', 'opacity="0.45"') +
    solid(path(STRIP, ['#FFF3D0', '#FFFEF6', '#FFF1CF']),
      within(STRIP, box(40, 0, 520, 26, 0, '#8A4F12', 'opacity="0.28"') + line('M92 120H508M92 330H508', '#F0A0A0', 3, 'stroke-dasharray="12 10"') + [80, 520].map((x) => disc(x, 74, 15, '#E8505C', 'opacity="0.85"') + disc(x, 74, 8, '#FFF3D0')).join('')), { border: 4.5, light: 'litBig' }) +
    solid(box(40, 612, 520, 52, 26, ['#FFFDF2', '#F2D49A', '#C99A4E']), line('M66 626H534', '#fff', 5) + oval(548, 638, 8, 17, '#B07A3A'), { border: 4.5 }),
};

const FOLDER = 'activity/new_ui/32';
export const COOKIE: Record<string, Picture> = {
  [`${FOLDER}/cookie`]: cookie,
  [`${FOLDER}/strip`]: strip,
  [`${FOLDER}/light`]: limelight('#FFD36A', '#FFF3C0', 520),
};
