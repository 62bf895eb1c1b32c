import { spawnSync } from 'node:child_process';
import { mkdirSync, writeFileSync } from 'node:fs';
import { resolve } from 'node:path';
import { chromium, type Browser, type BrowserContextOptions, type Page, type Request } from 'playwright-core';

/** Only for what never comes: a busy machine without a graphics card needs its time. */
export const PATIENCE = 60_000;

const NAMES = ['chromium', 'chromium-browser', 'google-chrome'];

/** `CHROMIUM` names the browser, else it is found on PATH. */
function findBrowser(): string {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  for (const name of NAMES) {
    const found = spawnSync('which', [name], { encoding: 'utf8' });
    if (found.status === 0) return found.stdout.trim();
  }
  throw new Error('Chromium is not on PATH: npm test installs it on Debian, or name it in CHROMIUM');
}

/** Stays open for all tests of a file; no machine here has a graphics card, so WebGL is computed. */
export async function launchBrowser(env: Record<string, string> = {}): Promise<Browser> {
  return chromium.launch({
    executablePath: findBrowser(),
    env: { ...(process.env as Record<string, string>), ...env },
    args: ['--use-angle=swiftshader', '--enable-unsafe-swiftshader', '--no-first-run', '--disable-background-networking', '--disable-component-update'],
  });
}

/** What `launchBrowser` needs to be on a device without any font for the languages of the game. */
export function latinOnly(): Record<string, string> {
  const languages = ['zh-cn', 'zh-tw', 'ko', 'ja', 'vi'].map((name) => `<pattern><patelt name="lang"><string>${name}</string></patelt></pattern>`);
  const file = resolve('build/latin-only.conf');
  mkdirSync('build', { recursive: true });
  writeFileSync(file, `<fontconfig><dir>/usr/share/fonts</dir><selectfont><rejectfont>${languages.join('')}</rejectfont></selectfont></fontconfig>`);
  return { FONTCONFIG_FILE: file };
}

export type PageOptions = BrowserContextOptions & {
  /** Of the line to the host, in kbit/s. */
  speed?: number;
};

/** What a page is fetching. */
const requests = new WeakMap<Page, ReadonlySet<Request>>();

/** A phone, and a page whose errors fail the test that reads them. */
export async function openPage(browser: Browser, { speed, ...options }: PageOptions = {}): Promise<{ page: Page; errors: string[] }> {
  const context = await browser.newContext({ viewport: { width: 720, height: 1280 }, timezoneId: 'Asia/Shanghai', locale: 'zh-CN', ...options });
  context.setDefaultTimeout(PATIENCE);
  const page = await context.newPage();
  if (speed) {
    const throughput = speed * 125;
    const session = await context.newCDPSession(page);
    await session.send('Network.enable');
    await session.send('Network.emulateNetworkConditions', { offline: false, latency: 100, downloadThroughput: throughput, uploadThroughput: throughput });
  }
  const underWay = new Set<Request>();
  requests.set(page, underWay);
  page.on('request', (request) => underWay.add(request));
  const ended = (request: Request): void => void underWay.delete(request);
  page.on('requestfinished', ended).on('requestfailed', ended);
  // Functions that a script under tsx hands to the page call this.
  await page.addInitScript('globalThis.__name ??= (value) => value');
  const errors: string[] = [];
  page.on('pageerror', (error) => errors.push(String(error)));
  page.on('console', (message) => {
    if (message.type() === 'error') errors.push(`${message.text()} ${message.location().url}`);
  });
  return { page, errors };
}

/** Waits for pictures and glyphs, and writes what the page looks like to `build/pictures`. */
export async function takePicture(page: Page, name: string): Promise<Buffer> {
  await allHasCome(page);
  await page.evaluate(allGlyphsDrawn);
  return page.screenshot({ path: `build/pictures/${name}.png` });
}

/** What has come may ask for more. The page's own "networkidle" tells only of its first load. */
async function allHasCome(page: Page): Promise<void> {
  const underWay = requests.get(page)!;
  const end = Date.now() + PATIENCE;
  for (let calm = 0; calm < 3 && Date.now() < end; calm++) {
    await page.waitForTimeout(100);
    if (underWay.size) calm = 0;
  }
}

/** Runs in the page: until some frames in a row were drawn without asking for further glyphs. */
async function allGlyphsDrawn(): Promise<void> {
  for (let calm = 0; calm < 3; calm++) {
    await new Promise(requestAnimationFrame);
    if (document.fonts.status === 'loading') calm = 0;
  }
}
