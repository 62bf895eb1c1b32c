import { AgentConfig } from '#client/core/agent/AgentConfig';
import { localAccounts } from '#client/core/agent/localAccounts';
import { agentMgr } from '#client/core/byName';
import { CMD_RESULT } from '#client/core/constant/platform';
import { HostType } from '#client/core/http/HostType';
import { inLanguage } from '#client/core/zone/inLanguage';
import type { Answer, PageSdk } from '#client/extension/shell/PageSdk';
import { shell } from '#client/extension/shell/shell';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';

type Callback = (answer: Answer) => void;
const SUCCESS = { result: CMD_RESULT.Success };

/** On the pages of the local host, which has no platform behind it: everything can be tried, nothing costs or earns money. */
export class DevelopmentPageSdk implements PageSdk {
  declare callJS: NonNullable<PageSdk['callJS']>;

  init(callback: Callback): void {
    callback({ code: 1 });
  }

  login(callback: Callback): void {
    const openid = localAccounts.last || `page-${Date.now()}`;
    const token = localAccounts.secretOf(openid);
    localAccounts.remember(openid, token);
    callback({ openid, token, cch_id: 'page', sdkUserName: openid });
  }

  goSwitchUser(): void {
    this.callJS('logoutCB', [{ code: 8 }]);
  }

  /** The host's own counter takes no money. Only there an order is paid, or not. */
  purchase({ sdkExt }: Answer, callback: Callback): void {
    shell.showPage(inLanguage(String(sdkExt)), (answer) => callback(answer === 'paid' ? SUCCESS : { result: CMD_RESULT.Cancel }));
  }

  gameReport(_report: Answer, callback: Callback): void {
    callback(SUCCESS);
  }

  share(_content: Answer, callback: Callback): void {
    callback(SUCCESS);
  }

  cmd({ type }: Answer, callback: Callback): void {
    if (type === 'BindPhone') return this.#bindPhone(callback);
    // The install guide knows states; 3 says that there is nothing to install.
    callback(type === 'Install' ? { state: 3 } : SUCCESS);
  }

  /** On a page of the host, which is told behind the # whose phone it is: no log sees that. */
  #bindPhone(callback: Callback): void {
    const page = new URL('/phone', AgentConfig.Ins.getHost(HostType.Center)).href;
    shell.showPage(`${inLanguage(`${page}?lang={language}`)}#${encodeURIComponent(agentMgr().suid)}`,
      (answer) => callback(answer === 'bound' ? SUCCESS : { result: CMD_RESULT.Fail, failCode: 1 }));
  }

  /** A film of the town's own. Who leaves before its end has watched nothing. */
  loadAd({ data }: { data: Answer }): void {
    const ended = (isSeen: boolean): void => this.callJS('Ads', [{ type: 'Ads', data, ...(isSeen ? SUCCESS : { result: CMD_RESULT.Fail, code: -1 }) }]);
    if (!openView('AdFilmView', UILayerType.ExtGame, { place: data.ad_position, ended })) ended(false);
  }

  upLoadPhoto(callback: Callback): void {
    callback({ result: CMD_RESULT.Fail, data: { chooseFail: true } });
  }
}
