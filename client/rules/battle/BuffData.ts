import type { SBattleRes_BattleDef_S2C } from '#client/proxy/proto/BattleDefProto';

/** A buff as the scene shows it on its fighter. */
export class BuffData {
  id = 0;
  /** A `BuffLO` code. */
  code = 0;
  rounds = 0;
  overlay = 1;

  constructor(step: SBattleRes_BattleDef_S2C) {
    this.id = step.buffId ?? 0;
  }
}
