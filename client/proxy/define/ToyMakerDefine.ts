import { defineModule } from '#client/extension/stream/defineModule';
import * as Proto from '#client/proxy/proto/ToyMakerProto';

export const ToyMakerDefine = defineModule(129, Proto);
