import type { ActivityKind } from '#host/module/activity/ActivityKind';
import { blessing } from '#host/module/activity/kinds/blessing';
import { cards } from '#host/module/activity/kinds/cards';
import { carnival } from '#host/module/activity/kinds/carnival';
import { dailyTreat } from '#host/module/activity/kinds/dailyTreat';
import { enjoyPrivileges } from '#host/module/activity/kinds/enjoyPrivileges';
import { honorTasks } from '#host/module/activity/kinds/honorTasks';
import { limitedGifts } from '#host/module/activity/kinds/limitedGifts';
import { logins } from '#host/module/activity/kinds/logins';
import { passes } from '#host/module/activity/kinds/passes';
import { pricedGifts } from '#host/module/activity/kinds/pricedGifts';
import { rechargeDays } from '#host/module/activity/kinds/rechargeDays';
import { rechargeTargets } from '#host/module/activity/kinds/rechargeTargets';
import { taskCycles } from '#host/module/activity/kinds/taskCycles';
import { vipPrivilege } from '#host/module/activity/kinds/vipPrivilege';
import { weekCard } from '#host/module/activity/kinds/weekCard';
import { wishGifts } from '#host/module/activity/kinds/wishGifts';

/** How the activities work. A new one adds its line. */
export const activities: readonly ActivityKind[] = [
  blessing,
  cards,
  carnival,
  dailyTreat,
  enjoyPrivileges,
  honorTasks,
  limitedGifts,
  logins,
  passes,
  pricedGifts,
  rechargeDays,
  rechargeTargets,
  taskCycles,
  vipPrivilege,
  weekCard,
  wishGifts,
];
