import { int, langText, string } from '#client/config/columns';
import { Table } from '#client/config/Table';

/** Toys: a row for each star stage. Texts hold JSON. */
export class HeroArtifactLO extends Table('code', {
  code: int,
  name: langText,
  subType: int,
  /** Stars. */
  sectionLevel: int,
  sectionMax: int,
  icon: string,
  desc: langText,
  color: int,
  /** 0 at the last star. */
  nextCode: int,
  /** [[type, code, num], …] of the next star */
  costs: string,
  baseAttr: string,
  sectionSkill: string,
  sectionSkillDesc: langText,
  starPoint: int,
  isShow: int,
  /** The hero family that gets the special attributes; 0 = whoever wears it. */
  exType: int,
  exAttr: string,
  exSkill: string,
  /** [[label, value], …] */
  exSkillDesc: string,
  iconBig: string,
  step: int,
}) {}
