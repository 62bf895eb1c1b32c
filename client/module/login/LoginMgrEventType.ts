/** What `LoginMgr` announces. */
export enum LoginMgrEventType {
  /** The login game data. */
  GetUserInfoSucceed,
  /** The home screen stands and the first entry begins. */
  StartGame,
  /** An account has logged in while a server was selected already. */
  GetServerListSucceed,
  Maintained,
  unselectedServer,
  ClickedTheLoginView,
  StageChanged,
}
