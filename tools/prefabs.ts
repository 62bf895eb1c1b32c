import type { PrefabNode } from '#prefab/vocabulary';
import { mkdir, readdir, readFile, rm, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { pathToFileURL } from 'node:url';

export const PREFAB_SOURCES = 'content/bundles';

/** Every prefab by the path that the game asks for. */
export const prefabPaths = (): Promise<string[]> => pathsOf('.tsx');

async function pathsOf(type: '.tsx' | '.ts'): Promise<string[]> {
  return (await sources(type)).map((file) => file.slice(0, -type.length));
}

async function sources(type: string): Promise<string[]> {
  const files = await readdir(PREFAB_SOURCES, { recursive: true });
  return files.filter((file) => file.endsWith(type)).map((file) => file.replaceAll('\\', '/'));
}

export const readPrefab = (path: string): Promise<PrefabNode> => made(`${path}.tsx`);
/** Data of another kind that is made by code, such as the looks of skills. */
export const readData = (path: string): Promise<object> => made(`${path}.ts`);

async function made<T>(file: string): Promise<T> {
  return ((await import(pathToFileURL(join(PREFAB_SOURCES, file)).href)) as { default: T }).default;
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
    ...(await pathsOf('.ts')).map(async (path) => write(`${path}.json`, JSON.stringify(await readData(path)))),
    ...(await sources('.json')).map(async (path) => write(path, await readFile(join(PREFAB_SOURCES, path), 'utf8'))),
  ]);
  return paths.length;
}
