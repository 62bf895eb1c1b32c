import { defineModule } from '#client/extension/stream/defineModule';
import {
  BagFullInfoP_Bag_S2C, Compound_Bag_C2S, CompoundR_Bag_S2C, ExpandEquipBag_Bag_C2S, ExpandEquipBagR_Bag_S2C,
  GetPlayerEquip_Bag_C2S, GetPlayerEquipR_Bag_S2C, GetPlayerItem_Bag_C2S, GetPlayerItemR_Bag_S2C,
  GetRechargeBoxInfo_Bag_C2S, GetRechargeBoxInfoR_Bag_S2C, GetTimeItemList_Bag_C2S, GetTimeItemListR_Bag_S2C,
  SellProp_Bag_C2S, SellPropR_Bag_S2C, TimeItem_Bag_S2C, UseProp_Bag_C2S, UsePropBySort_Bag_C2S, UsePropBySortR_Bag_S2C,
  UsePropR_Bag_S2C, UseRechargeBox_Bag_C2S, UseRechargeBoxR_Bag_S2C,
} from '#client/proxy/proto/BagProto';

export const BagDefine = defineModule(154, {
  BagFullInfoP_Bag_S2C,
  GetPlayerItem_Bag_C2S,
  GetPlayerItemR_Bag_S2C,
  GetPlayerEquip_Bag_C2S,
  GetPlayerEquipR_Bag_S2C,
  ExpandEquipBag_Bag_C2S,
  ExpandEquipBagR_Bag_S2C,
  UseProp_Bag_C2S,
  UsePropR_Bag_S2C,
  Compound_Bag_C2S,
  CompoundR_Bag_S2C,
  SellProp_Bag_C2S,
  SellPropR_Bag_S2C,
  TimeItem_Bag_S2C,
  GetRechargeBoxInfo_Bag_C2S,
  GetRechargeBoxInfoR_Bag_S2C,
  UseRechargeBox_Bag_C2S: [18, UseRechargeBox_Bag_C2S],
  UseRechargeBoxR_Bag_S2C,
  GetTimeItemList_Bag_C2S,
  GetTimeItemListR_Bag_S2C,
  UsePropBySort_Bag_C2S: [23, UsePropBySort_Bag_C2S],
  UsePropBySortR_Bag_S2C,
});
