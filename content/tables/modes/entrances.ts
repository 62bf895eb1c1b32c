import { EntranceTimeLO } from '#client/config/lo/EntranceTimeLO';
import { PublicBuyCostLO } from '#client/config/lo/PublicBuyCostLO';
import type { RewardTriple } from '#client/config/RewardList';
import type { RowOf } from '#client/config/Table';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { at, SHOP } from '#content/tables/curves';
import { ITEM } from '#content/tables/items/codes';
import { diamonds, item, steps } from '#content/tables/values';
import { rowsOf } from '#content/tables/rows';

const ALL_DAY = [[0, 0, 0], [23, 59, 59]];
const UNTIL_TEN = [[10, 0, 0], [22, 0, 0]];

function open(id: Module, hours: number[][], weekdays: number[], desc: string, ...more: number[][]): RowOf<typeof EntranceTimeLO> {
  return { id, moduleId: id, timeConfig: JSON.stringify([weekdays, ...more].map((days) => [...hours, days])), desc };
}

/** Each mode reads its weekdays in its own way: a range, the first and last of a season, or a set of days. */
const times = [
  open(Module.Canyon, ALL_DAY, [1, 6], '周一至周六开放'),
  open(Module.SeasonArena, UNTIL_TEN, [1, 2, 3, 4, 5, 6, 7], '周一10:00至周日22:00'),
  open(Module.AbyssMaze, ALL_DAY, [1, 2, 3], '周一至周三、周五至周日开放', [5, 6, 7]),
  open(Module.TrialBoss, ALL_DAY, [1, 2, 3, 4, 5, 6, 7], '每天换一位怪兽'),
];

/** Each further try of a day costs more; the last price holds for all that follow. The first is worth its price: forty diamonds are an hour of idling. */
const TRIES: [Module, RewardTriple[]][] = [
  [Module.Canyon, [diamonds(50), diamonds(100), diamonds(150)]],
  [Module.DailyFortress, [diamonds(20), diamonds(30), diamonds(40)]],
  [Module.Champion, [diamonds(10), diamonds(15), diamonds(20)]],
  /** For somebody who has fallen. */
  [Module.AbyssMaze, [diamonds(20), diamonds(40), diamonds(80)]],
  [Module.TrialBoss, [diamonds(40), diamonds(60), diamonds(80)]],
  [Module.ServerBoss, [diamonds(40), diamonds(60), diamonds(80)]],
  [Module.GuildTranscript, [item(ITEM.guildBossTicket, 1), item(ITEM.guildBossTicket, 2)]],
  [Module.SeasonArena, [diamonds(15), diamonds(25)]],
  [Module.ServerArena, [diamonds(15), diamonds(25)]],
  [Module.Qualifying, [diamonds(15), diamonds(25)]],
  [Module.ShopMystical, steps(9, 0).map((bought) => diamonds(at(SHOP.refresh, bought)))],
  /** Five bites of a bento each. */
  [Module.FishPower, [diamonds(10), diamonds(20), diamonds(30), diamonds(50)]],
  [Module.FriendPower, [diamonds(5)]],
  [Module.TouchGoldHand, [diamonds(10), diamonds(20), diamonds(30), diamonds(50), diamonds(80)]],
];

export const entranceTables = [
  rowsOf(EntranceTimeLO, times),
  rowsOf(PublicBuyCostLO, TRIES.flatMap(([type, prices]) =>
    prices.map((price, index) => ({ type, times: index + 1, costs: [price] })))),
];
