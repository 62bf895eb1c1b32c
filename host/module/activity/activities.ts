import type { ActivityKind } from '#host/module/activity/ActivityKind';
import { cards } from '#host/module/activity/kinds/cards';
import { enjoyPrivileges } from '#host/module/activity/kinds/enjoyPrivileges';
import { honorTasks } from '#host/module/activity/kinds/honorTasks';
import { limitedGifts } from '#host/module/activity/kinds/limitedGifts';
import { passes } from '#host/module/activity/kinds/passes';
import { pricedGifts } from '#host/module/activity/kinds/pricedGifts';
import { rechargeDays } from '#host/module/activity/kinds/rechargeDays';
import { rechargeTargets } from '#host/module/activity/kinds/rechargeTargets';
import { taskCycles } from '#host/module/activity/kinds/taskCycles';
import { weekCard } from '#host/module/activity/kinds/weekCard';
import { wishGifts } from '#host/module/activity/kinds/wishGifts';
import { vipPrivilege } from '#host/module/activity/kinds/vipPrivilege';

/** How the activities work. A new one adds its line. */
export const activities: readonly ActivityKind[] = [
  cards,
  enjoyPrivileges,
  honorTasks,
  limitedGifts,
  passes,
  pricedGifts,
  rechargeDays,
  rechargeTargets,
  taskCycles,
  weekCard,
  wishGifts,
  vipPrivilege,
];
