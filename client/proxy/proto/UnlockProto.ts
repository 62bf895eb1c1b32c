import { bool, list, Message, uint32 } from '#client/extension/stream/Message';

/** A feature that has opened for the player. */
export class UnlockInfo_Unlock_S2C extends Message({
  /** `MODULE_Common_Enum` */
  moduleId: uint32,
  isRewarded: bool,
}) {}

export class UnlockRewardInfoP_Unlock_S2C extends Message({ infos: list(() => UnlockInfo_Unlock_S2C) }) {}
