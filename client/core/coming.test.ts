import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import '#client/screens';
import { findClass } from '#client/extension/basecore/RefDecorator';

test('what is reached by name is there, and only what is still to come has a stand-in type', () => {
  const [there, coming] = ['build/names.d.ts', 'client/core/coming.ts'].map((file) =>
    [...readFileSync(file, 'utf8').matchAll(/^ {4}(\w+): /gm)].map(([, name]) => name!)
  );
  expect([there!.length > 20, coming!.length > 0]).toEqual([true, true]);
  expect(there!.filter((name) => !findClass(name))).toEqual([]);
  expect(coming!.filter((name) => findClass(name))).toEqual([]);
});
