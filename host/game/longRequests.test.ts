/*
 * Sends the server the longest requests that fit into a frame, each made to cause as much work as
 * possible, and measures the processor time they take. The account is first brought to where such
 * requests have something to work on: a battle, a match, a running activity and levels of two
 * small games. Then `longest` finds how many repetitions fit, and the request goes out as raw
 * bytes, several times if need be. One that stays above `MOST` each time fails the test.
 */
import { MinigameLO } from '#client/config/lo/MinigameLO';
import { encode } from '#client/extension/stream/codec';
import { MAX_REQUEST_PAYLOAD } from '#client/extension/stream/Frame';
import type { RecordClass } from '#client/extension/stream/Message';
import { DoCommonOperation_Activity_C2S, EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { ModifyBattleFormationTeam_BattleFormation_C2S } from '#client/proxy/proto/BattleFormationProto';
import { SBattleInfoP_Battle_S2C } from '#client/proxy/proto/BattleProto';
import { EMiniGameType_Common_Enum as Small } from '#client/proxy/proto/CommonProto';
import { DecomposePreview_Decompose_C2S } from '#client/proxy/proto/DecomposeProto';
import * as HangUp from '#client/proxy/proto/HangUpSystemProto';
import { PassMiniGame_MiniGame_C2S } from '#client/proxy/proto/MiniGameProto';
import { GetMultiBasePlayerInfos_PlayerInfo_C2S } from '#client/proxy/proto/PlayerInfoProto';
import { Fight_Qualifying_C2S, StartMatch_Qualifying_C2S, StartMatchR_Qualifying_S2C } from '#client/proxy/proto/QualifyingProto';
import type { RunsData } from '#client/rules/runs/eventRuns';
import { Run } from '#client/rules/runs/Run';
import { Snake } from '#client/rules/runs/snake/Snake';
import { PARADE } from '#client/rules/runs/snake/SnakeSetting';
import { GameServer } from '#host/game/GameServer';
import { runOf } from '#host/module/activity/runs';
import { heroesOf } from '#host/module/hero/heroes';
import { processorTime } from '#tests/bench/processorTime';
import { hostParts } from '#tests/hostParts';
import { TestPlayer } from '#tests/TestPlayer';
import { loadContent } from '#tools/content/load';
import { dance } from '#tools/games/dragonDancer';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

/** In ms of the processor. */
const MOST = 150;
/**
 * Takes the record class from the object itself, so a request has to be an instance of its message
 * class and not a plain object.
 */
const payloadOf = (request: object): Uint8Array => encode(request.constructor as RecordClass, request);

/** As much of it as a request holds. */
function longest(request: (count: number) => object): object {
  // Starts with far more than fits and only gets smaller. The request has to fit with a count of
  // 0, or this would never end.
  for (let count = MAX_REQUEST_PAYLOAD;;) {
    const full = request(count);
    const { length } = payloadOf(full);
    if (length <= MAX_REQUEST_PAYLOAD) return full;
    // Shrinks by the ratio of the limit to the length. The part that doesn't repeat makes one step
    // too small, hence the loop: with a limit of 1000, 100 fixed bytes and one byte for each
    // repetition, 1000 gives 1100 bytes, then 909 gives 1009, and 900 gives 1000, which fits.
    count = Math.floor((count * MAX_REQUEST_PAYLOAD) / length);
  }
}

// Each request may take up to ten goes, and the account has to be set up before, so the test gets
// a full minute.
test('nobody holds up the town with one long message', { timeout: 60_000 }, async () => {
  const server = new GameServer(hostParts());
  const { game } = server;
  const { control } = game.parts;
  await control.run('account', { name: 'ann', preset: 'late game' });
  // The parade needs a run of this activity: its seed is read below, and without a run there would
  // be none.
  await control.run('activity', { code: Activity.GluttonousSnake, begins: -60, lasts: 600_000 });
  const ann = await new TestPlayer(server, 'ann').enter();
  const player = game.playerOf('ann', 1)!;
  await ann.ask(new HangUp.Challenge_HangUpSystem_C2S(), HangUp.ChallengeR_HangUpSystem_S2C);
  // The battle comes as a push and not with the answer. Its uuid goes into every fight result
  // below.
  const { uuid: battleUuid } = ann.pushes.findLast((push) => push instanceof SBattleInfoP_Battle_S2C)!.battle;
  await ann.ask(new StartMatch_Qualifying_C2S(), StartMatchR_Qualifying_S2C);
  await control.run('clock', { seconds: 600 });

  // All the fights report a victory in the same battle and differ only in their orders.
  const won = (orders: object[]) =>
    new HangUp.DealBattleResult_HangUpSystem_C2S({ result: 1, battleUuid, deeds: { attack: 1, orders } as HangUp.FighterDeeds_HangUpSystem_C2S });
  const team = (heroList: object[]) => new ModifyBattleFormationTeam_BattleFormation_C2S({ team: { teamId: 1, heroList } as never });
  const passed = (type: Small, level: number, acts: string) => new PassMiniGame_MiniGame_C2S({ type, level, inputs: acts });
  // One entry for each level of the game, so the length of the list also serves as the number of
  // the last level, which the tram asks for.
  const times = (type: Small) => ({ times: MinigameLO.levelsOf(type).map(() => 1), items: 9 });
  await control.run('state', { account: 'ann', part: 'MiniGame', set: { [Small.Match3]: times(Small.Match3), [Small.SaveGoat]: times(Small.SaveGoat) } });
  const { seed } = game.change(() => runOf(player, Activity.GluttonousSnake)!.data as RunsData);
  // Played here with the seed of the player's own run, so that the record belongs to the parade
  // that the server knows.
  const parade = new Run(new Snake(PARADE, seed));
  dance(parade);
  // 45 points from left to right, x from -200 to 196 in steps of 9. The other number climbs by 4
  // from 242 to 330 at the middle point and falls to 242 again.
  const roof = Array.from({ length: 45 }, (_, place) => `${place * 9 - 200} ${330 - Math.abs(place - 22) * 4}`).join(' ');
  // A hero that the player really owns, unlike the empty entries in the team of nobodies.
  const { uuid: heroUuid } = heroesOf(player).all[0]!;

  // Each makes its request for a given count, and its name shows up in the result when it fails.
  // `fill` puts the same object in every place, which keeps huge lists cheap to build; encoding
  // still writes each of them.
  const requests: Record<string, (count: number) => object> = {
    'a fight without deeds': (count) => won(Array(count).fill({})),
    'a fight with a new strength each time': (count) => won(Array(count).fill({ step: 0, attack: 1 })),
    'a fight with single blows': (count) => won(Array(count).fill({ step: 0, strikes: [0] })),
    'a fight with all blows at once': (count) => won([{ step: 0, strikes: Array(count).fill(0) }]),
    'a team of nobodies': (count) => team(Array(count).fill({ runeUuidInfos: [] })),
    'a hero with countless runes': (count) => team([{ heroUuid, pos: 1, runeUuidInfos: Array(count).fill({ uuids: [''] }) }]),
    'an endless order of places': (count) => new Fight_Qualifying_C2S({ places: Array.from({ length: count }, (_, place) => place + 1) }),
    'a tram in which all change seats': (count) => passed(Small.Match3, times(Small.Match3).times.length, Array(count).fill('0 3').join(';')),
    'a line over all cabbages': (count) => passed(Small.SaveGoat, 9, `0 ${roof}${' 0'.repeat(count)}`),
    'a parade that waves and never ends': (count) => {
      // As many short orders as fit come before the record of a parade that was really played, and
      // one more order follows it.
      const record = `${'0 16;'.repeat(count)}${parade.record};99999 0`;
      return new DoCommonOperation_Activity_C2S({ code: Activity.GluttonousSnake, jsonArgs: JSON.stringify({ seed, record }) });
    },
    'countless runes to resolve': (count) => new DecomposePreview_Decompose_C2S({ entities: Array(count).fill({ type: 11, code: 1, num: 1 }) }),
    'one face again and again': (count) => new GetMultiBasePlayerInfos_PlayerInfo_C2S({ playerIds: Array(count).fill(player.id) }),
  };
  const costs: Record<string, number> = {};
  for (const [what, request] of Object.entries(requests)) {
    const full = longest(request);
    const record = full.constructor as RecordClass;
    // Raw bytes don't tell what they are, so the module and the number of the message are looked
    // up by its class.
    const define = game.modules.map((module) => module.define).find((each) => each.byRecord(record))!;
    // Infinity lets the first go begin. The first one within the limit ends the loop: after 180
    // and 160 ms, one of 140 counts. If all ten are above it, the last one is kept.
    let cost = Infinity;
    // What else the processor does in between may cost some of them more.
    for (let time = 0; time < 10 && cost > MOST; time++) {
      await control.run('clock', { seconds: 2 });
      const before = processorTime();
      // The bytes are encoded after the time was taken, so that work counts too. What the server
      // answers doesn't matter here.
      await ann.askRaw(define.module, define.byRecord(record)!.id, payloadOf(full));
      cost = processorTime() - before;
    }
    costs[what] = cost;
  }
  // Compares the slow ones with an empty list rather than each cost with the limit, so a failure
  // shows all of them at once, with their times.
  expect(Object.entries(costs).filter(([, cost]) => cost > MOST)).toEqual([]);
});
