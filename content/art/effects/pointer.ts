/*
 * Draws a pale disc with two rings that widen around it, in a loop of one second. Both rings use
 * the same picture; bones and slots are matched by name, and the disc has no keys, so it rests.
 */
import { disc, ring } from '#content/art/draw/shapes';
import type { Action, Key } from '#content/art/models/Action';
import type { Model } from '#content/art/models/Model';
import type { Part, Slot } from '#content/art/models/Part';

/** A hand that shows where to tap, with rings that spread from its finger. */
export function pointer(): Model {
  const wave: Part = { area: [-70, -70, 140, 140], body: ring(0, 0, 60, '#FFE27A', 9) + ring(0, 0, 60, '#fff', 3) };
  const centre: Part = { area: [-20, -20, 40, 40], body: disc(0, 0, 14, '#fff', 'opacity="0.6"') };
  // The near ring grows from 0.3 to 0.8 and the far one from 0.8 to 1.3. The far ring takes over
  // at the size and `alpha` where the near one stops, so the loop shows no jump.
  const spread = (name: string, from: number): [string, Key[]] => [
    name,
    [
      [0, { scaleX: from, scaleY: from }, 'line'],
      [1, { scaleX: from + 0.5, scaleY: from + 0.5 }],
    ],
  ];
  const action: Action = {
    seconds: 1,
    loop: true,
    bones: Object.fromEntries([spread('near', 0.3), spread('far', 0.8)]),
    slots: {
      near: [
        [0, { alpha: 0 }],
        [0.3, { alpha: 1 }],
        [1, { alpha: 0.8 }],
      ],
      far: [
        [0, { alpha: 0.8 }],
        [1, { alpha: 0 }],
      ],
    },
  };
  const slots: Slot[] = [
    { name: 'near', bone: 'near', part: wave },
    { name: 'far', bone: 'far', part: wave },
    { name: 'centre', bone: 'centre', part: centre },
  ];
  return {
    rig: { build: 'pointer', bones: slots.map(({ name }) => ({ name, x: 0, y: 0 })), slots, width: 120, height: 120 },
    actions: { default: action },
  };
}
