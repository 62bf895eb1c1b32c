import { defineModule } from '#client/extension/stream/defineModule';
import * as Proto from '#client/proxy/proto/HangUpSystemProto';

export const HangUpSystemDefine = defineModule(110, Proto);
