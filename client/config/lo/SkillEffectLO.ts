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
}) {}
