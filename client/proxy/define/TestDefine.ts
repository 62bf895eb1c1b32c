import { defineModule } from '#client/extension/stream/defineModule';
import * as Proto from '#client/proxy/proto/TestProto';

export const TestDefine = defineModule(124, Proto);
