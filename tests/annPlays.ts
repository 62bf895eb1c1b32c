import { GameServer } from '#host/game/GameServer';
import { hostParts, stateFolder } from '#tests/hostParts';
import { TestPlayer } from '#tests/TestPlayer';

/** Far enough for every feature. */
export const EVERYTHING_OPEN = 200;

/** Ann stands in the game of a new host, as far on her way as `riskLayer` says; `folder` keeps what a former host knew of her. */
export async function annPlays(riskLayer?: number, folder = stateFolder()) {
  const server = new GameServer(hostParts(folder));
  const ann = await new TestPlayer(server, 'ann').enter();
  const player = server.game.playerOf('ann', 1)!;
  if (riskLayer) server.game.change(() => (player.state.riskLayer = riskLayer));
  return { server, ann, player };
}
