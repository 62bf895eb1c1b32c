import { defineModule } from '#client/extension/stream/defineModule';
import * as Proto from '#client/proxy/proto/DecomposeProto';

export const DecomposeDefine = defineModule(139, Proto);
