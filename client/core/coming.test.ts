import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import '#client/screens';
import { findClass } from '#client/extension/basecore/RefDecorator';

function namesIn(file: string, entry: RegExp): string[] {
  return [...readFileSync(`client/${file}`, 'utf8').matchAll(entry)].map(([, name]) => name!);
}

test('what is reached by name is there, and only what is still to come has a stand-in type', () => {
  const files = (readdirSync('client', { recursive: true }) as string[]).filter((file) => file.endsWith('.ts') && file !== 'core/coming.ts');
  const there = files.flatMap((file) => namesIn(file, /^  interface ByName \{\n {4}(\w+): /gm));
  const coming = namesIn('core/coming.ts', /^ {4}(\w+): /gm);
  expect([there.length > 20, coming.length > 0]).toEqual([true, true]);
  expect(there.filter((name) => !findClass(name))).toEqual([]);
  expect(coming.filter((name) => findClass(name))).toEqual([]);
});
