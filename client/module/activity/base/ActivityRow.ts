import type { RewardTriple } from '#client/config/RewardList';
import type { REWARD_STATUS } from '#client/core/constant/reward';

/** A row of an activity's list: a gift, a task, a day. */
export interface ActivityRow<Ext = unknown> {
  activityCode: number;
  id: number;
  title: string;
  status: REWARD_STATUS;
  rewards: readonly RewardTriple[];
  /** Before the slash; 0 is shown. */
  key?: number | string;
  /** Behind it; 0 isn't shown. */
  max?: number;
  /** Of a target on a railway, where `key` and `max` don't tell: how far the player has come towards it. `text` stands on the wagon. */
  way?: { done: number; goal: number; text: string };
  /** Of a day: it stands in front while nothing waits to be taken. */
  isToday?: boolean;
  /** In place of what the state says; an empty one empties the button. */
  btnLabel?: string;
  btnFunc?(row: ActivityRow<Ext>): void;
  /** The activity's own. */
  ext?: Ext;
  /** An advertisement pays for it. */
  showAdvGp?: boolean;
  advTxt?: string;
  /** What it costs, in place of the label. */
  cost?: RewardTriple;
}

/** Rows that can be taken come first, those that were taken last. */
export function byStatus(one: ActivityRow, other: ActivityRow, keyOf: (row: ActivityRow) => number = ({ id }) => id): number {
  return one.status - other.status || keyOf(one) - keyOf(other);
}
