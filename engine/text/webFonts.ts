import '@fontsource/noto-sans-sc/400.css';
import '@fontsource/noto-sans-sc/700.css';
import { fonts, fontsArrived } from '#engine/text/fonts';

/** Each says where the parts of a font lie; the page loads only those that its texts need, while it draws them. */
const OTHERS: Record<string, () => Promise<unknown>[]> = {
  'Noto Sans TC': () => [import('@fontsource/noto-sans-tc/400.css'), import('@fontsource/noto-sans-tc/700.css')],
  'Noto Sans KR': () => [import('@fontsource/noto-sans-kr/400.css'), import('@fontsource/noto-sans-kr/700.css')],
  'Noto Sans JP': () => [import('@fontsource/noto-sans-jp/400.css'), import('@fontsource/noto-sans-jp/700.css')],
};

export function openFonts(): void {
  document.fonts.addEventListener('loadingdone', fontsArrived);
  fonts.open = (names) => void Promise.all(names.flatMap((name) => OTHERS[name]?.() ?? [])).then(fontsArrived);
}

/** Names from all over the world appear in ranks and chat. */
export function openAllFonts(): void {
  fonts.open(Object.keys(OTHERS));
}
