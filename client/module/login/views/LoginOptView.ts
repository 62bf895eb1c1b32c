import { AgentConfig } from '#client/core/agent/AgentConfig';
import { AgentEventType } from '#client/core/agent/AgentEventType';
import { AgentMgr } from '#client/core/agent/AgentMgr';
import { LoginStageType } from '#client/core/agent/LoginStageType';
import { SocketStatusType } from '#client/core/agent/SocketStatusType';
import { PerformType } from '#client/core/constant/platform';
import { JumpMgr } from '#client/core/manager/JumpMgr';
import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { SDKMgrEvents } from '#client/core/utils/SDKMgrEvents';
import { ZoneType } from '#client/core/zone/ZoneConfig';
import { ZoneUtils } from '#client/core/zone/ZoneUtils';
import { named } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { shell } from '#client/extension/shell/shell';
import { SubView } from '#client/extension/ui/SubView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { showChannelAnnouncement } from '#client/module/common/announcement/showChannelAnnouncement';
import { LoginCacheVo } from '#client/module/login/LoginCacheVo';
import { LoginMgr } from '#client/module/login/LoginMgr';
import { LoginMgrEventType } from '#client/module/login/LoginMgrEventType';
import { LoginServersPanel } from '#client/module/login/views/LoginServersPanel';
import { UserCenterView } from '#client/module/login/views/UserCenterView';
import { ZoneSettingPanel } from '#client/module/login/views/ZoneSettingPanel';
import { askPlatform } from '#client/module/player/customerService';
import { Node } from '#engine/Node';
import { tween, type Tween } from '#engine/tween';

const CACHE_KEY = 'LoginCacheVo';

/** What the player may choose on the start screen before he starts. */
export class LoginOptView extends SubView {
  @child(GameButton, 'user_btn') accessor _userBtn!: GameButton;
  @child(GameButton, 'fix_btn') accessor _fix_btn!: GameButton;
  @child(GameButton, 'notice_btn') accessor _noticeBtn!: GameButton;
  @child(GameButton) accessor fb_share_btn!: GameButton;
  @child(GameButton) accessor naver_share_btn!: GameButton;
  @child(GameButton) accessor twitter_share_btn!: GameButton;
  @child(GameButton) accessor btn_test_zone!: GameButton;
  @child(GameButton, 'guide_btn') accessor _guideBtn!: GameButton;
  @child(GameButton, 'Node_server') accessor _serverBtn!: GameButton;
  @child(GameButton, 'gp_start') accessor _gp_start!: GameButton;
  @child(GameLabel) accessor lb_serverName!: GameLabel;
  @child(Node) accessor recommand_gp!: Node;
  @child(Node) accessor guideSelected!: Node;
  @child(Node) accessor guideUnSelected!: Node;
  @child(GameLabel) accessor lb_desc!: GameLabel;
  private descTween: Tween<Node> | null = null;
  #cache = new LoginCacheVo();

  override initRunData(): void {
    const zone = ZoneUtils.Ins.area;
    this.fb_share_btn.node.active = hasPage('facebook') && (zone === ZoneType.GAT || zone === ZoneType.SEA);
    this.naver_share_btn.node.active = hasPage('naver') && zone === ZoneType.KR;
    this.twitter_share_btn.node.active = hasPage('twitter') && zone === ZoneType.JA;
    this._guideBtn.node.active = AgentConfig.Ins.agent?.zoneSelect === true;
    this.#cache = UserCacheMgr.Ins.getGlobalData<LoginCacheVo>(CACHE_KEY) ?? new LoginCacheVo();
    this.#showGuideSwitch();
    this.updateSelectdServer();
  }

  override addEvents(): void {
    const taps: [GameButton, () => void][] = [
      [this._userBtn, this.onClickUserCenterBtnHandler],
      [this._fix_btn, this.onClickKeFuBtnHandler],
      [this._noticeBtn, this.onClickNoticeBtnHandler],
      [this._gp_start, this.onClickEntryGameBtnHandler],
      [this._serverBtn, this.onClickServerBtnHandler],
      [this._guideBtn, this.onTouchGuideBtnHandler],
      [this.fb_share_btn, this._onTouchFbShareBtnHandler],
      [this.naver_share_btn, this._onTouchNaverShareBtnHandler],
      [this.twitter_share_btn, this._onTouchTwitterShareBtnHandler],
      [this.btn_test_zone, this.openZoneSelect],
    ];
    for (const [button, handler] of taps) this.needs.tap(button, handler);
    this.needs.listen(AgentMgr.Ins, AgentEventType.GetLastLoginAccountInfoSuccess, this.getServerListSuccessHandler);
    this.needs.listen(AgentMgr.Ins, AgentEventType.SelectServerChanged, this.updateSelectdServer);
    this.needs.listen(LoginMgr.Ins, LoginMgrEventType.StageChanged, this.stageChanged);
    this.needs.listen(LoginMgr.Ins, LoginMgrEventType.unselectedServer, this.onUnselectedServerHandler);
    this.needs.listen(LoginMgr.Ins, LoginMgrEventType.Maintained, this._onMaintainedHandler);
    this.needs.listen(SDKMgr.Ins, SDKMgrEvents.SdkLoginFaild, this._onSdkLoginFaildHandler);
    this.descTween = tween(this.lb_desc.node).to(0.7, { scale: 1.06 }).to(0.7, { scale: 1 }).repeat(Infinity).start();
  }

  override removeEvents(): void {
    this.descTween?.stop();
  }

  onClickEntryGameBtnHandler(): void {
    const agent = AgentMgr.Ins;
    if (agent.loginStatus < SocketStatusType.SDK_LOGIN_SUCCESS) return;
    if (LoginMgr.Ins.loginStageType === LoginStageType.WaitServerOpen) agent.getServerList();
    else if (agent.loginStatus < SocketStatusType.PHP_LOGIN_SUCCESS) {
      if (agent.account) agent.login(agent.account);
      else SDKMgr.Ins.sdk.restart();
    } else {
      AgentConfig.Ins.checkJsVer(() => {
        LoginMgr.Ins.dispatchEvent(LoginMgrEventType.ClickedTheLoginView);
        this.root.active = false;
        LoginMgr.Ins.doConnectServer();
      });
    }
  }

  onClickUserCenterBtnHandler(): void {
    if (AgentConfig.Ins.useThirdSystem) SDKMgr.Ins.sdk.switchAccount();
    else JumpMgr.Ins.jumpTo(UserCenterView);
  }

  onClickKeFuBtnHandler(): void {
    if (!AgentConfig.Ins.useThirdSystem) PopMgr.Ins.show(i18n('敬请期待'));
    else if (SDKMgr.Ins.getPerformConfig(PerformType.KefuInfoSwitch2, 0)) askPlatform();
  }

  onClickNoticeBtnHandler(): void {
    showChannelAnnouncement();
  }

  onClickServerBtnHandler(): void {
    UIMgr.Ins.open(LoginServersPanel, UILayerType.View);
  }

  onTouchGuideBtnHandler(): void {
    this.#cache.isGuideOpen = !this.#cache.isGuideOpen;
    UserCacheMgr.Ins.saveGlobalData(CACHE_KEY, this.#cache);
    this.#showGuideSwitch();
  }

  _onTouchFbShareBtnHandler(): void {
    openPage('facebook');
  }

  _onTouchNaverShareBtnHandler(): void {
    openPage('naver');
  }

  _onTouchTwitterShareBtnHandler(): void {
    openPage('twitter');
  }

  openZoneSelect(): void {
    UIMgr.Ins.open(ZoneSettingPanel, UILayerType.View);
  }

  getServerListSuccessHandler(): void {
    this.updateSelectdServer();
  }

  updateSelectdServer(): void {
    const server = AgentMgr.Ins.selectServer;
    this.lb_serverName.string = server ? i18n`${i18n(server.list_name)} ${server.area}服` : i18n('正在拉取');
    this.recommand_gp.active = AgentMgr.Ins.recommendServer.some(({ s_id }) => s_id === server?.s_id);
  }

  stageChanged(): void {
    if (LoginMgr.Ins.loginStageType === LoginStageType.CollectLoginServerFaild) this.show();
  }

  /** The list may just not have come. */
  onUnselectedServerHandler(): void {
    this.show();
    AgentMgr.Ins.getServerList();
  }

  _onMaintainedHandler(): void {
    this.show();
  }

  _onSdkLoginFaildHandler(_type: SDKMgrEvents, [reason]: unknown[]): void {
    PopMgr.Ins.show(typeof reason === 'string' && reason ? reason : i18n('登录失败，请重试'));
  }

  #showGuideSwitch(): void {
    const { isGuideOpen } = this.#cache;
    this.guideSelected.active = isGuideOpen;
    this.guideUnSelected.active = !isGuideOpen;
    const guide = named('GuideModule');
    if (guide) guide.isSkip = !isGuideOpen;
  }
}

/** The game's pages elsewhere are known to the deployment. */
function hasPage(name: string): boolean {
  return Boolean(shell.settings.pages?.[name]);
}

function openPage(name: string): void {
  SDKMgr.Ins.sdk.openURL(shell.settings.pages![name]!);
}
