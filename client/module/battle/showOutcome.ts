import { serverTime } from '#client/core/manager/TimerManager';
import { agoText } from '#client/core/utils/durationText';
import type { GameLabel } from '#client/extension/display/GameLabel';
import { EBattleResult_Battle_Enum as Result } from '#client/proxy/proto/BattleProto';
import type { DuelRecord_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import type { Node } from '#engine/Node';

/** A duel of the past, the attacker at the left: whoever has won wears the crown, and the ground leans towards him. */
export function showOutcome({ result, time }: DuelRecord_GameDef_S2C, ground: Node, [left, right]: readonly [Node, Node], ago: GameLabel): void {
  left.active = result === Result.EBattleResultWin;
  right.active = result === Result.EBattleResultLose;
  ground.scaleX = left.active ? 1 : -1;
  ago.string = agoText(Math.max(1, serverTime() - time));
}
