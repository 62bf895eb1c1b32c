import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { HomeMoments } from '#client/module/main/HomeMoments';
import { MODULE_Common_Enum } from '#client/proxy/proto/CommonProto';
import type { DealOfflineHangUpR_HangUpSystem_S2C } from '#client/proxy/proto/HangUpSystemProto';

/** In seconds. Who was away for less looks into the bowl when he likes. */
const LONG_ABSENCE = 3600;

/** What the team has done meanwhile is the first thing that the player sees. It is his already; only new heroes wait until they are introduced. */
export function welcomeBack(reply: DealOfflineHangUpR_HangUpSystem_S2C): void {
  const { items } = reply.clientReward ?? {};
  if (items) EntityDataParser.Ins.handleClientRewardAndCost({ items }, null, false);
  if (reply.challengeInfo.sectionId > reply.oldSectionId) openView('HangupBattleOfflineRewardView', UILayerType.View, reply);
  else if (reply.time >= LONG_ABSENCE && UnlockMgr.Ins.checkPass(MODULE_Common_Enum.HangUpOffline).allow) {
    HomeMoments.Ins.add(() => openView('HangupOfflineRewardView', UILayerType.View));
  }
}
