/*
 * Declares the emoji table, keyed by code; buff is a string column, so its JSON is left for the
 * reader to parse.
 */
import { int, langText, string } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class SummonerEmojiLO extends Table('code', {
  code: int,
  jumpName: langText,
  icon: string,
  Bullet_effect: string,
  Strike_effect: string,
  Click_damage: int,
  /** JSON [[attribute, value], …] */
  buff: string,
  unlockLevel: int,
}) {}
