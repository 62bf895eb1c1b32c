/*
 * Builds the magpie event from two linked tables: seven roads, and the events met along them.
 * Roads name events by id alone, so the id ranges used by the builders hold the tables together:
 * gifts 1 to 4, stalls 20 and 21, the clover 30, riddles from 100. The thread runs through it all:
 * deeds and right answers bring it, the stalls list it against their goods, and the help text says
 * that a roll brings the next step.
 */
import { NewMagpieEventLO } from '#client/config/lo/NewMagpieEventLO';
import { NewMagpieLayerLO } from '#client/config/lo/NewMagpieLayerLO';
import type { RewardTriple } from '#client/config/RewardList';
import type { RowOf } from '#client/config/Table';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { MagpieEvent, type MagpieConfig, type StallRow } from '#client/rules/magpie';
import { earning, ENTRANCE, type ActivityRows } from '#content/tables/activity/activity';
import { goldBags } from '#content/tables/income';
import { ITEM } from '#content/tables/items/codes';
import { rowsOf } from '#content/tables/rows';
import { diamonds, item } from '#content/tables/values';

type Row = RowOf<typeof NewMagpieEventLO>;
/**
 * Empty values for the columns that a kind of event does not use. It has to be spread first, so
 * that the fields written after it win.
 */
const NOTHING = {
  rewards: null, gifts: null, shop: null, buff: null, color: 0, chapterId: 1, desc: '', image: '', question: '', option: null, optionRewards: null, rewardDesc: null,
  activityType: Activity.NewMagpie,
};

/** The first answer is right; the road shows them now in this order, now in the other. */
const RIDDLES: [question: string, right: string, wrong: string][] = [
  ['什么动物最爱贴在墙上？', '海豹', '河马'], ['什么布怎么也剪不断？', '瀑布', '棉布'], ['什么狗从来不叫？', '热狗', '猎狗'], ['什么车没有轮子也会转？', '风车', '马车'],
  ['什么鱼敲了会响？', '木鱼', '鲤鱼'], ['什么虎不吃人，只吃蚊子？', '壁虎', '老虎'], ['什么牛背着房子走路？', '蜗牛', '水牛'], ['什么人最怕晒太阳？', '雪人', '猎人'],
  ['什么帽子不能戴？', '螺帽', '草帽'], ['什么门永远关不上？', '球门', '车门'], ['什么海一滴水也没有？', '脑海', '东海'], ['什么花开在冬天的窗上？', '冰花', '菊花'],
  ['什么球不能踢，踢了脚疼？', '铅球', '皮球'], ['什么星星会掉在锅里？', '油星', '流星'],
];
const PRIZE = [item(ITEM.thread, 3)];

const riddles = RIDDLES.map(([question, right, wrong], index): Row => {
  // Index 1, 4, 7, 10 and 13 show the wrong answer first. `option` and `optionRewards` must turn
  // together, as the prize is tied to the place of the answer: index 1 gives [wrong, right] with
  // [[], PRIZE].
  const isFirst = index % 3 !== 1;
  return {
    ...NOTHING, id: 100 + index, type: MagpieEvent.Riddle, question, desc: '灯谜', image: 'item_scroll',
    option: isFirst ? [right, wrong] : [wrong, right], optionRewards: isFirst ? [PRIZE, []] : [[], PRIZE],
  };
});
const gift = (id: number, rewards: RewardTriple[]): Row => ({ ...NOTHING, id, type: MagpieEvent.Gift, rewards, desc: '礼物', image: 'item_wrapped-gift' });
const gifts = [gift(1, [diamonds(5)]), gift(2, [item(ITEM.equipLevel, 10)]), gift(3, [item(ITEM.heroSection, 3)]), gift(4, goldBags(1))];
const stall = (id: number, shop: StallRow[]): Row => ({ ...NOTHING, id, type: MagpieEvent.Stall, shop, desc: '小摊', image: 'item_shopping-bags' });
const stalls = [
  stall(20, [[item(ITEM.heroSection, 5), item(ITEM.thread, 5), 80, 3], [goldBags(1)[0]!, item(ITEM.thread, 4), 50, 3], [item(ITEM.toyLevel, 10), item(ITEM.thread, 2), 100, 5]]),
  stall(21, [[item(ITEM.gashaponTicket, 1), item(ITEM.thread, 30), 70, 1], [item(ITEM.equipLevel, 20), item(ITEM.thread, 4), 80, 3], [item(ITEM.baits[1]!, 1), item(ITEM.thread, 2), 100, 5]]),
];
/**
 * Stands second and sixth on each road. The help text promises bigger gifts on the rest of the
 * layer, so its place among the events matters.
 */
const clover: Row = { ...NOTHING, id: 30, type: MagpieEvent.Clover, buff: 50, desc: '幸运草', image: 'item_four-leaf-clover' };

const LAYERS = ['鹊桥头', '萤火湾', '云朵巷', '流星渡', '半月湾', '银河市', '月亮门'];
/**
 * Ten event ids for each layer, in order. Index 0 gives 1, 30, 20, 1, 100, 30, 101, 21, 2, 4;
 * index 6 has 1 + 6 % 4 = 3 as its fourth, riddles 112 and 113, and 2 + 6 % 2 = 2 as its ninth.
 * Two riddles to a layer use up exactly the fourteen in RIDDLES, so an eighth layer needs two
 * more, or its ids would point at no row.
 */
const roads = LAYERS.map((name, index) => ({
  id: index + 1, chapterId: 1, name, image: '', events: [1, 30, 20, 1 + (index % 4), 100 + index * 2, 30, 101 + index * 2, 21, 2 + (index % 2), 4],
}));

/**
 * All kinds of events share one table, so an id may be used once across gifts, stalls, clover and
 * riddles.
 */
export const magpieTables = [rowsOf(NewMagpieLayerLO, roads), rowsOf(NewMagpieEventLO, [...gifts, ...stalls, clover, ...riddles])];

/**
 * The layer ids come from `roads`, so a name added to LAYERS enters the table and the config
 * together.
 */
const content: MagpieConfig = [roads.map(({ id }) => id), [diamonds(15), item(ITEM.heroSection, 5)], [[1, 1, [item(ITEM.thread, 1)]]]];

export const magpieRows: ActivityRows[] = [{
  code: Activity.NewMagpie, title: '喜鹊搭桥', banner: '桥的那头，有人留着灯', icon: 'thread', rider: 'hero_31', entrance: ENTRANCE.festival, priority: 46, content,
  earns: [earning(Deed.MixTask, 10, item(ITEM.thread, 1), 10, '每得{0}点日活跃', '卷丝线'), earning(Deed.HangUpSystemPassSection, 1, item(ITEM.thread, 1), 5, '每往前闯{0}关', '卷丝线')],
  help: {
    搭桥: ['一卷丝线请来一只喜鹊，驮你去下一盏灯。灯下有礼物、灯谜、小摊，还有幸运草。', '摘到幸运草，这一层后面的礼物都会变多。'],
    七层: ['喜鹊每天多搭一层，走到头还有一份大礼。', '随时可以停下来歇脚，下次从原地接着走。'],
  },
}];
