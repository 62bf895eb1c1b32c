import { HeroArtifactLO } from '#client/config/lo/HeroArtifactLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { child } from '#client/extension/prefab/child';
import { HeroModule } from '#client/module/hero/HeroModule';
import { BaseItem } from '#client/pieces/item/BaseItem';
import { EEntityType_Common_Enum as Kind } from '#client/proxy/proto/CommonProto';
import type { ToyRecord } from '#client/rules/heroArtifact';

export type ToyOnShelf = { toy: ToyRecord; heroUuid: string; isFond: boolean; isChosen: boolean; choose(): void };

/** A toy on the shelf that a hero chooses from. */
@RefClass
export class ToyShelfItem extends ListItemRenderComponent<ToyOnShelf> {
  @child(BaseItem) accessor wearer!: BaseItem;

  toy(): ChildState {
    const { uuid, code } = this.data.toy;
    return { data: { type: Kind.EEntityTypeHeroArtifact, code, uuid } };
  }

  img_heart(): ChildState {
    return { active: this.data.isFond };
  }

  img_chosen(): ChildState {
    return { active: this.data.isChosen };
  }

  lb_name(): ChildState {
    return { string: HeroArtifactLO.get(this.data.toy.code)?.name ?? '' };
  }

  override onUpdateComponentDone(): void {
    const hero = HeroModule.Ins.getHero(this.data.heroUuid);
    this.wearer.node.active = hero !== null;
    if (hero) this.wearer.data = { type: Kind.EEntityTypeHero, code: hero.code };
  }

  onToyTap(): void {
    this.data.choose();
  }
}
