import { createHash } from 'node:crypto';
import { existsSync } from 'node:fs';
import { copyFile, mkdir, readdir, readFile, rm, writeFile } from 'node:fs/promises';
import { dirname, extname, join } from 'node:path';
import { isExternal } from '#client/extension/resource/externalPaths';

/**
 * Files outside the bundles get a digest of their content in their name, so that browsers may keep them for ever.
 * `version.json` leads from the plain path to that name.
 */
export async function buildExternalAssets(folder = 'build/assets'): Promise<void> {
  const target = join(folder, 'ext-res');
  const paths = (await filesBelow(folder)).filter(isExternal).sort();
  const hashed = await Promise.all(paths.map(async (path) => [path, await copyHashed(folder, target, path)] as const));
  await mkdir(target, { recursive: true });
  await writeFile(join(target, 'version.json'), JSON.stringify(Object.fromEntries(hashed)));
  const kept = new Set([...hashed.map(([, name]) => name), 'version.json']);
  const gone = (await filesBelow(target)).filter((name) => !kept.has(name));
  await Promise.all(gone.map((name) => rm(join(target, name))));
}

/** Folders have no dot in their name. */
async function filesBelow(folder: string): Promise<string[]> {
  const paths = await readdir(folder, { recursive: true });
  return paths.filter((path) => extname(path)).map((path) => path.replaceAll('\\', '/'));
}

async function copyHashed(folder: string, target: string, path: string): Promise<string> {
  const digest = createHash('sha1').update(await readFile(join(folder, path))).digest('hex').slice(0, 5);
  const name = path.replace(/(\.\w+)?$/, `_${digest}$1`);
  const file = join(target, name);
  if (!existsSync(file)) {
    await mkdir(dirname(file), { recursive: true });
    await copyFile(join(folder, path), file);
  }
  return name;
}
