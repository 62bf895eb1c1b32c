import { defineModule } from '#client/extension/stream/defineModule';
import * as Proto from '#client/proxy/proto/TaskProto';

export const TaskDefine = defineModule(102, Proto);
