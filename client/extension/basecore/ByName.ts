/**
 * The classes that others reach by name, so that the compiler knows what they get. Each adds itself at the end of its
 * file; what is asked of features that are still to come stands in `client/core/coming.ts`.
 *
 *     declare module '#client/extension/basecore/ByName' { interface ByName { BagModule: BagModule } }
 */
export interface ByName {}
