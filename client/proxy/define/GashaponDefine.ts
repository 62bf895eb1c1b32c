import { defineModule } from '#client/extension/stream/defineModule';
import * as Proto from '#client/proxy/proto/GashaponProto';

export const GashaponDefine = defineModule(136, Proto);
