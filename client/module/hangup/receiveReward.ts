import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { TimeMgr } from '#client/extension/time/TimeMgr';
import { HangUpModuleEventType } from '#client/module/hangup/HangUpEnum';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { newcomersAmong } from '#client/module/common/entites/newcomers';
import { HomeMoments } from '#client/module/main/HomeMoments';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';
import type { SClientReward_GameDef_S2C } from '#client/proxy/proto/GameDefProto';

/** In seconds: until the coins of a wave have flown into the purse, and for how long it says how many they were. */
const FLIGHT = 0.9;
const NEWS = 1.2;

/**
 * Rewards that the campaign brings by itself interrupt nobody: while the player is busy elsewhere they count at once,
 * and he sees them when he comes home.
 */
export function receiveReward(reward: SClientReward_GameDef_S2C | undefined, wasShown = false): void {
  const { Ins: parser } = EntityDataParser;
  const { Ins: moments } = HomeMoments;
  const entityList = parser.getRewardFromSClientReward(reward).rewardList;
  const newcomers = newcomersAmong(entityList.entites);
  const isShownNow = !wasShown && moments.isTimeForNews;
  parser.handleClientRewardAndCost(reward, null, isShownNow, undefined, { closesItself: true });
  if (isShownNow) return moments.told();
  // Whoever joins the team introduces himself also to somebody who only watches; the list can wait.
  for (const { view, code } of newcomers) moments.whenFree(() => openView(view, UILayerType.View, { code, closesItself: true }));
  if (wasShown || !entityList.length) return;
  moments.add(() => openView('CommonRewardView', UILayerType.View, { entityList, newcomers: [], closesItself: true }), receiveReward);
}

/** What enemies leave behind is no ceremony: it counts when it has reached purse and bag. */
export function receiveLoot(loot: SClientReward_GameDef_S2C | undefined): void {
  const { Ins: campaign } = HangUpModule;
  const coins = (loot?.items ?? []).reduce((sum, { type, num }) => sum + (type === EEntityType_Common_Enum.EEntityTypeMoney ? num : 0), 0);
  TimeMgr.Ins.callLater(FLIGHT, () => {
    if (!campaign.challengeInfo) return;
    EntityDataParser.Ins.handleClientRewardAndCost(loot, null, false);
    campaign.dispatchEvent(HangUpModuleEventType.CollectCoin, 1, coins);
  });
  TimeMgr.Ins.callLater(FLIGHT + NEWS, () => campaign.dispatchEvent(HangUpModuleEventType.CollectCoin, 0));
}
