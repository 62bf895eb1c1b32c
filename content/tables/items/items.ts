/*
 * Writes the table of items and the table that names their types. Every item row begins in
 * `thing`, which looks up by code where the item is sold, what gives it and what it sells for.
 * `family` lays a list of codes beside a list of sketches, and rows that need more, such as odds
 * to show or another icon, spread the result and override columns. All of this runs once, while
 * the module loads, so the shop and the sources must be complete by then; a table they read from
 * must not import this module, or the imports would form a circle.
 */
import { ItemLO } from '#client/config/lo/ItemLO';
import { ItemTypeLO } from '#client/config/lo/ItemTypeLO';
import type { RewardTriple } from '#client/config/RewardList';
import type { RowOf } from '#client/config/Table';
import { EColorType_Common_Enum as Color, EEntityType_Common_Enum as Entity, MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { EPropType_Prop_Enum as Kind } from '#client/proxy/proto/PropProto';
import { MAGICAL_CHANCES } from '#content/tables/collections/magical';
import { heroChip, heroCode, heroLook } from '#content/tables/hero/codes';
import { HEROES } from '#content/tables/hero/roster';
import { boxChances, crystalChances, lanternChances } from '#content/tables/items/boxes';
import { ITEM } from '#content/tables/items/codes';
import { goodsOf } from '#content/tables/items/shop';
import { sourcesOf } from '#content/tables/items/sources';
import { hero } from '#content/tables/values';
import { rowsOf } from '#content/tables/rows';

type Item = RowOf<typeof ItemLO>;

const {
  EColorTypeGreen: Green, EColorTypeBlue: Blue,
  EColorTypePurple: Purple, EColorTypeOrange: Orange, EColorTypeRed: Red,
} = Color;
/**
 * Used both in the text of a chip and in its `compoundNum`, so what the player reads and what the
 * row says can't drift apart.
 */
const FIRST_HERO_CHIPS = 30;

/**
 * Each type of item used below has its name here. The record is partial, so the type checker
 * doesn't complain when a new type is used without one; it would just have no row in `ItemTypeLO`.
 */
const KINDS: Partial<Record<Kind, string>> = {
  [Kind.EPropTypeGemeral]: '材料', [Kind.EPropTypeRandomBox]: '惊喜', [Kind.EPropTypeSelectBox]: '自选箱',
  [Kind.EPropTypeFixedBox]: '礼包', [Kind.EPropTypeChip]: '宠物碎片', [Kind.EPropTypeAvatar]: '头像',
  [Kind.EPropTypeQuickOutPut]: '加速道具', [Kind.EPropTypeSecondChip]: '万能碎片', [Kind.EPropTypeCrystalTowerBox]: '水晶',
  [Kind.EPropTypeHangUpSystemTurret]: '料理', [Kind.EPropTypeRandomByHangUpSystem]: '收益袋',
  [Kind.EPropTypeMagicalEngrave]: '刻印', [Kind.EPropTypeFishBait]: '鱼饵', [Kind.EPropTypeGuildTranscriptTimes]: '挑战凭证',
  [Kind.EPropTypeFishPower]: '体力', [Kind.EPropTypeChip2]: '碎片', [Kind.EPropTypeReduceTransformTime]: '加速道具',
  [Kind.EPropTypeRedWrap]: '红包', [Kind.EPropTypeFashionGift]: '时装',
};

/** Food that nobody eats can be sold. */
const PRICES = new Map([ITEM.dishes, ITEM.baits].flatMap((food) => food.map((code, index) => [code, 500 * 3 ** index] as const)));

/**
 * The common start of all item rows. `id` is also the sort key, so items line up by code. The
 * price comes from `PRICES` by place in the row of food, tripling each time: the first dish sells
 * for 500, the second for 1500, the sixth for 500 * 243 = 121,500. What isn't food gets 0.
 */
function thing(
  id: number, icon: string, name: string, color: Color, desc: string, type = Kind.EPropTypeGemeral, effect?: unknown,
): Item {
  // `effect` is stored as JSON text: `{ hours: 2 }` becomes `{"hours":2}`. Only undefined turns
  // into the empty text, so an effect of 0 would still be written as "0".
  return {
    id, type, name, desc, icon: `item_${icon}`, color, goodsId: goodsOf(id), sort: id, ways: sourcesOf(id),
    effect: effect === undefined ? '' : JSON.stringify(effect), price: PRICES.get(id) ?? 0,
  };
}

/**
 * Several descriptions spell out the number that also stands in the effect: one hour and 3600
 * seconds, twenty pieces and `compoundNum: 20`, two hours and `hours: 2`, ten points and `power:
 * 10`. Nothing ties them together, so change both. `rewardsShow` isn't a parameter of `thing` and
 * is therefore added by spreading.
 */
const materials: Item[] = [
  thing(ITEM.friendPower, 'meat-on-bone', '体力火腿', Blue, '啃一口，又能去朋友家串门了。', Kind.EPropTypeGemeral),
  thing(ITEM.towerKey, 'key', '塔楼钥匙', Blue, '用来打开荣耀之塔的下一扇门。'),
  thing(ITEM.neighbourTicket, 'envelope', '竞技战书', Blue, '塞进邻居的门缝就行，他会懂的。'),
  thing(ITEM.arenaTicket, 'incoming-envelope', '跨服战书', Purple, '写得很客气，意思很明白：来打一架。'),
  thing(ITEM.guildBossTicket, 'triangular-flag', '首领挑战旗', Purple, '插在首领的地盘上，联盟的伙伴就都来了。', Kind.EPropTypeGuildTranscriptTimes),
  thing(ITEM.heroSection, 'sports-medal', '进阶奖牌', Blue, '宠物进阶时要挂在脖子上，晃得越响越精神。'),
  thing(ITEM.awakening, 'feather', '觉醒之羽', Orange, '轻轻一挠，沉睡的本领就醒了。'),
  thing(ITEM.equipLevel, 'nut-and-bolt', '强化螺丝', Blue, '拧紧一点，装备就更结实一点。'),
  thing(ITEM.equipSection, 'scroll', '装备图纸', Purple, '老工匠画的，旁边还有他孙子的涂鸦。'),
  thing(ITEM.summonerLevel, 'notebook', '训练笔记', Blue, '记着每天的心得，外加三页涂鸦小人。'),
  thing(ITEM.summonerSection, 'rosette', '队长勋章', Purple, '镇长亲手别上的，有点歪。'),
  thing(ITEM.summonerDestiny, 'blue-book', '训练手册', Purple, '学完一章，会忘掉半章，所以要多学。'),
  thing(ITEM.toyLevel, 'gear', '玩具齿轮', Blue, '改造玩具的基本零件，总会多出来一个。'),
  thing(ITEM.toyToken, 'toy-token', '普通代币', Blue, '投进玩具机，祈祷，然后抓。'),
  thing(ITEM.seniorToyToken, 'senior-toy-token', '高级代币', Orange, '豪华机器的爪子，据说抓得紧一些。'),
  thing(ITEM.transform, 'battery', '改造电池', Purple, '宠物改造舱的能量，请勿放进嘴里。'),
  thing(ITEM.transformTime, 'hourglass-not-done', '改造沙漏', Blue, '倒过来，改造就快一小时。', Kind.EPropTypeReduceTransformTime,
    { seconds: 3600 }),
  thing(ITEM.gashaponTicket, 'ticket', '招募券', Blue, '转一下，看看谁从灯笼里探出头来。'),
  {
    ...thing(ITEM.seniorGashaponTicket, 'admission-tickets', '高级招募券', Orange, '大灯笼专用，里面的客人会自己挑主人。', Kind.EPropTypeRandomBox),
    rewardsShow: lanternChances,
  },
  {
    ...thing(ITEM.magicalChip, 'amphora', '神器残片', Purple, '集齐二十片，就能拼成一件神器，拼出什么要看缘分。', Kind.EPropTypeChip2, { compoundNum: 20 }),
    rewardsShow: MAGICAL_CHANCES,
  },
  thing(ITEM.quickIncome, 'stopwatch', '快进怀表', Purple, '按一下，立刻得到两小时的挂机收益。', Kind.EPropTypeQuickOutPut, { hours: 2 }),
  thing(ITEM.fishPower, 'bento-box', '钓鱼便当', Blue, '吃饱了才坐得住，恢复十点钓鱼体力。', Kind.EPropTypeFishPower, { power: 10 }),
  thing(ITEM.soap, 'soap', '猫爪香皂', Blue, '渔具洗一洗，手感都不一样了。洗出来是什么，要看泡泡的心情。'),
  thing(ITEM.voucher, 'label', '金券', Orange, '镇上通用的代金券，一张抵一元，买礼包时掏出来就行。'),
  thing(ITEM.redPacket, 'red-envelope', '联盟红包', Red, '发给联盟的伙伴，手快有，手慢也有一点。', Kind.EPropTypeRedWrap, { diamonds: 100 }),
];

/**
 * These three lists run from green to red, in step with the colours below and with
 * `ITEM.anyHeroChip`, `ITEM.crystals` and `crystalChances`. One index reads them all, so none may
 * be reordered alone.
 */
const COLOR_NAMES = ['绿', '蓝', '紫', '橙', '红'];
const CHIPS = ['green', 'blue', 'purple', 'orange', 'red'];
const CRYSTALS = ['green-heart', 'blue-heart', 'purple-heart', 'orange-heart', 'red-heart'];

/**
 * Two rows for each colour, chip first and crystal second. Index 2, for example, is purple: chip
 * 30001023 with the icon `item_puzzle-piece_purple`, and crystal 34200003 with the third list of
 * crystal odds.
 */
const byColor: Item[] = [Green, Blue, Purple, Orange, Red].flatMap((color, index) => [
  thing(ITEM.anyHeroChip[index]!, `puzzle-piece_${CHIPS[index]}`, `万能${COLOR_NAMES[index]}将碎片`, color,
    `可以变成任何${COLOR_NAMES[index]}色宠物的碎片。`, Kind.EPropTypeSecondChip, { color }),
  {
    ...thing(ITEM.crystals[index]!, CRYSTALS[index]!, `${COLOR_NAMES[index]}水晶`, color,
      '从小怪的好心情里掉出来的。拿到水晶塔去打开。', Kind.EPropTypeCrystalTowerBox),
    rewardsShow: crystalChances[index]!,
  },
]);

/**
 * `effect` comes last because most sketches have none; left out, it reaches `thing` as undefined
 * and ends up as empty text.
 */
type Sketch = [icon: string, name: string, color: Color, desc: string, effect?: unknown];

/**
 * Codes and sketches are matched by position alone: in `ITEM.dishes` the second sketch, the hot
 * dog, gets 30001032. Inserting a sketch in the middle hands every later one another item's code,
 * so new sketches go where their code stands in the row.
 */
function family(codes: number[], type: Kind, sketches: Sketch[]): Item[] {
  // The `!` hides a missing code from the type checker: one sketch too many would give a row
  // without an id. One code too many gives no row at all, and no error either.
  return sketches.map(([icon, name, color, desc, effect], index) => thing(codes[index]!, icon, name, color, desc, type, effect));
}

/**
 * All heroes of one colour, as the triples a player may choose from. It reads the roster, so a new
 * hero appears in the box of his colour by himself. The list becomes the `effect` of the box and
 * is written as JSON there.
 */
const selection = (color: Color): RewardTriple[] =>
  HEROES.filter(({ quality }) => quality === color).map(({ family: code }) => hero(heroCode(code)));

/**
 * The texts repeat the numbers of the effects here too. For baits, `luck` counts in
 * ten-thousandths on top of the usual: 5000 is half as many rare fish again, 15,000 one and a half
 * times more, 30,000 three times more. Where codes are listed by hand, as for die, carrot, can and
 * dango, their order has to match the sketches below them.
 */
const families: Item[] = [
  ...family(ITEM.dishes, Kind.EPropTypeHangUpSystemTurret, [
    ['rice-ball', '海苔饭团', Green, '小炮台的早餐。'],
    ['hot-dog', '街角热狗', Blue, '番茄酱会影响瞄准，但是好吃。'],
    ['steaming-bowl', '深夜拉面', Blue, '吃完这一碗，再打两小时。'],
    ['pizza', '双层披萨', Purple, '怎么切，都有人说自己那块比较小。'],
    ['shallow-pan-of-food', '海鲜大锅饭', Orange, '锅底那层最脆，留给炮台。'],
    ['birthday-cake', '庆功蛋糕', Red, '吹灭蜡烛，火力全开。'],
  ]),
  ...family(ITEM.baits, Kind.EPropTypeFishBait, [
    ['worm', '普通鱼饵', Green, '它们好像不太愿意去。'],
    ['bread', '面包屑', Blue, '鱼喜欢，鸭子也喜欢。稀有的鱼多来一半。', { luck: 5000 }],
    ['fried-shrimp', '香酥虾', Purple, '闻到的鱼都会排队。稀有的鱼多来一倍半。', { luck: 15_000 }],
    ['sparkles', '星光饵', Orange, '深水里的大家伙，从没见过星星。稀有的鱼多来三倍。', { luck: 30_000 }],
  ]),
  ...family(ITEM.goldBags, Kind.EPropTypeRandomByHangUpSystem, [
    ['loose-change', '小袋金币', Green, '立刻得到一小时的挂机金币。', { hours: 1 }],
    ['purse', '中袋金币', Blue, '立刻得到四小时的挂机金币。', { hours: 4 }],
    ['money-bag', '大袋金币', Purple, '立刻得到十二小时的挂机金币。', { hours: 12 }],
  ]),
  ...family(ITEM.heroBoxes, Kind.EPropTypeSelectBox, [
    ['wrapped-gift', '紫将自选箱', Purple, '里面在吵架，你来决定谁先出来。', selection(Purple)],
    ['toolbox', '橙将自选箱', Orange, '箱子很沉，好像有人在里面练拳。', selection(Orange)],
    ['crown', '红将自选箱', Red, '请先敲门。', selection(Red)],
  ]),
  ...family([ITEM.die, ITEM.carrot, ITEM.can, ITEM.dango], Kind.EPropTypeGemeral, [
    ['game-die', '骰子', Blue, '节日集市只收这个。掷出几点不重要，攒够几颗才重要。'],
    ['carrot', '胡萝卜', Blue, '菜市口的硬通货，兔子老板会咬一口验真假。'],
    ['canned-food', '番茄罐头', Blue, '罐头铺的零钱，过期日期写得很乐观。'],
    ['dango', '团子串', Blue, '三颗团子算一串，灯会上什么都能换。'],
  ]),
  ...family([ITEM.sugar, ITEM.match, ITEM.ball, ITEM.shipTicket], Kind.EPropTypeGemeral, [
    ['sugar-cube', '方糖', Purple, '喂骰子一块糖，它就肯滚一次。'],
    ['matchbox', '火柴', Purple, '点着火箭，蜗牛也能飞。'],
    ['baseball', '棒球', Purple, '请瞄准罐头，不要瞄准老板。'],
    ['ship-ticket', '船票', Orange, '一张船票，接来远方的朋友，或他捎来的礼物。'],
  ]),
  ...family(ITEM.presents, Kind.EPropTypeGemeral, [
    ['rose', '长椅玫瑰', Blue, '递出去的时候别捏太紧，有刺。'],
    ['chocolate-bar', '半块巧克力', Purple, '另外半块在路上不见了。'],
    ['teddy-bear', '抱抱熊', Orange, '抱过一次，就舍不得还了。'],
    ['ring', '糖果戒指', Red, '很甜，也很正式。'],
  ]),
  ...family([ITEM.snowball, ITEM.sprout, ITEM.thread, ITEM.dye, ITEM.bouquet], Kind.EPropTypeGemeral, [
    ['snowball', '雪球', Blue, '十个雪球一个雪人。沙滩上化得快，动作要更快。'],
    ['seedling', '小花苗', Blue, '交给小狗，他会挖一个过大的坑。'],
    ['thread', '红丝线', Blue, '喜鹊衔着它，从一盏灯飞到另一盏灯。'],
    ['test-tube', '染色瓶', Purple, '染坊的章鱼说：摇匀，别喝。'],
    ['bouquet', '一捧花', Purple, '送给街上最喜欢的那一位。'],
  ]),
  ...family(ITEM.riceBalls, Kind.EPropTypeGemeral, [
    ['rice-ball-sesame', '黑芝麻汤圆', Blue, '咬一口，会往外淌的那种。灯会的青蛙等着它。'],
    ['rice-ball-osmanthus', '桂花汤圆', Purple, '闻起来像整条街的秋天。灯会的青蛙等着它。'],
    ['rice-ball-strawberry', '草莓汤圆', Orange, '长辈们说这不算汤圆。灯会的青蛙不介意。'],
  ]),
  ...family(ITEM.engravings, Kind.EPropTypeMagicalEngrave, [
    ['crossed-swords', '勇猛刻印', Purple, '给神器刻上攻击词条。', { entry: 1 }],
    ['heart-on-fire', '生机刻印', Purple, '给神器刻上生命词条。', { entry: 2 }],
    ['shield', '坚壁刻印', Purple, '给神器刻上防御词条。', { entry: 3 }],
    ['high-voltage', '迅捷刻印', Purple, '给神器刻上速度词条。', { entry: 4 }],
    ['bullseye', '会心刻印', Orange, '给神器刻上暴击词条。', { entry: 5 }],
    ['collision', '破灭刻印', Orange, '给神器刻上暴击伤害词条。', { entry: 6 }],
  ]),
  ...family(ITEM.energies, Kind.EPropTypeGemeral, [
    ['hot-pepper', '喷火辣椒', Purple, '吃一根，尾巴后面就会喷火。环城大赛的车全靠它。'],
    ['wood', '果木柴', Purple, '炉子越旺，鸡烤得越快。宝箱派对上用得着。'],
  ]),
];

/**
 * The odds are attached by index after `family` has built the rows, so the sketches,
 * `ITEM.surpriseBoxes` and the lists in `boxChances` must keep the same order. A fourth box needs
 * a fourth list of odds, or its `rewardsShow` would be undefined.
 */
const surpriseBoxes = family(ITEM.surpriseBoxes, Kind.EPropTypeRandomBox, [
  ['package', '街角惊喜箱', Green, '谁放在这里的？轻轻摇一摇，会响。'],
  ['heart-with-ribbon', '邻居的惊喜盒', Purple, '系着蝴蝶结，里面的东西比外面好看。'],
  ['top-hat', '镇长的惊喜礼帽', Orange, '把手伸进去，别怕，兔子放假了。'],
]).map((box, index) => ({ ...box, rewardsShow: boxChances[index]! }));

/** The exchanges lead with these; else they are only sold. */
const dresses: Item[] = ([[4, '新年将军'], [24, '蜂农日记'], [10, '沙滩假日'], [5, '灯会巡游']] as const).map(([family, name], index) => ({
  ...thing(ITEM.dresses[index]!, '', name, Red, '叠得整整齐齐，就等主人来试。', Kind.EPropTypeFashionGift, [Entity.EEntityTypeDerma, heroLook(family, 1), 1]),
  icon: `head_hero_${family}_skin_1`,
}));

/** Here `effect` is the picture itself. */
const avatars: Item[] = [
  ['sun-with-face', '太阳头像', '笑得很灿烂，适合早起的人。'],
  ['full-moon-face', '月亮头像', '笑得很神秘，适合晚睡的人。'],
  ['cowboy-hat-face', '牛仔头像', '戴上帽子，说话都慢了半拍。'],
  ['nerd-face', '学霸头像', '推一推眼镜，题就会了。'],
].map(([picture, name, desc], index) => ({
  ...thing(ITEM.avatars[index]!, picture!, name!, Purple, desc!, Kind.EPropTypeAvatar), effect: `head_${picture}`,
}));

/**
 * One row of chips for each hero, with the hero himself as the only one in the `pool`. `thing` is
 * given no icon and would leave a bare `item_`, so the hero's head replaces it. `ways` is replaced
 * as well: whatever `sourcesOf` finds for the chips, the row names the gashapon alone. Both
 * overrides have to follow the spread.
 */
const heroChips: Item[] = HEROES.map(({ family: code, name, quality }) => ({
  ...thing(heroChip(code), '', `${name}碎片`, quality, `集齐${FIRST_HERO_CHIPS}片可以请来${name}，多出来的用来升星。`,
    Kind.EPropTypeChip, { pool: [hero(heroCode(code))], compoundNum: FIRST_HERO_CHIPS }),
  icon: `head_hero_${code}`,
  ways: [Module.Gashapon],
}));

/**
 * `Object.entries` turns the numeric keys of `KINDS` into text, hence `Number` to get the type
 * back.
 */
export const itemTables = [
  rowsOf(ItemLO, [...materials, ...byColor, ...families, ...surpriseBoxes, ...dresses, ...avatars, ...heroChips]),
  rowsOf(ItemTypeLO, Object.entries(KINDS).map(([type, name]) => ({ type: Number(type), name }))),
];
