import { defineModule } from '#client/extension/stream/defineModule';
import {
  ActivateDermaHandbook_HeroDerma_C2S, ActivateDermaHandbookR_HeroDerma_S2C,
  ActiveDerma_HeroDerma_C2S, ActiveDermaR_HeroDerma_S2C, DermaInfo_HeroDerma_S2C, DermaInfoP_HeroDerma_S2C,
  GetDermaInfos_HeroDerma_C2S, GetDermaInfosR_HeroDerma_S2C, PutDownDerma_HeroDerma_C2S, PutDownDermaR_HeroDerma_S2C,
  PutOnDerma_HeroDerma_C2S, PutOnDermaR_HeroDerma_S2C,
} from '#client/proxy/proto/HeroDermaProto';

export const HeroDermaDefine = defineModule(137, {
  DermaInfo_HeroDerma_S2C,
  GetDermaInfos_HeroDerma_C2S,
  GetDermaInfosR_HeroDerma_S2C,
  DermaInfoP_HeroDerma_S2C,
  ActiveDerma_HeroDerma_C2S,
  ActiveDermaR_HeroDerma_S2C,
  PutOnDerma_HeroDerma_C2S,
  PutOnDermaR_HeroDerma_S2C,
  PutDownDerma_HeroDerma_C2S,
  PutDownDermaR_HeroDerma_S2C,
  ActivateDermaHandbook_HeroDerma_C2S,
  ActivateDermaHandbookR_HeroDerma_S2C,
});
