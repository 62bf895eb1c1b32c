/** Checks the arrows of the house, and that the check saw the house at all. */
import { cruise, type ICruiseResult, type IModule } from 'dependency-cruiser';
import extractDepcruiseOptions from 'dependency-cruiser/config-utl/extract-depcruise-options';
import extractTSConfig from 'dependency-cruiser/config-utl/extract-ts-config';
import { readdirSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { pathToFileURL } from 'node:url';

/** What is wrong in the tree below `root`, a line each. */
export async function checkLayers(root: string, folders: string[]): Promise<string[]> {
  const options = await extractDepcruiseOptions('./.dependency-cruiser.cjs');
  const tsConfig = extractTSConfig(join(root, 'tsconfig.json'));
  const { output } = await cruise(folders, { ...options, baseDir: resolve(root) }, {}, { tsConfig });
  const { modules, summary } = output as ICruiseResult;
  const wrong = summary.violations.map(({ rule, from, to }) => `${rule.name}: ${from === to ? to : `${from} → ${to}`}`);

  const files = folders.flatMap((folder) => readdirSync(join(root, folder), { recursive: true }) as string[]);
  const sources = files.filter((file) => /\.tsx?$/.test(file));
  const read = modules.filter((module) => folders.some((folder) => module.source.startsWith(`${folder}/`)));
  if (read.length < sources.length * 0.9) wrong.push(`blind: only ${read.length} of ${sources.length} files were read`);
  const imports = modules.flatMap(({ dependencies }) => dependencies);
  const lost = imports.filter(({ module, couldNotResolve }) => couldNotResolve && module.startsWith('#'));
  if (lost.length) wrong.push(`blind: ${lost.length} imports were not found, such as ${lost[0]!.module}`);
  return [...wrong, ...hastyFeatures(modules).map((file) => `start-screen-waits-for: ${file}`)];
}

const START_SCREEN = ['client/start.ts', 'client/Main.ts'];
const BEHIND_IT = /^client\/module\/(?!login\/|setting\/|common\/views\/PopMsgView).+(Module|Mgr|View|Panel)\.ts$/;

/** The first screen shows at once, however big the game gets: it reaches features by name, when they have come. */
function hastyFeatures(modules: readonly IModule[]): string[] {
  return [...reachedFrom(START_SCREEN, modules)].filter((source) => BEHIND_IT.test(source));
}

function reachedFrom(entries: readonly string[], modules: readonly IModule[]): ReadonlySet<string> {
  const bySource = new Map(modules.map((module) => [module.source, module]));
  const reached = new Set(entries);
  // A set that grows while one walks through it goes on to the end.
  for (const source of reached) {
    for (const { resolved, dependencyTypes } of bySource.get(source)?.dependencies ?? []) {
      if (!dependencyTypes.includes('type-only')) reached.add(resolved);
    }
  }
  return reached;
}

if (import.meta.url === pathToFileURL(process.argv[1] ?? '').href) {
  const wrong = await checkLayers('.', ['engine', 'client', 'host', 'content', 'tools', 'tests']);
  for (const line of wrong) console.error(line);
  if (wrong.length) process.exitCode = 1;
}
