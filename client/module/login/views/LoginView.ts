/*
 * Takes the player from a loading bar into the game. Two things have to arrive before the login
 * can start, the preload tables read here and the agent's configuration, and whichever comes
 * second gets past the guard in doLogin. After that there are two routes: with auto login the bar
 * simply runs on, otherwise the options prefab is loaded and shown inside gp_opt. The handlers for
 * failed steps end in letPlayerDecide, which moves the screen from the first route to the second.
 * Stage changes from LoginMgr keep the text of the bar up to date in between.
 */
import { PreloadConfigParser } from '#client/config/PreloadConfigParser';
import { AgentConfig } from '#client/core/agent/AgentConfig';
import { AgentEventType } from '#client/core/agent/AgentEventType';
import { AgentMgr } from '#client/core/agent/AgentMgr';
import { LoginStageType } from '#client/core/agent/LoginStageType';
import { PerformType } from '#client/core/constant/platform';
import { ReportType } from '#client/core/utils/enum/ReportTypeEnum';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { SDKMgrEvents } from '#client/core/utils/SDKMgrEvents';
import { AudioConfig } from '#client/extension/audio/AudioConfig';
import { AudioMgr } from '#client/extension/audio/AudioMgr';
import { named, RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { ResourceManager } from '#client/extension/resource/ResourceManager';
import { shell } from '#client/extension/shell/shell';
import { SocketMgr } from '#client/extension/socket/SocketMgr';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { agreement } from '#client/module/login/agreement';
import { loadTables } from '#client/module/login/loadTables';
import { LoginMgr } from '#client/module/login/LoginMgr';
import { LoginMgrEventType } from '#client/module/login/LoginMgrEventType';
import { logoPicture } from '#client/module/login/logo';
import { LoadingBarView } from '#client/module/login/views/LoadingBarView';
import { LoginOptView } from '#client/module/login/views/LoginOptView';
import { NoticeBoardPanel, NoticeContentType } from '#client/module/login/views/NoticeBoardPanel';
import { SplashScreenView } from '#client/module/login/views/SplashScreenView';
import { ErrorCode } from '#client/rules/ErrorCode';
import { Prefab } from '#engine/assets/Prefab';
import { Node } from '#engine/Node';
import { instantiate } from '#prefab/instantiate';

const OPTIONS = 'login/prefabs/view/login/loginOptObj';

/** The first screen that stays: it logs the player in, lets him choose, and shows how far the game has come. */
@RefClass
export class LoginView extends LoadingBarView {
  override skinName = 'login/prefabs/view/login/loginView';
  override isPlayDefaultCloseSound = false;
  override isOpaque = true;
  @child(Node) accessor gp_opt!: Node;
  @child(GameSprite) accessor sp_logo!: GameSprite;
  @child(GameLabel) accessor lb_version!: GameLabel;
  @child(GameButton) accessor btn_16age!: GameButton;
  /**
   * One half of the guard in doLogin, the other being AgentConfig.loadAgentSucc. Set once the
   * preload tables are parsed.
   */
  _parsePreConfigSucc = false;
  /**
   * Kept after the first successful load, so going back to the options needs no second one. The
   * asset is held in the resource cache until onClose releases it.
   */
  _loginOptObjPrefab: Prefab | null = null;
  /** Above 0 while the options load. */
  loadLoginOptObjId = -1;
  /**
   * Built once, when the options are first shown, and only refreshed after that.
   */
  subOptView: LoginOptView | null = null;
  _isDone = false;

  override init(): void {
    super.init();
    SDKMgr.Ins.nodeRecord(ReportType.LoadLoginViewDone);
    // Taken back in onClose; the two calls belong together.
    UIMgr.Ins.addCloseExclude(LoginView);
  }

  override initRunData(): void {
    this.sp_logo.source = logoPicture();
    this._updateVerTip();
    // The options stay hidden until _updateAutoLoginState knows which route applies.
    this.gp_opt.active = false;
    this.showBar();
    this.updateProcessTip(LoginStageType.InitGame);
    this.startProgress();
    this.#loadPreConfig();
    // Comes last, when logo, version and bar are already in place, because the splash screen
    // uncovers them as it fades.
    SplashScreenView.end();
  }

  override addEvents(): void {
    const [agent, road] = [AgentMgr.Ins, LoginMgr.Ins];
    // The handlers are passed unbound although they use `this`, so `needs` has to call them with
    // this view.
    this.needs.listen(agent, AgentEventType.AgentConfigAllLoadDone, this.AgentConfigAllLoadDoneHandler);
    this.needs.listen(agent, AgentEventType.LoginLoginError, this._loginRefusedHandler);
    this.needs.listen(agent, AgentEventType.GetServerListFaild, this._noServersHandler);
    this.needs.listen(agent, AgentEventType.LoginGameSuccess, this.onEnterGame);
    this.needs.listen(agent, AgentEventType.LoginGameError, this.connectGameServerErrorHandler);
    // These two sources go straight to the choice without a message from here, unlike the errors
    // of the server list and the game server, which pop up a text first.
    this.needs.listen(SDKMgr.Ins, SDKMgrEvents.SdkLoginFaild, this.letPlayerDecide);
    this.needs.listen(road, LoginMgrEventType.Maintained, this.letPlayerDecide);
    this.needs.listen(road, LoginMgrEventType.StageChanged, this._stageChangedHandler);
    this.needs.listen(road, LoginMgrEventType.StartGame, this.onGameStart);
    this.needs.tap(this.btn_16age, () => this.#openNotice(NoticeContentType.Age16));
    // This screen opens after the configuration has come, so it has missed the event.
    if (AgentConfig.Ins.loadAgentSucc) this.AgentConfigAllLoadDoneHandler();
    // Opens the agreement over this screen. Accepting it there leads back into onAgreeProtocol.
    if (!agreement.isAccepted) this.#openNotice(NoticeContentType.UserAndPrivacy);
  }

  isAutoLogin(): boolean {
    return LoginMgr.Ins.isAutoLogin();
  }

  AgentConfigAllLoadDoneHandler(): void {
    this.doLogin();
  }

  /** Begins when the tables of the login and the agent's configuration are both there. */
  doLogin(): void {
    // Called from both sides, after the tables and after the configuration. The earlier call
    // returns here and the later one goes on, so the order of arrival doesn't matter.
    if (!this._parsePreConfigSucc || !AgentConfig.Ins.loadAgentSucc) return;
    LoginMgr.Ins.loadGame(() => {
      // Chooses the route before the login is sent, so that a refusal, which chooses again, has
      // the last word.
      this._updateAutoLoginState();
      if (!this._tryParseHref()) LoginMgr.Ins.doLogin();
      // Asks again instead of reusing an earlier answer, since a login that fails at once may
      // already have ended auto login.
      if (this.isAutoLogin()) this.startProgress();
    });
  }

  /** `?account=ann` in the address of the page plays with an account of that name. */
  _tryParseHref(): boolean {
    const { account } = shell.urlKV;
    // Returns false when there is no name in the address or a third-party system handles accounts;
    // doLogin then takes the usual way. True means that registering has replaced it.
    if (!account || AgentConfig.Ins.useThirdSystem) return false;
    AgentMgr.Ins.register(account);
    return true;
  }

  /**
   * Can be called repeatedly: on every call it works out afresh what to show. Without auto login
   * it has three cases: the prefab is there and gets shown, a load is running and nothing happens,
   * or neither holds and a load starts.
   */
  _updateAutoLoginState(): void {
    this.showBar();
    const isAuto = this.isAutoLogin();
    this.gp_opt.active = !isAuto;
    if (isAuto) {
      // The module is looked up by name and may not be there. Without a setting from the SDK the
      // guide isn't skipped.
      const guide = named('GuideModule');
      if (guide) guide.isSkip = Boolean(SDKMgr.Ins.getPerformConfig(PerformType.CloseGuide, false));
    } else if (this._loginOptObjPrefab) this.showLoginOptObjView();
    else if (this.loadLoginOptObjId < 0) this.#loadOptions();
  }

  /** Only who stays here gets to hear the music: whoever goes right on shouldn't wait for it. */
  showLoginOptObjView(): void {
    AudioMgr.Ins.playBgm(AudioConfig.LoginBgm1);
    // Has to follow the showBar call in _updateAutoLoginState, or the bar's information would
    // stand over the options.
    this.loadingBarInfo.active = false;
    if (!this.subOptView) {
      // The prefab can't be null here: both the callback of the load and _updateAutoLoginState
      // make sure of it before calling.
      const node = instantiate(this._loginOptObjPrefab!.root);
      this.gp_opt.addChild(node);
      this.subOptView = new LoginOptView();
      this.subOptView.init(node);
    }
    this.subOptView.initRunData();
    this.subOptView.show();
  }

  onEnterGame(): void {
    // With auto login the bar has been running since doLogin. Only a player who came through the
    // options needs them hidden and the bar brought back.
    if (!this.isAutoLogin()) {
      this.updateProcessTip(LoginStageType.PreLoadGameRes);
      this.showBar();
      this.gp_opt.active = false;
      this.startProgress();
    }
    this._updateVerTip();
  }

  /** Connects if nothing but the agreement was missing. */
  onAgreeProtocol(): void {
    LoginMgr.Ins.connectByItself();
  }

  /** The first refusal of any kind ends auto login; from here on the player chooses. */
  letPlayerDecide(): void {
    // Has to be set before the route is chosen again, as the next line asks isAutoLogin.
    LoginMgr.Ins._hasShow = true;
    this._updateAutoLoginState();
  }

  connectGameServerErrorHandler(): void {
    PopMgr.Ins.show(i18n('连接服务器失败'));
    this.letPlayerDecide();
  }

  /**
   * Listeners get the event type first and then the event's arguments as one array, hence the
   * destructuring.
   */
  _loginRefusedHandler(_type: AgentEventType, [refusal]: { errorCode: number }[]): void {
    const { errorCode } = refusal!;
    // The account server and full servers have told their reasons already.
    if (errorCode > 0 && errorCode !== ErrorCode.ServerFull) SocketMgr.Ins.showError(165, 3, errorCode);
    this.letPlayerDecide();
  }

  _noServersHandler(): void {
    PopMgr.Ins.show(i18n('获取服务器列表失败，请稍后重试'));
    this.letPlayerDecide();
  }

  _stageChangedHandler(): void {
    const { loginStageType } = LoginMgr.Ins;
    this.updateProcessTip(loginStageType);
    // The player may have started this from the options, where the bar stood still, so it is set
    // going again.
    if (loginStageType === LoginStageType.CollectLoginServer) {
      this.showBar();
      this.startProgress();
    }
    // Waiting for a server to open has no end that a bar could show, so the choice goes back to
    // the player.
    if (loginStageType === LoginStageType.WaitServerOpen) this.letPlayerDecide();
  }

  onGameStart(): void {
    this._isDone = true;
  }

  override onClose(): void {
    this.stopProgress();
    this.subOptView?.dispose();
    UIMgr.Ins.removeCloseExcude(LoginView);
    // Closes the guard in doLogin again: a configuration event that still comes in does nothing
    // until the tables have been read anew.
    this._parsePreConfigSucc = false;
    if (this._loginOptObjPrefab) ResourceManager.sInstance.uncacheAsset(this._loginOptObjPrefab);
    // The id is above 0 only during a load, so a finished or never started one isn't stopped.
    // Stopping it keeps the prefab from being cached for a closed view.
    if (this.loadLoginOptObjId > 0) ResourceManager.sInstance.stopLoad(this.loadLoginOptObjId);
  }

  _updateVerTip(): void {
    this.lb_version.string = i18n`版本号：${AgentConfig.Ins.packageVer}`;
  }

  #loadPreConfig(): void {
    SDKMgr.Ins.nodeRecord(ReportType.LoadPreConfig);
    const read = (file: Uint8Array): void => {
      SDKMgr.Ins.nodeRecord(ReportType.LoadPreConfigDone);
      PreloadConfigParser.parse(file);
    };
    // The second argument receives the bytes of the file, the third runs when the tables are done.
    // Only the latter opens this half of the guard, so doLogin can't run on unparsed tables.
    loadTables('preload_config', read, () => {
      SDKMgr.Ins.nodeRecord(ReportType.ParsePreConfigDone);
      this._parsePreConfigSucc = true;
      this.doLogin();
    });
  }

  #loadOptions(): void {
    this.loadLoginOptObjId = ResourceManager.sInstance.load(OPTIONS, Prefab, (_error, prefab) => {
      // Reset before anything else, because both ways on from here lead to _updateAutoLoginState,
      // which starts a new load only when the id is below 0.
      this.loadLoginOptObjId = -1;
      // A failed load is tried again after a second. Going through _updateAutoLoginState rather
      // than loading directly means that the route is checked again first.
      if (!prefab) return void this.needs.later(1, () => this._updateAutoLoginState());
      ResourceManager.sInstance.cacheAsset(prefab);
      this._loginOptObjPrefab = prefab;
      this._updateAutoLoginState();
    });
  }

  #openNotice(type: NoticeContentType): void {
    // While the agreement is outstanding, whichever notice opens is told so and offers no close
    // button.
    UIMgr.Ins.open(NoticeBoardPanel, UILayerType.View, { type, autoShowPrivacy: !agreement.isAccepted });
  }
}
