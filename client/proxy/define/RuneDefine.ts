import { defineModule } from '#client/extension/stream/defineModule';
import {
  CombineRune_Rune_C2S, CombineRuneR_Rune_S2C, GetRuneInfo_Rune_C2S, GetRuneInfoR_Rune_S2C, HeroRunes_Rune_S2C,
  PutDownRune_Rune_C2S, PutDownRuneR_Rune_S2C, PutOnRune_Rune_C2S, PutOnRuneR_Rune_S2C, RuneInfoP_Rune_S2C,
  RuneInSlot_Rune_S2C,
} from '#client/proxy/proto/RuneProto';

export const RuneDefine = defineModule(116, {
  GetRuneInfo_Rune_C2S,
  GetRuneInfoR_Rune_S2C,
  PutOnRune_Rune_C2S,
  PutOnRuneR_Rune_S2C,
  PutDownRune_Rune_C2S,
  PutDownRuneR_Rune_S2C,
  RuneInfoP_Rune_S2C,
  CombineRune_Rune_C2S,
  CombineRuneR_Rune_S2C,
  HeroRunes_Rune_S2C,
  RuneInSlot_Rune_S2C,
});
