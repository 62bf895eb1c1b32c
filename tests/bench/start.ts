import type { World } from '#engine/World';
import { launchBrowser } from '#tests/browser/browser';
import { openGame } from '#tests/browser/openGame';
import { buildWeb } from '#tools/build';
import type { Browser } from 'playwright-core';

/** In ms: nothing more comes for the screen that stands. */
const QUIET = 1500;
/** In kbit/s. */
const SLOW_LINE = 800;
/** Seconds that a hasty player gives the agreement. */
const READING = 10;

/** From the address to a start screen that can be touched, on a device that has nothing yet, and what it has loaded by then and when the opening scene gives way to the home screen. On a slow line: when he can read the agreement, and when that scene begins for somebody who reads for ten seconds. */
export async function benchStart(): Promise<
  Record<'startScreenSeconds' | 'startScreenMegabytes' | 'homeScreenMegabytes' | 'slowLineAgreementSeconds' | 'slowLineOpeningSeconds', number>
> {
  await buildWeb();
  const browser = await launchBrowser();
  const game = await openGame(browser, {}, {}, '');
  // Browsers remember no more than 250 loads by themselves.
  await game.page.evaluate(() => performance.setResourceTimingBufferSize(5000));
  const loaded = () => game.page.evaluate(() => {
    const loads = [...performance.getEntriesByType('navigation'), ...performance.getEntriesByType('resource')] as PerformanceResourceTiming[];
    return Number((loads.reduce((sum, { transferSize }) => sum + transferSize, 0) / 1e6).toFixed(2));
  });
  await game.shows('同意');
  // The screen stands, below the greeting. What comes next is on its way already.
  const startScreenMegabytes = await loaded();
  await game.greeted();
  const seconds = await game.page.evaluate(() => performance.now() / 1000);
  await game.press('同意');
  await game.shows('点击跳过');
  let homeScreenMegabytes = 0;
  for (let now = await loaded(); now > homeScreenMegabytes; now = await loaded()) {
    homeScreenMegabytes = now;
    await game.page.waitForTimeout(QUIET);
  }
  await game.close();
  const slowLine = await waitOnSlowLine(browser);
  await browser.close();
  return { startScreenSeconds: Number(seconds.toFixed(2)), startScreenMegabytes, homeScreenMegabytes, ...slowLine };
}

async function waitOnSlowLine(browser: Browser): Promise<{ slowLineAgreementSeconds: number; slowLineOpeningSeconds: number }> {
  const game = await openGame(browser, {}, { speed: SLOW_LINE }, '');
  const passed = () => game.page.evaluate(() => Number((performance.now() / 1000).toFixed(1)));
  await game.shows('同意');
  await game.greeted();
  await game.page.waitForFunction(hasPanel);
  const slowLineAgreementSeconds = await passed();
  await game.page.waitForTimeout(READING * 1000);
  await game.press('同意');
  await game.shows('点击跳过');
  const slowLineOpeningSeconds = await passed();
  await game.close();
  return { slowLineAgreementSeconds, slowLineOpeningSeconds };
}

/** Runs in the page: what is written stands on its panel. */
function hasPanel(): boolean {
  const { world } = (window as unknown as { game: { world: World } }).game;
  const panel = world.root.find('notice_board')?.find('img_panel');
  return panel?.components.some((component) => 'frame' in component && component.frame !== null) ?? false;
}
