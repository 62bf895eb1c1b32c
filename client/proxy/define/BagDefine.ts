import { defineModule } from '#client/extension/stream/defineModule';
import * as Proto from '#client/proxy/proto/BagProto';

export const BagDefine = defineModule(154, Proto);
