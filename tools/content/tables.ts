import type { Missing } from '#tools/content/configuration';
import { createHash } from 'node:crypto';
import { readdir, readFile, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';

/** Rows, columns and texts all come from here. */
const INPUTS = ['client', 'content', 'engine/prefab', 'host', 'tools/content'];

/** Builds the configuration of every zone, unless nothing has changed since the last time. */
export async function buildTables(folder = 'build/assets', inputFolders = INPUTS): Promise<Missing> {
  const stamp = join(folder, '.tables.json');
  const inputs = await digest(inputFolders);
  const last = JSON.parse(await readFile(stamp, 'utf8').catch(() => '{}')) as { inputs?: string; missing: Missing };
  if (last.inputs === inputs) return last.missing;
  const { writeConfiguration } = await import('#tools/content/configuration');
  const missing = await writeConfiguration(folder);
  await writeFile(stamp, JSON.stringify({ inputs, missing }));
  return missing;
}

async function digest(folders: readonly string[]): Promise<string> {
  const hash = createHash('sha1');
  for (const folder of folders) {
    const entries = await readdir(folder, { recursive: true, withFileTypes: true });
    const files = entries.filter((entry) => entry.isFile() && !entry.name.includes('.test.'));
    for (const file of files.map(({ parentPath, name }) => join(parentPath, name)).sort()) {
      hash.update(file).update(await readFile(file));
    }
  }
  return hash.digest('base64');
}

// `tsx tools/content/tables.ts kr` prints what screens and code say and nobody has translated into Korean yet;
// with `--tables`, what the rows say too.
if (import.meta.url === pathToFileURL(process.argv[1] ?? '').href) {
  const missing = await buildTables();
  const [language = '', option] = process.argv.slice(2);
  if (missing[language]) {
    const { code, prefab } = await (await import('#tools/content/texts')).collectTexts([]);
    const wanted = missing[language].filter((text) => option === '--tables' || code.has(text) || prefab.has(text));
    console.log(JSON.stringify(Object.fromEntries(wanted.map((text) => [text, ''])), null, 2));
  } else for (const [name, texts] of Object.entries(missing)) console.log(`${name}: ${texts.length} texts not translated`);
}
