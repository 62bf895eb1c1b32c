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
  /** Names the account to the other services; a platform's login may bring another one. */
  suid?: string;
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

/** What is sold for money. */
export interface Goods {
  id: number;
  name: string;
  price: number;
  /** Goes before `price` where it is set. */
  price_show?: number;
  /** A ready text in place of the price. */
  price_name?: string;
  /** The kind of goods; the diamond packs are 1010. */
  module_id: number;
  /** How often the player has bought it. */
  buy_num: number;
  diamond: number;
  /** What the first purchase brings on top. */
  give: number;
  /** A JSON list of [type, code, num]. */
  rewards: string;
}

export interface GoodsListReply extends HttpReply {
  goods: Goods[];
}

export interface OrderReply {
  /** "ok", or anything else for a refusal. */
  status: string;
  /** `ext` belongs to the platform: the local one finds its payment page there. */
  data: { order_id: string; order_time: number; ext: string; prepare_id: string };
}

export interface PaymentSwitchReply {
  code: number;
  content?: { cut_payment_status?: number; payment_url?: string; is_inner_pay?: number };
}
