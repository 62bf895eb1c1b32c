import type { RewardTriple } from '#client/config/RewardList';

/** One entry for each thing, in the order in which they first appear. */
export function addedUp(entries: readonly RewardTriple[]): RewardTriple[] {
  const sums = new Map<string, RewardTriple>();
  for (const [type, code, num] of entries) {
    const key = `${type}/${code}`;
    sums.set(key, [type, code, (sums.get(key)?.[2] ?? 0) + num]);
  }
  return [...sums.values()];
}
