import { ConstLO } from '#client/config/ConstLO';
import type { RewardTriple } from '#client/config/RewardList';
import { PlayerModuleEventType } from '#client/core/constant/moduleEvents';
import type { BaseEntityDataLoader } from '#client/core/entity/BaseEntityDataLoader';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { JumpMgr } from '#client/core/manager/JumpMgr';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { single } from '#client/extension/basecore/Single';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseModule } from '#client/extension/module/BaseModule';
import { MVCRegister } from '#client/extension/module/MVCRegister';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { SeasonArenaModuleEventType as Event } from '#client/module/arena/SeasonArenaModuleEventType';
import { SeasonArenaProxy } from '#client/module/arena/SeasonArenaProxy';
import { BagModule } from '#client/module/bag/BagModule';
import { BattleModule } from '#client/module/battle/BattleModule';
import { Deadline } from '#client/module/common/Deadline';
import { HangUpModuleEventType } from '#client/module/hangup/HangUpEnum';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { RankModule } from '#client/module/ranking/RankModule';
import { EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import type { DuelRecord_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import { RankingType_Ranking_Enum as Ranking } from '#client/proxy/proto/RankingProto';
import type {
  SeasonArenaInfo_SeasonArena_S2C as Info,
  SeasonArenaRival_SeasonArena_S2C as Rival,
  SeasonBattleExtInfo_SeasonArena_S2C as SeasonBattleExtInfo,
} from '#client/proxy/proto/SeasonArenaProto';

type Events = { [Event.InfoUpdate]: []; [Event.RivalsUpdate]: []; [Event.RecordsUpdate]: [] };
const BATTLE = EBattleType_Battle_Enum.EBattleTypeSeasonArena;

/** The arena of the player's own server: five rivals at a time, and he picks one. */
@MVCRegister
export class SeasonArenaModule extends BaseModule<Events> {
  static get Ins() {
    return single(this);
  }

  _info: Info | null = null;
  /** How the last battle has changed the scores. */
  extInfo: SeasonBattleExtInfo | null = null;
  /** What a challenge costs. */
  costLoader: BaseEntityDataLoader | null = null;
  rivals: readonly Rival[] = [];
  records: readonly DuelRecord_GameDef_S2C[] = [];
  readonly #season = new Deadline(() => this.#fetch());

  override onEnterGame(): void {
    this.needs.add(JumpMgr.Ins.addModuleJumpConfig(Module.SeasonArena, this.jumpToSeasonArenaView));
    this.#fetch();
    this.needs.add(BattleModule.Ins.setConfig(BATTLE, {
      jumpFun: this.openSeasonArenaMainView.bind(this),
      name: i18n('狗头竞技场'),
      bgPath: 'battle/bg/jingjichang_bg_zdcj',
    }));
    this.needs.listen(PlayerModule.Ins, PlayerModuleEventType.LevelUp, this.onPLayerLevelUp);
    this.needs.listen(HangUpModule.Ins, HangUpModuleEventType.ChallengeInfoUpdate, this.ChallengeInfoUpdate);
    NoticeMgr.Ins.setChildType(NoticeType.ArenaMain, [NoticeType.seasonArena]);
    NoticeMgr.Ins.registerCB(NoticeType.seasonArena, this.checkSeasonArenaRed, this, Module.SeasonArena);
    const [cost] = ConstLO.json<RewardTriple[]>('SeasonArenaChallengeCosts') ?? [];
    this.costLoader = cost ? EntityDataLoader.Ins.getDataLoaderByTypeCode(cost[0], cost[1]) : null;
    if (this.costLoader) this.needs.add(BagModule.Ins.addItemListen(this.costLoader.code, this._onCostUpdate, this));
    else this.logError('找不到竞技场挑战消耗配置！！！');
  }

  override onExitGame(): void {
    this.#season.clear();
    Object.assign(this, { _info: null, extInfo: null, costLoader: null, rivals: [], records: [] });
  }

  override onUpdateData(): void {
    this._onOnNewDayPushHandler();
  }

  _onOnNewDayPushHandler(): void {
    this.#fetch();
  }

  updateInfo(info: Info): void {
    this._info = info;
    this.#season.set(info.endDt);
    RankModule.Ins.clearLocalRankList(Ranking.RankingTypeSeasonArenaDaily);
    this.dispatchEvent(Event.InfoUpdate);
    NoticeMgr.Ins.updateNotice(NoticeType.seasonArena);
  }

  updateRivals(rivals: readonly Rival[]): void {
    this.rivals = rivals;
    this.dispatchEvent(Event.RivalsUpdate);
  }

  updateRecords(records: readonly DuelRecord_GameDef_S2C[]): void {
    this.records = records;
    this.dispatchEvent(Event.RecordsUpdate);
  }

  checkSeasonArenaRed(): boolean {
    const { isOpen = true, dailyCount = 1 } = this._info ?? {};
    return isOpen && dailyCount < 1;
  }

  jumpToSeasonArenaView(): void {
    openView('SeasonArenaMainView', UILayerType.FullScreen);
  }

  openSeasonArenaMainView(): void {
    this.jumpToSeasonArenaView();
  }

  onPLayerLevelUp(): void {
    if (!this._info) this.#fetch();
  }

  /** The campaign has gone on: it may have opened the arena. */
  ChallengeInfoUpdate(): void {
    if (!this._info) this.#fetch();
  }

  _onCostUpdate(): void {
    this.dispatchEvent(Event.InfoUpdate);
  }

  #fetch(): void {
    if (!UnlockMgr.Ins.checkPass(Module.SeasonArena, false).allow) return;
    SeasonArenaProxy.Ins.GetSeasonArenaInfoRequest();
    SeasonArenaProxy.Ins.RefreshRequest();
  }
}
