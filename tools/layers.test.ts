/*
 * Runs the layer check on a small throwaway tree, so that each expected line comes from a file
 * written here. The tree begins with allowed imports and must give no findings; then three files
 * break one rule each. The rules themselves come from the working directory, not from the tree.
 */
import { checkLayers } from '#tools/layers';
import { cpSync, mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { afterAll, expect, test } from 'vitest';

const root = mkdtempSync(join(tmpdir(), 'layers-'));
afterAll(() => rmSync(root, { recursive: true }));

function write(file: string, text: string): void {
  mkdirSync(dirname(join(root, file)), { recursive: true });
  writeFileSync(join(root, file), text);
}

test('a forbidden import is found, an allowed one is not', async () => {
  // `checkLayers` reads `tsconfig.json` below the root it is given, so the tree needs its own
  // copy.
  for (const file of ['package.json', 'tsconfig.json']) cpSync(file, join(root, file));
  write('engine/Node.ts', 'export class Node {}');
  write('client/module/bag/BagView.ts', "import { Node } from '#engine/Node'; export const view = new Node();");
  write('client/rules/costs.ts', 'export const cost = 1;');
  expect(await checkLayers(root, ['engine', 'client'])).toEqual([]);
  // Overwrites the harmless `costs.ts`: a file under `client/rules` now imports the engine.
  write('client/rules/costs.ts', "import { Node } from '#engine/Node'; export const cost = new Node();");
  write('client/core/Start.ts', "import { view } from '#client/module/bag/BagView'; export const start = view;");
  write('client/start.ts', "import '#client/module/bag/BagView';");
  // Sorted, so the order in which findings are reported doesn't matter.
  expect((await checkLayers(root, ['engine', 'client'])).sort()).toEqual([
    'framework-reaches-features-by-name: client/core/Start.ts → client/module/bag/BagView.ts',
    'pure-stays-pure: client/rules/costs.ts → engine/Node.ts',
    'start-screen-waits-for: client/module/bag/BagView.ts',
  ]);
});
