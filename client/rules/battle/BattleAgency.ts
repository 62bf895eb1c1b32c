import type { BattleResVo } from '#client/rules/battle/BattleResVo';

/** Who plays the battle on a screen. */
export interface BattleAgency {
  /** A tap's result, played at once. */
  pushBattleCmdRes(result: BattleResVo): void;
  /** A result of a skill, and one that buffs cause beside the skills. They wait for `executeRes`. */
  pushBattleRes(result: BattleResVo): void;
  pushSyncBattleRes(result: BattleResVo): void;
  executeRes(): void;
  /** The battle doesn't go on before the results were played. */
  waitClient(): void;
  startOneRound(round: number): void;
  endEndRound(round: number): void;
  /** Somebody has won; the last results may still be playing. */
  battleEnd(): void;
}
