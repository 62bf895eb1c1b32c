import { FishHandbookLO } from '#client/config/lo/FishHandbookLO';
import { HeroArtifactSectionLO } from '#client/config/lo/HeroArtifactSectionLO';
import type { RewardTriple } from '#client/config/RewardList';
import type { TableClass } from '#client/config/Table';

/** Text columns may hold JSON; anything else comes back as it is. */
export function parsed(value: unknown): unknown {
  return typeof value === 'string' && /^[[{]/.test(value) ? JSON.parse(value) : value;
}

/** Columns that hold [type, code, count], perhaps with more behind it. */
export const COSTS = /cost/i;
export const REWARDS = /reward|gift|goods$|drops|pool$/i;

/** These cost toys of a colour or reward with attributes, not with single things. */
export const WITHOUT_THINGS: ReadonlySet<TableClass> = new Set([HeroArtifactSectionLO, FishHandbookLO]);

/** All that a cell names as [type, code, count], however deep it lies. */
export function thingsIn(value: unknown): RewardTriple[] {
  const cell = parsed(value);
  if (!Array.isArray(cell)) return [];
  return typeof cell[0] === 'number' ? [cell as unknown as RewardTriple] : cell.flatMap(thingsIn);
}
