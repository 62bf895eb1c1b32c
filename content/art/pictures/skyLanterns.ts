/*
 * Draws the lanterns, the night sky with its town, the roof and the threads, and exports them as
 * finished pictures keyed by image path. One outline, SHAPE, and one list of colours, PAPERS, feed
 * the lit and the waiting lanterns, so a change to either reaches both. Everything is computed
 * once when the module loads. Scatter comes from remainders of the index instead of random
 * numbers, which keeps the drawn sky the same on each run.
 */
import { solid } from '#content/art/draw/finish';
import { thing } from '#content/art/draw/icons';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, glow, group, line, oval, path, radiant, within } from '#content/art/draw/shapes';

/** Runes are sky lanterns above the roofs: lit when they are set, an outline of paper while a slot waits. */

const WIDTH = 720;
/** Of the roof on which the hero stands, from the lower edge of the screen. */
const ROOF = 412;
const HEIGHT = 1680;
const INK = '#3B2236';

/**
 * Drawn around the origin, so that centred can place it in a picture and sky can scale it down for
 * the far lanterns.
 */
const SHAPE = 'M-42 -26Q-42 -48 0 -50Q42 -48 42 -26L29 38Q0 48 -29 38Z';
/** Red, green, blue. */
const PAPERS = [['#FFE3C0', '#FF7A5A', '#C42A4A'], ['#F0FFC0', '#7FE06A', '#2A9A5A'], ['#D9F6FF', '#5ABEFF', '#2A62D0']] as const;
const FOLDS = 'M-20 -44Q-24 0 -14 40M20 -44Q24 0 14 40';

/**
 * Moves the origin to the middle of a square. Half of size has to hold the widest part: the glow
 * of radius 82 in chosen needs more than the default 110, and 170 gives it 85 to each side.
 */
const centred = (body: string, size = 110): Picture => ({ width: size, height: size, body: group(body, { x: size / 2, y: size / 2 }) });

/**
 * The tuple lists its pale tone first, but the paper gets the colours in reverse, so the gradient
 * ends pale near the flame at y 39. The fire is clipped to SHAPE because its oval reaches far
 * below the paper.
 */
function lit([light, color, dark]: (typeof PAPERS)[number]): Picture {
  const fire = within(SHAPE, oval(0, 44, 44, 58, radiant('#FFFBE0/0.95', '#FFE9A0/0.5/0.5', '#FFE9A0/0')));
  const paper = solid(path(SHAPE, [dark, color, light]) + oval(0, 39, 30, 8, '#FFF6C0'), fire + line(FOLDS, dark, 3, 'opacity="0.35"') + oval(0, 39, 18, 4.5, '#FF9A2E'), { border: 3.2 });
  return centred(glow(0, 6, 74, color, 0.8) + paper, 150);
}

/**
 * Takes two of the three tones; the faint fill leaves the dashed outline and the white plus as
 * what is seen.
 */
function waiting([light, color]: (typeof PAPERS)[number]): Picture {
  return centred(path(SHAPE, color, 'opacity="0.28"') + line(SHAPE, light, 4, 'stroke-dasharray="10 9"') + line('M-15 -4H15M0 -19V11', '#fff', 9));
}

const closed = centred(solid(path(SHAPE, ['#6A64A0', '#46407A']), line(FOLDS, '#fff', 3, 'opacity="0.2"'), { border: 2.6 }) + thing('locked', 0, -8, 40));
const chosen = centred(glow(0, 0, 82, '#FFF3B0') + line(SHAPE, '#FFF6C0', 16), 170);

function sky(): Picture {
  // With i = 5 the star stands at 965 % 720 = 245 and 635, with radius 1.3. The limit of 1080
  // keeps stars above the ground at 1268.
  const stars = Array.from({ length: 110 }, (_, i) => disc((i * 193) % WIDTH, (i * 127) % 1080, 0.8 + (i % 4) * 0.5, '#fff', `opacity="${0.35 + (i % 5) * 0.13}"`)).join('');
  const clouds = [[140, '#5ABEFF'], [360, '#FF7A5A'], [580, '#7FE06A']].map(([x, color]) =>
    oval(Number(x), 760, 190, 340, radiant(`${color}/0.34`, `${color}/0.14/0.55`, `${color}/0`))).join('');
  // Turns the distance from the lower edge into a y from the top: 1680 - 412 = 1268.
  const ground = HEIGHT - ROOF;
  const town = Array.from({ length: 8 }, (_, i) => {
    // Roofs are 116 wide at a step of 98, so neighbours overlap by 18, and the row runs from -40
    // to 762, past both edges.
    const [x, height] = [i * 98 - 30, 60 + ((i * 37) % 40)];
    return box(x + 6, ground - height, 84, height + 20, 0, ['#4A3A86', '#6A4A8E']) + path(`M${x - 10} ${ground - height + 6}Q${x + 48} ${ground - height - 66} ${x + 106} ${ground - height + 6}Z`, '#3A2C70') +
      [26, 56].map((at) => box(x + at, ground - height + 20, 13, 18, 3, '#FFD36A')).join('');
  }).join('');
  const far = Array.from({ length: 14 }, (_, i) => {
    // For i = 3 this gives x 549, y 1178 - 33 = 1145 and scale 0.22.
    const [x, y, scale] = [(i * 173 + 30) % WIDTH, ground - 90 - ((i * 61) % 150), 0.1 + (i % 4) * 0.04];
    return glow(x, y, 130 * scale, '#FFB45A', 0.9) + group(path(SHAPE, ['#F0702E', '#FFE08A']), { x, y, scale });
  }).join('');
  return { width: WIDTH, height: HEIGHT, density: 1, body: box(0, 0, WIDTH, HEIGHT, 0, ['#0B0E38', '#0F1246', '#1E2270', '#4A3A9A', '#C06A9A']) + stars + clouds + town + far };
}

/** Its ridge is the upper rim of the panel below. */
function roof(): Picture {
  // Runs 10 past both sides, which keeps the border's vertical strokes out of the picture.
  const edge = 'M-10 78V40Q30 32 60 4Q80 22 130 22H590Q640 22 660 4Q690 32 730 40V78Z';
  // Seams fan out from the middle: the one at i = 12 is upright, the one at i = 0 goes from x 0 to
  // -36.
  const tiles = Array.from({ length: 25 }, (_, i) => line(`M${360 + (i - 12) * 30} 28L${360 + (i - 12) * 33} 76`, '#7A1438', 5, 'opacity="0.4"')).join('');
  const shape = path(edge, ['#FF8A6A', '#D8384A', '#9A1F44']) + box(110, 12, 500, 18, 9, ['#FFD27A', '#E08A2A']);
  return { width: WIDTH, height: 78, body: solid(shape, within(edge, tiles + box(0, 64, WIDTH, 14, 0, '#FFC24A')), { border: 4 }) };
}

const level: Picture = { width: 36, height: 36, body: disc(18, 18, 17, INK) + disc(18, 18, 14, ['#FFF6A8', '#FFC12E']) };
const thread = (body: string): Picture => ({ width: 90, height: 18, body });

/**
 * Names come from the position in PAPERS: index 1 gives lit_2 and the word lv, both in green.
 * Reordering PAPERS alone would put colours under the wrong names.
 */
export const SKY_LANTERNS: Record<string, Picture> = {
  ...Object.fromEntries(PAPERS.map((paper, index) => [`rune/new_ui/lit_${index + 1}`, lit(paper)])),
  ...Object.fromEntries(PAPERS.map((paper, index) => [`rune/new_ui/fuwen_iocn_${['hong', 'lv', 'lan'][index]}kong`, waiting(paper)])),
  'rune/new_ui/closed': closed,
  'rune/new_ui/chosen': chosen,
  'rune/new_ui/level': level,
  'rune/new_ui/thread': thread(line('M4 9H86', '#A8A4E8', 3, 'opacity="0.4" stroke-dasharray="2 10"')),
  'rune/new_ui/thread_lit': thread(line('M8 9H82', '#FFE9A0', 14, 'opacity="0.35"') + line('M6 9H84', '#FFF6D0', 5)),
  'rune/new_ui/sky': sky(),
  'rune/new_ui/roof': roof(),
};
