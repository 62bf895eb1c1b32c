import { EPropertyType_Property_Enum } from '#client/proxy/proto/PropertyProto';
import { TouchGold_TouchGoldHand_C2S, TouchGoldR_TouchGoldHand_S2C } from '#client/proxy/proto/TouchGoldHandProto';
import { NO_BONUS } from '#client/rules/cards';
import { ErrorCode } from '#client/rules/ErrorCode';
import { touchYield } from '#client/rules/touchGold';
import { GameServer } from '#host/game/GameServer';
import { hostParts } from '#tests/hostParts';
import { TestPlayer } from '#tests/TestPlayer';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

test('the first touch of a day is free, the next ones cost more and more, and an advertisement doubles the last ones once', async () => {
  const parts = hostParts();
  const server = new GameServer(parts);
  parts.accounts.presetOf = () => 'late game';
  const ann = await new TestPlayer(server, 'ann').enter();
  const { state } = server.game.playerOf('ann', 1)!;
  const touch = (request: object) => ann.ask(new TouchGold_TouchGoldHand_C2S(request), TouchGoldR_TouchGoldHand_S2C);
  const one = touchYield(state.riskLayer, { vipLevel: 0, cards: NO_BONUS })[2];

  const gold = () => server.game.playerOf('ann', 1)!.state.money[EPropertyType_Property_Enum.EPropertyTypeGold - 1]!;
  const before = gold();
  const free = await touch({ times: 1 });
  const [{ critTimes }] = JSON.parse(free.showList) as [{ critTimes: number }];
  expect([[...free.clientCost.items], gold()]).toEqual([[], before + one * critTimes]);
  expect((await touch({ times: 2 })).clientCost.items[0]!.num).toBe(10 + 20);
  for (const times of [0, 1, 2 ** 32 - 1]) expect((await touch({ times })).err).toBe(times ? ErrorCode.LimitReached : ErrorCode.BadValue);

  const doubled = await touch({ watchAd: true });
  expect([doubled.watchAd, doubled.clientReward.items.length, doubled.info.watchedAdNum]).toEqual([true, 2, 1]);
  expect((await touch({ watchAd: true })).err).toBe(ErrorCode.NotNow);
  await parts.control.run('clock', { days: 1 });
  expect([(await touch({ times: 1 })).info]).toMatchObject([{ freeTimes: 1, hBuyTimes: 0, watchedAdNum: 0 }]);
});
