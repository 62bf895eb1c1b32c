import { ItemLO } from '#client/config/lo/ItemLO';
import { MainWayLO } from '#client/config/lo/MainWayLO';
import { WayLO } from '#client/config/lo/WayLO';
import { CommonModuleEventType } from '#client/core/constant/moduleEvents';
import { JumpMgr } from '#client/core/manager/JumpMgr';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { CommonModule } from '#client/module/common/CommonModule';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';

/** Where an entity can be got. Places of features that are still to come are left out. */
export function waysTo({ type, code }: { type: number; code: number }): WayLO[] {
  const isItem = type === EEntityType_Common_Enum.EEntityTypeItem;
  const row = isItem ? ItemLO.get(code) : MainWayLO.store.find((each) => each.type === type && [code, 0].includes(each.code));
  return [...(row?.ways ?? [])].flatMap((id) => WayLO.get(id) ?? []).filter(({ moduleId }) => leadsSomewhere(moduleId));
}

/** The feature is part of the game, and has a door. */
export const leadsSomewhere = (module: number): boolean => CommonModule.Ins.isStateValid(module) || JumpMgr.Ins.leadsTo(module);

/** Why the player can't go there yet; empty when he can. */
export function whyWayClosed({ moduleId }: WayLO): string {
  return UnlockMgr.Ins.checkPass(moduleId).ext.tips ?? '';
}

/** Panels that wait for the missing thing hear of it and make room. */
export function takeWay({ moduleId }: WayLO): void {
  CommonModule.Ins.dispatchEvent(CommonModuleEventType.ItemAccessJump);
  if (CommonModule.Ins.isStateValid(moduleId)) CommonModule.Ins.switchMainState(moduleId, true);
  else JumpMgr.Ins.jumpTo(moduleId);
}
