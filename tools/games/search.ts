/**
 * Looks for the levels of the hall of games. Players of different skill try each candidate; of those for a level the one
 * stays that as many of them win as the level wants.
 *
 *     npx tsx tools/games/search.ts snake        all levels
 *     npx tsx tools/games/search.ts snake 12     from the twelfth on
 *     npx tsx tools/games/search.ts match3
 *     npx tsx tools/games/search.ts goat 4 6     the lines of `goatTips.ts` for these levels
 */
import { seeded } from '#client/rules/random';
import { Match3 } from '#client/rules/runs/match3/Match3';
import { Run } from '#client/rules/runs/Run';
import { Snake } from '#client/rules/runs/snake/Snake';
import { GOAT_LEVELS, goatMap } from '#content/tables/games/goat';
import { layCards, MATCH3_LEVELS, match3Sketch } from '#content/tables/games/match3';
import { SNAKE_LEVELS, snakeSketch } from '#content/tables/games/snake';
import { dance } from '#tools/games/dragonDancer';
import { anyLine, saves, shifted } from '#tools/games/lineDrawer';
import { takeBest } from '#tools/games/tramPassenger';

/** What part of the players wins the first level, and the last one. */
const [EASY, HARD] = [0.95, 0.3];
const wanted = (level: number, levels: number): number => EASY + ((HARD - EASY) * (level - 1)) / (levels - 1);

function snake(): void {
  const players = Array.from({ length: 16 }, (_, index) => 14 + index * 5);
  const won = (level: number, seed: number): number =>
    players.filter((foresight) => {
      const run = new Run(new Snake(snakeSketch(level), seed));
      dance(run, foresight);
      return run.game.hasWon;
    }).length / players.length;
  const first = Number(process.argv[3] ?? 1);
  const seeds = Array.from({ length: SNAKE_LEVELS + 1 - first }, (_, index) => {
    const level = first + index;
    // No two levels get the same map.
    const tried = Array.from({ length: 14 }, (_each, place) => level * 100 + place).map((seed) => ({ seed, part: won(level, seed) }));
    const best = tried.reduce((
      one,
      other,
    ) => (Math.abs(other.part - wanted(level, SNAKE_LEVELS)) < Math.abs(one.part - wanted(level, SNAKE_LEVELS)) ? other : one));
    console.log(
      `level ${level}: wanted ${wanted(level, SNAKE_LEVELS).toFixed(2)}, seed ${best.seed} has ${best.part.toFixed(2)}; all ${
        tried.map(({ part }) => part.toFixed(1)).join(' ')
      }`,
    );
    return best.seed;
  });
  console.log(`[${seeds.join(', ')}]`);
}

function match3(): void {
  const seeds = Array.from({ length: MATCH3_LEVELS }, (_, index) => {
    const level = index + 1;
    const goal = 1 - (0.78 * index) / (MATCH3_LEVELS - 1);
    const tried = Array.from({ length: 30 }, (_each, place) => level * 100 + place).map((seed) => {
      const { map } = layCards(match3Sketch(level), seed);
      const random = seeded(seed);
      const won = Array.from({ length: 150 }, () => {
        const run = new Run(new Match3(map, seed));
        takeBest(run, random);
        return run.game.hasWon;
      });
      return { seed, part: won.filter(Boolean).length / won.length };
    });
    const best = tried.reduce((one, other) => (Math.abs(other.part - goal) < Math.abs(one.part - goal) ? other : one));
    console.log(`level ${level}: wanted ${goal.toFixed(2)}, seed ${best.seed} has ${best.part.toFixed(2)}`);
    return best.seed;
  });
  console.log(`[${seeds.join(', ')}]`);
}

/** The part of lines drawn anyhow that save the dog is how easy a map is; the best of them becomes the tip. */
function goat(): void {
  const first = Number(process.argv[3] ?? 1);
  const last = Number(process.argv[4] ?? GOAT_LEVELS);
  for (let level = first; level <= last; level++) {
    const goal = 0.45 - (0.37 * (level - 1)) / (GOAT_LEVELS - 1);
    let best = { seed: 0, part: Infinity, tip: [] as number[] };
    for (let seed = level * 100; seed < level * 100 + 8; seed++) {
      const map = goatMap(level, seed);
      if (saves(map, [])) continue;
      const random = seeded(seed);
      const lines = Array.from({ length: 70 }, () => anyLine(map, random)).filter((line) => saves(map, line));
      const tip = lines.find((line) => [-20, -10, 10, 20].every((by) => saves(map, shifted(line, by)))) ??
        lines.find((line) => [-10, 10].every((by) => saves(map, shifted(line, by))));
      const part = lines.length / 70;
      if (tip && Math.abs(part - goal) < Math.abs(best.part - goal)) best = { seed, part, tip };
    }
    console.log(`  // ${level}: ${best.part.toFixed(2)} of all lines win\n  [${best.seed}, [${best.tip.join(', ')}]],`);
  }
}

const searches: Record<string, () => void> = { goat, match3, snake };
const search = searches[process.argv[2] ?? ''];
if (search) search();
else console.error(`What for? ${Object.keys(searches).join(', ')}`);
