/*
 * Lays out a maze of six floors: which events lie on a floor, what they show and pay, who guards
 * it, what its exit asks for, and how many tools may be carried or used by type. Common events
 * have one row that all floors share, with the event type as id. Guards and keepers get a row of
 * their own on each floor, under an id made by `guardCode`. The floor table and the event table
 * both call it, so that the ids listed on a floor find their rows.
 */
import { AbyssMazeConditionLO } from '#client/config/lo/AbyssMazeConditionLO';
import { AbyssMazeEventLO } from '#client/config/lo/AbyssMazeEventLO';
import { AbyssMazeLimitLO } from '#client/config/lo/AbyssMazeLimitLO';
import { AbyssMazeLO } from '#client/config/lo/AbyssMazeLO';
import type { RewardTriple } from '#client/config/RewardList';
import { MazeEvent as Event } from '#client/rules/abyssMaze/board';
import { ITEM } from '#content/tables/items/codes';
import { habitatAt, lineup } from '#content/tables/modes/lineup';
import { diamonds, item, steps } from '#content/tables/values';
import { rowsOf } from '#content/tables/rows';

/**
 * Also marks the last floor, whose exit pays two senior toy tokens on top.
 */
const FLOORS = 6;
/** Of guards, in hundredths of the player's section; a keeper is stronger. */
const strengthOf = (floor: number): number => 80 + 8 * (floor - 1);
/**
 * Added to the guards' strength on the same floor: 80 and 94 on the first, 120 and 134 on the
 * sixth.
 */
const KEEPER = 14;

/**
 * The type serves as row id too, so a type may stand here once. It must also stay below 100, where
 * the ids of the guards begin.
 */
const COMMON: [type: Event, name: string, desc: string, icon: string, rewards?: RewardTriple[]][] = [
  [Event.Nothing, '空石板', '只有前人的脚印。', ''],
  [Event.Chest, '宝箱', '里面的东西归第一个翻开它的人。', 'resources/new_ui/common/common/common_icon_pwsbx5', [item(ITEM.toyToken, 1)]],
  [Event.Trap, '地刺', '踩上去大家都会受点伤；用蜡烛照一照就能绕开。', 'maze/ui/trap'],
  [Event.Fire, '篝火', '烤一烤，大家都缓过来一些。', 'shuzhi/item_fire'],
  [Event.Key, '钥匙', '出口要两把，这一层一共三把。', 'shuzhi/item_old-key'],
  [Event.Bomb, '炸弹', '炸开一个守卫或者一处地刺。', 'shuzhi/item_bomb'],
  [Event.Candle, '蜡烛', '照亮一块石板和它周围。', 'shuzhi/item_candle'],
  [Event.Potion, '药水', '大家都恢复四成生命，也能叫醒一位倒下的伙伴。', 'shuzhi/item_test-tube'],
  [Event.Gate, '出口', '集齐两把钥匙，就能去下一层。', 'shuzhi/item_door'],
];

/** Guards have a row for each floor. */
const guardCode = (floor: number, type: Event): number => floor * 100 + type;

/**
 * Makes the two fighting events of a floor. Both draw on one habitat, so the guards and their
 * keeper belong together.
 */
function guards(floor: number) {
  // Takes every other habitat: floor 1 asks for step 3, floor 6 for step 13. `habitatAt` wraps
  // around if there are fewer.
  const habitat = habitatAt(floor * 2 + 1);
  const strength = strengthOf(floor);
  // A guard keeps the first three of the five places that `lineup` returns, the leader and two
  // followers. The keeper has the boss in front and all five.
  return [
    {
      id: guardCode(floor, Event.Guard), type: Event.Guard, name: '守卫', desc: '守着好东西，不打招呼就动手。', icon: `bust_creep_${habitat.creeps[0].code}`,
      creeps: JSON.stringify(lineup(habitat, strength, false).slice(0, 3)), rewards: [],
    },
    {
      id: guardCode(floor, Event.Keeper), type: Event.Keeper, name: '看门的', desc: '他身后就是出口。', icon: `bust_creep_${habitat.boss.code}`,
      creeps: JSON.stringify(lineup(habitat, strength + KEEPER, true)), rewards: [],
    },
  ];
}

/**
 * The sixth floor's exit pays 180 of the equipment level item, against 30 on the first.
 */
export const mazeTables = [
  rowsOf(AbyssMazeLO, steps(FLOORS).map((id) => ({
    id, name: `第${id}层`, events: [...COMMON.map(([type]) => type), guardCode(id, Event.Guard), guardCode(id, Event.Keeper)],
  }))),
  rowsOf(AbyssMazeEventLO, [
    ...COMMON.map(([type, name, desc, icon, rewards = []]) => ({ id: type, type, name, desc, icon, creeps: '', rewards })),
    ...steps(FLOORS).flatMap(guards),
  ]),
  rowsOf(AbyssMazeConditionLO, steps(FLOORS).map((id) => ({ id, keys: 2, rewards: [diamonds(3), item(ITEM.equipLevel, 30 * id), ...(id === FLOORS ? [item(ITEM.seniorToyToken, 2)] : [])] }))),
  rowsOf(AbyssMazeLimitLO, [[Event.Bomb, 1], [Event.Candle, 2], [Event.Potion, 1]].map(([type, value], index) => ({ id: index + 1, type: type!, value: value! }))),
];
