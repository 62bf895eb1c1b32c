import { ItemLO } from '#client/config/lo/ItemLO';
import type { BaseEntityDataLoader } from '#client/core/entity/BaseEntityDataLoader';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';
import { chancesAt, type Chance } from '#client/rules/arrivals';

/** What may come out of a thing just now; null where there is no luck in it. */
export function chancesOf({ type, code }: BaseEntityDataLoader): Chance[] | null {
  const chances = type === EEntityType_Common_Enum.EEntityTypeItem ? ItemLO.get(code)?.rewardsShow : null;
  return chances?.length ? chancesAt(chances, HangUpModule.Ins.challengeInfo?.sectionId ?? 1) : null;
}

export function showChances(entity: BaseEntityDataLoader): void {
  const chances = chancesOf(entity);
  if (chances) openView('BagItemProbabilityView', UILayerType.View, { dataString: JSON.stringify(chances) });
}
