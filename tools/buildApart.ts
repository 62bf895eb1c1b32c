import type { Bring } from '#host/http/Resources';
import { spawn } from 'node:child_process';
import { once } from 'node:events';

/**
 * Builds in a process of its own, which gives back its gigabytes when it ends. The game can be played before that:
 * what isn't drawn yet comes through the function that is returned.
 */
export async function buildApart(): Promise<Bring> {
  const builder = spawn(process.execPath, ['--import', 'tsx', 'tools/build.ts', '--apart'], { stdio: ['inherit', 'inherit', 'inherit', 'ipc'] });
  const ended = once(builder, 'exit').then(([code]) => code as number | null);
  const ready = once(builder, 'message').then(() => 0);
  if ((await Promise.race([ready, ended])) !== 0) process.exit(1);
  const coming = new Map<string, Promise<unknown>>();
  const arrivals = new Map<string, () => void>();
  builder.on('message', (address: string) => arrivals.get(address)?.());
  return async (address) => {
    if (!coming.has(address) && builder.connected) {
      coming.set(address, Promise.race([ended, new Promise<void>((arrive) => arrivals.set(address, arrive))]));
      builder.send(address);
    }
    await coming.get(address);
  };
}
