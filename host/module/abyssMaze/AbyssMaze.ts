/*
 * Answers the messages of the maze: setting out, turning stones, scouting and fighting guards,
 * using tools and passing the gate. The rules of the board and the changes to it come from `maze`;
 * the handlers here check whether a step is allowed, let it happen, book rewards and send the
 * whole state back through `infoFor`. The maze lives in the player's `AbyssMaze` part together
 * with the period it belongs to. `newDay` lets the heroes rest or drops the maze when another
 * period has begun.
 */
import { EntranceTimeLO } from '#client/config/lo/EntranceTimeLO';
import { AbyssMazeDefine } from '#client/proxy/define/AbyssMazeDefine';
import { AbyssMazeGameStatus_AbyssMaze_Enum as Status } from '#client/proxy/proto/AbyssMazeProto';
import { EBattleResult_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { MazeEvent as Event } from '#client/rules/abyssMaze/board';
import { canTurn, isOpen as isFree } from '#client/rules/abyssMaze/ways';
import { fight } from '#client/rules/battle/fight';
import { FORMATION_PLACES } from '#client/rules/battleFormation';
import { ErrorCode } from '#client/rules/ErrorCode';
import { DAY_SECONDS, serverWeekday } from '#client/rules/serverDate';
import { grant } from '#host/game/booking';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import { serverModule } from '#host/game/serverModule';
import { demandUnlocked } from '#host/game/unlocks';
import { beaten, canBlast, drink, enterMaze, fightGuard, keysFor, known, light, passGate, shines, sleep, turn, type Maze } from '#host/module/abyssMaze/maze';
import { showBattle } from '#host/module/battle/battles';
import { heroesOf, rosterOf } from '#host/module/hero/heroes';
import { travellerRecord } from '#host/module/party/heirs';
import { fillPlaces, strongest } from '#host/module/party/party';

const MODULE = Module.AbyssMaze;
/** `period`: the day on which it began. */
const stateOf = (player: Player) => player.part('AbyssMaze', () => ({ period: 0, maze: null as Maze | null }));

/** The first day of the present period; 0 while the maze is closed. */
export function periodNow({ game: { clock } }: Player): number {
  const periods = JSON.parse(EntranceTimeLO.get(MODULE)?.timeConfig ?? '[]') as [unknown, unknown, number[]][];
  const weekday = serverWeekday(clock.now);
  // The first period that holds today's weekday; without a row in the table there is none, and the
  // maze stays closed.
  const days = periods.map(([, , each]) => each).find((each) => each.includes(weekday));
  // Counts back to the period's first weekday: with days 1, 2 and 3 on weekday 3 that is two days
  // before today. So each day of a period gives the same value, which `newDay` compares.
  return days ? clock.day - (weekday - Math.min(...days)) * DAY_SECONDS : 0;
}

/** The maze that the player is in. */
export function mazeOf(player: Player): Maze {
  demandUnlocked(player, MODULE);
  const { maze } = stateOf(player);
  // A closed day, no maze and a finished one are all refused alike.
  demand(periodNow(player) && maze && !maze.isOver, ErrorCode.NotNow);
  return maze;
}

/** Stones to be turned next to one's own, guards whose price one reads before, and a gate that takes two of three keys. */
export const AbyssMaze = serverModule(AbyssMazeDefine, {
  GetAbyssMazeInfo(player) {
    demandUnlocked(player, MODULE);
    return { info: infoFor(player) };
  },

  SetOut(player, { uuids = [] }) {
    demandUnlocked(player, MODULE);
    const period = periodNow(player);
    const state = stateOf(player);
    demand(period, ErrorCode.NotNow);
    // A finished maze is kept as well, so there is one for each period.
    demand(!state.maze, ErrorCode.AlreadyDone);
    // Drops repeated heroes and those the player doesn't have. If nobody is left, the strongest
    // go.
    const chosen = [...new Set(uuids)].filter((uuid) => heroesOf(player).get(uuid));
    const team = (chosen.length ? chosen : strongest(player)).slice(0, FORMATION_PLACES);
    Object.assign(state, { period, maze: enterMaze(player, player.state.riskLayer, team, rosterOf(player).formation) });
    return { info: infoFor(player) };
  },

  TurnStone(player, { at = 0 }) {
    const maze = mazeOf(player);
    demand(canTurn(known(maze), at), ErrorCode.BadValue);
    const found = turn(maze, at);
    return { clientReward: found.length ? grant(player, found) : undefined, info: infoFor(player) };
  },

  Scout(player, { at = 0 }) {
    // The fight wears the heroes down, so it is held on a copy and the player's own maze stays
    // untouched.
    const maze = structuredClone(guarded(player, at));
    // The fight is handed in here, while `Strike` leaves it to `fightGuard`.
    const { result } = fightGuard(player, maze, at, (_player, battle) => fight(battle));
    return {
      isWon: result === EBattleResult_Battle_Enum.EBattleResultWin,
      prospects: maze.heroes.map(({ uuid, life }) => ({ uuid, life: Math.ceil(life * 1000) })),
    };
  },

  Strike(player, { at = 0 }) {
    const maze = guarded(player, at);
    // Somebody has to stand in the formation.
    demand(maze.places.some(Boolean), ErrorCode.NotNow);
    const battle = fightGuard(player, maze, at);
    // After the fight, win or lose, since it may have left places empty; the answer then shows the
    // new formation.
    fillPlaces(maze);
    const isWon = battle.result === EBattleResult_Battle_Enum.EBattleResultWin;
    const clientReward = isWon ? grant(player, beaten(maze, at)) : undefined;
    showBattle(player, Object.assign(battle, { clientReward: clientReward ?? null }));
    return { clientReward, info: infoFor(player) };
  },

  UseTool(player, { tool = 0, at = 0 }) {
    const maze = mazeOf(player);
    const stone = maze.stones[at];
    // Asked before anything else, so an unknown tool is refused here too and the last branch meets
    // only tools that the maze holds.
    demand((maze.tools[tool] ?? 0) > 0, ErrorCode.NotEnough);
    if (tool === Event.Potion) drink(maze);
    else if (tool === Event.Bomb) {
      // A bomb reaches a stone that is turned already or could be turned next.
      demand(stone && canBlast(stone) && (stone.isTurned || canTurn(known(maze), at)), ErrorCode.BadValue);
      Object.assign(stone, { isTurned: true, isDone: true });
    } else {
      demand(stone && !stone.isTurned && !stone.isLit, ErrorCode.BadValue);
      light(maze, at);
    }
    // Paid last: a refusal above leaves the tool where it was.
    maze.tools[tool]!--;
    return { info: infoFor(player) };
  },

  OpenGate(player) {
    const maze = mazeOf(player);
    const gate = Object.keys(maze.stones).map(Number).find((at) => known(maze)(at)!.event === Event.Gate)!;
    // The way comes before the keys: who hasn't reached the gate hears NotNow, however many keys
    // he has.
    demand(isFree(known(maze)(gate)), ErrorCode.NotNow);
    demand(maze.keys >= keysFor(maze), ErrorCode.NotEnough);
    // `passGate` runs before `infoFor`, as properties are evaluated in order, so the answer
    // already shows what lies behind the gate.
    return { clientReward: grant(player, passGate(player, maze)), info: infoFor(player) };
  },
}, {
  newDay(player) {
    const state = stateOf(player);
    if (!state.maze) return;
    const period = periodNow(player);
    // On a closed day `period` is 0 and the old maze stays, with its heroes resting; it goes on
    // the first open day of another period.
    if (period && period !== state.period) state.maze = null;
    else sleep(state.maze);
  },
});

/** The maze, when a guard who bars the way stands on that stone. */
function guarded(player: Player, at: number): Maze {
  const maze = mazeOf(player);
  const stone = known(maze)(at);
  // The guard must be seen and not beaten yet. A place without a stone is refused as well.
  demand(stone?.isTurned && !stone.isDone && !isFree(stone), ErrorCode.BadValue);
  return maze;
}

export function infoFor(player: Player) {
  const { maze } = stateOf(player);
  // Before setting out, the client learns just the section from which a maze would start.
  if (!maze) return { status: Status.Zero, section: player.state.riskLayer };
  const { isOver, floor, at, keys, tools, stones, heroes, places, section, risen } = maze;
  // The event under a stone is sent as 0 until it is turned or lit, so the client can't know more
  // than the player may see. The gate is shown from the start.
  return {
    status: isOver ? Status.End : Status.Gaming,
    floor,
    at,
    keys,
    places,
    section,
    risen,
    tools: Object.entries(tools).map(([key, value]) => ({ key: Number(key), value })),
    stones: Object.entries(stones).map(([place, stone]) => ({
      at: Number(place),
      event: stone.isTurned || stone.isLit || known(maze)(Number(place))!.event === Event.Gate ? stone.event : 0,
      isTurned: stone.isTurned === true,
      isDone: stone.isDone === true,
      shines: shines(stone),
    })),
    heros: heroes.map((hero) => travellerRecord(player, hero)),
  };
}
