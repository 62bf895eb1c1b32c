import { RefClass } from '#client/extension/basecore/RefDecorator';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { child } from '#client/extension/prefab/child';
import { BaseItem } from '#client/pieces/item/BaseItem';
import { EEntityType_Common_Enum as Kind } from '#client/proxy/proto/CommonProto';

export type ToyPlayer = { uuid: string; code: number; isFond: boolean; isWearing: boolean; give(): void };

/** Somebody who could play with the toy. */
@RefClass
export class ToyPlayerItem extends ListItemRenderComponent<ToyPlayer> {
  @child(BaseItem) accessor hero!: BaseItem;

  override onUpdateComponentDone(): void {
    const { code, uuid, isWearing } = this.data;
    this.hero.data = { type: Kind.EEntityTypeHero, code, uuid };
    this.node.opacity = isWearing ? 120 : 255;
  }

  img_heart(): ChildState {
    return { active: this.data.isFond };
  }

  onHeroTap(): void {
    if (!this.data.isWearing) this.data.give();
  }
}
