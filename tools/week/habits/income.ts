/*
 * Collects idle income once enough has gathered, and campaign goals one after the other.
 */
import { TargetRewardsLO } from '#client/config/lo/TargetRewardsLO';
import { GetAchievementRewards_HangUpSystem_C2S, GetHangUpRewards_HangUpSystem_C2S } from '#client/proxy/proto/HangUpSystemProto';
import { campaignOf } from '#host/module/hangup/progress';
import type { Habit } from '#tools/week/Habit';

/** In seconds: nobody empties the bowl for a few coins. */
const WORTH_A_TAP = 600;

export const takeIncome: Habit = {
  name: 'income',
  act(guest) {
    const gathered = guest.player.game.clock.now - campaignOf(guest.player).hangUpLGDt;
    // After 599 seconds he still waits, at 600 he takes it.
    return gathered >= WORTH_A_TAP && guest.ask(new GetHangUpRewards_HangUpSystem_C2S());
  },
};

export const takeGoals: Habit = {
  name: 'goals',
  act(guest) {
    // The goal after the last one taken; past the end of the table there is none. He must be
    // beyond its section, not just in it.
    const goal = TargetRewardsLO.get(campaignOf(guest.player).goals + 1);
    return goal !== null && guest.section > goal.section && guest.ask(new GetAchievementRewards_HangUpSystem_C2S({ id: goal.id }));
  },
};
