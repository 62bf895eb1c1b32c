import type { MODULE_Common_Enum } from '#client/proxy/proto/CommonProto';
import type { DuelRecord_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import type { Player } from '#host/game/Player';
import type { Sent } from '#host/game/serverModule';
import { forgetBattle, rememberBattle } from '#host/module/battle/battles';

/** Fights that each player remembers of each arena. */
const MOST_KEPT = 100;

export type DuelRecord = Sent<DuelRecord_GameDef_S2C> & { battleUuid: string };

const keptBy = (player: Player, module: MODULE_Common_Enum) => player.collection<DuelRecord>(`duels/${module}`);

/** The newest last. */
export const duelsOf = (player: Player, module: MODULE_Common_Enum): readonly DuelRecord[] => keptBy(player, module).all;

/** Both sides remember a fight, and the battle itself lasts as long as one of them does. */
export function keepDuel(players: readonly Player[], module: MODULE_Common_Enum, record: DuelRecord): void {
  for (const player of players) {
    const kept = keptBy(player, module);
    kept.set(record.battleUuid, record);
    rememberBattle(player.game, record.battleUuid);
    for (const uuid of kept.ids.slice(0, -MOST_KEPT)) {
      kept.delete(uuid);
      forgetBattle(player.game, uuid);
    }
  }
}
