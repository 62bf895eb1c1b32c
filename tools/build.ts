import { pathToFileURL } from 'node:url';
import { build } from 'vite';
import { prepareArt } from '#tools/art/build';
import { LateArt } from '#tools/art/LateArt';
import { buildTables } from '#tools/content/tables';
import { buildExternalAssets } from '#tools/externalAssets';
import { buildMaterials } from '#tools/materials';
import { buildPrefabs } from '#tools/prefabs';

const FOLDER = 'build/assets';

/** Turns content into what the client loads, all but the pictures. */
export async function prepareContent(): Promise<LateArt> {
  const [{ ledger }] = await Promise.all([prepareArt(FOLDER), buildTables(), buildPrefabs(), buildMaterials()]);
  return new LateArt(ledger, FOLDER, await buildExternalAssets(ledger, FOLDER));
}

/** Turns content into what the client loads. */
export async function buildContent(): Promise<void> {
  await (await prepareContent()).finish(true);
}

export async function buildWeb(): Promise<void> {
  await build({ logLevel: 'warn' });
}

if (import.meta.url === pathToFileURL(process.argv[1] ?? '').href) {
  await Promise.all([buildContent(), buildWeb()]);
}
