import { defineModule } from '#client/extension/stream/defineModule';
import {
  Desubscribe_SubscribeMsg_S2C, DesubscribeR_SubscribeMsg_S2C, Subscribe_SubscribeMsg_S2C, SubscribeInfo_SubscribeMsg_S2C,
  SubscribeInfoR_SubscribeMsg_S2C, SubscribeR_SubscribeMsg_S2C,
} from '#client/proxy/proto/SubscribeMsgProto';

export const SubscribeMsgDefine = defineModule(87, {
  SubscribeInfo_SubscribeMsg_S2C,
  SubscribeInfoR_SubscribeMsg_S2C,
  Subscribe_SubscribeMsg_S2C,
  SubscribeR_SubscribeMsg_S2C,
  Desubscribe_SubscribeMsg_S2C,
  DesubscribeR_SubscribeMsg_S2C,
});
