/** What the login road is doing, for the screens that show it. */
export enum LoginStageType {
  InitGame,
  DoLogin,
  DoRegister,
  StartLogin,
  LoadingSdkFaild,
  CollectLoginServer,
  CollectLoginServerFaild,
  WaitServerOpen,
  LoadConfig,
  GetGameData,
  PreLoadGameRes,
}
