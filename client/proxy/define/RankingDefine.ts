import { defineModule } from '#client/extension/stream/defineModule';
import * as Proto from '#client/proxy/proto/RankingProto';

export const RankingDefine = defineModule(111, Proto);
