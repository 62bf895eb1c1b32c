import { defineModule } from '#client/extension/stream/defineModule';
import {
  GetHeroArtifactInfo_HeroArtifact_C2S, GetHeroArtifactInfoR_HeroArtifact_S2C, HeroArtifactInfoP_HeroArtifact_S2C,
  HeroArtifactRollback_HeroArtifact_C2S, HeroArtifactRollbackPreview_HeroArtifact_C2S,
  HeroArtifactRollbackPreviewR_HeroArtifact_S2C, HeroArtifactRollbackR_HeroArtifact_S2C,
  PutDownHeroArtifact_HeroArtifact_C2S, PutDownHeroArtifactR_HeroArtifact_S2C, PutOnHeroArtifact_HeroArtifact_C2S,
  PutOnHeroArtifactR_HeroArtifact_S2C, UpGradeHeroArtifact_HeroArtifact_C2S,
  UpGradeHeroArtifactR_HeroArtifact_S2C, UpSectionHeroArtifact_HeroArtifact_C2S,
  UpSectionHeroArtifactR_HeroArtifact_S2C, UpStarHeroArtifact_HeroArtifact_C2S, UpStarHeroArtifactR_HeroArtifact_S2C,
} from '#client/proxy/proto/HeroArtifactProto';

export const HeroArtifactDefine = defineModule(105, {
  GetHeroArtifactInfo_HeroArtifact_C2S,
  GetHeroArtifactInfoR_HeroArtifact_S2C,
  PutOnHeroArtifact_HeroArtifact_C2S,
  PutOnHeroArtifactR_HeroArtifact_S2C,
  PutDownHeroArtifact_HeroArtifact_C2S,
  PutDownHeroArtifactR_HeroArtifact_S2C,
  HeroArtifactInfoP_HeroArtifact_S2C,
  UpGradeHeroArtifact_HeroArtifact_C2S,
  UpGradeHeroArtifactR_HeroArtifact_S2C,
  UpSectionHeroArtifact_HeroArtifact_C2S,
  UpSectionHeroArtifactR_HeroArtifact_S2C,
  UpStarHeroArtifact_HeroArtifact_C2S,
  UpStarHeroArtifactR_HeroArtifact_S2C,
  HeroArtifactRollbackPreview_HeroArtifact_C2S,
  HeroArtifactRollbackPreviewR_HeroArtifact_S2C,
  HeroArtifactRollback_HeroArtifact_C2S,
  HeroArtifactRollbackR_HeroArtifact_S2C,
});
