import { defineModule } from '#client/extension/stream/defineModule';
import {
  ChooseTransformBuff_TransformHero_C2S, ChooseTransformBuffR_TransformHero_S2C, FinishTransformHero_TransformHero_C2S,
  FinishTransformHeroR_TransformHero_S2C, GetTransformHeroInfo_TransformHero_C2S, GetTransformHeroInfoR_TransformHero_S2C,
  GetTransformingHeroInfo_TransformHero_C2S, GetTransformingHeroInfoR_TransformHero_S2C,
  ReduceTransformingTimeByAD_TransformHero_C2S, ReduceTransformingTimeByADR_TransformHero_S2C,
  ResetTransformHeroBuff_TransformHero_C2S, ResetTransformHeroBuffR_TransformHero_S2C, TransformHero_TransformHero_C2S,
  TransformHeroP_TransformHero_S2C, TransformHeroR_TransformHero_S2C, TransformInfo_TransformHero_S2C,
} from '#client/proxy/proto/TransformHeroProto';

export const TransformHeroDefine = defineModule(126, {
  TransformInfo_TransformHero_S2C,
  GetTransformHeroInfo_TransformHero_C2S,
  GetTransformHeroInfoR_TransformHero_S2C,
  TransformHero_TransformHero_C2S,
  TransformHeroR_TransformHero_S2C,
  ChooseTransformBuff_TransformHero_C2S,
  ChooseTransformBuffR_TransformHero_S2C,
  FinishTransformHero_TransformHero_C2S,
  FinishTransformHeroR_TransformHero_S2C,
  ResetTransformHeroBuff_TransformHero_C2S,
  ResetTransformHeroBuffR_TransformHero_S2C,
  TransformHeroP_TransformHero_S2C,
  GetTransformingHeroInfo_TransformHero_C2S,
  GetTransformingHeroInfoR_TransformHero_S2C,
  ReduceTransformingTimeByAD_TransformHero_C2S,
  ReduceTransformingTimeByADR_TransformHero_S2C,
});
