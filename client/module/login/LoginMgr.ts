import { LoginStageType } from '#client/core/agent/LoginStageType';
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
