/*
 * Opens crystals through the bag and spends their stars on the targets of the tower. `enter` sets
 * the risk layer and the crystals in the bag, and its helpers read or set the stars directly, so
 * that a test of targets needn't open crystals first.
 */
import { ItemLO } from '#client/config/lo/ItemLO';
import * as BagProto from '#client/proxy/proto/BagProto';
import * as Proto from '#client/proxy/proto/CrystalTowerProto';
import { EPropertyType_Property_Enum as Currency } from '#client/proxy/proto/PropertyProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { ITEM } from '#content/tables/items/codes';
import { grant, itemsOf } from '#host/game/booking';
import { annPlays } from '#tests/annPlays';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

async function enter(crystals: readonly [code: number, num: number][], riskLayer = 20) {
  const played = await annPlays(riskLayer);
  const { server, player, ann } = played;
  server.game.change(() => grant(player, crystals.map(([code, num]) => [3, code, num] as const)));
  return {
    ...played,
    // `money` is a list that starts at 0 while currencies count from 1, hence the - 1.
    stars: () => player.state.money[Currency.EPropertyTypeCrystalTower - 1]!,
    give: (stars: number) => server.game.change(() => void (player.state.money[Currency.EPropertyTypeCrystalTower - 1] = stars)),
    open: (code: number, num: number) => ann.ask(new BagProto.UsePropBySort_Bag_C2S({ code, num }), BagProto.UsePropBySortR_Bag_S2C),
    claim: (target: number) => ann.ask(new Proto.ClaimTarget_CrystalTower_C2S({ target }), Proto.ClaimTargetR_CrystalTower_S2C),
  };
}

test('a crystal gives its stars, and one of the things that its item shows', async () => {
  const [green] = ITEM.crystals as [number];
  const { open, stars, player } = await enter([[green, 11]]);
  const { clientReward, clientCost } = await open(green, 10);
  // The stars are added behind the drawn things, so reversing the list brings them to the front.
  const [points, ...things] = [...clientReward.items].reverse();
  // Ten crystals of 10 points give 100 stars, and one of the eleven is left.
  expect([stars(), points!.num, [...clientCost.items][0]!.num, itemsOf(player)[green]]).toEqual([100, 100, 10, 1]);
  const shown = ItemLO.get(green)!.rewardsShow!;
  for (const { type, code, num } of things) {
    // Each crystal draws a whole portion. If the item shows 5 of a thing, ten crystals can give 5,
    // 10 and so on up to 50, but not 7 or 55.
    const each = shown.find((chance) => chance[0] === type && chance[1] === code)![2];
    expect([num % each, num <= 10 * each]).toEqual([0, true]);
  }
  expect((await open(green, 2)).err).toBe(ErrorCode.NotEnough);
});

test('crystals stay shut until the tower is open', async () => {
  const { open, stars } = await enter([[ITEM.crystals[0]!, 1]], 5);
  expect([(await open(ITEM.crystals[0]!, 1)).err, stars()]).toEqual([ErrorCode.Locked, 0]);
});

test('a target takes its stars and pays once; after the last one they begin anew', async () => {
  const { claim, give, stars, player } = await enter([]);
  give(59);
  expect(await claim(1)).toEqual({ err: ErrorCode.NotEnough });
  give(160);
  const [first, again] = [await claim(1), await claim(1)];
  // The first target costs 60, as 160 stars become 100. The second claim is refused and takes no
  // more.
  expect([[...first.info.targeted], again, stars(), itemsOf(player)[ITEM.crystals[1]!]]).toEqual([[1], { err: ErrorCode.AlreadyDone }, 100, 1]);
  give(10_000);
  // Targets must be claimed in order. The tenth is the last: it empties the list, and target 1 can
  // be claimed again.
  for (let target = 2; target < 10; target++) await claim(target);
  expect([...(await claim(10)).info.targeted]).toEqual([]);
  expect([...(await claim(1)).info.targeted]).toEqual([1]);
});
