/*
 * Turns a list of source paths into the text of a declaration file, and leaves writing it to the
 * caller. One pass collects bases and registered classes; then each registered class goes into one
 * of two interfaces, by whether its chain of bases reaches `Component`.
 */
import { readFileSync } from 'node:fs';

/** Where the compiler learns whom a name means. */
export const NAMES = 'client/names.d.ts';
/**
 * The decorator must stand alone on its line, with at most other decorator lines between it and
 * the class; otherwise the class counts as unregistered.
 */
const CLASS = /^(@(?:RefClass|MVCRegister)\n(?:@.*\n)*)?(?:export )?(?:default )?(?:abstract )?class (\w+)(?:<.*?>)?(?: extends (?:\w+\()*(\w+))?/gm;

/** Lists what `@RefClass` and `@MVCRegister` register: screens and modules are reached by their names, components stand in prefabs. */
export function listNames(files: readonly string[]): string {
  const bases = new Map<string, string | undefined>();
  const registered: [name: string, file: string][] = [];
  for (const file of files.filter((each) => /^(client|engine)\/.*(?<!\.test)\.ts$/.test(each))) {
    for (const [, isRegistered, name, base] of readFileSync(file, 'utf8').matchAll(CLASS)) {
      // Unregistered classes are noted too, since a chain may lead through them.
      bases.set(name!, base);
      if (isRegistered) registered.push([name!, file]);
    }
  }
  const isComponent = (name: string | undefined): boolean => name === 'Component' || (name !== undefined && isComponent(bases.get(name)));
  // Sorting makes the text independent of the order of `files`.
  const lines = (wanted: (name: string) => boolean): string =>
    registered.filter(([name]) => wanted(name)).map(([name, file]) => `    ${name}: import('#${file.slice(0, -3)}').${name};\n`).sort().join('');
  return `// Written by npm run format.
declare module '#client/extension/basecore/ByName' {
  interface ByName {
${lines((name) => !isComponent(name))}  }
}

declare module '#prefab/vocabulary' {
  interface PrefabComponents {
${lines(isComponent)}  }
}

export {};
`;
}
