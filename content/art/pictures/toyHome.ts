/*
 * Draws a town road, an opened parcel, a cloud of dust and a blank plate as SVG strings, and
 * exports them together under one path. Within a body, later strings cover earlier ones, so the
 * order of the sums decides depth: the road hides the lower part of the rays, and the front of the
 * parcel is added after the figure, which therefore seems to stand inside it.
 */
import { under } from '#content/art/draw/compose';
import { INK, solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, glow, group, line, oval, path, radiant, svg } from '#content/art/draw/shapes';
import { figureOf } from '#content/art/figures/cast';
import { frozen } from '#content/art/figures/Face';
import { posed } from '#content/art/figures/still';
import { houses } from '#content/art/places/sky';
import { hazy, HEIGHT, WIDTH } from '#content/art/scenes/air';
import { garland } from '#content/art/scenes/borders';
import { between, times } from '#content/art/scenes/chance';

/** A new toy is driven home through the lamp-lit town. */

/** Of the road's far edge; screens show the middle of the picture. */
const EDGE = 764;
const CONFETTI = ['#FFE27A', '#fff', '#FF9CC0', '#7FE0FF'];
/**
 * Each step is 20 degrees and a ray covers 0.45 of one, so 9 degrees of light alternate with 11 of
 * gap. The rays start at (360, 600), which is also the centre of the glowing oval that road lays
 * over them.
 */
const beams = times(18, (i) => {
  const to = (step: number): string => svg`${360 + Math.cos((step / 18) * Math.PI * 2) * 900} ${600 + Math.sin((step / 18) * Math.PI * 2) * 900}`;
  return path(svg`M360 600L${to(i)}L${to(i + 0.45)}Z`, '#FFE9A0', 'opacity="0.12"');
});

const road: Picture = {
  width: WIDTH, height: HEIGHT, density: 1,
  body: box(0, 0, WIDTH, HEIGHT, 0, ['#221A56', '#5A3488/1/0.36', '#D9747A/1/0.48', '#5A2A62/1/0.62', '#2A1448']) +
    hazy(houses(EDGE - 44, 108, 150, ['#4A2E7E', '#6A3F94'], '#FFD36A', 8, -40), 2) + beams + oval(360, 600, 430, 430, radiant('#FFD06A/0.9', '#FFD06A/0.3/0.5', '#FFD06A/0')) +
    garland([-30, 158], [750, 158], 30, 7, 1) +
    path(`M-20 ${EDGE}Q360 ${EDGE - 44} 740 ${EDGE}V980H-20Z`, ['#F2B05A', '#B8622E'], `stroke="${INK}" stroke-width="5"`) +
    times(9, (i) => path(`M${i * 92 - 40} 864h48l-10 22h-52Z`, '#FFF3D0', 'opacity="0.85"')) + box(0, 978, WIDTH, HEIGHT - 978, 0, ['#4A2258', '#26103F']) +
    times(34, (i) => {
      // The remainder has to match the length of CONFETTI: with fewer colours the assertion would
      // let an undefined one through.
      const color = CONFETTI[i % 4]!;
      // Every third piece is a rectangle, the others are discs of radius 4.6 or 5.6. The second
      // arguments 3, 5 and 7 differ so that x, y and turn do not follow one another.
      return group(i % 3 ? disc(0, 0, 3.6 + (i % 3), color) : box(-6, -10, 12, 18, 2, color), { x: between(i, 3, 20, 700), y: between(i, 5, 370, 700), turn: between(i, 7, -60, 60) });
    }),
};

/** Somebody has moved into the box that it came in. */
const parcel: Picture = {
  width: 240, height: 250,
  body: group(
    oval(0, 2, 104, 11, '#1A0A30', 'opacity="0.5"') + solid(path('M-84 -108L-104 -150L-58 -142L-30 -166L0 -140L36 -164L56 -138L102 -152L84 -108Z', '#FFF3D0')) +
      group(frozen(posed(figureOf('hero_48'), { armF: -150, armB: 150 }, { mood: 'happy', mouth: 'laugh' })), { y: -72, scale: 1.02, scaleX: -1 }) +
      solid(path('M-90 -100L-64 -118L-36 -100L-8 -116L20 -100L50 -118L90 -100V0H-90Z', ['#6FC6FF', '#2F7FE0']), box(-16, -104, 32, 104, 0, '#FFC83A') + line('M-80 -90H-26M26 -90H80', '#fff', 5, 'opacity="0.6"'), { border: 4.4, light: 'litBig' }),
    { x: 120, y: 238 }),
};

/**
 * Centres run from x 18 to 162. A centre lies at 48 at the lowest and a radius is at most 22, so
 * the discs end at 70, the height of the picture.
 */
const dust: Picture = {
  width: 180, height: 70,
  body: times(9, (i) => disc(18 + i * 18, 48 - between(i, 4, 0, 20), between(i, 8, 12, 22), '#FFE9C8', 'opacity="0.75"')) + glow(90, 60, 60, '#FFF3D8', 0.4),
};

/** What it gives, in the colour of the attribute: it comes white. */
const fact: Picture = {
  width: 64, height: 72, insets: [24, 24, 24, 28],
  body: box(0, 4, 64, 68, 20, '#6E6E6E') + box(0, 0, 64, 68, 20, '#8A8A8A') + box(4, 4, 56, 60, 16, ['#FFFFFF', '#E2E2E2']),
};

export const TOY_HOME = under('toyMain/new_ui/home/', { road, parcel, dust, fact });
