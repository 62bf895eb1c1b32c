import { JumpMgr } from '#client/core/manager/JumpMgr';
import { serverTime } from '#client/core/manager/TimerManager';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { List } from '#client/extension/basecore/List';
import { single } from '#client/extension/basecore/Single';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseModule } from '#client/extension/module/BaseModule';
import { MVCRegister } from '#client/extension/module/MVCRegister';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { SeasonArenaSubViewType } from '#client/module/arena/SeasonArenaSubViewType';
import { ServerArenaModuleEventType as Event } from '#client/module/arena/ServerArenaModuleEventType';
import { ServerArenaProxy } from '#client/module/arena/ServerArenaProxy';
import { BattleMgr } from '#client/module/battle/BattleMgr';
import { BattleModule } from '#client/module/battle/BattleModule';
import { BattleResultView } from '#client/module/battle/views/BattleResultView';
import { HangUpModuleEventType } from '#client/module/hangup/HangUpEnum';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { RankModule } from '#client/module/ranking/RankModule';
import { EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { MODULE_Common_Enum as Module, type ServerArenaType_Common_Enum as Zone } from '#client/proxy/proto/CommonProto';
import { RankingType_Ranking_Enum as Ranking } from '#client/proxy/proto/RankingProto';
import type {
  ServerArenaExtInfo_ServerArena_S2C as ExtInfo,
  ServerArenaInfo_ServerArena_S2C as Info,
  ServerArenaRival_ServerArena_S2C as Rival,
} from '#client/proxy/proto/ServerArenaProto';

type Events = { [E in Event]: [] };
const BATTLE = EBattleType_Battle_Enum.EBattleTypeServerArena;

/** The arena in which the worlds meet, in three zones. */
@MVCRegister
export class ServerArenaModule extends BaseModule<Events> {
  static get Ins() {
    return single(this);
  }

  private _serverArenaInfo: Info | null = null;
  private _extInfo: ExtInfo | null = null;
  private _isSkipBattle = false;
  /** The result of this battle waits for what it has changed. */
  #skipped: string | null = null;
  /** Asked once a day, and again as long as the arena is locked. */
  private _requiredModuleData = false;
  #chalList: List<Rival> | null = null;
  #warType: Zone | undefined;

  get serverArenaInfo(): Info | null {
    return this._serverArenaInfo;
  }

  get extInfo(): ExtInfo | null {
    return this._extInfo;
  }

  get chalList(): List<Rival> {
    return (this.#chalList ??= new List<Rival>());
  }

  get warType(): Zone | undefined {
    return this.#warType;
  }

  set warType(zone: Zone | undefined) {
    if (this.#warType === zone) return;
    this.#warType = zone;
    this.dispatchEvent(Event.warTypeUpdate);
  }

  /** The player reads results only. */
  get isSkipBattle(): boolean {
    return this._isSkipBattle;
  }

  set isSkipBattle(skips: boolean) {
    this._isSkipBattle = skips;
    this.dispatchEvent(Event.skipBattleUpdate);
  }

  override onEnterGame(): void {
    this._getModuleData();
    this.needs.add(JumpMgr.Ins.addModuleJumpConfig(Module.ServerArena, this._jumpToServerArenaView));
    this.needs.add(BattleModule.Ins.setConfig(BATTLE, {
      jumpFun: this._jumpToServerArenaView.bind(this),
      name: i18n('跨服竞技场'),
      bgPath: 'battle/bg/jingjichang_bg_zdcj',
    }));
    this.needs.listen(BattleMgr.Ins, BATTLE, this._battleStar);
    this.needs.listen(HangUpModule.Ins, HangUpModuleEventType.ChallengeInfoUpdate, this.#progress);
    NoticeMgr.Ins.setChildType(NoticeType.ArenaMain, [NoticeType.ServerArena]);
    NoticeMgr.Ins.registerCB(NoticeType.ServerArena, this._checkServerArenaRed, this, Module.ServerArena);
    this.needs.every(1, this._onTimeUpdate);
  }

  override onExitGame(): void {
    this._serverArenaInfo =
      this._extInfo =
      this.#chalList =
      this.#skipped =
        null;
    this.#warType = undefined;
    this._requiredModuleData = this._isSkipBattle = false;
  }

  override onUpdateData(): void {
    this._requiredModuleData = false;
    this._getModuleData(false);
  }

  updateInfo(info: Info): void {
    this._serverArenaInfo = info;
    RankModule.Ins.clearLocalRankList(Ranking.RankingTypeServerArena);
    this.dispatchEvent(Event.serverInfoUpdate);
    NoticeMgr.Ins.updateNotice(NoticeType.ServerArena);
  }

  updateExtInfo(info: ExtInfo): void {
    this._extInfo = info;
    const uuid = this.#skipped;
    this.#skipped = null;
    if (uuid) UIMgr.Ins.open(BattleResultView, UILayerType.View, { uuid });
  }

  updateChalList(rivals: List<Rival>): void {
    this.#chalList = rivals;
    this.dispatchEvent(Event.chalListUpdate);
  }

  /** With `withRivals` also whom the player can challenge. */
  _getModuleData(withRivals = true): void {
    if (this._requiredModuleData || !UnlockMgr.Ins.checkPass(Module.ServerArena, false).allow) return;
    this._requiredModuleData = true;
    ServerArenaProxy.Ins.GetServerArenaInfoRequest();
    if (withRivals) ServerArenaProxy.Ins.RefreshRequest();
  }

  _jumpToServerArenaView(): void {
    openView('SeasonArenaMainView', UILayerType.FullScreen, { type: SeasonArenaSubViewType.ServerArena });
  }

  _battleStar(_type: unknown, [uuid]: string[]): void {
    if (this._isSkipBattle) this.#skipped = uuid!;
    else BattleMgr.Ins.startBattle(BATTLE);
  }

  _checkServerArenaRed(): boolean {
    return (this._serverArenaInfo?.dailyCount ?? 0) > 0;
  }

  /** A season has ended: zone, score and rivals are others now. */
  _onTimeUpdate(): void {
    const { endDt = Infinity } = this._serverArenaInfo ?? {};
    if (serverTime() <= endDt) return;
    this._serverArenaInfo = null;
    this._requiredModuleData = false;
    this._getModuleData();
  }

  #progress(): void {
    this._getModuleData();
  }
}
