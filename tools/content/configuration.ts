/*
 * Turns the content tables into the binary files that the game loads, and the texts into language
 * files. The tables are serialized once and the same bytes are written for each zone; then every
 * language of the zone is translated from the one collection of texts. Whatever has no translation
 * is gathered on the way and returned, so a gap doesn't stop the writing.
 */
import { hostTables } from '#client/config/hostTables';
import { LangCodeLO } from '#client/config/LangCodeLO';
import { LangConfigLO } from '#client/config/LangConfigLO';
import { LangPrefabLO } from '#client/config/LangPrefabLO';
import { mainTables } from '#client/config/lo/mainTables';
import { languageTables, preloadTables } from '#client/config/PreloadConfigParser';
import type { TableClass } from '#client/config/Table';
import { writeTables } from '#client/config/TableFile';
import { tables } from '#content/tables/index';
import { languagesByFolder, readTranslations, type Translate } from '#tools/content/languages';
import { collectTexts, type Texts } from '#tools/content/texts';
import { mkdir, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';

/** The texts that each language lacks, by its short name. */
export type Missing = Record<string, string[]>;

/** Beside the files that players get: its own tables, and the texts of its pages. */
const HOST = '../host';

/** Writes the configuration, the pre-configuration and the language tables of every zone. */
export async function writeConfiguration(folder: string): Promise<Missing> {
  // Paths are relative to the folder and come without their ending. Those that begin with HOST
  // climb out of it: for a folder out/public, the host's tables land in out/host/tables.bin.
  const write = async (path: string, data: Uint8Array | string, kind = 'bin'): Promise<void> => {
    const file = join(folder, `${path}.${kind}`);
    await mkdir(dirname(file), { recursive: true });
    await writeFile(file, data);
  };
  await write(`${HOST}/tables`, writeTables(hostTables, rowsOf));
  const main = writeTables(mainTables, rowsOf);
  const preload = writeTables(preloadTables, rowsOf);
  const texts = await collectTexts(tables);
  // A text may occur in code, configuration and prefabs at once; the set makes it count once among
  // the missing.
  const all = new Set([...texts.code, ...texts.config, ...texts.prefab]);
  const missing: Missing = {};
  for (const { zoneFolder, languages } of languagesByFolder()) {
    await write(`resources/config/${zoneFolder}/config`, main);
    await write(`login/config/${zoneFolder}/preload_config`, preload);
    for (const { lanFile, abbr } of languages) {
      const translate = await readTranslations(abbr);
      await write(`login/config/${zoneFolder}/${lanFile}`, languageFile(texts, translate));
      const translated = [...all].map((text) => [text, translate(text)] as const);
      // A text whose translation is undefined leaves no key here, since JSON.stringify drops it.
      await write(`${HOST}/texts/${abbr}`, JSON.stringify(Object.fromEntries(translated)), 'json');
      missing[abbr] = translated.filter(([, text]) => !text).map(([source]) => source);
    }
  }
  return missing;
}

/**
 * Several entries may fill the same table; their rows are joined in the order of the entries. A
 * table without an entry comes out empty.
 */
function rowsOf(table: TableClass): object[] {
  return tables.filter((one) => one.table === table).flatMap(({ rows }) => rows);
}

function languageFile(texts: Texts, translate: Translate): Uint8Array {
  const sources = new Map<TableClass, Set<string>>([
    [LangCodeLO, texts.code],
    [LangConfigLO, texts.config],
    [LangPrefabLO, texts.prefab],
  ]);
  // Each language table must have its set of texts above, or spreading it would throw. Texts
  // without a translation, or with one equal to the source, get no row; the JSON for the host does
  // keep the equal ones.
  return writeTables(languageTables, (table) =>
    [...sources.get(table)!]
      .map((source) => ({ source, text: translate(source) }))
      .filter(({ source, text }) => text && text !== source));
}
