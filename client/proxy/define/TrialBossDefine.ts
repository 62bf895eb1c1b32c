import { defineModule } from '#client/extension/stream/defineModule';
import * as Proto from '#client/proxy/proto/TrialBossProto';

export const TrialBossDefine = defineModule(131, Proto);
