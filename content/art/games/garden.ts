import { shade } from '#content/art/draw/color';
import { INK, solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, each, glow, group, line, oval, path, star, within } from '#content/art/draw/shapes';
import { GOLD, STEEL } from '#content/art/figures/colors';
import type { Face } from '#content/art/figures/Face';
import { head } from '#content/art/figures/head/head';
import { HEADS } from '#content/art/figures/head/heads';
import { frozen } from '#content/art/figures/Face';

/** The cabbage bed on the roof: a dog who grows among the cabbages, and the bees who want to sting him. */

const LEAF = 'M0 4C-14 0 -24 -10 -24 -22C-34 -30 -36 -44 -29 -52C-30 -66 -18 -74 -10 -74C-4 -82 4 -82 10 -74C18 -74 30 -66 29 -52C36 -44 34 -30 24 -22C24 -10 14 0 0 4Z';
const CUP = 'M-62 2C-72 44 -38 66 0 66C38 66 72 44 62 2C54 -2 48 10 40 6C32 2 28 16 18 12C10 8 6 20 0 20C-6 20 -10 8 -18 12C-28 16 -32 2 -40 6C-48 10 -54 -2 -62 2Z';
const [VEINS, CUP_VEINS] = ['M0 -2V-62M0 -22L-17 -38M0 -22L17 -38M0 -42L-12 -54M0 -42L12 -54', 'M0 62V34M0 62Q-34 54 -44 22M0 62Q34 54 44 22M0 62Q-18 48 -20 28M0 62Q18 48 20 28'];

const leaf = (turn: number, scale: number, color: string): string =>
  group(solid(path(LEAF, [shade(color, 0.25), color]), line(VEINS, '#E6F9B8', 3.4, 'opacity="0.8"')), { y: 34, turn, scale });

/** Wrapped in leaves; its middle is at 0, 0. */
const cabbage = (inside: string, color = '#6CC04A'): string =>
  each([[-78, 1.02], [78, 1.02], [-46, 1.2], [46, 1.2], [-15, 1.28], [15, 1.28]], (turn, scale) => leaf(turn, scale, shade(color, -0.16))) + inside +
  group(solid(path(CUP, [shade(color, 0.3), color, shade(color, -0.2)]), line(CUP_VEINS, '#E6F9B8', 3.6, 'opacity="0.75"'), { border: 3, light: 'litHead' }), { y: 8 });

const dogHead = (face: Face): string => group(frozen(head(HEADS.dog, face)), { y: -14, scale: 1.14, turn: -4 });
export const cabbageDog = (face: Face = { mood: 'calm', mouth: 'ow' }): string => cabbage(dogHead(face));
const asleep = cabbage(solid(disc(0, -6, 46, ['#D9F2A0', '#9AD46A']), line('M-30 -30Q0 -48 26 -22M-36 -8Q-6 -30 34 -6', '#7ABF52', 4)), '#5AA84A');

const BEE = 'M-30 4C-28 -20 -8 -26 8 -24C28 -22 36 -8 34 6C32 22 14 28 -4 26C-20 24 -32 16 -30 4Z';
/** Flies to the right; the sting is its spear. `up`: where the wings are. */
export function bee(up = true, isDizzy = false): string {
  const eye = (x: number): string => oval(x, -3, 6.4, 8, '#fff') + disc(x + 2, -1, 3.8, INK);
  const wing = (x: number, turn: number, color: string): string => group(solid(oval(0, -20, 12, up ? 21 : 13, color)), { x, y: -16, turn });
  const eyes = isDizzy ? line('M10 -8L20 2M20 -8L10 2M24 -8L34 2M34 -8L24 2', INK, 3.6) : eye(15) + eye(28) + line('M8 -13L20 -8M36 -13L26 -8', INK, 4.4) + line('M16 12Q22 7 28 12', INK, 3);
  return solid(path('M-26 0L-52 8L-26 14Z', STEEL)) + wing(-12, -34, '#E2F6FF') + wing(4, 6, '#F4FCFF') +
    solid(path(BEE, '#FFC42E'), within(BEE, path('M-18 -40L-22 40H-8L-4 -40ZM4 -40L0 40H10L14 -40Z', '#4A2436')), { border: 2.8 }) +
    line('M18 -20Q22 -36 34 -36M26 -16Q34 -28 44 -24', INK, 3.4) + disc(35, -36, 4, INK) + disc(45, -24, 4, INK) + eyes;
}

const HIVE = 'M-26 -66Q0 -78 26 -66Q48 -60 44 -42Q62 -34 56 -14Q66 2 52 16Q50 34 30 38Q0 52 -30 38Q-50 34 -52 16Q-66 2 -56 -14Q-62 -34 -44 -42Q-48 -60 -26 -66Z';
const hive = solid(line('M0 -84V-62', '#8A5634', 9)) + solid(path(HIVE, ['#FFD36A', '#E8962E']),
  line('M-44 -42Q0 -28 44 -42M-56 -14Q0 2 56 -14M-52 16Q0 32 52 16', '#B3661E', 5) + oval(16, 2, 19, 17, '#4A1F2E') + oval(16, 5, 13, 11, '#7A2E2E'), { border: 3.2, light: 'litHead' });

const DROP = 'M0 -17C9 -4 12 1 12 7A12 12 0 0 1 -12 7C-12 1 -9 -4 0 -17Z';
export const sweat = each([[-92, -8, -20], [92, -16, 20]], (x, y, turn) => group(solid(path(DROP, ['#E6FAFF', '#6FC8F5'])), { x, y, turn }));

/** What the player draws becomes a rope of lights. */
export const lampRope = (d: string, lamps: readonly (readonly [x: number, y: number])[]): string =>
  line(d, '#FFE08A', 46, 'opacity="0.22"') + line(d, INK, 25) + line(d, '#FFB52E', 17) + line(d, '#FFF6C4', 9) +
  lamps.map(([x, y], i) => glow(x, y, 34, '#FFE9A0', 0.7) + disc(x, y, 10, INK) + disc(x, y, 7.5, ['#FF7A6A', '#fff', '#7FE0FF'][i % 3]!)).join('');

const centred = (body: string, width: number, height: number, scale = 1, y = 0): Picture => ({ width, height, body: group(body, { x: width / 2, y: height / 2 + y, scale }) });
const lamp = (color: string): Picture => centred(glow(0, 0, 34, '#FFE9A0', 0.8) + disc(0, 0, 10, INK) + disc(0, 0, 7.5, color), 70, 70);

export const GARDEN: Record<string, Picture> = {
  'miniGameSaveGoat/ui/dog': centred(cabbageDog(), 170, 170, 0.92, 8),
  'miniGameSaveGoat/ui/dog_hurt': centred(cabbageDog({ mood: 'hurt', mouth: 'shout' }), 170, 170, 0.92, 8),
  'miniGameSaveGoat/ui/dog_glad': centred(cabbageDog({ mood: 'happy', mouth: 'grin' }), 170, 170, 0.92, 8),
  'miniGameSaveGoat/ui/sweat': centred(sweat, 230, 70),
  'miniGameSaveGoat/ui/cabbage': centred(asleep, 170, 170, 0.92, 8),
  'miniGameSaveGoat/ui/bee_up': centred(bee(), 120, 130, 1, 12),
  'miniGameSaveGoat/ui/bee_down': centred(bee(false), 120, 130, 1, 12),
  'miniGameSaveGoat/ui/bee_dizzy': centred(bee(true, true), 120, 130, 1, 12),
  'miniGameSaveGoat/ui/hive': centred(hive, 140, 160, 1, 18),
  'miniGameSaveGoat/ui/hit': { width: 130, height: 130, body: path(star(65, 65, 62, 9, 0.5), '#FF8A1F') + path(star(65, 65, 42, 9, 0.5), '#FFF3B0') },
  'miniGameSaveGoat/ui/lamp_0': lamp('#FF7A6A'),
  'miniGameSaveGoat/ui/lamp_1': lamp('#fff'),
  'miniGameSaveGoat/ui/lamp_2': lamp('#7FE0FF'),
  'miniGameSaveGoat/ui/candle_foot': centred(solid(path('M-30 -8H30L22 8H-22Z', GOLD)), 72, 28),
  'miniGameSaveGoat/ui/candle_wax': { width: 36, height: 70, insets: [12, 20, 12, 12], body: solid(box(4, 4, 28, 62, 7, ['#FFFBEA', '#FFD9B0'])) },
  'miniGameSaveGoat/ui/flame': centred(glow(0, -4, 48, '#FFD27A', 0.9) + solid(path('M0 14C-13 10 -11 -6 0 -22C11 -6 13 10 0 14Z', '#FF9A2E'), path('M0 12C-6 10 -5 2 0 -6C5 2 6 10 0 12Z', '#FFF3B0')), 100, 100),
};
