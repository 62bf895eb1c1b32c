/*
 * Checks how entries of a server's reply are booked, compared and listed, with one invented kind
 * of entity whose whole stock is the number `owned`. StoneParser changes that number and
 * StoneLoader reads it, so booking and the comparison of costs meet in one place. Both are
 * registered while the module loads, before a test runs, and `owned` goes back to 3 before each
 * test.
 */
import { RewardList } from '#client/config/RewardList';
import { BaseEntityDataLoader } from '#client/core/entity/BaseEntityDataLoader';
import { BaseEntityParser, type ServerEntry } from '#client/core/entity/BaseEntityParser';
import { EntityDataLoader, RegisterEntityLoader } from '#client/core/entity/EntityDataLoader';
import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import { ServerRewardList } from '#client/core/entity/ServerRewardList';
import { List } from '#client/extension/basecore/List';
import { beforeEach, expect, test } from 'vitest';

const STONE = 901;
/**
 * Must stay without a loader, as the tests ask for it to see what a kind without a class gives.
 */
const UNKNOWN = 902;
let owned = 0;
beforeEach(() => {
  owned = 3;
});

@RegisterEntityLoader(STONE)
class StoneLoader extends BaseEntityDataLoader {
  override get hasNum(): number {
    return owned;
  }
  /**
   * The level is the length of the id, so 'abc' gives 3.
   */
  protected override findOwned(uuid: string): { level: number } {
    return { level: uuid.length };
  }
}

class StoneParser extends BaseEntityParser {
  protected override addReward({ num = 0 }: ServerEntry): void {
    owned += num;
  }
  protected override takeCost({ num = 0 }: ServerEntry): void {
    owned -= num;
  }
}

EntityDataParser.registerConfig(STONE, StoneParser);

const stones = (...counts: (number | undefined)[]) => List.fromValues(counts.map((num) => ({ type: STONE, code: 1, num }) as never));

test('a reply is booked once, entry by entry', () => {
  // 3 owned, 5 and 5 added, 2 taken: 11.
  EntityDataParser.Ins.handleClientRewardAndCost({ items: stones(5, 5) }, { items: stones(2) }, false);
  expect(owned).toBe(11);
  // An empty list and a null side change nothing, so only the last cost counts: 11 - 1 = 10.
  EntityDataParser.Ins.handleClientRewardAndCost({ items: stones() }, null);
  EntityDataParser.Ins.handleClientRewardAndCost(null, { items: stones(1) });
  expect(owned).toBe(10);
});

test('rewards that two lists share count once', () => {
  const reply = EntityDataParser.Ins.getRewardFromSClientReward({ items: stones(4, undefined) });
  expect(reply.rewardList.entites.map(({ num }) => num)).toEqual([4, 0]);
  const swept = new ServerRewardList();
  // Both lists now hold the same parser objects, and each books once: 3 + 4 = 7, not 11. The entry
  // without a number adds 0.
  for (const parser of reply.parsers) swept.addParser(parser);
  swept.handleClientReward();
  reply.handleClientReward();
  expect(owned).toBe(7);
});

test('costs are compared with what is owned', () => {
  const loader = EntityDataLoader.Ins;
  // Exactly as much as is owned is enough; one entry beyond it, here 4 of 3, fails the whole list.
  expect([loader.checkEnough([]), loader.checkEnough([[STONE, 1, 3]]), loader.checkEnough([[STONE, 1, 2], [STONE, 1, 4]])])
    .toEqual([true, true, false]);
  expect(loader.checkEnough([[UNKNOWN, 1, 1]])).toBe(false);
  expect(new RewardList(List.fromValues([{ type: STONE, code: 1, num: 4 }])).checkEnough()).toBe(false);
});

test('an owned thing is found by its id, and a kind without a class is still listed', () => {
  const loader = EntityDataLoader.Ins;
  expect(loader.getDataLoader({ type: STONE, code: 1, uuid: 'abc' })).toMatchObject({ level: 3, num: 0 });
  // Data that come with the reference win over the search by id: level 9, not 3.
  expect(loader.getDataLoader({ type: STONE, code: 1, uuid: 'abc', originData: { level: 9 } })!.level).toBe(9);
  expect(loader.getDataLoaderByTypeCode(UNKNOWN, 1)).toBeNull();

  const shown = loader.getRewardList([{ type: UNKNOWN, code: 7, num: 2 }, { type: STONE, code: 1, num: 1 }]);
  shown.clone().entites.removeAt(0);
  expect(shown.entites.map(({ entity }) => entity)).toMatchObject([{ code: 7, num: 2 }, { code: 1, num: 1 }]);
  expect(shown.entites.get(1)).toBeInstanceOf(StoneLoader);
});
