/*
 * Draws what the jumping game is played on: beds with sleepers, cushions, the feathers of a
 * landing, the town behind and a blanket in front. Bed and cushion are both built around the
 * middle of their top and then moved into pictures of equal size, so one can stand wherever the
 * other can. The town uses bed again for its distant ones and has to take that move back while
 * shrinking them. It all happens once, when the module loads.
 */
import { shade } from '#content/art/draw/color';
import { INK, solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, glow, group, line, oval, path, svg, within } from '#content/art/draw/shapes';
import { figureOf } from '#content/art/figures/cast';
import { frozen } from '#content/art/figures/Face';
import { visage } from '#content/art/figures/still';
import { furOf } from '#content/art/pictures/onlookers';
import { paw } from '#content/art/pictures/town';
import { houses } from '#content/art/places/sky';
import { hazy } from '#content/art/scenes/air';
import { between, times } from '#content/art/scenes/chance';

/** Beds and cushions on legs as high as houses. The middle of each top lies 150 below the picture's upper edge. */

const [WIDTH, TOP, LEGS] = [320, 150, 760];
/**
 * Half the width and half the depth of the mattress, a diamond with corners at 136 to the sides
 * and 84 to the front and back. The frame, the quilt, the toes and the legs are all measured from
 * these two.
 */
const [A, B] = [136, 84];
const WOOD = '#B5794A';

/**
 * Centred on x and fading out downwards. The outlines stop after 420, so no hard line is left
 * where the wood has almost vanished.
 */
const leg = (x: number, y: number): string =>
  box(x - 8, y, 16, LEGS, 0, [WOOD, '#5A3A5E', '#2A2060/0.4', '#2A2060/0']) + line(svg`M${x - 8} ${y}V${y + 420}M${x + 8} ${y}V${y + 420}`, INK, 3, 'opacity="0.8"');

/** A neighbour sleeps in it, and his toes look out at the foot. */
function bed(who: string, color: string): Picture {
  // One figure gives both the face and the fur of the toes, so they belong together.
  const sleeper = figureOf(who);
  const fur = furOf(sleeper);
  // The right half goes from 140 through 110, 76 and 36 to 0, and the left half mirrors it. It
  // serves both as the shape and as the border for the pattern, which is why it is kept as text.
  const quilt = `M${-A - 4} -4Q-74 -34 0 -40Q74 -34 ${A + 4} -4V22Q${A - 8} 34 ${A - 26} 36Q${A - 42} 52 ${A - 60} 52Q50 72 36 70Q14 96 0 ${B + 12}Q-14 96 -36 70Q-50 72 ${60 - A} 52Q${42 - A} 52 ${26 - A} 36Q${8 - A} 34 ${-A - 4} 22Z`;
  // The two feet mirror each other through side: 20 from the middle, turned 12 outwards, just
  // below the front corner of the mattress.
  const toes = [-1, 1].map((side) => group(solid(oval(0, 0, 17, 21, fur), oval(0, 4, 8, 7, '#FFD0C0') + [-8, 0, 8].map((x) => disc(x, -10, 3.6, '#FFD0C0')).join(''), { border: 3 }), { x: side * 20, y: B + 2, turn: side * 12 })).join('');
  // The order is what tucks the sleeper in: legs, frame, mattress, pillow, head, toes, and the
  // quilt last, over the toes and the lower part of the face. Three legs are enough, since the one
  // at the back would be hidden behind the bed.
  const body =
    leg(4 - A, 36) + leg(A - 4, 36) + leg(0, B + 40) +
    solid(path(`M${-A - 6} 28L0 ${B + 32}L${A + 6} 28V50L0 ${B + 56}L${-A - 6} 50Z`, WOOD), line(`M${-A} 34L0 ${B + 36}L${A} 34`, '#fff', 3, 'opacity="0.4"'), { border: 3.4 }) +
    solid(path(`M${-A} 0L0 ${B}L${A} 0V34L0 ${B + 34}L${-A} 34Z`, '#E8DDF2') + path(`M0 ${-B}L${A} 0L0 ${B}L${-A} 0Z`, '#FFFFFF'), '', { border: 3.6, light: 'litHead' }) +
    solid(path('M-66 -40Q-74 -66 -46 -66Q0 -78 46 -66Q74 -66 66 -40Q72 -14 46 -18Q0 -8 -46 -18Q-72 -14 -66 -40Z', ['#FFFFFF', '#E3DCF8']), '', { border: 3 }) +
    group(frozen(visage(sleeper, { mood: 'closed', mouth: 'cat' })), { y: -66, scale: 0.94 }) + toes +
    solid(
      path(quilt, [shade(color, 0.3), color, shade(color, -0.2)]),
      within(quilt, path('M-150 -70H150V-14Q74 -14 0 -18Q-74 -14 -150 10Z', '#fff', 'opacity="0.85"') + [-84, -28, 28, 84].map((x, i) => paw(x, 24 + (i % 3 ? 16 : 0), 34, '#ffffff66')).join('') +
        oval(-4, 6, 78, 38, [shade(color, 0.4), color]) + oval(-22, -10, 30, 10, '#fff', 'opacity="0.3"')),
      { border: 3.4, light: 'litHead' },
    );
  // Puts the middle of the top at 160, 150. A leg that starts at 36 would end at 946, past the
  // height of 910, but it has faded by then.
  return { width: WIDTH, height: TOP + LEGS, density: 1.5, body: group(body, { x: WIDTH / 2, y: TOP }) };
}

/** A cushion on a stool. */
function cushion(color: string): Picture {
  // The leg comes first so that the stool covers its upper end. The paws at the sides sit at about
  // 36 and the middle one at 44, following the round front of the cushion.
  const body =
    leg(0, 40) + solid(path('M-124 14V44A124 62 0 0 0 124 44V14Z', WOOD) + oval(0, 16, 124, 62, '#E0B27A'), '', { border: 4 }) +
    solid(
      path('M-132 -6Q-140 -62 0 -76Q140 -62 132 -6Q128 62 0 72Q-128 62 -132 -6Z', [shade(color, 0.35), color, shade(color, -0.2)]),
      oval(0, -14, 88, 44, shade(color, 0.25)) + [-64, 0, 64].map((x) => paw(x, 44 - Math.abs(x) * 0.12, 30, '#ffffff70')).join('') + oval(-36, -40, 34, 10, '#fff', 'opacity="0.4"'),
      { border: 4, light: 'litHead' },
    );
  // The same size and middle as a bed, so the two are placed by the same reckoning.
  return { width: WIDTH, height: TOP + LEGS, density: 1.5, body: group(body, { x: WIDTH / 2, y: TOP }) };
}

/**
 * Drawn around zero, so that it turns about its own middle.
 */
const feather = (x: number, y: number, scale: number, turn: number): string =>
  group(solid(path('M0 -30C16 -20 14 10 0 26C-14 10 -16 -20 0 -30Z', ['#FFFFFF', '#DCE6FF']), line('M0 -22V34M0 0L8 -8M0 8L-8 0', '#A9B8E0', 2.4), { border: 2.4, ink: '#6A7CC0' }), { x, y, scale, turn });
/** Where somebody has landed: feathers lie all over the bed. */
const cloud: Picture = {
  width: 320, height: 200,
  body: group(times(14, (i) => {
    // Fourteen equal steps around a circle, about 26 degrees each; only the distance and the size
    // are left to chance.
    const angle = (2 * Math.PI * i) / 14;
    // Hides the list of the same name further down, but only inside this function.
    const far = between(i, 3, 30, 96);
    // The height is cut to 0.45, which lays the ring flat on the bed: a feather 96 away sideways
    // would be only 43 away downwards. The turn of 67 per feather keeps neighbours from pointing
    // the same way.
    return feather(Math.cos(angle) * far, Math.sin(angle) * far * 0.45, between(i, 5, 0.4, 0.7), i * 67);
  }), { x: 160, y: 130 }),
};

/** Beds so high that nobody jumps there tonight. */
const far = [['hero_17', '#8A62DC', 598, 470, 0.42], ['hero_2', '#3FB07A', 108, 590, 0.5], ['hero_48', '#E2456E', 306, 416, 0.3]] as const;
/**
 * Faint enough that whatever was painted before it still shows through.
 */
const puff = (x: number, y: number, scale: number): string =>
  group(path('M-92 26Q-112 -10 -66 -16Q-58 -52 -12 -44Q22 -70 52 -34Q104 -34 98 26Z', ['#FFFFFF', '#9FC4EE']), { x, y, scale, opacity: 0.3 });

/**
 * For the distant beds x and y mean the middle of the top, so the move made in bed is taken off at
 * their scale. The first one, at 598, 470 and 0.42, has its corner at 530.8, 407. One puff comes
 * after the beds and drifts in front of them; the others stay behind.
 */
const town: Picture = {
  width: 720, height: 1600, density: 1,
  body:
    box(0, 0, 720, 1600, 0, ['#12235E', '#1F4A8C', '#2F86A4', '#7FD0B8', '#FFE0A0']) + times(60, (i) => disc(between(i, 3, 0, 720), between(i, 5, 0, 900), between(i, 7, 1, 3), '#fff', 'opacity="0.7"')) +
    glow(470, 350, 300, '#FFF0B8', 0.5) + disc(470, 350, 62, ['#FFFBE0', '#FFD98A']) + puff(92, 430, 1.1) + puff(636, 690, 1.2) + puff(400, 372, 0.7) +
    far.map(([who, color, x, y, scale]) => group(bed(who, color).body, { x: x - (WIDTH / 2) * scale, y: y - TOP * scale, scale, opacity: 0.8 })).join('') + puff(250, 640, 0.8) +
    glow(360, 1400, 560, '#FFC27A', 0.7) + hazy(houses(1330, 92, 96, ['#4F8AA8', '#6FB0A8'], '#FFF3B0', 9, -30) + houses(1440, 120, 110, ['#2F4A88', '#3F6A98'], '#FFD36A', 7, -60), 1.2) + box(0, 1430, 720, 170, 0, '#2F4A78'),
};
/** A blanket along the lower rim. */
const sheet: Picture = {
  width: 720, height: 180, density: 1.5,
  body: solid(path('M-20 34Q40 2 100 28T220 28T340 28T460 28T580 28T740 30V200H-20Z', ['#FF8FA8', '#E2456E', '#A8285A']), times(7, (i) => paw(60 + i * 104, 140, 44, '#ffffff2a')), { border: 5, light: 'litBig' }),
};

/**
 * The place in the list is the number in the picture name. Three of these sleepers also lie in the
 * distance with the same colours, written out again there, so a new colour has to be changed in
 * both lists.
 */
const SLEEPERS: [who: string, color: string][] = [['hero_24', '#3D8FE8'], ['hero_2', '#3FB07A'], ['hero_17', '#8A62DC'], ['hero_25', '#E8743C'], ['hero_48', '#E2456E']];
/**
 * Numbered by place as well, from cushion_0 to cushion_2.
 */
const CUSHIONS = ['#F06A8A', '#FFB02E', '#4FB8D8'];

export const PILLOWS: Record<string, Picture> = {
  'activity/new_ui/71/ui/zdpd_bg_tyt': town,
  ...Object.fromEntries(SLEEPERS.map(([who, color], i) => [`activity/new_ui/71/bed_${i}`, bed(who, color)])),
  ...Object.fromEntries(CUSHIONS.map((color, i) => [`activity/new_ui/71/cushion_${i}`, cushion(color)])),
  'activity/new_ui/71/cloud': cloud,
  'activity/new_ui/71/sheet': sheet,
};
