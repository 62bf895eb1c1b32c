/*
 * Paints the rooms in which heroes are listed, together with the house around them and the marks
 * for their growth. Each room is a record of two wall colours and a string of furniture; one
 * function adds frame, lamplight, floor and shade, so these are alike in all rooms. Furniture is
 * drawn in the coordinates of the room, before the frame moves everything inwards. The place of a
 * record in the list becomes part of its picture's name.
 */
import { outlined } from '#content/art/draw/compose';
import { emblem } from '#content/art/draw/icons';
import { INK, solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { across, box, disc, glow, group, line, oval, path, radiant, within } from '#content/art/draw/shapes';
import { GOLD } from '#content/art/figures/colors';
import { HEIGHT, WIDTH } from '#content/art/scenes/air';
import { times } from '#content/art/scenes/chance';

/** Everybody has a room to his taste; its furniture stays clear of the texts on the left. */

const [WIDE, TALL] = [692, 138];
/**
 * The two colours run down the wall; inside is painted over them and below the light and the
 * floor.
 */
type Room = { wall: readonly [string, string]; inside: string };
const at = (name: string, size: number, x: number, y: number, turn = 0): string => group(outlined(name, size), { x, y, turn });
/**
 * The opacity of 0.12 ends up in the string, and the button at the end of the module searches for
 * just that text to make its prints solid. Another value here would leave that search without a
 * match and the button's prints faint.
 */
const print = (x: number, y: number): string => group(oval(0, 9, 15, 13, '#fff') + [[-20, -5], [-8, -17], [8, -17], [20, -5]].map(([dx, dy]) => disc(dx!, dy!, 6.5, '#fff')).join(''), { x, y, scale: 0.7, opacity: 0.12 });
/**
 * Each stripe falls by 150, more than the room is high, and leans 30 to the left on its way, so
 * its lower end is cut off by the frame.
 */
const stripes = (color: string, opacity: number): string => times(8, (i) => path(`M${212 + i * 66} 0h26l-30 150h-26Z`, color, `opacity="${opacity}"`));

/**
 * The order counts: the first record becomes room_0, and one put in between renames all that
 * follow. Patterns begin at about x = 200 and the main piece stands around 470. From 528 on a
 * shade is laid over the room, so little that matters should stand there. Whatever runs past the
 * edges is cut by the frame.
 */
const ROOMS: Room[] = [
  { wall: ['#5FA8F0', '#2F6AC0'], inside: times(9, (i) => print(210 + i * 60, 30 + (i % 2) * 70)) + line('M400 10Q460 40 530 14', '#1F3F80', 3) +
    [414, 440, 466, 492].map((x, i) => path(`M${x} ${22 + (i % 3 ? 7 : 1)}h20l-10 24Z`, ['#FF6A5A', '#FFD23E', '#fff', '#7BE04A'][i]!)).join('') + at('world-map', 58, 470, 66, -5) },
  { wall: ['#A9DDF5', '#4F8FC8'], inside: times(12, (i) => path(`M${200 + i * 46} 0h34l-17 ${20 + ((i * 17) % 22)}Z`, '#F2FBFF', 'opacity="0.85"')) +
    solid(box(424, 28, 92, 76, 10, '#F4FAFF') + box(432, 36, 76, 60, 5, ['#3A6BB8', '#BFE4FF']), '', { border: 3 }) + within('M432 36h76v60h-76Z', at('snow-capped-mountain', 66, 470, 74)) },
  { wall: ['#F2A05A', '#B85A3A'], inside: stripes('#fff', 0.1) + solid(box(430, 8, 84, 108, 42, GOLD) + box(439, 17, 66, 90, 33, ['#EAF8FF', '#9CC8E8']), line('M456 78L486 34M470 86L492 54', '#fff', 6, 'opacity="0.8"'), { border: 3 }) +
    [[434, 34], [430, 62], [434, 90], [510, 34], [514, 62], [510, 90]].map(([x, y]) => glow(x!, y!, 20, '#FFF0A0') + disc(x!, y!, 6, '#FFFBE0')).join('') },
  { wall: ['#5A4AA8', '#2E2468'], inside: [40, 52, 64, 76, 88].map((y) => line(`M204 ${y}Q360 ${y - 26} 530 ${y}`, '#B8A8F0', 2, 'opacity="0.35"')).join('') + disc(472, 58, 44, '#1F1850') + disc(472, 58, 38, ['#3A3A90', '#7A5AB0']) +
    path('M484 32A28 28 0 1 0 496 72A22 22 0 1 1 484 32Z', '#FFE9A0') + line('M472 20V96M434 58H510', '#1F1850', 4) + emblem('musical-notes', 410, 36, 34, '#FFE9A0') },
  { wall: ['#5FC0A8', '#23736E'], inside: times(10, (i) => group(line('M0 0a14 14 0 1 1 26 6a18 18 0 0 1 34 -2', '#E4FFF2', 4, 'opacity="0.28"'), { x: 214 + i * 62, y: 40 + (i % 2) * 58 })) + line('M470 0V22', '#1F5A52', 4) + at('umbrella-with-rain-drops', 82, 470, 60) },
  { wall: ['#C85A4A', '#762A3E'], inside: times(30, (i) => box(204 + (i % 8) * 66 + (Math.floor(i / 8) % 2) * 30, 8 + Math.floor(i / 8) * 32, 46, 20, 4, '#4A1430', 'opacity="0.25"')) +
    solid(path('M420 130V52Q470 14 520 52V130Z', ['#E8C8A0', '#A8745A']), '', { border: 3 }) + path('M434 130V64Q470 36 506 64V130Z', '#2A0F1E') + glow(470, 104, 66, '#FF9A3E') + at('fire', 62, 470, 96) },
  { wall: ['#9CCB6A', '#3F7F52'], inside: times(14, (i) => line(`M${208 + i * 36} 0V138`, '#2F6A44', 3, 'opacity="0.25"')) + solid(box(420, 74, 104, 9, 3, '#A8683C'), '', { border: 2.6 }) + at('potted-plant', 62, 446, 46) + at('hibiscus', 44, 496, 54) },
  { wall: ['#D9B07A', '#8A5A3E'], inside: times(5, (i) => line(`M200 ${16 + i * 26}H560`, '#5E3426', 3, 'opacity="0.3"')) + solid(box(418, 18, 110, 84, 5, '#5E3A2A'), '', { border: 3 }) + at('hammer', 52, 446, 56, -20) + at('wrench', 48, 500, 58, 14) },
];

const room = ({ wall, inside }: Room): Picture => {
  // One outline with corners of 16 serves three times: a broad dark stroke below, the cut for the
  // contents, and a thin bright stroke on top. Of the broad stroke just the outer 4.5 remain
  // visible.
  const frame = `M16 0H${WIDE - 16}Q${WIDE} 0 ${WIDE} 16V${TALL - 16}Q${WIDE} ${TALL} ${WIDE - 16} ${TALL}H16Q0 ${TALL} 0 ${TALL - 16}V16Q0 0 16 0Z`;
  // Lies at the left, where the texts are, and fades to nothing at its rim.
  const light = oval(96, 70, 130, 90, radiant('#FFF3C4/0.75', '#FFF0B0/0.25/0.6', '#FFF0B0/0'));
  // The floor fills the lowest 22, with a bright edge of 4 across its upper border. The shade
  // starts at 528 and is 164 wide, which adds up to the full 692; it darkens towards the right.
  const floor = box(0, TALL - 22, WIDE, 22, 0, ['#D99A5E', '#8A5230']) + box(0, TALL - 24, WIDE, 4, 0, '#FFE3B0', 'opacity="0.6"') + box(528, 0, 164, TALL, 0, across('#1E0F3A/0', '#1E0F3A/0.4'));
  // The extra 12 and 14 make space for stroke and shadow. After the shift by 6 the shadow ends at
  // TALL + 13, one short of the lower edge.
  return {
    width: WIDE + 12, height: TALL + 14, density: 1.5,
    body: group(box(-4, 5, WIDE + 8, TALL + 2, 20, '#2A1430') + path(frame, 'none', 'stroke="#5A3413" stroke-width="9"') + within(frame, box(0, 0, WIDE, TALL, 0, wall) + inside + light + floor) + path(frame, 'none', 'stroke="#C98A52" stroke-width="3"'), { x: 6, y: 6 }),
  };
};

/** On the door post one marks how far everybody has grown. */
const ruler: Picture = {
  width: 110, height: 30,
  body: solid(box(3, 3, 104, 24, 5, ['#FFF8E0', '#F2D8A4']), times(9, (i) => line(`M${11 + i * 11} 4v${i % 4 ? 8 : 14}`, '#8A5634', 2.4)), { border: 2.6 }),
};
/**
 * The seams spread downwards from the middle: they are 38 apart at the top and 45 at the bottom,
 * so the ninth is upright and the first runs from 56 to 0.
 */
const roof: Picture = {
  width: WIDTH, height: 74, density: 1.5,
  body: solid(path('M-20 54Q20 46 52 8H668Q700 46 740 54V68H-20Z', ['#F0705A', '#A8304A']), times(17, (i) => line(`M${360 + (i - 8) * 38} 6L${360 + (i - 8) * 45} 68`, '#7A1F3A', 4, 'opacity="0.45"')), { border: 4 }),
};
/**
 * The bricks are strewn by arithmetic: steps of 97 wrap round at 760, five to a row, and each row
 * lies 68 below the last. The twenty rows reach down to 1388. The lower wall starts at 84 with the
 * full height and so runs past the bottom.
 */
const house: Picture = {
  width: WIDTH, height: HEIGHT, density: 1,
  body: box(0, 0, WIDTH, HEIGHT, 0, ['#2A2266', '#5A3A7E/1/0.3', '#3A2458']) + box(0, 84, WIDTH, HEIGHT, 0, ['#8A5A4E', '#5E3648']) + times(100, (i) => box(((i * 97) % 760) - 30, 96 + Math.floor(i / 5) * 68, 58, 26, 6, '#3A1F3A', 'opacity="0.25"')),
};

/**
 * In the bar for growth the red mark covers 25.5 to 30 and lies within the right inset of 6, so it
 * keeps its width when the bar is stretched. The button calls replace once for each print, as a
 * search for a plain string changes just the first match.
 */
export const HERO_ROOMS: Record<string, Picture> = {
  ...Object.fromEntries(ROOMS.map((each, place) => [`hero/new_ui/room_${place}`, room(each)])),
  'hero/new_ui/ruler': ruler,
  'hero/new_ui/grown': { width: 30, height: 20, insets: [6, 6, 6, 6], body: box(0, 0, 30, 20, 4, ['#FFC23E', '#FF7A2E'], 'opacity="0.85"') + line('M28 0V20', '#E8303C', 5) },
  'hero/new_ui/roof': roof,
  'hero/new_ui/house': house,
  'hero/new_ui/way_hero': { width: 60, height: 60, body: solid(print(20, 40).replace('0.12', '1') + print(42, 20).replace('0.12', '1'), '', { border: 2.6, ink: INK }) },
};
