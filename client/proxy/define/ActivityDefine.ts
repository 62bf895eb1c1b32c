import { defineModule } from '#client/extension/stream/defineModule';
import * as Proto from '#client/proxy/proto/ActivityProto';

export const ActivityDefine = defineModule(101, Proto);
