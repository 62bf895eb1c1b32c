/*
 * Plays guild war evenings on a real game server by moving its clock, then checks line-ups, duels,
 * pay and recovery through requests and through the stored matches. `war` sets up the world and
 * hands back helpers that look up game, player and match at each access, so they still hold after
 * the host has been replaced. Tests walk from phase to phase with `until` in the short season, or
 * by hours with `pass` once the calendar has been switched on. Phases have to be reached in order,
 * because a request counts only in the phase that the host has begun.
 */
import { HeroLO } from '#client/config/lo/HeroLO';
import { EEntityType_Common_Enum as Entity } from '#client/proxy/proto/CommonProto';
import { EGuildActionLogType_Guild_Enum as Log, GuildWarStatus_Guild_Enum as Status } from '#client/proxy/proto/GuildProto';
import * as Proto from '#client/proxy/proto/GuildWarProto';
import { EPropertyType_Property_Enum as Currency } from '#client/proxy/proto/PropertyProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { phaseAt, ROUNDS } from '#client/rules/guildWar';
import { seeded } from '#client/rules/random';
import { DAY_SECONDS } from '#client/rules/serverDate';
import { grant } from '#host/game/booking';
import { GameServer } from '#host/game/GameServer';
import { findBattle } from '#host/module/battle/battles';
import { codeOf, depart, guildByCode, guildOf } from '#host/module/guild/guilds';
import { lead } from '#host/module/guild/life';
import { duelUuid } from '#host/module/guildWar/duels';
import { judge, settleMatch } from '#host/module/guildWar/verdict';
import { matchesIn, matchOf, seasonOf, teamId, teamsOf, type Match } from '#host/module/guildWar/war';
import { fighterScores, guildScores, zoneOf, ZONES } from '#host/module/guildWar/zones';
import { heroesOf } from '#host/module/hero/heroes';
import { lettersOf } from '#host/module/mail/letters';
import { hostParts, stateFolder } from '#tests/hostParts';
import { TestPlayer } from '#tests/TestPlayer';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, onTestFinished, test, vi } from 'vitest';

beforeAll(loadContent);

/**
 * Letter keys: 21 tells of an evening won, 22 of one lost, 187 of a draw; 23 and 184 pay the
 * season's places of guild and fighter.
 */
const [WON, RANK, FIGHTER] = [[21, 22, 187], 23, 184];

/** Ann leads a guild in a world that is a month old; a short season has begun. */
async function war(folder = stateFolder()) {
  // Opening again on the same folder gives a host that goes on from what was stored. The fixed
  // seed keeps draws and fights the same from run to run.
  const open = () => {
    const server = new GameServer(hostParts(folder));
    server.game.random = seeded(3);
    server.game.parts.servers.change(1, { openTime: server.game.clock.now - 30 * DAY_SECONDS });
    return server;
  };
  // `killHost` replaces both of these, which is why the helpers below read them late instead of
  // keeping a copy.
  let server = open();
  let ann = await new TestPlayer(server, 'ann').enter();
  const self = {
    get game() {
      return server.game;
    },
    get player() {
      return server.game.playerOf('ann', 1)!;
    },
    get match() {
      return matchOf(guildOf(self.player)!)!.match;
    },
    ask: <T extends object>(request: object, reply: new () => T) => ann.ask(request, reply as never) as Promise<T>,
    info: () => ann.ask(new Proto.GetGuildWarInfo_GuildWar_C2S(), Proto.GetGuildWarInfoR_GuildWar_S2C),
    enroll: () => ann.ask(new Proto.Enroll_GuildWar_C2S(), Proto.EnrollR_GuildWar_S2C),
    move: (playerId: number, route: number) => ann.ask(new Proto.ChangeRoute_GuildWar_C2S({ playerId, route }), Proto.ChangeRouteR_GuildWar_S2C),
    letters: (...kinds: number[]) => lettersOf(self.player).all.filter(({ key }) => kinds.includes(key)),
    /** To the next moment in which this phase has lasted for a second. */
    async until(status: Status) {
      // Leaves the phase first if it is already running, so asking for Adjust during Adjust leads
      // to the next evening's. The last second gives the host time to begin what the calendar
      // already shows.
      while (phaseAt(seasonOf(self.game), self.game.clock.now).status === status) await self.pass(1);
      while (phaseAt(seasonOf(self.game), self.game.clock.now).status !== status) await self.pass(1);
      await self.pass(1);
    },
    // Negative seconds set the clock back.
    pass: (seconds: number) => self.game.parts.control.run('clock', { seconds }),
    async killHost() {
      // The time is read before the old host is replaced: the new one must be moved to the same
      // moment, or the season would stand at another phase.
      const { now } = server.game.clock;
      server = open();
      server.game.clock.move(now - server.game.clock.now);
      ann = await new TestPlayer(server, 'ann').enter();
    },
  };
  // Enrolling needs an unlocked war and a team that isn't empty, hence the progress and the hero.
  // Moving others needs an officer, hence the lead.
  self.game.change(() => {
    Object.assign(self.player.state, { riskLayer: 60, level: 30 });
    grant(self.player, [[Entity.EEntityTypeHero, HeroLO.store.getValues()[0]!.code, 1]]);
    lead(self.player);
  });
  // Comes after the guild is founded: the war draws no matches while no guild has a player
  // watching.
  await self.game.parts.control.run('war', {});
  return self;
}

test('a whole season: points add up, nobody fights twice an evening, each place is paid once, and guilds change zones, though the host dies in a battle',
  async () => {
    const town = await war();
    await town.until(Status.Adjust);
    for (let round = 1; round <= ROUNDS; round++) {
      // Round 1 already stands in Adjust; another call would skip its evening.
      if (round > 1) await town.until(Status.Adjust);
      expect(await town.enroll()).toEqual({});
      await town.until(Status.LockTeam);
      if (round === 3) {
        // In the middle of its work: the first duels have been fought.
        town.game.clock.move(12);
        // Ticks by halves and stops at the first duel of Ann's match. One step fights four duels
        // at most, so the match is still open when the host is killed.
        while (!town.match.duels.flat().length) town.game.tick(0.5);
        expect(town.match.isFought).toBe(false);
        await town.killHost();
      }
      await town.until(Status.Account);
    }
    const rounds = Array.from({ length: ROUNDS }, (_, index) => matchesIn(town.game, index + 1));
    for (const matches of rounds) {
      // Routes are keyed by player id, so an id that turns up twice has been in two line-ups of
      // the same evening.
      const fighters = matches.flatMap(({ sides }) => sides.flatMap(({ routes }) => Object.keys(routes)));
      expect(new Set(fighters).size).toBe(fighters.length);
      // Duels are listed by route in the order they were fought. After A against B may come A
      // against C, then D against C: neighbours share exactly one fighter.
      for (const match of matches)
        for (const duels of match.duels)
          for (const [place, { ids }] of duels.entries()) {
            // Whoever has won stays, the other one is gone.
            if (place) expect(ids.filter((id) => duels[place - 1]!.ids.includes(id))).toHaveLength(1);
          }
    }
    const earned = rounds.flat().flatMap(({ sides }) => sides).reduce((sum, { points }) => sum + points, 0);
    // Summed over all zones, guild boards must hold the points of all sides, and fighter boards
    // one point for each duel.
    const total = (boards: typeof guildScores) => ZONES.flatMap((zone) => boards(town.game, zone).all()).reduce((sum, { score }) => sum + score, 0);
    expect([total(guildScores), total(fighterScores)]).toEqual([earned, rounds.flat().flatMap(({ duels }) => duels.flat()).length]);
    const { game, player } = town;
    // Taken before the last Relax phase, which pays the places and then moves the guilds.
    const before = ZONES.flatMap((zone) => guildScores(game, zone).all().map(({ member }) => [member, zone] as const));
    // Gives Ann a place among the fighters whatever her duels brought. It has to follow the sums
    // above, which it would upset.
    fighterScores(game, zoneOf(game, codeOf(guildOf(player)!))).set(player.id, 5);
    await town.until(Status.Close);
    expect([town.letters(...WON).length, town.letters(RANK).length, town.letters(FIGHTER).length]).toEqual([ROUNDS, 1, 1]);
    // A step of 1 is a guild that went one zone up. The sum of 0 means that rises and falls cancel
    // out, as with +1 and -1.
    const steps = before.map(([guild, zone]) => zoneOf(game, guild) - zone);
    expect([steps.includes(1), steps.reduce((sum, step) => sum + step, 0)]).toEqual([true, 0]);
  }, 60_000);

test('who enrols goes where fewest stand, officers move him until line-ups are fixed, and whoever leaves then still fights', async () => {
  const town = await war();
  expect(await town.enroll()).toEqual({ err: ErrorCode.NotNow });
  await town.until(Status.Adjust);
  // Ann's guild is side 0, because the draw puts a guild with a watching player first.
  const places = () => Object.values(town.match.sides[0]!.routes);
  // Counted before she enrols: with 4, 3 and 4 on the routes she must go to the second, which then
  // has 4.
  const fewest = Math.min(...[1, 2, 3].map((route) => places().filter((each) => each === route).length));
  expect([await town.enroll(), await town.enroll()]).toEqual([{}, { err: ErrorCode.AlreadyDone }]);
  const { id } = town.player;
  const own = town.match.sides[0]!.routes[id]!;
  expect(places().filter((each) => each === own)).toHaveLength(fewest + 1);
  // The next route in a circle: 1 to 2, 2 to 3, 3 to 1.
  const other = (own % 3) + 1;
  // Route 4 doesn't exist, and player 1 isn't in this line-up.
  expect([await town.move(id, other), await town.move(id, 4), await town.move(1, 1)]).toEqual([{}, { err: ErrorCode.BadValue }, { err: ErrorCode.BadValue }]);
  expect((await town.info()).self!.routes[other - 1]!.entities.map(({ baseInfo }) => baseInfo.playerId)).toContain(id);

  const strike = () => town.ask(new Proto.UseLightning_GuildWar_C2S({ route: 2 }), Proto.UseLightningR_GuildWar_S2C);
  const { bolts } = (await town.info()).self!;
  expect(bolts).toBeGreaterThan(0);
  for (let bolt = 0; bolt < bolts; bolt++) expect(await strike()).toEqual({});
  expect(await strike()).toEqual({ err: ErrorCode.LimitReached });

  await town.until(Status.LockTeam);
  expect(await town.move(id, own)).toEqual({ err: ErrorCode.NotNow });
  // Held from here on, since `town.match` searches by her guild and she is about to leave it.
  const { match } = town;
  town.game.change(() => {
    // Nobody else of his guild stands there any more: he has to fight.
    const { routes } = match.sides[0]!;
    for (const each of Object.keys(routes).map(Number)) if (each !== id && routes[each] === other) routes[each] = own;
    // Her team is fixed by now, so leaving the guild doesn't strike her from the line-up.
    depart(guildOf(town.player)!, town.player, Log.Quit);
    // Another guild is no more; the evening goes on.
    guildByCode(town.game, matchesIn(town.game, 1).find(({ id: other }) => other !== match.id)!.sides[0]!.guild)!.disband();
  });
  await town.until(Status.Account);
  const fought = town.game.change(() => matchesIn(town.game, 1).find((each) => each.id === match.id)!);
  expect(matchesIn(town.game, 1).every(({ isFought }) => isFought)).toBe(true);
  // The first id of a duel belongs to side 0, and routes count from 1 while the list counts from
  // 0.
  expect(fought.duels[other - 1]!.some(({ ids }) => ids[0] === id)).toBe(true);
  // The thunder was heard: whoever came fresh to that tower had less left.
  expect(fought.duels[1]![0]!.before[1]).toBeLessThan(90);
  expect(town.letters(...WON)).toHaveLength(1);
});

test('an evening pays what its outcome and the broken routes are worth, once, to who took part', async () => {
  const town = await war();
  await town.until(Status.Adjust);
  await town.enroll();
  // Settles the same match again for each case with other route winners, and takes the newest
  // letter.
  const settled = (won: Match['won']) => town.game.change(() => {
    const match = Object.assign(town.match, { won });
    judge(match);
    settleMatch(town.game, match);
    return town.letters(...WON).at(-1)!;
  });
  const { EPropertyTypeDevote: Devote, EPropertyTypeDiamond: Diamond } = Currency;
  // Winners are side numbers by route, null for none. Two routes to one wins: 600 and 100, plus
  // 200 for two broken routes. One each is a draw: 400 and 50, plus 100 for one route. None
  // against one loses: 300 and 10, with nothing for routes.
  for (const [won, kind, attachs] of [
    [[0, 1, 0], 21, [[Devote, 600], [Diamond, 100], [Devote, 200]]],
    [[0, 1, null], 187, [[Devote, 400], [Diamond, 50], [Devote, 100]]],
    [[null, 1, null], 22, [[Devote, 300], [Diamond, 10]]],
  ] as [Match['won'], number, number[][]][]) {
    const letter = settled(won);
    expect([letter.key, letter.attachs.map(([, code, num]) => [code, num])]).toEqual([kind, attachs]);
  }
});

test('a duel can be seen again as it was, also when both have changed their teams', async () => {
  const town = await war();
  await town.until(Status.Adjust);
  await town.enroll();
  await town.until(Status.Account);
  // The match is kept because by the end of the test another evening has been drawn.
  const { game, match } = town;
  const again = () => match.duels.flatMap((duels, route) => duels.map((duel, place) => {
    const { rounds, result } = game.change(() => findBattle(game, duelUuid(match, route + 1, place)))!;
    return JSON.stringify([result, rounds]);
  }));
  const seen = again();
  // The result comes first in the text, so its digit is at index 1: 1 if the left fighter had
  // anything left, otherwise 2.
  expect(seen.map((text) => Number(text[1]))).toEqual(match.duels.flat().map(({ after }) => (after[0] ? 1 : 2)));
  game.change(() => {
    // Changes the heroes of everyone who fought; a replay built from present teams would now
    // differ.
    for (const id of match.duels.flat().flatMap(({ ids }) => ids)) for (const hero of heroesOf(game.player(id)!).all) hero.level = 1;
  });
  await town.until(Status.Adjust);
  expect(again()).toEqual(seen);
  expect(findBattle(game, 'war_1-1_1_0')).toBeNull();
});

test('a host that slept through a night, and then until Friday, makes up for the evenings', async () => {
  const town = await war();
  await town.game.parts.control.run('war', { short: false });
  const { game } = town;
  // Ten in the morning on the second day of next week, counted from the start of this one.
  await town.pass(game.clock.week + 8 * DAY_SECONDS + 10 * 3600 - game.clock.now);
  expect(await town.enroll()).toEqual({});
  // In the morning nobody has done much yet: the guild belongs to the war for what it did the day before.
  await town.pass(23 * 3600);
  expect(await town.enroll()).toEqual({});
  // Two more evenings pass without her, which leaves her with two letters at the end.
  await town.pass(2 * DAY_SECONDS);
  const scores = guildScores(game, zoneOf(game, codeOf(guildOf(town.player)!)));
  // The length is asked too, because `every` is true for a round without matches.
  expect([1, 2, 3, 4].map((round) => matchesIn(game, round).length > 0 && matchesIn(game, round).every(({ isFought }) => isFought))).toEqual([true, true, true,
    true]);
  expect(scores.top(100).reduce((sum, { score }) => sum + score, 0)).toBeGreaterThan(0);
  expect([town.letters(...WON).length, (await town.info()).self!.selfEnrolled]).toEqual([2, false]);
});

test('a clock that is set back while line-ups are being fixed lets nobody in late, and one broken team holds up no evening', async () => {
  const town = await war();
  const { game } = town;
  await town.game.parts.control.run('war', { short: false });
  // The clock stands at 19:30:30 and then goes back to 19:28:30. Fixing has begun, so enrolling
  // stays closed although the clock shows an earlier time.
  await town.pass(game.clock.week + DAY_SECONDS + 19.5 * 3600 + 30 - game.clock.now);
  await town.pass(-120);
  expect(await town.enroll()).toEqual({ err: ErrorCode.NotNow });
  // Keeps the errors that the broken team provokes out of the output.
  const log = vi.spyOn(console, 'error').mockReturnValue();
  onTestFinished(() => log.mockRestore());
  game.change(() => {
    const [one, other] = matchesIn(game, 2);
    // Somebody without a team, and one that no battle can be fought with.
    one!.sides[0]!.routes[town.player.id] = 1;
    const id = Object.keys(other!.sides[0]!.routes)[0]!;
    Object.assign(teamsOf(game).get(teamId(2, Number(id)))!, { places: null });
  });
  await town.pass(3600);
  const matches = matchesIn(game, 2);
  // Only the match with the broken team stays unfought: its failed duty is dropped and the others
  // go on. The fighter without a team doesn't stop his match.
  expect([matches.length > 2, matches.filter(({ isFought }) => !isFought).length]).toEqual([true, 1]);
});

test('who comes at eight for the battle can enrol for the next evening within half an hour', async () => {
  const town = await war();
  await town.game.parts.control.run('war', { short: false });
  await town.pass(town.game.clock.week + DAY_SECONDS + 20 * 3600 - town.game.clock.now);
  expect(await town.enroll()).toEqual({ err: ErrorCode.NotNow });
  // At 20:25 the next evening is open; a day later its letter is the only one, as she missed the
  // first.
  await town.pass(25 * 60);
  expect(await town.enroll()).toEqual({});
  await town.pass(DAY_SECONDS);
  expect(town.letters(...WON)).toHaveLength(1);
});
