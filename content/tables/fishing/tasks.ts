/*
 * Builds the tasks of fishing: daily orders, the conditions for rising to a new rank, and the
 * conditions for better gear. Orders come from crossing ORDERS with STARS, while the other two go
 * through `record`, which strips the reward. Each group has its own range of codes, with the last
 * digits made from its position, so reordering a list gives its codes another meaning. Two further
 * tables hold the weights for drawing an order and its stars.
 */
import { FishRandomOrderLO } from '#client/config/lo/FishRandomOrderLO';
import { FishRandomStarLO } from '#client/config/lo/FishRandomStarLO';
import { TaskLO } from '#client/config/lo/TaskLO';
import type { RewardTriple } from '#client/config/RewardList';
import { EColorType_Common_Enum as Color, MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { EFishType_Fishing_Enum as Type } from '#client/proxy/proto/FishingProto';
import { TaskSubType_Task_Enum as Counts, TaskType_Task_Enum as List } from '#client/proxy/proto/TaskProto';
import { FISHING, INCOME } from '#content/tables/curves';
import { ITEM } from '#content/tables/items/codes';
import { diamonds, fishMoney, item, steps } from '#content/tables/values';
import { task, type Task } from '#content/tables/task/tasks';
import { rowsOf } from '#content/tables/rows';

const TYPE_NAMES: Record<Type, string> = { [Type.Big]: '大型鱼', [Type.Middle]: '中型鱼', [Type.Small]: '小型鱼', [Type.Biological]: '水中生物' };
/**
 * Only the colours that a condition asks for. `byColor` asserts that the name exists, so a
 * condition for another colour needs its name here first, or the text would read "undefined".
 */
const COLOR_NAMES: Partial<Record<Color, string>> = { [Color.EColorTypeBlue]: '蓝色', [Color.EColorTypePurple]: '紫色', [Color.EColorTypeOrange]: '橙色' };

/** What the town would like to have today; the more stars, the more it asks and pays. */
const ORDERS: [type: Type, num: number, weight: number, desc: string][] = [
  [Type.Small, 3, 3, '猫咪食堂要#条小型鱼'],
  [Type.Middle, 3, 3, '喷泉里想养#条中型鱼'],
  [Type.Big, 2, 2, '澡堂少了#个会喷水的大家伙'],
  [Type.Biological, 3, 2, '博物馆想看#样水中怪东西'],
];
/**
 * Weights for one to five stars; they add up to 100, so three stars come 18 times in a hundred.
 */
const STARS = [40, 30, 18, 9, 3];
/** Of one of the five orders of a day. */
const DIAMONDS = INCOME.fishing[1] / 5;
const FIRST_ORDER = 50_000;
const FIRST_LEVEL_TASK = 60_000;
const FIRST_GEAR_TASK = 70_000;

/**
 * Four orders times five stars make twenty tasks. A code is the id of the order's row plus the
 * stars: the big fish have row 50030, and with three stars the task is 50033.
 */
const orders: Task[] = ORDERS.flatMap(([type, num, , desc], index) => STARS.map((_, star): Task => {
  // One star asks for `num` itself, each further star for one more: big fish go from 2 to 6.
  const goal = num + star;
  const rewards: RewardTriple = fishMoney(FISHING.order * (star + 2));
  return {
    ...task(FIRST_ORDER + (index + 1) * 10 + star + 1, List.FishDaily, [Counts.FishingTypeOrder, goal, desc.replace('#', String(goal)), Module.Fishing, rewards], diamonds(DIAMONDS)),
    target: [type, goal],
    star: String(star + 1),
    ...(star >= 2 ? { rewards: [rewards, item(ITEM.soap, star - 1), diamonds(DIAMONDS)] } : {}),
  };
}));

/** A condition that pays nothing: somebody must have landed so many of a kind or colour, ever. */
function record(code: number, list: List, counts: Counts, detail: number, goal: number, desc: string): Task {
  // The single diamond only fills the parameters of `task`. `rewards: []` must come after the
  // spread, or the condition would pay it.
  return { ...task(code, list, [counts, goal, desc, Module.Fishing, diamonds(1)], diamonds(1)), target: [detail, goal], rewards: [] };
}

const byType = (code: number, list: List, type: Type, goal: number) =>
  record(code, list, Counts.FishingTypeRecord, type, goal, `钓到${TYPE_NAMES[type]}`);
const byColor = (code: number, list: List, color: Color, goal: number) =>
  record(code, list, Counts.SucceedFish, color, goal, `钓到${COLOR_NAMES[color]!}鱼`);

/** Before a new ground opens, a fisher shows what he can do. */
export function levelTasks(level: number): Task[] {
  const rank = level / FISHING.levelsOfRank;
  // Lets through only the last level of a rank, where level + 1 is a multiple of `levelsOfRank`.
  // With ranks of 5 levels, level 4 gives 0.8 + 0.2 = 1 and becomes step 1.
  if (!Number.isInteger(rank + 1 / FISHING.levelsOfRank)) return [];
  const step = Math.round(rank + 1 / FISHING.levelsOfRank);
  // After the last rank no further ground opens, so it has no condition. The lists of colours and
  // types have five entries each, enough for six ranks at most.
  if (step > FISHING.levels / FISHING.levelsOfRank - 1) return [];
  const color = [Color.EColorTypeBlue, Color.EColorTypeBlue, Color.EColorTypePurple, Color.EColorTypePurple, Color.EColorTypeOrange][step - 1]!;
  return [
    byType(FIRST_LEVEL_TASK + step * 10 + 1, List.FishLevel, [Type.Small, Type.Biological, Type.Middle, Type.Small, Type.Big][step - 1]!, 5 * step),
    byColor(FIRST_LEVEL_TASK + step * 10 + 2, List.FishLevel, color, 3 * step),
  ];
}

/** Each piece of gear is made for another prey. */
export function gearTask(piece: number, tier: number): Task {
  const code = FIRST_GEAR_TASK + piece * 10 + tier;
  // Piece 1 goes by colour, so the list of types starts with piece 2. Tier 3 of piece 1 wants 30
  // purple fish, tier 3 of piece 4 wants 60 small ones.
  if (piece === 1) return byColor(code, List.FishEquip, Color.EColorTypePurple, 10 * tier);
  return byType(code, List.FishEquip, [Type.Big, Type.Biological, Type.Small][piece - 2]!, 20 * tier);
}

export const fishTasks = [
  rowsOf(TaskLO, [
    ...orders,
    ...steps(FISHING.levels).flatMap(levelTasks),
    ...steps(4).flatMap((piece) => steps(3).map((tier) => gearTask(piece, tier))),
  ]),
  rowsOf(FishRandomOrderLO, ORDERS.map(([type, num, weight], index) => ({ id: FIRST_ORDER + (index + 1) * 10, type, num, weight }))),
  rowsOf(FishRandomStarLO, STARS.map((weight, star) => ({ star: star + 1, weight }))),
];
