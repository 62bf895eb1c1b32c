export enum SettingModuleEventType {
  /** Text or voice */
  LanguageUpdate,
  PowerSaveIdleTimeUpdate,
  BgmEnableUpdate,
  SoundEnableUpdate,
  ShakeEnableUpdate,
}
