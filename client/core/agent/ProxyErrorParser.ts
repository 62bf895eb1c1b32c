import { ErrorCodeLO } from '#client/config/ErrorCodeLO';
import { i18n } from '#client/core/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';

/** Tells the player why the game server refused a request. */
export class ProxyErrorParser {
  error(_module: number, _message: number, code: number): void {
    const row = ErrorCodeLO.get(code);
    if (!row) PopMgr.Ins.show(i18n('错误码：') + code);
    else if (row.showServerMsg > 0) PopMgr.Ins.show(row.errorStr);
  }
}
