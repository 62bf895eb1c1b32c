import { defineModule } from '#client/extension/stream/defineModule';
import {
  ActivateSummonerDermaHandbook_SummonerDerma_C2S, ActivateSummonerDermaHandbookR_SummonerDerma_S2C,
  ActiveSummonerDerma_SummonerDerma_C2S, ActiveSummonerDermaR_SummonerDerma_S2C, GetSummonerDermas_SummonerDerma_C2S,
  GetSummonerDermasR_SummonerDerma_S2C, PutOnSummonerDerma_SummonerDerma_C2S, PutOnSummonerDermaR_SummonerDerma_S2C,
} from '#client/proxy/proto/SummonerDermaProto';

export const SummonerDermaDefine = defineModule(140, {
  GetSummonerDermas_SummonerDerma_C2S,
  GetSummonerDermasR_SummonerDerma_S2C,
  ActiveSummonerDerma_SummonerDerma_C2S,
  ActiveSummonerDermaR_SummonerDerma_S2C,
  PutOnSummonerDerma_SummonerDerma_C2S,
  PutOnSummonerDermaR_SummonerDerma_S2C,
  ActivateSummonerDermaHandbook_SummonerDerma_C2S,
  ActivateSummonerDermaHandbookR_SummonerDerma_S2C,
});
