/*
 * Answers for magicals, of which an owned entry may be a single one or a heap. The row comes by
 * code; level, stars and number come from the owned entry and are laid over what the base class
 * prepared for the icon.
 */
import { MagicalLO } from '#client/config/lo/MagicalLO';
import type { BaseItemType } from '#client/core/constant/screen';
import { BaseEntityDataLoader, type IconRect } from '#client/core/entity/BaseEntityDataLoader';
import type { BaseItemRenderData } from '#client/core/entity/BaseItemRenderData';
import type { EntityActionType } from '#client/core/entity/EntityActionType';
import { RegisterEntityLoader } from '#client/core/entity/EntityDataLoader';
import { stars } from '#client/core/entity/loaders/stars';
import { named, RefClass } from '#client/extension/basecore/RefDecorator';
import type { Magical } from '#client/module/magical/types/Magical';
import { EEntityType_Common_Enum as Kind } from '#client/proxy/proto/CommonProto';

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
    // An entry without a number counts as one here: one such entry and a heap of 4 give 5.
    const same = named('MagicalModule')?.uuid2MagicalMap.getValues().filter(({ code }) => code === this.code) ?? [];
    return same.reduce((sum, { num = 1 }) => sum + num, 0);
  }

  get starLevel(): number {
    return this._originData?.starLevel ?? 0;
  }

  /** A magical shows what has been made of it, a heap of material how much there is. */
  override getItemRenderData(itemType: BaseItemType): BaseItemRenderData {
    const data = super.getItemRenderData(itemType);
    // The defaults fail the checks below, so whatever the entry lacks leaves the base class's
    // value in place.
    const { level = 0, starLevel = 0, num = 1 } = this._originData ?? {};
    if (num > 1) data.num = num;
    if (level > 0) data.level = level;
    // No star is special, so the lists of pictures and effects stay empty.
    if (starLevel > 0) data.starInfo = stars(starLevel, 0, '');
    return data;
  }

  override showDetails(_action: EntityActionType, posInfo: IconRect): void {
    const { uuid, teamId } = this;
    const magicalInfo = this._originData;
    // The id may be absent from the reference when the data came with it, so the data's own id
    // steps in. With a team set, the button for wearing it isn't offered.
    if (magicalInfo) this.openDetails('MagicalDetailPanel', posInfo, { myMagicalUuid: uuid || magicalInfo.uuid, showGoWearBtn: !teamId, teamId, magicalInfo });
    else this.openDetails('HandBookMagicalDetailView', posInfo);
  }
}
