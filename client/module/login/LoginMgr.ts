import { LangParser } from '#client/config/LangParser';
import { PreloadConfigParser } from '#client/config/PreloadConfigParser';
import { AgentConfig } from '#client/core/agent/AgentConfig';
import { AgentEventType } from '#client/core/agent/AgentEventType';
import { AgentMgr } from '#client/core/agent/AgentMgr';
import { LoginStageType } from '#client/core/agent/LoginStageType';
import { PerformType } from '#client/core/constant/platform';
import { GameMgr } from '#client/core/manager/GameMgr';
import { serverTime } from '#client/core/manager/TimerManager';
import { ReportType } from '#client/core/utils/enum/ReportTypeEnum';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { LanguageType } from '#client/core/zone/LanguageType';
import { ZoneUtils } from '#client/core/zone/ZoneUtils';
import { ClassUtils } from '#client/extension/basecore/ClassUtils';
import { named, RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { i18n, setGetCodeFun } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { shell } from '#client/extension/shell/shell';
import { setReceivedText } from '#client/extension/stream/codec';
import { clock } from '#client/extension/time/clock';
import { UIEventType } from '#client/extension/ui/UIEventType';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { AnnouncementPanelType } from '#client/module/common/announcement/AnnouncementPanelType';
import { agreement } from '#client/module/login/agreement';
import { FakeGameConfig } from '#client/module/login/FakeGameEnum';
import { playFirstEntry } from '#client/module/login/firstEntry';
import { GameEntrance } from '#client/module/login/GameEntrance';
import { loadTables } from '#client/module/login/loadTables';
import { LoginMgrEventType } from '#client/module/login/LoginMgrEventType';
import { fetchAgreement, lookAhead } from '#client/module/login/lookAhead';
import { SLOW_LOAD } from '#client/module/login/RoadWatch';
import { fetchNotice } from '#client/module/login/serverNotice';
import { LoginView } from '#client/module/login/views/LoginView';
import { MaintainedTipsDialogView } from '#client/module/login/views/MaintainedTipsDialogView';
import { SplashScreenView } from '#client/module/login/views/SplashScreenView';
import { WaitServerOpenPanel } from '#client/module/login/views/WaitServerOpenPanel';
import { SettingModule } from '#client/module/setting/SettingModule';
import { ReplyStatus, ServerHealth } from '#client/proxy/proto/HttpProto';
import { saidIn } from '#client/rules/town/names';

export { LoginMgrEventType };

/** The player may have something to type there. */
const PLATFORM_LOGIN_SECONDS = 120;

/** Leads from the start scene to the first frame of the game. */
@RefClass
export class LoginMgr extends GameEntrance {
  static get Ins() {
    return single(this);
  }

  /** Auto login has made its one attempt to connect. */
  _auto = false;
  /** The options have been shown: the player decides from here on. */
  _hasShow = false;

  /** The platform first: it brings the accounts and may know the player already. */
  start(): void {
    AgentMgr.Ins.addListener(AgentEventType.AgentConfigAllLoadDone, this._agentConfigAllLoadDoneHander, this);
    AgentMgr.Ins.addListener(AgentEventType.GetAllServerListSuccess, this._getAllServerListSuccessHandler, this);
    AgentMgr.Ins.addListener(AgentEventType.LoginGameSuccess, this._loginGameSuccessHandler, this);
    AgentMgr.Ins.addListener(AgentEventType.LoginLoginError, this._loginRefusedHandler, this);
    UIMgr.Ins.addListener(UIEventType.OpenAnimationDone, this._onViewOpenAnimationDoneHandler, this);
    // What the splash says is in the player's language, too.
    this.LoadLangConifg(() => UIMgr.Ins.open(SplashScreenView, UILayerType.Post));
    this.watch.step();
    SDKMgr.Ins.sdkInit(() => this._onSDKInited());
  }

  _onSDKInited(): void {
    AgentConfig.Ins.init();
    AgentMgr.Ins.init();
    this.loginStageType = LoginStageType.InitGame;
  }

  _agentConfigAllLoadDoneHander(): void {
    this.watch.step();
    const { abbr } = ZoneUtils.Ins.getLanguageConfig(SettingModule.Ins.language)!;
    setReceivedText((text) => saidIn(abbr, text));
    if (SettingModule.Ins.language === LanguageType.Chinese) {
      setGetCodeFun((source) => source);
      this._loadLangConfigComplete();
    } else {
      setGetCodeFun(LangParser.getCode, LangParser.getPrefab);
      this.LoadLangConifg(() => this._loadLangConfigComplete());
    }
  }

  LoadLangConifg(callback: () => void): void {
    const { lanFile } = ZoneUtils.Ins.getLanguageConfig(SettingModule.Ins.language)!;
    if (lanFile) loadTables(lanFile, PreloadConfigParser.parseLanguage, callback);
    else callback();
  }

  _loadLangConfigComplete(): void {
    const name = SDKMgr.Ins.getPerformConfig<string>(PerformType.FakeGame, '');
    const game = Object.hasOwn(FakeGameConfig, name) ? FakeGameConfig[name] : undefined;
    if (game && !shell.urlKV.blockGuideGame) {
      this.watch.rest();
      UIMgr.Ins.open(game, UILayerType.View);
    } else this._enterMainGameView();
  }

  _enterMainGameView(): void {
    SDKMgr.Ins.nodeRecord(ReportType.LoadLoginView);
    fetchAgreement();
    UIMgr.Ins.open(LoginView, UILayerType.View);
  }

  /** On a device where nobody has played yet the game logs in and connects by itself, until something refuses. */
  isAutoLogin(): boolean {
    const isClosed = Number(SDKMgr.Ins.getPerformConfig(PerformType.CloseAutoLogin, 0)) !== 0;
    return !this._hasShow && !isClosed && !SettingModule.Ins.hasEnterGame;
  }

  /** The game's other screens come behind the first one; nobody logs in without them. */
  loadGame(done: () => void): void {
    SplashScreenView.afterwards(() => {
      this.watch.step(SLOW_LOAD);
      shell.loadMain(() => {
        this.watch.rest();
        done();
        lookAhead();
      });
    });
  }

  doLogin(): void {
    if (!AgentConfig.Ins.loadAgentSucc) return;
    this.watch.rest();
    const agent = AgentMgr.Ins;
    const isPlatform = AgentConfig.Ins.useThirdSystem;
    const account = isPlatform ? agent.account : agent.getLastLoginAccount();
    this.loginStageType = account || isPlatform ? LoginStageType.DoLogin : LoginStageType.DoRegister;
    if (account) agent.login(account);
    else if (isPlatform) {
      this.watch.step(PLATFORM_LOGIN_SECONDS);
      SDKMgr.Ins.sdk.login();
    } else agent.register(String(clock.now()));
  }

  /** Where the accounts have been lost, who played on this device begins anew. */
  _loginRefusedHandler(_type: AgentEventType, [refusal]: { status?: ReplyStatus }[]): void {
    const agent = AgentMgr.Ins;
    const isLost = refusal!.status === ReplyStatus.NoSuchAccount && !AgentConfig.Ins.useThirdSystem;
    if (isLost && !UIMgr.Ins.isOpen('UserCenterView')) agent.register(agent.tryLoginAccount);
  }

  phpLoginSuccessHandler(): void {
    this.watch.rest();
    // A newcomer is reading the agreement, which it would cover.
    if (agreement.isAccepted) PopMgr.Ins.greet(i18n('登录成功，欢迎回来'));
    SDKMgr.Ins.nodeRecord(ReportType.PhpLoginSucc);
    if (AgentMgr.Ins.selectServer) this.dispatchEvent(LoginMgrEventType.GetServerListSucceed);
    else AgentMgr.Ins.getPlayerServer();
    if (!this.isAutoLogin()) named('CommonModule')?.getAnnouncementAndOpen(AnnouncementPanelType.Channel, true);
  }

  _getAllServerListSuccessHandler(): void {
    const agent = AgentMgr.Ins;
    const [first, second] = agent.allServerData;
    this.log('拉取所有服务器列表成功', agent.allServerData);
    const latest = agent.getRecentServerData()[0] ?? first?.list[0] ?? second?.list[0];
    if (latest) agent.selectServer = latest;
    if (this.loginStageType === LoginStageType.CollectLoginServerFaild) this.#leaveRefusingServer();
    else if (this.loginStageType === LoginStageType.WaitServerOpen) this.doConnectServer();
    else this.connectByItself();
  }

  /** Auto login connects once, when the agreement is accepted and a server is there, whichever comes last. */
  connectByItself(): void {
    if (this._auto || !this.isAutoLogin() || !agreement.isAccepted || !AgentMgr.Ins.selectServer) return;
    this._auto = true;
    this.doConnectServer();
  }

  doConnectServer(): void {
    const server = AgentMgr.Ins.selectServer;
    if (!server) {
      PopMgr.Ins.show(i18n('缺少有效的服务器信息！'));
      this.dispatchEvent(LoginMgrEventType.unselectedServer);
    } else if (server.openTime > serverTime()) {
      this.loginStageType = LoginStageType.WaitServerOpen;
      this.waitServerOpenHandler();
    } else if (server.s_healthStatus === ServerHealth.Maintenance) this.#tellMaintenance();
    else AgentMgr.Ins.connectLoginServer();
  }

  waitServerOpenHandler(): void {
    UIMgr.Ins.open(WaitServerOpenPanel, UILayerType.View);
  }

  _loginGameSuccessHandler(_type: AgentEventType, [resumed]: boolean[]): void {
    if (!resumed || !GameMgr.Ins._inGame) this.enterGame(resumed!);
  }

  _onViewOpenAnimationDoneHandler(_type: UIEventType, [name]: string[]): void {
    if (name !== ClassUtils.getClassName(LoginView) && UIMgr.Ins.isOpenAndShowed('HangUpView') && UIMgr.Ins.isOpenAndShowed('MainView')) {
      this.watch.rest();
      this.removeEvent();
      UIMgr.Ins.close(LoginView, true);
      playFirstEntry(this);
    }
  }

  /** The road is behind us. Only a session that the server has forgotten is still entered anew from here. */
  removeEvent(): void {
    AgentMgr.Ins.removeListener(AgentEventType.AgentConfigAllLoadDone, this._agentConfigAllLoadDoneHander, this);
    AgentMgr.Ins.removeListener(AgentEventType.GetAllServerListSuccess, this._getAllServerListSuccessHandler, this);
    AgentMgr.Ins.removeListener(AgentEventType.LoginLoginError, this._loginRefusedHandler, this);
    UIMgr.Ins.removeListener(UIEventType.OpenAnimationDone, this._onViewOpenAnimationDoneHandler, this);
  }

  #leaveRefusingServer(): void {
    const [recommended] = AgentMgr.Ins.recommendServer;
    if (!recommended) return PopMgr.Ins.show(i18n('没有最新服'));
    AgentMgr.Ins.chooseServer(recommended);
    AgentMgr.Ins.swicthServer();
  }

  #tellMaintenance(): void {
    // The player's next try asks first whether it is over.
    this.loginStageType = LoginStageType.WaitServerOpen;
    fetchNotice((notice) => {
      UIMgr.Ins.open(MaintainedTipsDialogView, UILayerType.View, { tipStr: i18n(notice ?? '正在维护中！！！') });
      this.dispatchEvent(LoginMgrEventType.Maintained);
    });
  }
}
