/** In ms, what this process has cost the processor so far: other programs on the machine hardly change it. */
export function processorTime(): number {
  const { user, system } = process.cpuUsage();
  return (user + system) / 1000;
}
