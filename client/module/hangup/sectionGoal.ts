import { TargetRewardsLO } from '#client/config/lo/TargetRewardsLO';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { HangUpSystemProxy } from '#client/module/hangup/HangUpSystemProxy';

/** The next section for which there is a reward; null when all have paid. */
export const nextGoal = (): TargetRewardsLO | null => TargetRewardsLO.get((HangUpModule.Ins.challengeInfo?.goals ?? 0) + 1);

/** Those that the player has reached and not taken. */
export function reachedGoals(): TargetRewardsLO[] {
  const { goals = 0, sectionId = 0 } = HangUpModule.Ins.challengeInfo ?? {};
  return TargetRewardsLO.store.getValues().filter(({ id, section }) => id > goals && section < sectionId);
}

export const takeGoal = ({ id }: TargetRewardsLO): void => HangUpSystemProxy.Ins.GetAchievementRewardsRequest({ id });
