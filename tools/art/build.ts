import { writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import type { Manifest } from '#engine/assets/Manifest';
import { KIT } from '#content/art/ui/pieces';
import { Ledger } from '#tools/art/Ledger';
import { buildAtlas } from '#tools/art/pictures';

/** Makes every picture, model and sound that changed, and the manifest of all. */
export async function buildArt(folder = 'build/assets'): Promise<Manifest> {
  const ledger = await Ledger.open(folder, '.art.json');
  const kit = Object.entries(KIT).map(([name, make]) => [`resources/ui/kit/${name}`, make()] as [string, ReturnType<typeof make>]);
  const manifest: Manifest = {
    pictures: Object.fromEntries(await buildAtlas(ledger, 'resources/ui/kit', kit)),
    sounds: {},
    models: {},
  };
  await ledger.close();
  await writeFile(join(folder, 'manifest.json'), JSON.stringify(manifest));
  return manifest;
}

if (import.meta.url === pathToFileURL(process.argv[1] ?? '').href) {
  const started = performance.now();
  const { pictures, sounds, models } = await buildArt();
  const count = [pictures, sounds, models].map((list) => Object.keys(list).length);
  console.log(`${count[0]} pictures, ${count[1]} sounds, ${count[2]} models in ${((performance.now() - started) / 1000).toFixed(1)} s`);
}
