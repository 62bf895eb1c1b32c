export enum EmailEventType {
  /** Letters have come, changed or gone. */
  UpdateEmailList,
  UpdateBlackList,
}
