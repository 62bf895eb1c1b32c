/*
 * Makes up nicknames for a player id out of word lists. `robotNames` picks a pattern, fills it
 * with random words and yields the result when `isPlayerName` accepts it. The random numbers come
 * from the id alone, so the same id gets the same names in the same order as long as the lists,
 * the patterns and that check stay unchanged.
 */
import { isPlayerName } from '#client/rules/player';
import { chosen, seeded, type Random } from '#client/rules/random';

/**
 * These end in 的 and stand before a word of `WHO`: 快乐的 and 橘子 make 快乐的橘子.
 */
const HOW = [
  '快乐的',
  '沉睡的',
  '勇敢的',
  '贪吃的',
  '神秘的',
  '迷路的',
  '爱笑的',
  '慵懒的',
  '倔强的',
  '闪亮的',
  '孤单的',
  '奔跑的',
  '害羞的',
  '发呆的',
  '打呼的',
  '温柔的',
  '暴躁的',
  '淋雨的',
  '怕冷的',
  '挑食的',
  '早起的',
  '熬夜的',
  '戴帽的',
  '圆滚滚的',
  '软乎乎的',
  '慢吞吞的',
];
const WHO = [
  '小狐狸',
  '面包师',
  '守夜人',
  '橘子',
  '旅行者',
  '星星',
  '猎人',
  '南瓜',
  '骑士',
  '海豚',
  '布丁',
  '铁匠',
  '松鼠',
  '船长',
  '豆包',
  '邮差',
  '灯笼',
  '糯米',
  '水獭',
  '刺猬',
  '月亮',
  '萝卜',
  '掌柜',
  '胖橘',
  '年糕',
  '渔夫',
  '风筝',
  '蘑菇',
  '小熊',
  '奶酪',
  '云朵',
  '柚子',
  '团子',
  '老猫',
  '裁缝',
];
const CALLED = ['阿福', '阿桃', '阿满', '小七', '小鱼', '小满', '大壮', '二宝', '三三', '老陈', '林深', '安然', '十一', '木木', '可可', '豆豆', '年年', '念念'];
/**
 * Stands between a name and a word of `WHO`, as in 阿福爱吃南瓜.
 */
const DOES = ['爱吃', '守着', '等', '想要', '养了', '追着', '梦见', '不吃'];
const LATIN = ['Momo', 'Luna', 'Kiki', 'Leo', 'Nana', 'Ray', 'Mika', 'Sunny', 'Yuki', 'Toto', 'Coco', 'Ash', 'Nico', 'Pip', 'Rin', 'Dodo'];

/** As people call themselves. */
const PATTERNS: readonly ((random: Random) => string)[] = [
  (random) => chosen(HOW, random) + chosen(WHO, random),
  (random) => chosen(HOW, random) + chosen(WHO, random),
  (random) => chosen(CALLED, random) + chosen(DOES, random) + chosen(WHO, random),
  (random) => chosen(WHO, random) + chosen(CALLED, random),
  (random) => chosen(CALLED, random) + String(1 + Math.floor(random() * 99)),
  (random) => chosen(LATIN, random) + chosen(['', 'x', '酱', '喵', '77', '不困'], random),
  (random) => `${chosen(WHO, random)}${chosen(['本人', '君', '大王', '同学', '家的猫', '路过'], random)}`,
];

/** What the player with this id would like to be called, the dearest first. There is always another one. */
export function* robotNames(playerId: number): Generator<string, never> {
  const random = seeded(playerId * 31);
  // Without an end, so the caller has to stop asking; a name can come more than once.
  for (;;) {
    const name = chosen(PATTERNS, random)(random);
    if (isPlayerName(name)) yield name;
  }
}
