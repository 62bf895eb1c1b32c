import { MagicalModule } from '#client/module/magical/MagicalModule';
import { MagicalModuleEventType as Event } from '#client/module/magical/MagicalModuleEventType';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test, vi } from 'vitest';

const [CANDLE, OIL] = [54000001, 54000101];

beforeAll(loadContent);

test('a batch raises each event once, and only for what it changes', () => {
  const heard = vi.fn();
  for (const type of [Event.MagicalListUpdate, Event.HeroMagicalListUpdate, Event.MagicalItemListUpdate] as const) {
    MagicalModule.Ins.addListener(type, () => heard(Event[type]), test);
  }
  const told = (change: () => void): string[] => {
    heard.mockClear();
    change();
    return heard.mock.calls.flat();
  };
  const batch = (records: Parameters<MagicalModule['updateMagicalByList']>[0], clearFirst = false) =>
    told(() => MagicalModule.Ins.updateMagicalByList(records, clearFirst));
  const wearer = () => MagicalModule.Ins.getHeroMagicalList('fox').map(({ uuid }) => uuid);

  expect(batch(Array.from({ length: 50 }, (_, index) => ({ uuid: `a${index}`, code: CANDLE })))).toEqual(['MagicalListUpdate']);
  expect(batch([])).toEqual([]);
  expect(batch([{ uuid: 'oil', code: OIL, num: 3 }])).toEqual(['MagicalListUpdate', 'MagicalItemListUpdate']);
  expect(batch([{ uuid: 'a1', code: CANDLE, heroUuid: 'fox' }])).toEqual(['MagicalListUpdate', 'HeroMagicalListUpdate']);
  // The new one may be told before the old one.
  batch([{ uuid: 'a2', code: CANDLE, heroUuid: 'fox' }, { uuid: 'a1', code: CANDLE, heroUuid: '' }]);
  expect(wearer()).toEqual(['a2']);
  expect(batch([], true)).toEqual([]);
  expect([MagicalModule.Ins.uuid2MagicalMap.length, wearer()]).toEqual([0, []]);
});
