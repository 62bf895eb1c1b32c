/*
 * Lays out a ring of 20 cells for a dice game and wraps it in the one activity row that sells,
 * explains and feeds it. A roll costs one sugar, and the two earnings bring in 3 × 2 + 2 × 2 = 10
 * of it. Cells and lap gifts also pay out dice, which are the money of the festival store that the
 * market table at the end ties to this event.
 */
import { ActivityElementLO } from '#client/config/lo/ActivityElementLO';
import type { RewardTriple } from '#client/config/RewardList';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { PORTIONS, type BoardConfig, type Cell } from '#client/rules/events/board';
import { earning, ENTRANCE, type ActivityRows } from '#content/tables/activity/activity';
import { goldBags } from '#content/tables/income';
import { ITEM } from '#content/tables/items/codes';
import { diamonds, item } from '#content/tables/values';
import { rowsOf } from '#content/tables/rows';

const lies = (...rewards: RewardTriple[]): Cell => ({ rewards });
/**
 * The lap count stands first here but last in the cell. The shops sit at positions 5, 10 and 15
 * counted from the start at 0 and open after 1, 3 and 5 laps, so moving a plain cell also shifts
 * the corners they stand on.
 */
const shop = (opensAfter: number, picture: string, name: string, reward: RewardTriple): Cell => ({ rewards: [reward], shop: picture, name, opensAfter });

/** The shops stand on the tips of the heart. Ten rolls a day go round it not quite twice. */
const CONTENT: BoardConfig = {
  board: 'qrjhd_bg_lqxy',
  cost: item(ITEM.sugar, 1),
  cells: [
    lies(item(ITEM.sugar, 1)),
    lies(item(ITEM.equipLevel, 10)), lies(item(ITEM.baits[1]!, 1)), lies(diamonds(5)), lies(item(ITEM.die, 5)),
    shop(1, 'gingerbread', '糖果屋', item(ITEM.dishes[1]!, 1)),
    lies(item(ITEM.toyLevel, 10)), lies(diamonds(5)), lies(item(ITEM.soap, 1)), lies(item(ITEM.die, 5)),
    shop(3, 'cake', '蛋糕店', item(ITEM.fishPower, 1)),
    lies(item(ITEM.equipLevel, 10)), lies(diamonds(5)), lies(item(ITEM.baits[1]!, 1)), lies(goldBags(1)[0]!),
    shop(5, 'carousel', '木马', item(ITEM.toyToken, 1)),
    lies(item(ITEM.die, 5)), lies(item(ITEM.toyLevel, 10)), lies(diamonds(5)), lies(item(ITEM.summonerLevel, 10)),
  ],
  laps: [
    [1, [item(ITEM.die, 10)]], [3, goldBags(1)], [5, [item(ITEM.toyToken, 2)]], [8, [item(ITEM.transformTime, 2), item(ITEM.die, 20)]],
    [12, [item(ITEM.gashaponTicket, 1)]],
  ],
};

/**
 * The help text takes the number of portions from the rules, but it names the three shops by hand,
 * so a renamed shop has to be changed in both places.
 */
export const boardRows: ActivityRows[] = [{
  code: Activity.Monopoly, title: '甜蜜约会', banner: '他们眼里只有对方，巧克力归你', icon: 'heart-with-ribbon', rider: 'hero_12', entrance: ENTRANCE.festival, priority: 90,
  content: CONTENT,
  earns: [
    earning(Deed.FinishBranchTask, 1, item(ITEM.sugar, 2), 3, '每跑完一件今日跑腿', '块方糖'),
    earning(Deed.MixTask, 50, item(ITEM.sugar, 2), 2, '每得{0}点日活跃', '块方糖'),
  ],
  help: {
    约会: ['一块方糖掷一次骰子，每个点数的机会一样大。', '停在哪颗巧克力上，上面的东西就归你；停在起点，方糖还给你。'],
    绕圈: ['走满几圈，桌边就有礼物。没领的，活动结束后寄到信箱。', `你走过的圈数越多，桌角的店就越多：糖果屋、蛋糕店、木马。走进开门的店，东西给${PORTIONS}份。`],
  },
}];

/** The exchange that has its tile on the screen of an event. */
export const marketsOfEvents = rowsOf(ActivityElementLO, [
  { id: Activity.Monopoly, element: Activity.FestivalExchangeShop },
  { id: Activity.NewMagpie, element: Activity.HalloweenExchangeShop },
]);
