import { defineModule } from '#client/extension/stream/defineModule';
import * as Proto from '#client/proxy/proto/FriendProto';

export const FriendDefine = defineModule(103, Proto);
