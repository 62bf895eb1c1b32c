/*
 * Supplies the default for each operation the game asks of a platform, which the platform classes
 * override where they can do more. Answers go either to the caller's callback or to `jscb` of the
 * context. `init` stores that context, so it has to run before anything that answers through it.
 */
import { CMD_RESULT, os2Id } from '#client/core/constant/platform';
import { DeviceUtils } from '#client/core/utils/DeviceUtils';
import type { AdParams, Command, SdkContext } from '#client/core/utils/sdks/SdkInterface';
import { inLanguage } from '#client/core/zone/inLanguage';
import { BaseLog } from '#client/extension/log/BaseLog';
import type { Answer } from '#client/extension/shell/PageSdk';
import { shell } from '#client/extension/shell/shell';
import { isWebAddress } from '#client/extension/utils/outsideText';

const FAILED = { result: CMD_RESULT.Fail };

/** A platform that offers nothing: what needs one is answered as failed, so that nobody waits for it. */
export class BaseSDK extends BaseLog {
  declare _context: SdkContext;

  init(context: SdkContext): void {
    this._context = context;
    context.jscb('initCB', {});
  }

  login(): void {
    // The set `err` makes `PlatformAnswers` count this login as failed; once its retries are used
    // up, `errMsg` goes out with `SdkLoginFaild`.
    this._context.jscb('loginCB', { err: 1, errMsg: 'no platform' });
  }

  loginOut(): void {}

  switchAccount(): void {}

  purchase(_order: string, callback?: (answer: Answer) => void): void {
    callback?.(FAILED);
  }

  gameReport(_report: { type: string; data: object }): void {}

  share(_content: Answer): void {
    this._context.jscb('shareCB', FAILED);
  }

  copyToClipBoard(text: string, callback?: (copied: boolean) => void): void {
    const copied = shell.copyText(text);
    if (!copied) this.logWarning('the page refuses the clipboard');
    // A caller with a callback tells the player himself; only without one does the result go to
    // `jscb`, where a message is shown.
    if (callback) callback(copied);
    else this._context.jscb('copyToClipBoard', { result: copied ? CMD_RESULT.Success : CMD_RESULT.Fail });
  }

  cmd(_command: Command, _callback?: (answer: Answer) => void): void {}

  restart(): void {
    shell.restart();
  }

  exitGame(): void {
    shell.exit();
  }

  getOsCode(): number {
    // An operating system without an entry in the table gives 0.
    return os2Id[DeviceUtils.Ins.getOs()] ?? 0;
  }

  /** What the platform says by itself. */
  callJS(method: string, answers: Answer[]): void {
    // An answer's own `type` wins over `method`, so one call can carry answers of several kinds.
    for (const answer of answers) this._context.jscb(answer.type ?? method, answer);
  }

  openURL(page: string, parameters?: Answer): void {
    // The language is filled in first, so that the check sees the address that is really opened.
    const address = inLanguage(page);
    if (isWebAddress(address)) this.openAddress(address, parameters);
    else this.logError('not a web address', address);
  }

  /**
   * Platform classes override this step rather than `openURL`, and so keep the language and the
   * check.
   */
  protected openAddress(address: string, _parameters?: Answer): void {
    shell.openWindow(address);
  }

  loadAds(): void {}

  playAds(_ad: AdParams): void {
    this._context.jscb('Ads', FAILED);
  }

  upLoadPhoto(_options?: { imageType?: string; sourceType?: string }): void {
    this._context.jscb('upLoadPhoto', FAILED);
  }

  showTool(_options?: { openFlag: string }): void {}

  fullBanner(): void {}
}
