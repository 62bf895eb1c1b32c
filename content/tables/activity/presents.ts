/*
 * Lays out the rows of three festive activities and of the rune exchange. Hero families become
 * codes and item codes are taken from ITEM while the module loads, so what an activity takes and
 * what its `earns` hand out are the same item. The large `content` values are put together first,
 * in PRESENTS, `guest`, `popular` and `swap`, and the exported rows only refer to them.
 */
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import type { SwapConfig } from '#client/rules/rune';
import { EEntityType_Common_Enum as Entity } from '#client/proxy/proto/CommonProto';
import type { GuestRow, PopularConfig, Present } from '#client/rules/presents';
import { earning, ENTRANCE, type ActivityRows } from '#content/tables/activity/activity';
import { heroChip, heroCode } from '#content/tables/hero/codes';
import { goldBags } from '#content/tables/income';
import { ITEM } from '#content/tables/items/codes';
import { diamonds, gold, item } from '#content/tables/values';

/**
 * Goes by position with ITEM.presents: the second present, CHOCOLATE, gains 5. A fifth present
 * would need a fifth number, because the `!` below hides a missing one from the compiler.
 */
const GAINS = [1, 5, 10, 50];
const PRESENTS = ITEM.presents.map((code, index): Present => [item(code, 1), GAINS[index]!]);
/**
 * The order in ITEM.presents decides which code each name gets. The cast promises four codes and
 * nothing checks it when the tables are built.
 */
const [ROSE, CHOCOLATE, BEAR, RING] = ITEM.presents as [number, number, number, number];

/**
 * Called straight from `map`, which also passes an index, so a second parameter here would receive
 * that index. All guests share the one PRESENTS array. The chips are of the guest's own family:
 * `guest(31)` has three of `heroChip(31)` in row 3 and five in row 4.
 */
const guest = (family: number): GuestRow => [heroCode(family), PRESENTS, [
  [1, 40, goldBags(1)], [2, 90, [diamonds(15), ...goldBags(1)]], [3, 140, [item(heroChip(family), 3)]], [4, 200, [diamonds(30), item(heroChip(family), 5)]],
]];
/**
 * By position: the heroes, the flower that is sent, and the return gifts at 10, 30 and 70. The
 * same ITEM.bouquet stands in the `earns` of the flower row, so change both together.
 */
const popular: PopularConfig = [[5, 3, 40, 1, 2].map((family) => heroCode(family)), ITEM.bouquet, [[10, goldBags(1)], [30, [diamonds(20)]], [70, [diamonds(30), ...goldBags(2)]]]];

/** Presents for the neighbours, and from them. */
export const presentRows: ActivityRows[] = [
  {
    code: Activity.IWD_IntimacyGift, title: '心意赠礼', banner: '每送一份，就坐近一点', icon: 'wrapped-gift', rider: 'hero_5', entrance: ENTRANCE.festival, priority: 46, content: [3, 5, 31, 57, 18].map(guest),
    earns: [
      earning(Deed.MixTask, 10, item(ROSE, 1), 10, '每得{0}点日活跃', '朵玫瑰'), earning(Deed.HangUpSystemPassSection, 1, item(CHOCOLATE, 1), 2, '每往前闯{0}关', '块巧克力'),
      earning(Deed.ArenaChallengeTimes, 2, item(BEAR, 1), 1, '去竞技场打{0}场', '只抱抱熊'), earning(Deed.HighGashaponTimes, 10, item(RING, 1), 1, '招募{0}次', '枚糖果戒指'),
    ],
    help: { 赠礼: ['挑一位朋友，再挑一份礼物。礼物越用心，他就坐得越近。', '长椅底下挂着谢礼，坐到那里就是你的。'] },
  },
  {
    code: Activity.SpringFestivalRedpacket, title: '新春红包', banner: '每扇窗里都有人惦记你', icon: 'red-envelope', rider: 'hero_41', entrance: ENTRANCE.festival, priority: 47, content: [[diamonds(1), gold(2000)]],
    help: { 红包: ['每位宠物每天从窗口放下一个红包。认识的宠物越多，红包越多。', '给过的就去睡了，明天早上再来。'] },
  },
  {
    code: Activity.ValentineSendFlowers, title: '人气花榜', banner: '全城的花，送给最喜欢的那一位', icon: 'bouquet', rider: 'hero_55', entrance: ENTRANCE.festival, priority: 48, content: popular,
    earns: [earning(Deed.MixTask, 10, item(ITEM.bouquet, 1), 10, '每得{0}点日活跃', '捧花'), earning(Deed.FriendInteractTimes, 1, item(ITEM.bouquet, 1), 5, '每去朋友家串门{0}次', '捧花')],
    help: { 花榜: ['全镇送的花都算在一起，花越多，坐得越高。', '送够了数，街坊会回礼；最后站在第一位那边的，还有一封感谢信。'] },
  },
];

/**
 * One dye is the price for the rune type. The `earns` below give out the same ITEM.dye.
 */
const swap: SwapConfig = [[Entity.EEntityTypeRune, [[1, [item(ITEM.dye, 1)]]]]];
/** The octopus dyes runes. */
export const swapRows: ActivityRows[] = [{
  code: Activity.Replacement, title: '符文置换', banner: '摇匀，别喝', icon: 'test-tube', rider: 'hero_34', entrance: ENTRANCE.festival, priority: 44, content: swap,
  earns: [earning(Deed.MixTask, 50, item(ITEM.dye, 1), 2, '每得{0}点日活跃', '瓶染料')],
  help: { 染坊: ['左边放一枚不想要的符文，右边挑一种想要的，等级不会变。', '一叠里只换一枚，穿在身上的要先取下来。'] },
}];
