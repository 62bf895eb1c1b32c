import type { Entity } from '#client/config/RewardList';

/** What a score pays. */
export interface RewardShowRowVo {
  leftString: string;
  rightString: string;
  rewDataList: readonly Entity[];
  /** The mark of what was received stands in place of the right text. */
  showGetNode: boolean;
}
