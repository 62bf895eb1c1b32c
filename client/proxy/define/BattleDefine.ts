import { defineModule } from '#client/extension/stream/defineModule';
import * as Proto from '#client/proxy/proto/BattleProto';

export const BattleDefine = defineModule(118, Proto);
