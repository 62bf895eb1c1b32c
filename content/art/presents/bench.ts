/*
 * Draws the pieces of three scenes, a bench on a quay, a house wall with windows and a vine with
 * blossoms, plus a snowball, and exports a record of pictures for each. Backdrops and loose pieces
 * are separate pictures, so the pieces can be placed over them. Fragments are joined back to
 * front, once, as the module loads, so constants have to stand above the records that use them.
 * Rows of bricks and paving come from one counter: the remainder gives the column, the whole
 * quotient gives the row, and odd rows shift left by half a step.
 */
import { INK, solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, glow, group, line, oval, path, svg } from '#content/art/draw/shapes';
import { houses, moon } from '#content/art/places/sky';
import { between, times } from '#content/art/scenes/chance';

/** A bench by the water is the measure: with each present she moves nearer. */

const quay: Picture = {
  width: 720, height: 1100, density: 1,
  body:
    box(0, 0, 720, 480, 0, ['#17164C', '#43358F', '#A45AA6', '#FF9C8C']) + times(46, (i) => disc(between(i, 3, 0, 720), between(i, 5, 0, 250), between(i, 7, 0.8, 2.6), '#fff', 'opacity="0.7"')) + moon(470, 300, 52) +
    houses(348, 84, 92, ['#5B4396', '#8A569E'], '#FFD98A', 10, -40) + box(0, 346, 720, 180, 0, ['#7A4C9C', '#3C3C92', '#2A3A86']) +
    times(30, (i) => line(svg`M${between(i, 11, 0, 690)} ${between(i, 13, 356, 490)}h${between(i, 17, 16, 56)}`, i % 2 ? '#FFC98A' : '#C9A8FF', 3, 'opacity="0.45"')) +
    times(9, (i) => line(svg`M${440 + between(i, 19, -16, 16)} ${360 + i * 14}h${60 + between(i, 23, -20, 20)}`, '#FFF0B8', 5, 'opacity="0.7"')) +
    box(0, 478, 720, 622, 0, ['#6E4A7C', '#4A3068', '#2C1C4C']) + box(0, 474, 720, 12, 0, '#C99AB8') +
    times(40, (i) => box((i % 8) * 104 - (Math.floor(i / 8) % 2) * 52 + 4, 492 + Math.floor(i / 8) * 44, 96, 37, 9, '#825A8E', `opacity="${0.62 - Math.floor(i / 8) * 0.1}"`)),
};

/** Its seat lies 60 above the lower edge. */
const bench: Picture = {
  width: 700, height: 210, density: 1.5,
  body: group(
    oval(350, 196, 340, 12, '#1A0C34', 'opacity="0.5"') + [60, 350, 640].map((x) => solid(path(svg`M${x - 11} 8H${x + 11}V196H${x - 11}Z`, ['#4F5A8C', '#2C3460']), '', { border: 3.2 })).join('') +
      [[16, '#F2AE6A', '#D9854A'], [62, '#EBA05C', '#CC7640']].map(([y, top, low]) => solid(box(16, y as number, 668, 38, 9, [top as string, low as string]), line(svg`M32 ${(y as number) + 15}H664`, '#8A4A2A', 2, 'opacity="0.35"'), { border: 3.2 })).join('') +
      solid(box(8, 112, 684, 40, 12, ['#FFC98A', '#D9824A', '#A9552E']), '', { border: 3.6 }), {}),
};
/**
 * Mirrored about x = 0, with the point at 40. heart shifts it by 60 and 56, which puts the point
 * at 96 of 110.
 */
const HEART = 'M0 40C-60 2 -52 -44 -22 -44C-8 -44 0 -32 0 -24C0 -32 8 -44 22 -44C52 -44 60 2 0 40Z';
const heart: Picture = { width: 120, height: 110, body: group(solid(path(HEART, ['#FF9AA8', '#F0384F']), oval(-22, -22, 10, 7, '#fff', 'opacity="0.6"'), { border: 4 }), { x: 60, y: 56 }) };

export const BENCH: Record<string, Picture> = { 'activity/new_ui/355/quay': quay, 'activity/new_ui/355/bench': bench, 'activity/new_ui/355/heart': heart };

// --- red packets hang from windows

const wall: Picture = {
  width: 720, height: 1100, density: 1,
  body:
    box(0, 0, 720, 1100, 0, ['#C85E5E', '#A04660']) + times(240, (i) => box((i % 9) * 96 - (Math.floor(i / 9) % 2) * 48 + 3, Math.floor(i / 9) * 42, 90, 36, 7, (i + Math.floor(i / 9)) % 4 ? '#7A2A48' : '#FFB09A', 'opacity="0.16"')),
};
/**
 * The doorway is two arches, the outer from 112 to 300 and the lit one 14 inside it on both sides,
 * with the glow centred on the same 206. The paving starts at 176, where the arches end, and the
 * pale strip goes on last to cover that joint.
 */
const street: Picture = {
  width: 720, height: 360, density: 1.5,
  body:
    box(0, 10, 720, 180, 0, ['#6A2A4C', '#4E2044']) + box(0, 4, 720, 13, 0, '#F2C78E') + glow(206, 100, 170, '#FFC46A', 0.9) +
    solid(path('M112 176V76Q112 26 206 26Q300 26 300 76V176Z', '#F2C78E'), path('M126 176V78Q126 40 206 40Q286 40 286 78V176Z', ['#FFF6C8', '#FFB85A']), { border: 4 }) +
    box(0, 176, 720, 184, 0, ['#5A3A78', '#2E1C4C']) + box(0, 174, 720, 7, 0, '#D99AB0'),
};
/**
 * Both windows share size, frame and shutters and differ in the colours of the pane and in the
 * glow, so one can be swapped for the other in place.
 */
const casement = (isAwake: boolean): Picture => {
  const [w, h] = [110, 98];
  const shutter = (side: number): string => {
    // With w = 110 this is 69 to either side. A shutter then spans 58 to 80 and laps 3 over the
    // frame, which ends at 61. Shifted by 86, the outer edges lie at 6 and 166 of 172.
    const x = side * (w / 2 + 14);
    return solid(box(x - 11, -2, 22, h + 4, 6, ['#58B8A8', '#2E7F84']), [16, 38, 60, 82].map((y) => line(`M${x - 5} ${y}h10`, '#1E5E68', 3.4)).join(''), { border: 2.8 });
  };
  return {
    width: 172, height: 130,
    body: group(
      (isAwake ? glow(0, 50, 64, '#FFC46A', 0.6) : '') + solid(box(-w / 2 - 6, -6, w + 12, h + 12, 20, '#F2C78E'), box(-w / 2, 0, w, h, 16, isAwake ? ['#FFF3B8', '#FFB85A'] : ['#3A2E66', '#26204C']), { border: 3 }) + shutter(-1) + shutter(1),
      { x: 86, y: 14 },
    ),
  };
};
const sill: Picture = { width: 160, height: 28, body: solid(box(8, 6, 144, 16, 7, ['#FFE0B0', '#D99A5A']), '', { border: 2.8 }) };
/**
 * The seal is painted after the flap and sits at -7, so it covers the flap's lowest point, where
 * the curve dips to -5.
 */
const packet: Picture = {
  width: 90, height: 104,
  body: group(glow(0, 0, 44, '#FFC46A', 0.9) + solid(box(-24, -33, 48, 66, 7, ['#FF6A5A', '#D8263A']), path('M-24 -33H24V-14Q0 4 -24 -14Z', '#B81A30') + disc(0, -7, 11, '#FFD23E') + disc(0, -7, 5, '#A8481A'), { border: 2.8 }), { x: 45, y: 52 }),
};
/**
 * The two windows come from the same function; the flag alone decides which name gets the lit one.
 */
export const PACKETS: Record<string, Picture> = {
  'activity/new_ui/350/wall': wall, 'activity/new_ui/350/street': street, 'activity/new_ui/350/window': casement(true), 'activity/new_ui/350/window_dark': casement(false),
  'activity/new_ui/350/sill': sill, 'activity/new_ui/350/packet': packet,
};

// --- heroes sit in the blossoms of a vine

const TONES = [['#FFB6C8', '#F2486E', '#A81C4A'], ['#E6CCFF', '#A06CF0', '#5E34AC'], ['#FFF09A', '#FFB82E', '#C8701A'], ['#FFE0C8', '#FF9A66', '#C4502E'], ['#D4F4FF', '#62BEF6', '#2468B4']] as const;
/**
 * Grows upward from the origin, with its base at 8 and its tip at -h, so turn swings it about the
 * centre of the flower. The width w is a control distance, and the petal itself stays narrower
 * than 2w.
 */
const petal = (turn: number, w: number, h: number, colors: readonly string[], dark: string): string => group(
  solid(path(svg`M0 8C${-w * 0.7} ${-h * 0.2} ${-w} ${-h * 0.86} 0 ${-h}C${w} ${-h * 0.86} ${w * 0.7} ${-h * 0.2} 0 8Z`, colors), line(svg`M0 -6V${-h * 0.6}`, dark, 2.4, 'opacity="0.3"'), { border: 2.6 }), { turn },
);
/**
 * Front and back share size and origin, so a figure placed between the two sits inside the flower.
 * Back petals reach 112 up, while the front ones are 72 and 54 long and spread lower, which leaves
 * the view open. Within a layer the wide-spread petals come first, so that the inner ones overlap
 * them. The back's outer petals also take the darker pair of colours.
 */
const blossom = ([top, low, dark]: (typeof TONES)[number], isFront: boolean): Picture => ({
  width: 250, height: 160,
  body: group(
    isFront
      ? [-82, 82, -52, 52].map((turn) => petal(turn, 34, 72, [top, low], dark)).join('') + [-20, 20].map((turn) => petal(turn, 34, 54, ['#fff', low], dark)).join('') + solid(path('M-30 2Q0 -10 30 2Q22 26 0 28Q-22 26 -30 2Z', ['#8FE070', '#3F9E4A']), '', { border: 2.6 })
      : glow(0, -40, 110, top, 0.5) + [-104, 104, -74, 74].map((turn) => petal(turn, 42, 106, [low, dark], dark)).join('') + [-42, 42, 0].map((turn) => petal(turn, 44, 112, [top, low], dark)).join(''),
    { x: 125, y: 124 },
  ),
});
/**
 * Three curves joined end to end, climbing from 760 to 334 and starting and ending at x = 360.
 */
const VINE = 'M360 760C300 714 424 664 372 598C300 534 300 504 360 454C430 404 420 364 360 334';
/**
 * The stem end is the origin and the tip lies at 58, 0, so x and y name the point where the leaf
 * grows and turn its direction.
 */
const leaf = (x: number, y: number, turn: number): string => group(solid(path('M0 0C12 -20 40 -20 58 0C40 14 12 14 0 0Z', ['#8FE070', '#3F9E4A']), line('M6 0Q29 -6 50 0', '#2F7A3A', 3), { border: 2.8 }), { x, y, turn });
/**
 * The ground is painted after the houses, from 736 down, and hides whatever of them reaches lower.
 */
const garden: Picture = {
  width: 720, height: 1100, density: 1,
  body:
    box(0, 0, 720, 1100, 0, ['#2C2A7C', '#6A479E', '#C0699A', '#FF9E86']) + times(60, (i) => disc(between(i, 3, 0, 720), between(i, 5, 0, 330), between(i, 7, 0.8, 2.6), '#fff', 'opacity="0.7"')) + moon(360, 174, 116) +
    houses(740, 92, 96, ['#5B4396', '#8A569E'], '#FFD98A', 9, -40) + box(0, 736, 720, 364, 0, ['#8A5A8E', '#55366E']),
};
/**
 * One path stroked three times: 38 wide in ink and 27 wide in green leave an edge of 5.5 on both
 * sides. The highlight is 7 wide and shifted 6 to the left, so it reaches 9.5 from the middle and
 * stays inside the green.
 */
const vine: Picture = {
  width: 720, height: 780, density: 1.5,
  body: line(VINE, INK, 38) + line(VINE, '#3F8E4A', 27) + group(line(VINE, '#8FD870', 7, 'opacity="0.7"'), { x: -6 }) + leaf(334, 518, 205) + leaf(400, 652, -18) + leaf(396, 390, -24),
};
/**
 * A tone gives two entries with the same number, so back_2 and front_2 belong to one flower.
 */
export const VINE_PICTURES: Record<string, Picture> = {
  'activity/new_ui/351/garden': garden, 'activity/new_ui/351/vine': vine,
  ...Object.fromEntries(TONES.flatMap((tones, i) => [[`activity/new_ui/351/back_${i}`, blossom(tones, false)], [`activity/new_ui/351/front_${i}`, blossom(tones, true)]])),
};

/**
 * The ball has a radius of 27 in the middle of 80, which leaves 13 around it for the border.
 */
const snowball: Picture = { width: 80, height: 80, body: group(solid(disc(0, 0, 27, ['#FFFFFF', '#CFE2FF']), oval(-9, -10, 9, 6, '#fff') + disc(10, 8, 3, '#A9C4F0') + disc(-4, 14, 2.4, '#A9C4F0'), { border: 3 }), { x: 40, y: 40 }) };
export const FESTIVAL_MONEY: Record<string, Picture> = { 'shuzhi/item_snowball': snowball };
