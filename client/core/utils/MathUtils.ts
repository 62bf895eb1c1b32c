import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RandomUtils } from '#client/extension/utils/RandomUtils';

export class MathUtils {
  /** The numeral as one says it in "第十二天": without the one before the ten. */
  static formatNumToCharacter(num: number): string {
    const text = NumberFormatUtils.formatToCNNum(num) ?? String(num);
    return num >= 10 && num < 20 ? text.slice(NumberFormatUtils.formatToCNNum(1)!.length) : text;
  }

  static getRandomInt(min: number, max: number): number {
    return RandomUtils.getRandomInt(min, max);
  }
}
