import { defineModule } from '#client/extension/stream/defineModule';
import * as Proto from '#client/proxy/proto/AbyssMazeHeroProto';

export const AbyssMazeHeroDefine = defineModule(151, Proto);
