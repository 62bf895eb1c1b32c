import { launchBrowser } from '#tests/browser/browser';
import { openGame } from '#tests/browser/openGame';
import { buildWeb } from '#tools/build';

/** In ms: nothing more comes for the screen that stands. */
const QUIET = 1500;

/** From the address to a start screen that can be touched, on a device that has nothing yet, and what it has loaded by then and when the opening scene gives way to the home screen. */
export async function benchStart(): Promise<{ startScreenSeconds: number; startScreenMegabytes: number; homeScreenMegabytes: number }> {
  await buildWeb();
  const browser = await launchBrowser();
  const game = await openGame(browser, {}, {}, '');
  // Browsers remember no more than 250 loads by themselves.
  await game.page.evaluate(() => performance.setResourceTimingBufferSize(5000));
  await game.shows('同意');
  await game.greeted();
  const seconds = await game.page.evaluate(() => performance.now() / 1000);
  const loaded = () => game.page.evaluate(() => {
    const loads = [...performance.getEntriesByType('navigation'), ...performance.getEntriesByType('resource')] as PerformanceResourceTiming[];
    return Number((loads.reduce((sum, { transferSize }) => sum + transferSize, 0) / 1e6).toFixed(2));
  });
  const startScreenMegabytes = await loaded();
  await game.press('同意');
  await game.shows('点击跳过');
  let homeScreenMegabytes = 0;
  for (let now = await loaded(); now > homeScreenMegabytes; now = await loaded()) {
    homeScreenMegabytes = now;
    await game.page.waitForTimeout(QUIET);
  }
  await game.close();
  await browser.close();
  return { startScreenSeconds: Number(seconds.toFixed(2)), startScreenMegabytes, homeScreenMegabytes };
}
