import { JumpMgr } from '#client/core/manager/JumpMgr';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { EEntityType_Common_Enum as Kind, MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { EPropertyType_Property_Enum as Currency } from '#client/proxy/proto/PropertyProto';

/** Where one tap brings more of a resource, as soon as the player may go there. By kind and code. */
export const RESOURCE_BAR_WAY_CONFIG: { [kind: number]: { [code: number]: Module } } = {
  [Kind.EEntityTypeMoney]: {
    [Currency.EPropertyTypeGold]: Module.TouchGoldHand,
    [Currency.EPropertyTypeDiamond]: Module.Recharge,
  },
};

/** Where nothing leads at once the player reads how he comes to more. */
export function getMore(type: number, code: number): void {
  const module = RESOURCE_BAR_WAY_CONFIG[type]?.[code];
  if (module !== undefined && JumpMgr.Ins.leadsTo(module) && UnlockMgr.Ins.checkPass(module).allow) JumpMgr.Ins.jumpTo(module);
  else openView('ItemDetailView', UILayerType.View, { entity: { type, code, num: 0 }, showsWays: true });
}
