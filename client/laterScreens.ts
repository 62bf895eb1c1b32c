/** Brings the screens that nobody sees in the first minutes. */
export const loadLaterScreens = (): Promise<unknown> => import('#client/screens');
