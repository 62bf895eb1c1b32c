import { isExternal } from '#client/extension/resource/externalPaths';
import type { Ledger } from '#tools/art/Ledger';
import { createHash } from 'node:crypto';
import { existsSync } from 'node:fs';
import { copyFile, mkdir, readdir, readFile, rm, writeFile } from 'node:fs/promises';
import { dirname, extname, join } from 'node:path';

/**
 * Files outside the bundles get a digest of their content in their name, so that browsers may keep them for ever.
 * `version.json` leads from the plain path to that name. What is still to be drawn is named by its recipe.
 */
export async function buildExternalAssets(ledger: Ledger, folder = 'build/assets'): Promise<Record<string, string>> {
  const target = join(folder, 'ext-res');
  const paths = [...new Set([...(await filesBelow(folder)), ...ledger.late])].filter(isExternal).sort();
  const names = Object.fromEntries(
    await Promise.all(
      paths.map(async (path) => {
        const name = hashed(path, ledger.digest(path) ?? (await readFile(join(folder, path))));
        await copyExternal(folder, path, name);
        return [path, name] as const;
      }),
    ),
  );
  await mkdir(target, { recursive: true });
  await writeFile(join(target, 'version.json'), JSON.stringify(names));
  const kept = new Set([...Object.values(names), 'version.json']);
  const gone = (await filesBelow(target)).filter((name) => !kept.has(name));
  await Promise.all(gone.map((name) => rm(join(target, name))));
  return names;
}

/** Folders have no dot in their name. */
async function filesBelow(folder: string): Promise<string[]> {
  const paths = await readdir(folder, { recursive: true });
  return paths.filter((path) => extname(path)).map((path) => path.replaceAll('\\', '/'));
}

function hashed(path: string, content: Buffer | string): string {
  const digest = createHash('sha1').update(content).digest('hex').slice(0, 5);
  return path.replace(/(\.\w+)?$/, `_${digest}$1`);
}

/** Does nothing for a file that isn't there yet. */
export async function copyExternal(folder: string, path: string, name: string): Promise<void> {
  const file = join(folder, 'ext-res', name);
  if (existsSync(file) || !existsSync(join(folder, path))) return;
  await mkdir(dirname(file), { recursive: true });
  await copyFile(join(folder, path), file);
}
