import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import { Dictionary } from '#client/extension/basecore/Dictionary';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { BaseProxy } from '#client/extension/socket/BaseProxy';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { FishTankModule, type Tanks, type TankVo } from '#client/module/fishTank/FishTankModule';
import { FishTankDefine } from '#client/proxy/define/FishTankDefine';
import type * as Proto from '#client/proxy/proto/FishTankProto';

/** Who swims in the heroes' tanks. */
@RefClass
export class FishTankProxy extends BaseProxy(FishTankDefine) {
  static get Ins() {
    return single(this);
  }

  GetFishTankClientInfoRResponse({ fishTankClientInfo }: Proto.GetFishTankClientInfoR_FishTank_S2C): void {
    FishTankModule.Ins.fishTankClientInfo = tanksOf(fishTankClientInfo);
  }

  PutInFishTankRResponse({ fishTankClientInfo }: Proto.PutInFishTankR_FishTank_S2C): void {
    FishTankModule.Ins.updateFishTankClientInfo(tanksOf(fishTankClientInfo));
  }

  TakeOutFishTankRResponse({ fishTankClientInfo }: Proto.TakeOutFishTankR_FishTank_S2C): void {
    FishTankModule.Ins.updateFishTankClientInfo(tanksOf(fishTankClientInfo));
    PopMgr.Ins.show(i18n('卸下成功'));
  }

  FishTankUpGradeRResponse({ fishTankClientInfo, clientCost, level }: Proto.FishTankUpGradeR_FishTank_S2C): void {
    EntityDataParser.Ins.handleClientRewardAndCost(null, clientCost);
    FishTankModule.Ins.updateFishTankClientInfo(tanksOf(fishTankClientInfo));
    openView('FishTankUpgradeResultView', UILayerType.View, { level });
  }
}

function tanksOf(records: Iterable<Proto.FishTank_FishTank_S2C>): Tanks {
  const tanks: Tanks = new Dictionary();
  for (const { heroUuid, level, fishInfos } of records) {
    const tank: TankVo = { level, fishInfos: new Dictionary() };
    for (const { type, fishInfo } of fishInfos) tank.fishInfos.setValue(type, { fishInfo: [...fishInfo] });
    tanks.setValue(heroUuid, tank);
  }
  return tanks;
}
