import { defineModule } from '#client/extension/stream/defineModule';
import * as Proto from '#client/proxy/proto/ChatProto';

export const ChatDefine = defineModule(10, Proto);
