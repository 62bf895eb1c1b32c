/*
 * Talks to the app around the game in JSON texts sent through `NativeCaller`. Most requests go out
 * through `#send`, and every answer comes in through `_onReceived`, which matches it by name with
 * a callback kept in `#waiting` or hands it to `jscb`. `init` has to run first, as it starts the
 * listening.
 */
import { sdkMgr } from '#client/core/byName';
import { CMD_RESULT, PerformType } from '#client/core/constant/platform';
import { BaseSDK } from '#client/core/utils/sdks/BaseSDK';
import { NativeCaller, NativeCallerEventType } from '#client/core/utils/sdks/NativeCaller';
import { adInfo } from '#client/core/utils/sdks/role';
import type { AdParams, Command, SdkContext } from '#client/core/utils/sdks/SdkInterface';
import { AudioMgr } from '#client/extension/audio/AudioMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import type { Answer } from '#client/extension/shell/PageSdk';
import { shell } from '#client/extension/shell/shell';
import { Json } from '#client/extension/stream/Json';
import { TimeMgr } from '#client/extension/time/TimeMgr';

/** The code of the operating system: all apps send the same. */
const OS_CODE = 5;
const RESTART_SECONDS = 0.2;

/**
 * The platform of the app that the game runs in. It takes commands, each with its `method` first, and answers with
 * `{ method, data }`. Who waits for an answer himself gets it; all others go to `jscb`.
 */
@RefClass
export class NativeSdk extends BaseSDK {
  /**
   * Keyed by the `method` expected in the answer. There is one place per name, so a second request
   * with a callback replaces the first one's.
   */
  readonly #waiting = new Map<string, (answer: Answer) => void>();

  override init(context: SdkContext): void {
    this._context = context;
    // Listening starts before the command goes out, because the app may answer within the call.
    NativeCaller.Ins.addListener(NativeCallerEventType.Received, this._onReceived, this);
    this.#send('init');
  }

  override login(): void {
    this.#send('goLogin', { params: { isLoginInfoCache: sdkMgr().getPerformConfig(PerformType.isLoginInfoCache, 1) } });
  }

  override loginOut(): void {
    this.#send('loginOut');
  }

  override switchAccount(): void {
    this.#send('switchAccount');
  }

  /** The order is a command already. */
  override purchase(order: string): void {
    // Sent as the text it is. No callback is kept, so an answer goes to `jscb`.
    NativeCaller.Ins.call(order);
  }

  override gameReport(report: { type: string; data: object }): void {
    this.#send('gameReport', report);
  }

  override share(data: Answer): void {
    this.#send('share', { data });
  }

  override copyToClipBoard(text: string, callback?: (copied: boolean) => void): void {
    // Kept before sending, for an answer that comes at once. Without a callback `jscb` gets the
    // answer and the player sees a message.
    if (callback) this.#waiting.set('copyToClipBoard', ({ result }) => callback(result === CMD_RESULT.Success));
    this.#send('copyToClipBoard', { text });
  }

  override cmd(command: Command, callback?: (answer: Answer) => void): void {
    // The key is the command's `type`, not `cmd`: the app answers `BindPhone` with `BindPhone` as
    // the method.
    if (callback) this.#waiting.set(command.type, callback);
    this.#send('cmd', command);
  }

  override restart(): void {
    // The sound stops now and the restart follows later, so the two don't fall together.
    AudioMgr.Ins.stopAll();
    TimeMgr.Ins.callLater(RESTART_SECONDS, () => shell.restart());
  }

  override exitGame(): void {
    this.#send('exitGame');
  }

  override getOsCode(): number {
    return OS_CODE;
  }

  override playAds(data: AdParams): void {
    this.#send('loadAd', { params: { data, ...adInfo() } });
  }

  /**
   * The defaults hold for a missing object as well as for a missing field.
   */
  override upLoadPhoto({ imageType = '1', sourceType = '0' } = {}): void {
    this.#send('upLoadPhoto', { imageType, sourceType });
  }

  override showTool({ openFlag = '0' } = {}): void {
    this.#send('showTool', { openFlag });
  }

  override fullBanner(): void {
    this.#send('fullBanner');
  }

  protected override openAddress(url: string, params: Answer = {}): void {
    this.#send('openURL', { url, params });
  }

  _onReceived(_type: NativeCallerEventType, [text]: [string]): void {
    // A text that parses to null gives an empty method and empty data, which `PlatformAnswers`
    // ignores.
    const { method = '', data = {} } = Json.parse<{ method?: string; data?: Answer }>(text) ?? {};
    const waiting = this.#waiting.get(method);
    // Removed before the call, so that a callback which asks again under the same name doesn't
    // lose its new entry.
    this.#waiting.delete(method);
    if (waiting) waiting(data);
    else this._context.jscb(method, data);
  }

  #send(method: string, values: object = {}): void {
    // `method` is written first and the values lie beside it, as in
    // `{"method":"cmd","type":"BindPhone"}`. A value that is itself named `method` would replace
    // it.
    NativeCaller.Ins.call(JSON.stringify({ method, ...values }));
  }
}
