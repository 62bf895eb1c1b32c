/*
 * Offers the boards of the races to the ranking module, one entry for each ranking type. A request
 * finds its race by ranking and sub type, then calls joined before the board is read, so that an
 * earlier race is settled and the robots have caught up.
 */
import { RankingType_Ranking_Enum as Ranking } from '#client/proxy/proto/RankingProto';
import type { Player } from '#host/game/Player';
import { rankingOf } from '#host/game/rankings';
import { joined } from '#host/module/activity/races/course';
import { RACES, subTypeOf } from '#host/module/activity/races/races';
import { runOf } from '#host/module/activity/runs';
import { cardOf, ownGuildCode } from '#host/module/guild/guilds';
import type { Ranked } from '#host/module/ranking/Ranked';
import type { Board } from '#host/store/Board';

/** There is none while the race isn't on. */
const boardOf = (ranking: Ranking) => (player: Player, subType: number): Board | null => {
  // A race answers for its guilds' ranking too; without guilds that is undefined and matches no
  // ranking.
  const race = RACES.find((each) => subTypeOf(each) === subType && [each.ranking, each.guilds?.ranking].includes(ranking));
  const run = race && runOf(player, race.code);
  if (!run) return null;
  joined(run, race);
  return rankingOf(player.realm, ranking, subType);
};

/**
 * Two races share the rankings of BY_ENERGY, so doubles are dropped here; boardOf tells them apart
 * by sub type.
 */
const players = [...new Set(RACES.map(({ ranking }) => ranking))];
const guilds = [...new Set(RACES.flatMap((race) => race.guilds?.ranking ?? []))];

export const raceRankings: { [type: number]: Ranked } = Object.fromEntries([
  ...players.map((ranking): [Ranking, Ranked] => [ranking, { board: boardOf(ranking) }]),
  ...guilds.map((ranking): [Ranking, Ranked] => [ranking, {
    board: boardOf(ranking),
    memberOf: ownGuildCode,
    entry: (game, code) => ({ guildBaseInfo: cardOf(game, code) }),
  }]),
]);
