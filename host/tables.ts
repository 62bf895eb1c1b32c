import { hostTables } from '#client/config/hostTables';
import { mainTables } from '#client/config/lo/mainTables';
import { PreloadConfigParser } from '#client/config/PreloadConfigParser';
import { readTables } from '#client/config/TableFile';
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

/** Costs, unlocks and growth are the host's to check: it reads the very tables that the players get. */
export function loadTables(buildDir: string): void {
  const assets = join(buildDir, 'assets');
  const main = join(assets, 'resources/config/trunk/config.bin');
  if (!existsSync(main)) {
    console.warn('The tables are not built: nothing can be bought, and every feature is open');
    return;
  }
  PreloadConfigParser.parse(readFileSync(join(assets, 'login/config/trunk/preload_config.bin')));
  readTables(readFileSync(main), mainTables);
  readTables(readFileSync(join(buildDir, 'host/tables.bin')), hostTables);
}
