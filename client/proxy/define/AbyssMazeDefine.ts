import { defineModule } from '#client/extension/stream/defineModule';
import * as Proto from '#client/proxy/proto/AbyssMazeProto';

export const AbyssMazeDefine = defineModule(114, Proto);
