import { defineModule } from '#client/extension/stream/defineModule';
import {
  SBattle_BattleDef_S2C, SBattleEntity_BattleDef_S2C, SBattleEntityResult_BattleDef_S2C, SBattleRes_BattleDef_S2C,
  SBattleRound_BattleDef_S2C, SBattleTeam_BattleDef_S2C,
} from '#client/proxy/proto/BattleDefProto';

export const BattleDefDefine = defineModule(167, {
  SBattleRes_BattleDef_S2C,
  SBattleRound_BattleDef_S2C,
  SBattleEntity_BattleDef_S2C,
  SBattleTeam_BattleDef_S2C,
  SBattleEntityResult_BattleDef_S2C,
  SBattle_BattleDef_S2C,
});
