import { defineModule } from '#client/extension/stream/defineModule';
import * as Proto from '#client/proxy/proto/HeroProto';

export const HeroDefine = defineModule(112, Proto);
