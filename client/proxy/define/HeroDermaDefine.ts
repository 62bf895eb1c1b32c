import { defineModule } from '#client/extension/stream/defineModule';
import * as Proto from '#client/proxy/proto/HeroDermaProto';

export const HeroDermaDefine = defineModule(137, Proto);
