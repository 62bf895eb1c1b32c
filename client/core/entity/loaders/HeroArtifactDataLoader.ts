/*
 * Answers for hero artifacts, where one owned entry can stand for several pieces. The row of the
 * code says how many stars the icon has, the owned entry how many of them are special. Without an
 * owned entry the loader describes the kind, with the number from the reference.
 */
import { HeroArtifactLO } from '#client/config/lo/HeroArtifactLO';
import { BaseItemType } from '#client/core/constant/screen';
import { BaseEntityDataLoader, type IconRect } from '#client/core/entity/BaseEntityDataLoader';
import type { BaseItemRenderData } from '#client/core/entity/BaseItemRenderData';
import type { EntityActionType } from '#client/core/entity/EntityActionType';
import { RegisterEntityLoader } from '#client/core/entity/EntityDataLoader';
import { stars } from '#client/core/entity/loaders/stars';
import { named, RefClass } from '#client/extension/basecore/RefDecorator';
import { EEntityType_Common_Enum as Kind } from '#client/proxy/proto/CommonProto';
import type { HeroArtifact_GameDef_S2C } from '#client/proxy/proto/GameDefProto';

type Owned = Partial<HeroArtifact_GameDef_S2C>;

@RefClass
@RegisterEntityLoader(Kind.EEntityTypeHeroArtifact)
export class HeroArtifactDataLoader extends BaseEntityDataLoader<HeroArtifactLO, Owned> {
  protected override findOwned(uuid: string): Owned | null {
    return named('HeroArtifactModule')?.getArtifact(uuid) ?? null;
  }

  override get config(): HeroArtifactLO | null {
    return HeroArtifactLO.get(this.code);
  }

  override get hasNum(): number {
    // Entries of the same code are added up, and one without a number adds 0: entries of 2 and 3
    // give 5.
    const same = (named('HeroArtifactModule')?.artifactList ?? []).filter(({ code }) => code === this.code);
    return same.reduce((sum, { num = 0 }) => sum + num, 0);
  }

  override showDetails(_action: EntityActionType, posInfo: IconRect): void {
    // An owned one is opened with its own data, any other by its code as a handbook entry.
    this.openDetails('ToyDetailView', posInfo, this._originData ? { toyInfo: this._originData, isShowUpStar: true } : { isHandBook: true, toyCode: this.code });
  }

  override getItemRenderData(itemType: BaseItemType): BaseItemRenderData {
    const data = super.getItemRenderData(itemType);
    const owned = this._originData;
    if (itemType === BaseItemType.Plus) data.iconPos = { x: -2, y: 3.5 };
    data.starPos = { x: -80, y: -70, z: 0 };
    data.anchorX = 0;
    // Set here once more so that a 0 from the reference stays 0; the base class would leave the
    // number out.
    data.num = owned ? owned.num : this.num;
    data.level = this.level || -1;
    data.starInfo = stars(this.config?.sectionLevel ?? 0, owned?.sectionLevel ?? 0, 'common_img_xxlan');
    return data;
  }
}
