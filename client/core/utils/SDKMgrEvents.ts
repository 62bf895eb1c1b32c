/** What `SDKMgr` announces. */
export enum SDKMgrEvents {
  InitCB,
  /** The login record. */
  LoginCB,
  /** `{ code }` */
  LogoutCB,
  PayCB,
  SdkLoginSucc,
  /** The platform's error text. */
  SdkLoginFaild,
  XYXCB,
  /** A `TessariGuideCommentsType`. */
  TR_GuideComments,
  AdLoadDone,
  /** The ad's parameters, as with `AdWatchFaild`. */
  AdWatchDone,
  AdWatchFaild,
  bindPhoneDone,
  sharePlatformSuccess,
  /** The answer's code. */
  GoogleAppraisalCB,
}

/** How a player has answered the partner's invitation to comment on the game. */
export enum TessariGuideCommentsType {
  Commented = 1,
  Later = 2,
  Refused = 3,
}
