import type { World } from '#engine/World';

/** Runs in the page: how long so many frames took, the quickest first. */
export function stepTimes(frames: number): Promise<number[]> {
  const { world } = (window as unknown as { game: { world: World } }).game;
  const step = world.step.bind(world);
  const times: number[] = [];
  return new Promise((resolve) => {
    world.step = (seconds) => {
      const start = performance.now();
      step(seconds);
      if (times.push(performance.now() - start) < frames) return;
      world.step = step;
      resolve(times.sort((a, b) => a - b));
    };
  });
}
