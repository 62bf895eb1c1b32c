/*
 * Paints the till as one tall picture: the bath's room at the back, then a counter with duck,
 * register and basket, and below it a sheet with a purse. The parts are strings built in order
 * when the module loads, each in the counter's coordinates except the purse, which has its own
 * origin. The record at the end stacks them and moves the whole counter down together.
 */
import { shade } from '#content/art/draw/color';
import { INK, solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, glow, group, line, oval, path, radiant } from '#content/art/draw/shapes';
import { ABOVE, heap, room, rubberDuck } from '#content/art/pictures/bathhouse';
import { paw } from '#content/art/pictures/town';
import { times } from '#content/art/scenes/chance';

/** The duck of the bath is its cashier, and sits in the goods. The host's page writes name and price over it. */

const GOLD = ['#FFF3B0', '#FFC83A', '#E08A12'];
/**
 * The origin is the middle of the register's foot. The two posts come first, so the display and
 * the body cover their ends. The keys fill rows of four: number 11 falls in column 3, row 2, at
 * 87, -108, and is the red one.
 */
const register = group(
  oval(0, 4, 180, 18, '#3A1A0A', 'opacity="0.5"') + line('M-90 -240V-190M90 -240V-190', '#B8721A', 12) +
    solid(box(-160, -356, 320, 124, 22, ['#FFFDF4', '#FFE6B0']), box(-150, -346, 300, 104, 16, 'none', 'stroke="#E8A22A" stroke-width="4"'), { border: 5 }) +
    solid(path('M-140 -206Q-140 -226 -120 -226H120Q140 -226 140 -206L164 -62H-164Z', ['#FFE98A', '#F0AA2C', '#B8721A']), line('M-118 -214H118', '#fff', 6, 'opacity="0.8"'), { border: 5, light: 'litBig' }) +
    times(12, (i) => solid(oval(-87 + (i % 4) * 58, -184 + Math.floor(i / 4) * 38, 20, 14, i === 11 ? ['#FFB0A0', '#EE4C3C'] : ['#FFFFFF', '#E3D3B4']), '', { border: 3 })) +
    solid(box(-172, -66, 344, 66, 12, ['#C9803A', '#8A4F22']), box(-36, -42, 72, 18, 9, GOLD) + line('M-156 -58H156', '#FFE3B0', 4, 'opacity="0.7"'), { border: 5 }),
  { x: 520, y: 646 });

/**
 * The green shape is drawn in the counter's coordinates, not the duck's, so moving or scaling the
 * duck means redrawing it.
 */
const cashier = group(rubberDuck, { x: 196, y: 460, scale: 3.3 }) + solid(
  path('M140 334Q146 286 212 282Q272 284 280 322L282 336Q214 306 142 350Z', ['#5AC46A', '#2F8A4A']) + path('M232 318Q304 306 338 338Q300 350 250 338Z', '#8AF0A0'),
  line('M158 318Q190 296 236 298', '#fff', 6, 'opacity="0.5"'), { border: 5 });
/**
 * The heap lies between the shadow and the woven front, which makes the goods seem to sit inside.
 */
const basket = oval(176, 646, 160, 14, '#3A1A0A', 'opacity="0.5"') + heap(176, 548, 236, 56, 1.15) + solid(
  path('M34 540H318Q322 606 294 644H58Q30 606 34 540Z', ['#F5C07A', '#D98F48', '#B36A2E']),
  box(30, 556, 292, 14, 3, '#E0A21A') + times(7, (i) => line(`M${70 + i * 36} 540V644`, '#8A4F22', 3.4, 'opacity="0.5"')), { border: 5, light: 'litBig' });

/**
 * Later notes lie over earlier ones, so the middle one is in front. Its lower end is near 12, just
 * under the purse's mouth, whose middle is at 9; moved much higher, it would show that end.
 */
const NOTES: [x: number, y: number, turn: number, color: string][] = [[-62, -30, -20, '#8FDCA0'], [62, -28, 18, '#FFB0C4'], [0, -48, -2, '#9CD4FF']];
/** Toy money, and a purse that is glad to be rid of it. */
const purse = oval(0, 92, 104, 12, '#7B4A24', 'opacity="0.35"') +
  NOTES.map(([x, y, turn, color]) => group(solid(box(-36, -58, 72, 118, 8, [shade(color, 0.4), color]), box(-28, -50, 56, 102, 5, 'none', `stroke="${shade(color, -0.35)}" stroke-width="3"`) + paw(0, -14, 40, shade(color, -0.35)), { border: 3.4 }), { x, y, turn })).join('') +
  solid(path('M-92 -8Q-112 88 -70 90H70Q112 88 92 -8Q0 26 -92 -8Z', ['#FF8AA0', '#D8386A']), paw(0, 52, 56, '#FFE0E8'), { border: 5, light: 'litBig' }) +
  solid(line('M-94 -10Q0 26 94 -10', '#FFC83A', 13) + disc(-10, 6, 11, GOLD) + disc(12, 6, 11, GOLD));

/**
 * The front reaches 1280 before the whole group moves down by 46. It needs at least 1234 to fill
 * the picture to its lower edge.
 */
const counter = box(-10, 640, 740, 60, 8, INK) + solid(box(-10, 640, 740, 56, 8, ['#E0A25A', '#A8622E']), line('M0 650H720', '#FFE3B0', 5, 'opacity="0.8"'), { border: 5 }) +
  box(0, 700, 720, 580, 0, ['#8A4F2A', '#4A2414']) + times(8, (i) => box(i * 92 + 40, 704, 4, 580, 0, '#2A1008', 'opacity="0.35"'));
const paper = box(70, 764, 580, 420, 34, '#3A1A0A') + box(70, 756, 580, 420, 34, '#7B4A24') + box(78, 764, 564, 404, 27, ['#FFF8E6', '#FFE6BC']) + line('M110 770H610', '#fff', 4);

/**
 * Here the key is the full path. The shift of 46 applies to the counter group but not to the room,
 * veil or light behind it: the register's foot, for example, goes from 646 to 692.
 */
export const TILL: Record<string, Picture> = {
  'recharge/new_ui/till': {
    width: 720, height: 1280, density: 1.5,
    body: group(room.body, { y: -ABOVE }) + box(0, 0, 720, 300, 0, ['#10245A/0.5', '#10245A/0']) + oval(360, 430, 420, 330, radiant('#FFF3C4/0.65', '#FFF3C4/0.2/0.6', '#FFF3C4/0')) +
      group(counter + cashier + register + basket + paper + glow(360, 900, 190, '#FFE27A', 0.6) + group(purse, { x: 360, y: 896, scale: 1.15 }), { y: 46 }),
  },
};
