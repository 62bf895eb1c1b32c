/*
 * Builds three shelves of cans, each with one best prize and a fixed filling, and puts them into
 * one activity row. The filling table is the single source: the cans, their number and the chance
 * told to the player are all derived from it. Each ball opens one can, and the cans pay out tins
 * that the tin store takes as money.
 */
import type { RewardTriple } from '#client/config/RewardList';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { BEST, type CanRow, type CansConfig } from '#client/rules/events/cans';
import { earning, ENTRANCE, type ActivityRows } from '#content/tables/activity/activity';
import { goldBags } from '#content/tables/income';
import { ITEM } from '#content/tables/items/codes';
import { diamonds, item } from '#content/tables/values';

/** What the player may pick as the best prize of each shelf. */
const PRIZES: RewardTriple[][] = [
  [diamonds(60), item(ITEM.toyToken, 3), item(ITEM.transformTime, 2)],
  [diamonds(90), item(ITEM.quickIncome, 1), item(ITEM.toyToken, 4)],
  [item(ITEM.gashaponTicket, 1), diamonds(120), item(ITEM.anyHeroChip[2]!, 10)],
];

/** How many cans hold what; the higher the shelf, the more is in each. */
const FILLING: [count: number, (layer: number) => RewardTriple][] = [
  [3, (layer) => item(ITEM.equipLevel, 10 * layer)], [3, (layer) => item(ITEM.toyLevel, 10 * layer)], [2, (layer) => item(ITEM.baits[1]!, 2 * layer)],
  [2, (layer) => diamonds(10 + 5 * layer)], [2, (layer) => item(ITEM.can, 5 + 5 * layer)], [1, () => goldBags(1)[0]!],
];
/**
 * The one is the best prize, the rest is the filling: 1 + 3 + 3 + 2 + 2 + 2 + 1 = 14. The help
 * text divides 100 by it and shows 7.1%.
 */
const CANS_OF_A_SHELF = 1 + FILLING.reduce((sum, [count]) => sum + count, 0);

function shelf(layer: number): [CanRow[]] {
  // Cans of the same kind share a group, numbered on from the best prize, so the order of the
  // filling table decides the groups.
  const filled = FILLING.flatMap(([count, reward], kind) => Array.from({ length: count }, () => [BEST + 1 + kind, reward(layer)] as const));
  const rows = [[BEST, PRIZES[layer - 1]![0]!] as const, ...filled];
  // The number of a can carries its shelf: the second shelf runs from 201 to 214. Numbers stay
  // apart as long as a shelf has fewer than 100 cans. The best prize comes first and starts out as
  // the first choice of its shelf.
  return [rows.map(([group, reward], index): CanRow => [layer * 100 + index + 1, 0, [reward], 0, 0, group])];
}

const CONTENT: CansConfig = [item(ITEM.ball, 1), PRIZES, 0, shelf(1), shelf(2), shelf(3)];

export const canRows: ActivityRows[] = [{
  code: Activity.NanGuaDeng, title: '敲罐子', banner: '罐子们都听见了：今天谁先来', icon: 'jack-o-lantern', rider: 'hero_36', entrance: ENTRANCE.harvest, priority: 90,
  content: CONTENT,
  earns: [
    earning(Deed.FinishBranchTask, 1, item(ITEM.ball, 1), 3, '每跑完一件今日跑腿', '个棒球'),
    earning(Deed.MixTask, 50, item(ITEM.ball, 1), 2, '每得{0}点日活跃', '个棒球'),
  ],
  help: {
    敲罐子: [`每层${CANS_OF_A_SHELF}个罐子，一个球敲开一个。里面的东西掉完为止，一样也不会少。`, '本层大奖由你来挑：找到它以前，随时可以换。', '找到大奖，或者全部敲开，就能更上一层。顶上的寒衣林敲完，又回到山脚。'],
    概率: [`还没敲开的罐子，机会都一样大：第一个球就敲出大奖的机会是${(100 / CANS_OF_A_SHELF).toFixed(1)}%。`],
  },
}];
