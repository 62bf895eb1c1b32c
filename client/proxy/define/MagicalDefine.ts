import { defineModule } from '#client/extension/stream/defineModule';
import * as Proto from '#client/proxy/proto/MagicalProto';

export const MagicalDefine = defineModule(113, Proto);
