import { createHash } from 'node:crypto';
import type { Browser } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { build, type Rolldown } from 'vite';
import { fightBattles } from '#tests/browser/battles';
import { launchBrowser, openPage } from '#tests/browser/browser';

let browser: Browser;
beforeAll(async () => {
  browser = await launchBrowser();
});
afterAll(() => browser.close());

async function bundled(entry: string): Promise<string> {
  const [{ output }] = (await build({
    logLevel: 'warn',
    configFile: false,
    build: { write: false, lib: { entry, formats: ['iife'], name: 'battles' } },
  })) as Rolldown.RolldownOutput[];
  return output[0].code;
}

test('a thousand battles give the same records in Node.js and in the browser, byte for byte', async () => {
  const { page, errors } = await openPage(browser);
  await page.addScriptTag({ content: await bundled('tests/browser/battles.ts') });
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
