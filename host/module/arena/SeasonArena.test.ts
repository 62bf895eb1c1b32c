/*
 * Follows the arena of one server through whole days: fights and their tickets, replays after a
 * restart, scores that add up, visitors by night, and the payment of places. The tests ask the
 * host as a player would, or call the arena's functions directly where many fights are needed.
 * Time is moved by hand from a Monday noon, so the number of days passed decides which evenings,
 * and whether a season's end, fall into a test. Two tests start a second host on the same folder
 * to see what outlives the first.
 */
import { EBattleResult_Battle_Enum as Result, SBattleResultP_Battle_S2C } from '#client/proxy/proto/BattleProto';
import { BattlePlayBack_Battle_C2S, BattlePlayBackR_Battle_S2C } from '#client/proxy/proto/BattleProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { EMailType_Mail_Enum } from '#client/proxy/proto/MailProto';
import { GetCommonRank_Ranking_C2S, GetCommonRankR_Ranking_S2C, RankingType_Ranking_Enum as Ranking } from '#client/proxy/proto/RankingProto';
import * as Proto from '#client/proxy/proto/SeasonArenaProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { ARENA_TICKETS, START_SCORE } from '#client/rules/arena';
import { News } from '#client/rules/chat';
import { ErrorCode } from '#client/rules/ErrorCode';
import { DAY_SECONDS } from '#client/rules/serverDate';
import { deedsOf } from '#host/game/deeds';
import { GameServer } from '#host/game/GameServer';
import { rankingOf } from '#host/game/rankings';
import { duelsOf } from '#host/module/arena/records';
import { startTrial } from '#host/module/battle/battles';
import { linesOf } from '#host/module/chat/channels';
import { lettersOf } from '#host/module/mail/letters';
import { annPlays, EVERYTHING_OPEN } from '#tests/annPlays';
import { hostParts, stateFolder } from '#tests/hostParts';
import { TestPlayer } from '#tests/TestPlayer';
import { passTime } from '#tests/time';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

const { EMailTypeSeasonArenaDailyRank: DAY, EMailTypeSeasonArenaSeasonRank: SEASON_END } = EMailType_Mail_Enum;
const HOUR = 3600;
const ARENA = Module.SeasonArena;
/**
 * Gives the attacker's keys first, then the defender's: `pKey` is the score before the fight,
 * `rKey` the one after it.
 */
const keysOf = (record: { attackKeyStr?: string; defenceKeyStr?: string }) =>
  [record.attackKeyStr, record.defenceKeyStr].map((text) => JSON.parse(text!) as { rKey: number; pKey: number });

/** Tests begin on a Monday at noon. */
function pass(server: GameServer, days: number): void {
  // Moving the clock does no work by itself; the tick without a limit then does whatever has
  // become due.
  passTime(days * DAY_SECONDS, { hidden: true });
  server.game.tick(Infinity);
  // Whoever lives in the town has been looked at today.
  for (const id of server.game.realm(1).playerIds) server.game.player(id);
}

/**
 * Refreshes first because only somebody from the latest offer can be challenged; `place` picks one
 * of the offered rivals.
 */
async function fight(ann: TestPlayer, place = 0) {
  const { rivals } = await ann.ask(new Proto.Refresh_SeasonArena_C2S(), Proto.RefreshR_SeasonArena_S2C);
  return ann.ask(new Proto.Challenge_SeasonArena_C2S({ playerId: rivals[place]!.baseInfo.playerId }), Proto.ChallengeR_SeasonArena_S2C);
}

test('five rivals wait, worth more the stronger they are; a fight costs a ticket and changes score, ranking and records', async () => {
  const { server, ann, player } = await annPlays(EVERYTHING_OPEN);
  pass(server, 1);
  const { info, clientReward } = await ann.ask(new Proto.GetSeasonArenaInfo_SeasonArena_C2S(), Proto.GetSeasonArenaInfoR_SeasonArena_S2C);
  // Before the first fight he isn't on the board, so the score is the default and the rank is 0.
  // The first look also hands out the day's tickets, and the second look below brings none.
  expect([info.grade, info.rank, info.dailyCount, clientReward!.items[0]!.num]).toEqual([START_SCORE, 0, 0, ARENA_TICKETS.day]);
  expect((await ann.ask(new Proto.GetSeasonArenaInfo_SeasonArena_C2S(), Proto.GetSeasonArenaInfoR_SeasonArena_S2C)).clientReward).toBeUndefined();
  const { rivals } = await ann.ask(new Proto.Refresh_SeasonArena_C2S(), Proto.RefreshR_SeasonArena_S2C);
  expect(rivals).toHaveLength(5);
  // His own id isn't among the offered rivals, so it is refused like any unknown one.
  expect(await ann.ask(new Proto.Challenge_SeasonArena_C2S({ playerId: player.id }), Proto.ChallengeR_SeasonArena_S2C)).toEqual({ err: ErrorCode.BadValue });
  const reply = await fight(ann);
  // `extInfo.grade` is the change, `info.grade` the new score, so the start score plus the change
  // must give the new one.
  expect([reply.info.grade - START_SCORE, reply.info.dailyCount, reply.clientCost!.items[0]!.num]).toEqual([reply.extInfo.grade, 1, 1]);
  const { list } = await ann.ask(new GetCommonRank_Ranking_C2S({ rankType: Ranking.RankingTypeSeasonArenaDaily }), GetCommonRankR_Ranking_S2C);
  expect([list!.selfRank!.key, list!.selfRank!.rank]).toEqual([reply.info.grade, reply.info.rank]);
  const { records } = await ann.ask(new Proto.GetBattleRecords_SeasonArena_C2S(), Proto.GetBattleRecordsR_SeasonArena_S2C);
  // The newest record comes first, and the first pair of keys belongs to the attacker, who is Ann
  // here.
  expect(keysOf(records[0]!)[0]).toEqual({ pKey: START_SCORE, rKey: reply.info.grade });
  // Counts from 1 because one ticket is gone already. The fight after the last ticket is refused,
  // and the deed counter below shows that it doesn't count as a fight.
  for (let more = 1; more < ARENA_TICKETS.day; more++) await fight(ann);
  expect(await fight(ann)).toEqual({ err: ErrorCode.NotEnough });
  expect(deedsOf(player)[Deed.ArenaChallengeTimes]).toBe(ARENA_TICKETS.day);
});

test('a fight can be seen again after many others and a restart', async () => {
  const folder = stateFolder();
  const { server, ann, player } = await annPlays(EVERYTHING_OPEN, folder);
  pass(server, 1);
  await ann.ask(new Proto.GetSeasonArenaInfo_SeasonArena_C2S(), Proto.GetSeasonArenaInfoR_SeasonArena_S2C);
  await fight(ann);
  const isBattle = (push: object) => push instanceof SBattleResultP_Battle_S2C;
  const { battle } = ann.pushes.findLast(isBattle) as SBattleResultP_Battle_S2C;
  // Forty newer battles, so the arena fight is no longer among the latest ones when it is asked
  // for.
  server.game.change(() => {
    for (let other = 0; other < 40; other++) startTrial(player, { attack: ['赤尾'], defence: ['竹圆'] });
  });
  // The second host knows only what the first has left in the folder, so the battle has to come
  // from there.
  const later = await new TestPlayer(new GameServer(hostParts(folder)), 'ann').enter();
  await later.ask(new BattlePlayBack_Battle_C2S({ uuids: [battle.uuid] }), BattlePlayBackR_Battle_S2C);
  const { battle: again } = later.pushes.findLast(isBattle) as SBattleResultP_Battle_S2C;
  expect([again.result, again.rounds]).toEqual([battle.result, battle.rounds]);
});

test('each score is what the fights of ten players add up to, and whoever is attacked by two at once finds both', async () => {
  const { server, player } = await annPlays(EVERYTHING_OPEN);
  pass(server, 1);
  const { game } = server;
  const friends = [player, ...game.realm(1).playerIds.slice(0, 9).map((id) => game.player(id)!)];
  const { contend } = await import('#host/module/arena/contend');
  const { SEASON } = await import('#host/module/arena/SeasonArena');
  // The check below starts each chain at the start score, so scores left by the evening before
  // must go.
  rankingOf(game.realm(1), Ranking.RankingTypeSeasonArenaDaily).clear();
  game.change(() => {
    for (let fights = 0; fights < 200; fights++) {
      // Fight 0 sets place 0 against 3, fight 1 sets 1 against 0, fight 2 sets 2 against 7, and
      // after ten fights the pairs repeat. As 7 and 10 have no common factor, each of the ten
      // attacks 20 times and is attacked 20 times.
      const [attacker, defender] = [fights % 10, (fights * 7 + 3) % 10].map((place) => friends[place]!) as [typeof player, typeof player];
      if (attacker !== defender) contend(SEASON, attacker, defender);
    }
  });
  for (const friend of friends) {
    let score = START_SCORE;
    // Goes from the oldest record to the newest. Each must begin with the score that the one
    // before has left, so a lost record or a score written over by another fight breaks the chain.
    for (const record of game.change(() => [...duelsOf(friend, ARENA)])) {
      // Picks his own side of the record: the first pair when he attacked, the second when he was
      // attacked.
      const { pKey, rKey } = keysOf(record)[record.attackBaseInfo!.playerId === friend.id ? 0 : 1]!;
      expect(pKey).toBe(score);
      score = rKey;
    }
    expect(rankingOf(game.realm(1), Ranking.RankingTypeSeasonArenaDaily).scoreOf(friend.id)).toBe(score);
  }
});

test('at night others come for his place, those whom he has beaten above all', async () => {
  const { server, ann, player } = await annPlays(EVERYTHING_OPEN);
  pass(server, 1);
  await ann.ask(new Proto.GetSeasonArenaInfo_SeasonArena_C2S(), Proto.GetSeasonArenaInfoR_SeasonArena_S2C);
  const { rivals } = await ann.ask(new Proto.Refresh_SeasonArena_C2S(), Proto.RefreshR_SeasonArena_S2C);
  await ann.ask(new Proto.Challenge_SeasonArena_C2S({ playerId: rivals[0]!.baseInfo.playerId }), Proto.ChallengeR_SeasonArena_S2C);
  // From Tuesday noon to Thursday noon, so two evenings pass without a tick. The next request has
  // to make up for them before it answers.
  passTime(2 * DAY_SECONDS, { hidden: true });
  await ann.ask(new Proto.GetSeasonArenaInfo_SeasonArena_C2S(), Proto.GetSeasonArenaInfoR_SeasonArena_S2C);
  const { records } = await ann.ask(new Proto.GetBattleRecords_SeasonArena_C2S(), Proto.GetBattleRecordsR_SeasonArena_S2C);
  const visits = [...records].filter(({ defenceBaseInfo }) => defenceBaseInfo.playerId === player.id);
  expect(visits.length).toBeGreaterThan(2);
  // The last record is the oldest, his own attack from Tuesday. Only if he won it does that rival
  // have a defeat to answer, so only then is his visit expected.
  if (records.at(-1)!.result === Result.EBattleResultWin) {
    expect(visits.some(({ attackBaseInfo }) => attackBaseInfo.playerId === rivals[0]!.baseInfo.playerId)).toBe(true);
  }
});

test('a host that sleeps from Saturday to Tuesday pays each place once, and the next season runs', async () => {
  const folder = stateFolder();
  const { server, ann, player } = await annPlays(EVERYTHING_OPEN, folder);
  // Monday and five days: Saturday noon, before that day's evening. The three days further down
  // lead to Tuesday noon, past the end of the season.
  pass(server, 5);
  await ann.ask(new Proto.GetSeasonArenaInfo_SeasonArena_C2S(), Proto.GetSeasonArenaInfoR_SeasonArena_S2C);
  await fight(ann);
  passTime(3 * DAY_SECONDS, { hidden: true });
  const awake = new GameServer(hostParts(folder));
  awake.game.tick(Infinity);
  // Ticks once more to show that evenings already paid aren't paid again.
  awake.game.tick(Infinity);
  const sleeper = awake.game.player(player.id)!;
  // Saturday, Sunday and the season; on Monday he hadn't fought yet.
  expect(awake.game.change(() => lettersOf(sleeper).all.map(({ key }) => key).filter((key) => [DAY, SEASON_END].includes(key)))).toEqual([DAY, DAY,
    SEASON_END]);
  const later = await new TestPlayer(awake, 'ann').enter();
  const { info } = await later.ask(new Proto.GetSeasonArenaInfo_SeasonArena_C2S(), Proto.GetSeasonArenaInfoR_SeasonArena_S2C);
  // From Tuesday noon it is five days to Sunday noon, and ten hours more to the end of the season
  // at 22:00. The score is back at the start because the board was cleared.
  expect([info.isOpen, info.grade, info.endDt - awake.game.clock.now]).toEqual([true, START_SCORE, 5 * DAY_SECONDS + 10 * HOUR]);
});

test('an evening with many players goes on in small steps, and each place is paid when all visitors have gone', async () => {
  const { server } = await annPlays(EVERYTHING_OPEN);
  const { game } = server;
  const players = Array.from({ length: 40 }, (_, place) => game.change(() => {
    game.parts.accounts.register(`player${place}`, 'secret');
    const player = game.createPlayer(`player${place}`, 1);
    // Puts each of the forty on the board with a score of his own, so that there is a place to pay
    // and no tie among them at the start.
    rankingOf(player.realm, Ranking.RankingTypeSeasonArenaDaily).set(player.id, START_SCORE + place);
    return player;
  }));
  // Moves the clock to 22:00 of the same day, the moment when the evening is due.
  game.clock.move(game.clock.day + 22 * HOUR - game.clock.now);
  let steps = 1;
  // Each tick may work only for a short time; `isBehind` says that work is left. More than 20
  // rounds show that the evening gives way in between instead of holding up the host.
  for (game.tick(0.1); game.isBehind; game.tick(0.1)) steps++;
  expect(steps).toBeGreaterThan(20);
  const fought = players.filter((player) => duelsOf(player, ARENA).length);
  const town = game.realm(1);
  // Read after the last visitor has gone. The news must name this player and appear once, so
  // praise given before the fights were over could name somebody else.
  const [best] = rankingOf(town, Ranking.RankingTypeSeasonArenaDaily).top(1);
  const news = linesOf(town).all.filter(({ broadcastId }) => broadcastId === News.FirstPlace);
  expect(news.map(({ text }) => JSON.parse(text))).toEqual([[game.player(best!.member)!.name, ['竞技赛']]]);
  expect([fought.length > 20, players.map((player) => lettersOf(player).all.filter(({ key }) => key === DAY).length)]).toEqual([true, players.map(() => 1)]);
});
