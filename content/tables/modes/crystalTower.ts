/*
 * Describes the five singing crystals and the targets that their points pay for. Using a crystal
 * costs one item of its kind and brings points, and a target asks for points and gives a finer
 * crystal back. Points are handled as a currency, so a target states its price as a cost like any
 * other.
 */
import { CrystalTowerLO } from '#client/config/lo/CrystalTowerLO';
import { CrystalTowerTargetLO } from '#client/config/lo/CrystalTowerTargetLO';
import type { RewardTriple } from '#client/config/RewardList';
import { EEntityType_Common_Enum as Entity } from '#client/proxy/proto/CommonProto';
import { EPropertyType_Property_Enum as Currency } from '#client/proxy/proto/PropertyProto';
import { ITEM } from '#content/tables/items/codes';
import { item } from '#content/tables/values';
import { rowsOf } from '#content/tables/rows';

/**
 * Skips the first crystal, which no target pays out. The cast only tells the type checker that
 * there are five; a shorter list would leave the last names undefined.
 */
const [, BLUE, PURPLE, ORANGE, RED] = ITEM.crystals as [number, number, number, number, number];
/**
 * A price in crystal points, as a triple of entity type, currency and amount. The first target
 * asks for 60, which is six green crystals at 10 points or a single one of 80.
 */
const stars = (num: number): RewardTriple => [Entity.EEntityTypeMoney, Currency.EPropertyTypeCrystalTower, num];

/** Voice, points and temper of each crystal, from green to red. */
const VOICES = [
  { points: 10, song: '童谣', desc: '唱的是一首跑调的童谣，一跑调就掉东西。', habit: '好心情攒得快，绿水晶哪里都能捡到。' },
  { points: 20, song: '船歌', desc: '唱的是船歌，唱到高音会掉出渔币。', habit: '冒险走得远一点，小怪的好心情就变成蓝色。' },
  { points: 40, song: '夜曲', desc: '唱的是夜曲，听完的人都会写训练笔记。', habit: '夜里捡到的紫水晶，声音最好听。' },
  { points: 80, song: '咏叹调', desc: '唱的是咏叹调，高级代币和招募券都在最后一个音里。', habit: '橙水晶只在很远的地方长，积分奖励里也有。' },
  { points: 160, song: '压轴曲', desc: '压轴的那一首，全镇都会安静下来听。', habit: '红水晶非常稀有，攒满最后一个目标就有一颗。' },
];

/** Each target pays a crystal that is finer than most that one has; a round takes about two weeks. */
const TARGETS: [points: number, reward: RewardTriple][] = [
  [60, item(BLUE, 1)], [100, item(BLUE, 2)], [160, item(PURPLE, 1)], [220, item(BLUE, 4)], [300, item(PURPLE, 2)],
  [400, item(ORANGE, 1)], [500, item(PURPLE, 4)], [600, item(ORANGE, 2)], [800, item(ORANGE, 3)], [1000, item(RED, 2)],
];

/**
 * Voices are matched to `ITEM.crystals` by position, so the two lists have to keep the same order
 * and length. `points` fills the column and the sentence shown to the player, which keeps the text
 * true when the number changes.
 */
export const crystalTables = [
  rowsOf(CrystalTowerLO, VOICES.map(({ points, song, desc, habit }, index) => ({
    id: index + 1,
    costs: [item(ITEM.crystals[index]!, 1)],
    desc,
    crystalContent: [
      { title: song, items: [habit, `每颗水晶唱完，都会蹦出${points}颗积分星星。`, '一次最多请十颗一起唱。'] },
      { title: '积分', items: ['星星攒够了就能换一颗更好的水晶，换完一轮再从头开始。'] },
    ],
    points,
  }))),
  rowsOf(CrystalTowerTargetLO, TARGETS.map(([points, reward], index) => ({ id: index + 1, costs: [stars(points)], reward: [reward] }))),
];
