import { fightBattles } from '#tests/browser/battles';
import { openPage } from '#tests/browser/browser';
import { bundle } from '#tests/browser/bundle';
import { useBrowser } from '#tests/browser/useBrowser';
import { createHash } from 'node:crypto';
import { expect, test } from 'vitest';

const browser = useBrowser();

test('a thousand battles give the same records in Node.js and in the browser, byte for byte', async () => {
  const { page, errors } = await openPage(browser());
  await page.addScriptTag({ content: await bundle('tests/browser/battles.ts', 'battles') });
  const there = await page.evaluate(() => {
    const { battles } = window as unknown as { battles: { fightBattles: typeof fightBattles } };
    return battles.fightBattles(1000).map((bytes) => Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));
  });
  const here = fightBattles(1000).map((bytes) => Buffer.from(bytes).toString('latin1'));
  const digest = (records: string[]): string[] => records.map((record) => createHash('md5').update(record, 'latin1').digest('hex'));
  expect(digest(there)).toEqual(digest(here));
  expect(new Set(here).size).toBe(1000);
  expect(errors).toEqual([]);
});
