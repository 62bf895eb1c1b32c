import { defineModule } from '#client/extension/stream/defineModule';
import * as Proto from '#client/proxy/proto/MiniGameProto';

export const MiniGameDefine = defineModule(88, Proto);
