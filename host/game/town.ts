import { RankingType_Ranking_Enum as Ranking } from '#client/proxy/proto/RankingProto';
import { DAY_SECONDS, serverDayStart } from '#client/rules/serverDate';
import { recurring, scheduled } from '#host/game/events';
import type { Game } from '#host/game/Game';
import { rankingOf } from '#host/game/rankings';
import { robotIds } from '#host/game/robots';

/** So many at a time: whoever asks for something meanwhile doesn't wait. */
const PORTION = 5;

/** Looks at those whom nobody plays, one portion after the other: so they grow, and the rankings are up to date. */
const grow = scheduled('the town grows', (game, { serverId, from }: { serverId: number; from: number }) => {
  const ids = robotIds(game, serverId).slice(from, from + PORTION);
  for (const id of ids) game.player(id);
  if (ids.length === PORTION) grow.at(game, game.clock.now, { serverId, from: from + PORTION });
});

const growAll = (game: Game): void => {
  for (const { serverId } of game.realms) grow.at(game, game.clock.now, { serverId, from: 0 });
};

recurring('a new day in the town', (after) => serverDayStart(after) + DAY_SECONDS, growAll);

/** Before the first players come, somebody lives there already. */
export function settleTown(game: Game): void {
  for (const realm of game.realms) realm.names.settle();
  if (game.realms.some((realm) => !rankingOf(realm, Ranking.RankingTypeHangUpSection).top(1).length)) growAll(game);
}
