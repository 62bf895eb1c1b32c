/*
 * Joins the habitats of the creeps with a scene and a farewell for each chapter, and makes one
 * table row of both. Names and bosses come from HABITATS, so only the scenery and the closing
 * words are kept here.
 */
import { HangUpChapterLO } from '#client/config/lo/HangUpChapterLO';
import { HABITATS } from '#content/tables/creeps/roster';
import { rowsOf } from '#content/tables/rows';

/**
 * The scene becomes part of the background's name, the farewell the chapter's description.
 */
type Chapter = [scene: string, farewell: string];

/** The ground of each chapter, and what the town tells when it is free again. */
const CHAPTERS: Chapter[] = [
  ['meadow', '南瓜村长交出了第一盏灯。灯芯还热着，像刚睡醒的小鸡。'],
  ['forest', '蜂蜜林重新开张，甲壳将军改行卖伞，生意不错。'],
  ['mill', '大鹅走了，磨坊的孩子们推开门，才发现门外一直是春天。'],
  ['swamp', '沼泽老板写下欠条：还灯一盏，微笑三次。'],
  ['market', '集市的路终于有了路牌。笑不停看着看着，第一次真的笑了。'],
  ['desert', '沙丘停止跳舞的那天晚上，绿洲里多了一盏会晃的灯。'],
  ['beach', '巨齿船长把灯还了回来，还附上一封牙医推荐信。'],
  ['sea', '骨头船长终于可以下班了。一百年的加班费，换成了一片灯海。'],
  ['manor', '庄园的窗户一扇一扇亮起来。伯爵说，番茄汁配灯光更好喝。'],
  ['snow', '古牙翻了个身，又睡着了。这一次，床头留着灯。'],
  ['volcano', '火山打完最后一个嗝，整座山都安静下来，只剩灯在咕嘟咕嘟。'],
  ['garden', '菜园重新有了名字。大块头守着桥，只问一个问题：吃了吗？'],
  ['factory', '车头慢慢停进站台。站长看了看表：晚点四十年，准许进站。'],
  ['plateau', '长颈老祖低下头，用了三分钟，把灯轻轻放在小队长手心。'],
  ['valley', '霸王的鞋带系好了。他说，谁敢欺负暖灯镇，先问问他的脚。'],
  ['sky', '风停了。天梯最高的那一级，灯把云照成了棉花糖。'],
  ['stars', '母舰交清了停车费，临走前用灯光写了一句：下次再来玩。'],
  ['dojo', '馆主在墙上刻下小队的名字，字有点歪，因为他在擦眼睛。'],
  ['theatre', '幕布落下，披风团长把计划又讲了一遍，这次的结局是鼓掌。'],
  ['throne', '原来夜龙只是怕黑。从今晚起，镇上的每一盏灯，都分他一点光。'],
];

export const chapters = rowsOf(HangUpChapterLO, HABITATS.map(({ chapter, name, boss }) => {
  // Chapters count from 1, the list from 0. Its order is therefore the order of the chapters, and
  // a habitat beyond the twentieth would throw here.
  const [scene, desc] = CHAPTERS[chapter - 1]!;
  return { id: chapter, background: `bg_${scene}`, img: `bust_creep_${boss.code}`, name: `第${chapter}章 ${name}`, desc };
}));
