import { VipUpgradeLO } from '#client/config/lo/VipUpgradeLO';
import { PlayerVip_PlayerInfo_S2C } from '#client/proxy/proto/PlayerInfoProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { entriesOf, grant, pay } from '#host/game/booking';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';

/** `totalMoney`: what the player has paid. */
export const vipOf = (player: Player) =>
  player.part('Vip', () => ({ level: 0, exp: 0, totalMoney: 0, gifts: [] as number[] }));

export function vipRecord(player: Player): PlayerVip_PlayerInfo_S2C {
  const { level, exp, totalMoney, gifts } = vipOf(player);
  return new PlayerVip_PlayerInfo_S2C({ vipLevel: level, vipExp: exp, rechargeInfo: { totalMoney }, vipGiftGot: gifts });
}

/** Each level has one gift, sold at its price. */
export function takeVipGift(player: Player, level: number) {
  const row = VipUpgradeLO.get(level);
  const vip = vipOf(player);
  demand(row, ErrorCode.BadValue);
  demand(vip.level >= level, ErrorCode.Locked);
  demand(!vip.gifts.includes(level), ErrorCode.AlreadyDone);
  const clientCost = pay(player, entriesOf(row.costs));
  const clientReward = grant(player, entriesOf(row.gifts));
  vip.gifts.push(level);
  return { clientCost, clientReward, playerVip: vipRecord(player) };
}
