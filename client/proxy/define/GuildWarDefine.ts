import { defineModule } from '#client/extension/stream/defineModule';
import * as Proto from '#client/proxy/proto/GuildWarProto';

export const GuildWarDefine = defineModule(123, Proto);
