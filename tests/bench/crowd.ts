import { DoCommonOperation_Activity_C2S, EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { GetCommonInfo_LoginGame_C2S, Ping_LoginGame_C2S } from '#client/proxy/proto/LoginGameProto';
import { ChangeAvatar_PlayerInfo_C2S, GetPlayerInfo_PlayerInfo_C2S } from '#client/proxy/proto/PlayerInfoProto';
import { News } from '#client/rules/chat';
import type { LiveConfig } from '#client/rules/liveStream';
import { seeded } from '#client/rules/random';
import { diamonds } from '#content/tables/values';
import type { Game } from '#host/game/Game';
import { pauseAfter } from '#host/game/GameServer';
import { changesOf } from '#host/module/activity/runs';
import { announce } from '#host/module/chat/news';
import { openFullHost } from '#tests/bench/fullHost';
import { Guest } from '#tests/bench/Guest';
import { processorTime } from '#tests/bench/processorTime';
import { setImmediate, setTimeout } from 'node:timers/promises';
import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';

const PLAYERS = 6000;
/** Each of them taps so often, in ms, and pings. */
const [BETWEEN_TAPS, BETWEEN_PINGS] = [20_000, 10_000];
/** In ms. */
const LONGEST_MIDNIGHT = 240_000;
const LINES = 50;
/** So many look at a live stream, and so much is said once all have gone. */
const [WATCHERS, LINES_FOR_NOBODY] = [1000, 500];

/** Midnight with a full host, the news of a full server, a purchase before all who watch, and what all of them keep in memory. */
export async function benchCrowd() {
  const { server, close } = openFullHost();
  const { game } = server;
  // Noon: nobody's day changes while they come.
  game.clock.move(game.clock.day + 43_200 - game.clock.now, 0);
  game.tick(1e6);
  const before = heapMb();
  const guests = Array.from({ length: PLAYERS }, (_, index) => {
    const guest = new Guest(server, `guest${index}`);
    guest.ask(new GetCommonInfo_LoginGame_C2S());
    return guest;
  });
  const crowdMemoryMb = heapMb() - before;
  const figures = { crowdMemoryMb, newsMicrosecondsPerListener: await newsCost(game), ...(await midnight(game, guests)) };
  for (const guest of guests.splice(WATCHERS)) guest.leave();
  const purchaseMsOf90Percent = await purchaseCost(game, guests[0]!);
  for (const guest of guests) guest.leave();
  const linesForNobodyMb = await linesForNobody(game);
  close();
  return { ...figures, purchaseMsOf90Percent, linesForNobodyMb };
}

async function newsCost(game: Game): Promise<number> {
  const start = processorTime();
  for (let line = 0; line < LINES; line++) {
    game.change(() => announce(game.realm(1), News.ChapterPassed, ['ann', line]));
    // Until all have it: waiting costs no processor time.
    await setTimeout(50);
  }
  return round(((processorTime() - start) * 1000) / LINES / PLAYERS);
}

/** The longest step in which nobody else is served while somebody buys in the live stream and all hear of it; seldom garbage is collected in it, too. */
async function purchaseCost(game: Game, guest: Guest): Promise<number> {
  const code = Activity.LiveRefreshShop;
  const content: LiveConfig = [4, 1, [[1, diamonds(1), diamonds(1), 10, LINES]]];
  const { now: startDt } = game.clock;
  const changes = game.change(() => changesOf(game.realm(1)));
  game.change(() => (changes[code] = { period: { startDt, endDt: startDt + 3600 }, content: JSON.stringify(content) }));
  const waits: number[] = [];
  for (let purchase = 0; purchase < LINES; purchase++) {
    guest.ask(new DoCommonOperation_Activity_C2S({ code, jsonArgs: '{"id":1}' }));
    const steps = [guest.cost];
    game.clock.move(1, 0);
    for (const step of [() => game.tick(), setImmediate, setImmediate, setImmediate]) {
      const start = processorTime();
      await step();
      steps.push(processorTime() - start);
    }
    waits.push(Math.max(...steps));
  }
  game.change(() => delete changes[code]);
  return round(waits.sort((a, b) => a - b)[Math.floor(LINES * 0.9)]!);
}

/** What the host keeps of the talk for those who have just left. */
async function linesForNobody(game: Game): Promise<number> {
  const before = heapMb();
  for (let line = 0; line < LINES_FOR_NOBODY; line++) game.change(() => announce(game.realm(1), News.ChapterPassed, ['ann', line]));
  await setTimeout(1000);
  return heapMb() - before;
}

/** One after the other, as the host's only thread does it: who taps meanwhile waits until it is his turn. */
async function midnight(game: Game, guests: readonly Guest[]) {
  const random = seeded(1);
  game.clock.move(game.clock.leftToday - 1, 0);
  // What the afternoon would have brought.
  while (game.tick(1e6), game.isBehind);
  const began = game.clock.exact;
  const waits: number[] = [];
  let [time, nextTick, nextTap, nextPing, awake] = [0, 1000, 0, 0, 0];
  let turn = 0;
  while (time < LONGEST_MIDNIGHT && (!awake || time < awake + 5000)) {
    const due = Math.min(nextTick, nextTap, nextPing);
    time = Math.max(time, due);
    game.clock.move((began + time - game.clock.exact) / 1000, 0);
    if (due === nextTick) {
      const start = processorTime();
      game.tick();
      time += processorTime() - start;
      nextTick = time + pauseAfter(game);
      if (!awake && time > 2500 && !game.isBehind) awake = time;
    } else {
      const guest = guests[Math.floor(random() * guests.length)]!;
      const isPing = due === nextPing;
      guest.ask(
        isPing
          ? new Ping_LoginGame_C2S()
          : turn++ % 3
          ? new GetPlayerInfo_PlayerInfo_C2S()
          : new ChangeAvatar_PlayerInfo_C2S({ avatar: turn % 2 ? '' : 'head_summoner_1' }),
      );
      time += guest.cost;
      if (!isPing) waits.push(time - due);
      if (isPing) nextPing += (BETWEEN_PINGS / PLAYERS) * 2 * random();
      else nextTap += (BETWEEN_TAPS / PLAYERS) * 2 * random();
    }
    // What the host has left for later.
    const start = processorTime();
    await setImmediate();
    time += processorTime() - start;
  }
  waits.sort((a, b) => a - b);
  return {
    midnightMsOf99Percent: round(waits[Math.floor(waits.length * 0.99)]!),
    midnightMsWorst: round(waits.at(-1)!),
    midnightSeconds: round((awake || time) / 1000),
  };
}

const round = (value: number): number => Math.round(value * 10) / 10;

function heapMb(): number {
  setFlagsFromString('--expose-gc');
  (runInNewContext('gc') as () => void)();
  return Math.round(process.memoryUsage().heapUsed / 1e6);
}
