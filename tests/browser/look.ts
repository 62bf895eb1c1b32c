/**
 * Takes pictures of screens, by their class names; what one is opened with may follow as JSON:
 *
 *     npm run look -- --as "late game" HeroMainView ItemDetailView '{"entity": …}'
 *
 * `--as` names a preset of the host, without it a newcomer looks. `--lang` shows them in another language: `vi`, `ja` or `kr`. Pictures are taken `--after` so many seconds. Several pictures also come side by side, in `sheet.png`.
 * `--every 90` takes twelve pictures of each screen from its opening on, so many milliseconds of the game apart.
 * `--kit` shows the pieces that screens are made of; with words behind it only those whose names hold one of them.
 */
import type { openView, ViewName } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import type { World } from '#engine/World';
import type { instantiate } from '#prefab/instantiate';
import type { PrefabNode } from '#prefab/vocabulary';
import { launchBrowser } from '#tests/browser/browser';
import { kitSamples } from '#tests/browser/kitSamples';
import { openGame } from '#tests/browser/openGame';
import { buildContent, buildWeb } from '#tools/build';
import { createCanvas, loadImage } from '@napi-rs/canvas';
import { readFileSync, writeFileSync } from 'node:fs';
import { parseArgs } from 'node:util';

const SHEET_WIDTH = 480;
/** Of a moment. */
const FRAMES = 12;

type Held = { letPass(seconds: number): void };

const { values, positionals } = parseArgs({
  options: {
    as: { type: 'string', default: 'new' },
    lang: { type: 'string', default: '' },
    after: { type: 'string', default: '0.8' },
    every: { type: 'string' },
    kit: { type: 'boolean', default: false },
  },
  allowPositionals: true,
});
const ZONES: Record<string, string> = { vi: 'SEA', ja: 'JA', kr: 'KR' };
const agent = values.lang ? { zone: ZONES[values.lang] } : {};
const translations = values.lang ? (JSON.parse(readFileSync(`content/lang/${values.lang}.json`, 'utf8')) as Record<string, string>) : {};
const said = (text: string): string => translations[text] ?? text;
const settleMs = Number(values.after) * 1000;
const screens: { name: string; data: unknown }[] = [];
for (const word of values.kit ? [] : positionals) {
  if (/^[[{"\d]/.test(word)) screens.at(-1)!.data = JSON.parse(word);
  else screens.push({ name: word, data: null });
}

const samples = values.kit ? kitSamples(positionals) : [];
await Promise.all([buildContent(samples), buildWeb()]);
const browser = await launchBrowser();
const game = await openGame(browser, { ...agent, checkConfig: { CloseAnnouncement: 0 } });
game.host.accounts.presetOf = () => values.as;
await game.press(said('同意'));
await game.shows(said('冒险'));

const pictures: Buffer[] = [];
if (values.every) await game.page.evaluate(holdTime);
for (const { name, data } of screens) {
  const isThere = await game.page.evaluate(
    ([view, layer, given]) => (window as unknown as { game: { openView: typeof openView } }).game.openView(view, layer, given),
    [name as ViewName, UILayerType.View, data] as const,
  );
  if (!isThere) {
    console.error(`No view is called "${name}": it needs @RefClass`);
    process.exitCode = 1;
    continue;
  }
  if (values.every) {
    for (let frame = 0; frame < FRAMES; frame++) {
      await game.page.evaluate((seconds) => (window as unknown as Held).letPass(seconds), Number(values.every) / 1000);
      pictures.push(await game.picture(name));
    }
    continue;
  }
  await game.page.waitForTimeout(settleMs);
  pictures.push(await game.picture(name));
  console.log(`build/pictures/${name}.png`);
}
for (const sample of samples) {
  await game.page.evaluate(showSample, JSON.stringify(sample));
  await game.page.waitForTimeout(settleMs);
  pictures.push(await game.picture(sample.name));
  console.log(`build/pictures/${sample.name}.png`);
}
if (pictures.length > 1) writeFileSync('build/pictures/sheet.png', await sideBySide(pictures));
for (const error of game.errors) console.error(error);
if (game.errors.length) process.exitCode = 1;
await game.close();
await browser.close();

/** Runs in the page: from now on its time passes only when it is told to. */
function holdTime(): void {
  const { world } = (window as unknown as { game: { world: World } }).game;
  const step = world.step.bind(world);
  world.step = () => {};
  (window as unknown as Held).letPass = (seconds) => {
    for (let left = seconds; left > 0; left -= 1 / 60) step(Math.min(left, 1 / 60));
  };
}

/** Runs in the page: the sample alone, in place of the one before. */
function showSample(sample: string): void {
  const { prefab, data = {} } = JSON.parse(sample) as { prefab: PrefabNode; data?: Record<string, unknown> };
  const { world, instantiate: make } = (window as unknown as { game: { world: World; instantiate: typeof instantiate } }).game;
  for (const child of [...world.root.children]) child.active = false;
  const node = make(prefab);
  world.root.addChild(node);
  for (const [name, shown] of Object.entries(data)) {
    const component = node.find(name)!.components.find((each) => 'setData' in each && !('ClickSound' in each)) as unknown as { data: unknown };
    component.data = shown;
  }
}

async function sideBySide(all: Buffer[]): Promise<Buffer> {
  const images = await Promise.all(all.map((picture) => loadImage(picture)));
  const heights = images.map(({ width, height }) => (height * SHEET_WIDTH) / width);
  const canvas = createCanvas(SHEET_WIDTH * images.length, Math.max(...heights));
  images.forEach((image, place) => canvas.getContext('2d').drawImage(image, place * SHEET_WIDTH, 0, SHEET_WIDTH, heights[place]!));
  return canvas.toBuffer('image/png');
}
