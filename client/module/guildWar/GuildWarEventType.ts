export enum GuildWarEventType {
  GetGuildWarInfoRResponse = 0,
  SelfGuildInfoUpdate = 1,
  OpponentInfoUpdate = 2,
  ZoneInfoUpdate = 3,
  SelectChangeRouteOperateBtn = 4,
  ZmInfoUpdate = 5,
  LookMvpBtn = 6,
  MvpInfoUpdate = 7,
  GuildWarStatusUpdate = 8,
  GuildWarRouteOver = 9,
  GuildWarOver = 10,
}
