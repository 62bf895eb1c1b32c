import type { BuffLO } from '#client/config/lo/BuffLO';
import type { BuffKind } from '#client/rules/battle/BuffKind';
import type { Fighter } from '#client/rules/battle/Fighter';

/** A buff that lies on a combatant. */
export class BattleAIBuffData {
  /** How often it lies there. */
  overlay = 1;
  /** Rounds left; a buff without rounds lasts for the whole battle. */
  rounds: number;
  /** What it still has to give or to absorb; its kind says of what. */
  amount = 0;
  /** Used up: ends as soon as the step at work is told. */
  spent = false;
  /** Laid on by its bearer in the action that still runs. */
  fresh = false;

  constructor(
    readonly id: number,
    readonly row: BuffLO,
    readonly kind: BuffKind,
    readonly bearer: Fighter,
    public caster: Fighter,
  ) {
    this.rounds = row.rounds;
  }

  /** The share that the table gives, for each time it lies on its bearer. */
  get share(): number {
    return (this.row.value * this.overlay) / 1000;
  }
}
