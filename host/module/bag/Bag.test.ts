/*
 * Plays the bag through a test client: Ann's requests go to the server, and what she owns is read
 * back from the game to see what a request really cost. The first test follows chips to a hero,
 * with refusals on the way; the second compares many box openings with the odds on show and tries
 * amounts that can't be used or sold. The steps within a test build on each other, because they
 * spend from one stock that is granted at its start.
 */
import { ItemLO } from '#client/config/lo/ItemLO';
import * as Proto from '#client/proxy/proto/BagProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { ITEM } from '#content/tables/items/codes';
import { grant, itemsOf } from '#host/game/booking';
import { annPlays } from '#tests/annPlays';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

const [FOX, FOX_CHIP, PIG_CHIP] = [41000101, 30100001, 30100047];
const [ANY_ORANGE, ORANGE_BOX, TICKET] = [30001024, 30001062, 30001013];

beforeAll(loadContent);

test('chips become heroes, universal chips those of their colour, and a box what the player chose', async () => {
  const { server, ann, player } = await annPlays();
  // 31 chips are one more than a hero takes, so the one left over shows that no more than the
  // price is paid.
  server.game.change(() => grant(player, [[3, ANY_ORANGE, 31], [3, ORANGE_BOX, 1], [3, TICKET, 1]]));
  const owned = (code: number) => server.game.change(() => itemsOf(player)[code] ?? 0);
  const use = (code: number, num: number, choice: number) => ann.ask(new Proto.UseProp_Bag_C2S({ code, num, choice }), Proto.UsePropR_Bag_S2C);
  const compound = (num: number) => ann.ask(new Proto.Compound_Bag_C2S({ code: FOX_CHIP, num }), Proto.CompoundR_Bag_S2C);

  expect(await use(ANY_ORANGE, 1, PIG_CHIP)).toEqual({ err: ErrorCode.BadValue });
  expect(await use(ANY_ORANGE, 32, FOX_CHIP)).toEqual({ err: ErrorCode.NotEnough });
  expect(await use(TICKET, 1, 0)).toEqual({ err: ErrorCode.BadValue });
  expect(await use(ORANGE_BOX, 1, 99)).toEqual({ err: ErrorCode.BadValue });
  // The bag pays before it looks at the choice, so this also proves that a refused request gives
  // its payment back.
  expect([owned(ANY_ORANGE), owned(ORANGE_BOX)]).toEqual([31, 1]);

  await use(ANY_ORANGE, 31, FOX_CHIP);
  expect(await compound(0)).toEqual({ err: ErrorCode.BadValue });
  expect((await compound(1)).clientReward.heros).toMatchObject([{ code: FOX, pos: 1 }]);
  expect(owned(FOX_CHIP)).toBe(1);
  // With 1 + 30 = 31 chips there would be enough for him, so a lack of chips can't be the reason
  // for the refusal.
  server.game.change(() => grant(player, [[3, FOX_CHIP, 30]]));
  expect(await compound(1), 'a second one of him').toEqual({ err: ErrorCode.AlreadyDone });
  expect(owned(FOX_CHIP)).toBe(31);
  expect((await use(ORANGE_BOX, 1, 1)).clientReward.heros).toMatchObject([{ code: 41000201 }]);
});

test('boxes give by the odds that they show, and nothing is used that is not there', async () => {
  const { server, ann, player } = await annPlays();
  const [box, dish, watch] = [ITEM.surpriseBoxes[0]!, ITEM.dishes[1]!, ITEM.quickIncome];
  // 9999 is the most that the bag lets anyone use at once.
  server.game.change(() => grant(player, [[3, box, 9999], [3, dish, 3], [3, watch, 3]]));
  const owned = (code: number) => server.game.change(() => itemsOf(player)[code] ?? 0);
  const use = (code: number, num: number) => ann.ask(new Proto.UseProp_Bag_C2S({ code, num, choice: 0 }), Proto.UsePropR_Bag_S2C);
  const sell = (num: number) => ann.ask(new Proto.SellProp_Bag_C2S({ code: dish, num }), Proto.SellPropR_Bag_S2C);

  const got = [...(await use(box, 9999)).clientReward.items];
  const chances = ItemLO.get(box)!.rewardsShow!;
  // Rare entries are left out, as their tally strays too far. An entry of 500 is expected about
  // 500 times in 9999 draws, give or take some 22, which is well within the 15 percent allowed.
  for (const [type, code, num, probability] of chances.filter((chance) => chance[3] > 500)) {
    // Equal rewards arrive added up, so dividing by the size of one gives how often it was drawn.
    const times = got.find((item) => item.type === type && item.code === code)!.num / num;
    expect(Math.abs(times - probability) / probability, `${type}/${code}`).toBeLessThan(0.15);
  }
  expect((await use(watch, 1)).clientReward.items.length).toBeGreaterThan(1);

  expect((await use(dish, 1)).err).toBeGreaterThan(0);
  // Nothing, one more than there are dishes, and the greatest number that fits in 32 bits.
  for (const num of [0, 4, 2 ** 32 - 1]) {
    expect([(await sell(num)).err > 0, (await use(watch, num)).err > 0], String(num)).toEqual([true, true]);
  }
  // One watch went into the use that succeeded; the refused requests took nothing.
  expect([owned(dish), owned(watch)]).toEqual([3, 2]);
  expect((await sell(2)).clientReward.items[0]!.num).toBe(2 * ItemLO.get(dish)!.price);
  expect(owned(dish)).toBe(1);
});
