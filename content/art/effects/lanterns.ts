/*
 * Builds seven lanterns on one looping action, each with a track for its climb and one for its
 * alpha. Both tracks are laid out from the same start time and must keep to it, since the fade
 * hides the jump back to the bottom.
 */
import { outlined } from '#content/art/draw/compose';
import { glow } from '#content/art/draw/shapes';
import type { Action, Key } from '#content/art/models/Action';
import type { Model } from '#content/art/models/Model';
import type { Slot } from '#content/art/models/Part';

/** Lanterns that rise over the login scene, each in its own time. */
export function lanterns(): Model {
  const seconds = 12;
  const slots: Slot[] = [];
  const bones: Record<string, Key[]> = {};
  const tints: NonNullable<Action['slots']> = {};
  for (let i = 0; i < 7; i++) {
    const name = `lantern${i}`;
    const size = 46 + (i % 3) * 16;
    slots.push({
      name,
      bone: name,
      part: { area: [-60, -60, 120, 120], body: glow(0, 0, 58, '#FFD27A', 0.6) + outlined('red-paper-lantern', size) },
    });
    // Stepping by 3 modulo 7 uses each of the seven columns once but scatters them: -315, 0, 315,
    // -105, 210, -210, 105.
    const x = ((i * 3) % 7) * 105 - 315;
    // Starts spread over 5 seconds; the last, at about 4.29, is up by 11.29, inside the 12.
    const at = (i / 7) * (seconds - 7);
    const [low, high] = [
      { x, y: 420 },
      { x: x + (i % 2 ? 50 : -50), y: -560 },
    ];
    bones[name] = [
      [0, low],
      [at, low, 'line'],
      [at + 7, high],
      [seconds, high],
    ];
    tints[name] = [
      [0, { alpha: 0 }],
      [at, { alpha: 0 }],
      [at + 1.5, { alpha: 1 }],
      [at + 5.5, { alpha: 1 }],
      [at + 7, { alpha: 0 }],
      [seconds, { alpha: 0 }],
    ];
  }
  const rising: Action = { seconds, loop: true, bones, slots: tints };
  const rig = { build: 'lanterns', bones: slots.map(({ name }) => ({ name, x: 0, y: 0 })), slots, width: 720, height: 1280 };
  return { rig, actions: { daiji: rising, common_denglu: rising, default: rising } };
}
