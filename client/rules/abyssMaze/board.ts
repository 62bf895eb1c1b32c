import { chosen, type Random } from '#client/rules/random';

/** What can lie under a stone: the types of `AbyssMazeEventLO`. Tools are found, and used, by the same number. */
export enum MazeEvent {
  Nothing = 1,
  Guard,
  Keeper,
  Chest,
  Trap,
  Fire,
  Key,
  Bomb,
  Candle,
  Potion,
  Gate,
}

export const TOOLS = [MazeEvent.Bomb, MazeEvent.Candle, MazeEvent.Potion] as const;
export const isGuard = (event: MazeEvent): boolean => event === MazeEvent.Guard || event === MazeEvent.Keeper;

/** Stones are numbered line by line, from the far edge to the near one. */
export const [COLUMNS, LINES] = [5, 6];

/** G the gate, S where one comes in. */
const SHAPES = [
  [' xGx ', 'xxxxx', 'xxxxx', 'xxxxx', 'xxxx ', ' xSx '],
  ['  Gxx', ' xxxx', 'xxxxx', 'xx xx', 'xxxxx', ' Sxx '],
  ['xxGxx', 'xxxxx', 'x xx ', 'xxxxx', ' xxxx', '  Sx '],
  ['Gxxx ', 'xxxxx', ' xxxx', 'xxx x', 'xxxxx', '  xxS'],
  [' xGx ', 'xxxxx', 'xx xx', 'xx xx', 'xxxxx', ' xSx '],
];
export const KEYS = 3;
const CHESTS = 2;
/** What a draught, and a night, give back of a fighter's whole life. */
export const [DRAUGHT, REST] = [0.4, 0.5];
/** On the stones that are left, besides a tool. */
const USUAL = [MazeEvent.Fire, MazeEvent.Trap, MazeEvent.Trap, MazeEvent.Trap];

export type Board = { start: number; gate: number; stones: Map<number, MazeEvent> };

export const neighbours = (at: number): number[] => {
  const column = at % COLUMNS;
  const beside = [...(column > 0 ? [at - 1] : []), ...(column < COLUMNS - 1 ? [at + 1] : [])];
  return [at - COLUMNS, at + COLUMNS, ...beside].filter((other) => other >= 0 && other < COLUMNS * LINES);
};

/**
 * A floor of the maze. The gate and two of its three keys can be reached past a single guard, its keeper; the third key and
 * the chests may cost more.
 */
export function newBoard(random: Random): Board {
  const lines = chosen(SHAPES, random);
  const isMirrored = random() < 0.5;
  const signs = lines.map((line) => (isMirrored ? [...line].reverse().join('') : line)).join('');
  const [start, gate] = [signs.indexOf('S'), signs.indexOf('G')];
  const inner = [...signs].flatMap((sign, at) => (sign === 'x' ? [at] : []));
  const posts = neighbours(gate).filter((at) => inner.includes(at));
  const before = wayIn(start, gate, new Set([...inner, start, gate]), random);
  const wayTo = (at: number): number[] => (at === start ? [] : [...wayTo(before.get(at)!), at]);

  const remote = inner.filter((at) => wayTo(at).length > 2 && !posts.includes(at));
  const keys = shuffled(remote, random).slice(0, KEYS).sort((a, b) => wayTo(a).length - wayTo(b).length);
  const calm = new Set([gate, ...keys.slice(0, 2)].flatMap(wayTo));
  const stones = new Map<number, MazeEvent>([[start, MazeEvent.Nothing], [gate, MazeEvent.Gate], ...keys.map((at) => [at, MazeEvent.Key] as const)]);
  // Nobody slips past them.
  for (const at of posts) stones.set(at, at === before.get(gate) ? MazeEvent.Keeper : MazeEvent.Guard);

  const free = (): number[] => inner.filter((at) => !stones.has(at));
  const wild = (at: number): boolean => !stones.has(at) && !calm.has(at) && inner.includes(at);
  for (let chest = 0; chest < CHESTS; chest++) {
    const places = free();
    const at = chosen(places.some(wild) ? places.filter(wild) : places, random);
    stones.set(at, MazeEvent.Chest);
    const post = neighbours(at).find(wild);
    if (post !== undefined) stones.set(post, MazeEvent.Guard);
  }
  const rest = [chosen(TOOLS, random), ...USUAL];
  shuffled(free(), random).forEach((at, index) => stones.set(at, rest[index] ?? MazeEvent.Nothing));
  return { start, gate, stones };
}

/** From where each stone is reached, on one way through all of them. Beside the gate one goes through it, or back. */
function wayIn(start: number, gate: number, all: ReadonlySet<number>, random: Random): Map<number, number> {
  const before = new Map<number, number>();
  const visit = (at: number): void => {
    const ways = neighbours(at);
    for (const next of ways.includes(gate) ? [gate] : shuffled(ways, random)) {
      if (!all.has(next) || next === start || before.has(next)) continue;
      before.set(next, at);
      if (next !== gate) visit(next);
    }
  };
  visit(start);
  return before;
}

function shuffled<T>(items: readonly T[], random: Random): T[] {
  return items.map((item) => [random(), item] as const).sort(([a], [b]) => a - b).map(([, item]) => item);
}
