import { int, langText, string } from '#client/config/columns';
import { Table } from '#client/config/Table';

/** A row for each star stage of a hero, and one for each enemy. Texts hold JSON. */
export class HeroLO extends Table('code', {
  code: int,
  /** The family. */
  subType: int,
  name: langText,
  race: int,
  profession: int,
  /** 15 marks the last stage of a family. */
  initStar: int,
  maxLevel: int,
  /** [[attribute, value], …] at level 1 */
  baseAttr: string,
  color: int,
  /** [[attribute, value], …] that each further level adds */
  growAttr: string,
  normalSkill: int,
  /** The section that unlocks the skill of each position. */
  skillUnlock: string,
  actSkill: int,
  posSkill1: int,
  posSkill2: int,
  posSkill3: int,
  initEnergy: int,
  maxEnergy: int,
  /** 0 keeps enemies out of the hand book. */
  isShow: int,
  isStar: int,
  tier: int,
  quality: int,
  starPoint: int,
  /** [[type, code, num], …] in place of a second hero of the family */
  chipRewards: string,
  avatarCode: int,
}) {}
