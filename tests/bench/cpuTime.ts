/** In seconds, what a step costs the processor: other programs on the machine hardly change it. */
export function cpuTime(step: () => void): number {
  const start = process.cpuUsage();
  step();
  return process.cpuUsage(start).user / 1e6;
}
