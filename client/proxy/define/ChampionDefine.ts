import { defineModule } from '#client/extension/stream/defineModule';
import * as Proto from '#client/proxy/proto/ChampionProto';

export const ChampionDefine = defineModule(130, Proto);
