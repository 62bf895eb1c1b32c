import type { Page } from 'playwright-core';
import type { World } from '#engine/World';
import { magical } from '#content/tables/collections/magicals';
import { grant } from '#host/game/booking';
import { launchBrowser } from '#tests/browser/browser';
import { openGame } from '#tests/browser/openGame';
import { buildWeb } from '#tools/build';

const ARTIFACTS = 600;
/** Turns of the mouse wheel, and how far each goes. */
const [TURNS, STEP] = [60, 240];

type Watched = { game: { world: World }; steps: number[] };

/** The longest frame while a full bag opens, and script for a frame while the player leafs through it. */
export async function benchBag(): Promise<{ bagOpenMs: number; bagScriptMsPerFrame: number }> {
  await buildWeb();
  const browser = await launchBrowser();
  const visit = await openGame(browser, { checkConfig: { CloseAnnouncement: 0 } });
  visit.host.accounts.presetOf = () => 'late game';
  await visit.press('同意');
  await visit.shows('冒险');
  const { game } = visit.host.game;
  game.change(() => grant(game.sessions[0]!.player, Array.from({ length: ARTIFACTS }, () => magical('teapot'))));
  await visit.page.reload();
  await visit.press('开始');
  await visit.shows('第250关');
  await visit.page.waitForTimeout(1000);
  await visit.press('背包');
  await visit.shows('神器');
  await visit.page.waitForTimeout(1000);
  await visit.page.evaluate(watchSteps);

  await visit.press('神器');
  await visit.shows('还没名字的红灯');
  const [longest] = await stepsOf(visit.page);
  const { width, height } = visit.page.viewportSize()!;
  await visit.page.mouse.move(width / 2, height * 0.7);
  for (let turn = 0; turn < TURNS; turn++) await visit.page.mouse.wheel(0, turn % 20 < 14 ? STEP : -STEP);
  const steps = await stepsOf(visit.page);
  await visit.close();
  await browser.close();
  return { bagOpenMs: Math.round(longest!), bagScriptMsPerFrame: Math.round(steps[Math.floor(steps.length / 2)]! * 100) / 100 };
}

/** Runs in the page: notes how long each frame takes. */
function watchSteps(): void {
  const page = window as unknown as Watched;
  const { world } = page.game;
  const step = world.step.bind(world);
  page.steps = [];
  world.step = (seconds) => {
    const start = performance.now();
    step(seconds);
    page.steps.push(performance.now() - start);
  };
}

/** What has been noted since the last time, the longest first. */
const stepsOf = (page: Page): Promise<number[]> =>
  page.evaluate(() => (window as unknown as Watched).steps.splice(0).sort((a, b) => b - a));
