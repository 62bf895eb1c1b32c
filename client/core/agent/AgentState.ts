import { AgentEventType } from '#client/core/agent/AgentEventType';
import { SocketStatusType } from '#client/core/agent/SocketStatusType';
import { Listener } from '#client/extension/eventListener/Listener';
import { i18n } from '#client/extension/i18n/i18n';
import { shell } from '#client/extension/shell/shell';
import type { ServerGroup, ServerRecord } from '#client/proxy/proto/HttpProto';
import type { LoginGameR_LoginGame_S2C } from '#client/proxy/proto/LoginGameProto';
import type { LoginR_Login_S2C } from '#client/proxy/proto/LoginProto';

/** The account, its servers, and what its logins returned. */
export class AgentState extends Listener {
  readonly isInternal = true;
  session_key = '';
  tryRegisterAccount = '';
  tryLoginAccount = '';
  qvgid = '';
  access_token = '';
  sdkUserName = '';
  /** Server time in seconds at which the login server accepted the account. */
  loginTime = 0;
  recommendServer: ServerRecord[] = [];
  newRole = false;
  loginStatus = SocketStatusType.Init;
  loginR: LoginR_Login_S2C | null = null;
  loginGameR: LoginGameR_LoginGame_S2C | null = null;

  _loginPhpTryTimes = 3;
  _connectSockectTryTimes = 3;
  _account = '';
  _sdkToken = '';
  _cch_id = '';
  _app_id = '';
  _package_id = '';
  _loginExtData: Record<string, unknown> = {};
  _tokenFromPhp = '';
  _channel = '';
  /** Channel and platform code of a launch record that came during the run. */
  _channelTemp = '';
  _platform = '';
  _project = '';
  _osCode = '';
  _allServerData: ServerGroup[] = [];
  /** The latest first. */
  _recentServerData: ServerRecord[] = [];
  _selectServer: ServerRecord | null = null;

  /** What requests are signed with. */
  get loginKey(): string {
    return shell.settings.signKey + this._project;
  }

  set project(project: string) {
    this._project = project;
  }

  get account(): string {
    return this._account;
  }

  get sdkToken(): string {
    return this._sdkToken;
  }

  get cch_id(): string {
    return this._cch_id;
  }

  get app_id(): string {
    return this._app_id;
  }

  get package_id(): string {
    return this._package_id;
  }

  get loginExtData(): Record<string, unknown> {
    return this._loginExtData;
  }

  /** Shows services that take no token who asks. */
  get suid(): string {
    return String(this._loginExtData.suid ?? '');
  }

  get tokenFromPhp(): string {
    return this._tokenFromPhp;
  }

  get channel(): string {
    return this._channel;
  }

  get osCode(): string {
    return this._osCode;
  }

  get allServerData(): ServerGroup[] {
    return this._allServerData;
  }

  /** The configuration version of the game server. */
  get serVer(): string {
    return this.loginGameR?.configVersion ?? '';
  }

  get serverOpenInfo(): { openTime: number } {
    return { openTime: this._selectServer?.openTime ?? 0 };
  }

  get serverName(): string {
    return i18n`${this._selectServer?.area ?? ''}服`;
  }

  get selectServer(): ServerRecord | null {
    return this._selectServer;
  }

  set selectServer(server: ServerRecord | null) {
    this._selectServer = server;
    this.dispatchEvent(AgentEventType.SelectServerChanged);
  }

  getRecentServerData(): ServerRecord[] {
    return this._recentServerData;
  }

  cleanRecentServerData(): void {
    this._recentServerData = [];
  }

  /** The player's own choice. Each server list that arrives selects the latest server anew, so it must be that one. */
  chooseServer(server: ServerRecord): void {
    this._recentServerData = [server, ...this._recentServerData.filter((other) => other.s_id !== server.s_id)];
    this.selectServer = server;
  }

  clear(): void {
    this.loginR = null;
  }
}
