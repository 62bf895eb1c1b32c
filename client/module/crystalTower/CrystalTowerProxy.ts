import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { BaseProxy } from '#client/extension/socket/BaseProxy';
import { CrystalTowerModule } from '#client/module/crystalTower/CrystalTowerModule';
import { CrystalTowerDefine } from '#client/proxy/define/CrystalTowerDefine';
import type * as Proto from '#client/proxy/proto/CrystalTowerProto';

/** The targets of the crystal tower. */
@RefClass
export class CrystalTowerProxy extends BaseProxy(CrystalTowerDefine) {
  static get Ins() {
    return single(this);
  }

  GetCrystalTowerInfoRResponse({ info }: Proto.GetCrystalTowerInfoR_CrystalTower_S2C): void {
    CrystalTowerModule.Ins.updateInfo(info);
  }

  ClaimTargetRResponse({ info, clientReward, clientCost }: Proto.ClaimTargetR_CrystalTower_S2C): void {
    // The points that a target takes are no price.
    EntityDataParser.Ins.handleClientRewardAndCost(clientReward, clientCost, true, null, { waits: false });
    CrystalTowerModule.Ins.updateInfo(info);
  }
}
