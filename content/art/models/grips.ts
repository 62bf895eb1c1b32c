/*
 * Draws a thing so that the point where it is held lies at zero, ready to hang on a hand or to be
 * placed in a larger drawing. The table supplies the point, the turn and the mirroring, and held
 * turns them into one transform.
 */
import { thing } from '#content/art/draw/icons';
import { svg } from '#content/art/draw/shapes';
import type { Part } from '#content/art/models/Part';

/**
 * Where a hand holds a thing (in the 32 by 32 of its picture), and how it is turned so that its business end
 * points up and forward.
 */
type Grip = [x: number, y: number, turn?: number, flip?: true];

/**
 * Turns are degrees, clockwise. A thing that is not listed is held slightly below its middle, at
 * 16 21, unturned.
 */
const GRIPS: Record<string, Grip> = {
  dagger: [24, 9, 180],
  'magic-wand': [7, 26],
  axe: [26, 27, 82],
  violin: [24, 9, 150],
  'bow-and-arrow': [17, 16, 30],
  boomerang: [25, 26, 40],
  telescope: [16, 14, 0, true],
  'trident-emblem': [16, 28, 24],
  paintbrush: [26, 7, 180],
  'closed-umbrella': [7, 7, -90],
  badminton: [7, 26],
  banjo: [23, 9, 150],
  umbrella: [15, 26, 15],
  bone: [8, 25],
  'fishing-pole': [28, 27, 0, true],
  hammer: [26, 26, 82],
  'sewing-needle': [26, 7, 180],
  megaphone: [14, 25],
  firecracker: [10, 25],
  'carpentry-saw': [26, 26, 82],
  'water-pistol': [25, 22, 0, true],
  candle: [16, 27],
  hook: [8, 7, 170],
  balloon: [13, 30],
  'pirate-flag': [4, 24, 10],
  'wine-glass': [16, 25],
  'hot-pepper': [17, 7, 190],
  plunger: [26, 7, 180],
  wrench: [26, 26, 82],
  'cricket-game': [25, 7, 180],
  flashlight: [25, 25, 82],
  'hammer-and-pick': [22, 25, 20],
  bouquet: [26, 24, 75],
  'folding-hand-fan': [14, 16, 60],
  herb: [10, 28, 10],
  'ear-of-corn': [8, 28],
  'crossed-swords': [16, 22],
  'tanabata-tree': [13, 28, 10],
  'maple-leaf': [16, 27, 20],
  lotus: [16, 26],
};

/** A thing in a hand; the joint is the palm. */
export function held(name: string | null, size: number): Part {
  // Grows with the size and leaves more room up and forward: for 60 it runs from -36 to 69 across
  // and from -69 to 36 down.
  const area: Part['area'] = [-size * 0.6, -size * 1.15, size * 1.75, size * 1.75];
  if (!name) return { area, body: '' };
  const [x, y, turn = 0, flip] = GRIPS[name] ?? [16, 21];
  const scale = size / 32;
  // Transforms work from right to left: first the grip moves to zero, then the thing is scaled or
  // mirrored, then turned around the palm. The dagger's grip 24 9 lies at 8 -7 in a picture
  // centred on zero, and the shift by -8 7 brings it to 0 0. In another order the grip would leave
  // the palm.
  const place = svg`rotate(${turn})scale(${flip ? -scale : scale} ${scale})translate(${16 - x} ${16 - y})`;
  return { area, body: `<g transform="${place}">${thing(name, 0, 0, 32)}</g>` };
}
