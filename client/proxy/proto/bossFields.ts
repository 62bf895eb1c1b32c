import { bool, int64, optional, string, uint32 } from '#client/extension/stream/Message';
import { SClientReward_GameDef_S2C } from '#client/proxy/proto/GameDefProto';

/** What a player is told of a boss whom he fights for damage, whichever it is. All of it counts for today. */
export const bossState = {
  /** The best damage of a fight, in the units that players see. */
  maxHurt: int64,
  /** Challenges that are left, with those that were bought. */
  times: uint32,
  buyTimes: uint32,
  /** Parcels that have dropped: the targets are in order. */
  achieved: uint32,
};

/** How such a fight has ended. */
export const bossBout = {
  battleUuid: string,
  hurt: int64,
  isNewRecord: bool,
  /** Parcels that this fight has brought. */
  achieveNum: uint32,
  clientReward: optional(() => SClientReward_GameDef_S2C),
};
