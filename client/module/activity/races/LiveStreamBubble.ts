/*
 * Draws one row of a list of sent gifts: background, sender's name, words and picture. Each of
 * these comes from a method that returns a child's state out of the row's data.
 */
import { RefClass } from '#client/extension/basecore/RefDecorator';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { child } from '#client/extension/prefab/child';
import { PlayerHeadDataComponent } from '#client/module/player/items/PlayerHeadDataComponent';
import type { LiveRecord } from '#client/rules/liveStream';

export type LiveBubble = Pick<LiveRecord, 'info'> & { text: string; picture: string; isLatest: boolean };

/** Who has sent what. */
@RefClass
export class LiveStreamBubble extends ListItemRenderComponent<LiveBubble> {
  @child(PlayerHeadDataComponent) accessor playerHead!: PlayerHeadDataComponent;

  img_bg(): ChildState {
    // The newest row stands on the yellow button texture, an older one on the plain card.
    return { source: `resources/ui/kit/${this.data.isLatest ? 'btn_yellow' : 'card'}` };
  }
  lb_name(): ChildState {
    return { string: this.data.info.name };
  }
  lb_gift(): ChildState {
    return { string: this.data.text };
  }
  img_gift(): ChildState {
    return { source: this.data.picture };
  }

  /**
   * The head is a component with data of its own, so it is fed here and not through a returned
   * state.
   */
  override onUpdateComponentDone(): void {
    this.playerHead.data = { baseInfo: this.data.info };
  }
}
