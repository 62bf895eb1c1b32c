import { defineModule } from '#client/extension/stream/defineModule';
import * as Proto from '#client/proxy/proto/GuildSkillProto';

export const GuildSkillDefine = defineModule(147, Proto);
