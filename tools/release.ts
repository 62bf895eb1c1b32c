import { createHash } from 'node:crypto';
import { mkdir, readdir, readFile, writeFile } from 'node:fs/promises';
import { dirname, join, relative } from 'node:path';
import { pathToFileURL } from 'node:url';
import { zipSync } from 'fflate';
import type { UpdateAsset } from '#client/core/hotUpdate/HotUpdateManifest';

type Files = Map<string, Uint8Array>;

/** An archive of the same files has the same bytes, whenever it is made. */
const mtime = new Date(2024, 0, 1);
/** Prefabs are many and small: those of a bundle travel together. */
const PREFAB = /^(assets\/\w+\/)(prefabs\/.+)$/;

/**
 * Makes the built game the version that all apps update to. `packageUrl` is where they find the folder `update` of the
 * build. Other versions stay: somebody may be fetching one.
 */
export async function release(version: string, packageUrl: string, build = 'build'): Promise<void> {
  const folder = join(build, 'update');
  const assets: Record<string, UpdateAsset> = {};
  const files = await readGame(build);
  const archives = packPrefabs(files);
  for (const [name, content] of [...files, ...archives]) {
    const path = `${version}/${name}`;
    await mkdir(dirname(join(folder, path)), { recursive: true });
    await writeFile(join(folder, path), content);
    const md5 = createHash('md5').update(content).digest('hex');
    assets[name] = { size: content.length, md5, path, ...(archives.has(name) && { compressed: true }) };
  }
  const names = { remoteManifestUrl: `project_${version}.manifest`, remoteVersionUrl: `version_${version}.manifest` };
  const about = { version, packageUrl, remoteManifestUrl: packageUrl + names.remoteManifestUrl, remoteVersionUrl: packageUrl + names.remoteVersionUrl };
  await writeFile(join(folder, names.remoteManifestUrl), JSON.stringify({ ...about, assets }));
  await writeFile(join(folder, names.remoteVersionUrl), JSON.stringify(about));
  // From now on the host tells apps of it.
  await writeFile(join(folder, 'version.manifest'), JSON.stringify(about));
}

/** The files under the names by which the game asks for them. */
async function readGame(build: string): Promise<Files> {
  const files: Files = new Map();
  for (const [part, place] of [['web', ''], ['assets', 'assets']] as const) {
    const entries = await readdir(join(build, part), { recursive: true, withFileTypes: true });
    for (const { parentPath, name } of entries.filter((entry) => entry.isFile())) {
      const path = join(parentPath, name);
      files.set(join(place, relative(join(build, part), path)).replaceAll('\\', '/'), await readFile(path));
    }
  }
  return files;
}

/** Takes them out of `files`. */
function packPrefabs(files: Files): Files {
  const bundles = new Map<string, Record<string, Uint8Array>>();
  for (const [path, content] of files) {
    const [, bundle, name] = PREFAB.exec(path) ?? [];
    if (!bundle || !name) continue;
    files.delete(path);
    const archive = `${bundle}prefabs.zip`;
    bundles.set(archive, { ...bundles.get(archive), [name]: content });
  }
  return new Map([...bundles].map(([archive, contents]) => [archive, zipSync(contents, { mtime })]));
}

if (import.meta.url === pathToFileURL(process.argv[1] ?? '').href) {
  const [version, packageUrl] = process.argv.slice(2);
  if (version && packageUrl) await release(version, packageUrl);
  else console.error('npx tsx tools/release.ts 15580 https://example.com/update/');
}
