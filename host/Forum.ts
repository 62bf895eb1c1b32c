import type { CodeResult } from '#client/rules/community';

/** What the forum's page and the exchange of gift codes need of the game, which takes its place here as it starts. */
export interface Forum {
  /** What has happened in the town, the latest first, in the reader's language. */
  news(say: (source: string) => string): { at: number; text: string }[];
  /** For everybody, until the week is over. */
  codeOfWeek(): string;
  /** The reward of a code goes to the account's player on a server. */
  redeem(account: string, serverId: number, playerId: number, code: string): CodeResult;
}
