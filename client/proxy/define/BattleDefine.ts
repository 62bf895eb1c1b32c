import { defineModule } from '#client/extension/stream/defineModule';
import {
  BattlePlayBack_Battle_C2S, BattlePlayBackR_Battle_S2C, SBattleInfoP_Battle_S2C, SBattleResultP_Battle_S2C,
} from '#client/proxy/proto/BattleProto';

export const BattleDefine = defineModule(118, {
  BattlePlayBack_Battle_C2S,
  BattlePlayBackR_Battle_S2C,
  SBattleInfoP_Battle_S2C,
  SBattleResultP_Battle_S2C,
});
