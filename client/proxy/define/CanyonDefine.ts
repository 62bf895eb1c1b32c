import { defineModule } from '#client/extension/stream/defineModule';
import * as Proto from '#client/proxy/proto/CanyonProto';

export const CanyonDefine = defineModule(119, Proto);
