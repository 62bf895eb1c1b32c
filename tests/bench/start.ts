import { launchBrowser } from '#tests/browser/browser';
import { openGame } from '#tests/browser/openGame';
import { buildWeb } from '#tools/build';

/** From the address to a start screen that can be touched, on a device that has nothing yet, and what it has loaded by then and in the game. */
export async function benchStart(): Promise<{ startScreenSeconds: number; startScreenMegabytes: number; homeScreenMegabytes: number }> {
  await buildWeb();
  const browser = await launchBrowser();
  const game = await openGame(browser);
  await game.shows('同意');
  await game.greeted();
  const seconds = await game.page.evaluate(() => performance.now() / 1000);
  const loaded = () => game.page.evaluate(() => {
    const loads = [...performance.getEntriesByType('navigation'), ...performance.getEntriesByType('resource')] as PerformanceResourceTiming[];
    return Number((loads.reduce((sum, { transferSize }) => sum + transferSize, 0) / 1e6).toFixed(2));
  });
  const startScreenMegabytes = await loaded();
  await game.press('同意');
  await game.shows('冒险');
  await game.page.waitForLoadState('networkidle');
  const homeScreenMegabytes = await loaded();
  await game.close();
  await browser.close();
  return { startScreenSeconds: Number(seconds.toFixed(2)), startScreenMegabytes, homeScreenMegabytes };
}
