/*
 * Checks the machine on two levels. The first tests take the prize tables and `draw` alone and
 * compare colours and chances across sections of the campaign. The last one plays Ann on a real
 * server, through payment, the free draw, the repeated request and the guarantee, with a restart
 * in between to show that the machine's counters are stored.
 */
import { HeroLO } from '#client/config/lo/HeroLO';
import { MakeGashapon_Gashapon_C2S, MakeGashaponR_Gashapon_S2C } from '#client/proxy/proto/GashaponProto';
import { News } from '#client/rules/chat';
import { ErrorCode } from '#client/rules/ErrorCode';
import { draw, finest, prizesOf } from '#client/rules/gasha';
import { seeded } from '#client/rules/random';
import { grant, itemsOf } from '#host/game/booking';
import { GameServer } from '#host/game/GameServer';
import { linesOf } from '#host/module/chat/channels';
import { heroesOf } from '#host/module/hero/heroes';
import { hostParts, stateFolder } from '#tests/hostParts';
import { TestPlayer } from '#tests/TestPlayer';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

const [PETS, TICKET, RED] = [1, 30001013, 6];

beforeAll(loadContent);

test("who comes to town later is nobody's luck before, and changes no colour's chance", () => {
  const [first, later, all] = [1, 120, 300].map((section) => {
    const prizes = prizesOf(PETS, section);
    const chances = [3, 4, 5, 6].map((color) => prizes.filter(({ row }) => row.color === color).reduce((sum, { chance }) => sum + chance, 0));
    // Four decimals are enough to compare, and keep tiny differences from adding fractions in
    // another order out of it.
    return { heroes: prizes.filter(({ row }) => row.reward.triples[0]![0] === 2).length, chances: chances.map((chance) => Number(chance.toFixed(4))) };
  });
  expect(first!.heroes).toBeLessThan(later!.heroes);
  // By section 300 each hero who is shown, starts with one star and has a colour above 2 must be
  // among the prizes.
  expect(all!.heroes).toBe(HeroLO.store.getValues().filter(({ color, isShow, initStar }) => isShow && initStar === 1 && color > 2).length);
  expect([first!.chances, later!.chances]).toEqual([all!.chances, all!.chances]);
  // The guarantee has somebody to bring from the first day on.
  expect(finest(prizesOf(PETS, 1))).toBe(RED);
});

test.each([1, 150])('a million draws in section %i keep to the chances that are shown', (section) => {
  // A fixed seed gives the same draws in each run, so the test can't fail by chance now and then.
  const random = seeded(18);
  const prizes = prizesOf(PETS, section);
  const drawn = new Map<number, number>();
  for (let i = 0; i < 1_000_000; i++) {
    const { color } = draw(prizes, random);
    drawn.set(color, (drawn.get(color) ?? 0) + 1);
  }
  for (const [color, count] of drawn) {
    const shown = prizes.filter(({ row }) => row.color === color).reduce((sum, { chance }) => sum + chance, 0);
    // With a million draws the standard deviation of a share is at most 0.0005, so this leaves
    // four of them.
    expect(Math.abs(count / 1_000_000 - shown), `colour ${color}`).toBeLessThan(0.002);
  }
});

test('draws are paid, free once in a while, counted, and sure in the end, also over a restart', async () => {
  const folder = stateFolder();
  let server = new GameServer(hostParts(folder));
  let ann = await new TestPlayer(server, 'ann').enter();
  // A function and not a value, because the restart replaces `server` and with it the player
  // object.
  const player = () => server.game.playerOf('ann', 1)!;
  const owned = () => server.game.change(() => itemsOf(player())[TICKET] ?? 0);
  const pull = (times: number, total: number) => ann.ask(new MakeGashapon_Gashapon_C2S({ entry: PETS, times, total }), MakeGashaponR_Gashapon_S2C);
  expect(await pull(1, 0)).toEqual({ err: ErrorCode.Locked });
  server.game.change(() => (player().state.riskLayer = 50));
  const first = await pull(1, 0);
  // The first single draw costs nothing and brings a hero she doesn't have.
  expect([first.clientCost.items.length, first.items[0]!.isNew]).toEqual([0, true]);
  // The free draw is used up and she has no ticket yet.
  expect(await pull(1, 1)).toEqual({ err: ErrorCode.NotEnough });
  // Twelve tickets: one goes for the second draw, none for the refused repetition, which leaves
  // 11, and ten for the last pull, which leaves 1.
  server.game.change(() => grant(player(), [[3, TICKET, 12]]));
  const second = await pull(1, 1);
  // The second draw has raised the total to 2, so a request that still says 1 is taken for a
  // repetition.
  expect(await pull(1, 1)).toEqual({ err: ErrorCode.AlreadyDone });
  expect(owned()).toBe(11);

  // Read before the restart: the guarantee afterwards must go on from this number.
  const { missed } = server.game.change(() => player().part<Record<number, { missed: number }>>('Gashapon', () => ({}))[PETS]!);
  await server.close();
  server = new GameServer(hostParts(folder));
  ann = await new TestPlayer(server, 'ann').enter();
  const { items, info, clientReward } = await pull(10, 2);
  expect([items.length, info.total, owned()]).toEqual([10, 12, 1]);
  // Draws missed before the restart count: with 2 missed, a red one must be among the first 8.
  expect(items.slice(0, 10 - missed).some(({ color }) => color === RED)).toBe(true);
  const families = server.game.change(() => heroesOf(player()).all.map(({ code }) => code));
  for (const { code } of clientReward.heros) expect(families).toContain(code);
  // The town hears of each red one whom she meets for the first time.
  const news = server.game.change(() => linesOf(player().realm).all.filter(({ broadcastId }) => broadcastId === News.RedHero));
  expect(news).toHaveLength([...first.items, ...second.items, ...items].filter(({ color, isNew }) => isNew && color === RED).length);
});
