import { PerformType } from '#client/core/constant/platform';
import { HttpMgr } from '#client/core/http/HttpMgr';
import { EncodeUtils } from '#client/core/utils/EncodeUtils';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { BaseModule } from '#client/extension/module/BaseModule';

/** `text` is the one to use: where it didn't pass, what the service has made of it. `error` is empty when it answered. */
export type SensitiveCheckCallback = (error: string, passed: boolean, text: string, args: readonly any[]) => void;

@RefClass
export class ChatModule extends BaseModule {
  static get Ins() { return single(this); }

  /** Of the service that checks texts. */
  private _url = '';

  /** Every text that a player writes for others goes through here before it is sent. */
  sensitiveCheck(text: string, callback: SensitiveCheckCallback, args: readonly unknown[]): void {
    const service = SDKMgr.Ins.getPerformConfig(PerformType.ChatDetect, '');
    if (!service) return callback('', true, text, args);
    this._url ||= EncodeUtils.decodeBase64(service);
    HttpMgr.Ins.get(`${this._url}&f=${encodeURIComponent(text)}`, (error, reply) => {
      const passed = reply === 'TRUE';
      callback(error || (reply ? '' : 'an empty reply'), passed, passed ? text : reply ?? '', args);
    });
  }
}
