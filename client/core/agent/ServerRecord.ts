/** `s_healthStatus` of a server record. */
export enum ServerHealth {
  Full = 1,
  Smooth = 2,
  New = 3,
  Maintenance = 4,
  FullToo = 6,
}

export interface ServerRecord {
  /** The server number that players know, sent as `serverId`. */
  area: number | string;
  s_id: number;
  s_name: string;
  list_name: string;
  s_healthStatus: ServerHealth;
  /** Seconds since the epoch. */
  openTime: number;
  /** The account's role there. */
  playerList?: { power: number; head: string; name: string };
}

export interface ServerGroup {
  list: ServerRecord[];
}
