import { ItemLO } from '#client/config/lo/ItemLO';
import { MainWayLO } from '#client/config/lo/MainWayLO';
import { WayLO } from '#client/config/lo/WayLO';
import { CommonModuleEventType } from '#client/core/constant/moduleEvents';
import { i18n } from '#client/core/i18n/i18n';
import { JumpMgr } from '#client/core/manager/JumpMgr';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { CommonModule } from '#client/module/common/CommonModule';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';

/** Where an entity can be got; empty when no table knows. */
export function waysTo({ type, code }: { type: number; code: number }): WayLO[] {
  const isItem = type === EEntityType_Common_Enum.EEntityTypeItem;
  const row = isItem ? ItemLO.get(code) : MainWayLO.store.find((each) => each.type === type && each.code === code);
  return [...(row?.ways ?? [])].flatMap((id) => WayLO.get(id) ?? []);
}

/** Why the player can't go there yet; empty when he can. */
export function whyWayClosed({ moduleId }: WayLO): string {
  const { allow, ext } = UnlockMgr.Ins.checkPass(moduleId);
  if (!allow) return ext.tips!;
  return CommonModule.Ins.isStateValid(moduleId) || JumpMgr.Ins.leadsTo(moduleId) ? '' : i18n('敬请期待');
}

/** Panels that wait for the missing thing hear of it and make room. */
export function takeWay({ moduleId }: WayLO): void {
  CommonModule.Ins.dispatchEvent(CommonModuleEventType.ItemAccessJump);
  if (CommonModule.Ins.isStateValid(moduleId)) CommonModule.Ins.switchMainState(moduleId, true);
  else JumpMgr.Ins.jumpTo(moduleId);
}
