import { defineModule } from '#client/extension/stream/defineModule';
import * as Proto from '#client/proxy/proto/SummonerDermaProto';

export const SummonerDermaDefine = defineModule(140, Proto);
