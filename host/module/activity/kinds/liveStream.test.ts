/*
 * Checks the live shop twice: on a server with two players, for price, limit, goods and the news
 * to the town, and through `offersAt` alone, for the change of offers. The first run gets content
 * of its own with two offers, both on show, so the test knows what can be bought.
 */
import * as Proto from '#client/proxy/proto/ActivityProto';
import { EPropertyType_Property_Enum as Currency } from '#client/proxy/proto/PropertyProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { offersAt, type LiveConfig, type LiveOffer } from '#client/rules/liveStream';
import { ITEM } from '#content/tables/items/codes';
import { diamonds, item } from '#content/tables/values';
import { itemsOf } from '#host/game/booking';
import { annPlays, EVERYTHING_OPEN } from '#tests/annPlays';
import { TestPlayer } from '#tests/TestPlayer';
import { settled } from '#tests/time';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

const code = Proto.EActivityType_Activity_Enum.LiveRefreshShop;
const TICKET = item(ITEM.gashaponTicket, 1);
/**
 * Of 300 diamonds a discount of 9 leaves 27 to pay, while 10 means the full price. The last number
 * is how often one player may buy.
 */
const offer = (id: number, discount: number): LiveOffer => [id, TICKET, diamonds(300), discount, 1];

test('a reduced offer costs so many hundredths, once for two taps, and everybody hears of the gift', async () => {
  const { server, ann, player } = await annPlays(EVERYTHING_OPEN);
  const bob = await new TestPlayer(server, 'bob').enter();
  await server.game.parts.control.run('activity', { code, begins: 0, lasts: 100_000, content: [4, 2, [offer(1, 9), offer(2, 10)]] satisfies LiveConfig });
  const money = () => player.state.money[Currency.EPropertyTypeDiamond - 1]!;
  server.game.change(() => (player.state.money[Currency.EPropertyTypeDiamond - 1] = 1000));
  const buy = async (id: number) =>
    (await ann.ask(new Proto.DoCommonOperation_Activity_C2S({ code, jsonArgs: JSON.stringify({ id }) }), Proto.DoCommonOperationR_Activity_S2C)).err ?? 0;
  // Drops what bob heard on entering, so that only later pushes are counted.
  bob.pushes.length = 0;
  // Both requests are sent before either is answered; the limit of 1 lets the first through, and
  // the second costs nothing.
  expect(await Promise.all([buy(1), buy(1)])).toEqual([0, ErrorCode.LimitReached]);
  expect([money(), itemsOf(player)[ITEM.gashaponTicket]]).toEqual([973, 1]);
  server.game.tick(Infinity);
  await settled();
  const heard = bob.pushes.flatMap((push) => (push instanceof Proto.TownInfoP_Activity_S2C && push.info!.code === code ? [JSON.parse(push.info!.info)] : []));
  // The refused tap never gets as far as `tellTown`, so one push is expected.
  expect(heard).toHaveLength(1);
  expect(heard.at(-1).records[0]).toMatchObject({ gift: 1, info: { playerId: player.id } });
  // Those whom nobody plays come and go; both players are there.
  expect(heard.at(-1).watching).toBeGreaterThanOrEqual(2);
  // 973 less the full 300 makes 673. There is no offer 3, which counts as not on sale now.
  expect([await buy(2), money(), await buy(3)]).toEqual([0, 673, ErrorCode.NotNow]);
});

test('other offers come every few hours, the same for everybody', () => {
  const config: LiveConfig = [4, 3, Array.from({ length: 12 }, (_, index) => offer(index + 1, 10))];
  const ids = (hours: number) => offersAt(config, 0, hours * 3600).map(([id]) => id);
  // After 3.9 hours the first span of 4 is still running and shows the offers of hour 0; at 4 the
  // next choice begins.
  expect([ids(3.9), ids(1)]).toEqual([ids(0), ids(0)]);
  expect(ids(4)).not.toEqual(ids(0));
  expect(new Set(ids(4)).size).toBe(3);
});
