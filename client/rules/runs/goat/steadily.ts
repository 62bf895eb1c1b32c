import { atan2, cos, sin } from '#client/rules/runs/steadyMath';

const steady = { sin, cos, atan2 };

/** Runs what asks `Math` for angles, such as the physics, so that it finds the same ones in every browser and on the host. */
export function steadily<T>(action: () => T): T {
  const usual = { sin: Math.sin, cos: Math.cos, atan2: Math.atan2 };
  Object.assign(Math, steady);
  try {
    return action();
  } finally {
    Object.assign(Math, usual);
  }
}
