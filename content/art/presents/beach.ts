/*
 * Draws the pieces of a beach as SVG strings and exports them in BEACH under their picture names.
 * Helpers return fragments around an origin of their own, and snowman stacks such fragments by
 * stage. The record is filled once as the module loads, so its constants have to be declared above
 * it. Later fragments paint over earlier ones, which makes the order of a sum part of the drawing.
 * All snowmen share one size and origin, so one stage can replace another in place.
 */
import { shade } from '#content/art/draw/color';
import { INK, solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, glow, group, line, oval, path, svg, within } from '#content/art/draw/shapes';
import { houses } from '#content/art/places/sky';
import { garland } from '#content/art/scenes/borders';
import { hazy } from '#content/art/scenes/air';
import { between, times } from '#content/art/scenes/chance';

/** Only ice cream makes snowmen on a beach. */

const FLAVOURS = [['#FFFFFF', '#DCE9FA'], ['#FFE3EC', '#FFB3CC'], ['#E6FFF0', '#A6E8CC'], ['#FFF6D6', '#FFDC94']] as const;

/** With its frayed rim; it stands on 0, `y`. */
function scoop(y: number, r: number, flavour: number, sprinkles = 0): string {
  // The remainder keeps a flavour beyond the list in range: 5 picks entry 1. A negative number
  // would find no entry and fail here.
  const [light, dark] = FLAVOURS[flavour % FLAVOURS.length]!;
  const lobe = r * 0.185;
  // The rim runs over the ball to 1.11r, then six arcs of 0.37r lead back the whole 2.22r, so Z
  // adds no visible edge. With r = 58 a step is 21.46 and lobe is 10.73, exactly half of it, which
  // makes a lobe half an ellipse. Odd ones hang deeper.
  const rim = svg`M${-r * 1.11} ${y - r * 0.3}Q${-r} ${y - r * 0.62} 0 ${y - r * 0.7}Q${r} ${y - r * 0.62} ${r * 1.11} ${y - r * 0.3}` + times(6, (i) => svg`a${lobe} ${lobe * (i % 2 ? 1.3 : 0.9)} 0 0 1 ${-r * 0.37} 0`) + 'Z';
  // Different factors for cosine and sine scatter the grains instead of setting them in a ring,
  // and the result is the same on every run. They stay within 0.74r sideways and 0.42r up or down.
  const grains = times(sprinkles, (i) => group(box(-5.5, -2.2, 11, 4.4, 2.2, ['#FF5A7A', '#3FA6F0', '#FFB52E', '#5FC95A'][i % 4]!), { x: Math.cos(i * 2.4) * r * 0.74, y: y - r * 1.02 + Math.sin(i * 1.7) * r * 0.42, turn: i * 53 }));
  // The ball spans y - 1.94r to y - 0.02r. The lowest scoop, with r = 58, tops out near -112.5, so
  // the next one, standing at -78, sinks in by about 34.
  return solid(oval(0, y - r * 0.98, r, r * 0.96, [light, light, dark]) + path(rim, light), line(svg`M${-r * 0.94} ${y - r * 0.46}Q0 ${y - r * 0.86} ${r * 0.94} ${y - r * 0.46}`, shade(dark, -0.1), 3.4, 'opacity="0.7"') + grains, { border: 3.4, light: 'litHead' });
}
const CONE = 'M-30 0Q0 14 30 0L4 -74Q0 -80 -4 -74Z';
/**
 * The crossing lines overshoot the wafer, and within trims them to it. At -205 the cone's base
 * sits about 9 below the top of the third scoop.
 */
const cone = group(solid(path(CONE, ['#FFD28A', '#D98A3A']), within(CONE, line(times(6, (i) => `M${i * 18 - 60} 10L${i * 18 - 10} -90M${60 - i * 18} 10L${10 - i * 18} -90`), '#A85E22', 3)), { border: 3.2 }), { x: 2, y: -205, scale: 0.9, turn: 5 });
/**
 * side is -1 or 1 and mirrors both the place and the turn.
 */
const stick = (side: number): string => solid(group(box(-5, -58, 10, 62, 4, ['#F2B36A', '#B86A2E']), { x: side * 44, y: -98, turn: side * 56 }), '', { border: 3 });
/**
 * Placed for a head scoop that stands at -140 with radius 38. If that scoop moves, the face and
 * the cone have to move with it.
 */
const face = [-15, 15].map((x) => oval(x, -184, 5.6, 8, INK) + disc(x + 2, -187, 2.4, '#fff') + oval(x * 1.66, -170, 7, 4, '#FF5C7A', 'opacity="0.45"')).join('') +
  solid(path('M-2 -178L34 -170L-1 -165Z', '#FF8A2E'), '', { border: 2.4 }) + line('M-14 -166Q0 -150 16 -167', INK, 3.6);

/** Drawn into the sand: whom the next snowballs will make. */
const sketch =
  oval(0, 0, 84, 15, '#8A5228', 'opacity="0.2"') +
  [[-57, 58], [-122, 45], [-177, 38]].map(([y, r]) => disc(0, y!, r!, '#FFF6E4', 'fill-opacity="0.34" stroke="#FFFDF6" stroke-width="4.5" stroke-dasharray="13 9" stroke-linecap="round"')).join('') +
  path('M-26 -212L2 -282L30 -212Z', '#FFF6E4', 'fill-opacity="0.34" stroke="#FFFDF6" stroke-width="4.5" stroke-dasharray="13 9" stroke-linejoin="round"');

/** `stage`: a sketch, one to three scoops, then the hat. */
function snowman(stage: number, flavour: number): Picture {
  // Stage 2 with flavour 1 gives the pale ground, two sticks, a scoop of flavour 1, a scoop of
  // flavour 0 and two buttons. The middle scoop keeps flavour 0 whatever is asked. The sticks come
  // before the scoops, so the scoops cover them where they meet.
  const body = stage === 0 ? sketch :
    oval(0, 2, 92, 17, '#fff', 'opacity="0.85"') + (stage > 1 ? stick(-1) + stick(1) : '') + (stage > 0 ? scoop(0, 58, flavour, 8) : '') +
    (stage > 1 ? scoop(-78, 45, 0) + [-124, -104].map((y) => solid(disc(2, y, 6, '#8A4F2E'), '', { border: 2 })).join('') : '') + (stage > 2 ? scoop(-140, 38, flavour) + face : '') + (stage > 3 ? cone : '');
  // Puts the ground line at 290 and leaves 20 below it for the ground oval, which reaches 19. The
  // tip of the sketched hat, at -282, lands at 8.
  return { width: 250, height: 310, body: group(body, { x: 125, y: 290 }) };
}
const TOWEL = 'M-104 -30H92L116 34H-122Z';
/**
 * The stripes run from -34 to 38, past both edges of the cloth at -30 and 34, and within trims
 * them.
 */
const towel = (color: string): Picture => ({
  width: 260, height: 84, body: group(solid(path(TOWEL, color), within(TOWEL, [-90, -34, 22, 78].map((x) => path(`M${x} -34h26l6 72h-32Z`, '#FFF6E4')).join('')), { border: 3.4 }), { x: 132, y: 40 }),
});
/**
 * Six swells of 126 reach from -20 to 736, dipping and rising by 10 in turn. wet cuts off the
 * closing commands by the length of their text, so the ending here and the one spelled out there
 * have to stay the same.
 */
const wave = (y: number): string => `M-20 ${y}${times(6, (i) => `q63 ${i % 2 ? -20 : 20} 126 0`)}V1600H-20Z`;
/** Wet sand, where the last wave has been. */
const wet = path(`${wave(612).slice(0, -'V1600H-20Z'.length)}V664Q360 706 -20 664Z`, '#A8644A', 'opacity="0.3"');
const starfish = (x: number, y: number, turn: number): string =>
  group(solid(path('M0 -19L6 -6L20 -5L9 5L13 19L0 11L-13 19L-9 5L-20 -5L-6 -6Z', ['#FF9A7A', '#E8506A']), disc(0, 1, 2.6, '#FFE2C8'), { border: 2.8 }), { x, y, turn });
/**
 * y is the bottom of the bucket, not its middle.
 */
const bucket = (x: number, y: number): string =>
  group(oval(4, 2, 40, 9, '#8A5228', 'opacity="0.28"') + line('M-25 -48Q0 -84 25 -48', '#FFF6E4', 5) + solid(path('M-30 -48H30L22 0H-22Z', ['#5FD0E8', '#2A86C8']), box(-34, -34, 68, 10, 0, '#FFF6E4', 'opacity="0.8"'), { border: 3.2 }), { x, y });
/**
 * Painted back to front: the sea hides the foot of the sky, and the sand wave at 612 over the
 * white one at 600 leaves a strip of 12 showing as foam.
 */
const shore: Picture = {
  width: 720, height: 1600, density: 1,
  body:
    box(0, 0, 720, 500, 0, ['#3A3F9E', '#8A5FC0', '#FF8FA0', '#FFD08A']) + times(30, (i) => disc(between(i, 3, 0, 720), between(i, 5, 0, 300), between(i, 7, 0.8, 2.6), '#fff', 'opacity="0.7"')) + glow(360, 478, 330, '#FFF0B0') + disc(360, 476, 78, ['#FFF9D6', '#FFC46A']) +
    hazy(houses(482, 62, 56, ['#6A4A9A', '#9A5F9E'], '#FFE08A', 4, -30) + houses(482, 62, 56, ['#6A4A9A', '#9A5F9E'], '#FFE08A', 4, 500), 1) + box(0, 476, 720, 150, 0, ['#FFC49A', '#5FB8D0', '#3FA0C8']) +
    times(22, (i) => box(360 - (i % 5) * 30 + between(i, 9, -50, 70), 484 + i * 4, between(i, 11, 40, 120), 4, 2, '#FFF3C0', 'opacity="0.6"')) + path(wave(600), '#fff') + path(wave(612), ['#E0A878', '#FFE0A8', '#FFD592', '#F2B36A']) + wet +
    garland([96, 296], [250, 256], 20, 2, 0.85) + garland([470, 256], [624, 296], 20, 2, 0.85) +
    times(90, (i) => oval(between(i, 13, 0, 720), between(i, 15, 680, 1500), between(i, 17, 2, 5), between(i, 19, 1.5, 3), '#C98A4A', 'opacity="0.4"')) +
    starfish(506, 806, 12) + starfish(330, 1146, -20) + bucket(212, 780),
};
/** Where somebody swims. */
const foam: Picture = { width: 150, height: 30, body: oval(75, 15, 60, 9, '#E6FFF8', 'opacity="0.9"') + line('M6 20q14 6 28 0M116 20q14 6 28 0', '#E6FFF8', 4) };
/**
 * Twelve scallops of 60 fill the 720. The white bar sticks out by 6 at both ends, so its end
 * borders fall outside the picture.
 */
const freezer: Picture = {
  width: 720, height: 250, density: 1.5,
  body: box(0, 6, 720, 244, 0, ['#BFEFF5', '#5FB0D0']) + solid(box(-6, 2, 732, 18, 0, '#fff'), '', { border: 4 }) + times(12, (i) => path(`M${i * 60} 20h60v24a30 22 0 0 1 -60 0Z`, i % 2 ? '#fff' : '#FF7A8A', `stroke="${INK}" stroke-width="3"`)),
};
/**
 * The position becomes the number in the picture name, so reordering changes which colour a name
 * shows.
 */
const TOWELS = ['#FF7A6A', '#5FC0D0', '#FF8FA8', '#A98AE8', '#F2C46A'];

/**
 * Five stages by four flavours make 20 snowmen, from snowman_0_0 to snowman_4_3. Those of stage 0
 * look alike, since the sketch takes no flavour.
 */
export const BEACH: Record<string, Picture> = {
  'activity/new_ui/249/shore': shore, 'activity/new_ui/249/freezer': freezer, 'activity/new_ui/249/foam': foam,
  ...Object.fromEntries(TOWELS.map((color, i) => [`activity/new_ui/249/towel_${i}`, towel(color)])),
  ...Object.fromEntries([0, 1, 2, 3, 4].flatMap((stage) => FLAVOURS.map((_, i) => [`activity/new_ui/249/snowman_${stage}_${i}`, snowman(stage, i)]))),
};
