import { defineModule } from '#client/extension/stream/defineModule';
import {
  BuyFortressTimes_DailyFortress_C2S, BuyFortressTimesR_DailyFortress_S2C, ChallengeFortress_DailyFortress_C2S, ChallengeFortressR_DailyFortress_S2C,
  DailyFortressInfo_DailyFortress_S2C, GetDailyFortressInfo_DailyFortress_C2S, GetDailyFortressInfoR_DailyFortress_S2C,
} from '#client/proxy/proto/DailyFortressProto';

export const DailyFortressDefine = defineModule(128, {
  DailyFortressInfo_DailyFortress_S2C,
  GetDailyFortressInfo_DailyFortress_C2S,
  GetDailyFortressInfoR_DailyFortress_S2C,
  ChallengeFortress_DailyFortress_C2S,
  ChallengeFortressR_DailyFortress_S2C,
  BuyFortressTimes_DailyFortress_C2S,
  BuyFortressTimesR_DailyFortress_S2C,
});
