/*
 * Holds the versions, service hosts and switches that the rest of the client asks for. The launch
 * record gives the first values, in the constructor and again in init; then the centre host's
 * version reply, fetched or already supplied by the shell, is merged over them. Once a usable
 * reply is in, either the update view opens or an event reports that the configuration is loaded.
 * A launch handed over later replaces hosts and platform code and logs in directly.
 */
import { AgentEventType } from '#client/core/agent/AgentEventType';
import { agentMgr, sdkMgr } from '#client/core/byName';
import { CLIENT_TYPE, PerformType } from '#client/core/constant/platform';
import { readBundleList } from '#client/core/hotUpdate/smallPackage';
import { HostType } from '#client/core/http/HostType';
import { HttpMgr, httpParameters, type HttpCallback } from '#client/core/http/HttpMgr';
import { parseReply } from '#client/core/http/readReply';
import { mergeSwitches, type Switches } from '#client/core/http/switches';
import { named, RefClass, withClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { attempt } from '#client/extension/log/attempt';
import { BaseLog } from '#client/extension/log/BaseLog';
import { logger } from '#client/extension/log/logger';
import type { LaunchRecord } from '#client/extension/shell/LaunchRecord';
import { shell } from '#client/extension/shell/shell';
import { TimeMgr } from '#client/extension/time/TimeMgr';
import { openView } from '#client/extension/ui/openView';
import { isPathPart } from '#client/extension/utils/outsideText';
import type { ServiceHosts, VersionReply } from '#client/proxy/proto/HttpProto';

const RETRY_SECONDS = 0.5;

/** The updater of the native client. */
type Bundles = { bundleOutside: string[] };

/** A launch record that the shell or page hands over during the run, with an account that has logged in there. */
export type LaterLaunch = ServiceHosts & { http_server?: string; agentCode: string; project?: string; channel: string; account: string };

/**
 * The centre host is absent because it comes from the launch record and serves as the base for
 * these. The Record type makes the compiler demand an entry here for each new field of
 * ServiceHosts.
 */
const HOSTS: Record<keyof ServiceHosts, HostType> = {
  login_host: HostType.Login,
  server_host: HostType.GetServer,
  recharge_host: HostType.Recharge,
  game_center_host: HostType.GameCenter,
  exchange_host: HostType.ExchangeCode,
};

/** What the launch record and the centre host say: versions, hosts, switches. */
@RefClass
export class AgentConfig extends BaseLog {
  static get Ins() {
    return single(this);
  }

  readonly allHost: Partial<Record<HostType, string>> = {};
  AGENT_CODE = '';
  useThirdSystem = false;
  clientType = CLIENT_TYPE.H5;
  loginChannelType = 0;
  checkConfig: Switches = {};
  _jsVer = '';
  _resourceVer = '';
  _configVer = '';
  _packageVer = '';
  _agent: LaunchRecord | null = null;
  _loadAgentSucc = false;

  constructor() {
    super();
    // Runs after the field initialisers; called from the base constructor, its values would be
    // overwritten by the defaults above.
    this._initLocalAgent();
  }

  get jsVer(): string {
    return this._jsVer;
  }

  get resourceVer(): string {
    return this._resourceVer;
  }

  get configVer(): string {
    return this._configVer;
  }

  get packageVer(): string {
    return this._packageVer;
  }

  get agent(): LaunchRecord | null {
    return this._agent;
  }

  get loadAgentSucc(): boolean {
    return this._loadAgentSucc;
  }

  init(): void {
    this._loadAgentSucc = false;
    if (!shell.agent) {
      this.log('没有外部agent');
      return;
    }
    this._initLocalAgent();
    // A reply that the shell has already fetched takes the same path as a requested one, only
    // without the request.
    if (shell.remoAgent) this.onLoadCheckConfigRemoDone('', shell.remoAgent);
    else this.loadCheckConfig();
  }

  loadCheckConfig(): void {
    this.loadCheckConfigRemo();
  }

  loadCheckConfigRemo(): void {
    this.#askVersion(this._jsVer || '0', (error, reply) => this.onLoadCheckConfigRemoDone(error, reply));
  }

  onLoadCheckConfigRemoDone(error: string, reply: string | VersionReply | null): void {
    sdkMgr().clearCache();
    const data = error ? null : readData(reply);
    if (!data) {
      this.log('获取agentConfig失败', error || reply);
      this.log('再次请求 agentConfig');
      // Repeats without limit until a usable reply arrives, so loadAgentSucc stays false and
      // nothing is dispatched in the meantime.
      TimeMgr.Ins.callLater(RETRY_SECONDS, this.loadCheckConfigRemo, this);
      return;
    }
    // The switches are merged into those of the launch record. The reply's JSVer goes into
    // _resourceVer, while _jsVer keeps what the launch record said.
    mergeSwitches(this.checkConfig, data.checkConfig);
    // Both become parts of paths.
    if (data.JSVer && isPathPart(data.JSVer)) this._resourceVer = data.JSVer;
    // A configVer of -1, as number or text, leaves the version as it was.
    const configVer = String(data.configVer ?? '');
    if (configVer !== '-1' && isPathPart(configVer)) this._configVer = configVer;
    this.initHost(data);
    this._loadAgentSucc = true;
    // Logging stays on only if the switch equals 1, as number or text; a missing one counts as 0.
    // This can turn logging off but not on again.
    if (Number(sdkMgr().getPerformConfig(PerformType.LogOpen, 0)) !== 1) logger.open = false;
    this.#finish(data);
  }

  getHost(type: HostType): string | undefined {
    return this.allHost[type];
  }

  /**
   * Takes over the addresses that are given and keeps the old ones for those left out or empty.
   * Relative addresses are resolved against the centre host, which must be set before: "/login"
   * replaces its whole path, "login" only the part after the last slash.
   */
  initHost(hosts: ServiceHosts): void {
    for (const [name, type] of Object.entries(HOSTS)) {
      const address = hosts[name as keyof ServiceHosts];
      if (!address) continue;
      // One that is malformed leaves the others, and the start, as they are.
      attempt(`the address "${address}" of ${name}`, () => (this.allHost[type] = new URL(address, this.getHost(HostType.Center)).href));
    }
  }

  /**
   * Hosts in the launch count only together with http_server, which is stored first because
   * initHost resolves against it. The HTTPS decision follows the new centre host and has to
   * precede the login, which sends a request.
   */
  updateAgent(launch: LaterLaunch): void {
    if (launch.http_server) {
      this.allHost[HostType.Center] = launch.http_server;
      this.initHost(launch);
    }
    this.AGENT_CODE = agentMgr()._platform = launch.agentCode;
    if (launch.project) agentMgr().project = launch.project;
    if (this._agent) this._agent.skipSdk = 1;
    agentMgr()._channelTemp = launch.channel;
    this.#decideHttps();
    agentMgr().login(launch.account);
  }

  /** Calls back when the client may connect: at once in the browser, in an app when its scripts are still the newest. */
  checkJsVer(callback: () => void): void {
    if (!shell.native) callback();
    else this.#askVersion(this._jsVer || '1', (_error, reply) => this._onCheckJsVerGet(callback, reply));
  }

  /** A restart runs the update. Without an answer the connection itself will show what is wrong. */
  _onCheckJsVerGet(callback: () => void, reply: string | null): void {
    const newest = readData(reply)?.JSVer;
    const installed = named('RGMgr')?.curJsVer;
    // Any difference restarts, a lower version too. If either version is unknown the client goes
    // on.
    if (newest && installed && newest !== installed) sdkMgr().sdk.restart();
    else callback();
  }

  _initLocalAgent(): void {
    const { agent } = shell;
    if (!agent) return;
    this._agent = agent;
    // This is the launch record's own object where it has one, not a copy, so changes to the
    // switches show up in the record too.
    this.checkConfig = agent.checkConfig ?? {};
    this.useThirdSystem = agent.useThirdSystem ?? false;
    this.clientType = agent.clientType ?? CLIENT_TYPE.H5;
    this.loginChannelType = agent.loginChannelType ?? 0;
    agentMgr().project = agent.project ?? '';
    this.allHost[HostType.Center] = agent.HttpSerever;
    this.AGENT_CODE = agent.AgentCode ?? '';
    this._packageVer = agent.version ?? '';
    // Unlike the fields above, the two versions keep their present value when the record has none.
    if (agent.JSVer) this._jsVer = agent.JSVer;
    if (agent.resourceVer) this._resourceVer = agent.resourceVer;
    this.#decideHttps();
  }

  #askVersion(code: string, callback: HttpCallback): void {
    const centre = this.getHost(HostType.Center) ?? '';
    const parameters = httpParameters({ platform: this.AGENT_CODE, code });
    // Only the first "game_api" is replaced: a path ending in "/game_api" then ends in
    // "/get_versionInfoApi". An address without it is asked unchanged.
    HttpMgr.Ins.get(centre.replace('game_api', 'get_versionInfoApi'), callback, parameters);
  }

  /**
   * Checks for an update only in the native client with a known resource version. The bundle list
   * is handed over before the view opens or the event goes out, so whatever follows finds it in
   * place. When an update is due, the event isn't sent from here.
   */
  #finish(data: VersionReply['data']): void {
    const { native } = shell;
    const update = native && this._resourceVer && named('RGMgr')?.checkUpdate(this._resourceVer);
    if (native && this._agent?.isSmallPkg) {
      const bundles = readBundleList(native, this._resourceVer);
      withClass<Bundles>('ResourceManager', (type) => {
        (type as unknown as { sInstance: Bundles }).sInstance.bundleOutside = bundles;
      });
    }
    if (update) openView('RGView');
    else agentMgr().dispatchEvent(AgentEventType.AgentConfigAllLoadDone, data);
  }

  #decideHttps(): void {
    const centre = this.getHost(HostType.Center) ?? '';
    // Either one is enough: a page loaded over HTTPS keeps the flag set even if the centre address
    // is plain HTTP.
    HttpMgr.Ins.isHttps = /^https:/i.test(centre) || shell.protocol === 'https:';
  }
}

/** Null when the reply is none. */
function readData(reply: string | VersionReply | null): VersionReply['data'] | null {
  // Text is parsed first; a reply that is already an object is used directly.
  const data = (typeof reply === 'string' ? parseReply<VersionReply>(reply) : reply)?.data;
  // The array check is needed because typeof calls arrays objects too.
  return data && typeof data === 'object' && !Array.isArray(data) ? data : null;
}
