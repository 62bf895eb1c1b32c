import { ItemLO } from '#client/config/lo/ItemLO';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import type { ItemDataLoader } from '#client/core/entity/loaders/ItemDataLoader';
import { i18n } from '#client/extension/i18n/i18n';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { BagModule } from '#client/module/bag/BagModule';
import { FishingModule } from '#client/module/fishing/FishingModule';
import { FishingProxy } from '#client/module/fishing/FishingProxy';
import { EEntityType_Common_Enum as Entity, MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { EPropType_Prop_Enum as Kind } from '#client/proxy/proto/PropProto';
import { attemptCosts } from '#client/rules/attempts';
import { MEAL } from '#client/rules/fishing';

/** Whoever has a bento along eats it, the others buy something on the pier. */
export function getStronger(): void {
  const bento = ItemLO.store.find(({ type }) => type === Kind.EPropTypeFishPower);
  if (!bento) return;
  const itemCfg = { type: Entity.EEntityTypeItem, code: bento.id };
  if (BagModule.Ins.getItemNumByID(bento.id) > 0) {
    const itemInfo = EntityDataLoader.Ins.getDataLoader(itemCfg) as ItemDataLoader;
    openView('BagNonselectableItemUsePanel', UILayerType.View, { itemInfo });
    return;
  }
  const bought = FishingModule.Ins.fishingInfo?.buyTimes ?? 0;
  openView('CommonBuyTimesPanel', UILayerType.View, {
    itemCfg,
    maxBuyNum: MEAL.purchases - bought,
    bottom_tips: i18n`每份恢复${MEAL.points}点体力，今天还能买${MEAL.purchases - bought}份`,
    costsOf: (num: number) => attemptCosts(Module.FishPower, bought, num),
    buy: (num: number) => FishingProxy.Ins.BuyFishPowerRequest({ num, bought }),
  });
}
