import type { List } from '#client/extension/basecore/List';
import type { FriendDisturbType_Friend_Enum, GetPlayerCanInfoR_Friend_S2C } from '#client/proxy/proto/FriendProto';

export enum FriendEventType {
  INFO_UPDATE = 1,
  REQUEST_UPDATE = 2,
  BLACK_UPDATE = 3,
  GIFT_UPDATE = 4,
  CAN_UPDATE = 5,
  RECOMMEND_UPDATE = 6,
  PET_UPDATE = 7,
  S_PET_INFO_UPDATE = 8,
  CAN_RECORD_UPDATE = 9,
  POWER_INFO_UPDATE = 10,
  DisturbInfoUpdate = 11,
  DisturbRResponse = 12,
  ClearHomeRResponse = 13,
  GetPlayerCanInfo = 14,
  SEARCH_UPDATE = 15,
}

export type FriendEvents = {
  [FriendEventType.INFO_UPDATE]: [];
  [FriendEventType.REQUEST_UPDATE]: [];
  [FriendEventType.BLACK_UPDATE]: [];
  [FriendEventType.GIFT_UPDATE]: [];
  [FriendEventType.CAN_UPDATE]: [];
  [FriendEventType.RECOMMEND_UPDATE]: [];
  [FriendEventType.PET_UPDATE]: [];
  [FriendEventType.S_PET_INFO_UPDATE]: [];
  [FriendEventType.CAN_RECORD_UPDATE]: [];
  [FriendEventType.POWER_INFO_UPDATE]: [];
  /** Whose home it is. */
  [FriendEventType.DisturbInfoUpdate]: [playerId: number, extra?: unknown];
  /** 0 for a mess that was known already. */
  [FriendEventType.DisturbRResponse]: [playerId: number, kind: FriendDisturbType_Friend_Enum | 0];
  [FriendEventType.ClearHomeRResponse]: [playerId: number, cleared: List<FriendDisturbType_Friend_Enum>];
  [FriendEventType.GetPlayerCanInfo]: [request: { playerId: number }, reply: GetPlayerCanInfoR_Friend_S2C];
  [FriendEventType.SEARCH_UPDATE]: [];
};
