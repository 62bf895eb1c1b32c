import { FishingBoxUpgradeLO } from '#client/config/lo/FishingBoxUpgradeLO';
import type { StoredAttributes } from '#client/rules/hero';

/** What these fish add to the hero in front of a tank of that level. `breeder`: see `breederOf`. Nothing is rounded here. */
export function tankAttributes(level: number, fish: readonly StoredAttributes[], breeder: number): StoredAttributes {
  const bonus = FishingBoxUpgradeLO.get(level)?.attributeBonuses ?? 0;
  const sums: StoredAttributes = {};
  for (const attributes of fish) {
    for (const [type, value] of Object.entries(attributes)) {
      sums[Number(type)] = (sums[Number(type)] ?? 0) + (value + (value * bonus) / 10_000) * (1 + breeder / 10_000);
    }
  }
  return sums;
}

/** How many fish of a type a tank of that level holds. */
export function slotsOf(level: number, type: number): number {
  return FishingBoxUpgradeLO.get(level)?.fishCfg.find(([each]) => each === type)?.[1] ?? 0;
}
