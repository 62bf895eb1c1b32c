import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import { TimeMgr } from '#client/extension/time/TimeMgr';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { newcomersAmong } from '#client/module/common/entites/newcomers';
import { HangUpModuleEventType } from '#client/module/hangup/HangUpEnum';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { Winnings } from '#client/module/hangup/home/Winnings';
import { HomeMoments } from '#client/module/main/HomeMoments';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';
import type { SClientReward_GameDef_S2C } from '#client/proxy/proto/GameDefProto';

/** In seconds: until the coins of a wave have flown into the purse, and for how long it says how many they were. */
const FLIGHT = 0.9;
const NEWS = 1.2;

/** What the campaign pays counts at once, and flies into purse and bag when the player is there. Only new heroes introduce themselves. */
export function receiveReward(reward: SClientReward_GameDef_S2C | undefined): void {
  const { Ins: parser } = EntityDataParser;
  const { entites } = parser.getRewardFromSClientReward(reward).rewardList;
  const newcomers = newcomersAmong(entites);
  parser.handleClientRewardAndCost(reward, null, false);
  Winnings.Ins.add(entites);
  const [hero, ...others] = newcomers.filter(({ view }) => view === 'HeroGetView');
  if (hero) HomeMoments.Ins.add(() => openView('HeroGetView', UILayerType.View, { code: hero.code, others: others.map(({ code }) => code) }));
  for (const { view, code } of newcomers) if (view === 'toyGetView') HomeMoments.Ins.add(() => openView(view, UILayerType.View, { code }));
}

/** What enemies leave behind counts when it has reached purse and bag. */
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
