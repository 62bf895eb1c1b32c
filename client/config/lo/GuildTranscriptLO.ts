/*
 * Guild fights with up to six enemies, each in a text column of its own. Rewards for the challenge
 * and for the kill are separate lists.
 */
import { int, langText, rewardList, string } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class GuildTranscriptLO extends Table('id', {
  id: int,
  name: langText,
  creep1: string,
  creep2: string,
  creep3: string,
  creep4: string,
  creep5: string,
  creep6: string,
  challengeRewards: rewardList,
  killRewards: rewardList,
}) {}
