type NoArguments<T> = abstract new () => T;

let world = new Map<unknown, unknown>();

/** The one instance of a class in this run: `static get Ins() { return single(this); }`. */
export function single<T>(type: NoArguments<T>): T {
  let instance = world.get(type) as T | undefined;
  if (!instance) {
    instance = new (type as new () => T)();
    world.set(type, instance);
  }
  return instance;
}

/** A restart of the game, and each test, begins with no instance at all. */
export function newWorld(): void {
  world = new Map();
}
