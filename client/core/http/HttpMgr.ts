import { Dictionary } from '#client/extension/basecore/Dictionary';
import { single } from '#client/extension/basecore/Single';
import { attempt } from '#client/extension/log/attempt';
import { shell } from '#client/extension/shell/shell';
import { TimeMgr } from '#client/extension/time/TimeMgr';
import { FORBIDDEN_IN_NAMES } from '#client/rules/player';

export type HttpParameters = Dictionary<string, string>;
/** `error` is empty when the reply arrived. */
export type HttpCallback = (error: string, reply: string | null, userValue?: any) => unknown;

const TIMEOUT_SECONDS = 10;

export function httpParameters(values: Readonly<Record<string, string>>): HttpParameters {
  const parameters: HttpParameters = new Dictionary();
  for (const [name, value] of Object.entries(values)) parameters.add(name, value);
  return parameters;
}

/** Sends HTTP requests, all of them as GET, and hands the replies on as text. */
export class HttpMgr {
  static get Ins() {
    return single(this);
  }

  isHttps = false;
  readonly reg = FORBIDDEN_IN_NAMES;

  get(url: string, callback: HttpCallback | null, parameters?: HttpParameters, userValue?: unknown): void {
    const answer = (error: string, reply: string | null) => {
      if (!timer) return;
      TimeMgr.Ins.remove(timer);
      timer = 0;
      if (callback) attempt('the handler of an HTTP reply', () => callback(error, reply, userValue));
    };
    let timer = TimeMgr.Ins.callLater(TIMEOUT_SECONDS, () => answer('no reply in time', null));
    this.#fetch(url, parameters).then(
      (reply) => answer('', reply),
      (error) => answer(String(error), null),
    );
  }

  checkStrLegal(text: string, check: boolean): boolean {
    return !check || !this.reg.test(text);
  }

  /** An encrypted page may only talk to encrypted services. */
  secure(url: string): string {
    return this.isHttps ? url.replace(/^http:/i, 'https:') : url;
  }

  async #fetch(url: string, parameters?: HttpParameters): Promise<string> {
    const query = parameters?.getKeys().map((key) => `${encodeURIComponent(key)}=${encodeURIComponent(parameters.getValue(key)!)}`);
    const address = this.secure(url);
    const response = await shell.fetch(query?.length ? `${address}?${query.join('&')}` : address);
    if (!response.ok) throw new Error(`status ${response.status}`);
    return response.text();
  }
}
