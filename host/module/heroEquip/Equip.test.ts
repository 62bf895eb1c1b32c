/*
 * These tests play one player against a real host and check what raising, advancing and resetting
 * hero equipment does to pieces, materials, skills and fight power. Before each test a new player
 * receives two heroes, and the shared variables are filled for the helpers below. Most requests go
 * through the client protocol; the random test calls the handlers directly to run many sequences.
 * Stock is set and read inside `game.change`, beside the protocol.
 */
import { EquipSuitLO } from '#client/config/lo/EquipSuitLO';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import * as Proto from '#client/proxy/proto/EquipProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { equipLevelCosts, equipSpent } from '#client/rules/heroEquip';
import { chosen, seeded } from '#client/rules/random';
import { grant, itemsOf } from '#host/game/booking';
import { deedsOf } from '#host/game/deeds';
import type { GameServer } from '#host/game/GameServer';
import type { Player } from '#host/game/Player';
import { Refusal } from '#host/game/Refusal';
import { findBattle } from '#host/module/battle/battles';
import { campaignTeam, heroesOf, uuidOfHero } from '#host/module/hero/heroes';
import { Equip, piecesOf } from '#host/module/heroEquip/Equip';
import { annPlays, EVERYTHING_OPEN } from '#tests/annPlays';
import type { TestPlayer } from '#tests/TestPlayer';
import { loadContent } from '#tools/content/load';
import { beforeAll, beforeEach, expect, test } from 'vitest';

const [DOG, PIG] = [41004001, 41004701];
const [SCREW, PLAN] = [30001003, 30001004];

let server: GameServer;
let ann: TestPlayer;
let player: Player;
let dog: string;

beforeAll(loadContent);
beforeEach(async () => {
  ({ server, ann, player } = await annPlays(EVERYTHING_OPEN));
  server.game.change(() => grant(player, [[2, DOG, 1], [2, PIG, 1]]));
  dog = uuidOfHero(player, DOG);
});

/**
 * Sets the stock instead of adding to it, and leaving out `plans` sets them to 0. Tests can
 * therefore compare `left()` with exact numbers.
 */
const give = (screws: number, plans = 0) => server.game.change(() => Object.assign(itemsOf(player), { [SCREW]: screws, [PLAN]: plans }));
const left = () => server.game.change(() => [itemsOf(player)[SCREW] ?? 0, itemsOf(player)[PLAN] ?? 0]);
const pieces = async () => [...(await ann.ask(new Proto.GetEquipInfo_Equip_C2S(), Proto.GetEquipInfoR_Equip_S2C)).equips];
const worn = async (heroUuid = dog) => (await pieces()).filter((piece) => piece.heroUuid === heroUuid);
const upgrade = (uuid: string, level: number, levels: number) =>
  ann.ask(new Proto.EquipUpGrade_Equip_C2S({ uuid, level, levels }), Proto.EquipUpGradeR_Equip_S2C);
const advance = (uuid: string, sectionLevel: number) => ann.ask(new Proto.EquipUpSection_Equip_C2S({ uuid, sectionLevel }), Proto.EquipUpSectionR_Equip_S2C);
const raiseAll = (heroUuid = dog) => ann.ask(new Proto.EquipOneKeyUpGrade_Equip_C2S({ heroUuid }), Proto.EquipOneKeyUpGradeR_Equip_S2C);
const reset = (heroUuid = dog) => ann.ask(new Proto.EquipRollback_Equip_C2S({ heroUuid }), Proto.EquipRollbackR_Equip_S2C);

/** The skills that the record of a battle shows. */
async function castInBattle(): Promise<number[]> {
  // The control command fights for ann's account and answers only with the battle's uuid. The
  // steps of all rounds come from the record that the host keeps under it.
  const { uuid } = (await server.game.parts.control.run('battle', { account: 'ann', mode: Module.Champion, defence: ['42000101'] })) as { uuid: string };
  return findBattle(server.game, uuid)!.rounds!.flatMap(({ steps }) => steps.map(({ skillId }) => skillId));
}

test('everybody joins with four pieces; what they cost and may become is up to the rules', async () => {
  // Two heroes with four pieces each make eight, although nothing has been stored for them yet.
  expect((await pieces()).map(({ level, sectionLevel }) => [level, sectionLevel])).toEqual(Array(8).fill([0, 0]));
  const { uuid, code } = (await worn())[0]!;
  // An untouched piece counts as level 1 when raised, so five levels lead from 0 to 6. The third
  // value of a cost entry is its amount.
  const price = equipLevelCosts(code, 0, 6)[0]![2];
  const refused = async (reply: Promise<{ err: number }>, err: ErrorCode) => {
    const before = [await pieces(), left()];
    expect((await reply).err).toBe(err);
    expect([await pieces(), left()]).toEqual(before);
  };
  // One screw short with plenty of plans, so that the screws alone decide the refusal.
  give(price - 1, 100);
  await refused(upgrade(uuid, 0, 5), ErrorCode.NotEnough);
  // Both values lie just outside the allowed 1 to 5 levels of one request.
  for (const levels of [0, 6]) await refused(upgrade(uuid, 0, levels), ErrorCode.BadValue);
  // The uuid names the dog as its wearer, but none of his four slots matches it.
  await refused(upgrade(`${dog}-equip-5`, 0, 1), ErrorCode.BadValue);
  await refused(advance(uuid, 0), ErrorCode.NotNow);
  // Nothing has been spent on the pieces yet, so there is nothing to give back.
  await refused(reset(), ErrorCode.NotNow);
  give(price, 100);
  expect([...(await upgrade(uuid, 0, 5)).equips]).toMatchObject([{ uuid, level: 6 }]);
  expect(left()).toEqual([0, 100]);
  // The request still names level 0 while the piece stands at 6. That is noticed before the price,
  // hence `AlreadyDone` and not `NotEnough`.
  await refused(upgrade(uuid, 0, 5), ErrorCode.AlreadyDone);
  await refused(raiseAll(), ErrorCode.NotEnough);
  // The stock is still empty, so `Locked` also shows that the unlock is checked before the costs.
  server.game.change(() => (player.state.riskLayer = 5));
  await refused(raiseAll(), ErrorCode.Locked);
});

test('four pieces of a section teach a skill, which is forgotten when they start anew', async () => {
  const skills = () => server.game.change(() => campaignTeam(player)[1]!.skillIds.length);
  const power = () => server.game.change(() => player.state.fightCap);
  const [before, weak] = [skills(), power()];
  give(100_000, 1000);
  await raiseAll();
  const [first, ...others] = await worn();
  // The stock would pay for more, but without a new section the levels stop at 20.
  expect([first, ...others].map((piece) => piece!.level)).toEqual([20, 20, 20, 20]);
  // The first piece is held back: three advanced pieces must not yet teach the skill, only the
  // fourth does.
  for (const { uuid } of others) await advance(uuid, 0);
  expect(skills()).toBe(before);
  // Measured just before the fourth advance, so that the gain in power belongs to that step alone.
  const almost = power();
  await advance(first!.uuid, 0);
  expect(skills()).toBe(before + 1);
  expect(power()).toBeGreaterThan(almost);
  expect(await castInBattle()).toContain(EquipSuitLO.get(1)!.skill);
  const strengthened = () => server.game.change(() => deedsOf(player)[Deed.EquipUpGradeTimes]);
  const times = strengthened();
  await reset();
  // A reset returns every screw and plan, and skills and power fall back to their first values.
  expect([skills(), power(), left()]).toEqual([before, weak, [100_000, 1000]]);
  // Nobody gets his tasks done by strengthening the same again and again.
  await raiseAll();
  expect(strengthened()).toBe(times);
});

test('in 500 random sequences no material is lost or made', () => {
  const { game } = server;
  const heroes = heroesOf(player).ids;
  const done = new Set<string>();
  // Calls a handler without the protocol. A `Refusal` is an expected outcome of a random request,
  // any other error fails the test, and only a request that went through is noted in `done`.
  const attempt = (name: string, request: object) => {
    try {
      game.change(() => Equip.handlers[name]!(player, request));
      done.add(name);
    } catch (error) {
      if (!(error instanceof Refusal)) throw error;
    }
  };
  for (let seed = 1; seed <= 500; seed++) {
    // The same seed gives the same sequence again, which is why the seed stands in the message of
    // the expectation below.
    const random = seeded(seed);
    const any = (most: number): number => Math.floor(random() * most);
    // Takes back what the previous seed put into the pieces. Otherwise `equipSpent` would count
    // materials that aren't part of the new stock.
    for (const heroUuid of heroes) attempt('EquipRollback', { heroUuid });
    const stock = [any(6000), any(20)];
    give(stock[0]!, stock[1]);
    for (let step = 0; step < 10; step++) {
      const { uuid, level, sectionLevel, heroUuid } = chosen(heroes.flatMap((hero) => piecesOf(player, hero)), random);
      // `any(7)` gives 0 to 6 and so touches both refused edges, and `any(30)` mostly names a
      // level that isn't the current one. A rollback names the real hero in one case of four, so
      // that progress can build up between resets.
      attempt(...chosen<[string, object]>([
        ['EquipUpGrade', { uuid, level, levels: any(7) }],
        ['EquipUpGrade', { uuid, level: any(30), levels: 1 }],
        ['EquipUpSection', { uuid, sectionLevel }],
        ['EquipOneKeyUpGrade', { heroUuid }],
        ['EquipRollback', { heroUuid: any(4) ? 'nobody' : heroUuid }],
      ], random));
      // Keyed by item code. `fromEntries` keeps the last of equal keys, so this needs one entry
      // per material from `equipSpent`.
      const spent = Object.fromEntries(equipSpent(heroes.flatMap((hero) => piecesOf(player, hero))).map(([, code, num]) => [code, num]));
      const [screws, plans] = left();
      // Holds after each step, refused or not: with 1000 screws at first and 300 in the pieces,
      // 700 must be left.
      expect([screws! + (spent[SCREW] ?? 0), plans! + (spent[PLAN] ?? 0)], `seed ${seed}`).toEqual(stock);
    }
  }
  // Each of the four requests must have succeeded at least once, otherwise the balance could hold
  // merely because everything was refused.
  expect(done.size).toBe(4);
});
