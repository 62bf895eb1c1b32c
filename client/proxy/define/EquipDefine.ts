import { defineModule } from '#client/extension/stream/defineModule';
import * as Proto from '#client/proxy/proto/EquipProto';

export const EquipDefine = defineModule(125, Proto);
