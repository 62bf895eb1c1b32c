import { ELEMENTS, tail, type Element, type ElementName } from '#content/art/effects/skills/flakes';
import { pop, scattered, type Layer } from '#content/art/effects/skills/layers';
import { centred, glowing } from '#content/art/effects/skills/marks';
import { path, star } from '#content/art/draw/shapes';
import { SIGNATURES } from '#content/art/effects/skills/signatures';
import type { Part } from '#content/art/models/Part';

/** Softer than the star of a blow: a splash with round tongues. */
const splash = ([rim, middle, core]: Element['heat']): Part =>
  centred(190, path(star(0, 0, 88, 9, 0.66), rim, 'stroke-linejoin="round" stroke-width="10" stroke="' + rim + '"') + path(star(0, 0, 66, 9, 0.66), middle) + path(star(0, 0, 42, 9, 0.7), core));

/** What each element does to whom it reaches. */
const strike = (name: ElementName, { heat, flakes }: Element): Layer[] => [
  pop(glowing(heat[1], 200), { size: 0.95, stays: 0.12, fades: 0.2 }),
  pop(splash(heat), { size: 0.62, turn: 8, stays: 0.04 }),
  ...SIGNATURES[name],
  ...scattered(flakes, 6, [150, 390], { at: 0.04, reach: 95, size: 0.9, seconds: 0.45 }),
];

const elements = Object.entries(ELEMENTS) as [ElementName, Element][];

export const MAGIC: Record<string, Layer[]> = Object.fromEntries(elements.map(([name, element]) => [name, strike(name, element)]));

/** What flies to the right. */
const bolt = ({ heat, flakes }: Element): Layer[] => [
  { part: tail(heat), keys: [[0, {}], [0.08, { scaleX: 0.86, scaleY: 1.12 }], [0.16, {}]], fade: [[0, 1], [0.16, 1]] },
  { part: flakes[0]!, keys: [[0, { x: -4, turn: 90, scaleX: 0.9, scaleY: 0.9 }], [0.16, { x: -4, turn: 90, scaleX: 0.9, scaleY: 0.9 }]], fade: [[0, 1], [0.16, 1]] },
];
export const BOLTS: Record<string, Layer[]> = Object.fromEntries(elements.map(([name, element]) => [name, bolt(element)]));

/** So long that it still touches its origin when it arrives. */
export const beam = (name: string): Layer[] => {
  const { heat } = ELEMENTS[name as ElementName];
  return [
    { part: tail(heat, 420, 15), keys: [[0, {}], [0.04, { scaleY: 1.3 }], [0.08, {}]], fade: [[0, 1], [0.08, 1]] },
    { part: glowing(heat[1], 90), keys: [[0, {}], [0.08, {}]], fade: [[0, 1], [0.08, 1]] },
  ];
};
