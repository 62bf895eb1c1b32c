import { GuildWarStatus_Guild_Enum as Status, GuildWarType_Guild_Enum as Zone } from '#client/proxy/proto/GuildProto';

/** How far a route has come, or the whole war; what stands on the field goes along. The values rise. */
export enum GuildWarBattleStatus {
  Waiting,
  Fighting,
  FightEnd,
  Over,
}

export enum RouteType {
  Top = 1,
  Mid = 2,
  Bot = 3,
}
export const RouteMap2Name: Record<number, string> = { [RouteType.Top]: 'Top', [RouteType.Mid]: 'Mid', [RouteType.Bot]: 'Bot' };
export const ROUTE_NAMES: Record<number, string> = { [RouteType.Top]: '上路', [RouteType.Mid]: '中路', [RouteType.Bot]: '下路' };

/** How a soldier leaves when his route is decided. */
export enum GuildWarEntityWithdrawType {
  Advance,
  FlyAway,
}
export enum GuildTowerType {
  Normal = 0,
  Highland = 1,
}

/** Seconds for which the banner stands at the beginning of a battle. */
export const GuildWarStartViewShowTime = 3;
/** Which battle's end the player has seen. */
export const GuildWarOverCache = 'GuildWarOverCache';

export const PhaseNameMap: Record<Status, string> = {
  [Status.Close]: '联盟报名阶段',
  [Status.ZoneMatch]: '赛区匹配阶段',
  [Status.GuildMatch]: '联盟匹配阶段',
  [Status.Adjust]: '报名布阵阶段',
  [Status.LockTeam]: '锁阵阶段',
  [Status.Battle]: '战斗阶段',
  [Status.Account]: '结算阶段',
  [Status.Relax]: '休战阶段',
};
const [GREEN, WHITE] = ['#24FF00', '#FFFFFF'];
export const GuildWarStatusMap2Color: Partial<Record<Status, string>> = {
  [Status.Close]: GREEN,
  [Status.ZoneMatch]: GREEN,
  [Status.GuildMatch]: GREEN,
  [Status.Adjust]: GREEN,
  [Status.LockTeam]: GREEN,
  [Status.Battle]: GREEN,
  [Status.Account]: WHITE,
};
const ZONES: Partial<Record<Zone, string>> = { [Zone.Normal]: '普通赛区', [Zone.Master]: '星耀赛区', [Zone.Peak]: '巅峰赛区' };
export const zoneName = (zone: Zone): string => ZONES[zone] ?? ZONES[Zone.Normal]!;

// --- the field; 0, 0 is its middle. The own guild stands on the left.

type Spot = readonly [x: number, y: number];
type Pair = readonly [left: Spot, right: Spot];

export const GuildWarCrystalPos: Pair = [[-270, -225], [270, 235]];
export const GuildWarTowerPos: Record<number, Pair> = {
  [RouteType.Top]: [[-293, 33], [-28, 260]],
  [RouteType.Mid]: [[-135, -105], [87, 90]],
  [RouteType.Bot]: [[50, -285], [298, -59]],
};
export const GuildWarFlyTargetPos: Pair = [[-500, -450], [500, 450]];

const small = ['guild_war/new_spine/lanxiaojiqiren/lanxiaojiqiren', 'guild_war/new_spine/hongxiaojiqiren/hongxiaojiqiren'];
export const GuildWarModelResMap: Record<string, string[]> = {
  Top: small,
  Mid: ['guild_war/new_spine/landajiqiren/landajiqiren', 'guild_war/new_spine/hongdajiqiren/hongdajiqiren'],
  Bot: small,
};
