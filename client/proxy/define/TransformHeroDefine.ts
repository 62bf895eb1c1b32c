import { defineModule } from '#client/extension/stream/defineModule';
import * as Proto from '#client/proxy/proto/TransformHeroProto';

export const TransformHeroDefine = defineModule(126, Proto);
