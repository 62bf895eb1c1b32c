import { thing } from '#content/art/draw/icons';
import { box } from '#content/art/draw/shapes';
import type { Action, Key } from '#content/art/models/Action';
import type { Model } from '#content/art/models/Model';
import type { Part, Slot } from '#content/art/models/Part';

/** The night bus: waits, drives past trees and stops at what was won. The drive looks the same again after 1.3 s. */
export function bus(): Model {
  const gap = 210;
  const [start, stop, round] = [1.2, 4.2, 1.3];
  const street = Array.from({ length: 9 }, (_, i) => ({ name: `tree${i}`, parent: 'street', x: i * gap - 315, y: 0 }));
  const dashes = [-300, -140, 20, 180].map((x) => box(x, 50, 90, 8, 4, '#F3F0DC')).join('');
  const road: Part = {
    area: [-360, -6, 720, 116],
    body: box(-360, 0, 720, 110, 0, ['#8C93A8', '#666D84']) + box(-360, -6, 720, 8, 0, '#C9CFDD') + dashes,
  };
  const slots: Slot[] = [
    ...street.map(({ name }, i): Slot => ({
      name,
      bone: name,
      part: { area: [-65, -130, 130, 136], body: thing(i % 2 ? 'evergreen-tree' : 'deciduous-tree', 0, -62, 130) },
    })),
    { name: 'road', bone: 'road', part: road },
    {
      name: 'bus',
      bone: 'bus',
      part: { area: [-125, -215, 250, 250], body: `<g transform="scale(-1 1)">${thing('bus', 0, -90, 240)}</g>` },
    },
    { name: 'mark', bone: 'mark', part: { area: [-45, -90, 90, 90], body: thing('red-exclamation-mark', 0, -45, 86) }, alpha: 0 },
  ];
  const bones = [
    { name: 'street', x: 0, y: 0 },
    ...street,
    { name: 'road', x: 0, y: 0 },
    { name: 'bus', x: -60, y: 60 },
    { name: 'mark', x: 120, y: -120 },
  ];
  const passed = { x: (-(stop - start) / round) * gap * 2 };
  const rumble = Array.from({ length: 25 }, (_, i): Key => [start + i * 0.125, { y: i % 2 ? -4 : 0 }]);
  const action: Action = {
    seconds: 5,
    bones: {
      street: [
        [0, {}],
        [start, {}, 'line'],
        [stop, passed],
        [5, passed],
      ],
      bus: [[0, {}], ...rumble, [5, {}]],
      mark: [
        [0, {}],
        [stop, { scaleX: 0.2, scaleY: 0.2 }, 'out'],
        [stop + 0.3, { scaleX: 1.2, scaleY: 1.2 }],
        [5, {}],
      ],
    },
    slots: {
      mark: [
        [0, { alpha: 0 }],
        [stop, { alpha: 0 }],
        [stop + 0.1, { alpha: 1 }],
        [5, { alpha: 1 }],
      ],
    },
    events: [
      [0, 'daiji'],
      [start, 'paobu2'],
      [stop, 'tanhao'],
    ],
  };
  return {
    density: 1.5,
    rig: { build: 'bus', bones, slots, width: 720, height: 260 },
    actions: { daiji: action, ui_bashi: action },
  };
}
