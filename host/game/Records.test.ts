import { expect, onTestFinished, test, vi } from 'vitest';
import { Records } from '#host/game/Records';
import { Store } from '#host/store/Store';
import { stateFolder } from '#tests/hostParts';

type Purse = { gold: number };

/** Has room for so many writes. */
class SmallStore extends Store {
  room = Infinity;

  override write(key: string, value: unknown): void {
    if (this.room-- <= 0) throw new Error('the disk is full');
    super.write(key, value);
  }
}

test('what was undone was never there', () => {
  const records = new Records(new Store(stateFolder()));
  records.begin<Purse>('ann', { gold: 5 });
  records.save();
  records.get<Purse>('ann')!.gold = 1;
  records.begin<Purse>('bob', { gold: 4 });
  records.undo();
  expect([records.get('ann'), records.get('bob')]).toEqual([{ gold: 5 }, null]);
});

test.each([
  ['the host is killed', 0],
  ['the disk is full for a while', 1],
])('a gift between two players arrives wholly or not at all, wherever %s', (_what, later) => {
  const log = vi.spyOn(console, 'error').mockReturnValue();
  onTestFinished(() => log.mockRestore());
  for (let room = 0; room <= 3; room++) {
    const folder = stateFolder();
    const store = new SmallStore(folder);
    const records = new Records(store);
    const purseOf = (name: string) => records.get<Purse>(name)!;
    records.begin<Purse>('ann', { gold: 5 });
    records.begin<Purse>('bob', { gold: 0 });
    records.save();

    purseOf('ann').gold -= 5;
    purseOf('bob').gold += 5;
    store.room = room;
    if (room > 0) records.save();
    else {
      expect(() => records.save()).toThrow('full');
      records.undo();
    }
    store.room = Infinity;
    if (later) {
      purseOf('ann').gold += later;
      records.save();
    }

    const after = new Records(new Store(folder));
    const gold = ['ann', 'bob'].map((name) => after.get<Purse>(name)!.gold);
    expect(gold, `room for ${room}`).toEqual(room > 0 ? [later, 5] : [5 + later, 0]);
  }
});
