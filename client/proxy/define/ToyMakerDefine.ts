import { defineModule } from '#client/extension/stream/defineModule';
import {
  GetToyMakerInfo_ToyMaker_C2S, GetToyMakerInfoR_ToyMaker_S2C, Make_ToyMaker_C2S, MakeR_ToyMaker_S2C,
  ReceiveGradeReward_ToyMaker_C2S, ReceiveGradeRewardR_ToyMaker_S2C, ToyMaker_ToyMaker_S2C,
} from '#client/proxy/proto/ToyMakerProto';

export const ToyMakerDefine = defineModule(129, {
  ToyMaker_ToyMaker_S2C,
  GetToyMakerInfo_ToyMaker_C2S,
  GetToyMakerInfoR_ToyMaker_S2C,
  Make_ToyMaker_C2S,
  MakeR_ToyMaker_S2C,
  ReceiveGradeReward_ToyMaker_C2S,
  ReceiveGradeRewardR_ToyMaker_S2C,
});
