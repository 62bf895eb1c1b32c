/*
 * Lists four small games of skill, each paid by six score steps that share one ladder of prizes.
 * The rows differ in their scores and help texts, while the numbers told to the player, such as
 * runs a day, the worth of a golden bun or the price of a melon, come from the rules of the games
 * themselves. Times are turned into the player's units on the way: seconds into minutes for the
 * dragon, steps into seconds for the dinosaur's fear.
 */
import type { GameOfScores } from '#client/rules/runs/eventRuns';
import type { RewardTriple } from '#client/config/RewardList';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { RUNS_A_DAY } from '#client/rules/runs/eventRuns';
import { FEAR, SECONDS } from '#client/rules/runs/chess/ChessModule';
import { MELON_FOR, MOST_MELONS } from '#client/rules/runs/flight/Flight';
import { GIFT, STAGE } from '#client/rules/runs/jump/Jump';
import { STEPS_PER_SECOND } from '#client/rules/runs/Run';
import { GOLDEN_WORTH } from '#client/rules/runs/snake/Snake';
import { PARADE } from '#client/rules/runs/snake/SnakeSetting';
import { ENTRANCE, type ActivityRows } from '#content/tables/activity/activity';
import { goldBags } from '#content/tables/income';
import { ITEM } from '#content/tables/items/codes';
import { diamonds, item } from '#content/tables/values';

/** For six scores, the lowest first. The third one is within reach of everybody, the last one takes some days of practice. */
const PRIZES: RewardTriple[][] = [
  goldBags(1), [diamonds(20), ...goldBags(1)], [item(ITEM.gashaponTicket, 1), ...goldBags(1)], [diamonds(40), item(ITEM.heroSection, 30)],
  [item(ITEM.gashaponTicket, 1), ...goldBags(2)], [diamonds(60), item(ITEM.gashaponTicket, 2)],
];
/**
 * Joins scores to prizes by place, so the scores must rise and there may be no more than six: a
 * seventh would find no prize, and the exclamation mark would hide it from the type check. For the
 * dragon, 60 becomes step 1 with a gold bag and 150 becomes step 2 with 20 diamonds and a bag. The
 * score comes before the number here; the pillow game wants them the other way round and swaps
 * them in its own row.
 */
const tiers = (...scores: number[]) => scores.map((score, index): GameOfScores[1][number] => [score, index + 1, PRIZES[index]!]);

/** Small games of the calendar: who plays well once is paid for it once. */
export const gameRows: ActivityRows[] = [
  {
    code: Activity.GluttonousSnake, title: '舞龙大会', banner: '一口一个包子，龙就长一节', icon: 'dragon-face', rider: 'hero_43', entrance: ENTRANCE.cycle, priority: 45,
    content: [0, tiers(60, 150, 300, 500, 800, 1200)],
    help: {
      舞龙: ['拖动摇杆，带着龙头去吃包子。每吃一个，龙就长一节，走得也快一些。', `每个包子值多少分，就看龙有多少节；金包子值${GOLDEN_WORTH}倍。`],
      小心: [`撞上围栏、摊子和炮台，这一局就结束了，最长${PARADE.seconds / 60}分钟。`, '地上的红圈是烟花要落的地方。炸到龙尾，后面的人就散了。'],
      奖励: [`每天${RUNS_A_DAY}局，记最好的一局。分数一到，奖励当场就给。`],
    },
  },
  {
    code: Activity.UltimateJump, title: '枕头跳跳', banner: '整座城都睡了，只有青蛙还醒着', icon: 'bed', rider: 'hero_39', entrance: ENTRANCE.cycle, priority: 45,
    content: [tiers(10, 25, 50, 80, 120, 200).map(([score, id, rewards]) => [id, score, rewards]), [240, 1.3, 130, 84]],
    help: {
      起跳: ['按住屏幕蓄力，松手起跳。按得越久，跳得越远。', '床是菱形的，垫子是圆的，脚尖落在外面就掉下去了。'],
      得分: ['每跳到一张就得分，正中得更多，连着正中一次比一次多。', `每${STAGE}张就有一张放着礼物，多得${GIFT}分；再往后床越来越窄，还会晃。`],
      奖励: [`每天${RUNS_A_DAY}局，记最好的一局。分数一到，奖励当场就给。`],
    },
  },
  {
    code: Activity.Activity6017, title: '飞天花灯', banner: '收来的花灯，照亮前面的路', icon: 'red-paper-lantern', rider: 'hero_54',
    content: [0, tiers(10, 25, 45, 70, 100, 140)],
    help: {
      飞行: ['按住屏幕，热气球就往上升；松开就往下落。掉进河里，或者撞上乌云和大鹅，这一局就结束了。', '飞得越久，风越大。'],
      西瓜: [`挡路的可以用西瓜砸开。每收${MELON_FOR}盏花灯，就多一个西瓜，最多带${MOST_MELONS}个。`],
      奖励: [`每天${RUNS_A_DAY}局，记收得最多的一局。花灯一够数，奖励当场就给。`],
    },
  },
  {
    code: 7017, title: '动物消除', banner: '三只一样的，一起去教训恐龙', icon: 'sauropod', rider: 'hero_54', entrance: ENTRANCE.cycle, priority: 45,
    content: [0, tiers(2000, 4000, 6000, 8000, 11_000, 14_000)],
    help: {
      消除: ['把一只动物拖到旁边，或者先后点两下，让它们换个位置。一样的排成一排，就会飞出去撞恐龙。', '后面的会补上来。接着又凑齐的，伤害一次比一次高；一次飞出去的越多，伤害也越高。'],
      弱点: [`恐龙头上的气泡里，是它最怕的动物：由它撞上去，伤害翻倍。每${FEAR / STEPS_PER_SECOND}秒换一只。`],
      奖励: [`每局${SECONDS}秒，每天${RUNS_A_DAY}局，记伤害最高的一局。分数一到，奖励当场就给。`],
    },
  },
];
