/** What `AgentMgr` announces on the way to the game. */
export enum AgentEventType {
  /** The version reply's `data`. */
  AgentConfigAllLoadDone,
  /** The login stage. */
  LoginLoginSuccess,
  /** `{ errorCode }` */
  LoginLoginError,
  GetAllServerListSuccess,
  GetServerListFaild,
  GetLastLoginAccountInfoSuccess,
  SelectServerChanged,
  LoginGameSuccess,
  LoginGameError,
}
