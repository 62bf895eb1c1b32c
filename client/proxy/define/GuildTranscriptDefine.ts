import { defineModule } from '#client/extension/stream/defineModule';
import * as Proto from '#client/proxy/proto/GuildTranscriptProto';

export const GuildTranscriptDefine = defineModule(106, Proto);
