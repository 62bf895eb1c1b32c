import { BattleResTypes } from '#client/proxy/proto/BattleDefProto';
import type { BattleResVo } from '#client/rules/battle/BattleResVo';

/**
 * What a fighter does with one skill: a step for each blow, in order. What a blow leads to hangs on its step. A deed without
 * skill just happens, like poison at work.
 */
export class BattleDeed {
  readonly steps: BattleResVo[] = [];

  constructor(
    readonly sourceId: number,
    readonly skillId: number,
  ) {}
}

/** Sorts the steps of an action or a whole round by deeds. */
export function deedsOf(results: readonly BattleResVo[]): BattleDeed[] {
  const deeds: BattleDeed[] = [];
  /** Who is called appears together with the blow that calls him. */
  let ahead: BattleResVo[] = [];
  for (const result of results) {
    if (isBlow(result)) {
      deedOf(result, deeds).steps.push(result);
      result.sequel.push(...ahead);
      ahead = [];
    } else if (result.resType === BattleResTypes.Call && result.skillId) ahead.push(result);
    else follow(result, deeds);
  }
  return deeds;
}

/** Drained and reflected life only follows from a blow. */
function isBlow({ resType, skillId }: BattleResVo): boolean {
  return skillId > 0 && resType === BattleResTypes.Effect;
}

function deedOf({ sourceId, skillId }: BattleResVo, deeds: BattleDeed[]): BattleDeed {
  const isSame = (deed?: BattleDeed): boolean => deed?.sourceId === sourceId && deed.skillId === skillId;
  const last = deeds.at(-1);
  if (isSame(last)) return last!;
  const before = deeds.at(-2);
  if (last?.skillId === 0 && isSame(before)) {
    // Thorns and the like between two blows of the same skill.
    before!.steps.at(-1)!.sequel.push(...deeds.pop()!.steps);
    return before!;
  }
  const deed = new BattleDeed(sourceId, skillId);
  deeds.push(deed);
  return deed;
}

function follow(result: BattleResVo, deeds: BattleDeed[]): void {
  const last = deeds.at(-1);
  const happensByItself = result.resType === BattleResTypes.Effect;
  if (last?.skillId && !happensByItself) last.steps.at(-1)!.sequel.push(result);
  else if (last?.skillId === 0) last.steps.push(result);
  else {
    const deed = new BattleDeed(0, 0);
    deed.steps.push(result);
    deeds.push(deed);
  }
}
