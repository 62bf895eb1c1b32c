import { startHost } from '#host/main';
import { openPage, takePicture } from '#tests/browser/browser';
import { openApp } from '#tests/browser/openApp';
import { useBrowser } from '#tests/browser/useBrowser';
import { stateFolder } from '#tests/hostParts';
import { buildAppPage, release } from '#tools/release';
import { cpSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';

/** What the start screen needs, and what it loads ahead for the home screen. */
const ASSETS = ['manifest.json', 'fonts', 'login', 'resources', 'model', 'userProto', 'guide', 'hangup', 'shuzhi/item_globe-showing-asia-australia.webp'];

const browser = useBrowser();

test('an app starts from its package, updates itself, and starts the new version', async () => {
  const folder = stateFolder();
  for (const path of ['web', 'host', ...ASSETS.map((name) => `assets/${name}`)]) cpSync(join('build', path), join(folder, path), { recursive: true });
  const host = await startHost({ stateDir: join(folder, 'state'), buildDir: folder });
  onTestFinished(() => host.close());
  await release('1', `${host.address}/update/`, folder);
  await buildAppPage(folder);
  renameSync(join(folder, 'app'), join(folder, 'package'));
  const page = join(folder, 'web/index.html');
  writeFileSync(page, readFileSync(page, 'utf8').replace(/<title>.*<\/title>/, '<title>new version</title>'));
  await release('2', `${host.address}/update/`, folder);

  const window = await openPage(browser());
  const app = await openApp(window.page, folder, host.address);
  await window.page.waitForFunction(() => document.title === 'new version');
  await window.page.waitForFunction(() => (globalThis as any).game?.world?.root.find('loginView'));
  await takePicture(window.page, 'app');
  expect(window.errors).toEqual([]);
  await app.close();
});
