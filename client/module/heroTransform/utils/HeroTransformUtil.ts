import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import { nextTransform, STEPS_OF_A_STAGE, transformStages } from '#client/rules/heroTransform';

/** How the stages of a hero's transform are called. */
@RefClass
export class HeroTransformUtil {
  static readonly sectionNames = ['头部改造', '躯干改造', '肢体改造', '尾部改造', '基因改造', '改造完成'];
  static readonly sectionNumerals = ['未改造', 'Ⅰ', 'Ⅱ', 'Ⅲ', 'Ⅳ', 'Ⅴ'];

  /** The completed stages. */
  static getTransformSectionByLevel(transformLevel: number): number {
    return transformStages(transformLevel);
  }

  /** "阶段Ⅱ：(3/5)"; null when the hero is done. */
  static progressOf(transformLevel: number): string | null {
    if (!nextTransform(transformLevel)) return null;
    const numeral = this.sectionNumerals[transformStages(transformLevel) + 1]!;
    return i18n`阶段${numeral}：(${transformLevel % STEPS_OF_A_STAGE}/${STEPS_OF_A_STAGE - 1})`;
  }
}
