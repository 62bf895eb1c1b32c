import { defineModule } from '#client/extension/stream/defineModule';
import {
  ChangePlaces_CanyonHero_C2S, ChangePlacesR_CanyonHero_S2C, Inherit_CanyonHero_C2S, InheritR_CanyonHero_S2C, PutDown_CanyonHero_C2S,
  PutDownR_CanyonHero_S2C,
} from '#client/proxy/proto/CanyonHeroProto';

export const CanyonHeroDefine = defineModule(160, {
  ChangePlaces_CanyonHero_C2S,
  ChangePlacesR_CanyonHero_S2C,
  Inherit_CanyonHero_C2S,
  InheritR_CanyonHero_S2C,
  PutDown_CanyonHero_C2S,
  PutDownR_CanyonHero_S2C,
});
