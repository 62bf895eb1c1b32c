import { MinigameLO } from '#client/config/lo/MinigameLO';
import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import { JumpMgr } from '#client/core/manager/JumpMgr';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { List } from '#client/extension/basecore/List';
import { single } from '#client/extension/basecore/Single';
import { BaseModule } from '#client/extension/module/BaseModule';
import { MVCRegister } from '#client/extension/module/MVCRegister';
import { openView } from '#client/extension/ui/openView';
import { GameHallEntranceConfig } from '#client/module/gameHall/GameHallEntranceConfig';
import { MiniGameProxy } from '#client/module/gameHall/MiniGameProxy';
import { AskWhenOpen } from '#client/module/hangup/AskWhenOpen';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { MODULE_Common_Enum as Module, type EMiniGameType_Common_Enum as Game } from '#client/proxy/proto/CommonProto';
import type {
  MiniGameRecord_MiniGame_S2C as Record,
  PassMiniGameR_MiniGame_S2C as Passed,
  RankInfo_MiniGame_S2C as Rank,
} from '#client/proxy/proto/MiniGameProto';

export enum GameHallEventType {
  /** The player has got on, or has other items. */
  RecordsUpdate,
  /** The host has counted a level that he has won. */
  Passed,
  RanksUpdate,
}
type Events = {
  [GameHallEventType.RecordsUpdate]: [];
  [GameHallEventType.Passed]: [Passed];
  [GameHallEventType.RanksUpdate]: [type: number, list: Iterable<Rank>, own: Rank];
};

const SEEN = 'GameHallNotice';

/** The hall of games: how far the player is in each of them. */
@MVCRegister
export class GameHallModule extends BaseModule<Events> {
  static get Ins() {
    return single(this);
  }

  readonly #records = new Map<number, Record>();
  readonly #state = new AskWhenOpen(Module.MiniGameMgr, () => MiniGameProxy.Ins.GetMiniGameRecordRequest({}));

  override onEnterGame(): void {
    this.needs.add(JumpMgr.Ins.addModuleJumpConfig(Module.MiniGameMgr, this.#jump));
    for (const { type, noticeType } of GameHallEntranceConfig) {
      NoticeMgr.Ins.setChildType(NoticeType.GameHallEntrance, noticeType);
      NoticeMgr.Ins.registerCB(noticeType, () => this.#records.has(type) && this.baseRedPointFun(type), this, Module.MiniGameMgr);
    }
    this.#state.begin(this.needs);
  }

  override onExitGame(): void {
    this.#records.clear();
  }

  override onUpdateData(): void {
    this.#state.renew();
  }

  /** Levels are left, and the player hasn't looked at them today. */
  baseRedPointFun(type: Game): boolean {
    return this.getMaxPassLevelByType(type) < this.getMiniGameMaxConfigLevelByType(type) && !this.#seen.contains(type);
  }

  getMaxPassLevelByType(type: Game): number {
    return this.#records.get(type)?.levels.length ?? 0;
  }

  getMiniGameMaxConfigLevelByType(type: Game): number {
    return MinigameLO.levelsOf(type).length;
  }

  /** So often a day somebody who shares gets a tip for it. */
  getMaxShareTime(): number {
    return 1;
  }

  itemsFor(type: Game): number {
    return this.#records.get(type)?.items ?? 0;
  }

  /** Opening its list of levels puts a game's red point out for the day. */
  see(type: Game): void {
    const seen = this.#seen;
    if (seen.contains(type)) return;
    seen.add(type);
    UserCacheMgr.Ins.saveTodayData(SEEN, seen);
    this.#updateNotices();
  }

  updateRecords(records: Iterable<Record>): void {
    for (const record of records) this.#records.set(record.type, record);
    this.#updateNotices();
    this.dispatchEvent(GameHallEventType.RecordsUpdate);
  }

  /** The game shows and books what it has brought, unless the player has left it. */
  passed(reply: Passed): void {
    this.updateRecords([reply.record]);
    if (this.isHeard(GameHallEventType.Passed)) this.dispatchEvent(GameHallEventType.Passed, reply);
    else EntityDataParser.Ins.handleClientRewardAndCost(reply.clientReward, null);
  }

  updateRanks(type: number, list: Iterable<Rank>, own: Rank): void {
    this.dispatchEvent(GameHallEventType.RanksUpdate, type, list, own);
  }

  get #seen(): List<Game> {
    return List.fromValues(UserCacheMgr.Ins.getTodayData<Iterable<Game>>(SEEN) ?? []);
  }

  #updateNotices(): void {
    for (const { noticeType } of GameHallEntranceConfig) NoticeMgr.Ins.updateNotice(noticeType);
  }

  readonly #jump = (): void => {
    if (UnlockMgr.Ins.checkPass(Module.MiniGameMgr, true).allow) openView('GameHallMainView');
  };
}
