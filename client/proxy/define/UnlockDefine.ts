import { defineModule } from '#client/extension/stream/defineModule';
import { UnlockInfo_Unlock_S2C, UnlockRewardInfoP_Unlock_S2C } from '#client/proxy/proto/UnlockProto';

export const UnlockDefine = defineModule(155, { UnlockInfo_Unlock_S2C, UnlockRewardInfoP_Unlock_S2C });
