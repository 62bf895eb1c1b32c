/*
 * Draws the furniture of the player's personal pages and collects it in one table: a signpost, a
 * radio for the settings, a photo booth for choosing heads and a market counter. The card's
 * pictures from the pass module are spread into the same table. Pieces that depend on a state or
 * share a shape come from functions, the rest are plain constants, and the whole is built once at
 * load. Outlines are mostly made by painting a dark shape first and a smaller coloured one over
 * it, so the order of joining matters.
 */
import { onTile, under } from '#content/art/draw/compose';
import { INK, solid } from '#content/art/draw/finish';
import { thing } from '#content/art/draw/icons';
import type { Picture } from '#content/art/draw/Picture';
import { plate } from '#content/art/draw/plate';
import { box, disc, each, glow, group, line, path, within } from '#content/art/draw/shapes';
import { PASS } from '#content/art/pictures/pass';
import { panel } from '#content/art/ui/kit';

const WOOD = ['#D89A5C', '#A8682F'] as const;

/** An arm of the signpost, nailed to its post at the left third. */
function arm(): Picture {
  // The point at 472 makes the arm show to the right, while the left end is notched from 14 to 22.
  const board = path('M14 8H432L472 44L432 80H14L22 44Z', WOOD);
  const grain =
    line('M40 26H300M330 24H410M34 62H200M240 66H400', '#8A5226', 2.5, 'opacity="0.45"') +
    each([[44, 44], [404, 44]], (x, y) => disc(x, y, 5, '#6E4322') + disc(x - 1, y - 1.5, 2, '#E8C79A'));
  return { width: 480, height: 92, body: solid(board, grain, { border: 4, light: 'litHead' }) };
}

/** It stands behind the arms and ends in a lamp's knob. */
const post: Picture = {
  width: 480, height: 90, insets: [0, 30, 0, 30],
  body:
    box(118, 8, 40, 90, 8, INK) + box(122, 12, 32, 90, 5, ['#9A6234', '#9A6234']) + line('M130 30V90', '#7A4A22', 3, 'opacity="0.6"') +
    disc(138, 14, 14, INK) + disc(138, 14, 10, ['#FFE27A', '#FFB321']),
};

/**
 * The same stroke twice: 13 wide in ink, then 7 wide in cream, which leaves a rim of 3 on either
 * side.
 */
const go: Picture = { width: 40, height: 40, body: line('M14 8L27 20L14 32', INK, 13) + line('M14 8L27 20L14 32', '#FFF3D9', 7) };

// --- the settings are an old radio

const CREAM = ['#FFF6DF', '#F3DDB0'] as const;

/** Handle and aerial, above the case. */
function aerial(): Picture {
  // Both feet end at 118, the foot of the picture, so that the handle meets whatever stands
  // directly below it.
  const handle = line('M120 118V70Q120 38 152 38H408Q440 38 440 70V118', INK, 30) + line('M120 118V70Q120 38 152 38H408Q440 38 440 70V118', '#F4C15A', 20) +
    line('M130 70Q130 47 152 46H400', '#FFE9A8', 5);
  const rod = line('M486 118L560 22', INK, 13) + line('M486 118L560 22', '#D5E2EC', 7) + solid(disc(562, 19, 11, '#FF6B57'), '', { border: 3 });
  const waves = line('M588 4Q598 20 590 38M604 -6Q620 20 606 50', '#FFF3D9', 5, 'opacity="0.85"');
  return { width: 640, height: 118, body: handle + rod + waves };
}

/** The loudspeaker sings; the switches stand beside it. */
function speaker(): Picture {
  // The grid runs from 58 to 154 and from 52 to 148, so its middle is 106, 100, the same as the
  // face's. The face is painted over it; move one and the other has to follow.
  const holes = each([0, 1, 2, 3, 4].flatMap((row) => [0, 1, 2, 3, 4].map((column): [number, number] => [58 + column * 24, 52 + row * 24])),
    (x, y) => disc(x, y, 5.5, '#8A5A34', 'opacity="0.35"'));
  const face = disc(106, 100, 66, INK) + disc(106, 100, 60, ['#8F6B4E', '#5E4030']) + disc(106, 100, 46, '#4A3026') + disc(106, 100, 30, ['#FFB14E', '#F0702B']) +
    line('M93 96Q97 90 101 96M111 96Q115 90 119 96', INK, 4) + path('M97 104Q106 120 115 104Z', INK);
  return { width: 560, height: 200, body: box(0, 0, 560, 200, 30, INK) + box(5, 5, 550, 190, 26, CREAM) + holes + face };
}

/** Where the station is read. */
function dial(): Picture {
  // Every fourth mark, beginning with the first, starts 8 higher and is thicker. The last one, i =
  // 26, stands at 529.2, which leaves about as much margin as the 30 at the left.
  const marks = Array.from({ length: 27 }, (_, i) => line(`M${30 + i * 19.2} ${i % 4 ? 84 : 76}V96`, '#A87A44', i % 4 ? 3 : 4)).join('');
  const needle = line('M188 14V100', '#C8321E', 5) + disc(188, 14, 7, '#E2402E');
  return { width: 560, height: 116, body: box(0, 0, 560, 116, 30, INK) + box(5, 5, 550, 106, 26, ['#FFF9D8', '#FFE08A']) + marks + needle };
}

/** A key of the row below: the pressed one stays down and glows. */
function key(pressed: boolean): Picture {
  const shape = { width: 128, height: 80, radius: 16, border: 5, line: INK };
  // The pressed key is 8 lower in height and moved down by 8, so its foot stays at 80 while its
  // top sinks, and its edge shrinks from 10 to 2. Both states fill a picture of the same size, so
  // swapping them shifts nothing around them.
  const body = pressed
    ? group(plate({ ...shape, height: 72, fill: ['#FFB84A', '#FFE27A'], edge: { color: INK, depth: 2 } }), { y: 8 })
    : plate({ ...shape, fill: CREAM, edge: { color: '#8A6A44', depth: 10 }, shine: { opacity: 0.8, depth: 4 } });
  return { width: 128, height: 80, body };
}

const SWITCH_GROUND: Picture = { width: 128, height: 50, body: plate({ width: 128, height: 50, radius: 25, border: 4, fill: ['#D5CABA', '#EFE6D6'], line: '#7A6A58' }) };

// --- heads are chosen in a photo booth

/** Curtain, lamp and stool; the portrait hangs at the left. */
function booth(): Picture {
  // The folds and the frame repeat 620 and 268 as plain numbers, so another size has to be entered
  // there as well.
  const [width, height] = [620, 268];
  const folds = Array.from({ length: 13 }, (_, i) => path(`M${i * 48} 0H${i * 48 + 25}Q${i * 48 + 18} 130 ${i * 48 + 27} 268H${i * 48 - 2}Q${i * 48 + 8} 130 ${i * 48} 0Z`, '#C92F3F')).join('');
  // Used twice, as the clip for the wall and as the ink line painted last, which covers the cut
  // edge.
  const frame = 'M30 0H590Q620 0 620 30V238Q620 268 590 268H30Q0 268 0 238V30Q0 0 30 0Z';
  // Each entry is a tuple of one because the helper hands the parts of an entry to the callback as
  // separate arguments. The lamps run from 36 to 586 and lie on the dark strip, which is 38 high.
  const bulbs = each(Array.from({ length: 12 }, (_, i): [number] => [36 + i * 50]), (x) => glow(x, 18, 26, '#FFE27A', 0.9) + disc(x, 18, 8, INK) + disc(x, 18, 5.5, '#FFF6C0'));
  const wall = within(frame, box(0, 0, width, height, 0, ['#F0566A', '#B92A3C']) + folds + glow(150, 130, 190, '#FFF3C8', 0.75) + box(0, 0, width, 38, 0, '#6E2236'));
  return { width, height, body: wall + bulbs + `<path d="${frame}" fill="none" stroke="${INK}" stroke-width="6"/>` };
}

/** A photo with its white rim; the chosen one is held by a golden clip. */
const photo = (rim: string, border: number): Picture => ({
  width: 118, height: 134, body: box(1, 3, 116, 131, 8, '#5A2A1A', 'opacity="0.3"') + box(0, 0, 116, 130, 8, rim) + (border ? box(border, border, 116 - border * 2, 130 - border * 2, 5, '#fff') : ''),
});
const clip: Picture = { width: 44, height: 50, body: solid(path('M14 4H30L34 26H10Z', ['#FFE27A', '#FFA51F']) + path('M8 22H36V44H8Z', ['#FFC84A', '#F08A1A']), line('M16 30L21 36L30 27', '#fff', 5), { border: 3 }) };
/** A portrait, larger, with a strip of tape. */
const portrait: Picture = {
  width: 200, height: 226,
  body: box(6, 10, 190, 214, 8, '#3A0F1C', 'opacity="0.35"') + box(0, 0, 192, 218, 8, '#fff') + box(14, 14, 164, 158, 4, ['#BFE6FF', '#8CCBF2']) +
    group(box(-44, -12, 88, 24, 3, '#8CE0C4', 'opacity="0.85"'), { x: 96, y: 2, turn: -4 }),
};

// --- things change hands at a counter of the market

/** Striped cloth over the window. */
function awning(): Picture {
  const strips = Array.from({ length: 10 }, (_, i) => path(`M${i * 56} 20H${i * 56 + 56}V70Q${i * 56 + 28} 98 ${i * 56} 70Z`, i % 2 ? ['#FFF9EC', '#F2DFC0'] : ['#FF7A63', '#D63C3C'])).join('');
  // At 0.97 the cloth is 543 wide and starts at 8, so about 8 remain free on both sides for its
  // border of 4.
  return { width: 560, height: 96, body: group(solid(strips + box(0, 6, 560, 20, 8, '#8A3A2A'), '', { border: 4 }), { x: 8, y: 2, scale: 0.97 }) };
}

/** Notched at its sides, with a stub to tear off. */
function ticket(): Picture {
  // The bites in both sides are centred on 85, half the height, and go 22 deep. The dotted line at
  // 438 parts off the stub with its paw, and the printed frame ends 10 before it.
  const shape = 'M18 4H522Q536 4 536 18V62Q514 66 514 85Q514 104 536 108V152Q536 166 522 166H18Q4 166 4 152V108Q26 104 26 85Q26 66 4 62V18Q4 4 18 4Z';
  const print = line('M438 18V152', '#C98A3C', 4, 'stroke-dasharray="3 11"') + group(thing('paw-prints', 0, 0, 52), { x: 478, y: 85, turn: -18, opacity: 0.5 }) +
    box(36, 18, 392, 134, 14, 'none', 'stroke="#E9B45A" stroke-width="3"');
  return { width: 540, height: 170, body: solid(path(shape, ['#FFF3C4', '#FFD77A']), print, { border: 4, light: 'litHead' }) };
}

/** A window of the market at night: golden frame, warm light from above. */
function showcase(): Picture {
  const [width, height] = [200, 260];
  const body = box(0, 0, width, height, 34, INK) + box(5, 5, width - 10, height - 10, 30, ['#FFE27A', '#D98A2A']) + box(16, 16, width - 32, height - 32, 22, '#5A2E14') +
    box(20, 20, width - 40, height - 40, 19, ['#8A5AA0', '#5B3A80', '#3C2660']) + box(20, 20, width - 40, 70, 19, ['#FFE9A8', '#8A5AA0'], 'opacity="0.45"');
  // The inset of 96 is larger than the others because the strip of warm light ends at 20 + 70 = 90
  // and has to lie within it.
  return { width, height, insets: [44, 96, 44, 44], body };
}

const tray: Picture = {
  width: 560, height: 178,
  body: solid(box(6, 14, 548, 158, 44, ['#C98F56', '#9C6434']), box(26, 30, 508, 122, 30, ['#8A5530', '#A96F40']) + line('M40 26H520', '#F0C890', 3, 'opacity="0.6"'), { border: 4, light: 'litHead' }),
};

/**
 * The two photos differ by their second argument: 0 counts as false and leaves a plain white card,
 * while 6 lays a white box of 104 by 118 over the golden one, so that a rim of 6 shows. The groups
 * have different path prefixes, which keeps names such as the two portraits apart; with equal keys
 * the later group would win.
 */
export const PERSONAL_PICTURES = {
  ...PASS,
  ...under('resources/new_ui/signpost/', { arm: arm(), post, go }),
  ...under('player/new_ui/radio/', {
    case: panel(['#74D3C4', '#3A9C98'], '#1C4450', '#12323C'), aerial: aerial(), speaker: speaker(), dial: dial(), key_on: key(true), key_off: key(false),
    switch: SWITCH_GROUND,
  }),
  ...under('gm/new_ui/', { button: onTile('toolbox'), box: panel(['#9FB8D6', '#6C89AE'], '#2B4266', '#1D2E4A') }),
  ...under('resources/new_ui/counter/', { window: showcase(), awning: awning(), ticket: ticket(), tray }),
  ...under('player/new_ui/booth/', { wall: booth(), photo: photo('#fff', 0), chosen: photo('#FFB321', 6), clip, portrait }),
};
