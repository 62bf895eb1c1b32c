/*
 * Tells the player what he has just got, either in the reward view or as one floating line for
 * each item.
 */
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import type { SClientReward_GameDef_S2C } from '#client/proxy/proto/GameDefProto';

/** Money of an event joins the rewards that are shown right now; alone it floats. */
export function showEarned({ items }: SClientReward_GameDef_S2C): void {
  if (UIMgr.Ins.isOpen('CommonRewardView')) {
    // The view is already open and is opened again with the new list; the items are copied into a
    // fresh array for it.
    openView('CommonRewardView', UILayerType.View, { entityList: EntityDataLoader.Ins.getRewardList([...items]) });
    return;
  }
  // An entity without a loader still floats, with its amount and no name.
  for (const { type, code, num } of items) PopMgr.Ins.show(`${EntityDataLoader.Ins.getDataLoaderByTypeCode(type, code)?.name ?? ''} +${num}`);
}
