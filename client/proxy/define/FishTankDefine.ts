import { defineModule } from '#client/extension/stream/defineModule';
import {
  FishTankUpGradeR_FishTank_S2C, FishTankUpGrade_FishTank_C2S, FishTank_FishTank_S2C,
  GetFishTankClientInfoR_FishTank_S2C, GetFishTankClientInfo_FishTank_C2S, PutInFishTankR_FishTank_S2C,
  PutInFishTank_FishTank_C2S, TakeOutFishTankR_FishTank_S2C, TakeOutFishTank_FishTank_C2S, TankFishType_FishTank_S2C,
  TankFish_FishTank_S2C,
} from '#client/proxy/proto/FishTankProto';

export const FishTankDefine = defineModule(138, {
  TankFish_FishTank_S2C,
  TankFishType_FishTank_S2C,
  FishTank_FishTank_S2C,
  FishTankUpGrade_FishTank_C2S,
  FishTankUpGradeR_FishTank_S2C,
  PutInFishTank_FishTank_C2S,
  PutInFishTankR_FishTank_S2C,
  GetFishTankClientInfo_FishTank_C2S,
  GetFishTankClientInfoR_FishTank_S2C,
  TakeOutFishTank_FishTank_C2S,
  TakeOutFishTankR_FishTank_S2C,
});
