import { existsSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import '#host/collectGarbage';
import { GameServer } from '#host/game/GameServer';
import { openHostParts } from '#host/HostParts';
import { loadTables } from '#host/tables';
import { processorTime } from '#tests/bench/processorTime';

/** A host in memory whose players have all got far. Its steps are as long as they would be on a machine of its own. */
export function openFullHost(): { server: GameServer; close: () => void } {
  const folder = mkdtempSync(join(existsSync('/dev/shm') ? '/dev/shm' : tmpdir(), 'host-'));
  loadTables('build');
  const parts = openHostParts(folder, false);
  parts.accounts.presetOf = () => 'late game';
  const server = new GameServer(parts);
  const { now } = performance;
  performance.now = processorTime;
  return {
    server,
    close() {
      performance.now = now;
      parts.store.close();
      rmSync(folder, { recursive: true });
    },
  };
}
