/*
 * Plays races through a real game server with one test player, ann, and robots as her rivals. Each
 * test starts its activities with race, moves the clock with passTime and lets due events run with
 * tick, then asks for rankings as a client would. Asking matters: it is what brings the robots up
 * to date. Two tests open a second server on the same state folder to show what outlasts a
 * restart.
 */
import * as Proto from '#client/proxy/proto/ActivityProto';
import { EMailType_Mail_Enum as Mail } from '#client/proxy/proto/MailProto';
import { GetCommonRank_Ranking_C2S, GetCommonRankR_Ranking_S2C, RankingType_Ranking_Enum as Ranking } from '#client/proxy/proto/RankingProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { DAY_SECONDS } from '#client/rules/serverDate';
import { ITEM } from '#content/tables/items/codes';
import { item } from '#content/tables/values';
import { grant, itemsOf } from '#host/game/booking';
import { did } from '#host/game/deeds';
import { GameServer } from '#host/game/GameServer';
import { rankingOf } from '#host/game/rankings';
import { isRobot } from '#host/game/robots';
import { prizeOf } from '#host/module/arena/seasons';
import { found, guildOf, infoOf } from '#host/module/guild/guilds';
import { lettersOf } from '#host/module/mail/letters';
import { annPlays, EVERYTHING_OPEN } from '#tests/annPlays';
import { hostParts, stateFolder } from '#tests/hostParts';
import { TestPlayer } from '#tests/TestPlayer';
import { passTime } from '#tests/time';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

const { EActivityType_Activity_Enum: Activity } = Proto;
const { ResourceRanking: CARTS, NationalExchange: ENERGY, LimitTimeRanking: SPRINT } = Activity;
const { RankingTypeActivity23Player: MILES, RankingTypeActivity23Guild: HONOUR, RankingTypeRecruit7Day: DRAWS } = Ranking;
const PEPPER = ITEM.energies[0]!;

/**
 * Ten days pass before the activities start, and the clock is ticked on both sides of that. The
 * folder is handed back so that a test can open another server on the same state.
 */
async function race(codes: number[], lasts = 3 * DAY_SECONDS, folder = stateFolder()) {
  const { server, ann, player } = await annPlays(EVERYTHING_OPEN, folder);
  server.game.tick(Infinity);
  // The town has lived here for a while.
  passTime(10 * DAY_SECONDS, { hidden: true });
  server.game.tick(Infinity);
  for (const id of server.game.realm(1).playerIds) server.game.player(id);
  const start = (code: number) => server.game.parts.control.run('activity', { code, begins: 0, lasts });
  for (const code of codes) await start(code);
  return { server, ann, player, folder, start };
}

/**
 * The list is undefined when there is no board, which is how a race that isn't on shows itself.
 */
const ranks = async (who: TestPlayer, rankType: Ranking, subType: number) =>
  (await who.ask(new GetCommonRank_Ranking_C2S({ rankType, subType }), GetCommonRankR_Ranking_S2C)).list;
const eat = (who: TestPlayer, num: number) =>
  who.ask(new Proto.DoCommonOperation_Activity_C2S({ code: CARTS, jsonArgs: JSON.stringify({ num }) }), Proto.DoCommonOperationR_Activity_S2C);

test('49 draws give no place, the 50th does', async () => {
  const { server, ann, player } = await race([SPRINT]);
  // Both rounds act on the same player, so the second adds 1 to the 49 and reaches 50. Before that
  // she sees neither a score nor a rank, since the ranking shows places and not the full scores.
  for (const [draws, score, placed] of [[49, 0, false], [1, 50, true]] as const) {
    server.game.change(() => did(player, Deed.HighGashaponTimes, draws));
    const own = (await ranks(ann, DRAWS, SPRINT))?.selfRank;
    expect([own?.key ?? 0, (own?.rank ?? 0) > 0]).toEqual([score, placed]);
  }
});

test('energy brings miles and honour for the guild, who has none or asks oddly gets nothing, and a restart forgets nothing', async () => {
  const { server, ann, player, folder } = await race([ENERGY, CARTS]);
  server.game.change(() => {
    found(player, { name: '灯笼巷', notice: '', avatar: '', icon: '', requireFightCap: 0 });
    grant(player, [item(PEPPER, 5)]);
  });
  expect((await eat(ann, 3)).err ?? 0).toBe(0);
  // Of five peppers two are left, so another 3 is too many, while zero, a negative number and a
  // fraction are refused as values.
  for (const [num, err] of [[3, ErrorCode.NotEnough], [0, ErrorCode.BadValue], [-1, ErrorCode.BadValue], [1.5, ErrorCode.BadValue]] as const) {
    expect((await eat(ann, num)).err).toBe(err);
  }
  // Still 5 - 3 = 2: the four refused requests have taken nothing.
  expect(itemsOf(player)[PEPPER]).toBe(2);
  const later = await new TestPlayer(new GameServer(hostParts(folder)), 'ann').enter();
  // Three peppers have brought 30 miles. The guild has the same 30, as ann is the only one in it
  // with a share.
  expect((await ranks(later, MILES, CARTS))!.selfRank!.key).toBe(30);
  expect((await ranks(later, HONOUR, CARTS))!.selfRank!.key).toBe(30);
  const { info } = await later.ask(new Proto.GetCommonDetailInfo_Activity_C2S({ code: CARTS }), Proto.GetCommonDetailInfoR_Activity_S2C);
  expect(JSON.parse(info)).toMatchObject({ name: infoOf(guildOf(player)!).name, members: [{ score: 30, info: { playerId: player.id } }] });
});

test('over a day others move between six looks, and nobody ever loses what he had', async () => {
  const { server, ann } = await race([CARTS]);
  const moved: number[] = [];
  let before = new Map<number, number>();
  for (let look = 0; look < 6; look++) {
    passTime(4 * 3600, { hidden: true });
    server.game.tick(Infinity);
    // The answer isn't used; asking makes the robots catch up, so that the board read next is
    // current.
    await ranks(ann, MILES, CARTS);
    const now = new Map(rankingOf(server.game.realm(1), MILES, CARTS).all().map(({ member, score }) => [member, score]));
    for (const [id, score] of before) expect(now.get(id)).toBeGreaterThanOrEqual(score);
    // Counts those whose score has risen since the last look; somebody new on the board is
    // compared with 0.
    moved.push([...now].filter(([id, score]) => score > (before.get(id) ?? 0)).length);
    before = now;
  }
  // ann has done nothing for the race, so she must not stand on the board with a score of 0.
  expect([...before.keys()].every(isRobot)).toBe(true);
  // At night nearly all sleep.
  expect(moved.filter((count) => count > 5).length).toBeGreaterThanOrEqual(4);
});

test('a race that ends while the host is off is paid once, as the reward page showed, and the next one begins with an empty list', async () => {
  const { server, ann, player, folder } = await race([ENERGY, CARTS]);
  server.game.change(() => grant(player, [item(PEPPER, 9000)]));
  // Far more than a robot collects in three days, where the keenest usually gets about 200 a day,
  // so first place is certain.
  await eat(ann, 9000);
  expect((await ranks(ann, MILES, CARTS))!.selfRank!.rank).toBe(1);

  const next = new GameServer(hostParts(folder));
  // Five days go past the end of a race of three, so its end is overdue at the next tick.
  passTime(5 * DAY_SECONDS, { hidden: true });
  next.game.tick(Infinity);
  const later = await new TestPlayer(next, 'ann').enter();
  // A second tick after she has entered must not pay again; the comparison below fails on a second
  // letter as well as on a wrong prize.
  next.game.tick(Infinity);
  const letters = () => lettersOf(next.game.playerOf('ann', 1)!).all.filter(({ key }) => key === Mail.EMailTypeRankingTypeActivity23Player);
  expect(letters().map(({ attachs }) => attachs)).toEqual([prizeOf(MILES, 1, CARTS)!.rewards.entites.map(({ type, code, num }) => [type, code, num])]);
  expect(await ranks(later, MILES, CARTS)).toBeUndefined();
  await next.game.parts.control.run('activity', { code: CARTS, begins: 0, lasts: DAY_SECONDS });
  expect((await ranks(later, MILES, CARTS))?.selfRank?.key ?? 0).toBe(0);
  // Asking for the ranking has just begun the new race, which would have paid the old one had it
  // not been settled already.
  expect(letters()).toHaveLength(1);
});
