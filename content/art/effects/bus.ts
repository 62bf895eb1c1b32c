import { outlined } from '#content/art/draw/compose';
import { box, glow, group, line, oval } from '#content/art/draw/shapes';
import type { Model } from '#content/art/models/Model';
import type { Part, Slot } from '#content/art/models/Part';
import { lamp } from '#content/art/scenes/borders';

const GAP = 210;
/** When it sets off and stops, and how long it takes past two things at the roadside: then the street looks the same again. */
const [START, STOP, ROUND] = [1.2, 4.2, 1.3];
const END = 5;

const street: Part[] = [
  { area: [-150, -340, 300, 352], body: lamp(0, 0, 1.05, '#2A2456') },
  { area: [-76, -150, 152, 162], body: oval(0, 0, 52, 9, '#0B1030', 'opacity="0.35"') + outlined('deciduous-tree', 134, { y: -62 }) },
];
const dash = group(box(-48, 0, 96, 9, 4, '#FFF3D9', 'opacity="0.75"'), { y: 66 });

/** The street that a night bus drives along: it waits, sets off, and stops where something is to be seen. */
export function bus(): Model {
  const things = Array.from({ length: 11 }, (_, i) => ({ name: `thing${i}`, parent: 'street', x: i * GAP - 315, y: 0 }));
  const road: Part = {
    area: [-360, -8, 720, 150],
    body: box(-360, 0, 720, 142, 0, ['#5A5490', '#3A3470', '#2A2458']) + line('M-360 0H360', '#8A82C8', 6) + glow(0, 60, 130, '#FFE27A', 0.2),
  };
  const slots: Slot[] = [
    { name: 'road', bone: 'road', part: road },
    ...things.map(({ name }): Slot => ({ name: `dash_${name}`, bone: name, part: { area: [-50, 64, 100, 13], body: dash } })),
    ...things.map(({ name }, i): Slot => ({ name, bone: name, part: street[i % 2]! })),
  ];
  const passed = { x: (-(STOP - START) / ROUND) * GAP * 2 };
  return {
    density: 1.5,
    rig: { build: 'bus', bones: [{ name: 'street', x: 0, y: 0 }, ...things, { name: 'road', x: 0, y: 0 }], slots, width: 720, height: 400 },
    actions: {
      ui_bashi: {
        seconds: END,
        bones: { street: [[0, {}], [START, {}, 'line'], [STOP, passed], [END, passed]] },
        events: [[0, 'daiji'], [START, 'paobu2'], [STOP, 'tanhao']],
      },
    },
  };
}
