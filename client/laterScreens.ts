/**
 * Brings the screens that nobody sees in the first minutes. The build takes them out of `client/features.ts` by their
 * paths (see `vite.config.ts`); wherever nothing is built they have come with the others.
 */
export const loadLaterScreens = (): Promise<unknown> => Promise.resolve();
