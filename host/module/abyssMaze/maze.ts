import { AbyssMazeConditionLO } from '#client/config/lo/AbyssMazeConditionLO';
import { AbyssMazeEventLO } from '#client/config/lo/AbyssMazeEventLO';
import { AbyssMazeLimitLO } from '#client/config/lo/AbyssMazeLimitLO';
import { AbyssMazeLO } from '#client/config/lo/AbyssMazeLO';
import { EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { DRAUGHT, isGuard, MazeEvent as Event, neighbours, newBoard, REST, TOOLS } from '#client/rules/abyssMaze/board';
import { wayTo, type Known } from '#client/rules/abyssMaze/ways';
import { BattleVo } from '#client/rules/battle/BattleVo';
import { addedUp } from '#client/rules/entries';
import { incomeOf } from '#client/rules/income';
import { enemiesFor } from '#client/rules/party';
import { chosen } from '#client/rules/random';
import type { Entry } from '#host/game/booking';
import { achieved } from '#host/game/deeds';
import { newSeed } from '#host/game/luck';
import type { Player } from '#host/game/Player';
import { fightAlong, gather, heal, type FightOut, type Party } from '#host/module/party/party';

/** `event`: a row of `AbyssMazeEventLO`. `seed`: a guard fights as he was seen to. */
export type Stone = { event: number; isTurned?: boolean; isLit?: boolean; isDone?: boolean; seed?: number };
export type Maze = Party & {
  floor: number;
  /** Where the player stood in the campaign when he set out: guards keep to it. */
  section: number;
  at: number;
  keys: number;
  /** By `MazeEvent`. */
  tools: Record<number, number>;
  stones: Record<number, Stone>;
  /** How many have been woken for diamonds. */
  risen: number;
  isOver?: boolean;
};

/** Days that a period lasts, with its share of the day on which the maze is closed. */
const DAYS = 3.5;
/** What each thing of a floor pays of that floor's share. */
const PARTS: { [event in Event]?: number } = { [Event.Gate]: 0.4, [Event.Keeper]: 0.2, [Event.Guard]: 0.05, [Event.Chest]: 0.15 };
const ROUNDS = 15;
const [HURT, WARMTH] = [0.12, 0.25];
/** Nobody falls into a trap for good. */
const LAST_BREATH = 0.02;
const WOKEN = 0.5;

const typeOf = ({ event }: Stone): Event => AbyssMazeEventLO.get(event)!.type;
export const known = ({ stones }: Maze): Known => (at) => {
  const stone = stones[at];
  return stone && { event: typeOf(stone), isTurned: stone.isTurned === true, isDone: stone.isDone === true };
};

export function enterMaze(player: Player, section: number, uuids: readonly string[], formation: readonly string[]): Maze {
  const tools = Object.fromEntries(AbyssMazeLimitLO.store.getValues().map(({ type, value }) => [type, value]));
  const maze: Maze = { ...gather(uuids, formation), floor: 0, section, at: 0, keys: 0, tools, stones: {}, risen: 0 };
  descend(player, maze);
  return maze;
}

/** To the next floor, if there is one. */
function descend(player: Player, maze: Maze): void {
  const floor = AbyssMazeLO.get(maze.floor + 1);
  if (!floor) return void (maze.isOver = true);
  const { random } = player.game;
  const { start, stones } = newBoard(random);
  const events = floor.events!.map((id) => AbyssMazeEventLO.get(id)!);
  const lay = (type: Event): Stone => {
    const event = chosen(events.filter((each) => each.type === type), random).id;
    return isGuard(type) ? { event, seed: newSeed(player.game) } : { event };
  };
  Object.assign(maze, { floor: floor.id, at: start, keys: 0, stones: Object.fromEntries([...stones].map(([at, type]) => [at, lay(type)])) });
  maze.stones[start]!.isTurned = true;
}

/** Turns a stone, steps there, and takes or suffers what lies below. */
export function turn(maze: Maze, at: number): Entry[] {
  const stone = maze.stones[at]!;
  stone.isTurned = true;
  const type = typeOf(stone);
  maze.at = wayTo(known(maze), maze.at, at).at(-1) ?? maze.at;
  if (isGuard(type) || type === Event.Gate) return [];
  if (stone.isDone) return [];
  stone.isDone = true;
  if (type === Event.Trap) { for (const hero of maze.heroes) if (hero.life > 0) hero.life = Math.max(Math.min(hero.life, LAST_BREATH), hero.life - HURT); }
  if (type === Event.Fire) heal(maze, WARMTH);
  if (type === Event.Key) maze.keys++;
  if ((TOOLS as readonly Event[]).includes(type)) maze.tools[type] = (maze.tools[type] ?? 0) + 1;
  return spoils(maze, stone);
}

/** What a guard, a chest or the gate pays. */
function spoils({ section }: Maze, stone: Stone): Entry[] {
  const part = PARTS[typeOf(stone)];
  return part ? addedUp([...incomeOf('maze', section, (part * DAYS) / AbyssMazeLO.store.length), ...AbyssMazeEventLO.get(stone.event)!.rewards.triples]) : [];
}

/** Against the guard of a stone, with what the party has left. `fightOut` says whether it counts. */
export function fightGuard(player: Player, maze: Maze, at: number, fightOut?: FightOut): BattleVo {
  const { event, seed = 1 } = maze.stones[at]!;
  const battle = Object.assign(new BattleVo(), { battleType: EBattleType_Battle_Enum.EBattleTypeAbyssMaze, maxRound: ROUNDS, seed });
  return fightAlong(player, maze, battle, enemiesFor(AbyssMazeEventLO.get(event)!.creeps, maze.section), undefined, fightOut);
}

export function beaten(maze: Maze, at: number): Entry[] {
  const stone = maze.stones[at]!;
  stone.isDone = true;
  return spoils(maze, stone);
}

/** Whether a bomb would do anything there: a guard, or a trap that has been seen in time. */
export const canBlast = (stone: Stone): boolean =>
  !stone.isDone && ((isGuard(typeOf(stone)) && Boolean(stone.isTurned ?? stone.isLit)) || (typeOf(stone) === Event.Trap && stone.isLit === true));

export function light({ stones }: Maze, at: number): void {
  for (const each of [at, ...neighbours(at)]) if (stones[each] && !stones[each].isTurned) stones[each].isLit = true;
}

export const drink = (maze: Maze): void => heal(maze, DRAUGHT);

export function wake({ heroes }: Maze, uuid: string): void {
  heroes.find((hero) => hero.uuid === uuid)!.life = WOKEN;
}

/** Overnight. Somebody has left a bomb beside the fire: nobody stands before the same guard for ever. */
export function sleep(maze: Maze): void {
  maze.tools[Event.Bomb] = (maze.tools[Event.Bomb] ?? 0) + 1;
  heal(maze, REST);
  for (const hero of maze.heroes) if (hero.life === 0) hero.life = REST / 2;
}

export const keysFor = ({ floor }: Maze): number => AbyssMazeConditionLO.get(floor)!.keys;

/** What lay behind the gate. The party is a floor further, then. */
export function passGate(player: Player, maze: Maze): Entry[] {
  const gate = Object.values(maze.stones).find((stone) => typeOf(stone) === Event.Gate)!;
  const rewards = addedUp([...spoils(maze, gate), ...AbyssMazeConditionLO.get(maze.floor)!.rewards.triples]);
  gate.isDone = true;
  achieved(player, Deed.AbyssLairStageNo, maze.floor);
  descend(player, maze);
  return rewards;
}

/** What shines through the cracks. */
export const shines = (stone: Stone): boolean => !stone.isTurned && [Event.Chest, Event.Key].includes(typeOf(stone));
