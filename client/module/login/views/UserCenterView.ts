/*
 * Switches to another account, picked from the list of known ones or typed in with its password.
 * Either way the selected server is put aside first and the login goes through AgentMgr. The view
 * then waits for one of two events: the arrival of the server list closes it, a refusal puts the
 * server back. If the refusal says that there is no such account, the player is offered to create
 * it.
 */
import { AgentEventType } from '#client/core/agent/AgentEventType';
import { AgentMgr } from '#client/core/agent/AgentMgr';
import { localAccounts, type KnownAccount } from '#client/core/agent/localAccounts';
import { named, RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { TipsAnswer } from '#client/module/common/types';
import { KnownAccountItem } from '#client/module/login/items/KnownAccountItem';
import { ReplyStatus, type ServerRecord } from '#client/proxy/proto/HttpProto';
import { escapeMarkup } from '#engine/text/markup';
import { TextInput } from '#engine/TextInput';

/** So many are in sight at once. */
const MOST_ACCOUNTS = 3;

/** Goes on with another account: one of this device by a tap on its character, any other with its password. */
@RefClass
export class UserCenterView extends BasePanel {
  override skinName = 'login/prefabs/view/login/userCenterView';
  @child(GameLabel) accessor lb_known!: GameLabel;
  @child(ScrollerListComponent) accessor list_accounts!: ScrollerListComponent<KnownAccount>;
  @child(TextInput) accessor account_edt!: TextInput;
  @child(TextInput) accessor pw_edt!: TextInput;
  @child(GameButton) accessor login_btn!: GameButton;
  /**
   * The server selected before the attempt, kept so that a refused login can restore it.
   */
  #formerServer: ServerRecord | null = null;

  override init(): void {
    this.list_accounts.setItemComponent(KnownAccountItem);
    this.list_accounts.addItemTouchEvent((_node, index) => this.#goOnWith(this.list_accounts.dataProvider[index]!));
  }

  override initRunData(): void {
    this.account_edt.string = '';
    this.pw_edt.string = '';
    const { known } = localAccounts;
    const { item, layout, node } = this.list_accounts;
    // Before the first login has worked there is none.
    this.lb_known.node.active = node.active = known.length > 0;
    // The gap belongs between items only, so the last one is taken off again. With items of 100
    // and a gap of 10, two accounts give 2 * 110 - 10 = 210, while five are cut to three and give
    // 320; the rest is reached by scrolling.
    node.height = Math.min(MOST_ACCOUNTS, known.length) * (item.height + layout!.gapY) - layout!.gapY;
    this.list_accounts.dataProvider = known;
  }

  override addEvents(): void {
    this.needs.tap(this.login_btn, this.#login);
    // The server list is fetched anew for the other account, so its arrival shows that the login
    // has worked.
    this.needs.listen(AgentMgr.Ins, AgentEventType.GetAllServerListSuccess, this.close);
    this.needs.listen(AgentMgr.Ins, AgentEventType.LoginLoginError, this.#refused);
  }

  #goOnWith({ account }: KnownAccount): void {
    // Tapping the account already in use needs no login and leaves the server selection alone.
    if (account === AgentMgr.Ins.account) return this.close();
    this.#leaveServer();
    AgentMgr.Ins.login(account);
  }

  #login(): void {
    // Spaces around the account name are dropped, but those in the password count.
    const [account, password] = [this.account_edt.string.trim(), this.pw_edt.string];
    if (!account) return PopMgr.Ins.show(i18n('请输入账号'));
    if (!password) return PopMgr.Ins.show(i18n('请输入密码'));
    this.#leaveServer();
    AgentMgr.Ins.login(account, password);
  }

  /** The other account has played elsewhere: without a selection its own servers are fetched. */
  #leaveServer(): void {
    // On a second attempt before the first is answered, selectServer is already null. The fallback
    // then keeps the server remembered from the first attempt instead of losing it.
    this.#formerServer = AgentMgr.Ins.selectServer ?? this.#formerServer;
    AgentMgr.Ins.selectServer = null;
  }

  #refused(_type: AgentEventType, [refusal]: { status?: ReplyStatus }[]): void {
    // Happens for every refusal, so the player who gives up here still has his old server
    // selected.
    AgentMgr.Ins.selectServer = this.#formerServer;
    if (refusal!.status === ReplyStatus.NoSuchAccount) this.#offerNewAccount();
  }

  #offerNewAccount(): void {
    // Both are read now, not when the player confirms, so changes to the password field in between
    // have no effect on the new account.
    const [account, password] = [AgentMgr.Ins.tryLoginAccount, this.pw_edt.string];
    // The name was typed by the player and goes into a text that may contain markup, so it is
    // escaped to appear literally.
    named('CommonModule')?.showCommonTip({
      commonTips: i18n`还没有账号“${escapeMarkup(account)}”。新建一个吗？它会从头开始冒险。`,
      clickCB: ({ type }) => {
        if (type !== TipsAnswer.Confirm) return;
        // Needed a second time, since the refusal has just restored the old server.
        this.#leaveServer();
        AgentMgr.Ins.register(account, password);
      },
    });
  }
}
