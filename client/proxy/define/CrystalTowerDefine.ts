import { defineModule } from '#client/extension/stream/defineModule';
import {
  ClaimTarget_CrystalTower_C2S, ClaimTargetR_CrystalTower_S2C, CrystalTowerInfo_CrystalTower_S2C, GetCrystalTowerInfo_CrystalTower_C2S,
  GetCrystalTowerInfoR_CrystalTower_S2C,
} from '#client/proxy/proto/CrystalTowerProto';

export const CrystalTowerDefine = defineModule(159, {
  CrystalTowerInfo_CrystalTower_S2C,
  GetCrystalTowerInfo_CrystalTower_C2S,
  GetCrystalTowerInfoR_CrystalTower_S2C,
  ClaimTarget_CrystalTower_C2S,
  ClaimTargetR_CrystalTower_S2C,
});
