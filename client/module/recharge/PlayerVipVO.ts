import type { PlayerVip_PlayerInfo_S2C } from '#client/proxy/proto/PlayerInfoProto';

/** The player's VIP state; empty until the server has told it. */
export class PlayerVipVO {
  vipLevel = 0;
  vipExp = 0;
  rechargeInfo = { totalMoney: 0 };
  /** The levels whose gift has been taken. */
  vipGiftGot: readonly number[] = [];

  update({ vipLevel, vipExp, rechargeInfo, vipGiftGot }: PlayerVip_PlayerInfo_S2C): void {
    this.vipLevel = vipLevel ?? 0;
    this.vipExp = vipExp ?? 0;
    this.rechargeInfo = { totalMoney: rechargeInfo?.totalMoney ?? 0 };
    this.vipGiftGot = [...(vipGiftGot ?? [])];
  }

  clear(): void {
    Object.assign(this, new PlayerVipVO());
  }
}
