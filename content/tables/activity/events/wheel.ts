/*
 * Describes a wheel of twelve cells and the activity row around it, where one match buys one spin.
 * The same cells give the config and the list of chances in the help text. Its carrots are the
 * money of the summer store.
 */
import type { RewardTriple } from '#client/config/RewardList';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import type { WheelConfig } from '#client/rules/events/wheel';
import { earning, ENTRANCE, type ActivityRows } from '#content/tables/activity/activity';
import { goldBags } from '#content/tables/income';
import { ITEM } from '#content/tables/items/codes';
import { diamonds, item } from '#content/tables/values';

/** Clockwise from the upper left; in ten-thousandths. Five matches a day pay about an hour of idling. */
const CELLS: [name: string, chance: number, reward: RewardTriple][] = [
  ['强化螺丝', 1800, item(ITEM.equipLevel, 10)], ['面包屑', 1500, item(ITEM.baits[1]!, 3)], ['10点券', 1200, diamonds(10)], ['招募券', 100, item(ITEM.gashaponTicket, 1)],
  ['玩具齿轮', 1500, item(ITEM.toyLevel, 10)], ['钓鱼便当', 1000, item(ITEM.fishPower, 1)], ['橙将自选箱', 20, item(ITEM.heroBoxes[1]!, 1)], ['小袋金币', 1000, goldBags(1)[0]!],
  ['胡萝卜', 1000, item(ITEM.carrot, 10)], ['50点券', 200, diamonds(50)], ['塔楼钥匙', 280, item(ITEM.towerKey, 1)], ['训练笔记', 400, item(ITEM.summonerLevel, 20)],
];

/**
 * Cells are numbered 1 to 12 in the order they lie on the wheel, so swapping two of them moves the
 * picture and the number together. The chances add up to 10,000; whoever raises one must lower
 * another. The hero box with 20 shows as 0.2%.
 */
const CONTENT: WheelConfig = [item(ITEM.match, 1), CELLS.map(([, chance, reward], index) => [index + 1, chance, [reward]])];

export const wheelRows: ActivityRows[] = [{
  code: Activity.Turntable, title: '蜗牛大赛', banner: '它不快，但是它有火箭', icon: 'snail', rider: 'hero_50', entrance: ENTRANCE.summer, priority: 90,
  content: CONTENT,
  earns: [
    earning(Deed.FinishBranchTask, 1, item(ITEM.match, 1), 3, '每跑完一件今日跑腿', '根火柴'),
    earning(Deed.MixTask, 50, item(ITEM.match, 1), 2, '每得{0}点日活跃', '根火柴'),
  ],
  help: { 比赛: ['一根火柴点一次火箭，蜗牛停在哪棵菜前，菜心就归你。', '等不及？点一下赛道，它就到了。'], 概率: CELLS.map(([name, chance]) => `${name}：${chance / 100}%`) },
}];
