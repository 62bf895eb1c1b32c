import type { BattleAISkillData } from '#client/rules/battle/BattleAISkillData';
import type { Fighter, Passive } from '#client/rules/battle/Fighter';
import type { Moment } from '#client/rules/battle/Moment';

/** What happened to the owner of a passive skill. */
export type Occasion = {
  readonly owner: Fighter;
  readonly opponent: Fighter | null;
  /** Of damage or healing. */
  readonly amount: number;
};

/** Finds the passive skills that a moment sets off. They wait until the present effect is over. */
export class BattleAITriggerMgr {
  static fire(moment: Moment, owner: Fighter, opponent: Fighter | null = null, amount = 0): void {
    const passives = owner.passives[moment];
    if (!passives || owner.world.onlyTaps) return;
    for (const passive of passives) {
      const { skill } = passive;
      if (!isReady(passive, owner.world.round) || (skill.conditions.length > 0 && !allHold(skill, { owner, opponent, amount }))) continue;
      passive.used++;
      passive.usedInRound++;
      owner.world.triggerSkillRes.push({ skill, actor: owner, opponent });
    }
  }
}

function allHold({ conditions }: BattleAISkillData, occasion: Occasion): boolean {
  for (const { holds, values } of conditions) if (!holds(occasion, values)) return false;
  return true;
}

function isReady(passive: Passive, round: number): boolean {
  if (passive.round !== round) {
    passive.round = round;
    passive.usedInRound = 0;
  }
  const { roundTrTimes, allTrTimes } = passive.skill;
  return passive.usedInRound < roundTrTimes && (allTrTimes === 0 || passive.used < allTrTimes);
}
