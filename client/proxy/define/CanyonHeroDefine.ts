import { defineModule } from '#client/extension/stream/defineModule';
import * as Proto from '#client/proxy/proto/CanyonHeroProto';

export const CanyonHeroDefine = defineModule(160, Proto);
