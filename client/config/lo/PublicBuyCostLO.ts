import { int, rewardList } from '#client/config/columns';
import { ListTable } from '#client/config/Table';

export class PublicBuyCostLO extends ListTable({
  /** `MODULE_Common_Enum` */
  type: int,
  /** From this purchase of the day on. */
  times: int,
  costs: rewardList,
}) {}
