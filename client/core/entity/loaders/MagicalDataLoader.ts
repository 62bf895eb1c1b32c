import { MagicalLO } from '#client/config/lo/MagicalLO';
import { BaseEntityDataLoader, type IconRect } from '#client/core/entity/BaseEntityDataLoader';
import type { EntityActionType } from '#client/core/entity/EntityActionType';
import { RegisterEntityLoader } from '#client/core/entity/EntityDataLoader';
import { named, RefClass } from '#client/extension/basecore/RefDecorator';
import { EEntityType_Common_Enum as Kind } from '#client/proxy/proto/CommonProto';
import type { Magical } from '#client/module/magical/types/Magical';

type Owned = Partial<Magical>;

@RefClass
@RegisterEntityLoader(Kind.EEntityTypeMagical)
export class MagicalDataLoader extends BaseEntityDataLoader<MagicalLO, Owned> {
  /** The saved team that wears it. */
  teamId?: number | string;

  protected override findOwned(uuid: string): Owned | null {
    return named('MagicalModule')?.getMagical(uuid) ?? null;
  }

  override get config(): MagicalLO | null {
    return MagicalLO.get(this.code);
  }

  override get hasNum(): number {
    return named('MagicalModule')?.uuid2MagicalMap.getValues().filter(({ code }) => code === this.code).length ?? 0;
  }

  get starLevel(): number {
    return this._originData?.starLevel ?? 0;
  }

  override showDetails(_action: EntityActionType, posInfo: IconRect): void {
    const { uuid, teamId } = this;
    if (this._originData) this.openDetails('MagicalDetailPanel', posInfo, { myMagicalUuid: uuid || this._originData.uuid, teamId });
    else this.openDetails('HandBookMagicalDetailView', posInfo);
  }
}
