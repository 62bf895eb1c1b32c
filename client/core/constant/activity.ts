import { MODULE_Common_Enum } from '#client/proxy/proto/CommonProto';

/** The groups in which activities are entered; the activity tables store these numbers. */
export enum ACTIVITY_ENTRANCE {
  FIX = 1,
  CYCLE,
  HEFU,
  COUNTDOWNACT,
  COMMON,
  COMMON2,
  COMMON3,
  COMMON4,
  QIANCHOU,
}

/** The unlock of an entrance. Those that stand not here are always open. */
export const ACTIVITY_ENTRANCE_MODULE: Partial<Record<ACTIVITY_ENTRANCE, MODULE_Common_Enum>> = {
  [ACTIVITY_ENTRANCE.FIX]: MODULE_Common_Enum.WonderfulActivity,
  [ACTIVITY_ENTRANCE.CYCLE]: MODULE_Common_Enum.TimeLimitActivity,
  [ACTIVITY_ENTRANCE.COMMON]: MODULE_Common_Enum.NormalWonderfulActivity,
  [ACTIVITY_ENTRANCE.COMMON2]: MODULE_Common_Enum.SpecWonderfulActivity,
};

export enum ON_SHOW_DATA_TYPE {
  None,
  AddFriend,
  Invite,
  HangUpBind,
  QQGift,
}
