import { AgentConfig } from '#client/AgentConfig';
import { AgentMgr } from '#client/core/agent/AgentMgr';
import { LoginStageType } from '#client/core/agent/LoginStageType';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { Listener } from '#client/extension/eventListener/Listener';

export enum LoginMgrEventType {
  /** The login game data. */
  GetUserInfoSucceed,
  StartGame,
  GetServerListSucceed,
  Maintained,
  unselectedServer,
  ClickedTheLoginView,
  StageChanged,
}

/** Leads from the start scene to the first frame of the game. */
@RefClass
export class LoginMgr extends Listener {
  _loadConfigRetryTime = 3;
  _getLoginGameCommonInfoRetryTime = 3;
  _parseConfigDone = false;
  #loginStage = LoginStageType.InitGame;

  static get Ins(): LoginMgr {
    return single(this);
  }

  /** The platform first: it brings the accounts and may know the player already. */
  start(): void {
    SDKMgr.Ins.sdkInit(() => this._onSDKInited());
  }

  _onSDKInited(): void {
    AgentConfig.Ins.init();
    AgentMgr.Ins.init();
    this.loginStageType = LoginStageType.InitGame;
  }

  get loginStageType(): LoginStageType {
    return this.#loginStage;
  }

  set loginStageType(stage: LoginStageType) {
    this.#loginStage = stage;
    this.dispatchEvent(LoginMgrEventType.StageChanged);
  }

  get parseConfigDone(): boolean {
    return this._parseConfigDone;
  }
}
