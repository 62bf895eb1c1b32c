/** `npm run look -- PlayerInfoPanel` takes a picture of a screen; what it is opened with may follow as JSON. */
import type { openView, ViewName } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { launchBrowser } from '#tests/browser/browser';
import { openGame } from '#tests/browser/openGame';
import { buildContent, buildWeb } from '#tools/build';

const [name = '', data = 'null'] = process.argv.slice(2);
await Promise.all([buildContent(), buildWeb()]);
const browser = await launchBrowser();
const game = await openGame(browser, { checkConfig: { CloseAnnouncement: 0 } });
await game.press('同意');
await game.shows('冒险');
const isThere = await game.page.evaluate(
  ([view, layer, values]) => (window as unknown as { game: { openView: typeof openView } }).game.openView(view, layer, values),
  [name as ViewName, UILayerType.View, JSON.parse(data)] as const,
);
if (isThere) {
  await game.picture(name);
  console.log(`build/pictures/${name}.png`);
} else console.error(`No view is called "${name}": it needs @RefClass, and a line in client/features.ts`);
for (const error of game.errors) console.error(error);
await game.close();
await browser.close();
if (!isThere || game.errors.length) process.exitCode = 1;
