import { defineModule } from '#client/extension/stream/defineModule';
import * as Proto from '#client/proxy/proto/DailyFortressProto';

export const DailyFortressDefine = defineModule(128, Proto);
