import { defineModule } from '#client/extension/stream/defineModule';
import * as Proto from '#client/proxy/proto/ServerArenaProto';

export const ServerArenaDefine = defineModule(121, Proto);
