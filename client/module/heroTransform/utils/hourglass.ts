import { ItemLO } from '#client/config/lo/ItemLO';
import { serverTime } from '#client/core/manager/TimerManager';
import { i18n } from '#client/extension/i18n/i18n';
import { Json } from '#client/extension/stream/Json';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { BagModule } from '#client/module/bag/BagModule';
import { BagProxy } from '#client/module/bag/BagProxy';
import { EEntityType_Common_Enum as Entity } from '#client/proxy/proto/CommonProto';
import { EPropType_Prop_Enum as Kind } from '#client/proxy/proto/PropProto';

/** What shortens a break-through. */
export function hourglass(): ItemLO {
  return ItemLO.store.find(({ type }) => type === Kind.EPropTypeReduceTransformTime)!;
}

/** Offers as many as still help. */
export function offerHourglasses(endDt: number): void {
  const { id: code, effect } = hourglass();
  const { seconds } = Json.parse<{ seconds: number }>(effect)!;
  const most = Math.min(BagModule.Ins.getItemNumByID(code), Math.ceil((endDt - serverTime()) / seconds));
  const use = (num: number): void => {
    UIMgr.Ins.close('ItemDetailView');
    BagProxy.Ins.UsePropRequest({ code, num, choice: 0 });
  };
  const entity = { type: Entity.EEntityTypeItem, code };
  openView('ItemDetailView', UILayerType.View, most > 0 ? { entity, right: { text: i18n('使 用'), most, run: use } } : { entity, showsWays: true });
}
