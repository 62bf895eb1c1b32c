import { templateKey } from '#client/extension/i18n/i18n';
import type { TableRows } from '#content/tables/rows';
import { prefabPaths, readPrefab } from '#tools/prefabs';
import { readdir, readFile } from 'node:fs/promises';
import { join } from 'node:path';
import ts from 'typescript';

/** Chinese source texts by the language table that translates them. */
export type Texts = { code: Set<string>; config: Set<string>; prefab: Set<string> };

/** What stands between the things of a list is a text too. */
const CHINESE = /\p{Script=Han}|^[，、]$/u;
/** Who writes kana speaks to Japanese players, who need no translation. */
const KANA = /[\p{Script=Hiragana}\p{Script=Katakana}]/u;
/** What is only logged is never translated. */
const LOGS = /(^|\.)(log\w*|warn|error)$/i;
/** What describes the reported figures to analysts, what the host calls newcomers, and what has its words in each language. */
const NEVER_TRANSLATED = /(GameReportConfig|pageTexts|ZoneSettingItem)\.ts$|^host.game\b|^client.rules.town\b/;
/** The services speak to the player, too. */
const CODE = ['client', 'host'];

export async function collectTexts(tables: readonly TableRows[]): Promise<Texts> {
  const texts: Texts = { code: new Set(), config: new Set(), prefab: new Set() };
  const files = (await Promise.all(CODE.map(filesIn))).flat();
  const sources = files.filter((file) => file.endsWith('.ts') && !file.endsWith('.test.ts') && !NEVER_TRANSLATED.test(file));
  for (const file of sources) collectCode(file, await readFile(file, 'utf8'), texts.code);
  for (const text of await longTexts()) collectStrings(text.split('\n'), texts.code);
  for (const path of await prefabPaths()) collectStrings(await readPrefab(path), texts.prefab);
  for (const { table, rows } of tables) {
    const translated = new Set([...table.layout.matchAll(/(\w+):langText/g)].map(([, name]) => name!));
    for (const row of rows) {
      for (const [column, value] of Object.entries(row)) {
        if (translated.has(column)) collectStrings(value, texts.config);
        else collectStrings(unpacked(value), texts.code);
      }
    }
  }
  return texts;
}

/** Agreements and the like: the program looks them up line by line. */
async function longTexts(): Promise<string[]> {
  const files = await filesIn('content/bundles/userProto');
  const contents = files.map(async (file) => JSON.parse(await readFile(file, 'utf8')) as Record<string, string>);
  return (await Promise.all(contents)).flatMap((content) => Object.values(content));
}

async function filesIn(folder: string): Promise<string[]> {
  return (await readdir(folder, { recursive: true })).map((file) => join(folder, file));
}

/** Some text columns hold JSON; the program looks up the texts inside. */
function unpacked(value: unknown): unknown {
  return typeof value === 'string' && /^(\[|\{")/.test(value) ? JSON.parse(value) : value;
}

export function collectCode(file: string, source: string, texts: Set<string>): void {
  if (!CHINESE.test(source)) return;
  const visit = (node: ts.Node): void => {
    if (ts.isCallExpression(node) && LOGS.test(node.expression.getText())) return;
    if (ts.isStringLiteralLike(node)) collectStrings(node.text, texts);
    else if (ts.isTaggedTemplateExpression(node) && ts.isTemplateExpression(node.template)) {
      const { head, templateSpans } = node.template;
      collectStrings(templateKey([head.text, ...templateSpans.map(({ literal }) => literal.text)]), texts);
    }
    ts.forEachChild(node, visit);
  };
  visit(ts.createSourceFile(file, source, ts.ScriptTarget.Latest, true));
}

function collectStrings(value: unknown, texts: Set<string>): void {
  if (typeof value === 'string') {
    if (CHINESE.test(value) && !KANA.test(value)) texts.add(value);
  } else if (value && typeof value === 'object') {
    for (const inner of Object.values(value)) collectStrings(inner, texts);
  }
}
