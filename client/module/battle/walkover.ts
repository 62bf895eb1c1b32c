import { BattleModule } from '#client/module/battle/BattleModule';
import { EBattleResult_Battle_Enum } from '#client/proxy/proto/BattleProto';
import type { BattleVo } from '#client/rules/battle/BattleVo';

/** The share of its life that his team has left when nobody had a doubt. */
const UNHURT = 0.9;

/** He was so much stronger that there is nothing to see, in a mode in which one such fight follows the other. */
export function isWalkover({ battleType, result, teams: [own], entityResults }: BattleVo): boolean {
  if (!own || result !== EBattleResult_Battle_Enum.EBattleResultWin || !BattleModule.Ins.getConfig(battleType)?.hurries) return false;
  const before = own.entities.reduce((sum, { life }) => sum + life, 0);
  const ids = new Set(own.entities.map(({ entityId }) => entityId));
  const left = entityResults.reduce((sum, { entityId, life }) => sum + (ids.has(entityId) ? life : 0), 0);
  return left >= UNHURT * before;
}
