import type { BattleAISkillData } from '#client/rules/battle/BattleAISkillData';
import type { Fighter } from '#client/rules/battle/Fighter';

/** A skill that something has set off, and that acts once the present effect is over. */
export type BattleAISkillEventData = {
  readonly skill: BattleAISkillData;
  readonly actor: Fighter;
  /** Who set it off; `Opponent` effects aim at him. */
  readonly opponent: Fighter | null;
};
