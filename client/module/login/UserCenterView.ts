import { AgentEventType } from '#client/core/agent/AgentEventType';
import { AgentMgr } from '#client/core/agent/AgentMgr';
import { i18n } from '#client/core/i18n/i18n';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { child } from '#client/extension/component/child';
import { GameButton } from '#client/extension/components/GameBtn/GameButton';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { BasePanel } from '#client/extension/ui/BasePanel';
import type { ServerRecord } from '#client/proxy/proto/HttpProto';
import { TextInput } from '#engine/TextInput';

/** Logs in with another local account. A name that nobody has yet becomes a new account. */
@RefClass
export class UserCenterView extends BasePanel {
  override skinName = 'login/prefabs/view/login/userCenterView';
  @child(TextInput) accessor account_edt!: TextInput;
  @child(TextInput) accessor pw_edt!: TextInput;
  @child(GameButton) accessor login_btn!: GameButton;
  @child(GameButton) accessor btn_close!: GameButton;
  #formerServer: ServerRecord | null = null;

  override initRunData(): void {
    this.account_edt.string = '';
    this.pw_edt.string = '';
  }

  override addEvents(): void {
    this.needs.tap(this.login_btn, this.#login);
    this.needs.tap(this.btn_close, this.close);
    this.needs.listen(AgentMgr.Ins, AgentEventType.GetAllServerListSuccess, this.close);
    this.needs.listen(AgentMgr.Ins, AgentEventType.LoginLoginError, this.#refused);
  }

  #login(): void {
    const [account, password] = [this.account_edt.string.trim(), this.pw_edt.string];
    if (!account) return PopMgr.Ins.show(i18n('请输入账号'));
    if (!password) return PopMgr.Ins.show(i18n('请输入密码'));
    // The other account has played elsewhere: without a selection its own servers are fetched.
    this.#formerServer = AgentMgr.Ins.selectServer;
    AgentMgr.Ins.selectServer = null;
    AgentMgr.Ins.register(account, password);
  }

  #refused(): void {
    AgentMgr.Ins.selectServer = this.#formerServer;
  }
}
