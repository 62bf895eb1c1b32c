/*
 * Translates the platform's named answers into events, messages to the player and changes of game
 * state. `take` finds the handler by name; the longer cases have methods of their own. Between
 * answers it remembers only the login retries left and a delayed message about a failed share,
 * which `clear` withdraws.
 */
import { AgentConfig, type LaterLaunch } from '#client/core/agent/AgentConfig';
import { LoginStageType } from '#client/core/agent/LoginStageType';
import { SocketStatusType } from '#client/core/agent/SocketStatusType';
import { agentMgr, setLoginStage } from '#client/core/byName';
import { CLIENT_TYPE, CMD_RESULT, UploadAvatarStatus } from '#client/core/constant/platform';
import { reportAd } from '#client/core/nodeRecord/reportAd';
import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import type { SDKMgr } from '#client/core/utils/SDKMgr';
import { SDKMgrEvents } from '#client/core/utils/SDKMgrEvents';
import { named } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import type { Answer } from '#client/extension/shell/PageSdk';

import { Timer } from '#client/extension/time/Timer';
type Handler = (answer: Answer) => void;

/**
 * Retries after the first attempt: the fourth failure in a row is the one that gets announced.
 */
const LOGIN_RETRIES = 3;

const BIND_FAILURES: Record<number, string> = { 1: '取消绑定', 2: '当前非临号', 3: '未知错误' };
/**
 * The order matters: when several flags are set, the first one listed here gives the message.
 */
const PHOTO_FAILURES: Record<string, string> = {
  chooseFail: '选择图片失败',
  cropFail: '裁剪图片失败',
  upFail: '上传图片失败',
  shenheFail: '审核图片失败',
};

/** What each answer of the platform means for the game. */
export class PlatformAnswers {
  private _loginRetryTimes = LOGIN_RETRIES;
  readonly #shareFailure = new Timer();

  constructor(private readonly manager: SDKMgr) {}

  /**
   * The handlers are functions, so `manager` is read when an answer arrives and not while this
   * field is being set up.
   */
  readonly #handlers: Record<string, Handler> = {
    initCB: () => this.manager.sdkStarted(),
    loginCB: (answer) => this.#login(answer),
    logoutCB: (answer) => this.manager.dispatchEvent(SDKMgrEvents.LogoutCB, answer),
    buyCB: (answer) => this.manager.dispatchEvent(SDKMgrEvents.PayCB, answer),
    onXyxStatusCB: (answer) => this.manager.dispatchEvent(SDKMgrEvents.XYXCB, answer),
    copyToClipBoard: (answer) => PopMgr.Ins.show(succeeded(answer) ? i18n('复制成功') : i18n('复制失败')),
    shareCB: (answer) => this.#shared(answer),
    Ads: (answer) => this.#advertised(answer),
    BindPhone: (answer) => this.#boundPhone(answer),
    pressBackCb: () => void this.manager.androidBackBtn(),
    // The token itself stays out of the log.
    firebaseCB: () => this.manager.log('push token received'),
    GoogleAppraisalCB: ({ code }) => this.manager.dispatchEvent(SDKMgrEvents.GoogleAppraisalCB, code),
    guideComments: ({ type }) => this.manager.dispatchEvent(SDKMgrEvents.TR_GuideComments, type),
    upLoadPhoto: (answer) => this.#photo(answer),
    updateAgent: (launch) => AgentConfig.Ins.updateAgent(launch as LaterLaunch),
  };

  take(method: string, answer: Answer): void {
    // Names without a handler are ignored. The check for an own property keeps a name like
    // `toString` from finding what every object inherits.
    if (Object.hasOwn(this.#handlers, method)) this.#handlers[method]!(answer);
  }

  clear(): void {
    this.#shareFailure.stop();
  }

  #login(answer: Answer): void {
    // Only Android insists on a user id. An answer with neither `err` nor `s_uid` is valid on
    // other clients and a failure there.
    const valid = !answer.err && (answer.s_uid || AgentConfig.Ins.clientType !== CLIENT_TYPE.Android);
    if (!valid && this._loginRetryTimes > 0) {
      // Counted down before asking again, because `BaseSDK.login` answers within the call and
      // leads straight back here; otherwise this would never end.
      this._loginRetryTimes--;
      this.manager.logError('sdk失败，再次请求登录');
      this.manager.sdk.login();
      return;
    }
    // Reached on success and on final failure alike, so the next login starts with all its
    // retries.
    this._loginRetryTimes = LOGIN_RETRIES;
    if (valid) {
      // Set before the event, so that its listeners already see the new status.
      agentMgr().loginStatus = SocketStatusType.SDK_LOGIN_SUCCESS;
      this.manager.dispatchEvent(SDKMgrEvents.LoginCB, answer);
    } else {
      setLoginStage(LoginStageType.LoadingSdkFaild);
      this.manager.dispatchEvent(SDKMgrEvents.SdkLoginFaild, answer.errMsg);
    }
  }

  #shared(answer: Answer): void {
    if (succeeded(answer)) {
      this.manager.dispatchEvent(SDKMgrEvents.sharePlatformSuccess);
      return;
    }
    // Shown through the timer rather than at once, so that `clear` can still withdraw it.
    this.#shareFailure.later(1, () => PopMgr.Ins.show(i18n('分享失败')));
  }

  #advertised(answer: Answer): void {
    const { code, data, err, msg } = answer;
    // Success together with -1 means still loading. This has to come before the report, since
    // nothing has been watched or has failed yet.
    if (succeeded(answer) && code === -1) return PopMgr.Ins.show(i18n('广告加载中...'));
    reportAd(answer);
    if (succeeded(answer)) return this.manager.dispatchEvent(SDKMgrEvents.AdWatchDone, data);
    // The parameters come from the manager, because a failed answer may carry no data, like the
    // one from `BaseSDK.playAds`.
    this.manager.dispatchEvent(SDKMgrEvents.AdWatchFaild, this.manager._adParams);
    if (code === -1) PopMgr.Ins.show(i18n('看完广告，才能获得奖励哦'));
    else this.manager.logError(`拉起广告失败:${code ?? 0},${err ?? 0},${msg}`);
  }

  #boundPhone(answer: Answer): void {
    if (!succeeded(answer)) {
      // A missing or unlisted `failCode` gives the general message.
      PopMgr.Ins.show(i18n(BIND_FAILURES[answer.failCode] ?? '绑定失败'));
      return;
    }
    const player = named('PlayerModule');
    // Marked before the event goes out, so that listeners find the phone bound. The module may not
    // exist yet.
    if (player) player.hasBindPhone = true;
    this.manager.dispatchEvent(SDKMgrEvents.bindPhoneDone);
    PopMgr.Ins.show(i18n('绑定成功，即可领取奖励'));
  }

  #photo(answer: Answer): void {
    this.manager.log('upLoadPhoto', answer);
    const { data, imageUrl } = answer;
    if (!succeeded(answer)) {
      // A failure without a known flag shows no message, but the status is reset all the same.
      const failure = Object.keys(PHOTO_FAILURES).find((flag) => data?.[flag]);
      if (failure) PopMgr.Ins.show(i18n(PHOTO_FAILURES[failure]!));
      this.#setPhotoStatus(UploadAvatarStatus.None);
    } else if (data?.uploading) this.#setPhotoStatus(UploadAvatarStatus.Uploading);
    else if (data?.isShenhe || data?.uploadDone) {
      // `isShenhe` and `uploadDone` are handled alike: the first entry is emptied and the new
      // picture goes into the second. A success with none of the three flags changes nothing.
      UserCacheMgr.Ins.saveData('isShenheAvatar', { imageUrl: '' });
      UserCacheMgr.Ins.saveData('AutoAvatar', { imageUrl });
      this.#setPhotoStatus(UploadAvatarStatus.UploadDone);
    }
  }

  #setPhotoStatus(status: UploadAvatarStatus): void {
    const player = named('PlayerModule');
    // Without the player module the status is dropped, not kept for later.
    if (player) player.uploadPhotoStatus = status;
  }
}

function succeeded(answer: Answer): boolean {
  return answer.result === CMD_RESULT.Success;
}
