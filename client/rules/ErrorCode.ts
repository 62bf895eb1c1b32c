/** Why the host refuses a request. `ErrorCodeLO` has the texts. */
export enum ErrorCode {
  /** What the client knows is out of date. */
  Changed = 10004,
  ServerFull = 10462,
  /** Somebody else came first: to a dish, and to a mess or its cleaning. */
  DishChanged = 11499,
  HomeChanged = 11500,
  /** An unknown id, a count of 0, less than nothing or more than is owned. */
  BadValue = 20001,
  NotEnough = 20002,
  LimitReached = 20003,
  Locked = 20004,
  NotNow = 20005,
  AlreadyDone = 20006,
  BadText = 20007,
  OtherDevice = 20008,
  ServerStops = 20009,
  NameTaken = 20010,
}
