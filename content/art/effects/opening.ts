/*
 * Builds a short scene as one model: a clipped backdrop, two or three actors who hop in from the
 * sides, and two caption bones. The digits at the end of the name pick the place and its cast. One
 * loop over the cast then fills slots, bones, moves and entrances together under the actor's name,
 * so those four must keep the same key.
 */
import { box, group, svg } from '#content/art/draw/shapes';
import type { Action, Key } from '#content/art/models/Action';
import { figureOf } from '#content/art/figures/cast';
import { still } from '#content/art/figures/still';
import type { Model } from '#content/art/models/Model';
import type { Part, Slot } from '#content/art/models/Part';
import { scene } from '#content/art/pictures/scenes';

const WIDTH = 640;
const HEIGHT = 760;

/** The opening of the story: where it plays, who comes in from which side. */
const OPENINGS: { place: string; actors: [name: string, x: number, facing: 1 | -1][] }[] = [
  {
    place: 'meadow',
    actors: [
      ['hero_40', -150, 1],
      ['hero_41', 140, -1],
    ],
  },
  {
    place: 'throne',
    actors: [
      ['creep_42000120', 120, -1],
      ['creep_42000040', -150, 1],
    ],
  },
  {
    place: 'market',
    actors: [
      ['hero_1', -170, 1],
      ['hero_2', 0, 1],
      ['hero_4', 170, -1],
    ],
  },
];

function clipped(body: string): string {
  // A clip path uses just the outline of this box, so its white fill is not seen; 28 rounds the
  // corners.
  const edge = box(-WIDTH / 2, -HEIGHT / 2, WIDTH, HEIGHT, 28, '#fff');
  return `<clipPath id="stage">${edge}</clipPath><g clip-path="url(#stage)">${body}</g>`;
}

/** Two captions, `a` and `b`, appear and go one after the other. */
export function opening(name: string): Model {
  // Numbers count from 1 and wrap round: 2 gives index 1, the throne, and 4 gives index 0, the
  // meadow again. A name without digits counts as 1.
  const { place, actors } = OPENINGS[(Number(/\d+$/.exec(name)?.[0] ?? 1) - 1) % OPENINGS.length]!;
  const ground = svg`<g transform="translate(${-WIDTH / 2} ${-HEIGHT / 2 - 250}) scale(${WIDTH / 720})">${scene(place).body}</g>`;
  const slots: Slot[] = [
    { name: 'place', bone: 'root', part: { area: [-WIDTH / 2, -HEIGHT / 2, WIDTH, HEIGHT], body: clipped(ground) } },
  ];
  const bones = [
    { name: 'root', x: 0, y: 0 },
    { name: 'a', x: -110, y: -230 },
    { name: 'b', x: 110, y: -200 },
  ];
  const moves: Record<string, Key[]> = {};
  const entrances: NonNullable<Action['slots']> = {};
  actors.forEach(([actor, x, facing], i) => {
    const part: Part = { body: group(still(figureOf(actor)), { scale: 1.4, scaleX: facing }) };
    slots.push({ name: actor, bone: actor, part });
    bones.push({ name: actor, x, y: 250 });
    const start = 0.2 + i * 0.5;
    const from = { x: -facing * 110 };
    // Five keys bring the offset to nothing: with `facing` 1 it runs -110, -82.5, -55, -27.5, 0
    // within 0.64 seconds, and the odd hops lift by 16.
    const hops = Array.from({ length: 5 }, (_, hop): Key => [
      start + hop * 0.16,
      { x: (from.x * (4 - hop)) / 4, y: hop % 2 ? -16 : 0 },
    ]);
    moves[actor] = [[0, from], ...hops, [5.4, { y: 0 }], [5.55, { y: -30 }], [5.7, {}], [6.4, {}]];
    entrances[actor] = [
      [0, { alpha: 0 }],
      [start, { alpha: 0 }],
      [start + 0.3, { alpha: 1 }],
      [6.4, { alpha: 1 }],
    ];
  });
  const kaichang: Action = {
    seconds: 6.4,
    bones: moves,
    slots: entrances,
    events: [
      [1.4, 'a_cx'],
      [3.4, 'a_xs'],
      [3.6, 'b_cx'],
      [5.9, 'b_xs'],
    ],
  };
  return { density: 1, rig: { build: `opening_${name}`, bones, slots, width: WIDTH, height: HEIGHT }, actions: { kaichang } };
}
