/*
 * Draws a night garden with a race track, a desk, a snail, six lettuces, a light and two states of
 * a carrot, and exports them by path. `leaf` is turned about its stem to build each `lettuce`, and
 * `rocket` and `eye` are called with -1 and 1 to give the snail its two sides. `field` is the last
 * layer of `garden`, so it covers the soil, furrows and tufts beneath it. The track is measured
 * from MIDDLE and the scenery from GROUND, so either can be moved without the other.
 */
import { INK, solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, glow, group, line, oval, path, radiant, svg } from '#content/art/draw/shapes';
import { figureOf } from '#content/art/figures/cast';
import { still, visage } from '#content/art/figures/still';
import { houses } from '#content/art/places/sky';
import { hazy } from '#content/art/scenes/air';
import { garland } from '#content/art/scenes/borders';
import { between, times } from '#content/art/scenes/chance';

/** A kitchen garden by night, whose paths have been trampled into a race track for snails. */

/** Light, middle and low green, then the colours of the qualities. */
const LEAVES = [
  ['#F2F7E6', '#C9DDB0', '#7FA06A'], ['#C6F59A', '#6CCB55', '#3F8F3A'], ['#BFE4FF', '#5AABF5', '#2A68B8'], ['#E4C4FF', '#A968EC', '#6A34B0'],
  ['#FFE0A0', '#FF9D3B', '#C8601A'], ['#FFC0B0', '#F2483C', '#A82430'],
] as const;

/**
 * Grows upwards from its stem at the origin, so `turn` swings it round that point. `reach` is the
 * length and `wide` roughly half the width.
 */
function leaf(reach: number, wide: number, turn: number, [top, low]: readonly [string, string]): string {
  const [r, w] = [reach, wide];
  // The left half runs up through two notches to the tip, and the right half mirrors it back down.
  // For a reach of 73 and a width of 42 the lower notches lie at 42 to each side and 45 up, the
  // tip at 70.
  const outline = svg`M0 0C${-w * 0.8} ${-r * 0.1} ${-w * 1.25} ${-r * 0.4} ${-w} ${-r * 0.62}Q${-w * 1.12} ${-r * 0.86} ${-w * 0.66} ${-r * 0.86}Q${-w * 0.4} ${-r * 1.06} 0 ${-r * 0.96}Q${w * 0.4} ${-r * 1.06} ${w * 0.66} ${-r * 0.86}Q${w * 1.12} ${-r * 0.86} ${w} ${-r * 0.62}C${w * 1.25} ${-r * 0.4} ${w * 0.8} ${-r * 0.1} 0 0Z`;
  // The side veins fork at half the reach and end at 0.56 of the width, inside the outline.
  const veins = svg`M0 ${-r * 0.3}V${-r * 0.84}M0 ${-r * 0.5}L${-w * 0.56} ${-r * 0.7}M0 ${-r * 0.5}L${w * 0.56} ${-r * 0.7}`;
  return group(solid(path(outline, [top, low]), line(veins, '#fff', 3.6, 'opacity="0.55"'), { border: 2.8 }), { turn });
}

/** In the colour of what lies in its heart. */
function lettuce([light, middle, low]: readonly [string, string, string]): Picture {
  // Five leaves, 72 degrees apart, in the two darker colours. With a reach of 73 from the centre
  // at 84 they leave a margin of about 11.
  const outer = times(5, (i) => leaf(73, 42, i * 72, [middle, low]));
  // Four shorter, lighter leaves at 40, 130, 220 and 310 degrees. None shares an angle with the
  // outer ones at 0, 72, 144, 216 and 288, so those still show between them.
  const inner = times(4, (i) => leaf(54, 36, i * 90 + 40, [light, middle]));
  // The glow goes on last, over the stems that all meet in the centre.
  return { width: 168, height: 168, body: oval(84, 98, 78, 66, '#1A0F1E', 'opacity="0.4"') + group(outer + inner, { x: 84, y: 84 }) + disc(84, 84, 34, radiant('#FFFFFF', `${light}/1/0.6`, `${light}/0`)) };
}

/**
 * Both states share the same size and centre, so one can take the place of the other without a
 * jump. The lit one has a halo of 70, which just fits within the 75 to each edge.
 */
const carrot = (isLit: boolean): Picture => ({
  width: 150, height: 150,
  body: (isLit ? glow(75, 75, 70, '#FFB02E', 1) : '') + group(isLit
    ? solid(path('M-13 12Q-16 2 0 -32Q16 2 13 12Q0 22 -13 12Z', ['#FFC24A', '#FF7A1F']) + path('M-4 14L-16 32L-4 26L0 36L5 26L16 32L4 14Z', '#6CCB55'), line('M-10 4H-3M10 -2H4M-6 -10H0', '#B8430F', 3), { border: 3.4 })
    : path('M-12 12Q-15 2 0 -28Q15 2 12 12Q0 20 -12 12Z', '#C07A4A', `stroke="${INK}" stroke-width="4"`) + line('M-8 4H-3M8 -2H3', '#7A4428', 3) +
      path('M-4 14L-12 26L0 22L12 26L4 14Z', '#5A7A3A', `stroke="${INK}" stroke-width="3"`), { x: 75, y: 75 }),
});

/**
 * The flame comes first, so that the body hides its upper end. The tilt follows `side`, so the two
 * noses lean apart and the flames lean together.
 */
const rocket = (side: number): string => group(
  path('M-9 36L0 92L9 36Z', ['#FFF3A8', '#FF8A2E']) +
    solid(path('M-11 40V-14Q-9 -34 0 -42Q9 -34 11 -14V40Z', ['#FFFFFF', '#D6DEF0']) + path('M-11 -12Q-9 -34 0 -42Q9 -34 11 -12Z', '#F2483C') + box(-13, 30, 26, 12, 3, '#F2483C'), disc(0, 4, 5, '#5AABF5'), { border: 3 }),
  { x: side * 46, y: 8, turn: side * 4 },
);
/**
 * Stalk, ball and pupil are mirrored by `side`, but the glint is 2 to the left in both eyes, as if
 * lit from one direction.
 */
const eye = (side: number): string =>
  solid(line(`M${side * 10} -46L${side * 19} -76`, '#F2D9A8', 9) + disc(side * 20, -80, 12, '#fff'), disc(side * 20, -83, 6.5, INK) + disc(side * 20 - 2, -86, 2.2, '#fff'), { border: 3 });

/** Seen from above, on its way upwards. */
const snail: Picture = {
  width: 150, height: 210,
  body: group(
    solid(path('M-20 -30Q-24 -62 0 -66Q24 -62 20 -30L14 54Q0 86 -14 54Z', ['#FFEBC4', '#E6C48A'])) + eye(-1) + eye(1) +
      oval(-10, -50, 5, 3, '#FF5C7A', 'opacity="0.5"') + oval(10, -50, 5, 3, '#FF5C7A', 'opacity="0.5"') + rocket(-1) + rocket(1) +
      solid(disc(0, 8, 42, ['#D98A52', '#9A5230']), line('M2 8Q2 2 8 4Q16 10 8 20Q-6 26 -14 12Q-16 -8 6 -12Q30 -10 28 14Q20 40 -6 36Q-30 30 -30 6', '#5E2E1C', 5) + oval(-14, -18, 12, 7, '#fff', 'opacity="0.35"'), { border: 3.6, light: 'litHead' }) +
      line('M-46 2H46M-46 20H46', INK, 9) + line('M-46 2H46M-46 20H46', '#FFC02E', 4.5),
    { x: 75, y: 105 },
  ),
};

/** The picture is taller than the screen; its middle is that of the track. */
const [HEIGHT, MIDDLE] = [1600, 800];
const field = (): string => {
  // Strokes the same rounded frame each time, so calls with falling widths leave rims: 104, 94 and
  // 80 show 5 of ink and 7 of sand along the outer edge.
  const track = (width: number, color: string, more = ''): string =>
    `<rect x="210" y="${MIDDLE - 244}" width="300" height="319" rx="34" fill="none" stroke="${color}" stroke-width="${width}" ${more}/>`;
  const top = MIDDLE - 244;
  // Two rows of seven squares. From 169 they cover 82.6, just the breadth of the lane on the left,
  // which runs from 170 to 250.
  const flag = times(14, (i) => box(169 + (i % 7) * 11.8, top + 78 + Math.floor(i / 7) * 11, 11.8, 11, 0, (i + Math.floor(i / 7)) % 2 ? INK : '#fff'));
  // The wide strokes also leave rims on the inside, reaching in to 262. The box in the colour of
  // the lane paints over them, and the inner border is then drawn afresh in ink, sand and grass.
  // The flag and the figure have to come after all that, and the figure after its own shadow.
  return oval(360, MIDDLE - 84, 420, 400, radiant('#FFC98A/0.5', '#FF9A5A/0.2/0.55', '#FF9A5A/0')) + track(104, INK) + track(94, '#F0C48A') + track(80, '#E07A4E') +
    box(244, top + 34, 232, 251, 4, '#E07A4E') + track(2.6, '#FFE9D0', 'stroke-dasharray="16 13" opacity="0.8"') + box(246, top + 36, 228, 247, 28, INK) + box(250, top + 40, 220, 239, 25, '#F0C48A') +
    box(256, top + 46, 208, 227, 20, ['#B4EA86', '#5FB04A']) + times(4, (i) => box(268 + i * 50, top + 46, 25, 227, 0, '#fff', 'opacity="0.13"')) + flag +
    oval(360, top + 246, 52, 12, '#203A18', 'opacity="0.35"') + group(still(figureOf('hero_51'), { mood: 'happy', mouth: 'grin' }), { x: 362, y: top + 246, scale: 1.16 });
};

/**
 * The line where the soil begins. Houses, fence, furrows, tufts and garlands are all placed
 * relative to it.
 */
const GROUND = 338;
/**
 * The rails of the fence are painted before the pales, which stand in front of them. Pales are 50
 * apart and end at 340, 2 below the edge of the soil, which is painted later and covers their
 * feet. The soil is as tall as the whole picture and simply runs out past the bottom.
 */
const garden: Picture = {
  width: 720, height: HEIGHT, density: 1.5,
  body: box(0, 0, 720, HEIGHT, 0, ['#1E1A5A', '#4A3A94', '#8A4A84']) + hazy(houses(GROUND - 28, 104, 74, ['#2E2870', '#4E3A86'], '#FFD36A', 8, -40), 1.4) +
    box(-10, GROUND - 58, 740, 14, 0, '#6B4024') + box(-10, GROUND - 30, 740, 14, 0, '#6B4024') +
    times(15, (i) => group(solid(path('M-16 76V0L0 -16L16 0V76Z', ['#E8B27A', '#B5794A']), line('M-8 6V70', '#fff', 3, 'opacity="0.35"'), { border: 3 }), { x: 10 + i * 50, y: GROUND - 74 })) +
    box(0, GROUND, 720, HEIGHT, 0, ['#7A4A38', '#5E3430', '#43242C']) + times(11, (i) => line(`M14 ${GROUND + 28 + i * 92}H706`, '#3A2026', 22, 'opacity="0.35"')) +
    times(26, (i) => {
      // The root of a tuft is rounded once and used three times below, so that its blades meet in
      // exactly one point.
      const [x, y] = [Math.round(between(i, 3, 20, 700)), Math.round(between(i, 5, GROUND + 12, GROUND + 760))];
      // Each blade moves back to the root with a capital M and then goes by relative steps: 12 up
      // and 6 aside for the outer two, 15 straight up for the middle one.
      return line(`M${x} ${y}l-6 -12M${x} ${y}v-15M${x} ${y}l6 -12`, '#5E9A4A', 4, 'opacity="0.8"');
    }) + garland([-40, GROUND - 118], [260, GROUND - 158], 26, 4, 0.9) + garland([460, GROUND - 158], [760, GROUND - 118], 26, 4, 0.9) + field(),
};

/** The neighbours behind the desk would rather have the salad. */
const desk: Picture = {
  width: 720, height: 460, density: 1.5,
  body: box(0, 0, 720, 460, 0, INK) + box(0, 6, 720, 460, 0, ['#C98552', '#8A5030', '#5E3420']) + line('M0 98H720M0 192H720M0 290H720', '#5E3420', 5, 'opacity="0.7"') +
    line('M0 10H720', '#FFE0B0', 4, 'opacity="0.7"') + group(visage(figureOf('hero_50'), { mood: 'keen', mouth: 'grin' }), { x: 82, y: 252, scale: 0.94, turn: 8 }) +
    group(visage(figureOf('hero_5'), { mood: 'keen', mouth: 'grin' }), { x: 640, y: 262, scale: 0.94, scaleX: -1, turn: -8 }),
};

const FOLDER = 'activity/new_ui/15/';
/**
 * Lettuces are numbered from 1 in the order of LEAVES, so putting a colour in between would shift
 * all the later pictures. Of the carrots, 1 is the dull one and 2 the lit one.
 */
export const GARDEN: Record<string, Picture> = {
  [`${FOLDER}garden`]: garden,
  [`${FOLDER}desk`]: desk,
  [`${FOLDER}snail`]: snail,
  [`${FOLDER}light`]: { width: 260, height: 260, body: glow(130, 130, 128, '#FFF3A8', 1) },
  [`${FOLDER}auto/fcdz_img_jiantou1`]: carrot(false),
  [`${FOLDER}auto/fcdz_img_jiantou2`]: carrot(true),
  ...Object.fromEntries(LEAVES.map((colors, index) => [`${FOLDER}lettuce_${index + 1}`, lettuce(colors)])),
};
