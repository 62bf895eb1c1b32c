import type { FontInfo } from '#engine/assets/Manifest';
import { EARLY, fonts, fontsArrived } from '#engine/text/fonts';

/** Each says where the parts of a font lie; the page loads only those that its texts need, while it draws them. */
const WHOLE: Record<string, () => Promise<unknown>[]> = {
  'Noto Sans SC': () => [import('@fontsource/noto-sans-sc/400.css'), import('@fontsource/noto-sans-sc/700.css')],
  'Noto Sans TC': () => [import('@fontsource/noto-sans-tc/400.css'), import('@fontsource/noto-sans-tc/700.css')],
  'Noto Sans KR': () => [import('@fontsource/noto-sans-kr/400.css'), import('@fontsource/noto-sans-kr/700.css')],
  'Noto Sans JP': () => [import('@fontsource/noto-sans-jp/400.css'), import('@fontsource/noto-sans-jp/700.css')],
};

export function openFonts(): void {
  document.fonts.addEventListener('loadingdone', fontsArrived);
  fonts.open = (names) => void Promise.all(names.flatMap((name) => WHOLE[name]?.() ?? [])).then(fontsArrived);
}

/** These alone are enough for the first minutes. */
export function openEarlyFonts(folder: string, early: readonly FontInfo[]): void {
  for (const { file, weight, text } of early) {
    const unicodeRange = [...text].map((glyph) => `U+${glyph.codePointAt(0)!.toString(16)}`).join();
    document.fonts.add(new FontFace(EARLY, `url("${folder}/${file}")`, { weight: String(weight), unicodeRange }));
  }
}

/** Names from all over the world appear in ranks and chat. */
export function openAllFonts(): void {
  fonts.open(Object.keys(WHOLE));
}
