import { readdir, readFile } from 'node:fs/promises';
import { join } from 'node:path';
import ts from 'typescript';
import { templateKey } from '#client/core/i18n/i18n';
import type { TableRows } from '#tools/content/rows';
import { prefabPaths, readPrefab } from '#tools/prefabs';

/** Chinese source texts by the language table that translates them. */
export type Texts = { code: Set<string>; config: Set<string>; prefab: Set<string> };

const CHINESE = /\p{Script=Han}/u;
/** What is only logged is never translated. */
const LOGS = /(^|\.)(log\w*|warn|error)$/i;
/** Describes the figures that the game reports, for those who read them. */
const FOR_ANALYSTS = /GameReportConfig\.ts$/;

export async function collectTexts(tables: readonly TableRows[]): Promise<Texts> {
  const texts: Texts = { code: new Set(), config: new Set(), prefab: new Set() };
  const files = await readdir('client', { recursive: true });
  const sources = files.filter((file) => file.endsWith('.ts') && !file.endsWith('.test.ts') && !FOR_ANALYSTS.test(file));
  for (const file of sources) collectCode(file, await readFile(join('client', file), 'utf8'), texts.code);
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
    if (CHINESE.test(value)) texts.add(value);
  } else if (value && typeof value === 'object') {
    for (const inner of Object.values(value)) collectStrings(inner, texts);
  }
}
