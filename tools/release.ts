import type { UpdateAsset } from '#client/core/hotUpdate/HotUpdateManifest';
import { buildContent, buildWeb } from '#tools/build';
import { zipSync } from 'fflate';
import { createHash } from 'node:crypto';
import { mkdir, readdir, readFile, rm, writeFile } from 'node:fs/promises';
import { dirname, join, relative } from 'node:path';
import { pathToFileURL } from 'node:url';
import { build } from 'vite';

type Files = Map<string, string | Uint8Array>;

/** Prefabs are many and small: those of a bundle travel together. */
const PREFAB = /^(assets\/\w+\/)(prefabs\/.+)$/;
const ARCHIVE = 'prefabs.zip';
/** An archive of the same files has the same bytes, whenever it is made. */
const mtime = new Date(2024, 0, 1);
/** Copies under names that a browser can keep for ever. An app has its files by their own names. */
const ONLY_FOR_BROWSERS = 'assets/ext-res/';
/** The first hours need none of these bundles: a small package leaves them on the host. */
const LATER_BUNDLES = [
  'activity',
  'canyon',
  'champion',
  'chat',
  'communityWelfare',
  'crystal_tower',
  'fishing',
  'friend',
  'friendPet',
  'guild',
  'guild_war',
  'handBook',
  'magical',
  'mail',
  'maze',
  'rank',
  'recharge',
  'season_arena',
  'toyMaker',
  'toyTransform',
  'trial_boss',
];

/**
 * Makes the built game the version that all apps update to, and fills the folder `app` with what a new app starts with
 * (a small one without the bundles that `src/exclude_bundle` lists).
 * `packageUrl` is where apps find the folder `update`. Other versions stay there: somebody may be fetching one.
 */
export async function release(version: string, packageUrl: string, buildDir = 'build'): Promise<void> {
  const game = await readGame(buildDir);
  game.set(`assets/version_${version}.json`, '{}');
  game.set(`src/exclude_bundle.${version}.json`, JSON.stringify(LATER_BUNDLES));
  const downloads = packPrefabs(game);
  const assets: Record<string, UpdateAsset> = {};
  for (const [name, content] of downloads) {
    const md5 = createHash('md5').update(content).digest('hex');
    assets[name] = { size: Buffer.byteLength(content), md5, path: `${version}/${name}`, ...(name.endsWith(ARCHIVE) && { compressed: true }) };
  }
  const smallAssets = Object.fromEntries(Object.entries(assets).filter(([name]) => !isLater(name)));
  const manifests: Files = new Map();
  for (const [kind, kindAssets] of [['', assets], ['_small', smallAssets]] as const) {
    const [project, about] = [`project${kind}_${version}.manifest`, `version${kind}_${version}.manifest`];
    const facts = { version, packageUrl, remoteManifestUrl: packageUrl + project, remoteVersionUrl: packageUrl + about };
    const [manifest, versionManifest] = [JSON.stringify({ ...facts, assets: kindAssets }), JSON.stringify(facts)];
    manifests.set(project, manifest).set(about, versionManifest);
    game.set(`src/project${kind}.manifest`, manifest).set(`src/version${kind}.manifest`, versionManifest);
  }

  await rm(join(buildDir, 'app'), { recursive: true, force: true });
  await writeFiles(join(buildDir, 'app'), game);
  await writeFiles(join(buildDir, 'update', version), downloads);
  // With the last one the host tells apps of it.
  await writeFiles(join(buildDir, 'update'), [...manifests, ['version.manifest', game.get('src/version.manifest')!]]);
}

function isLater(name: string): boolean {
  const [folder, bundle] = name.split('/');
  return folder === 'assets' && LATER_BUNDLES.includes(bundle!);
}

/** The page that an app opens first. */
export async function buildAppPage(buildDir = 'build'): Promise<void> {
  await build({
    configFile: false,
    publicDir: false,
    logLevel: 'warn',
    build: { outDir: join(buildDir, 'app'), emptyOutDir: false, assetsDir: 'src', rolldownOptions: { input: 'app.html' } },
  });
}

/** The files under the names by which the game asks for them. */
async function readGame(buildDir: string): Promise<Files> {
  const files: Files = new Map();
  for (const [part, place] of [['web', ''], ['assets', 'assets']] as const) {
    const folder = join(buildDir, part);
    for (const entry of await readdir(folder, { recursive: true, withFileTypes: true })) {
      const path = join(entry.parentPath, entry.name);
      const name = join(place, relative(folder, path)).replaceAll('\\', '/');
      if (entry.isFile() && !name.startsWith(ONLY_FOR_BROWSERS)) files.set(name, await readFile(path));
    }
  }
  return files;
}

function packPrefabs(game: Files): Files {
  const downloads: Files = new Map();
  const bundles = new Map<string, Record<string, Uint8Array>>();
  for (const [path, content] of game) {
    const [, bundle, name] = PREFAB.exec(path) ?? [];
    if (bundle && name) bundles.set(bundle, { ...bundles.get(bundle), [name]: content as Uint8Array });
    else downloads.set(path, content);
  }
  for (const [bundle, prefabs] of bundles) downloads.set(bundle + ARCHIVE, zipSync(prefabs, { mtime }));
  return downloads;
}

async function writeFiles(folder: string, files: Iterable<[string, string | Uint8Array]>): Promise<void> {
  for (const [name, content] of files) {
    const path = join(folder, name);
    await mkdir(dirname(path), { recursive: true });
    await writeFile(path, content);
  }
}

if (import.meta.url === pathToFileURL(process.argv[1] ?? '').href) {
  const [version, packageUrl] = process.argv.slice(2);
  if (version && packageUrl) {
    await Promise.all([buildContent(), buildWeb()]);
    await release(version, packageUrl);
    await buildAppPage();
  } else console.error('npx tsx tools/release.ts 15580 https://example.com/update/');
}
