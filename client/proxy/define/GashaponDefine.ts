import { defineModule } from '#client/extension/stream/defineModule';
import {
  DrawnItem_Gashapon_S2C, DrawRecord_Gashapon_S2C, GashaponInfo_Gashapon_S2C, GetGashaponRecord_Gashapon_C2S,
  GetGashaponRecordR_Gashapon_S2C, GetTimesRewards_Gashapon_C2S, GetTimesRewardsR_Gashapon_S2C,
  GetUserGashaponInfo_Gashapon_C2S, GetUserGashaponInfoR_Gashapon_S2C, GetUserGashaponInfos_Gashapon_C2S,
  GetUserGashaponInfosR_Gashapon_S2C, MakeGashapon_Gashapon_C2S, MakeGashaponR_Gashapon_S2C,
  MakeProgressGashapon_Gashapon_C2S, MakeProgressGashaponR_Gashapon_S2C,
} from '#client/proxy/proto/GashaponProto';

export const GashaponDefine = defineModule(136, {
  GashaponInfo_Gashapon_S2C,
  GetUserGashaponInfo_Gashapon_C2S,
  GetUserGashaponInfoR_Gashapon_S2C,
  MakeGashapon_Gashapon_C2S,
  MakeGashaponR_Gashapon_S2C,
  DrawnItem_Gashapon_S2C,
  GetGashaponRecord_Gashapon_C2S,
  GetGashaponRecordR_Gashapon_S2C,
  DrawRecord_Gashapon_S2C,
  GetUserGashaponInfos_Gashapon_C2S,
  GetUserGashaponInfosR_Gashapon_S2C,
  MakeProgressGashapon_Gashapon_C2S,
  MakeProgressGashaponR_Gashapon_S2C,
  GetTimesRewards_Gashapon_C2S,
  GetTimesRewardsR_Gashapon_S2C,
});
