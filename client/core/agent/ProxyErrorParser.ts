import { ErrorCodeLO } from '#client/config/ErrorCodeLO';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';

/** Tells the player why the game server refused a request. */
export class ProxyErrorParser {
  error(_module: number, _message: number, code: number): void {
    const text = errorText(code);
    if (text) PopMgr.Ins.show(text);
  }
}

/** Empty for a reason that players aren't told. */
export function errorText(code: number): string {
  const row = ErrorCodeLO.get(code);
  if (!row) return i18n('错误码：') + code;
  return row.showServerMsg > 0 ? row.errorStr : '';
}
