import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const FAMILIES: Readonly<Record<string, string>> = { 'zh-Hans': 'Noto Sans SC', 'zh-Hant': 'Noto Sans TC', ko: 'Noto Sans KR', ja: 'Noto Sans JP' };
/** They come first: a browser without letters of its own doesn't always look behind `sans-serif`. */
export const SHIPPED = Object.values(FAMILIES);

/** The style sheet of the font that the game ships for a language; empty where nothing was built. */
export function pageFont(tag: string, buildDir: string): string {
  const folder = join(buildDir, 'web/code');
  if (!buildDir || !existsSync(folder)) return '';
  const family = `font-family:${FAMILIES[tag] ?? SHIPPED[0]};`;
  const file = readdirSync(folder).find((name) => /^700.*\.css$/.test(name) && readFileSync(join(folder, name), 'utf8').includes(family));
  return file ? `/code/${file}` : '';
}
