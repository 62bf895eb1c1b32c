import { i18n } from '#client/extension/i18n/i18n';

/** A time in tenths of a second, as the lists of the hall write it. */
export function useTime(tenths: number): string {
  const minutes = Math.floor(tenths / 600);
  const seconds = ((tenths % 600) / 10).toFixed(1);
  return minutes ? i18n`${minutes}分${Math.floor(Number(seconds))}秒` : i18n`${seconds}秒`;
}
