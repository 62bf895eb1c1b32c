import { HeroArtifactLO } from '#client/config/lo/HeroArtifactLO';
import { EColorType_Common_Enum as Color } from '#client/proxy/proto/CommonProto';
import * as Toys from '#client/proxy/proto/HeroArtifactProto';
import * as Proto from '#client/proxy/proto/ToyMakerProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { drawn, seeded } from '#client/rules/random';
import { grabsUntilSure, prizesOfGrab, TOY_CHANCES, ToyMakerType } from '#client/rules/toyMaker';
import { heroCode } from '#content/tables/hero/codes';
import { grant, itemsOf } from '#host/game/booking';
import { GameServer } from '#host/game/GameServer';
import { annPlays } from '#tests/annPlays';
import { hostParts, stateFolder } from '#tests/hostParts';
import { TestPlayer } from '#tests/TestPlayer';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

const { Normal, Senior } = ToyMakerType;
const [TOKEN, SENIOR_TOKEN, TOY] = [30001009, 30001010, 9];

beforeAll(loadContent);

test.each([Normal, Senior])('a million grabs with machine %i keep to the chances that players are told', (type) => {
  const random = seeded(type);
  const prizes = Array.from({ length: 10 }, (_, hTimes) => prizesOfGrab(type, hTimes).map(({ weight, rewards }) => {
    const [kind, code] = rewards.triples[0]!;
    return { weight, color: kind === TOY ? HeroArtifactLO.get(code)!.color : 0 };
  }));
  const counts = new Map<number, number>();
  for (let i = 0; i < 1_000_000; i++) {
    const { color } = drawn(prizes[i % 10]!, ({ weight }) => weight, random)!;
    counts.set(color, (counts.get(color) ?? 0) + 1);
  }
  counts.delete(0);
  expect([...counts.keys()].sort()).toEqual(Object.keys(TOY_CHANCES[type]).map(Number));
  for (const [color, percent] of Object.entries(TOY_CHANCES[type])) expect(Math.abs(counts.get(Number(color))! / 10_000 - percent)).toBeLessThan(0.2);
});

test('whoever grabs for the first time gets a toy for somebody of his team', async () => {
  const { server, ann, player } = await annPlays(50);
  const dog = 40;
  server.game.change(() => grant(player, [[2, heroCode(dog, 1), 1], [3, TOKEN, 1], [3, SENIOR_TOKEN, 1]]));
  const { clientReward } = await ann.ask(new Proto.Make_ToyMaker_C2S({ code: Normal, times: 1 }), Proto.MakeR_ToyMaker_S2C);
  expect([...clientReward.items].map(({ type, code }) => type === TOY && HeroArtifactLO.get(code)!.exType)).toEqual([dog]);
});

test('grabs are paid and counted; each tenth senior one brings an orange toy or better, over batches and a restart', async () => {
  const folder = stateFolder();
  let server = new GameServer(hostParts(folder));
  let ann = await new TestPlayer(server, 'ann').enter();
  const player = () => server.game.playerOf('ann', 1)!;
  const grab = (code: number, times: number) => ann.ask(new Proto.Make_ToyMaker_C2S({ code, times }), Proto.MakeR_ToyMaker_S2C);
  expect(await grab(Normal, 1)).toEqual({ err: ErrorCode.Locked });
  server.game.change(() => {
    player().state.riskLayer = 50;
    grant(player(), [[3, TOKEN, 10], [3, SENIOR_TOKEN, 100]]);
  });
  for (const [code, times] of [[3, 1], [Normal, 0], [Normal, 11]] as const) expect(await grab(code, times)).toEqual({ err: ErrorCode.BadValue });

  const { clientReward, clientCost, toyMaker } = await grab(Normal, 10);
  expect([clientReward.items.length, clientCost.items[0]!.num, toyMaker.hTimes]).toEqual([10, 10, 10]);
  const tokens = () => server.game.change(() => itemsOf(player())[TOKEN] ?? 0);
  const won = [...clientReward.items].filter(({ code }) => code === TOKEN).length;
  expect(tokens()).toBe(won);
  if (!won) expect(await grab(Normal, 1)).toEqual({ err: ErrorCode.NotEnough });

  let hTimes = 0;
  const received = new Map<number, number>();
  for (const times of [4, 10, 7, 10, 9, 10, 10]) {
    if (hTimes === 21) {
      await server.close();
      server = new GameServer(hostParts(folder));
      ann = await new TestPlayer(server, 'ann').enter();
    }
    const reply = await grab(Senior, times);
    const items = [...reply.clientReward.items];
    const tenth = items[grabsUntilSure(hTimes) - 1];
    if (tenth) expect(tenth.type === TOY && HeroArtifactLO.get(tenth.code)!.color).toBeGreaterThanOrEqual(Color.EColorTypeOrange);
    if (tenth) expect(HeroArtifactLO.get(reply.bingo)!.color).toBeGreaterThanOrEqual(HeroArtifactLO.get(tenth.code)!.color);
    for (const { type, code } of items) if (type === TOY) received.set(code, (received.get(code) ?? 0) + 1);
    expect(reply.toyMaker.hTimes).toBe(hTimes += times);
  }
  for (const { type, code } of clientReward.items) if (type === TOY) received.set(code, (received.get(code) ?? 0) + 1);
  const { heroArtifactList } = await ann.ask(new Toys.GetHeroArtifactInfo_HeroArtifact_C2S(), Toys.GetHeroArtifactInfoR_HeroArtifact_S2C);
  expect(new Map(heroArtifactList.map(({ code, num }) => [code, num]))).toEqual(received);
});

test('a jar full of stars brings a present, once', async () => {
  const { server, ann, player } = await annPlays(50);
  server.game.change(() => {
    grant(player, [[3, SENIOR_TOKEN, 2]]);
  });
  const take = () => ann.ask(new Proto.ReceiveGradeReward_ToyMaker_C2S(), Proto.ReceiveGradeRewardR_ToyMaker_S2C);
  expect(await take()).toEqual({ err: ErrorCode.NotNow });
  await ann.ask(new Proto.Make_ToyMaker_C2S({ code: Senior, times: 2 }), Proto.MakeR_ToyMaker_S2C);
  expect((await take()).grade).toBe(1);
  expect(await take()).toEqual({ err: ErrorCode.NotNow });
});
