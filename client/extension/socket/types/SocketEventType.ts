export enum SocketEventType {
  /** [a `SocketError`, text] */
  ErrorMsg,
  /** A request has waited too long for its reply. */
  MsgTimeout,
  /** A new connection stands, and the host waits for the login on it. */
  Connected,
  /** The connection couldn't be opened, or broke. `close` on this side isn't announced. */
  Closed,
  /** The host has begun anew: nobody knows what became of the requests that it hadn't answered. */
  RequestLost,
}

export enum SocketError {
  Closed = 1,
  DamagedMessage = 2,
  UnknownMessage = 3,
  Silence = 4,
}
