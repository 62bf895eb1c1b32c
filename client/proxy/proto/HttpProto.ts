export enum ReplyStatus {
  Refused = 0,
  Done = 1,
  /** There is no account of this name: asking again is in vain. */
  NoSuchAccount = 2,
  WrongPassword = 3,
  BadName = 4,
}

/** What the HTTP services answer. Everything but the version reply has `status`. */
export interface HttpReply {
  status: ReplyStatus;
  message?: string;
}

/** Of `s_healthStatus`. */
export enum ServerHealth {
  Full = 1,
  Smooth = 2,
  New = 3,
  Maintenance = 4,
  Crowded = 6,
}

export interface ServerRecord {
  /** The server number that players know. */
  area: number;
  s_id: number;
  s_name: string;
  list_name: string;
  s_healthStatus: ServerHealth;
  /** Seconds since the epoch. */
  openTime: number;
  /** Where its connections go; a path is meant on the centre host. */
  address: string;
  /** The account's role there. */
  playerList?: ServerRole;
}

export interface ServerRole {
  power: number;
  head: string;
  name: string;
}

export interface ServerGroup {
  list: ServerRecord[];
}

export interface AccountReply extends HttpReply {
  /** Proves the account to the game server. */
  token: string;
  channel: string;
}

export interface ServerListReply extends HttpReply {
  groups: ServerGroup[];
  recommended: ServerRecord[];
}

/** The servers where the account has a role, the latest first. */
export interface PlayerServerReply extends HttpReply {
  servers: ServerRecord[];
}

/** Base addresses of the services; a path is meant on the centre host. */
export interface ServiceHosts {
  login_host?: string;
  server_host?: string;
  recharge_host?: string;
  game_center_host?: string;
  exchange_host?: string;
}

export interface VersionReply {
  data: ServiceHosts & {
    /** A JSON list of switches, each `name:value`. */
    checkConfig?: string;
    JSVer?: string;
    configVer?: string | number;
  };
}
