import { AgentEventType } from '#client/core/agent/AgentEventType';
import { LoginGameProxy } from '#client/core/agent/LoginGameProxy';
import { agentMgr, sdkMgr } from '#client/core/byName';
import { CommonModuleEventType, PlayerModuleEventType } from '#client/core/constant/moduleEvents';
import { serverTime, TimerManager } from '#client/core/manager/TimerManager';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { NodeRecordEventType } from '#client/core/nodeRecord/NodeRecordEventType';
import { NodeRecordMgr } from '#client/core/nodeRecord/NodeRecordMgr';
import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { named, RefClass, withClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { Listener } from '#client/extension/eventListener/Listener';
import { ModuleMgr } from '#client/extension/module/ModuleMgr';
import { ResourceManager } from '#client/extension/resource/ResourceManager';
import { SocketMgr } from '#client/extension/socket/SocketMgr';
import { SocketEventType } from '#client/extension/socket/types/SocketEventType';
import { Timer } from '#client/extension/time/Timer';
import type { BaseView } from '#client/extension/ui/BaseView';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { UnlockType_Common_Enum } from '#client/proxy/proto/CommonProto';
import type { PingR_LoginGame_S2C } from '#client/proxy/proto/LoginGameProto';
import { serverDate, serverDay } from '#client/rules/serverDate';
import { Prefab } from '#engine/assets/Prefab';

const PING_SECONDS = 10;
/** The server tells of a new day at midnight, by which the clock here may be so many seconds behind. */
const SLOW_CLOCK = 60;
/** What may have opened with a new day of the server. */
const DAILY_UNLOCKS = [
  UnlockType_Common_Enum.ServerOpenDay,
  UnlockType_Common_Enum.LevelAndServerOpenDay,
  UnlockType_Common_Enum.ServerOpenDayAndRoleSectionLevel,
  UnlockType_Common_Enum.LevelAndGuildLevelAndServerOpenDay,
];

/** Watches over the running game: its connection, its days, its end. */
@RefClass
export class GameMgr extends Listener {
  /** The game server's zone. */
  static readonly Timezone_Name = 'UTC+8';
  static readonly Timezone_NumName = '+08';
  static readonly Timezone_Num = 8;

  static get Ins() {
    return single(this);
  }

  static getInstance(): GameMgr {
    return this.Ins;
  }

  _inGame = false;
  readonly #ping = new Timer(this);

  constructor() {
    super();
    this.init();
  }

  init(): void {
    SocketMgr.Ins.addListener(SocketEventType.ErrorMsg, this._onError, this);
  }

  gameStrat(): void {
    this._inGame = true;
    named('PlayerModule')?.addListener(PlayerModuleEventType.OnNewDayPush, this.#newDay, this);
    agentMgr().addListener(AgentEventType.LoginGameSuccess, this.startPingSche, this);
    agentMgr().addListener(AgentEventType.LoginGameError, this.#connectionLost, this);
    this.startPingSche();
    withClass<BaseView>('NetRecontentView', (view) => this.#keepPrefab(new view()));
  }

  exitGame(): void {
    this._inGame = false;
    named('PlayerModule')?.removeListener(PlayerModuleEventType.OnNewDayPush, this.#newDay, this);
    agentMgr().removeListener(AgentEventType.LoginGameSuccess, this.startPingSche, this);
    agentMgr().removeListener(AgentEventType.LoginGameError, this.#connectionLost, this);
  }

  /** The first ping goes out at once: it tells the server that the game has been entered. */
  startPingSche(): void {
    this.#ping.every(PING_SECONDS, this.pingTimeoutFunc);
    this.pingTimeoutFunc();
  }

  stopPingSche(): void {
    this.#ping.stop();
  }

  pingTimeoutFunc(): void {
    TimerManager.Ins.checkEntranceTime();
    if (!SocketMgr.Ins.isConnecting()) return;
    LoginGameProxy.Ins.PingRequest({ inGame: this._inGame }, [
      ({ serverTime }: PingR_LoginGame_S2C) => TimerManager.Ins.setServerTime(serverTime),
    ]);
  }

  /** Moves a server time so that a date made of it reads the server's calendar in its local fields. */
  changeLocalTime(seconds: number): number {
    return serverDate(seconds).getTime() / 1000;
  }

  get timeZoneOffset(): number {
    const now = this.serverTime;
    return this.changeLocalTime(now) - now;
  }

  get serverTime(): number {
    return serverTime();
  }

  /** Begins anew with the start scene. */
  restart(): void {
    named('CommonModule')?.dispatchEvent(CommonModuleEventType.BeforeRestart);
    UIMgr.Ins.beforeRestart();
    if (this._inGame) {
      this.exitGame();
      ModuleMgr.Ins.exitGame();
    }
    this.stopPingSche();
    agentMgr().manualClose();
    sdkMgr().sdk.restart();
  }

  _onError(_type: SocketEventType, [code, message]: any[]): void {
    sdkMgr().customReportError(code, message ?? '');
  }

  /** What tells of a lost connection can't be loaded without one. */
  #keepPrefab({ skinName }: BaseView): void {
    const resources = ResourceManager.sInstance;
    resources.load(skinName, Prefab, (_error, prefab) => prefab && resources.cacheAsset(prefab));
  }

  #connectionLost(): void {
    this.stopPingSche();
    if (this._inGame) openView('NetRecontentView', UILayerType.Post);
  }

  #newDay(): void {
    const left = TimerManager.Ins.getLeftTime([24, 0, 0]);
    if (left <= SLOW_CLOCK) TimerManager.Ins.setServerTime(this.serverTime + left);
    UserCacheMgr.Ins.setDateStr(serverDay(this.serverTime));
    ModuleMgr.Ins.updateData();
    UnlockMgr.Ins.clearCacheByType(DAILY_UNLOCKS);
    named('CommonModule')?.updateWaitShowModuleByType(DAILY_UNLOCKS);
    NodeRecordMgr.Ins.dispatchEvent(NodeRecordEventType.NdRetained);
  }
}
