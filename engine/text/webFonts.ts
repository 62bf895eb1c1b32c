import '@fontsource/noto-sans-sc/400.css';
import '@fontsource/noto-sans-sc/700.css';
import { fontsArrived } from '#engine/text/fonts';

/** The page loads only the parts of the fonts that its texts need, while it draws them. */
export function openFonts(): void {
  document.fonts.addEventListener('loadingdone', fontsArrived);
  // Names from all over the world appear in ranks and chat; they may come a moment later.
  void Promise.all([
    import('@fontsource/noto-sans-tc/400.css'),
    import('@fontsource/noto-sans-tc/700.css'),
    import('@fontsource/noto-sans-kr/400.css'),
    import('@fontsource/noto-sans-kr/700.css'),
    import('@fontsource/noto-sans-jp/400.css'),
    import('@fontsource/noto-sans-jp/700.css'),
  ]).then(fontsArrived);
}
