/** What the guide keeps still while it explains something. */
export enum GuideLockTypes {
  CrystalViewRoll = 1,
}

export enum GuideModuleEventType {
  FlowFinish,
  LockChange,
}
