import { launchBrowser } from '#tests/browser/browser';
import type { Browser } from 'playwright-core';
import { afterAll, beforeAll } from 'vitest';

/** One browser for all tests of a file. */
export function useBrowser(environment: Record<string, string> = {}): () => Browser {
  let browser: Browser;
  beforeAll(async () => {
    browser = await launchBrowser(environment);
  });
  afterAll(() => browser?.close());
  return () => browser;
}
