import type { BaseEntityDataLoader } from '#client/core/entity/BaseEntityDataLoader';
import { ItemDataLoader } from '#client/core/entity/loaders/ItemDataLoader';
import { i18n } from '#client/extension/i18n/i18n';
import { BagProxy } from '#client/module/bag/BagProxy';
import { CommonModule } from '#client/module/common/CommonModule';
import type { ItemAction } from '#client/module/common/entites/ItemDetailView';
import { TipsAnswer } from '#client/module/common/types';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';
import { EPropertyType_Property_Enum } from '#client/proxy/proto/PropertyProto';

/** Sells so many of a thing, once the player has said yes; nothing where nobody wants to buy it. */
export function saleOf(entity: BaseEntityDataLoader): ItemAction | undefined {
  if (!(entity instanceof ItemDataLoader) || !entity.config?.price || !entity.hasNum) return undefined;
  const { code, name, hasNum, config: { price } } = entity;
  const run = (num: number): void => CommonModule.Ins.showSellReward({
    tips: i18n`卖掉${num}个${name}？`,
    rewards: [{ type: EEntityType_Common_Enum.EEntityTypeMoney, code: EPropertyType_Property_Enum.EPropertyTypeGold, num: price * num }],
    source: 'bagSell',
    clickCB: (answer) => void (answer === TipsAnswer.Confirm && BagProxy.Ins.SellPropRequest({ code, num })),
  });
  return { text: i18n('出 售'), most: hasNum, run };
}
