import { launchBrowser } from '#tests/browser/browser';
import { openGame, type OpenGame } from '#tests/browser/openGame';
import { buildWeb } from '#tools/build';
import type { Browser } from 'playwright-core';

/** Measures the built game in a page of its own, from the home screen on: that of a newcomer, or of another account. */
export async function atHome<Figures>(measure: (visit: OpenGame, browser: Browser) => Promise<Figures>, account?: string): Promise<Figures> {
  await buildWeb();
  const browser = await launchBrowser();
  const visit = await openGame(browser, { checkConfig: { CloseAnnouncement: 0 } });
  if (account) visit.host.accounts.presetOf = () => account;
  await visit.press('同意');
  await visit.shows('冒险');
  const figures = await measure(visit, browser);
  await visit.close();
  await browser.close();
  return figures;
}
