/*
 * Checks the champion tower through requests to a running host: the keys that fights cost, how
 * they come back with time, the boxes between towers, and the list of others who passed a floor.
 * `enter` gives the player one hero whose level decides whether fights are won. Several tests look
 * first, because that request brings the keys up to date.
 */
import { EActivityType_Activity_Enum } from '#client/proxy/proto/ActivityProto';
import * as Proto from '#client/proxy/proto/ChampionProto';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';
import { towerAt } from '#client/rules/champion';
import { ErrorCode } from '#client/rules/ErrorCode';
import { grant, itemsOf } from '#host/game/booking';
import { runOf } from '#host/module/activity/runs';
import { heroesOf, rosterOf } from '#host/module/hero/heroes';
import { annPlays, EVERYTHING_OPEN } from '#tests/annPlays';
import { passTime } from '#tests/time';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

const KEY = 30000123;
const HOUR = 3600;

/**
 * At the default level the first floor is won; tests that need a defeat pass 1.
 */
async function enter(level = 200) {
  const played = await annPlays(EVERYTHING_OPEN);
  played.server.game.change(() => {
    grant(played.player, [[EEntityType_Common_Enum.EEntityTypeHero, 41000101, 1]]);
    const [hero] = heroesOf(played.player).all;
    Object.assign(hero!, { level, sectionLevel: 5 });
    // The hero has to stand in the formation to fight.
    rosterOf(played.player).formation[0] = hero!.uuid;
  });
  const look = () => played.ann.ask(new Proto.GetChampionInfo_Champion_C2S(), Proto.GetChampionInfoR_Champion_S2C);
  const fight = (id: number) => played.ann.ask(new Proto.ChampionChallenge_Champion_C2S({ id }), Proto.ChampionChallengeR_Champion_S2C);
  const keys = () => played.server.game.change(() => itemsOf(played.player)[KEY] ?? 0);
  return { ...played, look, fight, keys };
}

test('a won fight takes a key and leads one floor up, once; a lost one takes none', async () => {
  const { server, player, look, fight, keys } = await enter();
  const pass = () => server.game.change(() => runOf(player, EActivityType_Activity_Enum.ChampionWarOrder)!.data);
  expect([(await look()).info.id, keys(), pass()]).toEqual([1, 10, expect.objectContaining({ points: 0 })]);
  // Both ask for floor 1 at once. The first win moves the player to floor 2, so the second is
  // refused and costs no key.
  const [first, second] = await Promise.all([fight(1), fight(1)]);
  expect([first.info.id, first.clientCost!.items[0]!.num, second, keys()]).toEqual([2, 1, { err: ErrorCode.AlreadyDone }, 9]);
  expect(pass()).toMatchObject({ points: 1 });

  const weak = await enter(1);
  await weak.look();
  // Floor 150 is far beyond a hero of level 1, so this fight is lost.
  weak.server.game.change(() => (weak.player.part('Champion', () => ({ id: 1 })).id = 150));
  expect([(await weak.fight(150)).info.id, weak.keys()]).toEqual([150, 10]);
});

test('without a key six hours bring three, also while nobody is there, and never more than ten', async () => {
  const { server, player, look, fight, keys } = await enter();
  await look();
  // Removes the entry altogether; a missing one counts as no keys.
  server.game.change(() => delete itemsOf(player)[KEY]);
  expect(await fight(1)).toEqual({ err: ErrorCode.NotEnough });
  passTime(6 * HOUR, { hidden: true });
  await look();
  expect(keys()).toBe(3);
  // At one key every two hours, 90 hours would bring 45, but the count stops at ten.
  passTime(90 * HOUR, { hidden: true });
  await look();
  expect(keys()).toBe(10);
  // A clock that is set right by some minutes takes nothing away.
  server.game.change(() => (itemsOf(player)[KEY] = 9));
  await server.game.parts.control.run('clock', { seconds: -300 });
  expect([(await look()).info.id, keys()]).toEqual([1, 9]);
});

test('a box is opened once, and only then the next tower begins', async () => {
  const { ann, server, player } = await enter();
  const claim = (id: number) => ann.ask(new Proto.ChampionAchievement_Champion_C2S({ id }), Proto.ChampionAchievementR_Champion_S2C);
  expect(await claim(10)).toEqual({ err: ErrorCode.NotNow });
  // Standing on floor 11 means that floor 10 is passed, which opens its box.
  server.game.change(() => (player.part('Champion', () => ({ id: 1, rewards: [] })).id = 11));
  expect(towerAt(11, [])).toEqual({ start: 1, end: 10 });
  expect((await claim(10)).clientReward!.items.length).toBeGreaterThan(0);
  expect(await claim(10)).toEqual({ err: ErrorCode.AlreadyDone });
  // With box 10 open, floor 11 belongs to the tower from 11 to 20. Floor 401 lies beyond the last
  // tower, so that one, 391 to 400, stays even with its box open.
  expect([towerAt(11, [10]), towerAt(1, []), towerAt(401, [400])]).toEqual([{ start: 11, end: 20 }, { start: 1, end: 10 }, { start: 391, end: 400 }]);
});

test('who is stuck sees how others did it, the least strong first', async () => {
  const { ann, server } = await enter();
  for (const id of server.game.realm(1).playerIds) server.game.player(id);
  const { passes } = await ann.ask(new Proto.GetPassInfo_Champion_C2S({ id: 40 }), Proto.GetPassInfoR_Champion_S2C);
  const powers = passes.map(({ baseInfo }) => baseInfo.fightCap);
  // An empty list would count as sorted and prove nothing.
  expect(powers.length).toBeGreaterThan(0);
  // `sort` changes the array itself, so a copy is sorted.
  expect(powers).toEqual([...powers].sort((a, b) => a - b));
});
