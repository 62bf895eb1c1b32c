import { defineModule } from '#client/extension/stream/defineModule';
import * as Proto from '#client/proxy/proto/RuneProto';

export const RuneDefine = defineModule(116, Proto);
