import { ELEMENTS, tail, type Element, type ElementName } from '#content/art/effects/skills/flakes';
import { pop, scattered, type Layer } from '#content/art/effects/skills/layers';
import { centred, glowing } from '#content/art/effects/skills/marks';
import { path, star } from '#content/art/draw/shapes';
import { SIGNATURES } from '#content/art/effects/skills/signatures';
import type { Offset } from '#content/art/models/Action';
import type { Part } from '#content/art/models/Part';

/** Softer than the star of a blow: a splash with round tongues. */
const splash = ([rim, middle, core]: Element['heat']): Part =>
  centred(
    190,
    path(star(0, 0, 88, 9, 0.66), rim, 'stroke-linejoin="round" stroke-width="10" stroke="' + rim + '"') +
      path(star(0, 0, 66, 9, 0.66), middle) +
      path(star(0, 0, 42, 9, 0.7), core),
  );

/** What each element does to whom it reaches. */
const strike = (name: ElementName, { heat, flakes }: Element): Layer[] => [
  pop(glowing(heat[1], 200), { size: 0.95, stays: 0.12, fades: 0.2 }),
  pop(splash(heat), { size: 0.62, turn: 8, stays: 0.04 }),
  ...SIGNATURES[name],
  ...scattered(flakes, 6, [150, 390], { at: 0.04, reach: 95, size: 0.9, seconds: 0.45 }),
];

const elements = Object.entries(ELEMENTS) as [ElementName, Element][];

export const MAGIC: Record<string, Layer[]> = Object.fromEntries(
  elements.map(([name, element]) => [name, strike(name, element)]),
);

const HUM = 0.16;
/** Trembles in its place, so that the flight looks alive. */
const humming = (part: Part, { size = 1, alpha = 1, ...place }: Offset & { size?: number; alpha?: number }): Layer => ({
  part,
  keys: [0, HUM / 2, HUM].map((at, i) => [
    at,
    { ...place, y: (place.y ?? 0) + (i % 2) * 4, scaleX: size, scaleY: size * (1 - (i % 2) * 0.1) },
  ]),
  fade: [
    [0, alpha],
    [HUM, alpha],
  ],
});

/** What flies to the right: a light with its element at the head, and smaller pieces that trail behind. */
const bolt = ({ heat, flakes, tip }: Element): Layer[] => {
  const last = flakes.at(-1)!;
  const ahead = tip ? 90 : 0;
  return [
    humming(tail(heat, 130, 24), { alpha: 0.85 }),
    humming(last, { x: -74, y: 14, turn: ahead + 30, size: 0.55, alpha: 0.8 }),
    humming(last, { x: -46, y: -16, turn: ahead - 30, size: 0.7 }),
    humming(flakes[0]!, { x: 2, turn: ahead, size: 1.25 }),
  ];
};

/** Notes have nothing burning about them. */
const melody = ({ flakes }: Element): Layer[] =>
  [
    [-78, 16, 0.6],
    [-40, -18, 0.75],
    [4, 6, 1],
  ].map(([x, y, size], i) => humming(flakes[i % 2]!, { x: x!, y: y!, turn: i * 12 - 12, size: size! }));

export const BOLTS: Record<string, Layer[]> = {
  ...Object.fromEntries(elements.map(([name, element]) => [name, bolt(element)])),
  sound: melody(ELEMENTS.sound),
};

/** So long that it still touches its origin when it arrives. */
export const beam = (name: string): Layer[] => {
  const { heat } = ELEMENTS[name as ElementName];
  return [
    {
      part: tail(heat, 420, 15),
      keys: [
        [0, {}],
        [0.04, { scaleY: 1.3 }],
        [0.08, {}],
      ],
      fade: [
        [0, 1],
        [0.08, 1],
      ],
    },
    {
      part: glowing(heat[1], 90),
      keys: [
        [0, {}],
        [0.08, {}],
      ],
      fade: [
        [0, 1],
        [0.08, 1],
      ],
    },
  ];
};
