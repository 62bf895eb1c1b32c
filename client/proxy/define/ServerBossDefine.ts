import { defineModule } from '#client/extension/stream/defineModule';
import * as Proto from '#client/proxy/proto/ServerBossProto';

export const ServerBossDefine = defineModule(157, Proto);
