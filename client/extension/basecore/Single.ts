type NoArguments<T> = abstract new () => T;

let world = new Map<unknown, unknown>();

/** The one instance of a class in this run: `static get Ins() { return single(this); }`. */
export function single<T>(type: NoArguments<T>): T {
  return inThisRun(type, () => new (type as new () => T)());
}

/** A table that changes while the game runs, made anew for each run: `const BUTTONS = eachRun(() => ({ … }))`, `BUTTONS().RIGHT`. */
export function eachRun<T>(make: () => T): () => T {
  return () => inThisRun(make, make);
}

function inThisRun<T>(key: unknown, make: () => T): T {
  if (!world.has(key)) world.set(key, make());
  return world.get(key) as T;
}

/** A restart of the game, and each test, begins with no instance at all. */
export function newWorld(): void {
  world = new Map();
}
