// Framework and proxies hear and raise these events of feature modules, which they reach by name only.

export enum PlayerModuleEventType {
  ExpUpdate = 0,
  LevelUp = 1,
  VipExpUpdate = 2,
  VipLevelUpdate = 3,
  onPublicPlayerInfoR = 4,
  onMutilPublicPlayerInfoR = 5,
  onGetPublicPlayerDetailInfoR = 6,
  onGetPublicPlayerMasterInfoR = 7,
  onGetPublicPlayerMastersRResponse = 8,
  onGetPublicPlayerPetInfoR = 9,
  PlayerInfoUpdate = 10,
  OnNewDayPush = 11,
  PlayerFightUpdate = 12,
  LevelUpRewardPush = 13,
  GetBasePlayerInfoRResponse = 14,
  BindPhoneStatusUpdate = 15,
  BindPhoneQualificationUpdate = 16,
  uploadPhotoStatusUpdate = 17,
}

export enum CommonModuleEventType {
  AnnouncementEmpty,
  CloseCommonRewardView,
  CommonRewardViewRefreshAdvState,
  OndCommonRewardItemAdd,
  OnClickBattleStatisticItem,
  UnlockTypeUpdate,
  ItemAccessJump,
  BlockTouchEvent,
  BeforeRestart,
}

export enum RechargeModuleEventType {
  GoodListUpdated,
  RechargeActivityChanged,
  /** The order id. */
  PushRechargeSuccessPPush,
}
