import { openPage, PATIENCE } from '#tests/browser/browser';
import { bundle } from '#tests/browser/bundle';
import type * as Sound from '#tests/browser/sound';
import { useBrowser } from '#tests/browser/useBrowser';
import { expect, test } from 'vitest';

const browser = useBrowser();

test('music begins with the first touch; what was short is over by then', async () => {
  const script = await bundle('tests/browser/sound.ts', 'hearing');
  const { page, errors } = await openPage(browser());
  // To ask the page anything counts as a touch, so it tells by itself what it hears before the first one.
  const begin = `hearing.play('music', 1, true), hearing.play('click', 0.1, false);
    const watch = setInterval(() => hearing.ended.length && (clearInterval(watch), console.log(hearing.loudness(), ...hearing.ended)), 20)`;
  const body = `<!doctype html><link rel="icon" href="data:,"><script>${script}\n${begin}</script>`;
  await page.route('http://sound.test/', (route) => route.fulfill({ contentType: 'text/html', body }));
  const told = page.waitForEvent('console', (message) => message.type() === 'log');
  await page.goto('http://sound.test/');
  expect((await told).text()).toBe('0 click');

  const inPage = <T>(action: (hearing: typeof Sound) => T | Promise<T>): Promise<T> => page.evaluate(`(${action})(hearing)`) as Promise<T>;
  const hears = (test: (loudness: number) => boolean) => expect.poll(async () => test(await inPage((it) => it.loudness())), { timeout: PATIENCE }).toBe(true);

  await page.mouse.click(100, 100);
  await hears((loudness) => loudness > 0.1);
  await inPage((it) => void (it.playbacks.music!.volume = 0.01));
  await hears((loudness) => loudness > 0 && loudness < 0.02);
  await inPage((it) => void Object.assign(it.playbacks.music!, { volume: 1, isPaused: true }));
  await hears((loudness) => loudness === 0);
  await inPage((it) => void (it.playbacks.music!.isPaused = false));
  await hears((loudness) => loudness > 0.1);
  await inPage((it) => it.playbacks.music!.stop());
  await inPage((it) => it.play('click', 0.1, false));
  await expect.poll(() => inPage((it) => it.ended.length), { timeout: PATIENCE }).toBe(2);
  expect(errors).toEqual([]);
});
