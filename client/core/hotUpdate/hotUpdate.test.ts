import { strToU8, zipSync } from 'fflate';
import { createHash } from 'node:crypto';
import { cpSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import '#client/screens';
import { CLIENT_TYPE } from '#client/core/constant/platform';
import { openNewestVersion } from '#client/core/hotUpdate/newestVersion';
import { readBundleList } from '#client/core/hotUpdate/smallPackage';
import { RGEventType, RGMgr } from '#client/core/manager/RGMgr';
import { localStore } from '#client/core/userCache/localStore';
import { LanguageType } from '#client/core/zone/LanguageType';
import { newWorld } from '#client/extension/basecore/Single';
import { attempt } from '#client/extension/log/attempt';
import { shell } from '#client/extension/shell/shell';
import { SettingModule } from '#client/module/setting/SettingModule';
import { releases, type Version } from '#tests/releases';
import { TestApp } from '#tests/TestApp';

const SEARCH_PATHS = 'HotUpdateSearchPaths';
const OLDEST: Version = {
  version: '15567',
  files: { 'index.html': 'start a', 'code/a.js': 'a', 'assets/ui/map.webp': 'new map', 'assets/main/prefabs/view/Home.json': '[2]' },
};
const INSTALLED: Version = {
  version: '15579',
  files: { 'index.html': 'start b', 'code/b.js': 'b', 'assets/ui/map.webp': 'old map', 'assets/main/prefabs/view/Home.json': '[1]' },
};
const NEWEST: Version = {
  version: '15600',
  files: { 'index.html': 'start c', 'code/c.js': 'c', 'assets/ui/map.webp': 'old map', 'assets/main/prefabs/view/Home.json': '[3]' },
};

/** The app is opened, and perhaps killed on the way. */
function open(device: string, changesToLive = Infinity): TestApp {
  newWorld();
  const app = new TestApp(device);
  app.changesToLive = changesToLive;
  shell.native = app;
  try {
    openNewestVersion(app);
  } catch (error) {
    if (!app.isDead) throw error;
  }
  return app;
}

/** The version that an open app runs: each file must be there as it belongs to it. */
function versionOf(app: TestApp): string | undefined {
  const isWhole = ({ files }: Version) => Object.entries(files).every(([name, content]) => app.fileExists(name) && app.readText(name) === content);
  const version = [OLDEST, INSTALLED, NEWEST].find(isWhole)?.version;
  expect(RGMgr.Ins!.curJsVer).toBe(version);
  return version;
}

/** Until the update has ended in one way or another; tells what the player has read. */
function update(version: string): Promise<string[]> {
  const told: string[] = [];
  return new Promise((resolve) => {
    const hear = (_type: unknown, [text]: [string]) => {
      told.push(text);
      if (/获取成功|ErrCode 10(00|01|04|10)/.test(text)) resolve(told);
    };
    RGMgr.Ins!.addListener(RGEventType.RGFail, hear, null);
    RGMgr.Ins!.addListener(RGEventType.RGSuccess, hear, null);
    RGMgr.Ins!.startUpdate(version);
  });
}

beforeEach(() => {
  const kept = { ...shell };
  localStore.clear();
  shell.agent = { clientType: CLIENT_TYPE.Android };
  const spies = [
    vi.spyOn(console, 'error').mockReturnValue(),
    vi.spyOn(SettingModule.prototype, 'language', 'get').mockReturnValue(LanguageType.Chinese),
  ];
  return () => {
    Object.assign(shell, kept);
    for (const spy of spies) spy.mockRestore();
  };
});

test('however an update is interrupted, the next start has one version whole, and goes on', async () => {
  const { device } = await releases(INSTALLED, OLDEST, NEWEST);
  const before = `${device}.before`;
  const { set } = localStore;
  const storing = vi.spyOn(localStore, 'set').mockImplementation((key, text) => {
    attempt('storing', () => (shell.native as TestApp).change(() => set(key, text)));
  });
  onTestFinished(() => storing.mockRestore());

  let app = open(device);
  for (const [from, to] of [['15579', '15567'], ['15567', '15600']] as const) {
    cpSync(device, before, { recursive: true });
    const paths = localStore.get(SEARCH_PATHS) ?? '[]';
    const found = new Set<string | undefined>();
    for (let changes = 0, isKilled = true; isKilled; changes++) {
      rmSync(device, { recursive: true });
      cpSync(before, device, { recursive: true });
      set(SEARCH_PATHS, paths);
      app = open(device, changes);
      if (!app.isDead) await update(to);
      // The start after the update changes the device, too.
      if (!app.isDead) app = open(device, app.changesToLive);
      isKilled = app.isDead;

      app = open(device);
      const version = versionOf(app);
      expect([from, to], `killed at change ${changes}`).toContain(version);
      found.add(version);
      if (version === from) await update(to);
      expect(versionOf(open(device)), `killed at change ${changes}`).toBe(to);
    }
    expect(found).toEqual(new Set([from, to]));
    rmSync(before, { recursive: true });
  }
});

test('an app that was installed anew starts as it was installed, not with half an old update', async () => {
  const { device, install } = await releases(INSTALLED, OLDEST, NEWEST);
  open(device);
  await update('15567');
  expect(versionOf(open(device))).toBe('15567');
  install(NEWEST);
  expect(versionOf(open(device))).toBe('15600');
});

test('what has arrived is not fetched again by the next start', async () => {
  const { device, buildDir } = await releases(INSTALLED, OLDEST);
  const file = join(buildDir, 'update/15567/code/a.js');
  writeFileSync(file, 'damaged');
  open(device);
  expect(await update('15567')).toContain('ErrCode 1010');
  writeFileSync(file, 'a');
  const app = open(device);
  await update('15567');
  const names = app.downloads.map((address) => address.replace(/^.*update\//, ''));
  expect(names).toEqual(['version_15567.manifest', 'project_15567.manifest', '15567/code/a.js']);
});

const evil = zipSync({ '../../../evil.js': strToU8('evil') });
const asset = { size: evil.length, md5: createHash('md5').update(evil).digest('hex'), path: 'evil' };
test.each([
  ['a name that climbs', { assets: { '../evil.js': asset } }, 'ErrCode 1001ErrCode 1018'],
  ['a name of the whole device', { assets: { '/tmp/evil.js': asset } }, 'ErrCode 1001ErrCode 1018'],
  ['a search path elsewhere', { searchPaths: ['../..'] }, 'ErrCode 1001ErrCode 1018'],
  ['a version that is a path', { version: '../1' }, 'ErrCode 1001ErrCode 1018'],
  ['an archive with a name that climbs', { assets: { 'evil.zip': { ...asset, compressed: true } } }, 'ErrCode 1010'],
])('an update with %s is refused', async (_what, changes, told) => {
  const { device, buildDir } = await releases(INSTALLED, OLDEST);
  const path = join(buildDir, 'update/project_15567.manifest');
  writeFileSync(path, JSON.stringify({ ...JSON.parse(readFileSync(path, 'utf8')), ...changes }));
  writeFileSync(join(buildDir, 'update/evil'), evil);
  open(device);
  expect(await update('15567')).toContain(told);
  expect(versionOf(open(device))).toBe('15579');
  expect(readdirSync(join(device, '..'), { recursive: true }).filter((name) => /evil\.js/.test(String(name)))).toEqual([]);
});

test('an app asks once a run whether it has to change', async () => {
  const { device } = await releases(INSTALLED);
  open(device);
  expect([RGMgr.Ins!.checkUpdate(''), RGMgr.Ins!.checkUpdate('15567'), RGMgr.Ins!.checkUpdate('15567')]).toEqual([false, true, false]);
  open(device);
  expect(RGMgr.Ins!.checkUpdate('15579')).toBe(false);
});

test('a small app updates all but the bundles that it leaves on the host', async () => {
  const { device } = await releases(INSTALLED, { version: '15567', files: { ...OLDEST.files, 'assets/chat/bubble.webp': 'new' } });
  shell.agent!.isSmallPkg = true;
  const { downloads } = open(device);
  await update('15567');
  expect(downloads[0]).toMatch(/\/update\/version_small_15567\.manifest$/);
  const app = open(device);
  expect([versionOf(app), app.fileExists('assets/chat/bubble.webp')]).toEqual(['15567', false]);
  expect(readBundleList(app, '15567')).toContain('chat');
});
