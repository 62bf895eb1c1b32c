import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import type { FighterDeeds_HangUpSystem_C2S } from '#client/proxy/proto/HangUpSystemProto';

/** A win that the player still celebrates; the server hears of it afterwards, or when he comes back. */
export type UnreportedWin = {
  sectionId: number;
  battleUuid: string;
  clickNum: number;
  livesList: { key: number; value: number }[];
  deeds: FighterDeeds_HangUpSystem_C2S;
};

/** What the campaign remembers of a player on this device. */
@RefClass
export class HangupCacheVo {
  /** The section of the last chapter boss that he has beaten. */
  passSectionID = 0;
  unreportedWin: UnreportedWin | null = null;
  /** The device shall tell him when the bowl is full. */
  isSubscribed = false;
}

const KEY = 'HangUpModule';

export const hangupCache = {
  load: (): HangupCacheVo => UserCacheMgr.Ins.getData<HangupCacheVo>(KEY) ?? new HangupCacheVo(),
  save: (change: Partial<HangupCacheVo>): void => UserCacheMgr.Ins.saveData(KEY, Object.assign(hangupCache.load(), change)),
};
