/**
 * Asks players to keep the game on their device: the reward's id, the campaign sections in which it is asked, and the
 * name under which the device notes that it has been done.
 */
export const INSTALL = { reward: 1, sections: [16, 500], done: 'Installed' } as const;

export const mayInstall = (section: number): boolean => section >= INSTALL.sections[0] && section <= INSTALL.sections[1];

/** What the exchange of gift codes answers. */
export enum CodeResult {
  Unknown = 0,
  Done = 1,
  UsedByPlayer = 2,
  BatchTaken = 3,
  TooManyTries = 4,
  VipTooLow = 6,
  UsedByOther = 8,
  Malformed = 9,
}
