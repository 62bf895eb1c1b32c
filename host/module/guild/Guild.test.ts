/*
 * Plays the guild modules through a real GameServer: test players send requests, and the tests
 * compare the answers, the pushes and the state left behind in the game. Each test builds its own
 * world with town, so no guild or purse carries over from one to the next; the content is loaded
 * once before them. Requests are awaited one by one because their order decides the outcome.
 * Direct changes to the state go through game.change, and time is moved on with pass.
 */
import { HeroLO } from '#client/config/lo/HeroLO';
import { EAttrType_Battle_Enum as Attr } from '#client/proxy/proto/BattleProto';
import { EEntityType_Common_Enum as Entity } from '#client/proxy/proto/CommonProto';
import * as Proto from '#client/proxy/proto/GuildProto';
import {
  LearnGuildSkill_GuildSkill_C2S,
  LearnGuildSkillR_GuildSkill_S2C,
  ResetGuildSkill_GuildSkill_C2S,
  ResetGuildSkillR_GuildSkill_S2C,
} from '#client/proxy/proto/GuildSkillProto';
import { ChallengeGuildTranscript_GuildTranscript_C2S, ChallengeGuildTranscriptR_GuildTranscript_S2C } from '#client/proxy/proto/GuildTranscriptProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { seeded } from '#client/rules/random';
import { saidIn } from '#client/rules/town/names';
import { grant } from '#host/game/booking';
import { GameServer } from '#host/game/GameServer';
import type { Player } from '#host/game/Player';
import { heroBonuses } from '#host/game/power';
import { isRobot } from '#host/game/robots';
import { woundedOf } from '#host/module/guild/boss';
import { guildOf, infoOf, powerOf, presidentOf, setRank } from '#host/module/guild/guilds';
import { heroesOf } from '#host/module/hero/heroes';
import { lettersOf } from '#host/module/mail/letters';
import { tasksOf } from '#host/module/task/taskPoints';
import { hostParts } from '#tests/hostParts';
import { TestPlayer } from '#tests/TestPlayer';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

const { EGuildOperationType_Guild_Enum: Operation, EGuildPositionType_Guild_Enum: Position } = Proto;
const DAY = 86400;

/** Players of section 60 with full purses, in a world that is open for a month. */
async function town(...names: string[]) {
  // The people send requests as clients do, while the players are the host's own records of the
  // same names, in the same order.
  const server = new GameServer(hostParts());
  const { game } = server;
  // A fixed seed gives the same random draws on every run, so exact results can be expected.
  game.random = seeded(3);
  // Times are in seconds: the world opened 30 × 86400 = 2,592,000 seconds before its present time.
  game.parts.servers.change(1, { openTime: game.clock.now - 30 * DAY });
  const people = await Promise.all(names.map((name) => new TestPlayer(server, name).enter()));
  const players = names.map((name) => game.playerOf(name, 1)!);
  // Each currency is set to a million, so that no request here fails for want of money.
  game.change(() => players.forEach(({ state }) => Object.assign(state, { riskLayer: 60, fightCap: 50_000, money: state.money.map(() => 1_000_000) })));
  const pass = (time: object) => game.parts.control.run('clock', time);
  // The casts spare the tests a check for undefined, but they promise three people even when fewer
  // names were given. Take out no more than were named.
  return { server, game, people: people as [TestPlayer, TestPlayer, TestPlayer], players: players as [Player, Player, Player], pass };
}

/**
 * The defaults make a valid guild, so a test passes just the field it wants to see refused. The
 * answer is the response or an object with err.
 */
const create = (who: TestPlayer, values: object = {}) =>
  who.ask(
    new Proto.CreateGuild_Guild_C2S({ name: '暖灯小屋', notice: '', avatar: 'sign_paw', icon: 'flag_red', requireFightCap: 0, ...values }),
    Proto.CreateGuildR_Guild_S2C,
  );
/**
 * What id stands for depends on the operation: a guild for Join, a player for AgreeJoin,
 * AppointVice and TickOut.
 */
const operate = (who: TestPlayer, operationType: number, id = 0) =>
  who.ask(new Proto.GuildOperation_Guild_C2S({ operationType, id }), Proto.GuildOperationR_Guild_S2C);
const updates = ({ pushes }: TestPlayer) => pushes.filter((push) => push instanceof Proto.GuildUpdateP_Guild_S2C);

test('a guild is founded for its price, fills up to its last place, and its officers rule by their rank', async () => {
  const { game, people: [ann, bob, cat], players: [president, member, third], pass } = await town('ann', 'bob', 'cat');
  // A rude word, a name of nine characters and a sign that is not unlocked yet. All three are
  // refused before anything is founded, which is why ann can still create her guild afterwards.
  for (
    const [values, err] of [[{ name: '傻逼' }, ErrorCode.BadText], [{ name: '暖灯小屋暖灯小屋和' }, ErrorCode.BadText], [{ avatar: 'sign_crown' },
      ErrorCode.Locked]] as const
  )
    expect(await create(ann, values)).toEqual({ err });
  expect((await create(ann)).clientCost.items[0]!.num).toBe(300);
  // Ann is refused for having a guild before her name is looked at. Bob has none, so he gets as
  // far as the name and finds it taken.
  expect([await create(ann), await create(bob)]).toEqual([{ err: ErrorCode.AlreadyDone }, { err: ErrorCode.NameTaken }]);
  const guild = guildOf(president)!;
  // Joining leaves an application here, and the president hears of two of them.
  for (const who of [bob, cat]) await operate(who, Operation.Join, guild.id);
  expect(updates(ann).at(-1)!.applyNum).toBe(2);
  game.change(() => {
    // The size is looked at again for each robot, so filling stops at exactly 11 members. That
    // leaves one place: bob gets it as the twelfth, and cat is refused.
    for (const robot of president.realm.playerIds.map((id) => game.player(id)!)) if (guild.size < 11) guild.join(robot);
  });
  expect([(await operate(ann, Operation.AgreeJoin, member.id)).err, await operate(ann, Operation.AgreeJoin, third.id)]).toEqual([undefined, {
    err: ErrorCode.LimitReached,
  }]);
  expect(updates(bob).at(-1)!.guild!.name).toBe('暖灯小屋');

  // Even a vice president cannot throw out the president, and the president cannot quit while
  // others are in her guild.
  await operate(ann, Operation.AppointVice, member.id);
  expect(await operate(bob, Operation.TickOut, president.id)).toEqual({ err: ErrorCode.NotNow });
  expect(await operate(ann, Operation.Quit)).toEqual({ err: ErrorCode.NotNow });
  await operate(ann, Operation.TickOut, member.id);
  // The member who was thrown out still gets a last push. It names the reason and carries no
  // guild.
  expect([updates(bob).at(-1)!.reason, updates(bob).at(-1)!.guild, guildOf(member)]).toEqual([Operation.TickOut, undefined, null]);
  // 43200 seconds are twelve hours. At exactly twelve hours the way back is still closed, and one
  // second later it is open.
  await pass({ seconds: 43200 });
  expect(await operate(bob, Operation.Join, guild.id)).toEqual({ err: ErrorCode.NotNow });
  await pass({ seconds: 1 });
  expect((await operate(bob, Operation.Join, guild.id)).err).toBeUndefined();
});

test('a guild of the town is found by its name in every language, and nobody else can take that', async () => {
  const { people: [ann, bob] } = await town('ann', 'bob', 'cat');
  const { guilds: [first] } = await ann.ask(new Proto.GetGuildList_Guild_C2S({}), Proto.GetGuildListR_Guild_S2C);
  // The guild is looked for by its Vietnamese name in small letters, which must lead to this one
  // guild.
  const name = saidIn('vi', first!.name);
  const { guilds } = await ann.ask(new Proto.SearchGuild_Guild_C2S({ text: name.toLowerCase() }), Proto.SearchGuildR_Guild_S2C);
  expect([...guilds].map(({ id }) => id)).toEqual([first!.id]);
  // The translated name counts as taken although it is the town's guild under another language.
  // Bob's name has 17 letters and spaces and is refused, while the one below with 14 is accepted.
  expect([await create(ann, { name }), await create(bob, { name: 'Rồng Vàng Xóm Núi' })]).toEqual([{ err: ErrorCode.NameTaken }, { err: ErrorCode.BadText }]);
  expect(await create(bob, { name: 'Rồng Vàng Làng' })).not.toHaveProperty('err');
  // Capitals make no difference between two guilds.
  expect(await create(ann, { name: 'RỒNG Vàng làng' })).toEqual({ err: ErrorCode.NameTaken });
  const rename = (text: string) => bob.ask(new Proto.ChangeName_Guild_C2S({ name: text }), Proto.ChangeNameR_Guild_S2C);
  // Bob may change the capitals of his own name, as his guild is left out when other names are
  // compared. Asking for exactly the name he has by then is refused.
  expect([(await rename('rồng vàng làng')).err, await rename('rồng vàng làng')]).toEqual([undefined, { err: ErrorCode.NameTaken }]);
});

test('a learned skill helps heroes of its profession only, while there is a guild, and a reset pays it back', async () => {
  const { game, people: [ann], players: [player] } = await town('ann');
  await create(ann);
  game.change(() =>
    grant(player,
      HeroLO.store.getValues().filter(({ initStar, code }) => initStar && code % 100 === 1).slice(0, 12).map(({ code }) => [Entity.EEntityTypeHero, code, 1]))
  );
  // A hero without a life bonus counts as 0, so that the values before and after can be
  // subtracted.
  const lives = () =>
    game.change(() => heroesOf(player).all.map(({ uuid, code }) => [HeroLO.get(code)!.profession, heroBonuses(player, uuid)[Attr.Life] ?? 0] as const));
  const before = lives();
  const { clientCost } = await ann.ask(new LearnGuildSkill_GuildSkill_C2S({ professionType: 1, type: 1, levels: 2 }), LearnGuildSkillR_GuildSkill_S2C);
  // Heroes are matched by their place in the list, which relies on the same order in both calls.
  // Two levels add 60000 life to profession 1 and nothing to the others.
  expect(lives().map(([profession, life], place) => [profession, life - before[place]![1]])).toEqual(
    before.map(([profession]) => [profession, profession === 1 ? 60000 : 0]),
  );
  // Without a hero of profession 1 the comparison above would hold even if the skill did nothing.
  expect(before.some(([profession]) => profession === 1)).toBe(true);
  const { clientReward } = await ann.ask(new ResetGuildSkill_GuildSkill_C2S({ professionType: 1 }), ResetGuildSkillR_GuildSkill_S2C);
  // The reset gives back the amount that learning cost, and the bonuses are what they were at the
  // start.
  expect([clientReward.items[0]!.num, lives()]).toEqual([clientCost.items[0]!.num, before]);
});

test('the boss keeps his wounds for the next member, and pays everybody once', async () => {
  const { game, people: [ann, bob], players: [president, member] } = await town('ann', 'bob');
  await create(ann);
  const guild = guildOf(president)!;
  game.change(() => {
    guild.join(member);
    // Both members get the same hero, as they need somebody to fight with.
    for (const player of [president, member]) grant(player, HeroLO.store.getValues().slice(0, 1).map(({ code }) => [Entity.EEntityTypeHero, code, 1]));
  });
  const fight = (who: TestPlayer, id = 1) => who.ask(new ChallengeGuildTranscript_GuildTranscript_C2S({ id }), ChallengeGuildTranscriptR_GuildTranscript_S2C);
  const left = () => game.change(() => woundedOf(guild, 1)!.left);
  const whole = left();
  await fight(ann);
  const wounded = left();
  expect(wounded).toBeLessThan(whole);
  // With one point of life left the next fight is sure to finish him, however strong bob's hero
  // is.
  game.change(() => void (woundedOf(guild, 1)!.left = 1));
  expect((await fight(bob)).info.killedId).toBe(1);
  // Boss 1 is beaten by now, so the next one to challenge is 2, and asking for 1 again is refused.
  expect(await fight(ann)).toEqual({ err: ErrorCode.NotNow });
  // Ann gets her letter although bob struck the last blow, and nobody gets a second one.
  for (const player of [president, member]) expect(lettersOf(player).all.filter(({ key }) => key === 5).length).toBe(1);
});

test('three days after a lone player has founded it his guild has ten members and level 2, also when the host slept at night', async () => {
  const { people: [ann], players: [player], pass } = await town('ann');
  await create(ann);
  // Each day has 16 steps of one hour and then a single step of 8 hours, 24 in all. The long step
  // stands for the night when the host slept.
  for (let day = 0; day < 3; day++) {
    for (let hour = 0; hour < 16; hour++) await pass({ seconds: 3600 });
    // Whoever applied during the day gets in before the night, and the daily devotion brings the
    // guild experience.
    await operate(ann, Operation.AgreeAll);
    await ann.ask(new Proto.GuildDevote_Guild_C2S(), Proto.GuildDevoteR_Guild_S2C);
    // All that fell due meanwhile is made up for at once.
    await pass({ seconds: 8 * 3600 });
  }
  const guild = guildOf(player)!;
  expect([guild.size >= 10, powerOf(guild) >= 100_000, infoOf(guild).level]).toEqual([true, true, 2]);
});

test('a guild whose president stays away is led by whoever is there, and by himself again when only neighbours have kept his place', async () => {
  const { server, game, people: [ann], players: [founder, officer, member], pass } = await town('ann', 'bob', 'cat');
  await create(ann);
  const guild = guildOf(founder)!;
  // Dropping the connection makes a player absent while his place in the guild stays.
  const leave = (account: string) => game.parts.control.run('drop', { account });
  const comeBack = () => new TestPlayer(server, 'ann').enter();
  game.change(() => {
    // Apart from the founder there are just robots in the guild so far. Bob and cat are connected
    // but join later.
    for (const robot of founder.realm.robotIds.slice(0, 3).map((id) => game.player(id)!)) guild.join(robot);
    setRank(guild, game.player(guild.memberIds[1]!)!, Position.EGuildPositionTypeVicePresident);
  });
  await leave('ann');
  await pass({ days: 9 });
  // A robot has taken over after nine days, but gives the place back as soon as the founder
  // returns.
  expect(isRobot(presidentOf(guild)!.id)).toBe(true);
  await comeBack();
  expect(presidentOf(guild)).toBe(founder);

  game.change(() => {
    for (const player of [officer, member]) guild.join(player);
    // The vice president leaves together with the founder, so that his rank is tested against cat,
    // who has none but is there.
    setRank(guild, officer, Position.EGuildPositionTypeVicePresident);
  });
  for (const account of ['ann', 'bob']) await leave(account);
  await pass({ days: 9 });
  expect(presidentOf(guild)).toBe(member);
  await comeBack();
  // This time a real player leads, and he keeps the place when the founder comes back.
  expect(presidentOf(guild)).toBe(member);
});

test("one tap takes all that the guild's activity has reached", async () => {
  const { game, people: [ann], players: [president] } = await town('ann');
  await create(ann);
  // 600 points lie between the steps asked for below: too few for 1000, enough for 500.
  game.change(() => (tasksOf(president).day.points = 600));
  const take = (num: number) => ann.ask(new Proto.GetDailyActNumReward_Guild_C2S({ num }), Proto.GetDailyActNumRewardR_Guild_S2C);
  expect(await take(1000)).toEqual({ err: ErrorCode.NotNow });
  const { clientReward } = await take(500);
  // These are sums over the rows up to 500, each kind of reward merged into one item.
  expect([...clientReward.items].map(({ num }) => num)).toEqual([150, 6]);
  // Step 200 was paid along with 500, so it cannot be taken again.
  expect(await take(200)).toEqual({ err: ErrorCode.AlreadyDone });
});
