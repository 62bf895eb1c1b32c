import { existsSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { onTestFinished } from 'vitest';
import { openHostParts, type HostParts } from '#host/HostParts';
import { stopClock } from '#tests/time';

/** In memory where the system has such a folder: a host waits for the disk at every step. */
const FOLDERS = existsSync('/dev/shm') ? '/dev/shm' : tmpdir();

/** A folder for the state of a host; it is gone after the test. */
export function stateFolder(): string {
  const folder = mkdtempSync(join(FOLDERS, 'host-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  return folder;
}

const open = new Map<string, HostParts>();

/** What a host starts with. Another start in the same folder ends the first and goes on with its state. Its time is that of the test. */
export function hostParts(folder = stateFolder()): HostParts {
  stopClock();
  open.get(folder)?.store.close();
  const parts = openHostParts(folder, true);
  open.set(folder, parts);
  onTestFinished(() => {
    parts.store.close();
    open.delete(folder);
  });
  return parts;
}
