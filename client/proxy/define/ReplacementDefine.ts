import { defineModule } from '#client/extension/stream/defineModule';
import { ReplaceHeroChip_Replacement_C2S, ReplaceHeroChipR_Replacement_S2C } from '#client/proxy/proto/ReplacementProto';

export const ReplacementDefine = defineModule(144, { ReplaceHeroChip_Replacement_C2S, ReplaceHeroChipR_Replacement_S2C });
