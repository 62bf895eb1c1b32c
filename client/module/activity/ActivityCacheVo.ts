import { RefClass } from '#client/extension/basecore/RefDecorator';

/** Kept on the device for the player. */
@RefClass
export class ActivityCacheVo {
  /** The reward for a phone number has been offered. */
  hasActive21Poped = false;
}

/** Kept for a day. */
@RefClass
export class ActivityDailyCacheVo {
  /** The entrances whose poster he has seen. */
  hasEnteranceShowed: number[] = [];
}
