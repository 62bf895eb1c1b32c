import type { FontInfo } from '#engine/assets/Manifest';
import type { Ledger } from '#tools/art/Ledger';
import { readdir, readFile } from 'node:fs/promises';
import { extname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import subsetFont from 'subset-font';

/**
 * What is written there has to be read first. Its glyphs come in small files of their own: the font as it is shipped
 * spreads them over thirty parts, which make up a third of the first visit.
 */
const START = ['client/core/agent', 'client/core/constant/screen.ts', 'client/core/zone', 'client/module/login', 'client/module/common/announcement',
  'content/bundles/login', 'content/bundles/userProto', 'content/parts/HealthAdvice.tsx'];
const HOME = ['host/game/Names.ts', 'client/module/guide', 'client/module/hangup', 'client/module/main', 'client/module/story', 'content/bundles/guide',
  'content/bundles/hangup', 'content/bundles/main', 'content/tables/story'];
/** What numbers and names need, and PixiJS when it measures a font. */
const LATIN = String.fromCharCode(...Array.from({ length: 95 }, (_, index) => 32 + index), 0xb7, 0xc5, 0xc9, 0xd7, 0x2014, 0x2018, 0x2019, 0x201c, 0x201d,
  0x2026);
const CHINESE = /[\u3000-\u303f\u4e00-\u9fff\uff00-\uffef]/g;
/** Whoever has ended up with Chinese finds his language among the regions. */
const KOREAN = /[\uac00-\ud7af]/g;

async function glyphsIn(places: readonly string[], which = CHINESE): Promise<Set<string>> {
  const files = await Promise.all(places.map(async (place) => {
    if (extname(place)) return [place];
    const names = await readdir(place, { recursive: true });
    return names.filter((name) => extname(name) && !name.includes('.test.')).map((name) => join(place, name));
  }));
  const texts = await Promise.all(files.flat().map((file) => readFile(file, 'utf8')));
  return new Set(texts.join().match(which));
}

export async function buildFonts(ledger: Ledger): Promise<FontInfo[]> {
  const [start, home, korean] = await Promise.all([glyphsIn(START), glyphsIn(HOME), glyphsIn(START, KOREAN)]);
  const files: [name: string, weight: number, glyphs: Iterable<string>, part?: string][] = [
    ['latin', 700, LATIN, 'sc-latin'],
    ['latin', 400, LATIN, 'sc-latin'],
    ['korean', 700, korean, 'kr-korean'],
    ['start', 700, start],
    ['start', 400, start],
    ['home', 700, [...home].filter((glyph) => !start.has(glyph))],
  ];
  return Promise.all(files.map(async ([name, weight, glyphs, part = 'sc-chinese-simplified']) => {
    const file = `fonts/${name}_${weight}.woff2`;
    const text = [...glyphs].sort().join('');
    await ledger.file(file, text, async () => {
      const whole = import.meta.resolve(`@fontsource/noto-sans-${part.slice(0, 2)}/files/noto-sans-${part}-${weight}-normal.woff2`);
      return subsetFont(await readFile(fileURLToPath(whole)), text, { targetFormat: 'woff2' });
    });
    return { file, weight, text };
  }));
}
