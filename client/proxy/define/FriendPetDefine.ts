import { defineModule } from '#client/extension/stream/defineModule';
import * as Proto from '#client/proxy/proto/FriendPetProto';

export const FriendPetDefine = defineModule(141, Proto);
