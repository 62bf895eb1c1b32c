import { defineModule } from '#client/extension/stream/defineModule';
import * as Proto from '#client/proxy/proto/HeroArtifactProto';

export const HeroArtifactDefine = defineModule(105, Proto);
