/*
 * Opens one screen after another in a running game, lets each settle and measures twelve drawn
 * frames of it. Processor time comes from the browser's own account of its processes, the numbers
 * of calls from counters that are put around the page's WebGL functions for a while. measure leads
 * through the screens, costs takes the readings before and after, and watchFrames decides when
 * enough has been drawn.
 */
import type { openView, ViewName } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import type { UIMgr } from '#client/extension/ui/UIMgr';
import { lead } from '#host/module/guild/life';
import { atHome } from '#tests/bench/atHome';
import type { OpenGame } from '#tests/browser/openGame';
import type { Browser, CDPSession, Page } from 'playwright-core';

type Game = { game: { openView: typeof openView; screens: UIMgr } };

/**
 * Without a view, nothing is opened and the home screen is measured as it stands. The name becomes
 * the start of the figures, such as bagDrawMs.
 */
const SCREENS: [name: string, view?: ViewName, data?: unknown][] = [
  ['home'],
  ['heroes', 'HeroMainView'],
  ['bag', 'BagView'],
  ['handBook', 'HandBookMainView'],
  ['arena', 'QualifyingMainView'],
  ['shop', 'ShopRefreshView'],
  ['chat', 'ChatView'],
  ['friends', 'FriendView'],
  ['activities', 'ActEntranceView', { entrance: 1 }],
  ['guild', 'GuildMainView'],
];
const SETTLE_MS = 2000;
const FRAMES = 12;

/**
 * What a frame of the most used screens costs while nobody touches them: processor time for script and for drawing, which
 * is computed here, and how often the graphics card would be called, and have to draw on something else.
 */
export const benchScreens = () => atHome(measure, 'late game');

async function measure(visit: OpenGame, browser: Browser): Promise<Record<string, number>> {
  const { game } = visit.host.game;
  game.change(() => lead(game.sessions[0]!.player));
  await visit.page.reload();
  await visit.press('开始');
  await visit.shows('第250关');
  // Process times belong to the whole browser, so this needs a session with the browser instead of
  // one with the page.
  const session = await browser.newBrowserCDPSession();
  const figures: Record<string, number> = {};
  for (const [name, view, data] of SCREENS) {
    if (view) await visit.page.evaluate(show, [view, UILayerType.View, data] as const);
    await visit.page.waitForTimeout(SETTLE_MS);
    for (const [figure, value] of Object.entries(await costs(visit.page, session))) figures[name + figure] = Math.round(value * 10) / 10;
    // Closed again at once, or the next screen would be measured with this one still open.
    if (view) await visit.page.evaluate(hide, view);
  }
  return figures;
}

async function costs(page: Page, session: CDPSession): Promise<Record<'ScriptMs' | 'DrawMs' | 'Calls' | 'Targets', number>> {
  // The browser reports seconds of processor time since a process began, here summed in ms over
  // all processes of a type. Only the difference between two readings means anything.
  const soFar = async (type: string) => {
    const { processInfo } = await session.send('SystemInfo.getProcessInfo');
    return processInfo.filter((one) => one.type === type).reduce((sum, { cpuTime }) => sum + cpuTime * 1000, 0);
  };
  const [script, draw] = [await soFar('renderer'), await soFar('GPU')];
  const { calls, targets } = await page.evaluate(watchFrames, FRAMES);
  return {
    ScriptMs: ((await soFar('renderer')) - script) / FRAMES,
    DrawMs: ((await soFar('GPU')) - draw) / FRAMES,
    Calls: calls / FRAMES,
    Targets: targets / FRAMES,
  };
}

/** Runs in the page, like those below. */
function show([view, layer, data]: readonly [ViewName, UILayerType, unknown]): void {
  (window as unknown as Game).game.openView(view, layer, data);
}

function hide(view: ViewName): void {
  (window as unknown as Game).game.screens.close(view, true);
}

function watchFrames(frames: number): Promise<{ calls: number; targets: number }> {
  // A canvas has one context of a kind, so this is the very one the game draws with.
  const gl = document.querySelector('canvas')!.getContext('webgl2')!;
  const { drawElements, drawElementsInstanced, bindFramebuffer } = gl;
  const usual = window.requestAnimationFrame;
  let [drawn, calls, targets] = [0, 0, 0];
  gl.drawElements = (...all) => (calls++, drawElements.apply(gl, all));
  gl.drawElementsInstanced = (...all) => (calls++, drawElementsInstanced.apply(gl, all));
  gl.bindFramebuffer = (...all) => (targets++, bindFramebuffer.apply(gl, all));
  return new Promise((resolve) => {
    // Game code that asks for its next frame gets this wrapper again, which keeps the count going
    // from frame to frame.
    window.requestAnimationFrame = (next) => usual((now) => {
      const before = calls;
      // Calls made in here raise the counter. If it has not moved afterwards, the frame drew
      // nothing and is not one of the twelve.
      next(now);
      // The renderer cleans up in frames of its own.
      if (calls === before || ++drawn < frames) return;
      // A frame may already be waiting in the wrapper. It still runs, but counts no more calls,
      // since the functions are the usual ones again, and so returns early.
      window.requestAnimationFrame = usual;
      Object.assign(gl, { drawElements, drawElementsInstanced, bindFramebuffer });
      // Waits until all is drawn.
      gl.readPixels(0, 0, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, new Uint8Array(4));
      resolve({ calls, targets });
    });
  });
}
