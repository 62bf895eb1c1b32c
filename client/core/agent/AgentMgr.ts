import type { ServerGroup, ServerRecord } from '#client/proxy/proto/HttpProto';
import { AgentEventType } from '#client/core/agent/AgentEventType';
import { SocketStatusType } from '#client/core/agent/SocketStatusType';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { Listener } from '#client/extension/eventListener/Listener';

export interface LoginRole {
  playerId: number;
  name: string;
  createDt: number;
}

/** The account and what its logins returned; the event source of the login road. */
@RefClass
export class AgentMgr extends Listener {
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
  loginR: { newRole?: boolean; role?: LoginRole } | null = null;
  loginGameR: { configVersion?: string; isCreated?: boolean } | null = null;
  session_key = '';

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
  _recentServerData: ServerRecord[] = [];
  _serverOpenInfo = { openTime: 0 };
  _selectServer: ServerRecord | null = null;

  static get Ins(): AgentMgr {
    return single(this);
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

  get serverOpenInfo(): { openTime: number } {
    return { ...this._serverOpenInfo };
  }

  /** The configuration version of the game server. */
  get serVer(): string {
    return this.loginGameR?.configVersion ?? '';
  }

  get selectServer(): ServerRecord | null {
    return this._selectServer;
  }

  set selectServer(server: ServerRecord | null) {
    this._selectServer = server;
    this._serverOpenInfo = { openTime: server?.openTime ?? 0 };
    this.dispatchEvent(AgentEventType.SelectServerChanged);
  }
}
