/** Everything that must hold before a change lands. Each step says how to repeat it alone. */
import { buildTables } from '#tools/content/tables';
import { spawn } from 'node:child_process';
import { availableParallelism } from 'node:os';

type Step = { name: string; command: string[] };

/** What hasn't changed isn't looked at again. */
const remembered = ['--cache', '--cache-strategy=content', '--cache-location=build/checks/lint.json'];

const steps: Step[] = [
  { name: 'build', command: ['tsx', 'tools/build.ts'] },
  { name: 'types', command: ['tsc', '-p', '.'] },
  { name: 'lint', command: ['eslint', '.', '--max-warnings=0', ...remembered, `--concurrency=${Math.min(4, availableParallelism())}`] },
  { name: 'format', command: ['tsx', 'tools/format.ts', '--check'] },
  { name: 'layers', command: ['tsx', 'tools/layers.ts'] },
  { name: 'content', command: ['tsx', 'tools/check-content.ts'] },
];

/** Keeps what a step says to itself until it fails; `live` shows it at once. */
function run({ name, command }: Step, live = false): Promise<boolean> {
  const begin = Date.now();
  return new Promise((resolve) => {
    const child = spawn('npx', command, { stdio: ['ignore', live ? 'inherit' : 'pipe', live ? 'inherit' : 'pipe'] });
    let output = '';
    child.stdout?.on('data', (data) => (output += data));
    child.stderr?.on('data', (data) => (output += data));
    child.on('close', (code) => {
      const seconds = ((Date.now() - begin) / 1000).toFixed(1);
      if (code !== 0) console.log(`${output}\n✗ ${name} failed. Repeat it: npx ${command.join(' ')}`);
      else if (!live) console.log(`✓ ${name} (${seconds} s)`);
      resolve(code === 0);
    });
  });
}

const results = await Promise.all(steps.map((step) => run(step)));
// The tests run the built game, and their summary comes last.
const tested = results[0]! && (await run({ name: 'tests', command: ['vitest', 'run', '--project', 'game', '--project', 'browser'] }, true));
// They hold nobody up: whoever adds a text may not speak all languages.
const untranslated = results[0] ? Object.entries(await buildTables()).filter(([, texts]) => texts.length) : [];
if (untranslated.length) {
  console
    .log(
      `not translated yet: ${untranslated.map(([language, texts]) => `${texts.length} texts in ${language}`).join(', ')}. npx tsx tools/content/tables.ts ${
        untranslated[0]![0]
      } lists them`,
    );
}
const failed = steps.filter((_, index) => !results[index]).map(({ name }) => name);
if (failed.length) console.log(`✗ failed before the tests: ${failed.join(', ')}`);
if (!tested || failed.length) process.exitCode = 1;
