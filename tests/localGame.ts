import { localStore } from '#client/core/userCache/localStore';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { newWorld } from '#client/extension/basecore/Single';
import { logger } from '#client/extension/log/logger';
import { shell } from '#client/extension/shell/shell';
import { SocketMgr } from '#client/extension/socket/SocketMgr';
import { clock } from '#client/extension/time/clock';
import { LoginMgr } from '#client/module/login/LoginMgr';
import { GameServer } from '#host/game/GameServer';
import { gameServices } from '#host/http/gameServices';
import { written } from '#host/http/HttpServices';
import { clientSettings, launchRecord } from '#host/launch';
import { hostParts } from '#tests/hostParts';
import { inMemory } from '#tests/inMemory';
import { passTime, settled } from '#tests/time';
import { onTestFinished } from 'vitest';

/** What the host is made of. */
const HOST = { GameServer, gameServices };
export type HostModules = typeof HOST;

/** What a page would get from a host in this process; each start of the client begins with nothing in memory. */
export function localHost(parts = hostParts(), host: HostModules = HOST) {
  const services = host.gameServices(parts);
  const gameServer = new host.GameServer(parts);
  /** Every HTTP request, with the client's time in ms. */
  const requests: { at: number; path: string; query: URLSearchParams }[] = [];
  const [kept, wasOpen] = [{ ...shell }, logger.open];
  onTestFinished(() => {
    Object.assign(shell, kept);
    logger.open = wasOpen;
  });

  return {
    ...parts,
    services,
    gameServer,
    requests,
    /** The page is opened, on a device that has never seen the game unless said otherwise. */
    start({ sameDevice = false, agent = {} } = {}): void {
      newWorld();
      logger.open = false;
      if (!sameDevice) localStore.clear();
      shell.agent = { ...launchRecord('http://host', parts.settings), ...agent };
      shell.settings = clientSettings('http://host', parts.settings);
      shell.onVisibility = () => () => {};
      shell.onLine = () => () => {};
      shell.onError = () => {};
      shell.onKeyDown = () => {};
      shell.fetch = async (address) => {
        const url = new URL(address);
        requests.push({ at: clock.now(), path: url.pathname, query: url.searchParams });
        const answer = await services.answer(url);
        return new Response(written(answer?.body), { status: answer?.status ?? 404 });
      };
      SocketMgr.Ins.transport = inMemory(gameServer);
    },
  };
}

/** Begins the login without its screens: `accepted` stands where these would go on with the account. */
export function startLogin(accepted: () => void): void {
  Object.assign(LoginMgr.Ins, { phpLoginSuccessHandler: accepted });
  SDKMgr.Ins.sdkInit(() => LoginMgr.Ins._onSDKInited());
}

/** Lets the time pass frame by frame; what client and host have sent each other arrives in between. */
export async function wait(seconds: number): Promise<void> {
  for (let frame = 0; frame < seconds * 60; frame++) {
    passTime(1 / 60);
    await settled();
  }
}
