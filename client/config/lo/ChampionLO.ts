import { int, langText, long, string } from '#client/config/columns';
import { Table } from '#client/config/Table';

/** Floors of the champion tower. Texts hold JSON. */
export class ChampionLO extends Table('id', {
  id: int,
  towerName: langText,
  background: string,
  name: langText,
  fightCapacity: long,
  passReward: string,
  achievementReward: string,
  /** [creep, level] */
  creep1: string,
  creep2: string,
  creep3: string,
  creep4: string,
  creep5: string,
  positionType: string,
}) {}
