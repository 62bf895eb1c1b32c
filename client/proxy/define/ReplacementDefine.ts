import { defineModule } from '#client/extension/stream/defineModule';
import * as Proto from '#client/proxy/proto/ReplacementProto';

export const ReplacementDefine = defineModule(144, Proto);
