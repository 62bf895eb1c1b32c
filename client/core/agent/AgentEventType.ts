/** What `AgentMgr` announces on the way to the game. */
export enum AgentEventType {
  /** The version reply's `data`. */
  AgentConfigAllLoadDone,
  /** The login stage. */
  LoginLoginSuccess,
  /** `{ errorCode }`, 0 when the account server didn't let the account in. */
  LoginLoginError,
  GetAllServerListSuccess,
  GetServerListFaild,
  GetLastLoginAccountInfoSuccess,
  SelectServerChanged,
  /** Whether an earlier session goes on; if not, the game is to be entered (anew). */
  LoginGameSuccess,
  LoginGameError,
}
