import { bool, int32, Message, optional, string, uint32 } from '#client/extension/stream/Message';
import { SClientCost_GameDef_S2C, SClientReward_GameDef_S2C } from '#client/proxy/proto/GameDefProto';

/** What the player has touched today. */
export class TouchGoldHandInfo_TouchGoldHand_S2C extends Message({
  freeTimes: uint32,
  hBuyTimes: uint32,
  watchedAdNum: uint32,
  /** Of the last one, in seconds of the server's clock. */
  watchAdTime: uint32,
}) {}

/** `watchAd`: what the last touches have brought comes once more, for an advertisement. */
export class TouchGold_TouchGoldHand_C2S extends Message({ times: optional(uint32), watchAd: optional(bool) }) {}
export class TouchGoldR_TouchGoldHand_S2C extends Message({
  err: int32,
  clientReward: () => SClientReward_GameDef_S2C,
  clientCost: () => SClientCost_GameDef_S2C,
  /** JSON: what each touch has brought, and how often luck has multiplied it. */
  showList: string,
  info: () => TouchGoldHandInfo_TouchGoldHand_S2C,
  watchAd: bool,
}) {}

export class GetTouchGoldHandInfo_TouchGoldHand_C2S extends Message({}) {}
export class GetTouchGoldHandInfoR_TouchGoldHand_S2C extends Message({
  err: int32,
  info: () => TouchGoldHandInfo_TouchGoldHand_S2C,
}) {}
