import { defineModule } from '#client/extension/stream/defineModule';
import * as Proto from '#client/proxy/proto/LoginGameProto';

export const LoginGameDefine = defineModule(2, Proto);
