import { pathToFileURL } from 'node:url';
import { build } from 'vite';
import { buildArt } from '#tools/art/build';
import { buildTables } from '#tools/content/tables';
import { buildExternalAssets } from '#tools/externalAssets';
import { buildMaterials } from '#tools/materials';
import { buildPrefabs } from '#tools/prefabs';

/** Turns content into what the client loads. */
export async function buildContent(): Promise<void> {
  await Promise.all([buildArt(), buildTables(), buildPrefabs(), buildMaterials()]);
  await buildExternalAssets();
}

export async function buildWeb(): Promise<void> {
  await build({ logLevel: 'warn' });
}

if (import.meta.url === pathToFileURL(process.argv[1] ?? '').href) {
  await Promise.all([buildContent(), buildWeb()]);
}
