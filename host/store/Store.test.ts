import { readdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { beforeEach, expect, test } from 'vitest';
import { Store } from '#host/store/Store';
import { stateFolder } from '#tests/hostParts';

let folder: string;
let store: Store;

beforeEach(() => {
  folder = stateFolder();
  store = new Store(join(folder, 'state'));
});

test('another run reads what was written, under keys of any letters', () => {
  const names = ['1767', 'Ann', 'ann', '小明', '..', '../../escape', 'a b%41'];
  for (const name of names) store.write(`players/1/${name.replaceAll('/', '|')}`, { name });

  const later = new Store(join(folder, 'state'));
  for (const name of names) expect(later.read(`players/1/${name.replaceAll('/', '|')}`)).toEqual({ name });
  expect(later.keys('players/1').sort()).toEqual(names.map((name) => name.replaceAll('/', '|')).sort());
  expect(readdirSync(folder)).toEqual(['state']);

  later.remove('players/1/Ann');
  expect(later.read('players/1/Ann')).toBeNull();
  expect(later.read('players/1/ann')).toEqual({ name: 'ann' });
});

test('a write that was cut off leaves the old value, a damaged file is never taken for a new player', () => {
  store.write('players/1/a', { gold: 5 });
  writeFileSync(join(folder, 'state/players/1/a.json.draft'), '{"gol');
  expect(store.read('players/1/a')).toEqual({ gold: 5 });
  expect(store.keys('players/1')).toEqual(['a']);

  writeFileSync(join(folder, 'state/players/1/a.json'), '{"gol');
  expect(() => store.read('players/1/a')).toThrow('damaged');
});
