/*
 * Writes rows to bytes with a table's own writeData and reads them back, so that both directions
 * are tested against each other. The tests cover the kinds of columns, reading within a budget,
 * deferred reading, and lookups while a second reading is under way. Each test declares its own
 * table class, because the rows are static state of that class.
 */
import { int, intList, intLists, json, langText, long, number, rewardList, string, vector } from '#client/config/columns';
import { ConfigParserOutVo } from '#client/config/ConfigParserOutVo';
import { ListTable, Table, type RowOf, type TableClass } from '#client/config/Table';
import { BinaryReader } from '#client/extension/stream/BinaryReader';
import { BinaryWriter } from '#client/extension/stream/BinaryWriter';
import { expect, test } from 'vitest';

/**
 * Writes the rows back to back without a count, so the tests pass the number of rows themselves.
 */
function readerOf<T extends TableClass>(table: T, rows: RowOf<T>[]): BinaryReader {
  const writer = new BinaryWriter();
  for (const row of rows) table.writeData(writer, row);
  const reader = new BinaryReader();
  reader.init(writer.finish());
  return reader;
}

test('every kind of column reads back what the content gave', () => {
  class HeroLO extends Table('code', {
    code: int,
    power: long,
    scale: number,
    icon: string,
    name: langText,
    skills: json<number[] | null>(),
    costs: rewardList,
    pos: vector,
    tags: intList,
    groups: intLists,
  }) {}
  const rows = [
    {
      code: -41000101,
      power: 2 ** 45,
      scale: 0.35,
      icon: 'a',
      name: '火狐',
      skills: [1, 2],
      costs: [[1, 2, 300] as const],
      pos: { x: 1.5, y: -2 },
      tags: [7, 8],
      groups: [[1], [], [2, 3]],
    },
    { code: 2, power: 0, scale: 1, pos: { x: 0, y: 0 } },
  ];
  // Count and remaining are both 2, so this one group completes the table and locks its store.
  HeroLO.parseGroup(readerOf(HeroLO, rows), 2, 2);
  const hero = HeroLO.get(-41000101)!;
  expect(hero).toMatchObject({ power: 2 ** 45, scale: 0.35, icon: 'a', name: '火狐', skills: [1, 2], pos: { x: 1.5, y: -2 } });
  expect([...hero.costs.entites]).toEqual([{ type: 1, code: 2, num: 300 }]);
  expect([...hero.tags!]).toEqual([7, 8]);
  // The empty inner list comes back as null, because a list of length 0 is read as null.
  expect(hero.groups!.map((group) => group && [...group])).toEqual([[1], null, [2, 3]]);
  expect(HeroLO.get(2)).toMatchObject({ icon: '', name: '', skills: null, tags: null, groups: null });
  expect(HeroLO.get(3)).toBeNull();
  expect(() => HeroLO.store.add(3, hero)).toThrow('read-only');
});

test('a table is read in groups that a budget pays for', () => {
  class FriendClearLO extends Table('id', { id: int, name: string, cost: int }) {}
  const reader = readerOf(FriendClearLO, [1, 2, 3, 4].map((id) => ({ id, cost: 10 * id })));
  const done = new ConfigParserOutVo();
  // A row weighs 1 + 3 + 1 = 5. A budget of 11 pays for ceil(11 / 5) = 3 rows, which cost 15.
  FriendClearLO.parse(reader, 11, 4, done);
  expect(done).toEqual({ doRow: 15, doCount: 3 });
  expect(FriendClearLO.get(3)!.cost).toBe(30);
  expect(FriendClearLO.get(4)).toBeNull();
  // The budget would again pay for three rows, but only one remains, so the cost is 5.
  FriendClearLO.parse(reader, 11, 1, done);
  expect(done).toEqual({ doRow: 5, doCount: 1 });
  expect(FriendClearLO.store.length).toBe(4);
});

test('a deferred table is read when somebody asks, and again after a restart', () => {
  class SubscribeMsgLO extends ListTable({ code: int }) {}
  SubscribeMsgLO.init(readerOf(SubscribeMsgLO, [{ code: 5 }, { code: 6 }]), 2, 2);
  expect(SubscribeMsgLO.get(0)!.code).toBe(5);
  expect(SubscribeMsgLO.get(2)).toBeNull();
  // The first reading was complete, so the next lookup fills a fresh store: the result is [7], not
  // [5, 6, 7].
  SubscribeMsgLO.init(readerOf(SubscribeMsgLO, [{ code: 7 }]), 1, 1);
  expect(SubscribeMsgLO.store.map((row) => row.code)).toEqual([7]);
});

test('rows that nobody has asked for yet answer while new ones are being read', () => {
  class NamingLO extends Table('id', { id: int }) {}
  NamingLO.init(readerOf(NamingLO, [{ id: 1 }]), 1, 1);
  const reader = readerOf(NamingLO, [{ id: 2 }, { id: 3 }]);
  // Row 1 is still unread bytes here; begin has to decode it first, or nothing could answer in the
  // meantime.
  NamingLO.begin();
  NamingLO.parseGroup(reader, 1, 2);
  expect([NamingLO.get(1)?.id, NamingLO.get(2)]).toEqual([1, null]);
  // The last group swaps the stores, and row 1 is gone.
  NamingLO.parseGroup(reader, 1, 1);
  expect([...NamingLO.store.getKeys()]).toEqual([2, 3]);
});
