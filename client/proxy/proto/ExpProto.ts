/**
 * Numbers the kinds of experience from 1; 0 names none.
 */
export enum EExpType_Exp_Enum {
  EExpTypeRole = 1,
  EExpTypeSecondAchievement = 2,
  EExpTypeDailyTask = 3,
  EExpTypeWeekTask = 4,
  EExpTypeFishing = 5,
  EExpTypeGuild = 6,
}
