/*
 * Drives the magical module on a test server and compares its answers with the state stored for
 * the player. Each test starts from the stock that collector grants. The first three send requests
 * as the client ann and check exact answers, so the order of their steps matters: a later
 * expectation builds on what earlier requests have used up. The last one calls the handlers
 * directly with seeded random requests and checks after each that the sum of all magicals, fed
 * ones included, has stayed the same.
 */
import { Compound_Bag_C2S, CompoundR_Bag_S2C } from '#client/proxy/proto/BagProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import * as Proto from '#client/proxy/proto/MagicalProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { GIFT, magicalSkills } from '#client/rules/magical';
import { chosen, seeded, type Random } from '#client/rules/random';
import { grant } from '#host/game/booking';
import type { GameServer } from '#host/game/GameServer';
import type { Player } from '#host/game/Player';
import { Refusal } from '#host/game/Refusal';
import { findBattle, startTrial } from '#host/module/battle/battles';
import { campaignTeam, formationHeroes } from '#host/module/hero/heroes';
import { Magical } from '#host/module/magical/Magical';
import { magicalsOf, type MagicalState } from '#host/module/magical/magicals';
import { annPlays, EVERYTHING_OPEN } from '#tests/annPlays';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

/**
 * The first three can be worn. The last two are material, which lies in one heap per code and
 * can't be worn.
 */
const [KEY, LAMP, ANCHOR, OIL, ORANGE_BLANK] = [54000007, 54000009, 54000011, 54000101, 54000105];
const [SWORDS, CHIP] = [30001071, 30001015];
const HEROES = [41001105, 41001005];

beforeAll(loadContent);

async function collector() {
  const { server, ann, player } = await annPlays(EVERYTHING_OPEN);
  const heroes = HEROES.map((code) => [2, code, 1] as const);
  // Each triple is a type, a code and a count. Three keys become three magicals with a uuid each,
  // while 40 of OIL become one heap whose num is 40.
  server.game.change(() => grant(player, [...heroes, [6, KEY, 3], [6, LAMP, 2], [6, ANCHOR, 1], [6, OIL, 40], [6, ORANGE_BLANK, 4], [3, SWORDS, 1]]));
  // Of several with the same code this gives the first, so a test that asks for the lamp works on
  // one of the two.
  const uuid = (code: number) => magicalsOf(player).all.find((magical) => magical.code === code)!.uuid;
  return { server, ann, player, uuid };
}

/** Who did what in the player's next battle, by the codes of the skills. */
function skillsOfBattle({ game }: GameServer, player: Player): number[] {
  const { uuid } = game.change(() => startTrial(player, { mode: Module.Champion, defence: ['山君'] }));
  return findBattle(game, uuid)!.rounds!.flatMap(({ steps }) => [...steps].map(({ skillId }) => skillId));
}

test('a magical is worn by one hero, makes him stronger and teaches him its skill', async () => {
  const { server, ann, player, uuid } = await collector();
  const [first, second] = formationHeroes(player).map((hero) => hero.uuid);
  const puts = (heroUuid = '', code = LAMP) => ann.ask(new Proto.PutOnMagical_Magical_C2S({ uuid: uuid(code), heroUuid }), Proto.PutOnMagicalR_Magical_S2C);
  const skills = () => Object.values(campaignTeam(player)).map(({ skillIds }) => skillIds.length);
  // Taken before anything is worn, as the measure for the first change and for the return to it at
  // the end.
  const [bare, power] = [skills(), player.state.fightCap];

  await puts(first);
  expect(player.state.fightCap).toBeGreaterThan(power);
  // One skill more for the wearer and none for the other hero.
  expect(skills()).toEqual([bare[0]! + 1, bare[1]]);
  // A hero wears one magical, so the key pushes the lamp off the first hero. The second wore
  // nothing before, so the next answer holds the lamp alone.
  await puts(first, KEY);
  expect((await puts(second)).magicals).toMatchObject([{ code: LAMP, heroUuid: second }]);
  expect(await puts(second)).toEqual({ err: ErrorCode.AlreadyDone });
  // Material is refused before anybody looks at the hero.
  expect(await puts(first, OIL)).toEqual({ err: ErrorCode.BadValue });
  await puts(first, ANCHOR);
  // The first entry is the gift, so passing it alone yields the skill that must turn up in the
  // battle.
  const [gift] = magicalSkills({ code: ANCHOR, entries: [{ pos: GIFT, id: magicalsOf(player).get(uuid(ANCHOR))!.entries[0]!.id, level: 0 }] });
  expect(skillsOfBattle(server, player)).toContain(gift);
  // The key needs no request of its own: the anchor has already taken its place.
  for (const code of [LAMP, ANCHOR]) await ann.ask(new Proto.PutDownMagical_Magical_C2S({ uuid: uuid(code) }), Proto.PutDownMagicalR_Magical_S2C);
  expect([skills(), player.state.fightCap]).toEqual([bare, power]);
});

test('a magical rises by levels and stars, is engraved, and begins anew', async () => {
  const { server, ann, player, uuid } = await collector();
  const lamp = uuid(LAMP);
  const star = (pos: number, num: number) =>
    ann.ask(
      new Proto.UpStarMagical_Magical_C2S({ uuid: lamp, pos, uuidInfo: [{ uuid: uuid(ORANGE_BLANK), num }] }),
      Proto.UpStarMagicalR_Magical_S2C,
    );
  const engrave = (pos: number) =>
    ann.ask(
      new Proto.EngraveMagical_Magical_C2S({ uuid: lamp, itemCode: SWORDS, pos }),
      Proto.EngraveMagicalR_Magical_S2C,
    );

  // The first star costs one unit, so two are refused. The four blanks must survive this: the four
  // stars below use up exactly four.
  expect((await star(4, 2)).err).toBe(ErrorCode.BadValue);
  // The fourth entry isn't shown until it has its first star, and a hidden one can't be engraved.
  expect((await engrave(4)).err).toBe(ErrorCode.NotNow);
  // One entry at level 1 isn't enough for a star; the star level rises when the other three have
  // followed.
  expect((await star(4, 1)).magicals[0]).toMatchObject({ starLevel: 0, entry: [{}, {}, {}, { level: 1, isShow: true }] });
  // This entry is at 1 while the star level is 0, so it has to wait for the others.
  expect((await star(4, 1)).err).toBe(ErrorCode.NotNow);
  for (const pos of [1, 2]) await star(pos, 1);
  // The last blank goes here, so its heap is reported by uuid as gone.
  expect(await star(3, 1)).toMatchObject({ magicals: [{ starLevel: 1 }], gone: [`${player.id}-material-${ORANGE_BLANK}`] });

  // Entries are drawn at random. Setting another id makes sure that the engraving changes
  // something, for the same id again would be refused as already done.
  server.game.change(() => void (magicalsOf(player).get(lamp)!.entries[3]!.id = 2));
  // The gift can't be replaced. The refusal costs nothing, so the only SWORDS are still there for
  // the next request.
  expect((await engrave(1)).err).toBe(ErrorCode.BadValue);
  expect((await engrave(4)).magicals[0]!.entry[3]).toMatchObject({ id: 1, level: 1 });
  await ann.ask(new Proto.RollbackMagical_Magical_C2S({ uuid: lamp }), Proto.RollbackMagicalR_Magical_S2C);
  // Levels fall to 0, but the engraved id 1 stays.
  expect(magicalsOf(player).get(lamp)).toMatchObject({ level: 0, exp: 0, entries: [{ level: 0 }, { level: 0 }, { level: 0 }, { id: 1, level: 0 }] });
  expect(await ann.ask(new Proto.UpGradeReformMagical_Magical_C2S({ uuid: lamp }), Proto.UpGradeReformMagicalR_Magical_S2C)).toEqual({ err: ErrorCode.Locked });
});

test('a handful of chips becomes one of the things that it shows', async () => {
  const { server, ann, player } = await collector();
  server.game.change(() => grant(player, [[3, CHIP, 65]]));
  const before = counted(magicalsOf(player).all);
  const { clientReward, clientCost } = await ann.ask(new Compound_Bag_C2S({ code: CHIP, num: 3 }), CompoundR_Bag_S2C);
  // Three pieces at 20 chips each cost 60, and 5 of the 65 remain.
  expect(clientCost.items).toMatchObject([{ code: CHIP, num: 60 }]);
  // counted adds the reward to the sums in before, so the stock must have grown by just what the
  // answer names.
  expect(counted(magicalsOf(player).all)).toEqual(counted(clientReward.items, before));
});

type Request = [name: string, request: object];

/** Sensible and senseless ones alike. */
function anyRequest(all: MagicalState[], heroes: string[], random: Random): Request {
  const any = () => chosen(all, random).uuid;
  // Up to three units of 0 to 4 each. They may name the same heap twice, the eater itself or more
  // than there is, which the handler has to refuse.
  const uuidInfo = Array.from({ length: Math.floor(random() * 4) }, () => ({ uuid: any(), num: Math.floor(random() * 5) }));
  // For stars, pos runs from 0 to 5 and so also falls outside the positions 1 to 4.
  return chosen<Request>([
    ['PutOnMagical', { uuid: any(), heroUuid: chosen(heroes, random) }],
    ['PutDownMagical', { uuid: any() }],
    ['UpGradeMagical', { uuid: any(), uuidInfo }],
    ['UpStarMagical', { uuid: any(), pos: Math.floor(random() * 6), uuidInfo: uuidInfo.slice(0, 1) }],
    ['RollbackMagical', { uuid: any() }],
  ], random);
}

/**
 * Adds to the sums that are passed in and returns the same object: a code with 2 in sums and 3 in
 * things ends at 5.
 */
const counted = (things: Iterable<{ code: number; num: number }>, sums: Record<number, number> = {}) => {
  for (const { code, num } of things) sums[code] = (sums[code] ?? 0) + num;
  return sums;
};
/**
 * Feeding moves units from the stock into the fed list of the eater, so only both together stay
 * constant.
 */
const inventory = (player: Player) => {
  const all = magicalsOf(player).all;
  return counted([...all, ...all.flatMap(({ fed }) => fed)]);
};

test('whatever a player asks for, nothing is lost or made, and a new beginning gives what its preview shows', async () => {
  const { server, player } = await collector();
  const heroes = formationHeroes(player).map(({ uuid }) => uuid);
  const before = inventory(player);
  let done = 0;
  // The player lives on from seed to seed, so a seed in a failure message marks a place in the
  // run, not a fresh start.
  for (let seed = 1; seed <= 500; seed++) {
    const random = seeded(seed);
    for (let step = 0; step < 10; step++) {
      // Read anew at each step, because heaps vanish and magicals that were fed come back under
      // new uuids.
      const [name, request] = anyRequest(magicalsOf(player).all, heroes, random);
      const stock = counted(magicalsOf(player).all);
      try {
        // Asked before the rollback, which empties the list that the preview is made from. For
        // other requests it is false.
        const preview = name === 'RollbackMagical' && (Magical.handlers['RollbackMagicalPreview']!(player, request) as any).clientRewardPreview.rewards;
        server.game.change(() => Magical.handlers[name]!(player, request));
        done++;
        if (preview) expect(counted(magicalsOf(player).all), `seed ${seed}`).toEqual(counted(preview, stock));
      } catch (error) {
        // A refusal is a proper answer to a senseless request; anything else fails the test.
        if (!(error instanceof Refusal)) throw error;
      }
      // Checked after refusals too: a request that was turned down halfway must leave nothing
      // taken.
      expect(inventory(player), `seed ${seed}, ${name} ${JSON.stringify(request)}`).toEqual(before);
    }
  }
  // Of the 5000 requests more than a tenth must succeed, or the check above would mostly compare
  // an untouched stock with itself.
  expect(done).toBeGreaterThan(500);
});
