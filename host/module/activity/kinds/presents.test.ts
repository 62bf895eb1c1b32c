/*
 * Tests the three present events by sending client requests to a server on which ann plays. Each
 * test opens one event with small content of its own through festival, then sends requests with
 * ask and reads the event's state with told. Expected lists hold the amounts of what was received
 * and a bare code is a refusal, so an empty list means success without a reward.
 */
import * as Proto from '#client/proxy/proto/ActivityProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import type { GuestRow, PopularConfig, PopularData } from '#client/rules/presents';
import { heroCode } from '#content/tables/hero/codes';
import { ITEM } from '#content/tables/items/codes';
import { diamonds, item } from '#content/tables/values';
import { grant, itemsOf } from '#host/game/booking';
import { runOf } from '#host/module/activity/runs';
import { activityInfo } from '#host/module/activity/tell';
import { welcome } from '#host/module/hero/heroes';
import { annPlays, EVERYTHING_OPEN } from '#tests/annPlays';
import { TestPlayer } from '#tests/TestPlayer';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

const { IWD_IntimacyGift: BENCH, ValentineSendFlowers: FLOWERS, SpringFestivalRedpacket: PACKETS } = Proto.EActivityType_Activity_Enum;

async function festival(code: number, content: object) {
  const { server, ann, player } = await annPlays(EVERYTHING_OPEN);
  await server.game.parts.control.run('activity', { code, begins: 0, lasts: 500_000, content });
  const ask = async (who: TestPlayer, values: object) => {
    const { err, clientReward } = await who.ask(new Proto.DoCommonOperation_Activity_C2S({ code, jsonArgs: JSON.stringify(values) }),
      Proto.DoCommonOperationR_Activity_S2C);
    // A falsy err means success, and only then does the list of amounts come back.
    return err || (clientReward?.items ?? []).map(({ num }) => num);
  };
  const told = (who = player) => JSON.parse(activityInfo(server.game.change(() => runOf(who, code)!)).info);
  return { server, ann, player, ask, told };
}

test('a present goes to whom it was given; each step on the way is thanked once', async () => {
  const [fox, panda] = [heroCode(1), heroCode(2)];
  const [rose, bear] = [ITEM.presents[0]!, ITEM.presents[2]!];
  // Both heroes get the same terms: a rose brings 1, a bear 10, and thanks wait at 10 and 11.
  const row = (hero: number): GuestRow => [hero, [[item(rose, 1), 1], [item(bear, 1), 10]], [[1, 10, [diamonds(7)]], [2, 11, [diamonds(8)]]]];
  const { server, ann, player, ask, told } = await festival(BENCH, [row(fox), row(panda)]);
  server.game.change(() => grant(player, [item(rose, 2), item(bear, 1)]));
  // The bear takes fox from 0 to 10 and passes only the first step; the rose then makes 11 and
  // passes the second.
  expect(await ask(ann, { id: fox, itemId: bear })).toEqual([7]);
  expect(await ask(ann, { id: fox, itemId: rose })).toEqual([8]);
  expect(await ask(ann, { id: panda, itemId: rose })).toEqual([]);
  expect(Object.values(told()).slice(0, 2)).toEqual([{ id: fox, intimacy: 11 }, { id: panda, intimacy: 1 }]);
  // The only bear is spent, and no row has hero 5.
  expect([await ask(ann, { id: panda, itemId: bear }), await ask(ann, { id: 5, itemId: rose })]).toEqual([ErrorCode.NotEnough, ErrorCode.BadValue]);
});

test('flowers of two players for one hero add up, and carry him past the others on both screens', async () => {
  const heroes = [1, 2].map((family) => heroCode(family));
  const { server, ann, player, ask, told } = await festival(FLOWERS, [heroes, ITEM.bouquet, [[3, [diamonds(9)]]]] satisfies PopularConfig);
  const bob = await new TestPlayer(server, 'bob').enter();
  const other = server.game.playerOf('bob', 1)!;
  server.game.change(() => {
    other.state.riskLayer = EVERYTHING_OPEN;
    for (const each of [player, other]) grant(each, [item(ITEM.bouquet, 5)]);
  });
  const last = (told() as PopularData).heroes[1]!.hero;
  // Thanks come at 3 flowers of one's own: ann's 2 aren't enough, and they don't help bob, who
  // gets there with his own 3.
  expect(await ask(ann, { id: last, num: 2 })).toEqual([]);
  expect(await ask(bob, { id: last, num: 3 })).toEqual([9]);
  for (const [who, own] of [[player, 2], [other, 3]] as const)
    expect(told(who)).toMatchObject({ heroes: [{ hero: last, count: 5 }, {}], given: { [last]: own } });
  // The refused 4 cost nothing: 3 of her 5 bouquets are left.
  expect([await ask(ann, { id: last, num: 4 }), itemsOf(player)[ITEM.bouquet]]).toEqual([ErrorCode.NotEnough, 3]);
});

test('each hero gives one red packet a day', async () => {
  const { server, ann, player, told, ask } = await festival(PACKETS, [[diamonds(1)]]);
  server.game.change(() => [1, 2, 3].forEach((family) => welcome(player, heroCode(family))));
  const first = await ask(ann, {});
  // Each packet holds 1 diamond and they are added up to one entry, so its amount equals the
  // number of families taken.
  expect(first).toEqual([(told().taken as number[]).length]);
  expect([await ask(ann, {}), await ask(ann, { id: told().taken[0] })]).toEqual([ErrorCode.AlreadyDone, ErrorCode.AlreadyDone]);
  await server.game.parts.control.run('clock', { days: 1 });
  expect(await ask(ann, {})).toEqual(first);
});
