import type { ByName } from '#client/extension/basecore/ByName';

export type Class<T = unknown> = abstract new (...args: never[]) => T;

const byName = new Map<string, Class>();
const names = new Map<unknown, string>();

/** Registers a class under its name: views, modules and cached records are found again by that name. */
export function RefClass(type: Class, context: ClassDecoratorContext): void {
  const name = context.name!;
  byName.set(name, type);
  names.set(type, name);
}

/** For what stood in for a class during a test. */
export function forgetClass(name: string): void {
  byName.delete(name);
}

export function findClass<T>(name: string): (new () => T) | null {
  return (byName.get(name) as (new () => T) | undefined) ?? null;
}

export function registeredName(type: unknown): string | undefined {
  return names.get(type);
}

const missing = new Set<string>();

/** Runs `use` with the named class. A class that isn't part of this build is logged once and skipped. */
export function withClass<T>(name: string, use: (type: new () => T) => void): boolean {
  const type = findClass<T>(name);
  if (type) use(type);
  else if (!missing.has(name)) {
    missing.add(name);
    console.warn(`${name} is not part of this build`);
  }
  return type !== null;
}

/** The one instance of the named class, or null when it isn't part of this build. */
export function named<N extends keyof ByName>(name: N): ByName[N] | null {
  let instance: ByName[N] | null = null;
  withClass(name, (type) => {
    instance = (type as unknown as { Ins: ByName[N] }).Ins;
  });
  return instance;
}
