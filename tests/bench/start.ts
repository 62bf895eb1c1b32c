import { launchBrowser } from '#tests/browser/browser';
import { openGame } from '#tests/browser/openGame';
import { buildWeb } from '#tools/build';

/** From the address to a start screen that can be touched, on a device that has nothing yet, and what it has loaded by then. */
export async function benchStart(): Promise<{ startScreenSeconds: number; firstVisitMegabytes: number }> {
  await buildWeb();
  const browser = await launchBrowser();
  const game = await openGame(browser);
  await game.shows('同意');
  await game.greeted();
  const { seconds, bytes } = await game.page.evaluate(() => {
    const loads = [...performance.getEntriesByType('navigation'), ...performance.getEntriesByType('resource')] as PerformanceResourceTiming[];
    return { seconds: performance.now() / 1000, bytes: loads.reduce((sum, { transferSize }) => sum + transferSize, 0) };
  });
  await game.close();
  await browser.close();
  return { startScreenSeconds: Number(seconds.toFixed(2)), firstVisitMegabytes: Number((bytes / 1e6).toFixed(2)) };
}
