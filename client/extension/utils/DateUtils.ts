import { clock } from '#client/extension/time/clock';

export class DateUtils {
  static getNowDateString(): string {
    return DateUtils.formatTime(clock.now(), 'yyyy-MM-dd hh:mm:ss');
  }

  /** Fills "yyyy", "MM", "dd", "hh", "mm" and "ss" with the fields of the device's calendar. */
  static formatTime(milliseconds: number, pattern: string): string {
    const date = new Date(milliseconds);
    const fields: Record<string, number> = {
      yyyy: date.getFullYear(),
      MM: date.getMonth() + 1,
      dd: date.getDate(),
      hh: date.getHours(),
      mm: date.getMinutes(),
      ss: date.getSeconds(),
    };
    return pattern.replace(/yyyy|MM|dd|hh|mm|ss/g, (field) => String(fields[field]).padStart(field.length, '0'));
  }
}
