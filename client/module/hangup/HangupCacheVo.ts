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
}
