/*
 * Answers for fish, where each one owned is an entry with a size of its own. The description comes
 * from the row of the code, the size from the owned entry, which is absent when only a kind of
 * fish is meant.
 */
import { FishLO } from '#client/config/lo/FishLO';
import { BaseItemType } from '#client/core/constant/screen';
import { BaseEntityDataLoader, type IconRect } from '#client/core/entity/BaseEntityDataLoader';
import type { BaseItemRenderData } from '#client/core/entity/BaseItemRenderData';
import type { EntityActionType } from '#client/core/entity/EntityActionType';
import { RegisterEntityLoader } from '#client/core/entity/EntityDataLoader';
import { named, RefClass } from '#client/extension/basecore/RefDecorator';
import { EEntityType_Common_Enum as Kind } from '#client/proxy/proto/CommonProto';

type Owned = { code: number; size: number; level?: number };

@RefClass
@RegisterEntityLoader(Kind.EEntityTypeFish)
export class FishDataLoader extends BaseEntityDataLoader<FishLO, Owned> {
  protected override findOwned(uuid: string): Owned | null {
    return named('FishingModule')?.getFish(uuid) ?? null;
  }

  override get config(): FishLO | null {
    return FishLO.get(this.code);
  }

  override get desc(): string {
    return this.config?.desc1 ?? '';
  }

  /**
   * Counts the entries of this code, as a fish has no number of its own. Without the module it is
   * 0.
   */
  override get hasNum(): number {
    return named('FishingModule')?.fishList.filter(({ code }) => code === this.code).length ?? 0;
  }

  get size(): number {
    return this._originData?.size ?? 0;
  }

  /**
   * Hands over the code alone, so the view learns the kind of fish and not which owned one is
   * meant.
   */
  override showDetails(_action: EntityActionType, posInfo: IconRect): void {
    this.openDetails('FishingSimpleDetailView', posInfo, { fishCode: this.code, posInfo });
  }

  override getItemRenderData(itemType: BaseItemType): BaseItemRenderData {
    const data = super.getItemRenderData(itemType);
    data.iconScale = 1.2;
    data.iconPos = { x: -2, y: 0 };
    // An owned entry is one single fish, so the number is taken off again.
    if (this._originData) data.num = undefined;
    if (itemType !== BaseItemType.Plus) return data;
    data.starPos = { x: -65, y: -54, z: 0 };
    data.levelPos = { x: 77, y: 77, z: 0 };
    return data;
  }
}
