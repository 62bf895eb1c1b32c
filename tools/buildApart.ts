import { spawn } from 'node:child_process';
import { once } from 'node:events';
import type { Bring } from '#host/http/Resources';

/**
 * Builds in a process of its own, which gives back its gigabytes when it ends. The game can be played before that:
 * what isn't drawn yet comes through the function that is returned.
 */
export async function buildApart(): Promise<Bring> {
  const builder = spawn(process.execPath, ['--import', 'tsx', 'tools/build.ts'], { stdio: ['inherit', 'inherit', 'inherit', 'ipc'] });
  const ended = once(builder, 'exit').then(([code]) => code as number);
  const ready = once(builder, 'message').then(() => 0);
  if (await Promise.race([ready, ended])) process.exit(1);
  const waiting = new Map<string, () => void>();
  builder.on('message', (address: string) => waiting.get(address)?.());
  return async (address) => {
    if (!builder.connected) return;
    const drawn = new Promise<void>((resolve) => waiting.set(address, resolve));
    builder.send(address);
    await Promise.race([drawn, ended]);
    waiting.delete(address);
  };
}
