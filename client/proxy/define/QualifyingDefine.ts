import { defineModule } from '#client/extension/stream/defineModule';
import * as Proto from '#client/proxy/proto/QualifyingProto';

export const QualifyingDefine = defineModule(132, Proto);
