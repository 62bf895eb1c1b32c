/*
 * Puts toys on heroes and takes them off through a real server, and checks what that does to
 * records, fight power, battles and refusals. Each test starts afresh with player ann, two heroes,
 * three discs and one yo-yo. The helpers speak to the server as a client would, so a toy's uuid is
 * looked up again before each use: wearing one can split it off from its stack, and taking it off
 * can merge it back.
 */
import { EAttrType_Battle_Enum as Attr } from '#client/proxy/proto/BattleProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import * as Proto from '#client/proxy/proto/HeroArtifactProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { toySkill } from '#client/rules/heroArtifact';
import { grant, pay } from '#host/game/booking';
import type { GameServer } from '#host/game/GameServer';
import type { Player } from '#host/game/Player';
import { heroBonuses } from '#host/game/power';
import { findBattle } from '#host/module/battle/battles';
import { heroesOf } from '#host/module/hero/heroes';
import { annPlays, EVERYTHING_OPEN } from '#tests/annPlays';
import type { TestPlayer } from '#tests/TestPlayer';
import { loadContent } from '#tools/content/load';
import { beforeAll, beforeEach, expect, test } from 'vitest';

/** The disc belongs to the dog, the others to everybody. */
const [DISC, YO_YO, BALLOON] = [51001101, 51000101, 51000201];

let server: GameServer;
let ann: TestPlayer;
let player: Player;
let dog: string;
let pig: string;

beforeAll(loadContent);
beforeEach(async () => {
  ({ server, ann, player } = await annPlays(EVERYTHING_OPEN));
  server.game.change(() => {
    grant(player, [[2, 41004001, 1], [2, 41004701, 1], [9, DISC, 3], [9, YO_YO, 1]]);
    [dog, pig] = heroesOf(player).ids as [string, string];
  });
});

const toys = async () => [...(await ann.ask(new Proto.GetHeroArtifactInfo_HeroArtifact_C2S(), Proto.GetHeroArtifactInfoR_HeroArtifact_S2C)).heroArtifactList];
/**
 * Without a hero this finds a toy that nobody wears. When there is no match, reading the uuid from
 * the result throws, so the test fails right there.
 */
const found = async (code: number, heroUuid = '') => (await toys()).find((toy) => toy.code === code && toy.heroUuid === heroUuid)!;
const putOn = (uuid: string, heroUuid: string) =>
  ann.ask(new Proto.PutOnHeroArtifact_HeroArtifact_C2S({ uuid, heroUuid }), Proto.PutOnHeroArtifactR_HeroArtifact_S2C);
const putDown = (uuid: string) => ann.ask(new Proto.PutDownHeroArtifact_HeroArtifact_C2S({ uuid }), Proto.PutDownHeroArtifactR_HeroArtifact_S2C);
const counted = async () => (await toys()).map(({ code, heroUuid, num }) => [code, heroUuid, num]);

test('a hero wears one toy of those that are alike; taken off it is one of them again', async () => {
  const before = player.state.fightCap;
  const { heroArtifactList } = await putOn((await found(DISC)).uuid, dog);
  // The stack of 3 splits into a worn record of 1 and a rest of 2, and the worn one stands first
  // in the reply.
  expect([...heroArtifactList].map(({ heroUuid, num }) => [heroUuid, num])).toEqual([[dog, 1], ['', 2]]);
  expect(player.state.fightCap).toBeGreaterThan(before);

  await putOn((await found(YO_YO)).uuid, dog);
  // Putting on the yo-yo pushes the disc off the dog, and that disc rejoins its stack: 2 + 1 = 3.
  expect(await counted()).toEqual([[DISC, '', 3], [YO_YO, dog, 1]]);
  // Taken straight from one hero to another, the yo-yo is still a single record and leaves none
  // behind for the dog.
  await putOn((await found(YO_YO, dog)).uuid, pig);
  expect(await counted()).toEqual([[DISC, '', 3], [YO_YO, pig, 1]]);
  await putDown((await found(YO_YO, pig)).uuid);
  expect(await counted()).toEqual([[DISC, '', 3], [YO_YO, '', 1]]);
  expect(player.state.fightCap).toBe(before);
});

test('what is special about a toy acts for the family that it belongs to', async () => {
  // The dog keeps its disc while the pig gets another from the stack, so both wear equal, unraised
  // discs and only the family can make the difference.
  const hurt = async (hero: string) => {
    await putOn((await found(DISC)).uuid, hero);
    return server.game.change(() => heroBonuses(player, hero)[Attr.Hurt]!);
  };
  expect(await hurt(dog)).toBeGreaterThan(await hurt(pig));
});

test('what a toy teaches is seen in the record of the next battle, as long as it is worn', async () => {
  // Fights one battle by the control command and gathers the skill ids of all steps in all rounds.
  const cast = async (): Promise<number[]> => {
    const { uuid } = (await server.game.parts.control.run('battle', { account: 'ann', mode: Module.Champion, defence: ['42000101'] })) as { uuid: string };
    return findBattle(server.game, uuid)!.rounds!.flatMap(({ steps }) => steps.map(({ skillId }) => skillId));
  };
  server.game.change(() => grant(player, [[9, BALLOON, 1]]));
  const skill = toySkill({ code: BALLOON, sectionLevel: 0 });
  // Owning the balloon is not enough; its skill may appear only once a hero wears it.
  expect(await cast()).not.toContain(skill);
  await putOn((await found(BALLOON)).uuid, dog);
  expect(await cast()).toContain(skill);
  await putDown((await found(BALLOON, dog)).uuid);
  expect(await cast()).not.toContain(skill);
});

test('a worn toy can be spent by nobody, and unknown ones are refused', async () => {
  await putOn((await found(YO_YO)).uuid, dog);
  // Only the stack counts as owned for payments, and the single yo-yo has left it for the dog.
  expect(() => server.game.change(() => pay(player, [[9, YO_YO, 1]]))).toThrow();
  const { uuid } = await found(DISC);
  // In order: a toy that does not exist, a hero that does not exist, and taking off a toy that
  // nobody wears.
  expect([await putOn('nothing', dog), await putOn(uuid, 'nobody'), await putDown(uuid)].map(({ err }) => err))
    .toEqual([ErrorCode.BadValue, ErrorCode.BadValue, ErrorCode.AlreadyDone]);
  expect(await counted()).toEqual([[DISC, '', 3], [YO_YO, dog, 1]]);
});
