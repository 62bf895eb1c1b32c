import type { Needs } from '#client/extension/ui/Needs';
import { BattleMgr } from '#client/module/battle/BattleMgr';
import { BattleModule, BattleModuleEventType } from '#client/module/battle/BattleModule';
import type { EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';

/**
 * Draws at once, or after the battle of this type that goes on: the host has fought it already, and what it has changed
 * would tell the player how it ends.
 */
export function onceSeen(needs: Needs, type: EBattleType_Battle_Enum, draw: () => void): () => void {
  needs.listen(BattleModule.Ins, BattleModuleEventType.BattleViewClose, (_event, [{ battleType }]) => void (battleType === type && draw()));
  return () => void (BattleMgr.Ins.isBusy(type) || draw());
}
