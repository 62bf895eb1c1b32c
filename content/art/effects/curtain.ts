/*
 * Builds a model of 28 equal clouds, seven rows of four, with one action that plays once. Each
 * cloud gets a slot and a bone of the same name, so the keys written per bone move just that
 * cloud. The caller's name becomes both the build and the action's key.
 */
import { disc } from '#content/art/draw/shapes';
import type { Action, Key } from '#content/art/models/Action';
import type { Model } from '#content/art/models/Model';
import type { Part, Slot } from '#content/art/models/Part';

const SECONDS = 2;
const ROWS = 7;
const SIZE = 420;
/** Where a cloud waits beside the screen, from its place over it. */
const AWAY = 760;

const puff: Part = {
  area: [-SIZE / 2, -SIZE / 2, SIZE, SIZE],
  body:
    disc(0, 0, 200, ['#FFFFFF', '#CFE0F8']) + disc(-96, 60, 110, ['#FFFFFF', '#C6DAF6']) + disc(100, 50, 104, ['#FFFFFF', '#C6DAF6']) +
    disc(-40, -60, 110, '#FFFFFF', 'opacity="0.7"'),
};

/** Clouds that come in from both sides, cover everything for a moment, and part again. */
export function curtain(name: string): Model {
  const slots: Slot[] = [];
  const bones: Action['bones'] = {};
  for (let i = 0; i < ROWS * 4; i++) {
    const id = `puff${i}`;
    const [row, column] = [i >> 2, i & 3];
    const side = column < 2 ? -1 : 1;
    const x = (column - 1.5) * 240;
    // Rows run from -720 to 720 in steps of 240, and odd columns sit 60 lower. At 420 across,
    // neighbours overlap.
    const y = (row - (ROWS - 1) / 2) * 240 + (column % 2 ? 60 : 0);
    const late = ((row * 3 + column) % 5) * 0.04;
    slots.push({ name: id, bone: id, part: puff });
    const away = { x: x + side * AWAY, y };
    // The last clouds, with `late` 0.16, arrive at 0.61, before the first leave at 1.1; that gap
    // is the full cover. They are away by 1.91, which must stay below SECONDS.
    bones[id] = [
      [0, away, 'out'], [0.45 + late, { x, y }, 'line'], [1.1 + late, { x: x + side * 10, y }, 'in'], [1.75 + late, away], [SECONDS, away],
    ] satisfies Key[];
  }
  const action: Action = { seconds: SECONDS, bones };
  return {
    rig: { build: name, bones: slots.map(({ name: id }) => ({ name: id, x: 0, y: 0 })), slots, width: 720, height: 1280 },
    actions: { [name]: action },
    density: 1,
  };
}
