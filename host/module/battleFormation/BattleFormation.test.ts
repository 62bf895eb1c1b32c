/*
 * Checks saved teams from the outside: what their heroes wear there, how that differs from what
 * they wear every day, and what becomes of it when toys change, vanish or are wanted as food. Each
 * test starts with a new player who owns two heroes and one toy, held in variables that
 * `beforeEach` fills anew. Requests go through the client `ann`, while changes behind the client's
 * back are made directly in the game. That difference matters, because the server remembers which
 * outfits it has told the client about.
 */
import { HeroArtifactLO } from '#client/config/lo/HeroArtifactLO';
import * as Proto from '#client/proxy/proto/BattleFormationProto';
import { EEntityType_Common_Enum as Kind, MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { spareToys } from '#client/rules/heroArtifact';
import { grant } from '#host/game/booking';
import type { GameServer } from '#host/game/GameServer';
import type { Player } from '#host/game/Player';
import { findBattle } from '#host/module/battle/battles';
import { addToys, changeToy, keptToys, toysOf } from '#host/module/heroArtifact/toys';
import { isSpare, magicalsOf } from '#host/module/magical/magicals';
import { annPlays, EVERYTHING_OPEN } from '#tests/annPlays';
import type { TestPlayer } from '#tests/TestPlayer';
import { loadContent } from '#tools/content/load';
import { beforeAll, beforeEach, expect, test } from 'vitest';

const [DOG, PIG, LAMP] = [41004001, 41004701, 54000009];
const MODE = Module.Champion;

let server: GameServer;
let ann: TestPlayer;
let player: Player;
let toy: string;
/**
 * A hero's uuid is made of his owner's id and his family: 40 is the dog, 47 the pig.
 */
const uuidOf = (family: number) => `${player.id}-${family}`;

beforeAll(loadContent);
beforeEach(async () => {
  ({ server, ann, player } = await annPlays(EVERYTHING_OPEN));
  server.game.change(() => {
    grant(player, [[Kind.EEntityTypeHero, DOG, 1], [Kind.EEntityTypeHero, PIG, 1], [Kind.EEntityTypeHeroArtifact, HeroArtifactLO.store.getValues()[0]!.code,
      1]]);
    toy = toysOf(player).all[0]!.uuid;
  });
});

type Entry = ConstructorParameters<typeof Proto.BattleFormationHeroInfo_BattleFormation_S2C>[0];
/**
 * Sends a list for everything that can be worn, even if it is empty. An entry without these lists
 * leaves open what the hero wears, which is a different request.
 */
const dressed = (
  heroUuid: string,
  pos: number,
  toys: string[],
): Entry => ({ heroUuid, pos, heroArtifactUuids: toys, magicalUuids: [], runeUuidInfos: [] } as never);
/**
 * Replaces the whole of team 1; a hero who isn't listed is no longer in it.
 */
const save = (...heroList: Entry[]) =>
  ann.ask(
    new Proto.ModifyBattleFormationTeam_BattleFormation_C2S({ team: { teamId: 1, heroList } } as never),
    Proto.ModifyBattleFormationTeamR_BattleFormation_S2C,
  );
const choose = (teamId: number) =>
  ann.ask(
    new Proto.ChooseBattleFormationTeam_BattleFormation_C2S({ moduleId: MODE, teamId }),
    Proto.ChooseBattleFormationTeamR_BattleFormation_S2C,
  );

/** As they go into a battle of the mode. */
async function fighters(): Promise<object[]> {
  // The mode makes the player's own team the attacker, which is the first team of the record.
  const { uuid } = (await server.game.parts.control.run('battle', { account: 'ann', mode: MODE, defence: ['42000101'] })) as { uuid: string };
  return findBattle(server.game, uuid)!.teams[0]!.entities;
}

test('a toy that a hero wears only in a saved team fights with that team, and with no other', async () => {
  // No team is chosen yet, so this is the main formation.
  const everyday = await fighters();
  const { battleFormationInfo } = await save(dressed(uuidOf(40), 1, [toy]), dressed(uuidOf(47), 2, []));
  expect([...battleFormationInfo.heroArtifactList]).toMatchObject([{ uuid: toy, heroUuid: uuidOf(40), num: 1 }]);
  // Saving alone changes nothing in battle; the mode has to choose the team first.
  expect(await fighters()).toEqual(everyday);
  await choose(1);
  const [dog, pig] = await fighters();
  // The toy changes the dog's figures and leaves the pig as he was.
  expect([dog, pig]).toEqual([expect.not.objectContaining(everyday[0]!), everyday[1]]);
  // The team stays chosen. Only the toy is gone, and that makes both heroes equal to their
  // everyday selves again.
  await save(dressed(uuidOf(40), 1, []), dressed(uuidOf(47), 2, []));
  expect(await fighters()).toEqual(everyday);
});

test('in a team nothing is worn twice; who has chosen nothing comes as he is', async () => {
  expect(await save(dressed(uuidOf(40), 1, [toy]), dressed(uuidOf(47), 2, [toy]))).toEqual({ err: ErrorCode.BadValue });
  // A uuid that is not among the player's toys is refused.
  expect(await save(dressed(uuidOf(40), 1, ["somebody else's"]))).toEqual({ err: ErrorCode.BadValue });
  // The later steps use the uuid that comes back from the change, not the one from before it.
  const worn = server.game.change(() => changeToy(player, toy, (each) => (each.heroUuid = uuidOf(47)))[0]!);
  const wearers = ({ battleFormationInfo: { heroArtifactList } }: Proto.ModifyBattleFormationTeamR_BattleFormation_S2C) =>
    heroArtifactList.map(({ heroUuid }) => heroUuid);
  // Neither entry says anything about toys, so the pig brings along what he wears every day.
  expect(wearers(await save({ heroUuid: uuidOf(40), pos: 1 }, { heroUuid: uuidOf(47), pos: 2 }))).toEqual([uuidOf(47)]);
  // A choice for the dog goes before the everyday wear of the pig, who has chosen nothing; so this
  // is not the clash of two choices refused above.
  expect(wearers(await save(dressed(uuidOf(40), 1, [worn.uuid]), { heroUuid: uuidOf(47), pos: 2 }))).toEqual([uuidOf(40)]);
  // It has left its wearer, and is still the same toy.
  server.game.change(() => changeToy(player, worn.uuid, (each) => (each.heroUuid = '')));
  const { teams } = await ann.ask(new Proto.GetBattleFormationInfo_BattleFormation_C2S(), Proto.GetBattleFormationInfoR_BattleFormation_S2C);
  expect(teams[0]!.heroArtifactList.map(({ heroUuid }) => heroUuid)).toEqual([uuidOf(40)]);
});

test('who moves a hero of a team without knowing what he has put on since chooses nothing for him', async () => {
  await save({ heroUuid: uuidOf(40), pos: 1 });
  server.game.change(() => changeToy(player, toy, (each) => (each.heroUuid = uuidOf(40))));
  // The client was last told that the dog wears nothing, so its empty list only repeats that and
  // is not taken as a wish to undress him.
  await save(dressed(uuidOf(40), 2, []));
  const { teams } = await ann.ask(new Proto.GetBattleFormationInfo_BattleFormation_C2S(), Proto.GetBattleFormationInfoR_BattleFormation_S2C);
  expect(teams[0]!.heroArtifactList.map(({ heroUuid }) => heroUuid)).toEqual([uuidOf(40)]);
  // Now he knows it.
  await save(dressed(uuidOf(40), 2, []));
  // The same request counts now, because the team was told with the toy in between.
  expect([
    ...(await ann.ask(new Proto.GetBattleFormationInfo_BattleFormation_C2S(), Proto.GetBattleFormationInfoR_BattleFormation_S2C)).teams[0]!.heroArtifactList,
  ]).toEqual([]);
});

test('a toy that gains a star stays with its saved team', async () => {
  await save(dressed(uuidOf(40), 1, [toy]));
  // The next code is the next star of the same toy.
  const raised = server.game.change(() => changeToy(player, toy, (each) => each.code++)[0]!);
  const { teams } = await ann.ask(new Proto.GetBattleFormationInfo_BattleFormation_C2S(), Proto.GetBattleFormationInfoR_BattleFormation_S2C);
  expect([...teams[0]!.heroArtifactList]).toMatchObject([{ uuid: raised.uuid, code: raised.code, heroUuid: uuidOf(40) }]);
  // Whoever hasn't heard of it yet may still change the team.
  const { battleFormationInfo } = await save(dressed(uuidOf(40), 2, [toy]));
  // The request still names the uuid from before the star, and the team comes back with the
  // present one.
  expect([...battleFormationInfo.heroArtifactList]).toMatchObject([{ uuid: raised.uuid }]);
});

test('a team whose hero has lost what he wore there takes newcomers all the same', async () => {
  await save(dressed(uuidOf(40), 1, [toy]));
  // This takes away the only toy of its kind while the team still names it.
  server.game.change(() => addToys(player, toysOf(player).get(toy)!.code, -1));
  const { battleFormationInfo } = await ann.ask(
    new Proto.PutHeroOnByOneKey_BattleFormation_C2S({ teamId: 1, uuid: uuidOf(47) }),
    Proto.PutHeroOnByOneKeyR_BattleFormation_S2C,
  );
  // Both heroes stand in the team, and the lost toy is simply not listed.
  expect([battleFormationInfo.heroList.length, battleFormationInfo.heroArtifactList.length]).toEqual([2, 0]);
});

test("a toy that somebody wears only in a saved team is nobody's food; the others of its kind are", async () => {
  // The numbers that may be eaten, after those that saved teams hold are set aside.
  const spare = () => spareToys(toysOf(player).all, keptToys(player)).map(({ num }) => num);
  expect(spare()).toEqual([1]);
  await save(dressed(uuidOf(40), 1, [toy]));
  expect(spare()).toEqual([]);
  server.game.change(() => addToys(player, toysOf(player).get(toy)!.code, 2));
  // Two more make three; the team holds one, which leaves 2.
  expect(spare()).toEqual([2]);
});

test("a magical that somebody wears only in a saved team is nobody's food", async () => {
  server.game.change(() => grant(player, [[Kind.EEntityTypeMagical, LAMP, 1]]));
  const lamp = () => magicalsOf(player).all.find(({ code }) => code === LAMP)!;
  expect(isSpare(player, lamp())).toBe(true);
  await save({ heroUuid: uuidOf(40), pos: 1, heroArtifactUuids: [], magicalUuids: [lamp().uuid], runeUuidInfos: [] } as never);
  expect(isSpare(player, lamp())).toBe(false);
  // Empty lists for a hero whose lamp the client knows about take it off, which sets it free
  // again.
  await save(dressed(uuidOf(40), 1, []));
  expect(isSpare(player, lamp())).toBe(true);
});
