import type { HeroArtifactSectionLO } from '#client/config/lo/HeroArtifactSectionLO';
import type { HeroArtifactUpgradeLO } from '#client/config/lo/HeroArtifactUpgradeLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { HeroArtifactModule } from '#client/module/heroArtifact/HeroArtifactModule';
import { isFood, nextBreakThrough, toySection, toyUpgrade, type ToyGrowth } from '#client/rules/heroArtifact';

/** Where a toy stands on its way through the workshop. */
@RefClass
export class ToyTransformUtil {
  /** By the break-throughs behind it. */
  static readonly sectionNames = ['模拟阶段', '实验阶段', '调试阶段', '测试阶段', '成品阶段', '改造完成'];

  static _getUpGradeConfig({ code, level }: ToyGrowth, next: boolean): HeroArtifactUpgradeLO | null {
    return toyUpgrade(code, next ? level + 1 : level);
  }

  static _getUpSectionConfig(toy: ToyGrowth, next: boolean): HeroArtifactSectionLO | null {
    return next ? nextBreakThrough(toy) : toySection(toy.code, toy.sectionLevel);
  }

  /** What comes after a section: its price, and the level up to which a toy then gets. */
  static getToySecCfg(code: number, id: number): HeroArtifactSectionLO | null {
    return toySection(code, id + 1);
  }

  /** The player owns toys that the next break-through takes. */
  static checkHaveBreakCostToy(toy: ToyGrowth): boolean {
    const step = nextBreakThrough(toy);
    return step !== null && HeroArtifactModule.Ins.spareToys.some((other) => isFood(other.code, step));
  }
}
