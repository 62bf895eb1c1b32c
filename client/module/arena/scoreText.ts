import { i18n } from '#client/extension/i18n/i18n';
import { Json } from '#client/extension/stream/Json';

/** The score after a fight, and how it has changed, from the keys that a record holds. */
export function scoreText(keys: string): string {
  const { rKey = 0, pKey = 0 } = Json.parse<{ rKey: number; pKey: number }>(keys) ?? {};
  const change = rKey - pKey;
  const [color, sign] = change < 0 ? ['#FF4E4E', ''] : ['#00FE72', '+'];
  return i18n`<color=#FFD800><outline color=#000000 width=2>积分：${rKey}</outline></color>`
    + `<color=${color}><outline color=#000000 width=2>(${sign}${change})</outline></color>`;
}
