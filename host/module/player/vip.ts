import { VipLO } from '#client/config/lo/VipLO';
import { VipUpgradeLO } from '#client/config/lo/VipUpgradeLO';
import { Json } from '#client/extension/stream/Json';
import { PlayerVip_PlayerInfo_S2C, PushPlayerVipP_PlayerInfo_S2C } from '#client/proxy/proto/PlayerInfoProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import type { StoredAttributes } from '#client/rules/hero';
import { entriesOf, grant, pay } from '#host/game/booking';
import { achieved } from '#host/game/deeds';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import { heroesOf } from '#host/module/hero/heroes';
import { tellWearers } from '#host/module/hero/wearers';

/** `totalMoney`: what the player has paid. */
export const vipOf = (player: Player) => player.part('Vip', () => ({ level: 0, exp: 0, totalMoney: 0, gifts: [] as number[] }));

export function vipRecord(player: Player): PlayerVip_PlayerInfo_S2C {
  const { level, exp, totalMoney, gifts } = vipOf(player);
  return new PlayerVip_PlayerInfo_S2C({ vipLevel: level, vipExp: exp, rechargeInfo: { totalMoney }, vipGiftGot: gifts });
}

/** Whoever pays rises: 1 元 is 1. */
export function addVipExperience(player: Player, num: number): void {
  const vip = vipOf(player);
  vip.exp += num;
  vip.totalMoney += num;
  const level = Math.max(vip.level, ...VipUpgradeLO.store.getValues().filter(({ exp }) => exp <= vip.exp).map((row) => row.level));
  const hasRisen = level > vip.level;
  vip.level = level;
  player.push(PushPlayerVipP_PlayerInfo_S2C, { playerVip: vipRecord(player) });
  if (!hasRisen) return;
  achieved(player, Deed.VipLevelChange, level);
  // It makes all heroes stronger.
  tellWearers(player, heroesOf(player).ids);
}

/** What his level adds to each hero. */
export function vipBonus(player: Player): StoredAttributes {
  const pairs = Json.parse<[type: number, value: number][]>(VipLO.get(vipOf(player).level)!.heroAttr) ?? [];
  return Object.fromEntries(pairs.filter(([, value]) => value));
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
