import { defineModule } from '#client/extension/stream/defineModule';
import {
  GetTouchGoldHandInfo_TouchGoldHand_C2S, GetTouchGoldHandInfoR_TouchGoldHand_S2C, TouchGold_TouchGoldHand_C2S,
  TouchGoldHandInfo_TouchGoldHand_S2C, TouchGoldR_TouchGoldHand_S2C,
} from '#client/proxy/proto/TouchGoldHandProto';

export const TouchGoldHandDefine = defineModule(152, {
  TouchGoldHandInfo_TouchGoldHand_S2C,
  TouchGold_TouchGoldHand_C2S,
  TouchGoldR_TouchGoldHand_S2C,
  GetTouchGoldHandInfo_TouchGoldHand_C2S,
  GetTouchGoldHandInfoR_TouchGoldHand_S2C,
});
