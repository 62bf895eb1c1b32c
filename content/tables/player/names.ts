/*
 * Pairs words from two lists into rows of names. Words at the same index belong together, nothing
 * is mixed, and ids count up from 1.
 */
import { GuildRandomNameLO } from '#client/config/lo/GuildRandomNameLO';
import { NameLO } from '#client/config/lo/NameLO';
import { BANNER, HALL } from '#client/rules/town/words';
import { rowsOf } from '#content/tables/rows';

/**
 * The blank that ends the first half keeps its last word apart from the next one when the string
 * is split.
 */
const MOODS = (
  '爱笑的 打盹的 贪吃的 勇敢的 迷路的 认真的 害羞的 圆圆的 飞快的 慢吞吞的 闪亮的 不服输的 路过的 话多的 安静的 戴帽子的 '
  + '刚睡醒的 会唱歌的 怕黑的 爱干净的 嘴硬的 心软的 早起的 熬夜的 追风的 数星星的 找灯的 藏糖的 打喷嚏的 翻跟头的'
).split(' ');
/**
 * Needs a word for each mood, since a shorter list would leave `last` undefined.
 */
const BEINGS = (
  '小熊 布丁 饭团 狐狸 汤圆 铃铛 小鸭 南瓜 年糕 松鼠 泡泡 奶酪 豆包 水獭 蘑菇 柚子 团子 风筝 小鹿 土豆 '
  + '海豹 云朵 芝麻 刺猬 橘子 麻薯 灯笼 鲸鱼 核桃 月亮'
).split(' ');

export const nameTables = [
  rowsOf(NameLO, MOODS.map((first, index) => ({ id: index + 1, first, last: BEINGS[index]! }))),
  rowsOf(GuildRandomNameLO, BANNER.map(([adjective], index) => ({ id: index + 1, adjective: adjective!, noun: HALL[index]![0]! }))),
];
