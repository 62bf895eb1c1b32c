/*
 * Checks loading by path, the cache time, the order and stopping of requests, failures, and the
 * addresses that files are taken from. Pictures are faked and the clock is stopped, so time moves
 * by `passTime` and pending loads finish in `settled`. The manager is one shared instance, which
 * is why tests set the cache times and limits they depend on.
 */
import { LoadPriorityType, ResourceLoader } from '#client/extension/resource/ResourceLoader';
import { ResourceManager } from '#client/extension/resource/ResourceManager';
import { extAssetMgr } from '#client/extension/resource/Velmorra-asset-manager';
import { shell } from '#client/extension/shell/shell';
import { assets } from '#engine/assets/assets';
import { SpriteFrame } from '#engine/assets/SpriteFrame';
import { passTime, settled, stopClock } from '#tests/time';
import { usePictures } from '#tests/usePictures';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';

const ICON = 'ext_ui/activity/entranceIcon/common_gnkq_baoxiang.png';
const HASHED = ICON.replace('.png', '_ef6b3.png');
const files = { 'bag/one': 'bag/one.webp', 'chat/two': 'chat/two.webp', [ICON.replace('.png', '')]: ICON };

let asked: string[];
let manager: ResourceManager;

beforeEach(() => {
  stopClock();
  asked = usePictures(files, { [ICON]: HASHED });
  manager = ResourceManager.sInstance;
});
// 200 seconds are more than the 60 of cache time and a check step of 5, so idle assets of one test
// are due before the next.
afterEach(() => passTime(200));

async function load(path: string): Promise<SpriteFrame> {
  let loaded: SpriteFrame | null = null;
  manager.loadSpriteFrame(path, (_error, frame) => (loaded = frame));
  // The callback must come later, even for an asset that is loaded already.
  expect(loaded).toBeNull();
  await settled();
  return loaded!;
}

test('an asset stays while somebody keeps it, and goes after the cache time', async () => {
  manager.init(1, 1);
  // The later call wins: with a cache time of 1 second the frame would be gone before the 59
  // seconds below have passed.
  manager.init(60, 5);
  const frame = await load('bag/one.png');
  expect([frame.width, frame.height]).toEqual([30, 20]);
  manager.cacheAsset(frame);
  manager.cacheAsset(frame);
  // Two keeps and one release leave one reference, so the 200 seconds don't touch the frame.
  manager.uncacheAsset(frame);
  passTime(200);
  expect(assets.find(SpriteFrame, 'bag/one')).toBe(frame);
  manager.uncacheAsset(frame);
  passTime(59);
  expect(assets.find(SpriteFrame, 'bag/one')).toBe(frame);
  // 59 + 6.1 = 65.1 seconds, just over the cache time plus one check step, so a check has come
  // after the limit.
  passTime(6.1);
  expect(assets.find(SpriteFrame, 'bag/one')).toBeNull();
});

test('an asset that is asked for as its time ends comes, and stays', async () => {
  manager.init(60, 5);
  await load('bag/one.png');
  passTime(59);
  // Not awaited yet: the request is still open while the clock runs past the limit. What the
  // caller gets in the end must be the frame that `assets` knows.
  const handedOut = load('bag/one.png');
  passTime(6.1);
  expect(assets.find(SpriteFrame, 'bag/one')).toBe(await handedOut);
});

test('a stopped load never calls back, the ones behind it do', async () => {
  manager.init(60, 5);
  manager.maxRequestCountSimultaneously = 1;
  const calls: string[] = [];
  const ids = ['bag/one', 'chat/two'].map((path) => manager.loadSpriteFrame(path, () => calls.push(path)));
  manager.loadList(['bag/one', 'chat/two'], SpriteFrame, (_error, frames) => calls.push(`${frames!.length} in a list`));
  // The first load is running already, so just its callback is dropped. The second still waits and
  // is skipped when the place becomes free, after which the list gets its turn.
  ids.forEach((id) => manager.stopLoad(id));
  await settled();
  expect(calls).toEqual(['2 in a list']);
});

test('who waits for a screen does not wait for what hangs on a slow line', async () => {
  const loader = new ResourceLoader();
  loader.maxRequestCountSimultaneously = 1;
  const calls: string[] = [];
  const add = (name: string, load: () => Promise<void>, priority?: LoadPriorityType) => loader.add(load, () => calls.push(name), priority);
  add('hangs', () => new Promise(() => {}));
  add('a picture', async () => {});
  // It is put before the waiting picture and may pass the limit of 1. The picture never starts,
  // because the hanging load doesn't give its place back.
  add('a screen', async () => {}, LoadPriorityType.View);
  await settled();
  expect(calls).toEqual(['a screen']);
});

test('a load that fails says so, and is logged once', async () => {
  const log = vi.spyOn(console, 'error').mockReturnValue();
  const done = vi.fn();
  for (const _ of [1, 2]) manager.load('bag/none', SpriteFrame, done);
  await settled();
  // The address is refused inside the request, so the error reaches `done` like that of a failed
  // load.
  manager.loadRemote('file:///etc/passwd', { ext: '.bin' }, done);
  await settled();
  expect(done.mock.calls).toEqual(Array(3).fill([expect.any(Error), null]));
  expect(log).toHaveBeenCalledOnce();
  log.mockRestore();
});

test('a bundle that is not there is not called loaded', async () => {
  const done = vi.fn();
  for (const name of ['chat', 'nowhere']) manager.loadBundle(name, done);
  await settled();
  // `chat` counts as a bundle because a path of the manifest begins with `chat/`.
  expect(done.mock.calls).toEqual([[null, { name: 'chat', address: 'chat' }], [expect.any(Error), null]]);
});

test('external pictures lie under the name that the version map gives them', async () => {
  manager.init(60, 5);
  extAssetMgr.init(undefined, 'remote/ext-res', 'version.15579.json');
  await load(ICON);
  expect(asked).toEqual([`remote/ext-res/${HASHED}`]);
  // Undefined doesn't clear the folder: the former one stays.
  extAssetMgr.baseDir = undefined;
  expect(extAssetMgr.baseDir).toBe('remote/ext-res');
  extAssetMgr.baseDir = '';
  expect(await extAssetMgr.resolve(ICON.replace('.png', ''))).toBe(HASHED);
  extAssetMgr.baseDir = 'ext-res';
});

// With or without a slash at the end of the host, one slash stands before `assets`.
test.each([
  ['https://res.example', 'https://res.example/assets/chat/two.webp'],
  ['https://res.example/town/', 'https://res.example/town/assets/chat/two.webp'],
])('a small package takes from the resource host %s what it leaves out', async (RemoteResHost, address) => {
  manager.init(60, 5);
  shell.agent = { isSmallPkg: true, RemoteResHost };
  // The first part of the path decides: `chat/two` moves to the host, `bag/one` stays in the
  // package.
  manager.bundleOutside = ['chat'];
  await load('chat/two');
  await load('bag/one');
  expect(asked).toEqual([address, 'bag/one.webp']);
  shell.agent = null;
});
