/*
 * Declares the skill table, keyed by id, whose skillEffect codes lead on to the rows of the effect
 * table. The type of tiggerCondition allows null, so its readers have to handle a skill without
 * conditions.
 */
import { int, intList, intLists, json, langText, string } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class SkillBaseLO extends Table('id', {
  id: int,
  name: langText,
  subType: int,
  desc: langText,
  iconName: string,
  conduct: int,
  /** `ESkillActionType_Battle_Enum` */
  action: int,
  angerCost: int,
  level: int,
  /** `SkillEffectLO` codes */
  skillEffect: intList,
  /** [[condition, values …], …] */
  tiggerCondition: json<number[][] | null>(),
  times: int,
  attr: string,
  invalid: int,
  subSkills: intList,
  skillType: int,
  killRecover: int,
  nextCode: int,
  roundTrTimes: int,
  allTrTimes: int,
  derma: intLists,
}) {}
