/*
 * Shows one reward item and its spine effect. Both are set anew, on or off, with each `setData`,
 * so a reused item keeps no glitter or grey from its last reward.
 */
import type { EntityReference } from '#client/core/entity/BaseEntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameSpine } from '#client/extension/display/GameSpine';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { UIUtils } from '#client/extension/utils/UIUtils';
import { BaseItem } from '#client/pieces/item/BaseItem';

/** Something in a drawer: it glitters while it can be taken, and is grey afterwards. */
@RefClass
export class ActView345RewardComp extends BaseComponent<{ vo: EntityReference; effect: string; setGrey: boolean }> {
  @child(BaseItem) accessor item!: BaseItem;
  @child(GameSpine) accessor effect!: GameSpine;

  override setData(data: { vo: EntityReference; effect: string; setGrey: boolean }): void {
    super.setData(data);
    this.item.data = data.vo;
    this.effect.node.active = data.effect !== '';
    this.effect.source = data.effect;
    // The animation is named like the last part of the path:
    // `resources/spine/new_ui/ui_mrrw/ui_mrrw` plays `ui_mrrw`. A blank path has nothing to play.
    if (data.effect) this.effect.play(data.effect.split('/').at(-1)!, true);
    UIUtils.setGrey(this.item.node, data.setGrey);
  }
}
