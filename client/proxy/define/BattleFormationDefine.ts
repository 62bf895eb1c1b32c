import { defineModule } from '#client/extension/stream/defineModule';
import * as Proto from '#client/proxy/proto/BattleFormationProto';

export const BattleFormationDefine = defineModule(77, Proto);
