import { defineModule } from '#client/extension/stream/defineModule';
import * as Proto from '#client/proxy/proto/PlayerInfoProto';

export const PlayerInfoDefine = defineModule(5, Proto);
