import { PerformType } from '#client/core/constant/platform';
import { HttpMgr } from '#client/core/http/HttpMgr';
import { EncodeUtils } from '#client/core/utils/EncodeUtils';
import { SDKMgr } from '#client/core/utils/SDKMgr';

/** `text` is the one to use: where it didn't pass, what the service has made of it. `error` is empty when it answered. */
export type SensitiveCheckCallback = (error: string, passed: boolean, text: string, args: readonly any[]) => void;

/** Asks the service that looks for bad words, where the platform has one. */
export function checkText(text: string, callback: SensitiveCheckCallback, args: readonly unknown[]): void {
  const service = SDKMgr.Ins.getPerformConfig(PerformType.ChatDetect, '');
  if (!service) return callback('', true, text, args);
  HttpMgr.Ins.get(`${EncodeUtils.decodeBase64(service)}&f=${encodeURIComponent(text)}`, (error, reply) => {
    const passed = reply === 'TRUE';
    callback(error || (reply ? '' : 'an empty reply'), passed, passed ? text : reply ?? '', args);
  });
}
