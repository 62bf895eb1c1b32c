import { mkdir, readdir, readFile, rm, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { pathToFileURL } from 'node:url';
import type { PrefabNode } from '#prefab/vocabulary';

export const PREFAB_SOURCES = 'content/bundles';

/** Every prefab by the path that the game asks for. */
export async function prefabPaths(): Promise<string[]> {
  return (await sources('.tsx')).map((file) => file.slice(0, -'.tsx'.length));
}

async function sources(type: string): Promise<string[]> {
  const files = await readdir(PREFAB_SOURCES, { recursive: true });
  return files.filter((file) => file.endsWith(type)).map((file) => file.replaceAll('\\', '/'));
}

export async function readPrefab(path: string): Promise<PrefabNode> {
  const module = (await import(pathToFileURL(join(PREFAB_SOURCES, `${path}.tsx`)).href)) as { default: PrefabNode };
  return module.default;
}

/** Writes the prefabs as the plain data that the game loads. What is plain data already, such as long texts, goes along. */
export async function buildPrefabs(folder = 'build/assets'): Promise<number> {
  const paths = await prefabPaths();
  const bundles = new Set(paths.map((path) => path.split('/')[0]!));
  await Promise.all([...bundles].map((bundle) => rm(join(folder, bundle, 'prefabs'), { recursive: true, force: true })));
  const write = async (path: string, text: string): Promise<void> => {
    const file = join(folder, path);
    await mkdir(dirname(file), { recursive: true });
    await writeFile(file, text);
  };
  await Promise.all([
    ...paths.map(async (path) => write(`${path}.json`, JSON.stringify(await readPrefab(path)))),
    ...(await sources('.json')).map(async (path) => write(path, await readFile(join(PREFAB_SOURCES, path), 'utf8'))),
  ]);
  return paths.length;
}
