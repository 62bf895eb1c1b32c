/*
 * Ties the Monopoly activity to its full-screen view, names what a roll costs, and tells from the
 * player's data whether a lap prize is waiting.
 */
import type { RewardTriple } from '#client/config/RewardList';
import { RegisterActConfig } from '#client/module/activity/ActivityConfig';
import { ActView343 } from '#client/module/activity/events/board/ActView343';
import { EventConfig } from '#client/module/activity/events/EventConfig';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import type { BoardConfig, BoardData } from '#client/rules/events/board';

@RegisterActConfig(Activity.Monopoly)
export class ActConfig343 extends EventConfig<Activity.Monopoly> {
  view = ActView343;
  override fillsScreen = true;

  protected costOf({ cost }: BoardConfig): RewardTriple {
    return cost;
  }

  /**
   * A prize is due from the moment its lap is completed until it is taken: with 5 laps done, an
   * untaken prize for lap 5 counts and one for lap 6 does not.
   */
  protected override isDue({ laps }: BoardConfig, { laps: done, taken }: BoardData): boolean {
    return laps.some(([lap]) => done >= lap && !taken.includes(lap));
  }
}
