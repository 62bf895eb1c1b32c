import { mainTables } from '#client/config/lo/mainTables';
import { languageTables, preloadTables } from '#client/config/PreloadConfigParser';
import { writeTables, type Tables } from '#client/config/TableFile';
import { tables } from '#content/tables/index';
import { DiskAssets } from '#engine/headless/DiskAssets';
import { PREFAB_SOURCES, readData, readPrefab } from '#tools/prefabs';
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const NEW_PICTURE = { width: 64, height: 64, file: 'new', density: 1 };
const TABLE_FILES: [RegExp, Tables][] = [
  [/\/preload_config\.bin$/, preloadTables],
  [/\/config(\.[\w-]+)?\.bin$/, mainTables],
];

/**
 * Prefabs and tables as they stand in the content right now: a test neither waits for a build nor sees an old one.
 * The last build serves the rest, and a picture that it doesn't know yet is a small square.
 */
export class ContentAssets extends DiskAssets {
  readonly #tableFiles = new Map<Tables, Uint8Array>();
  readonly #coming = new Set<Promise<unknown>>();

  constructor() {
    if (!existsSync('build/assets/manifest.json')) throw new Error('The pictures are not built yet: npx tsx tools/build.ts');
    super('build/assets');
    this.manifest.pictures = new Proxy(this.manifest.pictures, {
      has: (_known, path) => path !== '',
      get: (known, path: string) => known[path] ?? NEW_PICTURE,
    });
  }

  override async json(address: string): Promise<unknown> {
    if (address.endsWith('version.json')) return {};
    const source = join(PREFAB_SOURCES, address);
    if (existsSync(source)) return JSON.parse(readFileSync(source, 'utf8'));
    const read = { '.tsx': readPrefab, '.ts': readData };
    const type = (['.tsx', '.ts'] as const).find((ending) => existsSync(source.replace(/\.json$/, ending)));
    if (!type) return super.json(address);
    const reading: Promise<unknown> = read[type](address.replace(/\.json$/, ''));
    this.#coming.add(reading);
    // As data from a file, so that nobody relies on more.
    return JSON.parse(JSON.stringify(await reading.finally(() => this.#coming.delete(reading))));
  }

  override async bytes(address: string): Promise<Uint8Array> {
    const known = TABLE_FILES.find(([path]) => path.test(address))?.[1];
    if (known) return this.#tableFile(known);
    const translations = address.replace(/^.*\/lang_(\w+)\.bin$/, 'content/lang/$1.json');
    return existsSync(translations) ? languageFile(translations) : super.bytes(address);
  }

  /** Until all prefabs that were asked for have been read. */
  async arrived(): Promise<void> {
    while (this.#coming.size) await Promise.allSettled(this.#coming);
  }

  #tableFile(known: Tables): Uint8Array {
    let file = this.#tableFiles.get(known);
    if (!file) {
      file = writeTables(known, (table) => tables.filter((one) => one.table === table).flatMap(({ rows }) => rows));
      this.#tableFiles.set(known, file);
    }
    return file;
  }
}

function languageFile(translations: string): Uint8Array {
  const texts = Object.entries(JSON.parse(readFileSync(translations, 'utf8')) as Record<string, string>);
  return writeTables(languageTables, () => texts.map(([source, text]) => ({ source, text })));
}
