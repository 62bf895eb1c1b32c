/**
 * The classes that others reach by name, so that the compiler knows what they get. `build/names.d.ts` lists them; what
 * is asked of features that are still to come stands in `client/core/coming.ts`.
 */
export interface ByName {}
