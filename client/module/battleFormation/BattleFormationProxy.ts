import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { BaseProxy } from '#client/extension/socket/BaseProxy';
import { BattleFormationModule } from '#client/module/battleFormation/BattleFormationModule';
import { BattleFormationDefine } from '#client/proxy/define/BattleFormationDefine';
import type * as Proto from '#client/proxy/proto/BattleFormationProto';

/** The saved teams. A renamed one arrives as a push of its own. */
@RefClass
export class BattleFormationProxy extends BaseProxy(BattleFormationDefine) {
  static get Ins() {
    return single(this);
  }

  GetBattleFormationInfoRResponse({ teams, modules }: Proto.GetBattleFormationInfoR_BattleFormation_S2C): void {
    BattleFormationModule.Ins.initTeams(teams);
    BattleFormationModule.Ins.updateModuleInfo(modules);
  }

  ModifyBattleFormationTeamRResponse({ battleFormationInfo }: Proto.ModifyBattleFormationTeamR_BattleFormation_S2C): void {
    BattleFormationModule.Ins.updateTeamFormationInfo(battleFormationInfo);
  }

  BattleFormationInfoPPush({ battleFormationInfo }: Proto.BattleFormationInfoP_BattleFormation_S2C): void {
    BattleFormationModule.Ins.updateTeamFormationInfo(battleFormationInfo);
  }

  ChooseBattleFormationTeamRResponse({ modules }: Proto.ChooseBattleFormationTeamR_BattleFormation_S2C): void {
    BattleFormationModule.Ins.updateModuleInfo(modules);
  }

  PutHeroOnByOneKeyRResponse({ battleFormationInfo }: Proto.PutHeroOnByOneKeyR_BattleFormation_S2C): void {
    BattleFormationModule.Ins.updateTeamFormationInfo(battleFormationInfo);
  }

  ModuleInfoPPush({ modules }: Proto.ModuleInfoP_BattleFormation_S2C): void {
    BattleFormationModule.Ins.updateModuleInfo(modules);
  }
}
