import { defineModule } from '#client/extension/stream/defineModule';
import * as Proto from '#client/proxy/proto/UnlockProto';

export const UnlockDefine = defineModule(155, Proto);
