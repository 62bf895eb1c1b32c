import '#engine/headless';
import { expect, onTestFinished, test, vi } from 'vitest';
import { AgentMgr } from '#client/core/agent/AgentMgr';
import { SocketStatusType } from '#client/core/agent/SocketStatusType';
import { GameMgr } from '#client/core/manager/GameMgr';
import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { ReportType } from '#client/core/utils/enum/ReportTypeEnum';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { ModuleMgr } from '#client/extension/module/ModuleMgr';
import { SocketMgr } from '#client/extension/socket/SocketMgr';
import { UpdateMgr } from '#client/extension/update/UpdateMgr';
import { Main } from '#client/Main';
import { LoginMgr, LoginMgrEventType } from '#client/module/login/LoginMgr';
import { SettingModule } from '#client/module/setting/SettingModule';
import { LoginGameProxy } from '#client/proxy/proxy/LoginGameProxy';
import { World } from '#engine/World';
import { localHost, wait } from '#tests/localGame';

async function openPage(agent = {}) {
  const host = localHost();
  host.start({ agent });
  const world = new World();
  onTestFinished(() => world.destroy());
  world.resize(720, 1280);
  world.root.addComponent(Main);
  world.step(1 / 60);
  await wait(0.1);
  return host;
}

test('the start reads the launch record, and a frame reaches all who wait for it', async () => {
  const host = await openPage({ zone: 'KR', zoneSelect: true });
  expect(host.requests[0]!.query.get('platform')).toBe('master_kr');
  expect([SettingModule.Ins.bgmVolume, SettingModule.Ins.voiceVolume, SettingModule.Ins.soundVolume]).toEqual([0.4, 1, 0.8]);
  expect(UpdateMgr.Ins.frame).toBeGreaterThan(0);
  await wait(2);
  expect(host.store.read('steps')).toEqual({ [ReportType.InitGame]: 1 });
});

test('the game is entered once for each login data, and left before it is entered again', async () => {
  await openPage();
  const steps: string[] = [];
  vi.spyOn(SDKMgr.Ins, 'nodeRecord').mockImplementation((type) => void steps.push(ReportType[type]));
  for (const hook of ['enterGame', 'exitGame'] as const) {
    vi.spyOn(ModuleMgr.Ins, hook).mockImplementation(() => void steps.push(hook));
  }
  Object.assign(LoginMgr.Ins, { phpLoginSuccessHandler: () => AgentMgr.Ins.getPlayerServer() });
  AgentMgr.Ins.register('ann');
  await wait(0.1);
  AgentMgr.Ins.chooseServer(AgentMgr.Ins.allServerData[0]!.list[0]!);
  AgentMgr.Ins.connectLoginServer();
  await wait(0.1);
  steps.length = 0;

  const enter = async () => {
    SocketMgr.Ins.setIgnoreHook(2, 15);
    LoginGameProxy.Ins.GetCommonInfoRequest([(data: unknown) => LoginMgr.Ins.dispatchEvent(LoginMgrEventType.GetUserInfoSucceed, data)]);
    await wait(0.1);
  };
  await enter();
  expect(steps).toEqual(['enterGame', 'CreateRole', 'StartGameLogic']);
  expect(AgentMgr.Ins).toMatchObject({ newRole: false, loginStatus: SocketStatusType.ENTER_MAIN_DONE });
  expect(UserCacheMgr.Ins._userId).toBe(AgentMgr.Ins.loginR!.role!.playerId);
  expect([SocketMgr.Ins.isHookMsg, GameMgr.Ins._inGame]).toEqual([false, true]);

  await enter();
  expect(steps.slice(3)).toEqual(['exitGame', 'enterGame', 'StartGameLogic']);
});
