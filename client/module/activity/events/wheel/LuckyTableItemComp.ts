/*
 * Shows one prize of the lucky table. setData fills leaves, icon and number from the prize's
 * entity, a tap opens the details of that same entity, and LuckyTableView switches the mark on and
 * off through chosen.
 */
import type { Entity } from '#client/config/RewardList';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { jump } from '#client/extension/moments/jump';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { showRewardDetails } from '#client/module/activity/base/showRewardDetails';
import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';

/** A head of lettuce with a prize in its heart. */
@RefClass
export class LuckyTableItemComp extends BaseComponent<{ info: Entity; index: number }> {
  @child(GameSprite) accessor img_leaves!: GameSprite;
  @child(GameSprite) accessor img_icon!: GameSprite;
  @child(GameLabel) accessor lb_num!: GameLabel;
  @child(Node) accessor img_chosen!: Node;

  protected override onLoad(): void {
    // The data are read at the tap, so the handler bound once at loading serves whatever prize was
    // set last.
    onTap(this.node, () => showRewardDetails(this.node, this.data.info));
  }

  override setData(data: { info: Entity; index: number }): void {
    super.setData(data);
    const { type, code, num } = data.info;
    const loader = EntityDataLoader.Ins.getDataLoaderByTypeCode(type, code);
    // The leaves take the colour number of the entity; without a loader they fall back to 1.
    this.img_leaves.source = `activity/new_ui/15/lettuce_${loader?.color ?? 1}`;
    this.img_icon.source = loader?.icon ?? '';
    this.lb_num.string = String(num);
    // A mark left from an earlier prize must not stay on the new one.
    this.chosen = false;
  }

  /** The runner has stopped here. */
  set chosen(isChosen: boolean) {
    this.img_chosen.active = isChosen;
    // Clearing the mark moves nothing, so all cells can be reset without a stir.
    if (isChosen) jump(this.node);
  }
}
