import { bool, list, Message, uint32 } from '#client/extension/stream/Message';
import { SClientCost_GameDef_S2C, SClientReward_GameDef_S2C } from '#client/proxy/proto/GameDefProto';

export enum ShopType_Shop_Enum {
  ShopTypeRefresh = 1,
  ShopTypeBait = 2,
  ShopTypeToyGash = 3,
}

/** What lies at one place of a shop. */
export class BuyRecord_Shop_S2C extends Message({
  /** `ShopLO` */
  id: uint32,
  /** The place. */
  grid: uint32,
  /** How often it has been bought, or shall be. */
  num: uint32,
  /** The part of the price that is asked for, in hundredths. */
  discount: uint32,
}) {}
/** How a player stands with a shop. Times are seconds of the server's clock. */
export class ShopInfo_Shop_S2C extends Message({
  type: uint32,
  /** What can be bought comes first. */
  buyRecords: list(() => BuyRecord_Shop_S2C),
  /** Refreshes that were paid today. */
  buyCount: uint32,
  adRefreshTimes: uint32,
  adRefreshDt: uint32,
  freeRefreshTimes: uint32,
  /** When there will be one free refresh more; 0 while there is no room for it. */
  freeRefreshDt: uint32,
  /** When the goods change by themselves. */
  renewDt: uint32,
  isAutoBuy: bool,
  /** The goods that are bought when they turn up. */
  autoBuyIds: list(uint32),
  /** The player's when the goods came: its prices hold as long as they are there. */
  section: uint32,
}) {}

/** Goods whose time was over are exchanged before anything else, and may be bought by themselves. */
const bought = {
  err: uint32,
  shopInfo: () => ShopInfo_Shop_S2C,
  clientReward: () => SClientReward_GameDef_S2C,
  clientCost: () => SClientCost_GameDef_S2C,
};

export class GetShopInfo_Shop_C2S extends Message({ type: uint32 }) {}
export class GetShopInfoR_Shop_S2C extends Message(bought) {}
export class BuyGoods_Shop_C2S extends Message({ type: uint32, id: uint32, grid: uint32, num: uint32 }) {}
export class BuyGoodsR_Shop_S2C extends Message(bought) {}
/** `buyCount`: the paid refreshes so far, for which the player was told the price. */
export class RefreshGoods_Shop_C2S extends Message({ type: uint32, isFree: bool, buyCount: uint32 }) {}
export class RefreshGoodsR_Shop_S2C extends Message(bought) {}
export class BuyGoodsBatch_Shop_C2S extends Message({ type: uint32, goods: list(() => BuyRecord_Shop_S2C) }, 11) {}
export class BuyGoodsBatchR_Shop_S2C extends Message(bought) {}
export class SetAutoBuyGoods_Shop_C2S extends Message({ type: uint32, ids: list(uint32) }) {}
export class SetAutoBuyGoodsR_Shop_S2C extends Message(bought) {}
export class SetAutoSwitch_Shop_C2S extends Message({ type: uint32, isOn: bool }) {}
export class SetAutoSwitchR_Shop_S2C extends Message(bought) {}
export class RefreshGoodsByAD_Shop_C2S extends Message({ type: uint32 }, 18) {}
export class RefreshGoodsByADR_Shop_S2C extends Message(bought) {}
