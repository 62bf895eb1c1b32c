import { expect, test } from 'vitest';
import { Records } from '#host/game/Records';
import { Store } from '#host/store/Store';
import { stateFolder } from '#tests/hostParts';

type Purse = { gold: number };

/** Is killed before its nth write. */
class MortalStore extends Store {
  left = Infinity;

  override write(key: string, value: unknown): void {
    if (this.left-- <= 0) throw new Error('killed');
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

test('a gift between two players arrives wholly or not at all, wherever the host is killed', () => {
  for (let writes = 0; writes <= 3; writes++) {
    const folder = stateFolder();
    const store = new MortalStore(folder);
    const records = new Records(store);
    records.begin<Purse>('ann', { gold: 5 });
    records.begin<Purse>('bob', { gold: 0 });
    records.save();

    records.get<Purse>('ann')!.gold -= 5;
    records.get<Purse>('bob')!.gold += 5;
    store.left = writes;
    const save = () => records.save();
    if (writes < 3) expect(save).toThrow('killed');
    else save();

    const later = new Records(new Store(folder));
    const gold = [later.get<Purse>('ann')!.gold, later.get<Purse>('bob')!.gold];
    expect(gold).toEqual(writes > 0 ? [0, 5] : [5, 0]);
  }
});
