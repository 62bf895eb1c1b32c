import { defineModule } from '#client/extension/stream/defineModule';
import * as Proto from '#client/proxy/proto/SubscribeMsgProto';

export const SubscribeMsgDefine = defineModule(87, Proto);
