import { CrystalTowerLO } from '#client/config/lo/CrystalTowerLO';
import { CrystalTowerTargetLO } from '#client/config/lo/CrystalTowerTargetLO';

/** So many crystals sing at once. */
export const CHOIR = 10;

/** The target that the points go towards. After the last one they begin anew. */
export function targetAfter(targeted: Iterable<number> | null | undefined): CrystalTowerTargetLO {
  return CrystalTowerTargetLO.get(Math.max(0, ...(targeted ?? [])) + 1) ?? CrystalTowerTargetLO.get(1)!;
}

/** The row of a crystal, by the code of its item. */
export const crystalOf = (item: number): CrystalTowerLO | null => CrystalTowerLO.store.getValues().find(({ costs }) => costs.triples[0]?.[1] === item) ?? null;
