import { ItemLO } from '#client/config/lo/ItemLO';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { EntityGetWayType } from '#client/core/entity/EntityGetWayType';
import { JumpMgr } from '#client/core/manager/JumpMgr';
import { EEntityType_Common_Enum as Kind, MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { contentsOf, piecesPerWhole } from '#client/rules/items';

/** Whoever has enough pieces for a magical joins them in his bag; others learn where there are more. */
export function lookForPieces(): void {
  const pieces = ItemLO.store.find((item) => piecesPerWhole(item) > 0 && contentsOf(item).some(([type]) => type === Kind.EEntityTypeMagical))!;
  const cost = [Kind.EEntityTypeItem, pieces.id, piecesPerWhole(pieces)] as const;
  if (EntityDataLoader.Ins.checkEnough([cost], true, EntityGetWayType.Panel)) JumpMgr.Ins.jumpTo(Module.Bag);
}
