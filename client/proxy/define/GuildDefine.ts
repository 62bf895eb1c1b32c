import { defineModule } from '#client/extension/stream/defineModule';
import * as Proto from '#client/proxy/proto/GuildProto';

export const GuildDefine = defineModule(115, Proto);
