import { defineModule } from '#client/extension/stream/defineModule';
import * as Proto from '#client/proxy/proto/GameDefProto';

export const GameDefDefine = defineModule(166, Proto);
