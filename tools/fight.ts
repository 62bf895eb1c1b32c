/*
 * Reads the command line and picks one mode: the balance of heroes, the search for teams, or a
 * fight between the teams on both sides of `vs`; anything else prints the usage and sets exit code
 * 1. Seed and level are checked first, whatever the mode. Each mode loads the content before it
 * looks anything up in the tables. The print functions then hand the work to the modules for
 * balance, search and matches and lay out what comes back, passing on the same seed so that a run
 * can be repeated.
 */
import { HeroArtifactLO } from '#client/config/lo/HeroArtifactLO';
import { MagicalLO } from '#client/config/lo/MagicalLO';
import { RuneLO } from '#client/config/lo/RuneLO';
import { EColorType_Common_Enum as Quality } from '#client/proxy/proto/CommonProto';
import { arranged, contenderOf } from '#client/rules/battle/lineup';
import { loadContent } from '#tools/content/load';
import { balanceOf } from '#tools/fight/balance';
import { playMatch, type Team } from '#tools/fight/match';
import { strongestTeams } from '#tools/fight/search';
import { Tally } from '#tools/fight/Tally';
import { parseArgs } from 'node:util';

const USAGE = `npm run fight -- 赤尾 竹圆 星璃 vs 41001105 42000101@70     fights two teams and says who did what
npm run fight -- --watch 赤尾 vs 42000101                      shows them in the browser
npm run fight -- --balance                                     how heroes fare in each other's place, by quality
npm run fight -- --search                                      the strongest teams at equal fight power, in two minutes
  --times 1000   --level 60 (of those without @level)   --seed 1`;
/** The canyon has places for that many. */
const MOST_FIGHTERS = 10;
/**
 * Indexed by the number of the quality in the enum, so the order here must follow it.
 */
const QUALITIES = ['', 'white', 'green', 'blue', 'purple', 'orange', 'red'];

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    times: { type: 'string' },
    level: { type: 'string', default: '60' },
    seed: { type: 'string', default: '1' },
    balance: { type: 'boolean' },
    search: { type: 'boolean' },
    watch: { type: 'boolean' },
  },
});

// What `counted` throws below ends as one line on stderr and exit code 1, without a stack trace.
process.on('uncaughtException', (error) => {
  console.error(error.message);
  process.exit(1);
});

/**
 * Without `vs` this is -1, and with `vs` in front it is 0; both fail the test below, as does a
 * `vs` at the very end. For `a vs b c` it is 1 of 4 words, which gives the teams `a` and `b c`.
 */
const versus = positionals.indexOf('vs');
const seed = counted('seed', values.seed);
const level = counted('level', values.level);
if (values.balance) {
  loadContent();
  // Here `times` counts the battles for each pair of heroes, in `compare` those of the whole
  // match, hence the different defaults.
  printBalance(counted('times', values.times ?? '100'));
} else if (values.search) {
  loadContent();
  printSearch();
} else if (versus > 0 && versus < positionals.length - 1) {
  loadContent();
  const words = [positionals.slice(0, versus), positionals.slice(versus + 1)] as const;
  const [attack, defence] = words.map((team) => arranged(team.map((word) => contenderOf(word, level)), MOST_FIGHTERS));
  // Imported on demand, so that the game host is loaded just for `--watch`. It gets the words as
  // typed together with the level, not the contenders made from them.
  if (values.watch) await (await import('#tools/fight/watch')).watchFight({ attack: words[0], defence: words[1], level });
  else compare(attack!, defence!);
} else {
  console.log(USAGE);
  process.exitCode = 1;
}

/**
 * The tally listens in on the match, so the score and the table come from the same battles.
 */
function compare(attack: Team, defence: Team): void {
  const tally = new Tally();
  const times = counted('times', values.times ?? '1000');
  const score = playMatch(attack, defence, { times, seed, watch: (battle) => tally.add(battle) });
  const share = (count: number): string => `${((100 * count) / times).toFixed(1)} %`;
  console.log(`left wins ${share(score.attack)}, right ${share(score.defence)}, draws ${share(score.draws)}`);
  console.log(`${(score.rounds / times).toFixed(1)} rounds a battle; the same seed (${seed}) gives the same battles\n`);
  console.log(tally.table(times));
}

/**
 * Text that isn't a number becomes NaN and is refused like 0, -3 or 2.5, while `1e3` passes as
 * 1000.
 */
function counted(name: string, text: string): number {
  const value = Number(text);
  if (!Number.isInteger(value) || value < 1) throw new Error(`--${name} ${text}: a whole number above 0 is needed`);
  return value;
}

function printBalance(times: number): void {
  for (let quality = Quality.EColorTypeRed; quality >= Quality.EColorTypeWhite; quality--) {
    console.log(`${QUALITIES[quality]}: share of battles won in a peer's place`);
    for (const { hero, winShare } of balanceOf(quality, times, seed)) {
      // Forty blocks would be a share of 1: 0.55 gives 22. The padding keeps the names in line up
      // to 29 blocks, a share of about 0.73.
      const bar = '▪'.repeat(Math.round(winShare * 40));
      console.log(`  ${(winShare * 100).toFixed(0).padStart(3)} % ${bar.padEnd(29)}${hero.name} (${hero.family})`);
    }
  }
}

function printSearch(): void {
  const found = strongestTeams(seed);
  const percent = (share: number): string => `${(share * 100).toFixed(0).padStart(4)} %`;
  console.log('wins against the others, and against any five');
  for (const { members, winShare, chanceShare } of found) {
    console.log(`${percent(winShare)} ${percent(chanceShare)}   ${members.map(({ hero }) => hero.name).join(' ')}`);
  }
  // A hero or thing counts once for each member that has it, over all teams found; runes count
  // singly, so one member adds several.
  const members = found.flatMap((team) => team.members);
  printCounts('heroes', members.map(({ hero }) => hero.name));
  printCounts('toys', members.map(({ toy }) => HeroArtifactLO.get(toy)!.name));
  printCounts('magicals', members.map(({ magical }) => MagicalLO.get(magical)!.name));
  printCounts('runes', members.flatMap(({ runes }) => runes.map((rune) => RuneLO.get(rune)!.name)));
}

/**
 * Groups by name, so different codes with the same name fall together. Equal counts stay in the
 * order in which the names first came up.
 */
function printCounts(what: string, names: readonly string[]): void {
  const counts = [...new Set(names)].map((name) => [name, names.filter((other) => other === name).length] as const);
  console.log(`\n${counts.length} ${what}: ${counts.sort(([, a], [, b]) => b - a).map(([name, num]) => `${name} ${num}`).join(', ')}`);
}
