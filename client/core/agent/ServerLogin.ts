import { AgentConfig } from '#client/core/agent/AgentConfig';
import { AgentEventType } from '#client/core/agent/AgentEventType';
import type { AgentState } from '#client/core/agent/AgentState';
import { LoginGameProxy } from '#client/core/agent/LoginGameProxy';
import { LoginProxy } from '#client/core/agent/LoginProxy';
import { LoginStageType } from '#client/core/agent/LoginStageType';
import { SocketStatusType } from '#client/core/agent/SocketStatusType';
import { setLoginStage } from '#client/core/byName';
import { HostType } from '#client/core/http/HostType';
import { HttpMgr } from '#client/core/http/HttpMgr';
import { serverTime, TimerManager } from '#client/core/manager/TimerManager';
import { ReportType } from '#client/core/utils/enum/ReportTypeEnum';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { named, withClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { shell } from '#client/extension/shell/shell';
import { SocketMgr } from '#client/extension/socket/SocketMgr';
import { SocketEventType } from '#client/extension/socket/types/SocketEventType';
import { Timer } from '#client/extension/time/Timer';
import { openView } from '#client/extension/ui/openView';
import type { LoginGameR_LoginGame_S2C } from '#client/proxy/proto/LoginGameProto';
import type { LoginR_Login_S2C } from '#client/proxy/proto/LoginProto';
import { ErrorCode } from '#client/rules/ErrorCode';

const CONNECT_TRIES = 3;
const RETRY_SECONDS = 1;
/** To open a connection, and then for both logins together. */
const PATIENCE = 10;

/** Opens the connection to the selected server and answers each new one, also after a cut, with the two logins. */
export class ServerLogin {
  /** From the first try to the end of the logins: what breaks in between is tried again. */
  #connecting = false;
  readonly #timer = new Timer();
  #knowsMessages = false;

  constructor(private readonly agent: AgentState) {}

  listen(): void {
    SocketMgr.Ins.addListener(SocketEventType.Connected, this.login, this);
    SocketMgr.Ins.addListener(SocketEventType.Closed, this.#closed, this);
    SocketMgr.Ins.addListener(SocketEventType.RequestLost, () => PopMgr.Ins.show(i18n('网络中断，刚才的操作可能没有完成')), this);
    // The ping's answer sets the clock.
    SocketMgr.Ins.setIgnoreHook(2, 7);
  }

  /** Asked again while a connection is open or being opened, it lets that one go on. */
  connect(): void {
    if (SocketMgr.Ins.isConnecting()) return;
    this.#timer.stop();
    setLoginStage(LoginStageType.CollectLoginServer);
    this.#report(ReportType.RequireConnectLoginServer);
    this.agent._connectSockectTryTimes = CONNECT_TRIES;
    this.#connecting = true;
    this.#launchProxies();
    this.#open();
  }

  /** Before anything is sent every message has to be known. */
  #launchProxies(): void {
    if (!this.#knowsMessages) this.#knowsMessages = withClass<{ init(): void }>('ProxyLauncher', (type) => new type().init());
  }

  close(): void {
    this.#connecting = false;
    this.#timer.stop();
    SocketMgr.Ins.close();
  }

  login(): void {
    const { agent } = this;
    const server = agent.selectServer;
    this.#report(ReportType.ConnectLoginServerSucc);
    this.#loseIfSilent();
    const message = {
      username: agent.account,
      osCode: Number(agent.osCode),
      platform: agent.channel,
      clientPasswd: shell.settings.clientPassword,
      token: agent.tokenFromPhp,
      codeVersion: '1.0.0.0',
      deviceId: '',
      serverId: Number(server?.area ?? 0),
      unitServerId: server?.s_id ?? 0,
      userAgent: JSON.stringify({ userAgent: 'test' }),
      subPlatform: AgentConfig.Ins.AGENT_CODE,
      recommendId: 0,
      recommendPlatform: '',
      ext: JSON.stringify({ ...agent.loginExtData, language: named('SettingModule')?.language }),
    };
    LoginProxy.Ins.LoginRequest(message, [(reply: LoginR_Login_S2C) => this.answered(reply), 'LoginRequestTimeout']);
  }

  answered(reply: LoginR_Login_S2C): void {
    if (reply.err > 0) this.#refused(reply);
    else this.#accepted(reply);
  }

  #refused(reply: LoginR_Login_S2C): void {
    const { agent } = this;
    agent.log('登录登录服异常', reply);
    agent.loginStatus = SocketStatusType.Error;
    this.close();
    setLoginStage(LoginStageType.CollectLoginServerFaild);
    agent.dispatchEvent(AgentEventType.LoginLoginError, { errorCode: reply.err });
    if (reply.err !== ErrorCode.ServerFull) return;
    agent.cleanRecentServerData();
    PopMgr.Ins.show(i18n('当前服务器已爆满，请选择其他服务器'));
    openView('LoginServersPanel');
  }

  #accepted(reply: LoginR_Login_S2C): void {
    const { agent } = this;
    agent.log('登录登录服成功', reply);
    agent.loginR = reply;
    if (reply.newRole) agent.newRole = true;
    // After a cut in the game the player is still in it.
    agent.loginStatus = Math.max(agent.loginStatus, SocketStatusType.LOGIN_LOGIN_SUCCESS);
    agent.loginTime = serverTime();
    agent.dispatchEvent(AgentEventType.LoginLoginSuccess, SocketStatusType.LOGIN_LOGIN_SUCCESS);
    // One connection serves both logins.
    this.#report(ReportType.RequireConnectGameServer);
    this.#report(ReportType.ConnectGameServerSucc);
    this.#report(ReportType.RequireLogin);
    LoginGameProxy.Ins.LoginGameRequest({ playerId: reply.role!.playerId }, [
      (game: LoginGameR_LoginGame_S2C, resumed: boolean) => this.#gameAnswered(game, resumed),
    ]);
  }

  #gameAnswered(reply: LoginGameR_LoginGame_S2C, resumed: boolean): void {
    const { agent } = this;
    if (reply.err > 0) {
      this.#report(ReportType.LoginFail);
      this.close();
      SocketMgr.Ins.showError(2, 5, reply.err);
      agent.dispatchEvent(AgentEventType.LoginGameError);
      return;
    }
    this.#report(ReportType.LoginSucc);
    this.#connecting = false;
    this.#timer.stop();
    agent.loginGameR = reply;
    TimerManager.Ins.setServerTime(reply.serverTime);
    TimerManager.Ins.setOpenServerTime(reply.openTime);
    if (!resumed) {
      agent.loginStatus = SocketStatusType.GAME_LOGIN_SUCCESS;
      SocketMgr.Ins.isHookMsg = true;
    }
    agent.dispatchEvent(AgentEventType.LoginGameSuccess, resumed);
  }

  #open(): void {
    const centre = AgentConfig.Ins.getHost(HostType.Center);
    const server = this.agent.selectServer;
    if (server) SocketMgr.Ins.address = HttpMgr.Ins.secure(new URL(server.address, centre).href);
    this.#loseIfSilent();
    SocketMgr.Ins.connect();
  }

  #closed(): void {
    this.#timer.stop();
    if (this.#connecting && --this.agent._connectSockectTryTimes > 0) {
      this.#timer.later(RETRY_SECONDS, () => this.#open());
      return;
    }
    this.#connecting = false;
    this.agent.dispatchEvent(AgentEventType.LoginGameError);
  }

  #loseIfSilent(): void {
    this.#timer.later(PATIENCE, () => SocketMgr.Ins.testClose());
  }

  /** These steps belong to the way into the game, not to a reconnection. */
  #report(step: ReportType): void {
    if (this.agent.loginStatus < SocketStatusType.GAME_LOGIN_SUCCESS) SDKMgr.Ins.nodeRecord(step);
  }
}
