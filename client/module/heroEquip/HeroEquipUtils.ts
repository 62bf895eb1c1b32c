import type { EquipUpgradeCostsLO } from '#client/config/lo/EquipUpgradeCostsLO';
import type { EquipUpsectionCostsLO } from '#client/config/lo/EquipUpsectionCostsLO';
import type { RewardTriple } from '#client/config/RewardList';
import { affordableSteps } from '#client/core/entity/affordableSteps';
import { HeroEquipModule } from '#client/module/heroEquip/HeroEquipModule';
import {
  equipLevelCosts,
  equipLevelRow,
  equipMaxLevel,
  equipSectionCosts,
  equipSectionRow,
  equipSuitNum,
  isEquipSectionDue,
  type EquipGrowth,
} from '#client/rules/heroEquip';
import { LEVELS_OF_A_PRESS } from '#client/rules/heroGrowth';

/** What screens ask about equipment, by the rules that the host enforces. */
export class HeroEquipUtils {
  static getHeroSuitNum(heroUuid: string, sectionLevel: number): number {
    return equipSuitNum(HeroEquipModule.Ins.getHeroEquips(heroUuid), sectionLevel);
  }

  static getEquipSectionCostCfg(code: number, sectionLevel: number): EquipUpsectionCostsLO | null {
    return equipSectionRow(code, sectionLevel);
  }

  static getEquipLevelCostCfg(code: number, level: number): EquipUpgradeCostsLO | null {
    return equipLevelRow(code, level);
  }

  static getEquipLevelCfgCost(code: number, level: number): RewardTriple[] {
    return equipLevelRow(code, level)?.cost ?? [];
  }

  static isUpSectionLevel(equip: EquipGrowth): boolean {
    return isEquipSectionDue(equip);
  }

  static getUpSectionCost(code: number, sectionLevel: number): RewardTriple[] {
    return equipSectionCosts(code, sectionLevel);
  }

  static getMaxLevel(code: number, sectionLevel: number): number {
    return equipMaxLevel(code, sectionLevel);
  }

  /** The furthest that one press can lead. */
  static getMaxLevelWithMaster({ code, level, sectionLevel }: EquipGrowth): number {
    return Math.min(Math.max(level, 1) + LEVELS_OF_A_PRESS, equipMaxLevel(code, sectionLevel));
  }

  static getCanUpLevelAndCostInfo(code: number, level: number, cap: number): { upLevel: number; cost: RewardTriple[] } {
    const from = Math.max(level, 1);
    return affordableSteps(cap - from, (steps) => equipLevelCosts(code, from, from + steps));
  }
}
