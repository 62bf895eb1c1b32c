import { pay } from '#host/game/booking';
import { GameServer } from '#host/game/GameServer';
import { hostParts } from '#tests/hostParts';
import { TestPlayer } from '#tests/TestPlayer';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

const [DIAMOND, BOUND] = [1, 23];

beforeAll(loadContent);

test('bound diamonds are spent first, and the client is told of both', async () => {
  const server = new GameServer(hostParts());
  await new TestPlayer(server, 'ann').enter();
  const { game } = server;
  const player = game.playerOf('ann', 1)!;
  const { items } = game.change(() => {
    player.state.money[DIAMOND - 1] = 50;
    player.state.money[BOUND - 1] = 30;
    return pay(player, [[1, DIAMOND, 20], [1, DIAMOND, 25]]);
  });
  expect([...items].map(({ code, num }) => [code, num])).toEqual([[BOUND, 30], [DIAMOND, 15]]);
  expect([player.state.money[DIAMOND - 1], player.state.money[BOUND - 1]]).toEqual([35, 0]);
  expect(() => game.change(() => pay(player, [[1, DIAMOND, 36]]))).toThrow();
});
