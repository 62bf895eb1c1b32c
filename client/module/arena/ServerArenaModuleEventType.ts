export enum ServerArenaModuleEventType {
  serverInfoUpdate,
  chalListUpdate,
  /** Others stand there now. */
  RefreshRResponse,
  skipBattleUpdate,
  warTypeUpdate,
}
