/*
 * Invites players of the H5 client in the Korean area to ActView21PopView, at most once for a
 * cache record. act21Event checks the platform, the saved flag, the SDK and the turn among
 * invitations before it calls offer. If the activity's info or data isn't there yet, the shared
 * timer tries again each second until offer returns true or stop is called.
 */
import { AgentConfig } from '#client/core/agent/AgentConfig';
import { CLIENT_TYPE, PerformType } from '#client/core/constant/platform';
import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { ZoneType } from '#client/core/zone/ZoneConfig';
import { ZoneUtils } from '#client/core/zone/ZoneUtils';
import { named } from '#client/extension/basecore/RefDecorator';
import { Timer } from '#client/extension/time/Timer';
import type { ActivityCacheVo } from '#client/module/activity/ActivityCacheVo';
import { invite, isInviting } from '#client/module/activity/invite';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';

/** The section after which it comes: earlier than other invitations. */
const AFTER = 14;
const timer = new Timer();

/** Korean players of the web game are offered a reward for their phone number, once. */
export const bindPhoneOffer = {
  act21Event(cache: ActivityCacheVo, key: string): void {
    const isMeant = AgentConfig.Ins.clientType === CLIENT_TYPE.H5 && ZoneUtils.Ins.area === ZoneType.KR;
    if (!isMeant || cache.hasActive21Poped || !SDKMgr.Ins.getPerformConfig(PerformType.BindPhone, true)) return;
    if (!isInviting(AFTER)) return;
    // The flag is set before the offer succeeds, so a second call during the wait returns early
    // and starts no second timer.
    cache.hasActive21Poped = true;
    UserCacheMgr.Ins.saveData(key, cache);
    if (!offer()) timer.every(1, () => void (offer() && bindPhoneOffer.stop()));
  },

  stop(): void {
    timer.stop();
  },
};

/** False as long as the activity isn't there. */
function offer(): boolean {
  const activities = named('ActivityModule');
  const info = activities?.getInfo(Activity.UserNameRecharge);
  const data = activities?.getData(Activity.UserNameRecharge);
  if (!info || !data) return false;
  const claimed: readonly unknown[] = Array.isArray(data.targeted) ? data.targeted : [];
  if (!claimed.includes(info.config[0]?.[0])) invite('ActView21PopView', undefined, AFTER);
  // True also when the reward is already claimed: there is nothing to invite to, but the waiting
  // must end.
  return true;
}
