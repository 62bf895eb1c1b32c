/*
 * Turns numbers into label texts, in two ways. The short styles let shorten pick a unit and cut
 * the decimals, then join the parts or copy them into a label's target. Chinese numerals are built
 * by numeral, which calls itself for the part before a place word and for the rest after it.
 */
import { Mathf } from '#client/extension/basecore/Mathf';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import { LogMgr } from '#client/extension/log/LogMgr';

/**
 * Largest first, since the first match wins. 万 starts at 1e5 although it divides by 1e4, so 99999
 * stays in full.
 */
const UNITS = [
  { from: 1e12, divisor: 1e12, word: '兆' },
  { from: 1e8, divisor: 1e8, word: '亿' },
  { from: 1e5, divisor: 1e4, word: '万' },
];
const DIGITS = ['零', '一', '二', '三', '四', '五', '六', '七', '八', '九'];
const PLACES: [number, string][] = [[1e8, '亿'], [1e4, '万'], [1000, '千'], [100, '百'], [10, '十']];

/** What a number label shows. */
type NumberTarget = { prefix: string; value: number; suffix: string };

@RefClass
export class NumberFormatUtils {
  /** 99999 in full, 123456 as "12.3456万". */
  static formatNumStyle1(num = 0, prefix = ''): string {
    const { value, suffix } = shorten(num);
    return `${prefix}${value}${suffix}`;
  }

  /** For where four figures have room: 1003270 as "100.3万". */
  static formatBrief(num = 0, prefix = ''): string {
    const { value, suffix } = shorten(num);
    // 1003270 is shortened to 100.327; its whole part has three figures, so one decimal is left.
    // Without a unit the number stays uncut.
    const places = Math.max(0, 4 - String(Math.floor(value)).length);
    return `${prefix}${suffix ? Mathf.limitFloor(value, places) : value}${suffix}`;
  }

  static formatNumStyleToMathValue(num: number, target: NumberTarget | null | undefined, prefix = ''): void {
    if (target) Object.assign(target, shorten(num), { prefix });
  }

  /** 1234 as "一千二百三十四". */
  static formatToCNNum(num: number): string | null {
    // Above this, the count of 亿 would pass 9999 and need a 万 of its own.
    if (num > 999999999999) {
      LogMgr.logError('数字单位过大, 暂不支持');
      return null;
    }
    return numeral(num);
  }

  static autoCompleIntPRZero(num: number, width: number): string {
    return Number.isInteger(num) ? String(num).padStart(width, '0') : String(num);
  }
}

function shorten(num: number): { value: number; suffix: string } {
  const unit = UNITS.find(({ from }) => num >= from);
  return unit ? { value: Mathf.limitFloor(num / unit.divisor, 4), suffix: i18n(unit.word) } : { value: num, suffix: '' };
}

function numeral(num: number): string {
  const [size, word] = PLACES.find(([from]) => num >= from) ?? [1, ''];
  // Below ten only a whole number from 0 to 9 finds its digit.
  if (!word) return i18n(DIGITS[num]!);
  const rest = num % size;
  // A skipped place is said: 101 is "一百零一".
  const gap = rest && rest < size / 10 ? i18n('零') : '';
  // 120000 splits into 12 and 万, and the 12 is spelled by the same steps as "一十二".
  return numeral(Math.floor(num / size)) + i18n(word) + gap + (rest ? numeral(rest) : '');
}
