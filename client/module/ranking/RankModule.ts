import { serverTime } from '#client/core/manager/TimerManager';
import { single } from '#client/extension/basecore/Single';
import { BaseModule } from '#client/extension/module/BaseModule';
import { MVCRegister } from '#client/extension/module/MVCRegister';
import { RankEventType } from '#client/module/ranking/RankEventType';
import { RankingProxy } from '#client/module/ranking/RankingProxy';
import { RankingSubType_Ranking_Enum, type RankingType_Ranking_Enum, type RankList_Ranking_S2C } from '#client/proxy/proto/RankingProto';

type RankList = RankList_Ranking_S2C | null;
export type RankCallback = (list: RankList) => void;
type RankEvents = { [RankEventType.GetRankList]: [type: RankingType_Ranking_Enum, list: RankList] };

/** Seconds for which a list is taken for new where the caller doesn't say. */
const FRESH = 10;

/** Fetches rankings, and keeps the last list of each. */
@MVCRegister
export class RankModule extends BaseModule<RankEvents> {
  static get Ins() {
    return single(this);
  }

  /** By ranking and then by sub-type, the one that came last at the end. */
  readonly #held = new Map<RankingType_Ranking_Enum, Map<number, { list: RankList; dt: number }>>();

  override onExitGame(): void {
    this.#held.clear();
  }

  /** The callback gets the list, or null where no such ranking is kept. */
  getRankList(
    type: RankingType_Ranking_Enum,
    subType: number = RankingSubType_Ranking_Enum.Zero,
    cacheSeconds = FRESH,
    callback: RankCallback = () => {},
  ): void {
    const held = this.#held.get(type)?.get(subType);
    if (!held || serverTime() - held.dt >= cacheSeconds) {
      RankingProxy.Ins.GetCommonRankRequest({ rankType: type, subType }, [type, subType, callback]);
      return;
    }
    this.keep(type, subType, held.list, held.dt);
    callback(held.list);
  }

  /** The last list of the ranking, whatever its sub-type. Asks nobody. */
  getLocalRankList(type: RankingType_Ranking_Enum): RankList {
    return [...this.#held.get(type)?.values() ?? []].at(-1)?.list ?? null;
  }

  clearLocalRankList(type: RankingType_Ranking_Enum): void {
    this.#held.delete(type);
  }

  keep(type: RankingType_Ranking_Enum, subType: number, list: RankList, dt = serverTime()): void {
    let lists = this.#held.get(type);
    if (!lists) this.#held.set(type, lists = new Map());
    lists.delete(subType);
    lists.set(subType, { list, dt });
    this.dispatchEvent(RankEventType.GetRankList, type, list);
  }
}
