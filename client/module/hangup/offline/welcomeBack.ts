import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { i18n } from '#client/extension/i18n/i18n';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { receiveReward } from '#client/module/hangup/receiveReward';
import { HomeNews } from '#client/module/main/HomeNews';
import { MODULE_Common_Enum } from '#client/proxy/proto/CommonProto';
import { SClientReward_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import type { DealOfflineHangUpR_HangUpSystem_S2C } from '#client/proxy/proto/HangUpSystemProto';

/** In seconds. Whoever was away for less has just looked up: nothing stands in his way. */
const LONG_ABSENCE = 3600;
const NEWS = 'absence';

/** What the team has done meanwhile. All of it is the player's already; after a long absence he sees the whole drive first. */
export function welcomeBack(reply: DealOfflineHangUpR_HangUpSystem_S2C): void {
  const { clientReward, challengeInfo: { sectionId }, oldSectionId, time } = reply;
  const hasDriven = sectionId > oldSectionId;
  const isLong = time >= LONG_ABSENCE;
  const things = new SClientReward_GameDef_S2C({ items: clientReward?.items ?? [] });
  if (hasDriven && isLong) {
    // New heroes wait until they are introduced.
    EntityDataParser.Ins.handleClientRewardAndCost(things, null, false);
    return void openView('HangupBattleOfflineRewardView', UILayerType.View, reply);
  }
  receiveReward(clientReward);
  if (hasDriven) {
    HomeNews.Ins.tell(NEWS, {
      text: i18n`你不在时大家打到了第${sectionId}关`,
      open: () => openView('HangupBattleOfflineRewardView', UILayerType.View, { ...reply, clientReward: things }),
    });
  } else if (isLong && UnlockMgr.Ins.checkPass(MODULE_Common_Enum.HangUpOffline).allow) {
    HomeNews.Ins.tell(NEWS, { text: i18n('饭盆里攒了不少好东西'), open: () => openView('HangupOfflineRewardView') });
  }
}
