import { int, json } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class SkillEffectLO extends Table('code', {
  code: int,
  kind: int,
  /** `ETargetType_Battle_Enum` */
  targetType: int,
  /** `EHurtTargetType_Battle_Enum` */
  hurtTarget: int,
  hurtTargetNum: int,
  /** `BattleNumberSource_Battle_Enum` */
  numericalSource: int,
  /** In thousandths, like all shares and chances of the skill tables. */
  coefficient: int,
  /** [[`BuffLO` code, chance], …] */
  buffs: json<[buff: number, chance: number][] | null>(),
  /**
   * Only of a skill's first effect: the hundredths that the skill adds to the fight power of somebody who has learnt it. Of
   * what a hero can do by himself only the awakened skill adds something.
   */
  worth: int,
}) {}
