import { mkdir, readdir, rm, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { pathToFileURL } from 'node:url';
import type { PrefabNode } from '#prefab/vocabulary';

export const PREFAB_SOURCES = 'content/bundles';

/** Every prefab by the path that the game asks for. */
export async function prefabPaths(): Promise<string[]> {
  const files = await readdir(PREFAB_SOURCES, { recursive: true });
  return files.filter((file) => file.endsWith('.tsx')).map((file) => file.replaceAll('\\', '/').slice(0, -'.tsx'.length));
}

export async function readPrefab(path: string): Promise<PrefabNode> {
  const module = (await import(pathToFileURL(join(PREFAB_SOURCES, `${path}.tsx`)).href)) as { default: PrefabNode };
  return module.default;
}

/** Writes the prefabs as the plain data that the game loads. */
export async function buildPrefabs(folder = 'build/assets'): Promise<number> {
  const paths = await prefabPaths();
  const bundles = new Set(paths.map((path) => path.split('/')[0]!));
  await Promise.all([...bundles].map((bundle) => rm(join(folder, bundle, 'prefabs'), { recursive: true, force: true })));
  await Promise.all(
    paths.map(async (path) => {
      const file = join(folder, `${path}.json`);
      await mkdir(dirname(file), { recursive: true });
      await writeFile(file, JSON.stringify(await readPrefab(path)));
    }),
  );
  return paths.length;
}
