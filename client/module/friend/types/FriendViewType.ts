import { Dictionary } from '#client/extension/basecore/Dictionary';
import { Json } from '#client/extension/stream/Json';
import type { DisturbInfo_Friend_S2C, FriendDisturbType_Friend_Enum } from '#client/proxy/proto/FriendProto';

/** What the friend window lists. */
export enum FriendViewType {
  Friend = 0,
  Recommend = 1,
  Request = 2,
  /** Friends of the platform that the game runs on. */
  WxGame = 3,
  Search = 4,
}

/** From which side the next home slides in. */
export enum FriendHomelandMainViewOpenWay {
  None = 0,
  L2R = 1,
  R2L = 2,
}

/** The tabs of the neighbours' list; each is also a walk from home to home. */
export enum FriendHomelandListViewType {
  Homeland = 0,
  Rank = 1,
}

export type Mess = Pick<DisturbInfo_Friend_S2C, 'beDisturbFlag' | 'enviromentHp'>;

/** What a home looks like after its last visitors. */
export class DisturbInfoFriendS2CVo {
  disturbInfo: Mess | null = null;
  /** From the kind of mess to who left it. */
  readonly beDisturbFlagDic = new Dictionary<FriendDisturbType_Friend_Enum, number>();
}

/** Who left which mess, in the order in which they came. */
export function messIn(flag: string): [kind: FriendDisturbType_Friend_Enum, playerId: number][] {
  return Json.parse<[FriendDisturbType_Friend_Enum, number][]>(flag) ?? [];
}
