/** The figures behind the speed budgets. `--json` prints them as one object on the last line, a name alone measures only that. */
import '#engine/headless';
import { buildContent } from '#tools/build';

type Figures = Record<string, number>;
/**
 * Each module is imported only when its turn comes, so measuring one alone does not load the
 * others or run their top-level code.
 */
const benches: Record<string, () => Promise<Figures>> = {
  start: async () => (await import('#tests/bench/start')).benchStart(),
  messages: async () => (await import('#tests/bench/messages')).benchMessages(),
  tables: async () => (await import('#tests/bench/tables')).benchTables(),
  models: async () => (await import('#tests/bench/models')).benchModels(),
  lists: async () => (await import('#tests/bench/lists')).benchLists(),
  host: async () => (await import('#tests/bench/host')).benchHost(),
  crowd: async () => (await import('#tests/bench/crowd')).benchCrowd(),
  war: async () => (await import('#tests/bench/war')).benchWar(),
  home: async () => (await import('#tests/bench/home')).benchHome(),
  games: async () => (await import('#tests/bench/games')).benchGames(),
  screens: async () => (await import('#tests/bench/screens')).benchScreens(),
  bag: async () => (await import('#tests/bench/bag')).benchBag(),
  battleScene: async () => (await import('#tests/bench/battleScene')).benchBattleScene(),
  battles: async () => (await import('#tests/bench/battles')).benchBattles(),
};

/**
 * The first argument without leading dashes is the name; further ones are ignored. Without a name,
 * all benches run.
 */
const [only] = process.argv.slice(2).filter((argument) => !argument.startsWith('--'));
if (only && !benches[only]) throw new Error(`there is no "${only}", only ${Object.keys(benches).join(', ')}`);
// Comes before any bench, as some of them read tables and assets from the build folder.
await buildContent();
const figures: Figures = {};
for (const [name, bench] of Object.entries(benches)) {
  if (only && only !== name) continue;
  // One at a time, so that benches do not compete for the processor and spoil each other's
  // figures.
  const measured = await bench();
  for (const [figure, value] of Object.entries(measured)) console.log(`${figure.padEnd(32)}${value}`);
  Object.assign(figures, measured);
}
if (process.argv.includes('--json')) console.log(JSON.stringify(figures));
// Ends the process even if a bench has left something open that would keep it alive.
process.exit();
