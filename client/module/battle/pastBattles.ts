import { List } from '#client/extension/basecore/List';
import { BattleCustomParamsVo } from '#client/module/battle/BattleCustomParamsVo';
import { BattleModule } from '#client/module/battle/BattleModule';
import { BattleProxy } from '#client/module/battle/BattleProxy';
import type { EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';

/** Asks for a battle of the past: to watch it, or only to read who did how much. `battleType`: the mode that fought it. */
export function recallBattle(uuid: string, battleType: EBattleType_Battle_Enum, { statistics = false } = {}): void {
  const params = Object.assign(new BattleCustomParamsVo(), { battleType, isForStatistics: statistics });
  const clientKey = BattleModule.Ins.cacheCustomParams(params);
  BattleProxy.Ins.BattlePlayBackRequest({ uuids: List.fromValues([uuid]), clientKey });
}
