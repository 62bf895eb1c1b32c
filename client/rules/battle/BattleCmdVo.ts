/** Records without fields: their kind is all they say. */
export class BattleSkillVo {}
export class BattleVo {}
