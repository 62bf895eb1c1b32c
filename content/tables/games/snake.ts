import type { SnakeLevel } from '#client/rules/runs/snake/SnakeSetting';

/** Each of them is new once, and from then on comes back among others. */
const TWISTS: { readonly from: number; readonly set: (age: number) => Partial<SnakeLevel> }[] = [
  { from: 4, set: (age) => ({ obstacles: 4 + Math.min(6, age) }) },
  { from: 7, set: (age) => ({ cannons: 1 + Math.min(2, Math.floor(age / 6)) }) },
  { from: 10, set: (age) => ({ barrels: 1 + Math.min(2, Math.floor(age / 5)) }) },
  { from: 14, set: () => ({ isSolid: true }) },
  // Nobody misses a bun so much as where there are few.
  { from: 18, set: () => ({ buns: 4 }) },
];
export const SNAKE_LEVELS = 24;

/** What level a map makes: `npx tsx tools/games/search.ts snake` has looked for these, from easy to hard. */
const SEEDS = [107, 200, 313, 400, 506, 612, 701, 813, 907, 1000, 1107, 1201, 1303, 1401, 1510, 1604, 1700, 1813, 1909, 2002, 2101, 2213, 2309, 2403];

export function snakeSketch(level: number): Omit<SnakeLevel, 'seed'> {
  const goal = 8 + level;
  const width = 1020 + Math.min(level, 14) * 30;
  const twists = TWISTS.filter(({ from }) => level >= from).map(({ from, set }) => set(level - from));
  const plain = { width, height: Math.round((width * 4) / 3), seconds: 30 + (goal - 5) * 4, buns: 6, obstacles: 0, cannons: 0, barrels: 0, isSolid: false, goal };
  return Object.assign(plain, ...twists);
}

export const snakeLevels: readonly SnakeLevel[] = Array.from({ length: SNAKE_LEVELS }, (_, index) => ({ ...snakeSketch(index + 1), seed: SEEDS[index]! }));
