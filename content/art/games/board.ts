/*
 * Builds the pictures for a tilted, checkered board with pieces, and offers them under their asset
 * keys. `corner` turns a column and a row into a point; cells, rim and the mark for a chosen cell
 * all derive from the same grid constants and so fit each other. The backdrop is separate and has
 * its own measures. Pieces come from `KINDS`, whose order becomes the number in their keys.
 */
import { shade } from '#content/art/draw/color';
import { INK, solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, glow, group, oval, path, star, svg } from '#content/art/draw/shapes';
import { animalHead, type AnimalName } from '#content/art/games/animals';
import { HEIGHT, WIDTH } from '#content/art/scenes/air';
import { between, scatter, times } from '#content/art/scenes/chance';

/** Tumblers on a board in the square: whoever is struck off it gets up again. */

const KINDS: [name: AnimalName, color: string][] = [['fox', '#FF9A3A'], ['panda', '#E9EEF8'], ['frog', '#5FC85A'], ['cat', '#7A5FD0'], ['chick', '#FFD23E']];
const BODY = 'M-36 -22Q-40 14 0 16Q40 14 36 -22Z';
/**
 * The head is painted after the body and covers its upper edge. A calm piece passes `undefined`,
 * so that the default face of `animalHead` applies.
 */
const tumbler = ([name, color]: [AnimalName, string], isFierce: boolean): Picture => ({
  width: 120, height: 130,
  body: group(solid(path(BODY, [shade(color, 0.2), shade(color, -0.12)]), oval(0, 0, 17, 12, '#fff', 'opacity="0.55"'), { border: 3 }) +
    group(animalHead(name, isFierce ? { mood: 'fierce', mouth: 'shout' } : undefined), { y: -38, scale: 0.6 }), { x: 60, y: 104 }),
});

const TOP = 160;
/**
 * Columns lead down to the right, rows down to the left: corner 2, 1 lies at 66, 117, and the far
 * corner 5, 5 at 0, 390.
 */
const [CELL_WIDTH, CELL_HEIGHT, SIZE] = [66, 39, 5];
/** A corner between the cells; the board's upper one is at 0, 0. */
const corner = (column: number, row: number): string => svg`${(column - row) * CELL_WIDTH} ${(column + row) * CELL_HEIGHT}`;
const diamond = (column: number, row: number, fill: string, more = ''): string =>
  path(`M${corner(column, row)}L${corner(column + 1, row)}L${corner(column + 1, row + 1)}L${corner(column, row + 1)}Z`, fill, more);
const wide = CELL_WIDTH * SIZE;
const tall = CELL_HEIGHT * SIZE * 2;
const rim = (drop: number, fill: readonly string[]): string =>
  path(svg`M0 -16L${wide + 26} ${tall / 2}V${tall / 2 + drop}L0 ${tall + 16 + drop}L${-wide - 26} ${tall / 2 + drop}V${tall / 2}Z`, fill, `stroke="${INK}" stroke-width="5" stroke-linejoin="round"`);
/**
 * The rim with drop 44 must come before the one with drop 8, which leaves 36 of it visible as the
 * side. Cell 7 is column 2, row 1; the sum 3 is odd, so it is light. The frame is fixed by hand:
 * the rim reaches 356 to either side of 370, so larger cells need a wider picture.
 */
const board: Picture = {
  width: 740, height: 500,
  body: group(oval(0, tall / 2 + 30, 365, 200, '#0E0A34', 'opacity="0.4"') + rim(44, ['#D98A5A', '#8A4A3A']) + rim(8, ['#FFE9C0', '#E8B070']) +
    times(SIZE * SIZE, (i) => diamond(i % SIZE, Math.floor(i / SIZE), (i % SIZE + Math.floor(i / SIZE)) % 2 ? '#FFF1D0' : '#F0B880', 'stroke="#B8743C" stroke-width="2.5"')), { x: 370, y: 24 }),
};
const chosen: Picture = { width: 150, height: 96, body: group(diamond(0, 0, '#FFE27A', 'stroke="#fff" stroke-width="6" stroke-linejoin="round"'), { x: 75, y: 9 }) };

const houses = times(8, (i) => {
  const [x, top] = [i * 98 - 20, 650 + TOP - between(i, 5, 80, 140)];
  return path(svg`M${x - 10} ${top + 6}L${x + 46} ${top - 40}L${x + 102} ${top + 6}Z`, '#3A2468') + box(x, top, 92, 180, 0, i % 2 ? '#4A347E' : '#7A4A90') +
    times(4, (w) => box(x + 18 + (w % 2) * 36, top + 30 + Math.floor(w / 2) * 46, 20, 24, 3, '#FFD76A', `opacity="${scatter(i, w) > 0.4 ? 0.9 : 0.2}"`));
});
/**
 * Rows grow taller towards the viewer. The step to the next row is 25.5 + 3 * row and a stone is
 * 22 + 3 * row high, so the gap stays 3.5. Odd rows shift by half a stone's pitch.
 */
const cobbles = times(220, (i) => {
  const row = Math.floor(i / 12);
  const height = 22 + row * 3;
  const y = 648 + TOP + row * 24 + (row * row * 3) / 2;
  return box((i % 12) * 66 - (row % 2) * 33, y, 60, height, 9, ['#7A68B8', '#8472C0', '#705EAE', '#8A7AC6'][Math.floor(scatter(i, 9) * 4)]!);
});
/**
 * The ground starts at 804 and is painted after the houses, since it has to hide their feet.
 */
const square: Picture = {
  width: WIDTH, height: HEIGHT, density: 1,
  body: box(0, 0, WIDTH, HEIGHT, 0, ['#1E2470', '#5A46A8', '#C86A9A', '#FFB48A', '#5A4A9A', '#2A2266']) + glow(400, 430 + TOP, 420, '#FFE0A0', 0.9) +
    times(18, (i) => group(path('M0 0L-40 -900H40Z', '#FFF3C0', 'opacity="0.09"'), { x: 400, y: 440 + TOP, turn: i * 20 })) + houses + box(0, 644 + TOP, WIDTH, 900, 0, '#54459A') + cobbles +
    box(0, 644 + TOP, WIDTH, 900, 0, ['#2A1A60/0', '#2A1A60/0.35', '#1E1450/0.85']) + glow(390, 680 + TOP, 300, '#FFC88A', 0.5),
};

export const ANIMAL_BOARD: Record<string, Picture> = {
  'activity/new_ui/chess/square': square,
  'activity/new_ui/chess/board': board,
  'activity/new_ui/chess/chosen': chosen,
  'activity/new_ui/chess/blow': { width: 220, height: 220, body: path(star(110, 110, 100, 13, 0.5, 0.2), '#FF8A4A', `stroke="${INK}" stroke-width="5"`) + path(star(110, 110, 68, 13, 0.5, 0.4), '#FFF3C4') },
  ...Object.fromEntries(KINDS.flatMap((kind, i) => [[`activity/new_ui/chess/piece_${i}`, tumbler(kind, false)], [`activity/new_ui/chess/fierce_${i}`, tumbler(kind, true)]])),
};
