import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { BaseProxy } from '#client/extension/socket/BaseProxy';
import { BattleMgr } from '#client/module/battle/BattleMgr';
import { BattleDefine } from '#client/proxy/define/BattleDefine';
import type { SBattleInfoP_Battle_S2C, SBattleResultP_Battle_S2C } from '#client/proxy/proto/BattleProto';
import { readBattle } from '#client/rules/battle/record';

/** Battles come as the answer to requests of the modes. */
@RefClass
export class BattleProxy extends BaseProxy(BattleDefine) {
  static get Ins() {
    return single(this);
  }

  SBattleInfoPPush({ battle }: SBattleInfoP_Battle_S2C): void {
    BattleMgr.Ins.receive(readBattle(battle));
  }

  SBattleResultPPush({ battle }: SBattleResultP_Battle_S2C): void {
    BattleMgr.Ins.receive(readBattle(battle));
  }
}
