/*
 * Reads the sources under `client` and `engine` as text, picks out class headers and writes a
 * declaration file that ties registered names to their classes. Node's own modules are enough for
 * it, so it can run before packages are installed.
 */
import { existsSync, mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { argv } from 'node:process';
import { pathToFileURL } from 'node:url';

const NAMES = 'build/names.d.ts';
/**
 * Captures the decorator lines, the class name and the innermost base: `extends Mixin(Base)` gives
 * `Base`.
 */
const CLASS = /^(@(?:RefClass|MVCRegister)\n(?:@.*\n)*)?(?:export )?(?:default )?(?:abstract )?class (\w+)(?:<.*?>)?(?: extends (?:\w+\()*(\w+))?/gm;

/** Tells the compiler whom a name means that `@RefClass` or `@MVCRegister` registers: screens and modules are reached by their names, components stand in prefabs. */
export function listNames() {
  const bases = new Map();
  const registered = [];
  for (const file of ['client', 'engine'].flatMap(sourcesIn)) {
    for (const [, isRegistered, name, base] of readFileSync(file, 'utf8').matchAll(CLASS)) {
      bases.set(name, base);
      if (isRegistered) registered.push([name, `    ${name}: import('#${file.slice(0, -3)}').${name};\n`]);
    }
  }
  // Climbs from base to base until `Component` or a class without a known base. It needs the full
  // map, as a base may be read after its heirs.
  const isComponent = (name) => name === 'Component' || (name !== undefined && isComponent(bases.get(name)));
  const declare = (module, list, wanted) =>
    `declare module '${module}' {\n  interface ${list} {\n${registered.filter(([name]) => wanted(name)).map(([, line]) => line).sort().join('')}  }\n}\n`;
  const text = [
    declare('#client/extension/basecore/ByName', 'ByName', (name) => !isComponent(name)),
    declare('#prefab/vocabulary', 'PrefabComponents', isComponent),
    'export {};\n',
  ].join('\n');
  // Equal text is not written again, so the file keeps its timestamp.
  if (existsSync(NAMES) && readFileSync(NAMES, 'utf8') === text) return;
  mkdirSync('build', { recursive: true });
  writeFileSync(NAMES, text);
}

function sourcesIn(folder) {
  // The lookbehind leaves out tests and declaration files.
  return readdirSync(folder, { recursive: true }).map((file) => `${folder}/${file.replaceAll('\\', '/')}`).filter((file) => /(?<!\.test|\.d)\.ts$/.test(file));
}

if (import.meta.url === pathToFileURL(argv[1] ?? '').href) listNames();
