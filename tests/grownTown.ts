import { GameServer } from '#host/game/GameServer';
import { type HostParts, openHostParts } from '#host/HostParts';
import { settle } from '#host/module/guild/life';
import { FOLDERS, hostParts, luckOf, stateFolder } from '#tests/hostParts';
import { stopClock } from '#tests/time';
import { cpSync, mkdtempSync, rmSync } from 'node:fs';
import { join } from 'node:path';

/** Where towns have grown, by the time at which somebody enters them. */
const towns = new Map<number, string>();
process.on('exit', () => towns.forEach((folder) => rmSync(folder, { recursive: true })));

/**
 * What a host starts with whose town has found its places already: its people and guilds are the same for every test,
 * so they grow once and are copied.
 */
export function grownTown(): HostParts {
  stopClock();
  const now = Date.now();
  let grown = towns.get(now);
  if (!grown) towns.set(now, grown = grow());
  const folder = stateFolder();
  cpSync(grown, folder, { recursive: true });
  return hostParts(folder);
}

function grow(): string {
  const folder = mkdtempSync(join(FOLDERS, 'town-'));
  const parts = openHostParts(folder, true);
  parts.random = luckOf(0);
  const { game } = new GameServer(parts);
  const town = game.realm(1);
  game.change(() => settle(town));
  for (const id of town.robotIds) game.player(id);
  parts.store.close();
  return folder;
}
