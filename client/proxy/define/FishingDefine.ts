import { defineModule } from '#client/extension/stream/defineModule';
import * as Proto from '#client/proxy/proto/FishingProto';

export const FishingDefine = defineModule(120, Proto);
