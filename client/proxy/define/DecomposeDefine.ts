import { defineModule } from '#client/extension/stream/defineModule';
import {
  Decompose_Decompose_C2S, DecomposePreview_Decompose_C2S, DecomposePreviewR_Decompose_S2C, DecomposeR_Decompose_S2C,
} from '#client/proxy/proto/DecomposeProto';

export const DecomposeDefine = defineModule(139, {
  DecomposePreview_Decompose_C2S,
  DecomposePreviewR_Decompose_S2C,
  Decompose_Decompose_C2S,
  DecomposeR_Decompose_S2C,
});
