import { CLIENT_TYPE } from '#client/core/constant/platform';
import { openNewestVersion } from '#client/core/hotUpdate/newestVersion';
import { RGEventType, RGMgr } from '#client/core/manager/RGMgr';
import { shell } from '#client/extension/shell/shell';
import { hostParts } from '#tests/hostParts';
import { play, type Game } from '#tests/play';
import { releases } from '#tests/releases';
import { TestApp } from '#tests/TestApp';
import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';

/** In frames. */
const LONGEST = 300;
const INSTALLED = { version: '15579', files: { 'game.webp': 'old' } };
const NEWEST = { version: '15567', files: { 'game.webp': new Uint8Array(12_345_678) } };

/** The player opens an app whose files lie in this folder. */
function openApp(device: string): TestApp {
  const app = new TestApp(device);
  shell.native = app;
  onTestFinished(() => void (shell.native = null));
  return app;
}

test('the platform of an app logs the player in', async () => {
  const app = openApp((await releases(INSTALLED)).device);
  const parts = hostParts();
  parts.accounts.register('bob', 'secret');
  app.replies.goLogin = ['loginCB', { s_uid: 'bob', verify_token: 'secret' }];
  const game = await play({ parts, agent: { clientType: CLIENT_TYPE.Android, useThirdSystem: true } });
  await game.tap('同意');
  game.view('HangUpView');
  expect(app.commands).toContain('{"method":"goLogin","params":{"isLoginInfoCache":1}}');
  expect(game.host.gameServer.game.playerOf('bob', 1)).not.toBeNull();
});

/** Lets the game go on, frame by frame, while the app downloads. */
async function until(game: Game, app: TestApp, isSo: () => boolean): Promise<void> {
  for (let frame = 0; !isSo(); frame++) {
    if (frame > LONGEST) throw new Error(`in vain: ${isSo}, the screen says "${game.label('updateInfo')}"`);
    await app.arrived();
    await game.pass(1 / 60);
  }
}

test('an app becomes the version that the host has, whatever goes wrong on the way', async () => {
  const { device, buildDir, stopHost, startHost } = await releases(INSTALLED, NEWEST);
  const app = openApp(device);
  openNewestVersion(app);
  await stopHost();

  const game = await play({ account: 'new', agent: { clientType: CLIENT_TYPE.Android }, parts: { ...hostParts(), buildDir } });
  expect(game.label('cur_version_lb')).toBe('1.0.0_15567');
  await until(game, app, () => game.shows('ErrCode 1001ErrCode 1018'));

  const file = join(buildDir, 'update/15567/game.webp');
  const whole = readFileSync(file);
  writeFileSync(file, 'damaged');
  await startHost();
  await game.tap('重试');
  const tries = () => game.errors.filter((error) => error.startsWith('md5对比失败')).length;
  await until(game, app, () => tries() === 4);
  await game.pass(1);
  expect([tries(), game.label('updateInfo')]).toEqual([4, 'ErrCode 1009，正在重新尝试获取中...']);

  writeFileSync(file, whole);
  const sizes: string[] = [];
  RGMgr.Ins!.addListener(RGEventType.RGProgression, () => sizes.push(game.label('sizeText')), null);
  const { restart } = shell;
  shell.restart = () => {
    openNewestVersion(app);
    restart();
  };
  await game.tap('重试');
  await until(game, app, () => game.shows('重新启动游戏中...'));
  expect(sizes).toContain('5/11.77M');
  game.errors.length = 0;
  await game.tap('gp_start');
  expect(RGMgr.Ins!.curJsVer).toBe('15567');
  game.view('HangUpView');

  // Whoever comes back to the game after a release is led to it.
  writeFileSync(join(buildDir, 'update/version.manifest'), '{"version":"15579"}');
  await game.leave(5);
  await until(game, app, () => game.shows('重新启动游戏中...'));
  expect(game.label('cur_version_lb')).toBe('1.0.0_15579');
});
