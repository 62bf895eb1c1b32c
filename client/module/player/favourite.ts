import { PerformType } from '#client/core/constant/platform';
import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { CmdType } from '#client/core/utils/sdks/SdkInterface';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';

const COLLECTED = 'TouTiaoCollect';

/** The platform keeps games that its users like. */
export function canCollect(): boolean {
  return Boolean(SDKMgr.Ins.getPerformConfig(PerformType.TouTiao));
}

export function isCollectDue(): boolean {
  return canCollect() && UserCacheMgr.Ins.getBaseTypeData(COLLECTED) !== 1;
}

export function collectGame(): void {
  SDKMgr.Ins.sdk.cmd({ type: CmdType.Collect });
  UserCacheMgr.Ins.saveBaseTypeData(COLLECTED, 1);
  NoticeMgr.Ins.updateNotice(NoticeType.TouTiaoCollect);
}
