import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameSpine } from '#client/extension/display/GameSpine';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { Node } from '#engine/Node';

/** A piece of the sky behind the tower; the lowest one holds the town. */
@RefClass
export class ChampionBgItemComp extends BaseComponent<{ index: number }> {
  @child(Node) accessor bottom!: Node;
  @child(Node) accessor top!: Node;
  @child(GameSpine) accessor cloud_spine!: GameSpine;

  override setData(data: { index: number } | null): void {
    if (!data) return;
    super.setData(data);
    this.bottom.active = data.index === 0;
    this.top.active = data.index !== 0;
    this.cloud_spine.play('ui_yun', true);
  }
}
