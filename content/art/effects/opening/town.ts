/*
 * Composes the peaceful evening shot: lanterns on three ropes light up in turn while a dog and a
 * rabbit meet on the roof. Ropes and lanterns take their places from the same curve, `hanging`, so
 * they stay joined. The running number `lit` goes on from rope to rope and sets each lantern's
 * name, colour and moment.
 */
import { glow, line, oval, path, radiant, star, svg } from '#content/art/draw/shapes';
import { actor } from '#content/art/effects/opening/actor';
import { burning, dark } from '#content/art/effects/opening/lampion';
import { ROOF } from '#content/art/effects/opening/places';
import { Shot } from '#content/art/effects/opening/Shot';
import type { Key } from '#content/art/models/Action';
import type { Part } from '#content/art/models/Part';

const SECONDS = 6.4;
/** Ropes over the town, from the upper one to the lower. */
const ROPES = [{ y: -350, sag: 60, lamps: 5, scale: 0.86 }, { y: -210, sag: 74, lamps: 6, scale: 1.06 }, { y: -30, sag: 56, lamps: 5, scale: 1.3 }];

/**
 * A parabola from edge to edge, with `t` from 0 to 1. The ends lie at -380 and 380, just off the
 * screen, and the middle hangs lower by exactly `sag`.
 */
const hanging = (y: number, sag: number, t: number): [x: number, y: number] => [-380 + 760 * t, y + sag * 4 * t * (1 - t)];

function rope(y: number, sag: number): string {
  const points = Array.from({ length: 25 }, (_, i) => hanging(y, sag, i / 24)).map(([x, at]) => svg`${x} ${at}`);
  return line(`M${points.join('L')}`, '#171140', 4);
}

/** An evening as it should be: one lantern after the other begins to burn, and two friends look on. */
export function town(name: string) {
  const shot = new Shot(SECONDS);
  const warmth: Part = { area: [-90, -105, 180, 210], body: oval(0, 0, 90, 105, radiant('#FFB45A/0.62', '#FF8A4A/0.3/0.5', '#FF8A4A/0')) };
  shot.add('warmth', [0, 90], warmth, { moves: [[0, { scaleX: 4, scaleY: 4 }]], tints: [[0, { alpha: 0 }], [1, { alpha: 0.1 }], [4.4, { alpha: 1 }]] });
  shot.add('ropes', [0, 0], { body: ROPES.map(({ y, sag }) => rope(y, sag)).join('') });
  // Not reset for each rope, as bone names must differ. With 5, 6 and 5 lanterns it runs from 0 to
  // 15, so the last one lights at 0.6 + 15 * 0.18 = 3.3.
  let lit = 0;
  ROPES.forEach(({ y, sag, lamps, scale }, row) => {
    for (let i = 0; i < lamps; i++) {
      // Half a step in from each end: the first of five hangs at `t` 0.1, so x is -304.
      const [x, top] = hanging(y, sag, (i + 0.5) / lamps);
      const at = 0.6 + lit * 0.18;
      const place = [x, top + 34 * scale] as const;
      const grown = (by: number) => ({ scaleX: scale * by, scaleY: scale * by });
      // Dark and burning lantern get the same keys, so the lit one covers the other exactly while
      // it swells to 1.24 and settles. The last settles at 3.64, well before the sway's key at
      // 5.4.
      const sway: Key[] = [[0, { ...grown(1), turn: -3 }], [at, { ...grown(1), turn: 3 }], [at + 0.12, grown(1.24)], [at + 0.34, grown(1)], [SECONDS - 1, { ...grown(1), turn: row % 2 ? 4 : -4 }]];
      shot.add(`dark${lit}`, place, dark, { moves: sway });
      shot.add(`lamp${lit}`, place, burning(lit), { moves: sway, tints: [[0, { alpha: 0 }], [at, { alpha: 0 }], [at + 0.12, { alpha: 1 }]] });
      lit++;
    }
  });

  // Takes 0.7 seconds. The rabbit's hops at 2 and 4.4 and the dog's at 2.4 and 5.1 leave room for
  // that.
  const hop = (at: number): Key[] => [[at, {}], [at + 0.12, { scaleX: 1.06, scaleY: 0.92 }], [at + 0.3, { y: -46 }], [at + 0.48, {}], [at + 0.56, { scaleX: 1.08, scaleY: 0.9 }], [at + 0.7, {}]];
  const dog = (mood: 'calm' | 'happy', mouth: string) => actor('hero_40', { bare: true, mood, mouth, scale: 1.7, rest: { armF: -30 } });
  const rabbit = (mood: 'calm' | 'happy', armF: number) => actor('hero_5', { mood, mouth: 'grin', scale: 1.7, scaleX: -1, rest: { armF, weapon: armF + 100 } });
  shot.add('dog', [-170, ROOF], dog('calm', 'flat'), {
    variants: { glad: dog('happy', 'grin') }, shows: [[0, ''], [2.4, 'glad']], moves: [[0, {}], ...hop(2.4), ...hop(5.1)],
  });
  shot.add('light', [66, ROOF - 150], { area: [-150, -150, 300, 300], body: glow(0, 0, 148, '#FFD27A', 0.7) }, {
    tints: [[0, { alpha: 0 }], [1.8, { alpha: 0 }], [2.4, { alpha: 1 }]],
  });
  // Starts 330 to the right of his place, at x 480, beyond the screen's edge at 360, and reaches
  // it at 1.7, just before the light beside him begins to show.
  shot.add('rabbit', [150, ROOF], rabbit('calm', -70), {
    variants: { glad: rabbit('happy', -112) }, shows: [[0, ''], [3.6, 'glad']],
    moves: [[0, { x: 330 }], [0.5, { x: 250, y: -26 }], [0.8, { x: 190 }], [1.1, { x: 130, y: -26 }], [1.4, { x: 60 }], [1.7, { x: 0, y: -20 }], ...hop(2), ...hop(4.4)],
  });
  // Each star flashes for 0.7 seconds, 0.9 after the one before. With four points, it looks the
  // same after its quarter turn.
  [[-250, -380], [120, -430], [290, -300], [-60, -330]].forEach(([x, y], i) => {
    const at = 1 + i * 0.9;
    shot.add(`star${i}`, [x!, y!], { area: [-24, -24, 48, 48], body: path(star(0, 0, 22, 4, 0.26), '#fff') }, {
      moves: [[0, { scaleX: 0.2, scaleY: 0.2 }], [at, { scaleX: 0.2, scaleY: 0.2 }], [at + 0.3, { turn: 45 }], [at + 0.7, { scaleX: 0.2, scaleY: 0.2, turn: 90 }]],
      tints: [[0, { alpha: 0 }], [at, { alpha: 0 }], [at + 0.3, { alpha: 1 }], [at + 0.7, { alpha: 0 }]],
    });
  });
  shot.film([[0, { scaleX: 1, scaleY: 1 }, 'line'], [SECONDS, { scaleX: 1.06, scaleY: 1.06 }]]);
  shot.caption('a', 0, -470, 0.5, 2.9).caption('b', 0, -470, 3.2, 6.1);
  return shot.model(name);
}
