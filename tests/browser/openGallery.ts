import { Resources } from '#host/http/Resources';
import type { PrefabNode } from '#prefab/vocabulary';
import { openPage, takePicture } from '#tests/browser/browser';
import type { Gallery } from '#tests/browser/gallery';
import { useBrowser } from '#tests/browser/useBrowser';
import { mkdtemp, rm } from 'node:fs/promises';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Browser, Page } from 'playwright-core';
import { build } from 'vite';
import { afterAll, beforeAll } from 'vitest';

export interface OpenGallery {
  page: Page;
  errors: string[];
  /** Shows a prefab and writes what it looks like to `build/pictures`. */
  picture(name: string, prefab: PrefabNode): Promise<Buffer>;
  close(): Promise<void>;
}

/** The engine and the game's components alone in a page, to look at prefabs. */
async function openGallery(browser: Browser): Promise<OpenGallery> {
  // Files of tests run side by side.
  const folder = await mkdtemp(join(tmpdir(), 'gallery-'));
  await build({
    logLevel: 'warn',
    build: { outDir: folder, emptyOutDir: true, rolldownOptions: { input: 'tests/browser/gallery.html', output: { keepNames: true } } },
  });
  const files = new Resources([folder, 'build']);
  const server = createServer((request, response) => {
    void files.handle(new URL(request.url!, 'http://gallery'), request, response).then((found) => found || response.writeHead(404).end());
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));

  const { page, errors } = await openPage(browser);
  await page.goto(`http://127.0.0.1:${(server.address() as AddressInfo).port}/tests/browser/gallery.html`);
  await page.waitForFunction(() => 'show' in window);
  return {
    page,
    errors,
    async picture(name, prefab) {
      await page.evaluate((root) => (window as unknown as Gallery).show(JSON.parse(root) as PrefabNode), JSON.stringify(prefab));
      return takePicture(page, name);
    },
    async close() {
      await page.context().close();
      server.close();
      await rm(folder, { recursive: true });
    },
  };
}

/** One gallery for all tests of a file. */
export function useGallery(environment: Record<string, string> = {}): () => OpenGallery {
  const browser = useBrowser(environment);
  let gallery: OpenGallery;
  beforeAll(async () => {
    gallery = await openGallery(browser());
  });
  afterAll(() => gallery?.close());
  return () => gallery;
}
