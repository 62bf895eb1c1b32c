import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { LanguageType } from '#client/core/zone/LanguageType';
import { named } from '#client/extension/basecore/RefDecorator';
import { RandomUtils } from '#client/extension/utils/RandomUtils';

const CHINESE: unknown[] = [undefined, LanguageType.Chinese, LanguageType.ChineseTraditional];

export class MathUtils {
  /** The numeral as one says it in "第十二天": without the one before the ten. Other languages write digits there. */
  static formatNumToCharacter(num: number): string {
    if (!CHINESE.includes(named('SettingModule')?.language)) return String(num);
    const text = NumberFormatUtils.formatToCNNum(num) ?? String(num);
    return num >= 10 && num < 20 ? text.slice(NumberFormatUtils.formatToCNNum(1)!.length) : text;
  }

  static getRandomInt(min: number, max: number): number {
    return RandomUtils.getRandomInt(min, max);
  }
}
