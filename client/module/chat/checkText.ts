import { HttpMgr } from '#client/core/http/HttpMgr';

/** `text` is the one to use: where it didn't pass, what the service has made of it. `error` is empty when it answered. */
export type SensitiveCheckCallback = (error: string, passed: boolean, text: string, args: readonly any[]) => void;

/** Asks the service that looks for bad words. */
export function checkText(service: string, text: string, callback: SensitiveCheckCallback, args: readonly unknown[]): void {
  HttpMgr.Ins.get(`${service}&f=${encodeURIComponent(text)}`, (error, reply) => {
    const passed = reply === 'TRUE';
    callback(error || (reply ? '' : 'an empty reply'), passed, passed ? text : reply ?? '', args);
  });
}
