/*
 * Checks that toys grow by stars, levels and break-throughs at the right price, and that resetting
 * returns what was spent. Three tests send requests as a client would and compare replies with the
 * player's records. The last calls the handlers directly in random order and compares the total
 * worth of all material before and after. Since growing can give a toy a new uuid, the helpers
 * carry on with the first record of each reply.
 */
import * as Proto from '#client/proxy/proto/HeroArtifactProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import type { ToyRecord } from '#client/rules/heroArtifact';
import { chosen, seeded } from '#client/rules/random';
import { grant, itemsOf } from '#host/game/booking';
import type { GameServer } from '#host/game/GameServer';
import type { Player } from '#host/game/Player';
import { Refusal } from '#host/game/Refusal';
import { heroesOf } from '#host/module/hero/heroes';
import { HeroArtifact } from '#host/module/heroArtifact/HeroArtifact';
import { toysOf } from '#host/module/heroArtifact/toys';
import { annPlays, EVERYTHING_OPEN } from '#tests/annPlays';
import type { TestPlayer } from '#tests/TestPlayer';
import { loadContent } from '#tools/content/load';
import { beforeAll, beforeEach, expect, test } from 'vitest';

/** Three blue toys and a purple one. */
const [YO_YO, BALLOON, KITE, BEAR] = [51000101, 51000201, 51000301, 51000701];
const GEARS = 30001008;

let server: GameServer;
let ann: TestPlayer;
let player: Player;

beforeAll(loadContent);
beforeEach(async () => {
  ({ server, ann, player } = await annPlays(EVERYTHING_OPEN));
  server.game.change(() => {
    player.state.money[0] = 1000;
    grant(player, [[2, 41004001, 1], [9, YO_YO, 3], [9, BALLOON, 2], [9, KITE, 9], [9, BEAR, 1], [3, GEARS, 100_000]]);
  });
});

/**
 * The last entry says whether the toy is worn. Uuids are left out, so that states can be compared
 * even after records were split and merged.
 */
const owned = () => toysOf(player).all.map(({ code, num, level, sectionLevel, heroUuid }) => [code, num, level, sectionLevel, heroUuid !== '']);
const found = (code: number, test: (toy: ToyRecord) => boolean = () => true) => toysOf(player).all.find((toy) => toy.code === code && test(toy))!.uuid;
const star = (uuid: string) => ann.ask(new Proto.UpStarHeroArtifact_HeroArtifact_C2S({ uuid }), Proto.UpStarHeroArtifactR_HeroArtifact_S2C);
const grade = (uuid: string) => ann.ask(new Proto.UpGradeHeroArtifact_HeroArtifact_C2S({ uuid }), Proto.UpGradeHeroArtifactR_HeroArtifact_S2C);
/**
 * Each food code stands for the first record of that code, so the player must own one even where a
 * refusal is expected.
 */
const feed = (uuid: string, ...food: [code: number, num: number][]) =>
  ann.ask(new Proto.UpSectionHeroArtifact_HeroArtifact_C2S({
    uuid,
    uuidInfos: food.map(([code, num]) => ({ uuid: found(code), num })),
  }), Proto.UpSectionHeroArtifactR_HeroArtifact_S2C);

/** As far as levels go before the first break-through. */
async function raised(code: number): Promise<string> {
  let uuid = found(code);
  // The first level takes the toy out of its stack and gives it a uuid of its own, so each round
  // must use the uuid from the last reply.
  for (let level = 0; level < 10; level++) uuid = (await grade(uuid)).heroArtifactList[0]!.uuid;
  return uuid;
}

test('two toys become one with a star more, but never one that somebody wears', async () => {
  const hero = heroesOf(player).ids[0]!;
  const putOn = new Proto.PutOnHeroArtifact_HeroArtifact_C2S({ uuid: found(BALLOON), heroUuid: hero });
  await ann.ask(putOn, Proto.PutOnHeroArtifactR_HeroArtifact_S2C);
  // There is only one bear, and the toy to be raised cannot pay for itself.
  expect(await star(found(BEAR))).toEqual({ err: ErrorCode.NotEnough });

  const { heroArtifactList } = await star(found(YO_YO));
  // Of 3 yo-yos one is paid and one is raised, which leaves 1 in the old stack and 1 with the next
  // code.
  expect([...heroArtifactList].map(({ code, num }) => [code, num])).toEqual([[YO_YO + 1, 1], [YO_YO, 1]]);
  expect(await star(found(YO_YO))).toEqual({ err: ErrorCode.NotEnough });
  const before = player.state.fightCap;
  // The worn balloon is raised and the one still in the stack pays for it. The hero goes on
  // wearing it, so the fight power must rise at once.
  await star(found(BALLOON, ({ heroUuid }) => heroUuid === hero));
  expect(player.state.fightCap).toBeGreaterThan(before);
  expect(owned().filter(([code]) => code !== KITE && code !== BEAR)).toEqual(
    expect.arrayContaining([[YO_YO, 1, 0, 0, false], [YO_YO + 1, 1, 0, 0, false], [BALLOON + 1, 1, 0, 0, true]]),
  );
});

test('a break-through takes exactly the toys that it asks for; a refused one takes none', async () => {
  // A toy without levels is not due for a break-through yet.
  expect(await feed(found(YO_YO), [KITE, 2])).toEqual({ err: ErrorCode.NotNow });
  const uuid = await raised(YO_YO);
  expect(await grade(uuid)).toEqual({ err: ErrorCode.NotNow });
  const before = owned();
  // The step asks for 2 blue toys. These are none, too few, too many, the right number with a
  // purple one among them, and the right number with an empty entry besides.
  for (const food of [[], [[KITE, 1]], [[KITE, 3]], [[KITE, 1], [BEAR, 1]], [[KITE, 2], [BALLOON, 0]]] as [number, number][][]) {
    expect(await feed(uuid, ...food)).toEqual({ err: ErrorCode.BadValue });
  }
  // The food may be of different kinds as long as the sum is right: 1 + 1 = 2.
  expect(await feed(uuid, [BALLOON, 1], [KITE, 1])).toMatchObject({ heroArtifactList: [{ level: 10, sectionLevel: 1 }] });
  expect(owned()).not.toEqual(before);
  expect((await grade(uuid)).heroArtifactList[0]).toMatchObject({ level: 11, sectionLevel: 1 });
});

test('resetting gives back what the preview shows, down to the very toys', async () => {
  // Sorted, because toys that are used up and given back may stand in another place of the
  // collection.
  const before = [owned().sort(), itemsOf(player)[GEARS]];
  const uuid = await raised(KITE);
  await feed(uuid, [KITE, 1], [BALLOON, 1]);
  await grade(uuid);
  // Asked for before the reset, which clears the levels and the food that the preview is worked
  // out from.
  const preview = await ann.ask(new Proto.HeroArtifactRollbackPreview_HeroArtifact_C2S({ uuid }), Proto.HeroArtifactRollbackPreviewR_HeroArtifact_S2C);
  const { clientReward } = await ann.ask(new Proto.HeroArtifactRollback_HeroArtifact_C2S({ uuid }), Proto.HeroArtifactRollbackR_HeroArtifact_S2C);
  expect(clientReward.items).toEqual(preview.clientReward.items);
  expect([owned().sort(), itemsOf(player)[GEARS]]).toEqual(before);
  // Only the reset itself costs money here, 1000 - 950 = 50, and that is not given back.
  expect(player.state.money[0]).toBe(950);
});

test('500 random sequences of all that can be done with toys neither lose nor make material', () => {
  const random = seeded(5);
  const { game } = server;
  const ask = (name: string, request: object): any => game.change(() => HeroArtifact.handlers[name]!(player, request));
  /** What the player has, with what he would get back for his toys; a toy of two stars was two of one. */
  const worth = (): Record<string, number> => {
    const sums: Record<string, number> = { gears: itemsOf(player)[GEARS] ?? 0 };
    // The last two digits of a code are the star and the rest is the kind. 51000301 counts 1 for
    // kind 510003, 51000302 counts 2 and 51000303 counts 4, so raising a star leaves the sum as it
    // was.
    const count = (code: number, num: number) => {
      if (code === GEARS) sums.gears! += num;
      else sums[Math.floor(code / 100)] = (sums[Math.floor(code / 100)] ?? 0) + num * 2 ** ((code % 100) - 1);
    };
    for (const { uuid, code, num, level } of toysOf(player).all) {
      count(code, num);
      // Gears and food inside a raised toy are counted as what a reset would return.
      if (level) { for (const item of ask('HeroArtifactRollbackPreview', { uuid }).clientReward.items) count(item.code, item.num); }
    }
    return sums;
  };
  // The additions are functions, so that the hero and the food are picked from the toys as they
  // are when the step is taken. Food amounts run from 0 to 2, which gives valid and refused
  // requests alike.
  const steps: [name: string, more: () => object][] = [
    ['UpStarHeroArtifact', () => ({})],
    ['UpGradeHeroArtifact', () => ({})],
    ['HeroArtifactRollback', () => ({})],
    ['PutDownHeroArtifact', () => ({})],
    ['PutOnHeroArtifact', () => ({ heroUuid: heroesOf(player).ids[0] })],
    ['UpSectionHeroArtifact', () => ({ uuidInfos: [1, 2].map(() => ({ uuid: chosen(toysOf(player).all, random).uuid, num: Math.floor(random() * 3) })) })],
  ];
  game.change(() => {
    // Enough for the resets: at most 4 in each of 500 sequences, at 50 each, make 100,000.
    player.state.money[0] = 1_000_000;
    grant(player, [[9, KITE, 50]]);
  });
  const before = worth();
  const done = new Set<string>();
  /** The toy that it was done to, which may have got a record of its own. */
  const attempt = (name: string, request: { uuid: string }): string => {
    try {
      const { heroArtifactList } = ask(name, request);
      done.add(name);
      return heroArtifactList[0].uuid;
    } catch (error) {
      // Refusals are expected with random requests; any other error must fail the test.
      if (!(error instanceof Refusal)) throw error;
      return request.uuid;
    }
  };
  const anyToy = () => chosen(toysOf(player).all, random).uuid;
  for (let sequence = 0; sequence < 500; sequence++) {
    let uuid = anyToy();
    // Ten levels bring a fresh toy to its first break-through, which random steps alone would
    // seldom reach.
    for (let level = 0; level < 10; level++) uuid = attempt('UpGradeHeroArtifact', { uuid });
    for (let step = 0; step < 4; step++) {
      const [name, more] = chosen(steps, random);
      // Half of the steps aim at the toy just raised, the others at any toy.
      attempt(name, { uuid: random() < 0.5 ? uuid : anyToy(), ...more() });
    }
    if (sequence % 10 === 0) expect(worth()).toEqual(before);
  }
  // Each of the six kinds of step must have succeeded at least once, or an unchanged sum would
  // prove little.
  expect([worth(), done.size]).toEqual([before, steps.length]);
});
