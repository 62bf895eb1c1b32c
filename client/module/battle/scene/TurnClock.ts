import { BattleEntityType } from '#client/rules/battle/BattleClientDef';
import type { BattleEntityData } from '#client/rules/battle/BattleEntityData';

/** Lets the rounds of buffs run down on the screen as they do in the battle: with each turn of their bearer. */
export class TurnClock {
  /** Whose turn it is, 0 between two turns. */
  actor = 0;
  readonly #done = new Set<number>();

  /** What is laid on somebody in his own turn begins to run with the next. */
  noteBuff({ entityId, buffs }: BattleEntityData): void {
    const newest = buffs.at(-1);
    if (newest && entityId === this.actor) newest.fresh = true;
  }

  /** True when something has changed. */
  endTurn(entity: BattleEntityData): boolean {
    this.actor = 0;
    if (this.#done.has(entity.entityId)) return false;
    this.#done.add(entity.entityId);
    for (const buff of entity.buffs) {
      if (buff.fresh) buff.fresh = false;
      else if (buff.rounds > 1) buff.rounds--;
    }
    return entity.buffs.length > 0;
  }

  /** Who was held fast has had his turn all the same. Gives those whose buffs have changed. */
  endRound(entities: readonly BattleEntityData[]): BattleEntityData[] {
    const changed = entities.filter((entity) => entity.entityType === BattleEntityType.HERO && entity.active && !entity.isDead && this.endTurn(entity));
    this.#done.clear();
    return changed;
  }
}
