/*
 * Draws one hero of the list from a Guest. The chosen one stands out twice, by the frame and by
 * the size of the whole node.
 */
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';

export type Guest = { code: number; intimacy: number; isChosen: boolean };

/** Somebody whom one can give presents. */
@RefClass
export class ActView355HeroItem extends ListItemRenderComponent<Guest> {
  img_bg(): ChildState {
    return { source: `resources/ui/kit/frame_${this.data.isChosen ? 5 : 4}` };
  }
  img_head(): ChildState {
    return { source: EntityDataLoader.Ins.getDataLoaderByTypeCode(2, this.data.code)?.icon ?? '' };
  }
  lb_num(): ChildState {
    return { string: String(this.data.intimacy) };
  }

  override onUpdateComponentDone(): void {
    // Both sizes are written, so a node that showed the chosen hero shrinks again when the choice
    // moves on.
    this.node.scale = this.data.isChosen ? 1.12 : 0.96;
  }
}
