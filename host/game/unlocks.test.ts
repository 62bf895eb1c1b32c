import { UnlockLO } from '#client/config/lo/UnlockLO';
import { UnlockType_Common_Enum as Kind } from '#client/proxy/proto/CommonProto';
import { Game } from '#host/game/Game';
import { demandUnlocked, isUnlocked } from '#host/game/unlocks';
import { hostParts } from '#tests/hostParts';
import { afterEach, expect, test, vi } from 'vitest';

const [FREE, CAMPAIGN, THIRD_DAY] = [1, 2, 3];
const conditions: Record<number, number[]> = { [CAMPAIGN]: [Kind.HangUpSection, 5], [THIRD_DAY]: [Kind.ServerOpenDay, 3] };

afterEach(() => vi.restoreAllMocks());

test('the host opens features by its own records', () => {
  vi.spyOn(UnlockLO, 'get').mockImplementation((id) => conditions[id] ? { id, lockType: conditions[id][0]!, condition: conditions[id] } : null);
  const game = new Game(hostParts(), []);
  const player = game.change(() => game.createPlayer('ann', 2));
  const open = () => [FREE, CAMPAIGN, THIRD_DAY].map((id) => isUnlocked(player, id));

  player.state.riskLayer = 5;
  expect(open()).toEqual([true, false, false]);
  expect(() => demandUnlocked(player, CAMPAIGN)).toThrow('Locked');
  player.state.riskLayer = 6;
  game.clock.move(2 * 86400);
  expect(open()).toEqual([true, true, true]);
});
