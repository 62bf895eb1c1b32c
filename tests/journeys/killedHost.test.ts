import { AgentConfig } from '#client/core/agent/AgentConfig';
import { AgentMgr } from '#client/core/agent/AgentMgr';
import { SocketStatusType } from '#client/core/agent/SocketStatusType';
import { localStore } from '#client/core/userCache/localStore';
import { newWorld } from '#client/extension/basecore/Single';
import { logger } from '#client/extension/log/logger';
import { shell } from '#client/extension/shell/shell';
import { SocketMgr } from '#client/extension/socket/SocketMgr';
import { UpdateMgr } from '#client/extension/update/UpdateMgr';
import { PlayerInfoProxy } from '#client/module/player/PlayerInfoProxy';
import { ErrorCode } from '#client/rules/ErrorCode';
import { stateFolder } from '#tests/hostParts';
import { startLogin } from '#tests/localGame';
import { buildTables } from '#tools/content/tables';
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { join } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import { expect, onTestFinished, test, vi } from 'vitest';
import { WebSocket } from 'ws';

const PATIENCE = 60_000;

/** A host in a process of its own. */
async function launch(folder: string, port: number) {
  const options = { stateDir: join(folder, 'state'), buildDir: join(folder, 'build'), port };
  const program = `const { startHost } = await import('#host/main'); console.log((await startHost(${JSON.stringify(options)})).address);`;
  const host = spawn(process.execPath, ['--import', 'tsx', '--input-type=module', '--eval', program], { stdio: ['ignore', 'pipe', 'inherit'] });
  onTestFinished(() => void host.kill('SIGKILL'));
  const [address] = await once(host.stdout, 'data');
  return {
    address: new URL(String(address).trim()),
    async kill() {
      host.kill('SIGKILL');
      await once(host, 'exit');
    },
  };
}

/** The page of a host, without its screens. */
async function openPage({ href }: URL): Promise<void> {
  newWorld();
  localStore.clear();
  const kept = { ...shell };
  const page = {};
  new Function('window', await (await fetch(new URL('launch.js', href))).text())(page);
  Object.assign(shell, page);
  vi.stubGlobal('WebSocket', WebSocket);
  vi.stubGlobal('location', { href });
  logger.open = false;
  onTestFinished(() => {
    SocketMgr.Ins.close();
    Object.assign(shell, kept);
    vi.unstubAllGlobals();
    logger.open = true;
  });
}

async function until(isSo: () => unknown): Promise<void> {
  for (const end = Date.now() + PATIENCE; !isSo(); await sleep(5)) {
    if (Date.now() > end) throw new Error(`in vain: ${isSo}`);
    UpdateMgr.Ins.onLateUpdate(1 / 60);
  }
}

test('what the host has confirmed survives its sudden end', { timeout: 2 * PATIENCE }, async () => {
  const folder = stateFolder();
  await buildTables(join(folder, 'build/assets'));
  let host = await launch(folder, 0);
  await openPage(host.address);
  startLogin(() => AgentMgr.Ins.getPlayerServer());
  await until(() => AgentConfig.Ins.loadAgentSucc);
  const agent = AgentMgr.Ins;
  agent.register('ann');
  await until(() => agent.allServerData.length);
  const enter = async () => {
    agent.loginStatus = SocketStatusType.PHP_LOGIN_SUCCESS;
    agent.connectLoginServer();
    await until(() => agent.loginStatus === SocketStatusType.GAME_LOGIN_SUCCESS);
    SocketMgr.Ins.isHookMsg = false;
  };
  agent.chooseServer(agent.allServerData[0]!.list[0]!);
  await enter();
  const { playerId } = agent.loginR!.role!;

  PlayerInfoProxy.Ins.ChangeNameRequest({ name: '小灯' });
  await until(() => agent.loginGameR!.isCreated);
  await host.kill();
  await until(() => !SocketMgr.Ins.isConnecting());
  host = await launch(folder, Number(host.address.port));
  await enter();
  expect(agent.loginR).toMatchObject({ newRole: false, role: { playerId, name: '小灯' } });

  // It has read the tables: the second name has its price.
  const refused = vi.spyOn(SocketMgr.Ins, 'showError').mockReturnValue();
  PlayerInfoProxy.Ins.ChangeNameRequest({ name: '大灯' });
  await until(() => refused.mock.lastCall?.[2] === ErrorCode.NotEnough);
});
