/*
 * Turns one list of bosses into the stages and the stage rewards of two activities. BOSSES is the
 * place to edit: `ladder` reads it twice, and both rows share that `ladder` and the same `help`,
 * so a change to a boss shows in both activities.
 */
import type { RewardTriple } from '#client/config/RewardList';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import type { Stage, StageConfig } from '#client/rules/stages';
import { ENTRANCE, type ActivityRows } from '#content/tables/activity/activity';
import { goldBags } from '#content/tables/income';
import { ITEM } from '#content/tables/items/codes';
import { diamonds, item } from '#content/tables/values';

/**
 * These numbers go into the `trades` of a boss, where an empty list means that no trade is named.
 */
const [WARRIOR, TANK, ASSASSIN, MAGE, HELPER, SHOOTER] = [1, 2, 3, 4, 5, 6];
/**
 * Counted from 1 again, so 1 is FIRE among the races and WARRIOR among the trades. Both lists are
 * plain numbers, and the compiler accepts one in the wrong list.
 */
const [FIRE, WATER, SOIL, WIND] = [1, 2, 3, 4];

type Sketch = [creep: number, name: string, boast: string, trades: number[], races: number[], rewards: RewardTriple[], strength?: number];
/** Each says himself against whom he is proof. Whoever can do little besides is stronger than the team. */
const BOSSES: Sketch[] = [
  [42001035, '长鼻师兄', '刀剑近不了我的身', [WARRIOR, ASSASSIN], [], [diamonds(10), ...goldBags(1)]],
  [42000107, '巨齿船长', '火？我住在水里', [], [FIRE], [item(ITEM.heroSection, 20), ...goldBags(1)]],
  [42000109, '夜宴伯爵', '法术挠痒痒', [MAGE], [], [diamonds(20)]],
  [42000116, '陀螺风王', '箭都吹跑，风也白刮', [SHOOTER], [WIND], [item(ITEM.gashaponTicket, 1)]],
  [42000110, '冰封古牙', '水一碰我就结冰', [], [WATER], [diamonds(20), ...goldBags(1)]],
  [42001017, '床单鬼', '盾牌和帮手我都不怕', [TANK, HELPER], [], [item(ITEM.heroSection, 40)], 1.45],
  [42001019, '胡萝卜鼻', '泥巴只会弄脏雪', [], [SOIL], [item(ITEM.gashaponTicket, 1), ...goldBags(1)], 1.45],
  [42000115, '短手霸王', '刺客和法师，一口一个', [ASSASSIN, MAGE], [], [diamonds(50), item(ITEM.gashaponTicket, 2)]],
];

/**
 * Stage and reward belong together by their place in the list: the third boss gets the title 第3关.
 * A boss without a strength gets 1, and two have 1.45. The second `map` skips five places to reach
 * the rewards, so a new column in front of them shifts it.
 */
const ladder: StageConfig = {
  t_stage: BOSSES.map(([creep, name, boast, trades, races, rewards, strength = 1]): Stage => ({ creep, name, boast, trades, races, rewards, strength })),
  t_rewards: BOSSES.map(([, , , , , rewards], index) => ({ title: `第${index + 1}关`, rewards })),
};
const help = {
  挑战: ['最下面的首领最先上场。打赢了，上面的就站到他的位置来。次数不限。', '首领和你的队伍一样强，所以战力帮不上忙，带对了伙伴才行。'],
  吹牛: ['每个首领都吹牛，说他不怕谁。他说的都是真的：那些伙伴几乎伤不到他。', '点“换队伍”，给他换一支。这支队伍只在这里用。'],
};

/** Bosses on each other's shoulders, by themselves and at the lantern festival. */
export const stageRows: ActivityRows[] = [
  { code: Activity.LanternExtremeBattle, title: '灯会擂台', banner: '牛皮吹得越响，越要听仔细', icon: 'trophy', rider: 'hero_42', entrance: ENTRANCE.cycle, priority: 44, content: ladder, help },
  { code: 9027, title: '极限挑战', banner: '牛皮吹得越响，越要听仔细', icon: 'trophy', rider: 'hero_42', entrance: ENTRANCE.cycle, priority: 45, content: ladder, help },
];
