import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import ts from 'typescript';
import { expect, test } from 'vitest';

const TABLES = 'content/tables';
/** Gaps, weekdays, names, and words that only look like numbers. */
const NO_NUMBERS = /周[一二三四五六]|星期[一二三四五六]|\{0\}|半夜|第二天|「.*?」|两(边|下|个世界)|万能/g;
const NUMBER = /[\d二两三四五六七八九十百千万半]/;

/** What is typed into the help pages of a file, with the place of each line that names a number. */
function typedNumbers(file: string): string[] {
  const source = ts.createSourceFile(file, readFileSync(file, 'utf8'), ts.ScriptTarget.Latest, true);
  const found: string[] = [];
  const visit = (node: ts.Node, isHelp: boolean): void => {
    const isPage = isHelp || ((ts.isPropertyAssignment(node) || ts.isVariableDeclaration(node)) && /^(help|pages|earns)$/i.test(node.name.getText()));
    const isText = ts.isStringLiteralLike(node) || ts.isTemplateHead(node) || ts.isTemplateMiddleOrTemplateTail(node);
    if (isPage && isText && /\p{Script=Han}/u.test(node.text) && NUMBER.test(node.text.replace(NO_NUMBERS, ''))) {
      found.push(`${file}:${source.getLineAndCharacterOfPosition(node.getStart()).line + 1} ${node.text}`);
    }
    ts.forEachChild(node, (child) => visit(child, isPage));
  };
  visit(source, false);
  return found;
}

test('every number on a help page comes from the table or the rule that the game goes by', () => {
  const files = readdirSync(TABLES, { recursive: true }).map(String).filter((file) => /^(activity|player)\/.*(?<!\.test)\.ts$/.test(file));
  expect(files.flatMap((file) => typedNumbers(join(TABLES, file)))).toEqual([]);
});
