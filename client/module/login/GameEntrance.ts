import { ConfigParser, ConifgParserEventType } from '#client/config/ConfigParser';
import { AgentConfig } from '#client/core/agent/AgentConfig';
import { LoginGameProxy } from '#client/core/agent/LoginGameProxy';
import { LoginStageType } from '#client/core/agent/LoginStageType';
import { ReportType } from '#client/core/utils/enum/ReportTypeEnum';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { ZoneUtils } from '#client/core/zone/ZoneUtils';
import { Listener } from '#client/extension/eventListener/Listener';
import { i18n } from '#client/extension/i18n/i18n';
import { onResourceHost } from '#client/extension/resource/onResourceHost';
import { ResourceManager } from '#client/extension/resource/ResourceManager';
import { shell } from '#client/extension/shell/shell';
import { SocketMgr } from '#client/extension/socket/SocketMgr';
import { SocketEventType } from '#client/extension/socket/types/SocketEventType';
import { TimeMgr } from '#client/extension/time/TimeMgr';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { UpdateMgr } from '#client/extension/update/UpdateMgr';
import { DateUtils } from '#client/extension/utils/DateUtils';
import { LoginMgrEventType } from '#client/module/login/LoginMgrEventType';
import { RoadWatch, SLOW_LOAD } from '#client/module/login/RoadWatch';
import { LoginEmptyView } from '#client/module/login/views/LoginEmptyView';
import type { GetCommonInfoR_LoginGame_S2C } from '#client/proxy/proto/LoginGameProto';
import { assets } from '#engine/assets/assets';
import { BufferAsset } from '#engine/assets/files';

const RETRIES = 3;
const RETRY_SECONDS = 1;

/** The second half of the road: from the login on the game server to the data that the game starts with. */
export abstract class GameEntrance extends Listener {
  /** Attempts that are left. */
  _loadConfigRetryTime = RETRIES;
  _getLoginGameCommonInfoRetryTime = RETRIES;
  _parseConfigDone = false;
  readonly watch = new RoadWatch();
  private _loginStage = LoginStageType.InitGame;
  #isLoadingConfig = false;
  #awaitsData = false;

  get loginStageType(): LoginStageType {
    return this._loginStage;
  }

  set loginStageType(stage: LoginStageType) {
    this._loginStage = stage;
    this.dispatchEvent(LoginMgrEventType.StageChanged);
  }

  get parseConfigDone(): boolean {
    return this._parseConfigDone;
  }

  /** Goes on where a lost connection has interrupted it. A session that the server has forgotten is entered anew. */
  protected enterGame(resumed: boolean): void {
    if (this.#isLoadingConfig || (resumed && this.#awaitsData)) return;
    if (this._parseConfigDone) return this.getLoginGameCommonInfo();
    this.#isLoadingConfig = true;
    this.watch.step();
    SDKMgr.Ins.nodeRecord(ReportType.LoadResourceBundle);
    ResourceManager.sInstance.loadBundle('resources', () => {
      SDKMgr.Ins.nodeRecord(ReportType.LoadResourceBundleSucc);
      this.LoadConifg();
    });
  }

  LoadConifg(): void {
    this.loginStageType = LoginStageType.LoadConfig;
    this.watch.step(SLOW_LOAD);
    SDKMgr.Ins.nodeRecord(ReportType.LoadConfig);
    const { config } = ZoneUtils.Ins.getZoneInfo();
    const { configVer } = AgentConfig.Ins;
    const loaded = (_error: unknown, asset: unknown): void => {
      if (asset instanceof BufferAsset) this.startParseConfig(asset);
      else this.#configFailed();
    };
    if (configVer) {
      const file = `config/${config}/config.${configVer}.bin`;
      const address = onResourceHost(file) ?? new URL(file, shell.agent?.HttpSerever).href;
      ResourceManager.sInstance.loadRemote(address, { ext: '.bin' }, loaded);
    } else ResourceManager.sInstance.load(ResPathUtils.getConfigPath(`${config}/config`), BufferAsset, loaded);
  }

  startParseConfig(asset: BufferAsset): void {
    SDKMgr.Ins.nodeRecord(ReportType.LoadConfigDone);
    ResourceManager.sInstance.cacheAsset(asset);
    const parser = new ConfigParser(UpdateMgr.Ins, (step) => SDKMgr.Ins.nodeRecord(ReportType[step]));
    parser.addListener(ConifgParserEventType.Complete, () => this.parserConfigDoneHandler(asset), this);
    parser.addListener(ConifgParserEventType.Failed, () => {
      // The next attempt shall not find the damaged file again.
      ResourceManager.sInstance.uncacheAsset(asset);
      assets.release(asset);
      this.#configFailed();
    }, this);
    parser.start(asset.bytes);
  }

  parserConfigDoneHandler(asset: BufferAsset): void {
    this.log('解析config结束', DateUtils.getNowDateString());
    SDKMgr.Ins.nodeRecord(ReportType.ParseConfigDone);
    ResourceManager.sInstance.uncacheAsset(asset);
    this.#isLoadingConfig = false;
    this._parseConfigDone = true;
    this._getLoginGameCommonInfoRetryTime = RETRIES;
    this.getLoginGameCommonInfo();
  }

  getLoginGameCommonInfo(): void {
    this.loginStageType = LoginStageType.GetGameData;
    this.watch.step();
    SocketMgr.Ins.setIgnoreHook(2, 15);
    SocketMgr.Ins.removeListener(SocketEventType.MsgTimeout, this.onMsgTimeout, this);
    SocketMgr.Ins.addListener(SocketEventType.MsgTimeout, this.onMsgTimeout, this);
    this.#awaitsData = true;
    LoginGameProxy.Ins.GetCommonInfoRequest([(data: GetCommonInfoR_LoginGame_S2C) => this.#takeData(data)]);
  }

  onMsgTimeout(): void {
    if (!this.#awaitsData || this._getLoginGameCommonInfoRetryTime <= 0) return;
    this._getLoginGameCommonInfoRetryTime--;
    this.getLoginGameCommonInfo();
  }

  /** Of several answers to a repeated question the first one counts. */
  #takeData(data: GetCommonInfoR_LoginGame_S2C): void {
    if (!this.#awaitsData) return;
    this.#awaitsData = false;
    this.watch.step(SLOW_LOAD);
    SocketMgr.Ins.removeListener(SocketEventType.MsgTimeout, this.onMsgTimeout, this);
    if (UIMgr.Ins.isOpen('LoginView')) UIMgr.Ins.open(LoginEmptyView, UILayerType.View);
    else this.watch.rest();
    this.dispatchEvent(LoginMgrEventType.GetUserInfoSucceed, data);
  }

  #configFailed(): void {
    if (this._loadConfigRetryTime-- > 0) TimeMgr.Ins.callLater(RETRY_SECONDS, this.LoadConifg, this);
    else this.watch.tell(i18n('配置加载失败，请重新登录'));
  }
}
