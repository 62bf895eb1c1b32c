import { defineModule } from '#client/extension/stream/defineModule';
import {
  EquipOneKeyUpGrade_Equip_C2S, EquipOneKeyUpGradeR_Equip_S2C, EquipRollback_Equip_C2S, EquipRollbackR_Equip_S2C,
  EquipUpGrade_Equip_C2S, EquipUpGradeR_Equip_S2C, EquipUpSection_Equip_C2S, EquipUpSectionR_Equip_S2C,
  GetEquipInfo_Equip_C2S, GetEquipInfoR_Equip_S2C,
} from '#client/proxy/proto/EquipProto';

export const EquipDefine = defineModule(125, {
  GetEquipInfo_Equip_C2S,
  GetEquipInfoR_Equip_S2C,
  EquipUpGrade_Equip_C2S,
  EquipUpGradeR_Equip_S2C,
  EquipUpSection_Equip_C2S,
  EquipUpSectionR_Equip_S2C,
  EquipOneKeyUpGrade_Equip_C2S,
  EquipOneKeyUpGradeR_Equip_S2C,
  EquipRollback_Equip_C2S,
  EquipRollbackR_Equip_S2C,
});
