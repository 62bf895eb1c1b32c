/*
 * Exercises the store and the ranking board on a real SQLite file. Before a test, a store is
 * opened in the folder that stateFolder gives, and both are shared through module variables. An
 * open store locks its file, so a test must close it before another can open there.
 */
import { Board } from '#host/store/Board';
import { Store, StoreIsInUse } from '#host/store/Store';
import { stateFolder } from '#tests/hostParts';
import fs, { rmSync, statSync, writeFileSync } from 'node:fs';
import { syncBuiltinESMExports } from 'node:module';
import { join } from 'node:path';
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';

let folder: string;
let store: Store;

const open = () => {
  const opened = new Store(folder);
  // A test may also close its store itself: a second close returns at once.
  onTestFinished(() => opened.close());
  return opened;
};

beforeEach(() => {
  folder = stateFolder();
  store = open();
});

test('another run reads what was written; others on the machine do not', () => {
  for (const name of ['小明', 'Ann', 'ann']) store.write('accounts', name, { name });
  store.putText('accounts', 'Ann', null);
  expect(() => new Store(folder)).toThrow(StoreIsInUse);
  expect(statSync(join(folder, 'players.sqlite')).mode & 0o777).toBe(0o600);
  store.close();
  const later = open();
  expect([later.read('accounts', 'Ann'), later.texts('accounts').map(({ id }) => id)]).toEqual([null, ['小明', 'ann']]);
});

test('a full disk undoes the whole step, also when somebody makes light of it, and later there is room again', () => {
  store.write('purses', 'ann', 5);
  // SQLite doesn't go below the pages already in use, so the file merely can't grow: ann's 0 still
  // fits, bob's million characters don't.
  store.get('PRAGMA max_page_count = 1');
  expect(() => store.transaction(() => {
    store.write('purses', 'ann', 0);
    // The inner expect swallows the error, so the step goes on as if nothing had failed.
    expect(() => store.write('purses', 'bob', 'x'.repeat(1e6))).toThrow('full');
    // With the transaction already ended by SQLite, this write would be kept on its own; the store
    // refuses it instead.
    store.write('purses', 'cleo', 5);
  })).toThrow();
  store.get('PRAGMA max_page_count = 1000000');
  expect([store.read('purses', 'ann'), store.read('purses', 'cleo')]).toEqual([5, null]);
  store.write('purses', 'ann', 6);
  expect(store.read('purses', 'ann')).toBe(6);
});

test('a damaged file begins no new game, and the message says what helps', () => {
  store.close();
  const file = join(folder, 'players.sqlite');
  writeFileSync(file, 'x'.repeat(5000));
  expect(() => new Store(folder)).toThrow('Put a copy in its place');
  rmSync(file);
  // Changes without their main file: the constructor has to notice before it creates an empty one.
  writeFileSync(`${file}-wal`, 'the newest changes');
  expect(() => new Store(folder)).toThrow('Put a copy in its place');
});

test('a folder that the host may not write to is named', () => {
  store.close();
  // The administrator, who may run this, is never refused.
  vi.spyOn(fs, 'accessSync').mockImplementation(() => {
    throw new Error('EACCES');
  });
  // Named imports of accessSync see the replaced function only after this call, and the restored
  // one only after the next.
  syncBuiltinESMExports();
  expect(() => new Store(folder)).toThrow(`${folder} can't be written to`);
  vi.mocked(fs.accessSync).mockRestore();
  syncBuiltinESMExports();
  open();
});

test('a board knows the best, and among equals the one who came first', () => {
  let time = 0;
  const board = new Board(store, 'tower', () => ++time);
  for (const [member, score] of [[1, 50], [2, 70], [3, 50], [4, 10]] as const) board.set(member, score);
  // Repeating a score must not cost member 1 the lead over member 3, who also has 50.
  board.set(1, 50);
  board.set(4, 80);
  expect(board.top(3)).toMatchObject([{ member: 4, score: 80 }, { member: 2 }, { member: 1 }]);
  expect([1, 3, 5].map((member) => board.placeOf(member))).toEqual([3, 4, null]);
  board.remove(4);
  expect([board.placeOf(1), new Board(store, 'arena', () => 0).top()]).toEqual([2, []]);
});
