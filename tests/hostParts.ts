import { type Random, seeded } from '#client/rules/random';
import { openHostParts, type HostParts } from '#host/HostParts';
import { stopClock } from '#tests/time';
import { cpSync, existsSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { onTestFinished } from 'vitest';

/** In memory where the system has such a folder: a host waits for the disk at every step. */
export const FOLDERS = existsSync('/dev/shm') ? '/dev/shm' : tmpdir();

/** A folder for the state of a host; it is gone after the test. */
export function stateFolder(): string {
  const folder = mkdtempSync(join(FOLDERS, 'host-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  return folder;
}

/** `LUCK=7 npx vitest …` tries the tests with other luck: none may hang on it. */
const LUCK = Number(process.env.LUCK ?? 1);
export const luckOf = (turn: number): Random => seeded(LUCK * 1000 + turn);
let opened = 0;

/** Where the last host of a folder has left its state. */
const states = new Map<string, string>();

/**
 * What a host starts with; its time is that of the test. Another start in the same folder finds what the first one
 * would have left behind, had it been killed.
 */
export function hostParts(folder = stateFolder()): HostParts {
  stopClock();
  const last = states.get(folder);
  const state = last ? stateFolder() : folder;
  if (last) cpSync(last, state, { recursive: true });
  states.set(folder, state);
  const parts = openHostParts(state, true);
  parts.random = luckOf(opened++);
  onTestFinished(() => {
    opened = 0;
    parts.store.close();
    states.delete(folder);
  });
  return parts;
}
