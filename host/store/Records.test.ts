import { Records } from '#host/store/Records';
import { Store } from '#host/store/Store';
import { stateFolder } from '#tests/hostParts';
import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import { beforeEach, expect, onTestFinished, test } from 'vitest';

type Purse = { gold: number };

let folder: string;
let store: Store;
let records: Records;

/** Another run of the host. */
function restart(): void {
  store?.close();
  store = new Store(folder);
  records = new Records(store);
}

beforeEach(() => {
  folder = stateFolder();
  restart();
  onTestFinished(() => store.close());
  records.change(() => {
    for (const name of ['cleo', 'ann', 'bob']) records.set('purses', name, { gold: 5 });
  });
});

const purses = () => records.all<Purse>('purses').map(({ gold }) => gold);

test.each([
  ['a request is refused', () => {
    throw new Error('refused');
  }],
  ['the disk is full', () => void store.get('PRAGMA max_page_count = 1')],
])('when %s, what it changed was never there', (_what, fail) => {
  expect(() => records.change(() => {
    records.get<Purse>('purses', 'ann')!.gold = 1;
    records.delete('purses', 'bob');
    records.set('purses', 'dan', { gold: 9, letter: 'x'.repeat(100_000) });
    expect([purses(), records.ids('purses')]).toEqual([[5, 1, 9], ['cleo', 'ann', 'dan']]);
    fail();
  })).toThrow(/refused|full/);
  expect([purses(), records.get('purses', 'dan')]).toEqual([[5, 5, 5], null]);
  restart();
  expect(purses()).toEqual([5, 5, 5]);
});

test('what was changed, deleted and added is there in the next run, in its old order', () => {
  records.change(() => {
    records.delete('purses', 'ann');
    records.set('purses', 'dan', { gold: 7 });
    records.get<Purse>('purses', 'cleo')!.gold = 6;
  });
  for (const run of ['this', 'the next']) {
    expect(purses(), run).toEqual([6, 5, 7]);
    restart();
  }
});

test('a number that no message could carry is refused before it is saved', () => {
  for (const gold of [NaN, Infinity, 2 ** 53]) {
    expect(() => records.change(() => records.set('purses', 'ann', { gold }))).toThrow(`purses/ann.gold would be ${gold}`);
  }
  expect(purses()).toEqual([5, 5, 5]);
});

test('a part is stored when it is first made, and gets the fields of later versions', () => {
  const draw = (lot: number) => records.change(() => records.part('player', 'Shop', () => ({ lot })));
  draw(3);
  restart();
  expect(draw(4)).toEqual({ lot: 3 });
  restart();
  expect(records.change(() => records.part('player', 'Shop', () => ({ lot: 5, seen: 0 })))).toEqual({ lot: 3, seen: 0 });
});

test('players for whom there is no room are read again when they come back', () => {
  const small = new Records(store, 30);
  const scores = [1, 2, 3, 4, 5];
  for (const score of scores) small.change(() => small.set(`player${score}`, 'diary', { score }));
  expect(scores.map((score) => small.change(() => small.get(`player${score}`, 'diary')))).toEqual(scores.map((score) => ({ score })));
});

test('asking for players who were never there takes no memory', () => {
  setFlagsFromString('--expose-gc');
  const collect = runInNewContext('gc') as () => void;
  const heap = (): number => {
    collect();
    return process.memoryUsage().heapUsed;
  };
  const before = heap();
  for (let id = 1; id <= 50_000; id++) records.get(`player/${id}`, 'Player');
  expect(heap() - before).toBeLessThan(3e6);
});
