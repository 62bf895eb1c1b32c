import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { BaseProxy } from '#client/extension/socket/BaseProxy';
import { HeroEquipModule } from '#client/module/heroEquip/HeroEquipModule';
import { EquipDefine } from '#client/proxy/define/EquipDefine';
import type * as Proto from '#client/proxy/proto/EquipProto';
import type { Equip_GameDef_S2C, SClientCost_GameDef_S2C } from '#client/proxy/proto/GameDefProto';

type Growth = { equips: Iterable<Equip_GameDef_S2C>; clientCost: SClientCost_GameDef_S2C };

/** What the heroes wear. The caller's first value hears when a piece has become better. */
@RefClass
export class EquipProxy extends BaseProxy(EquipDefine) {
  static get Ins() {
    return single(this);
  }

  GetEquipInfoRResponse({ equips }: Proto.GetEquipInfoR_Equip_S2C): void {
    HeroEquipModule.Ins.updateEquips(equips);
  }

  EquipUpGradeRResponse(reply: Proto.EquipUpGradeR_Equip_S2C, args: unknown[]): void {
    grow(reply, args);
  }

  EquipUpSectionRResponse(reply: Proto.EquipUpSectionR_Equip_S2C, args: unknown[]): void {
    grow(reply, args);
  }

  EquipOneKeyUpGradeRResponse(reply: Proto.EquipOneKeyUpGradeR_Equip_S2C, args: unknown[]): void {
    grow(reply, args);
  }

  EquipRollbackRResponse({ equips, clientReward }: Proto.EquipRollbackR_Equip_S2C): void {
    EntityDataParser.Ins.handleClientRewardAndCost(clientReward, null);
    HeroEquipModule.Ins.updateEquips(equips);
  }
}

function grow({ equips, clientCost }: Growth, [onGrown]: unknown[]): void {
  EntityDataParser.Ins.handleClientRewardAndCost(null, clientCost);
  HeroEquipModule.Ins.updateEquips(equips);
  if (typeof onGrown === 'function') onGrown();
}
