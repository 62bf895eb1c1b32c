import type { EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import type { MODULE_Common_Enum } from '#client/proxy/proto/CommonProto';
import type { Player } from '#host/game/Player';
import type { Board } from '#host/store/Board';

/** Where somebody stands who takes part. */
export type Standing = { power: number; score: number };

/** An arena: who meets there, and what a fight is about. */
export interface Contest {
  /** Teams are chosen for it, and defend, too. */
  readonly module: MODULE_Common_Enum;
  readonly battleType: EBattleType_Battle_Enum;
  /** The scores of all whom the player may meet. */
  board(player: Player): Board;
}
