import { prepareArt } from '#tools/art/build';
import { LateArt } from '#tools/art/LateArt';
import { buildTables } from '#tools/content/tables';
import { buildExternalAssets } from '#tools/externalAssets';
import { buildMaterials } from '#tools/materials';
import { buildPrefabs } from '#tools/prefabs';
import { pathToFileURL } from 'node:url';
import { build } from 'vite';

const FOLDER = 'build/assets';

/** Turns content into what the client loads, all but the pictures. */
async function prepareContent(more?: unknown): Promise<LateArt> {
  const [{ ledger }] = await Promise.all([prepareArt(FOLDER, more), buildTables(), buildPrefabs(), buildMaterials()]);
  return new LateArt(ledger, FOLDER, await buildExternalAssets(ledger, FOLDER));
}

/** Turns content into what the client loads, with the pictures that `more` names. */
export async function buildContent(more?: unknown): Promise<void> {
  await (await prepareContent(more)).finish(true);
}

export async function buildWeb(): Promise<void> {
  await build({ logLevel: 'warn' });
}

/** For `buildApart`: tells when the game can be played, then draws what is left, and first what it is asked for. */
async function serve(tell: (address: string) => void): Promise<void> {
  const [art] = await Promise.all([prepareContent(), buildWeb()]);
  // Nobody needs it when the game has ended, nor when all is drawn.
  process.once('disconnect', () => process.exit());
  process.on('message', (address: string) => void art.bring(address).then(() => tell(address)));
  tell('');
  await art.finish();
  process.disconnect();
}

if (import.meta.url === pathToFileURL(process.argv[1] ?? '').href) {
  if (process.argv.includes('--apart')) await serve((address) => process.send!(address));
  else await Promise.all([buildContent(), buildWeb()]);
}
