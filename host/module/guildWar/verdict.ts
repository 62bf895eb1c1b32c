/*
 * Turns the decided routes of a match into scores, points and letters, and at the end of a season
 * pays for the places. judge has to run before settleMatch, which takes score and points from the
 * sides and adds them to the boards of the zone. payZone then reads those same boards. Robots
 * count on the boards like others but get no letters here.
 */
import { ConstLO } from '#client/config/ConstLO';
import { EBattleResult_Battle_Enum as Result } from '#client/proxy/proto/BattleProto';
import { GuildWarType_Guild_Enum as Zone } from '#client/proxy/proto/GuildProto';
import { EMailType_Mail_Enum as Mail } from '#client/proxy/proto/MailProto';
import { RankingType_Ranking_Enum as Ranking } from '#client/proxy/proto/RankingProto';
import { News } from '#client/rules/chat';
import { resultOf, warPoints } from '#client/rules/guildWar';
import { asItIs, entriesOf, inOwnWords, owe, type Entry } from '#host/game/booking';
import type { Game } from '#host/game/Game';
import { isRobot } from '#host/game/robots';
import { payPlaces, prizeOf } from '#host/module/arena/seasons';
import { announce } from '#host/module/chat/news';
import { calledOf, guildByCode, isWatched } from '#host/module/guild/guilds';
import { loserOf } from '#host/module/guildWar/duels';
import type { Match } from '#host/module/guildWar/war';
import { fighterScores, guildScores } from '#host/module/guildWar/zones';

/** Who has no opponent has won, though he has broken through nowhere. */
export const resultFor = (
  { sides }: Match,
  side: number,
): Result => (sides.length < 2 ? Result.EBattleResultWin : resultOf(sides[side]!.score, sides[1 - side]!.score));

/** All routes are decided. */
export function judge(match: Match): void {
  match.isFought = true;
  // With `won` as 0, 1, 0 the sides score 2 and 1; a route won by nobody counts for neither. A
  // guild without an opponent gets 0, although fightOn may have given it routes.
  match.sides.forEach((side, place) => (side.score = match.sides.length < 2 ? 0 : match.won.filter((winner) => winner === place).length));
  // A second pass, because resultFor compares the scores of both sides and needs them complete.
  match.sides.forEach((side, place) => (side.points = warPoints(resultFor(match, place), side.score)));
}

/** How many somebody has beaten for his guild this evening: `beaten(match, 0)`. */
export function beaten({ duels }: Match, side: number): Map<number, number> {
  const counts = new Map<number, number>();
  // Counts for whoever stood on this side in each duel that it won: three duels won in a row by
  // one fighter give him 3.
  for (const duel of duels.flat()) if (loserOf(duel) !== side) counts.set(duel.ids[side]!, (counts.get(duel.ids[side]!) ?? 0) + 1);
  return counts;
}

const PAY = {
  [Result.EBattleResultWin]: ['GuildWarWinRewards', Mail.EMailTypeGuildWarWin],
  [Result.EBattleResultDraw]: ['GuildWarDrawRewards', Mail.EMailTypeGuildWarDraw],
  [Result.EBattleResultLose]: ['GuildWarLoseRewards', Mail.EMailTypeGuildWarLose],
} as const;

/** Points for the guilds, and a letter for everybody who stood on a route. */
export function settleMatch(game: Game, match: Match): void {
  match.sides.forEach((side, place) => {
    const { guild: code, score, points, routes } = side;
    const scores = guildScores(game, match.zone);
    // Adds to what earlier rounds brought, so settling the same match twice would count it twice.
    // A guild not yet on the board starts from 0.
    scores.set(code, (scores.scoreOf(code) ?? 0) + points);
    const fighters = fighterScores(game, match.zone);
    for (const [id, count] of beaten(match, place)) fighters.set(id, (fighters.scoreOf(id) ?? 0) + count);

    const [pay, mailKind] = PAY[resultFor(match, place)];
    // The second list is by routes won: a score of 2 takes entry 1, while a score of 0 asks for
    // entry -1, finds nothing and adds nothing.
    const rewards = [...ConstLO.json<Entry[]>(pay) ?? [], ...(ConstLO.json<Entry[][]>('GuildWarBreakRewards')?.[score - 1] ?? [])];
    const opponent = match.sides[1 - place];
    const other = opponent && guildByCode(game, opponent.guild);
    // The words for having no opponent also stand in where the other guild no longer exists.
    const against = other ? asItIs(calledOf(other)) : inOwnWords('轮空');
    // Goes by the routes of the match, not by today's members, so whoever has left the guild since
    // the lock is still paid.
    for (const id of Object.keys(routes).map(Number).filter((member) => !isRobot(member))) {
      owe(game.player(id)!, mailKind, rewards, [against, asItIs(score)]);
    }
    const guild = guildByCode(game, code);
    // A win without an opponent is not announced.
    if (guild && opponent && isWatched(guild) && resultFor(match, place) === Result.EBattleResultWin)
      announce(guild.realm, News.GuildWarWon, [calledOf(guild)]);
  });
}

/** The season is over: each guild's place is worth something to all its members, and each fighter's own to him. */
export function payZone(game: Game, zone: Zone): void {
  // Normal and Master share their prize tables; only Peak has its own.
  const [guilds, fighters] = zone === Zone.Peak
    ? [Ranking.RankingTypeGuildWarScorePeak, Ranking.RankingTypeGuildWarPlayerPeak]
    : [Ranking.RankingTypeGuildWarScore, Ranking.RankingTypeGuildWarPlayer];
  guildScores(game, zone).all().forEach(({ member: code }, index) => {
    const guild = guildByCode(game, code);
    // Places count from 1 and guilds passed over keep theirs: if the first gets nothing, the
    // second is still paid as second.
    const prize = guild && isWatched(guild) && prizeOf(guilds, index + 1);
    if (!prize) return;
    // Here it is the members of this moment who are paid, whether they fought or not.
    for (const id of guild.memberIds.filter((member) => !isRobot(member))) {
      owe(game.player(id)!, Mail.EMailTypeGuildWarRank, entriesOf(prize.rewards), [asItIs(index + 1)]);
    }
  });
  payPlaces(game, fighterScores(game, zone), fighters, Mail.EMailTypeGuildWarPlayer);
}
