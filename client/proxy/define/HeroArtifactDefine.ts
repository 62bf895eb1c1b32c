import { defineModule } from '#client/extension/stream/defineModule';
import {
  GetHeroArtifactInfo_HeroArtifact_C2S, GetHeroArtifactInfoR_HeroArtifact_S2C, HeroArtifactInfoP_HeroArtifact_S2C,
  PutDownHeroArtifact_HeroArtifact_C2S, PutDownHeroArtifactR_HeroArtifact_S2C, PutOnHeroArtifact_HeroArtifact_C2S,
  PutOnHeroArtifactR_HeroArtifact_S2C,
} from '#client/proxy/proto/HeroArtifactProto';

export const HeroArtifactDefine = defineModule(105, {
  GetHeroArtifactInfo_HeroArtifact_C2S,
  GetHeroArtifactInfoR_HeroArtifact_S2C,
  PutOnHeroArtifact_HeroArtifact_C2S,
  PutOnHeroArtifactR_HeroArtifact_S2C,
  PutDownHeroArtifact_HeroArtifact_C2S,
  PutDownHeroArtifactR_HeroArtifact_S2C,
  HeroArtifactInfoP_HeroArtifact_S2C,
});
