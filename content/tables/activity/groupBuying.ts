/*
 * Sets up a week of group buying, where a pack gets cheaper and side dishes open up as more people
 * join. The pack costs 600 diamonds at first and its rate falls at 10, 25 and 50 buyers; the
 * dishes open at 8, 20, 35 and 55. With sixty neighbours coming by themselves, the last step is
 * reached even without other players.
 */
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { FULL_PRICE, type GroupBuyingConfig } from '#client/rules/groupBuying';
import { PEACE } from '#client/rules/offers';
import { ENTRANCE, goodsId, type ActivityRows } from '#content/tables/activity/activity';
import { GROUP_WEEK } from '#content/tables/activity/calendar';
import { goldBags } from '#content/tables/income';
import { ITEM } from '#content/tables/items/codes';
import { diamonds, item } from '#content/tables/values';

const CODE = Activity.GroupBuying;

/** Sixty neighbours join in the course of a week, and players on top. */
const CONTENT: GroupBuyingConfig = [
  [1, [diamonds(600)], [item(ITEM.gashaponTicket, 8), item(ITEM.quickIncome, 2), ...goldBags(4)], 2, [[0, FULL_PRICE], [10, 8000], [25, 6500], [50, 5000]]],
  [
    [11, [], [diamonds(20), ...goldBags(1)], 1, 8, 0, '小菜一碟'],
    [12, [diamonds(60)], [item(ITEM.gashaponTicket, 2)], 1, 20, 0, '加一双筷子'],
    [13, [diamonds(150)], [item(ITEM.toyToken, 10)], 1, 35, 0, '再下一盘'],
    [14, [], [diamonds(60), item(ITEM.gashaponTicket, 3)], 1, 55, goodsId(CODE, 14), '压轴大菜'],
  ],
];

/**
 * The last dish has no diamond price and is sold for money instead, so its number 14 must be the
 * same here and in its goodsId.
 */
export const groupRows: ActivityRows[] = [{
  code: CODE, title: '拼团', banner: '人越多，锅越热，价越低', icon: 'pot-of-food', rider: 'hero_44', entrance: ENTRANCE.cycle, priority: 37, after: PEACE,
  dates: GROUP_WEEK, content: CONTENT, goods: [{ gift: 14, name: '压轴大菜', price: 6 }],
}];
