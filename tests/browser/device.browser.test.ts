import { PATIENCE } from '#tests/browser/browser';
import { openGame, type OpenGame } from '#tests/browser/openGame';
import { useBrowser } from '#tests/browser/useBrowser';
import { expect, test } from 'vitest';

const browser = useBrowser();
/** `game` is what `client/browser.ts` puts into the page. */
const inPage = <T>({ page }: OpenGame, script: string): Promise<T> => page.evaluate(script) as Promise<T>;

test('a page follows its device: back, another size, another sharpness, covered edges', async () => {
  const game = await openGame(browser(), { checkConfig: { CloseAnnouncement: 0 } });
  await game.press('同意');
  await game.shows('冒险');

  await expect.poll(() => inPage(game, `game.screens.isOpen('LoginEmptyView')`), { timeout: PATIENCE }).toBe(false);

  await inPage(game, `game.openView('BagView')`);
  const isOpen = () => inPage<boolean>(game, `game.screens.isOpenAndShowed('BagView')`);
  await expect.poll(isOpen, { timeout: PATIENCE }).toBe(true);
  await game.page.mouse.click(360, 2);
  const address = game.page.url();
  await game.page.evaluate('history.back()');
  await expect.poll(isOpen, { timeout: PATIENCE }).toBe(false);
  // Nothing is open any more: the next one would leave.
  await game.page.mouse.click(360, 2);
  await game.page.evaluate('history.back()');
  await game.shows('再按一次返回键退出游戏');
  expect(game.page.url()).toBe(address);

  // What the canvas shows in the very frame in which the page has changed its size.
  const lit = await inPage<number>(game, `new Promise((done) => {
    const holder = document.getElementById('game');
    const canvas = holder.querySelector('canvas');
    const watch = new ResizeObserver(() => {
      if (canvas.height !== 900) return;
      const copy = Object.assign(document.createElement('canvas'), { width: 72, height: 90 }).getContext('2d');
      copy.drawImage(canvas, 0, 0, 72, 90);
      done(copy.getImageData(0, 0, 72, 90).data.filter((value, index) => index % 4 === 3 && value > 0).length / (72 * 90));
    });
    watch.observe(holder);
    holder.style.height = '900px';
  })`);
  expect(lit).toBe(1);
  await inPage(game, `document.getElementById('game').style.height = ''`);

  const session = await game.page.context().newCDPSession(game.page);
  const turn = (width: number, height: number, deviceScaleFactor: number) =>
    session.send('Emulation.setDeviceMetricsOverride', { width, height, deviceScaleFactor, mobile: true });
  const pixels = () => inPage(game, `(({ width, height }) => [width, height])(document.querySelector('#game canvas'))`);
  await turn(360, 640, 3);
  await expect.poll(pixels, { timeout: PATIENCE }).toEqual([1080, 1920]);

  /** Buttons that lie below a notch, or below the bar from which one leaves an app. */
  const covered = (top: number, bottom: number) =>
    inPage<string[]>(game, `(() => {
    const hidden = [];
    const visit = (node) => {
      if (!node.active || node.opacity === 0) return;
      if (node.components.some((each) => /Button/.test(each.constructor.name))) {
        const { y } = game.stage.toPage(0, node.middle.y);
        if (y >= 0 && y <= innerHeight && (y < ${top} || y > innerHeight - ${bottom})) hidden.push(node.path);
      }
      node.children.forEach(visit);
    };
    visit(game.world.root);
    return hidden;
  })()`);
  const inset = async (top: number, bottom: number, width: number, height: number): Promise<void> => {
    await inPage(game, `Object.assign(document.getElementById('game').style, { paddingTop: '${top}px', paddingBottom: '${bottom}px' })`);
    await turn(width, height, 2);
  };
  for (const view of [null, 'ChatView']) {
    if (view) await inPage(game, `game.openView('${view}')`);
    await inset(23.5, 17, 360, 780);
    for (let turns = 0; turns < 2; turns++) {
      await inset(0, 10, 780, 360);
      await inset(23.5, 17, 360, 780);
    }
    await game.picture(`notch-${view ?? 'home'}`);
    await expect.poll(() => covered(23.5, 17), { timeout: 10_000 }).toEqual([]);
    expect((await covered(200, 200)).length).toBeGreaterThan(2);
  }
  expect(game.errors).toEqual([]);
  await game.close();
});

test('a field that is typed in stays in sight when the keyboard takes half of the page, and the game keeps its size', async () => {
  const game = await openGame(browser(), { checkConfig: { CloseAnnouncement: 0 } }, { viewport: { width: 360, height: 640 } });
  await game.press('同意');
  await game.shows('冒险');
  await expect.poll(() => inPage(game, `game.screens.isOpen('LoginEmptyView')`), { timeout: PATIENCE }).toBe(false);
  await inPage(game, `game.openView('ChatView')`);
  await expect.poll(() => inPage(game, `game.screens.isOpenAndShowed('ChatView')`), { timeout: PATIENCE }).toBe(true);
  // A window that has just come takes no touch yet.
  await game.page.waitForTimeout(1500);
  await game.press('说点什么…');
  const field = game.page.locator('#game input, #game textarea');
  await field.waitFor();
  const height = () => inPage<number>(game, `document.querySelector('#game canvas').clientHeight`);
  await game.page.setViewportSize({ width: 360, height: 320 });
  await expect.poll(async () => ((await field.boundingBox())?.y ?? 999) < 320, { timeout: PATIENCE }).toBe(true);
  expect(await height()).toBe(640);
  await game.page.keyboard.press('Enter');
  await game.page.setViewportSize({ width: 360, height: 640 });
  await expect.poll(height, { timeout: PATIENCE }).toBe(640);
  await game.close();
});

test('who can draw no pictures, or keep nothing, is told so in plain words', async () => {
  const game = await openGame(browser());
  await game.page.addInitScript(`Object.defineProperty(window, 'localStorage', { get() { throw new Error('blocked'); } })`);
  await game.page.reload();
  await game.shows('这个浏览器什么也不保存');
  await game.page.addInitScript(`HTMLCanvasElement.prototype.getContext = () => null; window.OffscreenCanvas = undefined`);
  await game.page.reload();
  await game.page.getByText('缺少 WebGL').waitFor();
  await game.close();
});

test('a browser that knows no Ogg Vorbis fetches a decoder, and the music plays', async () => {
  const game = await openGame(browser());
  await game.page.addInitScript(`HTMLMediaElement.prototype.canPlayType = () => '';
    const { decodeAudioData } = BaseAudioContext.prototype;
    BaseAudioContext.prototype.decodeAudioData = (data, done, failed) => { const error = new Error('unknown format'); failed?.(error); return Promise.reject(error); };
    const { start } = AudioBufferSourceNode.prototype;
    AudioBufferSourceNode.prototype.start = function (...when) { window.played = Math.max(window.played ?? 0, this.buffer?.duration ?? 0); return start.apply(this, when); };`);
  await game.page.reload();
  await game.press('同意');
  await expect.poll(() => inPage(game, 'window.played ?? 0'), { timeout: PATIENCE }).toBeGreaterThan(5);
  await game.close();
});
