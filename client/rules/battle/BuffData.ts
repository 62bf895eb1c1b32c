import type { SBattleRes_BattleDef_S2C } from '#client/proxy/proto/BattleDefProto';

/** A buff as the scene shows it on its fighter, made from the step that sets it. */
export class BuffData {
  readonly id: number;
  /** A `BuffLO` code. */
  readonly code: number;
  rounds: number;
  overlay: number;
  /** Its rounds don't run yet. */
  fresh = false;

  constructor({ buffId = 0, buffCode = 0, rounds = 0, overlay = 1 }: SBattleRes_BattleDef_S2C) {
    this.id = buffId;
    this.code = buffCode;
    this.rounds = rounds;
    this.overlay = overlay;
  }
}
