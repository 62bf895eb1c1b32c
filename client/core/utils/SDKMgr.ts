/*
 * Passes calls of the game on to the SDK object that fits the client type, and leads the
 * platform's answers back through jscb to PlatformAnswers, which gets this manager to work on.
 * Listeners learn of results through events. Remote switches are read from the agent's table and
 * cached here until clearCache, and reports go both to the platform and to HomeReport.
 */
import { AgentConfig } from '#client/core/agent/AgentConfig';
import { CLIENT_TYPE, PerformType } from '#client/core/constant/platform';
import { BottomMenuEnum } from '#client/core/constant/screen';
import { HomeReport } from '#client/core/nodeRecord/HomeReport';
import { reportToSdk } from '#client/core/nodeRecord/sdkReport';
import { ReportType } from '#client/core/utils/enum/ReportTypeEnum';
import { SDKMgrEvents } from '#client/core/utils/SDKMgrEvents';
import { BaseSDK } from '#client/core/utils/sdks/BaseSDK';
import { H5Sdk } from '#client/core/utils/sdks/H5Sdk';
import { NativeSdk } from '#client/core/utils/sdks/NativeSdk';
import { PlatformAnswers } from '#client/core/utils/sdks/PlatformAnswers';
import { currentRole } from '#client/core/utils/sdks/role';
import { CmdType, type AdParams } from '#client/core/utils/sdks/SdkInterface';
import { ClassUtils } from '#client/extension/basecore/ClassUtils';
import { named, RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { Listener } from '#client/extension/eventListener/Listener';
import type { Answer } from '#client/extension/shell/PageSdk';
import { shell } from '#client/extension/shell/shell';
import type { BaseView } from '#client/extension/ui/BaseView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';

/** The gate between the game and the platform that hosts it; also the remote switches and the reports. */
@RefClass
export class SDKMgr extends Listener {
  static get Ins() {
    return single(this);
  }

  readonly performConfig = new Map<PerformType, unknown>();
  /** Set by the page's login, for the rest of the run. */
  blockRechargeFromThirdSdk = false;
  getOrderExt: Answer = {};
  gIAPIcon = '';
  _adParams: AdParams | null = null;
  readonly _reportedErrorMap = new Set<string>();
  private _sdk: BaseSDK | null = null;
  private _sdkInitCB: (() => void) | null = null;
  readonly #answers = new PlatformAnswers(this);
  readonly #homeReport = new HomeReport();

  /** Also the first report, sent while the game loads, needs it. */
  get sdk(): BaseSDK {
    // The client type is looked at only on first use; a later change of it doesn't replace the
    // SDK.
    return (this._sdk ??= this.#createSdk());
  }

  get globalIAPIcon(): string {
    return this.gIAPIcon;
  }

  get isCloseIAPByAgent(): boolean {
    return false;
  }

  sdkInit(callback: () => void): void {
    // Kept before init is called, since a platform may answer within that call.
    this._sdkInitCB = callback;
    this.sdk.init(this);
  }

  /** The platform is ready. It may say so more than once. */
  sdkStarted(): void {
    const started = this._sdkInitCB;
    // Cleared before the call, so a repeated start finds nothing to run, and a callback that is
    // set while this one runs isn't lost.
    this._sdkInitCB = null;
    started?.();
  }

  /** Every answer of the platform comes through here. */
  jscb(method: string, answer: Answer): void {
    this.#answers.take(method, answer);
  }

  /** The value of a remote switch. The first default that was given for a missing one stays until the next table. */
  getPerformConfig<T = unknown>(key: PerformType, defaultValue?: T): T {
    // BlockRecharge skips the cache because a login of the page can switch it on later. For the
    // others a cached 0, false or empty text counts, but null or undefined is read again, so a
    // read without a default doesn't fix the value.
    if (key !== PerformType.BlockRecharge && this.performConfig.get(key) != null) return this.performConfig.get(key) as T;
    let value = this.#readSwitch(key);
    // A switch that is false in the table counts as missing; 0 and an empty text are kept.
    if (value === undefined || value === false) value = defaultValue;
    this.performConfig.set(key, value);
    return value as T;
  }

  clearCache(): void {
    this.performConfig.clear();
  }

  playAds(params: AdParams): void {
    // Set before anything is sent, so the current request is in place when an answer comes within
    // the call.
    this._adParams = params;
    if (isTestAgent(AgentConfig.Ins.AGENT_CODE)) return this.dispatchEvent(SDKMgrEvents.AdWatchDone, params);
    this.nodeRecord(ReportType.RequestAds);
    this.sdk.playAds(params);
  }

  nodeRecord(type: ReportType, extra?: unknown): void {
    reportToSdk(type, extra);
    this.#homeReport.add(type, extra);
  }

  /** Each error goes to the platform once a run. */
  customReportError(code: number | string, message: string): void {
    // Code and message together make an error: the same message under another code is sent again.
    const error = `${code} ${message}`;
    if (this._reportedErrorMap.has(error)) return;
    // Noted before it is sent, so the same error raised by the sending itself ends at the check
    // above.
    this._reportedErrorMap.add(error);
    this.sdk.gameReport({ type: 'error', data: { code, message } });
  }

  startWatchError(): void {
    // All of these share one code, so only their messages tell them apart.
    shell.onError((message) => this.customReportError('uncaught', message));
  }

  /** Gives back whether something was left to close. */
  androidBackBtn(): boolean {
    // Windows lie over the full screens, so they are asked first and one press closes one of them.
    // The login window is not closed, as leaving it means leaving the game.
    const view = UIMgr.Ins.getTopView(UILayerType.View);
    if (view) {
      if (nameOf(view) === 'LoginView') return this.#askToExit();
      UIMgr.Ins.close(nameOf(view));
      return true;
    }
    const screen = UIMgr.Ins.getTopView(UILayerType.FullScreen);
    // With no full screen, or on HangUpView, there is nowhere further back to go. From any other
    // screen the press leads to the Risk entry of the main menu.
    if (!screen || nameOf(screen) === 'HangUpView') return this.#askToExit();
    named('CommonModule')?.switchMainState(BottomMenuEnum.Risk, true);
    return true;
  }

  /** The platform hides this feature. */
  isModuleBlock(moduleId: number): boolean {
    // Without an agent record or a list in it, nothing is hidden.
    return AgentConfig.Ins.agent?.blockModules?.includes(moduleId) ?? false;
  }

  SaveOpenContextData(previousName?: string): void {
    const { id, name, level, fightCap } = currentRole();
    const data = { role_id: id, role_name: name, role_level: level, fightCap, previousName };
    this.sdk.cmd({ type: CmdType.SaveOpenContextData, data });
  }

  clear(): void {
    this.#answers.clear();
  }

  #createSdk(): BaseSDK {
    // Android and iOS share the SDK of the native client; a client type not named here gets the
    // plain BaseSDK.
    switch (AgentConfig.Ins.clientType) {
      case CLIENT_TYPE.H5:
        return new H5Sdk();
      case CLIENT_TYPE.Native:
      case CLIENT_TYPE.Android:
      case CLIENT_TYPE.iOS:
        return new NativeSdk();
      default:
        return new BaseSDK();
    }
  }

  #readSwitch(key: PerformType): unknown {
    const value = AgentConfig.Ins.checkConfig[key];
    // The page's login outweighs the table, whatever the table says for this system.
    if (key === PerformType.BlockRecharge && this.blockRechargeFromThirdSdk) return true;
    const bySystem = key === PerformType.BlockRecharge || key === PerformType.FrameRate;
    // With { 0: 1, 5: 2 } and system code 5 this gives 2. A system that isn't listed gives
    // undefined, which lets the caller's default in.
    return bySystem ? (value as Answer | undefined)?.[this.sdk.getOsCode()] ?? undefined : value;
  }

  /**
   * Returns false so that androidBackBtn can pass it on as "nothing was closed"; the platform is
   * asked to show the dialog.
   */
  #askToExit(): false {
    this.log('退出游戏');
    this.sdk.cmd({ type: 'exitGameDialog' });
    return false;
  }
}

/** Its advertisements count without being watched. */
function isTestAgent(code: string): boolean {
  // "test" must be the whole code, the other two may stand anywhere in it: "master_kr" counts,
  // "local" doesn't.
  return code === 'test' || /master|stable/.test(code);
}

function nameOf(view: BaseView): string {
  return ClassUtils.getClassName(view.constructor as new () => BaseView);
}
