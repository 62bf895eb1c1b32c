/*
 * Plays simulated players through a number of days and prints a report for each kind. Options
 * choose the kind, the days and the seed; without `--kind` all kinds take their turn. Shortcomings
 * are printed along with the tables and make the command fail at its end.
 */
import { parseArgs } from 'node:util';
import '#host/collectGarbage';
import { loadContent } from '#tools/content/load';
import { KINDS } from '#tools/week/kinds';
import { live } from '#tools/week/live';
import { dullWays, openings } from '#tools/week/openings';
import { bossTable, incomeTable, tableOf } from '#tools/week/report';
import { shortcomings } from '#tools/week/shortcomings';

const { values } = parseArgs({
  options: { kind: { type: 'string' }, days: { type: 'string', default: '7' }, seed: { type: 'string', default: '1' } },
});

if (values.kind && !KINDS[values.kind]) {
  console.error(`--kind is one of ${Object.keys(KINDS).join(', ')}`);
  process.exit(1);
}
/**
 * Sets only the exit code, so the remaining kinds are still played and reported.
 */
const complain = (shortcoming: string): void => {
  console.log(`✗ ${shortcoming}`);
  process.exitCode = 1;
};

loadContent();
console.log(`something new to do after sections ${openings().join(' ')}`);
dullWays().forEach(complain);
for (const [name, kind] of Object.entries(KINDS)) {
  if (values.kind && values.kind !== name) continue;
  const started = performance.now();
  // Options arrive as text, hence the conversion to numbers.
  const diary = live(kind, Number(values.days), Number(values.seed));
  console.log(`\n${name}, ${((performance.now() - started) / 1000).toFixed(1)} s\n${tableOf(diary)}\n${bossTable(diary)}\n${incomeTable(diary.pages)}`);
  shortcomings(diary, kind.isCurious).forEach(complain);
}
