/*
 * Answers for heroes and joins three sources: the hero's row, the owned hero, and the avatar row
 * that decides the look. Description, pictures and model all go through `avatarConfig`, so a
 * change of avatar changes them together, while the name follows the hero. `showAvatar` and
 * `showLevel` may be set after `init` and then win over the owned data.
 */
import { AvatarLO } from '#client/config/lo/AvatarLO';
import { HeroLO } from '#client/config/lo/HeroLO';
import { COLOR_2_FONT_COLOR } from '#client/core/constant/quality';
import { BaseItemType } from '#client/core/constant/screen';
import { BaseEntityDataLoader, type IconRect } from '#client/core/entity/BaseEntityDataLoader';
import type { BaseItemRenderData } from '#client/core/entity/BaseItemRenderData';
import type { EntityActionType } from '#client/core/entity/EntityActionType';
import { RegisterEntityLoader } from '#client/core/entity/EntityDataLoader';
import { stars } from '#client/core/entity/loaders/stars';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { findClass, named, RefClass } from '#client/extension/basecore/RefDecorator';
import { EEntityType_Common_Enum as Kind } from '#client/proxy/proto/CommonProto';
import type { Hero_GameDef_S2C } from '#client/proxy/proto/GameDefProto';

type Owned = Partial<Omit<Hero_GameDef_S2C, 'attr'>>;
/**
 * The class is found by name and cast to this, so the compiler won't notice when its method
 * changes.
 */
type Transforms = { getTransformSectionByLevel(level: number): number };

@RefClass
@RegisterEntityLoader(Kind.EEntityTypeHero)
export class HeroDataLoader extends BaseEntityDataLoader<HeroLO, Owned> {
  /**
   * Makes a loader without asking the registry. `init` has to come first, as the getters read the
   * code it is given.
   */
  static of({ code, uuid }: { code: number; uuid?: string }): HeroDataLoader {
    const loader = new HeroDataLoader();
    loader.init({ type: Kind.EEntityTypeHero, code, uuid });
    return loader;
  }

  /** Another look than the hero's own. */
  showAvatar = 0;
  /** A level to show in place of the owned one. */
  showLevel?: number;

  protected override findOwned(uuid: string): Owned | null {
    return named('HeroModule')?.getHero(uuid) ?? null;
  }

  override get config(): HeroLO | null {
    return HeroLO.get(this.code);
  }

  get avatarCode(): number {
    // With `||` a dermaCode of 0 also falls back to the hero's own avatar.
    return this._originData?.dermaCode || (this.config?.avatarCode ?? 0);
  }

  get avatarConfig(): AvatarLO | null {
    return AvatarLO.get(this.showAvatar || this.avatarCode);
  }

  override get name(): string {
    const { config } = this;
    return config ? (named('HeroModule')?.getHeroNameFromLo(config) ?? config.name) : '';
  }

  override get desc(): string {
    return this.avatarConfig?.desc ?? '';
  }

  override get originIcon(): string {
    return this.avatarConfig?.avatar ?? '';
  }

  get originModel(): string {
    return this.avatarConfig?.model ?? '';
  }

  get model(): string {
    // Folder and model have the same name: `fox` becomes `fox/fox`. Without a model the result
    // stays empty instead of becoming a path.
    return this.originModel && ResPathUtils.getModelPath(`${this.originModel}/${this.originModel}`);
  }

  /** The square portrait. */
  get avatar3(): string {
    const portrait = this.avatarConfig?.avatar3;
    return portrait ? ResPathUtils.getShuzhiPath(portrait) : '';
  }

  get pos(): number {
    return this._originData?.pos ?? 0;
  }

  override showDetails(_action: EntityActionType, posInfo: IconRect): void {
    this.openDetails('HandBookHeroDetailView', posInfo);
  }

  override getItemRenderData(itemType: BaseItemType): BaseItemRenderData {
    const data = super.getItemRenderData(itemType);
    const owned = this._originData;
    data.icon = this.avatar3;
    data.iconScale = 1;
    data.iconPos = { x: -2, y: itemType === BaseItemType.Plus ? 3.5 : 0 };
    data.starPos = { x: 0, y: -70, z: 0 };
    data.nameColor = COLOR_2_FONT_COLOR[this.color]!;
    if (owned) data.num = undefined;
    // A `showLevel` of 0 counts too, hence the comparison with undefined. A hero neither owned nor
    // given a level keeps the level the base class set.
    if (owned || this.showLevel !== undefined) data.level = this.showLevel ?? this.level;
    const transforms = findClass('HeroTransformUtil') as Transforms | null;
    // Without an owned hero or without the class no star is special. The result must be a whole
    // number from 0 up, as `stars` makes arrays of that length.
    const reached = owned && transforms ? transforms.getTransformSectionByLevel(owned.transformLevel ?? 0) : 0;
    data.starInfo = stars(this.config?.initStar ?? 0, reached, 'common_img_dxxlan');
    return data;
  }
}
