import { EBattleResult_Battle_Enum as Result } from '#client/proxy/proto/BattleProto';
import type { MODULE_Common_Enum } from '#client/proxy/proto/CommonProto';
import type { Player } from '#host/game/Player';
import { duelsOf } from '#host/module/arena/records';
import { powerFor } from '#host/module/battleFormation/BattleFormation';

/** So many of his last fights count for how strong a player is, and each of them so much. */
const [MEMORY, STEP] = [6, 0.05];

/** What his team for a mode is worth there: its fight power, and more after he has won. So nobody wins, or loses, for long. */
export function provenPower(player: Player, module: MODULE_Common_Enum): number {
  const attacks = duelsOf(player, module).filter(({ attackBaseInfo }) => attackBaseInfo!.playerId === player.id).slice(-MEMORY);
  const lead = attacks.reduce((sum, { result }) => sum + (result === Result.EBattleResultWin ? 1 : -1), 0);
  return powerFor(player, module) * (1 + lead * STEP);
}
