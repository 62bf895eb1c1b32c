import type { Entity } from '#client/config/RewardList';

/** Anything that can be owned, given or paid: its kind, which one of the kind, how many. */
export class EntityLO implements Entity {
  /** It stands in for something that the player has already. */
  isConverted?: boolean;

  constructor(
    /** `EEntityType_Common_Enum` */
    public type = 0,
    public code = 0,
    public num = 0,
  ) {}
}
