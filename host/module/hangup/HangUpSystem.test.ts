/*
 * Plays the campaign as a client would: it asks for a battle, fights it here by the shared rules,
 * and reports the deeds, which the host then fights again before it believes a win. Time moves by
 * the control command for the clock, so hours of idling or absence take no real waiting. The
 * helpers build on each other: a challenge is fought, the clock is moved on, and the result is
 * reported. Each test starts with a server and player of its own.
 */
import { HangUpCreepLO } from '#client/config/lo/HangUpCreepLO';
import { HangUpLO } from '#client/config/lo/HangUpLO';
import { HangUpTurretLO } from '#client/config/lo/HangUpTurretLO';
import { SBattleInfoP_Battle_S2C } from '#client/proxy/proto/BattleProto';
import * as Proto from '#client/proxy/proto/HangUpSystemProto';
import { EPropertyType_Property_Enum } from '#client/proxy/proto/PropertyProto';
import { writeDeeds } from '#client/rules/battle/deeds';
import { fight } from '#client/rules/battle/fight';
import { readBattle } from '#client/rules/battle/record';
import { tapAttacker } from '#client/rules/battle/tapAttacker';
import { setWaveRules } from '#client/rules/campaign';
import { ErrorCode } from '#client/rules/ErrorCode';
import type { GameServer } from '#host/game/GameServer';
import type { Player } from '#host/game/Player';
import { attackerOf } from '#host/module/hangup/battles';
import { campaignOf } from '#host/module/hangup/progress';
import { heroesOf } from '#host/module/hero/heroes';
import { annPlays } from '#tests/annPlays';
import { TestPlayer } from '#tests/TestPlayer';
import { settled } from '#tests/time';
import { loadContent } from '#tools/content/load';
import { beforeAll, beforeEach, expect, onTestFinished, test, vi } from 'vitest';

const WIN = 1;
const LOSE = 2;
const HOUR = 3600;

/**
 * Set anew before each test. The helpers read ann when they are called, so a test may replace her
 * with a fresh connection.
 */
let server: GameServer;
let ann: TestPlayer;
let player: Player;

beforeAll(loadContent);
beforeEach(async () => {
  ({ server, ann, player } = await annPlays());
});

/** Asks for the next battle. */
async function challenge() {
  await ann.ask(new Proto.Challenge_HangUpSystem_C2S(), Proto.ChallengeR_HangUpSystem_S2C);
  // The battle comes as a push beside the answer. Earlier battles stay in the list, so the last
  // one is the one just asked for.
  return ann.pushes.findLast((push) => push instanceof SBattleInfoP_Battle_S2C)!.battle;
}
const report = (values: object) => ann.ask(new Proto.DealBattleResult_HangUpSystem_C2S({ clickNum: 3, ...values }), Proto.DealBattleResultR_HangUpSystem_S2C);
/** Fights like the client: he strikes before each action. */
async function fought(attack?: number, dish?: number) {
  const battle = readBattle(await challenge());
  const { riskLayer: sectionId } = player.state;
  // The host sets the same rules for the same wave before it repeats the fight; without them the
  // two fights could end differently.
  setWaveRules(battle, { sectionId, round: campaignOf(player).round });
  // A given attack or dish builds a striker the host may not agree with, which the tests for
  // cheating need. Without one, the host's own figures for this player are used.
  battle.aiEntitys.add(attack ? tapAttacker(attack, dish) : server.game.change(() => attackerOf(player)));
  // Five taps in each of 200 steps, all at the origin.
  fight(battle, Array.from({ length: 200 }, (_, step) => ({ step, taps: Array(5).fill({ pos: { x: 0, y: 0, z: 0 } }) })));
  return { result: battle.result, battleUuid: battle.uuid, deeds: writeDeeds(battle) };
}
async function win(lives: { key: number; value: number }[] = []) {
  const deeds = await fought();
  // The host allows a tenth of a second at the least for each step, counted from the challenge. A
  // minute leaves room for about 600 steps; a report without any wait would be refused.
  await control('clock', { seconds: 60 });
  return report({ ...deeds, livesList: lives });
}
const control = (command: string, values: object) => server.game.parts.control.run(command, values);
const startAt = (section: number) => control('state', { account: 'ann', set: { riskLayer: section } });

test('each win leads on by one wave, and a section pays once', async () => {
  const waves = HangUpLO.get(1)!.round!.length;
  const first = await challenge();
  // In the first section the taps fight alone, so the player's own team is empty and just the
  // enemies' team has fighters.
  expect(first.teams.map(({ entities }) => entities.length)).toEqual([0, expect.any(Number)]);
  const battle = await fought();
  await control('clock', { seconds: 60 });
  const reply = await report(battle);
  expect([reply.challengeInfo, reply.clientReward]).toMatchObject([{ sectionId: 1, round: 2 }, { items: [{ type: 1 }] }]);
  // A booked win clears the issued battle, so the same report finds none to match.
  expect(await report(battle)).toEqual({ err: ErrorCode.AlreadyDone });
  // Wave 1 is won already and the last one is kept for below: with five waves this loop wins 2, 3
  // and 4.
  for (let wave = 2; wave < waves; wave++) await win();
  const last = await win();
  expect(last.challengeInfo).toMatchObject({ sectionId: 2, round: 1 });
  expect(last.clientReward!.heros).toHaveLength(2);
  expect(player.state.riskLayer).toBe(2);
});

test('the last section is fought again and again, and pays once', async () => {
  const [easy] = HangUpCreepLO.store.getValues();
  // Every creep lookup now gives the first, easy one, so that a new player can win in the last
  // section. The spy is taken off afterwards, since other tests need the real creeps.
  const waves = vi.spyOn(HangUpCreepLO, 'get').mockReturnValue(easy!);
  onTestFinished(() => waves.mockRestore());
  await startAt(HangUpLO.store.length);
  // Money is kept in a list that starts at 0 while the property types start at 1.
  const diamonds = () => player.state.money[EPropertyType_Property_Enum.EPropertyTypeDiamond - 1]!;
  const gained = async () => {
    const before = diamonds();
    expect((await win()).challengeInfo).toMatchObject({ sectionId: HangUpLO.store.length, round: 1 });
    return diamonds() - before;
  };
  // The elements are worked out from left to right: the first win pays diamonds, the second in the
  // same section pays none.
  expect([await gained() > 0, await gained()]).toEqual([true, 0]);
});

test('who only says that he has won, strikes harder than he can, or is done at once has won nothing', async () => {
  const battle = await fought(10);
  expect(battle.result).toBe(WIN);
  // With no time gone by the host reckons with 1 second, enough for ten steps at most.
  expect(await report(battle), 'at once').toEqual({ err: ErrorCode.Changed });
  await control('clock', { seconds: 60 });
  // The refusal before left the battle open, otherwise this would be AlreadyDone. Without deeds
  // the host repeats the fight with no taps, and in this section nobody else strikes.
  expect(await report({ ...battle, deeds: undefined }), 'idle').toEqual({ err: ErrorCode.Changed });
  const strong = await fought(1_000_000);
  await control('clock', { seconds: 60 });
  expect(await report(strong), 'too strong').toEqual({ err: ErrorCode.Changed });
  const [{ code } = { code: 0 }] = HangUpTurretLO.store.getValues();
  // The dish ended one second ago and has no paused time left, so it neither runs when the battle
  // is issued nor counts as served since.
  await control('state', { account: 'ann', part: 'HangUpSystem', set: { turret: { code, endDt: server.game.clock.now - 1, left: 0 } } });
  const fed = await fought(10, code);
  await control('clock', { seconds: 60 });
  expect(await report(fed), 'with a dish that is eaten up').toEqual({ err: ErrorCode.Changed });
  expect(player.state.riskLayer).toBe(1);
});

test('blows count as quick as a hand gives them, however late the host hears of the battle', async () => {
  const honest = await fought(3);
  // All blows of the battle are pressed into its first step. The hour that passes next makes sure
  // that it is their speed, and not the length of the fight, that gets refused.
  const strikes = honest.deeds.orders.flatMap((order) => [...order.strikes]);
  const orders = [new Proto.FighterOrder_HangUpSystem_C2S({ step: 0, strikes })];
  await control('clock', { seconds: HOUR });
  expect(await report({ ...honest, deeds: { ...honest.deeds, orders } })).toEqual({ err: ErrorCode.Changed });
  // The issued battle outlasts the lost connection, and the honest report still counts an hour
  // later.
  await control('drop', { account: 'ann' });
  await ann.logIn();
  expect((await report(honest)).challengeInfo.round).toBe(2);
});

test('a lost battle changes nothing, and only the battle that was asked for last counts', async () => {
  const abandoned = await challenge();
  // A loss is answered before any battle is looked up, so it needs no uuid.
  expect((await report({ result: LOSE })).challengeInfo).toMatchObject({ sectionId: 1, round: 1 });
  await challenge();
  // The second challenge has replaced the first, whose uuid no longer matches.
  expect(await report({ result: WIN, battleUuid: abandoned.uuid })).toEqual({ err: ErrorCode.AlreadyDone });
});

test('nobody comes out of a battle who was not in it, or with more life than he has', async () => {
  // Heroes take part from here on; in section 1 there would be no fighter of his own to report
  // lives for.
  await startAt(2);
  await win();
  // In turn: a key that is none of his fighters, one life more than the 1000 that fighter 1197 can
  // have, and a life below zero. Each refusal leaves the wave as it was, so the full 1000
  // afterwards leads from round 2 to 3.
  for (const lives of [[{ key: 2101, value: 1 }], [{ key: 1197, value: 1001 }], [{ key: 1197, value: -1 }]]) {
    expect(await win(lives), JSON.stringify(lives)).toEqual({ err: ErrorCode.BadValue });
  }
  expect((await win([{ key: 1197, value: 1000 }])).challengeInfo.round).toBe(3);
});

test('each goal of the cup pays once, in its turn', async () => {
  const take = (id: number) => ann.ask(new Proto.GetAchievementRewards_HangUpSystem_C2S({ id }), Proto.GetAchievementRewardsR_HangUpSystem_S2C);
  expect(await take(1)).toEqual({ err: ErrorCode.NotNow });
  await startAt(5);
  // Goals are taken in order. While the first is open, any other id is refused as done, even one
  // whose section he has passed.
  expect(await take(2)).toEqual({ err: ErrorCode.AlreadyDone });
  expect((await take(1)).challengeInfo.goals).toBe(1);
  expect(await take(1)).toEqual({ err: ErrorCode.AlreadyDone });
});

test('idle income gathers up to its limit', async () => {
  const take = async () => {
    const { err, clientReward } = await ann.ask(new Proto.GetHangUpRewards_HangUpSystem_C2S(), Proto.GetHangUpRewardsR_HangUpSystem_S2C);
    // Gives the error code or the amount, so that both can be compared in one line.
    return err || clientReward.items[0]!.num;
  };
  const hourly = HangUpLO.get(1)!.hangUpRewards.entites[0]!.num;
  expect(await take()).toBe(ErrorCode.NotNow);
  await control('clock', { seconds: HOUR });
  expect(await take()).toBe(hourly);
  await control('clock', { days: 3 });
  // Three days are 72 hours, of which the bowl holds 12; the rest is lost.
  expect(await take()).toBe(12 * hourly);
  // Another device of the same player comes too late.
  expect(await take()).toBe(ErrorCode.NotNow);
});

test('the team goes on while the player is away, until it loses, and he finds out how far when he is back', async () => {
  const march = () => ann.ask(new Proto.DealOfflineHangUp_HangUpSystem_C2S(), Proto.DealOfflineHangUpR_HangUpSystem_S2C);
  const leave = async (hours: number) => {
    // The clock moves between the drop and the return, since the host counts the time from when
    // the player was last seen until he enters.
    await control('drop', { account: 'ann' });
    await settled();
    await control('clock', { seconds: hours * HOUR });
    ann = await new TestPlayer(server, 'ann').enter();
  };
  // Played wins bring the rewards of the sections, two heroes among them from the first, while
  // startAt would just set the number.
  while (player.state.riskLayer < 5) await win();
  // Strong enough to win whatever the lots say.
  for (const id of heroesOf(player).ids) await control('state', { account: 'ann', collection: 'Heroes', id, set: { level: 60 } });
  await leave(2);
  const { oldSectionId, challengeInfo, time, clientReward } = await march();
  expect([oldSectionId, time]).toEqual([5, 2 * HOUR]);
  expect(challengeInfo.sectionId).toBeGreaterThan(5);
  // Two hours allow two sections at most, from 5 to 7.
  expect(challengeInfo.sectionId).toBeLessThanOrEqual(7);
  expect(clientReward!.items.length).toBeGreaterThan(0);
  // The first march has used up the time away, so a second one starts and ends where that one
  // stopped.
  expect(await march()).toMatchObject({ oldSectionId: challengeInfo.sectionId, time: 0 });

  await startAt(20);
  await leave(12);
  const { sectionId } = (await march()).challengeInfo;
  expect(sectionId).toBeGreaterThan(20);
  // Twelve hours could lead as far as 32; staying below it shows that a lost battle ended the
  // march.
  expect(sectionId).toBeLessThan(20 + 12);
});
