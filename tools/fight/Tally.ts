/*
 * Adds up the steps of many battles in one line per fighter and deed, and prints them as averages.
 * `add` takes one fought battle at a time; `table` comes after the last, with the number of
 * battles to divide by. The lines are kept between calls under the entity id, so all battles of
 * one tally must have the same fighters under the same ids.
 */
import { BuffLO } from '#client/config/lo/BuffLO';
import { BuffResLO } from '#client/config/lo/BuffResLO';
import { HeroLO } from '#client/config/lo/HeroLO';
import { SkillBaseLO } from '#client/config/lo/SkillBaseLO';
import { BattleResTypes, type SBattleRes_BattleDef_S2C } from '#client/proxy/proto/BattleDefProto';
import { CURE } from '#client/rules/battle/BattleAIReportHelper';
import type { BattleVo } from '#client/rules/battle/BattleVo';

type Line = { fighter: string; deed: string; times: number; hurt: number; cure: number };

/** Who did what with which skill, over many battles. */
export class Tally {
  readonly #lines = new Map<string, Line>();

  add({ teams, rounds }: BattleVo): void {
    const fighters = teams.flatMap(({ entities }) => [...entities]);
    const names = new Map(fighters.map(({ entityId, code }) => [entityId, HeroLO.get(code)!.name]));
    for (const step of rounds.flatMap(({ steps }) => [...steps])) {
      // Steps without a source belong to nobody, and the end of a buff or a defeat is no deed.
      if (!step.sourceId || step.type === BattleResTypes.BuffEnd || step.type === BattleResTypes.Beaten) continue;
      const line = this.#lineOf(step.sourceId, names.get(step.sourceId)!, deedOf(step));
      line.times++;
      // `status` holds flags: the cure bit alone decides which of the two sums the value joins.
      // `times` grows either way, even for a value of 0.
      if (step.status & CURE) line.cure += step.value;
      else line.hurt += step.value;
    }
  }

  /** Averages of one battle. */
  table(battles: number): string {
    // Small averages keep one decimal: 3470 over 1000 battles shows 3.5, but 152300 shows 152.
    const average = (sum: number): string => (sum / battles).toFixed(sum / battles < 10 ? 1 : 0).padStart(9);
    return ['     times   damage  healing', ...[...this.#lines.entries()].sort(([a], [b]) => (a < b ? -1 : 1)).map(
      ([, { fighter, deed, times, hurt, cure }]) => `${average(times)}${average(hurt)}${average(cure)}  ${fighter}：${deed}`,
    )].join('\n');
  }

  #lineOf(entityId: number, name: string, deed: string): Line {
    // The id keeps two fighters of the same hero apart, while skills of one name share a line.
    // `table` sorts by this key as text, so a fighter's deeds stand together, but id 10 comes
    // before id 2.
    const key = `${entityId} ${deed}`;
    let line = this.#lines.get(key);
    if (!line) this.#lines.set(key, line = { fighter: `${entityId} ${name}`, deed, times: 0, hurt: 0, cure: 0 });
    return line;
  }
}

function deedOf({ skillId, buffCode }: SBattleRes_BattleDef_S2C): string {
  if (skillId) return SkillBaseLO.get(skillId)!.name;
  return BuffResLO.get(BuffLO.get(buffCode ?? 0)?.type ?? 0)?.jumpName ?? '';
}
