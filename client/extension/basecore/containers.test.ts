import { Dictionary } from '#client/extension/basecore/Dictionary';
import { List } from '#client/extension/basecore/List';
import { SortType } from '#client/extension/basecore/SortType';
import { expect, test } from 'vitest';

function dictionary<V>(...entries: [string | number, V][]): Dictionary<string | number, V> {
  const filled = new Dictionary<string | number, V>();
  for (const [key, value] of entries) filled.add(key, value);
  return filled;
}

test('a dictionary keeps the order in which its keys came, numbers too', () => {
  const rows = dictionary([30, 'a'], [10, 'b'], [20, 'c']);
  rows.setValue(30, 'A');
  expect(rows.getKeys().cloneJsList()).toEqual([30, 10, 20]);
  expect(rows[30]).toBe('A');
  expect(rows.getValueByIndex(rows.length - 1)).toBe('c');

  rows.removeAt(0);
  rows.add(30, 'd');
  const seen: unknown[] = [];
  rows.foreach((key, value, position) => {
    seen.push([key, value, position]);
    return false;
  });
  expect(seen).toEqual([[10, 'b', 0], [20, 'c', 1], [30, 'd', 2]]);
});

test('keys may be called like members, and texts and numbers are the same key', () => {
  const parameters = dictionary<unknown>(['length', 5], ['add', null], ['constructor', 'c'], ['__proto__', 'p'], ['7', 'seven']);
  expect(parameters.getValues().cloneJsList()).toEqual([5, null, 'c', 'p', 'seven']);
  expect(parameters.length).toBe(5);
  expect([parameters.contains(7), parameters.getValue(7), parameters.contains('toString')]).toEqual([true, 'seven', false]);
  parameters.clear();
  expect(parameters.getKeys()).toHaveLength(0);
  parameters.add('again', 1);
  expect(parameters.getValue('again')).toBe(1);
});

test('entries may go while they are visited', () => {
  const timers = dictionary([1, 'a'], [2, 'b'], [3, 'c']);
  timers.foreach((key) => timers.remove(key));
  expect(timers.length).toBe(0);
});

test('the store of a table refuses changes', () => {
  const rows = dictionary([1, 'a']);
  const list = new List<number>().add(1);
  for (const container of [rows, list]) container.setReadonly(true);
  expect(() => rows.setValue(1, 'b')).toThrow('read-only');
  expect(() => rows.clear()).toThrow('read-only');
  expect(() => list.add(2)).toThrow(TypeError);
});

test('a list is an array with a few operations more', () => {
  const list = new List<number>().add(1).add(2);
  list.insert(0, 3);
  expect([list.length, list.get(0), list.removeAt(1), list.contains(1)]).toEqual([3, 3, 1, false]);
  list.remove(99);
  expect(list.filter((value) => value > 2)).toEqual([3]);
  expect(list.concat(new List<number>().add(7)).length).toBe(3);
  expect(new List<number>().getIndexByFunc(() => true)).toBe(-1);

  const single = List.fromValues([5]);
  expect([single.length, single.map((value) => value)]).toEqual([1, [5]]);
});

test('a list sorts by a field and leaves itself as it was', () => {
  const pets = List.fromValues([{ caught: 2 }, { caught: 3 }, { caught: 1 }]);
  expect(pets.SortBy(SortType.Lower, 'caught').map(({ caught }) => caught)).toEqual([3, 2, 1]);
  expect(pets.SortBy(SortType.Upper, 'caught')).toBeInstanceOf(List);
  expect(pets.get(0).caught).toBe(2);
});
