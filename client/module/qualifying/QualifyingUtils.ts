import { QualifyingLevelLO } from '#client/config/lo/QualifyingLevelLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import type { QualifyingStage } from '#client/module/qualifying/QualifyingEnum';

@RefClass
export class QualifyingUtils {
  static qualifyingLevel2StageMap: Map<number, QualifyingStage> | null = null;
  /** How many stars the tier of a level has. */
  static qualifyingLevelMaxStarMap: Map<number, number> | null = null;
  private static _maxCfgLevel = -1;

  static getLevelName(level: number): string {
    return QualifyingLevelLO.get(level)?.name ?? '';
  }

  static getStage(level: number): QualifyingStage {
    this.qualifyingLevel2StageMap ??= new Map(rows().map((row) => [row.level, row.stage]));
    return this.qualifyingLevel2StageMap.get(level) ?? 1;
  }

  static getMaxStar(level: number): number {
    if (!this.qualifyingLevelMaxStarMap) {
      const most = new Map<string, number>();
      for (const { name, star } of rows()) most.set(name, Math.max(most.get(name) ?? 0, star));
      this.qualifyingLevelMaxStarMap = new Map(rows().map((row) => [row.level, most.get(row.name)!]));
    }
    return this.qualifyingLevelMaxStarMap.get(level) ?? 0;
  }

  static getMaxLevel(): number {
    if (this._maxCfgLevel < 0) this._maxCfgLevel = Math.max(...rows().map(({ level }) => level));
    return this._maxCfgLevel;
  }

  /** The configuration is another one. */
  static clearCache(): void {
    this.qualifyingLevel2StageMap = this.qualifyingLevelMaxStarMap = null;
  }
}

const rows = (): readonly QualifyingLevelLO[] => QualifyingLevelLO.store.getValues() as readonly QualifyingLevelLO[];
