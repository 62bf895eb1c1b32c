import { defineModule } from '#client/extension/stream/defineModule';
import {
  BuyRecord_Shop_S2C, ShopInfo_Shop_S2C, GetShopInfo_Shop_C2S, GetShopInfoR_Shop_S2C, BuyGoods_Shop_C2S, BuyGoodsR_Shop_S2C,
  RefreshGoods_Shop_C2S, RefreshGoodsR_Shop_S2C, BuyGoodsBatch_Shop_C2S, BuyGoodsBatchR_Shop_S2C,
  SetAutoBuyGoods_Shop_C2S, SetAutoBuyGoodsR_Shop_S2C, SetAutoSwitch_Shop_C2S, SetAutoSwitchR_Shop_S2C,
  RefreshGoodsByAD_Shop_C2S, RefreshGoodsByADR_Shop_S2C,
} from '#client/proxy/proto/ShopProto';

export const ShopDefine = defineModule(117, {
  BuyRecord_Shop_S2C,
  ShopInfo_Shop_S2C,
  GetShopInfo_Shop_C2S,
  GetShopInfoR_Shop_S2C,
  BuyGoods_Shop_C2S,
  BuyGoodsR_Shop_S2C,
  RefreshGoods_Shop_C2S,
  RefreshGoodsR_Shop_S2C,
  BuyGoodsBatch_Shop_C2S: [11, BuyGoodsBatch_Shop_C2S],
  BuyGoodsBatchR_Shop_S2C,
  SetAutoBuyGoods_Shop_C2S,
  SetAutoBuyGoodsR_Shop_S2C,
  SetAutoSwitch_Shop_C2S,
  SetAutoSwitchR_Shop_S2C,
  RefreshGoodsByAD_Shop_C2S: [18, RefreshGoodsByAD_Shop_C2S],
  RefreshGoodsByADR_Shop_S2C,
});
