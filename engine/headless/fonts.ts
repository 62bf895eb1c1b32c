import { fonts } from '#engine/text/fonts';
import { GlobalFonts } from '@napi-rs/canvas';
import { fileURLToPath } from 'node:url';

// Chinese characters are all as wide as the font is high, and so is the sign for a missing one: Latin is enough to measure.
const FAMILY = 'Noto Sans SC';
for (const weight of [400, 700]) {
  const file = import.meta.resolve(`@fontsource/noto-sans-sc/files/noto-sans-sc-latin-${weight}-normal.woff2`);
  GlobalFonts.registerFromPath(fileURLToPath(file), FAMILY);
}
fonts.families = [FAMILY];
