/*
 * Builds the folded paper map and its pin as vector pictures when the module loads. The torn
 * outline serves both as the painted paper and as the mask for light, folds, signs and trail, so
 * nothing spills over the ragged rim. Whatever comes later in the body lies on top, which keeps
 * the red trail above the faded signs.
 */
import { solid } from '#content/art/draw/finish';
import { emblem } from '#content/art/draw/icons';
import type { Picture } from '#content/art/draw/Picture';
import { disc, each, glow, line, path, svg, within } from '#content/art/draw/shapes';

/** The map on which the team marks what lies ahead: the way leads from the lower rim upwards. */

const [WIDTH, HEIGHT] = [680, 960];
const SEPIA = '#A5703A';

/** The paper has been folded and unfolded too often. */
function edge(): string {
  const steps = 18;
  // Gives a repeatable wobble from -5 to 5, so the rim looks the same on each build; i = 1 gives
  // 37 % 11 - 5 = -1.
  const bump = (i: number): number => ((i * 37) % 11) - 5;
  const right = Array.from({ length: steps }, (_, i) => svg`${WIDTH - 22 + bump(i)} ${24 + (i * (HEIGHT - 48)) / (steps - 1)}`);
  // Runs from the bottom upwards because the right side ends at the bottom; listed downwards, the
  // outline would cross itself. The shift by 7 keeps both sides from wobbling alike.
  const left = Array.from({ length: steps }, (_, i) => svg`${22 + bump(i + 7)} ${HEIGHT - 24 - (i * (HEIGHT - 48)) / (steps - 1)}`);
  return `M${[...right, ...left].join('L')}Z`;
}

const TRAIL = 'M330 930C120 880 150 760 330 730S600 620 560 520S250 470 180 400S220 250 340 230S520 200 500 120';
const SIGNS: [name: string, x: number, y: number, size: number][] = [
  ['forest', 96, 660, 92], ['hills', 590, 760, 96], ['village', 590, 380, 96], ['peaks', 104, 262, 104], ['pine-tree', 82, 470, 60],
  ['pine-tree', 606, 590, 56], ['mushroom-house', 96, 860, 84], ['campfire', 584, 880, 70], ['castle', 590, 90, 92], ['compass', 92, 92, 96],
];

function map(): Picture {
  const paper = edge();
  // Dark creases at the thirds of the sheet, each with a pale twin 3 further on as its lit side.
  // The coordinates are written out, so they must change together with WIDTH and HEIGHT.
  const folds = line('M226 0V960M454 0V960M0 320H680M0 640H680', '#C98E4E', 4, 'opacity="0.22"') + line('M229 0V960M457 0V960M0 323H680M0 643H680', '#FFFFFF', 3, 'opacity="0.35"');
  const signs = each(SIGNS, (name, x, y, size) => emblem(name, x, y, size, SEPIA, 'opacity="0.5"'));
  const trail = line(TRAIL, '#D9483E', 9, 'stroke-dasharray="3 22" opacity="0.75"');
  const light = glow(340, 470, 330, '#FFFBE8', 0.7);
  return { width: WIDTH, height: HEIGHT, body: solid(path(paper, ['#FFF1CE', '#F6D9A0', '#EBC07E']), within(paper, light + folds + signs + trail), { border: 4, light: 'litBig' }) };
}

/** Pins a reward to the map. */
const pin: Picture = { width: 40, height: 40, body: solid(disc(20, 20, 13, ['#FF8A7A', '#D9343E']), disc(16, 15, 4, '#fff', 'opacity="0.8"'), { border: 3 }) };

export const TRAIL_MAP: Record<string, Picture> = { 'hangup/new_ui/map/trail': map(), 'hangup/new_ui/map/pin': pin };
