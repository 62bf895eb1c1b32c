import { ActivityLO } from '#client/config/lo/ActivityLO';
import { GoodsLO } from '#client/config/lo/GoodsLO';
import type { Tables } from '#client/config/TableFile';

/** Tables that only the host reads: players hear of their rows when it's time. */
export const hostTables: Tables = { ActivityLO, GoodsLO };
