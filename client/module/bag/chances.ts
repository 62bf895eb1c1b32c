import { ItemLO } from '#client/config/lo/ItemLO';
import type { BaseEntityDataLoader } from '#client/core/entity/BaseEntityDataLoader';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';

/** What may come out of a thing, with its probability in hundredths of a percent; null where there is no luck in it. */
export type Chance = [type: number, code: number, num: number, probability: number];

export function chancesOf({ type, code }: BaseEntityDataLoader): Chance[] | null {
  const chances = type === EEntityType_Common_Enum.EEntityTypeItem ? ItemLO.get(code)?.rewardsShow : null;
  return chances?.length ? chances : null;
}

export function showChances(entity: BaseEntityDataLoader): void {
  const chances = chancesOf(entity);
  if (chances) openView('BagItemProbabilityView', UILayerType.View, { dataString: JSON.stringify(chances) });
}
