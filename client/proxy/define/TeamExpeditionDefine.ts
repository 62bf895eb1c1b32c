import { defineModule } from '#client/extension/stream/defineModule';
import * as Proto from '#client/proxy/proto/TeamExpeditionProto';

export const TeamExpeditionDefine = defineModule(107, Proto);
