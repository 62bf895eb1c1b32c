/*
 * Puts granted experience to use the moment it is booked: its code picks a handler, and for the
 * player's own level that handler climbs as far as the sum allows. Level and remainder are settled
 * first, then the ranking is renewed, the rewards of all levels are granted together, and the
 * client and the deeds are told.
 */
import { PlayerLevelUpgradeLO } from '#client/config/lo/PlayerLevelUpgradeLO';
import { EExpType_Exp_Enum } from '#client/proxy/proto/ExpProto';
import { LevelUpRewardP_PlayerInfo_S2C, PushRewardP_PlayerInfo_S2C } from '#client/proxy/proto/PlayerInfoProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { addedUp } from '#client/rules/entries';
import { ErrorCode } from '#client/rules/ErrorCode';
import { entriesOf, grant, type Entry, type Holding } from '#host/game/booking';
import { achieved } from '#host/game/deeds';
import type { Player } from '#host/game/Player';
import { ranked } from '#host/game/rankings';
import { demand } from '#host/game/Refusal';
import { addAchievementPoints, addPoints } from '#host/module/task/taskPoints';

const KINDS: { readonly [kind: number]: ((player: Player, num: number) => void) | undefined } = {
  [EExpType_Exp_Enum.EExpTypeRole]: rise,
  [EExpType_Exp_Enum.EExpTypeSecondAchievement]: addAchievementPoints,
  [EExpType_Exp_Enum.EExpTypeDailyTask]: (player, num) => addPoints(player, 'day', num),
  [EExpType_Exp_Enum.EExpTypeWeekTask]: (player, num) => addPoints(player, 'week', num),
};

/** Nobody keeps experience: it goes into something at once. */
export const experience: Holding = {
  owned: () => 0,
  add(player, code, num) {
    const spend = KINDS[code];
    // A code without a handler is refused, and so is an amount of 0 or less, before anything has
    // changed.
    demand(spend && num > 0, ErrorCode.BadValue);
    spend(player, num);
  },
};

/** On levels, each of which has its rewards. The client books what the silent push brings, and shows the other one. */
function rise(player: Player, num: number): void {
  const { state } = player;
  const oldLevel = state.level;
  const rewards: Entry[] = [];
  state.exp += num;
  // The price is read anew after each level. With prices of 100 and 120, somebody who holds 250
  // rises twice and keeps 30.
  for (let price = priceOf(state.level); state.exp >= price; price = priceOf(state.level)) {
    state.exp -= price;
    state.level++;
    rewards.push(...entriesOf(PlayerLevelUpgradeLO.get(state.level)!.rewards));
  }
  const { level, exp } = state;
  ranked(player);
  const clientReward = grant(player, addedUp(rewards));
  player.push(PushRewardP_PlayerInfo_S2C, { clientReward, level, exp });
  achieved(player, Deed.LevelUpTeam, level);
  // The push above goes out even without a rise, since the experience has changed. This one comes
  // once for several levels together.
  if (level > oldLevel) player.push(LevelUpRewardP_PlayerInfo_S2C, { oldLevel, newLevel: level, clientReward });
}

/** The experience that leads to the next level; infinite at the last one. */
function priceOf(level: number): number {
  // A price of 0 counts as infinite too; otherwise the loop in `rise` would go on for nothing.
  return PlayerLevelUpgradeLO.get(level)?.exp || Infinity;
}
