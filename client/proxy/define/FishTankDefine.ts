import { defineModule } from '#client/extension/stream/defineModule';
import * as Proto from '#client/proxy/proto/FishTankProto';

export const FishTankDefine = defineModule(138, Proto);
