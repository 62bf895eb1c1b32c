/*
 * Checks that a group's power is that of its highest level, here the campaign's last, and that
 * `CreepLevelLO` goes on beyond it: fifty levels more ask over a tenth more.
 */
import { CreepLO } from '#client/config/lo/CreepLO';
import { HangUpLO } from '#client/config/lo/HangUpLO';
import { powerOf } from '#client/rules/party';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

test('enemies beyond the end of the campaign are stronger than its last ones', () => {
  const { code } = CreepLO.store.find(() => true)!;
  const last = HangUpLO.store.length;
  expect([powerOf([[code, last - 9], [code, last]]), powerOf([[code, last + 50]]) > 1.1 * powerOf([[code, last]])]).toEqual([
    HangUpLO.get(last)!.fightCapacity,
    true,
  ]);
});
