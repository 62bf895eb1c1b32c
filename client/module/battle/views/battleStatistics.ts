/*
 * Turns a team and the results of a battle into rows for the statistics, joined by entityId. The
 * maxima are the same in each row, so a row can be drawn to scale without its neighbours.
 */
import type { BattleEntityResultVo, BattleTeamVo } from '#client/rules/battle/BattleVo';

/** A row of the statistics: a fighter, his totals, and the largest ones of his side. */
export type BattleStatisticsItemVo = {
  index: number;
  entityId: number;
  /** 0 for the summoner. */
  heroCode: number;
  heroLevel: number;
  dermaCode: number;
  totalHurt: number;
  totalCure: number;
  totalInjury: number;
  maxHurt: number;
  maxCure: number;
  maxInjury: number;
};

/**
 * Stands in when the summoner's dermaCode is 0.
 */
const USUAL_SUMMONER = 10001;

export function statisticsOf({ entities, destiny }: BattleTeamVo, results: readonly BattleEntityResultVo[]): BattleStatisticsItemVo[] {
  const fighters = entities.map(({ entityId, code, level, dermaCode }, index) => ({ index, entityId, heroCode: code, heroLevel: level, dermaCode }));
  if (destiny) {
    const { entityId, level, dermaCode } = destiny;
    fighters.push({ index: entities.length, entityId, heroCode: 0, heroLevel: level, dermaCode: dermaCode || USUAL_SUMMONER });
  }
  const rows = fighters.map((fighter) => {
    // A fighter without a result keeps his row, with zeros.
    const { totalHurt = 0, totalCure = 0, totalInjury = 0 } = results.find(({ entityId }) => entityId === fighter.entityId) ?? {};
    return { ...fighter, totalHurt, totalCure, totalInjury };
  });
  // The 0 keeps the maximum of an empty side from becoming -Infinity.
  const largest = (total: 'totalHurt' | 'totalCure' | 'totalInjury'): number => Math.max(0, ...rows.map((row) => row[total]));
  const maxima = { maxHurt: largest('totalHurt'), maxCure: largest('totalCure'), maxInjury: largest('totalInjury') };
  // Sorting by entityId leaves index as it was, the place within the team.
  return rows.map((row) => ({ ...row, ...maxima })).sort((a, b) => a.entityId - b.entityId);
}
