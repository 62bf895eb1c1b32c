import { AccountLogin } from '#client/core/agent/AccountLogin';
import { AgentConfig } from '#client/core/agent/AgentConfig';
import { AgentEventType } from '#client/core/agent/AgentEventType';
import { AgentState } from '#client/core/agent/AgentState';
import { localAccounts } from '#client/core/agent/localAccounts';
import { LoginStageType } from '#client/core/agent/LoginStageType';
import { ProxyErrorParser } from '#client/core/agent/ProxyErrorParser';
import { ServerLogin } from '#client/core/agent/ServerLogin';
import { SocketStatusType } from '#client/core/agent/SocketStatusType';
import { gameMgr, setLoginStage } from '#client/core/byName';
import { CLIENT_TYPE } from '#client/core/constant/platform';
import { GameHttp } from '#client/core/http/GameHttp';
import { HostType } from '#client/core/http/HostType';
import type { HttpParameters } from '#client/core/http/HttpMgr';
import { httpParameters } from '#client/core/http/HttpMgr';
import { readReply } from '#client/core/http/readReply';
import { ReportType } from '#client/core/utils/enum/ReportTypeEnum';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { SDKMgrEvents } from '#client/core/utils/SDKMgrEvents';
import { ZoneType } from '#client/core/zone/ZoneConfig';
import { ZoneUtils } from '#client/core/zone/ZoneUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { shell } from '#client/extension/shell/shell';
import { SocketMgr } from '#client/extension/socket/SocketMgr';
import type { PlayerServerReply, ServerListReply, ServerRecord } from '#client/proxy/proto/HttpProto';
import type { LoginR_Login_S2C } from '#client/proxy/proto/LoginProto';

/** The reasons for a logout after which the game begins anew. */
const LOGOUT_CODES = [8, 35];

/** Leads an account through its logins, and announces what they bring. */
@RefClass
export class AgentMgr extends AgentState {
  /** The parameter that holds a request's signature. */
  static readonly signKey = 'sign';

  static get Ins() {
    return single(this);
  }

  readonly #accountLogin = new AccountLogin(this);
  readonly #serverLogin = new ServerLogin(this);

  init(): false {
    this._osCode = String(SDKMgr.Ins.sdk.getOsCode());
    this.loginStatus = SocketStatusType.Init;
    SDKMgr.Ins.addListener(SDKMgrEvents.LoginCB, this.sdkLoginCallback, this);
    SDKMgr.Ins.addListener(SDKMgrEvents.LogoutCB, this.sdkLogoutCallback, this);
    SDKMgr.Ins.addListener(SDKMgrEvents.TR_GuideComments, this.guideCommentsCallback, this);
    SocketMgr.Ins._errorParser = new ProxyErrorParser();
    this.#serverLogin.listen();
    return false;
  }

  /** A local account opens to its own device, or to its password. */
  login(account: string, password?: string): void {
    if (!AgentConfig.Ins.useThirdSystem) this.#bringSecret(account, password);
    this.doLogin(account);
  }

  /** Makes a local account and logs it in. */
  register(account: string, password?: string): void {
    this.#bringSecret(account, password);
    this.tryRegisterAccount = account;
    this.#accountLogin.register(account);
  }

  doLogin(account: string): void {
    setLoginStage(LoginStageType.StartLogin);
    this.tryLoginAccount = account;
    this.#accountLogin.login(account);
  }

  getLastLoginAccount(): string {
    return localAccounts.last;
  }

  /** Asks for the servers where the account plays, then for all. */
  getPlayerServer(): void {
    GameHttp.Ins.get(HostType.GetServer, this.#parameters('get_playerServer'), (error, text) => {
      const reply = readReply<PlayerServerReply>(error, text);
      if (reply) {
        this._recentServerData = reply.servers;
        this.#noteRole(reply.servers.find(({ playerList }) => playerList));
        this.dispatchEvent(AgentEventType.GetLastLoginAccountInfoSuccess);
      }
      this.getServerList();
    });
  }

  getServerList(): void {
    if (!this._account) {
      PopMgr.Ins.show(i18n('无法获取服务器列表，需要先登录'));
      return;
    }
    GameHttp.Ins.get(HostType.GetServer, this.#parameters('get_AllServerList'), (error, text) => {
      const reply = readReply<ServerListReply>(error, text);
      if (reply) this.#takeServers(reply);
      else this.dispatchEvent(AgentEventType.GetServerListFaild);
    });
  }

  /** Moves the account to the selected server. */
  swicthServer(): void {
    this.manualClose();
    this.tellSwitch();
    this.connectLoginServer();
  }

  /** Later starts of the game begin with the selected server. Calls back in any case. */
  tellSwitch(callback: (() => void) | null = null): void {
    const parameters = this.#parameters('set_switchServer');
    parameters.add('unitServer', String(this.selectServer!.s_id));
    GameHttp.Ins.get(HostType.GetServer, parameters, callback);
    SDKMgr.Ins.nodeRecord(ReportType.SelectServer);
  }

  connectLoginServer(): void {
    this.#serverLogin.connect();
  }

  loginLoginServer(): void {
    this.#serverLogin.login();
  }

  loginServerSuccessHandler(reply: LoginR_Login_S2C): void {
    this.#serverLogin.answered(reply);
  }

  /** Closes the connection and leaves it closed. */
  manualClose(): void {
    this.#serverLogin.close();
  }

  sdkLoginCallback(_type: unknown, [login]: Record<string, any>[]): void {
    this._account = this.tryLoginAccount = String(login!.s_uid);
    this._sdkToken = login!.verify_token;
    this._loginExtData = login!.ext || {};
    const isApple = AgentConfig.Ins.clientType === CLIENT_TYPE.iOS;
    const zone = ZoneUtils.Ins.area;
    this.qvgid = login!.qvgid || (isApple && zone === ZoneType.GAT ? shell.settings.deviceId : '');
    if (isApple && zone === ZoneType.KR) this._loginExtData.device = 'ios';
    this.sdkUserName = login!.sdkUserName || '';
    this._cch_id = login!.cch_id || '';
    this._app_id = login!.app_id || '';
    this._package_id = login!.package_id || '';
    this.access_token = login!.access_token || login!.accessToken || '';
    this.log('sdk登陆成功', this._account);
    this.login(this._account);
  }

  sdkLogoutCallback(_type: unknown, [logout]: { code: number }[]): void {
    if (!LOGOUT_CODES.includes(logout!.code)) return;
    if ([CLIENT_TYPE.Android, CLIENT_TYPE.iOS].includes(AgentConfig.Ins.clientType)) {
      this._account =
        this._package_id =
        this._app_id =
        this._cch_id =
        this.qvgid =
        this.access_token =
        this._sdkToken =
          '';
    }
    gameMgr().restart();
  }

  guideCommentsCallback(_type: unknown, [answer]: unknown[]): void {
    this.log('guide comments', answer);
  }

  #bringSecret(account: string, password?: string): void {
    this.loginStatus = SocketStatusType.SDK_LOGIN_SUCCESS;
    this._sdkToken = password === undefined ? localAccounts.secretOf(account) : localAccounts.secretFrom(account, password);
  }

  /** By it the player finds his way back to the account. */
  #noteRole(server: ServerRecord | undefined): void {
    if (!server?.playerList || AgentConfig.Ins.useThirdSystem) return;
    const { name, head } = server.playerList;
    localAccounts.noteRole(this._account, { name, head, area: server.area });
  }

  /** The recent servers take part: what was full or closed may be open now. */
  #takeServers({ groups, recommended }: ServerListReply): void {
    this._allServerData = groups;
    this.recommendServer = recommended;
    const all = groups.flatMap(({ list }) => list);
    this._recentServerData = this._recentServerData.flatMap(({ s_id }) => all.find((server) => server.s_id === s_id) ?? []);
    this.dispatchEvent(AgentEventType.GetAllServerListSuccess);
  }

  #parameters(action: string): HttpParameters {
    return httpParameters({ action, username: this._account, token: this._tokenFromPhp });
  }
}
