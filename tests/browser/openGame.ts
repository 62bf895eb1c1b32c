import type { LaunchRecord } from '#client/extension/shell/LaunchRecord';
import type { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import type { Stage } from '#engine/Stage';
import type { World } from '#engine/World';
import { startHost } from '#host/main';
import { openPage, PATIENCE, takePicture, type PageOptions } from '#tests/browser/browser';
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Browser, Page } from 'playwright-core';

type Game = { world: World; stage: Stage };
type Written = { text: string; x: number; y: number };

export interface OpenGame {
  page: Page;
  errors: string[];
  host: Awaited<ReturnType<typeof startHost>>;
  /** What can be read on screen. */
  texts(): Promise<string[]>;
  /** Waits until it can be read. */
  shows(text: string): Promise<void>;
  /** Waits for the text and touches it, once the greeting has gone. */
  press(text: string): Promise<void>;
  greeted(): Promise<void>;
  /** Waits for pictures and glyphs, and writes what the player sees to `build/pictures`. */
  picture(name: string): Promise<Buffer>;
  close(): Promise<void>;
}

/**
 * The built game in a page, on a device that has never seen it, with a host of its own. `search` is the end of its
 * address: without it the guide leads and stories are told.
 */
export async function openGame(
  browser: Browser,
  agent: LaunchRecord = {},
  options: PageOptions = {},
  search = '?GUIDE_SKIP_ALL',
): Promise<OpenGame> {
  const stateDir = await mkdtemp(join(tmpdir(), 'host-'));
  const host = await startHost({ stateDir, testMode: true });
  const { page, errors } = await openPage(browser, options);
  await page.route('**/launch.js', async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, body: `${await response.text()}Object.assign(agent, ${JSON.stringify(agent)});` });
  });
  await page.goto(host.address + search);

  // A restart of the game takes the page away while it is being read.
  const written = () => page.evaluate(readTexts).catch(() => []);
  const find = async (text: string): Promise<Written> => {
    for (const end = Date.now() + PATIENCE; Date.now() < end; await page.waitForTimeout(100)) {
      const found = (await written()).findLast((one) => one.text.includes(text));
      if (found) return found;
    }
    throw new Error(`"${text}" isn't there, but ${(await written()).map((one) => `"${one.text}"`).join(', ')}`);
  };
  const greeted = async () => {
    await page.waitForFunction(() => (window as unknown as { game?: Game }).game?.world?.root.find('SplashScreenView') === null);
  };
  return {
    page,
    errors,
    host,
    greeted,
    texts: async () => (await written()).map(({ text }) => text),
    shows: async (text) => void (await find(text)),
    async press(text) {
      await find(text);
      await greeted();
      const { x, y } = await find(text);
      await page.mouse.click(x, y);
    },
    picture: (name) => takePicture(page, name),
    async close() {
      // What the page is fetching right now ends with it.
      await page.unrouteAll({ behavior: 'ignoreErrors' });
      await page.context().close();
      await host.close();
      await rm(stateDir, { recursive: true });
    },
  };
}

/** Runs in the page: every text on screen with its place in the page, the uppermost last. */
function readTexts(): Written[] {
  const { world, stage } = (window as unknown as { game?: Game }).game ?? {};
  const found: Written[] = [];
  const visit = (node: Node): void => {
    if (!node.active || node.opacity === 0) return;
    for (const component of node.components as (Component & { string?: unknown })[]) {
      if (typeof component.string !== 'string' || !component.string) continue;
      const { x, y } = node.middle;
      found.push({ text: component.string, ...stage!.toPage(x, y) });
    }
    node.children.forEach(visit);
  };
  if (world) visit(world.root);
  return found;
}
