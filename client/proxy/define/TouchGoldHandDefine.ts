import { defineModule } from '#client/extension/stream/defineModule';
import * as Proto from '#client/proxy/proto/TouchGoldHandProto';

export const TouchGoldHandDefine = defineModule(152, Proto);
