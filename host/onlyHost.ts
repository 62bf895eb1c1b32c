import { openHostParts, type HostParts } from '#host/HostParts';
import { StoreIsInUse } from '#host/store/Store';
import { readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';

/** Beside the store, which nobody else can read. */
const ADDRESS = 'address.txt';
/** In ms. A host that has only just begun has no address yet, one that is still being built for longer. */
const PATIENCE = 2000;

/** Players live in the memory of their host: a second one in the same folder has to stay out, and says where the first is. */
export async function openAlone(stateDir: string, testMode: boolean): Promise<HostParts> {
  try {
    const parts = openHostParts(stateDir, testMode);
    rmSync(join(stateDir, ADDRESS), { force: true });
    return parts;
  } catch (error) {
    if (!(error instanceof StoreIsInUse)) throw error;
    throw new HostRunsAlready(await addressIn(stateDir));
  }
}

export function noteAddress(stateDir: string, address: string): void {
  writeFileSync(join(stateDir, ADDRESS), address);
}

async function addressIn(stateDir: string): Promise<string | null> {
  for (let waited = 0; waited < PATIENCE; waited += 100) {
    try {
      return readFileSync(join(stateDir, ADDRESS), 'utf8');
    } catch {
      await sleep(100);
    }
  }
  return null;
}

export class HostRunsAlready extends Error {
  constructor(address: string | null) {
    const first = address ? `The game is running already, at ${address}.` : 'The game is being started already, by another command.';
    super(`${first} A second one needs a folder of its own: STATE_DIR=other npm start`);
  }
}
