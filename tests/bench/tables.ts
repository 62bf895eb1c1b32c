import { ConfigParser } from '#client/config/ConfigParser';
import { mainTables } from '#client/config/lo/mainTables';
import { writeTables } from '#client/config/TableFile';

const ROWS = 100_000;
const ROUNDS = 5;

const values: Record<string, (row: number) => unknown> = {
  int: (row) => row,
  long: (row) => row * 1e9,
  number: (row) => row / 3,
  string: (row) => `icon/hero_${row % 500}`,
  langText: (row) => `每回合对敌方造成${row % 300}点伤害`,
  json: (row) => [[1, 3, row], [2, 30000120, 500]],
  rewardList: (row) => [[1, 2, row], [3, 30000120, 5]],
  vector: (row) => ({ x: row, y: 0.5 }),
  intList: (row) => [row, 2, 3],
  intLists: (row) => [[row, 2], [], [3]],
};

/** The longest step while the game's tables are read, each filled up to the same number of rows. */
export function benchTables(): { longestTableSliceMs: number } {
  const rowsEach = Math.ceil(ROWS / Object.keys(mainTables).length);
  const file = writeTables(mainTables, ({ layout }) => {
    const columns = layout.split(',').map((column) => column.split(':') as [name: string, kind: string]);
    return Array.from({ length: rowsEach }, (_, row) => Object.fromEntries(columns.map(([name, kind]) => [name, values[kind]!(row)])));
  });
  // Garbage collection and other programs delay another step in each round: a step counts with its fastest.
  const rounds = Array.from({ length: ROUNDS }, () => readSlices(file));
  const fastest = rounds[0]!.map((_, slice) => Math.min(...rounds.map((round) => round[slice]!)));
  return { longestTableSliceMs: Math.round(Math.max(...fastest) * 100) / 100 };
}

/** Milliseconds for taking in the file, for each frame, and for the first look into each table. */
function readSlices(file: Uint8Array): number[] {
  const slices: number[] = [];
  const measure = (slice: () => void): void => {
    const start = performance.now();
    slice();
    slices.push(performance.now() - start);
  };
  let update: (() => void) | null = null;
  const frames = {
    addUpdateHandler: (handler: { onUpdate(): void }) => (update = () => handler.onUpdate()),
    removeUpdateHandler: () => (update = null),
  };
  const parser = new ConfigParser(frames, () => {});
  measure(() => parser.start(file));
  while (update) measure(update);
  for (const table of Object.values(mainTables)) measure(() => table.store);
  return slices;
}
