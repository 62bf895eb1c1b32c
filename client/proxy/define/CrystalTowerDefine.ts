import { defineModule } from '#client/extension/stream/defineModule';
import * as Proto from '#client/proxy/proto/CrystalTowerProto';

export const CrystalTowerDefine = defineModule(159, Proto);
