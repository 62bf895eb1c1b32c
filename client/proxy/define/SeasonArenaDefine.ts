import { defineModule } from '#client/extension/stream/defineModule';
import * as Proto from '#client/proxy/proto/SeasonArenaProto';

export const SeasonArenaDefine = defineModule(145, Proto);
