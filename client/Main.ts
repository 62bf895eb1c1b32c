import { AgentConfig } from '#client/core/agent/AgentConfig';
import { AgentMgr } from '#client/core/agent/AgentMgr';
import { SocketStatusType } from '#client/core/agent/SocketStatusType';
import { UnseenRewards } from '#client/core/entity/UnseenRewards';
import { GameMgr } from '#client/core/manager/GameMgr';
import { serverTime } from '#client/core/manager/TimerManager';
import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { DeviceUtils } from '#client/core/utils/DeviceUtils';
import { ReportType } from '#client/core/utils/enum/ReportTypeEnum';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { LANGUAGE_FONTS } from '#client/core/zone/ZoneConfig';
import { ZoneUtils } from '#client/core/zone/ZoneUtils';
import { AudioConfig } from '#client/extension/audio/AudioConfig';
import { AudioMgr } from '#client/extension/audio/AudioMgr';
import { named } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import { logger } from '#client/extension/log/logger';
import { ModuleMgr } from '#client/extension/module/ModuleMgr';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { ResourceManager } from '#client/extension/resource/ResourceManager';
import { extAssetMgr } from '#client/extension/resource/Velmorra-asset-manager';
import { shell } from '#client/extension/shell/shell';
import { SocketMgr } from '#client/extension/socket/SocketMgr';
import { openView } from '#client/extension/ui/openView';
import { UIEventType } from '#client/extension/ui/UIEventType';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { UpdateMgr } from '#client/extension/update/UpdateMgr';
import { NodeUtils } from '#client/extension/utils/NodeUtils';
import { isPathPart } from '#client/extension/utils/outsideText';
import { AnnouncementPanelType } from '#client/module/common/announcement/AnnouncementPanelType';
import { LoginMgr, LoginMgrEventType } from '#client/module/login/LoginMgr';
import { SettingModule } from '#client/module/setting/SettingModule';
import type { GetCommonInfoR_LoginGame_S2C } from '#client/proxy/proto/LoginGameProto';
import { serverDay } from '#client/rules/serverDate';
import { Component } from '#engine/Component';
import { Node } from '#engine/Node';
import { DESIGN_HEIGHT, DESIGN_WIDTH, screen } from '#engine/screen';
import { preferFonts } from '#engine/text/fonts';

const ASSET_CACHE_SECONDS = 60;
const ASSET_CHECK_SECONDS = 5;
const FRAME_RATE = 60;
const BGM_VOLUME = 0.6;
const BGM_VOLUME_UNDER_VOICE = 0.2;
/** As the apps report it. */
const BACK_KEY = 4;

type LoginGameData = GetCommonInfoR_LoginGame_S2C;

/**
 * The entry of the game: it lays the order in which everything starts, and enters the game when the login is done.
 * It reaches the features by name: they are still on their way while the start screen shows.
 */
export class Main extends Component {
  _width = 0;
  _height = 0;
  #battleLayer: Node | null = null;

  protected override onLoad(): void {
    SDKMgr.Ins.nodeRecord(ReportType.InitGame);
    SDKMgr.Ins.startWatchError();
    ResourceManager.sInstance.init(ASSET_CACHE_SECONDS, ASSET_CHECK_SECONDS);
    this.#initZone();
    this.#initExternalAssets();
    this._width = DESIGN_WIDTH;
    this._height = DESIGN_HEIGHT;
    shell.onVisibility(this._onHide, this._onShow);
  }

  protected override start(): void {
    this.node.world!.touches.carryOut = (node, action) => SocketMgr.Ins.once(node, action);
    const root = new Node('ViewRoot');
    this.node.addChild(root);
    NodeUtils.addWidget(root, 0, 0, 0, 0);
    UIMgr.Ins.init(root, ResPathUtils.ViewPrefabPath, this._width, root.height, FRAME_RATE);
    UIMgr.Ins.addListener(UIEventType.Failed, () => PopMgr.Ins.show(i18n('画面没能打开，请检查网络后再试')), this);
    this.#coverSides();
    this.node.on('screen-changed', this.#coverSides, this);
    this.node.on('screen-changed', () => UIMgr.Ins.adjustToScreen(), this);
    SettingModule.Ins.loadCacheData();
    ZoneUtils.Ins.setLabelShifter(SettingModule.Ins.language);
    preferFonts(LANGUAGE_FONTS[SettingModule.Ins.language] ?? []);
    LoginMgr.Ins.addListener(LoginMgrEventType.GetUserInfoSucceed, this.startLogic, this);
    this.initAudio();
    LoginMgr.Ins.start();
  }

  protected override lateUpdate(seconds: number): void {
    UpdateMgr.Ins.onLateUpdate(seconds);
  }

  /** The stage fits the game into the window; a wide one leaves room beside it that has to be covered. */
  setDesignResolutionSize(): boolean {
    return screen.visibleWidth > DESIGN_WIDTH;
  }

  initAudio(): void {
    const settings = SettingModule.Ins;
    settings.bgmVolume = ZoneUtils.Ins.getLanguageVoiceConfig(settings.languageVoice)?.bgmVolume ?? BGM_VOLUME;
    settings.voiceVolume = 1;
    settings.soundVolume = 0.8;
    AudioMgr.Ins.init(ResPathUtils.getBgmPath(''), ResPathUtils.getSoundPath(''), {
      bgmEnabled: settings.bgmEnable,
      soundEnabled: settings.soundEnable,
      bgmVolume: settings.bgmVolume,
      soundVolume: settings.soundVolume,
    });
    AudioMgr.Ins.setDefaultBgm(AudioConfig.Bgm);
    AudioMgr.Ins.bgmVolumeWhenPlayVoice = BGM_VOLUME_UNDER_VOICE;
  }

  /** Enters the game; again when the server has forgotten the session. */
  startLogic(_type: LoginMgrEventType, values: LoginGameData[]): void {
    const data = values[0]!;
    if (GameMgr.Ins._inGame) {
      // The way begins at home again, where nothing lies that belonged to another screen.
      for (const layer of [UILayerType.View, UILayerType.Tooltip]) UIMgr.Ins.closeByLayerType(layer);
      GameMgr.Ins.exitGame();
      ModuleMgr.Ins.exitGame();
      SettingModule.Ins.onExitGame();
    }
    UnseenRewards.Ins.forget();
    UserCacheMgr.Ins.login(data.playerInfo.info.playerId);
    UserCacheMgr.Ins.setDateStr(serverDay(serverTime()));
    // It is there before the modules, which bring it their battles.
    named('BattleMgr');
    this.initModule(data);
    if (AgentMgr.Ins.newRole) {
      AgentMgr.Ins.newRole = false;
      SDKMgr.Ins.nodeRecord(ReportType.CreateRole);
    }
    SDKMgr.Ins.nodeRecord(ReportType.StartGameLogic);
    this.initUI();
    AgentMgr.Ins.loginStatus = SocketStatusType.ENTER_MAIN_DONE;
    SocketMgr.Ins.isHookMsg = false;
  }

  initModule(data: LoginGameData): void {
    const { info, playerVip, playerMoney } = data.playerInfo;
    ModuleMgr.Ins.init();
    named('PlayerModule')!.onRequestPlayerInfo(info);
    if (playerVip) named('PlayerModule')!.updateVipInfo(playerVip);
    playerMoney.money.forEach((amount, position) => named('WalletModule')!.setCurrency(position + 1, amount));
    named('GuideModule')?.updateGuideInfo(data.guideInfo);
    SettingModule.Ins.onEnterGame();
    ModuleMgr.Ins.enterGame();
    named('CommonModule')!.initDebug();
    named('CommonModule')!.updateModuleData(data);
  }

  initUI(): void {
    GameMgr.Ins.gameStrat();
    this.#battleLayer?.destroy();
    this.#battleLayer = new Node('Battle');
    this.node.addChild(this.#battleLayer);
    named('BattleMgr')!.init(this.#battleLayer);
    named('CommonModule')!.startGame();
    if (named('GMModule')?.checkOpen()) openView('GMButton', UILayerType.GM);
    named('RechargeMgr')?.getGoodList();
    named('SkillBTDataLoader')?.loadConfig(ResPathUtils.getSkillPath('data'));
    named('CommonModule')!.getAnnouncementAndOpen(AnnouncementPanelType.Game, true);
    openView('PowerSavePanel', UILayerType.SideCover);
  }

  onKeyDown({ keyCode }: { keyCode: number }): void {
    logger.log('接收到事件', keyCode);
    if (keyCode !== BACK_KEY) return;
    logger.log('返回事件执行');
    SDKMgr.Ins.androidBackBtn();
  }

  /** A page goes on sounding when nobody sees it. */
  _onHide(): void {
    AudioMgr.Ins.pauseAll();
  }

  _onShow(): void {
    AudioMgr.Ins.resumeAll();
  }

  /** A window may become wide at any time. */
  #coverSides(): void {
    if (this.setDesignResolutionSize()) openView('BackGroundView', UILayerType.SideCover);
  }

  #initZone(): void {
    const { agent } = AgentConfig.Ins;
    if (!agent?.zone) return;
    ZoneUtils.Ins.init(agent.zone);
    if (agent.zoneSelect) agent.AgentCode = AgentConfig.Ins.AGENT_CODE = ZoneUtils.Ins.getZoneInfo().testAgentCode;
  }

  #initExternalAssets(): void {
    const given = shell.remoAgent?.data?.JSVer ?? '';
    const version = isPathPart(given) ? given : '';
    if (shell.native) {
      extAssetMgr.init(undefined, '', `version_${named('RGMgr')?.curJsVer}.json`);
      shell.onKeyDown((event) => this.onKeyDown(event));
    } else if (DeviceUtils.Ins.IsXyx) extAssetMgr.init(undefined, 'remote/ext-res', `version.${version}.json`);
    else if (version) extAssetMgr.init(undefined, undefined, `version.${version}.json`);
    else extAssetMgr.init();
  }
}
