import { defineModule } from '#client/extension/stream/defineModule';
import * as Proto from '#client/proxy/proto/BattleDefProto';

export const BattleDefDefine = defineModule(167, Proto);
