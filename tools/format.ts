/** Brings the code into one shape; with `--check` it only says which files aren't as they should be. */
import { createFromBuffer } from '@dprint/formatter';
import { getPath } from '@dprint/typescript';
import { execFileSync } from 'node:child_process';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';

const formatter = createFromBuffer(readFileSync(getPath()));
formatter.setConfig({ lineWidth: 160, indentWidth: 2 }, {
  quoteStyle: 'preferSingle',
  'jsx.quoteStyle': 'preferDouble',
  quoteProps: 'preserve',
  trailingCommas: 'onlyMultiLine',
  'arrowFunction.useParentheses': 'force',
  'constructorType.spaceAfterNewKeyword': true,
  'constructSignature.spaceAfterNewKeyword': true,
  // What hangs stays: a call's last function, a picture's parts.
  'arguments.preferHanging': 'always',
  'unionAndIntersectionType.operatorPosition': 'nextLine',
  'arrayExpression.preferHanging': 'always',
  // Whoever writes decides.
  useBraces: 'maintain',
  singleBodyPosition: 'maintain',
  operatorPosition: 'maintain',
  'conditionalExpression.operatorPosition': 'nextLine',
  'module.sortImportDeclarations': 'caseInsensitive',
  'module.sortExportDeclarations': 'maintain',
  'importDeclaration.sortNamedImports': 'maintain',
  'exportDeclaration.sortNamedExports': 'maintain',
});

/** Drawings and tables are set by hand, as many to a line as belong together. */
const HAND_SET = ['content/art', 'content/tables'];

const isCheck = process.argv.includes('--check');
const listed = ['ls-files', '-z', '--cached', '--others', '--exclude-standard', '--deduplicate', '*.ts', '*.tsx', ...HAND_SET.map((folder) => `:!${folder}`)];
const files = execFileSync('git', listed, { encoding: 'utf8', maxBuffer: 2 ** 26 }).split('\0').filter((file) => file && existsSync(file));
for (const filePath of files) {
  const fileText = readFileSync(filePath, 'utf8');
  const formatted = formatter.formatText({ filePath, fileText });
  if (formatted === fileText) continue;
  if (!isCheck) writeFileSync(filePath, formatted);
  else process.exitCode = 1;
  console.log(filePath);
}
if (process.exitCode) console.log('npm run format brings them into shape');
