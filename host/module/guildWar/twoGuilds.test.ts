/*
 * Plays a whole evening of the guild war through a real GameServer, with the clock moved by hand,
 * and then the opening of the next round. rivals builds two guilds and returns the handles by
 * which the test acts; most of them send requests as a client would, while changeSides and letters
 * reach into the game directly. The steps build on each other: routes are chosen in Adjust, fixed
 * in LockTeam, fought over in Battle and paid for by Relax.
 */
import { HeroLO } from '#client/config/lo/HeroLO';
import { EBattleResult_Battle_Enum as Result } from '#client/proxy/proto/BattleProto';
import { EEntityType_Common_Enum as Entity } from '#client/proxy/proto/CommonProto';
import { EGuildActionLogType_Guild_Enum as Log, GuildWarStatus_Guild_Enum as Status } from '#client/proxy/proto/GuildProto';
import * as Proto from '#client/proxy/proto/GuildWarProto';
import { EMailType_Mail_Enum as Mail } from '#client/proxy/proto/MailProto';
import { RankingType_Ranking_Enum as Ranking } from '#client/proxy/proto/RankingProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { phaseAt, turned } from '#client/rules/guildWar';
import { seeded } from '#client/rules/random';
import { DAY_SECONDS } from '#client/rules/serverDate';
import { grant } from '#host/game/booking';
import { GameServer } from '#host/game/GameServer';
import { rankingOf } from '#host/game/rankings';
import { codeOf, depart, enter, guildOf } from '#host/module/guild/guilds';
import { lead } from '#host/module/guild/life';
import { seasonOf } from '#host/module/guildWar/war';
import { guildScores, zoneOf } from '#host/module/guildWar/zones';
import { lettersOf } from '#host/module/mail/letters';
import { hostParts } from '#tests/hostParts';
import { TestPlayer } from '#tests/TestPlayer';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

/**
 * The first of each list leads. gil belongs to the cats but doesn't enrol for the first evening,
 * so he shows what happens to a member who stays out.
 */
const CATS = ['ann', 'bob', 'cat', 'gil'];
const DOGS = ['dan', 'eve', 'fay'];
const OUTCOMES = [Mail.EMailTypeGuildWarWin, Mail.EMailTypeGuildWarDraw, Mail.EMailTypeGuildWarLose];

/** Two guilds of several players each, of whom the first one leads, are the strongest of their world and about to meet. */
async function rivals() {
  const server = new GameServer(hostParts());
  const { game } = server;
  // A fixed seed makes whatever draws on the game's own luck come out the same in each run.
  game.random = seeded(3);
  game.parts.servers.change(1, { openTime: game.clock.now - 30 * DAY_SECONDS });
  const lines = new Map<string, TestPlayer>();
  for (const name of [...CATS, ...DOGS]) lines.set(name, await new TestPlayer(server, name).enter());
  const player = (name: string) => game.playerOf(name, 1)!;
  // The line is looked up at each request, so after `come` has replaced it the new one is used.
  const ask = <T extends object>(name: string, request: object, reply: new () => T) => lines.get(name)!.ask(request, reply as never) as Promise<T>;
  game.change(() => {
    for (const name of lines.keys()) {
      Object.assign(player(name).state, { riskLayer: 60, level: 30 });
      grant(player(name), [[Entity.EEntityTypeHero, HeroLO.store.getValues()[0]!.code, 1]]);
    }
    for (const [leader, ...members] of [CATS, DOGS]) {
      // This has to come first: the guild of the leader is asked for right after and must exist.
      lead(player(leader!));
      const guild = guildOf(player(leader!))!;
      for (const name of members) enter(guild, player(name));
      // guildsByPower sorts by this board, so a score this high puts both before the other guilds
      // when zones are filled.
      rankingOf(guild.realm, Ranking.RankingTypeGuild).set(codeOf(guild), 1e12);
    }
  });
  const pass = (seconds: number) => game.parts.control.run('clock', { seconds });
  /** To the second second of the next such phase. */
  const until = async (status: Status) => {
    // Goes second by second so as not to jump over a phase. If the phase is already running, only
    // the one second below passes.
    while (phaseAt(seasonOf(game), game.clock.now).status !== status) await pass(1);
    await pass(1);
  };
  await game.parts.control.run('war', {});
  await until(Status.ZoneMatch);
  game.change(() => {
    for (const leader of ['ann', 'dan']) {
      const code = codeOf(guildOf(player(leader))!);
      // Points go to the board of the zone in which the guild is at this moment, so the zone is
      // asked for only now.
      guildScores(game, zoneOf(game, code)).set(code, 100);
    }
  });
  return {
    player,
    pass,
    until,
    come: async (name: string) => void lines.set(name, await new TestPlayer(server, name).enter()),
    /** His line is cut; the same session goes on. */
    comeBack: (name: string) => lines.get(name)!.logIn(),
    hangUp: (name: string) => game.parts.control.run('drop', { account: name }),
    info: (name: string) => ask(name, new Proto.GetGuildWarInfo_GuildWar_C2S(), Proto.GetGuildWarInfoR_GuildWar_S2C),
    enroll: (name: string) => ask(name, new Proto.Enroll_GuildWar_C2S(), Proto.EnrollR_GuildWar_S2C),
    move: (officer: string, name: string, route: number) =>
      ask(officer, new Proto.ChangeRoute_GuildWar_C2S({ playerId: player(name).id, route }), Proto.ChangeRouteR_GuildWar_S2C),
    changeSides: (name: string, leader: string) => game.change(() => {
      depart(guildOf(player(name))!, player(name), Log.Quit);
      enter(guildOf(player(leader))!, player(name));
    }),
    // Other letters, such as those for places in a ranking, are left out, so that only outcomes of
    // matches are compared.
    letters: (name: string) => lettersOf(player(name)).all.map(({ key }) => key).filter((key) => OUTCOMES.includes(key)),
  };
}

test('two guilds of players fight an evening, though one of them changes sides, one sleeps and one loses his line', async () => {
  const town = await rivals();
  const { player, info, enroll, move, letters, until, pass } = town;
  const everybody = [...CATS, ...DOGS];
  const fighters = everybody.filter((name) => name !== 'gil');
  /** On which route he stands, as somebody of his or the other guild sees it. */
  const seen = async (name: string, by: string) => {
    const { self, opponent } = await info(by);
    const of = (side = self) => side!.routes.find(({ entities }) => entities.some(({ baseInfo }) => baseInfo.playerId === player(name).id))?.index;
    // Positive if he stands on the viewer's own side, negative if on the other: -2 means route 2
    // of the opponent. If he stands nowhere it is NaN, which equals no route.
    return of() ?? -of(opponent)!;
  };
  await until(Status.Adjust);
  for (const name of fighters) expect(await enroll(name)).toEqual({});
  // From here until Relax fay is offline; being moved, fighting and being paid must all work
  // without a session.
  await town.hangUp('fay');
  for (const [officer, name] of [['ann', 'bob'], ['dan', 'fay']] as const) {
    // Always another route, since a move to the same one is refused: 1 gives 2, 2 gives 3 and 3
    // gives 1.
    const elsewhere = ((await seen(name, officer)) % 3) + 1;
    // bob is no officer and is refused, for himself as for a member of the other guild. He has to
    // try first, while the move would still change something.
    expect([await move('bob', name, elsewhere), await move(officer, name, elsewhere)]).toEqual([{ err: ErrorCode.NotNow }, {}]);
    // One of the two viewers sees his own side and the other the opponent. Sorting as text puts
    // the minus sign before digits, so the same expectation fits bob and fay.
    expect([await seen(name, 'bob'), await seen(name, 'eve')].sort()).toEqual([-elsewhere, elsewhere]);
  }
  expect(await move('ann', 'eve', 1)).toEqual({ err: ErrorCode.BadValue });

  // Whoever goes now still fights for those whom he has left, though he belongs to the others.
  await until(Status.LockTeam);
  // Taken down before cat leaves, to compare with after the battle. Had cat gone before the lock,
  // lockLineup would have struck the route out.
  const catStands = await seen('cat', 'ann');
  town.changeSides('cat', 'dan');
  await until(Status.Battle);
  await pass(20);
  await town.hangUp('eve');
  await pass(10);
  await town.comeBack('eve');
  const [ann, cat, dan, eve] = await Promise.all(['ann', 'cat', 'dan', 'eve'].map(info));
  // cat now looks from the guild of the dogs, so the old place appears as the opponent's; enrolled
  // still holds because of the locked team.
  expect([await seen('cat', 'ann'), await seen('cat', 'cat'), cat!.self!.selfEnrolled]).toEqual([catStands, -catStands, true]);
  // Having been cut off during the battle must make no difference to what eve is told.
  expect(eve).toEqual(dan);
  expect(dan!.guildBattleInfo!.score).toEqual(ann!.guildBattleInfo!.score.toReversed());
  // Only the result of each route is turned; the duels themselves must be the same for both
  // guilds.
  const mirrored = ann!.routeRecords.map((route) => ({ ...route, result: turned(route.result) }));
  expect(dan!.routeRecords.map((route) => ({ ...route }))).toEqual(mirrored);
  // Otherwise the comparison could succeed on empty lists.
  expect(mirrored.every(({ records }) => records.length > 0)).toBe(true);

  await until(Status.Relax);
  await town.come('fay');
  const kinds = {
    [Result.EBattleResultWin]: Mail.EMailTypeGuildWarWin,
    [Result.EBattleResultDraw]: Mail.EMailTypeGuildWarDraw,
    [Result.EBattleResultLose]: Mail.EMailTypeGuildWarLose,
  };
  const paid = everybody.map((name) => {
    // Goes by the guild for which somebody fought, so cat is paid with the cats.
    const { result } = (CATS.includes(name) ? ann : dan)!.guildBattleInfo!;
    return name === 'gil' ? [] : [kinds[result as Result]];
  });
  expect(everybody.map(letters)).toEqual(paid);

  await until(Status.Adjust);
  const next = await info('ann');
  expect([next.self!.selfEnrolled, next.opponent!.guild.id === ann!.opponent!.guild.id, next.routeRecords.length]).toEqual([false, false, 0]);
  for (const name of everybody) expect(await enroll(name)).toEqual({});
  // A new round has begun and nobody may have been paid twice for the last.
  expect(everybody.map(letters)).toEqual(paid);
  // Whoever goes while line-ups are open leaves his bunk to others.
  town.changeSides('bob', 'dan');
  const { self } = await info('ann');
  expect(self!.routes.flatMap(({ entities }) => [...entities]).some(({ baseInfo }) => baseInfo.playerId === player('bob').id)).toBe(false);
  // He can stand for his new guild in the same round, as his old place is gone.
  expect(await enroll('bob')).toEqual({});
});
