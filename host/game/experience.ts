import { PlayerLevelUpgradeLO } from '#client/config/lo/PlayerLevelUpgradeLO';
import { EExpType_Exp_Enum } from '#client/proxy/proto/ExpProto';
import { LevelUpRewardP_PlayerInfo_S2C, PushRewardP_PlayerInfo_S2C } from '#client/proxy/proto/PlayerInfoProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { entriesOf, grant, type Entry, type Holding } from '#host/game/booking';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';

/** Experience is spent at once: on levels, each of which has its rewards. */
export const experience: Holding = {
  owned: () => 0,
  add(player, code, num) {
    demand(code === EExpType_Exp_Enum.EExpTypeRole && num > 0, ErrorCode.BadValue);
    rise(player, num);
  },
};

/** The client books what the silent push brings, and shows the other one. */
function rise(player: Player, num: number): void {
  const { state } = player;
  const oldLevel = state.level;
  const rewards: Entry[] = [];
  state.exp += num;
  for (let price = priceOf(state.level); state.exp >= price; price = priceOf(state.level)) {
    state.exp -= price;
    state.level++;
    rewards.push(...entriesOf(PlayerLevelUpgradeLO.get(state.level)!.rewards));
  }
  const { level, exp } = state;
  const clientReward = grant(player, rewards);
  player.push(new PushRewardP_PlayerInfo_S2C({ clientReward, level, exp }));
  if (level > oldLevel) player.push(new LevelUpRewardP_PlayerInfo_S2C({ oldLevel, newLevel: level, clientReward }));
}

/** Of the next level; the last one has none. */
function priceOf(level: number): number {
  return PlayerLevelUpgradeLO.get(level)?.exp || Infinity;
}
