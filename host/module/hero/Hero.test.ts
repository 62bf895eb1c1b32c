/*
 * Plays out the growth and placing of heroes against a running game server and checks the replies
 * together with the state behind them. Before each test annPlays hands over a server, a client and
 * the player behind that client, and the helpers use whatever these three variables hold when they
 * are called. Growth and moves go through requests, as from a real client, while gifts and looks
 * at the state reach straight into the server through server.game.change. Within a test the steps
 * build on one another, so their order matters.
 */
import * as Proto from '#client/proxy/proto/HeroProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { equippedPower } from '#client/rules/fightPower';
import { heroAttributes } from '#client/rules/hero';
import { levelCosts } from '#client/rules/heroGrowth';
import { grant, itemsOf, type Entry } from '#host/game/booking';
import { deedsOf } from '#host/game/deeds';
import type { GameServer } from '#host/game/GameServer';
import type { Player } from '#host/game/Player';
import { heroBonuses } from '#host/game/power';
import { campaignTeam, heroesOf, uuidOfHero } from '#host/module/hero/heroes';
import { annPlays, EVERYTHING_OPEN } from '#tests/annPlays';
import type { TestPlayer } from '#tests/TestPlayer';
import { loadContent } from '#tools/content/load';
import { beforeAll, beforeEach, expect, test } from 'vitest';

/**
 * Codes with one star; a star more is the next code, as the growth test shows with DOG + 1.
 */
const [DOG, PIG, FOX] = [41004001, 41004701, 41000101];
const [DOG_CHIP, BADGE] = [30100040, 30001001];

let server: GameServer;
let ann: TestPlayer;
let player: Player;

beforeAll(loadContent);
beforeEach(async () => {
  ({ server, ann, player } = await annPlays(EVERYTHING_OPEN));
});

/**
 * An entry is type, code and number: [2, DOG, 2] is two dogs, [1, 2, 50] is 50 of the money with
 * code 2, and type 3 stands before chips and badges.
 */
const give = (...entries: Entry[]) => server.game.change(() => grant(player, entries));
const uuidOf = (code: number) => uuidOfHero(player, code);
const heroes = async () => (await ann.ask(new Proto.GetHeroInfo_Hero_C2S(), Proto.GetHeroInfoR_Hero_S2C)).heros;
const dog = () => server.game.change(() => heroesOf(player).get(uuidOf(DOG))!);
/**
 * Unless told otherwise it sends the level that the hero has at the moment of the call, so that
 * repeated presses are accepted; a fixed level plays a client that lags behind.
 */
const raise = (levels: number, level = dog().level) =>
  ann.ask(new Proto.HeroUpGrade_Hero_C2S({ uuid: uuidOf(DOG), level, levels }), Proto.HeroUpGradeR_Hero_S2C);
const section = () => {
  const { uuid, sectionLevel } = dog();
  return ann.ask(new Proto.HeroUpSection_Hero_C2S({ uuid, sectionLevel }), Proto.HeroUpSectionR_Hero_S2C);
};
/**
 * The default stays 1 also after the hero has risen, which makes a second plain call an outdated
 * one.
 */
const star = (starLevel = 1) => ann.ask(new Proto.HeroUpStar_Hero_C2S({ uuid: uuidOf(DOG), starLevel }), Proto.HeroUpStarR_Hero_S2C);
const awake = () => ann.ask(new Proto.AwakeHero_Hero_C2S({ uuid: uuidOf(DOG), awakeLevel: 0 }), Proto.AwakeHeroR_Hero_S2C);

test('new heroes take the free places; a second one of a family becomes chips', async () => {
  expect(await heroes()).toHaveLength(0);
  // The first dog becomes a hero, the second one 30 chips, and the chips come back in the reply
  // beside the money.
  const reward = give([2, DOG, 2], [2, PIG, 1], [1, 2, 50]);
  expect(reward.heros.map(({ code, pos, level }) => [code, pos, level])).toEqual([[DOG, 1, 1], [PIG, 2, 1]]);
  expect(reward.items).toMatchObject([{ type: 3, code: DOG_CHIP, num: 30 }, { type: 1, code: 2, num: 50 }]);
  expect(itemsOf(player)[DOG_CHIP]).toBe(30);
  expect(Object.keys(campaignTeam(player))).toEqual(['1', '2']);
  const powers = (await heroes()).map(({ fightCap }) => fightCap);
  // Both stand in the formation, so the player's power is the sum of theirs.
  expect(player.state.fightCap).toBe(powers[0]! + powers[1]!);
});

test('the sturdy stand in front, whoever comes first', async () => {
  const [ROOSTER, DUCK, FROG] = [41005301, 41005501, 41003901];
  // One grant for each, so that everybody finds the places as the one before has left them. DOG
  // takes 1 and ROOSTER 2; PIG gets the free place 3 behind them, is sturdier than DOG and changes
  // with him. DUCK and FROG stay at 4 and 5.
  for (const friend of [DOG, ROOSTER, PIG, DUCK, FROG]) give([2, friend, 1]);
  const team = (await heroes()).sort((a, b) => a.pos - b.pos);
  expect(team.map(({ code }) => code)).toEqual([PIG, ROOSTER, DOG, DUCK, FROG]);
});

test('growth costs what the rules say; a step that is not due, not paid or not open changes nothing', async () => {
  give([2, DOG, 1]);
  // Money and items are copied, or a later change in place would alter the snapshot too and the
  // comparison would prove nothing.
  const state = () => server.game.change(() => ({ power: player.state.fightCap, money: [...player.state.money], items: { ...itemsOf(player) } }));
  const refused = async (step: () => Promise<{ err: number }>, err: ErrorCode) => {
    const before = state();
    expect(await step()).toEqual({ err });
    expect(state()).toEqual(before);
  };
  // The number in the first cost entry for the way from level 1 to 6. The next gift is one short
  // of it, and the single coin given later closes the gap exactly.
  const price = levelCosts(1, 6)[0]![2];
  give([1, 2, price - 1]);
  await refused(() => raise(5), ErrorCode.NotEnough);
  // One level too few and one too many for a single press: five are accepted further down.
  for (const levels of [0, 6]) await refused(() => raise(levels), ErrorCode.BadValue);
  await refused(section, ErrorCode.NotNow);
  await refused(star, ErrorCode.NotEnough);
  await refused(awake, ErrorCode.LimitReached);
  give([1, 2, 1]);
  const { hero, clientCost } = await raise(5);
  expect([hero.level, [...clientCost.items]]).toEqual([6, [{ type: 1, code: 2, num: price }]]);
  const worn = server.game.change(() => heroBonuses(player, uuidOf(DOG)));
  // Reckoned here a second time from the rules, with the bonuses from the server and an empty list
  // of skills.
  expect(hero.fightCap).toBe(equippedPower(heroAttributes({ code: DOG, level: 6 }), worn, []));
  expect(player.state).toMatchObject({ fightCap: hero.fightCap });

  give([1, 2, 1_000_000], [3, BADGE, 1000], [3, DOG_CHIP, 1000]);
  // He is at level 6 by now, so a request that still names level 1 is outdated, although there is
  // money enough for it.
  await refused(() => raise(5, 1), ErrorCode.AlreadyDone);
  // Fourteen presses lead from 6 to 20, where the levels end until he rises by a section.
  for (let level = 6; level < 20; level++) await raise(1);
  await refused(() => raise(1), ErrorCode.LimitReached);
  expect((await section()).hero).toMatchObject({ level: 20, sectionLevel: 1 });
  await refused(section, ErrorCode.NotNow);
  expect((await star()).hero).toMatchObject({ code: DOG + 1, starLevel: 2 });
  // Sends star 1 again while he has two, so it is refused as outdated before any chips are looked
  // at.
  await refused(star, ErrorCode.AlreadyDone);
  // The book keeps the code with one star beside the one with two, though he is a single hero.
  expect((await ann.ask(new Proto.GetHeroCommonInfo_Hero_C2S(), Proto.GetHeroCommonInfoR_Hero_S2C)).info.historyCodes).toHaveLength(2);

  // Back at the first section the upgrade is closed again; the lock is asked before the number of
  // levels and the limit.
  server.game.change(() => (player.state.riskLayer = 1));
  await refused(() => raise(1), ErrorCode.Locked);
});

test('a hero who starts anew gives back all that levels and sections have cost, and his second way up counts for no task', async () => {
  give([2, DOG, 1], [1, 2, 1_000_000], [3, BADGE, 100]);
  // Taken after the gift and before the first press, so the same sums must be there again once he
  // has started anew.
  const before = server.game.change(() => [player.state.money[1], itemsOf(player)[BADGE]]);
  for (let press = 0; press < 19; press++) await raise(1);
  await section();
  const preview = await ann.ask(new Proto.HeroRollbackPreview_Hero_C2S({ uuid: uuidOf(DOG) }), Proto.HeroRollbackPreviewR_Hero_S2C);
  const { hero, clientReward } = await ann.ask(new Proto.HeroRollback_Hero_C2S({ uuid: uuidOf(DOG) }), Proto.HeroRollbackR_Hero_S2C);
  expect(clientReward.items).toEqual(preview.clientReward.items);
  expect(hero).toMatchObject({ level: 1, sectionLevel: 0 });
  expect(server.game.change(() => [player.state.money[1], itemsOf(player)[BADGE]])).toEqual(before);

  const trained = () => deedsOf(player)[Deed.HeroUpGradeTimes];
  const first = trained();
  for (let press = 0; press < 19; press++) await raise(1);
  // The second way from 1 to 20 stays within the former level 20, so each press adds 0.
  expect(trained()).toBe(first);
  await section();
  await raise(1);
  // Level 21 is the first beyond the former 20, so this press counts again.
  expect(trained()).toBe(first! + 1);
});

test('heroes change places, leave and come back', async () => {
  give([2, DOG, 1], [2, PIG, 1], [2, FOX, 1]);
  const places = ({ heros }: { heros: Iterable<{ code: number; pos: number }> }) => Object.fromEntries([...heros].map(({ code, pos }) => [code, pos]));
  const move = (pos: number) => ann.ask(new Proto.HeroChangeFormation_Hero_C2S({ uuid: uuidOf(DOG), pos }), Proto.HeroChangeFormationR_Hero_S2C);
  const putOn = (code: number, pos: number) => ann.ask(new Proto.HeroPutOn_Hero_C2S({ uuid: uuidOf(code), pos }), Proto.HeroPutOnR_Hero_S2C);

  // FOX came last, to place 3, and changed with DOG, which left FOX 1, PIG 2, DOG 3. Moving DOG to
  // 2 therefore sends PIG to 3.
  expect(places(await move(2))).toEqual({ [FOX]: 1, [DOG]: 2, [PIG]: 3 });
  // Place 5 was empty, so 2 is left empty and nobody else moves.
  expect(places(await move(5))).toEqual({ [FOX]: 1, [PIG]: 3, [DOG]: 5 });
  const left = await ann.ask(new Proto.HeroPutDown_Hero_C2S({ uuid: uuidOf(PIG) }), Proto.HeroPutDownR_Hero_S2C);
  expect(places(left)).toEqual({ [FOX]: 1, [DOG]: 5 });
  // DOG stood at 5 and drops out of the formation; he isn't moved to a free place.
  expect(places(await putOn(PIG, 5))).toEqual({ [FOX]: 1, [PIG]: 5 });
  expect(await putOn(PIG, 1)).toEqual({ err: ErrorCode.AlreadyDone });
  expect(await putOn(DOG, 6)).toEqual({ err: ErrorCode.BadValue });
  // DOG has no place since PIG took his, and only somebody in the formation can change places.
  expect(await move(1)).toEqual({ err: ErrorCode.BadValue });
});

test('a late game begins with a full team, which tests may look at and change', async () => {
  const { control } = server.game.parts;
  await control.run('account', { name: 'old', preset: 'late game' });
  const old = server.game.change(() => server.game.createPlayer('old', 1));
  expect(Object.keys(campaignTeam(old))).toEqual(['1', '2', '3', '4', '5']);
  const [first, ...others] = (await control.run('state', { account: 'old', collection: 'Heroes' })) as { uuid: string }[];
  expect(others).toHaveLength(4);
  // Level 7 is far from the preset's 120, so the check below can only succeed if the change has
  // reached the team.
  await control.run('state', { account: 'old', collection: 'Heroes', id: first!.uuid, set: { level: 7 } });
  expect(campaignTeam(old)[1]!.level).toBe(7);
});
