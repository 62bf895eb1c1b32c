import { defineModule } from '#client/extension/stream/defineModule';
import * as Proto from '#client/proxy/proto/LoginProto';

export const LoginDefine = defineModule(165, Proto);
