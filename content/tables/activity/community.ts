import type { RewardTriple } from '#client/config/RewardList';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { TaskSubType_Task_Enum as Counts } from '#client/proxy/proto/TaskProto';
import { INSTALL } from '#client/rules/community';
import { ENTRANCE, PEACE, type ActivityRows } from '#content/tables/activity/activity';
import { goldBags } from '#content/tables/income';
import { ITEM } from '#content/tables/items/codes';
import { openingOf } from '#content/tables/unlocks';
import { diamonds, item } from '#content/tables/values';

/** Each cup of the tea house is for so many visits. */
const CUPS: [days: number, reward: RewardTriple][] = [
  [1, item(ITEM.baits[0]!, 10)], [3, diamonds(20)], [5, item(ITEM.gashaponTicket, 1)], [7, item(ITEM.heroSection, 50)], [10, diamonds(40)],
  [14, item(ITEM.quickIncome, 2)], [18, item(ITEM.equipLevel, 60)], [24, item(ITEM.gashaponTicket, 2)], [30, diamonds(100)],
];

/** Thanks for what players do beside the game. */
export const communityRows: ActivityRows[] = [
  {
    code: Activity.GameCommunityTask, title: '社区福利', icon: 'teapot', after: openingOf(Module.Mail),
    content: [0, CUPS.map(([days, reward], index) => [index + 1, [days], [reward], Counts.ActivityGameCommunitySignIn])],
  },
  {
    code: Activity.UserNameRecharge, title: '绑定手机', banner: '留个号码，灯笼丢了找得回来', icon: 'mobile-phone', rider: 'hero_28', entrance: ENTRANCE.fix, priority: 2, after: PEACE,
    content: [[1, 0, [diamonds(100), ...goldBags(2), item(ITEM.gashaponTicket, 3)]]],
  },
  {
    code: Activity.GameCommunityTask2, title: '收藏游戏', icon: 'star', after: PEACE,
    content: { t_rewards: [{ id: INSTALL.reward, rewards: [diamonds(50), ...goldBags(1), item(ITEM.gashaponTicket, 1)] }] },
  },
];
