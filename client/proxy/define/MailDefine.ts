import { defineModule } from '#client/extension/stream/defineModule';
import * as Proto from '#client/proxy/proto/MailProto';

export const MailDefine = defineModule(109, Proto);
