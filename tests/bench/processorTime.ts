let [cpu, wall, busy] = [0, 0, 0];

/**
 * In ms, how long this process has been busy so far. Other programs on the machine hardly change it, and where several
 * of its threads work at a time, such as those that collect garbage, it goes on no faster than the clock.
 */
export function processorTime(): number {
  const { user, system } = process.cpuUsage();
  const now = Number(process.hrtime.bigint()) / 1e6;
  busy += Math.min((user + system) / 1000 - cpu, now - wall);
  [cpu, wall] = [(user + system) / 1000, now];
  return busy;
}
