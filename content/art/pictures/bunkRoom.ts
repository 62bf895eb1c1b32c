/*
 * Builds the drawings of a night-time bedroom as SVG strings with a size: bunks, stacks of
 * mattresses, a door with its knob and card, and two night scenes. `bunk` and `mattresses` are
 * called once for each variant, while the other pictures are constants put together when the
 * module loads. A body is painted in the order in which its parts are joined, so backgrounds and
 * shadows come first and lights and details last. `BUNK_ROOM` gathers them all and hands them to
 * `under` together with their common folder.
 */
import { shade } from '#content/art/draw/color';
import { outlined, under } from '#content/art/draw/compose';
import { INK, solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, each, glow, group, line, oval, path, svg, within } from '#content/art/draw/shapes';
import { feather, TEAMS } from '#content/art/pictures/bedroom';
import { paw } from '#content/art/pictures/town';
import { between, times } from '#content/art/scenes/chance';

/** Around the guild war's bed: bunks, mattresses and a bedroom door. */

const WOOD = ['#DB9A5C', '#A8653C', '#7E4530'];
/**
 * A dashed outline without a filling, so that the cloth below stays visible. The thread is written
 * as `#fff` on purpose of its users: `hanger` swaps exactly this text for a brown one, and with
 * another spelling of white that swap would find nothing and leave the seam white.
 */
const stitched = (x: number, y: number, width: number, height: number, radius: number): string =>
  box(x, y, width, height, radius, 'none', 'stroke="#fff" stroke-width="2.6" stroke-dasharray="10 8" opacity="0.55"');

// --- bunks: one bed for each who stands on a route

const BUNK = 640;
/**
 * Only the blanket's colours differ between bunks. Board, mattress, pillow and blanket are painted
 * in this order, each over the one before. The pillow's end has fixed numbers while the right ends
 * are counted back from `BUNK`, so another width lengthens the mattress and blanket but leaves the
 * pillow alone. With 640 the blanket ends at 622 and its seam at 202 + 406 = 608, which keeps the
 * stitches 14 inside the edge.
 */
const bunk = (blanket: readonly string[]): Picture => ({
  width: BUNK, height: 122, density: 1.5,
  body:
    solid(box(6, 96, BUNK - 12, 20, 8, WOOD), line(svg`M24 106H${BUNK - 24}`, '#7E4530', 2, 'opacity="0.5"'), { border: 3 }) +
    solid(path(svg`M16 34Q16 22 30 22H${BUNK - 30}Q${BUNK - 16} 22 ${BUNK - 16} 34V98H16Z`, ['#FFFDF6', '#E9DCEB']), '', { border: 3 }) +
    solid(path('M26 20Q86 8 146 20Q152 52 146 84Q86 94 26 84Q20 52 26 20Z', ['#FFFFFF', '#E6DDF2']), line('M32 26Q46 34 50 44M140 26Q126 34 122 44', '#C9B0CC', 3), { border: 3 }) +
    solid(path(svg`M158 16Q400 6 ${BUNK - 18} 18V90Q400 100 158 92Q166 54 158 16Z`, blanket), path('M158 16Q170 15 188 14Q196 54 188 93L158 92Q166 54 158 16Z', '#FFF6E6') + stitched(202, 24, BUNK - 234, 58, 12), { border: 3 }),
});
/** The frame around them; it stretches between its ends. */
const frame: Picture = {
  width: 700, height: 300, density: 1, insets: [60, 110, 60, 70],
  body:
    solid(box(34, 34, 632, 236, 14, ['#3A2A5E', '#2A1F4A']), '', { border: 4 }) +
    each([[10], [654]], (x) => solid(box(x, 20, 36, 270, 12, ['#C98046', '#8A4A34']), box(x + 6, 24, 6, 260, 3, '#FFD9A0', 'opacity="0.5"'), { border: 4 }) + solid(disc(x + 18, 18, 15, ['#FFE08A', '#E09A2E']), '', { border: 4 })) +
    solid(box(30, 30, 640, 26, 10, WOOD) + box(30, 252, 640, 26, 10, WOOD), '', { border: 4 }),
};

// --- mattresses on which the best guilds lie, high as in the tale of the pea

const STRIPES = ['#FF9AB8', '#8FD0FF', '#FFE08A', '#A8E6A0', '#C9B0F5', '#FFB98A'];
/**
 * Stacks `count` mattresses from the bottom up; `width` is that of one mattress, not of the
 * picture.
 */
function mattresses(count: number, width: number): Picture {
  // Each mattress adds 34, and 26 remain for the space above and the shadow below. The topmost one
  // therefore starts at y = 14 whatever the count: with 11 the height is 400, and 400 - 46 - 10 *
  // 34 = 14. The 26 here and the 46 below belong together.
  const height = count * 34 + 26;
  // The 40 units added to the width give the mattresses room to lie askew. The shadow is painted
  // before them, at the height where the lowest one ends.
  return {
    width: width + 40, height, density: 1.5,
    body:
      oval((width + 40) / 2, height - 10, width / 2 + 12, 9, '#1A0F3A', 'opacity="0.35"') +
      times(count, (i) => {
        // The remainder shifts each mattress by a fixed amount that looks untidy: x runs from 15
        // to 25, for instance 15, 22, 18 and 25 for the first four values of i from 0. Even the
        // farthest to the right keeps 15 units to the picture's edge. The step of 34 is 2 less
        // than the height of a mattress, so neighbours overlap and no gap shows between them.
        const [x, y] = [20 + ((i * 7) % 11) - 5, height - 46 - i * 34];
        // Neighbours get consecutive colours and so never the same one. Adding `count` lets the
        // stacks begin differently: for i = 0, stacks of 11, 8 and 6 start with entries 5, 2 and
        // 0. The remainder stays inside the list, which is what the exclamation mark relies on.
        const color = STRIPES[(i + count) % STRIPES.length]!;
        // One light stripe for every full 40 units of width. The last ends at 40 * n - 10, so it
        // stays at least 10 units inside the mattress: 190 of 210 with five stripes, 150 of 190
        // with four.
        return solid(box(x, y, width, 36, 16, [shade(color, 0.35), color]), times(Math.floor(width / 40), (k) => box(x + 16 + k * 40, y + 3, 14, 30, 4, '#fff', 'opacity="0.4"')), { border: 3 });
      }),
  };
}
/**
 * The disc stops 6 units short of the picture's edge, which leaves room for the border.
 */
const pea: Picture = { width: 40, height: 40, body: solid(disc(20, 20, 14, ['#C8F08A', '#5FB03A']), disc(15, 15, 4, '#fff', 'opacity="0.7"'), { border: 3 }) };

// --- the bedroom door, and the card on its knob

const door: Picture = {
  width: 720, height: 1600, density: 1,
  body:
    box(0, 0, 720, 1600, 0, ['#2A2050', '#43316E', '#5A3F78']) + times(60, (i) => group(paw(0, 0, 26, '#fff'), { x: between(i, 1, 0, 720), y: between(i, 2, 0, 1400), turn: between(i, 3, -40, 40), opacity: 0.06 })) +
    box(0, 1400, 720, 200, 0, ['#8A5638', '#5F3B2A']) + glow(360, 1400, 420, '#FFD98A', 0.8) +
    solid(box(66, 230, 588, 1180, 26, ['#B9744A', '#8A4A34']), '', { border: 6 }) +
    solid(box(100, 262, 520, 1140, 18, ['#E8AE74', '#C98046', '#A8653C']), each([[150, 320, 420, 380], [150, 760, 420, 560]], (x, y, width, height) =>
      box(x, y, width, height, 20, ['#C07A46', '#D8985C'], 'stroke="#8A4A34" stroke-width="5"')), { border: 4, light: 'litBig' }) +
    box(104, 1384, 512, 16, 6, '#FFF3B0') + solid(disc(580, 800, 24, ['#FFF3A8', '#E09A2E']), disc(573, 792, 7, '#fff', 'opacity="0.8"'), { border: 4 }),
};
/** The knob, on which the card hangs: it looks out of the hole. */
const knob: Picture = { width: 100, height: 100, body: oval(50, 62, 40, 34, '#1A0F3A', 'opacity="0.45"') + solid(disc(50, 46, 36, ['#FFF3A8', '#E09A2E', '#B8701E']), disc(38, 34, 10, '#fff', 'opacity="0.8"'), { border: 4 }) };
/**
 * The even-odd rule turns the inner circle into a hole, of radius 54 around (300, 88). Its arc
 * ends at 300.1 instead of 300 because SVG draws no arc whose two ends are the same point. The
 * seam lies 16 inside the card's edge on every side.
 */
const hanger: Picture = {
  width: 600, height: 860, density: 1,
  body:
    group(path('M40 0H560Q590 0 590 30V800Q590 830 560 830H40Q10 830 10 800V30Q10 0 40 0Z', '#1A0F3A', 'opacity="0.4"'), { y: 18 }) +
    solid(path('M44 4H556Q586 4 586 34V796Q586 826 556 826H44Q14 826 14 796V34Q14 4 44 4ZM300 34A54 54 0 1 0 300.1 34Z', ['#FFF8E6', '#F6DDB4'], 'fill-rule="evenodd"'), stitched(30, 20, 540, 790, 20).replaceAll('#fff', '#C98046'), { border: 4 }),
};

// --- a storm for the towers

const storm: Picture = {
  width: 620, height: 210, density: 1.5,
  body:
    solid(path('M70 150Q10 150 22 104Q34 66 84 74Q100 16 176 26Q226 -14 296 22Q372 -8 424 40Q520 24 540 84Q606 90 596 134Q586 164 530 158Q300 190 70 150Z', ['#8E96C8', '#5A5F9E', '#3E4080']), oval(200, 50, 70, 14, '#fff', 'opacity="0.25"'), { border: 4, light: 'litBig' }) +
    group(each([[-34], [34]], (x) => oval(x, 0, 9, 12, '#fff') + disc(x, 2, 5, INK)) + line('M-52 -22L-22 -12M52 -22L22 -12', INK, 6) + line('M-16 26Q0 16 16 26', INK, 5), { x: 310, y: 92 }) +
    each([[120, -14], [500, 12]], (x, turn) => outlined('high-voltage', 54, { x, y: 168, turn })),
};
/** Where the other guild's towers stand that night, under a sky that has something in mind. */
const night: Picture = {
  width: 640, height: 620, density: 1.5,
  body: within('M24 0H616Q640 0 640 24V596Q640 620 616 620H24Q0 620 0 596V24Q0 0 24 0Z',
    box(0, 0, 640, 620, 0, ['#1B1B48', '#3A3576', '#7A4A86']) + times(30, (i) => line(svg`M${between(i, 1, -20, 660)} ${between(i, 2, 120, 420)}l-14 46`, '#BFD9FF', 3, 'opacity="0.4"')) +
      path('M0 430Q320 372 640 430V620H0Z', ['#B8404E', '#86305E', '#5A2450']) +
      times(9, (i) => box(i * 80 - 40, 400, 4, 230, 0, '#FFE9C8', 'opacity="0.28"')) + line('M0 486Q320 430 640 486M0 556Q320 504 640 556', '#FFE9C8', 3, 'stroke-dasharray="12 10" opacity="0.4"') +
      line('M-10 520Q320 462 650 520', '#FFF3D8', 34) + line('M-10 520Q320 462 650 520', '#E84A44', 24)) +
    box(0, 0, 640, 620, 24, 'none', `stroke="${INK}" stroke-width="8"`),
};
/**
 * The glow sits around the lower half of the bolt and is painted first, so the bolt stays sharp in
 * front of it. Its radius of 70 just fills the width of 140.
 */
const flash: Picture = {
  width: 140, height: 300, density: 1.5,
  body: glow(70, 210, 70, '#FFF3A8', 0.9) + solid(path('M76 0L26 140H62L36 296L118 112H78L108 0Z', ['#FFFFFF', '#FFE27A', '#FFB321']), '', { border: 4 }),
};

/** A corner of the room at night, for what comes after the fight. */
const afterwards: Picture = {
  width: 720, height: 1600, density: 1,
  body:
    box(0, 0, 720, 1600, 0, ['#171238', '#2F2360', '#4A3276']) + times(44, (i) => disc(between(i, 1, 0, 720), between(i, 2, 0, 560), between(i, 3, 1, 3), '#FFF3C4', 'opacity="0.8"')) +
    solid(disc(360, 350, 84, ['#FFFBE0', '#FFE08A']), disc(334, 330, 14, '#F2C86A', 'opacity="0.5"') + disc(386, 376, 20, '#F2C86A', 'opacity="0.4"'), { border: 0.1 }) + glow(360, 350, 230, '#FFF3C4', 0.5) +
    path('M-20 1600V820Q360 730 740 820V1600Z', ['#5A74C8', '#3A4A9E', '#2A2F6E']) +
    line('M-20 850Q360 760 740 850M-20 1010Q360 920 740 1010M-20 1190Q360 1100 740 1190M120 800V1600M360 770V1600M600 800V1600', '#FFE9C8', 3, 'stroke-dasharray="12 10" opacity="0.35"') +
    times(26, (i) => feather(between(i, 4, 20, 700), between(i, 5, 760, 1540), between(i, 6, 0.8, 2), between(i, 7, 0, 360), 0.9)),
};

/**
 * Places 1, 2 and 3 get 11, 8 and 6 mattresses, which makes pictures 400, 298 and 230 high. The
 * first stack is also wider, 210 against 190.
 */
export const BUNK_ROOM = under('guild_war/new_ui/room/', {
  bunk: bunk(TEAMS[0].main), bunk_own: bunk(['#FFF3A8', '#FFC23A', '#E08A1E']), bunk_empty: bunk(['#D8D4E6', '#A8A2C0', '#7E7898']),
  frame, pea, door, knob, hanger, storm, night, flash, afterwards,
  ...Object.fromEntries([[1, 11], [2, 8], [3, 6]].map(([place, count]) => [`mattresses_${place}`, mattresses(count!, place === 1 ? 210 : 190)])),
});
