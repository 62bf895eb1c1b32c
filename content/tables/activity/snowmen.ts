/*
 * Sets up the snowman activity: what is rolled, what is given for points, and how snowballs are
 * earned. The help takes BALLS_OF_ONE, BALL and FINISHED from the rules, so its numbers change
 * along with them.
 */
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { EEntityType_Common_Enum as Entity } from '#client/proxy/proto/CommonProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { BALL, BALLS_OF_ONE, FINISHED, type SnowConfig, type Standard } from '#client/rules/snowmen';
import { earning, ENTRANCE, type ActivityRows } from '#content/tables/activity/activity';
import { goldBags } from '#content/tables/income';
import { ITEM } from '#content/tables/items/codes';
import { diamonds, item } from '#content/tables/values';

/**
 * Number, points, rewards. The points rise from 100 to 1200, and the numbers run on from 1 without
 * a gap.
 */
const standards: Standard[] = [
  [1, 100, goldBags(1)], [2, 300, [diamonds(15)]], [3, 500, [item(ITEM.heroSection, 20), ...goldBags(1)]], [4, 800, [diamonds(30)]], [5, 1200, [item(ITEM.gashaponTicket, 1)]],
];
/**
 * By position: the item as entity type and code, a reward of three diamonds, the standards. The
 * item must remain the one that `earns` hands out.
 */
const content: SnowConfig = [[[Entity.EEntityTypeItem, ITEM.snowball]], [diamonds(3)], standards];

export const snowRows: ActivityRows[] = [{
  code: Activity.BeachDiaoBao, title: '沙滩雪人', banner: '只有冰淇淋，才堆得起沙滩雪人', icon: 'soft-ice-cream', rider: 'hero_26', entrance: ENTRANCE.festival, priority: 46, content,
  earns: [earning(Deed.MixTask, 10, item(ITEM.snowball, 1), 10, '每得{0}点日活跃', '个雪球'), earning(Deed.HangUpSystemPassSection, 1, item(ITEM.snowball, 1), 5, '每往前闯{0}关', '个雪球')],
  help: {
    堆雪人: [`${BALLS_OF_ONE}个雪球堆一个雪人。堆好一个，旁边的空地就开放。`, '堆好的雪人第二天早上开张卖冰，天天有钱收，直到活动结束。'],
    积分: [`每个雪球得${BALL}分，堆好一个再加${FINISHED}分。最后按名次发奖，寄到信箱。`],
  },
}];
