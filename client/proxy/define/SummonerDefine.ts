import { defineModule } from '#client/extension/stream/defineModule';
import * as Proto from '#client/proxy/proto/SummonerProto';

export const SummonerDefine = defineModule(149, Proto);
