/*
 * Plays the maze through the messages a client sends and compares the answers with the maze kept
 * on the host. `enter` signs a player in and offers one function for each message; `setOut` adds
 * strong heroes and starts a maze. Where luck would decide, the tests reach into the state through
 * `game.change` to turn stones, hand out keys or wear heroes down. Several send the same request
 * twice at once, to see that it counts once.
 */
import { Rise_AbyssMazeHero_C2S, RiseR_AbyssMazeHero_S2C } from '#client/proxy/proto/AbyssMazeHeroProto';
import * as Proto from '#client/proxy/proto/AbyssMazeProto';
import { AbyssMazeGameStatus_AbyssMaze_Enum as Status } from '#client/proxy/proto/AbyssMazeProto';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';
import { isGuard, MazeEvent as Event } from '#client/rules/abyssMaze/board';
import { canTurn } from '#client/rules/abyssMaze/ways';
import { ErrorCode } from '#client/rules/ErrorCode';
import { DAY_SECONDS } from '#client/rules/serverDate';
import { grant } from '#host/game/booking';
import { known, type Maze } from '#host/module/abyssMaze/maze';
import { heroesOf } from '#host/module/hero/heroes';
import { annPlays, EVERYTHING_OPEN } from '#tests/annPlays';
import { stateFolder } from '#tests/hostParts';
import { passTime } from '#tests/time';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

async function enter(folder = stateFolder()) {
  const played = await annPlays(EVERYTHING_OPEN, folder);
  const { server: { game }, player, ann } = played;
  // A function, not a value: there is no maze before `setOut`, and a new one may take its place
  // later.
  const maze = (): Maze => player.part('AbyssMaze', () => ({ maze: null as Maze | null })).maze!;
  const ask = {
    look: () => ann.ask(new Proto.GetAbyssMazeInfo_AbyssMaze_C2S(), Proto.GetAbyssMazeInfoR_AbyssMaze_S2C),
    setOut: () => ann.ask(new Proto.SetOut_AbyssMaze_C2S({ uuids: [] }), Proto.SetOutR_AbyssMaze_S2C),
    turn: (at: number) => ann.ask(new Proto.TurnStone_AbyssMaze_C2S({ at }), Proto.TurnStoneR_AbyssMaze_S2C),
    scout: (at: number) => ann.ask(new Proto.Scout_AbyssMaze_C2S({ at }), Proto.ScoutR_AbyssMaze_S2C),
    strike: (at: number) => ann.ask(new Proto.Strike_AbyssMaze_C2S({ at }), Proto.StrikeR_AbyssMaze_S2C),
    use: (tool: Event, at = 0) => ann.ask(new Proto.UseTool_AbyssMaze_C2S({ tool, at }), Proto.UseToolR_AbyssMaze_S2C),
    leave: () => ann.ask(new Proto.OpenGate_AbyssMaze_C2S(), Proto.OpenGateR_AbyssMaze_S2C),
    rise: (uuid: string) => ann.ask(new Rise_AbyssMazeHero_C2S({ uuid }), RiseR_AbyssMazeHero_S2C),
  };
  const places = (type: Event) => game.change(() => Object.keys(maze().stones).map(Number).filter((at) => known(maze())(at)!.event === type));
  /** As if everything had been turned on the way there, and nobody had been met. */
  const clear = () => game.change(() => {
    // Guards stay unturned and undone, so each test decides about them itself. What lies under the
    // other stones isn't collected: the keys, for one, are still lacking afterwards.
    for (const [at, stone] of Object.entries(maze().stones))
      if (!isGuard(known(maze())(Number(at))!.event)) Object.assign(stone, { isTurned: true, isDone: true });
  });
  return { ...played, ...ask, game, maze, places, clear };
}

async function setOut(level = 100) {
  const played = await enter();
  // This has to come before `SetOut`, which picks the team from the heroes at hand and passes
  // `riskLayer` on to the new maze. With no `uuids` named, the host chooses the strongest.
  played.game.change(() => {
    grant(played.player, [41000101, 41000202, 41000205].map((code) => [EEntityType_Common_Enum.EEntityTypeHero, code, 1]));
    for (const hero of heroesOf(played.player).all) Object.assign(hero, { level, sectionLevel: 3 });
    played.player.state.riskLayer = 95;
  });
  await played.setOut();
  return played;
}

test('a stone is turned once, and only next to where one can stand', async () => {
  const { look, turn, game, maze } = await setOut();
  const before = (await look()).info;
  // Just one unturned stone shows its event, the gate; the host reports 0 for the others until
  // they are turned or lit.
  expect([before.status, before.floor, before.stones.filter(({ event, isTurned }) => event && !isTurned).length]).toEqual([Status.Gaming, 1, 1]);
  const near = game.change(() => Object.keys(maze().stones).map(Number).filter((at) => canTurn(known(maze()), at)));
  const far = game.change(() => Object.keys(maze().stones).map(Number).find((at) => !near.includes(at) && at !== maze().at)!);
  expect(await turn(far)).toEqual({ err: ErrorCode.BadValue });
  // Both requests leave together. The first must have changed the maze before the second is looked
  // at, or the stone would pay twice.
  const [first, second] = await Promise.all([turn(near[0]!), turn(near[0]!)]);
  expect([first.info.stones.find(({ at }) => at === near[0])!.isTurned, second]).toEqual([true, { err: ErrorCode.BadValue }]);
  // The refused turn has changed nothing.
  expect((await look()).info).toEqual(first.info);
});

test('what a guard will cost is what he costs, once', async () => {
  const { scout, strike, places, clear, game, maze } = await setOut();
  clear();
  const [keeper] = places(Event.Keeper);
  // `clear` has left the guard's stone unturned, and a guard can be fought only once he is seen.
  expect(await strike(keeper!)).toEqual({ err: ErrorCode.BadValue });
  game.change(() => {
    maze().stones[keeper!]!.isTurned = true;
    maze().section = 20;
  });
  const { isWon, prospects } = await scout(keeper!);
  // Scouting fights on a copy. Had it worn the real heroes down, this fight would start from less
  // life and end with other numbers than the prospects.
  const [first, second] = await Promise.all([strike(keeper!), strike(keeper!)]);
  expect(first.info.heros.map(({ uuid, life }) => ({ uuid, life }))).toEqual([...prospects].map(({ uuid, life }) => ({ uuid, life })));
  // The second blow finds the guard done already.
  expect([isWon, first.clientReward!.items.length > 0, second]).toEqual([true, true, { err: ErrorCode.BadValue }]);
});

test('a bomb clears the way, a potion wakes, and without one it costs diamonds', async () => {
  const { player, use, rise, places, clear, game, maze } = await setOut();
  clear();
  const [keeper] = places(Event.Keeper);
  // The refusal must not use up the bomb: there is just one, and the same request works below once
  // the stone is turned.
  expect((await use(Event.Bomb, keeper)).err).toBe(ErrorCode.BadValue);
  game.change(() => (maze().stones[keeper!]!.isTurned = true));
  const { info } = await use(Event.Bomb, keeper);
  expect([info.stones.find(({ at }) => at === keeper)!.isDone, info.tools.find(({ key }) => key === Event.Bomb)!.value]).toEqual([true, 0]);
  const [one, other] = game.change(() => maze().heroes.slice(0, 2).map((hero) => Object.assign(hero, { life: 0 }).uuid));
  game.change(() => grant(player, [[1, 1, 100]]));
  // The first hero is woken by the potion, so nothing is charged.
  expect((await rise(one!)).clientCost).toBeUndefined();
  // The potion is gone, so the second one costs 20 of the 100 granted above.
  expect((await rise(other!)).clientCost!.items[0]!.num).toBe(20);
  // With 80 left it isn't for lack of diamonds: this hero is awake already.
  expect(await rise(other!)).toEqual({ err: ErrorCode.BadValue });
});

test('the gate takes two keys and pays once; behind the last one it is over', async () => {
  const { leave, clear, game, maze } = await setOut();
  // The way to the gate isn't clear yet, and that is found before the keys are counted.
  expect(await leave()).toEqual({ err: ErrorCode.NotNow });
  clear();
  // Now the gate can be reached, but `clear` brought no keys.
  expect(await leave()).toEqual({ err: ErrorCode.NotEnough });
  game.change(() => (maze().keys = 2));
  const [first, second] = await Promise.all([leave(), leave()]);
  // The first request moves on to floor 2 and takes both keys. The second already meets the new
  // floor, whose gate is out of reach, hence NotNow and not NotEnough.
  expect([first.info.floor, first.info.keys, first.clientReward!.items.length > 0, second]).toEqual([2, 0, true, { err: ErrorCode.NotNow }]);
  // From floor 6 the gate leads out, so the maze ends instead of growing another floor.
  game.change(() => Object.assign(maze(), { floor: 6, keys: 2 }));
  clear();
  expect((await leave()).info.status).toBe(Status.End);
  expect(await leave()).toEqual({ err: ErrorCode.NotNow });
});

test('who sleeps is better the next day; on Thursday it is closed, and then a new one waits', async () => {
  const { look, game, maze, ...rest } = await setOut();
  // The first hero has fallen, the others have a fifth of their life left.
  game.change(() => maze().heroes.forEach((hero, index) => (hero.life = index ? 0.2 : 0)));
  passTime(DAY_SECONDS, { hidden: true });
  // Lives are sent in thousandths: a night lifts the fallen one from 0 to 250 and the others from
  // 200 to 700.
  expect((await look()).info.heros.map(({ life }) => life)).toEqual(expect.arrayContaining([250, 700]));
  passTime(2 * DAY_SECONDS, { hidden: true });
  // The old maze is still kept on the closed day, yet the answer is NotNow and not AlreadyDone,
  // because `SetOut` asks for the period first.
  expect(await rest.setOut()).toEqual({ err: ErrorCode.NotNow });
  passTime(DAY_SECONDS, { hidden: true });
  // The first day of the next period has dropped the old maze, so the player can set out anew.
  expect((await look()).info.status).toBe(Status.Zero);
  expect((await rest.setOut()).info.status).toBe(Status.Gaming);
});
