/*
 * Connects the game to the SDK object of the web page around it. Requests go straight to that
 * object, and its answers come back through callbacks, mostly on to `jscb` of the context. What
 * the page says unasked arrives in `callJS`, where advertisements take a path of their own. `init`
 * must come first, since it sets both the context and `callJS`.
 */
import { CMD_RESULT } from '#client/core/constant/platform';
import { reportAd } from '#client/core/nodeRecord/reportAd';
import type { SDKMgr } from '#client/core/utils/SDKMgr';
import { SDKMgrEvents } from '#client/core/utils/SDKMgrEvents';
import { BaseSDK } from '#client/core/utils/sdks/BaseSDK';
import { DevelopmentPageSdk } from '#client/core/utils/sdks/DevelopmentPageSdk';
import { adInfo } from '#client/core/utils/sdks/role';
import type { AdParams, Command } from '#client/core/utils/sdks/SdkInterface';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import type { Answer, PageSdk } from '#client/extension/shell/PageSdk';
import { shell } from '#client/extension/shell/shell';

/** The platform of the page that the game runs in. Where the page brings none, nothing happens and nobody is answered. */
@RefClass
export class H5Sdk extends BaseSDK {
  declare _context: SDKMgr;
  /**
   * The page's own SDK comes first; the development one is used only where the settings allow it.
   * With null, the optional calls below do nothing.
   */
  readonly _platform: PageSdk | null = shell.pageSdk ?? (shell.settings.standsInForPlatform ? new DevelopmentPageSdk() : null);

  override init(context: SDKMgr): void {
    this._context = context;
    // Without a platform the start is still announced, so that the game can go on.
    if (!this._platform) return context.jscb('initCB', {});
    // Set before the platform's `init`, so that whatever it says from then on has a receiver. The
    // arrow function keeps `this`.
    this._platform.callJS = (method, answers) => this.callJS(method, answers);
    this._platform.init(({ code }) => {
      if (code === 1) context.jscb('initCB', { method: 'initCB' });
      else this.log('QVSDK初始化失败');
    });
  }

  override login(): void {
    this._platform?.login((answer) => {
      const { err, cch_id, app_id, openid, token, sdkUserName, qvgid, access_token, ext } = answer;
      // Copied only when present: a later answer without them leaves the earlier values standing.
      if (answer.isBlockRecharge) this._context.blockRechargeFromThirdSdk = true;
      if (answer.getOrderExt) this._context.getOrderExt = answer.getOrderExt;
      // The names change here: `openid` becomes `s_uid`, which `PlatformAnswers` checks, and
      // `token` becomes `verify_token`.
      const login = { err, cch_id, app_id, s_uid: openid, verify_token: token, sdkUserName, qvgid, access_token, ext };
      this._context.jscb('loginCB', login);
    });
  }

  override loginOut(): void {
    this._platform?.loginOut?.();
  }

  override switchAccount(): void {
    this._platform?.goSwitchUser();
  }

  override purchase(order: string, callback?: (answer: Answer) => void): void {
    // Without a platform the optional call skips its arguments too, so the order isn't even
    // parsed.
    this._platform?.purchase(JSON.parse(order) as Answer, (answer) => {
      this.log('充值成功回调');
      callback?.(answer);
    });
  }

  override gameReport(report: { type: string; data: object }): void {
    this._platform?.gameReport(report, () => {});
  }

  override share(content: Answer): void {
    this._platform?.share(content, (answer) => this._context.jscb('shareCB', answer));
  }

  override cmd(command: Command, callback?: (answer: Answer) => void): void {
    this._platform?.cmd(command, (answer) => callback?.(answer));
  }

  /** An advertisement that fails here is only told to the player; nobody who waits for it hears of it. */
  override callJS(method: string, answers: Answer[]): void {
    const [first] = answers;
    if (first?.type !== 'Ads') return super.callJS(method, answers);
    // This path goes round `jscb`, so the report that `PlatformAnswers` would make has to be made
    // here.
    reportAd(first);
    if (first.result === CMD_RESULT.Success) this._context.dispatchEvent(SDKMgrEvents.AdWatchDone, first.data);
    else if (first.code === -1) PopMgr.Ins.show(i18n('看完广告，才能获得奖励哦'));
    else PopMgr.Ins.show(i18n`拉起广告失败:${first.code ?? 0},${first.err ?? 0},${first.msg}`);
  }

  override loadAds(): void {
    // Nothing is loaded ahead on a page, so loading counts as done at once.
    this._context.dispatchEvent(SDKMgrEvents.AdLoadDone);
  }

  override playAds(ad: AdParams): void {
    this._platform?.loadAd({ data: ad, info: adInfo() });
  }

  override upLoadPhoto(): void {
    this._platform?.upLoadPhoto((answer) => this._context.jscb('upLoadPhoto', answer));
  }
}
